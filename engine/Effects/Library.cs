namespace Engine.Effects;

/// <summary>All effects by name, read from `effects/` when the first one is asked for. Names repeat between the three kinds.</summary>
public static class Library
{
    static readonly Lazy<Shelf> shelf = new(() => new());

    public static IReadOnlyDictionary<string, Recipe> Effects => shelf.Value.Effects;
    public static IReadOnlyDictionary<string, Recipe> Shots => shelf.Value.Shots;
    /// <summary>On bodies and on the ground.</summary>
    public static IReadOnlyDictionary<string, Recipe> Marks => shelf.Value.Marks;
    public static IReadOnlyDictionary<string, Numbers> Numbers => shelf.Value.Numbers;
    /// <summary>What floats about in a place, by its name.</summary>
    public static IReadOnlyDictionary<string, Air> Airs => shelf.Value.Airs;
    /// <summary>A new thread of frost.</summary>
    public static Beam Beam() => new(shelf.Value.Book.Grain("braid"), shelf.Value.Book.Colours("Water"));

    /// <summary>Dust has the colours of the ground that it comes from: foam out of water, powder from ice, earth everywhere else.</summary>
    public static void Dust(Ink soil)
    {
        const float blue = 50;
        float wet = Math.Clamp((soil.B - soil.R) / blue, 0, 1);
        Ink Part(Ink earth, Ink to, float share) => Ink.Mix(earth, Ink.Mix(soil, to, share), wet);
        shelf.Value.Book.Colours("Dust").Dye(Part("#c07a50", "#3f6fd6", .35f), Part("#ffeec8", Ink.White, .75f), Part("#6a4258", "#3a4fa0", .6f));
    }

    /// <summary>They will be needed soon: a worker reads them, with their pictures.</summary>
    public static void Ahead()
    {
        Assets.Keep(Light);
        Assets.Keep(Painted);
        ThreadPool.UnsafeQueueUserWorkItem(static s => _ = s.Value, shelf, preferLocal: false);
    }

    /// <summary>Particles that take any colours are grey, and need half the room. The others are apart.</summary>
    internal static Texture Light { get; } = Assets.Texture("particles.webp");
    internal static Texture Painted { get; } = Assets.Texture("particles-painted.webp");

    sealed class Shelf
    {
        /// <summary>In battle units. Marks are as wide as whoever bears them.</summary>
        const float Widest = 4;

        public readonly Book Book = new(Grains());
        public Dictionary<string, Recipe> Effects = [], Shots = [], Marks = [];
        public Dictionary<string, Numbers> Numbers = [];
        public Dictionary<string, Air> Airs = [];

        public Shelf()
        {
            Read("elements", Book.Elements);
            Read("shapes", Book.Shapes);
            string all = "";
            foreach (string kind in (string[])["alike", "none", "light", "fire", "water", "nature", "dark"]) Read(kind, text => all += text + "\n");
            Effects = Book.Recipes(all, Widest);
            Read("shots", text => Shots = Book.Recipes(text, Widest));
            Read("marks", text => Marks = Book.Recipes(text));
            Read("numbers", text => Numbers = Book.Numbers(text));
            Read("air", text => Airs = Paragraph.Read(text).ToDictionary(p => p.Name, p => new Air(p, Book.Grain)));
        }

        /// <summary>A file that is missing or damaged costs its own effects, not the fight.</summary>
        static void Read(string name, Action<string> into)
        {
            try { into(Assets.Text($"effects/{name}.txt")); }
            catch (Exception e) { Faults.Report($"effects/{name}.txt can't be read: {e.Message}"); }
        }

        static Dictionary<string, Grain> Grains()
        {
            try { return Grain.Read(File.ReadAllText(Path.Combine(Assets.Art, "particles.txt"))); }
            catch (Exception e) { Faults.Report($"The particles can't be read: {e.Message}"); }
            return [];
        }
    }
}
