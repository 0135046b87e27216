using Controller;
using Single;

namespace Scene;

/// <summary>
/// Something has grown up: a star gathers its light and turns white, and out of the white steps what has grown, with one star more. Nothing
/// cuts it short; afterwards a click ends it.
/// </summary>
public sealed class Completion : Control
{
    const double Turns = 1.1, Lands = .2, Rests = .3;
    const float Middle = 1480, Heart = 700;

    /// <summary>Who grows, in which clip he waits, and in which one he stands there afterwards; a pose may come between.</summary>
    public readonly record struct Hero(string Figure, string? Skin, float Zoom, string Before, string After, string? Pose = null);

    readonly SceneUI screen;
    readonly Hero who;
    readonly Control stage;
    readonly SkeletonControllerUI hero;
    readonly StarGrid stars;
    readonly int star;
    readonly White hint;

    Completion(SceneUI screen, Words title, Hero who, int star, int of)
    {
        (Name, Size, Pin, this.screen, this.who, this.star) = ("Completion", Canvas.Design, Pin.All, screen, who, star);
        Add(new Fill { Size = Canvas.Design, Pin = Pin.All, Ink = Theme.Veil });
        stage = Add(new Control { Size = Canvas.Design, Pin = Pin.Middle });
        stage.Add(new Rays(Middle, Heart, 1000, "#ffe9a0", .3f));
        hero = stage.Add(new SkeletonControllerUI(who.Figure, who.Skin) { Area = new(Middle, Heart + 300, 0, 0), Zoom = who.Zoom, Clip = who.Before });
        stage.Add(new Ribbon(title, Middle, 150, 1400, 76));
        stars = stage.Add(new StarGrid(new(Middle - 500, 1060, 1000, 110), of) { Count = star - 1 });
        hint = stage.Add(new White(new(Middle - 980, 1230, 1960, 70), Word.Sentence.Popup_TouchClose, 42, Side.Centre, Theme.Faint) { Alpha = 0 });
    }

    /// <summary>Stars count from 0.</summary>
    public static void Show(SceneUI screen, Words title, Hero who, int star, int of)
    {
        screen.OpenPopup(new Completion(screen, title, who, star, of));
        screen.PopupCloseEnable(false);
    }

    protected override void Start() => Run(Play());

    IEnumerable<Wait> Play()
    {
        var light = Light("Completion");
        yield return Turns;
        light.Destroy();
        var petals = Light("Appear");
        hero.SetIdleAnimation(who.After, 1);
        hero.SetAnimation(who.Pose ?? who.After, 1);
        yield return Lands;
        Sound.PlayUI(Sound.UI.UI_GradeUpSound);
        stars.Count = star;
        stars.GetStar(star)?.Punch(.6f, .4);
        yield return Rests;
        hint.FadeTo(1, .1);
        screen.PopupCloseEnable(true);
        yield return Turns;
        petals.Destroy();
    }

    SkeletonControllerUI Light(string figure)
    {
        var light = stage.Add(new SkeletonControllerUI(figure) { Area = new(Middle, Heart, 0, 0), Zoom = 1.6f });
        light.SetAnimation("Idle", 1);
        return light;
    }
}
