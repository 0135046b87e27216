using Single;
using static Single.Item;
using Mode = GameManager.Game;

namespace Pace;

/// <summary>Side modes. The boss of a step falls to whoever stands at its stage in the campaign.</summary>
sealed partial class Player
{
    const int RunsAtOnce = 3, TicketsADay = 12;
    const double RunMinutes = .6;

    static readonly (Mode Mode, Tutorial.Mission Opens)[] Guided =
    [
        (Mode.Tower, Tutorial.Mission.ClearTower), (Mode.Gold, Tutorial.Mission.ClearGold), (Mode.Stone, Tutorial.Mission.ClearStone),
        (Mode.Coin, Tutorial.Mission.ClearCoin), (Mode.Atk, Tutorial.Mission.ClearAtkDungeon), (Mode.Hp, Tutorial.Mission.ClearAtkDungeon),
    ];
    static readonly (Mode Mode, int Stage, int TicketsADay)[] Later =
        [(Mode.Boss, 180, 1), (Mode.Ruins, 300, 1), (Mode.Grade, 400, 1), (Mode.Assault, 500, 3)];

    void PlayModes()
    {
        foreach (var (mode, opens) in Guided) if (Reached(opens)) Run(mode);
        foreach (var (mode, stage, _) in Later) if (!Tutorial.IsGuide && Best + 1 >= stage) Run(mode);
    }

    void Run(Mode mode)
    {
        var own = Data.contentsDic[mode];
        var stages = Stages(mode);
        for (int run = 0; run < RunsAtOnce && own.ticketCount > 0 && own.step < stages.Length && Best + 3 > stages[own.step]; run++)
        {
            Receive(mode, own.step++);
            own.ticketCount--;
            Time += RunMinutes;
        }
    }

    readonly Dictionary<Mode, int[]> stagesOf = [];
    int[] Stages(Mode mode) => stagesOf.TryGetValue(mode, out var known) ? known : stagesOf[mode] = mode switch
    {
        Mode.Tower => [.. Logic.contentsTowerInfoList.Select(step => step.stage)],
        Mode.Gold => [.. Logic.contentsGoldInfoList.Select(step => step.stage)],
        Mode.Stone => [.. Logic.contentsStoneInfoList.Select(step => step.stage)],
        Mode.Coin => [.. Logic.contentsCoinInfoList.Select(step => step.stage)],
        Mode.Atk => [.. Logic.contentsAtkInfoList.Select(step => step.stage)],
        Mode.Hp => [.. Logic.contentsHpInfoList.Select(step => step.stage)],
        Mode.Boss => [.. Logic.contentsBossInfoList.Select(step => step.stage)],
        Mode.Ruins => [.. Logic.contentsRuinsInfoList.Select(step => step.stage)],
        Mode.Grade => [.. Logic.contentsGradeInfoList.Select(step => step.stage)],
        _ => [.. Logic.contentsAssaultInfoList.Select(step => step.stage)],
    };

    static void Receive(Mode mode, int step)
    {
        switch (mode)
        {
            case Mode.Tower:
                var prize = Logic.contentsTowerInfoList[step];
                Gift.Of(prize.reward, prize.rewardCount).Give();
                break;
            case Mode.Gold: AddItem(Name.Gold, Logic.GetLastGold(Logic.contentsGoldInfoList[step].reward)); break;
            case Mode.Stone: AddItem(Name.Stone, Logic.GetLastStone(Logic.contentsStoneInfoList[step].reward)); break;
            case Mode.Coin:
                AddItem(Name.Coin, Logic.contentsCoinInfoList[step].coin);
                AddItem(Name.StageEquipTicket, Logic.contentsCoinInfoList[step].ticket);
                break;
            case Mode.Atk: AddItem(Name.Dia, Logic.contentsAtkInfoList[step].rewardDia); break;
            case Mode.Hp: AddItem(Name.Dia, Logic.contentsHpInfoList[step].rewardDia); break;
            case Mode.Boss:
                AddItem(Name.Dia, Logic.contentsBossInfoList[step].dia);
                Data.BossPetIndex = step;
                break;
            case Mode.Ruins:
                AddItem(Name.Dia, Logic.contentsRuinsInfoList[step].dia);
                AddItem(Name.SoulStone, Logic.contentsRuinsInfoList[step].soulStone);
                break;
            case Mode.Grade:
                AddItem(Name.Dia, Logic.contentsGradeInfoList[step].dia);
                AddItem(Name.EngraveStone, 1);
                break;
            case Mode.Assault:
                var raid = Logic.contentsAssaultInfoList[step];
                AddItem(Name.LightCrystal, raid.rewardCrystal);
                AddItem(Name.Dia, raid.rewardDia);
                AddItem(Name.BreakStone, raid.rewardBreakStone);
                break;
        }
    }

    /// <summary>Tickets of a new day, what the reached steps pay twice a day, and a sweep for each raid that nobody needs.</summary>
    static void RefillModes()
    {
        int Last(Mode mode) => Data.contentsDic[mode].step - 1;
        for (int half = 0; half < 2; half++)
        {
            if (Last(Mode.Tower) is >= 0 and var tower) AddItem(Name.Dia, Logic.contentsTowerInfoList[tower].dayDia);
            if (Last(Mode.Gold) is >= 0 and var gold) AddItem(Name.Gold, Logic.GetLastGold(Logic.contentsGoldInfoList[gold].dayReward));
            if (Last(Mode.Stone) is >= 0 and var stone) AddItem(Name.Stone, Logic.GetLastStone(Logic.contentsStoneInfoList[stone].dayReward));
            if (Last(Mode.Coin) is >= 0 and var coin) AddItem(Name.Coin, Logic.contentsCoinInfoList[coin].dayCoin);
        }
        if (Last(Mode.Assault) is >= 0 and var raid)
            AddItem(Name.LightCrystal, Data.contentsDic[Mode.Assault].ticketCount * Logic.contentsAssaultInfoList[raid].sweepReward);

        foreach (var (mode, _) in Guided) Data.contentsDic[mode].ticketCount += TicketsADay;
        foreach (var (mode, _, tickets) in Later) Data.contentsDic[mode].ticketCount = tickets;
    }
}
