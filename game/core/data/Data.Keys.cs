using System.Runtime.CompilerServices;
using Scene;

namespace Single;

/// <summary>The player's single values. Each is saved under its own name; what was never set has the default that stands here.</summary>
public partial class Data
{
    static T Get<T>(T otherwise, [CallerMemberName] string key = "") where T : IConvertible => LoadCache(key, otherwise);
    static void Set<T>(T value, [CallerMemberName] string key = "") where T : IConvertible => SaveCache(key, value);
    // kept as 0 and 1
    static bool Flag(bool otherwise, [CallerMemberName] string key = "") => LoadCache(key, otherwise ? 1 : 0) > 0;
    static void SetFlag(bool value, [CallerMemberName] string key = "") => SaveCache(key, value ? 1 : 0);

    // Bookkeeping
    public static int DataVersion { get => Get(0); set => Set(value); }
    public static string DataTime { get => Get(""); set => Set(value); }
    public static int PlayTime { get => Get(0); set => Set(value); }
    public static int OnlinePlayTime { get => Get(0); set => Set(value); }
    public static int OfflineSeconds { get => Get(0); set => Set(value); }
    public static bool IsStart { get => Get(false); set => Set(value); }

    // Settings
    public static int BGMVolumeIndex { get => Get(5); set => Set(Title.BGMVolumeIndex = value); }
    public static bool BGMVolumeMute
    {
        get => Flag(false);
        set { Title.BGMVolumeIndex = value ? 0 : BGMVolumeIndex; SetFlag(value); }
    }
    public static int SFXVolumeIndex { get => Get(5); set => Set(Title.SFXVolumeIndex = value); }
    public static bool SFXVolumeMute
    {
        get => Flag(false);
        set { Title.SFXVolumeIndex = value ? 0 : SFXVolumeIndex; SetFlag(value); }
    }
    public static int VoiceVolumeIndex { get => Get(5); set => Set(Title.VoiceVolumeIndex = value); }
    public static bool VoiceVolumeMute
    {
        get => Flag(true);
        set { Title.VoiceVolumeIndex = value ? 0 : VoiceVolumeIndex; SetFlag(value); }
    }
    public static bool IsScreenShake { get => Flag(true); set => SetFlag(value); }
    public static bool IsDamageFont { get => Flag(true); set => SetFlag(value); }
    public static bool IsKillBlowAway { get => Flag(true); set => SetFlag(value); }
    public static bool IsHideMissions { get => Flag(false); set => SetFlag(value); }
    public static bool IsHideChat { get => Flag(false); set => SetFlag(value); }
    public static int AutoIndex { get => Get(0); set => Set(value); }
    public static bool IsAutoSkill { get => Get(false); set => Set(value); }
    public static int StageZoomIndex { get => Get(1); set => Set(value); }

    // The mage and the campaign
    public static int PlayerLevel { get => Get(0); set => Set(value); }
    public static double PlayerExp { get => Get(0.0); set => Set(value); }
    public static int StageIndex { get => Get(0); set => Set(value); }
    public static int BestStageIndex { get => Get(-1); set => Set(value); }
    public static int AutoStageIndex { get => Get(0); set => Set(value); }
    public static int StagePresetIndex { get => Get(0); set => Set(value); }
    public static int StageKillCount { get => Get(0); set => Set(value); }
    public static int CostumeIndex { get => Get(0); set => Set(value); }
    public static int TutorialIndex { get => Get(0); set => Set(value); }
    public static int TutorialClearCount { get => Get(0); set => Set(value); }
    /// <summary>The same, for a row that was passed over.</summary>
    public static int GuidePassedCount { get => Get(0); set => Set(value); }

