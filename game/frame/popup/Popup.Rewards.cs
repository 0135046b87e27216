namespace Single;

/// <summary>What the player got: light, a crest, and one thing after the other.</summary>
public partial class Popup
{
    const double SlotEach = .1;

    Rewards? getPopUp;
    Routine? revealing;
    /// <summary>Seconds until it closes by itself; 0: not.</summary>
    float nextWaitTime;

    public static void GetItemPopUp(Action? action, params ItemInfo[] items) => GetStartPopUp(action, -1, items);
    /// <summary>`crown`: what they have made of the player comes below them, as the last.</summary>
    public static void GetCrownPopUp(Action? action, Control? crown, ItemInfo[] items) => GetStartPopUp(action, -1, items, crown);
    public static void GetBattleRewardPopUp(Action? action, IEnumerable<ItemInfo> items, int autoIndex, Control? crown = null) =>
        GetStartPopUp(action, autoIndex, [.. items], crown);

    /// <summary>
    /// With an index below 0 it waits for a click; 0, 1 and 2 let it close by itself, when something is to follow. Where nothing came,
    /// nothing is shown.
    /// </summary>
    static void GetStartPopUp(Action? next, int autoIndex, ItemInfo[] items, Control? crown = null)
    {
        if (_instance is not { } canvas) return;
        if (items.Length == 0) { next?.Invoke(); return; }
        Sound.PlayUI(Sound.UI.UI_RewardSound);
        canvas.StopReward();
        foreach (var toast in canvas.SystemActivePanelList) toast.time = 0; // they would lie over its ribbon
        var rewards = canvas.getPopUp = new(items, autoIndex < 0 ? Word.Sentence.Popup_TouchClose : Word.Sentence.Popup_WaitClose, crown);
        OpenPopup(rewards);
        SetCloseListener(next);
        SetCloseEnable(false);
        float stays = next == null ? 0 : autoIndex switch { 0 or 1 => 2, 2 => 1.5f, _ => 0 };
        rewards.Begin(() => canvas.revealing = rewards.Run(canvas.Reveal(rewards, stays)));
    }

    IEnumerable<Wait> Reveal(Rewards rewards, float wait)
    {
        for (int i = 0; i < rewards.Count; i++)
        {
            Sound.PlayUI(Sound.UI.UI_RewardSlotSound);
            rewards.Show(i);
            yield return SlotEach;
        }
        yield return SlotEach;
        if (rewards.Crown()) yield return 1;
        SetCloseEnable(true);
        rewards.Complete();
        nextWaitTime = wait;
    }

    /// <summary>Or it would go on and close what is opened next.</summary>
    void StopReward()
    {
        revealing?.Stop();
        (revealing, getPopUp, nextWaitTime) = (null, null, 0);
    }

    void UpdateReward(float time)
    {
        if (getPopUp == null || nextWaitTime <= 0 || (nextWaitTime -= time) > 0) return;
        CancelPopUp();
    }

    /// <summary>One row up to five things, else two of up to eight; what is more goes on to the right.</summary>
    sealed class Rewards : Control
    {
        const float Largest = 259, Widest = 380, Tightest = 30, Down = 299;
        const int Few = 5, Most = 8;

        /// <summary>How many stand in a row, how large, and how far from each other.</summary>
        readonly int inRow;
        readonly float size, step;
        readonly ItemInfo[] items;
        readonly Control? crown;
        readonly Scroll getItemView;
        readonly Control getPopUpPanel;
        readonly Controller.SkeletonControllerUI getStartRig;

        public Label Hint { get; }
        public int Count => items.Length;

