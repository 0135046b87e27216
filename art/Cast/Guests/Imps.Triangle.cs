/*
 * Builds the triangular chalk imp with a paper crown and a ruler for a sword. The ruler hangs from
 * the far arm and the crown from the head, and both chains lead back to the body. The crown has
 * its own height track, so it can slip and fly up while the head moves under it. Attack draws back
 * until .345, strikes at .405 and returns to an empty pose at .9; the strike's time appears in the
 * pose and after !Attack, and both must agree.
 */
namespace Art.Cast.Guests;

public static partial class Imps
{
    /// <summary>The triangle. King, because he was the first to fold a crown.</summary>
    public static Figure Triangle()
    {
        const string lilac = "#b89cf0", rose = "#ff9ab0>#e8507a";
        var f = new Figure("Light_Devil1") { RimColor = "#fff0d0" };
        f.Limbs(40);
        f.Part("tail", "body", -44, -50)
            .Sways(-104, -84, 1)
            .Fill(line, Taper("-36,-50 -70,-40 -92,-60 -98,-82", 8), Skin.Cloth, 2.6f)
            .Fill(rose, "-98,-78! -118,-84 -100,-108! -84,-82!", Skin.Cloth, 2.6f);
        f.Part("ruler", "armFar", 66, -92).Fill("#fff0a0>#f5b84a", Chip("56,-76 74,-72 98,-190 80,-194", 2), Skin.Gloss, 2.8f);
        // Nine ticks run down the ruler's right edge. Each step goes 11.4 down and 2.3 left, the
        // slope of the edge from (98,-190) to (74,-72). Even ticks are 9.5 wide and odd ones 5.5:
        // i 0 gives "96.5,-184 87,-186" and i 1 gives "94.2,-172.6 88.7,-174.6". The last one, i
        // 8, starts at (78.1,-92.8), just above the rose grip.
        for (int i = 0; i < 9; i++)
            f["ruler"]
                .Seam($"{79 + i * -2.3f + 17.5f:0.#},{-184 + i * 11.4f:0.#} {79 + i * -2.3f + (i % 2 == 0 ? 8 : 12):0.#},{-186 + i * 11.4f:0.#}",
                    2.2f, .8f);
        // Added after the loop so that the grip lies over the ruler and its ticks.
        f["ruler"].Fill(rose, Taper("50,-88 88,-80", 9), Skin.Cloth, 2.6f);
        f.Part("armFar", "body", 24, -100)
            .Fill(line, Taper("18,-102 46,-104 66,-88", 9), Skin.Cloth, 2.6f)
            .Fill(chalk, Oval(68, -86, 10, 10), Skin.Cloth, 2.6f);
        f.Part("body", null, 0, -40)
            .Tint("#a86ab0")
            .Fill(chalk, "-2,-136! 14,-132 40,-80 60,-34! 54,-28 0,-32 -54,-28! -60,-36 -36,-84", Skin.Cloth)
            .Scribble(lilac, 1, -66, 34, 34, 9)
            .On("#ffffff", Taper("-54,-36 0,-40 54,-36", 6), 1, 0, .8f);
        f.Part("hornFar", "head", 40, -160).Fill(rose, "24,-160! 46,-186 54,-192! 54,-168 46,-150!", Skin.Cloth, 2.6f);
        f.Part("head", "body", 4, -122)
            .Tint("#a86ab0")
            .Fill(chalk, "-50,-146 -44,-172 -20,-188 18,-188 46,-172 54,-144 40,-118 6,-108 -32,-116", Skin.Cloth)
            .Scribble("#ffb8c4", -28, -126, 9, 5, 4, 4)
            .Scribble("#ffb8c4", 41, -128, 6, 5, 4, 4);
        f.Part("mouth", "head", 14, -126).Mouth(14, -128, 26, 13, true);
        f.Part("eyes", "head", 12, -150).Eye(-8, -150, 23, 30, "#8a5ae0", look: .12f).Eye(33, -151, 17, 28, "#8a5ae0", look: .08f);
        // Must match the irises in the line above.
        f.Looks("#8a5ae0");
        f.Part("hornNear", "head", -36, -162).Fill(rose, "-50,-150! -62,-176 -58,-192! -40,-182 -26,-166!", Skin.Cloth, 2.6f);
        // folded from the page on which he was meant to do his sums
        f.Part("crown", "head", 2, -180)
            .Fill("#fffdf0>#ffe0a8", Chip("-34,-172 -42,-214 -20,-196 2,-224 24,-196 44,-214 38,-172 2,-180", 2), Skin.Flat, 2.8f)
            .On("#a8c8f0", Taper("-44,-192 46,-192", 2))
            .On("#a8c8f0", Taper("-44,-182 46,-182", 2))
            .On("#a8c8f0", Taper("-44,-204 46,-204", 2))
            .Seam("-20,-196 -18,-178", 2.2f, .35f)
            .Seam("24,-196 22,-178", 2.2f, .35f);
        f.Splinter("body", 4, -96, 12, "#fff4f8>#ff6f9a", 8);
        f.Part("armNear", "body", -22, -98)
            .Fill(line, Taper("-16,-102 -40,-92 -48,-68", 9), Skin.Cloth, 2.6f)
            .Fill(chalk, Oval(-48, -64, 10, 10), Skin.Cloth, 2.6f);
        // In Idle he dozes off: the lids are down from 1.2 to 1.52, the head sinks to 13 and the
        // crown slides to 13. Then he starts awake, with the head at -8 by 1.62 and the crown
        // thrown to -20 at 1.66, landing at 1.82. The crown's keys trail the head's a little,
        // which makes it look loose. In Attack body, far arm and ruler add up to -153 at .345 and
        // to 98 at .405, while the figure lunges from -21 to 46.
        f.Stands().Point("Hit", "body", 0, -80).Point("Head", "head", 4, -188).Sized(.94f).Biped();
        // a king must not nod
        f.Play("Idle", 2.4f, """
            lids.show 0:0 .35:1 .42:0 1.2:1 1.52:0; body.tall 0:1 .6:1.02 1.2:1 1.5:.95 1.62:1.05 1.76:.98 1.9:1; all.y 1.5:0 1.63:-9 1.76:0! 2.4:0
            head.turn 0:-3 .5:4 1.2:9 1.48:13 1.62:-8 1.8:3 2:-3; head.y 0:0 .6:-1 1.3:4 1.5:6 1.64:-4 1.8:0
            crown.y 0:0 .8:3 1.3:12 1.5:13 1.66:-20 1.82:3! 1.9:0; crown.turn 0:0 .8:3 1.3:8 1.5:9 1.66:-6 1.82:0
            armFar.turn 0:2 .3:-7 .45:5 .6:-7 .75:5 1.1:2 1.5:10 1.64:-20 1.85:2; ruler.turn 0:0 .3:-12 .45:8 .6:-12 .75:8 1:0 1.5:8 1.66:-14 1.85:0
            armNear.turn 0:-3 .7:5 1.5:-10 1.64:40 1.9:-3; tail.turn .1:-10 .7:10 1.3:-8 1.9:10
            """)
            .Play("Attack", .9f, """
            fierce.show 0:0 .08:1 .66:0; 0; .12 body 5 armFar 10; .28 all.x -18 body -14 head 12 armFar -70 ruler -40 armNear 40 crown.y -4 legNear 8
            .345 all.x -21 all.squash .06 body -17 head 14 armFar -82 ruler -54 armNear 46 legNear 9
            .405! all.x 46 all.squash -.07 body 18 head -12 armFar 10 ruler 70 armNear 50 legNear 20 legFar -26 crown.y -16
            .48 all.x 52 all.squash .05 body 21 head -8 armFar 18 ruler 84 armNear 56 legNear 20 legFar -28 crown.y -8
            .66 all.x 28 body 8 ruler 30 crown.y 3; .9; !Attack .405
            """);
        // The far arm waves the ruler three times, to -34 at .36, .62 and .85, and the crown jumps
        // at .4, between the first two.
        f.Also("Meet", "joy.show 0:0 .5:1 .92:0; armFar.turn 0:0 .2:14 .36:-34 .5:-6 .62:-34 .74:-10 .85:-34 1:0; crown.y 0:0 .2:4 .4:-24 .54:0! 1:0");
        return f.Beaten(100, "crown.y 0 -30 -16 -36; ruler.turn 0 60 -40 80; splinter.show 1");
    }
}
