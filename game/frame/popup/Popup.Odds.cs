using Equip = Scene.Equipment.Equip;

namespace Single;

/// <summary>What a draw or a box can bring, and with which chance.</summary>
public partial class Popup
{
    /// <summary>A thing and its chance in percent.</summary>
    readonly record struct Odd(ItemInfo Thing, double Chance, string Format = "{0:0.0####}%");

    /// <summary>Everything for which a slot's help button can ask.</summary>
    public static void GetRateInfoPopup(Item.Name item)
    {
        switch (item)
        {
            case Item.Name.SummonToken: SummonInfoPopup(item, Logic.summonRandomInfoList[0]); break;
            case Item.Name.SummonChaosTicket: SummonInfoPopup(item, new() { [Element.Light] = 50, [Element.Dark] = 50 }); break;
            case Item.Name.StageEquipTicket: EquipInfoPopup(item, Item.EquipStageTicketRateList); break;
            case Item.Name.HighEquipTicket: EquipInfoPopup(item, Item.EquipHighTicketRateList); break;
            case Item.Name.SpecialEquipTicket: EquipInfoPopup(item, Item.EquipSpecialTicketRateList); break;
            case Item.Name.LastEquipTicket: EquipInfoPopup(item, InEachSlot(Scene.Equipment.PieceU, Scene.Equipment.BetterU)); break;
            case Item.Name.CombineEquipTicket: EquipInfoPopup(item, InEachSlot(Scene.Equipment.PieceL)); break;
            case Item.Name.WonderCrate: ItemRatePopup(item, Item.RandomBoxInfoDic[item]); break;
            case Item.Name.CharmToken: CharmInfoPopup(Scene.Charm.randomInfoList); break;
            case Item.Name.CombineCharmTicket: CharmInfoPopup(9); break;
        }
    }

    static List<(Equip Slot, int Index)> InEachSlot(params int[] pieces) =>
        [.. Scene.Equipment.Slots.SelectMany(slot => pieces.Select(piece => (slot, piece)))];

    /// <summary>Dragons by element; each of an element has the same chance.</summary>
    public static void SummonInfoPopup(Item.Name item, Dictionary<Element, float> rateList) =>
        AppearPopup(new GroupedOdds(Word.GetItemName(item), [.. rateList.Select(Dragons)]));
    public static void SummonInfoPopup(Element index, Dictionary<Element, float> rateList) =>
        AppearPopup(new GroupedOdds("", [.. rateList.OrderBy(one => one.Key != index).Select(Dragons)]));

    static OddGroup Dragons(KeyValuePair<Element, float> of)
    {
        var all = Logic.GetElementSummonList(of.Key);
        return new($"{Word.GetElementName(of.Key)} {of.Value}%", [.. all.Select(dragon => GetSummonUI(dragon, -1, -1, false, false))], Resource.GetElementIcon(of.Key));
    }

    /// <summary>One chance for each piece, the best one first.</summary>
    public static void EquipInfoPopup(Item.Name item, List<double> rateList) =>
        AppearPopup(new OddsPages(Word.GetItemName(item), [Grades(Equip.None, rateList)]));

    /// <summary>The same for each level of a draw; one can leaf through them.</summary>
    public static void EquipInfoPopup(Equip equip, int level, List<double>[] rateList) =>
        AppearPopup(new OddsPages("", [.. rateList.Select(rates => Grades(equip, rates))], level));

    public static void EquipInfoPopup(Item.Name item, List<(Equip Slot, int Index)> equipList) => AppearPopup(new OddsPages(Word.GetItemName(item),
        [[.. equipList.Select(piece => new Odd(GetEquipUI(piece.Slot, piece.Index, -1), 100f / equipList.Count))]]));

    public static void CharmInfoPopup(IReadOnlyList<double> rateList) =>
        AppearPopup(new OddsPages("", [[.. rateList.Select((rate, i) => new Odd(GetCharmUI(Scene.Charm.Type.None, i, -1), rate)).Reverse()]]));

    /// <summary>A ring or a necklace of this grade.</summary>
    public static void CharmInfoPopup(int index) => AppearPopup(new OddsPages("",
        [[new(GetCharmUI(Scene.Charm.Type.Ring, index, -1), 50), new(GetCharmUI(Scene.Charm.Type.Necklace, index, -1), 50)]]));

    public static void ItemRatePopup(Item.Name item, List<(Item.Name item, double count, double chance)> rateList) =>
        AppearPopup(new OddsPages(Word.GetItemName(item), [[.. rateList.Select(one => new Odd(GetItemUI(one.item, one.count, Frame.Item), one.chance))]]));

    /// <summary>Inventions by their grades, that of the one that is looked at first.</summary>
    public static void LabItemRatePopup(int seen) => AppearPopup(new GroupedOdds("", [.. Scene.Growth.LabItemPerList.Select((rate, grade) =>
    {
        int[] all = Scene.Growth.ItemsOf(grade);
        string gives = Word.GetLabel(grade == 0 ? Word.Label.Mage_Stat : Word.Label.Summon_Skill);
        return new OddGroup($"{gives} {rate}%", [.. all.Select(item => GetLabItemUI(item, -1, -1))], Chosen: Array.IndexOf(all, seen));
    }).OrderByDescending(group => group.Chosen)]));

    static Odd[] Grades(Equip equip, List<double> rates) =>
        [.. rates.Select((rate, i) => new Odd(GetEquipUI(equip, i, -1), rate)).Reverse()];
}