        public Rewards(ItemInfo[] items, Word.Sentence hint, Control? crown)
        {
            (Name, Size, Pin) = ("Rewards", Design, Pin.All);
            (this.items, this.crown) = (items, crown);
            bool two = items.Length > (crown == null ? Few : Most);
            float tall = two ? 710 : 411, below = crown?.Height ?? 0, top = 715 - (tall + below) / 2;
            Add(new Fill { Size = Design, Pin = Pin.All, Ink = Theme.Veil });
            var middle = Add(new Control { Size = Design, Pin = Pin.Middle });
            middle.Add(new Rays(1480, 560, 1300, "#e4c4ff"));
            getPopUpPanel = middle.Add(new Control { Name = "Panel", Size = Design, Scale = new(0, 1) });
            getStartRig = getPopUpPanel.Add(new Controller.SkeletonControllerUI("RewardWindow") { Area = new(1480, top - 112, 0, 0), Zoom = 1.35f });
            var glass = getPopUpPanel.Add(new Glass(new(500, top, 1960, tall), "night"));
            glass.Add(new Twinkles(new(-60, -190, 2080, tall + 330), 48));
            getItemView = glass.Add(new Scroll { Area = glass.Inside.In(60, 76), Across = true, Bleed = new(58, 74), Thumb = null });
            inRow = two ? Math.Clamp((items.Length + 1) / 2, Few, Most) : items.Length;
            float wide = getItemView.Width;
            size = MathF.Min(Largest, (wide - (inRow - 1) * Tightest) / inRow);
            step = MathF.Min(Widest, (wide - size) / MathF.Max(1, inRow - 1));
            getPopUpPanel.Add(new Ribbon(Word.Label.Reward, 1480, top - 72, 900, 76));
            Hint = middle.Add(new White(new(500, top + tall + below + 30, 1960, 70), hint, 42, Side.Centre, Theme.Faint) { Name = "Hint", Alpha = 0 });
        }

        /// <summary>Anywhere, also on what was gained.</summary>
        protected override bool Click(Touch touch) { Close(); return true; }
        static void Close() { if (_instance is { Panels.Closes: true }) { PlayClick(); CancelPopUp(); } }

        /// <summary>The crest lands; then the slots may come.</summary>
        public void Begin(Action next)
        {
            getPopUpPanel.ScaleTo(1, .15);
            getStartRig.SetIdleAnimation("Idle", 1);
            bool begun = false;
            getStartRig.SetAnimation("pop_up_in", 1, _ => Once(), Once);
            if (getStartRig.AnimationName == "") Once(); // its picture is missing

            void Once()
            {
                if (begun) return;
                begun = true;
                next();
            }
        }

        /// <summary>Of the two highest grades.</summary>
        static bool IsRare(ItemInfo item) =>
            item.type == ItemInfo.Type.Equip && (item.frame == Resource.GetGradeFrame(Item.Grade.U) || item.frame == Resource.GetGradeFrame(Item.Grade.W));

        public void Show(int index)
        {
            bool many = items.Length > 2 * inRow;
            var (row, column) = many ? (index % 2, index / 2) : (index / inRow, index % inRow);
            int beside = many ? inRow : Math.Min(inRow, items.Length - row * inRow);
            float x = (getItemView.Width - size - (beside - 1) * step) / 2 + column * step, y = row * Down + (Largest - size) / 2;
            if (IsRare(items[index]))
                getItemView.Inner.Add(new Glow(x + size / 2, y + size / 2, size * 1.1f, "#ffd25e", 0)).FadeTo(.95f, .4);
            var slot = getItemView.Inner.Add(new ItemUI(new(x, y, size, size), items[index]) { Scale = new(.6f), Tap = Close });
            slot.ScaleTo(1, SlotEach);
            var flash = new Controller.SkeletonControllerUI("RewardSlot") { Area = slot.Area with { H = size / 2 }, Zoom = size / 176 };
            getItemView.Inner.Add(flash).SetAnimation("item_in", 1);
            getItemView.Position = 1;
        }

        public bool Crown()
        {
            if (crown == null) return false;
            getPopUpPanel.Add(crown).At = new(500, getItemView.Parent is Control glass ? glass.Area.Bottom : 0);
            return true;
        }

        /// <summary>Back to the first ones: they are the best.</summary>
        public void Complete()
        {
            getItemView.Show(0, 0);
            Hint.FadeTo(1, SlotEach);
        }
    }
}
