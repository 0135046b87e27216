using Single;
using Kind = Summon.Name;

namespace Tests.Battle;

/// <summary>What dragons do besides striking.</summary>
public partial class DragonTests
{
    Summon Star(Kind kind) => Team(Logic.GetSummonInfo(kind)!.isLeaderSkill ? kind : Kind.None, (kind, 4, true))[0];

    void Cast(Summon dragon, double seconds = 4)
    {
        dragon.SkillAction();
        arena.Run(seconds);
    }

    [Fact]
    public void Everybody_hurts_the_frozen_more_beside_the_bear()
    {
        Star(Kind.Water_Bear);
        var foe = arena.Foe(8);
        Assert.Equal(1, GameManager.SummonMonsterHitCheck(foe, arena.Field));
        foe.AddState(new Skill.Freeze(9, false));
        Assert.Equal(1.3f, GameManager.SummonMonsterHitCheck(foe, arena.Field), 3);
    }

    [Fact]
    public void The_axolotl_gives_one_spell_for_each_cast()
    {
        var dragon = Star(Kind.Water_Axolotl);
        mage.SetActiveSkill(Skill.ActiveSkill.Name.Fire, new() { [Skill.ActiveSkill.Name.Water] = 0, [Skill.ActiveSkill.Name.Fire] = 0 });
        mage.SetSkin(Scene.Mage.Skin.Costume1);
        var spell = mage.ActiveSkillList[Skill.ActiveSkill.Name.Water];
        int rest = spell.coolCount;
        arena.Foe(8, hp: 1e9);
        Assert.True(mage.SummonNormalAttackCheck());
        Cast(dragon);
        Assert.Equal((false, true, rest), (mage.SummonNormalAttackCheck(), mage.SummonNormalAttackCheck(), spell.coolCount));
    }

    [Theory]
    [InlineData(true, .8)]
    [InlineData(false, 1)]
    public void The_tiger_needs_less_rest_when_somebody_falls(bool falls, double rest)
    {
        var dragon = Team(Kind.Nature_Tiger, (Kind.Nature_Tiger, 0, false))[0];
        arena.Foe(8, hp: 1e9);
        dragon.SkillAction();
        arena.Run(.7);
        if (falls) GameManager.SummonMonsterKillCheck(arena.Foe(9), arena.Field);
        while (dragon.isSkillActive) arena.Run(World.StepSeconds);
        Assert.Equal(rest * dragon.TotalCoolTime, dragon.CurrentSkillTime, 1);
    }

    [Fact]
    public void One_time_in_five_the_panda_needs_half_the_rest()
    {
        var dragon = Team(Kind.Light_Panda, (Kind.Light_Panda, 0, false))[0];
        arena.Foe(8, hp: 1e9);
        var rests = new List<double>();
        for (int i = 0; i < 100; i++)
        {
            dragon.SkillAction();
            while (dragon.isSkillActive) arena.Run(World.StepSeconds);
            rests.Add(Math.Round(dragon.CurrentSkillTime / dragon.TotalCoolTime, 1));
            arena.Run(1);
        }
        Assert.Equal([.5, 1], rests.Distinct().Order());
        Assert.InRange(rests.Count(rest => rest < 1), 10, 30);
    }

    [Fact]
    public void The_horse_knight_slays_so_many_of_the_common_crowd()
    {
        var dragon = Team(Kind.Fire_HorseKnight, (Kind.Fire_HorseKnight, 0, false))[0];
        var crowd = Enumerable.Range(0, 8).Select(i => arena.Foe(8, .1f * i, 1e9)).ToArray();
        var leader = arena.Foe(8, .4f, 1e9).Elite();
        Cast(dragon);
        Assert.Equal((5, true), (crowd.Count(foe => !foe.isAlive), leader.isAlive));
    }

    [Fact]
    public void What_the_gorilla_lends_its_mage_leaves_with_it()
    {
        var dragon = Star(Kind.Fire_Gorilla);
        double with = mage.entityStat.currentAtk;
        dragon.DestroyEntity();
        Assert.Equal(1.2, with / mage.entityStat.currentAtk, 3);
    }

