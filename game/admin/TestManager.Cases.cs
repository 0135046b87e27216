using Game;
using Scene;
using static Single.Data;
using static Single.Word.Label;

namespace Single.Manager;

public sealed partial class TestManager
{
    /// <summary>What fits between two numbers: only whole ones reach a case.</summary>
    public readonly record struct Limits(double Least, double Most);

    /// <summary>Something that a tester can do. `Asks`: the numbers that it takes; what lies beyond counts as the last of them. Without, it acts at once.</summary>
    public sealed record Row(Case Case, Words Name, Func<Limits>? Asks, Action<double> Do)
    {
        public Row(Case now, Words name, Action act) : this(now, name, null, _ => act()) { }
        /// <summary>Less than the least is no number for it.</summary>
        public bool Refuses { get; init; }
        /// <summary>It can be switched on and off.</summary>
        public Func<bool>? IsOn { get; init; }
    }

    /// <summary>More copies or tickets than anybody ever sees, and still so far from the most that a save holds that the fight may go on adding.</summary>
    const double Many = 5e8;
    static readonly Func<Limits> copies = () => new(-1, Many), count = () => new(0, Many);

    static Func<Limits> UpTo(Func<int> most) => () => new(0, most());
    static Func<Limits> LevelOf(Func<int> most) => () => new(1, most());

    /// <summary>The last level of all that have levels, so that the field tells it.</summary>
    static int Most<T>(IEnumerable<T> all, Func<T, int> level) => all.Max(level);
    static int MostSkillLevel => Math.Max(Most(SkillActiveDictionary.Keys, Logic.GetMaxActiveLevel),
        Math.Max(Most(SkillPassiveDictionary.Keys, Logic.GetMaxPassiveLevel), Most(SkillSpecialDictionary.Keys, Logic.GetMaxSpecialLevel)));
    static int MostGrowth => Math.Max(Logic.MaxInteractLevel, Math.Max(Logic.MaxAcceLevel, Logic.MaxDarkLevel)) - 1;

    static Words Copies(Words of) => new(() => $"{of} ×");
    static Words Level(Words of) => new(() => $"{of} Lv.");
    static Words With(Words thing, Words deed) => new(() => $"{thing} · {deed}");
    static Words Named(Goods item) => new(() => Word.GetItemName(item));
    static Words Guide => new(() => Word.GetSplitDis(Rule.TutorialMission, ""));

    /// <summary>Nothing on the screen need change by it: it says that it has been.</summary>
    static Row Anew(Case now, Words name, Action begin) => new(now, name, () => { begin(); Popup.SystemPopUp($"{name}", 3); });

    static Row Own(Case now, Goods item) => new(now, Named(item).After($"Item/{item}"), () => new(0, MostOf(item)), n => Item.SetItem(item, n));

    /// <summary>What grows without end keeps its size; tickets are opened one by one.</summary>
    static double MostOf(Goods item) => item is Goods.Gold or Goods.Stone ? 1e300 : Item.GetItemType(item) == Item.Type.Material ? Many : 1e6;

