using System.Numerics;

namespace Engine;

/// <summary>A pool of sun from the upper left, and a darker frame.</summary>
public sealed partial class Place
{
    const int Sides = 40;
    static readonly Vector2[] round = [.. Enumerable.Range(0, Sides + 1).Select(i => new Vector2(MathF.Cos(i * MathF.Tau / Sides), MathF.Sin(i * MathF.Tau / Sides)))];

    void Pool(Batch batch, Area view)
    {
        var sun = light * Tint;
        Ring(batch, view.At + view.Size * new Vector2(.42f, .45f), [0, view.W * .25f, view.W * .5f], [sun.Fade(.26f), sun.Fade(.11f), sun.Fade(0)]);
    }

    void Frame(Batch batch, Area view)
    {
        // a veil that does to the place's ground what multiplying by the shade would do
        const float veil = .34f;
        float whole = veil * Tint.A / 255;
        var ink = new Ink(Darker(soil.R, shade.R), Darker(soil.G, shade.G), Darker(soil.B, shade.B));
        // a tall picture is no darker than a wide one
        float wide = MathF.Max(view.W, view.H * 1.5f), radius = wide * .62f;
        Ring(batch, view.At + view.Size * new Vector2(.5f, .48f), [radius * .55f, radius, wide], [ink.Fade(0), ink.Fade(whole), ink.Fade(whole)]);

        static byte Darker(byte soil, byte shade) => (byte)Math.Clamp(soil * (shade / 255f - 1 + veil) / veil, 0, 255);
    }

    static void Ring(Batch batch, Vector2 middle, ReadOnlySpan<float> radii, ReadOnlySpan<Ink> inks)
    {
        int rows = radii.Length;
        var corners = batch.Take(rows * (Sides + 1), (rows - 1) * Sides * 6, out var into, out ushort first);
        for (int r = 0; r < rows; r++)
            for (int i = 0; i <= Sides; i++)
            {
                var at = middle + round[i] * radii[r];
                Batch.Corner(ref corners[r * (Sides + 1) + i], Matrix3x2.Identity, at.X, at.Y, 0, 0, inks[r], default, 0, Formula.Plain);
            }
        int next = 0;
        for (int r = 0; r < rows - 1; r++)
            for (int i = 0; i < Sides; i++)
            {
                int a = first + r * (Sides + 1) + i, b = a + Sides + 1;
                into[next++] = (ushort)a; into[next++] = (ushort)(a + 1); into[next++] = (ushort)(b + 1);
                into[next++] = (ushort)a; into[next++] = (ushort)(b + 1); into[next++] = (ushort)b;
            }
    }
}
