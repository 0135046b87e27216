/// <summary>What everybody may ask of the running fight. Answers are neutral when there is none.</summary>
public abstract partial class GameManager
{
    static GameManager? _instance;
    /// <summary>The running fight.</summary>
    public static GameManager? Now => _instance;

    public static float GameSpeed { get; set; } = 1;
    public static bool IsGame { get; set; }
    /// <summary>For testers: the mage can't fall.</summary>
    public static bool IsPlayerNoDie { get; set; }

    public static Game GameType => _instance?.BattleType ?? Game.None;
    public static bool IsStage => GameType == Game.Stage;
    public static Single.Logic.StatInfo[] GameStat => _instance?.Mode.Stats ?? [];

    public static bool GetIsBattle(FieldInfo? field) => IsGame && field is { IsBattle: true };
}
