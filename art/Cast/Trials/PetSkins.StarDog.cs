namespace Art.Cast.Trials;

public static partial class PetSkins
{
    /// <summary>A puppy who has been to the star and back, by his own account.</summary>
    public static Figure StarDog()
    {
        var f = Pet("StarDog", "#c8f0ff");
        const string fur = "#fff2d8>#f0bc84", patch = "#c88a64>#8a5654", suit = "#ffffff>#d0d8fa>#98a0dc", trim = "#ffb070>#f0603c";
        f.Part("tail", "body", -46, -44)
            .Sways(-92, -86, .5f)
            .Fill(suit, Taper("-36,-40 -72,-50 -86,-78", 18, 15, 12), Skin.Cloth, 2.8f)
            .Fill("#fff0a0>#ffb02e", Star(-90, -92, 17, 5, .55f, soft: true), Skin.Gloss, 2.6f);
        f.Part("legFar", null, 28, -26).Fill("#b0b8e8>#7078c0", "10,-40 46,-40 50,-14 62,-4 56,3 12,3", Skin.Cloth);
        f.Part("armFar", "body", 36, -74).Fill("#b0b8e8>#7078c0", Taper("34,-76 60,-62 66,-46", 24, 22, 22), Skin.Cloth, 2.8f);
        f.Part("legNear", null, -22, -26)
            .Fill(suit, "-44,-40 0,-40 2,-16 18,-4 12,5 -42,5", Skin.Cloth)
            .On("#f0603c", Taper("-46,-14 -20,-12 6,-14", 6));
        f.Part("body", null, 0, -26)
            .Fill(suit, "-48,-36 -46,-76 -20,-96 26,-96 50,-74 50,-36 0,-20", Skin.Cloth)
            .Fill(trim, Chip("-8,-68 32,-68 30,-44 -6,-44", 4), Skin.Gloss, 2.4f)
            .On("#fff0a0", Oval(4, -56, 5, 5))
            .On("#8ff0ff", Oval(20, -56, 5, 5));
        f.Part("earNear", "head", -44, -176).Fill(patch, "-32,-186 -60,-192 -78,-160 -74,-122 -54,-116 -40,-144", Skin.Soft);
        f.Part("earFar", "head", 66, -176).Fill(patch, "56,-186 82,-186 94,-158 88,-126 72,-124 62,-148", Skin.Soft);
        f.Part("head", "body", 8, -96)
            .Fill(fur, "-52,-140 -44,-184 0,-204 48,-198 78,-164 74,-122 40,-100 -6,-98 -40,-112", Skin.Soft)
            .On("#c88a64", Oval(-4, -152, 27, 34), 2, 0, .8f)
            .Fill("#fffaf0>#ffe2c4", "10,-128 26,-138 46,-134 62,-138 74,-122 58,-106 28,-104", Skin.Soft, 2.4f)
            .Fill("#7a4a5a>#4a2c44", Oval(44, -134, 9, 7), Skin.Gloss, 2)
            .Mouth(42, -118, 20, 7)
            .Blush(-22, -124, 11);
        f.Part("eyes", "head", 20, -156).Eye(-2, -152, 26, 33, "#3a8fe8", look: .1f).Eye(54, -154, 19, 31, "#3a8fe8", look: .06f);
        var dome = f.Part("dome", "head", 10, -96)
            .Free(c =>
            {
                using var glass = new SkiaSharp.SKPaint { IsAntialias = true, Color = SkiaSharp.SKColor.Parse("#a8e8ff").WithAlpha(22) };
                c.DrawPath(Oval(12, -152, 96, 84), glass);
                glass.Style = SkiaSharp.SKPaintStyle.Stroke;
                glass.StrokeWidth = 5;
                glass.Color = SkiaSharp.SKColor.Parse("#5a8ad8").WithAlpha(210);
                c.DrawPath(Oval(12, -152, 96, 84), glass);
                glass.Style = SkiaSharp.SKPaintStyle.Fill;
                glass.Color = SkiaSharp.SKColors.White.WithAlpha(190);
                c.DrawPath(Taper("-66,-150 -54,-194 -20,-218", 4, 14, 4), glass);
                c.DrawPath(Oval(84, -110, 6, 9, 30), glass);
            })
            .Fill(trim, Taper("-52,-88 8,-78 66,-88", 17), Skin.Gloss, 2.8f);
        dome.Casts = false;
        f.Part("armNear", "body", -38, -76)
            .Fill(suit, Taper("-36,-78 -62,-62 -66,-42", 27, 25, 25), Skin.Cloth, 2.8f)
            .On("#f0603c", Taper("-80,-52 -52,-50", 6));
        return f.Done();
    }
}
