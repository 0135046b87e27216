using System.Numerics;

namespace Engine;

/// <summary>
/// A rectangle from which strips are cut, each with a gap behind it, so that a layout is written in the order in which it is seen:
/// what is cut off is returned, and what is left stays.
/// </summary>
public record struct Area(float X, float Y, float W, float H)
{
    public const float Gap = 16;

    // the one that the compiler writes prints Square too, which prints its own Square …
    public override readonly string ToString() => $"{X}, {Y}, {W} x {H}";

    public readonly float Right => X + W;
    public readonly float Bottom => Y + H;
    public readonly float MidX => X + W / 2;
    public readonly float MidY => Y + H / 2;
    public readonly Vector2 At => new(X, Y);
    public readonly Vector2 Size => new(W, H);
    public readonly Vector2 Middle => new(MidX, MidY);

    public readonly Area In(float side) => In(side, side);
    public readonly Area In(float side, float ends) => new(X + side, Y + ends, W - 2 * side, H - 2 * ends);
    /// <summary>Another size in the middle.</summary>
    public readonly Area Inner(float w, float h) => new(X + (W - w) / 2, Y + (H - h) / 2, w, h);
    public readonly Area Square => Inner(MathF.Min(W, H), MathF.Min(W, H));
    public readonly Area Moved(float x, float y) => this with { X = X + x, Y = Y + y };
    /// <summary>The smallest that holds both.</summary>
    public readonly Area Around(Area other)
    {
        float x = MathF.Min(X, other.X), y = MathF.Min(Y, other.Y);
        return new(x, y, MathF.Max(Right, other.Right) - x, MathF.Max(Bottom, other.Bottom) - y);
    }
    public readonly bool Meets(Area other) => X < other.Right && other.X < Right && Y < other.Bottom && other.Y < Bottom;
    public readonly bool Has(Vector2 p) => p.X >= X && p.X < Right && p.Y >= Y && p.Y < Bottom;

    public Area CutLeft(float w, float gap = Gap) { var cut = this with { W = w }; X += w + gap; W -= w + gap; return cut; }
    public Area CutRight(float w, float gap = Gap) { var cut = this with { X = Right - w, W = w }; W -= w + gap; return cut; }
    public Area CutTop(float h, float gap = Gap) { var cut = this with { H = h }; Y += h + gap; H -= h + gap; return cut; }
    public Area CutBottom(float h, float gap = Gap) { var cut = this with { Y = Bottom - h, H = h }; H -= h + gap; return cut; }

    public readonly Area[] Rows(int count, float gap = Gap) => Grid(1, count, gap, gap);
    public readonly Area[] Columns(int count, float gap = Gap) => Grid(count, 1, gap, gap);

    /// <summary>Equal cells, row by row.</summary>
    public readonly Area[] Grid(int columns, int rows, float gapX = Gap, float gapY = Gap)
    {
        float w = (W - (columns - 1) * gapX) / columns, h = (H - (rows - 1) * gapY) / rows;
        var cells = new Area[columns * rows];
        for (int i = 0; i < cells.Length; i++) cells[i] = new(X + i % columns * (w + gapX), Y + i / columns * (h + gapY), w, h);
        return cells;
    }

    /// <summary>So many cells, row by row, in as many columns as make the largest squares.</summary>
    public readonly Area[] Cells(int count, float gapX = Gap, float gapY = Gap)
    {
        var (best, largest) = (1, 0f);
        for (int columns = 1; columns <= count; columns++)
        {
            int rows = (count + columns - 1) / columns;
            float side = MathF.Min((W - (columns - 1) * gapX) / columns, (H - (rows - 1) * gapY) / rows);
            if (side > largest) (best, largest) = (columns, side);
        }
        return Grid(best, (count + best - 1) / best, gapX, gapY)[..count];
    }

    /// <summary>A row of squares in the middle, as large as they can be.</summary>
    public readonly Area[] Squares(int count, float gap = Gap)
    {
        float side = MathF.Min(H, (W - (count - 1) * gap) / count);
        return Inner(side * count + gap * (count - 1), side).Columns(count, gap);
    }
}
