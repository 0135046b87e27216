namespace Balance;

static class Items
{
    const int Boxes = 50;

    public static Table[] Tables =>
    [
        new("ItemInfo", "이름,종류,우선순위,후불,사용 조건,조건 카운트,보유갯수 제한,확률 정보", Rows()),
        new("WaitBoxInfo", "아이템,다이아,옵션 변경권,정령 티켓,최상급 소환권,획득 상자", 5, row =>
        {
            int box = row + 1;
            return [$"WaitBox{box}", 200 * box, 3 * box, box > 1 ? 1 : 0, 2 * box, box switch { 1 => "LevelBox1", 3 or 5 => "TreasureMap", _ => "None" }];
        }),
        // one box leads to all others: each holds the next, and some a second one
        new("LevelBoxInfo", "아이템,다이아,코인,빙고 티켓,획득 상자,추가 상자", Boxes, row =>
        {
            int box = row + 1;
            return [$"LevelBox{box}", 50 + 6 * box, 10 + 2 * box, 1 + box / 10, box < Boxes ? $"LevelBox{box + 1}" : "None", Second(box)];
        }),
    ];

    static string Second(int box) => box switch
    {
        1 => "WaitBox2", 5 => "WaitBox3", 10 => "WaitBox4", 20 => "WaitBox5",
        3 => "LimitBox1", 8 => "LimitBox2", 15 => "LimitBox3", 25 => "LimitBox4", 35 => "LimitBox5",
        // whoever stays on in the first evening meets these
        24 => "SummonChoiceTicket", 26 => "TreasureMap",
        _ => "None",
    };

    /// <summary>How a group of items behaves in the bag. Higher rank stands first; what asks back is paid after the choice.</summary>
    record Group(string Type, int Rank, string Names)
    {
        public bool PaidAfter;
        public string Odds = "", Needs = "None";
        public Func<int, int> Count = _ => 0;
    }

    /// <summary>Until the boxes that wait can be opened; the third is the last present of the first evening.</summary>
    static readonly int[] Seconds = [300, 1800, 5850, 28800, 86400];

    static readonly Group[] Groups =
    [
        new("Material", 10, "Gold Dia Stone OptionToken Coin LuckyCoin BreakStone BlackCoin LuckyReset JarReset LoginReset"),
        new("Special", 20, "SoulStone BingoToken SummonToken EngraveStone LightCrystal CreationStone CharmToken") { Odds = "SummonToken CharmToken" },
        new("Consumable_Multi", 60, Tickets) { Odds = Tickets },
        new("Consumable_One", 70, "EquipChoiceTicket SummonChoiceTicket LabItemChoiceTicket TreasureMap") { PaidAfter = true },
        new("Consumable_One", 50, "NameChangeTicket") { PaidAfter = true, Needs = "Stage", Count = _ => 30 },
        new("Consumable_One", 100, Numbered("WaitBox", 5)) { Needs = "Wait", Count = row => Seconds[row] },
        new("Consumable_One", 90, Numbered("LevelBox", Boxes)) { Needs = "Level", Count = row => Level(row + 1) },
        new("Special", 95, Numbered("LimitBox", 5)),
    ];

    const string Tickets =
        "StageEquipTicket HighEquipTicket SpecialEquipTicket LastEquipTicket CombineEquipTicket SummonChaosTicket WonderCrate CombineCharmTicket";

    /// <summary>
    /// On the first evening one for every other level, and towards its end for each, which is every few minutes; the last at level 1000. The
    /// eighteenth comes early: the guide has just ended, and nothing else is new for a while.
    /// </summary>
    static int Level(int box) => Math.Min(box < 18 ? 2 * box : 2 * box - 1, 36 + box) + (int)(914 * Math.Pow(Math.Max(0, box - 36) / 14.0, 9));

    static string Numbered(string name, int count) => string.Join(' ', Enumerable.Range(1, count).Select(number => name + number));

    static IEnumerable<object[]> Rows() =>
        from item in Groups
        from name in item.Names.Split(' ').Index()
        select (object[])
        [
            name.Item, item.Type, item.Rank, item.PaidAfter, item.Needs, item.Count(name.Index), 0, item.Odds.Split(' ').Contains(name.Item),
        ];
}
