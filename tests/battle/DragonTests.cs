using System.Numerics;
using Single;
using Kind = Summon.Name;

namespace Tests.Battle;

/// <summary>Companions: a mage who only stands there, his team, and whom they strike.</summary>
public sealed partial class DragonTests : IDisposable
{
    readonly OwnPlayer player = new();
    readonly Arena arena = new();
    readonly CharacterEntity mage;

    public DragonTests()
    {
        Written.NeedsClips();
        mage = arena.Add(new Character.OtherCharacter());
        mage.SetFlip(false);
    }

    public void Dispose() { arena.Dispose(); player.Dispose(); }

    List<Summon> Team(Kind leader, params (Kind, int Level, bool Star)[] team)
    {
        mage.InitCharacter(new()
        {
            field = arena.Field, summon = [.. team], summonIndex = leader, petIndex = BossPet.Name.None, skillIndex = Skill.ActiveSkill.Name.None,
            labItemIndex = -1, stat = new(null, null) { DefAtk = 1, DefMaxHp = 1e6, DefMoveSpeed = 9 },
        });
        mage.isAlive = true;
        foreach (var dragon in mage.summonList) dragon.Active = true;
        return mage.summonList;
    }

    /// <summary>A line for each kind and age, by elements: its blows in shares of the whole skill, at whom, and what else befalls him.</summary>
    [Theory]
    [InlineData(Entity.ElementType.Light)]
    [InlineData(Entity.ElementType.Dark)]
    [InlineData(Entity.ElementType.Fire)]
    [InlineData(Entity.ElementType.Water)]
    [InlineData(Entity.ElementType.Nature)]
    public void Each_dragon_casts_as_it_is_written(Entity.ElementType element)
    {
        var lines = new List<string>();
        foreach (var kind in Logic.GetElementSummonList(element))
        {
            foreach (int level in new[] { 0, 2, 4 }) lines.Add($"{kind} {Summon.GetStep(level)}: {Cast(kind, level, false)}");
            if (Logic.GetSummonInfo(kind)!.isLimitBreak) lines.Add($"{kind} Star: {Cast(kind, 4, true)}");
        }
        Written.Holds($"battle/dragons-{element}.txt", lines);
    }

