namespace Balance;

/// <summary>
/// What all growth hangs on. Prices are written in minutes of farming, so income and price can't drift apart.
/// Stages, levels and rows count from 0.
/// </summary>
public static class Curves
{
    public const int Stages = 2000;

    /// <summary>The very first monsters are so much softer: nobody falls in his first minutes, or waits for his first boss. After 20 stages it has evened out.</summary>
    public const double GentleHp = .8, GentleAttack = .6;

    /// <summary>Monsters grow by these factors a stage, each up to the stage before it. The tables keep three decimals.</summary>
    static readonly (int Until, double Hp, double Attack)[] Monsters =
    [
        (20, 1.092, 1.077),
        (75, 1.10, 1.046),
        (100, 1.03, 1.035),
        (140, 1.08, 1.037),
        (160, 1.050, 1.025),
        (190, 1.033, 1.025),
        (260, 1.030, 1.022),
        (345, 1.014, 1.02),
        (400, 1.059, 1.02),
        (500, 1.025, 1.024),
        (650, 1.028, 1.024),
        (800, 1.049, 1.024),
        (1050, 1.017, 1.016),
        (1300, 1.027, 1.016),
        (1650, 1.019, 1.012),
        (Stages, 1.017, 1.011),
    ];

    public static (int Until, double Hp, double Attack) Growth(int stage) => Monsters.First(m => stage < m.Until);

    const double FirstHp = 300;
    static readonly double[] health = Healths();

    /// <summary>What the HP of all monsters of a stage are shares of.</summary>
    public static double Health(double stage) =>
        (int)stage is var full && full + 1 < Stages ? health[full] * Math.Pow(health[full + 1] / health[full], stage - full) : health[^1];

    static double[] Healths()
    {
        var all = new double[Stages];
        all[0] = FirstHp * GentleHp;
        for (int stage = 1; stage < Stages; stage++) all[stage] = all[stage - 1] * Growth(stage).Hp;
        return all;
    }

    /// <summary>Gold of one monster, and its experience.</summary>
    public static double Gold(double stage) => 10 * Math.Pow(1.010, stage);
    public static double Stone(double stage) => 10 * Math.Pow(1.005, stage);

    /// <summary>What a minute of farming brings at a stage; of stones it is <see cref="Stone"/>.</summary>
    public static double Minute(double stage) => 700 * Gold(stage);

    /// <summary>1, 3, 6, 10, 15 …</summary>
    public static int Sum(int n) => n * (n + 1) / 2;

    /// <summary>What is worth as much as it costs to count: ×2 from level 10, ×3 from 20.</summary>
    public static int Milestone(int level) => 1 + level / 10;

    /// <summary>The popup shows "X2" where the table names it, and nothing for ×1.</summary>
    public static int Shown(int milestone) => milestone > 1 ? milestone : 0;

    public static double Up(double value) => Math.Ceiling(Math.Round(value, 6));
}
