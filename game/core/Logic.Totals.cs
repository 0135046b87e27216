using static Single.Data;

namespace Single;

public partial class Logic
{
    public static int TotalSkillCount =>
        Learned(SkillActiveDictionary.Values) + Learned(SkillPassiveDictionary.Values) + Learned(SkillSpecialDictionary.Values);
    public static int TotalCollectionCount => Data.collectionDictionary.Values.Sum();
    public static int TotalAtkCostumeLevel => Learned(CostumeDataDic.Values.Select(costume => costume.Level));
    public static int TotalHpCostumeLevel => Learned(BossPetSkinDataDic.Values.Select(skin => skin.Level));
    /// <summary>A tool of grade 0 counts one.</summary>
    public static int TotalLabToolLevel => LabToolList.Sum(grade => grade + 1);

    // a limit break counts for attack or for defence, whatever the dragon's element
    public static int TotalSummonAtkLevel => SummonLevels(chaos: true) + LimitBreaks(atk: true);
    public static int TotalSummonHPLevel => SummonLevels(chaos: false) + LimitBreaks(atk: false);

    // what isn't owned stands at -1
    static int Learned(IEnumerable<int> levels) => levels.Sum(level => Math.Max(0, level));
    static int SummonLevels(bool chaos) =>
        SummonDictionary.Values.Where(own => IsChaosSummon(own.summonName) == chaos).Sum(own => own.level);
    static int LimitBreaks(bool atk) => SummonDictionary.Values.Where(own => own.limitBreak)
        .Select(own => summonInfoList[own.summonName]).Where(info => info.isLimitBreakAtk == atk).Sum(info => info.isLimitBreakPoint);
}
