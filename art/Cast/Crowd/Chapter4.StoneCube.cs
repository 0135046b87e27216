/*
 * Builds a stone die with moss on top and makes it walk by rolling over its edges. The rolling is
 * worked out rather than written by hand: a loop samples one full turn and fills three lists of
 * equal length, for turn, x and y, which are joined into the Walk tracks. Meet and Dead hold
 * hand-written poses of the same roll, a quarter turn to either side. The remaining clips squash
 * the whole block and let moss and sprout lag behind.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter4
{
    /// <summary>A die of stone. It has thrown itself ever since, and never a six: that is where the moss grows.</summary>
    public static Figure StoneCube()
    {
        const string front = "#fffaf4>#d0c8e6", side = "#c4b8e0>#8478b4", top = "#d4f57a>#5cb450", pip = "#5f5590", iris = "#ffb52e";
        var f = new Figure("Nature_StoneCube") { RimColor = "#e8ffc8" };
        f.Part("body", null, 0, -62)
            .Fill(side, Chip("38,-100 66,-118 68,-22 42,4", 6), Skin.Hewn)
            .Fill("#f0ecfa>#ccc4e4", Chip("-66,-100 -38,-120 66,-120 42,-98", 6), Skin.Hewn)
            .Fill(front, Chip("-68,-102 44,-102 46,3 -66,3", 11), Skin.Hewn)
            .Seam("-66,-30 -52,-36 -46,-26 -34,-28")
            .Seam("44,-78 32,-74 28,-64");
        // Four pips, placed evenly about the middle of the front face. The pale oval goes first,
        // larger and shifted by 1.5 and 2, so only a thin rim of it shows below and to the right
        // of the pip.
        foreach (var (x, y) in new[] { (-50f, -85f), (27f, -85f), (-50f, -14f), (27f, -14f) })
            f["body"].On("#f6f2ff", Oval(x + 1.5f, y + 2, 9, 9), .6f, 0, .8f).On(pip, Oval(x, y, 8.4f, 8.4f));
        f["body"]
            .On("#f6f2ff", Oval(57, -86, 4, 7.5f, 0), .5f, 0, .5f)
            .On("#453c74", Oval(56, -87, 3.6f, 7))
            .On("#453c74", Oval(54, -34, 3.6f, 7))
            .Mouth(-8, -31, 30, 12, bend: .2f)
            .Blush(-38, -40, 8)
            .Blush(24, -40, 7);
        f.Part("eyes", "body", -8, -58).Eye(-26, -58, 25, 31, iris, Mood.Calm, .14f, -1).Eye(9, -58, 22, 30, iris, Mood.Calm, .12f, 1);
        f.Part("moss", "body", 0, -112)
            .Fill(top, """
                -74,-100! -70,-116 -42,-130 0,-134 40,-132 72,-122 72,-100! 62,-92 56,-104! 46,-92 40,-80! 30,-94 18,-96!
                8,-86 -2,-90! -12,-98 -26,-96! -34,-78 -44,-82! -50,-96 -62,-92!
                """, Skin.Cloth, 3)
            .On("#f0ffb0", Oval(-30, -118, 24, 7, -10), 5, 0, .7f)
            .Fill("#ffe6ee>#ff8fb4", Star(-44, -124, 8.5f, 5, .6f, soft: true), Skin.Soft, 1.8f)
            .Fill("#fff0a0", Oval(-44, -124, 2.5f, 2.5f), Skin.Flat, 0)
            .Fill("#ffffff>#ffd8e8", Star(44, -120, 7, 5, .6f, -70, soft: true), Skin.Soft, 1.8f);
        f.Part("sprout", "moss", 6, -130)
            .Fill("#6fbf4f", Taper("6,-128 4,-142", 5, 4), Skin.Soft, 2)
            .Fill("#e0ff9a>#5fc04a", "4,-140! 14,-156 32,-156! 24,-142 12,-138", Skin.Cloth, 2.4f)
            .Fill("#e0ff9a>#5fc04a", "4,-140! -8,-154 -24,-152! -16,-140 -6,-137", Skin.Cloth, 2.4f);
        // The sprout stands on the moss and the moss on the body, so this rides along with both.
        f.Splinter("sprout", 4, -152, 9.5f, "#fff6a0>#ffb02e", 0);
        f.Point("Hit", "body", 0, -60).Point("Head", "body", 0, -122).Point("Shot", "sprout", 4, -160).Hard().Blob();
        f.Also("Idle", "all.tall 1 .97 1; all.wide 1 1.015 1; sprout.turn -6 8 -6; moss.y 0");
        // one side a step, four steps to stand upright again
        const int steps = 48;
        var turn = new List<string>();
        var x1 = new List<string>();
        var y1 = new List<string>();
        // Runs to 48 inclusive, so there are 49 samples and the last is a full 360, which looks
        // like the 0 at the start and closes the round.
        for (int k = 0; k <= steps; k++)
        {
            // u counts quarter turns, s those already finished. A quarter rolls in the first two
            // thirds of its time and rests for the last third; w * w * (3 - 2 * w) eases it in and
            // out. At k = 4 w is .5 and a is 45; from k = 8 to 12 a stays at 90. edge is the tilt
            // away from standing on a corner.
            float u = k / (float)steps * 4, s = MathF.Floor(u), w = Math.Clamp((u - s) * 1.5f, 0, 1), a = (s + w * w * (3 - 2 * w)) * 90,
                r = a * MathF.PI / 180, edge = (a % 90 - 45) * MathF.PI / 180;
            const float half = 52;
            // Height of the middle above the ground: 52 when flat on a side, about 73.5 when
            // balanced on a corner.
            float high = half * MathF.Sqrt(2) * MathF.Cos(edge);
            turn.Add(Num(a));
            // Turning about the foot would swing the middle sideways, so x takes that swing back
            // and the die rolls on the spot.
            x1.Add(Num(-half * MathF.Sin(r)));
            // Sets the middle at the height just found, so the lowest corner keeps touching the
            // ground. At 90 degrees x is -52 and y is 0 - 52 = -52; at 180 they are 0 and -104.
            y1.Add(Num(half * MathF.Cos(r) - high));
        }
        f.Move("Walk", 2.4f, $"""
            all.turn {string.Join(' ', turn)}; all.x {string.Join(' ', x1)}; all.y {string.Join(' ', y1)}; lids.show 0:1 .86:0
            sprout.turn 0 20 -20 20 -20 20 -20 0; moss.tall 1 .9 1 .9 1 .9 1 .9 1
            """);
        f.Also("Attack", """
            all.x 0:0 .25:-8 .48:24 .62:16 1:0; all.y 0:0 .25:0 .4:-44 .5:0 1:0; all.turn 0:0 .25:-14 .4:10 .5:4 1:0
            all.tall 0:1 .25:.86 .4:1.08 .5:.82 .65:1.03 1:1; all.wide 0:1 .25:1.08 .4:.95 .5:1.12 .65:.98 1:1
            moss.y 0:0 .42:-4 .5:-26 .66:2 .8:0 1:0; sprout.turn 0:0 .25:-24 .48:30 .7:-14 1:0
            """);
        // Falls in already turned by -90, and lands at x 52, y -52, which is what the Walk sums
        // give for that angle. If half changes, these numbers and those in Dead must change too.
        f.Also("Meet", """
            all.tall 0:1 .24:1 .28:.9 .34:1 .54:1 .58:.93 .66:1 1:1; all.wide 1; all.x 0:52 .25:52 .4:36 .54:0! 1:0
            all.y 0:-230 .25:-52! .4:-30 .54:0! 1:0; all.turn 0:-90 .25:-90 .4:-40 .54:0! 1:0; sprout.turn 0 20 -26 16 0
            lids.show 0:1 .6:0
            """);
        // Ends on its side at 90, -52, -52, after a small bounce of 6 at .62, and fades only from
        // .84 on. Falls.Dark is pasted in between semicolons, so it has to be valid track text.
        f.Move("Dead", 1.2f, $"""
            all.turn 0:0 .2:-10 .55:90! 1:90; all.x 0:0 .55:-52! 1:-52; all.y 0:0 .3:-20 .55:-52! .62:-58 .7:-52! 1:-52
            all.fade 0:1 .84:1 1:0; lids.show 0:0 .1:1; {Falls.Dark}; sprout.turn 0 20 50; !End 1
            """);
        return f.Thrown(56, "sprout.turn 0 -30 20 -30; moss.y 0 -8 -4 -10");
    }
}
