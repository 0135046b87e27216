using System.Numerics;

namespace Engine;

/// <summary>
/// Brings keys to the control that has the focus and upwards from there; what nobody took goes to the canvases, the highest first.
/// Tab and arrows move the focus among what can be clicked.
/// </summary>
public sealed partial class Keys
{
    readonly World world;
    readonly List<Control> reach = [];
    readonly List<Scroll> lists = [];
    Control? focus;

    /// <summary>The focus came by key: only then is it worth showing.</summary>
    public bool Shows { get; private set; }

    public Control? Focus
    {
        get => focus is { Awake: true } ? focus : null;
        set
        {
            if (focus == value) return;
            var before = focus;
            focus = value;
            if (before is { Destroyed: false }) before.Focus(false);
            Focus?.Focus(true);
        }
    }

    /// <summary>Back to where it was, on a screen that was made anew.</summary>
    public void Return(Control to, bool shows) { Shows = shows; Focus = to; }

    internal Keys(World world)
    {
        this.world = world;
        world.Input.KeyDown += Down;
    }

    /// <summary>The pointer was pressed here: the focus goes along, or nowhere.</summary>
    internal void PointAt(Control? c)
    {
        Shows = false;
        while (c is { TakesFocus: false }) c = c.Parent as Control;
        Focus = c;
    }

    void Down(Key key, bool repeats)
    {
        // what lies under a veil or a barrier hears nothing
        if (Focus is { IsFree: true } now)
            for (var c = now; c != null; c = c.Parent as Control) if (c is not Canvas && c.KeyDown(key, repeats)) return;
        if (Step(key) || ToList(key)) return;
        world.Order();
        var layers = world.Layers;
        for (int i = layers.Count - 1; i >= 0; i--) if (layers[i] is Canvas { Shown: true } canvas && canvas.KeyDown(key, repeats)) return;
        Seek(key);
    }

    /// <summary>A tab or an arrow that nobody wants asks where one is.</summary>
    public void Seek(Key key, Control? first = null)
    {
        if (Focus != null || key != Key.Tab && Way(key) == default) return;
        if (first is not { TakesFocus: true, IsFree: true })
        {
            Gather();
            first = reach.Count == 0 ? null : reach[key == Key.Tab && Backwards ? ^1 : 0];
        }
        if (first != null) Return(first, true);
    }

    bool Backwards => world.Input.Held.HasFlag(Held.Shift);

    static Vector2 Way(Key key) =>
        key switch { Key.Left => new(-1, 0), Key.Right => new(1, 0), Key.Up => new(0, -1), Key.Down => new(0, 1), _ => default };

    bool Step(Key key)
    {
        var way = Way(key);
        if (Focus is not { } now || key != Key.Tab && way == default) return false;
        Gather();
        if (reach.Count == 0) return false;
        int at = reach.IndexOf(now);
        var next = way != default && at >= 0 ? Nearest(now, way) : reach[Backwards ? (at <= 0 ? reach.Count : at) - 1 : (at + 1) % reach.Count];
        Shows = true;
        // at the edge of a list more of it comes into view
        if (next == null)
        {
            if (now.Above<Scroll>() is { } list) list.Nudge(way); else ToList(key);
            return true;
        }
        Focus = null;
        Focus = next;
        next.Above<Scroll>()?.Reveal(next);
        return true;
    }

    /// <summary>Arrows and pages move the list under the pointer, else the only one there is.</summary>
    bool ToList(Key key)
    {
        var list = world.Pointer.Over?.Above<Scroll>();
        if (list is not { Most: > 0 })
        {
            lists.Clear();
            world.Order();
            foreach (var layer in world.Layers) if (layer is Canvas { Shown: true } canvas) Lists(canvas);
            list = lists.Count == 1 ? lists[0] : null;
        }
        return list != null && (list.KeyDown(key, false) || Way(key) is var way && way != default && list.Nudge(way));
    }

    void Lists(Control c)
    {
        if (!c.Active) return;
        if (c is Scroll { Most: > 0, IsFree: true } list) lists.Add(list);
        for (int i = 0; i < c.Children.Count; i++) if (c.Children[i] is Control child and not Canvas) Lists(child);
    }

    /// <summary>All that take the focus and aren't covered, in the order in which they are read.</summary>
    public IReadOnlyList<Control> Gather()
    {
        reach.Clear();
        world.Order(); // first: whoever asks what lies on top would put them in order meanwhile
        foreach (var layer in world.Layers)
            if (layer is Canvas { Shown: true } canvas) reach.AddRange(Reading.Of(canvas));
        return reach;
    }

    Control? Nearest(Control from, Vector2 way)
    {
        var at = from.Heart;
        Control? best = null;
        float least = float.MaxValue;
        foreach (var c in reach)
        {
            var to = c.Heart - at;
            float ahead = Vector2.Dot(to, way), aside = MathF.Abs(to.X * way.Y) + MathF.Abs(to.Y * way.X);
            if (c == from || ahead < 1 || aside > ahead * 2) continue;
            if (ahead + aside * 2 < least) (best, least) = (c, ahead + aside * 2);
        }
        return best;
    }
}
