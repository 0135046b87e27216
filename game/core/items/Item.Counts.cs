using static Single.Data;
using Mission = Scene.Mission;

namespace Single;

/// <summary>Everything countable that the player owns. Counts change here and nowhere else.</summary>
public partial class Item
{
    public static double GetItemCount(Name item) => itemDictionary.TryGetValue(item, out var owned) ? owned.itemCount : 0;
    public static bool IsOrMore(Name item, double count) => count <= GetItemCount(item);
    public static void AddItem(Name item, double count) => SetItem(item, GetItemCount(item) + count);

    public static void SetItem(Name item, double count)
    {
        if (count > 0) Hold(item, count);
        else
        {
            itemDictionary.Remove(item);
            itemGetDictionary.Remove(item);
        }
        UpdateMoneyArea(item);
        Inventory.UpdateData();
    }

    static void Hold(Name item, double count)
    {
        double most = ItemDictionary[item].maxCount;
        if (most > 0) count = Math.Min(count, most);
        if (itemDictionary.TryGetValue(item, out var owned))
        {
            if (count > owned.itemCount && !owned.isNew) owned.isNew = IsCheckNew(item);
            owned.itemCount = count;
            return;
        }
        itemDictionary[item] = new(item, count, IsCheckNew(item));
        if (IsTimeLimit(item)) itemGetDictionary.TryAdd(item, Clock.Now);
    }

    /// <summary>Spends without asking whether there is enough; what is counted of it comes first.</summary>
    public static void UseItem(Name item, double count)
    {
        switch (item)
        {
            case Name.Dia:
                Mission.AddCount(Mission.Name.UseDia, (int)count);
                AddLogCount(DataLog.UseDia, count);
                AddLogCount(DataLog.DayUseDia, count);
                break;
            case Name.BingoToken:
                AddLogCount(DataLog.UseBingoToken, count);
                Mission.AddCount(Mission.Name.Bingo, (int)count);
                break;
            case Name.OptionToken: Mission.AddCount(Mission.Name.UseOptionTicket, (int)count); break;
            case Name.BreakStone: AddLogCount(DataLog.UseBreakStone, count); break;
            case Name.LastEquipTicket: AddLogCount(DataLog.UseLastEquipTicket, count); break;
            case Name.EquipChoiceTicket: AddLogCount(DataLog.UseEquipChoiceTicket, count); break;
            case Name.WonderCrate: AddLogCount(DataLog.UseWonderCrate, count); break;
            case Name.TreasureMap: AddLogCount(DataLog.UseTreasureMap, count); break;
        }
        AddItem(item, -count);
    }

    /// <summary>Spends when there is enough, else says so. The action runs before the items are gone.</summary>
    public static bool PayItem(Name item, double count, Action? preAction = null)
    {
        if (!IsOrMore(item, count)) return Popup.Refuse(Word.GetLack(item));
        preAction?.Invoke();
        UseItem(item, count);
        return true;
    }

    /// <summary>How many portions the player can pay, at most so many; below 1 there is no such limit.</summary>
    public static int GetDivCount(Name item, double div, int maxCount) =>
        (int)Math.Min(Math.Floor(GetItemCount(item) / div), maxCount < 1 ? int.MaxValue - 1 : maxCount);

    /// <summary>The player has looked at it.</summary>
    public static void ViewItem(Name item)
    {
        if (itemDictionary.TryGetValue(item, out var owned)) owned.isNew = false;
    }

    /// <summary>What comes all the time is no news.</summary>
    public static bool IsCheckNew(Name item) => item is not (Name.Gold or Name.Dia or Name.Stone or Name.BingoToken or Name.OptionToken
        or Name.Coin or Name.LuckyCoin or Name.BreakStone or Name.StageEquipTicket);
}
