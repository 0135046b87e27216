namespace Engine.Sound;

/// <summary>Repeats that wander from side to side, each darker than the last.</summary>
sealed class Echo
{
    readonly Delay left = new(Pitch.Rate), right = new(Pitch.Rate);
    float edgeLeft, edgeRight;

    public void Start(float seconds)
    {
        left.Clear((int)(seconds * Pitch.Rate));
        right.Clear((int)(seconds * Pitch.Rate));
    }

    public void Play(ReadOnlySpan<float> sent, Span<float> toLeft, Span<float> toRight)
    {
        Span<float> l = stackalloc float[Block.Size], r = stackalloc float[Block.Size], next = stackalloc float[Block.Size];
        left.Read(l); right.Read(r);
        toLeft.Add(l, 1); toRight.Add(r, 1);
        l.Soften(.3f, ref edgeLeft); r.Soften(.3f, ref edgeRight);
        sent.CopyTo(next);
        next.Add(r, .42f);
        left.Write(next);
        next.Clear();
        next.Add(l, .8f);
        right.Write(next);
    }
}
