using Single;
using Single.Manager;
using SceneName = Single.Manager.Load.SceneName;
using static Single.Manager.TestManager;

namespace Tests.Admin;

/// <summary>A tester presses the buttons of his panel. Whatever he asks for, the game that results can be played.</summary>
public class CaseTests
{
    static void HaveAll()
    {
        Core.OddTests.Own();
        Item.StampTimes();
        foreach (var party in Data.PartyDictionary.Values) Scene.Party.FillBest(party, Entity.ElementType.Fire);
        foreach (var log in (Data.DataLog[])[Data.DataLog.UseDia, Data.DataLog.UseBingoToken]) Data.SetLogCount(log, 1e9);
    }

    static Play Open(Action? given = null)
    {
        var game = Play.New(given: given);
        Cloud.AdminIndex = 1;
        OpenTest();
        return game.Run(seconds: .2);
    }

    /// <summary>He fights, or begins anew and has a present to open first.</summary>
    static bool IsAtHome(Play game) => GameManager.IsStage && (game.Monsters.Count > 0 || !Data.IsStart);

    /// <summary>By clicks alone. The text goes into the field, if there is one.</summary>
    static Play Press(Play game, Case now, string text)
    {
        game.Click("TestButton").Click(game.Find("TestMenus")!.Find<Control>($"{(int)GetMenu(now)}")!).Click($"{now}");
        if (Of(now).Asks != null || now == Case.LoadUserData)
        {
            game.World.Input.Type(text);
            game.Click("ConfirmTest");
        }
        if (now == Case.DataReset) game.Run(seconds: .4).Click("Yes");
        return game.Run(seconds: .1);
    }

    public static TheoryData<bool, Case> Cases()
    {
        var all = new TheoryData<bool, Case>();
        foreach (bool old in (bool[])[false, true])
            for (Case now = 0; now < Case.NumOf; now++) all.Add(old, now);
        return all;
    }

    [Theory, MemberData(nameof(Cases))]
    public void Whatever_is_asked_for_can_be_saved_and_played(bool old, Case now)
    {
        foreach (string text in Of(now).Asks == null ? [""] : (string[])["0", "-1", "20000000000", "1e999", "much"])
        {
            using var game = Open(old ? HaveAll : null);
            string before = Data.ToJson()!;
            Press(game, now, text);
            if (text is "1e999" or "much") Assert.True(game.Find("ConfirmTest") != null && before.Length == Data.ToJson()!.Length, $"{text} did something");
            Assert.Empty(Impossible());
            game.Run(seconds: 1);
            Data.SaveLocalData();
            Assert.True(Data.Settle());
            game.Kill().Until(() => IsAtHome(game), atMost: 3);
            Assert.Empty(game.Told);
            Assert.False(File.Exists(Storage.PathOf("unreadable")), $"{text} left what no table knows");
        }
    }

    /// <summary>What no player can come to, and no table forbids.</summary>
    static IEnumerable<string> Impossible()
    {
        foreach (var (slot, own) in Data.equipDictionary) if (own.countList[own.index] < 0) yield return $"wears a {slot} that he hasn't";
        foreach (var (kind, own) in Data.charmDictionary) if (own.index >= 0 && own.countList[own.index] < 0) yield return $"wears a {kind} that he hasn't";
        foreach (var (game, party) in Data.PartyDictionary)
        {
            if (party.summonList.Append(party.leaderIndex).Any(dragon => dragon >= 0 && Data.SummonDictionary[dragon].count < 0)) yield return $"{game}: a dragon that he hasn't";
            if (party.activeSkill >= 0 && Data.SkillActiveDictionary[party.activeSkill] < 0) yield return $"{game}: a spell that he hasn't learned";
            if (party.labItemIndex >= 0 && Data.LabItemList[party.labItemIndex].itemCount < 0) yield return $"{game}: an invention that he hasn't";
        }
        if (!Data.CostumeDataDic[(Scene.Mage.Skin)Data.CostumeIndex].IsActive || !Data.BossPetSkinDataDic[(BossPet.Skin)Data.BossPetSkinIndex].IsActive) yield return "a costume that he hasn't";
        if (Data.BossPetIndex >= Scene.Battle.GetStep(GameManager.Game.Boss)) yield return "a pet whose boss still stands";
        if (Data.abilityDictionary.Values.Sum() > Logic.GetStatPoint(Data.PlayerLevel)) yield return "more points than levels bring";
        foreach (var stat in Data.StatLevelDictionary.Keys) if (Logic.GetStatExp(stat) < 0) yield return $"{stat}: more than there was to claim";
        foreach (var (mode, own) in Data.contentsDic) if (own.dayStep > own.step) yield return $"{mode}: {own.dayStep} of {own.step}";
        if (Data.StageKillCount < 0 || Data.repeatMissionList.Any(mission => mission.count < 0)) yield return "kills turned round";
        if (Data.JarIndex >= Jar.GetJarMaxCount(Data.JarFree)) yield return "a jar without end";
    }

