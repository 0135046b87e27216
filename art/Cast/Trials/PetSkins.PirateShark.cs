/*
 * Builds the shark pet in a paper hat, facing right, from back to front. It has no head part: the
 * face is drawn on the body, and eyes, hat and anchor hang on the body as well, so they all move
 * as one. Pet starts the figure and Done finishes it.
 */
namespace Art.Cast.Trials;

public static partial class PetSkins
{
    /// <summary>Captain of the bath tub.</summary>
    public static Figure PirateShark()
    {
        var f = Pet("PirateShark", "#e0faff");
        const string blue = "#a8d0f8>#5a88c8>#3a5aa8", white = "#ffffff>#fff6ec>#d8cce8", paper = "#fffdf6>#f0e4e0", gold = "#fff0a0>#f0a032";
        f.Part("tail", "body", -52, -40)
            .Sways(-120, -76, .4f)
            .Fill(blue, "-40,-58 -76,-56 -104,-84 -132,-108! -128,-70 -140,-36! -104,-42 -60,-26", Skin.Soft);
        // One foot drawn twice, shifted by x: the toe at 38 lands at 66 for the far leg and at 18
        // for the near one. The body comes later and covers the tops.
        foreach (var (n, x, p) in new[] { ("legFar", 28f, "#4a6ab0>#344c90"), ("legNear", -20f, blue) })
            f.Part(n, null, x, -24).Fill(p, About(x, 0, 1, -20, -30, 14, -30, 22, -12, 38, -6, 32, 3, -20, 3), Skin.Soft);
        f.Part("armFar", "body", 62, -86).Fill("#4a6ab0>#344c90", Leaf(52, -84, 100, -58, 32, -4), Skin.Soft, 2.8f);
        // Made before the body, which hides the root of the fin.
        f.Part("crest", "body", -50, -120).Sways(-104, -150, .2f).Fill(blue, "-40,-146! -78,-158 -114,-164! -98,-126 -64,-92!", Skin.Soft);
        f.Part("body", null, 0, -24)
            .Fill(blue, "-66,-60 -70,-110 -48,-152 0,-170 54,-158 94,-132 104,-112! 76,-100 78,-60 40,-22 -30,-22", Skin.Soft)
            .On(white, "110,-112! 60,-112 16,-96 6,-60 20,-20 60,-16 92,-60 92,-100", 2)
            .Seam("-44,-86 -36,-98 -42,-110", 3, .5f)
            .Seam("-30,-82 -22,-94 -28,-106", 3, .5f)
            .Blush(6, -96, 11)
            .Mouth(54, -84, 38, 14, true);
        f.Part("eyes", "body", 34, -122).Eye(14, -122, 28, 35, "#ff9a3a", look: .1f).Eye(62, -126, 19, 32, "#ff9a3a", look: .06f);
        // Shaft, hooks, crossbar and ring are joined with Plus before the fill, so the anchor is
        // one shape without lines where the pieces cross.
        f.Part("anchor", "body", 44, -52)
            .Fill(gold, Taper("44,-64 44,-34", 5)
                .Plus(Taper("26,-46 34,-34 44,-30 54,-34 62,-46", 3, 6, 6, 6, 3))
                .Plus(Taper("36,-56 52,-56", 4))
                .Plus(Oval(44, -67, 5, 5)), Skin.Steel, 2);
        // The pointed crown comes first and the brim after it, so the brim covers the crown's
        // lower edge.
        f.Part("hat", "body", 6, -156)
            .Fill(paper, "-64,-146! 4,-226! 76,-156! 6,-162", Skin.Cloth)
            .Seam("-20,-186 4,-188 26,-188", 2.6f, .4f)
            .Seam("-30,-176 4,-178 38,-178", 2.6f, .4f)
            .Fill(paper, "-86,-150! -40,-172 6,-178 54,-176 98,-160! 70,-142 8,-150 -46,-136", Skin.Cloth)
            .Seam("-50,-156 0,-164 58,-162", 2.6f, .4f)
            .Fill("#ff8a8a>#e0405a", Star(6, -200, 13, 5, .55f), Skin.Flat, 1.8f);
        f.Part("armNear", "body", -50, -84).Fill(blue, Leaf(-42, -92, -98, -44, 40, 6), Skin.Soft, 2.8f);
        return f.Done();
    }
}
