using static Single.Logic;

namespace Scene;

public partial class Growth
{
    /// <summary>Sets of options to choose from, and tools on the bench.</summary>
    public const int OptionPresetCount = 3, LabToolMaxCount = 5;

    /// <summary>The accessory level that opens each option slot.</summary>
    public static readonly int[] AcceOptionLevelList =
        [1, 5, 10, 20, 30, 40, 50, 60, 70, 80, 90, 100, 125, 150, 175, 200, 240, 280, 320, 360, 400, 450, 500, 600];
    public static readonly int[] darkOptionLevelList = [1, 3, 5, 10, 15, 20, 25, 30, 35, 40, 50, 60, 70, 80, 90, 100, 110];
    // dice for a throw: by slot, of the pets by pet
    public static readonly int[] AcceOptionCostList = [1, 1, 2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10, 10, 11, 11, 12, 12];
    public static readonly int[] darkOptionCostList = [2, 2, 3, 3, 4, 4, 5, 5, 6, 6, 7, 7, 8, 8, 9, 9, 10];
    public static readonly int[] petOptionCostList = [2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 12, 13, 14, 15, 16];
    public static readonly StatName[] destinyStatNameList = [StatName.DestinyDamage, StatName.DestinyDef, StatName.Health, StatName.Luck];

    /// <summary>Their signs.</summary>
    public static readonly Single.Item.Icon[] destinyIconList =
        [Single.Item.Icon.DestinyFlower, Single.Item.Icon.DestinyStar, Single.Item.Icon.DestinyHeart, Single.Item.Icon.DestinyClover];

    public static StatName ConvertStatName(AcceOption option) => option switch
    {
        AcceOption.AcceDef => StatName.AcceDef,
        AcceOption.SummonAccel => StatName.SummonAccel,
        AcceOption.CriticalRate => StatName.CriticalRate,
        AcceOption.AtkSpeed => StatName.PerAtkSpeed,
        AcceOption.PerSpeed => StatName.PerSpeed,
        AcceOption.CrushRate => StatName.CrushRate,
        AcceOption.Resistance => StatName.Resistance,
        AcceOption.Evasion => StatName.Evasion,
        _ => StatName.None,
    };

    public static StatName ConvertStatName(DarkOption option) => option switch
    {
        DarkOption.DarkStoneDamage => StatName.DarkStoneDamage,
        DarkOption.SummonAccel => StatName.SummonAccel,
        DarkOption.CriticalRate => StatName.CriticalRate,
        DarkOption.AtkSpeed => StatName.PerAtkSpeed,
        DarkOption.PerSpeed => StatName.PerSpeed,
        DarkOption.GuardRate => StatName.GuardRate,
        DarkOption.Resistance => StatName.Resistance,
        DarkOption.CrushRate => StatName.CrushRate,
        _ => StatName.None,
    };

    public static StatName ConvertStatName(PetOption option) => option switch
    {
        PetOption.CheerDamage => StatName.CheerDamage,
        PetOption.PerWeaponAtk => StatName.PerWeaponAtk,
        PetOption.PerArmorHp => StatName.PerArmorHp,
        PetOption.Resistance => StatName.Resistance,
        PetOption.GuardRate => StatName.GuardRate,
        PetOption.Evasion => StatName.Evasion,
        _ => StatName.None,
    };
}

public partial class Collection
{
    public static Single.Logic.StatName ConvertStatName(StatName stat) => stat switch
    {
        StatName.PerWeaponAtk => Single.Logic.StatName.PerWeaponAtk,
        StatName.PerArmorHp => Single.Logic.StatName.PerArmorHp,
        StatName.GuardRate => Single.Logic.StatName.GuardRate,
        StatName.Evasion => Single.Logic.StatName.Evasion,
        StatName.CrushRate => Single.Logic.StatName.CrushRate,
        StatName.CrushDamage => Single.Logic.StatName.CrushDamage,
        StatName.SkillSpeed => Single.Logic.StatName.SkillSpeed,
        StatName.Resistance => Single.Logic.StatName.Resistance,
        StatName.Accuracy => Single.Logic.StatName.Accuracy,
        StatName.MoveSpeed => Single.Logic.StatName.PerSpeed,
        _ => Single.Logic.StatName.None,
    };

    public static StatInfo GetStatInfo(StatName stat, string value) => Single.Logic.GetStatInfo(ConvertStatName(stat), value);
}
