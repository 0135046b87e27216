using Single;
using Single.Manager;
using Mode = GameManager.Game;
using Fight = GameManager;
using Rules = Scene.Battle;

namespace Tests.Modes;

/// <summary>Runs of the side modes, from their entrance to the reward.</summary>
public class RunTests
{
    public static TheoryData<Mode> Modes => [.. Rules.Halls.Values.SelectMany(doors => doors).Where(mode => mode != Mode.Proof)];

    static Play Enter(Mode mode, Action? given = null)
    {
        var game = Play.New(given: () => { (Data.StageIndex, Data.BestStageIndex) = (400, 399); given?.Invoke(); });
        Load.MoveGame(mode);
        return game.Until(() => Fight.GameType == mode && Fight.Now!.Field.IsBattle, atMost: 30);
    }

    /// <summary>As often as needed: some call others.</summary>
    static void Win(Play game, Mode mode)
    {
        int step = Rules.GetStep(mode);
        Fight.GetPlayerCharacter()!.AddState(new Skill.Invincible(-1, true)); // he is new, and the foe is not
        if (mode == Mode.Boss) App.Globals.Add(new global::Game.Gamer()); // strength alone doesn't do it
        game.Until(() =>
        {
            foreach (var foe in Fight.Now!.Field.monsterList.ToArray()) if (foe.isHitAble) foe.EntityKill(Fight.Now.player);
            return Rules.GetStep(mode) > step && !Fight.Now.Field.IsBattle;
        }, atMost: 60);
    }

    /// <summary>An empty place can't be filled here, yet it is only locked until the guide has been there.</summary>
    [Theory]
    [InlineData(false, "Sign/lock")]
    [InlineData(true, null)]
    public void An_empty_place_is_plain_once_the_guide_has_opened_it(bool opened, string? sign)
    {
        using var game = Enter(Mode.Tower, () => Data.TutorialIndex = opened ? Tutorial.FirstOpenIndex(Tutorial.Mission.PartySummon) : 0);
        var signs = game.Find<Controller.CastButton>("Spell")!.Children.OfType<Picture>().Where(one => one.Active && one.Piece?.StartsWith("Sign/") == true);
        Assert.Equal(sign, signs.SingleOrDefault()?.Piece);
    }

    [Theory, InlineData(Mode.Gold, true), InlineData(Mode.Treasure, false)]
    public void Damage_is_ranked_where_a_clock_runs(Mode mode, bool ranked)
    {
        using var game = Enter(mode);
        Assert.Equal(ranked, game.Find("Damage") != null);
    }

    /// <summary>Also in a leap after which there are no tickets for another.</summary>
    [Theory, InlineData(4), InlineData(9)]
    public void The_sign_above_is_that_of_who_is_there(int tickets)
    {
        using var game = Enter(Mode.Tower, () =>
        {
            (Data.contentsDic[Mode.Tower].step, Data.contentsDic[Mode.Tower].isAuto) = (11, 2);
            Rules.SetTicket(Mode.Tower, tickets);
        });
        var signs = Fight.Now!.gameUI!.Children.SelectMany(part => part.Children).OfType<Picture>().Where(one => one.Active).Select(one => one.Sprite);
        Assert.Contains(Resource.GetElementIcon(Fight.Now.Field.monsterList[0].elementType), signs);
    }

    [Theory, MemberData(nameof(Modes))]
    public void Who_wins_is_paid_and_comes_home(Mode mode)
    {
        using var game = Enter(mode);
        var (tickets, dia) = (Rules.GetTicketCount(mode), Item.GetItemCount(Item.Name.Dia));
        Win(game, mode);
        Assert.Equal((1, tickets - 1), (Rules.GetStep(mode), Rules.GetTicketCount(mode)));
        Assert.Equal(Rules.GetRewardInfo(mode, 0).Where(item => item.icon == Resource.GetItemIcon(Item.Name.Dia)).Sum(item => item.count), Item.GetItemCount(Item.Name.Dia) - dia);
        game.Until(() => Fight.IsStage, atMost: 20);
        Assert.Equal([], game.Told);
    }

