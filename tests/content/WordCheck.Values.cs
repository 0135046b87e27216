using System.Text.RegularExpressions;
using Util.Static;

namespace Tests.Content;

/// <summary>How many values the game hands to a text. Values arrive as ready text, so a number format would do nothing.</summary>
static partial class WordCheck
{
    /// <summary>Each value must show.</summary>
    static readonly (int Values, string Keys)[] Exact =
    [
        (1, """
            SkillTime SkillCount Count ItemCount HaveCount SpareCount Level Score Wave NeedAcceLevel NeedDarkLevel NeedUseLevel NeedChapter NeedBossClear
            NeedTutorial NeedBonusTutorial NeedLabLevel TotalLabToolLevel TotalAwakeCount HourFormat DrawCount RemainDays RemainHours
            RemainSeconds WaitItem WaitProduct LoginDay NeedAchiveClear StatUpgrade Tier NeedEquipLevel EquipUpgradeDis
            TutorialMission BonusMission JarMission BestRecord NeedBestRecord Popup_FellAt Popup_LateAt Popup_WonIn KillCount SummonLimitAtkDis SummonLimitHpDis ResetTime
            RankNumber DayMissionCount CharmCombineDis Popup_FreeTaken Offline_Most Popup_LeapKeys AsHardAs SkinRoute_First Popup_AdTicket Popup_EquipBreak Popup_FastAutoBattleDis Popup_FailServer Popup_LogoutThere Popup_Elsewhere Popup_Missed
            Popup_FailAccountLink Popup_PushOn Popup_PushOff Exit_ServerError Exit_BlockAccount Popup_NameConfirm Equip_Grade
            Exit_DataLocked Help_DestinyRareDis Item_LevelBox Item_LimitBox Item_WaitBox UseCount Draw_Grade Product_Achieve Product_AllinOnePack
            """),
        (2, """
            Pair TimeFormat BuyableCount BuyableDayCount BuyableWeekCount BuyableMonthCount BuyableStepCount DayRewardCount NeedBattleClear
            SummonRateDis CollectionInfo Exit_BlockAccountTime SkinRoute_Rank Product_LegendPack Test_Between FreeEggs Popup_FellGrow Popup_LateGrow
            """),
        (3, "DateTimeFormat HourTimeFormat Product_BeginnerPack"),
    ];

    /// <summary>A text takes what it needs, but at least `Shown` of them.</summary>
    static readonly (string Table, string Keys, int Values, int Shown)[] Some =
    [
        ("WordInfoDis", "Active_.*", 7, 1),
        ("WordInfoDis", "Passive_.*", 3, 0),
        ("WordInfoDis", "Special_.*", 6, 0),
        ("WordSentence", "(Light|Dark|Fire|Water|Nature)_.*", 6, 1),
        ("WordSentence", "Break_.*", 4, 0),
        ("WordSentence", @"Lab_Item\d", 3, 0),
        ("WordSentence", "Tutorial_.*", 1, 0),
        ("WordSentence", "Mission_.*", 1, 1),
        ("WordSentence", "SpecialOpen_.*", 2, 2),
    ];

    static void CheckValues(Row row, string key, string[] holes)
    {
        int shown = holes.Distinct().Count(), last = holes.Length == 0 ? 0 : holes.Max(hole => int.Parse(hole.AsSpan(1, hole.IndexOfAny(':', '}') - 1))) + 1;
        int values = Exact.FirstOrDefault(exact => Regex.IsMatch(exact.Keys, $@"\b{key}\b")).Values, least = values;
        foreach (var some in Some) if (row.Table == some.Table && Regex.IsMatch(key, $"^({some.Keys})$")) (values, least) = (some.Values, some.Shown);
        // the same key can stand for a plain name in another table
        if (row.Table is "WordInfo" || row.Table is "WordName" && !key.StartsWith("Item_") && !key.StartsWith("Product_A")) values = least = 0;

        if (last > values) Fault(row, "Korean", $"asks for {last} values, the game hands over {values}");
        else if (shown < least) Fault(row, "Korean", $"shows {shown} of {least} values");
        if (key != "Count" && holes.Any(hole => hole.Contains(':'))) Fault(row, "Korean", "a number format on a value that arrives as text");
    }
}
