using static Balance.Curves;

namespace Balance;

/// <summary>
/// Side modes: row k is step k. The first column of most is the stage, from 1, at which the campaign is as strong as that step.
/// </summary>
static class Modes
{
    const int Steps = 133;

    /// <summary>So many steps lie closer together: the first is harder than the campaign is when the mode opens, or it would fall to one blow.</summary>
    const int Early = 6;

    /// <summary>The stage that a step is as strong as. From <see cref="Early"/> on one comes every 15 stages.</summary>
    static int Strong(int first, int late, int step) => late + 15 * step + Math.Max(0, Early - step) * (first - late) / Early;

    public static Table[] Tables =>
    [
        new("ContentsTowerInfo", "기준 스테이지,보상,보상 값,등장 보스,일일 다이아", Steps, step =>
        [
            Strong(38, 5, step), .. Tower(step), Guards[step % Guards.Length], 50 + 2 * step,
        ]),
        new("ContentsGoldInfo", "기준 스테이지,골드,일일 골드", Steps, step => [Strong(37, 3, step), 20 * Minute(2 + 15 * step), 10 * Minute(2 + 15 * step)]),
        new("ContentsStoneInfo", "기준 스테이지,강화석,일일 강화석", Steps, step => [Strong(42, 5, step), Up(15 * Stone(4 + 15 * step)), Up(20 * Stone(4 + 15 * step))]),
        new("ContentsCoinInfo", "기준 스테이지,코인,소환권,일일 코인", Steps, step => [Strong(66, 10, step), 50 + 2 * step, 1 + step / 20, 25 + step]),
        // every cleared step of the two trials counts for good
        new("ContentsAtkInfo", "기준 스테이지,다이아,피해 증가", Steps, step => [Strong(43, 7, step), 50, 2 + .2 * step]),
        new("ContentsHpInfo", "기준 스테이지,다이아,HP 증가", Steps, step => [Strong(44, 7, step), 50, 2 + .2 * step]),

        new("ContentsBossInfo", "등장 보스,기준 스테이지,다이아,펫 소환 효과", Guardians.Length, step =>
            [Guardians[step], 150 + 60 * step, 500 + 100 * step, 10 * Sum(step + 1)]),
        new("ContentsGradeInfo", "기준 스테이지,다이아", 41, step => [400 + 40 * step, 100 + 10 * step]),
        new("ContentsRuinsInfo", "기준 스테이지,다이아,영혼석", 69, step => [300 + 25 * step, 100 + 10 * step, 10 + 2 * step]),
        new("ContentsProofInfo", "기준 스테이지", 100, score => [20 * (score + 1)]),
        new("ProofRewardInfo", "기준 점수,달성 다이아,달성 코인,달성 스페셜 소환권", 15, step => [10 + 5 * step, 500 + 100 * step, 200 + 50 * step, 3 + step]),
        // this table alone counts its stages from 0
        new("ContentsAssaultInfo", "기준 스테이지,배경,보스1,보스2,보스3,원거리,빛의 결정,다이아,돌파석,소탕 보상", 31, step =>
        [
            499 + 50 * step, step % 2, .. Crew(step), 100 + 10 * step, 200 + 20 * step, 20 + 2 * step, 50 + 5 * step,
        ]),
    ];

    static object[] Tower(int step) => (step % 4) switch
    {
        0 => ["OptionTicket", 3 + step / 10],
        1 => ["Dia", 100 + 10 * step],
        2 => ["BingoTicket", 3 + step / 10],
        _ => ["SummonTicket", 1 + step / 60],
    };

    /// <summary>The first six are those whom a new player has met.</summary>
    static readonly string[] Guards =
    [
        "Nature_Golem", "Nature_DragonMan", "Fire_MegaAxe", "Fire_Eye", "Fire_Undead", "Nature_MegaNature",
        "Fire_MageWoman", "Water_Slime", "Nature_Armor", "Water_Ghost", "Dark_Wizard", "Water_MegaWater",
    ];

    /// <summary>In the order of their pets: a row more or less gives every player the wrong one.</summary>
    static readonly string[] Guardians =
    [
        "Water_Shark", "Fire_Lava", "Light_Yeti", "Nature_Goblin", "Nature_Oak", "Dark_Doll", "Dark_Clown",
        "Dark_Blade", "Dark_Jelly", "Dark_Reaper", "Water_IceQueen", "Fire_Chimera", "Light_JellyFish", "Light_HolyKnight",
    ];

    /// <summary>Pirates and sweets in turn. Each crew changes its first two bosses every time it comes.</summary>
    static string[] Crew(int step)
    {
        bool again = step / 2 % 2 == 1;
        return step % 2 == 0
            ? [again ? "Water_PirateOctopus" : "Water_PirateCrab", again ? "Water_PirateCatfish" : "Water_PirateBird", "Water_PirateShark",
               Turn(step, "Water_PirateFish", "Water_PiratePuffer", "Water_PirateMini")]
            : [again ? "Light_SnackBear" : "Light_SnackDog", again ? "Light_SnackCream" : "Light_SnackDino", "Light_SnackQueen",
               Turn(step, "Light_SnackCookie", "Light_SnackPudding", "Light_SnackMini")];
    }

    static string Turn(int step, params string[] escorts) => escorts[step / 2 % escorts.Length];
}
