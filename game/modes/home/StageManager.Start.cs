using static Single.Popup;

namespace Game;

/// <summary>The first thing of all: a chest that a new player opens, and then a word about the guide.</summary>
public partial class StageManager
{
    const int FirstPiece = 8;

    static readonly (Item.Name Item, int Count)[] startItems =
    [
        (Item.Name.WaitBox1, 1), (Item.Name.Gold, 20000), (Item.Name.Dia, 1000), (Item.Name.Stone, 1000), (Item.Name.OptionToken, 10),
        (Item.Name.BingoToken, 10), (Item.Name.NameChangeTicket, 1),
    ];

    FirstChest? startTrans;
    /// <summary>Until the present is opened and what was in it is away, the meadow is empty: nobody misses the first fight.</summary>
    bool Unpacks => !Data.IsStart || isOpening;
    bool isOpening;
    /// <summary>So much is left of all but the guide's strip while it points at that: the fight stays bright.</summary>
    const float Dimmed = .3f;
    GuideHint? startGuide;

    /// <summary>The chest waits until it is opened; after that, what came together while the player was away.</summary>
    void UpdateRewards()
    {
        if (Data.IsStart)
        {
            if (!isOpening) Forgo();
            UpdateAbsence();
            return;
        }
        startTrans ??= overArea.Add(new FirstChest(Button_StartReward));
        // the first picture is the meadow, the mage and his present: the rest comes when it means something
        safeArea.Alpha = 0;
        Item.CloseMoneyArea();
    }

    /// <summary>He has begun otherwise, as testers do: there is nothing to open any more.</summary>
    void Forgo()
    {
        if (startTrans == null) return;
        startTrans.Destroy();
        startTrans = null;
        safeArea.Alpha = 1;
    }

    public void Button_StartReward()
    {
        if (Data.IsStart || startTrans is not { } chest) return;
        var rewards = PayStart();
        isOpening = true;
        Sound.PlayUI(Sound.UI.UI_Decide);
        chest.Open(() =>
        {
            startTrans = null;
            safeArea.FadeTo(1, .3);
            chest.FadeTo(0, .5, Ease.In, chest.Destroy); // its light shines through what comes now
            GetItemPopUp(() =>
            {
                isOpening = false;
                StartTutorialPopup();
                SystemPopUp(Word.GetSentence(Word.Sentence.Tip_Letters), 6); // these were the first, and more stand up there now
            }, rewards);
            UpdateScene();
        });
    }

    /// <summary>Once in the life of a player.</summary>
    public static ItemInfo[] PayStart()
    {
        Data.IsStart = true;
        foreach (var (item, count) in startItems) Item.AddItem(item, count);
        var slots = Scene.Equipment.Slots;
        foreach (var slot in slots) Scene.Equipment.AddEquip(slot, FirstPiece, 1);
        Cloud.SetSaveTime(.5f);
        return
        [
            .. startItems.Select(start => GetItemUI(start.Item, start.Count, Popup.Frame.Item)),
            .. slots.Select(slot => GetEquipUI(slot, FirstPiece, 1)),
        ];
    }

    /// <summary>All panels but the guide's strip grow pale, until one clicks.</summary>
    public void StartTutorialPopup()
    {
        if (Tutorial.IsTutorialEnd || startGuide != null) return;
        safeArea.FadeTo(Dimmed, .5); // as long as a double click may take
        overArea.Add(sideGroup, 0);
        startGuide = overArea.Add(new GuideHint(Button_CloseStartPopup) { Name = "GuideHint" });
        startGuide.PointAt(Tutorial.Strip);
        CheckTutorial();
    }

    /// <summary>Whoever has opened something finds the hint again when he comes back. A quick second click was meant for the presents, if it isn't Advance.</summary>
    void Button_CloseStartPopup()
    {
        if (startGuide == null || !IsHome || safeArea.Alpha > Dimmed && Data.AutoStageIndex == 0) return;
        startGuide.Destroy();
        startGuide = null;
        safeArea.Add(sideGroup);
        safeArea.FadeTo(1, .3);
        // the finger points at the strip, and that says which button it means: whoever chose one of them has understood
        if (World!.Keys.Focus != Tutorial.Strip && Data.AutoStageIndex == 0) SystemPopUp(Word.GetSentence(Word.Sentence.Popup_StartTutorial), 3);
        UpdateUI();
        CheckTutorial();
    }

    /// <summary>A click ends it that still does what it was meant for, as does a key.</summary>
    sealed class GuideHint(Action end) : Finger
    {
        protected override void Enter() { World!.Input.PointerUp += End; World.Input.KeyDown += Pressed; }
        protected override void Leave() { World!.Input.PointerUp -= End; World.Input.KeyDown -= Pressed; }
        void Pressed(Key key, bool repeats) { if (!repeats && key is Key.Enter or Key.Space) End(); }
        void End() { if (IsSeen) end(); } // else it was meant for what lay over it, and has closed that
    }
}
