namespace Scene;

/// <summary>
/// A screen lays itself out by the room there is: when it opens, and when the shape of the window or the language changes, and at
/// nothing else. What follows the player's state on it says so through `Live`.
/// </summary>
public abstract partial class SceneUI
{
    readonly List<(Control In, Action Show)> live = [];
    readonly Page page;
    Control filling;
    (Vector2 Size, Word.Language Language) laid;

    /// <summary>Puts everything in its place: `on` is as large as the window, `room` what the head leaves of it.</summary>
    protected virtual void Lay(Control on, Area room) { }

    /// <summary>Runs now, and again whenever the screen looks anew. It ends with the place that is being filled.</summary>
    protected void Live(Action show) => Live(filling, show);

    /// <summary>The same for what comes and goes by itself, such as the row of a list or a dialog: it ends with that.</summary>
    protected void Live(Control with, Action show) { show(); live.Add((with, show)); }

    /// <summary>Fills a part of the screen anew, such as the page of a tab: what stood in it ends, and what it followed.</summary>
    protected void Fill(Control place, Action lay)
    {
        if (place != page) World?.Hold();
        place.Clear();
        live.RemoveAll(one => one.In == place || Ends(one.In));
        var before = filling;
        filling = place;
        try { lay(); }
        finally { filling = before; }
    }

    void Refit()
    {
        if (World == null) return;
        var now = (safeArea.Span, Word.language);
        if (now == laid) return;
        if (now.Span == laid.Size) World.Hold(); // whose window's edge is dragged wants to see it follow
        laid = now;
        var kept = new Whereabouts(page);
        page.Size = now.Span;
        Fill(page, () => Lay(page, Head.Below(page.Size)));
        kept.Return();
        CheckTutorial(); // what its finger pointed at is another one now
    }

    /// <summary>Only what stands there: for what changes by itself while one looks on.</summary>
    protected virtual void LookAnew()
    {
        live.RemoveAll(static one => Ends(one.In));
        foreach (var (place, show) in live.ToArray()) if (!place.Destroyed) show();
    }

    /// <summary>The same each second from now on: the fight goes on below, and brings what this screen counts or spends.</summary>
    protected void Watch()
    {
        SetTimeUpdate(Watch); // first of all: whatever fails below, the next second comes
        if (CameraOn) LookAnew();
    }

    /// <summary>A dialog that is fading away follows nothing any more: what it told of may not be chosen now.</summary>
    static bool Ends(Control place) => place.Destroyed || place.Above<Leaving>() != null;

    /// <summary>It lies over the ground, below the screen's own panels.</summary>
    sealed class Page(SceneUI screen) : Control, IFrame
    {
        void IFrame.Frame(double seconds) { if (screen.CameraOn) screen.Refit(); }
    }
}
