/*
 * Draws a wrapped present with two possible contents, a toy on a spring and a guest in a cap. Both
 * are held back by Later and stay out of sight in Idle and Idle1, so the box gives no sign of what
 * it holds. Dead opens the lid on the guest, and Attack opens it on the toy. The same figure
 * therefore serves for a right and a wrong box, and the movement played decides which it was.
 */
using Art.Cast.Bosses;

namespace Art.Cast.Trials;

public static partial class Clown
{
    /// <summary>Six presents. He breathes faster than the toys in the others.</summary>
    public static Figure Present()
    {
        var f = new Figure("Dark_Clown_Box") { RimColor = "#ffe0f0" };
        // The toy's place is low in the box, at height -60, so a change of its height stretches
        // the spring upwards. At 1.25 the top goes from -246 to about -292.
        f.Part("toy", null, 4, -60)
            .Later()
            .Fill(gold, Taper("4,-50 24,-74 -16,-98 24,-122 -14,-146 6,-164", 10), Skin.Steel, 2.6f)
            .Fill(coral, "-46,-196 -40,-230 0,-246 42,-232 54,-198 40,-166 4,-154 -32,-166", Skin.Gloss)
            .Seam("-16,-160 -18,-184 -8,-198")
            .Seam("10,-158 8,-184 18,-198")
            .Seam("32,-166 30,-186 38,-198")
            .Fill("#ffffff>#e0d0f0", Taper("-22,-158 6,-150 34,-158", 20), Skin.Cloth, 2.6f);
        // The guest is drawn from the head up, with its lower edge at -100, behind the front of
        // the box, whose top edge is at -116. Raising it much further than the 20 used in Dead
        // would bare that edge.
        f.Part("guest", null, 4, -90)
            .Later()
            .Fill("#ffab6a>#e8604a", Puff(-44, -154, 24, 24, 7, 3), Skin.Soft, 2.6f)
            .Fill("#ffab6a>#e8604a", Puff(56, -156, 19, 21, 7, 4), Skin.Soft, 2.6f)
            .Fill(white, Oval(6, -150, 50, 50), Skin.Face)
            .Eye(-14, -154, 24, 30, "#3fa8e8", Mood.Bright, .1f)
            .Eye(32, -156, 18, 28, "#3fa8e8", Mood.Bright, .06f)
            .Fill(coral, Oval(12, -134, 12, 11), Skin.Gloss, 2.4f)
            .Fill(gold, "-48,-176! -36,-222 6,-244 48,-222 60,-176! 6,-192", Skin.Cloth)
            .Fill(violet, Taper("-50,-178 6,-194 62,-178", 13), Skin.Cloth, 2.6f)
            .Eye(-10, -212, 14, 16, "#000000", Mood.Happy)
            .Eye(24, -213, 12, 15, "#000000", Mood.Happy)
            .Mouth(8, -206, 26, 0);
        f.Part("body", null, 4, 0)
            .Fill(violet, Chip("-74,-116 82,-116 76,4 -68,4", 7), Skin.Gloss)
            .On("#fff0a0", Box(-8, -130, 24, 150))
            .On("#ffffff", Oval(-44, -88, 14, 20, 20), 6, 0, .4f);
        // The lid's place is at its left end by the box's upper edge, not in its middle, so a turn
        // swings it open as on a hinge. It hangs on the body and follows its squash.
        f.Part("lid", "body", -80, -118)
            .Fill(coral, Chip("-86,-140 94,-140 90,-108 -82,-108", 7), Skin.Gloss)
            .On("#fff0a0", Box(-8, -150, 24, 50))
            .Fill(gold, "4,-140 -30,-172 -48,-156 -34,-138", Skin.Cloth, 2.8f)
            .Fill(gold, "4,-140 38,-172 56,-156 42,-138", Skin.Cloth, 2.8f)
            .Fill(gold, Oval(4, -144, 12, 11), Skin.Cloth, 2.8f);
        // In Idle1 the box falls from 260 above and lands at .1, where the Attack mark stands; the
        // lid trails 20 above it and hops once more. Dead and Attack crouch at .1 and throw the
        // lid open at .18. A bare number after a part is its turn: the lid swings as far as -124
        // and settles at -117, while the contents rock less and less. Guest or toy is named on
        // each key from .18 to the last, so the open box keeps its content to the end.
        return f.Point("Bar", null, 0, -220)
            .Play("Idle", 1, "all.squash 0:.03 .5:-.03; lid.y .1:0 .55:-6; all.turn 0:-1 .5:1")
            .Once("Idle1", .5f, """
                0 all.y -260 lid.y -20
                .1! all.squash .2 lid.y 0
                .18 all.squash -.08 lid.y -22 all.turn 4
                .28! all.squash .07 all.turn -3
                .38 all.turn 1
                .5
                !Attack .1
                """)
            // found
            .Play("Dead", 1, """
                0
                .1 all.squash .1
                .18! all.squash -.06 lid -104 lid.y -10 guest guest.y -6 guest.size .9
                .3 all.squash .04 lid -124 guest guest.y -20 guest 8
                .45 lid -116 guest guest.y -14 guest -9
                .6 lid -118 guest guest.y -16 guest 8
                .75 lid -117 guest guest.y -12 guest -4
                1 lid -117 guest guest.y -10
                """)
            // not him
            .Play("Attack", .8f, """
                0
                .1 all.squash .14
                .18! all.squash -.1 lid -124 toy toy.tall 1.25 toy.wide 1
                .28 all.squash .05 lid -112 toy toy.tall .9 toy 12
                .4 lid -120 toy toy.tall 1.08 toy -12
                .52 lid -116 toy toy 8
                .66 lid -117 toy toy -4
                .8 lid -117 toy
                toy.layer 0:0
                """);
    }
}
