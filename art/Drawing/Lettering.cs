using System.Collections.Concurrent;
using SkiaSharp;

namespace Art;

/// <summary>Letters. Fonts are packages of the project (package.json); without them another face stands in.</summary>
public static class Lettering
{
    static readonly ConcurrentDictionary<string, SKTypeface> faces = [];

    /// <summary>No font that was asked for is missing.</summary>
    public static bool Complete { get; private set; } = true;

    public static SKTypeface Face(string file) => faces.GetOrAdd(file, f =>
        {
            var path = Path.Combine(Files.Root, "node_modules/@expo-google-fonts", f);
            if (File.Exists(path))
                return SKTypeface.FromFile(path);
            Complete = false;
            return SKTypeface.Default;
        });

    const string Loud = "baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf";

    /// <summary>Letters as a shape.</summary>
    public static SKPath Outline(string text, float size)
    {
        using var font = new SKFont(Face(Loud), size);
        return font.GetTextPath(text, new SKPoint(0, 0));
    }

    public static void Draw(SKCanvas c, string text, float x, float y, float size, SKTextAlign align = SKTextAlign.Left, string fill = "#4a2f7a",
        string? rim = null)
    {
        using var font = new SKFont(Face(Loud), size);
        using var p = new SKPaint { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };
        if (rim != null)
        {
            p.Style = SKPaintStyle.Stroke;
            p.StrokeWidth = size * .24f;
            p.Color = SKColor.Parse(rim);
            c.DrawText(text, x, y, align, font, p);
        }
        p.Style = SKPaintStyle.Fill;
        p.Color = SKColor.Parse(fill);
        c.DrawText(text, x, y, align, font, p);
    }
}
