using System.Numerics;

namespace Engine;

/// <summary>What of a control can change over time.</summary>
public enum Change { Place, Size, Scale, Turn, Alpha, Colour, Fill, Shift, Custom }

public partial class Control
{
    /// <summary>Takes something to a new value, beginning now. `then` follows only when it got there.</summary>
    public void Move(Change what, Vector4 to, double seconds, Ease ease = Ease.Out, Action? then = null) =>
        Timeline.Change(this, what, to, seconds, ease, then);
    public void MoveTo(Vector2 place, double seconds, Action? then = null) => Move(Change.Place, new(place, 0, 0), seconds, then: then);
    public void SizeTo(Vector2 size, double seconds) => Move(Change.Size, new(size, 0, 0), seconds);
    public void ScaleTo(float scale, double seconds, Ease ease = Ease.Out, Action? then = null) => Move(Change.Scale, new(scale, scale, 0, 0), seconds, ease, then);
    public void FadeTo(float alpha, double seconds, Ease ease = Ease.Out, Action? then = null) => Move(Change.Alpha, new(alpha), seconds, ease, then);

    /// <summary>
    /// Grows from a share of its size, as soon as all letters and pictures in it have arrived; nobody waits for them longer than a moment.
    /// </summary>
    public void Appear(float from, double seconds, Ease ease = Ease.Out, Action? then = null) => Appear(new Vector2(from), seconds, ease, then);
    /// <summary>The same, from a share of its width and another one of its height.</summary>
    public void Appear(Vector2 from, double seconds, Ease ease = Ease.Out, Action? then = null)
    {
        const double patience = .15;
        const float hint = .004f; // it has to be drawn for them to be fetched, as large as it will be
        int looks = 0;
        bool grows = false;
        (Scale, Alpha) = (Vector2.One, hint);
        Timeline.Change(this, Change.Alpha, default, patience, Ease.Even, null, share =>
        {
            // by the second look it has been drawn once
            if (grows || share < 1 && (++looks < 2 || !World!.Arrived)) return;
            (grows, Alpha, Scale) = (true, 1, from);
            if (Awake) ScaleTo(1, seconds, ease, then); else Scale = Vector2.One;
        });
    }

    /// <summary>Calls `each` with 0 to 1: for numbers that run, and whatever else has no value of its own here.</summary>
    public void Over(double seconds, Action<float> each, Action? then = null) =>
        Timeline.Change(this, Change.Custom, default, seconds, Ease.Out, then, each);

    /// <summary>Swells by so much and swings back.</summary>
    public void Punch(float by, double seconds)
    {
        Scale = Vector2.One;
        ScaleTo(1 + by, seconds, Ease.Swing);
    }

    /// <summary>Trembles by so many units, less and less.</summary>
    public void Shake(float strength, double seconds) =>
        Timeline.Change(this, Change.Shift, default, seconds, Ease.Even, null, share => Shift = Tremble(strength, seconds, share));

    /// <summary>How far something that trembles is out of its place after a share of its time: 30 times a second another way.</summary>
    public static Vector2 Tremble(float strength, double seconds, float share)
    {
        float turn = MathF.Floor(share * (float)seconds * 30) * 2.4f, far = strength * (1 - share);
        return new(MathF.Cos(turn) * far, MathF.Sin(turn) * far);
    }

    /// <summary>Ends a change where it is, or all of them.</summary>
    public void Stop(Change? what = null) { if (World != null) Timeline.Stop(this, what); }

    protected internal virtual Vector4 Read(Change what) => what switch
    {
        Change.Place => new(X, Y, 0, 0),
        Change.Size => new(Width, Height, 0, 0),
        Change.Scale => new(Scale, 0, 0),
        Change.Turn => new(Turn),
        Change.Alpha => new(Alpha),
        Change.Shift => new(Shift, 0, 0),
        _ => default,
    };

    protected internal virtual void Write(Change what, Vector4 to)
    {
        switch (what)
        {
            case Change.Place: (X, Y) = (to.X, to.Y); break;
            case Change.Size: (Width, Height) = (to.X, to.Y); break;
            case Change.Scale: Scale = new(to.X, to.Y); break;
            case Change.Turn: Turn = to.X; break;
            case Change.Alpha: Alpha = to.X; break;
            case Change.Shift: Shift = new(to.X, to.Y); break;
        }
    }
}
