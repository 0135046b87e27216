using System.Numerics;

namespace Engine.Effects;

/// <summary>A thread of light between two points. Its picture repeats every few units and runs from the start to the end.</summary>
public sealed class Beam
{
    const float Repeat = 3, Pace = 4, Glow = .3f;

    readonly Grain thread;
    readonly Palette palette;

    internal Beam(Grain thread, Palette palette) => (this.thread, this.palette) = (thread, palette);

    /// <summary>Width at the start and at the end, in battle units.</summary>
    public float From { get; set; } = .8f;
    public float To { get; set; } = .8f;

    public void Draw(in Lens lens, Vector3 start, Vector3 end, double seconds)
    {
        float length = Vector3.Distance(start, end);
        if (length < .01f) return;
        var (wide, narrow) = palette[0];
        var on = thread.Cells[0].On;
        // the first tile is cut by how far the picture has run, the last by the end
        for (float at = -(Repeat - (float)(seconds * Pace % Repeat)); at < length; at += Repeat)
        {
            float a = MathF.Max(at, 0), b = MathF.Min(at + Repeat, length);
            if (b - a < 1e-3f) continue;
            float left = on.X + (on.Z - on.X) * (a - at) / Repeat, right = on.X + (on.Z - on.X) * (b - at) / Repeat;
            Vector3 from = lens.Project(Vector3.Lerp(start, end, a / length)), to = lens.Project(Vector3.Lerp(start, end, b / length));
            var along = Vector2.Normalize(new Vector2(to.X - from.X, to.Y - from.Y) + new Vector2(1e-4f, 0));
            var side = new Vector3(along.Y, -along.X, 0) / 2;
            Vector3 near = side * (Width(a / length) * lens.Scale(from.Z)), far = side * (Width(b / length) * lens.Scale(to.Z));
            from.Z = to.Z = 1;
            lens.Quad(thread.Sheet, new(left, on.Y, right, on.W), from + near, to + far, to - far, from - near, wide, narrow.Fade(Glow));
        }
    }

    float Width(float share) => From + (To - From) * share;
}
