using Monster;

namespace Tests.Battle;

/// <summary>The last stand that some bosses have.</summary>
public class BossTests
{
    sealed class Guardian() : BossEnemy("Dummy")
    {
        protected override float EndHp => 10;
        protected override float EndMaxTime => 2;
        public EndStep Stands => endStep;
        protected override void NormalAttack(string eventName) { }
        protected override void EndSkillAction() { base.EndSkillAction(); endStep = EndStep.Time; }
    }

    static Guardian Come(Arena arena, Guardian? again = null)
    {
        var boss = again ?? arena.Add(new Guardian());
        if (again == null) boss.InitMonster(new());
        boss.Active = true;
        arena.Field.monsterList.Add(boss);
        boss.SetMonster(arena.Field, new(10000, 1), false, true);
        return boss;
    }

    [Theory]
    [InlineData(8994, 1006, false)] // 10.06 percent are still 10.1
    [InlineData(8996, 1000, true)]
    [InlineData(1e9, 1000, true)]
    public void What_would_fell_him_opens_his_last_stand(double damage, double left, bool opens)
    {
        using var arena = new Arena();
        var boss = Come(arena);
        boss.DamagedHp(arena.Info(boss), damage);
        Assert.Equal((left, !opens), (Math.Round(boss.entityStat.currentHp, 3), boss.isHitAble));
    }

    [Fact]
    public void Back_from_the_pool_he_can_be_hit_again_and_is_as_quick_as_ever()
    {
        using var arena = new Arena();
        var boss = Come(arena);
        boss.EntityKill(arena.Mage);
        Assert.True(boss.isAlive); // not yet
        arena.Run(3.1);
        Assert.Equal(BossEnemy.EndStep.Time, boss.Stands);
        arena.Run(2);
        Assert.Equal(BossEnemy.EndStep.End, boss.Stands);
        boss.SetMaxSkillCoolRate(1); // by a dragon who may be gone when he comes again
        boss.EntityKill(arena.Mage);
        Assert.False(boss.isAlive || boss.isHitAble);

        Come(arena, boss);
        Assert.True(boss.isAlive && boss.isHitAble);
        Assert.Equal(boss.SkillMaxTime, boss.TotalSkillMaxTime);
    }

    [Fact]
    public void What_he_has_begun_ends_with_him()
    {
        using var arena = new Arena();
        var boss = Come(arena);
        bool leaps = false;
        boss.SetDelayAction(.3f, () => leaps = true);
        arena.Run(.1);
        boss.EntityKill(arena.Mage); // opens his last stand
        arena.Run(1);
        Assert.False(leaps);
    }

    [Theory, InlineData("has struck"), InlineData("is gone"), InlineData("has won")]
    public void His_mark_waits_in_no_ice_for_one_who(string end)
    {
        using var arena = new Arena();
        var boss = Come(arena);
        var mark = Single.Effect.SetCircleZone(default, 5, 1, boss)!;
        if (end == "has struck") arena.Run(1.1);
        boss.AddState(new Skill.Freeze(9, true));
        if (end == "is gone") boss.EntityDestroy();
        if (end == "has won") arena.Field.IsBattle = false;
        arena.Run(2);
        Assert.False(mark.Active);
    }

    [Fact]
    public void His_mark_falls_with_him()
    {
        using var arena = new Arena();
        var boss = Come(arena);
        var mark = Single.Effect.SetCircleZone(default, 5, 2, boss)!;
        boss.EntityKill(arena.Mage); // he only stumbles: his last stand begins
        Assert.False(mark.Active);
    }

    /// <summary>What he has thrown flies on, and its mark with it. What the place throws in his name is none of his.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void In_ice_his_mark_waits_until_he_has_thrown(bool his)
    {
        using var arena = new Arena();
        var boss = Come(arena);
        var mark = Single.Effect.SetCircleZone(default, 5, 1, boss)!;
        arena.Shoot(arena.Info(arena.Mage, by: boss) with { isMarked = his });
        boss.AddState(new Skill.Freeze(9, true));
        arena.Run(2);
        Assert.Equal(!his, mark.Active);
    }

    static MonsterEntity Near(Arena arena, string name)
    {
        var foe = arena.Add(Single.Resource.GetMonsterObject(name));
        foe.InitMonster(Single.Logic.monsterSpawnInfoList[name]);
        foe.Active = true;
        arena.Field.monsterList.Add(foe);
        foe.SetMonster(arena.Field, new(10000, 0), false, true);
        foe.Position = new(4, 0, 0);
        return foe;
    }

    /// <summary>He has just marked where he will strike.</summary>
    static MonsterEntity Aiming(Arena arena, string name)
    {
        var boss = Near(arena, name);
        while (!Marks) arena.Run(.1);
        return boss;
    }

    static bool Marks => global::GameManager.Now!.Effects.Children.Any(one => one is BattleZone { Active: true });
    static bool Strikes => global::GameManager.Now!.Shots.Children.Any(one => one is BattleBullet { Active: true, isEnable: true });

