using Single;
using Skill;

namespace Tests.Battle;

/// <summary>What the mage has learned does what its row says.</summary>
public class SkillTests
{
    static readonly ActiveSkill.Name[] spells = [.. Members.Of<ActiveSkill.Name>()];

    /// <summary>By their steps: blows besides the count of the row, and whether they fall all through its time.</summary>
    static readonly Dictionary<ActiveSkill.Name, (int More, bool Lasts)[]> blows = new()
    {
        [ActiveSkill.Name.Water] = [(0, false), (0, false), (0, false), (0, false), (0, false)],
        [ActiveSkill.Name.Nature] = [(0, false), (0, true), (1, false), (1, false), (0, true)],
        [ActiveSkill.Name.Fire] = [(0, false), (0, false), (0, false), (0, false), (0, false)],
        [ActiveSkill.Name.Dark] = [(0, false), (0, false), (1, false), (1, false), (2, false)],
        [ActiveSkill.Name.Light] = [(0, false), (0, false), (0, true), (0, false), (0, true)],
    };

    /// <summary>Who stands in the middle of it takes the whole damage of the row, in as many blows and in its time.</summary>
    [Fact]
    public void Every_spell_deals_what_its_row_says()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        var told = new List<string>();
        foreach (var spell in spells)
            for (int level = 0; level < Logic.GetMaxActiveLevel(spell); level++)
            {
                var row = Logic.GetActiveSkillData(spell, level)!;
                using var arena = new Arena();
                var (mage, heard) = (arena.Caster(spell, level), new Ear(arena));
                Arena.Dummy[] beside = [.. from i in Enumerable.Range(1, 7) from side in (int[])[-2, 2] select arena.Foe(6, side * i, 1e12)];
                mage.ActiveSkill!.StartSkill(1, true);
                string own = string.Concat(mage.entityStat.buffList.Select(buff => $"; he gets {Ear.Told(buff)}"));
                Assert.Equal(row.coolCount, mage.ActiveSkill.coolCount);
                arena.Run(6);
                Assert.False(mage.ActiveSkill.isSkillActive);
                Assert.Equal(row.damageRate * .01, heard.Damage / 10, 3);
                var (more, lasts) = blows[spell][level / 2];
                Assert.Equal(row.skillCount + more, heard.Blows.Count);
                if (lasts) Assert.Equal(row.skillTime * (row.skillCount - 1) / row.skillCount, heard.Blows[^1] - heard.Blows[0], .03);
                int struck = beside.Count(foe => foe.entityStat.currentHp < 1e12);
                if (level % 2 == 0) told.Add($"{spell} {level / 2 + 1}: {heard}; {struck} of {beside.Length} beside him too{own}");
            }
        Written.Holds("battle/spells.txt", told);
    }

    static readonly Dictionary<SpecialSkill.Name, Func<Arena, Character.OtherCharacter, SpecialSkill, string>> moments = new()
    {
        [SpecialSkill.Name.Hammer] = (arena, mage, skill) => Acts(arena, skill, 3),
        [SpecialSkill.Name.Element] = (arena, mage, skill) => Acts(arena, null, 10),
        [SpecialSkill.Name.BigBang] = (arena, mage, skill) => Acts(arena, skill, 17),
        [SpecialSkill.Name.Archer] = (arena, mage, skill) => { skill.DelayTime = .1f; return Acts(arena, null, 25); },
        [SpecialSkill.Name.Heal] = (arena, mage, skill) => { mage.SetHpPer(1); arena.Run(skill.SkillMaxTime + .1); return $"{mage.HpPercent - 1:0} %"; },
        [SpecialSkill.Name.Teleport] = (arena, mage, skill) =>
        {
            arena.Field.monsterList[0].Position = new(40, 0, 0);
            Assert.False(skill.MoveCheck(9.9f));
            Assert.True(skill.MoveCheck(40));
            mage.entityStep = Entity.Step.Action;
            arena.Run(3);
            return $"{mage.Position.X:0} far";
        },
        [SpecialSkill.Name.Sweep] = (arena, mage, skill) =>
        {
            var crowd = Enumerable.Range(1, 9).Select(i => arena.Foe(2 * i, i % 3, 1e9)).ToArray();
            skill.DelayTime = 0;
            Assert.False(skill.MoveCheck(15.1f));
            Assert.True(skill.MoveCheck(15));
            mage.entityStep = Entity.Step.Action;
            arena.Run(2);
            return $"{crowd.Count(foe => !foe.isAlive)} of {crowd.Length} gone";
        },
    };

    static string Acts(Arena arena, SpecialSkill? skill, double seconds)
    {
        var heard = new Ear(arena);
        skill?.ActiveSkill();
        arena.Run(seconds);
        return $"{heard}; {heard.Damage / 10:0.##} in all";
    }

    [Fact]
    public void Every_great_skill_does_what_its_row_says()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        Written.Holds("battle/skills.txt",
            from skill in Members.Of<SpecialSkill.Name>() from level in (int[])[0, Logic.GetMaxSpecialLevel(skill) - 1] select $"{skill} {level + 1}: {Told(skill, level)}");
    }

    static string Told(SpecialSkill.Name name, int level)
    {
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Fire, 0, name, level);
        if (name is not (SpecialSkill.Name.Hammer or SpecialSkill.Name.Element or SpecialSkill.Name.BigBang or SpecialSkill.Name.Archer)) arena.Foe(6, hp: 1e12);
        var skill = mage.SpecialSkillList[name];
        int attacks = mage.ActiveSkill!.coolCount;
        string told = $"waits {skill.SkillMaxTime:0.#}; {moments[name](arena, mage, skill)}";
        Assert.True(mage.GetSkillEnable(true)); // he can cast again
        return mage.ActiveSkill.coolCount is var left && left < attacks ? $"{told}; his spell asks for {attacks - left} less" : told;
    }

    /// <summary>What a single swing of his staff does to a crowd, what a blow does to him, and how hard his dragons strike.</summary>
    [Fact]
    public void Every_habit_does_what_its_row_says()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        Written.Holds("battle/habits.txt",
            from habit in Members.Of<PassiveSkill.Name>() from level in (int[])[0, Logic.GetMaxPassiveLevel(habit) - 1] select $"{habit} {level + 1}: {Told(habit, level)}");
    }

    static string Told(PassiveSkill.Name habit, int level)
    {
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Fire, 0);
        mage.SetSummonList([(Summon.Name.Fire_Fox, 0, false), (Summon.Name.Dark_Cat, 0, false)], Summon.Name.None);
        mage.SetPassiveSkill(new() { [habit] = level });
        mage.isAutoSkill = false;
        double damage = 0;
        int blows = 0;
        for (int i = 0; i < 8; i++) arena.Foe(4 + i % 4, i / 4, 1e12).Hurt = (_, dealt) => { damage += dealt / 10; blows++; };
        Reach(9);
        arena.Run(.3);
        Reach(0); // he swings once
        arena.Run(5);
        double[] dragons = [.. mage.summonList.Select(dragon => (double)Single.Manager.SkillManager.CheckSummonAttack(mage, dragon))];
        return $"{blows} x {damage / blows:0.##}; bears {Single.Manager.SkillManager.CheckHitTrigger(mage, null):0.##}; the fox deals {dragons[0]:0.##}, the cat {dragons[1]:0.##}";

        void Reach(float far) { mage.entityStat.DefAttackRange = far; mage.UpdateStat(); }
    }

    [Fact]
    public void Inventions_change_the_other_skills()
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Fire, 0, SpecialSkill.Name.Sweep);
        var rows = Logic.LabItemInfoList;
        int Item(int skill) => rows.FindIndex(row => row.SkillIndex == skill);
        void Lead(params Summon.Name[] dragons) => mage.SetSummonList([.. dragons.Select(dragon => (dragon, 0, false))], dragons[0]);

        Lead(Summon.Name.Fire_Fox);
        mage.SetLabItemSkill(Item(1));
        var leader = mage.summonLeader!;
        leader.AddCoolTime(10);
        float rests = leader.CurrentSkillTime;
        Single.Manager.SkillManager.CheckSpecialSkill(mage, SpecialSkill.Name.Sweep);
        Assert.Equal(rests, leader.CurrentSkillTime);
        Single.Manager.SkillManager.CheckSpecialSkill(mage, SpecialSkill.Name.Hammer);
        Assert.Equal(rests - rows[Item(1)].SkillTime, leader.CurrentSkillTime, .001f);

        mage.SetLabItemSkill(Item(2));
        var foe = arena.Foe(6);
        mage.SetState(foe, new Mark());
        Assert.Equal(rows[Item(2)].SkillCount, foe.GetStateBuff(State.Name.Mark)!.BuffState!.GetCount());

        mage.SetLabItemSkill(Item(3));
        var broom = mage.SpecialSkillList[SpecialSkill.Name.Sweep];
        broom.ActiveSkill();
        Assert.Equal(broom.SkillMaxTime * (1 - rows[Item(3)].SkillRate / 100), broom.DelayTime, .001f);

        mage.SetLabItemSkill(Item(4));
        mage.ActiveSkill!.StartMaxCoolCount();
        Assert.Equal(mage.ActiveSkill.skillInfo.coolCount - rows[Item(4)].SkillCount, mage.ActiveSkill.coolCount);

        double own = mage.entityStat.currentAtk;
        mage.SetLabItemSkill(Item(5));
        Assert.Equal(own * (1 + rows[Item(5)].SkillRate / 100), mage.entityStat.currentAtk, .001);
        Lead(Summon.Name.Fire_Fox, Summon.Name.Light_Warrior);
        Single.Manager.SkillManager.CheckParty(mage);
        Assert.Equal(own, mage.entityStat.currentAtk);
    }

    // ---- moments in which something is missing

    [Fact]
    public void A_full_ring_waits_for_somebody_to_strike_and_one_orb_is_a_ring_too()
    {
        using var player = new OwnPlayer();
        var rows = Logic.skillSpecialInfoList[SpecialSkill.Name.Element];
        var row = rows[0];
        try
        {
            rows[0] = row with { SkillCount = 1 };
            using var arena = new Arena();
            var (skill, heard) = (arena.Caster(ActiveSkill.Name.Fire, 0, SpecialSkill.Name.Element).SpecialSkillList[SpecialSkill.Name.Element], new Ear(arena));
            heard.Foe.isHitAble = false;
            arena.Run(12);
            Assert.Equal((0, 0), (skill.DelayTime, skill.ActiveTime)); // ready, and not spent
            heard.Foe.isHitAble = true;
            arena.Run(3);
            Assert.Equal(2.5 * row.SkillRate * .01, heard.Damage / 10, 3);
        }
        finally { rows[0] = row; }
    }

    [Fact]
    public void Who_has_nobody_left_to_dash_to_stays()
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Fire, 0, SpecialSkill.Name.Teleport);
        var foe = arena.Foe(20);
        Assert.True(mage.IsTargetEnable);
        Assert.True(mage.SpecialSkillList[SpecialSkill.Name.Teleport].MoveCheck(20));
        mage.entityStep = Entity.Step.Action;
        foe.isAlive = false;
        arena.Run(2);
        Assert.Equal(0, mage.Position.X);
    }

    [Fact]
    public void What_is_learned_anew_under_a_raised_staff_begins_no_more()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Fire, 0, SpecialSkill.Name.BigBang);
        mage.SpecialSkillList[SpecialSkill.Name.BigBang].ActiveSkill();
        mage.SetSpecialSkill(new() { [SpecialSkill.Name.BigBang] = 1 });
        arena.Run(2);
        mage.SetActiveSkill(ActiveSkill.Name.None, []);
        arena.Run(16); // its strokes would ask for a spell that he no longer has
    }

    [Fact]
    public void A_big_bang_that_comes_with_another_spell_is_waited_for_no_less()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Fire, 0, SpecialSkill.Name.BigBang);
        var skill = mage.SpecialSkillList[SpecialSkill.Name.BigBang];
        skill.ActiveSkill();
        arena.Run(.1);
        mage.SetActiveSkill(ActiveSkill.Name.Water, new() { [ActiveSkill.Name.Water] = 0 });
        Single.Manager.SkillManager.CheckActiveChange(mage);
        arena.Run(1);
        Assert.Equal(skill.SkillMaxTime, skill.DelayTime);
    }

    [Fact]
    public void A_second_big_bang_leaves_the_first_its_end()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        Assert.Equal(2 * Bangs(1), Bangs(2), 3);

        static double Bangs(int times)
        {
            using var arena = new Arena();
            var (mage, heard) = (arena.Caster(ActiveSkill.Name.Fire, 0, SpecialSkill.Name.BigBang), new Ear(arena));
            for (int i = 0; i < times; i++, arena.Run(10)) mage.SpecialSkillList[SpecialSkill.Name.BigBang].ActiveSkill();
            arena.Run(7);
            return heard.Damage;
        }
    }

    static (double Atk, float Ats, float Reach, float Blow) Worth(Entity one) =>
        (one.entityStat.currentAtk, one.entityStat.currentAts, one.entityStat.currentAttackRange, one.entityStat.currentNormalAttackDamage);

    /// <summary>But not what lifts the strength and the reach of his own attacks.</summary>
    [Fact]
    public void Archers_share_what_befalls_the_mage_but_end_nothing_of_it()
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Fire, 0, SpecialSkill.Name.Archer);
        var skill = mage.SpecialSkillList[SpecialSkill.Name.Archer];
        skill.ActiveSkill();
        var archers = arena.Field.friendList.OfType<Monster.Friend.Archer>().ToArray();
        mage.AddState(new Freeze(5, false));
        Assert.All(archers, archer => Assert.False(archer.MoveAble));
        var buff = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Active_Speed, 9, false, false);
        buff.buffAtkPer = buff.buffAtsPer = buff.buffAttackRange = buff.buffNormalAttackDamage = buff.buffCriticalRate = 50;
        var (atk, ats, reach, blow) = Worth(archers[0]);
        mage.AddBuff(buff);
        Assert.Equal((atk, 1.5f * ats, reach, blow, 50), (Worth(archers[0]).Atk, Worth(archers[0]).Ats, Worth(archers[0]).Reach, Worth(archers[0]).Blow, archers[0].entityStat.currentCriticalRate));
        skill.RestartCheck();
        Assert.Equal((2, true, 0), (archers.Length, mage.CheckState(State.Name.Freeze), archers.Count(archer => archer.isAlive)));
        arena.Run(.5);
        Assert.Equal(0, mage.GetStiffSpeed());
    }

    [Fact]
    public void Water_finds_whoever_the_mage_could_strike()
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var (mage, heard) = (arena.Caster(ActiveSkill.Name.Water, 0), new Ear(arena));
        (mage.entityStat.DefAttackRange, heard.Foe.Position) = (18, new(17.5f, 0, 0));
        mage.UpdateStat();
        mage.entityStep = Entity.Step.Skill;
        mage.ActiveSkill!.StartSkill(1, true);
        arena.Run(2);
        Assert.True(heard.Damage >= 25, $"{heard.Damage}");
    }

    [Theory, InlineData(true), InlineData(false)]
    public void Who_has_vanished_comes_back_into_the_ice_and_for_his_fall(bool freezes)
    {
        Written.NeedsClips();
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var mage = arena.Caster(ActiveSkill.Name.Dark, 6);
        arena.Foe(6, hp: 1e12);
        mage.Cast(mage.ActiveSkill!);
        arena.Run(.6);
        Assert.Equal(0, mage.GetColor().A);
        if (freezes) mage.AddState(new Freeze(5, false)); else mage.EntityKill(null);
        arena.Run(freezes ? 1.2 : .1);
        Assert.Equal(Ink.White, mage.GetColor());
    }

    [Fact]
    public void Archers_learned_during_the_fight_are_ranked()
    {
        using var game = Play.New().Run(seconds: 1);
        int Ranked() => game.Stage.safeArea.Children.OfType<DamageRank>().Single().Rows.Count();
        int before = Ranked();
        Data.SkillSpecialDictionary[SpecialSkill.Name.Archer] = 0;
        global::GameManager.UpdatePlayerSpecialSkill();
        Assert.Equal(before + 1, Ranked());
    }
}
