namespace Engine.Sound;

/// <summary>A wave that is bent, filtered, driven or spoken while it sounds.</summary>
sealed class Timbre
{
    public const string Traits = "low band high q drive attack fall fm index shake tremble vowel size breath";

    /// <summary>Samples between two looks at the curves.</summary>
    const int Steady = 16;

    readonly Shape shape;
    readonly float attack, fall, q, drive, fm, breath, size;
    readonly Curve index;
    readonly Curve? low, band, high;
    readonly (float Rate, float Depth) shake, tremble;
    readonly string? vowel;

    public static bool Knows(string name) => Enum.TryParse<Shape>(name, true, out _);

    public Timbre(string name, Traits traits)
    {
        shape = Enum.Parse<Shape>(name, true);
        (low, band, high) = (traits.Curve("low", Pitch.Read), traits.Curve("band", Pitch.Read), traits.Curve("high", Pitch.Read));
        q = traits.Number("q", .8f);
        (attack, fall, drive) = (traits.Number("attack", .002f), traits.Number("fall", 42), traits.Number("drive", 0));
        (fm, index) = (traits.Number("fm", 0), traits.Curve("index") ?? Curve.Steady(1));
        (shake, tremble) = (Wobble(traits.Text("shake")), Wobble(traits.Text("tremble")));
        (vowel, size, breath) = (traits.Text("vowel"), traits.Number("size", 1), traits.Number("breath", 0));
    }

    public void Make(Span<float> sound, Curve pitch, float shift, Curve loud, uint seed)
    {
        Wave wave = new(shape, seed), other = new(Shape.Sine, seed);
        var air = new Chance(seed);
        var mouth = vowel == null ? null : new Mouth(vowel, size);
        Filter lowPass = default, bandPass = default, highPass = default;
        float ratio = MathF.Pow(2, shift / 12), turn = 0, level = 0, push = 0;
        for (int i = 0; i < sound.Length; i++)
        {
            if (i % Steady == 0)
            {
                float share = i / (float)sound.Length, time = i / (float)Pitch.Rate;
                float shaken = MathF.Pow(2, shake.Depth / 12 * MathF.Sin(MathF.Tau * shake.Rate * time));
                float trembled = 1 - tremble.Depth * (.5f + .5f * MathF.Cos(MathF.Tau * tremble.Rate * time));
                turn = pitch.Glide(share) * ratio * shaken / Pitch.Rate;
                level = loud.At(share) * MathF.Pow(10, -fall * share / 20) * trembled;
                push = index.At(share) / MathF.Tau;
                if (low != null) lowPass.Tune(low.Glide(share) * ratio, q);
                if (band != null) bandPass.Tune(band.Glide(share) * ratio, q);
                if (high != null) highPass.Tune(high.Glide(share) * ratio);
                mouth?.Shape(share);
            }
            float x = wave.Next(turn, fm == 0 ? 0 : push * other.Next(turn * fm));
            if (breath > 0) x += (air.Swing() - x) * breath;
            if (mouth != null) x = mouth.Say(x);
            if (low != null) { lowPass.Step(x); x = lowPass.Low; }
            if (band != null) { bandPass.Step(x); x = bandPass.Band / q; }
            if (high != null) { highPass.Step(x); x = highPass.High; }
            if (drive > 0) x = MathF.Tanh(x * (1 + 6 * drive)) / (1 + 2 * drive);
            sound[i] = x * level * MathF.Min(1, i / (attack * Pitch.Rate));
        }
        sound.FadeOut(Math.Min(sound.Length / 4, Pitch.Rate / 100));
    }

    static (float, float) Wobble(string? text) => text?.Split(',') is [var rate, var depth] ? (Curve.Number(rate), Curve.Number(depth)) : default;
}
