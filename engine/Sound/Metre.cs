namespace Engine.Sound;

/// <summary>When the beats of a section fall, with its changes of tempo and its swing.</summary>
sealed class Metre
{
    readonly double[] bars;
    readonly float barBeats, swing;

    public Metre(double start, int count, float barBeats, float swing, Curve tempo)
    {
        (this.barBeats, this.swing) = (barBeats, swing);
        bars = new double[count + 1];
        bars[0] = start;
        for (int i = 0; i < count; i++) bars[i + 1] = bars[i] + 60 / tempo.At(i / (float)count) * barBeats;
    }

    public double End => bars[^1];

    public double At(float beat)
    {
        const float nearly = 1e-4f;
        int bar = Math.Min((int)(beat / barBeats + nearly), bars.Length - 2);
        float inside = beat - bar * barBeats, whole = MathF.Floor(inside + nearly), part = inside - whole;
        part = part < .5f ? part * (1 + swing) : 1 - (1 - part) * (1 - swing);
        return bars[bar] + (whole + part) / barBeats * (bars[bar + 1] - bars[bar]);
    }
}
