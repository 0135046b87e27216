using Single;

namespace Game;

static partial class Shows
{
    static readonly Dictionary<string, (Action Given, Action? Then)> homes = new()
    {
        ["New"] = (() => (Data.IsStart, Data.TutorialIndex) = (false, 0), null),
        ["ChestOpened"] = (() => (Data.IsStart, Data.TutorialIndex) = (false, 0), () => Stage.Button_StartReward()),
        ["Hint"] = (() => Data.TutorialIndex = 0, () => Stage.StartTutorialPopup()),
        ["Guide"] = (() => (Data.TutorialIndex, Data.TutorialClearCount) = (3, 42), null),
        ["GuideDone"] = (() => (Data.TutorialIndex, Data.TutorialClearCount) = (3, 60), null),
        ["ShortAbsence"] = (() => (Data.StageIndex, Data.OfflineSeconds) = (20, 5000), null),
        ["All"] = (Everything, null),
        ["Gains"] = (Everything, () => { for (int i = 1; i < 7; i++) Drop.SetItemDrop(Item.Name.Gold, i * 977, false, false); }),
        ["More"] = (Everything, () => Stage.Button_SwitchEtcMenu()),
        ["Stages"] = (() => Data.StageIndex = 461, GameManager.MoveStage),
        ["FirstStages"] = (() => { }, GameManager.MoveStage),
        ["Absence"] = (Everything, () => Stage.Button_OfflinePopup()),
        ["Double"] = (Everything, () => Stage.Button_OfflineDoublePopup()),
        ["Presents"] = (() => (Data.LoginAddIndex, Data.loginCheckAddReceiveList[0]) = (1, true), StageManager.OpenLoginAddReward),
        ["Rest"] = (() => Data.StageIndex = 461, SaveMode.StartSaveMode),
    };

    static StageManager Stage => StageManager._stageManager!;
    static IEnumerable<string> Homes => homes.Keys;

    /// <summary>The home screen at different times of a player's life, and what opens over it.</summary>
    [Show(nameof(Homes))]
    static Node Home(string name) => new Visit(homes[name].Given, homes[name].Then);

    /// <summary>As it will be with every screen built.</summary>
    static void Everything()
    {
        (Data.StageIndex, Data.OfflineSeconds) = (461, 27736);
        StageManager.Built = _ => true;
    }
}
