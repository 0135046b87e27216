using Grade = Single.Item.Grade;

namespace Scene;

/// <summary>Pieces are a currency too: spells, collections, inventions and the last pieces are paid with spare ones.</summary>
public partial class Equipment
{
    /// <summary>Whoever spends without a price sees to it himself that there is enough.</summary>
    public static void UseEquip(Equip equip, int index, int count)
    {
        if (GetGrade(index) is Grade.L) Data.AddLogCount(Data.DataLog.DayEquipUseL, count);
        else if (GetGrade(index) is Grade.U) Data.AddLogCount(Data.DataLog.DayEquipUseU, count);
        Data.equipDictionary[equip].countList[index] -= count;
    }

    /// <summary>A piece may stand in a price more than once.</summary>
    public static bool IsEnoughEquip(params InfoData[] cost) =>
        cost.All(one => GetCount(one.type, one.index) >= cost.Where(other => (other.type, other.index) == (one.type, one.index)).Sum(same => same.count));

    /// <summary>Why it can't be paid with: a piece is locked, or there are too few. Nothing, when it can.</summary>
    public static Word.Sentence? RefusalOf(params InfoData[] cost) =>
        cost.Any(one => one.count > 0 && IsLock(one.type, one.index)) ? Word.Sentence.Popup_LockEquip : IsEnoughEquip(cost) ? null : Word.Sentence.Popup_NoEquip;
    public static bool CanPayEquip(params InfoData[] cost) => RefusalOf(cost) == null;

    /// <summary>All of it or nothing. Why not is told.</summary>
    public static bool PayEquip(params InfoData[] cost)
    {
        if (RefusalOf(cost) is { } why) return Popup.Refuse(why);
        foreach (var (type, index, count) in cost) UseEquip(type, index, count);
        return true;
    }

    // ---- the forge
    /// <summary>Steps of a level.</summary>
    const int EquipMaxExp = 10;

    /// <summary>Levels by which a slot rises before it is the next one's turn: whoever raises only his weapon falls.</summary>
    const int AtOnce = 5;

    /// <summary>There are stones for all levels that the four slots lack to have so many together.</summary>
    public static bool CanReach(int total)
    {
        var levels = Data.equipAddDictionary.Values.Select(slot => slot.level).ToArray();
        double stones = -Data.equipAddDictionary.Values.Sum(slot => slot.exp * Logic.GetEquipCost(slot.level));
        for (int lacking = total - levels.Sum(); lacking > 0; lacking--)
        {
            int next = Array.IndexOf(levels, levels.MinBy(level => level / AtOnce));
            if (levels[next] >= Logic.MaxEquipLevel) return false;
            stones += EquipMaxExp * Logic.GetEquipCost(levels[next]++);
        }
        return Single.Item.IsOrMore(Single.Item.Name.Stone, stones);
    }

    static Equip NextForged => Data.equipAddDictionary.MinBy(one => one.Value.level / AtOnce).Key;

    /// <summary>There are stones for the rest of its level.</summary>
    public static bool IsForgeReady
    {
        get
        {
            var gear = Data.equipAddDictionary[NextForged];
            return gear.level < Logic.MaxEquipLevel && Single.Item.IsOrMore(Single.Item.Name.Stone, Logic.GetEquipCost(gear.level) * (EquipMaxExp - gear.exp));
        }
    }

    // ---- the last pieces
    static int EquipCraftLevel => GameManager.GetOpenCount(GameManager.Contents.Craft);

    public static bool IsCraftOpen => HighUpgradeLevel >= EquipCraftLevel;

    /// <summary>The last piece of a slot is made of both pieces of grade U.</summary>
    public static InfoData[] CraftCost(Equip equip)
    {
        int each = equip is Equip.Weapon or Equip.Armor ? 4 : 3;
        return [new(equip, PieceU, each), new(equip, BetterU, each)];
    }

    // ---- what is worn
    /// <summary>The best owned piece, if it is of a higher grade than the worn one; else -1.</summary>
    public static int BetterPiece(Equip equip)
    {
        int best = Data.equipDictionary[equip].countList.FindLastIndex(count => count >= 0);
        return best >= 0 && GetGrade(best) > GetGrade(Data.equipDictionary[equip].index) ? best : -1;
    }

    public static bool IsBestEquip => Slots.All(slot => BetterPiece(slot) < 0);
}
