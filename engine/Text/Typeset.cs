using System.Numerics;

namespace Engine;

public enum Side { Left, Centre, Right }

public enum Wrap
{
    /// <summary>One line.</summary>
    None,
    /// <summary>One line as long as it stays large, else two even ones.</summary>
    Halves,
    /// <summary>As many lines as it takes.</summary>
    Text,
}

/// <summary>
/// How a text is to be set: the size of its letters and the room that it has, in units. No room: it never breaks nor shrinks.
/// Plain: what looks like a mark is text.
/// </summary>
public readonly record struct Style(float Em, Vector2 Room, bool Loud = false, Wrap Wrap = Wrap.None, Side Side = Side.Left, bool Middle = false,
    bool Plain = false);

/// <summary>
/// A text on its lines. What is too long shrinks, at most to <see cref="Least"/> of its size. Letters sit in the middle by their
/// capitals, not by the line. Everything is kept until the text or its room changes, and the same memory serves again.
/// </summary>
public sealed partial class Typeset
{
    public const float Least = .7f, Step = 1.32f;
    /// <summary>Units: smaller ones can't be read in a small window.</summary>
    const float Readable = 27;
    /// <summary>From the middle of the capitals down to the line on which they stand.</summary>
    const float Stand = .315f;

    struct Letter
    {
        public int Code, Number;
        public Face? Face;
        public Sprite? Icon;
        /// <summary>Its width and size as shares of the text's.</summary>
        public float Wide, Size;
        /// <summary>So much higher than its face has it, as a share of its size.</summary>
        public float Lift;
        public Ink? Ink;
        /// <summary>Where it came from in the text.</summary>
        public int At;
    }

    record struct Line(int From, int To, float Wide);

    Letter[] letters = new Letter[16];
    Line[] lines = new Line[2];
    int count, lineCount, length;
    /// <summary>Some of it runs to the left; or even most.</summary>
    bool foreign, leftward;
    Style style;
    float step;

    /// <summary>The size that it came down to.</summary>
    public float Em { get; private set; }
    /// <summary>What the widest line takes.</summary>
    public float Width { get; private set; }
    public float Height => lineCount * step;
    public int Lines => lineCount;
    /// <summary>Its letters as they stand, from left to right.</summary>
    internal string Seen => string.Concat(letters[..count].Select(letter => char.ConvertFromUtf32(letter.Code)));
    /// <summary>Where a line begins in the text.</summary>
    internal int Start(int line) => letters[lines[line].From].At;
    /// <summary>There is no room for it, even shrunk.</summary>
    public bool Overflows { get; private set; }

    static readonly Typeset ruler = new();
    /// <summary>How wide a text is on one line.</summary>
    public static float Measure(ReadOnlySpan<char> text, float em, bool loud = false)
    {
        ruler.Set(text, new(em, default, loud));
        return ruler.Width;
    }

    public void Set(ReadOnlySpan<char> text, in Style style)
    {
        this.style = style;
        Em = style.Em;
        Overflows = false;
        length = text.Length;
        Read(text);
        switch (style.Wrap)
        {
            case Wrap.Halves: SetHalves(); break;
            case Wrap.Text: SetText(); break;
            default: SetLine(); break;
        }
        if (foreign) TurnLines();
        Width = 0;
        for (int i = 0; i < lineCount; i++) Width = MathF.Max(Width, lines[i].Wide * Em);
        zoom = 0;
    }

    /// <summary>How far from the left a place in the text lies, on its first line.</summary>
    public float Reach(int place)
    {
        var (x, end, last) = (0f, 0f, -1);
        for (int i = 0; i < count; i++)
        {
            float wide = letters[i].Wide * Em;
            if (letters[i].At < place && letters[i].At > last) (last, end) = (letters[i].At, Arabic.RunsLeft(letters[i].Code) ? x : x + wide);
            x += wide;
        }
        return end;
    }

    /// <summary>The place in the text that lies nearest to here, on its first line.</summary>
    public int Near(float x)
    {
        for (int i = 0; i < count; i++)
        {
            float wide = letters[i].Wide * Em;
            if (x < wide / 2) return letters[i].At + (Arabic.RunsLeft(letters[i].Code) ? 1 : 0);
            x -= wide;
        }
        return length;
    }

    /// <summary>A share of its size, but none that can't be read, unless it was meant to be so small.</summary>
    float Smallest(float share) => style.Em < Readable ? style.Em * share : MathF.Max(style.Em * share, Readable);

    float RoomFor(float em) => style.Room.X > 0 ? style.Room.X / em : float.MaxValue;

    void SetLine()
    {
        step = Em * Step;
        Break(float.MaxValue);
        Shrink();
    }

    /// <summary>Until the widest line fits.</summary>
    void Shrink()
    {
        float wide = 0;
        for (int i = 0; i < lineCount; i++) wide = MathF.Max(wide, lines[i].Wide);
        if (style.Room.X <= 0 || wide * Em <= style.Room.X) return;
        float fit = style.Room.X / wide, least = Smallest(Least);
        Overflows = fit < least * .995f;
        Em = MathF.Max(least, MathF.Min(Em, fit));
    }

    void SetHalves()
    {
        SetLine();
        float wide = 0;
        for (int i = 0; i < lineCount; i++) wide = MathF.Max(wide, lines[i].Wide);
        if (lineCount > 1 || wide * Smallest(.86f) <= style.Room.X || style.Room.Y < style.Em * 1.5f) { step = Em * 1.06f; return; }
        // the break that leaves both lines equally long
        float left = 0, best = float.MaxValue;
        int at = 0;
        for (int i = 1; i < count; i++)
        {
            left += letters[i - 1].Wide;
            if (!CanEnd(i)) continue;
            float longer = MathF.Max(left, wide - left) + Price(i) * .3f;
            if (longer < best) (best, at) = (longer, i);
        }
        if (at == 0) return;
        lineCount = 0;
        AddLine(0, at);
        AddLine(at, count);
        Em = MathF.Min(Smallest(.86f), style.Room.Y / 2.15f);
        Overflows = false;
        Shrink();
        step = Em * 1.06f;
    }

    void SetText()
    {
        float least = Smallest(Least);
        bool fits = Break(RoomFor(Em));
        while (Em > least && (!fits || TooTall(.2f))) fits = Break(RoomFor(Em = MathF.Max(least, Em * .97f)));
        if (!fits) Break(RoomFor(Em), tear: true);
        Overflows = TooTall(.3f);
        if (fits && lineCount > 1 && HasLone()) BreakByPrice(RoomFor(Em));
        else if (style.Side == Side.Centre && lineCount is > 1 and < 6) Balance();
        step = Em * Step;
    }

    bool HasLone()
    {
        for (int i = 0; i < count; i++) if (Breaks.Lone(letters[i].Code)) return true;
        return false;
    }

    bool TooTall(float grace) => style.Room.Y > 0 && lineCount * Em * Step > style.Room.Y + Em * grace;

    /// <summary>No single word in the last line.</summary>
    void Balance()
    {
        int now = lineCount;
        float room = RoomFor(Em), tight = room;
        while (tight > room * .5f)
        {
            bool fits = Break(tight * .96f);
            if (!fits || lineCount > now) break;
            tight *= .96f;
        }
        Break(tight);
    }
}
