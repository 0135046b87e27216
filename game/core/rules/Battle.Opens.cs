namespace Scene;

/// <summary>Which side modes the player has reached, and on which tab of the challenges each has its door.</summary>
public partial class Battle
{
    /// <summary>The tabs, with their doors from left to right.</summary>
    public static readonly IReadOnlyDictionary<Menu, Mode[]> Halls = new Dictionary<Menu, Mode[]>
    {
        [Menu.Money] = [Mode.Tower, Mode.Gold, Mode.Stone, Mode.Coin],
        [Menu.Dungeon] = [Mode.Atk, Mode.Hp],
        [Menu.Challenge] = [Mode.Boss, Mode.Ruins, Mode.Grade],
        [Menu.Proof] = [Mode.Proof],
        [Menu.Assault] = [Mode.Assault],
    };

    public static Menu GetGameMenu(Mode mode)
    {
        foreach (var (menu, doors) in Halls) if (doors.Contains(mode)) return menu;
        return Menu.None;
    }

    /// <summary>The challenge that comes with it.</summary>
    public static Mode OpenedBy(GameManager.Contents contents) => modes.First(mode => mode.Value.Opens == contents).Key;

    /// <summary>Where the guide sends the player for this; None: to no side mode.</summary>
    public static Mode ModeOf(Tutorial.Mission mission)
    {
        if (mission >= 0) foreach (var (mode, row) in modes) if (row.Guide == mission) return mode;
        return Mode.None;
    }

    /// <summary>The same for what it asks now. Nobody is sent back to where he was beaten before he has grown.</summary>
    public static Mode WantedMode => Tutorial.Now is { mission: var mission } && Tutorial.Asks(mission) && ModeOf(mission) is var mode && IsDue(mode) ? mode : Mode.None;

    /// <summary>Which step was last entered of each mode, and how far the mage had grown then.</summary>
    static readonly Dictionary<Mode, (int Step, int Grown)> tried = [];

    /// <summary>His own levels, those of brooch and gear, and each handful of stages.</summary>
    static int Grown => Single.Data.PlayerLevel + Single.Data.AcceLevel + Single.Data.equipAddDictionary.Values.Sum(gear => gear.level) + Single.Data.BestStageIndex / 5;
    /// <summary>By so much `Grown` must have risen before a step that has beaten him is worth another try.</summary>
    const int Enough = 10;
    /// <summary>Where he lost last, of those to which the guide leads. Who only left, or lost a leap, may be strong enough.</summary>
    static Mode beatenBy = Mode.None;

    public static void Lose(Mode mode) { if (Of(mode).Guide >= 0) beatenBy = mode; }

    public static void Try(Mode mode)
    {
        tried[mode] = (GetStep(mode), Grown);
        if (mode == beatenBy) beatenBy = Mode.None;
        paid = Mode.None;
    }

    public static void ForgetTries() => tried.Clear();

    /// <summary>In the first places bosses fall within seconds: there he may meet somebody stronger. Later one who took all his time is no measure.</summary>
    static int Ahead => Math.Max(-4, (75 - Single.Data.BestStageIndex) / 3);

    static int NextStage(Mode mode) => GetStandardStage(mode, GetStep(mode));
    /// <summary>He has been at its next step, and has hardly grown since.</summary>
    static bool IsTried(Mode mode) => tried.TryGetValue(mode, out var last) && last.Step == GetStep(mode) && Grown < last.Grown + Enough;

    /// <summary>The next step is harder than what has fallen in the campaign, or has just beaten him.</summary>
    public static bool IsTooHard(Mode mode) => NextStage(mode) > Single.Data.BestStageIndex + 1 + Ahead || IsTried(mode);

    /// <summary>The guide may ask for it: after a defeat in one of its challenges it also waits with those that are as hard.</summary>
    public static bool IsDue(Mode mode) => !IsTooHard(mode) && !(IsTried(beatenBy) && NextStage(beatenBy) <= NextStage(mode));

    /// <summary>There is a next step, a ticket for it, and hope.</summary>
    public static bool IsStepReady(Mode mode) =>
        IsBattleContents(mode) && OpenCheck(mode) && GetStep(mode) <= GetMaxStep(mode) && HasTicket(mode) && !IsTooHard(mode);

    /// <summary>Tickets of a raid that is still too hard, or the last, pay without a fight.</summary>
    public static bool IsSweepReady => OpenCheck(Mode.Assault) && GetTicketCount(Mode.Assault) > 0 && RaidSweep > 0
        && (GetStep(Mode.Assault) > GetMaxStep(Mode.Assault) || IsTooHard(Mode.Assault));

    /// <summary>A row of the guide, or a number of cleared stages.</summary>
    public static int OpenCount(Mode mode) => Of(mode) switch
    {
        { Opens: >= 0 and var contents } => GameManager.GetOpenCount(contents),
        // both dungeons open together
        { Guide: >= 0 } => Tutorial.FirstOpenIndex(Of(mode == Mode.Hp ? Mode.Atk : mode).Guide),
        _ => 0,
    };

    public static bool OpenCheck(Mode mode) => (Of(mode).Opens >= 0 ? Single.Data.BestStageIndex + 1 : Single.Data.TutorialIndex) >= OpenCount(mode);
}
