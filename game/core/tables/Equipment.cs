using static Single.Logic;

namespace Scene;

public partial class Equipment
{
    /// <summary>So many copies of an item: a price.</summary>
    public sealed record InfoData(Equip type, int index, int count);

    /// <summary>An item of a slot. Its main stat stays the same at any upgrade level.</summary>
    public record Info(int combineCount, StatInfo defaultInfo, StatInfo[] addInfo)
    {
        public virtual Number DefaultValue(int level) => defaultInfo.value;
    }

    /// <summary>Weapons and armour: the main stat grows with each upgrade.</summary>
    public sealed record MainInfo(int combineCount, StatInfo defaultInfo, StatInfo[] addInfo, float upgradeRate)
        : Info(combineCount, defaultInfo, addInfo)
    {
        public override Number DefaultValue(int level)
        {
            float rate = MathF.Pow(upgradeRate, level);
            var value = defaultInfo.value;
            return value.Is switch
            {
                Number.Kind.Double => (double)value * rate,
                Number.Kind.Float => (float)value * rate,
                Number.Kind.Int => (int)(rate * (int)value),
                _ => value,
            };
        }
    }

    public sealed record TranscendInfo(StatInfo transcendInfo, InfoData[] transcendCost);
}

public partial class Charm
{
    public sealed record Info(Single.Item.Grade grade, int combineCount, StatInfo defaultInfo, StatInfo addInfo);
    public sealed record InfoData(Type type, int index, int count);
}

public partial class Collection
{
    /// <summary>A level of a collection, and the items that it swallows.</summary>
    public sealed record Info(StatName statName, StatInfo stat, Equipment.InfoData[] equip);
}
