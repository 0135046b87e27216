namespace Single;

public partial class Data
{
    /// <summary>Collections that are written together.</summary>
    public enum DataSet
    {
        LogData, Time, Summon, Party, Skill, Growth, Equip, Item, Mission, Bingo, Costume, Event, Contents,
        LoginCheck, Shop, Collection, StatLevel, Ability, Charm, Ground, NumOf,
    }

    /// <summary>Counters of what the player did.</summary>
    public enum DataLog
    {
        UseDia, UseBingoToken, SummonDraw, CreateDay, LoginCount, UseBreakStone, EquipDraw, EquipGetU, EquipBreakU,
        UseLastEquipTicket, UseEquipChoiceTicket, EquipGetL, EquipCombineL, EquipExchangeL, AutoSaveCount,
        PurchaseCount, PurchasePrice, NameChange, DayPurchaseCount, DayUseDia, DayEquipUseU, DayEquipUseL,
        OfflineTime, LabToolDraw, CharmDraw, UseWonderCrate, GetWonderCrateTicket, UseTreasureMap, NumOf,
    }
}
