namespace Scene;

public partial class Bingo : SceneUI
{
    public override Load.SceneName sceneName => Load.SceneName.Bingo;
    protected override Ground Ground => Ground.Amber;
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.BingoToken, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);

    protected override void Start()
    {
        base.Start();
        Watch();
    }

    /// <summary>Not while balls roll: prizes would light up before their last number is drawn.</summary>
    protected override void LookAnew() { if (shown == null) base.LookAnew(); }

    static int Affordable => Item.GetDivCount(Item.Name.BingoToken, 1, Data.BingoMaxCount);

    void GoBingo(int count)
    {
        if (count < 1 || !Item.IsOrMore(Item.Name.BingoToken, count)) return;
        Sound.PlayUI(Sound.UI.UI_BingoStart);
        bool[] before = [.. Marked];
        // paid and saved before the show
        var drawn = Play(count);
        App.Globals.Run(Popup.Barred(Roll(drawn, before), () =>
        {
            int hits = drawn.Count(one => one.Cell >= 0);
            if (hits > 0) Popup.GetItemPopUp(null, Popup.GetItemUI(Item.Name.Dia, hits * DefaultDia, Popup.Frame.Item));
            else Popup.SystemPopUp(Word.GetSentence(Word.Sentence.ActionFail), 3);
            if (!Destroyed) UpdateScene();
        }));
    }

    IEnumerable<Wait> Roll(List<(int Number, int Cell)> drawn, bool[] marks)
    {
        shown = marks;
        if (!Destroyed) Spin();
        yield return 1;
        foreach (var (number, cell) in drawn)
        {
            if (Destroyed) break;
            ShowBall(number, cell >= 0);
            if (cell >= 0)
            {
                marks[cell] = true;
                Sound.PlayUI(Sound.UI.UI_RewardSlotSound);
                Mark(cell);
            }
            yield return .1;
        }
        shown = null;
    }

    void Button_ClearBingo()
    {
        var got = PayLines();
        if (got.Length == 0) return;
        Sound.PlaySfxUI(Sound.SFX.Cast_Light);
        Got(60, got);
    }

    void Button_ResetBingo()
    {
        if (!IsBingoFull || Data.bingoInfoList.Contains(false)) return;
        Deal(default, ResetNumber, Sound.UI.UI_Decide);
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.BingoReset), 3);
    }
}
