using static Single.Logic;

/// <summary>
/// A perk in its place. It has two faces, each with texts of its own: the open one shows its stat, the locked one what is known of it, or
/// what opens it. A click changes it.
/// </summary>
public class OptionPanel : CardButton
{
    static readonly Looks high = new("card-ready"), locked = new("card-done", Off: "card-done");

    readonly Face open, shut;
    readonly Caption lockText;
    bool isHigh;

    /// <summary>A name above its value, and a sign beside it.</summary>
    sealed class Face : Control
    {
        readonly Caption name;
        readonly Text stat;
        readonly Picture sign;

        public Face(Area area, string piece)
        {
            Area = area;
            var room = Inside;
            sign = Add(new Picture { Piece = piece, Alpha = .5f, Area = room.CutRight(38, 16) });
            name = Add(new Caption(room.CutTop(room.H * .46f, 0), "", 32, Side.Left, Theme.Soft));
            stat = Add(new Text(room, "", 38, loud: true));
            Write("", "");
        }

        public Ink Ink { set => stat.Ink = value; }
        /// <summary>Without a value the name stands in the middle.</summary>
        public void Write(string what, string value)
        {
            (name.Text, stat.Text, name.Height) = (what, value, Height * (value == "" ? 1 : .46f));
            Sign(Width - 22, value == "" ? .5f : .7f);
        }
        /// <summary>Alone with its sign, which goes to the left.</summary>
        public void Told(bool told)
        {
            (name.Active, stat.Active) = (!told, !told);
            Sign(told ? 28 : Width - 22, told ? .5f : .7f);
        }

        void Sign(float x, float share) => sign.Area = new Area(x, Height * share, 0, 0).Inner(38, 38);
    }

    public OptionPanel(Area area) : base(area)
    {
        var room = Inside.In(24, 10);
        open = Add(new Face(room, "Sign/+refresh"));
        shut = Add(new Face(room, "Sign/+lock") { Ink = Theme.Soft, Active = false });
        lockText = shut.Add(new Caption(shut.Inside with { X = 60, W = room.W - 60 }, "", 32, Side.Left, Theme.Soft));
        IsHigh = false;
    }

    public bool IsLock
    {
        get => shut.Active;
        set { (open.Active, shut.Active) = (!value, value); Lay(); }
    }

    /// <summary>The best kinds shine.</summary>
    public bool IsHigh { get => isHigh; set { isHigh = value; open.Ink = value ? Theme.Price : Theme.Ink; Lay(); } }
    public void AddListener(Action action) => Tap += action;

    void Lay()
    {
        if (IsLock) Looks = locked; else if (isHigh) Looks = high; else Chosen = false;
    }

    public void SetStat(StatInfo stat) => SetStat(stat.stat, stat.value);
    public void SetStat(StatName stat, Number value) => Write(open, stat, value);

    /// <summary>It is known, and still locked.</summary>
    public void SetLockStat(StatInfo stat) => SetLockStat(stat.stat, stat.value);

    public void SetLockStat(StatName stat, Number value)
    {
        Write(shut, stat, value);
        Tell("");
    }

    /// <summary>What opens it.</summary>
    public void SetLockText(string text) => Tell(text);

    void Tell(string text)
    {
        lockText.Text = text;
        shut.Told(text != "");
    }

    static void Write(Face face, StatName stat, Number value) =>
        face.Write(Word.GetStatName(stat), stat == StatName.None ? "" : Word.GetStatValue(stat, value));
}
