/*
 * Builds the jewel figure from a cushion, a gem that hovers above it and four shards of that gem.
 * The shards are marked Later and stay out of sight until the Dead timeline shows them. Idle,
 * Appear and Dead reach the parts by name, so a renamed part needs its tracks renamed as well.
 */
using Art.Cast.Bosses;

namespace Art.Cast.Trials;

public static partial class Doll
{
    /// <summary>Her best jewels, each on its own pin cushion. Her own toy bats break them, if you lead them there.</summary>
    public static Figure Jewel()
    {
        var f = new Figure("Dark_Doll_Jewel") { RimColor = "#ffe0f8" };
        const string red = "#ffd0e8>#f04a90>#9a2a80";
        f.Part("cushion", null, 0, 0)
            .Fill(plum, "-92,-20 -80,-44 -40,-50 0,-46 40,-50 80,-44 92,-20 78,4 0,8 -78,4", Skin.Cloth)
            .Seam("-50,-40 -44,-20 -52,0", 3.4f, .4f)
            .Seam("0,-42 2,-20 0,2", 3.4f, .4f)
            .Seam("50,-40 44,-20 52,0", 3.4f, .4f)
            .Fill(gold, Oval(-92, -14, 9, 9), Skin.Steel, 2.2f)
            .Fill(gold, Oval(92, -14, 9, 9), Skin.Steel, 2.2f)
            .Fill(steel, Taper("62,-40 78,-74", 4, 3), Skin.Steel, 1.6f)
            .Fill("#8ff0ff", Oval(79, -77, 6, 6), Skin.Gloss, 1.8f);
        // Pale facets at the top and left and a dark one on the right make the light seem to fall
        // from the upper left.
        f.Part("body", null, 0, -110)
            .Halo("#ff7ac0", 0, -110, 120, .5f)
            .Fill(red, Chip("-40,-168 40,-168 70,-130 0,-44 -70,-130", 4), Skin.Gloss)
            .On("#ffffff", Chip("-36,-164 36,-164 22,-134 -22,-134", 2), 0, 0, .65f)
            .On("#ffffff", Chip("-66,-130 -24,-134 0,-52", 2), 0, 0, .25f)
            .On("#7a1f6a", Chip("24,-134 66,-130 0,-52", 2), 0, 0, .3f)
            .On("#ffffff", Star(-30, -146, 14, 4, .22f), .4f);
        // The four shards tile the gem's outline and meet at -10,-120, so together they pass for
        // the whole gem. If the outline of the body changes, these points must change with it.
        foreach (var (n, pts) in new[] { ("bitA", "-40,-168 0,-168 -10,-120 -70,-130"), ("bitB", "0,-168 40,-168 70,-130 -10,-120"),
            ("bitC", "-70,-130 -10,-120 0,-44"), ("bitD", "-10,-120 70,-130 0,-44") })
        {
            var q = Chip(pts, 3);
            // Each shard pivots on the middle of its own bounds, so it spins in place as it flies.
            f.Part(n, null, q.Bounds.MidX, q.Bounds.MidY)
                .Later()
                .Fill(red, q, Skin.Gloss, 2.8f)
                .On("#ffffff", Oval(q.Bounds.MidX - 6, q.Bounds.MidY - 6, 8, 5, -30), 2, 0, .8f);
        }
        // Idle and Dead start at body.y -6, where Appear comes to rest, so the timelines join. In
        // Appear, wide runs from 1 to -1 and back, which mirrors the gem and reads as a spin. In
        // Dead the gem is gone at .04, just when the shards are shown.
        return f.Point("Head", "body", 0, -170)
            .Play("Idle", 1.8f, "body.y 0:-6 .9:-20; body.wide 0:1 .45:.84 .9:1 1.35:.84; body.turn 0:-2 .9:2")
            .Play("Appear", .6f, """
                0 all.size 0 body.y -120
                .18 all.tall 1.15 all.wide .9 body.y -120
                .3! all.squash .08 body.y 12
                .42 body.y -26
                .6 body.y -6
                body.wide 0:1 .1:-1 .2:1 .3:-1 .42:1 .6:1
                """)
            .Play("Dead", 1, """
                -0.025 body.y -6; .08! cushion.squash .2; .2 cushion.squash -.05; .3; 1; body.fade 0:1 .04:0 1:0
                bitA,bitB,bitC,bitD.show 0:0 .04:1; bitA.x 0:0 1:-170; bitA.y 0:0 .25:-80 .7:120! 1:124; bitA.turn 0:0 1:-400
                bitB.x 0:0 1:180; bitB.y 0:0 .25:-90 .7:120! 1:124; bitB.turn 0:0 1:380; bitC.x 0:0 1:-90; bitC.y 0:0 .22:-40 .6:70! 1:74
                bitC.turn 0:0 1:-260; bitD.x 0:0 1:100; bitD.y 0:0 .22:-50 .6:70! 1:74; bitD.turn 0:0 1:300
                bitA,bitB,bitC,bitD.fade 0:1 .75:1 1:0
                """);
    }
}
