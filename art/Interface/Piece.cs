namespace Art.Interface;

/// <summary>
/// One stretchable picture: natural size, the borders that keep their size, and how far it reaches out over the widget's own
/// rectangle (ink, shadow). Only plain colour may cross the middle.
/// </summary>
sealed record Piece(string Name, float Wide, float Tall, float Left, float Top, float Right, float Bottom, Action<SKCanvas, SKRect> Draw,
    float Reach = 18)
{
    /// <summary>Grows and shrinks as a whole: its middle holds more than plain colour.</summary>
    public bool Whole => Name.Split('-')[0] is "slot" or "board" or "round" or "knob" or "tail" or "glow" or "rays" or "twinkle" or "medal" || Name is "switch-knob" or "finger";

    public SKImage Paint(float scale)
    {
        int Pixels(float units) => (int)MathF.Ceiling((units + 2 * Reach) * scale);
        using var s = SKSurface.Create(new SKImageInfo(Pixels(Wide), Pixels(Tall), SKColorType.Rgba8888, SKAlphaType.Premul));
        s.Canvas.Clear();
        s.Canvas.Scale(scale);
        s.Canvas.Translate(Reach, Reach);
        Draw(s.Canvas, new SKRect(0, 0, Wide, Tall));
        return s.Snapshot();
    }
}
