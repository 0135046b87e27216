/*
 * Builds the drawn and animated figure of a jellyfish and hands it back. Named parts come first,
 * hung on one another by parent name, then the points and Flyer, and last the tracks for the
 * clips, which find the parts by those same names. The body carries the frills, the handle, the
 * tip and the eyes, so whatever moves it moves them. A part that is renamed must be renamed in the
 * track strings too, since the compiler checks neither.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter3
{
    /// <summary>A jellyfish that somebody once opened against the sun, and it liked the job.</summary>
    public static Figure JellyFish()
    {
        const string blue = "#d0f6ff>#5fb0f0", lilac = "#ffe6ff>#e89af0", pink = "#ffc0d4>#ff6f9a", iris = "#c8479c";
        var f = new Figure("Water_JellyFish") { RimColor = "#ffffff" };
        // Raised while the name is built, before the Fill arguments are worked out: frillA is
        // coloured with n at 1 and turns lilac, frillB with n at 2 and turns blue.
        int n = 0;
        // The order hands out the letters: A and C hang on the left, B and D on the right, and the
        // clips rely on it when they turn the two sides against each other. For frillA the strand
        // starts at -50,-146 and ends at -61.2,-88.
        foreach (var (x, sway, len) in new[] { (-50f, -14f, 58f), (48f, 12f, 54f), (-28f, 10f, 74f), (28f, -10f, 70f) })
            f.Part("frill" + (char)('A' + n++), "body", x, -142)
                .Fill(n % 2 == 0 ? blue : lilac,
                    Taper($"{x},-146 {x + sway},{-146 + len * .35f} {x - sway * .6f},{-146 + len * .7f} {x + sway * .8f},{-146 + len}", 15, 12,
                        10, 3), Skin.Jelly, 2.6f);
        // Six points take six widths, one for each. The last three points swing left from x -5 to
        // -25 and make the hook.
        f.Part("handle", "body", 4, -142)
            .Fill(pink, Taper("4,-146 4,-108 4,-74 -5,-59 -20,-60 -25,-73", 10, 9, 9, 10, 10, 9), Skin.Gloss, 2.6f)
            .On("#ffffff", Taper("-6,-128 14,-122", 5), .3f)
            .On("#ffffff", Taper("-6,-106 14,-100", 5), .3f)
            .On("#ffffff", Taper("-6,-84 14,-78", 5), .3f);
        f.Part("tip", "body", 2, -222).Fill(pink, Taper("2,-218 2,-234", 11, 7), Skin.Gloss, 2.4f);
        f.Splinter("tip", 2, -244, 10.5f, "#fff0f8>#ff5f9a", 0);
        // Runs over the top from left to right, then back along the scalloped hem. The line breaks
        // stand between points, just as spaces do.
        const string dome =
            """
                -84,-142! -82,-176 -60,-206 -26,-222 4,-226 36,-222 66,-206 84,-176 86,-146! 70,-154 56,-138! 40,-148
                22,-132! 4,-144 -14,-131! -32,-146 -50,-136! -66,-150
                """;
        f.Part("body", null, 0, -170)
            .Tint("#5a5fd0")
            .Fill(blue, dome, Skin.Jelly)
            .On(lilac, "2,-230! -34,-200 -54,-168 -52,-130! -84,-134! -100,-180! -60,-226!", .8f)
            .On(lilac, "4,-230! 40,-200 58,-168 58,-130! 100,-130! 100,-190! 60,-226!", .8f)
            .On("#ffffff", Oval(-46, -190, 7, 15, 42), 1.2f, 0, .85f)
            .On("#ffffff", Oval(-62, -166, 4, 6, 20), .8f, 0, .75f)
            .Seam("0,-222 -34,-194 -50,-140", 2.6f, .4f)
            .Seam("4,-222 40,-194 56,-142", 2.6f, .4f)
            .Blush(-20, -160, 9, "#ff6fa8", .5f)
            .Blush(44, -162, 6, "#ff6fa8", .5f)
            .Mouth(14, -160, 15, 11);
        f.Part("eyes", "body", 12, -178).Eye(-5, -178, 22, 30, iris, look: .1f, lash: -1).Eye(32, -180, 16, 28, iris, look: .06f, lash: 1);
        f.Point("Hit", "body", 0, -160).Point("Head", "body", 2, -226).Point("Shot", "tip", 2, -252).Flyer();
        // opens and closes like an umbrella in light rain
        f.Also("Idle", """
            all.y -4 -16 -4; body.wide 1.03 .94 1.03; body.tall .97 1.05 .97; frillA.turn 6 -8 6; frillC.turn 4 -6 4; frillB.turn -6 8 -6
            frillD.turn -4 6 -4; handle.turn -4 5 -4; tip.turn 0
            """, 1.6f);
        // Starts and ends with all.y at -4, as Idle and Attack do, so a change of clip at its end
        // makes no jump in height.
        f.Also("Walk", """
            all.y -4 -22 -4; all.turn 8; body.wide 1.08 .86 1.08; body.tall .94 1.1 .94; frillA,frillB,frillC,frillD.turn 20 8 20
            handle.turn 14 22 14
            """, .9f);
        // Width and height go opposite ways: wide 1.18 with tall .82 at .3, then wide .7 with tall
        // 1.14 at .45, as the bell snaps shut.
        f.Also("Attack", """
            all.x 0:0 .3:-4 .45:4 1:0; all.y 0:-4 .3:22 .45:12 .65:-16 1:-4; all.turn 0:0 .3:-7 .45:2 .65:6 1:0
            body.wide 0:1 .3:1.18 .45:.7 .6:.9 1:1; body.tall 0:1 .3:.82 .45:1.14 .6:1.04 1:1; frillA,frillC.turn 0:0 .3:30 .45:-10 1:0
            frillB,frillD.turn 0:0 .3:-30 .45:10 1:0; handle.turn 0:0 .3:10 .45:-20 1:0
            """, .9f);
        // Stays folded at .42 of its width until .35, springs past full width to 1.16 at .5 and
        // settles at 1.
        f.Also("Meet", """
            body.wide 0:.42 .35:.42 .5:1.16 .62:.96 1:1; body.tall 0:1.16 .35:1.16 .5:.9 .62:1.03 1:1; all.turn 0:0 .35:0 .5:-8 .7:6 1:0
            frillA,frillC.turn 0:-20 .35:-20 .5:20 1:0; frillB,frillD.turn 0:20 .35:20 .5:-20 1:0
            """);
        // an umbrella that somebody has dropped: on its dome, the handle up
        return f.Thrown(160, "frillA,frillB,frillC,frillD.turn 0 40 -30 50; handle.turn 0 -40 30 -40; body.wide 1 1.2; body.tall 1 .8", """
            body.turn 0:0 .2:-40 .4:-158! .5:-140 .6:-150 1:-150; handle.turn 0:0 .4:-14 .5:16 .6:0 1:0
            frillA,frillB.turn 0:0 .2:30 .4:-60 .52:-110 1:-100; frillC,frillD.turn 0:0 .2:-30 .4:60 .52:110 1:100
            """);
    }
}
