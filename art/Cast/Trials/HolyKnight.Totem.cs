/*
 * Builds a wardrobe with a dark inside, doors that cover it, a gold trim and a glowing star on
 * top. Doors, trim and star are children of the body, so the slight stretch of body.tall carries
 * them along. Its one timeline, Idle1, is a quiet wait with a small sign of life.
 */
using Art.Cast.Bosses;

namespace Art.Cast.Trials;

public static partial class HolyKnight
{
    /// <summary>Three wardrobes of the dawn. In one of them stands a very large knight, holding his breath.</summary>
    public static Figure Totem()
    {
        var f = new Figure("Light_HolyKnight_Totem") { RimColor = "#fff0c0" };
        f.Part("body", null, 0, 0)
            .Fill(gold, Star(0, -292, 44, 9, .6f), Skin.Steel, 2.8f)
            .Fill(white, "-112,4! -112,-200 -84,-262 0,-288 84,-262 112,-200 112,4!", Skin.Gloss)
            .Fill(gold, Chip("-126,-22 126,-22 132,6 -132,6", 6), Skin.Steel)
            .Fill("#5a4a98>#342a6c", "-80,-22! -80,-186 -58,-230 0,-248 58,-230 80,-186 80,-22!", Skin.Flat, 2.8f);
        // The doors follow the outline of the dark opening behind them, so both must be changed
        // together or the inside will show at the edge.
        f.Part("doors", "body", 0, -20)
            .Fill(dawn, "-80,-24! -80,-186 -58,-230 0,-248 58,-230 80,-186 80,-24!", Skin.Gloss, 2.8f)
            .On("#4a3a90", Taper("0,-244 0,-26", 4), 0, 0, .7f)
            .On("#ffffff", Star(-38, -180, 9, 4, .3f))
            .On("#ffffff", Star(36, -204, 7, 4, .3f))
            .On("#ffffff", Star(44, -150, 9, 4, .3f))
            .On("#ffffff", Star(-46, -130, 6, 4, .3f))
            .Fill(gold, Oval(-13, -116, 8, 8), Skin.Steel, 2.2f)
            .Fill(gold, Oval(13, -116, 8, 8), Skin.Steel, 2.2f);
        f.Part("trim", "body", 0, -150).Fill(gold, Taper("-96,-24 -96,-190 -70,-246 0,-268 70,-246 96,-190 96,-24", 13), Skin.Steel, 2.6f);
        // About places each pair around 0,-292 at scale 17: the top point 0,-1.08 lands at about
        // 0,-310.
        f.Part("star", "body", 0, -292)
            .Halo("#ffe48a", 0, -292, 80, .7f)
            .Fill("#ffffff>#5fb0ff", Chip(About(0, -292, 17, -.74f, -.46f, 0, -1.08f, .74f, -.46f, .7f, .5f, 0, 1.08f, -.7f, .5f), 2),
                Skin.Gloss, 2.2f);
        f["star"].Glows = true;
        // The star pulses twice in each round. The doors bulge by 1.5 percent between .9 and 1.1
        // and are still for the rest, as if pushed from within.
        return f.Point("Bar", null, 0, -350)
            .Play("Idle1", 2, """
                star.wide 0:1 .5:1.2 1:1 1.5:1.2; star.tall 0:1 .5:1.2 1:1 1.5:1.2; doors.wide 0:1 .9:1 1:1.015 1.1:1 2:1
                body.tall 0:1 1:1.006
                """);
    }
}
