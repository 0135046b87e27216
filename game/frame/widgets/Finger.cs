/// <summary>Points at something that is to be clicked, with a light on the spot. It taps the air until one does, or has turned away.</summary>
public class Finger : Control, IFrame
{
    const float Beat = .9f, Reach = 16, Small = 160, Palm = 110;

    readonly Glow light;
    readonly Picture hand;
    Control? target;
    /// <summary>What it points at.</summary>
    public Control? Target => Active && target is { Awake: true } ? target : null;
    bool above;
    /// <summary>As long as another one points at something better there is no hand, only the light.</summary>
    public Func<bool>? Yields { get; init; }

    public Finger()
    {
        light = Add(new Glow(0, 0, 90, "#fff0a0", .55f));
        hand = Add(new Picture { Piece = "finger", Size = new(96, 150), Pivot = default });
        Active = false;
    }

    /// <summary>At the lower right of it, wherever it goes.</summary>
    public void PointAt(Control? thing)
    {
        target = thing;
        Active = thing is { Awake: true };
        if (Active) Follow();
    }

    void IFrame.Frame(double seconds) => Follow();

    /// <summary>What lies open covers it, unless it stands in there.</summary>
    bool IsCovered => Above<CanvasUI>() is { OnPopup: true } && target!.Above<Dialog>() == null;

    /// <summary>The hand would lie over another button, or behind the edge of the window.</summary>
    bool IsTaken(Vector2 palm)
    {
        var room = (Control)Parent!;
        if (!new Area(0, 0, room.Span.X, room.Span.Y).Has(palm)) return true;
        Node? met = World!.Pointer.Meet(Vector2.Transform(palm, room.Pixels));
        while (met is not (null or Engine.Button)) met = met.Parent;
        return met != null && met != target;
    }

    void Follow()
    {
        if (target is not { Awake: true } || IsCovered) { Unseen = true; light.Active = hand.Active = target == null; return; }
        var on = target.In((Control)Parent!);
        (light.Active, hand.Active) = (true, Yields?.Invoke() != true);
        if (!hand.Active) { (At, light.Alpha) = (on.Middle, .35f); return; }
        // to small things from where neither their neighbours nor their names are: from below, at the foot of the screen from above
        bool small = on.W < Small;
        var room = ((Control)Parent!).Span;
        if (small) above = on.MidY > room.Y / 2;
        else if (target.IsFree) above = IsTaken(new(on.Right, on.Bottom + Palm)) && !IsTaken(new(on.Right, on.Y - Palm)); // a veil would count as a button
        At = !small ? new(on.Right - 44, above ? on.Y + 14 : on.Bottom - 14) : above ? new(on.MidX, on.Y + on.H * .25f) : new(on.MidX - 12, on.Bottom + 32);
        float size = small ? .8f : 1;
        // the whole hand is seen, also at the window's edge
        At = Vector2.Min(At, room - new Vector2(hand.Width * size + Reach, above ? 0 : hand.Height * size + Reach));
        hand.Scale = new(size, above ? -size : size);
        light.Alpha = small ? .2f : .55f;
    }

    protected override void Woken(bool awake) { if (awake) Run(Tap()); }

    IEnumerable<Wait> Tap()
    {
        while (true)
        {
            if (World!.IsLeftAlone) { yield return Beat; continue; }
            hand.Move(Change.Shift, new(Reach, above ? -Reach : Reach, 0, 0), Beat * .55);
            yield return Beat * .55;
            hand.Move(Change.Shift, default, Beat * .3, Ease.In);
            light.ScaleTo(.7f, .1, then: () => light.ScaleTo(1, Beat * .4));
            yield return Beat * .45;
        }
    }
}
