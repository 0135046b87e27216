public partial class Tutorial
{
    public enum Mission
    {
        None = -1, NextStage, EnemyKill, WeaponDraw, SetEquip, AddSkill, AutoBattle, DrawSummon, PartySummon,
        PartyAllSummon, AcceFirstGrade, AcceGrade, GetAcceOption, UseAbilityPoint, ClearTower, ClearGold, ClearStone,
        WeaponUpgrade, InteractLevelUp, GetElementSkill, ClearAtkDungeon, ClearHpDungeon, ClearCoin, SkillLevelUp,
        EndGuide, DayMissionClear, StartJar, UpgradeSummon, NumOf,
    }

    public enum Reward { Dia, WeaponJ, WeaponG, SummonToken, OptionToken, CombineEquipTicket, Fire_Gorilla }
}
