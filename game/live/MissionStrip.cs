/// <summary>One mission beside the fight: what is asked, how far it is, what it brings. Done, it lights up for a moment, and waits with a golden tick.</summary>
public class MissionStrip : Engine.Button
{
    public const float Wide = 690, Tall = 132;
    const double Shines = 3;
    static readonly Looks dark = new("glass"), lit = new("card-chosen");

    readonly ItemUI reward;
    readonly Control going, ready;
    readonly White title, text, value;
    readonly Bar bar;
    readonly Text doneTitle;
    readonly Caption doneText;
    readonly Area foot;
    Routine? shining;

    public MissionStrip(float y)
    {
        (Area, Looks) = (new(0, y, Wide, Tall), dark);
        var room = Inside.In(14);
        reward = Add(new ItemUI(room.CutLeft(room.H, 18), new()) { Solid = false });

        room.CutRight(0, 10);
        going = Add(new Control { Area = room });
        var lines = going.Inside;
        title = going.Add(new White(lines.CutTop(32, 0), "", 27, ink: Theme.Bright, thick: .14f));
        foot = lines.CutBottom(28, 2);
        text = going.Add(new White(lines, "", 34));
        value = going.Add(new White(foot, "", 26, Side.Right, thick: .14f));
        bar = going.Add(new Bar(foot.Inner(foot.W, 20), "sky"));

        ready = Add(new Control { Area = room, Active = false });
        lines = ready.Inside;
        var tick = ready.Add(new Round(lines.CutRight(92, 8).Inner(88, 88), Deed.Yes, "Sign/check") { Solid = false });
        tick.Add(new Dot(78, 10));
        doneTitle = ready.Add(new Text(lines.CutTop(36, 0), "", 28, loud: true));
        doneText = ready.Add(new Caption(lines, "", 34, Side.Left));
    }

    public bool IsDone => ready.Active;

    public void Show(string name, string dis, int count, int goal, Popup.ItemInfo? prize)
    {
        bool now = count >= goal;
        if (now != IsDone) Light(now);
        title.Text = doneTitle.Text = name;
        text.Text = doneText.Text = dis;
        value.Text = $"{Tool.NumberToString(Math.Clamp(count, 0, goal))} / {Tool.NumberToString(goal)}";
        bar.Width = foot.W - Typeset.Measure(value.Text, 26, true) - 14;
        float share = (float)count / goal;
        if (share >= bar.Share && Awake) bar.ShareTo(share); else bar.Share = share;
        if (prize != null) reward.SetInfo(prize);
    }

    void Light(bool now)
    {
        (going.Active, ready.Active) = (!now, now);
        shining?.Stop();
        Shine(now && World != null);
        if (!now || World == null) return;
        shining = After(Shines, () => Shine(false));
        Sound.PlaySfx(Sfx.Buff_Sound6);
        Punch(.08f, .2);
    }

    /// <summary>News may be the lightest thing beside the fight; what waits for a click is as dark as all else there.</summary>
    void Shine(bool on)
    {
        Looks = on ? lit : dark;
        (doneTitle.Ink, doneText.Ink) = on ? (Theme.Price, Theme.Ink) : (Theme.Bright, Theme.White);
        doneTitle.Rim = doneText.Rim = on ? default : Theme.Rim;
    }
}
