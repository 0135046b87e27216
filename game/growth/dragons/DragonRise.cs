using Controller;
using Single;

/// <summary>A dragon has grown: light closes over it, and opens on what it has become. Its stars come one by one; nobody clicks them away.</summary>
class DragonRise : Control
{
    const double Closing = 1.1, StarEach = .2;
    const float X = 1480, Y = 560;

    readonly Summon.Data own;
    readonly SkeletonControllerUI dragon, light;
    readonly Control middle, after, hint;

    public DragonRise(Summon.Data own, string before)
    {
        (Name, Size, Pin, this.own) = ("Rise", Canvas.Design, Pin.All, own);
        Add(new Fill { Size = Size, Pin = Pin.All, Ink = Theme.Veil });
        middle = Add(new Control { Size = Size, Pin = Pin.Middle });
        middle.Add(new Rays(X, Y, 900));
        dragon = middle.Add(new SkeletonControllerUI($"Summon/{own.summonName}", before) { Area = new(X - 330, Y - 300, 660, 600) });
        dragon.SetIdleAnimation("Idle", 1);
        dragon.StartIdleAnimation();
        light = middle.Add(Light("Completion"));
        after = middle.Add(new Control { Size = Size, Active = false });
        after.Add(new Ribbon(own.limitBreak ? Word.Sentence.LimitUpComplete : Word.Sentence.GradeUpComplete, X, 60, 1600, 76));
        after.Add(new White(new(X - 700, 930, 1400, 90), Word.GetSummonName(own.summonName), 64, Side.Centre));
        hint = after.Add(new White(new(X - 700, 1240, 1400, 70), Word.Sentence.Popup_TouchClose, 42, Side.Centre, Theme.Faint) { Alpha = 0 });
    }

    static SkeletonControllerUI Light(string figure) => new(figure) { Area = new(X, Y, 0, 0), Zoom = 2 };

    protected override void Start()
    {
        base.Start();
        Run(Rise());
    }

    protected override void Leave() => Popup.SetTouchActive(true);

    IEnumerable<Wait> Rise()
    {
        Popup.SetTouchActive(false);
        light.SetAnimation(own.limitBreak ? "Idle1" : "Idle", 1);
        yield return Closing;
        Sound.PlayUI(Sound.UI.UI_GradeUpSound);
        light.Destroy();
        after.Active = true;
        middle.Add(Light("Appear")).SetAnimation("Idle", 1);
        dragon.SetSkin(Summon.GetSkinName(own.summonName, own.level, own.limitBreak));
        dragon.SetAnimation("Upgrade", 1);
        int stars = Scene.SummonInfo.GetStarLevel(own.level, own.limitBreak) + 1;
        for (int i = 0; i < stars; i++)
        {
            yield return StarEach;
            var star = after.Add(new SkeletonControllerUI("Star", own.limitBreak ? "Red" : "Yellow") { Area = new(X + (i - (stars - 1) / 2f) * 110, 1110, 0, 0), Zoom = 1 });
            star.SetIdleAnimation("Idle", 1);
            star.SetAnimation("Appear", 1);
        }
        hint.FadeTo(1, StarEach);
        Popup.SetTouchActive(true);
    }
}
