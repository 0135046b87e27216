using static Entity;

namespace Tests.Battle;

public class DamageTests
{
    public delegate void Given(Arena arena, Arena.Dummy foe, ref BattleBullet.Info info);

    public static TheoryData<string, Given, double> Blows => new()
    {
        { "plain", (_, _, ref _) => { }, 10 },
        { "critical", (a, _, ref _) => a.Mage.entityStat.DefCriticalRate = 100, 15 },
        { "element", (_, foe, ref info) => (foe.elementType, info.elementType) = (ElementType.Fire, ElementType.Water), 20 },
        { "wrong element", (_, foe, ref info) => (foe.elementType, info.elementType) = (ElementType.Water, ElementType.Fire), 10 },
        { "none beats none", (_, foe, ref info) => (foe.elementType, info.elementType) = (ElementType.None, ElementType.None), 10 },
        { "elite", (a, foe, ref _) => { foe.Elite(); a.Mage.entityStat.DefEliteDamage = 50; }, 15 },
        { "resisted magic", (_, foe, ref info) => { foe.entityStat.DefResistance = 30; info.isMagic = true; }, 7 },
        { "resisted steel", (_, foe, ref _) => foe.entityStat.DefResistance = 30, 10 },
        { "guarded", (_, foe, ref _) => foe.entityStat.DefGuardRate = 100, .5 },
        { "guard crushed", (a, foe, ref _) => { foe.entityStat.DefGuardRate = 100; (a.Mage.entityStat.DefCrushRate, a.Mage.entityStat.DefCrushDamage) = (100, 50); }, 15 },
        { "missed", (_, foe, ref _) => foe.entityStat.DefEvasion = 100, 0 },
        { "aimed at who evades", (a, foe, ref _) => (a.Mage.entityStat.DefAccuracy, foe.entityStat.DefEvasion) = (100, 100), 10 },
        { "a follow-up never misses", (_, foe, ref info) => { foe.entityStat.DefEvasion = 100; info.isAdd = true; }, 10 },
        { "true damage skips the rest", (a, foe, ref info) =>
            { a.Mage.entityStat.DefCriticalRate = 100; foe.entityStat.DefGuardRate = 100; foe.Report = 0; info.isTrueDamage = true; }, 10 },
        { "invincible", (_, foe, ref _) => foe.AddState(new Skill.Invincible(5, false)), 0 },
        { "invincible to true damage", (_, foe, ref info) => { foe.AddState(new Skill.Invincible(5, false)); info.isTrueDamage = true; }, 0 },
        { "a shield lets the flat part through", (a, foe, ref _) => { foe.AddState(new Skill.Shield(1, false)); a.Mage.entityStat.DefAddDamage = 3; }, 3 },
        { "flat part before the guard", (a, foe, ref _) => { foe.entityStat.DefGuardRate = 100; a.Mage.entityStat.DefAddDamage = 10; }, 1 },
        { "three marks", (_, foe, ref _) => { for (int i = 0; i < 3; i++) foe.AddState(new Skill.Mark()); }, 13 },
        { "two fears of the dark", (_, foe, ref info) =>
            { foe.AddState(new Skill.Fear()); foe.AddState(new Skill.Fear()); info.elementType = ElementType.Dark; }, 16.9 },
    };

    [Theory, MemberData(nameof(Blows))]
    public void A_blow_weighs(string what, Given given, double damage)
    {
        using var arena = new Arena();
        var foe = arena.Foe();
        var info = arena.Info(foe);
        given(arena, foe, ref info);
        arena.Mage.UpdateStat();
        foe.UpdateStat();

        double lost = foe.GetDamage(info).Damage;

        Assert.True(Math.Abs(damage - lost) < 1e-4, $"{what}: {lost}");
    }

    [Fact]
    public void Who_is_struck_gives_way_before_the_eye_alone()
    {
        using var arena = new Arena();
        var foe = arena.Foe(3);
        arena.Run(.1);
        var info = arena.Info(foe);
        foe.ShowBlow(foe.GetDamage(info), info);
        arena.Run(.04);
        var body = foe.rigController.Actor;
        Assert.True(body.Push.X > .3f, $"{body.Push}");
        Assert.Equal((3, 3), (foe.Position.X, foe.rigController.trans.Position.X));
        arena.Run(.3);
        Assert.Equal((System.Numerics.Vector3.Zero, Grimace.None), (body.Push, body.Grimace));
    }

    [Fact]
    public void A_shot_that_serves_another_keeps_the_old_blows_as_they_were()
    {
        using var arena = new Arena();
        Arena.Dummy first = arena.Foe(), second = arena.Foe(5);
        var info = arena.Info(first);
        info.hitCount = 3;
        var told = new List<BattleBullet?>();
        info.hitAction = (_, by) => told.Add(by);
        var shot = arena.Shoot(info);
        arena.Run(.05);
        Assert.Equal(90, first.entityStat.currentHp);

        shot.Use++;
        shot.InitBullet(arena.Info(second, rate: 5), new NormalType()); // taken from the pool for somebody else
        arena.Run(.3);

        Assert.Equal((70, 100), (first.entityStat.currentHp, second.entityStat.currentHp));
        Assert.Equal([shot, null, null], told);
    }

    [Fact]
    public void Who_falls_falls_once_and_takes_no_more()
    {
        using var arena = new Arena();
        var foe = arena.Foe(hp: 15);
        var info = arena.Info(foe);
        info.hitCount = 5;
        int hits = 0, kills = 0;
        info.hitAction = (_, _) => hits++;
        info.killAction = _ => kills++;

        arena.Shoot(info);
        arena.Run(1);

        Assert.Equal((2, 1, false), (hits, kills, foe.isAlive));
        Assert.Same(arena.Mage, foe.Killer);
    }
}
