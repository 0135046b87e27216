using Game;
using static RedDot.Type;
using static Single.Data;
using Scenes = Single.Manager.Load.SceneName;

/// <summary>Whether there is something to do. Nothing is changed by asking.</summary>
public partial class RedDot
{
    /// <summary>Menus: the screen behind them, and what one may find there.</summary>
    static readonly Dictionary<Type, (Scenes Screen, Type[] Inside)> menus = new()
    {
        [Type.Skill] = (Scenes.Skill, [Skill_Stat, Skill_Active, Skill_Passive, Skill_Special]),
        [Type.Summon] = (Scenes.SummonInfo, [Summon_Stat, Summon_Party, Summon_GradeUp, Summon_Limit]),
        [Mission] = (Scenes.Mission, [Mission_Day, Mission_Repeat, Mission_Achieve]),
        [Bingo] = (Scenes.Bingo, [Bingo_Stat, Bingo_Reset, Bingo_Play]),
        [Equipment] = (Scenes.Equipment, [Equip_Upgrade, Equip_Info, Equip_Craft, Equip_Transcend, Equip_Combine]),
        [Type.Event] = (Scenes.Event,
            [Event_Battle, Event_Sweep, Event_Thanks, Event_Lucky, Event_Login, Event_Login2, Event_PayBack, Event_PayBack2, Event_Will]),
        [Growth] = (Scenes.Growth,
            [Growth_Acce, Growth_Interact, Growth_BossPet, Growth_BossPetSkin, Growth_DarkStone, Growth_Destiny, Growth_Lab]),
        [RandomShop] = (Scenes.RandomShop, [RandomShop_Stat, RandomShop_Equip, RandomShop_Summon, RandomShop_Charm]),
        [Type.Jar] = (Scenes.Jar, [Jar_Start, Jar_Mission]),
        [Shop] = (Scenes.Shop, [Shop_Event, Shop_Coin, Shop_Pass, Shop_Again]),
        [Collection] = (Scenes.Collection, [Collection_Stat, Collection_Add]),
        [Contents] = (Scenes.Contents, [Contents_Money, Contents_Dungeon, Contents_Challenge, Contents_Proof, Contents_Assault]),
    };

