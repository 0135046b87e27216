/// <summary>Points at something that is to be clicked, with a light on the spot. It taps the air until one does, or has turned away.</summary>
public class Finger : Control, IFrame
{
    const float Beat = .9f, Reach = 16, Small = 160;
    /// <summary>Where the hand can lie, seen from its tip; rather to the right of it, and below.</summary>
    static readonly Vector2[] sides = [new(1, 1), new(1, -1), new(-1, 1), new(-1, -1)];

    readonly Glow light;
    readonly Picture hand;
    Control? target;
    /// <summary>What it points at.</summary>
    public Control? Target => Active && target is { Awake: true } ? target : null;
    /// <summary>Nothing lay over what it points at when the last frame was drawn.</summary>
    protected bool IsSeen => light.Active;
    Vector2 side = Vector2.One;
    /// <summary>Where the thing was when the side was chosen.</summary>
    Area? chosenFor;
    /// <summary>As long as another one points at something better there is no hand, only the light.</summary>
    public Func<bool>? Yields { get; init; }

    public Finger()
    {
        light = Add(new Glow(0, 0, 90, "#fff0a0", .55f));
        hand = Add(new Picture { Piece = "finger", Size = new(96, 150), Pivot = default });
        Active = false;
    }

    /// <summary>At a corner of it, wherever it goes.</summary>
    public void PointAt(Control? thing)
    {
        target = thing;
        Active = thing is { Awake: true };
        if (Active) Follow();
    }

    void IFrame.Frame(double seconds) => Follow();

    void Follow()
    {
        if (target is not { IsFree: true } || target.Above<Dialog>() is { Alpha: < 1 }) { light.Active = hand.Active = false; return; }
        var on = target.In((Control)Parent!);
        on = on.Inner(on.W / target.Scale.X, on.H / target.Scale.Y); // it swells when it opens, and when it is clicked
        (light.Active, hand.Active) = (true, Yields?.Invoke() != true);
        if (!hand.Active) { (At, light.Alpha) = (on.Middle, .35f); return; }
        float size = on.W < Small ? .8f : 1;
        if (chosenFor != on)
        {
            chosenFor = on;
            side = sides.MinBy(side => Hides(Tip(on, side), side * size));
        }
        (At, hand.Scale) = (Tip(on, side), side * size);
        light.Alpha = on.W < Small ? .2f : .55f;
    }

    /// <summary>What is small has its name at its foot, or below.</summary>
    static Vector2 Tip(Area on, Vector2 side) => on.W < Small ? new(on.MidX - 12 * side.X, side.Y > 0 ? on.Bottom + 32 : on.MidY)
        : on.Middle + side * (on.Size / 2 - new Vector2(44, 8));

    /// <summary>What nobody would see if the hand lay there. The worst is a part of itself, beyond the window; then words, then another button.</summary>
    int Hides(Vector2 tip, Vector2 way)
    {
        var place = ((Control)Parent!).Box(new(tip.X, tip.Y, (hand.Width + Reach) * way.X, (hand.Height + Reach) * way.Y));
        if (Canvas.View(World!.Screen) is var view && view.Around(place) != view) return 3;
        IEnumerable<Control> seen = target!.Above<Dialog>() is { } dialog ? [dialog] : World.Layers.OfType<Canvas>().Where(canvas => canvas.Shown);
        if (seen.Any(one => HasWords(one, place))) return 2;
        Node? met = World.Pointer.Meet(place.Middle);
        while (met is not (null or Engine.Button)) met = met.Parent;
        return met == null || met == target ? 0 : 1;
    }

    static bool HasWords(Control on, Area place)
    {
        foreach (var node in on.Children)
        {
            if (node is not Control { Active: true, Alpha: > 0 } part || part is Canvas or Dialog || part.Clips && !part.Box().Meets(place)) continue;
            if (part is Label { Text: not "" } label && label.Box(label.Written).Meets(place) || HasWords(part, place)) return true;
        }
        return false;
    }

    protected override void Woken(bool awake) { if (awake) Run(Tap()); }

    IEnumerable<Wait> Tap()
    {
        while (true)
        {
            if (World!.IsLeftAlone) { yield return Beat; continue; }
            chosenFor = null; // something may have come to lie below the hand
            hand.Move(Change.Shift, new(Reach * side, 0, 0), Beat * .55);
            yield return Beat * .55;
            hand.Move(Change.Shift, default, Beat * .3, Ease.In);
            light.ScaleTo(.7f, .1, then: () => light.ScaleTo(1, Beat * .4));
            yield return Beat * .45;
        }
    }
}
