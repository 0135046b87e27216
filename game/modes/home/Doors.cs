using Scene;
using Mission = Tutorial.Mission;

/// <summary>
/// Who opens a screen leaves it as it should be found: on which tab, with whom chosen. Every door goes through here, and so does the
/// guide, which may ask for something of its own.
/// </summary>
public static class Doors
{
    /// <summary>A line for each screen that cares, told what the guide wants there.</summary>
    static readonly Dictionary<SceneName, Action<Mission>> prepares = new()
    {
        [SceneName.Equipment] = wanted =>
        {
            Equipment.infoMenu = wanted == Mission.WeaponUpgrade ? Equipment.Menu.Upgrade : Equipment.Menu.Info;
            Equipment.selectIndex = Data.equipDictionary[Equipment.Equip.Weapon].index;
        },
        [SceneName.Charm] = _ => (Charm.infoMenu, Charm.selectIndex) = (Charm.Menu.Info, Math.Max(0, Data.charmDictionary[Charm.Type.Ring].index)),
        [SceneName.Skill] = wanted =>
        {
            CharacterSkill.gameMenu = Campaign;
            CharacterSkill.skillMenu = wanted == Mission.GetElementSkill ? CharacterSkill.Menu.Special : CharacterSkill.Menu.Active;
            CharacterSkill.skillIndex = wanted == Mission.None ? (int)Party.GetPartyInfo(GameManager.Game.Stage).activeSkill : -1;
        },
        [SceneName.Growth] = wanted =>
        {
            Growth.gameMenu = Campaign;
            Growth.MainMenu = wanted == Mission.InteractLevelUp ? Growth.Menu.Interact : Growth.Menu.Acce;
        },
        [SceneName.SummonInfo] = _ => (SummonInfo.gameMenu, SummonInfo.selectIndex) = (Campaign, Summon.Name.None),
        [SceneName.Party] = _ => Party.nextGame = GameManager.Game.Stage,
        [SceneName.RandomShop] = wanted => RandomShop.randomMenu = wanted switch
        {
            Mission.WeaponDraw => RandomShop.Menu.Equip,
            Mission.DrawSummon => RandomShop.Menu.Summon,
            _ => RandomShop.randomMenu,
        },
        [SceneName.Mission] = wanted => Scene.Mission.missionMenu = wanted != Mission.DayMissionClear && !RedDot.RedDotCheck(RedDot.Type.Mission_Day)
            && (RedDot.RedDotCheck(RedDot.Type.Mission_Repeat) || Data.dayMissionDic[Scene.Mission.Name.DayClear].clearCount > 0)
            ? Scene.Mission.Menu.Repeat : Scene.Mission.Menu.Day,
        [SceneName.Shop] = _ => Shop.ShopMenu = Shop.Calling,
        // the guide leads there by the big door too
        [SceneName.Contents] = _ => Battle.battleMenu = Tutorial.Now?.mission switch
        {
            Mission.ClearAtkDungeon or Mission.ClearHpDungeon => Battle.Menu.Dungeon,
            Mission.ClearTower or Mission.ClearGold or Mission.ClearStone or Mission.ClearCoin or null => Battle.Menu.Money,
            _ => Battle.battleMenu,
        },
    };

    static Party.Game Campaign => Party.GetPartyType(GameManager.Game.Stage, -1);

    /// <summary>What a screen remembers from one opening to the next.</summary>
    internal static void Forget()
    {
        RandomShop.randomMenu = default;
        ChoiceUI.Forget();
        RedDot.Forget();
        Battle.ForgetTries();
        (Game.StageManager.RestsSince, Game.StageManager.Greeted) = (0, 0);
        (Battle.battleMenu, GameManager.NextContents) = (default, Battle.Menu.None);
    }

    public static void Prepare(SceneName screen, Mission wanted = Mission.None) => prepares.GetValueOrDefault(screen)?.Invoke(wanted);

    /// <summary>One that is still shut says when it opens. `then`: whoever leads there knows better on which tab it should open.</summary>
    public static void Go(SceneName screen, Mission wanted = Mission.None, Action? then = null)
    {
        if (!Game.StageManager.OpenCheckPopup(screen)) return;
        Sound.PlayUI(Sound.UI.UI_Click);
        Prepare(screen, wanted);
        then?.Invoke();
        CanvasUI.AddScene(screen);
    }
}
