/// <summary>A round button over the fight, with its name below.</summary>
public class Knob : Round
{
    readonly White name;

    public Knob(float x, float y, float size, Deed deed, string sign, Words words) : base(new(x - size / 2, y - size / 2, size, size), deed, sign) =>
        name = Add(new White(new(-30, size * .95f, size + 60, 44), words, 28, Side.Centre, thick: .2f));

    /// <summary>Tells what it is, when the pointer rests on it: for one whose name says something else.</summary>
    public Action<Vector2, Control>? Tells { get; init; }
    protected override bool Rest(Touch touch) { Tells?.Invoke(touch.Pixel, this); return Tells != null; }

    /// <summary>Its name is clicked, too.</summary>
    protected override bool Covers(Vector2 at, Vector2 size) =>
        base.Covers(at, size) || name.Active && new Area(0, size.Y / 2, size.X, name.Y + name.Height - size.Y / 2).Has(at);

    public string Text { set => name.Text = value; }
    public bool IsNamed { set => name.Active = value; }
}
