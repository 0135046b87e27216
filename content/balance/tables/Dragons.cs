namespace Balance;

static class Dragons
{
    public static Table[] Tables => [Kinds(), Levels()];

    /// <summary>Values of the three ages: kid, teen, adult.</summary>
    record Dragon(string Name, int Kid, int Teen, int Adult)
    {
        /// <summary>Works only at the head of the team.</summary>
        public bool Leads;
        public double[] Time = [0, 0, 0], Percent = [0, 0, 0], Second = [0, 0, 0];
        public int[] Count = [0, 0, 0];
        /// <summary>What it gains beyond the last grade. Without one it has no limit break.</summary>
        public Break? Limit = new();

        public string Element => Name[..Name.IndexOf('_')];
        public bool Twilight => Element is "Light" or "Dark";
        public int Hits(int age) => age switch { 0 => Kid, 1 => Teen, _ => Adult };
    }

    record Break(int Percent = 0, int Second = 0, int Time = 0, int Count = 0);

    /// <summary>Behind each name: its hits as kid, teen and adult. Where a clip strikes several times they equal the strikes.</summary>
    static readonly Dragon[] All =
    [
        new("Light_Magic", 3, 5, 10) { Time = [0, 2.5, 2.5], Limit = null },
        new("Light_Warrior", 1, 1, 4) { Time = [1, 1, 1.5], Limit = null },
        new("Light_Panda", 1, 11, 8) { Percent = [20, 20, 30], Second = [50, 50, 50], Limit = null },
        new("Light_DragonPet", 3, 4, 5) { Time = [5, 5, 5], Percent = [20, 25, 30], Limit = null },
        new("Light_GoldPig", 1, 5, 3) { Leads = true, Percent = [20, 30, 50], Second = [15, 30, 60], Limit = new(50, Second: 50) },
        new("Dark_Rabbit", 1, 4, 8) { Time = [0, 0, 1.5] },
        new("Dark_DragonPet", 1, 5, 5) { Time = [5, 5, 5], Percent = [20, 25, 30], Limit = new(30) },
        new("Dark_Cat", 1, 1, 5) { Limit = new(20, Time: 5) },
        new("Dark_Warrior", 1, 4, 4) { Percent = [10, 15, 20], Limit = new(100) },
        new("Dark_Goat", 1, 5, 8) { Percent = [10, 15, 20], Limit = new(40, Second: 30) },
        new("Fire_Rat", 1, 1, 5),
        new("Fire_HorseKnight", 1, 1, 3) { Count = [5, 8, 15], Limit = new(100) },
        new("Fire_Fairy", 4, 5, 8) { Limit = new(50) },
        new("Fire_Gorilla", 1, 1, 5) { Time = [4, 5, 6], Percent = [10, 15, 20], Limit = new(20) },
        new("Fire_Fox", 1, 1, 5) { Leads = true, Percent = [30, 50, 80] },
        new("Water_Bird", 1, 5, 3),
        new("Water_Squirrel", 1, 3, 8) { Limit = new(50) },
        new("Water_Reindeer", 1, 1, 3) { Time = [3, 3, 3], Percent = [30, 40, 50], Limit = new(Time: 10, Count: 3) },
        new("Water_Bear", 1, 1, 1) { Time = [1, 1.5, 2], Limit = new(30) },
        new("Water_Axolotl", 1, 1, 4) { Leads = true, Time = [4, 4, 4], Percent = [20, 30, 40] },
        new("Nature_Fairy", 1, 5, 1),
        new("Nature_Golem", 1, 1, 5) { Leads = true, Percent = [5, 8, 12], Limit = new(2, Time: 5) },
        new("Nature_Sprout", 1, 1, 8) { Limit = new(50) },
        new("Nature_Tiger", 1, 1, 8) { Percent = [20, 30, 40] },
        new("Nature_Cactus", 1, 5, 6) { Leads = true, Time = [2, 3, 4], Limit = new(30, Time: 6) },
    ];

    const int Cooldown = 10;
    static readonly int[] Damage = [400, 500, 800, 950, 1500, 1750, 2000, 2300, 2600];
    static readonly int[] Copies = [0, 1, 1, 2, 2, 3, 3, 3, 3];

    static Table Kinds() => new("SummonInfo", "이름,속성,한계돌파,돌파 피해,돌파 포인트,리더 여부,필요 돌파석,돌파 계수,돌파 서브 계수,돌파 스킬시간,돌파 카운트",
        from dragon in All
        let limit = dragon.Limit ?? new Break()
        select (object[])
        [
            dragon.Name, dragon.Element, dragon.Limit != null, dragon.Twilight, 5, dragon.Leads, dragon.Twilight ? 300 : 200,
            limit.Percent, limit.Second, limit.Time, limit.Count,
        ]);

    static Table Levels() => new("SummonLevelInfo", "이름,쿨타임,스킬 계수,스킬 지속시간,스킬 카운트,서브 계수,서브 계수2,서브 카운트,필요 갯수",
        from dragon in All
        from level in Enumerable.Range(0, Damage.Length)
        let age = Math.Min(2, level / 2)
        select (object[])
        [
            dragon.Name, Cooldown, dragon.Twilight ? Damage[level] * 1.25 : Damage[level], dragon.Time[age], dragon.Hits(age),
            dragon.Percent[age], dragon.Second[age], dragon.Count[age], Copies[level],
        ]);
}
