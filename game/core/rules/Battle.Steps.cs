namespace Scene;

/// <summary>How far the player is in each side mode. What is saved is the next step, which is also how many are cleared.</summary>
public partial class Battle
{
    const int FastAuto = 2;

    public static int GetStep(Mode mode) => GetStep(mode, false, 0);

    /// <summary>A run on fast auto plays a step further ahead.</summary>
    public static int GetStep(Mode mode, bool isTemp, int auto) =>
        Data.contentsDic.TryGetValue(mode, out var saved) ? GetStep(mode, saved.step, isTemp, auto) : 0;

    public static int GetStep(Mode mode, int nowStep, bool isTemp, int auto) =>
        !Data.contentsDic.ContainsKey(mode) ? 0 : isTemp && auto == FastAuto ? nowStep + Of(mode).Jumps : nowStep;

    /// <summary>The last one. Who proves himself always meets the same.</summary>
    public static int GetMaxStep(Mode mode) => mode == Mode.Proof ? 0 : Math.Max(0, Logic.StepsOf(mode).Count - 1);

    /// <summary>The row of a step; past the last one, that.</summary>
    public static Game.IModeStep GetStepInfo(Mode mode, int step) => Logic.StepsOf(mode)[Math.Clamp(step, 0, GetMaxStep(mode))];

    /// <summary>The stage of the campaign that is as hard.</summary>
    public static int GetStandardStage(Mode mode, int step) => Logic.StepsOf(mode).Count > 0 ? GetStepInfo(mode, step).stage : 0;

    /// <summary>Whom one meets there: in the tower, the duels and the raid somebody else at each step.</summary>
    public static string GetFoe(Mode mode, int step) => Logic.StepsOf(mode).Count == 0 ? Of(mode).Foe : GetStepInfo(mode, step) switch
    {
        Game.TowerManager.Info row => row.bossName,
        Game.BossManager.Info row => row.bossName,
        Game.AssaultManager.Info row => row.boss1,
        _ => Of(mode).Foe,
    };

    /// <summary>Where it is fought. Raids land on two shores in turn.</summary>
    public static string PlaceOf(Mode mode) => GetStepInfo(mode) is Game.AssaultManager.Info raid ? $"Contents_Assault_{raid.backGround + 1}" : $"{Of(mode).Scene}";
    static Game.IModeStep? GetStepInfo(Mode mode) => Logic.StepsOf(mode).Count > 0 ? GetStepInfo(mode, GetStep(mode)) : null;

    public static Element GetElement(Mode mode, int step) => Logic.monsterSpawnInfoList[GetFoe(mode, step)].elementType;

    /// <summary>Each step that the run covered costs a ticket, also where none was asked for.</summary>
    public static void ClearStep(Mode mode, int step)
    {
        UseTicket(mode, GetNeedTicket(mode, step));
        Data.contentsDic[mode].step = step + 1;
        if (mode == Mode.Boss) Data.IsBossDown = false;
    }
}
