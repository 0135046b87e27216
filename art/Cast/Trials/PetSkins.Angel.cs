/*
 * Builds the sheep pet, facing right, from parts laid down from back to front. Later parts cover
 * earlier ones, so the order of the calls decides what hides what. Pet starts the figure and Done
 * finishes it; no timeline is written here, just the named parts.
 */
namespace Art.Cast.Trials;

public static partial class PetSkins
{
    /// <summary>A sheep with wings. Who else would a cloud send?</summary>
    public static Figure Angel()
    {
        var f = Pet("Angel");
        const string wool = "#ffffff>#fff6f2>#dcc8ec", face = "#ffe2d0>#e8b0b0", wing = "#ffffff>#e8f0ff>#b8c0f0", hoof = "#b890c0>#7a5890";
        // Plus joins the two feathers into one shape, so they are filled as one.
        f.Part("wingFar", "body", 20, -110).Fill("#d8dcf8>#a0a0dc", Leaf(14, -104, 92, -168, 40, 8).Plus(Leaf(14, -100, 96, -132, 34, 6)), Skin.Soft);
        foreach (var (n, x) in new[] { ("hindFar", -30f), ("foreFar", 44f), ("hindNear", -46f), ("foreNear", 26f) })
        {
            // The body is slipped in between the far and the near legs, so it covers the tops of
            // the far pair and lies behind the near pair. This hangs on the order of the list and
            // on the name "hindNear".
            if (n == "hindNear")
                f.Part("body", null, 0, -60)
                    .Tint("#9a6ad8")
                    .Fill(wool, Puff(-6, -82, 84, 58, 11, 5), Skin.Soft)
                    .Seam("-50,-94 -38,-84 -44,-72", 3.4f, .25f)
                    .Seam("-10,-70 4,-62 0,-50", 3.4f, .25f)
                    .Seam("-70,-70 -60,-60 -64,-50", 3.4f, .25f);
            // The legs have no parent, so they stay on the ground when the body moves. A name that
            // ends in Far gets the darker colour.
            f.Part(n, null, x, -44)
                .Fill(n.EndsWith("Far") ? "#c89aa8>#8a6090" : face, Taper(About(x, 0, 1, 0, -46, 0, -10), 22, 20), Skin.Soft)
                .Fill(hoof, About(x, 0, 1, -12, -14, 11, -14, 14, 3, -14, 3), Skin.Gloss, 2.4f);
        }
        f.Part("earNear", "head", 24, -146).Fill(face, "34,-148 6,-158 -18,-142! 2,-130 30,-132", Skin.Soft, 2.6f);
        // The wool comes last, so the tuft lies over the top of the face.
        f.Part("head", "body", 52, -108)
            .Fill(face, "22,-130 28,-166 62,-180 96,-166 106,-132 92,-102 62,-92 34,-102", Skin.Soft)
            .Blush(36, -122, 10)
            .Blush(96, -124, 7)
            .Fill("#c8788a>#8a4a70", Oval(74, -122, 7, 5), Skin.Gloss, 1.8f)
            .Mouth(74, -112, 16, 0)
            .Fill(wool, Puff(58, -176, 38, 23, 8, 3), Skin.Soft);
        f.Part("eyes", "head", 66, -142).Eye(50, -142, 24, 31, "#5a9aff", look: .08f, lash: -1).Eye(88, -143, 17, 29, "#5a9aff", look: .04f, lash: 1);
        // A ring made by cutting a smaller oval out of a larger one, both tilted by -6. It is 11
        // wide at the sides and 6 at the top and bottom.
        f.Part("crown", "head", 58, -206)
            .Halo("#ffe48a", 58, -210, 50, .6f)
            .Fill("#fffbd0>#ffc23d", Oval(58, -210, 34, 11, -6).Minus(Oval(58, -210, 23, 5, -6)), Skin.Gloss, 2.2f);
        f["crown"].Casts = false;
        f.Part("wingNear", "body", -16, -104)
            .Fill(wing, Leaf(-10, -92, -96, -120, 36, -8), Skin.Soft, 2.8f)
            .Fill(wing, Leaf(-10, -98, -100, -156, 38, -8), Skin.Soft, 2.8f)
            .Fill(wing, Leaf(-8, -104, -78, -194, 42, -9), Skin.Soft, 2.8f);
        return f.Done();
    }
}
