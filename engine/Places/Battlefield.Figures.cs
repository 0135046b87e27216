using System.Numerics;

namespace Engine;

/// <summary>How figures stand in it.</summary>
public sealed partial class Battlefield
{
    internal static readonly Ink dusk = "#241a4a";
    internal static readonly Texture disc = Disc("(shadow)", .4f), glow = Disc("(light)", 1), dim = Disc("(dusk)", 1, .3f);
    const int Columns = 128;
    readonly float[] last = new float[Columns];

    /// <summary>For what stands upright at a point: from the units of figures, y down, to pixels.</summary>
    public Matrix3x2 Upright(Vector3 at, float size = 1, bool left = false)
    {
        var foot = Camera.Project(at);
        float zoom = Camera.Scale(foot.Z) / Figure.Unit * size;
        return new(left ? -zoom : zoom, 0, 0, zoom, foot.X, foot.Y);
    }

    /// <summary>For bars and signs over somebody: their units are those of figures.</summary>
    public Brush Brush(Vector3 at, float alpha = 1) => new(Batch, Upright(at), alpha);

    public void Draw(Actor actor, Transform at)
    {
        if (actor.Here == 0) return;
        var foot = At(at);
        var place = Upright(foot + actor.Push, at.WorldSize, at.LooksLeft);
        var box = actor.Look.Box;
        // far enough outside that no movement reaches in
        float reach = MathF.Max(box.W, box.H) * 1.5f * place.M22;
        var view = Camera.View;
        if (place.M31 + reach < view.X || place.M31 - reach > view.Right || place.M32 < view.Y || place.M32 - 2 * reach > view.Bottom) return;
        if (drawn is { Light: > 0 and var light }) Shine(actor, place, light); else Shade(actor, place, Behind(foot));
        (place.M11, place.M22) = (place.M11 * (1 + actor.Squash), place.M22 * (1 - actor.Squash));
        if (actor.Lean > 0) place.M21 = (at.LooksLeft ? actor.Lean : -actor.Lean) * place.M22;
        actor.Draw(Batch, place, 1, Between, Haze(foot), RimOf(drawn));
    }

    /// <summary>A breath of dusk sets a body off from those who stand close behind it.</summary>
    void Shade(Actor actor, in Matrix3x2 place, float behind)
    {
        float whole = actor.Here, alpha = .27f * behind * whole * whole;
        if (alpha < .01f) return;
        var box = actor.Look.Box;
        float wide = box.W * 1.15f, tall = box.H * 1.12f;
        Batch.Picture(disc, new(0, 0, disc.Width, disc.Height), place, box.Middle.X - wide / 2, box.Middle.Y - tall / 2, wide, tall, dusk.Fade(alpha));
    }

    /// <summary>How close somebody stands behind a point, 0 to 1. Bodies come from far to near: each column of the field remembers its last one.</summary>
    float Behind(Vector3 at)
    {
        const float close = 2.6f;
        int column = (int)MathF.Floor(at.X) & Columns - 1;
        float nearest = MathF.Min(last[column], MathF.Min(last[column + 1 & Columns - 1], last[column - 1 & Columns - 1]));
        last[column] = at.Z;
        return Math.Clamp(1.3f - (nearest - at.Z) / close, 0, 1);
    }

    /// <summary>On the ground below it, also where its clip carries it; small and pale when it is high above.</summary>
    public void DrawShadow(Actor actor, Transform at)
    {
        float size = at.WorldSize;
        var carried = actor.Carried * (size / Figure.Unit);
        var foot = At(at) + actor.Push + new Vector3(at.LooksLeft ? -carried.X : carried.X, -carried.Y, 0);
        float away = MathF.Max(0, foot.Y), near = 1 / (1 + away * .25f);
        var box = actor.Look.Box;
        float wide = MathF.Min(box.W * .34f, 90) * 1.25f * near, tall = MathF.Min(box.W * .11f, 26) * 1.25f * near;
        float alpha = actor.Here * near;
        if (alpha < .01f) return;
        var place = Upright(foot with { Y = 0 }, size);
        Batch.Picture(disc, new(0, 0, disc.Width, disc.Height), place, -wide, -tall, 2 * wide, 2 * tall, dusk.Fade(.5f * alpha));
    }

    /// <summary>Full inside, soft towards its rim for so much of its radius. With a width it is the other way round: a hole so wide, and full to the corners.</summary>
    static Texture Disc(string name, float soft, float hole = 0)
    {
        const int size = 64;
        var pixels = new byte[size * size * 4];
        for (int i = 0; i < size * size; i++)
        {
            float x = (i % size + .5f) / size * 2 - 1, y = (i / size + .5f) / size * 2 - 1;
            float away = MathF.Sqrt(x * x + y * y), edge = Math.Clamp(hole > 0 ? away / hole : (1 - away) / soft, 0, 1);
            pixels.AsSpan(i * 4, 4).Fill((byte)(edge * edge * (3 - 2 * edge) * 255));
        }
        return new(name, size, size) { Pixels = pixels, Dirty = (0, size) };
    }
}
