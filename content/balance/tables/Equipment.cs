using static Balance.Curves;

namespace Balance;

static class Equipment
{
    const int Pieces = 15;      // J I H G F E D C B A S L U U and the crafted W

    public static Table[] Tables =>
    [
        Slot("Weapon", "무기 공격력", 1.05, index => 100 * Math.Pow(1.4, index), ("CriticalDamage", 5), ("AllDamage", 10)),
        Slot("Armor", "기본 HP", 1.05, index => 400 * Math.Pow(1.4, index), ("GuardRate", .5), ("Resistance", 1)),
        Slot("Hat", "공격속도 증가", 0, index => 2 + 1.5 * index, ("CriticalRate", .5), ("SkillSpeed", 5)),
        Slot("Shoes", "이동속도 증가", 0, index => 2 + index, ("Evasion", .5), ("SummonAccel", 5)),
        new("EquipLevelInfo", "비용", 300, level => [Upgrade(level)]),
        new("EquipTranscendInfo", "초월 피해,초월 가호,필요 장비 종류,장비1,장비2", 10, step =>
        {
            int worth = 20 * Sum(step + 1), copies = 2 * (step + 1);
            return [worth, worth, 2, $"12,{copies}", $"13,{copies}"];
        }),
        Charm("Ring", "장신구 피해,지능"),
        Charm("Necklace", "장신구 가호,건강"),
        Collections(),
    ];

    /// <summary>Stones for one of the ten points of a level.</summary>
    static double Upgrade(int level) => Up(Math.Max(8, Stone(9 * level) * (.6 + .12 * level + Math.Pow(level / 14.0, 2))));

    /// <summary>Both U pieces are alike; the second only looks better. "Equip best" keeps the one that is worn.</summary>
    static int Step(int index) => index == 13 ? 12 : index;
    static int Extras(int index) => index == 12 ? 13 : index;

    /// <summary>How many make the next one. A broken U piece gives back 5 of L, so combining must cost more.</summary>
    static int Combine(int index) => index < 11 ? 4 : index == 11 ? 8 : 1;

    /// <summary>The first extra comes with index 6, the second with 11; both grow with each piece.</summary>
    static Table Slot(string slot, string value, double upgrade, Func<int, double> worth, (string Stat, double By) first, (string Stat, double By) second)
    {
        string columns = $"합성 갯수,{value},{(upgrade > 0 ? "강화 계수," : "")}옵션 종류,1옵션,1옵션 값,2옵션,2옵션 값";
        return new("EquipInfo_" + slot, columns, Pieces, index =>
        [
            Combine(index), worth(Step(index)), .. upgrade > 0 ? new object[] { upgrade } : [],
            (index > 5 ? 1 : 0) + (index > 10 ? 1 : 0),
            .. index > 5 ? new object[] { first.Stat, first.By * (Extras(index) - 5) } : ["", ""],
            .. index > 10 ? new object[] { second.Stat, second.By * (Extras(index) - 10) } : ["", ""],
        ]);
    }

    static readonly string[] Grades = ["J", "I", "H", "G", "F", "E", "D", "C", "B", "A", "S", "L", "U"];

    static Table Charm(string kind, string values) => new("CharmInfo_" + kind, "등급,합성 갯수," + values, Grades.Length,
        index => [Grades[index], 4, 10 * Sum(index + 1), 3 * (index + 1)]);

    // ---- collections: what each level of one is worth, in pieces that nobody wears any more

    static readonly (string Name, string Stat, int Worth)[] All =
    [
        ("A", "PerWeaponAtk", 20), ("B", "PerArmorHp", 20),
        ("C", "GuardRate", 1), ("D", "Evasion", 1), ("E", "CrushRate", 3), ("F", "CrushDamage", 20),
        ("G", "SkillSpeed", 5), ("H", "Resistance", 1), ("I", "Accuracy", 2), ("J", "MoveSpeed", 3),
    ];
    static readonly (int Index, int Copies)[] Early = [(4, 20), (6, 16), (8, 12), (10, 8)], Late = [(8, 16), (9, 12), (10, 8), (11, 3)];

    static Table Collections() => new("CollectionInfo",
        "컬렉션 종류,스탯,스탯 값,장비 종류,장비1 부위,장비1 번호,장비1 갯수,장비2 부위,장비2 번호,장비2 갯수",
        from number in Enumerable.Range(0, All.Length)
        from level in Enumerable.Range(0, 4)
        let collection = All[number]
        let price = (number < 2 ? Early : Late)[level]
        let slots = number % 2 == 0 ? ("Weapon", "Armor") : ("Hat", "Shoes")
        select (object[])
        [
            collection.Name, collection.Stat, collection.Worth * (level + 1), 2,
            slots.Item1, price.Index, price.Copies, slots.Item2, price.Index, price.Copies,
        ]);
}
