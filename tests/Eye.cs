using System.Numerics;

namespace Tests;

/// <summary>
/// Looks at all canvases as they are drawn, and names what a player would call broken: a text, a card or a button that hangs out of the window,
/// a text that leaves its room, lies on another one or sticks out over its plate, and a text or a button with something over it.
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
                seenHere = Cut(seen, child.Box());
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
        if (control is Movable || control is Fill { Alpha: > .5f } && Holds(control.Box(), view)) Compare();
        if ((control is Card or Engine.Button) && !Holds(room, control.Box())) found.Add($"{Say(control)} is cut off");
        if (control is Label { Text: not "" } label)
        {
            at = label.Box(label.Written);
            if (label.Set.Overflows) found.Add($"{Say(label)} needs more than {label.Span.X:0} x {label.Span.Y:0}");
            else if (!Holds(room, at)) found.Add($"{Say(label)} is cut off");
        }
        else if (control is Entry { Text: "" } entry && Typeset.Measure(entry.Hint, entry.Em * Typeset.Least) > entry.Span.X)
        {
            found.Add($"\"{entry.Hint}\" needs more than {entry.Span.X:0}");
            return;
        }
        else if (control is Picture { Sprite: not null, Fill: > 0 } picture && !IsLight(picture)) at = control.Box();
        else return;
        at = Cut(seen, at);
        if (at is { W: > 0, H: > 0 }) inks.Add(new(control, at, on));
    }

    /// <summary>What may lie over or under a text: light, what fills a bar, the veils and marks of slots.</summary>
    static bool IsLight(Picture picture) => picture is Glow or Rays || picture.Piece.StartsWith("fill-") || picture.Piece is "slot-veil" or "slot-pick";
    /// <summary>The guide's hand may lie over everything but words.</summary>
    static bool IsHand(Control control) => control is Picture { Piece: "finger" };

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
            if (inks[i].On == on && Meet(inks[i].At, at) && !Within(inks[i].Of, of) && (of is Label || !IsHand(inks[i].Of))) found.Add($"{Say(of)} lies under {Say(inks[i].Of)}");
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

    static Area Cut(Area a, Area b)
    {
        float x = MathF.Max(a.X, b.X), y = MathF.Max(a.Y, b.Y);
        return new(x, y, MathF.Min(a.Right, b.Right) - x, MathF.Min(a.Bottom, b.Bottom) - y);
    }

    static bool Holds(Area room, Area a) => a.X >= room.X - Grace && a.Y >= room.Y - Grace && a.Right <= room.Right + Grace && a.Bottom <= room.Bottom + Grace;
    static bool Meet(Area a, Area b) => a.X + Grace < b.Right && b.X + Grace < a.Right && a.Y + Grace < b.Bottom && b.Y + Grace < a.Bottom;
}
