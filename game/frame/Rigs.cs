using Controller;

/// <summary>What is told to a figure, in a fight as on a screen. A clip that it lacks is a fault of the content and changes nothing.</summary>
public static class Rigs
{
    /// <summary>By its name, or by what it means.</summary>
    public readonly record struct Clip(string Name)
    {
        public static implicit operator Clip(string name) => new(name);
        public static implicit operator Clip(SkeletonController.AniName name) => new(SkeletonController.GetAniName(name));
    }

    extension(IRig rig)
    {
        public Act? trackEntry => rig.Actor.Now;
        public string AnimationName => rig.trackEntry?.Clip.Name ?? "";
        public float GetDuration() => (float)(rig.trackEntry?.Clip.Seconds ?? 0);
        float Length(Clip clip) => (float)rig.Actor.Figure.Clips[clip.Name].Seconds;

        bool Has(Clip clip)
        {
            var figure = rig.Actor.Figure;
            if (figure.Has(clip.Name)) return true;
            if (figure.Clips.Count > 0) Faults.Report($"{figure.Name} has no clip '{clip.Name}'."); // else the whole figure is missing
            return false;
        }

        void Play(Clip clip, bool loops, float speed, Action<string>? eventAction, Action? endAction)
        {
            var act = rig.Actor.Set(clip.Name, loops);
            (act.Heard, act.Ended) = (eventAction, endAction);
            rig.SetSpeed(speed);
        }

        public void SetAnimation(Clip clip, float speed, Action<string>? eventAction = null, Action? endAction = null)
        {
            if (rig.Has(clip)) rig.Play(clip, false, speed, eventAction, endAction);
        }

        /// <summary>A clip that already loops goes on, at the speed it has.</summary>
        public void SetLoopAnimation(Clip clip, float speed, Action<string>? eventAction = null)
        {
            if (rig.Has(clip) && !(rig.trackEntry is { Loops: true } now && now.Clip.Name == clip.Name))
                rig.Play(clip, true, speed, eventAction, null);
        }

        public void PlayAnimation(Clip clip, float speed, Action<string>? eventAction = null, Action? endAction = null)
        {
            if (rig.AnimationName != clip.Name) rig.SetAnimation(clip, speed, eventAction, endAction);
        }

        /// <summary>One play lasts 1 / rate seconds.</summary>
        public void SetAttackAnimation(Clip clip, float rate, Action<string>? eventAction = null)
        {
            if (rig.Has(clip)) rig.Play(clip, false, rig.Length(clip) * rate, eventAction, null);
        }

        /// <summary>The same, but never slower than it was drawn.</summary>
        public void SetAttackMonsterAnimation(Clip clip, float rate, Action<string>? eventAction = null)
        {
            if (rig.Has(clip)) rig.Play(clip, false, MathF.Max(1, rig.Length(clip) * rate), eventAction, null);
        }

        /// <summary>After what it does now.</summary>
        public void AddAnimation(Clip clip, float speed, Action<string>? eventAction = null, Action? startAction = null, Action? endAction = null)
        {
            if (!rig.Has(clip)) return;
            var act = rig.Actor.Queue(clip.Name);
            (act.Heard, act.Ended) = (eventAction, endAction);
            if (act == rig.Actor.Now) Begin(); else act.Started = Begin;

            void Begin() { rig.SetSpeed(speed); startAction?.Invoke(); }
        }

        public void SetIdleAnimation(Clip clip, float speed, Action? startAction = null)
        {
            if (rig.Has(clip)) rig.Idle = (clip.Name, speed, startAction);
        }

        public void StartIdleAnimation()
        {
            var (clip, speed, begins) = rig.Idle;
            if (clip != null) rig.SetLoopAnimation(clip, speed);
            begins?.Invoke();
        }

        /// <summary>After a clip that is played once it returns to its idle loop.</summary>
        internal void CheckComplete(Act entry)
        {
            if (rig.Idle.Clip != null && entry.Next == null && !entry.Loops) rig.StartIdleAnimation();
        }

        public void RestartAnimation() => rig.Actor.Restart();
        /// <summary>How long one clip flows into another, for all figures of this kind.</summary>
        public void SetMix(Clip from, Clip to, float time) => rig.Actor.Figure.Mix(from.Name, to.Name, time);

        public float animationSpeed => (float)rig.Actor.Speed;
        public float GetSpeed() => rig.animationSpeed;
        public void SetSpeed(float speed) => rig.Actor.Speed = speed;
        /// <summary>So many plays a second.</summary>
        public void SetSpeedInSecond(float rate) => rig.SetSpeed(rig.GetDuration() * rate);
        /// <summary>The same, but never slower than it was drawn.</summary>
        public void SetSpeedMinimum(float rate) => rig.SetSpeed(MathF.Max(1, rig.GetDuration() * rate));

        public void SetSkin(string skinName) => rig.Actor.Wear(skinName);

        public Ink RigColor { get => rig.Actor.Tint; set => rig.Actor.Tint = value; }
        public Ink GetColor() => rig.Actor.Tint;
        /// <summary>It ends the fade that was begun last.</summary>
        public void SetColor(Ink color) { rig.Actor.StopFade(); rig.Actor.Tint = color; }
        /// <summary>A hit-stop pauses it, the game's speed quickens it.</summary>
        public void SetFadeColor(Ink start, Ink end, float time) => rig.Actor.FadeTint(start, end, time);
    }
}

namespace Controller
{
    /// <summary>A figure that is told what to do.</summary>
    public interface IRig
    {
        Actor Actor { get; }
        /// <summary>What it returns to when nothing else is to be done.</summary>
        (string? Clip, float Speed, Action? Begins) Idle { get; set; }
    }
}
