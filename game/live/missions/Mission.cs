using Guide = Tutorial.Mission;

namespace Scene;

/// <summary>Missions of the day, those that repeat, and a trophy for each boss.</summary>
public partial class Mission : SceneUI
{
    /// <summary>Where a mission is done, and what the screen should show then.</summary>
    static readonly Dictionary<Name, (SceneName Screen, Guide Wanted, Action? Then)> ways = new()
    {
        [Name.EquipDayDraw] = (SceneName.RandomShop, Guide.WeaponDraw, null),
        [Name.EquipDraw] = (SceneName.RandomShop, Guide.WeaponDraw, null),
        [Name.UseDia] = (SceneName.RandomShop, Guide.WeaponDraw, null),
        [Name.SummonDraw] = (SceneName.RandomShop, Guide.DrawSummon, null),
        [Name.CharmDraw] = (SceneName.RandomShop, Guide.None, () => RandomShop.randomMenu = RandomShop.Menu.Charm),
        [Name.SummonGradeUp] = (SceneName.SummonInfo, Guide.UpgradeSummon, null),
        [Name.EquipCombine] = (SceneName.Equipment, Guide.None, () => (Equipment.infoMenu, Equipment.selectIndex) = (Equipment.Menu.Combine, 0)),
        [Name.EquipUpgrade] = (SceneName.Equipment, Guide.WeaponUpgrade, null),
        [Name.AcceUpgrade] = (SceneName.Growth, Guide.AcceGrade, null),
        [Name.SkillLevelUp] = (SceneName.Skill, Guide.SkillLevelUp, null),
        [Name.Bingo] = (SceneName.Bingo, Guide.None, null),
        [Name.CharmCombine] = (SceneName.Charm, Guide.None, null),
    };

    /// <summary>What opens later than the screen on which it is done, and why it is still shut.</summary>
    static readonly Dictionary<Name, Func<string?>> gates = new()
    {
        [Name.EquipCombine] = () => Equipment.WhyClosed(Equipment.Menu.Combine),
        [Name.CharmDraw] = () => RandomShop.OpenCheck(RandomShop.Menu.Charm) ? null : RandomShop.GetNeedText(RandomShop.Menu.Charm),
    };

    /// <summary>How the screen opens.</summary>
    public static Menu missionMenu { get; set; }

    public override SceneName sceneName => SceneName.Mission;
    protected override Ground Ground => Ground.Teal;

    public override void UpdateMoneyArea() => Item.SetMoneyArea(missionMenu == Menu.Achieve
        ? [Goods.BingoToken, Goods.Coin, Goods.Stone, Goods.Dia] : [Goods.LuckyCoin, Goods.Gold, Goods.Stone, Goods.Dia]);

    protected override void Start()
    {
        base.Start();
        Popup.GuestSystemPopUp(false);
        Watch();
    }

    void Button_SwitchMenu(int menu)
    {
        Click();
        missionMenu = (Menu)menu;
        LayMenu();
        UpdateScene();
    }

    void Button_GetReward()
    {
        var rewards = missionMenu switch { Menu.Day => GetDayRewards(), Menu.Repeat => GetRepeatRewards(), _ => GetAchieveReward() };
        if (rewards.Length == 0) return;
        if (missionMenu == Menu.Day) OfferSurprisePack();
        Got(60, rewards);
    }

    bool isPurchase;

    void BuyComplete()
    {
        if (Destroyed) return; // a late answer finds nobody
        isPurchase = true;
        LayMenu();
        UpdateScene();
    }

    public override void GoCloseScene(Action? action) => base.GoCloseScene(isPurchase ? action + PostBox.OpenProducts : action);

    /// <summary>Some are done beside the fight.</summary>
    public static bool IsGuide(Name mission) => ways.ContainsKey(mission);

    public static void GoGuide(Name mission)
    {
        if (gates.GetValueOrDefault(mission)?.Invoke() is { } why) Popup.Refuse(why);
        else if (ways.TryGetValue(mission, out var way)) Doors.Go(way.Screen, way.Wanted, way.Then);
    }

    public override void UpdateTutorial()
    {
        if (Tutorial.Asks(Guide.DayMissionClear) && missionMenu != Menu.Day && IsDayReady) PointAt(tabs?.Find<Control>("0"));
    }

    /// <summary>Completes the day.</summary>
    protected override bool TestKey()
    {
        if (missionMenu != Menu.Day) return false;
        foreach (var row in Logic.missionDayInfo) Data.dayMissionDic[row.mission].count = row.goal;
        UpdateScene();
        return true;
    }
}
