namespace Art.Interface;

static partial class Pieces
{
    const string Hand = "4,2! 18,-3 27,8 38,42 50,36 62,43 74,42 86,54 92,88 85,116 44,125 16,106 -4,74 0,60 15,67 18,62";

    /// <summary>The mage's glove: its tip says "here".</summary>
    static void Pointing() => Add("finger", 96, 150, 0, (c, r) =>
    {
        Paint(c, Blob("36,112! 84,102! 94,136! 46,150!"), "#ff9f8e>#e04a74", 10);
        var hand = Blob(Hand);
        Paint(c, hand, "#ffffff>#ffe0cc", 11);
        using var folds = Pen("#c99bb4", 3.4f, SKPaintStyle.Stroke);
        c.DrawPath(Curve("52,46 56,62 57,70"), folds);
        c.DrawPath(Curve("70,50 73,64 73,72"), folds);
    }, 12);

    static void Paint(SKCanvas c, SKPath shape, string paint, float ink)
    {
        using var line = Pen("#4a2052", ink, SKPaintStyle.StrokeAndFill);
        c.DrawPath(shape, line);
        using var fill = Tone.Paint(paint, shape.Bounds);
        c.DrawPath(shape, fill);
    }

    static SKPaint Pen(string colour, float wide, SKPaintStyle style) => new()
    {
        IsAntialias = true,
        Color = SKColor.Parse(colour),
        Style = style,
        StrokeWidth = wide,
        StrokeCap = SKStrokeCap.Round,
        StrokeJoin = SKStrokeJoin.Round,
    };
}
