using System.Text.Json;

namespace Art.Places;

/// <summary>What the game loads of a place: one picture a layer, and one text that says where everything goes.</summary>
public static class Export
{
    /// <summary>Single pictures: title, menu, and the sky above the hill of the moon.</summary>
    public static readonly IReadOnlyDictionary<string, Func<SKImage>> Pictures = new Dictionary<string, Func<SKImage>>
    {
        ["Title"] = Home.Draw,
        ["Menu-back"] = Menu.Back,
        ["Menu-pattern"] = Menu.Pattern,
        ["ContentsGrade-above"] = MoonHill.Above,
    };

    /// <summary>Writes a place; `file` is its name with the folder. Returns what it wrote.</summary>
    public static string[] Write(Place place, string file)
    {
        var sheets = place.Draw();
        string soil = Average(sheets[3].Image);
        const float fine = 1.3f;
        var small = place.Small().Cuts(fine);
        using var atlas = new Atlas(small.Select(k => k.Image!));
        string[] written = [file + ".json", .. sheets.Select(s => Write(s.Image, $"{file}-{s.Name}")), Write(atlas.Picture, file + "-things")];
        Files.Write(written[0], JsonSerializer.Serialize(new
        {
            idea = place.Idea,
            edge = place.Edge,
            sky = place.Sky,
            haze = place.Haze,
            light = place.Light,
            shade = place.Shade,
            soil,
            air = place.Air,
            sheets = sheets[..3]
                .Select(s => new
                {
                    name = s.Name,
                    unit = s.Unit,
                    drift = s.Drift,
                }),
            ground = new { unit = sheets[3].Unit, middle = place.GroundFoot },
            things = new
            {
                unit = 70 * fine,
                cuts = small.Select(k =>
                    new[] { atlas[k.Image!].X, atlas[k.Image!].Y, k.Image!.Width, k.Image.Height, MathF.Round(-k.X * fine),
                        MathF.Round(-k.Y * fine), k.Part.Give }
                ),
            },
            every = Strewn.Every,
            strewn = place.Strewn().Order.Select(s => new[] { s.Thing, MathF.Round(s.X, 1), MathF.Round(s.Z, 1), MathF.Round(s.Size, 2) }),
        }));
        return written;
    }

    /// <summary>The colour that a picture has from very far away.</summary>
    static string Average(SKImage image)
    {
        using var pixels = SKBitmap.FromImage(image);
        using var small = pixels.Resize(new SKSizeI(1, 1), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Nearest));
        var c = small.GetPixel(0, 0);
        return $"#{c.Red:x2}{c.Green:x2}{c.Blue:x2}";
    }

    public static string Write(SKImage image, string file)
    {
        using (image)
            return Files.Write(file + ".webp", image, 90);
    }
}
