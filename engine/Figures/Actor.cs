using System.Numerics;

namespace Engine;

/// <summary>
/// Plays the clips of a figure. Stepping it tells the events, drawn or not; where its parts are is worked out only when it is drawn
/// or somebody asks.
/// </summary>
public sealed partial class Actor
{
    const double Tiny = 1e-9;

    readonly Queue<Act> left = new();
    readonly Stack<Act> spare = new();
    double lag;

    public Actor(Figure figure, string? skin = null)
    {
        Figure = figure;
        Look = skin == null ? figure.Look : Skin(skin);
        local = new float[figure.Rest.Length];
        world = new Matrix3x2[figure.Bones.Length];
        cursors = new ushort[figure.MostTracks];
        bends = new Bend[figure.SoftBones];
        figure.Rest.CopyTo(local, 0);
    }

    public Figure Figure { get; }
    public Skin Look { get; private set; }
    /// <summary>1 is the clip's own pace, 0 stands still.</summary>
    public double Speed { get; set; } = 1;
    /// <summary>What plays now.</summary>
    public Act? Now { get; private set; }
    /// <summary>A clip, or a round of it, has been played. Before its end: another one may be queued, or set here.</summary>
    public event Action<Act>? Completed;

    /// <summary>Puts on another skin.</summary>
    public void Wear(string skin) => Look = Skin(skin);

    Skin Skin(string name)
    {
        if (Figure.Skins.TryGetValue(name, out var skin)) return skin;
        Faults.Report($"{Figure.Name} has no skin '{name}'.");
        return Figure.Look;
    }

    /// <summary>Plays a clip at once, in place of what played before.</summary>
    public Act Set(string clip, bool loops = false) => Set(clip, loops, Now == null ? 0 : Figure.Mix(Now.Clip.Name, clip));

    public Act Set(string clip, bool loops, float mix)
    {
        var act = Fresh(clip, loops);
        Change(act, mix);
        return act;
    }

    /// <summary>Plays a clip when the last one that is waiting has been played; a loop finishes its round.</summary>
    public Act Queue(string clip, bool loops = false)
    {
        if (Now is not { } last) return Set(clip, loops);
        while (last.Next != null) last = last.Next;
        return last.Next = Fresh(clip, loops);
    }

    /// <summary>The same clip from its beginning. Nobody hears of this playing.</summary>
    public void Restart() { if (Now is { } now) Set(now.Clip.Name, now.Loops, 0); }

    /// <summary>Stands still at one moment of a clip.</summary>
    public void Pin(string clip, double at)
    {
        if (Now?.Clip.Name != clip) Set(clip, false, 0);
        Now!.Time = at;
    }

    Act Fresh(string name, bool loops)
    {
        if (!Figure.Clips.TryGetValue(name, out var clip)) Faults.Report($"{Figure.Name} has no clip '{name}'.");
        return (spare.TryPop(out var act) ? act : new Act()).Begin(clip, loops);
    }

    void Change(Act to, float mix)
    {
        if (Now is { } gone)
        {
            left.Enqueue(gone);
            for (var waiting = gone.Next; waiting != null; waiting = waiting.Next) spare.Push(waiting);
            gone.Next = null;
        }
        Now = to;
        lag = 0;
        Flow(mix);
        to.Started?.Invoke();
    }

    /// <summary>Moves on. Events, completions and ends are told in here, in their order; an end also while it stands still.</summary>
    public void Step(double seconds)
    {
        lag = 0;
        mixed += seconds;
        Fade(seconds);
        do
        {
            if (seconds > 0 && Speed > 0 && Now is { } act) seconds = Play(act, seconds); else seconds = 0;
            TellEnds();
        }
        while (seconds > 0);
        stepped = (Now?.Clip, Now?.Time ?? 0);
    }

    void TellEnds()
    {
        // whoever is told of an end may set something new, whose end comes later
        for (int count = left.Count; count > 0; count--)
        {
            var gone = left.Dequeue();
            gone.Ended?.Invoke();
            spare.Push(gone);
        }
    }

    /// <summary>Plays until the time is used up, or the clip; returns the seconds that remain for the next one.</summary>
    double Play(Act act, double seconds)
    {
        double pace = Speed, length = act.Clip.Seconds, to = act.Done ? length : act.Time + seconds * pace;
        bool full = to >= length - Tiny;
        lag += Math.Min(to, length) - act.Time;
        act.Time = Math.Min(to, length);
        Tell(act);
        if (!full) return 0;
        double rest = Math.Max(0, to - length) / pace;
        if (!act.Done)
        {
            act.Done = !act.Loops;
            if (act.Loops) { act.Time = 0; act.Told = 0; }
            Completed?.Invoke(act);
        }
        if (Now != act) return 0;
        if (act.Next is { } next)
        {
            act.Next = null;
            Change(next, Figure.Mix(act.Clip.Name, next.Clip.Name));
            return rest;
        }
        return act.Loops ? rest : 0;
    }

    static void Tell(Act act)
    {
        var events = act.Clip.Events;
        // a listener may change what plays: what has happened by now is told all the same
        while (act.Told < events.Length && events[act.Told].At <= act.Time + Tiny)
        {
            string name = events[act.Told++].Name;
            act.Heard?.Invoke(name);
        }
    }
}
