namespace Controller;

/// <summary>What it plays. A clip that the figure lacks is a fault of the content and changes nothing.</summary>
public partial class SkeletonController
{
    public Act? trackEntry => Actor.Now;
    public string AnimationName => trackEntry?.Clip.Name ?? "";
    public float GetDuration() => (float)(trackEntry?.Clip.Seconds ?? 0);

    public string idleAnimationName { get; private set; } = "";
    public float idleAnimationSpeed { get; private set; }
    public Action? idleAnimationAction { get; private set; }

    bool Has(string name)
    {
        if (Actor.Figure.Has(name)) return true;
        Faults.Report($"{Actor.Figure.Name} has no clip '{name}'.");
        return false;
    }

    void Play(string name, bool loops, float speed, Action<string>? eventAction, Action? endAction)
    {
        var act = Actor.Set(name, loops);
        act.Ended = endAction;
        SetEvent(act, eventAction);
        SetSpeed(speed);
    }

    float Length(string name) => (float)Actor.Figure.Clips[name].Seconds;

    public void SetEvent(Act entry, Action<string>? eventAction) { if (eventAction != null) entry.Heard = eventAction; }

    public void SetAnimation(string name, float speed, Action<string>? eventAction = null, Action? endAction = null)
    {
        if (Has(name)) Play(name, false, speed, eventAction, endAction);
    }

    /// <summary>A clip that already loops goes on, at the speed it has.</summary>
    public void SetLoopAnimation(string name, float speed, Action<string>? eventAction = null)
    {
        if (Has(name) && !(trackEntry is { Loops: true } now && now.Clip.Name == name))
            Play(name, true, speed, eventAction, null);
    }

    public void PlayAnimation(string name, float speed, Action<string>? eventAction = null, Action? endAction = null)
    {
        if (Has(name) && AnimationName != name) Play(name, false, speed, eventAction, endAction);
    }

    /// <summary>One play lasts 1 / rate seconds.</summary>
    public void SetAttackAnimation(string name, float rate, Action<string>? eventAction = null, Action? endAction = null)
    {
        if (Has(name)) Play(name, false, Length(name) * rate, eventAction, endAction);
    }

    /// <summary>The same, but never slower than it was drawn.</summary>
    public void SetAttackMonsterAnimation(string name, float rate, Action<string>? eventAction = null, Action? endAction = null)
    {
        if (Has(name)) Play(name, false, MathF.Max(1, Length(name) * rate), eventAction, endAction);
    }

    public void AddAnimation(string name, float speed, Action<string>? eventAction = null, Action? startAction = null, Action? endAction = null)
    {
        if (!Has(name)) return;
        var act = Actor.Queue(name);
        if (act == Actor.Now) { SetSpeed(speed); startAction?.Invoke(); }
        else act.Started = () => { SetSpeed(speed); startAction?.Invoke(); };
        act.Ended = endAction;
        SetEvent(act, eventAction);
    }

    public void SetIdleAnimation(string name, float speed, Action? startAction = null)
    {
        if (Has(name)) (idleAnimationName, idleAnimationSpeed, idleAnimationAction) = (name, speed, startAction);
    }

    public void StartIdleAnimation()
    {
        if (idleAnimationName != "") SetLoopAnimation(idleAnimationName, idleAnimationSpeed);
        idleAnimationAction?.Invoke();
    }

    /// <summary>After a clip that is played once it returns to its idle loop.</summary>
    void CheckComplete(Act entry)
    {
        if (idleAnimationName != "" && entry.Next == null && !entry.Loops) StartIdleAnimation();
    }

    public void RestartAnimation() => Actor.Restart();

    /// <summary>How long one clip flows into another, for all figures of this kind.</summary>
    public void SetMix(string from, string to, float time) => Actor.Figure.Mix(from, to, time);

    public void SetAnimation(AniName name, float speed, Action<string>? eventAction = null, Action? endAction = null) =>
        SetAnimation(GetAniName(name), speed, eventAction, endAction);
    public void SetLoopAnimation(AniName name, float speed, Action<string>? eventAction = null) =>
        SetLoopAnimation(GetAniName(name), speed, eventAction);
    public void PlayAnimation(AniName name, float speed, Action<string>? eventAction = null, Action? endAction = null) =>
        PlayAnimation(GetAniName(name), speed, eventAction, endAction);
    public void SetAttackAnimation(AniName name, float rate, Action<string>? eventAction = null, Action? endAction = null) =>
        SetAttackAnimation(GetAniName(name), rate, eventAction, endAction);
    public void SetAttackMonsterAnimation(AniName name, float rate, Action<string>? eventAction = null, Action? endAction = null) =>
        SetAttackMonsterAnimation(GetAniName(name), rate, eventAction, endAction);
    public void AddAnimation(AniName name, float speed, Action<string>? eventAction = null, Action? startAction = null, Action? endAction = null) =>
        AddAnimation(GetAniName(name), speed, eventAction, startAction, endAction);
    public void SetIdleAnimation(AniName name, float speed, Action? startAction = null) =>
        SetIdleAnimation(GetAniName(name), speed, startAction);
    public void SetMix(AniName from, AniName to, float time) => SetMix(GetAniName(from), GetAniName(to), time);
}
