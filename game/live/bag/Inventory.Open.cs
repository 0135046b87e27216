using Scene;
using static Single.Data;
using Equip = Scene.Equipment.Equip;

/// <summary>What comes out of tickets, crates and boxes. It is drawn before they are paid: a first use still counts as the first.</summary>
public partial class Inventory
{
    /// <summary>The crate's best prize is sure at these openings, unless so many of it have come already.</summary>
    static readonly Dictionary<long, int> sure = new() { [0] = int.MaxValue, [499] = 2, [999] = 3, [1999] = 4, [3999] = 5, [5999] = 6 };

    static readonly Dictionary<Goods, Func<int, IEnumerable<Gift>>> draws = new()
    {
        [Goods.StageEquipTicket] = count => Pieces(count, AnySlot, () => Tool.GetRandomListIndex(Item.EquipStageTicketRateList)),
        [Goods.HighEquipTicket] = count => Pieces(count, AnySlot, () => Tool.GetRandomListIndex(Item.EquipHighTicketRateList)),
        [Goods.SpecialEquipTicket] = count => Pieces(count, AnySlot, () => Tool.GetRandomListIndex(Item.EquipSpecialTicketRateList)),
        // the first of all bring what new players lack
        [Goods.LastEquipTicket] = count => Pieces(count, GetLogCount(DataLog.UseLastEquipTicket) == 0 ? HatOrShoes : AnySlot,
            () => Dice.Range(Equipment.PieceU, Equipment.BetterU + 1)),
        [Goods.CombineEquipTicket] = count => Pieces(count, AnySlot, () => Equipment.PieceL),
        [Goods.SummonChaosTicket] = count => Tally(count, TwilightDragon).Select(one => Gift.Of(one.Key, one.Value)),
        [Goods.CombineCharmTicket] = count => Tally(count, () => (Charm.Type)Dice.Range(0, 2)).Select(one => Gift.Of(one.Key, 9, one.Value)),
        [Goods.WonderCrate] = Crates,
    };

    static Equip AnySlot() => Tool.GetRandomElement(Equipment.Slots);
    static Equip HatOrShoes() => Dice.Range(0, 2) == 0 ? Equip.Hat : Equip.Shoes;
    static Summon.Name TwilightDragon() => RandomShop.GetElementSummon(Dice.Range(0, 2) == 0 ? Entity.ElementType.Light : Entity.ElementType.Dark, false);

    /// <summary>Thousands are added up by what came, not by ticket.</summary>
    static Dictionary<T, int> Tally<T>(int count, Func<T> draw) where T : notnull
    {
        var tally = new Dictionary<T, int>();
        for (int i = 0; i < count; i++) Tool.AppendDictionary(tally, draw(), 1);
        return tally;
    }

    /// <summary>The best first.</summary>
    static IEnumerable<Gift> Pieces(int count, Func<Equip> slot, Func<int> piece) =>
        Tally(count, () => (Slot: slot(), Piece: piece())).OrderByDescending(one => one.Key.Piece).Select(one => Gift.Of(one.Key.Slot, one.Key.Piece, one.Value));

    static IEnumerable<Gift> Crates(int count)
    {
        var prizes = Item.RandomBoxInfoDic[Goods.WonderCrate];
        double[] chances = [.. prizes.Select(prize => prize.chance)];
        long opened = GetLogCount(DataLog.UseWonderCrate);
        return [.. Tally(count, () =>
        {
            int prize = Tool.GetRandomArrayIndex(chances);
            if (prizes[prize].item != Goods.LastEquipTicket && sure.TryGetValue(opened, out int enough) && GetLogCount(DataLog.GetWonderCrateTicket) < enough) prize = 0;
            if (prizes[prize].item == Goods.LastEquipTicket) AddLogCount(DataLog.GetWonderCrateTicket, 1);
            opened++;
            return prize;
        }).OrderBy(one => one.Key).Select(one => Gift.Of(prizes[one.Key].item, prizes[one.Key].count * one.Value))];
    }

    static IEnumerable<Summon.Name> Known => SummonDictionary.Where(one => one.Value.count >= 0).Select(one => one.Key);

    /// <summary>Opens so many of a thing, pays for them and shows what came. Boxes are opened one at a time.</summary>
    public static void ConsumeItem(Goods item, int count)
    {
        if (!ItemNeedCheck(item)) return;
        if (Item.ItemDictionary[item].isChoice) { UseChoiceItem(item); return; }
        if (IsBox(item)) count = 1;
        else if (!draws.ContainsKey(item)) return;
        Popup.ItemInfo[] shown = [];
        Summon.Name[] known = [.. Known];
        if (!Item.PayItem(item, count, () => shown = [.. (IsBox(item) ? Content(item) : draws[item](count)).ToArray().Select(gift => gift.Give())])) return;
        Logic.UpdateLogic();
        Cloud.SetSaveTime(item == Goods.StageEquipTicket ? 60 : .5f);
        Newcomers.Greet([.. Known.Except(known)], () => Popup.GetItemPopUp(null, Popup.OrganizeItemUI([.. shown])));
    }
}
