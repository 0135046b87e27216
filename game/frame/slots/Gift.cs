using Equip = Scene.Equipment.Equip;
using Frame = Single.Popup.Frame;
using ItemInfo = Single.Popup.ItemInfo;

namespace Single;

/// <summary>Something that is given, whoever gives it: `Gift.Of(reward, count).Give()` pays it and says what to show.</summary>
public sealed class Gift
{
    readonly Func<Frame, ItemInfo> look;
    readonly Action pay;

    Gift(Func<Frame, ItemInfo> look, Action pay) => (this.look, this.pay) = (look, pay);

    /// <summary>Without giving it. The frame is that of items: other things have one of their own.</summary>
    public ItemInfo Show(Frame frame = Frame.Item) => look(frame);
    public ItemInfo Give(Frame frame = Frame.Item) { pay(); return look(frame); }

    public static Gift Of(Item.Name item, double count) =>
        new(frame => Popup.GetItemUI(item, count, frame), () => Item.AddItem(item, count));
    public static Gift Of(Equip slot, int piece, int count) =>
        new(_ => Popup.GetEquipUI(slot, piece, count), () => Scene.Equipment.AddEquip(slot, piece, count));
    public static Gift Of(Scene.Charm.Type kind, int piece, int count) =>
        new(_ => Popup.GetCharmUI(kind, piece, count), () => Scene.Charm.AddCharm(kind, piece, count));
    public static Gift Of(Summon.Name dragon, int count) =>
        new(_ => Popup.GetSummonUI(dragon, 0, count, false, false), () => Scene.SummonInfo.AddSummon(dragon, count));
    public static Gift Of(Scene.Mage.Skin costume) =>
        new(_ => Popup.GetCostumeUI(costume, -1), () => Scene.Mage.AddCostume(costume));
    public static Gift LabItem(int item, int count) =>
        new(_ => Popup.GetLabItemUI(item, -1, count), () => Scene.Growth.AddLabItem(item, count));
    public static Gift Exp(double count) =>
        new(frame => Popup.GetIconUI(Item.Icon.Exp, count, frame), () => Logic.AddExp(count));

    /// <summary>What is neither counted nor worn has only a sign.</summary>
    public static Gift Of(Item.Icon sign, Action pay) => new(frame => Popup.GetIconUI(sign, -1, frame), pay);

    /// <summary>So many percent that follow from what the player has done: they are only shown.</summary>
    public static Gift Lasting(Item.Icon icon, double percent) => new(frame =>
    {
        var info = Popup.GetIconUI(icon, percent, frame);
        info.isPercent = true;
        return info;
    }, () => { });

    /// <summary>He comes along by himself once his guardian is beaten.</summary>
    public static Gift Of(BossPet.Name pet) => new(frame => Popup.GetBossPetUI(pet, frame), () => { });

    /// <summary>A reward of any table. Most are the items of their names; what is neither that nor told here gives nothing.</summary>
    public static Gift Of<T>(T reward, double count) where T : struct, Enum => $"{reward}" switch
    {
        "Exp" => Exp(count),
        "Option" or "OptionTicket" => Of(Item.Name.OptionToken, count),
        "BingoTicket" => Of(Item.Name.BingoToken, count),
        "SummonTicket" => Of(Item.Name.SummonToken, count),
        "EquipTicket" => Of(Item.Name.HighEquipTicket, count),
        "WeaponJ" => Of(Equip.Weapon, 0, (int)count),
        "WeaponG" => Of(Equip.Weapon, 3, (int)count),
        "WeaponU" => Of(Equip.Weapon, Scene.Equipment.BetterU, (int)count),
        "ArmorU" => Of(Equip.Armor, Scene.Equipment.BetterU, (int)count),
        "Fire_Gorilla" => Of(Summon.Name.Fire_Gorilla, (int)count),
        "Event2Costume" => Of(Scene.Mage.Skin.CosEvent2),
        var name when Tool.TryToEnum<Item.Name>(name, out var item) && Item.ItemDictionary.ContainsKey(item) => Of(item, count),
        _ => new(frame => Popup.GetItemUI(Item.Name.Dia, count, frame), () => { }),
    };
}
