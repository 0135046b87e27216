using Util.Static;

namespace Balance.Pace;

enum Mode { Tower, Gold, Stone, Coin, Atk, Hp }

sealed partial class Player
{
    const int Tickets = 50, TicketsADay = 12, RunsAtOnce = 3;
    const double RunMinutes = .6;

    static readonly Dictionary<Mode, (string Opens, Row[] Steps)> Modes = new()
    {
        [Mode.Tower] = ("ClearTower", [.. CsvReader.Read("ContentsTowerInfo")]),
        [Mode.Gold] = ("ClearGold", [.. CsvReader.Read("ContentsGoldInfo")]),
        [Mode.Stone] = ("ClearStone", [.. CsvReader.Read("ContentsStoneInfo")]),
        [Mode.Coin] = ("ClearCoin", [.. CsvReader.Read("ContentsCoinInfo")]),
        [Mode.Atk] = ("ClearAtkDungeon", [.. CsvReader.Read("ContentsAtkInfo")]),
        [Mode.Hp] = ("ClearAtkDungeon", [.. CsvReader.Read("ContentsHpInfo")]),
    };
    static readonly Row[] Bosses = [.. CsvReader.Read("ContentsBossInfo")];

    readonly Dictionary<Mode, int> steps = Modes.Keys.ToDictionary(mode => mode, _ => 0), tickets = Modes.Keys.ToDictionary(mode => mode, _ => Tickets);
    int days;

    /// <summary>A few runs of each mode whose next boss stands no higher than the campaign.</summary>
    void PlayModes()
    {
        foreach (var (mode, (opens, rows)) in Modes)
        {
            if (!IsOpen(opens)) continue;
            for (int run = 0; run < RunsAtOnce && tickets[mode] > 0 && steps[mode] < rows.Length && Best >= rows[steps[mode]]["기준 스테이지"] - 3; run++)
            {
                Receive(mode, rows[steps[mode]++]);
                tickets[mode]--;
                Time += RunMinutes;
            }
        }
        for (; GuideDone && Pets < Bosses.Length && Best >= BossOpens(Pets); Pets++)
        {
            Gems += Bosses[Pets]["다이아"];
            Time += 1;
        }
    }

    /// <summary>The guardians wait for whoever is 30 stages further than their strength.</summary>
    static int BossOpens(int boss) => Bosses[boss]["기준 스테이지"] + 30;

    void Receive(Mode mode, Row step)
    {
        switch (mode)
        {
            case Mode.Tower:
                int count = step["보상 값"];
                switch (step["보상"].ToString())
                {
                    case "Dia": Gems += count; break;
                    case "SummonTicket": Eggs += count; break;
                    case "OptionTicket": Dice += count; break;
                    case "BingoTicket": Balls += count; break;
                }
                break;
            case Mode.Gold: Gold += step["골드"] * Income; break;
            case Mode.Stone: Stones += step["강화석"] * Income; break;
            case Mode.Coin: Coins += step["코인"]; break;
            default: Gems += step["다이아"]; break;
        }
    }

    /// <summary>What a new day brings to whoever looks in.</summary>
    public void Morning()
    {
        days++;
        Gems += 1700 + 500;                                 // day missions, gifts
        DrawPieces(50, random.Next(4), free: true);
        if (days is 2 or 3)                                 // the login gift
        {
            Eggs += 10;
            pieces[days == 2 ? Weapon : Armor][13]++;
        }
        foreach (var mode in Modes.Keys) tickets[mode] += TicketsADay;
        if (steps[Mode.Gold] > 0) Gold += 2.0 * Modes[Mode.Gold].Steps[steps[Mode.Gold] - 1]["일일 골드"] * Income;
        if (steps[Mode.Stone] > 0) Stones += 2.0 * Modes[Mode.Stone].Steps[steps[Mode.Stone] - 1]["일일 강화석"] * Income;
        if (Coins > 5000) { Coins -= 5000; AddDragons(Gorilla, 1); }
    }
}
