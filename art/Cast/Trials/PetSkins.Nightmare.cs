/*
 * Builds the foal pet, facing right, with a lantern on a strap at its neck. Parts are stacked from
 * back to front, so the order of the calls matters. Tail, mane and lantern are given Sways, each
 * with its own point and strength. Pet begins the figure and Done ends it.
 */
namespace Art.Cast.Trials;

public static partial class PetSkins
{
    /// <summary>A foal of night, who sleeps with the light on.</summary>
    public static Figure Nightmare()
    {
        var f = Pet("Nightmare", "#ffd890");
        const string coat = "#8a80e0>#5a4ab0>#3a2f80", far = "#5a4aa8>#352a70", mane = "#ffc0f0>#b070e8>#6a4ac0", hoof = "#fff0a0>#f0a032";
        f.Part("tailA", "body", -66, -88)
            .Sways(-140, -60, .8f)
            .Fill(mane, "-56,-96! -100,-112 -136,-92 -158,-48! -130,-60 -128,-34! -98,-56 -70,-70", Skin.Soft)
            .On("#ffffff", Star(-112, -80, 7, 4, .3f));
        // The far legs take the dark coat and come first; the near ones take the body's own coat.
        foreach (var (n, x, p) in new[] { ("hindFar", -34f, far), ("foreFar", 48f, far), ("hindNear", -52f, coat), ("foreNear", 28f, coat) })
        {
            // Adds the body once, after both far legs and before the near ones, so that it
            // separates the two pairs.
            if (n == "hindNear")
                f.Part("body", null, 0, -70)
                    .Fill(coat, "-74,-78 -62,-110 -10,-116 40,-112 62,-86 52,-56 0,-48 -56,-52", Skin.Soft)
                    .On("#ffffff", Star(-40, -92, 8, 4, .3f))
                    .On("#ffffff", Star(-18, -76, 5, 4, .3f))
                    .On("#ffffff", Star(-52, -72, 5, 4, .3f));
            f.Part(n, null, x, -60)
                .Fill(p, Taper(About(x, 0, 1, 0, -66, 2, -36, 0, -12), 30, 22, 22), Skin.Soft)
                .Fill(hoof, About(x, 0, 1, -13, -16, 12, -16, 16, 3, -16, 3), Skin.Gloss, 2.6f);
        }
        // Mane and far ear are made before the head, their parent, and so hang behind it. The near
        // ear follows after the head and lies in front.
        f.Part("mane", "head", 30, -140)
            .Sways(-40, -130, .6f)
            .Fill(mane, "60,-206! 20,-222 -16,-200 -34,-164 -62,-140! -30,-138 -44,-106! -10,-112 -14,-84! 20,-98 50,-130", Skin.Soft)
            .On("#ffffff", Star(-8, -166, 7, 4, .3f))
            .Seam("30,-200 2,-176 -16,-140", 3, .35f);
        f.Part("earFar", "head", 78, -198).Fill(far, "68,-194 78,-226! 92,-196", Skin.Soft, 2.6f);
        // The muzzle patch is laid on before nostril and mouth, which would be covered by it
        // otherwise.
        f.Part("head", "body", 34, -104)
            .Fill(coat, "22,-96 18,-146 34,-188 70,-204 100,-186 118,-154 136,-134 132,-112 106,-104 78,-116 62,-98 48,-82", Skin.Soft)
            .On("#c8b8ff", Oval(124, -122, 22, 17), 4, 0, .7f)
            .Fill("#2f2060", Oval(124, -128, 3, 4), Skin.Flat, 0)
            .Mouth(114, -112, 16, 0)
            .Blush(72, -132, 10, "#ff8ad0")
            .Fill("#fff6b0>#ffb83a", Star(88, -186, 12, 5, .55f, soft: true), Skin.Gloss, 2.2f);
        f.Part("earNear", "head", 46, -196).Fill(coat, "34,-190 42,-230! 62,-196", Skin.Soft, 2.6f);
        f.Part("eyes", "head", 78, -158).Eye(66, -156, 27, 35, "#ffb02e", look: .1f, lash: -1).Eye(106, -158, 16, 30, "#ffb02e", look: .06f, lash: 1);
        // Hangs on the head and swings with it. The sway point 44,-34 is at the foot of the lamp,
        // whose glass reaches from -75 to -33.
        var lamp = f.Part("lantern", "head", 40, -92);
        lamp.Sways(44, -34, .6f);
        // Strap, glow, glass, then cap: the cap goes on last and covers the upper rim of the
        // glass.
        lamp.Fill("#f0a0d0>#a850a0", Taper("20,-100 42,-86 66,-92", 9), Skin.Cloth, 2.4f)
            .Halo("#ffd060", 44, -56, 64, .8f)
            .Fill("#fffbe0>#ffc23d", Oval(44, -54, 19, 21), Skin.Gloss, 2.4f)
            .Fill(hoof, Taper("30,-72 44,-76 58,-72", 8), Skin.Steel, 2.2f);
        return f.Done();
    }
}
