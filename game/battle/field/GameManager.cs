/// <summary>
/// One fight and its screen. It drives all who act in it, step by step; each mode of play derives its own from it and says what
/// a step of it is, when it is cleared, and what comes then.
/// </summary>
public abstract partial class GameManager : CanvasUI, IStep, IFrame
{
    /// <summary>Who acts, group by group, each in order of arrival.</summary>
    public Node Figures { get; } = new() { Name = "Figures" };
    public Node Shots { get; } = new() { Name = "Shots" };
    public Node Effects { get; } = new() { Name = "Effects" };
    public Node Drops { get; } = new() { Name = "Drops" };

    /// <summary>The picture of it.</summary>
    public Battlefield Scenery { get; } = new() { Name = "Scenery" };
    public GameCamera.BattleCamera BattleCamera { get; }
    public EffectManager EffectManager { get; }
    public FontManager FontManager { get; }
    public DropManager DropManager { get; }

    /// <summary>The clock of the fight: its rate is the game speed.</summary>
    public Timeline Battle { get; } = new();
    /// <summary>Real time, whatever the game speed, but in steps: what hangs on it changes the fight.</summary>
    protected Timeline Real { get; } = new();

    protected GameManager()
    {
        (BattleCamera, EffectManager) = (new(this), new(this));
        (FontManager, DropManager) = (new(this), new(this));
        Add(Scenery);
        foreach (var group in (Node[])[Figures, Shots, Effects, Drops]) { Add(group); Scenery.Groups.Add(group); }
    }

    public abstract Game BattleType { get; }
    /// <summary>Whoever comes from a side mode finds himself before its door again.</summary>
    public static Scene.Battle.Menu NextContents { get; set; } = Scene.Battle.Menu.None;
    Scene.Battle.ModeInfo Mode => Scene.Battle.Of(BattleType);
    public override Load.SceneName sceneName => Mode.Scene;
    public virtual Single.Sound.BGM GameBGM => Mode.Song;
    public virtual float GameMaxTime => Mode.Seconds;
    float[] skillTimeList => Mode.Moments;

    protected override void Enter()
    {
        _instance = this;
        GameSpeed = global::Game.StageManager.SpeedOf(Single.Data.gameSpeedIndex);
        SetBattleField();
        Load.gameUI = this;
        Load.AddSceneList(new(sceneName, this));
        ScreenManager.AddCanvas(sceneName, this);
    }

    protected override void Leave()
    {
        ClearBack();
        if (_instance == this) { _instance = null; IsGame = false; }
    }

    protected override void Start()
    {
        base.Start();
        try { StartScene(); }
        catch (Exception e) when (!IsStage && Faults.Outlived(e)) { Load.MoveScene(Load.SceneName.Stage); }
    }

    protected virtual void StartScene()
    {
        AutoCheck(Scene.Battle.GetStep(BattleType));
        if (!IsStage) Stage = Scene.Battle.GetStep(BattleType, true, AutoStageIndex);
        Single.Sound.SetBGM(GameBGM);
        LayPanels();
        InitPlayer();
        Single.Item.OpenMoneyArea();
        StartAction();
        gameUI?.SetStage(Title); // a boss who comes at once is called by it
        gameUI?.SetElement(GetGameElement(BattleType)); // before the game is set: it looks ahead to the next step
        SetGame();
        StartUI();
        UpdateScene();
    }

    protected virtual void StartAction() => Single.Popup.FadeIn(1, touchBlock: false);
    protected virtual void SetGame() => AutoCheck(Stage + 1);

    public override void UpdateScene() { UpdateMoneyArea(); UpdateUI(); }
    public override void UpdateBGM() => Single.Sound.PlayBattleBGM(GameBGM);
    public override void UpdateMoneyArea() =>
        Single.Item.SetMoneyArea(Single.Item.Name.Gold, Single.Item.Name.Stone, Single.Item.Name.Dia);
    public override bool EndSceneCheck() => false;

    // ---- time
    public void Step()
    {
        EffectManager.Step();
        Act(Figures); Act(Shots); Act(Effects); Act(Drops);
        BattleCamera.Act();
        SlowUpdate();
        Battle.Rate = GameSpeed;
        Battle.Advance(World.StepSeconds);
        Real.Advance(World.StepSeconds);
        FadeUpdate(World.StepSeconds);
        if (IsGame) GameUpdate();
    }

    public void Frame(double seconds)
    {
        Scenery.Hidden = !CameraOn;
        DropManager.Frame(seconds);
        HideBanners();
        BreathUpdate(seconds);
    }

    /// <summary>Who comes meanwhile waits for the next step.</summary>
    static void Act(Node group)
    {
        int count = group.Children.Count;
        for (int i = 0; i < count && i < group.Children.Count; i++)
            if (group.Children[i] is { Active: true } one) ((IActor)one).Act(GameSpeed * World.StepSeconds);
    }
}
