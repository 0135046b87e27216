using System.Numerics;
using Engine.Effects;

namespace Tests.Engines;

public class SparksTests
{
    static Vertex[] Drawn(string effect, uint seed, double step, double at = .3)
    {
        var sparks = new Sparks();
        sparks.Play(Library.Effects[effect], seed, new(1, 2, 3));
        for (double t = 0; t < at - 1e-9; t += step) sparks.Step(step);
        var batch = new Batch();
        var camera = new Camera();
        batch.Start(new(1920, 1080));
        camera.Aim(new(0, 0, 1920, 1080));
        sparks.Draw(new Lens(batch, camera), ground: false);
        return batch.Vertices.ToArray();
    }

    [Fact]
    public void The_same_seed_shows_the_same_at_every_frame_rate()
    {
        var slow = Drawn("Fire_MagicHit", 7, .1);
        Assert.NotEmpty(slow);
        Assert.Equal(slow.Select(v => (MathF.Round(v.X, 1), MathF.Round(v.Y, 1))), Drawn("Fire_MagicHit", 7, 1 / 60.0).Select(v => (MathF.Round(v.X, 1), MathF.Round(v.Y, 1))));
        Assert.NotEqual(slow.Select(v => v.X), Drawn("Fire_MagicHit", 8, .1).Select(v => v.X));
    }

    [Theory]
    [InlineData("Light_MagicNova")]
    [InlineData("Dark_ArcaneTornado")]
    [InlineData("Light_BigLightning")]
    public void However_large_a_blow_is_it_has_no_large_piece(string effect)
    {
        var sparks = new Sparks();
        sparks.Play(Library.Effects[effect], 1, default);
        sparks.Scale = 5;
        sparks.Step(.1);
        var batch = new Batch();
        batch.Start(new(100_000, 100_000));
        sparks.Draw(new Lens(new Brush(batch, Matrix3x2.Identity, 1), new(50_000), 1000), ground: false);
        var pieces = batch.Vertices.ToArray().Chunk(4).ToArray();
        Assert.NotEmpty(pieces);
        Assert.All(pieces, p => Assert.InRange(p.Max(v => v.X) - p.Min(v => v.X), 0, 6000)); // four units, and what a turn adds
    }

    [Fact]
    public void Every_effect_shot_and_mark_that_the_rules_name_has_a_recipe()
    {
        Assert.Empty(Enum.GetNames<BattleEffect.Name>().Except(Library.Effects.Keys));
        Assert.Empty(Enum.GetNames<BattleBullet.Name>().Except(Library.Shots.Keys));
        Assert.Empty(Enum.GetNames<BuffEffect.Name>().Except(Library.Marks.Keys));
    }

    [Fact]
    public void What_is_stopped_finishes_and_what_is_frozen_waits()
    {
        var sparks = new Sparks();
        sparks.Play(Library.Marks["Stun"], 1, default);
        sparks.Step(5);
        Assert.False(sparks.Over);
        sparks.Stop();
        sparks.Speed = 0;
        sparks.Step(5);
        Assert.False(sparks.Over);
        sparks.Speed = 1;
        sparks.Step(2);
        Assert.True(sparks.Over);
    }

    [Fact]
    public void A_crowd_of_equal_hits_is_shown_once()
    {
        var crowd = new Crowd();
        var hit = Library.Effects["Fire_Hit"];
        Assert.Equal(1, crowd.Admit(hit, default, 0));
        Assert.Equal(0, crowd.Admit(hit, new(.5f, 0, 0), .05));
        for (int i = 0; i < 100; i++) crowd.Admit(hit, new(i * 2, 0, 9), .06);
        Assert.InRange(crowd.Admit(hit, new Vector3(0, 0, -9), .07), .3f, .7f);
        Assert.Equal(1, crowd.Admit(Library.Effects["Light_Stick"], new(0, 0, -9), .07)); // a spell is seen whole
    }
}
