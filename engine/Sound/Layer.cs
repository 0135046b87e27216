namespace Engine.Sound;

/// <summary>
/// How a recipe is played: from when, how much longer, louder and higher than written. Takes of one effect differ by a shift and by chance.
/// </summary>
readonly record struct Touch(float At, float Size, float Loud, float Up, float Shift, uint Seed);

/// <summary>One line of a recipe: what sounds, when, how often, how loud and where.</summary>
sealed class Layer
{
    /// <summary>Takes differ in pitch, but what is written as a note has to fit the music: it moves only by this share.</summary>
    const float InTune = .1f;

    /// <summary>Fills a silent stretch.</summary>
    delegate void Maker(Span<float> sound, Curve pitch, float higher, Curve loud, uint seed);

    readonly Maker? make;
    readonly float seconds, at, every, step, scatter, up, drift = 1;
    readonly int times;
    readonly Curve[] pitches;
    readonly Curve loud, pan;
    readonly Recipe? block;

    public Layer(string[] words, Func<string, Recipe> blocks)
    {
        string text = string.Join(' ', words.SkipWhile(w => w != ":").Skip(1));
        words = [.. words.TakeWhile(w => w != ":")];
        string what = words[0];
        bool timed = words.Length % 2 == 0; // else it is as long as written, which only blocks and speech know
        seconds = timed ? Curve.Number(words[1]) : 1;
        var traits = new Traits(words.Skip(timed ? 2 : 1), "pitch loud pan at times every step scatter up lively " + Timbre.Traits);
        pitches = [.. (traits.Text("pitch") ?? "440").Split(',').Select(p => Curve.Read(p, Pitch.Read))];
        (loud, pan) = (traits.Curve("loud") ?? Curve.Steady(1), traits.Curve("pan") ?? Curve.Steady(0));
        (at, up) = (traits.Number("at", 0), traits.Number("up", 0));
        times = (int)traits.Number("times", pitches.Length);
        (every, step, scatter) = (traits.Number("every", .08f), traits.Number("step", 0), traits.Number("scatter", 0));
        if (traits.Text("pitch") is [>= 'A' and <= 'G', ..]) drift = InTune;
        if (Orchestra.Find(what) is { } instrument)
            make = (sound, pitch, higher, swell, seed) => Pluck(instrument, sound, pitch, higher, swell, seed);
        else if (what == "say")
        {
            var speech = new Speech(text, traits);
            make = speech.Make;
            seconds *= speech.Seconds;
        }
        else if (Timbre.Knows(what)) make = new Timbre(what, traits).Make;
        else block = blocks(what); // neither a wave nor an instrument, so another effect
    }

    public float End => at + (times - 1) * every * (scatter > 0 ? 1.5f : 1) + seconds * (block?.End ?? 1);

    /// <summary>
    /// Adds the layer to both sides. What is struck once follows its loudness and place over its time, what is struck often from strike to
    /// strike.
    /// </summary>
    public void Play(Span<float> left, Span<float> right, in Touch touch)
    {
        var chance = new Chance(touch.Seed);
        for (int n = 0; n < times; n++)
        {
            float share = n / Math.Max(1f, times - 1), late = scatter > 0 ? .5f * chance.Swing() : 0;
            float start = touch.At + touch.Size * (at + n * every * (1 + late)), length = touch.Size * seconds;
            float higher = touch.Up + up + n * step + scatter * chance.Swing();
            uint seed = touch.Seed + (uint)n;
            if (block != null)
            {
                block.Play(left, right, new(start, length, touch.Loud * loud.At(share), higher, touch.Shift, seed));
                continue;
            }
            int from = (int)(start * Pitch.Rate);
            if (from >= left.Length) continue;
            var (swell, place) = times > 1 ? (Curve.Steady(loud.At(share)), Curve.Steady(pan.At(share))) : (loud, pan);
            using var sound = new Scratch((int)(length * Pitch.Rate));
            make!(sound.Samples, pitches[n % pitches.Length], touch.Shift * drift + higher, swell, seed);
            Add(sound.Samples, left[from..], right[from..], touch.Loud, place);
        }
    }

    static void Add(ReadOnlySpan<float> sound, Span<float> left, Span<float> right, float loud, Curve pan)
    {
        int length = Math.Min(sound.Length, left.Length);
        float toLeft = 1, toRight = 1;
        for (int i = 0; i < length; i++)
        {
            if (i % Block.Size == 0)
            {
                float place = pan.At(i / (float)length);
                (toLeft, toRight) = (loud * Math.Min(1, 1 - place), loud * Math.Min(1, 1 + place));
            }
            left[i] += sound[i] * toLeft;
            right[i] += sound[i] * toRight;
        }
    }

    static void Pluck(Instrument instrument, Span<float> sound, Curve pitch, float higher, Curve swell, uint seed)
    {
        var voice = new Voice();
        voice.Start(instrument, new(0, .6f * sound.Length / Pitch.Rate, Pitch.Key(pitch.At(0)) + higher, 1, 0), seed);
        sound = sound[..(sound.Length / Block.Size * Block.Size)];
        Span<float> made = stackalloc float[Block.Size], other = stackalloc float[Block.Size];
        for (int i = 0; i < sound.Length && !voice.Silent; i += Block.Size)
        {
            made.Clear();
            voice.Play(made, other);
            sound[i..].Add(made, swell.At(i / (float)sound.Length));
        }
        sound.FadeOut(sound.Length / 3);
    }
}
