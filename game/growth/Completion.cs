using Single;

namespace Scene;

/// <summary>
/// Something has grown up: a star gathers its light and turns white, and out of the white steps what has grown, with one star more. Nothing
/// cuts it short; afterwards a click ends it.
/// </summary>
public sealed class Completion : Control
{
    const double Turns = 1.1, Lands = .2;

    readonly SceneUI screen;
    readonly Controller.SkeletonControllerUI hero;
    readonly string? pose, idle;
    readonly StarGrid stars;
    readonly int star;
    readonly White hint;

    /// <summary>It waits in one clip and stands in another; a pose comes between. The stars count from 0.</summary>
    Completion(SceneUI screen, Words title, string figure, string? skin, float zoom, string before, string? pose, string idle, int star, int of)
    {
        (Name, Size, Pin, this.screen, this.pose, this.idle, this.star) = ("Completion", Canvas.Design, Pin.All, screen, pose, idle, star);
        var middle = Add(new Control { Size = Canvas.Design, Pin = Pin.Middle });
        middle.Add(new Rays(1480, 700, 1000, "#ffe9a0", .3f));
        hero = middle.Add(new Controller.SkeletonControllerUI(figure, skin) { Area = new(1480, 1000, 0, 0), Zoom = zoom });
        hero.SetLoopAnimation(before, 1);
        middle.Add(new Ribbon(title, 1480, 150, 1400, 76));
        stars = middle.Add(new StarGrid(new(980, 1060, 1000, 110), of) { Count = star - 1 });
        hint = middle.Add(new White(new(500, 1230, 1960, 70), Word.Sentence.Popup_TouchClose, 42, Side.Centre, Theme.Faint) { Alpha = 0 });
        light = middle.Add(new Controller.SkeletonControllerUI("Completion") { Area = new(1480, 700, 0, 0), Zoom = 1.6f });
    }

    readonly Controller.SkeletonControllerUI light;

    public static void Show(SceneUI screen, Words title, string figure, string? skin, float zoom, string before, string? pose, string idle, int star, int of)
    {
        screen.OpenPopup(new Completion(screen, title, figure, skin, zoom, before, pose, idle, star, of));
        screen.PopupCloseEnable(false);
    }

    protected override void Start() => Run(Play());

    IEnumerable<Wait> Play()
    {
        light.SetAnimation("Idle", 1);
        yield return Turns;
        light.Destroy();
        var petals = hero.Parent!.Add(new Controller.SkeletonControllerUI("Appear") { Area = new(1480, 700, 0, 0), Zoom = 1.6f });
        petals.SetAnimation("Idle", 1, null, petals.Destroy);
        hero.SetIdleAnimation(idle!, 1);
        if (pose != null) hero.SetAnimation(pose, 1); else hero.SetLoopAnimation(idle!, 1);
        yield return Lands;
        Sound.PlayUI(Sound.UI.UI_GradeUpSound);
        stars.Count = star;
        stars.GetStar(star)?.Punch(.6f, .4);
        yield return .3;
        hint.FadeTo(1, .1);
        screen.PopupCloseEnable(true);
    }
}
