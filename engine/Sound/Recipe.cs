namespace Engine.Sound;

/// <summary>An effect as written: a line with its name and traits, below it the layers that sound together.</summary>
sealed class Recipe
{
    /// <summary>One that is heard often has takes of slightly different pitch. What is brief comes ten times a second and has more.</summary>
    const int Takes = 3, BriefTakes = 7;
    const float Brief = .25f;
    /// <summary>Decibels by which a take is softer for each semitone that it is higher: no two blows are equally hard.</summary>
    const float Softer = .8f;

    readonly Layer[] layers;
    readonly float loud, room, echo, vary;

    /// <param name="blocks">finds the other effects that this one is made of</param>
    public Recipe(string[] lines, Func<string, Recipe> blocks)
    {
        var words = Traits.Words(lines[0]);
        if (Orchestra.Find(words[0]) != null) throw new FormatException($"'{words[0]}' is an instrument already");
        if (lines.Length == 1) throw new FormatException($"'{words[0]}' has no layers");
        var traits = new Traits(words.Skip(1), "loud vary room echo");
        (loud, vary) = (traits.Number("loud", -20), traits.Number("vary", 0));
        (room, echo) = (traits.Number("room", .06f), traits.Number("echo", 0));
        layers = [.. lines.Skip(1).Select(line => new Layer(Traits.Words(line), blocks))];
        End = layers.Max(layer => layer.End);
    }

    /// <summary>When its last layer ends; what room and echo add comes behind it.</summary>
    public float End { get; }
    public float Seconds => End + (room > 0 || echo > 0 ? .12f + 2.8f * room + 3 * echo : .02f);

    /// <summary>The lines of each effect in a text.</summary>
    public static IEnumerable<string[]> Split(string text)
    {
        var lines = new List<string>();
        foreach (var line in Traits.Lines(text))
        {
            if (lines.Count > 0 && !char.IsWhiteSpace(line[0]))
            {
                yield return [.. lines];
                lines.Clear();
            }
            lines.Add(line);
        }
        if (lines.Count > 0) yield return [.. lines];
    }

    /// <summary>Adds all layers, as they are.</summary>
    public void Play(Span<float> left, Span<float> right, in Touch touch)
    {
        for (int i = 0; i < layers.Length; i++) layers[i].Play(left, right, touch with { Seed = touch.Seed * 31 + (uint)i });
    }

    /// <summary>Its takes as loud as the recipe asks: mono, or left and right in turn.</summary>
    public float[][] Cook(Room hall, bool stereo)
    {
        int takes = vary == 0 ? 1 : End > Brief ? Takes : BriefTakes;
        return [.. Enumerable.Range(0, takes).Select(take => Cook(hall, stereo, take, vary * (2 * take / MathF.Max(1, takes - 1) - 1)))];
    }

    float[] Cook(Room hall, bool stereo, int take, float higher)
    {
        int samples = ((int)(Seconds * Pitch.Rate) / Block.Size + 1) * Block.Size;
        using Scratch left = new(samples), right = new(samples), both = new(2 * samples);
        Play(left.Samples, right.Samples, new(0, 1, 1, 0, higher, (uint)take));
        if (echo > 0) Repeat(left.Samples, right.Samples);
        if (room > 0) Reverberate(left.Samples, right.Samples, hall);
        var sound = Join(left.Samples, right.Samples, both.Samples);
        Level(sound, loud - Softer * higher);
        return stereo ? sound.ToArray() : Fold(sound);
    }

    void Repeat(Span<float> left, Span<float> right)
    {
        int delay = Pitch.Rate / 7;
        for (int i = delay; i < left.Length; i++)
            (left[i], right[i]) = (left[i] + right[i - delay] * echo, right[i] + left[i - delay] * echo);
    }

    void Reverberate(Span<float> left, Span<float> right, Room hall)
    {
        hall.Clear();
        Span<float> sent = stackalloc float[Block.Size];
        for (int i = 0; i < left.Length; i += Block.Size)
        {
            Span<float> l = left.Slice(i, Block.Size), r = right.Slice(i, Block.Size);
            sent.Clear();
            sent.Add(l, room); sent.Add(r, room);
            hall.Play(sent, l, r);
        }
    }

    /// <summary>Left and right in turn, without what is too low to hear, and without the silence at the end.</summary>
    static Span<float> Join(ReadOnlySpan<float> left, ReadOnlySpan<float> right, Span<float> both)
    {
        float restLeft = 0, restRight = 0, most = 0;
        for (int i = 0; i < left.Length; i++)
        {
            restLeft += (left[i] - restLeft) * .003f;
            restRight += (right[i] - restRight) * .003f;
            both[2 * i] = left[i] - restLeft;
            both[2 * i + 1] = right[i] - restRight;
            most = Math.Max(most, Math.Abs(both[2 * i]));
        }
        int end = 2 * left.Length;
        while (end > 2 && Math.Abs(both[end - 1]) < most * .005f) end--;
        return both[..(end + 1 & ~1)];
    }

    static void Level(Span<float> sound, float loud)
    {
        float gain = MathF.Pow(10, (loud - Loudness.Peak(sound)) / 20);
        int fade = Math.Min(sound.Length / 4, Pitch.Rate / 8);
        for (int i = 0; i < sound.Length; i++) sound[i] = Ceiling.Keep(sound[i] * gain) * Math.Min(1, (sound.Length - i & ~1) / (float)fade);
    }

    static float[] Fold(ReadOnlySpan<float> stereo)
    {
        var mono = new float[stereo.Length / 2];
        for (int i = 0; i < mono.Length; i++) mono[i] = (stereo[2 * i] + stereo[2 * i + 1]) / 2;
        return mono;
    }
}
