using Util.Custom;

/// <summary>
/// What hangs over one who fights: his health and the icons of his states. Drawn with the fight itself, without a tree of its own:
/// there may be a hundred.
/// </summary>
public partial class EntityHUD
{
    /// <summary>Its units are those of a canvas; in a fight so many of a figure's.</summary>
    internal const float Zoom = .42f;
    const float Full = .99f;
    static readonly Area bar = new(-120, -38, 240, 38);

    protected Entity? masterEntity;
    protected bool infoPanel;
    bool hpOn;

    public HpSlider hpHUD { get; }
    public StateHUD stateGrid { get; } = new(new(-240, -122, 480, 78), 6, Side.Centre);

    public EntityHUD() => hpHUD = new(this);

    public void InitHUD(Entity entity, bool hp) => (masterEntity, hpOn) = (entity, hp);

    /// <summary>Opens it. Below 0 the health stays as it was.</summary>
    public void SetDefaultHp(double maxHp, double hp)
    {
        infoPanel = true;
        hpHUD.SetActive(hpOn);
        SetMaxHp(maxHp);
        if (hp >= 0) SetHp(hp);
    }

    public void SetMaxHp(double hp) { if (hpOn) hpHUD.SetMaxValue(hp); }
    public void SetHp(double hp) { if (hpOn) { hpHUD.SetActive(true); hpHUD.SetValue(hp); } }
    public void DoHp(double hp) { if (hpOn) { hpHUD.SetActive(true); hpHUD.DoValue(hp, .2f); } }
    public void CloseHUD() { stateGrid.ClearBuff(); infoPanel = false; }

    /// <summary>Once a step.</summary>
    public void UpdateHUD() { if (masterEntity is { isAlive: true }) stateGrid.UpdateHUD(); }

    public void Draw(Battlefield field)
    {
        if (!infoPanel || masterEntity is not { } master) return;
        var (at, top) = (master.rigController.trans, master.rigController.Actor.Look.Box.Y);
        var brush = field.Brush(field.At(at));
        var view = field.Camera.View;
        if (brush.Place.M31 < view.X - 200 || brush.Place.M31 > view.Right + 200) return;
        float zoom = master.IsElite ? 1.4f * Zoom : Zoom;
        Draw(brush with { Place = Matrix3x2.CreateScale(zoom) * Matrix3x2.CreateTranslation(0, top * at.WorldSize - 4) * brush.Place });
    }

    /// <summary>Its lower middle lies over the head.</summary>
    protected virtual void Draw(in Brush brush)
    {
        // sixty bars that look full would only hide the crowd
        if (hpOn && hpHUD.Active && hpHUD.Value < Full) DrawBar(brush);
        stateGrid.Show(brush with { Place = Matrix3x2.CreateTranslation(stateGrid.X, stateGrid.Y + (hpOn ? 0 : 44)) * brush.Place });
    }

    void DrawBar(in Brush brush)
    {
        var seen = brush with { Place = Matrix3x2.CreateTranslation(hpHUD.Shift) * brush.Place, Alpha = brush.Alpha * hpHUD.Alpha };
        Bar(seen, masterEntity is Monster.MonsterEntity ? "fill-coral" : "fill-green", hpHUD.End, hpHUD.Value);
    }

    static readonly Ink pale = "#fff3d0";

    /// <summary>A small bar over something. What was just lost is still seen for a moment, pale.</summary>
    internal static void Bar(in Brush brush, string piece, float share, float before)
    {
        Assets.Sprite("bar").Draw(brush, bar, Ink.White);
        if (before > share + .005f) Fill(brush, "fill-gold", before, pale);
        Fill(brush, piece, MathF.Min(share, before), Ink.White);
    }

    static void Fill(in Brush brush, string piece, float share, Ink tint)
    {
        var room = bar.In(5);
        float wide = room.W * share;
        if (wide > 2) Assets.Sprite(piece).Draw(brush, room with { W = MathF.Max(wide, room.H) }, tint);
    }
}
