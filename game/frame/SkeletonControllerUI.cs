using System.Numerics;

namespace Controller;

/// <summary>A figure on a screen: dragons and the mage in menus, chests and results in popups. It moves in real time, whatever the fight does.</summary>
public partial class SkeletonControllerUI : FigureView
{
    Vector2? scale;
    /// <summary>The colour fade started last.</summary>
    int fadeColor;

    public SkeletonControllerUI(string figure, string? skin = null) : base(figure, skin)
    {
        Actor.Completed += CheckComplete;
    }

    protected override void Enter() => scale ??= Scale;

    /// <summary>The scale that it had when it came in; others are told in shares of it.</summary>
    Vector2 defaultScale => scale ??= Scale;

    /// <summary>What it plays from the start, and again when it is restarted.</summary>
    public (string Name, bool Loops) startingAnimation { get; init { field = value; Actor.Set(value.Name, value.Loops); } }

    public Act? trackEntry => Actor.Now;
    public string AnimationName => trackEntry?.Clip.Name ?? "";
    public float animationSpeed { get; private set; } = 1;
    public string idleAnimationName { get; private set; } = "";
    public float idleAnimationSpeed { get; private set; }
    public Action? idleAnimationAction { get; private set; }

    void Play(string name, bool loops, float speed, Action<string>? eventAction, Action? endAction)
    {
        var act = Actor.Set(name, loops);
        (act.Heard, act.Ended) = (eventAction, endAction);
        SetSpeed(speed);
    }

    static Action<string>? Nameless(Action? action) => action == null ? null : _ => action();
    float Length(string name) => Actor.Figure.Clips.TryGetValue(name, out var clip) ? (float)clip.Seconds : 1;

    public void SetAnimation(string name, float speed, Action<string>? eventAction = null, Action? endAction = null)
    {
        if (Actor.Figure.Has(name)) Play(name, false, speed, eventAction, endAction);
    }

    /// <summary>A clip that already loops goes on, at the speed it has.</summary>
    public void SetLoopAnimation(string name, float speed, Action? eventAction = null)
    {
        if (Actor.Figure.Has(name) && !(trackEntry is { Loops: true } now && now.Clip.Name == name))
            Play(name, true, speed, Nameless(eventAction), null);
    }

    public void PlayAnimation(string name, float speed, Action? eventAction = null, Action? endAction = null)
    {
        if (AnimationName != name) Play(name, false, speed, Nameless(eventAction), endAction);
    }

    /// <summary>One play lasts 1 / rate seconds.</summary>
    public void SetAttackAnimation(string name, float rate, Action? eventAction = null, Action? endAction = null) =>
        Play(name, false, Length(name) * rate, Nameless(eventAction), endAction);

    public void AddAnimation(string name, float speed, Action? eventAction = null, Action? startAction = null, Action? endAction = null)
    {
        var act = Actor.Queue(name);
        (act.Heard, act.Ended) = (Nameless(eventAction), endAction);
        if (act == Actor.Now) Begin(); else act.Started = Begin;

        void Begin() { SetSpeed(speed); startAction?.Invoke(); }
    }

    public void SetIdleAnimation(string name, float speed, Action? startAction = null) =>
        (idleAnimationName, idleAnimationSpeed, idleAnimationAction) = (name, speed, startAction);

    /// <summary>After a clip that is played once it returns to its idle loop.</summary>
    void CheckComplete(Act entry)
    {
        if (idleAnimationName == "" || entry.Next != null || entry.Loops) return;
        SetLoopAnimation(idleAnimationName, idleAnimationSpeed);
        idleAnimationAction?.Invoke();
    }

    public void RestartStartingAnimation()
    {
        if (startingAnimation.Name != null) Actor.Set(startingAnimation.Name, startingAnimation.Loops, 0);
    }

    public void SetSpeed(float speed) => Actor.Speed = animationSpeed = speed;
    public void SetSpeedInSecond(float rate) => SetSpeed((float)(trackEntry?.Clip.Seconds ?? 0) * rate);
    public void SetMix(string from, string to, float time) => Actor.Figure.Mix(from, to, time);

    public void ChangeSkin(string skinName) => Actor.Wear(skinName);
    public void SetSkin(string skinName) => ChangeSkin(skinName);
    public void SetFlip(bool flip) => Mirrored = flip;

    public Ink RigColor { get => Actor.Tint; set => Actor.Tint = value; }
    public void SetColor(Ink color) { Actor.StopFade(fadeColor); Actor.Tint = color; }
    public void SetFadeColor(Ink start, Ink end, float time) => fadeColor = Actor.FadeTint(start, end, time);

    public void SetScale(float rate) => Scale = defaultScale * rate;
    public float GetScale() => Scale.Y / defaultScale.Y;
    public void DoScale(float rate, float time) => Run(Scaling(Scale, defaultScale * rate, time));

    IEnumerable<Wait> Scaling(Vector2 from, Vector2 to, float time)
    {
        for (double start = Timeline.Now; Timeline.Now - start < time; )
        {
            Scale = Vector2.Lerp(from, to, (float)((Timeline.Now - start) / time));
            yield return Wait.Turn;
        }
        Scale = to;
    }
}
