using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// A soft part, bent along the line from its pivot to its tip: the middle is turned by one angle, the end by another. What lies
/// before the pivot stays.
/// </summary>
struct Bend
{
    public const int Links = 6;

    [InlineArray(Links + 1)] struct Row { Vector2 first; }

    Vector2 along;
    Row spine, heading;
    float link;

    public Bend(Vector2 pivot, Vector2 tip, float middle, float end)
    {
        float length = Vector2.Distance(pivot, tip);
        link = length / Links;
        along = (tip - pivot) / length;
        // the angle grows evenly up to the middle and from there to the end, so two turns are enough for all links
        Vector2 near = Turn(middle / Links), far = Turn((end - middle) / Links), now = along, at = pivot;
        spine[0] = at; heading[0] = now;
        for (int i = 0; i < Links; i++)
        {
            var step = i < Links / 2 ? near : far;
            now = Turned(now, step); at += now * link; now = Turned(now, step);
            spine[i + 1] = at; heading[i + 1] = now;
        }
    }

    static Vector2 Turn(float degrees) { var (s, c) = MathF.SinCos(degrees * (MathF.PI / 180)); return new(c, s); }
    static Vector2 Turned(Vector2 v, Vector2 by) => new(v.X * by.X - v.Y * by.Y, v.X * by.Y + v.Y * by.X);

    /// <summary>Where a corner goes.</summary>
    public readonly Vector2 Move(in Knot k) => k.Way <= 0 ? k.At : Move(k.Way, k.Side, out _);

    /// <summary>How whatever grows at this point is carried along.</summary>
    public readonly Matrix3x2 Carry(Vector2 p, Vector2 pivot)
    {
        var from = p - pivot;
        float way = Vector2.Dot(from, along) / link;
        if (way <= 0) return Matrix3x2.Identity;
        var at = Move(way, from.Y * along.X - from.X * along.Y, out var d);
        float c = Vector2.Dot(along, d), s = along.X * d.Y - along.Y * d.X;
        return new(c, s, -s, c, at.X - p.X * c + p.Y * s, at.Y - p.X * s - p.Y * c);
    }

    readonly Vector2 Move(float way, float side, out Vector2 d)
    {
        int i = (int)way; Vector2 at;
        if (i >= Links) { d = heading[Links]; at = spine[Links] + d * ((way - Links) * link); }
        else { float f = way - i; d = Vector2.Lerp(heading[i], heading[i + 1], f); at = Vector2.Lerp(spine[i], spine[i + 1], f); }
        return at + new Vector2(-d.Y, d.X) * side;
    }
}
