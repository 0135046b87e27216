/// <summary>
/// One fight: it drives all who act in it, step by step, and each mode of play derives its own from it.
/// </summary>
public abstract partial class GameManager : CanvasUI, IStep
{
    /// <summary>The clock of the fight: its rate is the game speed.</summary>
    public Timeline Battle { get; } = new();
    /// <summary>Who acts, group by group, each in order of arrival: figures, shots, effects, drops.</summary>
    public Node Figures { get; } = new() { Name = "Figures" };
    public Node Shots { get; } = new() { Name = "Shots" };
    public Node Effects { get; } = new() { Name = "Effects" };
    public Node Drops { get; } = new() { Name = "Drops" };

    protected GameManager()
    {
        Add(Figures); Add(Shots); Add(Effects); Add(Drops);
    }

    protected override void Enter() => _instance = this;
    protected override void Leave() { if (_instance == this) { _instance = null; IsGame = false; } }

    public void Step()
    {
        Act(Figures); Act(Shots); Act(Effects); Act(Drops);
        Battle.Rate = GameSpeed;
        Battle.Advance(World.StepSeconds);
        if (IsGame) GameUpdate();
    }

    /// <summary>Who comes meanwhile waits for the next step.</summary>
    static void Act(Node group)
    {
        int count = group.Children.Count;
        for (int i = 0; i < count && i < group.Children.Count; i++)
            if (group.Children[i] is { Active: true } one) ((IActor)one).Act();
    }

    public abstract Game BattleType { get; }

    /// <summary>Once only, and not while another move is under way.</summary>
    void Leave(Single.Manager.Load.SceneName game)
    {
        if (Single.Manager.Load.IsMoving) return;
        IsGame = false;
        Single.Popup.FadeOut(.5f, true, () => Single.Manager.Load.MoveScene(game));
    }

    /// <summary>Clear check and time limit.</summary>
    protected virtual void GameUpdate() { }
    protected virtual void _DamageMonster(Entity entity, string? attackerName, double damage) { }
}
