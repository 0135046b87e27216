namespace Single.Manager;

public partial class TestManager
{
    /// <summary>The tabs of the panel.</summary>
    public enum Menu { None = -1, Item, Battle, Growth, System, NumOf }

    /// <summary>All that testers can do, in the order in which it came.</summary>
    public enum Case
    {
        Gold, Dia, Stone, BingoTicket, OptionTicket, SoulStone, SummonToken, Coin, Stage, GameSpeed, InteractLevel, Kill, DayReset,
        OfflineTime, LogViewer, DataReset, RandomShopLevel, AllSummon, ResetTutorial, TicketCount, Jumping, EquipTicket, BattleStep,
        AdRemove, GetEquip, SkillLevel, SummonLevel, JarLevel, AchieveStep, EquipLevel, UseBingoTicket, EngraveStone, LuckCoin,
        JarFree, TutorialStep, WeekReset, NoDieMode, PlayerLevel, BreakStone, RichMode, MyInfo, BlackCoin, LoadUserData,
        ScreenShopMode, MonthReset, LightCrystal, CreationStone, LabItem, CharmCount, WonderCrateCount, CharmDraw, HalfDayReset,
        TreasureMap, NumOf,
    }
}
