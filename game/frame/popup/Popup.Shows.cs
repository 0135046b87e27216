namespace Single;

/// <summary>Everything that can open, for the gallery.</summary>
public partial class Popup
{
    /// <summary>A canvas of its own, on which something has been opened.</summary>
    internal static Node Shown(Action open, Control? behind = null)
    {
        var canvas = new Popup();
        canvas.baseArea.Add(behind ?? new Backdrop(), 0);
        canvas.Add(new First(open));
        return canvas;
    }

    /// <summary>Does something as soon as the picture lives.</summary>
    internal sealed class First(Action act) : Control { protected override void Start() => act(); }

    static ItemInfo Some(Item.Name item, double count) => new()
    {
        itemName = item, frame = Resource.GetFrame(Frame.Item), icon = Resource.GetItemIcon(item), count = count, isUnitCount = Item.IsUnitCount(item), level = -1,
    };

    static ItemInfo[] haul =>
    [
        Some(Item.Name.Vorcrate, 1), Some(Item.Name.Dia, 1500), Some(Item.Name.Gold, 27_500_000_000), Some(Item.Name.LightCrystal, 2), Some(Item.Name.BreakStone, 40),
        Some(Item.Name.SummonToken, 2), Some(Item.Name.TreasureMap, 1), Some(Item.Name.SpecialEquipTicket, 5), Some(Item.Name.OptionToken, 12), Some(Item.Name.LuckyCoin, 8),
    ];

    [Show] static Node DialogQuit() => Shown(QuitPopUp);
    [Show] static Node DialogLongest() => Shown(() => CheckPopup(Word.Info.Popup_RemoveAccount, new(null), true));
    [Show] static Node DialogCost() => Shown(() => CheckCostPopup(Word.Info.Popup_BossSweep, new(null), Some(Item.Name.Dia, 3500)));
    [Show] static Node DialogItems() => Shown(() => CheckItemPopup(Word.Info.Popup_AllEquipCombine, new(null), haul[..4]));
    [Show] static Node DialogAlert() => Shown(() => AlertPopUp(Word.GetSentence(Word.Sentence.Popup_FailLoadData), null));
    [Show] static Node DialogName() => Shown(() => TextFieldPopup(Word.Info.Popup_NameChange, _ => { }, "Lumi"));
    [Show] static Node DialogHowMany() => Shown(() => OpenPopup(new HowMany(Word.GetLabel(Word.Label.Shop_HowMany), Item.Name.HighEquipTicket, 1, 62, null, _ => { }, 35)));
    [Show] static Node DialogBuy() => Shown(() => OpenPopup(new Sale(Word.GetName(Word.Name.Product_Pack2), "", Assets.Sprite("Store/Pack2"),
        new Scene.Shop.Product { RateInfo = Item.Name.SpecialEquipTicket, maxBuyCount = 2 }, [haul[1], haul[8], haul[7]], Word.GetSplitDis(Word.Sentence.BuyableWeekCount, 2, 0), false, () => { }) { Price = "$ 5.90" }));
    [Show] static Node Rewards10() => Shown(() => GetItemPopUp(null, haul));
    [Show] static Node Rewards3() => Shown(() => GetItemPopUp(null, haul[..3]));
    [Show] static Node Rewards40() => Shown(() => GetItemPopUp(null, [.. haul, .. haul, .. haul, .. haul]));
    [Show] static Node Wait() => Shown(() => SetWait(true));

    [Show] static Node Messages() => Shown(() =>
    {
        UnLockPopUp(Word.GetName(Word.Name.Contents_Destiny), "Menu/Destiny");
        SystemPopUp(Word.GetSentence(Word.Sentence.Popup_AutoStageDis), 60);
        SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NoItem), 60);
        var slot = _instance!.safeArea.Add(new ItemUI(new(2400, 700, 160, 160), haul[1]));
        ActiveItemInfoPopup(Item.Name.Dia, System.Numerics.Vector2.Transform(slot.Size / 2, slot.Pixels));
    });
}
