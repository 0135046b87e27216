using static Single.Logic;

namespace Scene;

public partial class Growth
{
    /// <summary>How many stones of a kind a preset holds.</summary>
    public static int GetDestinyLevel(int preset, int index)
    {
        int count = 0;
        foreach (int kind in Single.Data.DestinyIndexList[preset]) if (kind == index) count++;
        return count;
    }

    /// <summary>What a laboratory item gives while it is carried. Items 5 to 16 come again, stronger, as 17 to 28.</summary>
    public static StatInfo GetLabItemStat(int index)
    {
        if (index is < 5 or > 28) return new(StatName.None, 0f);
        var stat = ((index - 5) % 12) switch
        {
            1 => StatName.PerArmorHp,
            2 => StatName.CriticalRate,
            3 => StatName.PerAtkSpeed,
            4 => StatName.PerSpeed,
            5 => StatName.Resistance,
            6 => StatName.Evasion,
            7 => StatName.GuardRate,
            8 => StatName.Wisdom,
            9 => StatName.Agility,
            10 => StatName.Health,
            11 => StatName.Luck,
            _ => StatName.PerWeaponAtk,
        };
        float rate = LabItemInfoList[index].SkillRate;
        return new(stat, GetKind(stat) == Single.Number.Kind.Int ? (Single.Number)(int)rate : rate);
    }
}
