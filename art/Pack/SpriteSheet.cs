using System.Text.Json;
using System.Text.Json.Serialization;

namespace Art;

/// <summary>Pictures of the interface on one sheet, and a text that says where each lies and how it may stretch. README.md describes it.</summary>
static class SpriteSheet
{
    /// <summary>Clear pixels round each picture, so that none bleeds into its neighbour, not even in smaller copies of the sheet.</summary>
    const int Padding = 2;

    /// <summary>Borders and reach in units. `Whole`: it is scaled, never stretched.</summary>
    public sealed record Sprite(string Name, SKImage Image, float Left = 0, float Top = 0, float Right = 0, float Bottom = 0, float Reach = 0,
        bool Whole = true);

    static readonly JsonSerializerOptions Short = new() { DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingDefault };

    /// <summary>Writes NAME.webp and NAME.json; `scale` is pixels a unit.</summary>
    public static string[] Write(string file, float scale, IReadOnlyCollection<Sprite> sprites)
    {
        using var atlas = new Atlas(sprites.Select(s => s.Image), Padding);
        int Pixels(float units) => (int)MathF.Round(units * scale);
        var text = JsonSerializer.Serialize(new
        {
            scale,
            sprites = sprites.ToDictionary(s => s.Name, s => new
            {
                x = atlas[s.Image].X,
                y = atlas[s.Image].Y,
                width = s.Image.Width,
                height = s.Image.Height,
                left = Pixels(s.Left),
                top = Pixels(s.Top),
                right = Pixels(s.Right),
                bottom = Pixels(s.Bottom),
                reach = Pixels(s.Reach),
                whole = s.Whole,
            }),
        }, Short);
        string[] files = [Files.Write(file + ".webp", atlas.Picture, 94), Files.Write(file + ".json", text)];
        foreach (var s in sprites)
            s.Image.Dispose();
        return files;
    }
}
