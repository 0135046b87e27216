/// <summary>One of a few, side by side. The scarf slides to the chosen one; long words get more room. A name with a slash is a picture.</summary>
public class Segments : Picture, IChoice
{
    static readonly Ink idle = "#7a5a92";

    readonly Area[] cells;
    readonly Part[] parts;
    readonly Label?[] labels;
    readonly Picture scarf;
    readonly Dot?[] dots;
    readonly Action<int>? changed;
    int on = -1;

    public Segments(Area area, IReadOnlyList<Words> names, int on = 0, Action<int>? changed = null, float em = 34)
    {
        (Area, Piece, Solid) = (area, "segment", true);
        this.changed = changed;
        cells = Share(Inside.In(6), [.. names.Select(n => Wide(n.ToString(), em))]);
        parts = new Part[names.Count];
        labels = new Label?[names.Count];
        dots = new Dot?[names.Count];
        scarf = Add(new Picture { Piece = "segment-on" });
        for (int i = 0; i < names.Count; i++)
        {
            int index = i;
            var cell = cells[i];
            var button = parts[i] = Add(new Part(this, i) { Name = $"{i}", Area = cell, Tap = () => On = index });
            var inside = button.Inside;
            string name = names[i].ToString();
            if (name.Contains('/')) button.Add(new Picture { Piece = name, Area = inside.Inner(cell.H * .86f, cell.H * .86f) });
            else labels[i] = button.Add(new Caption(inside.In(14, 4), names[i], em));
        }
        Choose(on);
    }

    public int On { get => on; set { if (on == value) return; Choose(value); changed?.Invoke(value); } }

    /// <summary>It has a lock; what a click on it says is up to whoever is told of it.</summary>
    public void SetLocked(int index, bool locked)
    {
        var (part, cell) = (parts[index], cells[index]);
        if (locked && part.Bolt == null && labels[index] is { } label)
            part.Bolt = part.Add(new Picture { Piece = "Sign/lock", Tint = idle, Area = new Area(cell.W / 2 - Typeset.Measure(label.Text, label.Em, true) / 2 - 28, cell.H / 2, 0, 0).Inner(36, 36) });
        if (part.Bolt != null) part.Bolt.Active = locked;
    }

    /// <summary>There is something to do in this one. The dot stays by its words: on the border it could be the neighbour's.</summary>
    public void SetDot(int index, bool shown)
    {
        var cell = cells[index];
        float half = labels[index] is { } label ? Typeset.Measure(label.Text, label.Em, true) / 2 : cell.H * .43f;
        dots[index] ??= parts[index].Add(new Dot(MathF.Min(cell.W / 2 + half + 24, cell.W - 18), 12, 32));
        dots[index]!.Active = shown;
    }

    Round? tick;
    /// <summary>This one is in use, whichever is looked at.</summary>
    public void SetTick(int index)
    {
        tick ??= Add(new Round(new(0, 0, 44, 44), Deed.Yes, "Sign/check") { Name = "Tick", Solid = false });
        tick.At = new(cells[index].Right - 46, cells[index].Y - 10);
    }

    sealed class Part(Segments all, int index) : Engine.Button
    {
        protected override bool Gives => false;
        public Picture? Bolt { get; set; }

        protected override void Dressed(Mood mood)
        {
            if (index != all.on && all.labels[index] is { } label) label.Ink = mood == Mood.Rest ? idle : Theme.Ink;
        }
    }

    static float Wide(string name, float em) => name.Contains('/') ? em : Typeset.Measure(name, em, true) + em * 1.6f;

    static Area[] Share(Area strip, float[] wide)
    {
        float even = strip.W / wide.Length, spare = wide.Max() > even ? (strip.W - wide.Sum()) / wide.Length : float.NaN;
        return [.. wide.Select(w => strip.CutLeft(float.IsNaN(spare) ? even : w + spare, 0))];
    }

    /// <summary>Without telling anybody.</summary>
    public void Choose(int index)
    {
        on = index;
        for (int i = 0; i < labels.Length; i++)
            if (labels[i] is { } label)
                (label.Ink, label.Rim) = i == on ? (Theme.White, Theme.WarmRim) : (idle, default);
        scarf.Active = on >= 0;
        if (on < 0) return;
        var to = cells[on].In(2, 1);
        if (World == null) { scarf.Area = to; return; }
        scarf.MoveTo(to.At, .12);
        scarf.SizeTo(to.Size, .12);
    }
}
