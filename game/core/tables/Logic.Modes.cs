/*
 * Loads the steps of the game modes and offers them in two ways. Each table becomes one typed
 * array for the code of its own mode, and the same array is entered in `steps`, where StepsOf
 * finds it by Mode for code that needs only the stage of a step. A step's number is its index,
 * from 0. LoadModes has an order to keep: the pet options need the length of the boss table, and
 * the proof records need the length of the proof table.
 */
using Game;

namespace Single;

public partial class Logic
{
    // the step of a mode is the row of its table
    public static TowerManager.Info[] contentsTowerInfoList { get; private set; } = [];
    public static GoldManager.Info[] contentsGoldInfoList { get; private set; } = [];
    public static StoneManager.Info[] contentsStoneInfoList { get; private set; } = [];
    public static CoinManager.Info[] contentsCoinInfoList { get; private set; } = [];
    public static AtkManager.Info[] contentsAtkInfoList { get; private set; } = [];
    public static HpManager.Info[] contentsHpInfoList { get; private set; } = [];
    public static BossManager.Info[] contentsBossInfoList { get; private set; } = [];
    public static GradeManager.Info[] contentsGradeInfoList { get; private set; } = [];
    public static RuinsManager.Info[] contentsRuinsInfoList { get; private set; } = [];
    public static ProofManager.Info[] contentsProofInfoList { get; private set; } = [];
    public static AssaultManager.Info[] contentsAssaultInfoList { get; private set; } = [];
    /// <summary>What records of the proof mode pay.</summary>
    public static (int score, int dia, int coin, int equipTicket)[] contentsProofRecordInfoList { get; private set; } = [];

    static void LoadModes()
    {
        // One array goes to both places, so the typed list and StepsOf can't disagree. This
        // compiles because Info is a class that implements IModeStep: an array of it converts to
        // IReadOnlyList<IModeStep>, which an array of structs would not.
        steps[Mode.Tower] = contentsTowerInfoList = [.. Rows("ContentsTowerInfo", row => new TowerManager.Info(
            Stage(row), row["보상"].As<TowerManager.Reward>(), rewardCount: row["보상 값"], bossName: row["등장 보스"], dayDia: row["일일 다이아"]))];
        steps[Mode.Gold] = contentsGoldInfoList = [.. Rows("ContentsGoldInfo", row => new GoldManager.Info(
            Stage(row), reward: row["골드"], dayReward: row["일일 골드"]))];
        steps[Mode.Stone] = contentsStoneInfoList = [.. Rows("ContentsStoneInfo", row => new StoneManager.Info(
            Stage(row), reward: row["강화석"], dayReward: row["일일 강화석"]))];
        steps[Mode.Coin] = contentsCoinInfoList = [.. Rows("ContentsCoinInfo", row => new CoinManager.Info(
            Stage(row), coin: row["코인"], ticket: row["소환권"], dayCoin: row["일일 코인"]))];
        // rewardStat is a string in the record, here and in the Hp table, so the cell's text is
        // kept as written; the Dia beside it is an int.
        steps[Mode.Atk] = contentsAtkInfoList = [.. Rows("ContentsAtkInfo", row => new AtkManager.Info(Stage(row), rewardDia: row["다이아"], rewardStat: row["피해 증가"]))];
        steps[Mode.Hp] = contentsHpInfoList = [.. Rows("ContentsHpInfo", row => new HpManager.Info(Stage(row), rewardDia: row["다이아"], rewardStat: row["HP 증가"]))];
        // Must come before the pet options, which take their count from the length of this array.
        // Loaded the other way round, they would be measured against the array from before, which
        // is empty at first.
        steps[Mode.Boss] = contentsBossInfoList = [.. Rows("ContentsBossInfo", row => new BossManager.Info(
            bossName: row["등장 보스"], Stage(row), dia: row["다이아"], bossDamage: row["펫 소환 효과"]))];
        // each boss leaves a pet
        PetOptionList = Options<Scene.Growth.PetOption>("BossPetOptionInfo", "보스", contentsBossInfoList.Length);
        steps[Mode.Grade] = contentsGradeInfoList = [.. Rows("ContentsGradeInfo", row => new GradeManager.Info(Stage(row), dia: row["다이아"]))];
        steps[Mode.Ruins] = contentsRuinsInfoList = [.. Rows("ContentsRuinsInfo", row => new RuinsManager.Info(Stage(row), dia: row["다이아"], soulStone: row["영혼석"]))];
        steps[Mode.Proof] = contentsProofInfoList = [.. Rows("ContentsProofInfo", row => new ProofManager.Info(Stage(row)))];
        // The upper bound for the score is the number of proof steps, so contentsProofInfoList has
        // to be filled by now. The bounds are 1 and the length, not 0 and the last index: with 50
        // steps they are 1 and 50.
        contentsProofRecordInfoList = [.. Rows("ProofRewardInfo", row =>
            (row["기준 점수"].Within(1, contentsProofInfoList.Length), (int)row["달성 다이아"], (int)row["달성 코인"], (int)row["달성 스페셜 소환권"]))];
        steps[Mode.Assault] = contentsAssaultInfoList = [.. Rows("ContentsAssaultInfo", row => new AssaultManager.Info(
            stage: row["기준 스테이지"], // this table alone counts from 0 itself
            backGround: row["배경"],
            boss1: row["보스1"],
            boss2: row["보스2"],
            boss3: row["보스3"],
            normal: row["원거리"],
            rewardCrystal: row["빛의 결정"],
            rewardDia: row["다이아"],
            rewardBreakStone: row["돌파석"],
            sweepReward: row["소탕 보상"]))];
    }

    /// <summary>The steps of a mode: it can't be played further than its table goes.</summary>
    public static IReadOnlyList<IModeStep> StepsOf(Mode mode) => steps.GetValueOrDefault(mode, []);
    /// <summary>
    /// LoadModes sets the entries by key, so loading again replaces them instead of failing on a
    /// duplicate. A mode without an entry has no steps: StepsOf answers with an empty list and
    /// doesn't throw, so callers must be ready for a count of 0.
    /// </summary>
    static readonly Dictionary<Mode, IReadOnlyList<IModeStep>> steps = [];

    /// <summary>
    /// `step` counts from 0 and must be below the length of the boss table: with 20 bosses, 0 to 19
    /// are valid and 20 throws.
    /// </summary>
    public static BossManager.Info GetBossInfo(int step) => contentsBossInfoList[step];
}
