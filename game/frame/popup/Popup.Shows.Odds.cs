using Equip = Scene.Equipment.Equip;

namespace Single;

public partial class Popup
{
    /// <summary>What needs the tables and somebody who plays.</summary>
    static Node ShownTo(Action open) { Lumi.Plays(); return Exhibit(open); }

    static readonly Item.Name[] drawn =
    [
        Item.Name.SummonToken, Item.Name.StageEquipTicket, Item.Name.LastEquipTicket, Item.Name.CombineEquipTicket, Item.Name.SummonChaosTicket, Item.Name.WonderCrate,
        Item.Name.CharmToken, Item.Name.CombineCharmTicket,
    ];
    static IEnumerable<string> Drawn => drawn.Select(item => $"{item}");

    [Show(nameof(Drawn))] static Node Odds(string item) => ShownTo(() => GetRateInfoPopup(Tool.ToEnum<Item.Name>(item)));
    [Show] static Node OddsPaged() =>
        ShownTo(() => EquipInfoPopup(Equip.Weapon, 7, [.. Logic.equipRandomInfoList.Select(level => level.rateList)]));
    [Show] static Node HelpElement() => ShownTo(() => InfoPopUp(Info.Element));
    [Show] static Node HelpLimit() => ShownTo(() => InfoPopUp(Info.LimitBreak));
    [Show] static Node HelpStats() => ShownTo(StatHelpPopUp);

    [Show] static Node StatLevelUp() => ShownTo(() => StatInfoPopUp(new()
    {
        level = 12, exp = 1840, maxExp = 3000, preStat = new(Logic.StatName.AwakeDamage, 36f), nextStat = new(Logic.StatName.AwakeDamage, 39f), preSpecial = 2, nextSpecial = 3,
    }, Word.GetSentence(Word.Sentence.Popup_StatAtkInfo), Word.GetSentence(Word.Sentence.StatInfo_AwakeDamage), true));
    [Show] static Node StatLevelMost() =>
        ShownTo(() => StatInfoPopUp(new() { level = 50, maxExp = -1, preStat = new(Logic.StatName.SummonDef, 150f) }, null, null, false));
}
