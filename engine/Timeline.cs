namespace Engine;

/// <summary>A clock with what waits for it: routines and delayed actions. The real one runs with the frames, that of a fight with its steps.</summary>
public sealed partial class Timeline
{
    readonly List<Routine> all = [];

    public double Now { get; private set; }
    /// <summary>How long its last turn was.</summary>
    internal double Turn { get; private set; }
    /// <summary>1 is natural; 0 stands still.</summary>
    public double Rate { get; set; } = 1;

    public Routine Run(Node owner, IEnumerable<Wait> script)
    {
        var routine = new Routine(owner, script.GetEnumerator(), null, Now);
        all.Add(routine);
        routine.Go(this);
        return routine;
    }

    public Routine After(Node owner, double seconds, Action act)
    {
        var routine = new Routine(owner, null, act, Now + Math.Max(0, seconds));
        all.Add(routine);
        return routine;
    }

    public void Advance(double seconds)
    {
        Now += Turn = seconds * Rate;
        int count = all.Count;
        for (int i = 0; i < count; i++)
        {
            try { all[i].Go(this); }
            catch (Exception e) when (Faults.Outlived(e)) { all[i].Stop(); }
        }
        all.RemoveAll(static r => r.Over);
        Glide();
    }

    /// <summary>Ends all that waits, without running it.</summary>
    public void Clear() { foreach (var routine in all) routine.Stop(); tweens.Clear(); }
}
