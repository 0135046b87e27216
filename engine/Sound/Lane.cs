namespace Engine.Sound;

/// <summary>The place of one part on the mixing desk.</summary>
sealed class Lane
{
    readonly float[] left = new float[Block.Size], right = new float[Block.Size];
    bool sounds;

    public void Add(Voice voice) => voice.Play(Open(left), Open(right));

    public void Add(ReadOnlySpan<float> stereo, float loud)
    {
        Span<float> l = Open(left), r = Open(right);
        for (int i = 0; i < stereo.Length / 2; i++) { l[i] += stereo[2 * i] * loud; r[i] += stereo[2 * i + 1] * loud; }
    }

    public void Mix(Part part, Span<float> toLeft, Span<float> toRight, Span<float> room, Span<float> echo)
    {
        if (!sounds) return;
        sounds = false;
        float loudLeft = part.Loud * MathF.Min(1, 1 - part.Pan), loudRight = part.Loud * MathF.Min(1, 1 + part.Pan);
        toLeft.Add(left, loudLeft); toRight.Add(right, loudRight);
        room.Add(left, loudLeft * part.Room); room.Add(right, loudRight * part.Room);
        if (part.Echo > 0) { echo.Add(left, loudLeft * part.Echo); echo.Add(right, loudRight * part.Echo); }
        Array.Clear(left); Array.Clear(right);
    }

    Span<float> Open(float[] side)
    {
        sounds = true;
        return side;
    }
}
