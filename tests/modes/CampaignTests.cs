using Single;

namespace Tests.Modes;

public class CampaignTests
{
    [Fact]
    public void A_new_player_clears_the_first_stage_within_a_minute()
    {
        using var game = Play.New(seed: 7);
        game.Until(() => Data.BestStageIndex >= 0, atMost: 60);
        Assert.True(game.Mage.isAlive);
    }

    [Theory]
    [InlineData(0, false)]
    [InlineData(100, false)] // lost, again and again
    [InlineData(30, true)]
    public void The_same_seed_is_the_same_fight_at_any_frame_rate_drawn_or_not(int stage, bool learned)
    {
        string Fight(double frame, Batch? batch = null)
        {
            using var game = Play.New(seed: 3, frame: frame, given: () =>
            {
                (Data.StageIndex, Data.BestStageIndex) = (stage, stage - 1);
                if (learned) LearnAll();
            });
            for (double left = Math.Round(90 / frame); left > 0; left--)
            {
                game.Run(seconds: frame);
                if (batch != null) game.World.Draw(batch);
            }
            var hp = game.Monsters.Select(m => m.entityStat.currentHp).Append(game.Mage.entityStat.currentHp);
            return $"{Item.GetItemCount(Item.Name.Gold)} {Data.PlayerExp:R} {game.Mage.Position} {string.Join(' ', hp.Select(h => h.ToString("R")))}";
        }
        string slow = Fight(1 / 30.0);
        Assert.Equal(slow, Fight(1 / 300.0));
        Assert.Equal(slow, Fight(1 / 30.0, new Batch()));
    }

    /// <summary>And casts it all by himself.</summary>
    static void LearnAll()
    {
        Data.IsAutoSkill = true;
        Data.SkillActiveDictionary[Skill.ActiveSkill.Name.Fire] = 6;
        Scene.Party.GetPartyInfo(global::GameManager.Game.Stage).activeSkill = Skill.ActiveSkill.Name.Fire;
        foreach (var skill in Data.SkillSpecialDictionary.Keys) Data.SkillSpecialDictionary[skill] = 3;
        foreach (var skill in Data.SkillPassiveDictionary.Keys) Data.SkillPassiveDictionary[skill] = 3;
    }

    [Fact]
    public void A_lost_boss_sends_the_campaign_back_once()
    {
        using var game = Play.New(seed: 7, given: () => (Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex) = (12, 11, 1));
        game.ToBoss();
        (game.Mage.entityStat.DefAtk, game.Mage.entityStat.DefMaxHp) = (0, 1e9);
        game.Mage.UpdateStat();
        game.Mage.SetMaxHp();
        game.Until(() => game.Stage.GameTime <= 0, atMost: 30);
        game.Mage.entityStat.DefAtk = 1e30;
        game.Mage.UpdateStat();
        for (int i = 0; i < 90; i++) // the mage strikes on, but nobody fights any more
        {
            game.Run(seconds: 1 / 60.0);
            Assert.Equal((false, 1), (game.Stage.Field.IsBattle, game.Monsters.Count));
        }
        game.Monsters[0].EntityKill(game.Mage); // too late
        game.Mage.EntityKill(null); // and he falls too
        game.Run(seconds: 5);
        Assert.Equal((11, 11, 0, true), (Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex, game.Mage.isAlive));
        Assert.InRange(game.Monsters.Count, 1, 60); // one wave, not two
        Assert.True(game.Says("Time’s up at Mill Meadow 1 - 13. Gather strength!")); // he stood there unhurt
    }

    /// <summary>A hail that has begun doesn't fell the one who has won: his coins would rain for a stage that is lost.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_rest_of_a_blow_comes_too_late_after_a_defeat(bool late)
    {
        using var game = Play.New(seed: 7, given: () => (Data.StageIndex, Data.BestStageIndex) = (12, 11));
        var boss = (Monster.BossEnemy)game.ToBoss().Monsters[0];
        game.Until(() => boss.IsSeen, atMost: 10);
        Blows.Strike(game.Mage.GetBulletInfo(game.Mage.GetTarget(boss), new DamageValue(boss.entityStat.DefMaxHp * .4)) with { isTrueDamage = true, hitCount = 4, hitDelay = .1f });
        if (late) GameManager.FailStage();
        game.Run(seconds: .5);
        Assert.Equal((late, late ? 11 : 12), (boss.isAlive, Data.BestStageIndex));
    }

