using System.Numerics;
using Game;
using Monster;
using Single;
using Single.Manager;
using Fight = GameManager;
using Mode = GameManager.Game;
using Rules = Scene.Battle;

namespace Tests.Modes;

/// <summary>The last games of the fourteen guardians, on the weakest machine.</summary>
public class GuardianTests
{
    public static TheoryData<BossPet.Name> All => [.. Enumerable.Range(0, (int)BossPet.Name.NumOf).Select(i => (BossPet.Name)i)];

    static MonsterEntity Boss => Fight.Now!.Field.monsterList[0];
    static Character.PlayerCharacter Mage => Fight.GetPlayerCharacter()!;

    static Play Face(BossPet.Name who, int seed = 1)
    {
        var game = Play.New(seed, given: () =>
        {
            (Data.StageIndex, Data.BestStageIndex, Data.contentsDic[Mode.Boss].step) = (400, 399, (int)who);
            Scene.Configure.SetGraphics(0);
        }, frame: .02);
        Load.MoveGame(Mode.Boss);
        return game.Until(() => Fight.GameType == Mode.Boss && Fight.Now!.Field.IsBattle, atMost: 30);
    }

    /// <summary>He is at his last breath.</summary>
    static Play Meet(BossPet.Name who, int seed = 1)
    {
        var game = Face(who, seed);
        Gamer.Ready();
        Boss.AddState(new Skill.Freeze(-1, true));
        Boss.EntityKill(Mage);
        Assert.True(Boss.isAlive && Data.IsBossDown);
        return game;
    }

    /// <summary>By keys and clicks. Some of it is luck.</summary>
    [Theory, MemberData(nameof(All))]
    public void Who_plays_well_wins_and_is_paid(BossPet.Name who)
    {
        for (int seed = 1; ; seed++)
        {
            using var game = Meet(who, seed);
            App.Globals.Add(new Gamer());
            double dia = Item.GetItemCount(Item.Name.Dia);
            game.Until(() => Fight.IsStage, atMost: 60);
            Assert.Equal([], game.Told);
            if (Rules.GetStep(Mode.Boss) == (int)who && seed < 5) continue;
            Assert.Equal(((int)who + 1, false, 0), (Rules.GetStep(Mode.Boss), Data.IsBossDown, Rules.GetTicketCount(Mode.Boss)));
            Assert.Equal(Logic.contentsBossInfoList[(int)who].dia, Item.GetItemCount(Item.Name.Dia) - dia);
            return;
        }
    }

    /// <summary>His third star is the last that he needs, and stays to be seen for a second.</summary>
    [Fact]
    public void Who_presses_leave_when_he_has_won_has_won()
    {
        using var game = Meet(BossPet.Name.Yeti);
        App.Globals.Add(new Gamer());
        game.Until(() => Fight.Now!.Front<Util.Battle.Counter>("")?.Children.Count(lamp => lamp.Children.Any(light => light is Glow { Active: true })) == 3, atMost: 30);
        game.Click("Leave").Until(() => Fight.IsStage, atMost: 30);
        Assert.Equal((int)BossPet.Name.Yeti + 1, Rules.GetStep(Mode.Boss));
    }

    /// <summary>By the signs alone, with no eyes for the storm or for colours: a portal that opened into it would fell him each time.</summary>
    [Theory, InlineData(.25), InlineData(.5), InlineData(.6)]
    public void Who_does_what_the_reaper_asks_comes_through_his_storms(double reads)
    {
        const int games = 8;
        int won = 0;
        for (int seed = 1; seed <= games; seed++)
        {
            using var game = Meet(BossPet.Name.Reaper, seed);
            App.Globals.Add(new Gamer { Reads = reads });
            game.Until(() => Fight.IsStage, atMost: 60);
            won += Rules.GetStep(Mode.Boss) - (int)BossPet.Name.Reaper;
        }
        Assert.InRange(won, games - 1, games);
    }

    sealed class Runner : Node, IFrame
    {
        void IFrame.Frame(double seconds)
        {
            if (Fight.GetPlayerCharacter() is not { } mage) return;
            var (to, other) = mage.Position.X < 0 ? (Key.A, Key.D) : (Key.D, Key.A);
            if (World!.Input.IsDown(other)) World.Input.Release(other);
            if (!World.Input.IsDown(to)) World.Input.Press(to);
        }
    }

