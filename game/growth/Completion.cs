using Controller;

namespace Scene;

/// <summary>
/// Something has grown up: a star gathers its light and turns white, and out of the white steps what has become of it. Then the new stars
/// land. Nothing cuts it short; afterwards a click ends it.
/// </summary>
public sealed class Completion : Control
{
    const double Turns = 1.1, Lands = .2, Rests = .3;
    const float Middle = 1480, Core = 700;

    /// <summary>Who grows: the clip in which he waits, the one in which he stands there afterwards, a pose between them, and what he wears by then.</summary>
    public readonly record struct Hero(string Figure, string? Skin, float Zoom, string Before, string After, string? Pose = null, string? Wears = null);

    /// <summary>The last star that was there, the last one now, counted from 0, and how many there can be. Beyond a limit they are red.</summary>
    public readonly record struct Stars(int Before, int Now, int Of, bool Broken = false);

    readonly SceneUI screen;
    readonly Hero who;
    readonly Stars won;
    readonly Control stage;
    readonly SkeletonControllerUI hero;
    readonly StarGrid stars;
    readonly White hint;

    Completion(SceneUI screen, Words title, Words name, Hero who, Stars won)
    {
        (Name, Size, Pin, this.screen, this.who, this.won) = ("Completion", Canvas.Design, Pin.All, screen, who, won);
        Add(new Fill { Size = Canvas.Design, Pin = Pin.All, Ink = Theme.Veil });
        stage = Add(new Control { Size = Canvas.Design, Pin = Pin.Middle });
        stage.Add(new Rays(Middle, Core, 1000, "#ffe9a0", .3f));
        hero = stage.Add(new SkeletonControllerUI(who.Figure, who.Skin) { Area = new(Middle, Core + 280, 0, 0), Zoom = who.Zoom, Clip = who.Before });
        stage.Add(new Ribbon(title, Middle, 110, 1500, 76));
        if (!name.IsEmpty) stage.Add(new White(new(Middle - 700, 990, 1400, 80), name, 58, Side.Centre));
        stars = stage.Add(new StarGrid(new(Middle - 500, 1080, 1000, 110), won.Of) { Count = won.Before, IsBroken = won.Broken });
        hint = stage.Add(new White(new(Middle - 980, 1240, 1960, 70), Word.Sentence.Popup_TouchClose, 42, Side.Centre, Theme.Faint) { Alpha = 0 });
    }

    public static void Show(SceneUI screen, Words title, Hero who, Stars won, Words name = default)
    {
        screen.OpenPopup(new Completion(screen, title, name, who, won));
        screen.PopupCloseEnable(false);
    }

    protected override void Start() => Run(Play());

    IEnumerable<Wait> Play()
    {
        var light = Light("Completion", won.Broken ? "Idle1" : "Idle");
        yield return Turns;
        light.Destroy();
        var petals = Light("Appear", "Idle");
        if (who.Wears != null) hero.SetSkin(who.Wears);
        hero.SetIdleAnimation(who.After, 1);
        hero.SetAnimation(who.Pose ?? who.After, 1);
        Sound.PlayUI(Sound.UI.UI_GradeUpSound);
        for (int star = won.Before + 1; star <= won.Now; star++)
        {
            yield return Lands;
            stars.Count = star;
            stars.GetStar(star)?.Punch(.6f, .4);
        }
        yield return Rests;
        hint.FadeTo(1, .1);
        screen.PopupCloseEnable(true);
        yield return Turns;
        petals.Destroy();
    }

    SkeletonControllerUI Light(string figure, string clip)
    {
        var light = stage.Add(new SkeletonControllerUI(figure) { Area = new(Middle, Core, 0, 0), Zoom = 1.6f });
        light.SetAnimation(clip, 1);
        return light;
    }
}
