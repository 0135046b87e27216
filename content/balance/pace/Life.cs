using Single;
using static Single.Item;

namespace Pace;

/// <summary>One player's life, written down at moments that the economy speaks of.</summary>
sealed class Life
{
    public const double Day = 1440, Evening = 120;
    static readonly int[] FirstEvening = [3, 8, 15, 30, 60, 90, 120], Notes = [1, 2, 3, 5, 7, 10, 14, 21, 30, 45, 60, 90, 120, 180, 270, 365];

    public readonly record struct Moment(
        string Name, double Time, int Stage, int Level, int Brooch, int Upgrades, int Guide, double Attack, double Hp,
        double Cycle, double Gold, double Stones, double Gems, int Draws, Logic.PlayerStat Sheet, Dictionary<string, (double Blows, double Life)> Gains);

    public readonly Player Player;
    public readonly int Days;
    /// <summary>All that he owns at the end, as the game saves it.</summary>
    public readonly string Record;
    public readonly List<Moment> Moments = [];
    /// <summary>Days whose night didn't pay for a single level.</summary>
    public readonly List<int> PoorNights = [];
    /// <summary>Seconds of a cycle at the end of each day: at the best stage, and a little below it, where time is best spent.</summary>
    public readonly List<(double Best, double Below)> Cycles = [];

    public Life(int days, int minutesADay, int seed, bool fights = false, Habit habit = Habit.Sensible)
    {
        Days = days;
        string before = Storage.Folder, own = Directory.CreateTempSubdirectory("pace").FullName;
        Storage.Use(own);
        var clock = Clock.Source;
        Clock.Source = () => new(2026, 1, 1); // time is the player's own: the same life is the same record each time
        Player = new(seed, fights, habit);
        foreach (int minutes in FirstEvening)
        {
            Player.Play(minutes - Player.Time);
            Note($"{minutes} min");
        }
        for (int day = 1; day <= days; day++)
        {
            if (day > 1)
            {
                Player.Morning();
                Player.Play(minutesADay);
            }
            Cycles.Add((Player.Seconds(Player.Best), Player.Seconds(Player.Best - 12)));
            int levels = Data.PlayerLevel + Data.AcceLevel;
            Player.Sleep(Day * day);
            if (Data.PlayerLevel + Data.AcceLevel == levels) PoorNights.Add(day);
            if (Notes.Contains(day) || day == days) Note($"day {day}");
        }
        for (int day = 0; day < Data.loginCheckAddReceiveList.Count; day++) Data.loginCheckAddReceiveList[day] = true; // the presents of the first days
        Record = Data.ToJson()!;
        Player.Leave();
        Clock.Source = clock;
        Storage.Use(before);
        Directory.Delete(own, recursive: true);
    }

    /// <summary>Where he stands at the end, counted from 1.</summary>
    public int Stage => Moments[^1].Stage;

    /// <summary>Minutes until a stage, counted from 1, fell; for ever if it never did.</summary>
    public double Reached(int stage)
    {
        foreach (var (fallen, time) in Player.Fallen) if (fallen + 1 >= stage) return time;
        return double.PositiveInfinity;
    }

    /// <summary>The most minutes between two new stages, as far as they lie in a span of time.</summary>
    public double LongestStand(double from, double to)
    {
        double longest = 0, last = from;
        to = Math.Min(to, Player.Time);
        foreach (var (_, time) in Player.Fallen)
        {
            if (time < from) continue;
            longest = Math.Max(longest, Math.Min(time, to) - last);
            if (time >= to) return longest;
            last = time;
        }
        return Math.Max(longest, to - last);
    }

    void Note(string name)
    {
        var (attack, hp) = Player.Power();
        Moments.Add(new(
            name, Player.Time, Player.Best + 1, Data.PlayerLevel, Data.AcceLevel, Data.equipAddDictionary.Values.Sum(gear => gear.level),
            Data.TutorialIndex, attack, hp, Player.Seconds(Player.Best), GetItemCount(Name.Gold), GetItemCount(Name.Stone),
            GetItemCount(Name.Dia), Player.Draws, new(Logic.playerMainStat), Player.TakeGains()));
    }
}
