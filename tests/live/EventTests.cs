using Scene;
using Single;
using Single.Manager;
using static Single.Event;

namespace Tests.Live;

public class EventTests
{
    static Play Open(Action given)
    {
        var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            for (int i = 0; i < Data.loginCheckAddReceiveList.Count; i++) Data.loginCheckAddReceiveList[i] = true; // their window comes by itself
            given();
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Event);
        return game.Run(seconds: .8);
    }

    static Play Turn(Play game, Menu page)
    {
        var open = Enum.GetValues<Menu>().SkipLast(1).Where(OpenCheck).ToList();
        game.Find<Tabs>("Tabs")!.On = open.IndexOf(page);
        return game.Run(seconds: .3);
    }

    [Fact]
    public void The_practice_yard_has_a_ground_of_its_own()
    {
        using var game = Open(() => { for (int i = 0; i < Data.eventLoginReceiveList.Count; i++) Data.eventLoginReceiveList[i] = true; });
        Ground Below() => App.Scenes.Children.OfType<SceneUI>().Last().baseArea.Children.OfType<Backdrop>().Single().Ground;
        Turn(game, Menu.Will);
        var others = Below();
        Turn(game, Menu.Login2);
        Assert.NotEqual(others, Below());
    }

    static double Gems => Item.GetItemCount(Item.Name.Dia);

    /// <summary>Hours, days, missions and purchases: two steps are reached, the third isn't.</summary>
    [Theory]
    [InlineData(Menu.Lucky)]
    [InlineData(Menu.Will)]
    [InlineData(Menu.Login2)]
    [InlineData(Menu.PayBack)]
    [InlineData(Menu.PayBack2)]
    public void Every_reached_step_is_paid_at_once_and_only_once(Menu page)
    {
        (int Goal, int Dia)[] steps = page switch
        {
            Menu.Lucky => [.. Logic.eventLuckyInfo.Select(row => (row.playHours, Dia(row.reward1) + Dia(row.reward2)))],
            Menu.Will => [.. Logic.eventWillInfo.Select(row => (row.days, Dia(row.reward)))],
            Menu.Login2 => [.. Logic.eventLogin2Info.Select(row => (row.count, Dia(row.reward1) + Dia(row.reward2)))],
            Menu.PayBack => [.. Logic.eventPayBackInfo.Select(row => (row.payCount, Dia(row.reward1) + Dia(row.reward2)))],
            _ => [.. Logic.eventPayBack2Info.Select(row => (row.payCount, Dia(row.reward1)))],
        };
        using var game = Open(() =>
        {
            int have = steps[1].Goal;
            (Data.EventWillLogin, Data.EventLogin2Count) = (have, have);
            (Data.StoreBuyCount, LuckyTime) = (have, TimeSpan.FromHours(have));
            for (int i = 0; i < Data.eventLoginReceiveList.Count; i++) Data.eventLoginReceiveList[i] = page == Menu.Login2;
            if (page == Menu.PayBack2) Data.EventPayBackIndex = Logic.MaxEventPayBackIndex;
        });
        double before = Gems;
        Turn(game, page).Click("Claim").Run(seconds: 1.5);
        Assert.Equal(before + steps[0].Dia + steps[1].Dia, Gems);
        game.Press(Key.Escape).Run(seconds: .4);
        Assert.Null(game.Find("Claim"));

        static int Dia(RewardInfo gift) => gift.reward == Reward.Dia ? gift.count : 0;
    }

    [Fact]
    public void The_pass_begins_anew_after_each_prize()
    {
        using var game = Open(() => Data.EventSweepCount = Logic.eventSweepInfo[0].killCount - 5000);
        Turn(game, Menu.Sweep).Click("Claim").Run(seconds: .3);
        Assert.Equal(0, Data.EventSweepIndex); // some are missing
        AddKillCount(5000);
        game.Run(seconds: 1.2).Click("Claim").Run(seconds: .3);
        Assert.Equal(1, Data.EventSweepIndex);
        Assert.InRange(Data.EventSweepCount, 0, 50); // the fight below goes on
    }

    [Fact]
    public void What_is_over_stands_last_and_greets_nobody()
    {
        using var game = Open(() => Data.EventBattleIndex = 2 * Logic.MaxEventBattleIndex);
        string end = Word.GetLabel(Word.Label.Event_End);
        Assert.DoesNotContain(end, Eye.Texts(game.Find("Board")!));
        game.Find<Tabs>("Tabs")!.On = Enum.GetValues<Menu>().SkipLast(1).Count(OpenCheck) - 1;
        game.Run(seconds: .3);
        Assert.Contains(end, Eye.Texts(game.Find("Board")!));
    }

    [Fact]
    public void One_gift_a_day_and_the_last_one_brings_the_costume_and_ends_the_page()
    {
        using var game = Open(() => { for (int i = 1; i < Logic.eventLoginInfo.Count - 1; i++) Data.eventLoginReceiveList[i] = true; });
        Data.CostumeDataDic[Mage.Skin.Costume6].Level = 0; // she has it: no chance may spoil the count
        Turn(game, Menu.Login).Click("Gift0").Run(seconds: .5).Press(Key.Escape).Run(seconds: .4);
        string last = $"Gift{Logic.eventLoginInfo.Count - 1}";
        game.Click(last).Run(seconds: .3);
        Assert.Equal(0, LoginClearStep); // not before tomorrow
        (Data.IsEventLogin, Data.CostumeDataDic[Mage.Skin.Costume6].Level) = (false, -1);
        Load.UpdateLastScene();
        game.Run(seconds: 4).Click(last).Run(seconds: .5);
        Assert.Equal((1, true), (LoginClearStep, Data.CostumeDataDic[Mage.Skin.Costume6].IsActive));
        Assert.False(OpenCheck(Menu.Login));
    }

    [Fact]
    public void Three_claimed_battle_missions_start_the_next_three()
    {
        using var game = Open(() => { foreach (var mode in new[] { GameManager.Game.Tower, GameManager.Game.Gold, GameManager.Game.Atk }) Data.contentsDic[mode].step = 3; });
        double before = Gems;
        Turn(game, Menu.BattleMission);
        for (int i = 0; i < BattleMissionCount; i++) game.Click("Claim").Run(seconds: .5).Press(Key.Escape).Run(seconds: .4);
        Assert.Equal((1, true), (BattleMissionIndex, IsBattleRunning));
        Assert.Equal([false, false, false], Data.eventBattleReceiveList);
        Assert.Equal(before + Logic.eventBattleInfo[0].missionRewardList.Where(gift => gift.reward == Reward.Dia).Sum(gift => gift.count), Gems);
        game.Click("Go").Run(seconds: 1.5);
        Assert.NotNull(game.Find<BattlePanel>("Hp"));
    }

    [Fact]
    public void A_thank_you_round_ends_with_its_prize_and_never_exceeds_the_day()
    {
        using var game = Open(() => (Data.EventThanksStep, Data.EventThanksIndex, Data.EventThanksDayCount) = (0, Logic.MaxEventThanksIndex - 1, 2));
        Turn(game, Menu.Thanks).Click("Claim").Run(seconds: .5).Press(Key.Escape).Run(seconds: .4).Click("Round").Run(seconds: .5).Press(Key.Escape).Run(seconds: .4);
        Assert.Equal((1, 0, 3), (Data.EventThanksStep, Data.EventThanksIndex, Data.EventThanksDayCount));
        Assert.Null(game.Find("Claim")); // the next round waits for tomorrow
    }
}
