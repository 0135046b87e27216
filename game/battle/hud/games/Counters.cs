namespace Util.Battle;

/// <summary>A number on a plate, with a picture before it.</summary>
public abstract class Tally : BattleUI
{
    readonly White countText;

    protected Tally(string picture)
    {
        Area = new(220, 0, 560, 112);
        Add(new Glass(Inside) { Solid = false });
        Add(new Picture { Piece = picture, Area = new(15, 1, 110, 110) });
        countText = Add(new White(new(130, 0, 400, 112), "", 64, Side.Centre));
    }

    public override void SetText(string title) => countText.Text = title;
}

/// <summary>How many have been beaten, of all there are.</summary>
public sealed class EnemyCounter() : Tally("Menu/Party")
{
    public static string GetCountString(int count, int maxCount) => $"{count} / {maxCount}";
}

/// <summary>The wave that is being fought.</summary>
public sealed class WaveCounter() : Tally("Menu/Contents");

/// <summary>The counter of a booth, between two rows of bulbs.</summary>
public sealed class ScoreBoard : BattleUI
{
    readonly White countText;

    public ScoreBoard()
    {
        Area = new(285, 56, 430, 150); // below the states of whom it counts
        Add(new Picture { Piece = "marquee", Area = Inside });
        for (int i = 0; i < 20; i++) Add(new Glow(30 + i % 10 * 41, i < 10 ? 6 : 144, 12, "#fff6c0", 1));
        countText = Add(new White(Inside.In(24, 10), "", 104, Side.Centre, Theme.Bright));
    }

    public static string GetCountString(int count, int maxCount) => EnemyCounter.GetCountString(count, maxCount);
    public override void SetText(string title) => countText.Text = title;
}

/// <summary>A lamp for each attempt: a star when it went well, a cross when it didn't. They stand below the game that they count.</summary>
public sealed class Counter : BattleUI, IFrame
{
    const int Most = 6;
    const float Step = 116, Top = 204, Gap = 26;

    sealed class Lamp : Control
    {
        readonly Picture star;
        readonly Glow light;

        public Lamp()
        {
            Size = new(100, 100);
            Add(new Picture { Piece = "round-plain", Area = Inside });
            light = Add(new Glow(50, 50, 90, "#ffe27a", .9f));
            star = Add(new Picture { Area = Inside.Inner(84, 84) });
            IsOn = null;
        }

        /// <summary>Null: still to come.</summary>
        public bool? IsOn
        {
            set
            {
                light.Active = value == true;
                star.Piece = value switch { true => "Menu/Star", false => "Sign/close", _ => "Menu/StarEmpty" };
                star.Tint = value == false ? "#ff7f78" : Ink.White;
            }
        }
    }

    public Counter()
    {
        Area = new(0, Top, 1000, 110);
        for (int i = 0; i < Most; i++) Add(new Lamp());
        SetMaxCount(3);
    }

    /// <summary>So many, all dark.</summary>
    public override void SetMaxCount(int count)
    {
        for (int i = 0; i < Most; i++)
        {
            var lamp = (Lamp)Children[i];
            (lamp.Active, lamp.X, lamp.IsOn) = (i < count, Width / 2 + (i - count / 2f) * Step + (Step - lamp.Width) / 2, null);
        }
    }

    public override void SetCount(int index, bool isOn)
    {
        var lamp = (Lamp)Children[index];
        lamp.IsOn = isOn;
        lamp.Punch(.3f, .2);
    }

    void IFrame.Frame(double seconds)
    {
        float top = Top;
        foreach (var other in Parent!.Children)
            if (other is TimeStop or RPS or FastTouch && other.Active) top = MathF.Max(top, ((Control)other).Area.Bottom + Gap);
        Y = top;
    }
}
