using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.Effects;

/// <summary>Where a flying effect was in the last half second, for the sparks that it leaves behind.</summary>
struct Trace
{
    const int Length = 32;
    const float Every = 1 / 60f;

    [InlineArray(Length)] struct Spots { Vector3 first; }

    Spots spots;
    int head;
    double last;

    public void Start(Vector3 at)
    {
        for (int i = 0; i < Length; i++) spots[i] = at;
        last = 0;
    }

    public void Add(Vector3 at, double time)
    {
        for (; time - last >= Every; last += Every)
        {
            head = (head + 1) % Length;
            spots[head] = at;
        }
    }

    public readonly Vector3 Ago(float seconds)
    {
        float f = Math.Min(seconds / Every, Length - 2);
        int i = (int)f;
        return Vector3.Lerp(spots[(head - i + Length) % Length], spots[(head - i - 1 + Length) % Length], f - i);
    }
}
