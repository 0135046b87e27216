namespace Single;

public partial class Word
{
    /// <summary>What stands still on a screen.</summary>
    public enum Label
    {
        Menu_Mage, Menu_Growth, Menu_Equip, Menu_Skill, Menu_Dragons, Menu_RandomShop, Menu_Contents, Menu_Shop,
        Menu_Mission, Menu_Bingo, Menu_Event, Menu_Bag, Menu_More, Menu_Jar, Menu_Login, Menu_PostBox, Menu_Rank,
        Menu_Configure, Menu_Chat, Menu_Party, Menu_Stage, Menu_Costume, Menu_Interaction, Menu_Pet, Menu_SaveMode,
        Info, Odds, All, Free, Max, Reward, Claim, ClaimAll, ClaimDouble, Go, Open, Start, Retry, Skip, Send, Choose,
        TakeThis, UseAll, Exchange, Upgrade, LevelUp, Combine, Craft, Transcend, Break, Lock, Unlock, Equip,
        EquipBest, Wear, Engrave, Roll, Collect, GradeUp, LimitUp, Leave, Draw, DrawAgain,
        Battle_Auto, Battle_Advance, Battle_Fast, Battle_Open,
        Stage_Go, Stage_GoBest, Stage_Reward,
        SaveMode_Wake,
        Mage_Stat, Mage_Attack, Mage_Defence, Mage_Gain, Mage_Point, Mage_Reset, Mage_PointMany, Mage_PointGives,
        Equip_Grade, Equip_Better, Equip_CombineDis,
        Charm_ExchangeDis, Skill_Active, Skill_Passive, Skill_Special, Skill_Awake, Skill_Learn, Skill_NotLearned,
        Acce_Dis, Option,
        Option_Set, Option_Sets, Option_Change, Option_List, Option_Now, Option_New,
        Interact_Up, Pet_Costume,
        Lab_Item, Lab_Level, Lab_Draw,
        Summon_Skill, Summon_Spare, Summon_Lead,
        Party_In, Party_Best, Party_Skill, Party_LabItem,
        Contents_Riches, Contents_Trials, Contents_Duels, Contents_Full,
        Draw_Free, Draw_SureTicket, Draw_Grade, Draw_Element,
        Shop_New, Shop_SoldOut, Shop_HowMany, Shop_PostDis, Shop_PlumDis, Shop_OpenedDis,
        Mission_Day, Mission_Repeat, Mission_Achieve,
        Jar_Open, Jar_Next, Bingo_New, Bingo_Hit, Login_Total, Login_First,
        Post_Present, Post_Product, Post_Empty, Bag_Empty, Rank_AloneDis, Chat_NoBlocks,
        Event_Package, Event_Mission, Event_Broom, Event_BroomCount, Event_Thanks, Event_Lucky, Event_LuckyTime,
        Event_LuckyRound, Event_LuckyEnd, Event_Visit, Event_VisitDay, Event_Gift, Event_GiftDis, Event_End, Event_Practice,
        Event_Stamp, Event_StampDis,
        Setting_Game, Setting_Account, Setting_Sound, Setting_Music, Setting_Effect, Setting_Voice, Setting_Picture,
        Setting_Quality, Setting_Low, Setting_Medium, Setting_High, Setting_Frame, Setting_Battle, Setting_Shake,
        Setting_Damage, Setting_Fly, Setting_Mission, Setting_Skill, Setting_Guest, Title_Password, Setting_Push, Setting_Coupon,
        Setting_Terms, Setting_Privacy, Setting_Help, Setting_Language, Setting_Community, Setting_HereDis, Setting_ServerDis, Setting_Computers,
        Title_Guest, Title_GuestAsk, Title_Understand, Title_Game, Title_Offline,
        Title_Terms, Title_AgreeAll, Title_TermsDis, Title_PrivacyDis, Title_PushDis, Title_NightDis,
        Start_Chest, Start_Offline,
        Help_ElementDis, Help_LimitDis, Help_LimitSkillDis, Help_LimitLeaderDis,
        Help_BondDis, Help_BondCostDis, Help_PetDis, Help_PetOptionDis, Help_PetCostumeDis, Help_DarkDis, Help_DestinyDis,
        Help_DestinyRareDis, Help_DestinyRollDis, Help_LabToolDis, Help_LabItemDis, Help_LabLevelDis,
        Test_Speed, Test_NoDie, Test_Jump, Test_HalfDay, Test_Day, Test_Week, Test_Month, Test_Log, Test_Rich, Test_Visit,
        Test_Photo, Test_Day30, Test_FullBag, Test_LastBoss, Test_Created, Test_Played, Test_Absent, Test_Saves, Test_Paid, LevelUp_Done,
    }
}
