namespace Engine.Sound;

/// <summary>Effects as they are written, by name; one is read when it is first needed. Cooking is for one thread, the rest for any.</summary>
public sealed class SoundBook
{
    readonly Dictionary<string, Lazy<Recipe>> recipes = [];
    readonly Dictionary<string, float[][]> drums = [];
    readonly Room hall = new(1.1f, .15f);

    public SoundBook(params IEnumerable<string> texts)
    {
        foreach (var lines in texts.SelectMany(Recipe.Split))
            recipes[Traits.Words(lines[0])[0]] = new(() => new Recipe(lines, Find));
    }

    public IEnumerable<string> Names => recipes.Keys;

    /// <summary>How long it may be heard; its silent end is cut off later.</summary>
    public double Seconds(string name) => Find(name).Seconds;

    /// <summary>Its takes, mono: an effect gets its place when it is played.</summary>
    public float[][] Cook(string name) => Find(name).Cook(hall, false);

    /// <summary>Its takes in stereo, for the percussion of songs.</summary>
    public float[][] Drum(string name) => drums.TryGetValue(name, out var takes) ? takes : drums[name] = Find(name).Cook(hall, true);

    Recipe Find(string name) => recipes.TryGetValue(name, out var recipe) ? recipe.Value : throw new FormatException($"no sound is called '{name}'");
}
