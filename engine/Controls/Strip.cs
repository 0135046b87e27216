namespace Engine;

/// <summary>
/// Puts its children side by side, or one below the other, as large as they are; those switched off take no room. What is left is shared
/// among those that grow.
/// </summary>
public class Strip : Control, IFrame
{
    public bool Down { get; set; }
    public float Gap { get; set; } = Area.Gap;
    /// <summary>Where they gather while there is room to spare.</summary>
    public Side Side { get; set; }

    protected override void Enter() => Arrange();
    protected override void ChildrenChanged() { if (World != null) Arrange(); }
    void IFrame.Frame(double seconds) => Arrange();

    /// <summary>How much larger than designed what grows may become.</summary>
    const float Most = .75f;

    void Arrange()
    {
        // by index: this happens in each frame, and an enumerator would be left behind each time
        float length = -Gap, growing = 0;
        for (int i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not Control { Active: true } c) continue;
            if (c is Label text) text.Hug(); // without a width it takes what it needs
            length += Long(c) + Gap;
            if (c.Grows) growing += Long(c);
        }
        float spare = (Down ? Height : Width) - MathF.Max(0, length), more = growing > 0 ? Math.Clamp(spare / growing, 0, Most) : 0;
        spare -= growing * more;
        float at = Side switch { Side.Left => 0, Side.Centre => spare / 2, _ => spare };
        for (int i = 0; i < Children.Count; i++)
        {
            if (Children[i] is not Control { Active: true } c) continue;
            float grown = c.Grows ? Long(c) * more : 0;
            c.Grown = Down ? new(0, grown) : new(grown, 0);
            c.At = Down ? new(Height > 0 && Width > 0 ? (Width - c.Width) / 2 : 0, at) : new(at, Height > 0 ? (Height - c.Height) / 2 : 0);
            at += Long(c) + grown + Gap;
        }
    }

    float Long(Control c) => Down ? c.Height : c.Width;
}
