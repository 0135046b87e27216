namespace Engine.Sound;

/// <summary>What follows a name in songs and recipes: pairs of a trait and its value, "loud .8 pan -.2".</summary>
public sealed class Traits
{
    readonly Dictionary<string, string> values = [];

    public Traits(IEnumerable<string> words, string allowed)
    {
        foreach (var pair in words.Chunk(2))
        {
            if (pair.Length < 2 || !allowed.Split(' ').Contains(pair[0]))
                throw new FormatException($"'{string.Join(' ', pair)}' is not a trait with a value; known are: {allowed}");
            values[pair[0]] = pair[1];
        }
    }

    public string? Text(string name) => values.GetValueOrDefault(name);
    public float Number(string name, float otherwise) => Text(name) is { } text ? Engine.Curve.Number(text) : otherwise;
    public Curve? Curve(string name, Func<string, float>? value = null) => Text(name) is { } text ? Engine.Curve.Read(text, value) : null;

    public static string[] Words(string line) => line.Split([' ', '\t'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>The lines of a text without empty ones and remarks: "# …" with a space on both sides or at the start of a line.</summary>
    public static IEnumerable<string> Lines(string text) =>
        text.Split('\n').Select(line => line.Split(" # ")[0].TrimEnd()).Where(line => line.Length > 0 && !line.StartsWith('#'));
}
