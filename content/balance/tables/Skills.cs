namespace Balance;

static class Skills
{
    public static Table[] Tables => [Active(), Passive(), Special()];

    // ---- what the mage casts. One value for each of the five steps, two levels a step.

    record Spell(string Name)
    {
        public bool Twilight;
        public int[] Hits = [1, 1, 1, 1, 1];
        public double[] Time = [0, 0, 0, 0, 0];
        public int[] Percent = [0, 0, 0, 0, 0];
        public int[] Shield = [0, 0, 0, 0, 0];
    }

    /// <summary>A cast that strikes once deals its damage divided by the hits: those must stay at 1.</summary>
    static readonly Spell[] Spells =
    [
        new("Water") { Hits = [4, 5, 5, 3, 3], Time = [0, 0, .4, .5, .6] },
        new("Nature") { Hits = [5, 6, 5, 4, 8], Time = [1.5, 2, 0, 0, 3], Percent = [0, 0, 20, 25, 30] },
        new("Fire") { Hits = [1, 3, 6, 6, 1] },
        new("Dark") { Twilight = true, Hits = [1, 1, 1, 5, 1], Time = [0, 0, 0, 0, 6], Percent = [0, 0, 0, 0, 25] },
        new("Light") { Twilight = true, Hits = [1, 3, 6, 4, 10], Time = [0, 0, 1.5, 0, 2.5], Shield = [0, 0, 0, 1, 1] },
    ];

    static readonly int[] Damage = [250, 300, 420, 500, 700, 800, 1100, 1300, 1700, 2000];
    static readonly int[] Cooldown = [6, 6, 6, 6, 5, 5, 5, 5, 4, 4];
    /// <summary>Few good pieces rather than many poor ones: they are about as dear, and whoever has combined all that he had can pay them too.</summary>
    static readonly string[] Price =
    [
        "Weapon,0,4", "Weapon,3,5", "Weapon,4,10", "Weapon,5,15", "Weapon,9,2",
        "Weapon,10,2", "Weapon,10,3", "Weapon,11,3", "Weapon,11,5", "Weapon,11,5",
    ];

    static Table Active() => new("SkillActiveInfo",
        "이름,쿨카운트,스킬 계수,스킬 지속시간,스킬 카운트,추가 계수,추가 카운트,보유효과,필요 장비 종류,장비1,장비2",
        from spell in Spells
        from level in Enumerable.Range(0, 10)
        let step = level / 2
        let price = spell.Twilight ? Piece(level) : Price[level]
        select (object[])
        [
            $"{spell.Name}_{level + 1}", Cooldown[level], spell.Twilight ? Damage[level] * 1.25 : Damage[level],
            spell.Time[step], spell.Hits[step], spell.Percent[step], spell.Shield[step], 10 * (level + 1),
            spell.Twilight ? 2 : 1, price, spell.Twilight ? price.Replace("Weapon", "Armor") : "",
        ]);

    static string Piece(int level) => level < 4 ? $"Weapon,10,{2 + level / 2}" : $"Weapon,11,{Math.Min(3, level / 2)}";

    // ---- what works by itself: per cent, count and what is paid, by level

    record Trait(string Name, string Paid)
    {
        public int Levels = 10;
        public Func<int, int> Percent = _ => 0, Count = _ => 0;
    }

    /// <summary>What is counted has few levels: each is a shot more, and as dear as every third one of the others.</summary>
    static readonly Trait[] Traits =
    [
        new("DoubleAttack", "Hat") { Levels = 4, Count = level => 2 + level },    // the mage's own shot counts
        new("Bounce", "Shoes") { Levels = 4, Count = level => 1 + level },
        new("NormalDamage", "Hat") { Percent = level => 20 + 20 * level },
        new("Defense", "Armor") { Percent = level => 3 + 2 * level },
        new("SummonChaosDamage", "Shoes") { Percent = level => 10 + 10 * level },
        new("SummonNormalDamage", "Armor") { Percent = level => 10 + 10 * level },
    ];

    static Table Passive() => new("SkillPassiveInfo", "이름,스킬 계수,스킬 시간,스킬 카운트,필요 장비 종류,장비1",
        from trait in Traits
        from level in Enumerable.Range(0, trait.Levels)
        let index = Math.Min(11, 2 + level * 9 / (trait.Levels - 1))
        let count = index switch { 11 => 2, 10 => 4, _ => 6 }
        select (object[])[trait.Name, trait.Percent(level), 0, trait.Count(level), 1, $"{trait.Paid},{index},{count}"]);

    // ---- what progress elsewhere opens. Opens: how far that must have come for each level. Their damage is a share of the spell's, which
    // grows by itself: fought at their top, all of them together make a mage half as strong again.

    record Talent(string Name, int[] Opens, Func<int, double> Cooldown)
    {
        public bool CountsAttacks;
        public Func<int, double> Percent = _ => 0, Time = _ => 0, Second = _ => 0, Owned = _ => 0;
        public Func<int, int> Count = _ => 1;
    }

    static readonly Talent[] Talents =
    [
        new("Hammer", [4, 8, 13, 18, 25, 32, 40], _ => 0)           // passive levels
        {
            Percent = level => 40 + level, Count = level => 1 + level / 2, Second = level => 8 + 2 * level,
        },
        new("Teleport", [10, 37, 43, 53, 79, 200, 500], _ => 5) { Percent = level => 10 + level }, // mage's level
        new("Element", [0, 1, 2, 3, 5, 7, 9], _ => 8)               // bond
        {
            Percent = level => 50 + 5 * level, Count = level => level < 6 ? 4 + level / 2 : 8,
        },
        new("Sweep", [1, 4, 8, 14, 20, 28, 36], level => 20 - level), // collections
        new("Heal", [1, 4, 8, 12, 16, 20, 25], level => 20 - level) { Percent = level => 10 + 3 * level }, // stage ward
        new("BigBang", [0, 4, 7, 10, 13, 16, 20], level => 40 - 3 * level) // transcended
        {
            CountsAttacks = true, Percent = level => 120 + 15 * level, Time = _ => 5,
        },
        new("Archer", [0, 2, 4, 6, 8, 9, 10], _ => 30) // jewelry grade
        {
            Percent = level => 3 + level / 6, Time = level => 10 + level, Count = level => 2 + level / 2, Owned = level => 20 * (level + 1),
        },
    ];

    static Table Special() => new("SkillSpecialInfo", "이름,쿨 카운트 모드,스킬 계수,스킬 시간,스킬 카운트,해금 카운트,서브 계수,보유효과,쿨타임",
        from skill in Talents
        from level in Enumerable.Range(0, 7)
        select (object[])
        [
            skill.Name, skill.CountsAttacks, skill.Percent(level), skill.Time(level), skill.Count(level),
            skill.Opens[level], skill.Second(level), skill.Owned(level), skill.Cooldown(level),
        ]);
}
