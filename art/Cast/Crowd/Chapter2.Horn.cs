/*
 * Builds an angry calf that carries two lit candles for horns. The candles belong to the head, but
 * each flame is a part of its own hanging from the head, so the moves can stretch, lean or put out
 * the fire alone. A bell and two ears hang from the head as well, and the four legs have no
 * parent. Parts are laid from back to front, then come the points and Beast(), then the moves that
 * refer to those part names.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter2
{
    /// <summary>A calf with two candles for horns and a short fuse.</summary>
    public static Figure Horn()
    {
        const string hide = "#fff8ea>#ffd8ac", patch = "#ff9a6a>#dc5648", dark = "#a84a50>#6a2848", wax = "#ffffff>#ffe0ae",
            flame = "#ffc23d>#ff6a3a", core = "#fffbd0>#ffe06a", iris = "#2f9ec8";
        var f = new Figure("Fire_Horn") { RimColor = "#ffe9a0" };
        f.Part("tail", "body", -50, -54)
            .Fill(hide, Taper("-44,-54 -66,-56 -74,-40 -80,-30", 8, 7, 6, 5), Skin.Soft, 2.6f)
            .Fill(dark, "-74,-40! -88,-34 -96,-14! -82,-18 -74,-10! -70,-26", Skin.Soft, 2.6f);
        f.Part("hindFar", null, -26, -26).Fill(dark, "-34,-32 -16,-32 -14,-12 -16,1 -34,1 -36,-12");
        f.Part("foreFar", null, 20, -26).Fill(dark, "10,-32 30,-32 30,-12 32,1 12,1 10,-12");
        // The patches run past the outline of the body, as does the one along the belly, down to
        // -4. They are meant for the hide fill directly before them, so keep them next to it.
        f.Part("body", null, -10, -30)
            .Fill(hide, "-54,-40 -46,-66 -18,-74 16,-70 34,-52 30,-28 8,-18 -30,-18 -50,-26")
            .On(patch, "-60,-20! -30,-30 4,-26 40,-44! 40,-4! -50,-4!", 2.5f)
            .On(patch, Oval(-34, -58, 13, 9, -24), .8f)
            .On(patch, Oval(-12, -70, 8, 5, 0), .8f);
        // The dark box makes the hoof. It reaches from -60 to -10, wider than the leg on both
        // sides, so that the colour meets the outline wherever the leg curves. The front leg works
        // the same way.
        f.Part("hindNear", null, -36, -28)
            .Fill(hide, "-50,-40 -30,-44 -20,-30 -25,-12 -24,3 -46,3 -48,-12")
            .On(dark, Box(-60, -10, 50, 20, 3), .8f)
            .Seam("-35,-7 -34,-3 -35,3", 2.6f);
        f.Part("foreNear", null, 6, -30)
            .Fill(hide, "-6,-38 18,-38 18,-14 20,4 -3,4 -4,-14")
            .On(dark, Box(-16, -9, 50, 20, 3), .8f)
            .Seam("8,-6 9,-2 8,4", 2.6f);
        // The strap is made before the head, so the chin and muzzle cover its upper part. It still
        // turns with the head, its parent.
        f.Part("bell", "head", 8, -40).Fill("#ffe2a0>#e88f3c", Taper("-18,-62 -10,-42 8,-33 34,-34 52,-46", 9), Skin.Gloss, 2.4f);
        f.Splinter("bell", 8, -23, 11);
        // The last number leans the tip. Opposite signs send the far tip right to 62 and the near
        // one left to -20, away from each other.
        foreach (var (name, x, y, lean) in new[] { ("flameFar", 58f, -137f, 4f), ("flameNear", -16f, -139f, -4f) })
        {
            // The anchor is the lowest point of the flame, so stretching it keeps the foot on the
            // candle. For flameFar it is 58,-129, next to the candle's end at 58,-130, with the
            // tip at 62,-171. The values are whole numbers, so the text holds no decimal
            // separator; that matters because a comma already parts x from y.
            f.Part(name, "head", x, y + 8)
                .Halo("#ffd25e", x, y - 8, 27, .75f)
                .Fill(flame, Blob($"{x - 9},{y} {x - 8},{y - 13} {x + lean},{y - 34}! {x + 9},{y - 12} {x + 9},{y} {x},{y + 8}"), Skin.Flat, 2.2f)
                .On(core, Oval(x, y - 2, 5, 9), 1.6f);
        }
        f.Part("earFar", "head", 58, -92).Fill(hide, "52,-96 72,-104 90,-98! 82,-84 58,-82", Skin.Soft, 2.8f);
        f.Part("earNear", "head", -16, -88)
            .Fill(hide, "-8,-98 -32,-104 -54,-94! -44,-78 -20,-74 -6,-80", Skin.Soft, 2.8f)
            .On("#ffc0b0>#f0788a", "-14,-94 -32,-97 -46,-92! -36,-82 -16,-80", 1.2f);
        // The candles are filled first and the hide after them, so their feet disappear into the
        // head. The two wax drips follow the hide to run down over it, and the muzzle comes after
        // that to carry nostrils and mouth.
        f.Part("head", "body", 14, -52)
            .Tint("#c43a3f")
            .Fill(wax, Taper("0,-98 -14,-108 -17,-132", 18, 16, 14), Skin.Gloss, 2.6f)
            .Fill(wax, Taper("44,-100 56,-110 58,-130", 16, 14, 12.5f), Skin.Gloss, 2.6f)
            .Fill(hide, "-20,-88 -18,-70 -8,-54 8,-44 36,-40 58,-48 66,-64 64,-84 54,-102 24,-110 -6,-104")
            .On(patch, "16,-112! 22,-96 20,-82 27,-74 33,-82 33,-98 40,-112!", .8f)
            .Fill(wax, "-14,-102 -2,-110 8,-105 10,-98 5,-94 0,-97 -3,-94 -4,-86 -9,-83 -12,-88", Skin.Gloss, 2.2f)
            .Fill(wax, "35,-106 46,-111 56,-105 58,-98 54,-90 50,-89 48,-97 43,-99 37,-98", Skin.Gloss, 2.2f)
            .Fill("#ffd8c4>#ff9a88", "8,-52 14,-64 34,-68 58,-66 72,-56 70,-40 54,-32 26,-32 10,-40", Skin.Soft, 2.6f)
            .Free(c =>
            {
                // The paint is made inside the callback and disposed when it ends, so no drawing
                // resource has to be kept with the figure.
                using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#9c4a4c") };
                c.DrawPath(Oval(32, -57, 3.4f, 4.4f, 16), p);
                c.DrawPath(Oval(56, -57, 3, 4.2f, -16), p);
            })
            .Mouth(43, -44, 17, 6, bend: -.2f)
            .Blush(-4, -60, 7);
        f.Part("eyes", "head", 20, -78).Eye(6, -77, 22, 27, iris, Mood.Angry, .12f, -1).Eye(50, -80, 15.5f, 25, iris, Mood.Angry, .04f, 1);
        f.Point("Hit", "body", 4, -50).Point("Head", "head", 22, -108).Point("Shot", "head", 60, -146).Sized(.92f).Beast();
        // The two flames get different numbers and opposite leans, so they flicker out of step. In
        // the other moves they share a track and act as one.
        f.Also("Idle", """
            flameNear.tall 1 1.2 .92 1.16 1; flameFar.tall 1.1 .94 1.2 .96 1.1; flameNear.turn -4 5 -4; flameFar.turn 4 -5 4
            bell.turn -5 6 -5; earFar.turn 0:0 .3:0 .36:12 .42:0 1:0
            """);
        // Two hops per round, with peaks at .22 and .76 and a short stand from .46 to .54. The
        // flames stay between -22 and -12 the whole time, as if blown back by the run.
        f.Also("Walk", """
            flameNear,flameFar.turn -22 -12 -22 -12 -22; bell.turn 10 -10 10; earNear.turn 0 12 0 12 0; earFar.turn 0 -12 0 -12 0
            all.y 0:0 .22:-12 .46:0 .54:0 .76:-12 1:0; all.turn 4 -4 4 -4 4; head.turn 6 -5 6 -5 6
            """);
        // in goes the air, out goes the bugle call: both candles at full height
        f.Also("Attack", """
            all.x 0:0 .3:-16 .45:14 .65:10 1:0; all.y 0; body.turn 0:0 .3:-10 .45:8 .65:5 1:0; head.turn 0:0 .3:-26 .45:9 .62:6 1:0
            head.wide 0:1 .3:1.12 .45:.96 1:1; flameNear,flameFar.tall 0:1 .3:.4 .45:2.3 .6:1.8 .8:1 1:1
            flameNear,flameFar.wide 0:1 .3:.7 .45:1.5 .6:1.3 .8:1 1:1; flameNear,flameFar.turn 0:0 .3:-20 .45:36 .6:24 1:0
            foreNear,foreFar.turn 0:0 .3:14 .45:-14 1:0; hindNear,hindFar.turn 0:0 .45:12 1:0; earNear.turn 0:0 .3:26 .45:-20 1:0
            earFar.turn 0:0 .3:-26 .45:20 1:0; bell.turn 0:0 .3:20 .48:-34 .7:14 1:0
            """);
        // The flames start this move almost out, at .1, and flare to 1.9 at .5. That is just after
        // the front hoof has stamped twice, at .2 and .38.
        f.Also("Meet", "flameNear,flameFar.tall 0:.1 .4:.1 .5:1.9 .7:1 1:1; foreNear.turn 0:0 .12:30 .2:-16 .3:30 .38:-16 .48:0 1:0");
        // Both scripts put out the candles early, at .2 and at .3, and neither lights them again.
        return f.Thrown(62, "flameNear,flameFar.show 0:1 .2:0; bell.turn 0 60 -40 60", "flameNear,flameFar.show 0:1 .3:0; bell.turn 0 40");
    }
}
