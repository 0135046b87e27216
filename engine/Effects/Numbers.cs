using System.Numerics;

namespace Engine.Effects;

/// <summary>How one kind of damage number looks and moves. Its curves run over half a second: it springs up, then rises and fades.</summary>
public sealed class Numbers
{
    const float Gap = -.13f; // outlines may touch
    /// <summary>Its size as it springs up, with its outline.</summary>
    public const float Largest = 1.35f;
    static readonly Course size = Course.Read(".5>1.2@.2>1@.4>1"), rise = Course.Read("0@.4>1"), fade = Course.Read("1@.6>0");

    readonly Palette palette;
    readonly Grain? icon;
    readonly Digits digits;
    readonly float rises;

    internal Numbers(string name, Palette palette, float height, float rises, Grain? icon, Digits digits)
    {
        (Name, Height, this.rises) = (name, height, rises);
        (this.palette, this.icon, this.digits) = (palette, icon, digits);
    }

    public string Name { get; }
    /// <summary>Of a digit, in battle units.</summary>
    public float Height { get; }

    /// <summary>Of a text, in battle units.</summary>
    public float Width(ReadOnlySpan<char> text, Numbers? sign = null) => Height * Ems(text, sign);

    float Ems(ReadOnlySpan<char> text, Numbers? sign)
    {
        float width = (sign?.icon == null ? 0 : 1 + Gap) + (icon == null ? 0 : 1 + Gap);
        foreach (char c in text) width += digits[c].Cells[0].Size.X + Gap;
        return width;
    }

    /// <summary>Draws a text about its middle; t runs from 0 to 1. The picture of a sign may stand before all.</summary>
    public void Draw(in Lens lens, ReadOnlySpan<char> text, Vector3 at, float t, float scale = 1, Numbers? sign = null)
    {
        float em = Height * size[t] * scale;
        at.Y += rise[t] * rises * Height * scale;
        float x = -Ems(text, sign) / 2;
        foreach (var before in (ReadOnlySpan<Numbers?>)[sign, this])
        {
            if (before?.icon is not { } picture) continue;
            Put(lens, picture, picture.Painted ? Palette.Own : before.palette, at, x + .5f, 0, em, t);
            x += 1 + Gap;
        }
        foreach (char c in text)
        {
            var cell = digits[c].Cells[0];
            Put(lens, digits[c], palette, at, x - cell.Middle.X + cell.Size.X / 2, .5f, em, t);
            x += cell.Size.X + Gap;
        }
    }

    static void Put(in Lens lens, Grain grain, Palette colours, Vector3 at, float left, float up, float em, float t)
    {
        ref readonly var cell = ref grain.Cells[0];
        var (dark, bright) = colours[0];
        at += new Vector3(left + cell.Middle.X, cell.Middle.Y + up, 0) * em;
        lens.Draw(grain.Sheet, cell.On, at, Vector3.UnitX * (cell.Size.X * em / 2), Vector3.UnitY * (cell.Size.Y * em / 2), dark.Fade(fade[t]), bright.Fade(0));
    }
}

/// <summary>The pictures of all characters that a damage number can have.</summary>
sealed class Digits(IReadOnlyDictionary<string, Grain> grains)
{
    readonly Grain?[] all = [.. Enumerable.Range(0, 128).Select(c => grains.GetValueOrDefault("letter" + (char)c))];
    readonly Grain other = grains.GetValueOrDefault("letter.", Grain.None);

    public Grain this[char c] => c < all.Length ? all[c] ?? other : other;
}