    static readonly int last = Game.StageManager.MaxStage;

    public static TheoryData<Case, string, string, Func<object>> Effects() => new()
    {
        { Case.Stage, "1", "(0, -1)", () => (Data.StageIndex, Data.BestStageIndex) },
        { Case.Stage, "99999", $"({last}, {last - 1})", () => (Data.StageIndex, Data.BestStageIndex) },
        { Case.SkillLevel, "0", "(-1, 0, None)", () => (Data.SkillActiveDictionary.Values.Max(), Data.SkillPassiveDictionary.Values.Max(), Scene.Party.GetPartyInfo(GameManager.Game.Stage).activeSkill) },
        { Case.SkillLevel, "1", "(0, 0)", () => (Data.SkillActiveDictionary.Values.Max(), Data.SkillSpecialDictionary.Values.Min()) },
        { Case.SummonLevel, "0", "(0, False)", () => (Data.SummonDictionary.Values.Max(dragon => dragon.level), Data.SummonDictionary.Values.Any(dragon => dragon.limitBreak)) },
        { Case.SummonLevel, "99", "True", () => Data.SummonDictionary.All(one => one.Value.level == Logic.GetMaxSummonLevel(one.Key) && one.Value.limitBreak == Logic.summonInfoList[one.Key].isLimitBreak) },
        { Case.GetEquip, "77", "(77, 5)", () => (Data.equipDictionary[Scene.Equipment.Equip.Hat].countList[3], Data.equipDictionary[Scene.Equipment.Equip.Hat].countList[^1]) },
        { Case.CharmCount, "77", "(77, 5)", () => (Data.charmDictionary[Scene.Charm.Type.Ring].countList[3], Data.charmDictionary[Scene.Charm.Type.Ring].countList[^1]) },
        { Case.TicketCount, "-1", "0", () => Data.contentsDic.Values.Max(mode => mode.ticketCount) },
        { Case.RandomShopLevel, "0", "0", () => Data.RandomLevel },
        { Case.OfflineTime, "999999", $"{Game.StageManager.MaxOfflineSeconds}", () => Data.OfflineSeconds },
        { Case.TutorialStep, "3", "(2, 0)", () => (Data.TutorialIndex, Data.TutorialClearCount) },
        { Case.GameSpeed, "", "2", () => Data.gameSpeedIndex },
        { Case.DataReset, "", "(0, True)", () => (Data.PlayerLevel, Data.IsNewBeginning) },
    };

    [Theory, MemberData(nameof(Effects), DisableDiscoveryEnumeration = true)]
    public void A_number_does_what_its_button_says(Case now, string text, string expected, Func<object> result)
    {
        using var game = Open(HaveAll);
        Press(game, now, text);
        Assert.Equal(expected, $"{result()}");
    }

