using System.Numerics;

namespace Tests;

/// <summary>
/// Looks at all canvases as they are drawn, and names what a player would call broken: a text that leaves its room or the window,
/// lies on another one or sticks out over its plate, and a text or a button with something over it.
/// </summary>
sealed class Eye
{
    /// <summary>Pixels that letters may be off.</summary>
    const float Grace = 1.5f;

    /// <summary>Where ink lies in the window, and on which of the things that float above the others.</summary>
    readonly record struct Ink(Control Of, Area At, Control? On);

    /// <summary>In the order of drawing.</summary>
    readonly List<Ink> inks = [];
    readonly List<string> found = [];
    readonly Area view;

    Eye(World world)
    {
        view = Canvas.View(world.Screen);
        foreach (var layer in world.Layers.OrderBy(layer => layer.Depth))
            if (layer is Canvas { Shown: true } canvas) Read(canvas, view, view, null);
        Compare();
    }

    public static List<string> Faults(World world) => [.. new Eye(world).found.Distinct()];

    /// <summary>Everything that can be read.</summary>
    public static IEnumerable<string> Texts(Node node) => !node.Active || node is Control { Alpha: 0 } ? []
        : (node is Label { Text: not "" } label ? [label.Text] : Enumerable.Empty<string>()).Concat(node.Children.SelectMany(Texts));

    /// <summary>`seen`: what is clipped lies outside of it. `room`: what lies outside of it is cut off for good; lists can be scrolled.</summary>
    void Read(Control parent, Area seen, Area room, Control? on)
    {
        foreach (var child in parent.Children.OfType<Control>())
        {
            if (!child.Active || child.Alpha < .05f || child is Canvas) continue;
            var (seenHere, roomHere) = (seen, room);
            if (child.Clips)
            {
                seenHere = Cut(seen, Box(child, child.Span));
                roomHere = child.Parent is not Scroll scroll ? Cut(room, seenHere)
                    : scroll.Across ? seenHere with { X = -1e5f, W = 2e5f } : seenHere with { Y = -1e5f, H = 2e5f };
            }
            var onHere = child is Tip or ToastPlate ? child : on;
            if (!child.Unseen) Note(child, seenHere, roomHere, onHere);
            Read(child, seenHere, roomHere, onHere);
        }
    }

    void Note(Control control, Area seen, Area room, Control? on)
    {
        Area at;
        // a veil, or a panel that can be dragged away: what lies behind it is another picture
        if (control is Movable || control is Fill { Alpha: > .5f } && Holds(Box(control, control.Span), view)) Compare();
        if (control is Label { Text: not "" } label)
        {
            at = Box(label, Letters(label));
            if (label.Set.Overflows) found.Add($"{Say(label)} needs more than {label.Span.X:0} x {label.Span.Y:0}");
            else if (!Holds(room, at)) found.Add($"{Say(label)} is cut off");
        }
        else if (control is Entry { Text: "" } entry && Typeset.Measure(entry.Hint, entry.Em * Typeset.Least) > entry.Span.X)
        {
            found.Add($"\"{entry.Hint}\" needs more than {entry.Span.X:0}");
            return;
        }
        else if (control is Picture { Sprite: not null, Fill: > 0 } picture && !IsLight(picture)) at = Box(control, control.Span);
        else return;
        at = Cut(seen, at);
        if (at is { W: > 0, H: > 0 }) inks.Add(new(control, at, on));
    }

    /// <summary>What may lie over or under a text: light, what fills a bar, the veils and marks of slots, the finger of the guide.</summary>
    static bool IsLight(Picture picture) =>
        picture is Glow or Rays || picture.Piece.StartsWith("fill-") || picture.Piece is "slot-veil" or "slot-pick" or "finger";

    void Compare()
    {
        for (int i = 0; i < inks.Count; i++)
        {
            if (inks[i].Of is not (Label or Engine.Button)) continue;
            LookAbove(i);
            if (inks[i].Of is Label) LookBelow(i);
        }
        inks.Clear();
    }

    void LookAbove(int which)
    {
        var (of, at, on) = inks[which];
        for (int i = which + 1; i < inks.Count; i++)
            if (inks[i].On == on && Meet(inks[i].At, at) && !Within(inks[i].Of, of)) found.Add($"{Say(of)} lies under {Say(inks[i].Of)}");
    }

    void LookBelow(int text)
    {
        var (of, at, _) = inks[text];
        for (int i = text - 1; i >= 0; i--)
        {
            if (inks[i].Of is Label || !Meet(inks[i].At, at)) continue;
            if (Holds(inks[i].At, at)) break; // it lies on this
            found.Add($"{Say(of)} sticks out over {Say(inks[i].Of)}");
        }
    }

    static bool Within(Node? node, Node above)
    {
        while (node != null && node != above) node = node.Parent;
        return node != null;
    }

    static string Say(Control control) => control is Label label ? $"\"{label.Text.Trim()}\"" : $"{(control as Picture)?.Piece} {control.Name} of {control.Parent?.Name}";

    /// <summary>From the top of the capitals to just below the line.</summary>
    static Area Letters(Label label)
    {
        var (set, room) = (label.Set, label.Span);
        float rest = set.Height * (set.Lines - 1) / set.Lines, half = set.Em * .34f;
        float x = label.Side switch { Side.Left => 0, Side.Centre => (room.X - set.Width) / 2, _ => room.X - set.Width };
        float y = label is { Wrap: Wrap.Text, Middle: false } ? set.Em * .62f : (room.Y - rest) / 2;
        return new(x, y - half, set.Width, rest + 2 * half);
    }

    static Area Box(Control control, Vector2 size) => Box(control, new Area(0, 0, size.X, size.Y));
    static Area Box(Control control, Area area)
    {
        Vector2 a = Vector2.Transform(area.At, control.Pixels), b = Vector2.Transform(area.At + area.Size, control.Pixels);
        var (min, max) = (Vector2.Min(a, b), Vector2.Max(a, b));
        return new(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    static Area Cut(Area a, Area b)
    {
        float x = MathF.Max(a.X, b.X), y = MathF.Max(a.Y, b.Y);
        return new(x, y, MathF.Min(a.Right, b.Right) - x, MathF.Min(a.Bottom, b.Bottom) - y);
    }

    static bool Holds(Area room, Area a) => a.X >= room.X - Grace && a.Y >= room.Y - Grace && a.Right <= room.Right + Grace && a.Bottom <= room.Bottom + Grace;
    static bool Meet(Area a, Area b) => a.X + Grace < b.Right && b.X + Grace < a.Right && a.Y + Grace < b.Bottom && b.Y + Grace < a.Bottom;
}
