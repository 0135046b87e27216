using static Single.Logic;

namespace Single;

public partial class Word
{
    /// <summary>What something adds to a stat, as a share where it is one: "+35%".</summary>
    public static string GetStatValue(StatInfo stat) => GetStatValue(stat.stat, stat.value);
    public static string GetStatValue(StatName stat, Number value) => IsShare(stat) ? $"+{Share(value)}%" : $"+{GetStatString(value)}";

    /// <summary>Its name and what is added, in one line: "Damage +35%".</summary>
    public static string GetStatLine(StatInfo stat) => $"{GetStatName(stat.stat)} {GetStatValue(stat)}";

    /// <summary>What a stat comes to: amounts are plain, shares read as everywhere else.</summary>
    public static string GetStatTotal(StatName stat, Number value) => IsShare(stat) ? GetStatValue(stat, value) : GetStatString(value);

    /// <summary>Small ones keep their fraction: 1.5 % is not 2 %.</summary>
    static string Share(Number value) =>
        value.Is == Number.Kind.Double && (double)value is > -1000 and < 1000 and var part ? Tool.NumberToString((float)part, -1) : GetStatString(value);

    static bool IsShare(StatName stat) => stat is not (<= StatName.AllAbility
        or StatName.Hp or StatName.DefHp or StatName.DefArmorHp or StatName.Atk or StatName.DefAtk or StatName.DefWeaponAtk or StatName.AddDamage
        or StatName.AtkSpeed or StatName.DefAtkSpeed or StatName.Speed or StatName.DefSpeed or StatName.AttackRange);
}
