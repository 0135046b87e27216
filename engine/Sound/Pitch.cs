namespace Engine.Sound;

/// <summary>Keys are counted in semitones: 60 is middle C, 69 the A of 440 Hz.</summary>
public static class Pitch
{
    public const int Rate = 48000;

    public static float Hz(float key) => 440 * MathF.Pow(2, (key - 69) / 12);

    public static float Key(float hz) => 69 + 12 * MathF.Log2(hz / 440);

    /// <summary>Hertz from "F#4" or from a plain number.</summary>
    public static float Read(string text) => char.IsLetter(text[0]) ? Hz(Key(text)) : Curve.Number(text);

    /// <summary>Semitones above C of a letter, capital or small.</summary>
    public static int Step(char letter) => "C.D.EF.G.A.B".IndexOf(char.ToUpperInvariant(letter));

    public static int Sharps(ReadOnlySpan<char> signs) => signs.Count('#') - signs.Count('b');

    /// <summary>"F#4" or "Bb3" to a key.</summary>
    public static int Key(string name) => Step(name[0]) + Sharps(name.AsSpan(1)) + 12 * (name[^1] - '0' + 1);
}
