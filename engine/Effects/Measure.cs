using System.Globalization;

namespace Engine.Effects;

/// <summary>Somewhere between two values.</summary>
readonly record struct Reach(float Least, float Most)
{
    public float At(float share) => Least + (Most - Least) * share;
}

/// <summary>What the numbers of a layer are shares of. "1" is the radius or the life; "1w" the width, "1u" a battle unit, "1s" a second.</summary>
readonly record struct Measure(float Radius, float Width, float Life, float Blow)
{
    public float Length(string word) => word[^1] switch
    {
        'u' => Curve.Number(word[..^1]), 'w' => Curve.Number(word[..^1]) * Width, _ => Curve.Number(word) * Radius,
    };

    public float Time(string word) => word[^1] == 's' ? Curve.Number(word[..^1]) : Curve.Number(word) * Life;

    /// <summary>"8", or "3r": three for each unit of the radius.</summary>
    public int Count(string word) => word[^1] == 'r' ? (int)Math.Clamp(MathF.Round(Curve.Number(word[..^1]) * Radius), 3, 60) : int.Parse(word, CultureInfo.InvariantCulture);

    public Reach Lengths(string word) => Both(word, Length);
    public Reach Times(string word) => Both(word, Time);
    public static Reach Angles(string word) => Both(word, w => Curve.Number(w) * MathF.PI / 180);

    public static Reach Both(string word, Func<string, float> read)
    {
        var ends = word.Split("..");
        return new(read(ends[0]), read(ends[^1]));
    }
}
