using System.Numerics;

namespace Engine;

/// <summary>Changes that take a while. Each control has at most one for each of its sides: a new one takes the place of the old.</summary>
partial class Timeline
{
    sealed class Tween
    {
        public Control Target = null!;
        public Change What;
        public Vector4 From, To;
        public double Start, Length;
        public Ease Ease;
        public Action<float>? Each;
        public Action? Then;
    }

    readonly List<Tween> tweens = [];
    readonly Stack<Tween> spare = [];

    internal void Change(Control target, Change what, Vector4 to, double seconds, Ease ease, Action<float>? each, Action? then)
    {
        Stop(target, what);
        var tween = spare.TryPop(out var old) ? old : new();
        (tween.Target, tween.What, tween.From, tween.To) = (target, what, target.Read(what), to);
        (tween.Start, tween.Length, tween.Ease, tween.Each, tween.Then) = (Now, seconds, ease, each, then);
        tweens.Add(tween);
    }

    /// <summary>Ends a change where it is; what was to follow doesn't.</summary>
    internal void Stop(Control target, Change? what = null)
    {
        for (int i = tweens.Count - 1; i >= 0; i--)
            if (tweens[i].Target == target && (what == null || tweens[i].What == what)) Drop(i);
    }

    void Drop(int i)
    {
        var tween = tweens[i];
        tweens.RemoveAt(i);
        (tween.Target, tween.Each, tween.Then) = (null!, null, null);
        spare.Push(tween);
    }

    void Glide()
    {
        for (int i = 0; i < tweens.Count; i++)
        {
            var tween = tweens[i];
            var target = tween.Target;
            // who is switched off on the way arrives at once, and nothing follows
            float t = !target.Awake || tween.Length <= 0 ? 1 : (float)Math.Clamp((Now - tween.Start) / tween.Length, 0, 1);
            float way = tween.Ease.At(t);
            if (tween.Each != null) tween.Each(way); else target.Write(tween.What, Vector4.Lerp(tween.From, tween.To, way));
            if (t < 1) continue;
            var then = target.Awake ? tween.Then : null;
            // it may have been replaced by its own last step
            int at = tweens.IndexOf(tween);
            if (at >= 0 && tween.Target == target) { Drop(at); i = Math.Min(i, at) - 1; }
            then?.Invoke();
        }
    }
}
