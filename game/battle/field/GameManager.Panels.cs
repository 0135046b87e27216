using Controller;

/// <summary>What lies around every fight: the player, the road or the time, a boss, the skills, who deals the damage.</summary>
public abstract partial class GameManager
{
    readonly SkeletonControllerUI?[] banners = new SkeletonControllerUI?[2];

    void LayPanels()
    {
        baseArea.Add(new Shade(230, .42f, below: false));
        baseArea.Add(new Shade(330, .44f, below: true));
        baseArea.Add(new Night(this));

        safeArea.Add(new StickController(), 0); // all else is pressed first
        playerUI = safeArea.Add(new PlayerUI());
        gameUI = safeArea.Add(new GameUI(IsStage));
        safeArea.Add(new BossHUD(IsStage || Scene.Battle.IsAutoOpen(BattleType)));
        safeArea.Add(IsStage ? new DamageRank(new(84, 562), new(250, 512)) : new DamageRank(new(84, 262), new(32, 222)));
        safeArea.Add(new BattleHUD());
        safeArea.Add(new GameController());
    }

    /// <summary>A breath of dusk behind the upper and the lower row: white letters hold over any place.</summary>
    sealed class Shade : Fill
    {
        public Shade(float tall, float deep, bool below)
        {
            Ink dusk = "#24164f", none = dusk.Fade(0);
            Area = below ? new(0, Canvas.Design.Y - tall, Canvas.Design.X, tall) : new(0, 0, Canvas.Design.X, tall);
            Pin = Pin.Wide | (below ? Pin.Bottom : Pin.Top);
            (Ink, Below) = below ? (none, dusk.Fade(deep)) : (dusk.Fade(deep), none);
        }
    }

    /// <summary>The fight's own darkness: over the field, under the panels.</summary>
    sealed class Night : Control
    {
        static readonly Ink Dusk = "#150b34";
        readonly GameManager fight;
        public Night(GameManager fight) => (this.fight, Size, Pin) = (fight, Canvas.Design, Pin.All);

        protected override void Draw(in Brush brush, Vector2 size)
        {
            if (fight.FadeLevel > 0)
                brush.Batch.Fill(brush.Place, 0, 0, size.X, size.Y, Dusk.Fade(fight.FadeLevel * brush.Alpha));
        }
    }

    // ---- the figure that cheers, or mourns
    public static void VictoryEffect(Action? next) => _instance?.ShowBanner(0, "Clear", next);

    public static void FailEffect()
    {
        Single.Sound.PlayBattleUI(Single.Sound.UI.UI_Defeat);
        _instance?.ShowBanner(1, "Defeat", null);
    }

    public override bool HasRibbon => banners.Any(static banner => banner is { Active: true });

    void HideBanners()
    {
        foreach (var banner in banners)
            if (banner is { Active: true, trackEntry.Done: true }) banner.Active = false;
    }

    /// <summary>Over the mage, who cheers too. What follows does so at the moment that its clip tells; played, it is gone.</summary>
    void ShowBanner(int which, string figure, Action? next)
    {
        var banner = banners[which] ??= overArea.Add(new SkeletonControllerUI(figure)
        {
            Name = figure, Area = new(1080, 100, 800, 520), Pin = Pin.Middle,
        }, 0); // under whatever the player has open
        banner.Active = true;
        LookAtMage();
        banner.SetAnimation("Idle", 1, _ => next?.Invoke());
    }
}
