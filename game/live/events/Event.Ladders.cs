using static Single.Data;

namespace Single;

/// <summary>Presents in a row, each for a little more: hours, days, missions or purchases. All that is reached is given at once.</summary>
public partial class Event
{
    /// <summary>`Shown`: so many steps at once; 0: all.</summary>
    sealed record Ladder(Func<int> Length, Func<int, (int Goal, RewardInfo[] Gifts)> Step, Func<double> Have, Func<int> Paid, Action<int> Pay, float SaveWithin, int Shown)
    {
        const int Turn = 5;

        /// <summary>The first of them: they move on by several.</summary>
        public int First => Shown == 0 ? 0 : Math.Clamp(Paid() / Turn * Turn, 0, Length() - Shown);
        public Present State(int step) => step < Paid() ? Present.Taken : !IsReached(step) ? Present.Waits : step == Paid() ? Present.Ready : Present.Reached;

        public bool IsReached(int step) => Have() >= Step(step).Goal;
        public bool IsReady => Paid() < Length() && IsReached(Paid());

        public Popup.ItemInfo[] Climb()
        {
            List<Popup.ItemInfo> got = [];
            while (IsReady)
            {
                int step = Paid();
                Pay(step + 1);
                got.AddRange(Step(step).Gifts.Select(GetReward));
            }
            return Popup.OrganizeItemUI(got);
        }
    }

    static Ladder Of<T>(Func<List<T>> rows, Func<T, (int, RewardInfo[])> step, Func<double> have, Func<int> paid, Action<int> pay, float saveWithin = .5f, int shown = 0) =>
        new(() => rows().Count, i => step(rows()[i]), have, paid, pay, saveWithin, shown);

    static readonly Dictionary<Menu, Ladder> ladders = new()
    {
        [Menu.Lucky] = Of(() => Logic.eventLuckyInfo, row => (row.playHours, [row.reward1, row.reward2]),
            () => LuckyTime.TotalHours, () => EventLuckyIndex, to => EventLuckyIndex = to, saveWithin: 60),
        [Menu.Will] = Of(() => Logic.eventWillInfo, row => (row.days, [row.reward]),
            () => EventWillLogin, () => EventWillIndex, to => EventWillIndex = to),
        [Menu.Login2] = Of(() => Logic.eventLogin2Info, row => (row.count, [row.reward1, row.reward2]),
            () => EventLogin2Count, () => EventLogin2Step, to => EventLogin2Step = to, shown: LoginShown),
        [Menu.PayBack] = Of(() => Logic.eventPayBackInfo, row => (row.payCount, [row.reward1, row.reward2]),
            () => StoreBuyCount, () => EventPayBackIndex, to => EventPayBackIndex = to, shown: PayBackShown),
        [Menu.PayBack2] = Of(() => Logic.eventPayBack2Info, row => (row.payCount, [row.reward1]),
            () => StoreBuyCount, () => EventPayBack2Index, to => EventPayBack2Index = to, shown: PayBackShown),
    };

    /// <summary>The tab is open, and its next present is reached.</summary>
    public static bool IsReady(Menu menu) => OpenCheck(menu) && ladders[menu].IsReady;

    public static Popup.ItemInfo GetReward(RewardInfo reward) => Gift.Of(reward.reward, reward.count).Give();
    public static Popup.ItemInfo GetItemInfo(RewardInfo reward) => Gift.Of(reward.reward, reward.count).Show();

    void Button_GetRewards()
    {
        var ladder = ladders[eventMenu];
        if (!IsReady(eventMenu)) return;
        if (eventMenu != Menu.Login2) { Got(ladder.SaveWithin, ladder.Climb()); return; }
        // he shows what he has practised, and is paid before that
        var got = ladder.Climb();
        Cloud.SetSaveTime(ladder.SaveWithin);
        Sound.PlaySfxUI(Sfx.Skill_Sound9);
        mage?.SetAnimation("Skill2", 1);
        mage?.SetIdleAnimation("Idle", 1);
        target?.SetAnimation("Hit", 1);
        target?.SetIdleAnimation("Idle", 1);
        App.Globals.Run(Popup.Barred([1.1], () => Got(ladder.SaveWithin, got)));
    }

    /// <summary>The clock of lucky time and its presents begin again.</summary>
    void Button_ResetLucky()
    {
        if (!IsLuckyOver) return;
        if (!Item.IsOrMore(Item.Name.LuckyReset, 1)) { Click(); GoShop(Scene.Shop.Menu.Etc); return; }
        if (Deal((Item.Name.LuckyReset, 1), () => (LuckyTime, EventLuckyIndex, EventLuckyTime) = (TimeSpan.Zero, 0, 0), Sound.UI.UI_Click))
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.LuckyResetDis), 3);
    }
}