    /// <summary>Nobody runs from a blow that never falls, and he himself leaps nowhere, and is seen.</summary>
    [Theory, InlineData("Dark_Clown"), InlineData("Nature_Armor"), InlineData("Light_Yeti"), InlineData("Light_GiantWolf")]
    public void A_stun_in_the_middle_of_his_blow_takes_back_what_he_has_marked(string name)
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var boss = Aiming(arena, name);
        var at = boss.Position;
        boss.AddState(new Skill.Stun(2, false));
        arena.Run(.1);
        Assert.False(Marks || Strikes);
        arena.Run(1.4);
        Assert.Equal((at, Ink.White), (boss.Position, boss.GetColor()));
    }

    /// <summary>His shots end with him: nobody runs from what is no longer there.</summary>
    [Fact]
    public void With_him_falls_the_mark_of_what_he_has_thrown()
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        Aiming(arena, "Light_SnackDino").EntityKill(arena.Mage);
        arena.Run(.1);
        Assert.False(Marks || Strikes);
    }

    [Fact]
    public void A_trap_that_he_has_laid_needs_him_no_more()
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var golem = Aiming(arena, "Water_IceGolem");
        arena.Run(1.2);
        golem.AddState(new Skill.Stun(2, false));
        arena.Run(.1);
        Assert.True(Marks);
        arena.Run(.7);
        Assert.True(arena.Mage.CheckState(Skill.State.Name.Freeze));
    }

    /// <summary>Or it would fall where nothing warns of it any more.</summary>
    [Fact]
    public void A_bolt_on_its_way_waits_in_no_ice()
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var reaper = Aiming(arena, "Dark_Reaper");
        arena.Run(.8);
        reaper.AddState(new Skill.Freeze(3, false));
        arena.Run(.5);
        Assert.True(Strikes);
    }

    [Fact]
    public void A_dash_ends_before_him()
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var mage = arena.Caster(Skill.ActiveSkill.Name.Fire, 0, Skill.SpecialSkill.Name.Teleport);
        var boss = Come(arena);
        boss.Position = new(10, 0, 0);
        boss.AddState(new Skill.Stun(9, false));
        Assert.True(mage.IsTargetEnable && mage.SpecialSkillList[Skill.SpecialSkill.Name.Teleport].MoveCheck(10));
        mage.entityStep = Entity.Step.Action;
        arena.Run(3);
        Assert.Equal(10 - boss.Extent.X / 2 - BossEnemy.Apart, mage.Position.X, 2);
    }

    [Fact]
    public void His_fall_is_slow_and_leaves_the_speed_that_was_chosen()
    {
        using var arena = new Arena();
        Come(arena).DownEffect();
        global::GameManager.SetGameSpeed(2);
        Assert.True(global::GameManager.GameSpeed < 1);
        arena.Run(1);
        Assert.Equal(2, global::GameManager.GameSpeed);
    }

    [Fact]
    public void Who_falls_in_slow_motion_is_gone_soon_after_it()
    {
        using var player = new OwnPlayer();
        using var arena = new Arena();
        var thief = Near(arena, "Nature_ThiefAxe");
        global::GameManager.SetGameSpeed(.25f);
        thief.EntityKill(arena.Mage);
        global::GameManager.SetGameSpeed(4);
        arena.Run(.5);
        Assert.False(thief.Active);
    }

    [Fact]
    public void He_steps_out_of_the_light_before_whoever_comes()
    {
        using var arena = new Arena();
        var boss = Come(arena);
        boss.ShowFade();
        arena.Mage.Position = new(60, 0, 0);
        arena.Run(2);
        Assert.Equal(0, boss.rigController.RigColor.A);
        arena.Mage.Position = boss.Position + new System.Numerics.Vector3(10, 0, 0);
        arena.Run(1.1);
        Assert.Equal(255, boss.rigController.RigColor.A);
    }

    [Fact]
    public void Who_strikes_him_from_afar_waits_until_he_has_come()
    {
        using var arena = new Arena();
        var boss = Come(arena);
        boss.ShowFade();
        arena.Mage.Position = new(60, 0, 0);
        Blows.Strike(arena.Info(boss));
        arena.Run(.5);
        Assert.Equal(10000, boss.entityStat.currentHp);
        Assert.Contains(boss, arena.Info(boss).targetInfo!.FindEnemyList()); // or nobody would walk to him
        arena.Mage.Position = boss.Position + new System.Numerics.Vector3(10, 0, 0);
        arena.Run(.1);
        Blows.Strike(arena.Info(boss));
        arena.Run(.5);
        Assert.True(boss.entityStat.currentHp < 10000);
    }

    [Fact]
    public void Blows_and_the_light_that_he_gathers_are_seen_before_him_and_great_fires_behind()
    {
        using var arena = new Arena();
        var boss = Come(arena);
        float Depth(ISeen one) => one.Trans.Position.Z - one.Nearer;
        BattleEffect Newest() => global::GameManager.Now!.Effects.Children.OfType<BattleEffect>().Last();
        boss.SetHitEffect(Entity.ElementType.Fire);
        Assert.True(Depth(Newest()) < Depth(boss));
        Single.Effect.SetGatherEffect(Entity.ElementType.Fire, boss.rigController.Point("heart"), 0);
        Assert.True(Depth(Newest()) < Depth(boss));
        Single.Effect.SetEffect(BattleEffect.Name.Fire_NukeExplosion, boss.Position);
        Assert.True(Depth(Newest()) > Depth(boss));
    }

    [Fact]
    public void Felled_before_his_entrance_he_is_seen_to_fall_and_makes_none()
    {
        using var arena = new Arena();
        var boss = Come(arena);
        boss.ShowFade();
        arena.Mage.Position = new(60, 0, 0);
        boss.EntityKill(arena.Mage);
        arena.Run(5.1);
        boss.EntityKill(arena.Mage);
        Assert.Equal((false, true, 255), (boss.isAlive, boss.IsSeen, boss.rigController.RigColor.A));
    }
}
