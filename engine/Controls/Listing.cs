namespace Engine;

/// <summary>
/// A list of any length: only the rows in view are built. A row is made from its thing and its rectangle, anew whenever another
/// thing stands in its place. The list is asked each frame, so it is always current.
/// </summary>
public class Listing<T> : Scroll
{
    readonly Func<IReadOnlyList<T>> things;
    readonly Func<T, Area, Control> make;
    readonly List<(int Index, T Thing, Control Row)> rows = [];

    public Listing(Func<IReadOnlyList<T>> things, Func<T, Area, Control> make) => (this.things, this.make) = (things, make);

    /// <summary>The height of a row; its width when the list goes sideways.</summary>
    public float Tall { get; set; } = 124;
    public float Gap { get; set; } = Area.Gap;
    public int Columns { get; set; } = 1;
    /// <summary>Rows that exist now.</summary>
    public int Built => rows.Count;

    /// <summary>Makes all rows anew: something in them has changed.</summary>
    public void Refresh()
    {
        foreach (var row in rows) row.Row.Destroy();
        rows.Clear();
        if (World != null) Lay();
    }

    /// <summary>Brings a thing into sight.</summary>
    public void Show(int index)
    {
        float at = index / Columns * (Tall + Gap);
        Show(at, at + Tall);
    }

    protected override void Lay()
    {
        var all = things();
        float step = Tall + Gap;
        Length = (all.Count + Columns - 1) / Columns * step - Gap;
        base.Lay();
        int first = Math.Max(0, (int)((Offset - Bleed.Y) / step)) * Columns;
        int last = Math.Min(all.Count, ((int)((Offset + (Across ? Span.X : Span.Y) + Bleed.Y) / step) + 1) * Columns);
        for (int i = rows.Count - 1; i >= 0; i--)
        {
            var (index, thing, row) = rows[i];
            if (index >= first && index < last && EqualityComparer<T>.Default.Equals(thing, all[index]) && !row.Destroyed) continue;
            row.Destroy();
            rows.RemoveAt(i);
        }
        for (int i = first; i < last; i++) if (!Has(i)) rows.Add((i, all[i], Inner.Add(Make(all[i], i))));
    }

    bool Has(int index)
    {
        foreach (var row in rows) if (row.Index == index) return true;
        return false;
    }

    Control Make(T thing, int index)
    {
        float room = Across ? Height : Width, side = (room - (Columns - 1) * Gap) / Columns;
        var row = make(thing, Across ? new(0, 0, Tall, side) : new(0, 0, side, Tall));
        float along = index / Columns * (Tall + Gap), aside = index % Columns * (side + Gap);
        row.At = Across ? new(along, aside) : new(aside, along);
        return row;
    }
}
