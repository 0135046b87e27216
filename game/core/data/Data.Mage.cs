using System.Runtime.CompilerServices;
using Scene;

namespace Single;

/// <summary>The mage: costumes, abilities, and the stats that grow with play.</summary>
public partial class Data
{
    public static readonly Dictionary<Mage.Skin, Mage.CostumeData> CostumeDataDic = [];
    /// <summary>Points that were spent on each ability.</summary>
    public static readonly Dictionary<Logic.StatName, int> abilityDictionary = [];
    /// <summary>Claimed levels.</summary>
    public static readonly Dictionary<Logic.BuffStat, int> StatLevelDictionary = [];

    static void GetCostumeData()
    {
        int size = Logic.costumeInfo.Count;
        var level = Amounts("CostumeLevelData", size, i => Logic.costumeInfo.Keys.ElementAt(i) == Mage.Skin.Costume1 ? 0 : -1,
            _ => Logic.MaxCostumeUpgrade);
        var first = Flags("CostumeFirstData", size);
        CostumeDataDic.Clear();
        foreach (var (i, skin) in Logic.costumeInfo.Keys.Index())
            CostumeDataDic[skin] = new() { Level = level[i], IsFirst = first[i] };
        SetData(DataSet.Costume);
    }

    static void SetCostumeData()
    {
        Write("CostumeLevelData", CostumeDataDic, costume => costume.Level);
        Write("CostumeFirstData", CostumeDataDic, costume => costume.IsFirst);
    }

    static void GetAbilityInfoData()
    {
        var points = Amounts("AbilityInfoData", Mage.AbilityList.Length, _ => 0, _ => Logic.GetStatPoint(PlayerLevel));
        abilityDictionary.Clear();
        foreach (var (i, ability) in Mage.AbilityList.Index()) abilityDictionary[ability] = points[i];
        SetData(DataSet.Ability);
    }

    static void SetAbilityData() => Write("AbilityInfoData", abilityDictionary, points => points);

    static void GetStatLevelData()
    {
        ReadLevels(StatLevelDictionary, "StatLevelData", Logic.BuffStat.NumOf, _ => 0, Logic.GetStatMaxLevel);
        SetData(DataSet.StatLevel);
    }

    static void SetStatLevelData() => Write("StatLevelData", StatLevelDictionary, level => level);

    /// <summary>A number for each name from 0 up to the end.</summary>
    static void ReadLevels<K>(Dictionary<K, int> map, string key, K end, Func<int, int> missing, Func<K, int> most) where K : struct, Enum
    {
        int size = Unsafe.BitCast<K, int>(end);
        var levels = Amounts(key, size, missing, i => most(Unsafe.BitCast<int, K>(i)));
        map.Clear();
        for (int i = 0; i < size; i++) map[Unsafe.BitCast<int, K>(i)] = levels[i];
    }
}
