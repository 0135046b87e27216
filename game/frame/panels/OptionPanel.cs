using Single;
using static Single.Logic;

/// <summary>A perk in its place: its stat, or what opens it. A click changes it.</summary>
public class OptionPanel : Engine.Button
{
    readonly Caption nameText;
    readonly Text statText;
    readonly Picture sign;
    readonly Caption lockText;
    bool isLock, isHigh;

    public OptionPanel(Area area)
    {
        Area = area;
        var room = Inside.In(24, 10);
        sign = Add(new Picture { Piece = "Sign/+refresh", Alpha = .5f, Area = room.CutRight(38, 16).Inner(38, 38).Moved(0, area.H * .2f) });
        nameText = Add(new Caption(room.CutTop(room.H * .46f, 0), "", 32, Side.Left, Theme.Soft));
        statText = Add(new Text(room, "", 38, loud: true));
        lockText = Add(new Caption(Inside.In(24, 10) with { X = 84, W = area.W - 108 }, "", 32, Side.Left, "#a58fa8"));
        Dress();
    }

    public bool IsLock { set { isLock = value; Dress(); } }
    /// <summary>The best kinds shine.</summary>
    public bool IsHigh { set { isHigh = value; Dress(); } }
    public void AddListener(Action action) => Tap += action;

    public void SetStat(StatInfo stat) => SetStat(stat.stat, stat.value);
    public void SetStat(StatName stat, Number value) => Write(stat, stat == StatName.None ? "" : Word.GetStatValue(stat, value));

    /// <summary>It is known, and still locked.</summary>
    public void SetLockStat(StatInfo stat) => SetLockStat(stat.stat, stat.value);

    public void SetLockStat(StatName stat, Number value)
    {
        SetStat(stat, value);
        lockText.Text = "";
        Dress();
    }

    /// <summary>What opens it.</summary>
    public void SetLockText(string text)
    {
        Write("", "");
        lockText.Text = text;
        Dress();
    }

    void Write(StatName stat, string value) => Write(Word.GetStatName(stat), value);
    void Write(string name, string value) => (nameText.Text, statText.Text) = (name, value);

    void Dress()
    {
        Piece = isLock ? "card-done" : isHigh ? "card-ready" : "card";
        sign.Piece = isLock ? "Sign/+lock" : "Sign/+refresh";
        statText.Ink = isLock ? "#a58fa8" : isHigh ? Theme.Price : Theme.Ink;
        nameText.Alpha = isLock ? .7f : 1;
        bool told = isLock && lockText.Text != "";
        (nameText.Active, statText.Active, lockText.Active) = (!told, !told, told);
        sign.Area = told ? new Area(52, Height / 2, 0, 0).Inner(38, 38) : new Area(Width - 46, Height * .7f, 0, 0).Inner(38, 38);
    }

    protected override void Dressed(Mood mood)
    {
        Effect = mood == Mood.Hover && Tap != null ? new(30, 0, 0, 0) : default;
        this.Spring(mood);
    }
}
