namespace Engine.Sound;

/// <summary>One sounding note of an instrument.</summary>
sealed class Voice
{
    const float Cent = .00058f, Sway = 33;

    /// <summary>Seconds in which a finger or hammer is heard on a struck tone.</summary>
    const float Knock = .05f;

    /// <summary>Up to this partial an ensemble has a second player on each side, a little out of tune.</summary>
    const int Doubled = 7;

    readonly Partials left = new(), right = new();
    readonly float[] air = Breath.Second;
    Instrument plays = new("");
    Chance chance;
    float swell, seconds, held, gain, wobble, drift, lean, wind, draught;
    bool tail;

    public bool Silent { get; private set; } = true;
    public float Age => seconds;
    public int Part { get; private set; }

    public void Stop() => Silent = true;

    /// <param name="lean">semitones from which the tone is reached</param>
    public void Start(Instrument instrument, in Note note, uint seed, float lean = 0)
    {
        this.lean = lean;
        (plays, Part) = (instrument, note.Part);
        (held, chance) = (note.Seconds, new Chance(seed));
        (swell, seconds, drift) = (0, 0, 0);
        (Silent, tail, gain) = (false, false, note.Loud * instrument.Gain);
        float hz = Pitch.Hz(note.Key);
        wobble = chance.Next() * MathF.Tau;
        left.Clear(); right.Clear();
        Tune(left, hz, note.Loud);
        if (instrument.Wide > 0) Tune(right, hz, note.Loud);
        (wind, draught) = (chance.Next() * Pitch.Rate, hz * .002f);
    }

    void Tune(Partials side, float hz, float loud)
    {
        float power = 0, ring = plays.Ring * MathF.Pow(262 / hz, .45f);
        for (int n = 1; n <= plays.Ratios.Length; n++) power += MathF.Pow(plays.Level(n, hz * plays.Ratios[n - 1]), 2);
        for (int n = 1; n <= plays.Ratios.Length; n++)
        {
            float at = hz * plays.Ratios[n - 1];
            float level = plays.Level(n, at) / MathF.Sqrt(power) * MathF.Pow(loud, plays.Touch * (n - 1)), late = Math.Min(1, plays.Late * (n - 1));
            float fade = ring == 0 ? 1 : MathF.Exp(-6.9f * Block.Seconds * (1 + plays.Dull * (n - 1)) / ring);
            bool doubled = plays.Wide > 0 && n <= Doubled;
            side.Add(at, doubled ? level * .88f : level, fade, late, ring > 0 ? 0 : n * n);
            if (doubled) side.Add(at * (1 + chance.Swing() * plays.Wide * Cent), level * .47f, fade, late, chance.Next() * MathF.Tau);
        }
    }

    /// <summary>Adds one block of sound to both sides.</summary>
    public void Play(Span<float> toLeft, Span<float> toRight)
    {
        seconds += Block.Seconds;
        tail |= seconds > held;
        swell = Math.Max(0, swell + ((tail ? -.01f : 1) - swell) * (1 - MathF.Exp(-Block.Seconds / (tail ? plays.Release : plays.Attack))));
        float force = swell, bend = plays.Ring > 0 ? 0 : Sing(ref force), slide = lean == 0 ? 0 : 100 * Cent * lean * MathF.Exp(-28 * seconds);

        if (plays.Wide > 0)
        {
            left.Play(toLeft, slide + bend, force * gain);
            right.Play(toRight, slide - bend, force * gain);
        }
        else
        {
            Span<float> middle = stackalloc float[Block.Size];
            middle.Clear();
            left.Play(middle, slide + bend, force);
            if (plays.Breath > 0 && (plays.Ring == 0 || seconds < Knock)) Blow(middle);
            toLeft.Add(middle, gain);
            toRight.Add(middle, gain);
        }
        Silent = left.Silent && right.Silent || tail && swell == 0;
    }

    /// <summary>A held tone is reached from a little below, leans on its start, then sways, and is never quite steady.</summary>
    float Sing(ref float force)
    {
        float vibrato = Math.Clamp((seconds - .2f) * 3, 0, 1) * plays.Vibrato * MathF.Sin(wobble + seconds * Sway);
        drift += (chance.Swing() - drift) * .06f;
        force *= .8f + .2f * MathF.Exp(-2.5f * seconds) + .006f * vibrato + .25f * drift;
        return (vibrato + 9 * drift - 16 * MathF.Exp(-45 * seconds)) * Cent;
    }

    void Blow(Span<float> to)
    {
        float chiff = plays.Breath * (plays.Ring > 0 ? MathF.Exp(-5 * seconds / Knock) : swell * (1 + 2 * MathF.Exp(-25 * seconds)));
        for (int i = 0; i < to.Length; i++)
        {
            wind += draught;
            if (wind >= air.Length) wind -= air.Length;
            to[i] += air[(int)wind] * chiff;
        }
    }
}
