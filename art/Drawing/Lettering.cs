using System.Collections.Concurrent;
using Engine;

namespace Art;

/// <summary>Letters. Fonts are packages of the project (package.json); without them another face stands in.</summary>
public static class Lettering
{
    const string Loud = "baloo-2/800ExtraBold/Baloo2_800ExtraBold.ttf";
    static readonly ConcurrentDictionary<string, SKTypeface> faces = [];

    static string Place(string font) => Path.Combine(Files.Root, "node_modules/@expo-google-fonts", font);

    /// <summary>Bytes of the font that is there now, 0 for none: with another one, whatever holds letters is drawn again.</summary>
    public static long Bytes => new FileInfo(Place(Loud)) is { Exists: true } font ? font.Length : 0;

    public static SKTypeface Face(string font, Script script = Script.Latin) =>
        faces.GetOrAdd(font, f => File.Exists(Place(f)) ? SKTypeface.FromFile(Place(f)) : SystemFonts.Find(script, StandIn) ?? SKTypeface.Default);

    static SKTypeface? StandIn((string File, string Country, string Signs) found)
    {
        if (SKTypeface.FromFile(found.File) is not { } face)
            return null;
        using var font = new SKFont(face);
        return font.ContainsGlyphs(found.Signs) ? face : null;
    }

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
