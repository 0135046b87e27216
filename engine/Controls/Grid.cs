using System.Numerics;

namespace Engine;

/// <summary>Puts its children in cells, row by row. The gaps may be below 0: then they overlap.</summary>
public class Grid : Control, IFrame
{
    public Vector2 Cell { get; set; }
    public Vector2 Gaps { get; set; } = new(Area.Gap);
    /// <summary>Cells in a row; as many as fit when 0.</summary>
    public int Columns { get; set; }

    protected override void Enter() => Arrange();
    protected override void ChildrenChanged() { if (World != null) Arrange(); }
    void IFrame.Frame(double seconds) => Arrange();

    void Arrange()
    {
        int columns = Columns > 0 ? Columns : Math.Max(1, (int)((Width + Gaps.X) / (Cell.X + Gaps.X))), at = 0;
        for (int i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not Control { Active: true } c) continue;
            c.At = new Vector2(at % columns, at / columns) * (Cell + Gaps);
            c.Size = Cell;
            at++;
        }
        Height = MathF.Max(0, (at + columns - 1) / columns * (Cell.Y + Gaps.Y) - Gaps.Y);
    }
}
