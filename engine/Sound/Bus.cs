namespace Engine.Sound;

/// <summary>One fader for all that belongs together, such as "BGM".</summary>
public sealed class Bus(string name)
{
    /// <summary>From here down nothing is heard.</summary>
    public const float Silence = -80;

    float decibels;

    public string Name => name;
    internal float Gain { get; private set; } = 1;

    public float Decibels
    {
        get => decibels;
        set => (decibels, Gain) = (value, value <= Silence ? 0 : MathF.Pow(10, value / 20));
    }
}