    [Theory]
    [InlineData(Mode.Tower)]
    [InlineData(Mode.Assault)]
    public void Who_leaves_while_the_last_foe_falls_has_won(Mode mode)
    {
        using var game = Enter(mode);
        Fight.GetPlayerCharacter()!.AddState(new Skill.Invincible(-1, true));
        for (int groups = mode == Mode.Assault ? 3 : 1; groups > 0; groups--)
        {
            Assert.Equal(0, Rules.GetStep(mode));
            game.Until(() => Fight.Now!.Field is { IsBattle: true, IsWon: false }, atMost: 30);
            Fight.Now!.Field.monsterList[0].EntityKill(Fight.Now.player);
        }
        Assert.True(Fight.IsWon);
        game.Click("Leave").Run(seconds: .3);
        Assert.NotNull(game.Find("Rewards"));
        game.Until(() => Fight.IsStage, atMost: 5);
        Assert.Equal(1, Rules.GetStep(mode));
    }

    /// <summary>At double speed there is no more time than at any other.</summary>
    [Fact]
    public void The_clock_is_as_fast_as_the_fight()
    {
        using var game = Enter(Mode.Tower);
        Fight.SetGameSpeed(2);
        double left = Fight.GetGameTime();
        game.Run(seconds: 1);
        Assert.Equal(left - 2, Fight.GetGameTime(), .05);
    }

    [Theory, MemberData(nameof(Modes))]
    public void Who_falls_leaves_or_is_too_slow_has_lost_nothing(Mode mode)
    {
        foreach (Action<Play> end in new Action<Play>[]
        {
            _ => Fight.GetPlayerCharacter()!.EntityKill(null),
            game => game.Click("Leave"),
            game => { Fight.GetPlayerCharacter()!.AddState(new Skill.Invincible(-1, false)); Fight.GetPlayerCharacter()!.entityStat.DefAtk = 0; Fight.GetPlayerCharacter()!.UpdateStat(); },
        })
        {
            using var game = Enter(mode, () => Data.contentsDic[mode].isAuto = 2);
            int tickets = Rules.GetTicketCount(mode);
            end(game);
            game.Until(() => Fight.IsStage, atMost: 60);
            Assert.Equal((0, tickets), (Rules.GetStep(mode), Rules.GetTicketCount(mode)));
            Assert.Equal([], game.Told);
        }
    }

    /// <summary>The ground is marked a second before it strikes: whoever walks on, by keys, isn't there any more.</summary>
    [Fact]
    public void What_falls_in_a_trial_can_be_dodged()
    {
        using var game = Enter(Mode.Atk);
        var mage = Fight.GetPlayerCharacter()!;
        float x = mage.Position.X;
        game.World.Input.Press(Key.D);
        game.Run(seconds: .5);
        Assert.InRange(mage.Position.X, x + 3, x + 9);
        game.World.Input.Release(Key.D);
    }

    /// <summary>He falls just before the place begins something, or in the middle of it.</summary>
    [Theory, InlineData(25.2), InlineData(23.8)]
    public void No_mark_of_a_trial_outlives_its_master(double left)
    {
        for (int seed = 1; seed <= 4; seed++)
        {
            using var game = Enter(Mode.Hp);
            Dice.Seed(seed);
            var (boss, mage) = (Fight.Now!.Field.monsterList[0], Fight.GetPlayerCharacter()!);
            foreach (var one in (Entity[])[boss, mage]) one.AddState(new Skill.Stun(99, true));
            mage.AddState(new Skill.Invincible(-1, true));
            game.Until(() => Fight.GetGameTime() < left, atMost: 10);
            boss.EntityKill(mage);
            while (Fight.Now!.Field.IsWon)
            {
                game.Run(seconds: .05);
                Assert.DoesNotContain(Fight.Now!.Effects.Children, one => one is BattleZone { Active: true, Due: > 0 });
            }
        }
    }

