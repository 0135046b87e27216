using System.Globalization;
using System.Numerics;

namespace Engine.Effects;

/// <summary>
/// A place on the sheet (left, top, right, bottom from 0 to 1), its width and height when the size is 1, and its middle as seen from
/// the point it hangs on.
/// </summary>
readonly record struct Cell(Vector4 On, Vector2 Size, Vector2 Middle);

/// <summary>The picture of a particle: one cell or several, to choose from or to play as a film.</summary>
sealed record Grain(string Name, Cell[] Cells)
{
    /// <summary>Takes the place of a picture that is missing.</summary>
    public static readonly Grain None = new("", [default]);

    /// <summary>The cells are moments of one movement, played fast at first.</summary>
    public bool Film { get; init; }
    /// <summary>It has colours of its own.</summary>
    public bool Painted { get; init; }
    public Texture Sheet => Painted ? Library.Painted : Library.Light;
    /// <summary>Only the upper right quarter is stored; the rest is the same, turned.</summary>
    public bool Quarter { get; init; }

    /// <summary>Of the widest cell, when the size is 1.</summary>
    public float Width => Cells.Max(c => c.Size.X) * (Quarter ? 2 : 1);

    /// <summary>A line for each: its name, "film", "painted" or "quarter", and eight numbers for every cell.</summary>
    public static Dictionary<string, Grain> Read(string text) => text.Split('\n', StringSplitOptions.RemoveEmptyEntries).Select(Line).ToDictionary(g => g.Name);

    static Grain Line(string line)
    {
        var words = line.Split(' ');
        var numbers = words.Skip(1).Where(w => !char.IsLetter(w[0])).Select(w => float.Parse(w, CultureInfo.InvariantCulture));
        return new(words[0], [.. numbers.Chunk(8).Select(c => new Cell(new(c[0], c[1], c[2], c[3]), new(c[4], c[5]), new(c[6], c[7])))])
        {
            Film = words.Contains("film"), Painted = words.Contains("painted"), Quarter = words.Contains("quarter"),
        };
    }
}
