namespace Single;

public partial class Logic
{
    /// <summary>A stat and so much of it: what tables grant and sheets add up.</summary>
    public sealed record StatInfo(StatName stat, Number value);

    public static StatInfo GetStatInfo(StatName stat, Number value) => new(stat, value);

    /// <summary>From a table's text, in the kind of the stat.</summary>
    public static StatInfo GetStatInfo(StatName stat, string text) => new(stat, GetKind(stat) switch
    {
        Number.Kind.Int => (Number)Tool.IntParse(text),
        Number.Kind.Double => (Number)Tool.DoubleParse(text),
        _ => (Number)Tool.FloatParse(text),
    });

    /// <summary>Options are called as the stat that they raise, but for two speeds.</summary>
    public static StatName StatOf<T>(T option) where T : struct, Enum => Names.Of(option) switch
    {
        "AtkSpeed" => StatName.PerAtkSpeed,
        "MoveSpeed" => StatName.PerSpeed,
        var name => Tool.ToEnum<StatName>(name),
    };

    /// <summary>Abilities are whole, what grows without end is double, rates are single.</summary>
    public static Number.Kind GetKind(StatName stat) => stat switch
    {
        >= StatName.Wisdom and <= StatName.AllAbility => Number.Kind.Int,
        StatName.PerArmorHp or StatName.Defence or StatName.PerWeaponAtk => Number.Kind.Float,
        >= StatName.Hp and <= StatName.AdventDamage or StatName.CriticalDamage or StatName.AddDamage => Number.Kind.Double,
        _ => Number.Kind.Float,
    };
}
