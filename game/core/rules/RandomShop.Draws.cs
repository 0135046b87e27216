using static Single.Data;

namespace Scene;

/// <summary>
/// What a draw brings, and all that it brings besides. Each single draw reads the level, the odds and the counters anew: one purchase may
/// pass through several of them.
/// </summary>
public partial class RandomShop
{
    public const int EquipDrawCost = 20, FreeEquipDrawCount = 50, MaxEquipTicketCount = 1000, MaxCharmTicketCount = 1000;
    public const int SummonDrawCost = 2000, SummonCoinCount = 120, FreeSummonDrawCount = 1, MaxFreeSummonDrawCount = 3;
    public const int CharmDrawCost = 100, CharmCoinCount = 5;

    /// <summary>So many of a thing. New: there had never been one.</summary>
    public readonly record struct Drawn<T>(T Thing, int Count, bool IsNew);

    /// <summary>From the simplest piece to the best.</summary>
    public static List<Drawn<int>> DrawEquip(Equipment.Equip slot, int count)
    {
        var had = equipDictionary[slot].countList.ToArray();
        var tally = new SortedDictionary<int, int>();
        for (int i = 0; i < count; i++)
        {
            int piece = Tool.GetRandomListIndex(Single.Logic.equipRandomInfoList[RandomLevel].rateList);
            Equipment.AddEquip(slot, piece, 1);
            tally[piece] = tally.GetValueOrDefault(piece) + 1;
            GainLevel();
        }
        RandomEquipCount += count;
        AddLogCount(DataLog.EquipDraw, count);
        Single.Item.AddItem(Single.Item.Name.Coin, count);
        Mission.AddCount(Mission.Name.EquipDraw, count);
        Tutorial.AddClearCount(Tutorial.Mission.WeaponDraw, count);
        return [.. tally.Select(one => new Drawn<int>(one.Key, one.Value, had[one.Key] < 0))];
    }

    static void GainLevel()
    {
        if (IsMaxLevel) return;
        int next = NextLevelExp;
        if (++RandomExp < next) return;
        RandomExp -= next;
        RandomLevel++;
    }

    /// <summary>The best that comes at this level.</summary>
    static Single.Item.Grade HighestGrade => Equipment.GetGrade(Single.Logic.equipRandomInfoList[RandomLevel].rateList.FindLastIndex(rate => rate > 0));

    public static bool IsMaxLevel => RandomLevel + 1 >= Single.Logic.MaxRandomLevel;
    /// <summary>Draws that lead to the next level.</summary>
    public static int NextLevelExp => Single.Logic.equipRandomInfoList[RandomLevel + 1].maxExp;

    /// <summary>One by one, as they were drawn. The box is one of four: all elements, fire, water, nature.</summary>
    public static List<Drawn<Summon.Name>> DrawSummon(int box, int count)
    {
        var drawn = new List<Drawn<Summon.Name>>();
        for (int i = 0; i < count; i++)
        {
            var element = Tool.GetRandomDictionaryIndex(Single.Logic.summonRandomInfoList[box]);
            var dragon = GetLogCount(DataLog.SummonDraw) switch
            {
                0 => GetElementSummon(Dice.Range(0, 2) == 0 ? Element.Light : Element.Dark, true),
                1 => Summon.Name.Fire_Gorilla,
                2 or 3 => GetElementSummon(element, true),
                _ => GetElementSummon(element, false),
            };
            drawn.Add(new(dragon, 1, !IsOwned(dragon)));
            SummonInfo.AddSummon(dragon, 1);
            AddLogCount(DataLog.SummonDraw, 1);
        }
        Single.Item.AddItem(Single.Item.Name.Coin, count * SummonCoinCount);
        Mission.AddCount(Mission.Name.SummonDraw, count);
        return drawn;
    }

    static bool IsOwned(Summon.Name dragon) => SummonDictionary[dragon].count >= 0;

    /// <summary>Any dragon of an element; if wanted, rather one that the player doesn't have.</summary>
    public static Summon.Name GetElementSummon(Element elementType, bool nonOver)
    {
        var all = Single.Logic.GetElementSummonList(elementType);
        var missing = all.FindAll(dragon => !IsOwned(dragon));
        return Tool.GetRandomElement(nonOver && missing.Count > 0 ? missing : all);
    }

    /// <summary>From the simplest jewel to the best, rings before necklaces.</summary>
    public static List<Drawn<(Charm.Type Type, int Index)>> DrawCharm(int count)
    {
        var had = charmDictionary.ToDictionary(type => type.Key, type => type.Value.countList.ToArray());
        var tally = new SortedDictionary<(int Index, Charm.Type Type), int>();
        for (int i = 0; i < count; i++)
        {
            var type = (Charm.Type)Dice.Range(0, 2);
            int index = Tool.GetRandomArrayIndex(Charm.randomInfoList);
            Charm.AddCharm(type, index, 1);
            tally[(index, type)] = tally.GetValueOrDefault((index, type)) + 1;
        }
        RandomCharmCount += count;
        AddLogCount(DataLog.CharmDraw, count);
        Single.Item.AddItem(Single.Item.Name.Coin, count * CharmCoinCount);
        Mission.AddCount(Mission.Name.CharmDraw, count);
        return [.. tally.Select(one => new Drawn<(Charm.Type, int)>((one.Key.Type, one.Key.Index), one.Value, had[one.Key.Type][one.Key.Index] < 0))];
    }

    /// <summary>Draws that have brought no ticket yet, and how many bring one.</summary>
    public static (int Drawn, int Each) TowardsTicket(bool charm) => charm ? (RandomCharmCount, MaxCharmTicketCount) : (RandomEquipCount, MaxEquipTicketCount);

    /// <summary>All whole thousands of draws become tickets. How many those are.</summary>
    public static int TakeTickets(bool charm)
    {
        var (drawn, each) = TowardsTicket(charm);
        if (charm) RandomCharmCount = drawn % each; else RandomEquipCount = drawn % each;
        return drawn / each;
    }

    /// <summary>Nobody has drawn it today, and there is one: eggs are free a few times only.</summary>
    public static bool HasFreeDraw(Menu menu) => menu switch
    {
        Menu.Equip => !IsDayEquipDraw,
        Menu.Summon => !IsDaySummonDraw && HasFreeEggs,
        _ => false,
    };

    /// <summary>There is enough for so many, free ones included.</summary>
    public static bool CanDraw(Menu menu, int count)
    {
        bool gear = menu == Menu.Equip;
        int free = !HasFreeDraw(menu) ? 0 : gear ? FreeEquipDrawCount : FreeSummonDrawCount;
        double eggs = gear ? 0 : Single.Item.GetItemCount(Single.Item.Name.SummonToken);
        return Single.Item.IsOrMore(Single.Item.Name.Dia, (count - free - eggs) * (gear ? EquipDrawCost : SummonDrawCost));
    }

    static bool HasFreeEggs => DaySummonDrawCount < MaxFreeSummonDrawCount;
}
