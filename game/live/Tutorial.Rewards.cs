using Single;
using Equip = Scene.Equipment.Equip;

/// <summary>What missions of the guide pay.</summary>
public partial class Tutorial
{
    // the simplest staff, and the fourth
    const int StaffJ = 0, StaffG = 3;

    static Popup.ItemInfo GetReward(Reward reward, int count)
    {
        switch (reward)
        {
            case Reward.WeaponJ: Scene.Equipment.AddEquip(Equip.Weapon, StaffJ, count); break;
            case Reward.WeaponG: Scene.Equipment.AddEquip(Equip.Weapon, StaffG, count); break;
            case Reward.Fire_Golila: Scene.SummonInfo.AddSummon(Summon.Name.Fire_Golila, count); break;
            default: Item.AddItem(ItemOf(reward), count); break;
        }
        return GetRewardInfo(reward, count);
    }

    static Popup.ItemInfo GetRewardInfo(Reward reward, int count) => reward switch
    {
        Reward.WeaponJ => Popup.GetEquipUI(Equip.Weapon, StaffJ, count),
        Reward.WeaponG => Popup.GetEquipUI(Equip.Weapon, StaffG, count),
        Reward.Fire_Golila => Popup.GetSummonUI(Summon.Name.Fire_Golila, 0, count, false, false),
        _ => Popup.GetItemUI(ItemOf(reward), count, IsGuide ? Popup.Frame.Tutorial : Popup.Frame.TutorialBonus),
    };

    static Item.Name ItemOf(Reward reward) => reward switch
    {
        Reward.SummonToken => Item.Name.SummonToken,
        Reward.OptionToken => Item.Name.OptionToken,
        Reward.CombineEquipTicket => Item.Name.CombineEquipTicket,
        _ => Item.Name.Dia,
    };
}
