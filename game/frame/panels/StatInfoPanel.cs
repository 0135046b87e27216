using static Single.Logic;

/// <summary>
/// A bonus that grows by playing: what it gives, how far the next level is, and a button while one waits. A click tells more about it.
/// Its screen keeps it up to date: `Live(sheet.Add(new StatInfoPanel(area, Logic.BuffStat.Dia, UpdateScene)).UpdatePanel)`.
/// </summary>
public class StatInfoPanel : Engine.Button
{
    static readonly Looks plain = new("card", "card-hover"), ready = new("card-ready");

    readonly BuffStat buffStat;
    readonly Gain stat;
    readonly Bar statSlider;
    readonly Button activeButton;
    readonly Label? name;
    readonly Text progress;
    readonly bool upright;
    readonly Area room;

    /// <summary>From this height on its button stands below.</summary>
    const float Upright = 220;

    /// <summary>`grown`: a level was taken.</summary>
    public StatInfoPanel(Area area, BuffStat buffStat, Action? grown = null)
    {
        Area = area;
        (this.buffStat, activeAction, Tap) = (buffStat, grown, Button_StatInfo);
        Name = $"{buffStat}Bonus";
        upright = area.H >= Upright;
        room = Inside.In(upright ? 22 : 28, MathF.Min(18, area.H * .12f));
        var button = upright ? room.CutBottom(84, 10) : room with { X = room.Right - 250, W = 250 };
        activeButton = Add(new Button(button.Inner(button.W, MathF.Min(button.H, 100)), Deed.Yes, Word.Label.LevelUp, upright ? "Sign/up" : "")
        {
            Name = "LevelUp", Tap = Button_Active, IsDot = true,
        });
        progress = Add(new Text(button, "", 32, Side.Centre, Theme.Soft) { Active = upright });
        float bar = MathF.Min(24, room.H * .24f);
        statSlider = Add(new Bar(room.CutBottom(bar, 4), "gold", paper: true) { Solid = false });
        name = upright ? Add(new Caption(room.CutTop(room.H * .46f, 0), "", 34, ink: Theme.Soft)) : null;
        stat = Add(new Gain(room, em: MathF.Min(upright ? 44 : 38, room.H * .7f)));
        stat.Value.Ink = Theme.Good;
        if (upright) stat.Value.Side = Side.Centre;
        Looks = plain;
        UpdatePanel();
    }

    /// <summary>What follows a level that was taken.</summary>
    Action? activeAction { get; }

    public static bool IsStatActive(BuffStat stat) => GetStatNextLevel(stat) > Data.StatLevelDictionary[stat];

    public void UpdatePanel()
    {
        var info = GetStatInfo(buffStat);
        bool active = IsStatActive(buffStat);
        (activeButton.Active, Looks) = (active, active ? ready : plain);
        stat.Width = statSlider.Width = active && !upright ? room.W - 280 : room.W;
        progress.Text = active ? "" : info.maxExp < 0 ? "MAX" : $"{Tool.NumberToString(info.exp)} / {Tool.NumberToString(info.maxExp)}";
        (name ?? stat.NameLabel).Text = Word.GetStatName(info.preStat.stat);
        stat.Set(Word.GetStatValue(info.preStat));
        statSlider.ShareTo(info.maxExp < 0 ? 1 : (float)info.exp / info.maxExp, .5);
    }

    public static Popup.StatInfo GetStatInfo(BuffStat type)
    {
        int level = Data.StatLevelDictionary[type];
        return new()
        {
            level = level, exp = GetStatExp(type), maxExp = GetStatMaxExp(type),
            preStat = GetStatLevelInfo(type, level - 1)!, nextStat = GetStatLevelInfo(type, level),
            preSpecial = GetStatSpecial(type, level - 1), nextSpecial = GetStatSpecial(type, level),
        };
    }

    /// <summary>Takes all levels that have come together.</summary>
    void Button_Active()
    {
        int before = Data.StatLevelDictionary[buffStat], now = GetStatNextLevel(buffStat);
        if (now <= before) return;
        Sound.PlayUI(Sound.UI.UI_GradeUpSound);
        Data.StatLevelDictionary[buffStat] = now;
        UpdateLogic();
        Cloud.SetSaveTime(.5f);
        for (; before < now; before++) Popup.SystemPopUp(Word.GetStatUpgrade(GetBuffStatName(buffStat)), 3);
        UpdatePanel();
        stat.Value.Punch(.2f, .2);
        OpenStatInfo(true);
        activeAction?.Invoke();
    }

    void Button_StatInfo() { Sound.PlayUI(Sound.UI.UI_Click); OpenStatInfo(false); }

    void OpenStatInfo(bool isEffect)
    {
        var name = GetBuffStatName(buffStat);
        bool guards = name is StatName.StageDef or StatName.SummonDef or StatName.CostumeDef;
        Popup.StatInfoPopUp(GetStatInfo(buffStat), Word.GetSentence(guards ? Word.Sentence.Popup_StatHpInfo : Word.Sentence.Popup_StatAtkInfo),
            Word.GetSentence(Tool.ToEnum<Word.Sentence>($"StatInfo_{name}")), isEffect);
    }
}
