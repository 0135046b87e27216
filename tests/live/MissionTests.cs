using Scene;
using Single;
using Single.Manager;
using Goods = Single.Item.Name;

namespace Tests.Live;

/// <summary>What missions pay.</summary>
public sealed class MissionTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    static void Reach(Mission.Name mission, int count) => Data.dayMissionDic[mission].count = count;

    [Fact]
    public void One_claim_pays_all_that_is_ready_and_what_gets_ready_by_it()
    {
        foreach (var row in Logic.missionDayInfo) if (row.mission != Mission.Name.DayClear) Reach(row.mission, row.goal);
        var shown = Assert.Single(Mission.GetDayRewards());
        int all = Logic.missionDayInfo.Sum(row => row.rewardCount);
        Assert.Equal((all, all), (shown.count, Item.GetItemCount(Goods.Dia)));
        Assert.Empty(Mission.GetDayRewards());
    }

    [Fact]
    public void What_repeats_pays_as_often_as_it_was_reached_and_keeps_the_rest()
    {
        var (row, own) = (Logic.missionRepeatInfo[0], Data.repeatMissionList[0]);
        own.count = row.goal * 5 / 2;
        Assert.Equal(2 * row.rewardCount, Assert.Single(Mission.GetRepeatRewards()).count);
        Assert.Equal(row.goal / 2, own.count);
    }

    [Fact]
    public void What_is_ready_lights_up_beside_the_fight_and_then_waits_in_the_dark()
    {
        var world = new World();
        var strip = world.Root.Add(new Canvas()).Add(new MissionStrip(0));
        strip.Show("", "", 0, 5, null);
        var dark = strip.Looks;
        strip.Show("", "", 5, 5, null);
        Assert.NotSame(dark, strip.Looks);
        world.Advance(2.5);
        strip.Show("", "", 6, 5, null); // it is still the same news
        Assert.NotSame(dark, strip.Looks);
        world.Advance(1);
        Assert.Equal((true, dark), (strip.IsDone, strip.Looks));
    }

    [Fact]
    public void Trophies_come_in_order_and_only_for_bosses_who_fell()
    {
        Data.contentsDic[GameManager.Game.Boss].step = 2;
        int gems = (int)(Mission.GetAchieveReward()[0].count + Mission.GetAchieveReward()[0].count);
        Assert.Empty(Mission.GetAchieveReward());
        Assert.Equal((2, gems), (Data.AchieveIndex, Item.GetItemCount(Goods.Dia)));
    }

    /// <summary>On Tuesdays, Thursdays and Saturdays, for a day. Who has bought it isn't asked again, and finds it in the mailbox.</summary>
    [Fact]
    public void An_offer_comes_again_until_it_was_bought()
    {
        Desk.Practice = true;
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            for (int day = 0; day < Data.loginCheckAddReceiveList.Count; day++) Data.loginCheckAddReceiveList[day] = true;
        });
        Mission.missionMenu = Mission.Menu.Day;
        CanvasUI.AddScene(Load.SceneName.Mission);
        Play Finish(double hours)
        {
            TimeManager.ServerTime += TimeSpan.FromHours(hours);
            TimeManager.ContentsTimeCheck();
            foreach (var row in Logic.missionDayInfo) Reach(row.mission, row.goal);
            return game.Run(seconds: 1.2).Click("Claim").Run(seconds: 3).Click(new System.Numerics.Vector2(960, 540)).Run(seconds: .5);
        }
        Assert.NotNull(Finish(hours: 24).Find("SurprisePack"));
        TimeManager.ServerTime += TimeSpan.FromHours(25);
        Assert.Null(game.Run(seconds: 1.5).Find("SurprisePack"));
        Finish(hours: 23).Click("Buy").Run(seconds: .5).Click("Yes").Run(seconds: .5).Click("Yes").Run(seconds: 2);
        Assert.Equal([Shop.ProductItem.SurprisePack], Data.shopProductList);
        Assert.Null(Finish(hours: 72).Find("SurprisePack"));
        game.Press(Key.Escape).Run(seconds: .8);
        Assert.NotNull(game.Find("PostBox"));
    }

    /// <summary>Each trophy has its parcel, and the next one is sold when that is won.</summary>
    [Fact]
    public void A_trophy_opens_its_parcel()
    {
        Desk.Practice = true;
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.BestStageIndex, Data.contentsDic[GameManager.Game.Boss].step) = (Logic.TutorialMissionList.Count, 400, 1));
        Mission.missionMenu = Mission.Menu.Achieve;
        CanvasUI.AddScene(Load.SceneName.Mission);
        Assert.False(game.Run(seconds: .8).Find<Button>("BuyPack")!.Enabled);
        game.Click("Claim").Run(seconds: 3).Click(new System.Numerics.Vector2(960, 540)).Run(seconds: .5);
        game.Click("BuyPack").Run(seconds: .5).Click("Yes").Run(seconds: .5).Click("Yes").Run(seconds: 2);
        Assert.Equal([Shop.ProductItem.Achieve1], Data.shopProductList);
        Assert.False(game.Find<Button>("BuyPack")!.Enabled);
    }

    /// <summary>The game's day ends at 15:00 UTC, wherever one lives. Nobody gains a day by his clock.</summary>
    [Fact]
    public void Midnight_brings_new_missions_and_a_day_of_the_board_once()
    {
        using var game = Play.Fresh();
        game.Login().Begin().Run(seconds: 3).Click("Open").Run(seconds: 4).Reach("Mission");
        game.Sleep(TimeSpan.FromHours(11.99));
        Reach(Mission.Name.Kill, 20000);
        game.Click("Mission").Run(seconds: .5).Click("Claim").Run(seconds: .5);
        Assert.Equal((1, 0), (Data.dayMissionDic[Mission.Name.Kill].clearCount, Data.LoginIndex));
        game.Run(seconds: 150);
        Assert.Equal((0, 1), (Data.dayMissionDic[Mission.Name.Kill].clearCount, Data.LoginIndex));
        Assert.Null(game.Find("Claim"));
        game.Sleep(TimeSpan.FromHours(-2));
        game.Run(seconds: 5).Sleep(TimeSpan.FromHours(2));
        game.Run(seconds: 5);
        Assert.Equal(1, Data.LoginIndex);
    }

    /// <summary>Nobody is sent into a tab that refuses him.</summary>
    [Theory]
    [InlineData(Mission.Name.EquipCombine, false), InlineData(Mission.Name.EquipCombine, true)]
    [InlineData(Mission.Name.CharmDraw, false), InlineData(Mission.Name.CharmDraw, true)]
    [InlineData(Mission.Name.EquipDraw, true)]
    public void The_way_to_a_mission_is_open_or_says_when(Mission.Name mission, bool open)
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = open ? Logic.TutorialMissionList.Count : Tutorial.FirstOpenIndex(Tutorial.Mission.EndGuide);
            if (open) Data.BestStageIndex = 3000;
        });
        game.Run(seconds: 1.2);
        Mission.GoGuide(mission);
        game.Run(seconds: .5);
        Assert.Equal((open ? 2 : 1, !open), (Load.Count, game.Find("Messages")!.Children.Count > 0));
    }

    /// <summary>Whoever plays on without the guide comes to stages that open challenges, and has no hall for them yet.</summary>
    [Theory, InlineData(Tutorial.Mission.AcceFirstGrade, 1), InlineData(Tutorial.Mission.EndGuide, 2)]
    public void No_way_leads_to_a_challenge_before_the_guide_has_opened_their_hall(Tutorial.Mission guide, int screens)
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.TutorialIndex) = (400, 399, Tutorial.FirstOpenIndex(guide)));
        game.Run(seconds: 1.2);
        Scene.Battle.Visit(GameManager.Game.Boss);
        game.Run(seconds: .5);
        Assert.Equal(screens, Load.Count);
    }

    /// <summary>The door opens on what there is to claim; the list puts it first.</summary>
    [Fact]
    public void A_dot_leads_to_a_claim()
    {
        using var game = Play.New(given: () => Reach(Mission.Name.Kill, 20000));
        game.Run(seconds: 1.2).Click("Mission").Run(seconds: .5).Click("Claim").Run(seconds: .5);
        Assert.Equal(Logic.missionDayInfo.Find(row => row.mission == Mission.Name.Kill)!.rewardCount, Item.GetItemCount(Goods.Dia));
        Assert.Null(game.Find("Claim"));
    }
}