    /// <summary>The defeat itself has switched the way on off.</summary>
    [Fact]
    public void What_is_pressed_after_a_defeat_holds()
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex) = (12, 11, 1));
        game.Run(seconds: 1.5).Mage.EntityKill(null);
        Assert.Equal(0, Data.AutoStageIndex);
        game.Run(seconds: .5).Click("Auto").Run(seconds: 5);
        Assert.Equal((11, 1), (Data.StageIndex, Data.AutoStageIndex));
    }

    /// <summary>Before it is dark. He comes back to the best stage, unless he has chosen another.</summary>
    [Theory, InlineData(false, 11), InlineData(true, 12)]
    public void Who_leaves_right_after_a_defeat_is_where_he_wants_to_be(bool tries, int stage)
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex) = (12, 11, 1));
        game.Run(seconds: 1.5).Mage.EntityKill(null);
        game.Run(seconds: .5);
        if (tries) game.Click("Stages").Run(seconds: .3).Click("GoBest");
        else Single.Manager.Load.MoveGame(GameManager.Game.Tower);
        game.Run(seconds: 5);
        Assert.Equal(stage, Data.StageIndex);
    }

    [Theory]
    [InlineData("a better staff", "Gear")]
    [InlineData("dragons that stay at home", "Dragons")]
    [InlineData("a dragon whom these foes fear", "Team")]
    [InlineData("gold", "Growth")]
    [InlineData("nothing", "Draw")] // it is free today
    public void Who_was_beaten_hears_where_he_can_grow_now(string owned, string menu)
    {
        using var game = Play.New(given: () =>
        {
            (Data.StageIndex, Data.BestStageIndex, Data.TutorialIndex) = (12, 11, Tutorial.FirstOpenIndex(Tutorial.Mission.AcceGrade));
            if (owned == "a better staff") Data.equipDictionary[Scene.Equipment.Equip.Weapon].countList[5] = 0;
            else if (owned == "dragons that stay at home") Data.SummonDictionary[Summon.Name.Fire_Fox].count = 0;
            else if (owned == "a dragon whom these foes fear")
            {
                Data.TutorialIndex = Logic.TutorialMissionList.Count;
                foreach (var dragon in Data.SummonDictionary.Values) dragon.count = 0;
                Scene.Party.GetPartyInfo(global::GameManager.Game.Stage).summonList = [.. Data.SummonDictionary.Keys.Where(one => $"{one}".StartsWith("Water")).Take(4)];
            }
            if (owned != "nothing") Item.SetItem(Item.Name.Gold, 1e9);
        });
        game.Run(seconds: 1).Mage.EntityKill(null);
        game.Until(() => game.Says($"You lost at Mill Meadow 1 - 13. Grow stronger in “{menu}”!"), atMost: 8);
        if (owned is "nothing" or "gold") return;
        game.Run(seconds: 6).Mage.EntityKill(null); // he didn't care
        game.Until(() => game.Says("You lost at Mill Meadow 1 - 12. Grow stronger in “Growth”!"), atMost: 8);
    }

    /// <summary>After a defeat the way on stays off, and a night later the mage is many times as strong.</summary>
    [Theory]
    [InlineData(81)]
    [InlineData(410)] // he knows it by now, and may still have forgotten it
    public void Who_has_grown_since_he_fell_is_shown_the_way_on(int stage)
    {
        using var game = Play.New(given: () =>
        {
            (Data.StageIndex, Data.BestStageIndex) = (stage, stage);
            (Data.PlayerLevel, Data.TutorialIndex) = (40, Logic.TutorialMissionList.Count);
            for (int i = 0; i < Data.loginCheckAddReceiveList.Count; i++) Data.loginCheckAddReceiveList[i] = true; // no presents in the way
        });
        bool IsShown() => game.World.Root.Front<Finger>("")?.Target?.Name == "Auto";
        void Win()
        {
            game.Mage.AddState(new Skill.Invincible(-1, false));
            game.ToBoss().Monsters[0].EntityKill(game.Mage);
            game.Until(() => !game.Stage.bossMode, atMost: 5);
        }
        game.Run(seconds: 2);
        Assert.True(IsShown());
        game.Click("Auto").Click("Auto"); // he stays
        Win();
        Assert.False(IsShown());
        Data.equipDictionary[Scene.Equipment.Equip.Weapon].index = Scene.Equipment.PieceL; // levels aren't the only way to grow
        Logic.UpdateLogic();
        Win(); // he only looks on
        Assert.True(IsShown());
    }

    /// <summary>Whoever falls four stages ahead may well win at the next one.</summary>
    [Theory]
    [InlineData(74, true)]
    [InlineData(70, false)]
    public void Who_leapt_too_far_is_shown_the_single_step_at_once(int stage, bool shown)
    {
        using var game = Play.New(given: () =>
        {
            (Data.StageIndex, Data.BestStageIndex) = (stage, 69);
            (Data.AutoStageIndex, Data.TutorialIndex) = (2, Logic.TutorialMissionList.Count);
            for (int i = 0; i < Data.loginCheckAddReceiveList.Count; i++) Data.loginCheckAddReceiveList[i] = true; // no presents in the way
        });
        game.Run(seconds: 2).Mage.EntityKill(null);
        game.Run(seconds: 5);
        Assert.Equal((69, shown), (Data.StageIndex, game.Says("That leap was too far. Go stage by stage!")));
        Assert.Equal(shown, game.World.Root.Front<Finger>("")?.Target?.Name == "Auto");
    }

    [Fact]
    public void A_boss_leaves_as_much_as_a_hundred_of_the_crowd()
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex) = (20, 19)).Until(() => global::GameManager.IsGame);
        var row = global::GameManager.GetStageInfo(20);
        game.Until(() => game.Monsters.Count > 9).Monsters[5].EntityKill(game.Mage);
        Assert.Equal((row.exp, row.gold), Lies);
        game.ToBoss().Until(() => Lies == (0, 0), atMost: 9).Monsters[0].EntityKill(game.Mage);
        game.Until(() => Lies != (0, 0), atMost: 9);
        Assert.Equal((100 * row.exp, 100 * row.gold), Lies);
    }

    static (double Exp, double Gold) Lies => (Math.Round(Drop.Lying(Drop.DropName.Exp), 3), Math.Round(Drop.Lying(Drop.DropName.Gold), 3));

    [Fact]
    public void A_boss_is_called_in_the_language_that_was_chosen_while_he_stands()
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex) = (20, 19));
        IEnumerable<string> Panel() => Eye.Texts(game.World.Root.Front<BossHUD>("")!);
        game.ToBoss().Until(() => Panel().Any(), atMost: 10);
        string english = Panel().First();
        Doors.Go(Single.Manager.Load.SceneName.Configure);
        Word.SetLanguage(Word.Language.German);
        game.Run(seconds: .5).Press(Key.Escape).Run(seconds: .5);
        Assert.NotEqual(english, Panel().First());
        Assert.Equal(global::Game.StageManager.GetStageNameTitle(20), Panel().First());
    }

    /// <summary>Chapters differ in length, and the last boss counts stages.</summary>
    [Theory]
    [InlineData(14, "1 - 15", false)]
    [InlineData(15, "2 - 1", false)]
    [InlineData(49, "3 - 20", true)]
    [InlineData(99, "Coral Garden 5 - 25", true)]
    public void Whoever_comes_back_to_a_stage_is_in_its_chapter(int stage, string title, bool isLast)
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex) = (stage, stage - 1));
        game.ToBoss();
        Assert.EndsWith(title, game.Stage.gameUI!.Title);
        Assert.Equal(isLast, game.Monsters[0].Name == game.Stage.chapterData.bossMonster);
    }

    [Theory]
    [InlineData(0, 5, 5)] // again
    [InlineData(1, 5, 6)]
    [InlineData(2, 23, 24)] // to the next fifth
    [InlineData(2, 24, 29)]
    [InlineData(2, int.MaxValue, int.MaxValue)]
    public void After_a_boss_it_goes_where_the_player_likes(int auto, int stage, int next)
    {
        int last = global::Game.StageManager.MaxStage;
        (stage, next) = (Math.Min(stage, last), Math.Min(next, last));
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex) = (stage, stage - 1, auto));
        game.ToBoss().Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: 5);
        Assert.Equal((next, stage), (Data.StageIndex, Data.BestStageIndex));
        Assert.InRange(game.Monsters.Count, 30, 60);
    }

    /// <summary>His fall is seen for a second. That stage is won by then, and nobody has to win it again.</summary>
    [Fact]
    public void Who_leaves_while_a_boss_falls_goes_on_from_the_next_stage()
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex) = (12, 11, 1));
        game.ToBoss().Monsters[0].EntityKill(game.Mage);
        Assert.Equal((12, true), (Data.StageIndex, GameManager.IsWon));
        Single.Manager.Load.MoveGame(GameManager.Game.Tower);
        game.Until(() => GameManager.GameType == GameManager.Game.Tower, atMost: 10);
        GameManager.ExitStage();
        game.Until(() => GameManager.IsStage, atMost: 10);
        Assert.Equal((13, 12), (Data.StageIndex, Data.BestStageIndex));
    }

    /// <summary>His stage is won by then, though the next one hasn't begun.</summary>
    [Theory]
    [InlineData("FastAuto", 1, 2, 29)]
    [InlineData("FastAuto", 2, 0, 24)]
    [InlineData("GoBest", 1, 1, 25)]
    [InlineData("GoBest", 2, 2, 25)]
    public void What_is_pressed_while_a_boss_falls_does_what_it_says(string button, int auto, int then, int stage)
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.AutoStageIndex) = (24, 23, auto));
        game.ToBoss().Run(seconds: .5);
        if (button == "GoBest") game.Click("Stages").Run(seconds: .3);
        game.Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: .2).Click(button).Run(seconds: 5);
        Assert.Equal((then, stage), (Data.AutoStageIndex, Data.StageIndex));
    }

    /// <summary>What was missed comes after, but not for ever: two hours bring two rich monsters and twelve elites in a row.</summary>
    [Fact]
    public void Leaders_come_by_the_clock()
    {
        using var game = Play.New(frame: .02);
        string leaders = "";
        while (leaders.Length < 16)
        {
            game.Until(() => game.Monsters.Count > 0, atMost: 2);
            string last = game.Monsters[^1].Name;
            if (!game.Stage.bossMode) leaders += last == game.Stage.GoldMonsterName ? "G" : last == game.Stage.chapterData.eliteMonster ? "E" : "-";
            if (leaders == "-") game.Sleep(TimeSpan.FromHours(2));
            foreach (var foe in game.Monsters.ToArray()) foe.EntityKill(game.Mage);
        }
        Assert.Equal("-GGEEEEEEEEEEEE-", leaders);
    }

    [Fact]
    public void A_clock_that_goes_back_keeps_no_leader_away()
    {
        using var game = Play.New(frame: .02);
        game.Run(seconds: 1).Sleep(TimeSpan.FromHours(-3));
        game.Until(() =>
        {
            if (game.Monsters.Any(foe => foe.Name == game.Stage.chapterData.eliteMonster)) return true;
            foreach (var foe in game.Monsters.ToArray()) foe.EntityKill(game.Mage);
            return false;
        }, atMost: 90);
    }

    [Theory]
    [InlineData(0, .5f)]
    [InlineData(1, 1f)]
    [InlineData(2, 2f)]
    public void The_chosen_speed_is_back_on_the_next_stage(int index, float speed)
    {
        using var game = Play.New(seed: 7, given: () => (Data.gameSpeedIndex, Data.AutoStageIndex) = (index, 1));
        game.Run(seconds: .1);
        Assert.Equal(speed, global::GameManager.GameSpeed);
        game.ToBoss().Monsters[0].EntityKill(game.Mage);
        game.Run(seconds: 2.5);
        Assert.Equal(1, global::GameManager.GameSpeed); // cheering takes its time
        game.Run(seconds: 3.5);
        Assert.Equal((1, speed), (Data.StageIndex, global::GameManager.GameSpeed));
    }
}
