using System.Runtime.CompilerServices;
using Scene;

namespace Single;

/// <summary>The player's single values. Each is saved under its own name; what was never set has the default that stands here.</summary>
public partial class Data
{
    static T Get<T>(T otherwise, [CallerMemberName] string key = "") where T : IConvertible => LoadCache(key, otherwise);
    /// <summary>An amount, as near to what is saved as its table goes. A table that is shorter today and grows again takes nothing away.</summary>
    static int Amount(int otherwise, int most = int.MaxValue, [CallerMemberName] string key = "") => Whole(otherwise, most, false, key);
    /// <summary>One out of so many.</summary>
    static int Choice(int otherwise, int count, [CallerMemberName] string key = "") => Whole(otherwise, count - 1, true, key);

    static int Whole(int otherwise, int most, bool chosen, string key)
    {
        int saved = LoadCache(key, otherwise), known = Fit(saved, otherwise, most, chosen);
        if (known != saved) Faults.Report($"{key} is {saved}, which no table knows: {known}");
        return known;
    }

    static void Set<T>(T value, [CallerMemberName] string key = "") where T : IConvertible => SaveCache(key, value);
    // kept as 0 and 1
    static bool Flag(bool otherwise, [CallerMemberName] string key = "") => LoadCache(key, otherwise ? 1 : 0) > 0;
    static void SetFlag(bool value, [CallerMemberName] string key = "") => SaveCache(key, value ? 1 : 0);

    // Bookkeeping
    /// <summary>The build that wrote this. None is ahead by a thousand: such a number would lock the player out for good.</summary>
    public static int DataVersion { get => Choice(0, AppVersion + 1000); set => Set(value); }
    public static string DataTime { get => Get(""); set => Set(value); }
    public static int PlayTime { get => Amount(0); set => Set(value); }
    public static int OnlinePlayTime { get => Amount(0); set => Set(value); }
    public static int OfflineSeconds { get => Amount(0); set => Set(value); }
    public static bool IsStart { get => Get(false); set => Set(value); }

    // Settings
    public static int BGMVolumeIndex { get => Amount(5, Sound.Loudest); set => Set(Title.BGMVolumeIndex = value); }
    public static bool BGMVolumeMute
    {
        get => Flag(false);
        set { Title.BGMVolumeIndex = value ? 0 : BGMVolumeIndex; SetFlag(value); }
    }
    public static int SFXVolumeIndex { get => Amount(5, Sound.Loudest); set => Set(Title.SFXVolumeIndex = value); }
    public static bool SFXVolumeMute
    {
        get => Flag(false);
        set { Title.SFXVolumeIndex = value ? 0 : SFXVolumeIndex; SetFlag(value); }
    }
    public static int VoiceVolumeIndex { get => Amount(5, Sound.Loudest); set => Set(Title.VoiceVolumeIndex = value); }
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
    public static int AutoIndex { get => Choice(0, 3); set => Set(value); }
    public static bool IsAutoSkill { get => Get(false); set => Set(value); }
    public static int StageZoomIndex { get => Choice(1, 3); set => Set(value); }

    // The mage and the campaign
    public static int PlayerLevel { get => Amount(0, Logic.MaxPlayerLevel); set => Set(value); }
    public static double PlayerExp { get => Get(0.0); set => Set(value); }
    public static int StageIndex { get => Amount(0, Game.StageManager.MaxStage); set => Set(value); }
    public static int BestStageIndex { get => Amount(-1, Game.StageManager.MaxStage); set => Set(value); }
    public static int AutoStageIndex { get => Choice(0, 3); set => Set(value); }
    public static int StagePresetIndex { get => Choice(0, 3); set => Set(value); }
    /// <summary>Below 0 when a treasure map took more kills than there were.</summary>
    public static int StageKillCount { get => Get<int>(0); set => Set(value); }
    public static int CostumeIndex { get => Choice(0, Logic.costumeInfo.Count); set => Set(value); }
    public static int TutorialIndex { get => Amount(0); set => Set(value); }
    public static int TutorialClearCount { get => Amount(0); set => Set(value); }

    // Growth
    public static int AcceUpgrade { get => Amount(0, 100); set => Set(value); }
    public static int AcceLevel { get => Amount(0, Logic.MaxAcceLevel - 1); set => Set(value); }
    public static int DarkUpgrade { get => Amount(0); set => Set(value); }
    public static int DarkLevel { get => Amount(0, Logic.MaxDarkLevel - 1); set => Set(value); }
    public static int DestinyLevel { get => Amount(0, Logic.MaxDestinyCount); set => Set(value); }
    public static int InteractLevel { get => Amount(-1, Logic.MaxInteractLevel - 1); set => Set(value); }
    public static int LabLevel { get => Amount(-1, Logic.MaxLabLevel - 1); set => Set(value); }
    public static int BossPetIndex { get => Choice(-1, Logic.contentsBossInfoList.Length); set => Set(value); }
    public static int BossPetSkinIndex { get => Choice(0, (int)BossPet.Skin.NumOf); set => Set(value); }