    /// <summary>Also after a cast that was broken off in the middle.</summary>
    [Fact]
    public void The_warriors_shadow_strikes_with_him_each_time_and_goes()
    {
        var dragon = Star(Kind.Dark_Warrior);
        arena.Foe(8, hp: 1e9).Elite();
        for (int cast = 0; cast < 3; cast++)
        {
            Cast(dragon, 1.2);
            var shadow = global::GameManager.Now!.Figures.Children.OfType<Double>().Single();
            Assert.True(shadow.Active);
            if (cast == 1) dragon.ResetState(true);
            arena.Run(3);
            Assert.False(shadow.Active);
        }
    }

    [Fact]
    public void The_golem_heals_and_hurts_nobody_by_it()
    {
        var dragon = Team(Kind.Nature_Golem, (Kind.Nature_Golem, 0, false))[0];
        arena.Foe(8, hp: 1e9);
        mage.SetHpPer(50);
        Cast(dragon);
        Assert.Equal(55, mage.HpPercent);
    }

    [Fact]
    public void Where_the_pig_leads_the_crowd_carries_more_gold()
    {
        Team(Kind.Light_GoldPig, (Kind.Light_GoldPig, 0, false));
        var (one, leader) = (arena.Foe(8), arena.Foe(9).Elite());
        foreach (var foe in new[] { one, leader }) GameManager.SummonMonsterSpawnCheck(foe, arena.Field);
        Assert.Equal((Logic.GetSummonSkillInfo(Kind.Light_GoldPig, 0)!.skillSubRate, 0), (one.entityStat.currentAddGoldPer, leader.entityStat.currentAddGoldPer));
        Assert.Equal(0, one.Icons); // sixty of them would hide the crowd
    }

    /// <summary>A line for each that has grown beyond its limit: what changes by that for its mage, for another dragon and for their foes.</summary>
    [Fact]
    public void Each_star_does_for_the_others_what_is_written() => Written.Holds("battle/dragons-others.txt", Logic.summonNameList.Where(kind => Logic.GetSummonInfo(kind)!.isLimitBreak).Select(kind =>
    {
        var (before, now) = (Look(kind, false), Look(kind, true));
        return $"{kind}: {string.Join(", ", now.Where(one => one.Value != before[one.Key]).Select(one => $"{one.Key} {before[one.Key]:0.##} > {one.Value:0.##}").DefaultIfEmpty("nothing"))}";
    }));

    Dictionary<string, double> Look(Kind kind, bool star)
    {
        const Kind beside = Kind.Water_Squirrel;
        var seen = new Dictionary<string, double>();
        var other = Team(Logic.GetSummonInfo(kind)!.isLeaderSkill ? kind : beside, (kind, 4, star), (beside, 0, false))[1];
        Note("mage", mage);
        foreach (string key in (string[])["Nature_HatRabbit", "Nature_Golem"])
        {
            var foe = arena.Add(Resource.GetMonsterObject(key));
            foe.InitMonster(Logic.monsterSpawnInfoList[key]);
            arena.Field.monsterList.Add(foe);
            foe.SetMonster(arena.Field, new(1e6, 1), false, true);
            GameManager.SummonMonsterSpawnCheck(foe, arena.Field);
            Note(key, foe);
            seen[$"{key} waits"] = foe.TotalSkillMaxTime;
            foe.AddState(new Skill.Freeze(9, false));
            seen[$"{key} frozen, hurt"] = GameManager.SummonMonsterHitCheck(foe, arena.Field);
            foe.Destroy();
        }
        arena.Field.monsterList.Clear();
        var bad = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Active_Speed, true, false);
        (bad.isBadBuff, bad.buffTime) = (true, 10);
        GameManager.SummonMonsterBuffCheck(bad, arena.Field);
        seen["a foe suffers for"] = bad.buffTime;
        var target = arena.Foe(8, hp: 1e12);
        target.elementType = Entity.ElementType.Nature;
        target.Hurt = (_, damage) => seen["another dragon deals"] = seen.GetValueOrDefault("another dragon deals") + damage;
        Dice.Seed(1);
        Cast(other);
        arena.Field.monsterList.Clear();
        target.Destroy();
        return seen;

        void Note(string who, Entity one)
        {
            foreach (var field in typeof(Stat).GetFields().Where(field => field.Name.StartsWith("current"))) seen[$"{who} {field.Name[7..]}"] = Convert.ToDouble(field.GetValue(one.entityStat));
        }
    }
}
