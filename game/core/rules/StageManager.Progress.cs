namespace Game;

/// <summary>How far the player is, and which screens that opens. Everybody asks here: menus, badges, drops, the day's reset.</summary>
public partial class StageManager
{
    public static int MaxStage => Logic.stageInfoList.Length - 1;
    /// <summary>Kills that lead to a treasure map.</summary>
    public const int TreasureMapCount = 450000;
    /// <summary>What one absence can bring at most.</summary>
    public const int MaxOfflineSeconds = 72000;
    /// <summary>The player stands where nobody of his has been before.</summary>
    public static bool IsBestStage => Data.StageIndex >= Data.BestStageIndex + (Data.BestStageIndex < MaxStage ? 1 : 0);

    /// <summary>A mission of the guide, or a number of cleared stages. 0: nothing.</summary>
    readonly record struct Gate(int Count, bool IsStage = false)
    {
        public bool IsOpen => (IsStage ? Data.BestStageIndex + 1 : Data.TutorialIndex) >= Count;
    }

    static Gate GateOf(SceneName scene) => scene switch
    {
        SceneName.SummonInfo => First(Tutorial.Mission.PartySummon),
        SceneName.Growth => First(Tutorial.Mission.AcceFirstGrade),
        SceneName.Equipment => First(Tutorial.Mission.SetEquip),
        SceneName.Mage => First(Tutorial.Mission.UseAbilityPoint),
        SceneName.Skill => First(Tutorial.Mission.AddSkill),
        SceneName.RandomShop => First(Tutorial.Mission.WeaponDraw),
        SceneName.Contents => First(Tutorial.Mission.ClearTower),
        SceneName.Bingo or SceneName.Shop or SceneName.Rank or SceneName.Event => new(Tutorial.FirstOpenIndex(Tutorial.Mission.EndGuide) + 1),
        SceneName.Jar => First(Tutorial.Mission.StartJar),
        SceneName.Collection => new(GetOpenCount(Contents.Collection), IsStage: true),
        SceneName.Charm => new(GetOpenCount(Contents.Charm), IsStage: true),
        _ => default,
    };

    static Gate First(Tutorial.Mission kind) => new(Tutorial.FirstOpenIndex(kind));

    public static bool OpenCheck(SceneName scene) => GateOf(scene).IsOpen;
    public static int OpenCount(SceneName scene) => GateOf(scene).Count;
}