    /// <summary>In the order in which each tab shows them.</summary>
    public static readonly Dictionary<Menu, Row[]> Rows = new()
    {
        [Menu.Item] =
        [
            Own(Case.Gold, Goods.Gold), Own(Case.Dia, Goods.Dia), Own(Case.Stone, Goods.Stone), Own(Case.BingoTicket, Goods.BingoToken), Own(Case.OptionTicket, Goods.OptionToken),
            Own(Case.SoulStone, Goods.SoulStone), Own(Case.SummonToken, Goods.SummonToken), Own(Case.Coin, Goods.Coin), Own(Case.LuckCoin, Goods.LuckyCoin),
            Own(Case.BlackCoin, Goods.BlackCoin), Own(Case.EngraveStone, Goods.EngraveStone), Own(Case.BreakStone, Goods.BreakStone), Own(Case.LightCrystal, Goods.LightCrystal),
            Own(Case.CreationStone, Goods.CreationStone), Own(Case.WonderCrateCount, Goods.WonderCrate), Own(Case.TreasureMap, Goods.TreasureMap),
            new(Case.EquipTicket, Named(Goods.StageEquipTicket).After("Item/StageEquipTicket"), () => new(0, 1e6), GiveTickets),
        ],
        [Menu.Battle] =
        [
            new(Case.Stage, Menu_Stage, LevelOf(() => StageManager.MaxStage + 1), GoStage) { Refuses = true },
            new(Case.BattleStep, Menu_Contents, LevelOf(() => Most(contentsDic.Keys, Battle.GetMaxStep) + 1), SetSteps),
            new(Case.TicketCount, With(Menu_Contents, Word.Name.TicketCharge), count, SetTickets),
            new(Case.Kill, new(() => Word.GetSplitDis(Rule.KillCount, "+")), () => new(1, Many), AddKills) { Refuses = true },
            new(Case.GameSpeed, new(() => $"{Word.GetLabel(Test_Speed)} ×{StageManager.SpeedOf(gameSpeedIndex):0.#}"), NextSpeed),
            new(Case.NoDieMode, Test_NoDie, SwitchNoDie) { IsOn = () => GameManager.IsPlayerNoDie },
        ],
        [Menu.Growth] =
        [
            new(Case.Jumping, Test_Jump, JumpAhead),
            new(Case.PlayerLevel, Level(Menu_Mage), LevelOf(() => Logic.MaxPlayerLevel), n => (PlayerLevel, PlayerExp) = ((int)n - 1, 0)),
            new(Case.InteractLevel, Level(Menu_Growth), () => new(-1, MostGrowth), SetGrowth),
            new(Case.SkillLevel, Level(Menu_Skill), UpTo(() => MostSkillLevel), SetSkills),
            new(Case.GetEquip, Copies(Menu_Equip), copies, SetPieces),
            new(Case.EquipLevel, Level(Menu_Equip), UpTo(() => Logic.MaxEquipLevel), ForgePieces),
            new(Case.AllSummon, Copies(Menu_Dragons), copies, n => { foreach (var dragon in SummonDictionary.Values) dragon.count = (int)n; }),
            new(Case.SummonLevel, Level(Menu_Dragons), UpTo(() => Most(SummonDictionary.Keys, Logic.GetMaxSummonLevel) + 2), RaiseDragons),
            new(Case.CharmCount, Copies(Word.Name.Contents_Charm), copies, SetJewels),
            new(Case.LabItem, Copies(Lab_Item), copies, n => { foreach (var item in LabItemList) item.itemCount = (int)n; }),
            new(Case.RandomShopLevel, Level(Menu_RandomShop), LevelOf(() => Logic.MaxRandomLevel), n => (RandomLevel, RandomExp) = ((int)n - 1, 0)),
            new(Case.AchieveStep, Mission_Achieve, UpTo(() => Logic.MaxAchieveIndex), n => storeBuyDictionary[Store.Name.Achieve] = AchieveIndex = (int)n),
            new(Case.JarLevel, Menu_Jar, () => new(-1, Jar.GetJarMaxCount(JarFree) - 1), n => JarIndex = (int)n),
            new(Case.JarFree, With(Menu_Jar, Free), SwitchJar) { IsOn = () => JarFree },
        ],
        [Menu.System] =
        [
            Anew(Case.HalfDayReset, Test_HalfDay, ResetHalfDayContents),
            Anew(Case.DayReset, Test_Day, ResetDailyContents),
            Anew(Case.WeekReset, Test_Week, ResetWeeklyContents),
            Anew(Case.MonthReset, Test_Month, ResetMonthlyContents),
            new(Case.OfflineTime, new(() => $"{Word.GetLabel(Test_Absent)} (s)"), UpTo(() => Game.StageManager.MaxOfflineSeconds), n => OfflineSeconds = (int)n) { Refuses = true },
            new(Case.TutorialStep, Guide, LevelOf(() => Logic.TutorialMissionList.Count + 1), n => BeginGuide((int)n - 1)),
            Anew(Case.ResetTutorial, With(Guide, Word.Info.Popup_BeginAnew), () => BeginGuide(0)),
            new(Case.UseBingoTicket, With(Named(Goods.BingoToken), Word.Name.Use), count, n => AddLogCount(DataLog.UseBingoToken, n)),
            new(Case.CharmDraw, Copies(Word.Name.CharmDraw), count, n => RandomCharmCount = (int)n),
            new(Case.AdRemove, Word.Name.Product_RemoveADs, () => IsRemoveADs = !IsRemoveADs) { IsOn = () => IsRemoveADs },
            new(Case.RichMode, Test_Rich, () => SwitchLine("RichMode", Test_Rich)) { IsOn = () => Popup.IsDebugText("RichMode") },
            new(Case.ScreenShopMode, Test_Photo, () => instance?.SwitchScreen()) { IsOn = () => screenMode },
            new(Case.MyInfo, Setting_Account, OpenInfoPopup),
            new(Case.LogViewer, Test_Log, OpenLog),
            new(Case.LoadUserData, Test_Visit, () => instance?.OpenFieldPanel()),
            new(Case.DataReset, Word.Info.Popup_BeginAnew, AskReset),
        ],
    };

    public static Menu GetMenu(Case now)
    {
        foreach (var (menu, rows) in Rows) if (Array.Exists(rows, row => row.Case == now)) return menu;
        return Menu.None;
    }

    public static Row Of(Case now) => Array.Find(Rows[GetMenu(now)], row => row.Case == now)!;
}
