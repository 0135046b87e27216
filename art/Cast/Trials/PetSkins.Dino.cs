/*
 * Builds the dinosaur pet in rain boots, facing right, from back to front: tail, legs, far arm,
 * body, crest, head, eyes and near arm. Parts made later cover earlier ones, and the far limbs are
 * darker to set them back. Pet opens the figure and Done closes it.
 */
namespace Art.Cast.Trials;

public static partial class PetSkins
{
    /// <summary>A small dinosaur. It has rained once, and he is ready for the next time.</summary>
    public static Figure Dino()
    {
        var f = Pet("Dino");
        const string green = "#c8f58a>#5fc08a>#2f8a88", belly = "#fff6d0>#ffdc9a", boot = "#fff29a>#ffb62e>#e0802e", spike = "#ffb09a>#f0606a";
        // The spikes are filled before the tail itself, so the green covers their roots.
        f.Part("tail", "body", -40, -56)
            .Sways(-126, -70, .35f)
            .Fill(spike, "-86,-74! -92,-96! -106,-72!", Skin.Soft, 2.4f)
            .Fill(spike, "-60,-82! -64,-106! -80,-82!", Skin.Soft, 2.4f)
            .Fill(green, Taper("-24,-60 -76,-50 -134,-78", 68, 44, 8), Skin.Soft);
        // Both legs come before the body, which hides their tops: they reach up to -60 and the
        // body comes down to -36. About shifts one drawing to each x, so the boot's toe, at 50,
        // lands at 80 for the far leg and at 28 for the near one.
        foreach (var (n, x, far) in new[] { ("legFar", 30f, true), ("legNear", -22f, false) })
            f.Part(n, null, x, -40)
                .Fill(far ? "#3f9a88>#2a6a78" : green, Taper(About(x, 0, 1, 0, -60, 0, -34), 36, 34), Skin.Soft)
                .Fill(far ? "#e8a040>#b06038" : boot, About(x, 0, 1, -24, -48, 20, -48, 22, -24, 44, -20, 50, -6, 44, 3, 10, 4, -24, 3), Skin.Gloss)
                .On("#ffffff", Taper(About(x, 0, 1, -14, -40, -14, -18), 5), 2, 0, .8f);
        f.Part("armFar", "body", 44, -92).Fill("#3f9a88>#2a6a78", Taper("40,-92 62,-82 68,-70", 20, 17, 14), Skin.Soft, 2.8f);
        f.Part("body", null, 0, -40)
            .Fill(green, "-52,-56 -52,-98 -24,-122 26,-122 54,-96 54,-56 20,-36 -22,-36", Skin.Soft)
            .On(belly, "14,-124 50,-112 62,-80 50,-40 4,-32 -12,-62 -6,-100", 2)
            .Seam("0,-82 26,-78 52,-84", 3, .25f)
            .Seam("-4,-62 24,-56 50,-62", 3, .25f);
        // Made empty and before the head, so that the plates added below are tucked in behind the
        // skull.
        f.Part("crest", "head", -20, -190);
        // Each entry is a place on the back of the head and an angle in degrees; .0174 turns it
        // into radians. For -34, -196 and -30 the leaf runs from -18,-190 to about -51,-219, up
        // and back. At -90 it points almost straight back.
        foreach (var (x, y, a) in new[] { (-34f, -196f, -30f), (-56f, -164f, -60f), (-60f, -128f, -90f) })
            f["crest"]
                .Fill(spike, Leaf(x + 16, y + 6, x - 14 * MathF.Sin(-a * .0174f) - 10, y - 22 * MathF.Cos(a * .0174f) - 4, 30), Skin.Soft, 2.6f);
        f.Part("head", "body", 8, -112)
            .Fill(green, "-56,-150 -46,-194 -6,-216 40,-210 66,-186 94,-168 104,-142 88,-118 40,-106 -8,-108 -44,-122", Skin.Soft)
            .On(belly, "30,-128 70,-142 112,-150 104,-110 50,-100", 4, .8f)
            .Fill("#2c6a62", Oval(92, -156, 3.4f, 4.4f), Skin.Flat, 0)
            .Fill("#ffffff>#ffeedd", Chip("58,-126 68,-127 63,-114", 1), Skin.Gloss, 1.8f)
            .Mouth(62, -128, 48, 0, false, .2f)
            .Blush(10, -132, 12);
        f.Part("eyes", "head", 26, -168).Eye(6, -166, 30, 38, "#ff8a3a", look: .1f).Eye(62, -170, 21, 34, "#ff8a3a", look: .06f);
        f.Part("armNear", "body", -36, -92).Fill(green, Taper("-32,-94 -58,-82 -62,-66", 25, 21, 17), Skin.Soft, 2.8f);
        return f.Done();
    }
}
