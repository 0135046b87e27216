/*
 * Builds a wooden rooster on a stand, with a swaying tail, a head and three strokes that stand for
 * his crow. The strokes are marked Later and come into view when a timeline shows them. Idle crows
 * in a loop, Idle1 is a single startled shake, Appear springs up out of the ground and Dead tips
 * him over. Tail and head are children of the body, and the crow is a child of the head.
 */
using Art.Cast.Bosses;

namespace Art.Cast.Trials;

public static partial class Oak
{
    /// <summary>A wooden rooster. It is always morning where it stands, and he can't bear it.</summary>
    public static Figure Totem()
    {
        var f = new Figure("Nature_Oak_Totem") { RimColor = "#fff3b0" };
        const string wood = "#ffe0a8>#e0a468>#a0624e", red = "#ff9a8a>#e0455f";
        // Made before the body so that it lies behind it, although the body is its parent. The
        // parent is given by name and may be made later.
        f.Part("tail", "body", -50, -110)
            .Sways(-116, -170, .3f)
            .Fill("#8fe0c0>#3fa088", Leaf(-40, -90, -124, -130, 34, 10), Skin.Soft, 2.8f)
            .Fill("#ffd25e>#e8903a", Leaf(-42, -100, -118, -172, 34, 8), Skin.Soft, 2.8f)
            .Fill(red, Leaf(-40, -108, -88, -200, 32, 6), Skin.Soft, 2.8f);
        f.Part("body", null, 0, 0)
            .Fill("#c08a68>#7a5050", Chip("-64,-28 64,-28 72,4 -72,4", 6), Skin.Soft)
            .Fill(wood, "-46,-26 -58,-74 -56,-126 -36,-170 -20,-206 14,-220 46,-206 54,-172 46,-130 58,-76 46,-26 0,-20", Skin.Soft)
            .Seam("-38,-60 0,-52 40,-60", 3.4f, .5f)
            .Seam("-46,-92 0,-84 48,-92", 3.4f, .5f)
            .Seam("-40,-124 0,-116 44,-124", 3.4f, .5f)
            .On("#8a5a50", Oval(-2, -40, 10, 5), 0, 2.6f, .5f)
            .Fill("#fff6e0>#ffd8a0", "-52,-120 -30,-110 -10,-84 -16,-62! -24,-70 -32,-56! -40,-68 -52,-60! -58,-90", Skin.Soft, 2.8f);
        f.Part("head", "body", 12, -176)
            .Fill(red, "-30,-212 -34,-242 -16,-250! -8,-268 12,-266! 24,-276 42,-260 42,-244! 52,-232 40,-214 6,-222", Skin.Soft, 2.8f)
            .Fill(red, "38,-176 54,-172 56,-148 44,-136 32,-152", Skin.Soft, 2.6f)
            .Fill("#ffe07a>#f0903a", "40,-198! 74,-192 94,-180! 68,-172 40,-174!", Skin.Gloss, 2.8f)
            .Eye(14, -194, 24, 28, "#3a8fe8", Mood.Bright, .12f, -1);
        // The strokes start at x 108, clear of the beak's tip at 94, and fan out from there. They
        // turn with the head, so they keep pointing where the beak does.
        f.Part("crow", "head", 60, -184)
            .Later()
            .Fill("#ffffff", Taper("108,-206 134,-222", 5), Skin.Flat, 0)
            .Fill("#ffffff", Taper("112,-184 144,-184", 5), Skin.Flat, 0)
            .Fill("#ffffff", Taper("108,-162 134,-148", 5), Skin.Flat, 0);
        f["crow"].Glows = true;
        // In Idle the crow shows as the head tips back at .5, and its size jumps between .7 and
        // 1.1 to look loud. In Appear he shoots up to 1.2 of his height and is squashed at .28 as
        // he lands. In Dead he ends turned by 91 degrees, so his side, about 58 from the middle,
        // now points down; all.y -62 lifts him by that much to lie on the ground and not in it. He
        // hops once at .52 before the fade.
        return f.Play("Idle", 1.6f, """
            head.turn 0:0 .3:0 .5:-16 .9:-18 1.1:0 1.6:0; crow.show 0:0 .5:1 .95:0; crow.wide 0:1 .5:.7 .6:1.1 .7:.8 .8:1.1 .95:.8
            crow.tall 0:1 .5:.7 .6:1.1 .7:.8 .8:1.1 .95:.8; tail.turn 0:0 .5:-10 1:6
            """)
            .Once("Idle1", .7f, """
                0
                .1! all.turn -7 head -12 tail -10 crow
                .24 all.turn 6 head 8 crow
                .36! all.turn -5 head -12 crow
                .5 all.turn 2
                .7
                """)
            .Play("Appear", .6f, """
                0 all.tall 0 all.wide .7
                .2! all.tall 1.2 all.wide .9 head -10
                .28! all.y 0 all.squash .12
                .4 all.squash -.03 head -18 crow
                .6
                !Attack .2
                """)
            .Play("Dead", .9f, """
                0
                .05! all.x 16 all.turn 14 head 20 dizzy
                .2 all.x 40 all.y -130 all.turn 60 head -10 dizzy
                .42! all.x 60 all.y -62 all.turn 92 all.squash .06 dizzy
                .52 all.x 68 all.y -82 all.turn 96 dizzy
                .62! all.x 76 all.y -62 all.turn 91 dizzy
                .9 all.x 76 all.y -62 all.turn 91 dizzy
                all.fade 0:1 .66:1 .9:0
                """);
    }
}
