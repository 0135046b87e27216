/*
 * Builds a pine cone whose coat of scales can vanish and bare the body below. The scales are
 * computed from a small table of rows, joined into one outline and then painted again one by one,
 * while the other parts are drawn from fixed points. The bald body with its shorts is complete
 * under the coat, because Attack hides "scales" for a while. Moves follow Biped() and refer to
 * parts by name.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter1
{
    /// <summary>Spits all its scales at once, and only then remembers what it wears below.</summary>
    public static Figure PineCone()
    {
        const string wood = "#e0a878>#9a6250", scale = "#c47a52>#8a4a44", dark = "#a8705a>#6a3f48", bald = "#fff0d0>#ffc890",
            needle = "#b8f27a>#3fae62", iris = "#2f9e6a";
        var f = new Figure("Nature_PineCone") { RimColor = "#ffe6b8" };
        f.Part("armFar", "body", 34, -84)
            .Fill(wood, Taper("32,-82 48,-86 60,-76", 8, 7, 6), Skin.Soft, 2.6f)
            .Fill(wood, Taper("56,-80 66,-86", 5, 4), Skin.Soft, 2.2f)
            .Fill(wood, Taper("57,-79 68,-74", 5, 4), Skin.Soft, 2.2f);
        f.Part("legFar", null, 14, -42)
            .Fill(dark, Taper("14,-46 19,-26 15,-6", 9, 8, 9), Skin.Soft, 2.6f)
            .Fill(dark, Taper("11,-3 22,-3 33,-2", 9, 8, 6), Skin.Soft, 2.6f);
        f.Part("legNear", null, -12, -42)
            .Fill(wood, Taper("-12,-46 -18,-25 -13,-5", 10, 9, 10), Skin.Soft, 2.6f)
            .Fill(wood, Taper("-17,-2 -4,-2 9,-1", 10, 9, 6), Skin.Soft, 2.6f);
        f.Part("tuft", "body", 2, -140);
        // Each needle starts at 0,-156 and ends at x,y, with a middle point at 55% of the way
        // across and about 75% of the way up or down. For -58,-140 the middle is -31.9,-145, which
        // bends the needle slightly. They are filled before the stalk, which covers their common
        // root.
        foreach (var (x, y) in new[] { (-58f, -140f), (-60f, -152f), (-54f, -164f), (-42f, -173f) })
            f["tuft"].Fill(needle, Taper($"0,-156 {Num(x * .55f)},{Num(-157 + (y + 156) * .75f)} {Num(x)},{Num(y)}", 4, 5, 1.5f), Skin.Soft, 2f);
        f["tuft"]
            .Fill(dark, Taper("2,-134 1,-150 8,-166 20,-170", 13, 10, 9, 9), Skin.Soft, 2.6f)
            .Fill("#ffe2b8>#e0a878", Oval(21, -170, 3.5f, 5, 10), Skin.Flat, 1.6f);
        // Everything from the pale cloth to the red waistband is normally covered by the scales.
        // It is seen once Attack takes them off, so changes here should be checked in that move.
        f.Part("body", null, 0, -42)
            .Tint("#c8603f")
            .Fill(bald, "-36,-60 -40,-84 -32,-112 -14,-136 2,-146 18,-136 34,-112 42,-84 38,-60 22,-42 -20,-42")
            .On("#ffffff>#f4e4f8", "-50,-64! 0,-58 52,-64! 50,-30! -50,-30!")
            .On("#ff7f8f", Oval(-22, -52, 4, 4))
            .On("#ff7f8f", Oval(0, -48, 4, 4))
            .On("#ff7f8f", Oval(24, -53, 4, 4))
            .On("#ff7f8f", "-50,-67! 0,-61 52,-67! 52,-63! 0,-57 -50,-63!");
        var s = f.Part("scales", "body", 0, -84);
        s.Tint("#4a2350");
        // tiles of a roof: a skirt, a few at the sides, and a hood over the brow, each row over the one below
        var tiles = new List<SKPath>();
        // Rows run from the bottom, -45, to the top, -144, and later tiles paint over earlier
        // ones, which gives the overlap. The counts add up to 18 tiles. At least one must remain,
        // since Aggregate without a seed throws on an empty list.
        foreach (var (y, half, count, size) in new[] { (-45f, 32f, 4, 30f), (-62f, 45f, 2, 25f), (-80f, 47f, 2, 25f), (-98f, 44f, 2, 25f),
            (-116f, 34f, 4, 29f), (-130f, 21f, 3, 28f), (-144f, 0f, 1, 25f) })
            for (int k = 0; k < count; k++)
            {
                // Spreads the tiles of a row evenly from -1 to 1. Four tiles give -1, -1/3, 1/3
                // and 1; a row of one gets 0, which avoids dividing by zero.
                float t = count == 1 ? 0 : k * 2f / (count - 1) - 1;
                // Scales the tile, tilts it, then moves it into place. In the bottom row t = -1
                // gives a turn of 52 at -31,-45, and t = 1/3 a turn of about -17 at 11.7,-41.4.
                // The 4 * (1 - t * t) lets the middle of a row hang up to 4 lower than its ends.
                tiles.Add(Blob("-10,-17 10,-17 18,-3 13,11 0,20! -13,11 -18,-3")
                    .Size(size / 30, size / 30, 0, 0)
                    .Turn(-t * 52, 0, 0)
                    .Move(t * half + 1, y + 4 * (1 - t * t)));
            }
        // a clear edge round all, thin ones between them: from afar it is one calm body
        s.Fill(scale, tiles.Aggregate((all, one) => all.Plus(one)), Skin.Soft, 3);
        // The light rim is the tile minus a smaller copy of itself held at the middle of its top
        // edge. Nothing is left at the top, and the rim is widest at the bottom, where the copy
        // falls 26% short.
        foreach (var one in tiles)
            s.Fill(scale, one, Skin.Soft, 1.6f).On("#ffe0a0>#ffb070", one.Minus(one.Size(.86f, .74f, one.Bounds.MidX, one.Bounds.Top)), .8f, 0, .8f);
        f.Part("mouth", "body", 14, -72).Blush(-16, -73, 7).Blush(38, -74, 4.5f).Mouth(15, -74, 11, 12);
        f.Part("eyes", "body", 12, -88).Eye(-2, -91, 20, 27, iris, look: .1f, lash: -1).Eye(31, -92, 14.5f, 25, iris, look: .06f, lash: 1);
        f.Splinter("scales", 6, -46, 9.5f, "#e8ffa0>#5fd04a");
        f.Part("armNear", "body", -36, -82)
            .Fill(wood, Taper("-34,-80 -52,-76 -58,-62", 9, 8, 7), Skin.Soft, 2.6f)
            .Fill(wood, Taper("-58,-64 -68,-58", 5.5f, 4.5f), Skin.Soft, 2.2f)
            .Fill(wood, Taper("-58,-64 -54,-52", 5.5f, 4.5f), Skin.Soft, 2.2f)
            .Fill(needle, "-48,-78! -56,-92 -70,-92! -64,-80", Skin.Cloth, 2.2f);
        f.Point("Hit", "body", 0, -74).Point("Head", "body", 2, -146).Point("Shot", "body", 2, -150).Biped();
        f.Also("Idle", "tuft.turn -4 5 -4; scales.wide 1 1.03 1");
        // The scales go at .46, just after the bow peaks at 58, and return at .9. The splinter has
        // the same two times, as it sits among the scales and must not float alone. The arms stay
        // folded in front from .7 to .88, ending just before the coat is back.
        f.Also("Attack", """
            all.x 0:0 .3:-12 .45:44 .62:36 1:0; all.y 0:0 .3:0 .45:-14 .6:0 1:0; body.turn 0:0 .3:-22 .45:58 .6:46 .72:0 1:0
            body.tall 0:1 .3:.84 .45:1.16 .62:1 1:1; scales.wide 0:1 .3:1.1 .44:.96 1:1; scales.show 0:1 .46:0 .9:1
            tuft.turn 0:0 .3:-10 .45:16 1:0; splinter.show 0:1 .46:0 .9:1; armNear.turn 0:0 .3:30 .45:-40 .62:-20 .7:-74 .88:-74 1:0
            armFar.turn 0:0 .3:-40 .45:30 .7:74 .88:74 1:0; legNear.turn 0:0 .45:20 .62:16 .74:0 1:0
            legFar.turn 0:0 .45:-24 .62:-20 .74:0 1:0; head.turn 0
            """, 1f);
        f.Also("Meet", "scales.wide 0:1 .3:1.16 .45:.98 .6:1.14 .75:1 1:1; tuft.turn 0 -14 14 -10 0");
        return f.Thrown(82, "tuft.turn 0 -20 14 -20");
    }
}