    /// <summary>The rest. What has no line has no rules yet, and no dot.</summary>
    static readonly Dictionary<Type, Func<bool>> checks = new()
    {
        [Type.Inventory] = global::Inventory.AnyDot,
        [Mage] = () => StageManager.OpenCheck(Scenes.Mage)
            && (RedDotCheck(Mage_Costume) || abilityDictionary.Values.Sum() < Logic.GetStatPoint(PlayerLevel)),
        [Mage_Costume] = () => StatInfoPanel.IsStatActive(Logic.BuffStat.CostumeAtk) || CostumeDataDic.Any(costume => costume.Value.IsFirst || Scene.Mage.CanRaise(costume.Key)),
        [Skill_Stat] = () => StatInfoPanel.IsStatActive(Logic.BuffStat.Awake),
        [Stage_Stat] = () => StatInfoPanel.IsStatActive(Logic.BuffStat.Stage),
        [Bingo_Stat] = () => StatInfoPanel.IsStatActive(Logic.BuffStat.Bingo),
        [Collection_Stat] = () => StatInfoPanel.IsStatActive(Logic.BuffStat.Collection),
        [RandomShop_Stat] = () => StatInfoPanel.IsStatActive(Logic.BuffStat.Dia),
        [Summon_Stat] = () => StatInfoPanel.IsStatActive(Logic.BuffStat.SummonAtk) || StatInfoPanel.IsStatActive(Logic.BuffStat.SummonHp),
        [Summon_GradeUp] = () => SummonDictionary.Keys.Any(Scene.SummonInfo.IsUpgradeEnable),
        [Summon_Limit] = () => Scene.SummonInfo.IsLimitBreakOpen && SummonDictionary.Keys.Any(Scene.SummonInfo.IsLimitBreakEnable),
        // the team that is chosen, or its dot would never go out
        [Summon_Party] = () => Scene.Party.GetPartyInfo(Mode.Stage).summonList.Count(dragon => dragon >= 0)
            < Math.Min(4, SummonDictionary.Values.Count(dragon => dragon.count >= 0)),
        [Team] = () => Scene.Party.IsOutgrown(Scene.Party.GetPartyInfo(Mode.Stage), Mode.Stage),
        [Skill_Active] = () => Scene.CharacterSkill.IsAnyOpen(Scene.CharacterSkill.Menu.Active) || Scene.CharacterSkill.IsSpellStronger,
        [Skill_Passive] = () => Scene.CharacterSkill.IsAnyOpen(Scene.CharacterSkill.Menu.Passive),
        [Skill_Special] = () => Scene.CharacterSkill.IsAnyOpen(Scene.CharacterSkill.Menu.Special),
        [Type.Charm] = () => StageManager.OpenCheck(Scenes.Charm) && (!Scene.Charm.IsBestCharm || Scene.Charm.Kinds.Any(Scene.Charm.MakesBetter)),
        [Collection_Add] = () => Scene.Collection.HasDot,
        [Equip_Upgrade] = () => Scene.Equipment.IsForgeReady,
        [Equip_Info] = () => !Scene.Equipment.IsBestEquip,
        [Equip_Combine] = () => Scene.Equipment.Slots.Any(slot => Scene.Equipment.Heaped(slot) >= 0),
        [Equip_Craft] = () => Scene.Equipment.IsCraftOpen && Scene.Equipment.Slots.Any(Scene.Equipment.IsCraftable),
        [Equip_Transcend] = () => Scene.Equipment.CanTranscend,
        [Growth_Acce] = () => Scene.Growth.IsAcceReady,
        [Growth_Interact] = () => IsOpen(Scene.Growth.Menu.Interact) && Scene.Growth.InteractUpgradeAble(),
        [Growth_BossPet] = () => IsOpen(Scene.Growth.Menu.Pet) && Scene.Growth.IsPetReady,
        [Growth_BossPetSkin] = () => IsOpen(Scene.Growth.Menu.Pet) && StatInfoPanel.IsStatActive(Logic.BuffStat.CostumeHp),
        [Growth_DarkStone] = () => IsOpen(Scene.Growth.Menu.Dark) && Scene.Growth.IsDarkReady,
        [Growth_Destiny] = () => IsOpen(Scene.Growth.Menu.Destiny) && Scene.Growth.IsDestinyReady,
        [Growth_Lab] = () => IsOpen(Scene.Growth.Menu.Lab) && Scene.Growth.IsLabReady,
        [RandomShop_Equip] = () => IsReached(Tutorial.Mission.WeaponDraw)
            && (Scene.RandomShop.TowardsTicket(charm: false) is var (drawn, each) && drawn >= each || Calls(Scene.RandomShop.Menu.Equip)),
        [RandomShop_Summon] = () => IsReached(Tutorial.Mission.DrawSummon) && Calls(Scene.RandomShop.Menu.Summon),
        [RandomShop_Charm] = () => Scene.RandomShop.OpenCheck(Scene.RandomShop.Menu.Charm) && Calls(Scene.RandomShop.Menu.Charm),
        [Mission_Day] = () => Scene.Mission.IsDayReady,
        [Mission_Repeat] = () => Scene.Mission.IsRepeatReady,
        [Mission_Achieve] = () => Scene.Mission.IsAchieveReady,
        [Bingo_Reset] = () => !bingoInfoList.Contains(false),
        [Bingo_Play] = () => Scene.Bingo.HasPlenty || Scene.Bingo.HasPrize,
        [Jar_Start] = () => JarFree && !Single.Jar.IsRunning || Single.Jar.IsOver && Has(Goods.JarReset),
        [Jar_Mission] = () => Single.Jar.HasPrize,
        [Shop_Event] = () => IsOnSale(Scene.Shop.ShopItem.FreePack),
        [Shop_Coin] = () => Scene.Shop.BestForCoins != null,
        [Shop_Black] = () => IsOnSale(Scene.Shop.ShopItem.FreeBlackCoin) || RedDotCheck(Shop_Again),
        [Shop_Again] = () => Scene.Shop.BestForPlums != null,
        [Shop_Pass] = () => IsRemoveADs && Scene.Shop.GetBuyCount(Scene.Shop.ShopItem.FreeBlackCoin) < Scene.Shop.AdFreeBlackCoinCount,
        [Event_Thanks] = () => Single.Event.IsThanksReady || Single.Event.IsThanksRound,
        [Event_Login] = () => Single.Event.LoginClearStep == 0 && !IsEventLogin,
        [Event_Login2] = () => Single.Event.IsReady(Single.Event.Menu.Login2),
        [Event_PayBack] = () => Single.Event.IsReady(Single.Event.Menu.PayBack),
        [Event_PayBack2] = () => Single.Event.IsReady(Single.Event.Menu.PayBack2),
        [Event_Will] = () => Single.Event.IsReady(Single.Event.Menu.Will),
        [Event_Lucky] = () => Single.Event.IsReady(Single.Event.Menu.Lucky) || Single.Event.IsLuckyOver && Has(Goods.LuckyReset),
        [Event_Battle] = () => Single.Event.IsBattleReady,
        [Event_Sweep] = () => Single.Event.IsSweepReady,
        [Type.PostBox] = () => shopProductList.Count > 0 || Single.Manager.PostManager.postDataList.Count > 0,
        [Login] = () => LoginCheck.HasPresent || LoginCheck.IsReady || LoginCheck.IsEmpty && Has(Goods.LoginReset),
        [Rank] = () => !RankReward && RankRewardStage >= Logic.rankRewardInfo[0].stage,
        [Contents_Money] = () => Scene.Battle.Calls(Scene.Battle.Menu.Money),
        [Contents_Dungeon] = () => Scene.Battle.Calls(Scene.Battle.Menu.Dungeon),
        [Contents_Challenge] = () => Scene.Battle.Calls(Scene.Battle.Menu.Challenge),
        [Contents_Proof] = () => Scene.Battle.GetNeedText(Mode.Proof) == null && (Game.ProofManager.IsOnReward() || Scene.Battle.IsBoothReady),
        [Contents_Assault] = () => Scene.Battle.Calls(Scene.Battle.Menu.Assault) || Scene.Battle.IsSweepReady,
    };

    public static bool RedDotCheck(Type type) => menus.TryGetValue(type, out var menu)
        ? StageManager.OpenCheck(menu.Screen) && Array.Exists(menu.Inside, RedDotCheck)
        : checks.TryGetValue(type, out var check) && check();

    static bool IsOpen(Scene.Growth.Menu tab) => Scene.Growth.OpenCheck(tab);

    static bool IsOnSale(Scene.Shop.ShopItem item) =>
        StageManager.OpenCheck(Scenes.Shop) && Scene.Shop.GetBuyCount(item) < Logic.shopProductInfo[item].BuyMaxCount;

    static bool Calls(Scene.RandomShop.Menu draw) => Scene.RandomShop.HasFreeDraw(draw) || Scene.RandomShop.HasPlenty(draw);

    static bool Has(Goods ticket) => Single.Item.IsOrMore(ticket, 1);

    static bool IsReached(Tutorial.Mission kind) => TutorialIndex >= Tutorial.FirstOpenIndex(kind);
}
