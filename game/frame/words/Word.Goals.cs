namespace Single;

/// <summary>What the player has to do first.</summary>
public partial class Word
{
    public static string GetNeedBestRecord(string record) => GetSplitDis(Sentence.NeedBestRecord, record);
    public static string GetNeedEquipLevel(int level) => GetSplitDis(Sentence.NeedEquipLevel, Text(level));
    /// <summary>Why a price can't be paid, beside a picture of what is missing, and where there is more of it.</summary>
    public static string GetLack(Item.Name item) => $"<icon={Resource.GetItemIcon(item).Name}> " + (Scene.Battle.WhereWon(item) is >= 0 and var mode
        ? GetSplitDis(Sentence.Popup_WonIn, GetBattleName(mode)) : GetSentence(Sentence.Popup_NoItem));
    public static string GetNeedUseLevel(int level) => GetSplitDis(Sentence.NeedUseLevel, level);
    public static string GetNeedAcceLevel(int level) => GetSplitDis(Sentence.NeedAcceLevel, level);
    public static string GetNeedDarkLevel(int level) => GetSplitDis(Sentence.NeedDarkLevel, level);
    public static string GetNeedLabLevel(int level) => GetSplitDis(Sentence.NeedLabLevel, level);
    public static string GetNeedBossStep(int step) => GetSplitDis(Sentence.NeedBossClear, step + 1);
    public static string GetNeedStage(int stage) =>
        GetSplitDis(Sentence.NeedChapter, Game.StageManager.GetStageNameTitle(stage - 1));
    /// <summary>The same in few letters: a lock, and the stage that opens it.</summary>
    public static string GetLock(int stage) => $"<icon=Sign/+lock> {Game.StageManager.GetStageNameTitle(stage - 1)}";
    public static string GetNeedAchieveClear(int index) => GetSplitDis(Sentence.NeedAchiveClear, GetAchiveTitle(index, false));

    public static string GetAchiveTitle(int index, bool isPackage) =>
        isPackage ? GetShopProductName(Scene.Mission.GetPackageName(index)) : GetNeedBossStep(index);

    public static string GetOpenNeed(GameManager.Contents contents) => Logic.contentsOpenInfo[contents] switch
    {
        (GameManager.OpenType.Stage, var stage) => GetNeedStage(stage),
        (GameManager.OpenType.EquipUpgrade, var level) => GetNeedEquipLevel(level),
        _ => "",
    };

    /// <summary>After the guide its missions are counted anew. As on its strip, those that were passed over don't count.</summary>
    public static string GetNeedTutorial(int step)
    {
        int end = Tutorial.FirstOpenIndex(Tutorial.Mission.EndGuide), bonus = step - end - 1;
        return GetSplitDis(bonus > 0 ? Sentence.NeedBonusTutorial : Sentence.NeedTutorial, Math.Max(1, (bonus > 0 ? bonus : step) - Data.guidePassedList.Count));
    }

    public static string GetNeedBattleClear(int need, int step, bool isColor)
    {
        string progress = $"({step} / {need})";
        return GetSplitDis(Sentence.NeedBattleClear, need, isColor ? GetColorString(progress, Resource.GetEnableColor(step >= need)) : progress);
    }
}
