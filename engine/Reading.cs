namespace Engine;

/// <summary>
/// The order in which the keyboard comes to things: the one in which they are read. What lies side by side is taken from the left, what lies
/// below each other from the top, and each part to its end before the next begins. A screen may build them in any order.
/// </summary>
static class Reading
{
    /// <summary>Some that belong together, and where they lie in the window.</summary>
    readonly record struct Part(List<Control> Inside, Area Box);

    /// <summary>A label may hang over the edge of its neighbour: so much of each end doesn't count.</summary>
    const float Edge = .1f;

    /// <summary>All that take the focus and aren't covered.</summary>
    public static List<Control> Of(Control c)
    {
        List<Control> all = [];
        if (!c.Active) return all;
        if (c.TakesFocus && c.IsFree) all.Add(c);
        List<Part> parts = [];
        List<Control> last = [];
        for (int i = 0; i < c.Children.Count; i++)
        {
            if (c.Children[i] is not Control child || child is Canvas || Of(child) is not { Count: > 0 } inside) continue;
            if (child.IsWayOut) last.AddRange(inside);
            // a group that is no picture has no edge that one sees
            else parts.Add(new(inside, child is Picture ? child.Box() : inside.Select(one => one.Box()).Aggregate((one, other) => one.Around(other))));
        }
        foreach (var part in Order(parts, down: true)) all.AddRange(part.Inside);
        all.AddRange(last);
        return all;
    }

    /// <summary>Cut into rows, these into columns, and so on. What can't be cut either way stays as it is.</summary>
    static IEnumerable<Part> Order(List<Part> parts, bool down, bool again = false)
    {
        if (parts.Count < 2) return parts;
        List<List<Part>> cut = [];
        float end = float.MinValue;
        foreach (var part in parts.OrderBy(part => down ? part.Box.Y : part.Box.X))
        {
            var (from, length) = down ? (part.Box.Y, part.Box.H) : (part.Box.X, part.Box.W);
            if (from + length * Edge >= end) cut.Add([]);
            cut[^1].Add(part);
            end = MathF.Max(end, from + length * (1 - Edge));
        }
        return cut.Count > 1 ? cut.SelectMany(some => Order(some, !down)) : again ? parts : Order(parts, !down, again: true);
    }
}
