using System.Text.Json;
using Art.Icons;

namespace Art;

public static partial class Check
{
    /// <summary>Every icon that the game asks for lies on its family's sheet, shows something, and is unlike all others.</summary>
    static IEnumerable<string> Sprites(string folder)
    {
        foreach (var family in Wanted.All.GroupBy(Icon.FamilyOf))
        {
            string file = Path.Combine(folder, "Icon", family.Key);
            if (!File.Exists(file + ".json") || !File.Exists(file + ".webp"))
            {
                yield return $"Icon/{family.Key}: isn't packed";
                continue;
            }
            using var text = JsonDocument.Parse(File.ReadAllText(file + ".json"));
            using var sheet = SKBitmap.Decode(file + ".webp");
            var sprites = text.RootElement.GetProperty("sprites");
            var seen = new Dictionary<SKRectI, string>();
            foreach (var name in family)
            {
                if (!sprites.TryGetProperty(name, out var s))
                {
                    yield return $"{name}: nobody draws it";
                    continue;
                }
                int Number(string what) => s.GetProperty(what).GetInt32();
                var at = SKRectI.Create(Number("x"), Number("y"), Number("width"), Number("height"));
                // equal pictures lie on the sheet but once
                if (!seen.TryAdd(at, name)) yield return $"{name}: is the same picture as {seen[at]}";
                else if (Covered(sheet, at) < .02f) yield return $"{name}: there is nothing to see";
            }
        }
    }

    /// <summary>The share of an area that is clearly painted.</summary>
    static float Covered(SKBitmap sheet, SKRectI area)
    {
        int painted = 0;
        for (int y = area.Top; y < area.Bottom; y += 2)
            for (int x = area.Left; x < area.Right; x += 2)
                if (sheet.GetPixel(x, y).Alpha > 60) painted++;
        return painted * 4f / (area.Width * area.Height);
    }
}
