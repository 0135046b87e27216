/// <summary>A picture that waits: the part of the wait that is left lies in the dark, and while it is at work it shines.</summary>
public class Cooling : Control
{
    static readonly Ink dark = new(0x1c, 0x10, 0x50, 176);

    readonly Picture icon, shade, lit;

    /// <summary>Tells what it is, when the pointer rests on it.</summary>
    public Action<Vector2, Control>? Tells { get; init; }

    public Cooling(Area area)
    {
        (Area, Solid) = (area, true);
        icon = Add(new Picture { Area = Inside });
        // its own shape in one colour: the picture as its own shadow
        shade = Add(new Picture { Area = Inside, Tint = dark, Fill = 0, Flow = Flow.Up });
        lit = Add(new Picture { Piece = "slot-pick", Area = Inside.In(area.W * .04f), Active = false });
    }

    protected override bool Rest(Touch touch) { Tells?.Invoke(touch.Pixel, this); return Tells != null; }

    public Sprite? Sprite { set => icon.Sprite = shade.Sprite = value; get => icon.Sprite; }
    /// <summary>How much of the wait is left, 0 to 1.</summary>
    public float Wait { get => shade.Fill; set => shade.Fill = Math.Clamp(value, 0, 1); }
    public bool IsLit { get => lit.Active; set => lit.Active = value; }
}
