/// <summary>What a screen is divided into: a picture, a name, and whether it is still locked.</summary>
public readonly record struct Tab(string Icon, Words Name, bool Locked = false);

/// <summary>The tabs of a screen, down its left side. The chosen one is the scarf that lies over the sheet's edge; a locked one says why.</summary>
public class Tabs : Control, IChoice
{
    static readonly Looks looks = new("tab", "tab-hover"), shut = new("tab-off");

    readonly (Engine.Button Button, Picture Icon, Caption Name, Dot Dot)[] all;
    readonly Picture scarf;
    readonly IReadOnlyList<Tab> tabs;
    readonly float tall, gap;
    int on = -1;

    public Tabs(Area area, IReadOnlyList<Tab> tabs, int on = 0, Action<int>? changed = null, float tall = 112, float gap = 18)
    {
        (Area, this.tabs, this.tall, this.gap) = (area, tabs, tall, gap);
        all = [.. tabs.Select(Make)];
        scarf = Add(new Picture { Piece = "tab-on", Size = new(area.W + 28, tall + 8), Solid = true });
        scarf.Index = 0;
        Choose(on);
        Changed = changed;
    }

    public Action<int>? Changed { get; set; }
    /// <summary>A locked one was clicked.</summary>
    public Action<int>? Refused { get; set; }
    public int On { get => on; set { if (on == value) return; Choose(value); Changed?.Invoke(value); } }

    public void SetDot(int index, bool shown) => all[index].Dot.Active = shown;

    (Engine.Button, Picture, Caption, Dot) Make(Tab tab, int i)
    {
        var button = Add(new Engine.Button { Name = $"{i}", Area = new(0, i * (tall + gap), Width - 18, tall), Looks = tab.Locked ? shut : looks });
        button.Tap = () => { if (tab.Locked) Refused?.Invoke(i); else On = i; };
        var icon = button.Add(new Picture { Piece = tab.Icon, Tint = tab.Locked ? Theme.Dark : Ink.White, Alpha = tab.Locked ? .8f : 1 });
        var name = button.Add(new Caption(default, tab.Name, 34, Side.Left, tab.Locked ? "#a99fdc" : Theme.White, Theme.Rim));
        if (tab.Locked)
            button.Add(new Picture { Piece = "Sign/lock", Alpha = .9f, Area = new Area(Width - 52, tall / 2, 0, 0).Inner(44, 44) });
        return (button, icon, name, button.Add(new Dot(Width - 26, 10) { Active = false }));
    }

    /// <summary>Without telling anybody.</summary>
    public void Choose(int index)
    {
        on = index;
        for (int i = 0; i < all.Length; i++)
        {
            var (button, icon, name, _) = all[i];
            bool chosen = i == on, locked = tabs[i].Locked;
            float picture = MathF.Min(chosen ? 92 : 80, tall * .82f);
            icon.Area = new Area(58, tall / 2, 0, 0).Inner(picture, picture);
            name.Area = new(112, 8, Width - (locked ? 196 : chosen ? 126 : 146), tall - 16);
            (name.Em, name.Rim) = chosen ? (38, Theme.WarmRim) : (34, Theme.Rim);
            button.Unseen = chosen;
        }
        scarf.Active = on >= 0;
        if (on < 0) return;
        var to = new System.Numerics.Vector2(-10, on * (tall + gap) - 4);
        if (World == null) scarf.At = to; else scarf.MoveTo(to, .12);
    }
}