    /// <summary>Each wrong sign costs him time that he doesn't have.</summary>
    [Fact]
    public void Who_runs_at_the_reapers_doors_without_reading_mostly_falls()
    {
        const int games = 12;
        int won = 0;
        for (int seed = 1; seed <= games; seed++)
        {
            using var game = Meet(BossPet.Name.Reaper, seed);
            App.Globals.Add(new Runner());
            game.Until(() => Fight.IsStage, atMost: 60);
            won += Rules.GetStep(Mode.Boss) - (int)BossPet.Name.Reaper;
        }
        Assert.InRange(won, 0, games / 2);
    }

    /// <summary>Nobody can be stuck in a game: not who stands there, nor who falls in the middle of it, nor who leaves.</summary>
    [Theory, MemberData(nameof(All))]
    public void Who_does_not_play_loses_nothing_but_the_game(BossPet.Name who)
    {
        Action<Play>[] ends = [_ => { }, game => Fall(game, 1), game => Fall(game, 4.5), game => Fall(game, 7), game => game.Run(seconds: 6).Click("Leave")];
        foreach (var end in ends)
        {
            using var game = Meet(who);
            end(game);
            game.Until(() => Fight.IsStage, atMost: 60);
            Assert.Equal(((int)who, true, 1), (Rules.GetStep(Mode.Boss), Data.IsBossDown, Rules.GetTicketCount(Mode.Boss)));
            Assert.Equal([], game.Told);
        }

        static void Fall(Play game, double after) => game.Run(seconds: after).Until(() => { Mage.EntityKill(null); return true; });
    }

    /// <summary>The screen says that his steps are reversed.</summary>
    [Fact]
    public void No_dragon_spares_the_mage_what_the_game_does_to_him()
    {
        using var game = Meet(BossPet.Name.Blade);
        Mage.AddState(new Skill.Immune(60));
        game.Until(() => Mage.CheckState(Skill.State.Name.Reverse), atMost: 8);
    }

    /// <summary>Who was only too weak is told where to grow; here strength is no matter.</summary>
    [Fact]
    public void Who_loses_his_last_game_reads_its_rule_again()
    {
        using var game = Meet(BossPet.Name.Shark);
        game.Until(() => Fight.IsStage, atMost: 60).Until(() => game.Says(Word.GetSentence(Word.Sentence.BossSkillDis3)), atMost: 2);
    }

    /// <summary>After a cut he stands behind the mage, unless that is beyond the edge.</summary>
    [Fact]
    public void The_blade_stays_in_the_picture()
    {
        using var game = Face(BossPet.Name.Blade);
        Mage.AddState(new Skill.Invincible(-1, true));
        game.World.Input.Press(Key.A); // to the left edge
        for (int i = 0; i < 200; i++)
        {
            game.Run(seconds: .1);
            Assert.True(Fight.IsInField(Boss.Position, 0));
        }
    }

    /// <summary>Both bring dusk when it begins, and light again when it falls.</summary>
    [Theory, InlineData(BossPet.Name.Blade), InlineData(BossPet.Name.Doll)]
    public void A_cut_that_never_falls_leaves_no_dusk(BossPet.Name who)
    {
        using var game = Face(who);
        Mage.AddState(new Skill.Invincible(-1, true));
        game.Run(seconds: 1.5);
        Fight.SetBackColor(Fight.Dusk); // the mage's own storm
        Boss.AddState(new Skill.Stun(.5f, true));
        game.Run(seconds: .4);
        Assert.Equal(Fight.Dusk, Fight.Now!.Scenery.Place!.Tint);
        game.Until(() => Boss.entityStep == Entity.Step.Skill, atMost: 20).Run(seconds: .4);
        Assert.Equal(Fight.Dusk, Fight.Now!.Scenery.Place!.Tint);
        Boss.AddState(new Skill.Stun(2, true));
        game.Run(seconds: .4);
        Assert.Equal(Ink.White, Fight.Now.Scenery.Place.Tint);
    }

