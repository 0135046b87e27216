public partial class RedDot
{
    /// <summary>What a dot can tell of. Some stand for a whole menu and all below it.</summary>
    public enum Type
    {
        Inventory, Event_PayBack, PostBox, Mage, Skill, Summon, Mage_Costume, Mission, Bingo, Login, Equipment, Event, Stage_Stat,
        Rank, Growth, Growth_Acce, Growth_Interact, Growth_BossPet, Growth_DarkStone, Growth_Destiny, Equip_Upgrade, Equip_Info,
        Equip_Craft, Skill_Stat, Skill_Active, Growth_BossPetSkin, Skill_Special, Summon_Stat, Summon_Party, Summon_GradeUp,
        RandomShop, RandomShop_Stat, RandomShop_Equip, RandomShop_Summon, Mission_Day, Mission_Repeat, Mission_Achieve,
        Bingo_Stat, Bingo_Reset, Jar, Jar_Start, Jar_Mission, Shop, Collection, Collection_Stat, Collection_Add, Contents,
        Contents_Money, Contents_Proof, Shop_Event, Event_Battle, Shop_Black, Event_Sweep, Event_Lucky, Event_Thanks, Event_Login,
        Contents_Challenge, Growth_Lab, Contents_Assault, Charm, Event_Login2, Event_PayBack2, Event_Will, Summon_Limit, Shop_Pass,
        Bingo_Play, Skill_Passive, Contents_Dungeon, Shop_Coin, Team, Equip_Combine, Shop_Again, Equip_Transcend, RandomShop_Charm,
        Skill_Spell, Contents_Step, Option_Dice, Option_Coins, TreasureMap, Stage_Leaps,
    }
}
