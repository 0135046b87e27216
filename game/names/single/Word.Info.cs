namespace Single;

public partial class Word
{
    /// <summary>Keys with a title and a description.</summary>
    public enum Info
    {
        Popup_AllEquipCombine, Popup_AllCharmCombine, Popup_NameChange, Popup_NameConfirm, Popup_Logout, Popup_BeginAnew, Popup_Review, Popup_OtherAdventure, Popup_Exit,
        Popup_Advertise, Popup_EquipSelect, Popup_SummonSelect, Popup_LabItemSelect, Popup_OptionWarning, Popup_LimitWarning,
        Popup_RemoveAccount, Popup_RemoveName, Popup_BuyCostume, Popup_Coupon, Popup_BossSweep, Popup_Exchange,
        Push_Offline,
        Item_Gold, Item_Dia, Item_Stone, Item_SoulStone, Item_BingoToken, Item_OptionToken, Item_SummonToken,
        Item_Coin, Item_LuckyCoin, Item_EngraveStone, Item_BreakStone, Item_BlackCoin, Item_LightCrystal,
        Item_CreationStone, Item_StageEquipTicket, Item_HighEquipTicket, Item_SpecialEquipTicket,
        Item_LastEquipTicket, Item_CombineEquipTicket, Item_EquipChoiceTicket, Item_SummonChaosTicket,
        Item_SummonChoiceTicket, Item_LuckyReset, Item_JarReset, Item_LoginReset, Item_NameChangeTicket,
        Item_LabItemChoiceTicket, Item_WonderCrate, Item_CharmToken, Item_CombineCharmTicket, Item_TreasureMap,
        Active_Fire_1, Active_Fire_2, Active_Fire_3, Active_Fire_4, Active_Fire_5, Active_Water_1, Active_Water_2,
        Active_Water_3, Active_Water_4, Active_Water_5, Active_Nature_1, Active_Nature_2, Active_Nature_3,
        Active_Nature_4, Active_Nature_5, Active_Light_1, Active_Light_2, Active_Light_3, Active_Light_4,
        Active_Light_5, Active_Dark_1, Active_Dark_2, Active_Dark_3, Active_Dark_4, Active_Dark_5,
        Passive_DoubleAttack, Passive_Bounce, Passive_NormalDamage, Passive_Defense, Passive_SummonChaosDamage,
        Passive_SummonNormalDamage,
        Special_Sweep, Special_Element, Special_Teleport, Special_Heal, Special_BigBang, Special_Hammer,
        Special_Archer,
        Battle_Zoom,
    }
}
