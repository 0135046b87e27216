using static Balance.Curves;

namespace Balance;

static class Growth
{
    public static Table[] Tables =>
    [
        new("AcceInfo", "강화 비용,승급 비용,추가 대미지 증가,추가 대미지,치명타 피해(%)", 601, level =>
        [
            Up(.008 * Brooch(level)),       // 100 times
            Up(.2 * Brooch(level)),
            (Added(level + 1) - Added(level)) / 100, Added(level), 2 * level,
        ]),
        Options("AcceOptionInfo", "슬롯", slots: 24, more: .05,
            ("AcceDef", 3, 1.5), ("SummonAccel", 5, 2), ("CriticalRate", 14, .5), ("AtkSpeed", 14, .4),
            ("PerSpeed", 16, .4), ("CrushRate", 16, .5), ("Resistance", 16, .2), ("Evasion", 16, .2)),
        Options("DarkOptionInfo", "슬롯", slots: 17, more: .08,
            ("DarkStoneDamage", 3, 2), ("SummonAccel", 5, 2), ("CriticalRate", 14, .5), ("AtkSpeed", 14, .4),
            ("PerSpeed", 16, .4), ("GuardRate", 16, .2), ("Resistance", 16, .2), ("CrushRate", 16, .5)),
        Options("BossPetOptionInfo", "보스", slots: 14, more: .1,
            ("CheerDamage", 4, 2), ("PerWeaponAtk", 16, 4), ("PerArmorHp", 20, 4),
            ("Resistance", 20, .2), ("GuardRate", 20, .2), ("Evasion", 20, .2)),
        new("DarkInfo", "필요 경험치,강화 비용,다크스톤 피해 증가(%)", 111, level => [3, 5 + level / 5, 5 * level * (1 + level / 50.0)]),
        new("DestinyInfo", "운명 피해,운명 가호,체력,행운,증폭", 42, stones =>
        {
            int times = 1 + stones / 5;
            return [12 * stones * times, 12 * stones * times, 3 * stones, 2 * stones, Shown(times)];
        }),
        new("CostumeStatInfo", "소모 돌파석,지능,체력", 10, level => [20 * (level + 1), 5 * Sum(level + 1), 5 * Sum(level + 1)]),
    ];

    /// <summary>Gold for a whole level of the brooch.</summary>
    static double Brooch(int level) => Minute(4 * level) * (1.8 + .3 * level + Math.Pow(level / 9.0, 2));

    /// <summary>Damage on top of each blow. It keeps up with the monsters of the stage that the brooch is at, so that a night's gold is felt.</summary>
    static double Added(int level) => level == 0 ? 0 : 400 * level + 250 * Math.Pow(1.1, Math.Min(level, 80)) + .006 * Health(3.3 * level);

    /// <summary>Random options: the chance of each kind, and five tiers that grow from slot to slot.</summary>
    static Table Options(string name, string column, int slots, double more, params (string Stat, int Chance, double Tier)[] kinds)
    {
        var places = Enumerable.Range(0, slots);
        return new(name, "등장 확률," + string.Join(',', places.Select(slot => $"{column} {slot + 1}")),
            kinds.Select(kind => (object[])[kind.Chance, .. places.Select(slot => Tiers(kind.Tier * (1 + more * slot)))]));
    }

    static string Tiers(double first) => string.Join(',', Enumerable.Range(1, 5)
        .Select(tier => Table.Number(Math.Round(first * tier, 1, MidpointRounding.AwayFromZero))));
}
