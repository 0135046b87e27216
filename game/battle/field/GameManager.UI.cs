/// <summary>The panels around the fight, as far as a mode has them.</summary>
public abstract partial class GameManager
{
    public PlayerUI? playerUI { get; protected set; }
    public GameUI? gameUI { get; protected set; }

    /// <summary>The player chooses whom he proves himself against.</summary>
    public static Entity.ElementType GetGameElement(Game game) => game switch
    {
        Game.Stage or Game.None => GetChapterInfo(GetChapterIndex(Single.Data.StageIndex)).elementType,
        Game.Proof => (Entity.ElementType)Single.Data.ProofElementType,
        _ => Scene.Battle.GetElement(game, Scene.Battle.GetStep(game, true, Scene.Battle.GetAuto(game))),
    };

    protected void StartUI()
    {
        gameUI?.SetStartTime(GameMaxTime);
        UpdateCharacterHp();
    }

    /// <summary>What this fight is called, and how far it is.</summary>
    protected virtual string Title => Scene.Party.GetGameTitle(BattleType, Stage);

    /// <summary>Closes what lies open over the fight. False: nothing does.</summary>
    public virtual bool Fold()
    {
        if (!OnPopup) return false;
        GoClosePopup();
        return true;
    }

    protected virtual void UpdateUI()
    {
        if (gameUI is not { } bar) return;
        bar.SetStage(Title);
        playerUI?.UpdateName();
        playerUI?.UpdateServer();
        BossHUD.UpdateName();
        bar.SetStep(GameStep);
        bool auto = Scene.Battle.IsAutoOpen(BattleType), fast = Scene.Battle.IsFastAutoOpen(BattleType);
        int setting = AutoStageIndex;
        bar.SetWays(auto && setting < 2, auto && (setting == 2 || setting == 1 && fast));
        (bar.AutoActive, bar.FastAutoActive) = (setting == 1, setting == 2);
        Tutorial.UpdateTutorial();
    }

    /// <summary>The place around the fight, by its name.</summary>
    public void SetBackground(string key)
    {
        ClearBack();
        Scenery.Place = Engine.Place.Of(key);
        Engine.Effects.Library.Dust(Scenery.Place.Soil);
    }

    const float Sinks = .3f;
    Ink back = Ink.White, before = Ink.White;
    double turning, held, sunk;
    /// <summary>The place sinks into dusk, slowly, and stays there until the next step.</summary>
    bool lost;

    /// <summary>The evening that they bring.</summary>
    public static readonly Ink Dusk = "#7d74b8";

    /// <summary>Bosses and spells darken it, or dye it, and give it back: within a moment, as clouds do.</summary>
    public static void SetBackColor(Ink color)
    {
        if (_instance is not { } fight) return;
        (fight.before, fight.back) = (fight.Back, color);
        (fight.turning, fight.held) = (Sinks, 0);
    }

    Ink Back => Ink.Mix(back, before, (float)(turning / Sinks));

    /// <summary>At once. Places are shared: the next fight finds it as it was.</summary>
    void ClearBack()
    {
        (back, lost) = (Ink.White, false);
        turning = held = sunk = 0;
        Dye();
    }

    /// <summary>The place holds its breath: for a moment only those who fight are in the light.</summary>
    public static void HoldBreath() { if (_instance is { } fight) fight.held = 1; }

    void BreathUpdate(double seconds)
    {
        if (held <= 0 && turning <= 0 && sunk <= 0 && !lost) return;
        (held, turning) = (Math.Max(0, held - seconds), Math.Max(0, turning - seconds));
        sunk = lost ? Math.Min(1, sunk + seconds) : 0;
        Dye();
    }

    void Dye()
    {
        float dusk = (float)Math.Clamp(Math.Max(sunk, Math.Min((1 - held) * 8, held * 2)), 0, 1);
        if (Scenery.Place is { } place) place.Tint = Back * Ink.Mix(Ink.White, "#9488c8", dusk);
    }
}