    string Cast(Kind kind, int level, bool star)
    {
        Dice.Seed(1);
        bool leads = !star || Logic.GetSummonInfo(kind)!.isLeaderSkill;
        var dragon = Team(leads ? kind : Kind.None, (kind, level, star))[0];
        Arena.Dummy one = arena.Foe(8, 0, 1e12), leader = arena.Foe(8, .5f, 1e12).Elite();
        float whole = Logic.GetSummonSkillInfo(kind, level)!.GetDamageRate(star) * .01f;
        var (his, leaders) = (Listen(one, whole), Listen(leader, whole));

        dragon.SetCoolTimePer(0);
        dragon.SkillAction();
        double busy = 0, rests = 0;
        var befalls = new SortedSet<string>();
        for (double time = 0; time < 8; time += World.StepSeconds)
        {
            arena.Run(World.StepSeconds);
            if (rests == 0 && !dragon.isSkillActive) rests = time;
            if (dragon.entityStep == Entity.Step.Attack) busy = time;
            foreach (var buff in one.entityStat.buffList)
                if (buff.BuffState == null && befalls.All(known => !known.StartsWith(buff.buffName.ToString()))) befalls.Add($"{buff.buffName} {buff.buffTime:0.#} s");
        }

        float drawn = Vector3.Distance(one.Position, new(8, 0, 0));
        Assert.InRange(Vector3.Distance(dragon.Position, dragon.MainPosition), 0, 1.001f);
        Assert.Equal(leads ? 255 : 0, dragon.GetColor().A);
        arena.Field.monsterList.Clear();
        (one.Active, leader.Active) = (false, false);
        return $"{Short(his)}{(Short(leaders) is var more && more != Short(his) ? $" | leaders {more}" : "")}"
            + $"{(befalls.Count == 0 ? "" : $" | {string.Join(", ", befalls)}")}{(drawn > .1f ? $" | drawn {drawn:0.#}" : "")} | rests after {rests:0.0} s for {dragon.TotalCoolTime:0.#}, leaves after {busy:0.0} s";
    }

    static List<string> Listen(Arena.Dummy foe, float whole)
    {
        var told = new List<string>();
        foe.Hurt = (info, _) =>
        {
            if (info.damageInfo!.damageRate <= 0) return;
            told.Add($"{info.damageInfo.damageRate / whole:0.###}{(info.hitRange > 0 ? $" within {info.hitRange:0.##}" : "")}"
                + $"{(info.isAdd ? " extra" : "")}{(info.isTrueDamage ? " true" : "")}{(info.isTrueElement ? " true element" : "")}{(info.BlowsFrom != null ? " away" : "")}");
        };
        foe.Suffers = state => told.Add($"{state.StateName} {state.stateTime:0.#} s");
        return told;
    }

    /// <summary>Equal blows in a row are counted.</summary>
    static string Short(List<string> blows)
    {
        var told = new List<string>();
        for (int i = 0, same = 1; i < blows.Count; i++, same++)
            if (i + 1 == blows.Count || blows[i + 1] != blows[i]) { told.Add(same > 1 ? $"{same} x {blows[i]}" : blows[i]); same = 0; }
        return told.Count == 0 ? "nothing" : string.Join(", ", told);
    }

    // ---- the frame
    [Theory]
    [InlineData(10, 0, 1.5)] // a new team needn't wait for long
    [InlineData(10, 100, 1.5)]
    public void A_dragon_rests_by_its_row_and_its_masters_haste(double row, float accel, double first)
    {
        var dragon = Team(Kind.Light_Warrior, (Kind.Light_Warrior, 0, false))[0];
        Assert.Equal(first, dragon.CurrentSkillTime, 3);
        mage.entityStat.currentSummonAccel = accel;
        Assert.Equal(row * 100 / (100 + accel), dragon.TotalCoolTime, 3);
        GameManager.IsGame = false;
        arena.Run(1);
        Assert.Equal(first, dragon.CurrentSkillTime, 3); // only a running game lets it rest
    }

    [Fact]
    public void Who_was_called_when_the_wave_fell_needs_little_rest()
    {
        arena.Foe(8);
        var dragon = Team(Kind.Light_Warrior, (Kind.Light_Warrior, 0, false))[0];
        dragon.SkillAction();
        arena.Run(.2);
        dragon.ResetState(false); // the next one comes at once
        arena.Run(.31);
        Assert.False(dragon.isSkillActive);
        Assert.Equal(.15f * dragon.TotalCoolTime, dragon.CurrentSkillTime, 1);
        arena.Run(1);
        Assert.True(Vector3.Distance(dragon.Position, dragon.MainPosition) < 1);
    }

    [Fact]
    public void A_new_stage_ends_a_cast_with_all_that_it_held_ready()
    {
        arena.Foe(8, hp: 1e9);
        var dragon = Team(Kind.Fire_Fox, (Kind.Fire_Fox, 4, false))[0];
        dragon.SkillAction();
        arena.Run(1);
        var ball = dragon.GetBullet("Ball")!;
        Assert.True(ball.isEnable);
        dragon.ResetState(true);
        Assert.False(ball.isEnable);
        Assert.Equal(1.5, dragon.CurrentSkillTime, 2);
        arena.Run(3);
        Assert.Equal((0, dragon.MainPosition), (dragon.CurrentSkillTime, dragon.Position)); // nothing of it came back
    }

    [Fact]
    public void What_it_still_holds_when_the_fight_is_won_goes_with_it()
    {
        arena.Foe(8, hp: 1e9);
        var dragon = Team(Kind.Fire_Fox, (Kind.Fire_Fox, 4, false))[0];
        dragon.SkillAction();
        arena.Run(1);
        var ball = dragon.GetBullet("Ball")!;
        mage.SetIdleAnimation();
        arena.Run(.5);
        Assert.False(ball.isEnable);
    }

    [Theory]
    [InlineData(Kind.Dark_Cat, 5, true, "Skin3")]
    [InlineData(Kind.Dark_Warrior, 0, false, "dark")]
    [InlineData(Kind.Dark_Warrior, 0, true, "dark_Skin3")]
    [InlineData(Kind.Light_Magic, 3, true, "Skin3")]
    [InlineData(Kind.Water_Reindeer, 4, false, "ice_Skin2")]
    [InlineData(Kind.Nature_Fairy, 2, false, "Skin1")]
    public void It_wears_its_age(Kind kind, int level, bool star, string skin) => Assert.Equal(skin, Summon.GetSkinName(kind, level, star));

    [Fact]
    public void What_dragons_lend_each_other_adds_up_once_a_key()
    {
        var fox = Team(Kind.Light_Warrior, (Kind.Light_Warrior, 0, false))[0];
        var foe = arena.Foe(8, hp: 1e9);
        double dealt = 0;
        foe.Hurt = (info, _) => dealt += info.damageInfo!.damageRate;
        fox.SetBuff(new("a", 50));
        fox.SetBuff(new("b", 20) { buffTime = 9 });
        fox.SetBuff(new("a", 90));
        fox.SkillAction();
        arena.Run(2);
        Assert.Equal(5 * 1.5 * 1.2, dealt, 2);
    }

    /// <summary>Among its own kind the goat hurts whoever is in trouble already.</summary>
    [Theory]
    [InlineData(Kind.Dark_Cat, true)]
    [InlineData(Kind.Light_Magic, false)]
    public void The_goat_fights_better_in_the_dark(Kind friend, bool grieves)
    {
        var dragon = Team(Kind.Dark_Goat, (Kind.Dark_Goat, 0, false), (friend, 0, false))[0];
        mage.SummonSpawnCheck();
        var foe = arena.Foe(8, hp: 1e9);
        foe.AddState(new Skill.Stun(9, false));
        foe.AddState(new Skill.Mark());
        int extras = 0;
        foe.Hurt = (info, _) => extras += info.isAdd ? 1 : 0;
        dragon.SkillAction();
        arena.Run(3);
        Assert.Equal(grieves ? 1 : 0, extras);
    }

    /// <summary>One buff may go to a whole crowd.</summary>
    [Fact]
    public void What_makes_misfortunes_longer_does_so_once_for_each()
    {
        Team(Kind.None, (Kind.Dark_Goat, 4, true)); // it teaches only while it follows
        float more = Logic.GetSummonInfo(Kind.Dark_Goat)!.breakSkillSubRate;
        var slow = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Boss_Skill, 2, true, false);
        var foes = new[] { arena.Foe(8), arena.Foe(9), arena.Foe(10) };
        foreach (var foe in foes) Assert.Equal(2 * (1 + more / 100), foe.AddBuff(slow)!.buffTime, 3);
    }
}
