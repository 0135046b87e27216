using Equip = Scene.Equipment.Equip;

namespace Single;

/// <summary>What the login board gives, and how it is shown.</summary>
public partial class LoginCheck
{
    static Item.Name ItemOf(Reward reward) => reward switch
    {
        Reward.BingoTicket => Item.Name.BingoToken,
        Reward.HighEquipTicket => Item.Name.HighEquipTicket,
        Reward.SpecialEquipTicket => Item.Name.SpecialEquipTicket,
        Reward.LastEquipTicket => Item.Name.LastEquipTicket,
        Reward.EquipChoiceTicket => Item.Name.EquipChoiceTicket,
        Reward.SummonToken => Item.Name.SummonToken,
        _ => Item.Name.Dia,
    };

    static Equip PieceOf(Reward reward) =>
        reward switch { Reward.WeaponU => Equip.Weapon, Reward.ArmorU => Equip.Armor, _ => Equip.None };

    public static Popup.ItemInfo GetItemInfo(Reward reward, int count) =>
        PieceOf(reward) is not Equip.None and var slot ? Popup.GetEquipUI(slot, Scene.Equipment.BetterU, count)
            : Popup.GetItemUI(ItemOf(reward), count, Popup.Frame.Item);

    public static Popup.ItemInfo GetReward(Reward reward, int count)
    {
        if (PieceOf(reward) is not Equip.None and var slot) Scene.Equipment.AddEquip(slot, Scene.Equipment.BetterU, count);
        else if (Enum.IsDefined(reward)) Item.AddItem(ItemOf(reward), count);
        return GetItemInfo(reward, count);
    }
}
