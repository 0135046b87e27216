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

    static readonly Mode[] Guided = [Mode.Tower, Mode.Gold, Mode.Stone, Mode.Coin, Mode.Atk, Mode.Hp], Later = [Mode.Boss, Mode.Ruins, Mode.Grade, Mode.Assault];

    void PlayModes()
    {
        // while the guide leads, it names the one to enter
        foreach (var mode in Guided) if (Tutorial.IsGuide ? mode == Battle.WantedMode : Battle.OpenCheck(mode)) Run(mode);
        foreach (var mode in Later)
        {
            if (Tutorial.IsGuide || !Battle.OpenCheck(mode)) continue;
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
            foreach (var mode in Guided) Battle.GetDayReward(mode);
        }
        if (Data.contentsDic[Mode.Assault].step - 1 is >= 0 and var raid)
            AddItem(Name.LightCrystal, Data.contentsDic[Mode.Assault].ticketCount * Logic.contentsAssaultInfoList[raid].sweepReward);

        foreach (var mode in Guided) Data.contentsDic[mode].ticketCount = Math.Max(Data.contentsDic[mode].ticketCount, TicketsADay);
        Data.contentsDic[Mode.Assault].ticketCount = Battle.GetMaxTicket(Mode.Assault, false);
    }
}
