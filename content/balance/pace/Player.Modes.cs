using Scene;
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
    static readonly (Mode Mode, int Stage)[] Later = [(Mode.Boss, 180), (Mode.Ruins, 300), (Mode.Grade, 400), (Mode.Assault, 500)];

    void PlayModes()
    {
        foreach (var (mode, opens) in Guided) if (Reached(opens)) Run(mode);
        foreach (var (mode, stage) in Later)
        {
            if (Tutorial.IsGuide || Best + 1 < stage) continue;
            if (mode != Mode.Assault) Data.contentsDic[mode].ticketCount = 1; // another one each five minutes: as often he looks
            Run(mode);
        }
    }

    void Run(Mode mode)
    {
        var own = Data.contentsDic[mode];
        for (int run = 0; run < RunsAtOnce && own.ticketCount > 0 && own.step <= Battle.GetMaxStep(mode) && !Battle.IsTooHard(mode); run++)
        {
            Battle.Win(mode, own.step);
            if (mode == Mode.Boss) Data.BossPetIndex = own.step - 1;
            Time += RunMinutes;
        }
    }

    /// <summary>Tickets of a new day, what the reached steps pay twice a day, and a sweep for each raid that nobody needs.</summary>
    static void RefillModes()
    {
        for (int half = 0; half < 2; half++)
        {
            Data.ResetHalfDayContents();
            foreach (var (mode, _) in Guided) Battle.GetDayReward(mode);
        }
        if (Data.contentsDic[Mode.Assault].step - 1 is >= 0 and var raid)
            AddItem(Name.LightCrystal, Data.contentsDic[Mode.Assault].ticketCount * Logic.contentsAssaultInfoList[raid].sweepReward);

        foreach (var (mode, _) in Guided) Data.contentsDic[mode].ticketCount = Math.Max(Data.contentsDic[mode].ticketCount, TicketsADay);
        Data.contentsDic[Mode.Assault].ticketCount = Battle.GetMaxTicket(Mode.Assault, false);
    }
}
