namespace Scene;

/// <summary>
/// Something has grown up: a star gathers its light and turns white, and out of the white steps what has become of it. Then the new stars
/// land. Nothing cuts it short; afterwards a click ends it.
/// </summary>
public sealed class Completion : Control
{
    const double Turns = 1.1, Lands = .2, Rests = .3;
    const float Middle = 1480;

    /// <summary>The last star that was there, the last one now, counted from 0, and how many there can be. Beyond a limit they are red.</summary>
    public readonly record struct Stars(int Before, int Now, int Of, bool Broken = false);

    readonly SceneUI screen;
    readonly Stars won;
    readonly Spotlight hero;
    readonly StarGrid stars;
    readonly White hint;

    Completion(SceneUI screen, Words title, Words name, Spotlight.Hero who, Stars won)
    {
        (Name, Size, Pin) = ("Completion", Canvas.Design, Pin.All);
        (this.screen, this.won) = (screen, won);
        Add(new Fill { Size = Canvas.Design, Pin = Pin.All, Ink = Theme.Veil });
        var stage = Add(new Control { Size = Canvas.Design, Pin = Pin.Middle });
        stage.Add(new Rays(Middle, 700, 1000, "#ffe9a0", .3f));
        hero = stage.Add(new Spotlight(Middle, 700, who, name));
        stage.Add(new Ribbon(title, Middle, 110, 1500, 76));
        stars = stage.Add(new StarGrid(new(Middle - 500, 1080, 1000, 110), won.Of) { Count = won.Before, IsBroken = won.Broken });
        hint = stage.Add(new White(new(Middle - 980, 1240, 1960, 70), Word.Sentence.Popup_TouchClose, 42, Side.Centre, Theme.Faint) { Alpha = 0 });
    }

    public static void Show(SceneUI screen, Words title, Spotlight.Hero who, Stars won, Words name = default)
    {
        screen.OpenPopup(new Completion(screen, title, name, who, won));
        screen.PopupCloseEnable(false);
    }

    protected override void Start() => Run(Play());

    IEnumerable<Wait> Play()
    {
        hero.Gather(won.Broken ? "Idle1" : "Idle");
        yield return Turns;
        hero.Appear();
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
    }
}
