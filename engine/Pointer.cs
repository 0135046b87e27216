using System.Numerics;

namespace Engine;

/// <summary>
/// Brings what the pointer does to the canvases, the highest first: who is hovered, pressed, clicked, dragged. A press belongs to
/// the control that took it until it ends. A drag may be taken over by a control further up, such as a list; then nothing is clicked.
/// </summary>
public sealed class Pointer
{
    /// <summary>Canvas units within which a press stays a click.</summary>
    const float Slack = 14;
    /// <summary>Seconds of stillness before a hint.</summary>
    const double Patience = .35;
    /// <summary>Seconds within which a second click at the same place was meant for the same thing.</summary>
    const double Double = .3;

    readonly World world;
    Vector2 start;
    Control? pressed, dragged, met;
    bool moved, rested;
    /// <summary>What was clicked needs no hint until the pointer goes on, however the hand trembles.</summary>
    bool answered;
    double still;
    (Control On, Vector2 At, double Time)? last;

    /// <summary>The control under the pointer.</summary>
    public Control? Over { get; private set; }

    internal Pointer(World world)
    {
        this.world = world;
        var input = world.Input;
        input.Moved += Move; input.PointerDown += Down; input.PointerUp += Up; input.Wheeled += Wheel;
    }

    Vector2 At => world.Input.Pointer;

    /// <summary>The foremost control at a pixel; a canvas when it has nothing there.</summary>
    public Control? Meet(Vector2 pixel)
    {
        var layers = world.Layers;
        world.Order();
        for (int i = layers.Count - 1; i >= 0; i--)
            if (layers[i] is Canvas { Shown: true } canvas && canvas.Meet(pixel) is { } found) return found;
        return null;
    }

    /// <summary>Things may have moved under a resting pointer.</summary>
    internal void Look()
    {
        if (!rested && world.Timeline.Now - still >= Patience)
        {
            rested = true;
            if (!world.Input.Pressed) Ask(Over, static (c, t, _) => c.Rest(t), default, At);
        }
        var now = Meet(At);
        if (now == Over) return;
        var before = Over;
        Over = now;
        for (var c = before; c != null; c = c.Parent as Control) if (!c.Destroyed && !Within(c, now)) c.Hover(false);
        for (var c = now; c != null; c = c.Parent as Control) if (!Within(c, before)) c.Hover(true);
    }

    static bool Within(Control c, Control? lower)
    {
        for (Node? at = lower; at != null; at = at.Parent) if (at == c) return true;
        return false;
    }

    static Control? Living(Control? c) => c is { Awake: true } ? c : null;

    void Move()
    {
        answered &= IsNear(start);
        if (!answered) (still, rested) = (world.Timeline.Now, false);
        Look();
        if (Living(dragged) is { } d) { d.Drag(d.Touch(At, start)); return; }
        if (met == null || moved || !world.Input.Pressed) return;
        if (IsNear(start)) return;
        moved = true;
        dragged = Ask(met, static (c, t, _) => c.DragStart(t), default, start);
        if (dragged == null) return;
        if (dragged != pressed) Let(lost: true);
        dragged.Drag(dragged.Touch(At, start));
    }

    void Down()
    {
        start = At; moved = false; dragged = null; rested = answered = true;
        Look();
        if (IsSecond()) return;
        met = Over;
        pressed = Ask(met, static (c, t, _) => c.Press(t), default, start);
        world.Keys.PointAt(met);
    }

    /// <summary>Who clicks twice hits nothing that the first click has opened there, or laid bare.</summary>
    bool IsSecond() => last is var (on, at, time) && !Within(on, Over) && !(on.Partner is { } other && Within(other, Over))
        && world.Timeline.Now - time < Double && IsNear(at);

    bool IsNear(Vector2 at) => Vector2.Distance(At, at) < Slack * Canvas.Fit(Canvas.View(world.Screen));

    void Up()
    {
        Look();
        var from = met; met = null;
        if (Living(dragged) is { } d) d.DragEnd(d.Touch(At, start));
        bool taken = dragged != null && dragged != pressed;
        dragged = null;
        var held = Living(pressed);
        Let(lost: false);
        if (taken || from == null) return;
        last = (held ?? from, At, world.Timeline.Now);
        // a click is a press and a release on the same control, whatever lies upon it
        if (held != null) { if (Within(held, Over)) held.Click(held.Touch(At, start)); }
        else if (Over == from) Ask(from, static (c, t, _) => c.Click(t), default, start);
    }

    void Let(bool lost)
    {
        var held = Living(pressed);
        pressed = null;
        held?.Release(held.Touch(At, start), lost);
    }

    void Wheel(Vector2 notches) => Ask(Meet(At), static (c, t, n) => c.Wheel(t, n), notches, At);

    /// <summary>The first that takes it, from the control upwards.</summary>
    Control? Ask(Control? c, Func<Control, Touch, Vector2, bool> act, Vector2 with, Vector2 from)
    {
        for (; c != null; c = c.Parent as Control)
            if (c.Awake && act(c, c.Touch(At, from), with)) return c;
        return null;
    }
}
