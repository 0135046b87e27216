/*
 * Builds the cupcake pet: a pleated paper cup as body, cream with sprinkles as hat and a crown on
 * top. The face sits on the cup, since there is no head part. Parts are laid from back to front,
 * and the crown is a child of the hat, so it goes where the cream goes.
 */
namespace Art.Cast.Trials;

public static partial class PetSkins
{
    /// <summary>A cupcake of noble birth.</summary>
    public static Figure SnackQueen()
    {
        var f = Pet("SnackQueen");
        const string cream = "#ffffff>#ffd0e0>#f090b8", paper = "#b8f0e8>#5fc8c0", cake = "#ffe0a8>#d89a60", gold = "#fff0a0>#f0a032";
        foreach (var (n, x) in new[] { ("legFar", 24f), ("legNear", -20f) })
            f.Part(n, null, x, -20).Fill("#e8607a>#a83060", About(x, 0, 1, -16, -26, 12, -26, 16, -12, 30, -8, 28, 3, -16, 3), Skin.Gloss, 2.6f);
        f.Part("armFar", "body", 56, -66).Fill(cake, Taper("52,-66 78,-74 88,-90", 15, 13, 14), Skin.Soft, 2.6f);
        f.Part("body", null, 0, -16).Fill(paper, "-66,-98! -56,-20 -30,-12 0,-10 34,-12 60,-20 70,-98! 0,-86", Skin.Cloth);
        // Pleats that fan out like the cup: x 48 gives 55.2 at the top, 48 in the middle and 43.2
        // at the foot. The invariant format is needed, as a decimal comma would mix with the comma
        // between x and y.
        foreach (var x in new[] { -46f, -24f, 0f, 24f, 48f })
            f["body"].Seam(FormattableString.Invariant($"{x * 1.15f},-92 {x},-50 {x * .9f},-14"), 4, .35f);
        f["body"].Blush(-26, -40, 10).Blush(52, -42, 7);
        f["body"].Mouth(16, -40, 24, 9);
        f.Part("eyes", "body", 14, -62).Eye(-8, -62, 26, 33, "#c84ad0", look: .1f, lash: -1).Eye(38, -63, 19, 31, "#c84ad0", look: .06f, lash: 1);
        // Three tiers, each narrower and laid over the one below. The scalloped edge hangs down
        // over the rim of the cup.
        f.Part("hat", "body", 2, -96)
            .Fill(cream, "-80,-96 -78,-122 -50,-134 0,-138 56,-134 84,-120 86,-96 64,-84! 44,-96 22,-82! 0,-96 -22,-82! -44,-96 -64,-84!", Skin.Soft)
            .Fill(cream, "-56,-128 -50,-152 -10,-162 40,-158 62,-140 58,-124 0,-116", Skin.Soft, 2.8f)
            .Fill(cream, "-32,-154 -22,-176 8,-186 34,-176 40,-156 4,-148", Skin.Soft, 2.8f);
        // Each sprinkle is a box of 14 by 6 set around x,y and turned about that same point, so
        // the angle doesn't shift it.
        foreach (var (x, y, c, a) in new[] { (-54f, -108f, "#ffc23d", 30f), (-20f, -112f, "#5fc8f0", -40f), (30f, -106f, "#ffc23d", 20f),
            (62f, -112f, "#8f6ae8", -30f), (-28f, -140f, "#8f6ae8", 40f), (28f, -140f, "#5fc8f0", 10f) })
            f["hat"].Fill(c, Box(x - 7, y - 3, 14, 6, 3).Turn(a, x, y), Skin.Gloss, 1.2f);
        f.Part("crown", "hat", 4, -182)
            .Fill(gold, "-18,-178! -24,-202! -8,-192 4,-212! 16,-192 32,-202! 26,-178! 4,-172", Skin.Steel, 2.4f)
            .Fill("#ff9a9a>#e0304f", Oval(4, -186, 6, 6), Skin.Gloss, 1.8f);
        f.Part("armNear", "body", -54, -66).Fill(cake, Taper("-52,-66 -78,-60 -88,-44", 17, 15, 16), Skin.Soft, 2.6f);
        return f.Done();
    }
}