    // Growth
    public static int AcceUpgrade { get => Get(0); set => Set(value); }
    public static int AcceLevel { get => Get(0); set => Set(value); }
    public static int DarkUpgrade { get => Get(0); set => Set(value); }
    public static int DarkLevel { get => Get(0); set => Set(value); }
    public static int DestinyLevel { get => Get(0); set => Set(value); }
    public static int InteractLevel { get => Get(-1); set => Set(value); }
    public static int LabLevel { get => Get(-1); set => Set(value); }
    public static int BossPetIndex { get => Get(-1); set => Set(value); }
    public static int BossPetSkinIndex { get => Get(0); set => Set(value); }

    // Draws
    public static bool IsDayEquipDraw { get => Get(false); set => Set(value); }
    public static bool IsDaySummonDraw { get => Get(false); set => Set(value); }
    public static int DaySummonDrawCount { get => Get(0); set => Set(value); }
    public static int RandomLevel { get => Get(0); set => Set(value); }
    public static int RandomExp { get => Get(0); set => Set(value); }
    public static int RandomEquipCount { get => Get(0); set => Set(value); }
    public static int RandomCharmCount { get => Get(0); set => Set(value); }

    // Side modes
    public static int ProofBestStep { get => Get(0); set => Set(value); }
    public static int ProofElementType { get => Get(1); set => Set(value); }
    public static int ProofRewardIndex { get => Get(-1); set => Set(value); }
    public static bool IsBossDown { get => Flag(false); set => SetFlag(value); }
    public static int BingoFailCount { get => Get(25); set => Set(value); }
    public static int BingoMaxCount { get => Get(10); set => Set(value); }
    public static bool JarFree { get => Flag(true); set => SetFlag(value); }
    public static int JarIndex { get => Get(-1); set => Set(value); }

    // Login board, shop, missions, ranking
    public static int LoginRewardIndex { get => Get(0); set => Set(value); }
    public static int LoginIndex { get => Get(0); set => Set(value); }
    public static int LoginAddIndex { get => Get(0); set => Set(value); }
    public static bool IsRemoveADs { get => Get(false); set => Set(value); }
    public static int StoreBuyCount { get => Get(0); set => Set(value); }
    public static bool OpenSurprisePack { get => Get(false); set => Set(value); }
    public static bool BuySurprisePack { get => Get(false); set => Set(value); }
    public static int AchieveIndex { get => Get(0); set => Set(value); }
    public static bool RankReward { get => Flag(true); set => SetFlag(value); }
    public static int RankRewardStage { get => Get(-1); set => Set(value); }

    // Events
    public static int EventLuckyTime { get => Get(0); set => Set(value); }
    public static int EventLuckyIndex { get => Get(0); set => Set(value); }
    public static int EventWillLogin { get => Get(1); set => Set(value); }
    public static int EventWillIndex { get => Get(0); set => Set(value); }
    public static int EventPayBackIndex { get => Get(0); set => Set(value); }
    public static int EventPayBack2Index { get => Get(0); set => Set(value); }
    public static bool IsEventLogin { get => Get(false); set => Set(value); }
    public static int EventLogin2Count { get => Get(0); set => Set(value); }
    public static int EventLogin2Step { get => Get(0); set => Set(value); }
    public static int EventThanksDayCount { get => Get(0); set => Set(value); }
    public static int EventThanksIndex { get => Get(0); set => Set(value); }
    public static int EventThanksStep { get => Get(0); set => Set(value); }
    public static int EventSweepIndex { get => Get(0); set => Set(value); }
    public static bool EventSweepBuy { get => Get(false); set => Set(value); }
    public static int EventSweepCount { get => Get(0); set => Set(value); }
    public static int EventBattleIndex { get => Get(1); set => Set(value); }

    // Account
    public static string DeviceID { get => Get(""); set => Set(value); }
    public static bool CloudChange { get => Get(false); set => Set(value); }
    public static int AccountServer { get => Get(-1); set => Set(value); }
    public static int AccountLanguage { get => Get(-1); set => Set(value); }
    public static int CloudLanguage { get => Get(-1); set => Set(value); }
    public static int AccountChannel { get => Get(0); set => Set(value); }
}
