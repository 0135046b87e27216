using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle from which strips are cut, so that a layout is written in the order in which it is seen:
/// what is cut off is returned, and what is left stays.
/// </summary>
public record struct Area(float X, float Y, float W, float H)
{
    public readonly float Right => X + W;
    public readonly float Bottom => Y + H;
    public readonly Vector2 At => new(X, Y);
    public readonly Vector2 Size => new(W, H);
    public readonly Vector2 Middle => new(X + W / 2, Y + H / 2);

    public readonly Area In(float side) => In(side, side);
    public readonly Area In(float side, float ends) => new(X + side, Y + ends, W - 2 * side, H - 2 * ends);
    /// <summary>A smaller one in the middle.</summary>
    public readonly Area Inner(float w, float h) => new(X + (W - w) / 2, Y + (H - h) / 2, w, h);
    public readonly Area Moved(float x, float y) => this with { X = X + x, Y = Y + y };
    public readonly bool Has(Vector2 p) => p.X >= X && p.X < Right && p.Y >= Y && p.Y < Bottom;

    public Area CutLeft(float w, float gap = 0) { var cut = this with { W = w }; X += w + gap; W -= w + gap; return cut; }
    public Area CutRight(float w, float gap = 0) { var cut = this with { X = Right - w, W = w }; W -= w + gap; return cut; }
    public Area CutTop(float h, float gap = 0) { var cut = this with { H = h }; Y += h + gap; H -= h + gap; return cut; }
    public Area CutBottom(float h, float gap = 0) { var cut = this with { Y = Bottom - h, H = h }; H -= h + gap; return cut; }

    /// <summary>The cell in a row of `of` equal ones.</summary>
    public readonly Area Column(int index, int of, float gap = 0) { float w = (W - gap * (of - 1)) / of; return new(X + index * (w + gap), Y, w, H); }
    public readonly Area Row(int index, int of, float gap = 0) { float h = (H - gap * (of - 1)) / of; return new(X, Y + index * (h + gap), W, h); }
}
