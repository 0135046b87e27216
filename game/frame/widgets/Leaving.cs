/// <summary>Where panels go when they are closed: they shrink and fade, are seen until they are gone, and no longer touched.</summary>
public class Leaving : Control
{
    const double Closing = .1;

    public Leaving() => (Name, Size, Pin, Clips) = ("Leaving", Canvas.Design, Pin.All, true);

    protected override bool Covers(System.Numerics.Vector2 at, System.Numerics.Vector2 size) => false;

    public void Dismiss(Control panel)
    {
        if (panel.Destroyed) return;
        Add(panel);
        if (panel.Pin != Pin.All) panel.ScaleTo(.86f, Closing, Ease.In); // what covers the screen would show its edges
        panel.FadeTo(0, Closing, Ease.In, panel.Destroy);
    }
}
