/// <summary>What a screen is divided into: a picture and a name.</summary>
public readonly record struct Tab(string Icon, Words Name);

/// <summary>The tabs of a screen, down its left side. The chosen one is the scarf that lies over the sheet's edge; a locked one says why.</summary>
public class Tabs : Control, IChoice
{
    readonly Part[] all;
    readonly Picture scarf;
    readonly float tall, gap;
    readonly Action<int>? changed;
    int on = -1;

    public Tabs(Area area, IReadOnlyList<Tab> tabs, int on = 0, Action<int>? changed = null, float tall = 112, float gap = 18)
    {
        Area = area;
        (this.tall, this.gap, this.changed) = (tall, gap, changed);
        var names = new Peers();
        all = [.. tabs.Select((tab, i) => Add(new Part(tab, new(0, i * (tall + gap), area.W - 18, tall), names) { Name = $"{i}", Tap = () => On = i }))];
        scarf = Add(new Picture { Piece = "tab-on", Size = new(area.W + 28, tall + 8), Solid = true });
        scarf.Index = 0;
        Choose(on);
    }

    public int On { get => on; set { if (on == value) return; Choose(value); changed?.Invoke(value); } }

    public void SetDot(int index, bool shown) => all[index].Dot.Active = shown;
    /// <summary>Closed while `when`: a click on it says why. The chosen one stays chosen.</summary>
    public void SetLocked(int index, Words why, bool when = true) => all[index].Off(why, when);

    sealed class Part : Engine.Button
    {
        static readonly Looks looks = new("tab", "tab-hover", Off: "tab-off");

        readonly Picture icon, bolt;
        readonly Caption name;
        bool chosen;

        public Dot Dot { get; }

        public Part(Tab tab, Area area, Peers names)
        {
            Area = area;
            icon = Add(new Picture { Piece = tab.Icon });
            name = Add(new Caption(default, tab.Name, 34, Side.Left, rim: Theme.Rim) { Peers = names });
            bolt = Add(new Picture { Piece = "Sign/lock", Area = new Area(80, Height / 2 + Height * .2f, 0, 0).Inner(46, 46) }); // on the picture: names need their room
            Dot = Add(new Dot(Width - 8, 10) { Active = false });
            Looks = looks;
        }

        /// <summary>The scarf lies in its place.</summary>
        public bool Chosen { set { Unseen = chosen = value; Lay(); } }
        protected override bool Gives => false;
        protected override void Dressed(Mood mood) { if (Dot != null) Lay(); }

        void Lay()
        {
            float picture = MathF.Min(chosen ? 88 : 80, Height * .82f);
            icon.Area = new Area(54, Height / 2, 0, 0).Inner(picture, picture);
            (icon.Tint, icon.Alpha) = Enabled ? (Ink.White, 1) : (Theme.Dark, .8f);
            bolt.Active = !Enabled;
            name.Area = new(104, 8, Width - 116, Height - 16);
            name.Rim = chosen ? Theme.WarmRim : Theme.Rim;
            name.Ink = Enabled ? Theme.White : "#a99fdc";
        }
    }

    /// <summary>Without telling anybody.</summary>
    public void Choose(int index)
    {
        on = index;
        for (int i = 0; i < all.Length; i++) all[i].Chosen = i == on;
        scarf.Active = on >= 0;
        if (on < 0) return;
        var to = new System.Numerics.Vector2(-10, on * (tall + gap) - 4);
        if (World == null) scarf.At = to; else scarf.MoveTo(to, .12);
    }
}