    [Theory, InlineData(SceneName.Title), InlineData(SceneName.Story), InlineData(SceneName.ContentsTower), InlineData(SceneName.ContentsBoss),
        InlineData(SceneName.ContentsAssault), InlineData(SceneName.ContentsTreasure)]
    public void Wherever_he_is_a_tester_can_press_all_of_them(SceneName place)
    {
        using var game = Open(() =>
        {
            HaveAll();
            foreach (var mode in Data.contentsDic.Values) (mode.step, mode.dayStep) = (2, 1); // there is something left to play
        });
        Desk.Practice = true; // the title asks anew who he is
        Load.Show(place);
        game.Run(seconds: 1.5);
        Assert.True(Cloud.IsAdmin);
        // those that lead away come last
        foreach (var row in Rows.Values.SelectMany(rows => rows).OrderBy(row => row.Case is Case.Stage or Case.Jumping))
        {
            Do(row, 3);
            game.Run(seconds: .1);
        }
        game.Until(() => IsAtHome(game), atMost: 10);
        Assert.Empty(game.Told);
        Assert.Empty(Impossible());
    }

    /// <summary>Case upon case with odd numbers, while screens are open, bosses fall and modes run; then the next start.</summary>
    [Theory, InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6)]
    public void In_any_order_and_haste_the_game_goes_on(int seed)
    {
        double[] odd = [-1, 0, 1, 2, 20, 300, 1e12];
        SceneName[] screens = [SceneName.Equipment, SceneName.Skill, SceneName.SummonInfo, SceneName.Party, SceneName.Growth, SceneName.Mage, SceneName.Jar, SceneName.Mission, SceneName.Bingo, SceneName.RandomShop];
        var dice = new Random(seed);
        var done = new List<string>();
        using var game = Open(dice.Next(2) == 0 ? HaveAll : null);
        var rows = Rows.Values.SelectMany(all => all).ToArray();
        for (int turn = 0; turn < 60; turn++)
        {
            var mode = (GameManager.Game)dice.Next((int)GameManager.Game.Stage, 12 * (int)GameManager.Game.Treasure);
            if (mode <= GameManager.Game.Treasure && Scene.Battle.GetStep(mode) <= Scene.Battle.GetMaxStep(mode))
            {
                done.Add($"{mode}");
                Load.MoveGame(mode);
                game.Run(seconds: dice.NextDouble() * 2);
            }
            if (dice.Next(4) == 0) { var screen = screens[dice.Next(screens.Length)]; done.Add($"{screen}"); CanvasUI.AddScene(screen); game.Run(seconds: dice.NextDouble()); }
            if (dice.Next(15) == 0) { int one = dice.Next(Ready.Length); done.Add($"{Ready[one].Name}"); Ready[one].Do(); }
            for (int many = dice.Next(1, 6); many > 0; many--)
            {
                var (row, n) = (rows[dice.Next(rows.Length)], odd[dice.Next(odd.Length)]);
                if (row.Case is Case.DataReset or Case.LoadUserData) continue;
                done.Add($"{row.Case} {n}");
                Do(row, n);
                if (dice.Next(3) == 0) game.Run(seconds: .05);
            }
            if (dice.Next(3) == 0) game.Press(Key.Escape);
            game.Run(seconds: dice.NextDouble() * 1.5);
            Assert.True(game.Told.Count == 0 && !Impossible().Any(), $"{string.Join("\n", game.Told.Concat(Impossible()))}\nafter {string.Join(", ", done.TakeLast(25))}");
        }
        Data.SaveLocalData();
        Assert.True(Data.Settle());
        game.Kill().Until(() => GameManager.IsStage && game.Monsters.Count > 0, atMost: 5);
        Assert.Empty(game.Told);
        Assert.Empty(Impossible());
    }

    /// <summary>A screen keeps what was chosen on it when it closes.</summary>
    [Theory, InlineData(SceneName.SummonInfo, Case.AllSummon, "-1"), InlineData(SceneName.Party, Case.AllSummon, "-1"), InlineData(SceneName.Growth, Case.BattleStep, "1")]
    public void An_open_screen_brings_nothing_back(SceneName screen, Case now, string text)
    {
        using var game = Open(() =>
        {
            HaveAll();
            Scene.Growth.MainMenu = Scene.Growth.Menu.Pet;
        });
        CanvasUI.AddScene(screen);
        Press(game.Run(seconds: .5), now, text).Run(seconds: .5);
        Assert.True(ScreenManager.IsOpen(screen));
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.False(ScreenManager.IsOpen(screen));
        Assert.Empty(Impossible());
    }

    /// <summary>The old adventure is gone while its screen still fades, and a window's edge lays that out once more.</summary>
    [Fact]
    public void Whoever_begins_anew_may_pull_at_the_window_meanwhile()
    {
        foreach (var screen in Scenes.All.Keys)
        {
            using var game = Open(HaveAll);
            if (Scenes.Make(screen) is not Scene.SceneUI) continue;
            CanvasUI.AddScene(screen);
            Do(Of(Case.DataReset), 0);
            game.Run(seconds: .4).Click("Yes");
            game.World.Screen = new(1280, 900);
            game.Run(seconds: .2);
            Assert.True(game.Told.Count == 0, $"{screen}: {string.Join("\n", game.Told)}");
        }
    }

    [Theory, InlineData(false), InlineData(true)]
    public void The_states_that_are_wanted_most_are_two_clicks_away(bool old)
    {
        using var game = Open(old ? HaveAll : null);
        Item.SetItem(Item.Name.Dia, 1e6);
        game.Click("TestButton").Click("Test_FullBag").Run(seconds: .5);
        Assert.Equal((Item.ItemDictionary.Count, 1e6, 1000), (Data.itemDictionary.Count, Item.GetItemCount(Item.Name.Dia), Item.GetItemCount(Item.Name.Coin)));
        Assert.NotNull(game.Find("BagPanel"));
        game.Press(Key.Escape).Run(seconds: .5);

        game.Click("TestButton").Click("Test_Day30").Run(seconds: .4);
        Assert.Equal(1e6, Item.GetItemCount(Item.Name.Dia)); // his own adventure would be gone
        game.Click("Yes").Run(seconds: 3).Until(() => GameManager.IsStage && game.Monsters.Count > 0, atMost: 3);
        Assert.InRange(Data.BestStageIndex, 400, 1000);
        Assert.Contains("Advance", Eye.Texts(game.Find("Auto")!));
        game.Run(seconds: 20);
        Assert.True(game.Mage.isAlive);

        game.Click("TestButton").Click("Test_LastBoss").Run(seconds: 2).Until(() => GameManager.IsStage && game.Stage.bossMode, atMost: 3);
        Assert.Equal(last, Data.StageIndex);
        Assert.True(game.Run(seconds: 10).Mage.isAlive);
        Assert.Empty(game.Told);
        Assert.Empty(Impossible());
    }

    [Fact]
    public void Keys_lead_in_and_out_and_a_picture_shows_nothing_but_the_fight()
    {
        using var game = Open();
        game.World.Keys.Return(game.Find("TestButton")!, true);
        game.Press(Key.Enter).Press(Key.Enter); // opens it, and its first case
        game.World.Input.Type("12");
        game.Press(Key.Enter);
        Assert.Equal(12, Item.GetItemCount(Item.Name.Gold));
        Assert.Null(game.Find("TestPanel"));

        game.Click("TestButton").Click("Dia").Press(Key.Escape);
        Assert.NotNull(game.Find("Test_Day30"));
        game.Press(Key.Escape);
        Assert.Null(game.Find("TestPanel"));

        Press(game, Case.ScreenShopMode, "").Press(Key.Escape).Run(seconds: .2);
        Assert.Null(game.Find("Bag"));
        Press(game, Case.ScreenShopMode, "").Press(Key.Escape).Run(seconds: .2); // unseen, it still opens
        Assert.NotNull(game.Find("Bag"));
    }

    [Fact]
    public void Every_case_has_its_button_and_every_counter_its_words()
    {
        using var game = Open();
        Assert.Equal(Enumerable.Range(0, (int)Case.NumOf), Rows.Values.SelectMany(rows => rows).Select(row => (int)row.Case).Order());
        Assert.Equal(66, Statistics.Select(row => $"{row.Name}").Where(name => name != "").Distinct().Count());
        Assert.All(Statistics, row => Assert.NotEmpty(row.Value()));
    }
}
