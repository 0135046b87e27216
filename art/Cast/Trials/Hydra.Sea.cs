/*
 * Builds a flat sheet of water with a long shadow and three rings on it, and gives it a looping
 * Idle and a Dead that spreads it out and fades it. Pool draws the uneven shore for both layers of
 * water.
 */
namespace Art.Cast.Trials;

public static partial class Hydra
{
    /// <summary>Where she waits: a sheet of water on the ground, seen from above. Her first blow takes it along.</summary>
    public static Figure Sea()
    {
        var f = new Figure("Water_Hydra_Sea") { RimColor = "#f0ffff" };
        f.Part("water", null, 0, 0)
            .Fill("#ffffff>#d8fbff", Pool(800, 268), Skin.Flat, 0)
            .Fill("#8fe6f4>#4fb8e4>#3f8fd0", Pool(772, 248), Skin.Flat, 0)
            .On("#2f6fc0", Oval(20, 20, 520, 150), 70, 0, .45f)
            .On("#c8fbff", Oval(-260, -120, 330, 60), 40, 0, .5f);
        // rings that run outwards, and something long that swims beneath
        f.Part("shadow", null, 0, 0).Fill("#2a5aa8>#2a5aa8", Taper("-210,40 -120,-10 0,34 120,-14 200,20 250,6", 10, 52, 66, 60, 44, 12), Skin.Flat, 0);
        // Each ring is an oval with a smaller one cut out. For r 150 that is 150 by 54 less 130 by
        // 40, and the hole sits 3 lower, so the band is 17 thick at the back and 11 in front.
        foreach (var (n, x, y, r) in new[] { ("ringA", -300f, 60f, 150f), ("ringB", 240f, -70f, 170f), ("ringC", 60f, 120f, 130f) })
            f.Part(n, null, x, y).Fill("#e8ffff>#c8f6ff", Oval(x, y, r, r * .36f).Minus(Oval(x, y + 3, r - 20, r * .36f - 14)), Skin.Flat, 0);
        // Runs after the last part is made, so that it reaches them all.
        foreach (var p in f.Parts)
            p.Casts = false;
        // The shadow flips its width at each end of its path, to face the way it swims. A ring
        // jumps back to .2 only while its fade is 0, so the jump can't be seen.
        return f.Play("Idle", 4, """
                water.wide 0:1 2:1.012; water.tall 0:1 2:.985; shadow.x 0:-330 2:330 4:-330; shadow.wide 0:1 1.8:1 2:-1 3.8:-1 4:1; shadow.y 0:30 1:-40 2:30 3:70
                shadow.fade 0:.35 2:.5; ringA.size 0:.2 2.6:1.3 2.62:.2; ringA.fade 0:0 .4:.9 2.5:0 4:0; ringB.size 0:.9 1:1.3 1.02:.2 4:.9; ringB.fade 0:.5 .9:0 1.1:0 1.6:.9 4:.5
                ringC.size 0:.2 1.2:.2 3.8:1.3; ringC.fade 0:0 1.2:0 1.7:.9 3.7:0
                """)
            // out to all sides, and gone
            .Play("Dead", .6f, """
                all.size 0:1 .08:.94 .4:1.35 .6:1.4; shadow.fade 0:.4 .1:0; ringA,ringB,ringC.size 0:.8 .4:2; ringA,ringB,ringC.fade 0:1 .5:0; water.fade 0:1 .14:1 .6:0; !End .6
                """);
    }

    /// <summary>An oval whose shore comes and goes.</summary>
    static SkiaSharp.SKPath Pool(float rx, float ry) =>
        Blob(string.Join(' ', Enumerable.Range(0, 24).Select(i =>
        {
            var (s, c) = MathF.SinCos(i * MathF.Tau / 24);
            // Two waves, 5 and 3 to the round, pull the shore in; whole numbers make it close
            // without a step. The factor stays between .87 and 1, and at i 0 it is about .906, so
            // rx 800 gives x 724.
            float k = 1 - .035f * (1 + MathF.Sin(i * MathF.Tau / 24 * 5 + 1)) - .03f * (1 + MathF.Sin(i * MathF.Tau / 24 * 3));
            return $"{Num(rx * k * c)},{Num(ry * k * s)}";
        })));
}
