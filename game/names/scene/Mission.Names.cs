namespace Scene;

public partial class Mission
{
    public new enum Name
    {
        None = -1, EquipDayDraw, EquipDraw, SummonDraw, UseDia, SummonGradeUp, GetSpecialEquip, EquipCombine,
        EquipLevelUp, EquipGradeUp, EquipUpgrade, AcceUpgrade, InteractGradeUp, SkillLevelUp, WeaponCombine,
        ArmorCombine, LevelUp, UseOptionTicket, Bingo, PlayTime, DayClear, StageClear, Kill, AllClear, CharmDraw,
        CharmCombine,
    }

    public enum Reward
    {
        Dia, Coin, OptionTicket, BingoTicket, SpecialEquipTicket, LuckyCoin, LastEquipTicket, WonderCrate, BlackCoin,
        NumOf,
    }

    public enum Menu { Day, Repeat, Achieve }
}
