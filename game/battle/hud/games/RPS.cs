namespace Util.Battle;

/// <summary>Rock, scissors, paper: the other one's hands run round until one's own is chosen.</summary>
public sealed class RPS : BattleUI
{
    const float Each = .1f;
    static readonly string[] hands = ["Game/Rock", "Game/Scissors", "Game/Paper"];

    readonly List<Picture> gamePanelList = [], myPanelList = [];
    readonly List<Engine.Button> myButtonList = [];
    Action<int>? touchAction;
    int timeIndex;
    double timeDelta;

    public RPS()
    {
        Area = new(220, 204, 560, 278);
        var rows = Inside.Rows(2, 18);
        foreach (var (i, place) in rows[0].Squares(3, 22).Index()) gamePanelList.Add(Hand(place, i));
        foreach (var (i, place) in rows[1].Squares(3, 22).Index())
        {
            var button = Add(new Engine.Button { Area = place, Looks = new("card", Down: 4), Tap = () => Button_Touch(i) });
            button.Add(new Picture { Piece = hands[i], Area = button.Inside.In(12) });
            myButtonList.Add(button);
            myPanelList.Add(button);
        }
        SetMaxCount(0);
    }

    Picture Hand(Area place, int i)
    {
        var card = Add(new Picture { Area = place });
        card.Add(new Picture { Piece = hands[i], Area = card.Inside.In(12) });
        return card;
    }

    /// <summary>The one that the other side shows now.</summary>
    public int Shown { get; private set; }

    /// <summary>At most one hand further a call.</summary>
    public override void UpdateUI(float delta)
    {
        if ((timeDelta -= delta) > 0) return;
        timeDelta += Each;
        SetMaxCount(timeIndex = (timeIndex + 1) % hands.Length);
    }

    /// <summary>By keys one begins in the middle.</summary>
    protected override void Woken(bool awake) { if (awake) World!.Keys.Return(myButtonList[1], shows: false); }

    public override void SetEnable(bool enable) { foreach (var button in myButtonList) button.Enabled = enable; }

    /// <summary>The player's hand.</summary>
    public override void SetCount(int index)
    {
        for (int i = 0; i < myButtonList.Count; i++)
            myButtonList[i].Looks = new(i == index ? "card-chosen" : "card", Down: 4);
    }

    /// <summary>The other one's.</summary>
    public override void SetMaxCount(int index)
    {
        Shown = index;
        for (int i = 0; i < gamePanelList.Count; i++)
        {
            gamePanelList[i].Piece = i == index ? "card-chosen" : "card-done";
            ((Control)gamePanelList[i].Children[0]).Alpha = i == index ? 1 : .4f;
        }
    }

    public override void SetTouch(Action<int>? action) => touchAction = action;
    void Button_Touch(int index) => touchAction?.Invoke(index);
}
