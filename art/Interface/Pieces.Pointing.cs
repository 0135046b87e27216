using SkiaSharp;
using static Art.Form;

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
        using var folds = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = 3.4f, StrokeCap = SKStrokeCap.Round, Color = SKColor.Parse("#c99bb4") };
        c.DrawPath(Curve("52,46 56,62 57,70"), folds);
        c.DrawPath(Curve("70,50 73,64 73,72"), folds);
    }, 12);

    static void Paint(SKCanvas c, SKPath shape, string paint, float ink)
    {
        using var line = new SKPaint { IsAntialias = true, Style = SKPaintStyle.StrokeAndFill, StrokeWidth = ink, StrokeJoin = SKStrokeJoin.Round, Color = SKColor.Parse("#4a2052") };
        c.DrawPath(shape, line);
        using var fill = Tone.Paint(paint, shape.Bounds);
        c.DrawPath(shape, fill);
    }
}
