namespace Balance.Pace;

/// <summary>One player's life, written down at moments that the economy speaks of.</summary>
sealed class Life
{
    const double Day = 1440;
    static readonly int[] FirstEvening = [3, 8, 15, 30, 60, 90, 120], Days = [1, 2, 3, 5, 7, 10, 14, 21, 30, 45, 60, 90, 120, 180, 270, 365];

    public readonly record struct Moment(
        string Name, double Time, int Stage, int Level, int Brooch, int Upgrades, int Guide, double Attack, double Hp,
        double Cycle, double Gold, double Stones, double Gems, int Draws);

    public readonly Player Player;
    public readonly List<Moment> Moments = [];
    /// <summary>All days on which the night didn't pay for a single level.</summary>
    public readonly List<int> PoorNights = [];

    public Life(int days, int minutesADay, int seed)
    {
        Player = new(seed);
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
            int levels = Player.Level + Player.Brooch;
            Player.Sleep(Day * day);
            if (Player.Level + Player.Brooch == levels) PoorNights.Add(day);
            if (Days.Contains(day)) Note($"day {day}");
        }
    }

    public Moment At(string name) => Moments.First(moment => moment.Name == name);

    /// <summary>Minutes until a stage, counted from 1, fell; for ever if it never did.</summary>
    public double Reached(int stage) => Player.Road.Where(step => step.Stage + 1 >= stage).Select(step => step.Time).FirstOrDefault(double.PositiveInfinity);

    void Note(string name)
    {
        var (attack, hp, _) = Player.Power();
        Moments.Add(new(
            name, Player.Time, Player.Best + 1, Player.Level, Player.Brooch, Player.Upgrades, Player.GuideRow, attack, hp,
            Player.Cycles.TakeLast(20).Average(cycle => cycle.Seconds), Player.Gold, Player.Stones, Player.Gems, Player.Draws));
    }
}
