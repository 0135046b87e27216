namespace Single;

/// <summary>The dark between two scenes, and the glass before everything while nothing may be touched.</summary>
public partial class Popup
{
    const float Patience = 1;

    Fill fadeImage = null!;
    Control noTouchPanel = null!;
    /// <summary>0 clear, 1 black. A fade goes on from where the last one ended.</summary>
    float fadeTime, fadeSpeed;
    /// <summary>How long the dark has waited for what comes out of it, in seconds and looks.</summary>
    (float Time, int Looks) waited;
    Action? fadeAction;
    const float Rescue = .2f;

    void MakeCovers()
    {
        debugTrans = overArea.Add(new Strip { Name = "Debug", Area = new(40, Design.Y - 88, 900, 84), Pin = Pin.Left | Pin.Bottom, Down = true, Gap = 4 });
        waitPopUp = overArea.Add(new Waiting { Active = false });
        fadeImage = overArea.Add(new Fill { Name = "Fade", Size = Design, Pin = Pin.All, Ink = Theme.Night, Active = false });
        noTouchPanel = overArea.Add(new Control { Name = "NoTouch", Size = Design, Pin = Pin.All, Solid = true, Active = false });
    }

    /// <summary>Nothing can be clicked, and the back key waits too: a screen is coming or going.</summary>
    public static bool IsBlocked =>
        !touchActive || _instance is { } popup && (popup.fadeImage is { Active: true, Solid: true } || popup.waitServer);

    public static void SetTouchActive(bool active)
    {
        touchActive = active;
        if (_instance is { } popup) popup.noTouchPanel.Active = !active;
    }

    /// <summary>A show during which nothing can be touched, and what follows it. Also when it breaks off, all can be touched again.</summary>
    public static IEnumerable<Wait> Barred(IEnumerable<Wait> show, Action next)
    {
        SetTouchActive(false);
        try { foreach (var wait in show) yield return wait; }
        finally { SetTouchActive(true); }
        next();
    }

    /// <summary>Light at once.</summary>
    public static void EndFade()
    {
        if (_instance is not { } popup) return;
        popup.Finish();
        popup.fadeImage.Active = false;
        popup.fadeSpeed = 0;
    }

    public static void FadeOut(float time, Action? next) => StartFade(1 / time, true, next);
    public static void FadeIn(float time, Action? next = null, bool touchBlock = true) => StartFade(-1 / time, touchBlock, next);

    static void StartFade(float speed, bool touchBlock, Action? next)
    {
        if (_instance is not { } popup) { next?.Invoke(); return; }
        popup.Finish();
        (popup.fadeImage.Active, popup.fadeImage.Solid) = (true, touchBlock);
        popup.fadeImage.Alpha = Math.Clamp(popup.fadeTime, 0, 1);
        (popup.fadeSpeed, popup.fadeAction, popup.waited) = (speed, next, default);
    }

    /// <summary>Whoever waits for the dark is never forgotten: a new fade ends the running one early.</summary>
    void Finish() { while (fadeAction != null) Faded(); }

    /// <summary>What waited for it.</summary>
    void Faded()
    {
        if (fadeAction is not { } waiting) return;
        fadeAction = null; // first: it may begin a fade of its own, with its own end
        try { waiting(); }
        catch (Exception e) when (Faults.Outlived(e))
        {
            if (fadeSpeed == 0 && fadeImage.Active) fadeSpeed = -1 / Rescue; // nobody else will make it light again
        }
    }

    /// <summary>A new screen is seen when its letters and pictures have arrived, or after a moment. By the second look it has been drawn.</summary>
    bool Waits(float time)
    {
        waited = (waited.Time + time, waited.Looks + 1);
        return waited.Time < Patience && (waited.Looks < 2 || !World!.Arrived);
    }

    void UpdateFade(float time)
    {
        if (fadeSpeed == 0 || fadeSpeed < 0 && fadeTime == 1 && Waits(time)) return;
        fadeTime = Math.Clamp(fadeTime + fadeSpeed * time, 0, 1);
        fadeImage.Alpha = fadeTime;
        if (fadeTime != (fadeSpeed > 0 ? 1 : 0)) return;
        if (fadeSpeed < 0) fadeImage.Active = false;
        fadeSpeed = 0;
        Faded();
    }
}
