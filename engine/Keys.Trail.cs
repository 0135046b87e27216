using System.Numerics;

namespace Engine;

/// <summary>
/// What had the focus may vanish: its row was claimed, its page is filled anew, its screen was closed. Whoever came by key goes on from
/// what took its place, or from where he was before that screen.
/// </summary>
public sealed partial class Keys
{
    /// <summary>The last place on a canvas.</summary>
    readonly record struct Stay(Canvas On, Control Of, Vector2 Heart);

    /// <summary>One for each canvas, the latest last.</summary>
    readonly List<Stay> trail = [];

    /// <summary>What has the focus by key, or had it and is gone: whoever interrupts returns to it, or to what took its place.</summary>
    public Control? Last => Shows ? focus : null;

    /// <summary>Once a frame.</summary>
    internal void Follow()
    {
        if (!Shows) { trail.Clear(); return; }
        if (Focus is { } now) Remember(now);
        else if (focus != null) Resume(); // else somebody took it away
    }

    void Remember(Control now)
    {
        if (now.Above<Canvas>() is not { } canvas) return;
        if (trail.Count == 0 || trail[^1].On != canvas) Come(canvas);
        trail[^1] = new(canvas, now, now.Heart);
    }

    void Come(Canvas to)
    {
        trail.RemoveAll(stay => stay.On == to);
        trail.Add(default);
    }

    void Resume()
    {
        trail.RemoveAll(static stay => stay.On.Destroyed);
        if (trail.FindIndex(stay => stay.Of == focus) is >= 0 and var own) { trail.Add(trail[own]); trail.RemoveAt(own); } // there first
        for (int i = trail.Count - 1; i >= 0; i--)
        {
            var stay = trail[i];
            if (!stay.On.Shown) continue;
            if ((stay.Of.Awake ? stay.Of : Heir(stay)) is not { TakesFocus: true, IsFree: true } next) continue;
            Return(next, true);
            return;
        }
    }

    /// <summary>What is called the same, else whatever lies nearest, and the way out only if there is nothing else.</summary>
    Control? Heir(Stay of) => Gather().Where(one => one.Above<Canvas>() == of.On)
        .OrderBy(one => one.Name != of.Of.Name).ThenBy(LeadsOut).ThenBy(one => Vector2.DistanceSquared(one.Heart, of.Heart)).FirstOrDefault();

    static bool LeadsOut(Control? one)
    {
        while (one is { IsWayOut: false }) one = one.Parent as Control;
        return one != null;
    }
}
