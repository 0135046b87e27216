namespace Tests.Battle;

public class ShotTests
{
    [Theory]
    [InlineData("line", 1.0)]
    [InlineData("time line", 1.0)]
    [InlineData("parabola", 1.0)]
    [InlineData("time parabola", 1.0)]
    [InlineData("guide", 1.2)]
    public void A_shot_arrives_and_strikes_once(string way, double seconds)
    {
        using var arena = new Arena();
        var foe = arena.Foe(10);
        var info = arena.Info(foe);
        info.moveInfo = way switch
        {
            "line" => new MoveLine(10),
            "time line" => new MoveTimeLine(default, 1),
            "parabola" => new MoveParabola(default, 10, 3),
            "time parabola" => new MoveTimeParabola(default, 1, 3),
            _ => new MoveGuide(new(0, 0, 1), 12, 180, .1f),
        };
        arena.Shoot(info);

        arena.Run(seconds * .8);
        Assert.Equal(100, foe.entityStat.currentHp);
        arena.Run(seconds * .5);
        Assert.Equal(90, foe.entityStat.currentHp);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)] // he is struck no more often than all others
    public void A_zone_strikes_all_in_it_at_each_interval_and_ends(bool aimed)
    {
        using var arena = new Arena();
        Arena.Dummy near = arena.Foe(1), far = arena.Foe(9);
        var info = arena.Info(near);
        if (!aimed) info.targetInfo = new TargetGround(Target.Identity.Char, arena.Field, default);
        info.hitRange = 2;
        int ended = 0;
        info.endAction = () => ended++;
        arena.Shoot(info, new ZoneType(2, 4));

        arena.Run(.2);
        Assert.Equal(100, near.entityStat.currentHp);
        arena.Run(.1);
        Assert.Equal(90, near.entityStat.currentHp);
        arena.Run(3);
        Assert.Equal((60, 100, 1), (near.entityStat.currentHp, far.entityStat.currentHp, ended));
    }

    [Fact]
    public void A_piercing_shot_strikes_whom_it_passes_once_each()
    {
        using var arena = new Arena();
        var row = Enumerable.Range(1, 4).Select(i => arena.Foe(i * 2)).ToArray();
        var info = arena.Info(row[^1]);
        (info.moveInfo, info.hitRange) = (new MoveLine(10), .5f);
        arena.Shoot(info, new PierceType());
        arena.Run(2);
        Assert.All(row, foe => Assert.Equal(90, foe.entityStat.currentHp));
    }

    [Fact]
    public void It_flies_on_to_where_a_fallen_target_stood_not_to_his_successor()
    {
        using var arena = new Arena();
        var foe = arena.Foe(10);
        var info = arena.Info(foe);
        info.moveInfo = new MoveLine(10);
        var shot = arena.Shoot(info);
        arena.Run(.5);

        foe.Use++; // fallen, and back from the pool elsewhere
        foe.Position = new(-20, 0, 0);
        arena.Run(1);

        Assert.Equal((100, 10f), (foe.entityStat.currentHp, MathF.Round(shot.Position.X)));
    }

    [Fact]
    public void The_attackers_fall_ends_his_shots()
    {
        using var arena = new Arena();
        var foe = arena.Foe(10);
        var info = arena.Info(foe);
        info.moveInfo = new MoveLine(10);
        arena.Shoot(info);
        arena.Run(.5);
        arena.Mage.isAlive = false;
        arena.Run(2);
        Assert.Equal(100, foe.entityStat.currentHp);
    }
}
