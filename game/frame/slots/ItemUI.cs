using Type = Single.Popup.ItemInfo.Type;

/// <summary>
/// The slot of a thing: a reward, a price, a dragon, a spell. It draws its pictures itself, as lists hold hundreds of them.
/// All measures are those of a slot of 176 units. A click tells what it is, unless the screen has a better use for it.
/// </summary>
public partial class ItemUI : Engine.Button
{
    const float Design = 176;
    /// <summary>Its pictures would blur beyond this.</summary>
    const float Largest = 460;
    /// <summary>Letters on slots never get smaller.</summary>
    const float Least = 27;
    static readonly Ink rankRim = "#7a3a10", brokenRim = "#8a1438", shade = "#2a1a5c";

    readonly White count, level, rank;
    readonly float k;

    public Popup.ItemInfo? itemInfo { get; private set; }
    /// <summary>Otherwise a click opens the card of what it shows.</summary>
    public bool IsButton { get; set; } = true;

    Sprite? frame, icon, badge;
    bool hasIcon;
    int stars = -1;

    public ItemUI(Area area, Popup.ItemInfo? info = null)
    {
        float side = MathF.Min(Largest, area.Square.W);
        Area = area.Inner(side, side);
        k = Width / Design;
        float em = MathF.Max(36 * k, Least);
        level = Add(new White(default, "", em, ink: Theme.Bright));
        count = Add(new White(default, "", em, Side.Right));
        rank = Add(new White(default, "", 32 * k, Side.Centre, thick: .2f));
        SetInfo(info);
    }

    /// <summary>Shows a thing. Nothing to show: it stays as it is.</summary>
    public void SetInfo(Popup.ItemInfo? info)
    {
        if (info == null) return;
        itemInfo = info;
        (frame, icon, badge) = (info.frame, info.icon, info.infoIcon);
        hasIcon = icon != null;
        bool skill = IsSkill;
        FrameTint = skill && info.level < 0 ? info.type == Type.ActiveSkill ? "#9a8eb5" : "#6a5c86" : Ink.White;
        stars = skill || info.type is Type.Summon or Type.Costume or Type.LabItem ? info.level : -1;
        level.Text = info.type == Type.Item ? info.text ?? "" : "";
        count.Text = info.MiniCount;
        Place();
    }

    bool IsSkill => itemInfo?.type is Type.ActiveSkill or Type.PassiveSkill or Type.SpecialSkill or Type.InteractSkill;
    /// <summary>Faces fill their frame, things leave a rim.</summary>
    bool IsFace => itemInfo?.type is Type.Summon or Type.Monster or Type.BossPet or Type.Costume;
    bool IsBroken => stars == 9 && itemInfo?.type == Type.Summon;

    /// <summary>What stands at the left end takes room from the amount at the right.</summary>
    void Place()
    {
        float foot = 151 * k - MathF.Max(0, count.Em - 36 * k) * .3f, tall = count.Em * 1.3f;
        bool shared = stars >= 0 || level.Text != "";
        count.Area = new((shared ? 66 : 10) * k, foot - tall / 2, (shared ? 100 : 156) * k, tall);
        float amount = level.Text == "" ? 0 : MathF.Min(count.Width, Typeset.Measure(count.Text, count.Em, true));
        level.Area = new(12 * k, foot - tall / 2, 146 * k - amount, tall);
        rank.Area = new(0, (StarY + 3 - 25) * k, 56 * k, 50 * k);
        rank.Text = stars < 0 ? "" : $"{stars + 1}";
        rank.Rim = IsBroken ? brokenRim : rankRim;
    }

    float StarY => level.Text == "" ? 146 : 108;

    protected override void Draw(in Brush brush, Vector2 size)
    {
        if (itemInfo == null) return;
        if (IsSelect) Show(brush, glow, 88, 88, 300, Theme.Bright.Fade(.8f));
        var light = Mood is Mood.Hover or Mood.Pressed && Answers ? new Ink(36, 0, 0, 0) : default;
        frame?.Draw(brush, new(0, 0, size.X, size.Y), FrameTint, light);
        if (hasIcon)
            Show(brush, icon!, 88, 84, IsFace ? 142 : 124, IsFade ? IconTint.Fade(.62f) : IconTint, light);
        if (IsFade) Shade(brush, size);
        if (IsSelect) Show(brush, pick, 88, 88, Design, Ink.White);
        if (badge != null && IsElement) Show(brush, badge, 22, 22, itemInfo.type == Type.Equip ? 64 : 56, Ink.White);
        if (stars >= 0) Show(brush, IsBroken ? brokenStar : star, 28, StarY, 58, Ink.White);
        if (!IsLock) return;
        float y = IsActive ? 54 : 26; // below the band
        Show(brush, veil, 151, y, 38, Ink.White);
        Show(brush, bolt, 151, y - 1, 32, Ink.White);
    }

    protected override void DrawOver(in Brush brush, Vector2 size)
    {
        if (!IsDone) return;
        Show(brush, veil, 88, 88, Design, Ink.White.Fade(.75f));
        Show(brush, tick, 88, 88, 110, Ink.White);
    }

    /// <summary>Pictures of spells are dimmed in their own shape, from above as far as the fill says.</summary>
    void Shade(in Brush brush, Vector2 size)
    {
        var all = new Area(0, 0, size.X, size.Y);
        Area? only = FadeFill < 1 ? all with { H = all.H * FadeFill } : null;
        if (FadeFill <= 0) return;
        if (frame is { } shape && IsSkill) shape.Draw(brush, all, shade.Fade(.66f), only: only);
        else veil.Draw(brush, all, Ink.White.Fade(FadeFill < 1 ? .72f : .5f), only: only);
    }

    void Show(in Brush brush, Sprite sprite, float x, float y, float size, Ink tint, Ink light = default) =>
        sprite.Draw(brush, new Area(x * k, y * k, 0, 0).Inner(size * k, size * k), tint, light);

    static readonly Sprite glow = Assets.Sprite("glow"), pick = Assets.Sprite("slot-pick"), veil = Assets.Sprite("slot-veil"),
        star = Assets.Sprite("Menu/Star"), brokenStar = Assets.Sprite("Menu/StarBreak"), bolt = Assets.Sprite("Sign/lock"), tick = Assets.Sprite("Sign/check");
}
