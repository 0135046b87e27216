namespace Art.Icons;

/// <summary>Equipment and jewelry, by kind and step.</summary>
static class Gear
{
    public static readonly string[] Worn = ["Weapon", "Armor", "Hat", "Shoes"], Charms = ["Ring", "Necklace"];

    public static Figure Make(string kind, int grade) =>
        kind switch
        {
            "Weapon" => Staffs.Make(grade),
            "Armor" => Robes.Make(grade),
            "Hat" => HatRack.Make(grade),
            "Shoes" => Shoes.Make(grade),
            "Ring" => Jewels.Ring(grade),
            _ => Jewels.Necklace(grade),
        };

    public static IEnumerable<Icon> Pictures() =>
        Worn.SelectMany(k => Enumerable.Range(1, 15).Select(i => Icon.Of($"Equipment/Icon/{k}/{k}_{i}", () => Make(k, i))))
            .Concat(Charms.SelectMany(k => Enumerable.Range(1, 13).Select(i => Icon.Of($"Icon/Charm/{k}/{k}_{i}", () => Make(k, i)))));
}
