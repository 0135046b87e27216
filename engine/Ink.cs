using System.Runtime.InteropServices;

namespace Engine;

/// <summary>A colour in four bytes, not multiplied by its opacity.</summary>
[StructLayout(LayoutKind.Sequential)]
public readonly record struct Ink(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Ink White = new(255, 255, 255), Black = new(0, 0, 0), Clear = new(255, 255, 255, 0);

    /// <summary>"#rrggbb" or "#rrggbbaa".</summary>
    public static Ink Of(ReadOnlySpan<char> hex)
    {
        Span<byte> v = [0, 0, 0, 255];
        Convert.FromHexString(hex.TrimStart('#'), v, out _, out _);
        return new(v[0], v[1], v[2], v[3]);
    }

    public static implicit operator Ink(string hex) => Of(hex);

    /// <summary>Its four parts, 0 to 255, for what has to be reckoned with.</summary>
    public System.Numerics.Vector4 Vector => new(R, G, B, A);
    public static Ink Of(System.Numerics.Vector4 v) => new((byte)(v.X + .5f), (byte)(v.Y + .5f), (byte)(v.Z + .5f), (byte)(v.W + .5f));
    public Ink Fade(float opacity) => this with { A = (byte)(A * Math.Clamp(opacity, 0, 1) + .5f) };
    public static Ink Mix(Ink a, Ink b, float t) => new(Part(a.R, b.R, t), Part(a.G, b.G, t), Part(a.B, b.B, t), Part(a.A, b.A, t));
    public static Ink operator *(Ink a, Ink b) => new((byte)(a.R * b.R / 255), (byte)(a.G * b.G / 255), (byte)(a.B * b.B / 255), (byte)(a.A * b.A / 255));
    /// <summary>Two that are mixed in one after the other, as one.</summary>
    public static Ink Over(Ink over, Ink under)
    {
        if (over.A == 0 || under.A == 0) return over.A == 0 ? under : over;
        float left = under.A * (255 - over.A) / 255f, all = over.A + left;
        return Mix(over, under, left / all) with { A = (byte)(all + .5f) };
    }
    static byte Part(byte a, byte b, float t) => (byte)(a + (b - a) * t + .5f);
}
