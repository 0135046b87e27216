using static Scene.RandomShop;

namespace Scene;

/// <summary>A thing that was drawn, as the show needs it: how rare it is, what has become better by it, and which dragon it is.</summary>
sealed record Prize(Popup.ItemInfo Info, Prize.Rarity Rare, bool IsNew, bool IsBetter, Summon.Name Dragon = Summon.Name.None)
{
    public enum Rarity { Plain, Rare, Great }

    /// <summary>Better is the strongest of them, if it is stronger than what one wears.</summary>
    public static List<Prize> Of(Equipment.Equip slot, List<Drawn<int>> drawn) => drawn.ConvertAll(one => new Prize(
        Popup.GetEquipUI(slot, one.Thing, one.Count),
        Equipment.GetGrade(one.Thing) switch { Item.Grade.U => Rarity.Great, >= Item.Grade.A => Rarity.Rare, _ => Rarity.Plain },
        one.IsNew, one == drawn[^1] && one.Thing > Data.equipDictionary[slot].index));

    /// <summary>Better is who can rise now: once, however often it came.</summary>
    public static List<Prize> Of(List<Drawn<Summon.Name>> drawn) => [.. drawn.Select((one, i) => new Prize(
        Popup.GetSummonUI(one.Thing, 0, -1, false, false), Logic.IsChaosSummon(one.Thing) ? Rarity.Great : Rarity.Plain, one.IsNew,
        SummonInfo.IsUpgradeEnable(one.Thing) && i == drawn.FindLastIndex(other => other.Thing == one.Thing), one.Thing))];

    public static List<Prize> Of(List<Drawn<(Charm.Type Type, int Index)>> drawn) => drawn.ConvertAll(one => new Prize(
        Popup.GetCharmUI(one.Thing.Type, one.Thing.Index, one.Count),
        Equipment.GetGrade(one.Thing.Index) >= Item.Grade.A ? Rarity.Great : Rarity.Plain,
        one.IsNew,
        one == drawn.FindLast(other => other.Thing.Type == one.Thing.Type) && one.Thing.Index > Data.charmDictionary[one.Thing.Type].index));
}
