/// <summary>The fight's own darkness, between waves and after a fall, and what waits for battle time.</summary>
public abstract partial class GameManager
{
    double fadeSpeed, fadeTime;
    Action? fadeAction;

    /// <summary>0 clear, 1 black.</summary>
    public float FadeLevel => fadeShown ? (float)Math.Clamp(fadeTime, 0, 1) : 0;
    bool fadeShown;

    public void FadeOut(float time, Action? next) => Fade(1 / (double)time, next);
    public void FadeIn(float time, Action? next) => Fade(-1 / (double)time, next);
    void Fade(double speed, Action? next) => (fadeShown, fadeAction, fadeSpeed) = (true, next, speed);
    public void CancelFade() => (fadeShown, fadeAction, fadeSpeed) = (false, null, 0);

    /// <summary>In steps, as its end changes the fight; in real time, whatever the game speed.</summary>
    void FadeUpdate(double seconds)
    {
        if (fadeSpeed == 0) return;
        fadeTime += fadeSpeed * seconds;
        bool dark = fadeSpeed > 0;
        if (dark ? fadeTime < 1 - 1e-9 : fadeTime > 1e-9) return;
        fadeTime = dark ? 1 : 0;
        fadeSpeed = 0;
        fadeShown = dark;
        var next = fadeAction;
        fadeAction = null; // first: the next fade may begin in it
        next?.Invoke();
    }

    /// <summary>After so many seconds of battle time; at once when there is nothing to wait for. It ends with the fight.</summary>
    public static void SetDelayAction(float delay, Action? action)
    {
        if (delay <= 0) action?.Invoke();
        else if (action != null && _instance is { } manager) manager.Battle.After(manager, delay, action);
    }

    /// <summary>For a script that waits so long in battle time.</summary>
    public static Routine WaitTime(float time) => _instance!.Battle.After(_instance, time, static () => { });

    /// <summary>The same in real time, for what is shown while the fight stands still.</summary>
    public static void Meanwhile(Node owner, double seconds, Action act) => _instance?.Real.After(owner, seconds, act);

    /// <summary>The same for one who may leave before.</summary>
    public static void Later(Node owner, double seconds, Action act) => _instance?.Battle.After(owner, seconds, act);
}
