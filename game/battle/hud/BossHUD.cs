using Util.Custom;

/// <summary>The panel of a boss: who he is, what is left of him, how long, and when he does something new. Below it the small games of a duel.</summary>
public sealed partial class BossHUD : Control, IFrame
{
    static BossHUD? instance;

    Held<Monster.MonsterEntity> bossMonster;
    bool isActive, isTimeActive;
    float maxSp = 1;

    protected override void Enter() => instance = this;
    protected override void Leave() { if (instance == this) instance = null; }

    // ---- whose it is
    public static void SetHUD(Monster.MonsterEntity entity, float time) => instance?.Open(entity, time);

    void Open(Monster.MonsterEntity entity, float time)
    {
        (isActive, bossMonster) = (true, entity);
        Show(true);
        bossElementIcon.Sprite = Resource.GetElementIcon(entity.elementType);
        UpdateName();
        bossSpSlider.Active = time > 0;
        (maxSp, bossSpSlider.Share) = (time, 0);
        hpBar.SetHpDivide([entity.entityStat.DefMaxHp]);
        hpBar.SetHp(entity.entityStat.DefMaxHp);
    }

    /// <summary>The language may have changed.</summary>
    public static void UpdateName() { if (instance is { bossMonster.Now: { } boss } panel) panel.bossNameText.Text = NameOf(boss); }

    /// <summary>The guardians have names; those of the road are called by their stage.</summary>
    static string NameOf(Monster.MonsterEntity boss)
    {
        string kind = boss.Name[(boss.Name.IndexOf('_') + 1)..];
        return Tool.TryToEnum<Word.Name>($"BossPet_{kind}", out var name) ? Word.GetName(name) : GameManager.Now?.gameUI?.Title ?? "";
    }

    void Show(bool shown)
    {
        if (shown && !bossPanel.Active) Drop();
        bossPanel.Active = shown;
        uiTrans.Y = shown ? BelowPanel : BelowBar;
        if (GameManager.Now?.gameUI is { } bar) bar.Covered = shown;
    }

    /// <summary>It comes down from above the screen.</summary>
    void Drop()
    {
        bossPanel.Shift = new(0, -bossPanel.Height - bossPanel.Y);
        bossPanel.Move(Change.Shift, default, .3, Ease.Over);
    }

    /// <summary>Hidden while he sets a task, and back after it.</summary>
    public static void SetActive(bool active) => instance?.Show(active);

    public static void CloseHUD()
    {
        if (instance is not { } panel) return;
        panel.stateGrid.ClearBuff();
        panel.isActive = false;
        panel.Show(false);
    }

    // ---- health
    public static void SetMaxHp(double[] hp) { if (instance is { } panel) { panel.hpBar.SetHpDivide(hp); panel.hpBar.SetHp(hp.Sum()); } }
    public static double[] GetMaxHpArray(double hp, int divide) => SegmentBar.GetMaxHpArray(hp, divide);
    public static double GetDamageHpValue(double loseHp, double[] list) => SegmentBar.GetDamageHpValue(loseHp, list);
    public static void SetHp(double hp) => instance?.hpBar.SetHp(hp);
    public static void DoHp(double hp) => instance?.hpBar.DoHp(hp);
    /// <summary>For one who has no health of his own.</summary>
    public static void DoDamageHp(double loseHp) => instance?.hpBar.DoDamageHp(loseHp);

    // ---- the gauge of his skill, and the time
    public static void SetMaxSp(float sp)
    {
        if (instance is not { } panel) return;
        (panel.maxSp, panel.bossSpSlider.Active) = (sp, true);
        panel.ShowSp();
    }

    void ShowSp() { if (bossMonster.Now is { } boss && maxSp > 0) bossSpSlider.Share = (float)boss.skillTime / maxSp; }

    public static void SetStartTime(float time) => instance?.StartTime(time);
    void StartTime(float time) { clock.Active = bossTimeText.Active = isTimeActive = time > 0; SetTime(time); }

    public static void SetTime(float time)
    {
        if (instance is { isActive: true, isTimeActive: true } panel) TimeText.Write(panel.bossTimeText, time);
    }

    public static void UnActiveTime() => SetStartTime(0);

    public static StateHUD? StateIcons => instance?.stateGrid;

    // ---- small games
    readonly Dictionary<BattleUI.UI, BattleUI> uiList = [];

    /// <summary>Made when it is first asked for; later it comes as it was left.</summary>
    public static BattleUI? SetBattleUI(BattleUI.UI kind)
    {
        if (instance is not { } panel) return null;
        if (!panel.uiList.TryGetValue(kind, out var widget))
            panel.uiList[kind] = widget = panel.uiTrans.Add(BattleUI.Make(kind));
        return widget;
    }

    void IFrame.Frame(double seconds)
    {
        if (!isActive || bossMonster.Now is not { isAlive: true }) return;
        ShowSp();
        hpBar.Frame(seconds);
        stateGrid.UpdateHUD();
    }
}
