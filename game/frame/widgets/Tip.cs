/// <summary>
/// A tooltip: a plate with a tail to its thing, 12 units away from it and inside of the window. Above the thing where there is room,
/// else below it.
/// </summary>
public class Tip : Plate
{
    const float Wide = 640, Away = 12, Tail = 26, Edge = 20;

    /// <summary>`on` is the thing's rectangle in the units of what the tip is added to.</summary>
    public Tip(Area on, float tall, Area within) : base(new(0, 0, Wide, tall), "tooltip", 36)
    {
        bool above = on.Y - Away - Tail - tall >= within.Y + Edge;
        X = Math.Clamp(on.MidX - Wide / 2, within.X + Edge, MathF.Max(within.X + Edge, within.Right - Edge - Wide));
        Y = above ? on.Y - Away - Tail - tall : on.Bottom + Away + Tail;
        float at = Math.Clamp(on.MidX - X, 60, Wide - 60);
        Add(new Picture { Piece = above ? "tail" : "tail-up", Area = new(at - 24, above ? tall : -Tail, 48, Tail) });
        Pivot = new(at / Wide, above ? 1 : 0);
    }

    /// <summary>It grows out of its thing.</summary>
    protected override void Enter() => Appear(.8f, .1);
}
