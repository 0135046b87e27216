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

    /// <summary>When the player is called for what he could do. Rules only say that he can; dots inside screens ask here, too.</summary>
    [Flags]
    enum When
    {
        Always = 0,
        /// <summary>One thing at a time: while the guide leads, it alone calls.</summary>
        GuideIsOver = 1,
        /// <summary>On a short visit the campaign comes first, until he stands before a wall.</summary>
        HeStays = 2,
        /// <summary>What takes minutes never calls on a short visit.</summary>
        HeHasTime = 4,
        /// <summary>What saves minutes calls only then.</summary>
        HeHurries = 8,
    }

    /// <summary>The moment for it, and whether it can be done. Where each of many things has its own dot, those know the latter.</summary>
    sealed record Call(When When, Func<bool>? IsReady = null)
    {
        public Call(Func<bool> isReady) : this(When.Always, isReady) { }
    }

    /// <summary>The rest. What has no line has no rules yet, and no dot.</summary>
    static readonly Dictionary<Type, Call> calls = new()
    {
        [Type.Inventory] = new(global::Inventory.AnyDot),
        [Mage] = new(() => StageManager.OpenCheck(Scenes.Mage)
            && (RedDotCheck(Mage_Costume) || abilityDictionary.Values.Sum() < Logic.GetStatPoint(PlayerLevel))),
        [Mage_Costume] = new(() => StatInfoPanel.IsStatActive(Logic.BuffStat.CostumeAtk) || CostumeDataDic.Any(costume => costume.Value.IsFirst || Scene.Mage.CanRaise(costume.Key))),
        [Skill_Stat] = new(() => StatInfoPanel.IsStatActive(Logic.BuffStat.Awake)),
        [Stage_Stat] = new(() => StatInfoPanel.IsStatActive(Logic.BuffStat.Stage)),
        [Bingo_Stat] = new(() => StatInfoPanel.IsStatActive(Logic.BuffStat.Bingo)),
        [Collection_Stat] = new(() => StatInfoPanel.IsStatActive(Logic.BuffStat.Collection)),
        [RandomShop_Stat] = new(() => StatInfoPanel.IsStatActive(Logic.BuffStat.Dia)),
        [Summon_Stat] = new(() => StatInfoPanel.IsStatActive(Logic.BuffStat.SummonAtk) || StatInfoPanel.IsStatActive(Logic.BuffStat.SummonHp)),
        [Summon_GradeUp] = new(() => SummonDictionary.Keys.Any(Scene.SummonInfo.IsUpgradeEnable)),
        [Summon_Limit] = new(() => Scene.SummonInfo.IsLimitBreakOpen && SummonDictionary.Keys.Any(Scene.SummonInfo.IsLimitBreakEnable)),
        // the team that is chosen, or its dot would never go out
        [Summon_Party] = new(() => Scene.Party.GetPartyInfo(Mode.Stage).summonList.Count(dragon => dragon >= 0)
            < Math.Min(4, SummonDictionary.Values.Count(dragon => dragon.count >= 0))),
        [Team] = new(When.GuideIsOver, () => Scene.Party.IsOutgrown(Scene.Party.GetPartyInfo(Mode.Stage), Mode.Stage)),
        [Skill_Active] = new(() => Scene.CharacterSkill.IsAnyOpen(Scene.CharacterSkill.Menu.Active) || RedDotCheck(Skill_Spell)),
        [Skill_Spell] = new(When.GuideIsOver, () => Scene.CharacterSkill.IsSpellStronger),
        [Skill_Passive] = new(() => Scene.CharacterSkill.IsAnyOpen(Scene.CharacterSkill.Menu.Passive)),
        [Skill_Special] = new(() => Scene.CharacterSkill.IsAnyOpen(Scene.CharacterSkill.Menu.Special)),
        [Type.Charm] = new(() => StageManager.OpenCheck(Scenes.Charm) && (!Scene.Charm.IsBestCharm || Scene.Charm.Kinds.Any(Scene.Charm.MakesBetter))),
        [Collection_Add] = new(() => Scene.Collection.HasDot),
        [Equip_Upgrade] = new(() => Scene.Equipment.IsForgeReady),
        [Equip_Info] = new(() => !Scene.Equipment.IsBestEquip),
        [Equip_Combine] = new(When.GuideIsOver, () => Scene.Equipment.Slots.Any(slot => Scene.Equipment.Heaped(slot) >= 0)),
        [Equip_Craft] = new(() => Scene.Equipment.IsCraftOpen && Scene.Equipment.Slots.Any(Scene.Equipment.IsCraftable)),
        [Equip_Transcend] = new(() => Scene.Equipment.CanTranscend),
        [Growth_Acce] = new(() => Scene.Growth.IsAcceReady),
        [Growth_Interact] = new(() => IsOpen(Scene.Growth.Menu.Interact) && Scene.Growth.InteractUpgradeAble()),
        [Growth_BossPet] = new(() => IsOpen(Scene.Growth.Menu.Pet) && Scene.Growth.IsPetReady),
        [Growth_BossPetSkin] = new(() => IsOpen(Scene.Growth.Menu.Pet) && StatInfoPanel.IsStatActive(Logic.BuffStat.CostumeHp)),
        [Growth_DarkStone] = new(() => IsOpen(Scene.Growth.Menu.Dark) && Scene.Growth.IsDarkReady),
        [Growth_Destiny] = new(() => IsOpen(Scene.Growth.Menu.Destiny) && Scene.Growth.IsDestinyReady),
        [Growth_Lab] = new(() => IsOpen(Scene.Growth.Menu.Lab) && Scene.Growth.IsLabReady),
        [RandomShop_Equip] = new(() => IsReached(Tutorial.Mission.WeaponDraw)
            && (Scene.RandomShop.TowardsTicket(charm: false) is var (drawn, each) && drawn >= each || Calls(Scene.RandomShop.Menu.Equip))),
        [RandomShop_Summon] = new(() => IsReached(Tutorial.Mission.DrawSummon) && Calls(Scene.RandomShop.Menu.Summon)),
        [RandomShop_Charm] = new(() => Scene.RandomShop.OpenCheck(Scene.RandomShop.Menu.Charm) && Calls(Scene.RandomShop.Menu.Charm)),
        [Mission_Day] = new(() => Scene.Mission.IsDayReady),
        [Mission_Repeat] = new(() => Scene.Mission.IsRepeatReady),
        [Mission_Achieve] = new(() => Scene.Mission.IsAchieveReady),
        [Bingo_Reset] = new(() => !bingoInfoList.Contains(false)),
        [Bingo_Play] = new(() => Scene.Bingo.HasPlenty || Scene.Bingo.HasPrize),
        [Jar_Start] = new(() => JarFree && !Single.Jar.IsRunning || Single.Jar.IsOver && Has(Goods.JarReset)),
        [Jar_Mission] = new(() => Single.Jar.HasPrize),
        [Shop_Event] = new(() => IsOnSale(Scene.Shop.ShopItem.FreePack)),
        [Shop_Coin] = new(() => Scene.Shop.BestForCoins != null),
        [Shop_Black] = new(() => IsOnSale(Scene.Shop.ShopItem.FreeBlackCoin) || RedDotCheck(Shop_Again)),
        [Shop_Again] = new(() => Scene.Shop.BestForPlums != null),
        [Shop_Pass] = new(() => !Ads.Asked && Scene.Shop.GetBuyCount(Scene.Shop.ShopItem.FreeBlackCoin) < Scene.Shop.AdFreeBlackCoinCount),
        [Event_Thanks] = new(() => Single.Event.IsThanksReady || Single.Event.IsThanksRound),
        [Event_Login] = new(() => Single.Event.LoginClearStep == 0 && !IsEventLogin),
        [Event_Login2] = new(() => Single.Event.IsReady(Single.Event.Menu.Login2)),
        [Event_PayBack] = new(() => Single.Event.IsReady(Single.Event.Menu.PayBack)),
        [Event_PayBack2] = new(() => Single.Event.IsReady(Single.Event.Menu.PayBack2)),
        [Event_Will] = new(() => Single.Event.IsReady(Single.Event.Menu.Will)),
        [Event_Lucky] = new(() => Single.Event.IsReady(Single.Event.Menu.Lucky) || Single.Event.IsLuckyOver && Has(Goods.LuckyReset)),
        [Event_Battle] = new(() => Single.Event.IsBattleReady),
        [Event_Sweep] = new(() => Single.Event.IsSweepReady),
        [Type.PostBox] = new(() => shopProductList.Count > 0 || Single.Manager.PostManager.postDataList.Count > 0),
        [Login] = new(() => LoginCheck.HasPresent || LoginCheck.IsReady || LoginCheck.IsEmpty && Has(Goods.LoginReset)),
        [Rank] = new(() => !RankReward && RankRewardStage >= Logic.rankRewardInfo[0].stage),
        [Contents_Money] = new(() => Calls(Scene.Battle.Menu.Money)),
        [Contents_Dungeon] = new(() => Calls(Scene.Battle.Menu.Dungeon)),
        [Contents_Challenge] = new(() => Calls(Scene.Battle.Menu.Challenge)),
        [Contents_Proof] = new(() => Scene.Battle.GetNeedText(Mode.Proof) == null && (Game.ProofManager.IsOnReward() || IsTime(Contents_Step) && Scene.Battle.IsBoothReady)),
        [Contents_Assault] = new(() => Calls(Scene.Battle.Menu.Assault) || Scene.Battle.IsSweepReady),
        [Contents_Step] = new(When.GuideIsOver | When.HeStays),
        [Option_Dice] = new(When.GuideIsOver | When.HeHasTime),
        [Option_Coins] = new(When.GuideIsOver),
        [TreasureMap] = new(When.HeHasTime),
        [Stage_Leaps] = new(When.HeHurries),
    };

    public static bool RedDotCheck(Type type) => menus.TryGetValue(type, out var menu)
        ? StageManager.OpenCheck(menu.Screen) && Array.Exists(menu.Inside, RedDotCheck)
        : IsTime(type) && calls[type].IsReady?.Invoke() == true;

    /// <summary>Whether it is the moment to call for this, if it can be done.</summary>
    public static bool IsTime(Type type) => calls.TryGetValue(type, out var call) && Now.HasFlag(call.When);

    static When Now => (Tutorial.IsGuide ? 0 : When.GuideIsOver)
        | (TimeManager.HasTime ? When.HeStays | When.HeHasTime : When.HeHurries | (AutoStageIndex == 0 ? When.HeStays : 0));

    static bool IsOpen(Scene.Growth.Menu tab) => Scene.Growth.OpenCheck(tab);

    static bool IsOnSale(Scene.Shop.ShopItem item) =>
        StageManager.OpenCheck(Scenes.Shop) && Scene.Shop.GetBuyCount(item) < Logic.shopProductInfo[item].BuyMaxCount;

    /// <summary>Something can be claimed or won behind one of its doors.</summary>
    static bool Calls(Scene.Battle.Menu hall) =>
        Array.Exists(Scene.Battle.Halls[hall], mode => Scene.Battle.IsObtainableDayReward(mode) || IsTime(Contents_Step) && Scene.Battle.IsStepReady(mode));

    static bool Calls(Scene.RandomShop.Menu draw) => Scene.RandomShop.HasFreeDraw(draw) || Scene.RandomShop.HasPlenty(draw);

    static bool Has(Goods ticket) => Single.Item.IsOrMore(ticket, 1);

    static bool IsReached(Tutorial.Mission kind) => TutorialIndex >= Tutorial.FirstOpenIndex(kind);
}
