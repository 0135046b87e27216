using static Single.Data;

namespace Scene;

/// <summary>Dragons as one owns them: the first copy is the dragon itself, the others are spare and let it grow. -1: never got.</summary>
public partial class SummonInfo
{
    /// <summary>Beyond his limits a dragon strikes so many percent harder, and rests so many seconds longer.</summary>
    public const int LimitBreakDamageRate = 50, LimitBreakAddCoolTime = 1;
    /// <summary>Copies that it takes, besides stones.</summary>
    public const int LimitBreakSummonCost = 3;

    public static int GetCount(Summon.Name summon) => SummonDictionary[summon].count;

    public static void AddSummon(Summon.Name summon, int count) => SummonDictionary[summon].count += count;

    /// <summary>Who can't pay is told so.</summary>
    public static bool PaySummon(Summon.Name summon, int count)
    {
        if (GetCount(summon) < count) return Single.Popup.Refuse(Single.Word.Sentence.Popup_NoSummon);
        AddSummon(summon, -count);
        return true;
    }

    /// <summary>The limit break gives the tenth star.</summary>
    public static int GetStarLevel(int level, bool isLimitBreak) => isLimitBreak ? 9 : level;

    /// <summary>Copies that lead to a level; -1 when it isn't ahead.</summary>
    public static int GetUpgradeCount(Summon.Name summon, int nextLevel)
    {
        if (summon == Summon.Name.None || nextLevel > Single.Logic.GetMaxSummonLevel(summon) || nextLevel <= SummonDictionary[summon].level) return -1;
        int copies = 0;
        for (int level = SummonDictionary[summon].level + 1; level <= nextLevel; level++) copies += Single.Logic.GetSummonSkillInfo(summon, level)!.upgradeCount;
        return copies;
    }

    public static bool IsUpgradeEnable(Summon.Name summon, int nextLevel) =>
        GetUpgradeCount(summon, nextLevel) is >= 0 and var copies && GetCount(summon) >= copies;
    public static bool IsUpgradeEnable(Summon.Name summon) => summon != Summon.Name.None && IsUpgradeEnable(summon, SummonDictionary[summon].level + 1);

    public static bool IsLimitBreakOpen => GameManager.OpenCheck(GameManager.Contents.SummonLimit);

    /// <summary>At its last star, with the copies to spare, and the stones for it.</summary>
    public static bool IsLimitBreakEnable(Summon.Name summon) => summon != Summon.Name.None && IsLimitBreakOpen
        && Single.Logic.GetSummonInfo(summon) is { isLimitBreak: true } info && SummonDictionary[summon] is { limitBreak: false, count: >= LimitBreakSummonCost } own
        && own.level >= Single.Logic.GetMaxSummonLevel(summon) && Single.Item.IsOrMore(Single.Item.Name.BreakStone, info.needBreakStone);
}
