using System.Numerics;
using Game;
using Single;
using Single.Manager;
using Tests.Frame;
using Item = Single.Item;

namespace Tests.Modes;

/// <summary>What a player does on the home screen while the fight goes on.</summary>
public class HomeTests
{
    [Theory]
    [InlineData("GuideStrip", 0)] // where the finger points
    [InlineData("Auto", 1)] // what the strip asks for
    public void The_first_chest_is_opened_once(string clicked, int goesOn)
    {
        using var game = Play.New(given: () => Data.IsStart = false);
        game.Run(seconds: 1.2).Press(Key.Enter).Click(new Vector2(960, 500)).Run(seconds: 4);
        Assert.True(Data.IsStart);
        Assert.Equal((20000, 1), (Item.GetItemCount(Item.Name.Gold), Item.GetItemCount(Item.Name.WaitBox1)));
        Assert.Equal(0, Data.equipDictionary[Scene.Equipment.Equip.Hat].countList[8]); // the piece itself, none to spare
        Assert.Empty(game.Monsters); // the first fight waits until it can be seen
        game.Click(new Vector2(960, 540)).Run(seconds: .5); // the rewards, then the word about the guide
        Assert.NotEmpty(game.Monsters);
        Assert.NotNull(game.Find("GuideHint"));
        Assert.True(IsPointedAt());
        game.Click(clicked).Run(seconds: .1);
        Assert.Equal(goesOn, Data.AutoStageIndex);
        Assert.Null(game.Find("GuideHint"));
        Assert.Null(game.Find("FirstChest"));
        game.Click("Stages").Run(seconds: .5);
        Assert.False(IsPointedAt()); // at what lies below

        bool IsPointedAt() => (game.Find<Finger>("GuideHint") ?? game.Find<Finger>(""))!.Children.Any(part => part is Picture { Piece: "finger", Active: true });
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_first_hint_is_in_nobodys_way_and_goes_when_it_has_been_seen(bool byKey)
    {
        using var game = Play.New(given: () => Data.IsStart = false);
        var meadow = new Vector2(960, 540);
        game.Run(seconds: 1.2).Click("Open").Run(seconds: 4).Click(meadow).Run(seconds: .4).Click(meadow).Run(seconds: .5); // quickly, twice
        game.Click("Settings").Run(seconds: .5);
        Assert.True(ScreenManager.IsOpen(Load.SceneName.Configure));
        game.Press(Key.Escape).Run(seconds: .5);
        game.Click("Bag").Run(seconds: .5).Click("Close").Run(seconds: .5);
        Assert.NotNull(game.Find("GuideHint"));
        game.World.Keys.Focus = null; // else Enter opens the settings once more
        Assert.True((byKey ? game.Press(Key.Enter) : game.Click(meadow)).Says(Word.GetSentence(Word.Sentence.Popup_StartTutorial)));
        Assert.Null(game.Find("GuideHint"));
    }

    [Fact]
    public void Who_goes_on_at_once_needs_no_hint()
    {
        using var game = Play.New(given: () => Data.IsStart = false);
        game.Run(seconds: 1.2).Click("Open").Run(seconds: 4).Click(new Vector2(960, 540)).Run(seconds: .35).Click("Auto").Run(seconds: .5);
        Assert.Equal(1, Data.AutoStageIndex);
        Assert.Null(game.Find("GuideHint"));
    }

    [Fact]
    public void A_mission_pays_once_and_the_next_one_comes()
    {
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.TutorialClearCount) = (3, 60));
        game.Run(seconds: 1.2);
        double dia = Item.GetItemCount(Item.Name.Dia);
        game.Click("GuideStrip").Run(seconds: 1).Click("GuideStrip");
        Assert.Equal(dia + 200, Item.GetItemCount(Item.Name.Dia));
        Assert.True(Data.TutorialIndex > 3 && Data.TutorialClearCount < 60);
    }

    [Fact]
    public void A_door_that_the_guide_has_opened_shows_itself_once_the_reward_is_away()
    {
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.TutorialClearCount) = (Tutorial.FirstOpenIndex(Tutorial.Mission.WeaponDraw) - 1, 60));
        string[] HopWithin(int seconds)
        {
            var hopped = new SortedSet<string>();
            for (int frame = 0; frame < 60 * seconds; frame++)
            {
                game.Run(seconds: 1 / 60.0);
                hopped.UnionWith(new[] { "Mission", "Skill", "RandomShop" }.Where(name => game.Find(name) is { Scale.X: > 1.1f }));
            }
            return [.. hopped];
        }
        Assert.Empty(HopWithin(seconds: 2));
        game.Click("GuideStrip");
        Assert.Empty(HopWithin(seconds: 3));
        game.Press(Key.Escape);
        Assert.Equal(["RandomShop"], HopWithin(seconds: 1));
        Assert.Empty(HopWithin(seconds: 1));
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(1, true)]
    public void The_second_day_s_present_waits_at_the_start(int day, bool waits)
    {
        using var game = Play.New(given: () => (Data.LoginAddIndex, Data.loginCheckAddReceiveList[0]) = (day, true));
        game.Run(seconds: 2.5);
        Assert.Equal(waits, game.Find("FirstDays") != null);
        if (waits) game.Click("Claim");
        Assert.Equal(waits, Data.loginCheckAddReceiveList[1]);
    }

    [Fact]
    public void A_present_waits_for_whoever_leaves_before_it_is_light()
    {
        using var game = Play.New();
        game.Run(seconds: 1.2);
        (Data.LoginAddIndex, Data.loginCheckAddReceiveList[0]) = (1, true);
        var before = game.Stage;
        Load.MoveGame(global::GameManager.Game.Stage);
        game.Until(() => global::GameManager.Now is StageManager now && now != before, atMost: 3).Run(seconds: .3);
        Assert.Null(game.Find("FirstDays"));
        Load.MoveGame(global::GameManager.Game.Gold);
        game.Run(seconds: .1);
        Assert.Null(game.Find("FirstDays"));
    }

    [Fact]
    public void The_guide_asks_for_nothing_that_cannot_be_done()
    {
        int team = 0;
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.TutorialClearCount) = ((team = Tutorial.FirstOpenIndex(Tutorial.Mission.PartySummon)) - 1, 9));
        game.Run(seconds: 1.2).Click("GuideStrip").Run(seconds: 1).Click(new Vector2(20, 700)).Run(seconds: .5);
        if (Data.TutorialIndex == team)
        {
            Data.TutorialClearCount = 9;
            game.Click("GuideStrip").Run(seconds: 1).Click(new Vector2(20, 700)).Run(seconds: .5);
        }
        Assert.NotNull(game.Find("FirstDays")); // they come with the first team, or in its place
        for (; !Tutorial.IsTutorialEnd; game.Run(seconds: 1.2))
        {
            var screen = Tutorial.ScreenOf(Logic.TutorialMissionList[Data.TutorialIndex].mission);
            Assert.True(StageManager.OpenCheck(screen), $"{screen}");
            (Data.TutorialIndex, Data.TutorialClearCount) = (Data.TutorialIndex + 1, 0);
        }
    }

    [Fact]
    public void Escape_leads_out_of_the_menu_before_it_asks_to_quit()
    {
        using var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Data.loginCheckAddReceiveList[0] = true; // no present lies over it
            (Data.OfflineSeconds, Data.BestStageIndex) = (30000, 20);
        });
        game.Run(seconds: 1.2);
        Assert.NotNull(game.Find("Greeting"));
        game.Press(Key.Escape).Run(seconds: .5); // it waits in its corner
        Assert.Equal((false, true, false), (game.Find("Greeting") != null, game.Find("Absence") != null, Popup.IsActive));
        game.Click("More").Run(seconds: .1).Click("Configure").Run(seconds: .5);
        game.Press(Key.Escape).Run(seconds: .5); // out of the settings
        Assert.Equal((true, false), (game.Find("MorePanel") != null, Popup.IsActive));
        game.Press(Key.Escape).Run(seconds: .3);
        Assert.Equal((false, false), (game.Find("MorePanel") != null, Popup.IsActive));
        game.Press(Key.Escape).Run(seconds: .3);
        Assert.True(Popup.IsActive);
    }

    [Fact]
    public void The_way_on_still_tells_what_it_is_when_it_has_lost_its_name()
    {
        using var game = Play.New(given: () =>
        {
            (Data.StageIndex, Data.BestStageIndex, Data.TutorialIndex) = (460, 459, Logic.TutorialMissionList.Count);
            Data.loginCheckAddReceiveList[0] = true;
        });
        game.Run(seconds: 1.2).World.Input.Move(game.Find("Auto")!.Heart);
        game.Run(seconds: .5);
        Assert.Contains(Word.GetLabel(Word.Label.Battle_Advance), Eye.Texts(game.Find("ItemInfo")!));
    }

    [Fact]
    public void A_bonus_takes_all_levels_that_have_come_together()
    {
        using var game = Play.New(given: () => Data.BestStageIndex = 29);
        game.Run(seconds: 1.2).Click("Stages").Run(seconds: .5);
        double before = Logic.playerMainStat.stageDef;
        game.Click("LevelUp").Run(seconds: .5);
        Assert.Equal((3, before + 6), (Data.StatLevelDictionary[Logic.BuffStat.Stage], Logic.playerMainStat.stageDef));
        Assert.NotNull(game.Find("StatInfo"));
        Assert.Null(game.Find("LevelUp")); // until the next level has come
    }

    /// <summary>The computer slept meanwhile, and what lay open told of the time before.</summary>
    [Fact]
    public void Whoever_is_away_once_more_is_greeted_with_all_of_it()
    {
        using var game = Play.New(given: () => (Data.OfflineSeconds, Data.BestStageIndex) = (30000, 20));
        game.Run(seconds: 1.2).Click(new Vector2(300, 800)).Run(seconds: .5);
        game.Stage.UpdateScene();
        Assert.NotNull(game.Run(seconds: .3).Find("AbsencePanel"));
        Data.OfflineSeconds += 600;
        game.Stage.UpdateScene();
        Assert.Null(game.Run(seconds: .3).Find("AbsencePanel"));
        game.Click(new Vector2(300, 800)).Run(seconds: .5);
        Assert.Contains("08:30:00", Eye.Texts(game.Find("AbsencePanel")!));
    }

    [Theory]
    [InlineData(299, false)]
    [InlineData(14400, true)]
    [InlineData(14401, true)]
    public void The_time_away_is_paid_once(int seconds, bool due)
    {
        using var game = Play.New(given: () => (Data.OfflineSeconds, Data.BestStageIndex) = (seconds, 20));
        game.Run(seconds: 1.2);
        Assert.Equal(due, game.Find("Absence") != null);
        if (!due) return;
        Assert.Null(game.Find("Double")); // without clips there is nothing to choose
        Desk.Practice = true; // with them there is, after more than four hours
        game.Stage.UpdateScene();
        Assert.Equal(seconds > 14400, game.Find("Double") != null);
        Desk.Practice = false;
        GameManager.IsGame = false; // nothing else pays meanwhile
        double full = StageManager.GetOfflineRewardCount(20, seconds, true, StageManager.OfflineItem.Gold, 0), before = Item.GetItemCount(Item.Name.Gold);
        var (played, lucky) = (TimeManager.playTime, Event.LuckyTime);
        game.Click(new Vector2(300, 800)).Run(seconds: .4).Click("Take").Run(seconds: .1);
        Assert.Equal(full, Item.GetItemCount(Item.Name.Gold) - before, 1);
        Assert.Equal(0, Data.OfflineSeconds);
        Assert.All([TimeManager.playTime - played, Event.LuckyTime - lucky], time => Assert.InRange(time.TotalSeconds, seconds, seconds + 3)); // it counts as played
        game.Stage.GetOfflineReward(true);
        Assert.Null(game.Find("Absence"));
        Assert.InRange(Item.GetItemCount(Item.Name.Gold) - before, 0, full);
    }

    /// <summary>Though the gold of the night could bring another mission first.</summary>
    [Fact]
    public void Who_fell_meanwhile_counts_for_the_guide()
    {
        int brooch = Tutorial.FirstOpenIndex(Tutorial.Mission.AcceGrade),
            fight = Logic.TutorialMissionList.FindIndex(brooch, row => row.mission == Tutorial.Mission.EnemyKill);
        using var game = Play.New(given: () =>
        {
            (Data.OfflineSeconds, Data.BestStageIndex, Data.TutorialIndex) = (14400, 20, fight);
            Data.guidePassedList.Add(brooch);
        });
        game.Run(seconds: 1.2).Stage.GetOfflineReward(true);
        Assert.Equal(fight, Tutorial.Index);
        Assert.InRange(Tutorial.ClearCount, 240 * StageManager.OfflineKillRate, int.MaxValue);
    }

    [Fact]
    public void A_sign_over_the_fight_tells_what_it_is()
    {
        using var game = Play.New();
        game.Run(seconds: 1.2);
        game.World.Input.Move(game.Find("Great0")!.Heart);
        game.Run(seconds: .5);
        Assert.Equal(Word.GetSpecialSkillName(Skill.SpecialSkill.Name.Hammer), ((Label)game.Find("Title")!).Text);
        game.World.Input.Move(new(960, 540));
        game.Run(seconds: .1);
        Assert.Null(game.Find("ItemInfo"));
    }

    /// <summary>The last of his land opens the next one; any other leaves the lands where one has scrolled to.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_boss_who_falls_while_one_chooses_opens_the_next_stage_there_too(bool last)
    {
        int stage = GameManager.GetChapterInfo(7).maxStage - (last ? 0 : 1);
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex) = (stage, stage - 1));
        game.ToBoss();
        GameManager.MoveStage();
        game.Run(seconds: .4);
        var lands = game.Find("StagePanel")!.Children.OfType<Scroll>().Single();
        lands.Offset = 0;
        game.Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: .2);
        if (last) game.Click("Chapter9"); else game.Click("Next");
        Assert.Contains(StageManager.GetStageNameTitle(stage + 1), Eye.Texts(game.Find("StagePanel")!));
        if (!last) Assert.Equal(0, lands.Offset);
    }

    [Fact]
    public void The_player_goes_back_to_a_stage_and_forward_to_the_best()
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex) = (120, 119, 1));
        game.Run(seconds: 1.2);
        GameManager.MoveStage();
        game.Run(seconds: .4).Click("Chapter4").Run(seconds: .1).Click("Previous").Click("Go");
        int chosen = global::GameManager.GetChapterInfo(4).minStage - 2;
        Assert.Equal((chosen, 0), (Data.StageIndex, Data.AutoStageIndex));
        game.Run(seconds: 3);
        GameManager.MoveStage();
        game.Run(seconds: .4).Click("Chapter1").Run(seconds: .1);
        for (int i = 0; i < 40; i++) game.Click("Previous");
        game.Click("Go"); // more than a hundred stages back: nothing happens
        Assert.Equal(chosen, Data.StageIndex);
        game.Click("GoBest");
        Assert.Equal((120, 1), (Data.StageIndex, Data.AutoStageIndex));
        game.Run(seconds: 3);
        Assert.Equal((1, false), (Load.Count, game.Stage.OnPopup));
    }

    [Fact]
    public void Whoever_rests_sees_what_comes_in_and_is_woken_by_a_long_touch_or_key()
    {
        using var game = Play.New(seed: 7);
        game.Run(seconds: 1.2);
        SaveMode.StartSaveMode();
        game.Run(seconds: 15);
        Assert.Equal((SaveMode.Mode.Sleep, 30, true), (SaveMode.saveMode, game.World.FrameRate, SaveMode.saveKill > 0));
        game.Click(new Vector2(900, 500)); // over before the next frame
        Assert.Equal(SaveMode.Mode.Save, SaveMode.saveMode);
        game.Until(() => SaveMode.saveReward[SaveMode.Reward.Gold] > 0, atMost: 60); // gathered after the wave
        Hold(1.9);
        Assert.Equal((SaveMode.Mode.Save, 60), (SaveMode.saveMode, game.World.FrameRate));
        game.World.Input.Press(Key.A);
        game.Run(seconds: 2.1);
        game.World.Input.Release(Key.A);
        game.Run(seconds: 2);
        Assert.Equal((false, false, true), (SaveMode.IsSaveMode, Popup.IsBlocked, game.Stage.CameraOn));

        void Hold(double seconds)
        {
            game.World.Input.Move(new(900, 500));
            game.World.Input.Press();
            game.Run(seconds: seconds);
            game.World.Input.Release();
            game.Run(seconds: .1);
        }
    }

    [Fact]
    public void What_happened_unseen_is_told_afterwards()
    {
        using var game = Play.New();
        game.Run(seconds: 1.2);
        SaveMode.StartSaveMode();
        game.Run(seconds: 1);
        Popup.UnLockPopUp("one");
        Popup.UnLockPopUp("another");
        Popup.SystemPopUp("beaten", 5);
        game.Run(minutes: 5);
        SaveMode.saveMode = SaveMode.Mode.Normal;
        Assert.True(game.Run(seconds: 4).Says("beaten"));
        Assert.Contains("one", Told());
        Assert.False(game.Run(seconds: 1.5).Says("beaten"));
        Assert.Contains("another", Told());
        game.Run(seconds: 6);
        Assert.Empty(Told());
        Popup.UnLockPopUp("a third");
        Popup.HelpPopUp("A dialog"); // it would be covered
        game.Run(seconds: 6);
        Assert.Empty(Told());
        Popup.CancelPopUp();
        game.Run(seconds: 1);
        Assert.Contains("a third", Told());

        IEnumerable<string> Told() => game.Find("Opened") is { } card ? Eye.Texts(card) : [];
    }

    [Theory, MemberData(nameof(OpenedByStages))]
    public void Whoever_clicks_what_has_opened_comes_to_where_it_begins(GameManager.Contents contents, Load.SceneName screen, int tab)
    {
        using var game = Play.New(given: () =>
        {
            (Data.TutorialIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, GameManager.GetOpenCount(contents) - 1);
            for (int day = 0; day < Data.loginCheckAddReceiveList.Count; day++) Data.loginCheckAddReceiveList[day] = true;
        });
        game.Run(seconds: 1.2);
        GameManager.FirstOpenCheck(GameManager.OpenType.Stage);
        game.Run(seconds: .3).Click("Opened").Run(seconds: 1);
        Assert.True(ScreenManager.IsOpen(screen));
        if (tab >= 0) Assert.Equal(tab, screen == Load.SceneName.Contents ? (int)Scene.Battle.battleMenu : (int)Scene.RandomShop.randomMenu);
        Assert.Null(game.Find("Opened"));
    }

    public static TheoryData<GameManager.Contents, Load.SceneName, int> OpenedByStages => new()
    {
        { GameManager.Contents.Boss, Load.SceneName.Contents, (int)Scene.Battle.Menu.Challenge },
        { GameManager.Contents.Collection, Load.SceneName.Collection, -1 },
        { GameManager.Contents.Proof, Load.SceneName.Contents, (int)Scene.Battle.Menu.Proof },
        { GameManager.Contents.SummonLimit, Load.SceneName.SummonInfo, -1 },
        { GameManager.Contents.Lab, Load.SceneName.Contents, (int)Scene.Battle.Menu.Assault },
        { GameManager.Contents.Charm, Load.SceneName.RandomShop, (int)Scene.RandomShop.Menu.Charm },
    };

    [Fact]
    public void What_opens_while_the_menu_is_unfolded_loses_its_lock()
    {
        int opens = GameManager.GetOpenCount(GameManager.Contents.Collection);
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.StageIndex, Data.BestStageIndex) = (Logic.TutorialMissionList.Count, opens - 1, opens - 2));
        game.ToBoss().Stage.Button_SwitchEtcMenu();
        var door = game.Find<Door>("Collection")!;
        Assert.True(door.Locked);
        game.Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: 5);
        Assert.False(door.Locked);
    }

    /// <summary>There it can only be put away: the way begins at the campaign.</summary>
    [Fact]
    public void Whoever_leaves_before_he_is_told_reads_it_in_the_next_fight()
    {
        int opens = GameManager.GetOpenCount(GameManager.Contents.Boss);
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex) = (opens - 1, opens - 2));
        game.ToBoss().Monsters[0].EntityKill(game.Mage);
        Load.MoveGame(GameManager.Game.Tower);
        game.Until(() => game.Find("Opened") != null, atMost: 10).Run(seconds: 1.2);
        Assert.Equal(GameManager.Game.Tower, GameManager.GameType);
        game.Click("Opened").Run(seconds: .5);
        Assert.Equal((null, false), (game.Find("Opened"), ScreenManager.IsOpen(Load.SceneName.Contents)));
    }

    [Fact]
    public void The_later_collections_are_told_too()
    {
        using var game = Play.New(given: () => Data.BestStageIndex = Scene.Collection.OpenStage - 1);
        for (int day = 0; day < Data.loginCheckAddReceiveList.Count; day++) Data.loginCheckAddReceiveList[day] = true;
        GameManager.FirstOpenCheck(GameManager.OpenType.Stage);
        Assert.Contains($"{Word.ContentsOpenTitle(GameManager.Contents.Collection)} C – J", Eye.Texts(game.Find("Opened")!));
    }

    [Fact]
    public void Who_comes_back_finds_all_of_it_and_a_reward()
    {
        using var game = Play.Fresh();
        game.Login().Begin().Run(seconds: 3).Unpack();
        Assert.True(game.Says(Word.GetSentence(Word.Sentence.Tip_Letters))); // he has just got 20A gold
        game.Until(() => Data.BestStageIndex >= 0).Run(seconds: 2);
        Data.AutoStageIndex = 1;
        Data.TutorialIndex = 3;
        game.Run(seconds: 1.5);
        var (road, gold) = ((Data.StageIndex, Data.BestStageIndex), Item.GetItemCount(Item.Name.Gold));

        App.End();
        game.Sleep(TimeSpan.FromHours(8));
        game.Restart().Login().Click("Start").Run(seconds: 3);
        Assert.InRange(Data.OfflineSeconds, 8 * 3600 - 5, 8 * 3600 + 5);
        Assert.NotNull(game.Find("Absence"));
        Assert.Null(game.Find("FirstChest"));
        Assert.Equal((1, 3), (Data.AutoStageIndex, Data.TutorialIndex));
        Assert.Equal(road, (Data.StageIndex, Data.BestStageIndex));
        Assert.True(Item.GetItemCount(Item.Name.Gold) >= gold);
    }

    [Fact]
    public void In_the_morning_the_night_comes_first_and_the_presents_of_the_day_after_it()
    {
        using var game = Play.New(given: () => (Data.OfflineSeconds, Data.BestStageIndex, Data.TutorialIndex) = (30000, 20, Logic.TutorialMissionList.Count));
        game.Run(seconds: 2);
        Assert.False(game.Stage.OnPopup);
        int level = Data.PlayerLevel;
        game.Click("Nap").Run(seconds: .5).Click("Take").Run(seconds: 4);
        Assert.Contains($"{Word.GetLevel(level)} → {Word.GetLevel(Data.PlayerLevel)}", Eye.Texts(game.Find("Risen")!));
        game.Click(new Vector2(960, 540)).Run(seconds: .5);
        Assert.NotNull(game.Find<Dialog>("FirstDays"));
    }

    [Fact]
    public void Whoever_plays_on_a_full_disk_hears_of_it()
    {
        using var game = Play.Fresh();
        game.Login().Begin().Run(seconds: 3);
        Assert.True(Data.Settle());
        Directory.CreateDirectory(Storage.PathOf("player") + ".new");
        string words = Word.GetSentence(Word.Sentence.Popup_FailSave);
        game.Until(Told, atMost: 10);
        game.Restart().Login().Until(Told, atMost: 10); // and again, as soon as he is back
        Directory.Delete(Storage.PathOf("player") + ".new");
        game.Until(Data.Settle, atMost: 10);

        bool Told() => !Data.Settle() && game.Says(words);
    }

    [Theory, MemberData(nameof(FitTests.Languages), MemberType = typeof(FitTests))]
    public void All_words_have_room(Word.Language language)
    {
        using var game = Play.New(speaks: language, given: () =>
            (Data.StageIndex, Data.BestStageIndex, Data.OfflineSeconds, Data.TutorialIndex) = (461, 460, 70000, Logic.TutorialMissionList.Count));
        game.Run(seconds: 1.2);
        Fits("greeting");
        game.Click("Nap").Run(seconds: .4);
        game.Stage.ClosePopup();
        game.Run(seconds: .4).Click("More");
        Fits("menu");
        GameManager.MoveStage();
        Fits("stages");
        game.Stage.Button_OfflineDoublePopup();
        Fits("absence");
        StageManager.OpenLoginAddReward();
        Fits("presents");
        game.Stage.ClosePopup();
        game.Run(seconds: .4);
        for (Data.TutorialIndex = 0; !Tutorial.IsTutorialEnd; Data.TutorialIndex++)
            foreach (int count in new[] { 0, 2000 })
            {
                Data.TutorialClearCount = count;
                Tutorial.UpdateTutorial();
                Assert.Empty(Eye.Faults(game.World));
            }

        void Fits(string what)
        {
            game.Run(seconds: .4);
            Assert.Equal([], Eye.Faults(game.World).ConvertAll(fault => $"{what}: {fault}"));
        }
    }
}