    // Draws
    public static bool IsDayEquipDraw { get => Get(false); set => Set(value); }
    public static bool IsDaySummonDraw { get => Get(false); set => Set(value); }
    public static int DaySummonDrawCount { get => Amount(0); set => Set(value); }
    public static int RandomLevel { get => Amount(0, Logic.MaxRandomLevel - 1); set => Set(value); }
    public static int RandomExp { get => Amount(0); set => Set(value); }
    public static int RandomEquipCount { get => Amount(0); set => Set(value); }
    public static int RandomCharmCount { get => Amount(0); set => Set(value); }

    // Side modes
    public static int ProofBestStep { get => Amount(0); set => Set(value); }
    public static int ProofElementType { get => Choice(1, (int)Entity.ElementType.Dark + 1); set => Set(value); }
    public static int ProofRewardIndex { get => Amount(-1, Logic.contentsProofRecordInfoList.Length - 1); set => Set(value); }
    public static bool IsBossDown { get => Flag(false); set => SetFlag(value); }
    public static int BingoFailCount { get => Amount(25); set => Set(value); }
    public static int BingoMaxCount { get => Amount(10); set => Set(value); }
    public static bool JarFree { get => Flag(true); set => SetFlag(value); }
    public static int JarIndex { get => Amount(-1, (JarFree ? Logic.jarFreeInfo : Logic.jarInfo).Count - 1); set => Set(value); }

    // Login board, shop, missions, ranking
    public static int LoginRewardIndex { get => Amount(0, Logic.loginCheckInfo.Count); set => Set(value); }
    public static int LoginIndex { get => Amount(0, Logic.loginCheckInfo.Count - 1); set => Set(value); }
    public static int LoginAddIndex { get => Amount(0, LoginCheck.AddRewardList.Count); set => Set(value); }
    public static bool IsRemoveADs { get => Get(false); set => Set(value); }
    public static int StoreBuyCount { get => Amount(0); set => Set(value); }
    public static bool OpenSurprisePack { get => Get(false); set => Set(value); }
    public static bool BuySurprisePack { get => Get(false); set => Set(value); }
    public static int AchieveIndex { get => Amount(0, Logic.MaxAchieveIndex); set => Set(value); }
    public static bool RankReward { get => Flag(true); set => SetFlag(value); }
    public static int RankRewardStage { get => Amount(-1, Game.StageManager.MaxStage); set => Set(value); }

    // Events
    public static int EventLuckyTime { get => Amount(0); set => Set(value); }
    public static int EventLuckyIndex { get => Amount(0, Logic.MaxEventLuckyIndex); set => Set(value); }
    public static int EventWillLogin { get => Amount(1); set => Set(value); }
    public static int EventWillIndex { get => Amount(0, Logic.eventWillInfo.Count); set => Set(value); }
    public static int EventPayBackIndex { get => Amount(0, Logic.MaxEventPayBackIndex); set => Set(value); }
    public static int EventPayBack2Index { get => Amount(0, Logic.MaxEventPayBack2Index); set => Set(value); }
    public static bool IsEventLogin { get => Get(false); set => Set(value); }
    public static int EventLogin2Count { get => Amount(0); set => Set(value); }
    public static int EventLogin2Step { get => Amount(0, Logic.eventLogin2Info.Count); set => Set(value); }
    public static int EventThanksDayCount { get => Amount(0); set => Set(value); }
    public static int EventThanksIndex { get => Amount(0, Logic.MaxEventThanksIndex); set => Set(value); }
    public static int EventThanksStep { get => Amount(0, Logic.MaxEventThanksStep); set => Set(value); }
    public static int EventSweepIndex { get => Amount(0, Logic.MaxEventSweepIndex); set => Set(value); }
    public static bool EventSweepBuy { get => Get(false); set => Set(value); }
    public static int EventSweepCount { get => Amount(0); set => Set(value); }
    public static int EventBattleIndex { get => Amount(1, 2 * Logic.MaxEventBattleIndex); set => Set(value); }

    // Account
    public static string DeviceID { get => Get(""); set => Set(value); }
    public static bool CloudChange { get => Get(false); set => Set(value); }
    public static int AccountServer { get => Amount(-1); set => Set(value); }
    public static int AccountLanguage { get => Amount(-1); set => Set(value); }
    public static int CloudLanguage { get => Amount(-1); set => Set(value); }
    public static int AccountChannel { get => Amount(0); set => Set(value); }
}