    /// <summary>Nobody steps into it, so nothing else takes it away.</summary>
    [Fact]
    public void The_golems_trap_is_seen_no_longer_than_it_bites()
    {
        using var game = Enter(Mode.Hp, () => Data.contentsDic[Mode.Hp].step = 25);
        var mage = Fight.GetPlayerCharacter()!;
        mage.AddState(new Skill.Invincible(-1, true));
        game.Until(() => His().Any(), atMost: 20);
        var trap = His().First();
        var at = trap.Position;
        Assert.Contains(Ice, Looks());
        game.Until(() => { mage.Position = at + 9 * System.Numerics.Vector3.UnitX; return !trap.isEnable; }, atMost: 7).Run(seconds: 1.2);
        Assert.DoesNotContain(Ice, Looks());

        IEnumerable<BattleBullet> His() => Fight.Now!.Shots.Children.OfType<BattleBullet>().Where(one => one is { isEnable: true, info.isMarked: true });
        IEnumerable<string> Looks() => Fight.Now!.Effects.Children.OfType<BattleEffect>().Where(one => one.Active && one.Position == at).Select(one => ((Node)one).Name);
    }

    const string Ice = "Water_IceDropExplosion";

    /// <summary>Guardians and trials have a place that fights, too: each kind of blow that it deals, while its master can't move.</summary>
    [Fact]
    public void What_a_place_deals_is_written()
    {
        Written.NeedsClips();
        var lines = new List<string>();
        foreach (var mode in Modes.Select(row => row.Data).Where(mode => Rules.Of(mode).Moments.Length > 0))
        {
            var blows = new SortedSet<string>(StringComparer.Ordinal);
            for (int seed = 1; seed <= 6; seed++)
            {
                using var game = Enter(mode);
                Dice.Seed(seed);
                var mage = Fight.GetPlayerCharacter()!;
                mage.AddState(new Skill.Invincible(-1, true));
                foreach (var one in Fight.Now!.Field.monsterList.Append<Entity>(mage)) one.AddState(new Skill.Stun(99, true));
                game.Until(() =>
                {
                    foreach (var shot in Fight.Now?.Shots.Children.OfType<BattleBullet>() ?? [])
                        if (shot is { isEnable: true, info.damageInfo.damageRate: > 0 }) blows.Add(Battle.Ear.Told(shot.info));
                    return !Fight.IsGame;
                }, atMost: 60);
            }
            if (blows.Count > 0) lines.Add($"{mode}: {string.Join(", ", blows)}");
        }
        Written.Holds("modes/places.txt", lines);
    }

    /// <summary>Her other heads live on, and can't be hit.</summary>
    [Fact]
    public void A_hydra_that_falls_in_the_last_moment_has_lost()
    {
        using var game = Enter(Mode.Coin);
        Fight.GetPlayerCharacter()!.AddState(new Skill.Invincible(-1, false));
        game.Until(() => Fight.GetGameTime() < .1, atMost: 40);
        Assert.Equal(3, Fight.Now!.Field.monsterList.Count);
        Fight.Now.Field.monsterList[0].EntityKill(Fight.Now.player);
        game.Run(seconds: 2);
        Assert.Equal(1, Rules.GetStep(Mode.Coin));
    }

    /// <summary>They bite on while she falls.</summary>
    [Fact]
    public void Her_other_heads_take_nothing_from_whoever_has_felled_her()
    {
        using var game = Enter(Mode.Coin);
        var (hydra, mage) = (Fight.Now!.Field.monsterList.ToArray(), Fight.Now.player!);
        hydra[0].EntityKill(mage);
        game.Run(seconds: .5);
        hydra[1].AddAttack(mage, new DamageAtk(hydra[1].entityStat, 1e30f), true);
        game.Run(seconds: 2);
        Assert.Equal((true, 1), (mage.isAlive, Rules.GetStep(Mode.Coin)));
    }

    /// <summary>Imps hack at it, not at the mage. Who needs longer than half a minute loses it, but not the run.</summary>
    [Fact]
    public void The_milestone_stands_for_half_a_minute()
    {
        using var game = Enter(Mode.Ruins);
        var (stone, mage) = (Fight.Now!.Field.friendList.OfType<Monster.Friend.RuinStone>().Single(), Fight.GetPlayerCharacter()!);
        (mage.entityStat.DefAtk, mage.IsActiveEnable) = (0, false);
        mage.UpdateStat();
        game.Run(seconds: 25);
        Assert.True(stone.isAlive);
        Assert.Equal(100, mage.HpPercent);
        game.Until(() => !stone.isAlive, atMost: 17);
        Assert.True(Fight.IsGame);
    }

