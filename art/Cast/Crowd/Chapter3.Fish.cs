/*
 * Builds a goldfish in goggles and snorkel as a new Figure. Everything hangs from the body, the
 * only part without a parent, so turning the body turns the whole fish. The goggles are spread
 * over three layers, frame and pane on the body, then the eyes, then a gleam, and that order makes
 * the eyes look out from behind glass. Flyer() is called after the points and before the moves,
 * which refer to the parts by name.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter3
{
    /// <summary>A goldfish out of water, with diving gear for the other direction.</summary>
    public static Figure Fish()
    {
        const string gold = "#ffc26a>#f4703c", cream = "#fffaf0>#ffe2c0", veil = "#ffe6b0>#ff9a5a", teal = "#a8fff4>#2fb4cc", iris = "#5a5fe0";
        var f = new Figure("Water_Fish") { RimColor = "#d8fbff" };
        f.Part("wingFar", "body", 26, -70)
            .Fill(veil, "18,-72! 40,-64 54,-44! 38,-46 30,-36! 18,-52", new Skin(.6f), 2.6f)
            .Seam("24,-64 34,-56 42,-49", 2.4f);
        // The outline spans several lines, so line breaks separate points here just as spaces do.
        // Points must stay whole: a break between x and its y would not be the same list.
        f.Part("tail", "body", -38, -92)
            .Fill(veil, """
                -34,-104 -58,-130 -92,-146 -122,-138! -110,-124 -112,-110! -96,-104 -90,-94! -104,-88 -122,-68! -124,-44
                -108,-32! -100,-46 -84,-52! -74,-62 -56,-64 -34,-80
                """, new Skin(.6f))
            .Seam("-46,-100 -76,-120 -104,-128")
            .Seam("-46,-94 -70,-100 -92,-106")
            .Seam("-46,-86 -78,-74 -108,-48");
        f.Part("crest", "body", -4, -124)
            .Fill(veil, "-30,-112 -34,-138 -20,-156! -12,-146 0,-156! 6,-144 18,-148! 20,-130 16,-118", new Skin(.6f), 2.8f)
            .Seam("-20,-122 -22,-136 -18,-146")
            .Seam("-2,-126 -2,-138 0,-146");
        // Strap, frame and pale pane are filled last, over scales and cheek. The pane repeats the
        // shape of the frame a few units further in, so the teal is left as a rim; move one and
        // the other has to follow.
        f.Part("body", null, 0, -92)
            .Tint("#c8403f")
            .Fill(gold, "-48,-92 -34,-120 0,-134 36,-124 56,-100 54,-74 30,-54 -8,-52 -38,-66")
            .On(cream, "-30,-66! 0,-76 30,-76 66,-90! 50,-40! -30,-40!", 4)
            .On("#ffe6a8", Taper("-36,-100 -30,-92 -36,-84", 1, 3.5f, 1), .3f)
            .On("#ffe6a8", Taper("-24,-110 -18,-102 -24,-94", 1, 3.5f, 1), .3f)
            .On("#ffe6a8", Taper("-25,-90 -19,-82 -25,-74", 1, 3.5f, 1), .3f)
            .Blush(-8, -72, 8)
            .Mouth(42, -72, 11, 12)
            .Fill("#2f7fa8", Taper("-46,-104 -26,-104 -6,-102", 8, 7, 8), Skin.Gloss, 2.2f)
            .Fill(teal, "-12,-100 -8,-118 12,-125 38,-124 58,-114 62,-98 54,-84 40,-83 32,-90 22,-82 2,-82 -10,-88", Skin.Gloss, 2.8f)
            .Fill("#f4ffff>#bfeefa", "-6,-100 -3,-113 14,-119 38,-118 53,-110 56,-98 50,-89 41,-89 32,-96 20,-88 4,-87 -4,-92", Skin.Flat, 1.8f);
        f.Part("eyes", "body", 22, -102).Eye(9, -102, 20, 27, iris, look: .1f).Eye(43, -104, 15, 25, iris, look: .06f);
        // Only the gleam of the pane. It is a separate part because it must come after the eyes,
        // while the pane itself has to lie beneath them.
        f.Part("glass", "body", 20, -102)
            .Free(c =>
            {
                // White at 150 of 255, about 59%, lets the eyes show through the two streaks. The
                // paint lives only as long as this callback.
                using var p = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(150) };
                c.DrawPath(Taper("-2,-96 6,-116", 5, 5), p);
                c.DrawPath(Taper("6,-92 15,-115", 2.4f, 2.4f), p);
            })
            .Casts = false;
        f.Part("wingNear", "body", -26, -76)
            .Fill(veil, "-20,-82! -42,-80 -62,-62! -52,-58 -56,-42! -38,-46 -30,-36! -16,-56", new Skin(.6f), 2.8f)
            .Seam("-26,-74 -42,-67 -54,-60", 2.6f)
            .Seam("-24,-68 -36,-58 -46,-50", 2.6f);
        // The tube has six points and six equal widths, so it keeps one thickness through the
        // bend. The mouthpiece and the dark opening follow to cap its end, and the clip is laid
        // over the start, at the goggle strap.
        f.Part("snorkel", "body", -10, -94)
            .Fill("#fff08a>#f5a82e", Taper("-12,-100 -13,-66 -10,-38 2,-25 17,-28 22,-42", 11, 11, 11, 11, 11, 11), Skin.Gloss, 2.6f)
            .Fill("#ff9fa8>#e0405f", Taper("21,-38 24,-50", 14, 15), Skin.Gloss, 2.4f)
            .Fill("#7a2a50", Oval(24.6f, -54, 5.5f, 2.8f, 8), Skin.Flat, 1.4f)
            .Fill(teal, Box(-21, -98, 17, 12, 3.5f), Skin.Gloss, 2.2f);
        f.Splinter("body", -32, -114, 9.5f, "#d8ffff>#2fc4e8", -34);
        f.Point("Hit", "body", 4, -86).Point("Head", "body", 4, -132).Point("Shot", "body", 60, -74).Flyer();
        // all.y moves between -6 and -18 and does not reach 0, so the fish hovers. Tail and fins
        // swing by different amounts, and each track returns to its first value to close the
        // round.
        f.Also("Idle", """
            wingNear.turn -14 22 -14; wingFar.turn 10 -16 10; all.y -6 -18 -6; body.turn -2 3 -2; snorkel.turn -4 5 -4
            tail.turn -10 12 -10; tail.wide 1 .88 1
            """, 1.2f);
        // tail.wide has two beats for the one swing of tail.turn: it is narrow, .86, at both ends
        // and in the middle of the round, and wide in between, which reads as a fin turning edge
        // on.
        f.Also("Walk", """
            wingNear.turn -20 30 -20; wingFar.turn 14 -22 14; body.turn -5 5 -5; tail.turn 16 -16 16; tail.wide .86 1.04 .86 1.04 .86
            snorkel.turn 10 4 10
            """);
        // a deep breath through the snorkel, which is full of sky
        f.Also("Attack", """
            body.wide 0:1 .3:1.24 .45:.92 .6:1 1:1; body.tall 0:1 .3:1.2 .45:.94 .6:1 1:1; snorkel.turn 0:0 .3:-14 .45:30 1:0
            all.x 0:0 .28:-18 .45:74 .65:46 1:0; all.y 0:-10 .28:-34 .45:-40 .65:-30 1:-10; all.turn 0:0 .28:-10 .45:6 1:0
            tail.turn 0:0 .3:-24 .5:26 1:0; wingNear.turn 0:0 .3:50 .45:-30 1:0
            """);
        // belly up, as fish do
        return f.Thrown(92, "snorkel.turn 0 50 -30 60",
            "body.turn 0:0 .2:-34 .4:-176! .5:-164 .58:-172 1:-172; snorkel.turn 0:0 .4:30 1:44; tail.turn 0 30 -20 24 0");
    }
}
