/*
 * Finds pictures by name in one dictionary that is filled on demand. Sprite and HasSprite both
 * call LoadSprites while it is empty; that runs Load on each list, and Read turns each entry into
 * a Sprite on the list's sheet. A name that no list holds gets the shared blank plate. Missing or
 * damaged lists are reported, and the rest still load.
 */
using System.Text.Json;

namespace Engine;

/// <summary>Pictures by name.</summary>
public static partial class Assets
{
    static readonly Dictionary<string, Sprite> sprites = [];
    /// <summary>
    /// Static fields are set in the order they are written, so this has to stay below `sprites`. It
    /// lets a span be looked up without making a string.
    /// </summary>
    static readonly Dictionary<string, Sprite>.AlternateLookup<ReadOnlySpan<char>> byName = sprites.GetAlternateLookup<ReadOnlySpan<char>>();

    /// <summary>The same name always gives the same object. What is missing is told once, and shown as a soft plate.</summary>
    public static Sprite Sprite(ReadOnlySpan<char> name)
    {
        if (sprites.Count == 0) LoadSprites();
        if (byName.TryGetValue(name, out var sprite)) return sprite;
        Faults.Report($"There is no picture '{name}'.");
        // Storing the plate is what keeps the report to one for each name: the next call finds it
        // above.
        return sprites[name.ToString()] = Blank(name.ToString());
    }

    /// <summary>Whether art has drawn it.</summary>
    public static bool HasSprite(string name)
    {
        if (sprites.Count == 0) LoadSprites();
        // Being found is not enough, as Sprite stores plates for missing names too; those share
        // the texture `blank`.
        return sprites.TryGetValue(name, out var sprite) && sprite.Texture != blank;
    }

    static readonly Texture blank = new("(blank)", 24, 24) { Pixels = Plate(24) };
    static Sprite Blank(string name) => new(name, blank, 0, 0, 24, 24) { Left = 10, Top = 10, Right = 10, Bottom = 10 };

    /// <summary>A round plate of pale violet.</summary>
    static byte[] Plate(int side)
    {
        var pixels = new byte[side * side * 4];
        for (int i = 0; i < side * side; i++)
        {
            // Distance beyond a core reaching 3 pixels from the middle. With side 24, the middle
            // of an edge gets 8.5 and is half seen; a corner gets about 12 and vanishes.
            float x = MathF.Max(0, MathF.Abs(i % side - (side - 1) / 2f) - 3), y = MathF.Max(0, MathF.Abs(i / side - (side - 1) / 2f) - 3);
            float seen = Math.Clamp(side / 2f - 3 - MathF.Sqrt(x * x + y * y), 0, 1) * .55f;
            (pixels[i * 4], pixels[i * 4 + 1]) = ((byte)(170 * seen), (byte)(150 * seen));
            (pixels[i * 4 + 2], pixels[i * 4 + 3]) = ((byte)(225 * seen), (byte)(255 * seen));
        }
        return pixels;
    }

    /// <summary>Every sheet beside which lies a text that says what is where.</summary>
    static void LoadSprites()
    {
        // With one entry in place the count is no longer 0, so loading is not repeated even if all
        // lists are missing.
        sprites[""] = Blank("");
        Load("ui.json");
        Load("menus.json");
        string icons = Path.Combine(Art, "Icon");
        if (Directory.Exists(icons))
            foreach (string file in Directory.EnumerateFiles(icons, "*.json").Order()) Load("Icon/" + Path.GetFileName(file));
    }

    static void Load(string file)
    {
        string path = Path.Combine(Art, file);
        if (!File.Exists(path)) { Faults.Report($"The pictures of '{file}' are missing."); return; }
        try
        {
            using var text = JsonDocument.Parse(File.ReadAllBytes(path));
            var root = text.RootElement;
            var sheet = Texture(Path.ChangeExtension(file, ".webp"));
            float scale = root.GetProperty("scale").GetSingle();
            // A name that comes again replaces the earlier one, so the order of loading decides.
            // Entries read before an error stay.
            foreach (var one in root.GetProperty("sprites").EnumerateObject()) sprites[one.Name] = Read(one, sheet, scale);
        }
        catch (Exception e) { Faults.Report($"The list of pictures '{file}' is damaged: {e.Message}"); }
    }

    static Sprite Read(JsonProperty one, Texture sheet, float scale)
    {
        // A number left out counts as 0; a value that is no number throws, which ends this list in
        // Load.
        float Get(string name) => one.Value.TryGetProperty(name, out var value) ? value.GetSingle() : 0;
        return new(one.Name, sheet, Get("x"), Get("y"), Get("width"), Get("height"))
        {
            Scale = scale, Left = Get("left"), Top = Get("top"), Right = Get("right"), Bottom = Get("bottom"), Reach = Get("reach"),
            Whole = one.Value.TryGetProperty("whole", out var whole) && whole.GetBoolean(),
        };
    }
}
