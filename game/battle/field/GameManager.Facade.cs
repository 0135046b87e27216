/// <summary>What everybody may ask of the running fight. Answers are neutral when there is none.</summary>
public abstract partial class GameManager
{
    static GameManager? _instance;

    public static float GameSpeed { get; set; } = 1;
    public static bool IsGame { get; set; }

    public static Game GameType => _instance?.BattleType ?? Game.None;
    public static bool IsStage => GameType == Game.Stage;

    /// <summary>Leaves the fight for another base scene.</summary>
    public static void MoveScene(Single.Manager.Load.SceneName game) => _instance?.Leave(game);

    public static bool GetIsBattle(FieldInfo? field) => IsGame && field is { IsBattle: true };

    /// <summary>Runs after so many seconds of battle time, whatever stops its owner meanwhile; never when he has left.</summary>
    public static void Later(Node owner, double seconds, Action act) => _instance?.Battle.After(owner, seconds, act);

    public static void DamageMonster(Entity entity, string? attackerName, double damage) => _instance?._DamageMonster(entity, attackerName, damage);
}
