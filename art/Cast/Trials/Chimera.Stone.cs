/*
 * Draws a standing stone with a paw print, a star over the print and three chips for its breaking.
 * Meet raises it plain and Meet_1 raises it with the star, Idle lets it breathe, and Dead bursts
 * it. Star and chips are held back by Later, so they appear only in movements that name them.
 */
namespace Art.Cast.Trials;

public static partial class Chimera
{
    /// <summary>A standing stone with a paw on it. Four of six show a star as they rise: remember which, and when.</summary>
    public static Figure Stone()
    {
        var f = new Figure("Fire_Chimera_Stone") { RimColor = "#ffe0a0" };
        f.Part("body", null, 0, 0)
            .Fill("#ffeed0>#dcaf98>#8f6484", Chip("-66,2 -72,-60 -58,-130 -24,-170 26,-174 62,-136 74,-64 68,2", 12), Skin.Hewn)
            .Seam("-50,-130 -36,-112 -44,-92", 3.4f, .5f)
            .Seam("58,-60 42,-48 46,-30", 3.4f, .5f)
            .On("#7a4a6a", Oval(2, -72, 23, 19), 0, 0, .6f)
            .On("#7a4a6a", Oval(-26, -98, 9, 12, -20), 0, 0, .6f)
            .On("#7a4a6a", Oval(-8, -110, 9, 13, -6), 0, 0, .6f)
            .On("#7a4a6a", Oval(13, -110, 9, 13, 6), 0, 0, .6f)
            .On("#7a4a6a", Oval(31, -97, 9, 12, 20), 0, 0, .6f);
        // Tufts of leaves round the foot. A leaf is rooted at .86 of its tip's x, so it leans
        // outwards: the first runs from about (-74, 6) to (-86, -30). The sign of x also flips its
        // bend.
        foreach (var (x, y, w) in new[] { (-86f, -30f, 15f), (-70f, -46f, 16f), (-52f, -38f, 15f), (-34f, -24f, 13f), (34f, -30f, 14f),
            (52f, -48f, 16f), (70f, -38f, 15f), (86f, -22f, 13f) })
            f["body"].Fill("#d0f58a>#5fae62", Leaf(x * .86f, 6, x, y, w, x < 0 ? -2 : 2), Skin.Soft, 2.4f);
        // The star hangs on the body, so it squashes and rises with the stone. Of the movements
        // below, Meet_1 and Dead show it.
        f.Part("star", "body", 2, -84)
            .Later()
            .Halo("#ffd24a", 2, -84, 120, .9f)
            .Fill("#fffbd0>#ffb83a", Star(2, -84, 48, 5, .55f), Skin.Gloss, 2.6f)
            .On("#ffffff", Star(-2, -88, 24, 5, .55f), 3, 0, .9f);
        f["star"].Glows = true;
        // The names given here are the ones Dead moves. The chips stand within the stone's
        // outline, where they can take its place when it breaks.
        foreach (var (n, x, y, s) in new[] { ("chipA", -40f, -130f, 26f), ("chipB", 36f, -120f, 30f), ("chipC", -4f, -60f, 34f) })
            f.Part(n, null, x, y)
                .Later()
                .Fill("#f0d8d0>#a07890", Chip(About(x, y, s, -.8f, .5f, -.6f, -.7f, .3f, -.9f, .9f, 0, .4f, .8f), 4), Skin.Hewn, 2.6f);
        // Meet and Meet_1 rise alike, to full height at .2, where both carry the Attack mark, and
        // first differ at .28, when the star comes out. Change their opening keys together, or the
        // rise itself would tell them apart early. The star is named on each key from .28 to 1.1.
        // In Dead the chips show at .22 while the body fades from .2 to .26, so there is no empty
        // moment. They end with their places at height -10: chipA from -130 by 120, chipB from
        // -120 by 110, chipC from -60 by 50.
        return f.Point("Bar", null, 0, -210)
            .Play("Idle", 2, "body.tall 0:1 1:.99")
            .Play("Meet", .6f, """
                0 body.tall 0 body.wide .8
                .2! body.tall 1.18 body.wide .94
                .28! all.squash .1
                .38 all.squash -.03
                .6
                !Attack .2
                """)
            .Play("Meet_1", 1.2f, """
                0 body.tall 0 body.wide .8
                .2! body.tall 1.18 body.wide .94
                .28! all.squash .1 star star.size .2
                .4 all.squash -.03 star star.size 1.4
                .5 star star.size 1
                .7 star star.size 1.15
                .9 star star.size 1
                1.1 star star.size .3
                1.14
                1.2
                !Attack .2
                """)
            .Play("Dead", .9f, """
                0 star star.size .4; .095 all.squash .08 star star.size 1.3; .2! all.squash -.06 star star.size 1.7 body.tall 1.04
                .3 star star.size 1.3; .9 star star.size 0
                body.fade 0:1 .2:1 .26:0 .9:0; chipA,chipB,chipC.show 0:0 .22:1; chipA.x 0:0 .22:0 .9:-120
                chipA.y 0:0 .22:0 .4:-90 .7:110! .9:120; chipA.turn 0:0 .22:0 .9:-300; chipB.x 0:0 .22:0 .9:130
                chipB.y 0:0 .22:0 .42:-110 .74:100! .9:110; chipB.turn 0:0 .22:0 .9:330; chipC.x 0:0 .9:20
                chipC.y 0:0 .22:0 .4:-60 .62:50! .9:50; chipA,chipB,chipC.fade 0:1 .7:1 .9:0
                """);
    }
}
