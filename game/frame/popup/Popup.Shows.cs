namespace Single;

/// <summary>Everything that can open, for the gallery.</summary>
public partial class Popup
{
    /// <summary>A canvas of its own, on which something has been opened.</summary>
    internal static Node Exhibit(Action open, Control? behind = null)
    {
        Lumi.Plays();
        var canvas = new Popup();
        canvas.baseArea.Add(behind ?? new Backdrop(), 0);
        canvas.Add(new First(open));
        return canvas;
    }

    /// <summary>Does something as soon as the picture lives.</summary>
    internal sealed class First(Action act) : Control { protected override void Start() => act(); }

    static ItemInfo Some(Item.Name item, double count) => GetItemUI(item, count, Frame.Item);

    static ItemInfo[] Haul =>
    [
        GetEquipUI(Scene.Equipment.Equip.Weapon, 13, 1), Some(Item.Name.Dia, 1500), Some(Item.Name.Gold, 27_500_000), GetEquipUI(Scene.Equipment.Equip.Shoes, 10, 2),
        Some(Item.Name.BreakStone, 40), GetSummonUI(Summon.Name.Fire_Gorilla, 0, 2, false, false), Some(Item.Name.LevelBox1, 1),
        Some(Item.Name.SpecialEquipTicket, 5), Some(Item.Name.OptionToken, 12), Some(Item.Name.LuckyCoin, 8),
    ];

    [Show] static Node DialogQuit() => Exhibit(QuitPopUp);
    [Show] static Node DialogLongest() => Exhibit(() => CheckPopup(Word.Info.Popup_RemoveAccount, null));
    [Show] static Node DialogCost() => Exhibit(() => CheckCostPopup(Word.Info.Popup_BossSweep, null, Some(Item.Name.Dia, 3500)));
    [Show] static Node DialogItems() => Exhibit(() => CheckItemPopup(Word.Info.Popup_AllEquipCombine, null, Haul[..4]));
    [Show] static Node DialogAlert() => Exhibit(() => AlertPopUp(Word.GetSentence(Word.Sentence.Popup_PartedThere)));
    [Show] static Node DialogClip() => Exhibit(() => { Desk.Practice = true; Ads.ShowAd(() => { }); Desk.Practice = false; });
    [Show] static Node DialogName() => Exhibit(() => TextFieldPopup(Word.Info.Popup_NameChange, _ => { }, "Lumi"));
    [Show] static Node DialogHowMany() =>
        Exhibit(() => OpenPopup(new HowMany(Word.GetLabel(Word.Label.Shop_HowMany), Item.Name.HighEquipTicket, 1, 62, null, _ => { }, 35)));

    [Show] static Node DialogBuy() => Exhibit(() => { Desk.Practice = true; BuyPopup(Scene.Shop.ProductItem.AllinOnePack2, null); Desk.Practice = false; });

    [Show] static Node Rewards10() => Exhibit(() => GetItemPopUp(null, Haul));
    [Show] static Node Rewards3() => Exhibit(() => GetItemPopUp(null, Haul[..3]));
    [Show] static Node Rewards11() => Exhibit(() => GetItemPopUp(null, [.. Haul, Haul[0]]));
    [Show] static Node Rewards15() => Exhibit(() => GetItemPopUp(null, [.. Haul, .. Haul[..5]]));
    [Show] static Node Rewards40() => Exhibit(() => GetItemPopUp(null, [.. Haul, .. Haul, .. Haul, .. Haul]));
    [Show] static Node Wait() => Exhibit(() => SetWait(true));

    [Show] static Node Messages() => Exhibit(() =>
    {
        UnLockPopUp(Word.GetName(Word.Name.Contents_Destiny), "Menu/Destiny", Word.GetSentence(Word.Sentence.Open_Destiny));
        SystemPopUp(Word.GetSentence(Word.Sentence.Popup_AutoStageDis), 60);
        SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NoItem), 60);
        var slot = _instance!.safeArea.Add(new ItemUI(new(2400, 700, 160, 160), Haul[1]));
        ActiveItemInfoPopup(Item.Name.Dia, System.Numerics.Vector2.Transform(slot.Size / 2, slot.Pixels));
    });
}
