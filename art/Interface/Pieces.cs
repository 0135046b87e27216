using static Art.Interface.Plate;

namespace Art.Interface;

/// <summary>All frames and controls. What stretches holds only plain colour in its middle.</summary>
static partial class Pieces
{
    public static IReadOnlyDictionary<string, Piece> All => all;
    static readonly Dictionary<string, Piece> all = [];

    static void Add(string name, float wide, float tall, float border, Action<SKCanvas, SKRect> draw, float reach = 18) =>
        Add(name, wide, tall, border, border, draw, reach);

    static void Add(string name, float wide, float tall, float side, float ends, Action<SKCanvas, SKRect> draw, float reach = 18) =>
        all[name] = new(name, wide, tall, side, ends, side, ends, draw, reach);

    static Pieces()
    {
        Surfaces();
        Buttons();
        Tabs();
        Bars();
        Slots();
        Glows();
        Messages();
        Pointing();
    }

    static string Turn(string paint, Func<SKColor, SKColor> f) => string.Join('>', paint.Split('>').Select(t => f(SKColor.Parse(t)).ToString()));
    static string Lift(string paint) => Turn(paint, k => Tone.Shift(k, l => l + (1 - l) * .25f, q => q, 95, 0));
    static string Sink(string paint) => Turn(paint, k => Tone.Shift(k, l => l * .93f, q => q * 1.05f, 30, 6));

    /// <summary>The small light in the upper left corner of everything glossy.</summary>
    static void Glint(SKCanvas c, SKRect r, float radius)
    {
        using var p = new SKPaint
        {
            IsAntialias = true,
            Color = SKColors.White.WithAlpha(235),
            MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, .7f),
        };
        c.DrawPath(Oval(r.Left + radius * .50f, r.Top + radius * .42f, 8.5f, 4.6f, -34), p);
        c.DrawCircle(r.Left + radius * .28f, r.Top + radius * .70f, 2.6f, p);
    }
}
