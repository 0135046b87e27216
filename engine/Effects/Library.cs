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

    /// <summary>They will be needed soon: a worker reads them, with their picture.</summary>
    public static void Ahead()
    {
        Assets.Soon.Enqueue(Sheet);
        ThreadPool.UnsafeQueueUserWorkItem(static s => _ = s.Value, shelf, preferLocal: false);
    }

    internal static Texture Sheet { get; } = Assets.Texture("particles.webp");

    sealed class Shelf
    {
        public readonly Book Book = new(Grains());
        public readonly Dictionary<string, Recipe> Effects, Shots, Marks;
        public readonly Dictionary<string, Numbers> Numbers;
        public readonly Dictionary<string, Air> Airs;

        public Shelf()
        {
            Book.Elements(Text("elements"));
            Book.Shapes(Text("shapes"));
            Effects = Book.Recipes(string.Join('\n', ((string[])["alike", "none", "light", "fire", "water", "nature", "dark"]).Select(Text)));
            (Shots, Marks, Numbers) = (Book.Recipes(Text("shots")), Book.Recipes(Text("marks")), Book.Numbers(Text("numbers")));
            Airs = Paragraph.Read(Text("air")).ToDictionary(p => p.Name, p => new Air(p, Book.Grain));
        }

        static string Text(string name) => Assets.Text($"effects/{name}.txt");

        static Dictionary<string, Grain> Grains()
        {
            string file = Path.Combine(Assets.Art, "particles.txt");
            return File.Exists(file) ? Grain.Read(File.ReadAllText(file)) : [];
        }
    }
}
