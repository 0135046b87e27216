namespace Engine.Sound;

/// <summary>One fader for all that belongs together, such as "BGM".</summary>
public sealed class Bus(string name)
{
    /// <summary>From here down nothing is heard.</summary>
    public const float Silence = -80;
    /// <summary>The power of twenty soft blows a second: at this one half of the lift is left.</summary>
    const float Crowded = .0015f;
    /// <summary>How quickly a crowd is noticed and forgotten: in 0.2 s and in 1 s, as one big blow isn't a crowd.</summary>
    const float Rise = .013f, Fall = .0027f;

    readonly float[] left = new float[Block.Size], right = new float[Block.Size];
    float decibels, lift = 1, power, heard = 1;

    public string Name => name;
    internal float Gain { get; private set; } = 1;

    public float Decibels
    {
        get => decibels;
        set => (decibels, Gain) = (value, value <= Silence ? 0 : MathF.Pow(10, value / 20));
    }

    /// <summary>By how many decibels a single soft sound is raised. The more there is to hear, the less: a crowd stays as it is.</summary>
    public float Lift { get; set => (field, lift) = (value, MathF.Pow(10, value / 20)); }

    internal Span<float> Left => left;
    internal Span<float> Right => right;

    /// <summary>Passes on what was added to both sides since the last block.</summary>
    internal void Mix(Span<float> toLeft, Span<float> toRight)
    {
        float now = 0;
        for (int i = 0; i < Block.Size; i++) now += left[i] * left[i] + right[i] * right[i];
        now /= 2 * Block.Size;
        power += (now - power) * (now > power ? Rise : Fall);
        float gain = Gain * (1 + (lift - 1) / (1 + power / Crowded));
        if (now > 0)
        {
            toLeft.Add(left, heard, gain); toRight.Add(right, heard, gain);
            Array.Clear(left); Array.Clear(right);
        }
        heard = gain;
    }
}