    [Fact]
    public void Nobody_runs_past_the_imps()
    {
        using var game = Enter(Mode.Ruins);
        var mage = Fight.GetPlayerCharacter()!;
        game.Until(() => mage.controlMode, atMost: 10);
        game.World.Input.Press(Key.D);
        game.Run(seconds: 5);
        Assert.InRange(mage.Position.X, -10, Fight.Now!.Field.monsterList[^1].Position.X);
        game.World.Input.Release(Key.D);
    }

    /// <summary>While the moon is seen the fight stands still. Whoever leaves then takes nothing of that along.</summary>
    [Fact]
    public void The_wolfs_sky_ends_with_the_fight()
    {
        using var game = Enter(Mode.Grade);
        Fight.Now!.Field.monsterList[0].EntityKill(Fight.Now.player);
        game.Until(() => Fight.GameSpeed == 0, atMost: 10).Click("Leave").Until(() => Fight.IsStage, atMost: 10).Run(seconds: 4);
        Assert.Equal(1, Fight.GameSpeed);
        Assert.InRange(Fight.Now!.Scenery.Camera.Focus.Y, -1, 1);
        Assert.Equal([], game.Told);
    }

    /// <summary>A save holds one moment: at each of them there is the reward without the ticket, or the ticket.</summary>
    [Fact]
    public void Who_ends_the_game_in_a_run_neither_loses_a_ticket_nor_is_paid_twice()
    {
        using var game = Enter(Mode.Tower);
        var moments = new HashSet<(int, int, double)>();
        for (int i = 0; i < 400; i++)
        {
            if (i == 50) Fight.Now!.Field.monsterList[0].EntityKill(Fight.Now.player);
            game.Run(seconds: .02);
            moments.Add((Rules.GetStep(Mode.Tower), Rules.GetTicketCount(Mode.Tower), Item.GetItemCount(Item.Name.OptionToken)));
        }
        Assert.Equal([(0, 50, 0), (1, 49, 3)], moments);
    }

    /// <summary>An afternoon of the same: what each run has made is gone with it. What is loaded once and stays makes only one half of them larger.</summary>
    internal static void Fifty(Play game, Mode mode, Action<int> end, Action again)
    {
        var memory = new List<long>();
        for (int run = 1; run <= 50; run++)
        {
            end(run);
            game.Until(() => Fight.IsStage, atMost: 60);
            if (run % 20 == 10) memory.Add(GC.GetTotalMemory(true));
            if (run == 50) break;
            again();
            Load.MoveGame(mode);
            game.Until(() => Fight.GameType == mode && Fight.Now!.Field.IsBattle, atMost: 30);
        }
        Assert.InRange(Math.Min(memory[1] - memory[0], memory[2] - memory[1]), long.MinValue, 1 << 20);
        Assert.Equal([], game.Told);
    }

    [Theory, MemberData(nameof(Modes))]
    public void Fifty_runs_leave_nothing_behind(Mode mode)
    {
        using var game = Enter(mode, () => Data.IsRemoveADs = true);
        Fifty(game, mode, _ =>
        {
            if (mode == Mode.Boss) Fight.ExitStage(); // a guardian's last game isn't won so simply
            else Win(game, mode);
        }, () => (Data.contentsDic[mode].step, Data.contentsDic[mode].isAuto) = (0, 0));
    }

    [Theory, MemberData(nameof(Modes))]
    public void It_goes_on_by_itself_until_the_tickets_are_gone(Mode mode)
    {
        if (!Rules.IsAutoOpen(mode)) return;
        using var game = Enter(mode, () => { Data.contentsDic[mode].isAuto = 1; Rules.SetTicket(mode, 3); });
        for (int run = 1; run <= 3; run++)
        {
            game.Until(() => Fight.GameType == mode && Fight.Now!.Field.IsBattle, atMost: 30);
            Win(game, mode);
        }
        game.Until(() => Fight.IsStage, atMost: 20);
        Assert.Equal((3, 0, 0), (Rules.GetStep(mode), Rules.GetTicketCount(mode), Rules.GetAuto(mode)));
        Assert.Equal([], game.Told);
    }
}