    /// <summary>Their strips end as the first one leaves: none may come later.</summary>
    [Fact]
    public void Ice_holds_back_none_of_the_clowns_whirlwinds()
    {
        using var game = Face(BossPet.Name.Clown);
        Mage.AddState(new Skill.Invincible(-1, true));
        game.Until(() => Boss.GetBullet("Skill_0") != null, atMost: 20).Until(() => Boss.GetBullet("Skill_0") == null, atMost: 5);
        Boss.AddState(new Skill.Freeze(3, true));
        game.Run(seconds: .5);
        Assert.Null(Boss.GetBullet("Skill_8"));
    }

    const string Rain = "Dark_MagicRainHit";

    /// <summary>Until magic rains on the stage. Only that hurts, and never mortally.</summary>
    static Play Duel(int seed)
    {
        var game = Play.New(seed, given: () => (Data.StageIndex, Data.BestStageIndex) = (400, 399), frame: .02);
        Load.MoveGame(Mode.Boss);
        game.Until(() => Fight.GameType == Mode.Boss && Fight.Now!.Field.IsBattle, atMost: 30);
        (Mage.entityStat.DefMaxHp, Mage.entityStat.currentHp) = (1e12, 1e12);
        Boss.AddState(new Skill.Freeze(-1, true));
        return game.Until(() => Drops.Any(), atMost: 10);
    }

    static IEnumerable<BattleEffect> Drops => Fight.Now!.Effects.Children.OfType<BattleEffect>().Where(effect => effect.Active && ((Node)effect).Name == Rain);

    /// <summary>Magic rains on the stage until then, and never again.</summary>
    [Fact]
    public void His_last_game_ends_every_barrage()
    {
        for (int seed = 1; seed < 8; seed++)
        {
            using var game = Duel(seed);
            Boss.EntityKill(Mage);
            game.Run(seconds: 1);
            for (int i = 0; i < 100; i++) 
            {
                game.Run(seconds: .02);
                Assert.Empty(Drops);
            }
        }
    }

    /// <summary>In each of the ways in which it rains.</summary>
    [Fact]
    public void Magic_wounds_when_it_lands()
    {
        int wounds = 0;
        double falls = Blows.LandsAfter(BattleEffect.Name.Dark_MagicRainHit);
        for (int seed = 1; seed < 8; seed++)
        {
            using var game = Duel(seed);
            var clock = Fight.Now!.Battle;
            var began = new Dictionary<Held<BattleEffect>, double>();
            while (clock.Now < 20)
            {
                double hp = Mage.entityStat.currentHp;
                foreach (var drop in Drops) began.TryAdd(drop, clock.Now);
                game.Run(seconds: .02);
                if (Mage.entityStat.currentHp >= hp) continue;
                Assert.Contains(Drops, drop => Vector3.Distance(drop.Position, Mage.Position) < 7 && began.TryGetValue(drop, out double at) && Math.Abs(clock.Now - at - falls) < .06);
                wounds++;
            }
        }
        Assert.True(wounds > 7);
    }

    [Fact]
    public void From_the_lobby_through_the_fight_to_the_reward_and_back()
    {
        using var game = Play.New(given: () => (Data.StageIndex, Data.BestStageIndex, Data.TutorialIndex) = (400, 399, Logic.TutorialMissionList.Count));
        Rules.battleMenu = Rules.Menu.Challenge;
        CanvasUI.AddScene(Load.SceneName.Contents);
        game.Until(() => game.Find("Hall") != null, atMost: 3).Run(seconds: .6);
        game.Click((Control)game.Find("Hall")!.Find("Boss/Enter")!).Run(seconds: 1).Click("Enter").Until(() => Fight.GameType == Mode.Boss && Mage.isAlive, atMost: 10);
        Mage.entityStat.DefAtk = 1e30;
        Mage.UpdateStat();
        App.Globals.Add(new Gamer());
        game.Until(() => game.Find("Hall") != null, atMost: 60);
        Assert.Equal((1, true), (Rules.GetStep(Mode.Boss), Fight.IsStage));
        Assert.Equal([], game.Told);
    }
}
