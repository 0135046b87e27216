/*
 * Draws a faceted dark stone with a crescent moon and stars inside, and four chips, a halo and
 * small sparks around it. One movement, Idle, goes round and keeps them all afloat. It reaches the
 * parts by name, so names given while drawing must agree with those in its text.
 */
using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Treasures
{
    /// <summary>A piece of night with stars in it. It is not evil, only very deep.</summary>
    public static Figure DarkStone()
    {
        var f = new Figure("DarkStone") { RimColor = "#c0a8ff" };
        f.Glow("halo", null, 0, -130, 180, "#a060ff", .08f, .8f).Always();
        f.Sparks("far", 0, -130, 7, "#c8a8ff #7fe8ff", 14);
        // The chip is outlined about the origin, so it must be turned before it is moved; the
        // other way round it would swing about the figure's origin. Its index goes into the name
        // that Idle uses, chip0 to chip3.
        foreach (var (i, x, y, t) in new[] { (0, -104, -176, -14), (1, 108, -150, 18), (2, -92, -78, 22), (3, 90, -62, -20) })
            f.Part("chip" + i, null, x, y)
                .Fill("#9a78e8>#4a2f94", Chip("-15,4 -6,-22 12,-16 16,8 2,22", 3).Turn(t, 0, 0).Move(x, y), Skin.Hewn, 2.8f)
                .On("#e8d8ff", Chip("-10,2 -4,-16 4,-13 0,6", 2).Turn(t, 0, 0).Move(x, y), 0, 0, .55f);
        // The facets share the eight corners of the outline and seven inner ones, and the inner
        // seven together bound the middle facet. A corner that moves must move in each facet that
        // uses it, or a gap opens between them.
        var p = f.Part("stone", null, 0, -130)
            .Fill("#8a62dc>#3a2480", "-62,-196! 4,-238! 66,-198! 82,-112! 44,-34! -14,-20! -66,-58! -84,-130!", Skin.Gloss, 3.6f)
            .On("#b894ff>#8a62dc", "-62,-196! 4,-238! 0,-184! -40,-160!")
            .On("#6a44c0>#4a2f9c", "4,-238! 66,-198! 36,-158! 0,-184!")
            .On("#8a62dc>#5a3ab0", "-62,-196! -40,-160! -48,-100! -84,-130!")
            .On("#3a2480>#2a1866", "66,-198! 82,-112! 42,-92! 36,-158!")
            .On("#5a3ab0>#3a2480", "-84,-130! -48,-100! -30,-56! -66,-58!")
            .On("#2a1866>#3a2480", "82,-112! 44,-34! 16,-58! 42,-92!")
            .On("#4a2f9c>#6a44c0", "-66,-58! -30,-56! 16,-58! 44,-34! -14,-20!")
            .On("#1f1258>#4a2390", "-40,-160! 0,-184! 36,-158! 42,-92! 16,-58! -30,-56! -48,-100!")
            .On("#ff8fd8", Oval(-10, -96, 34, 15, -34), 11, 0, .65f)
            .On("#7fd8ff", Oval(10, -128, 26, 12, -34), 9, 0, .7f);
        foreach (var (x, y, r) in new[] { (-24, -138, 5f), (18, -150, 3.6f), (24, -84, 4.4f), (-30, -82, 3.4f), (-4, -166, 3f), (30, -118, 3f) })
            p.On("#ffffff", Star(x, y, r, 4, .3f), 0, 0, .95f);
        p.On("#ffffff", Taper("-56,-186 -26,-206 -4,-222", 1, 6, 1), 1, 0, .75f);
        // The crescent is a circle of 27 with a shifted circle of 23 cut out. It is drawn about
        // its own place, unlike the stone, whose corners are given in the figure's measure.
        f.Shine("moon", "stone", 0, -116, 46, c => Body(c, Oval(0, 0, 27, 27).Minus(Oval(12, -8, 23, 23)), "#a8f0ff", 8, "#00ffffff")).Always();
        f.Flare("glint", "stone", 30, -176, 66, "#e0c8ff");
        // A chip's two keys lie half a round apart, and the chips begin at different times, so
        // they don't bob in step. The glint has width only between .3 and .48. Twinkle's 7 matches
        // the 7 sparks named far.
        return f.Round("Idle", 3.4f, $"""
            stone.y 0:5 .5:-9; stone.turn .25:-1.5 .75:1.5; moon.fade 0:.75 .5:1; moon.turn .25:-5 .75:5; halo.wide 0:.95 .5:1.12
            halo.tall 0:.95 .5:1.12; halo.fade 0:.6 .5:1
            chip0.y 0:-8 .5:8; chip0.turn .3:-14 .8:14; chip1.y .2:9 .7:-9; chip1.turn .1:16 .6:-16; chip2.y .35:8 .85:-8
            chip2.turn .2:18 .7:-18; chip3.y .1:-7 .6:7; chip3.turn 0:-12 .5:12
            glint.show 0:1 ; glint.wide .3:0 .38:1 .48:0 ; glint.tall .3:0 .38:1 .48:0 ; glint.turn .3:0 .48:70 ; {Twinkle("far", 7, 140, 120, 4)}
            """);
    }
}
