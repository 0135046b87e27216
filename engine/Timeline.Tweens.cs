using System.Numerics;

namespace Engine;

/// <summary>Changes that take a while. Each control has at most one for each of its sides: a new one takes the place of the old.</summary>
partial class Timeline
{
    readonly record struct Tween(Control Target, Change What, Vector4 From, Vector4 To, double Start, double Length, Ease Ease, Action? Then,
        Action<float>? Each)
    {
        public float Share(double now) => Length > 0 ? (float)Math.Clamp((now - Start) / Length, 0, 1) : 1;
    }

    readonly List<Tween> tweens = [];

    internal void Change(Control target, Change what, Vector4 to, double seconds, Ease ease, Action? then, Action<float>? each = null)
    {
        Stop(target, what);
        tweens.Add(new(target, what, target.Read(what), to, Now, seconds, ease, then, each));
    }

    /// <summary>Ends a change where it is; what was to follow doesn't.</summary>
    internal void Stop(Control target, Change? what = null)
    {
        for (int i = tweens.Count - 1; i >= 0; i--)
            if (tweens[i].Target == target && (what == null || tweens[i].What == what)) tweens.RemoveAt(i);
    }

    void Glide()
    {
        for (int i = 0; i < tweens.Count; i++)
        {
            var tween = tweens[i];
            // who is switched off on the way arrives at once, and nothing follows
            bool awake = tween.Target.Awake;
            float share = awake ? tween.Share(Now) : 1;
            if (share == 1) tweens.RemoveAt(i--); // first, as what follows may begin the next one
            try
            {
                float way = tween.Ease.At(share);
                if (tween.Each != null) tween.Each(way); else tween.Target.Write(tween.What, Vector4.Lerp(tween.From, tween.To, way));
                if (share == 1 && awake) tween.Then?.Invoke();
            }
            catch (Exception e) when (Faults.Outlived(e)) { }
        }
    }
}
