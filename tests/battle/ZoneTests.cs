/*
 * Measures the marks on the ground by the corners they add to a Batch, so that what a player sees
 * agrees with what strikes. The scenery is drawn first and the count of corners noted; what Since
 * returns after that belongs to the mark alone. One test compares a ring with the projected width
 * of its reach, the other a strip with a ring of equal reach.
 */
using System.Numerics;
using Engine.Effects;

namespace Tests.Battle;

public class ZoneTests
{
    [Theory, InlineData("Circle"), InlineData("SafeCircle")]
    public void A_ring_on_the_ground_is_as_wide_as_what_strikes_there(string name)
    {
        var world = new World();
        var field = world.Root.Add(new Battlefield());
        var batch = new Batch();
        // The order matters: the batch must be started and the camera settled before anything is
        // drawn, and the corners are counted after the field, or its own corners would widen the
        // result.
        batch.Start(world.Screen);
        field.Camera.Settle();
        field.Draw(batch);
        int first = batch.Corners;
        const float reach = 4;
        var mark = new Sparks();
        mark.Play(Library.Marks[name], 1, default);
        mark.Scale = reach;
        mark.Step(.8);
        mark.Draw(field.Lens, ground: true);

        float left = float.PositiveInfinity, right = 0;
        foreach (ref readonly var corner in batch.Since(first)) (left, right) = (MathF.Min(left, corner.X), MathF.Max(right, corner.X));
        // The yardstick is the ground from -4 to 4 on the x axis, seen through the same camera, so
        // the ratio doesn't hang on the screen's size.
        float wide = field.Camera.Project(new(reach, 0, 0)).X - field.Camera.Project(new(-reach, 0, 0)).X;
        Assert.InRange((right - left) / wide, .97f, 1.2f); // its near edge is seen larger
    }

    /// <summary>What runs along it strikes as far to either side as what bursts in a circle.</summary>
    [Fact]
    public void A_strip_on_the_ground_is_as_wide_as_a_ring_that_reaches_as_far()
    {
        using var game = Play.New().Run(seconds: .2);
        var (from, to) = (new Vector3(-9, 0, 0), new Vector3(9, 0, 0));
        // The strip runs along x, so its width shows as height on the screen, and the ring is
        // measured the same way. The strip is set and measured before the ring is set, so both are
        // seen at the same age.
        float strip = Depth(Single.Effect.SetRectangleZone(from, to, 4, 1)!), ring = Depth(Single.Effect.SetCircleZone(default, 4, 1)!);
        Assert.InRange(strip / ring, .95f, 1.05f);

        // Lets the game run .8 seconds, then returns how high the mark stands on the screen.
        float Depth(BattleZone mark)
        {
            game.Run(seconds: .8);
            var (batch, scenery) = (new Batch(), game.Stage.Scenery);
            batch.Start(game.World.Screen);
            scenery.Draw(batch);
            int first = batch.Corners;
            mark.Draw(scenery, Pass.Ground);
            float top = float.PositiveInfinity, bottom = 0;
            foreach (ref readonly var corner in batch.Since(first)) (top, bottom) = (MathF.Min(top, corner.Y), MathF.Max(bottom, corner.Y));
            return bottom - top;
        }
    }
}
