namespace Balance.Pace;

sealed partial class Player
{
    /// <summary>Walking and waiting between the fights of a cycle.</summary>
    const double Walks = 10, BossLimit = 28, BossTime = 22;
    static readonly double[] Reach = [.3, .5, .75];     // of a crowd, by a spell or dragon of the first, second and third age
    static readonly double[] SpellDamage = [.. Rules.Column("SkillActiveInfo", "스킬 계수").Take(10)], SpellPause = [.. Rules.Column("SkillActiveInfo", "쿨카운트").Take(10)];
    static readonly double[] DragonHit = [.. Rules.Column("SummonLevelInfo", "스킬 계수").Skip(5 * 9 * 2).Take(9)];

    bool advances;
    double restUntil, elite;

    /// <summary>When each stage first fell.</summary>
    public readonly List<(int Stage, double Time)> Road = [];
    public readonly List<(double Time, double Seconds, int Behind)> Cycles = [];
    public int Falls { get; private set; }

    /// <summary>Two waves and a boss: how long they take, and whether the player stands at the end.</summary>
    (double Seconds, bool Wins) Meet(int stage)
    {
        var (attack, hp, speed) = Power();
        double monster = Rules.MonsterHp[stage] * (stage <= Best ? .5 : 1);
        Blow? spell = Spell < 0 ? null : new(SpellDamage[Spell] / 100, Reach[Math.Min(2, Spell / 4)], 6, SpellPause[Spell]);
        Blow[] dragon = [.. team.Select(name => dragons[name].Grade).Order()
            .Select(grade => new Blow(DragonHit[grade] / 100, Reach[Math.Min(2, grade / 2)], 6, 10))];
        var fight = Fight.Measure(attack / monster, Rules.BroochDamage[Brooch] * 2 / monster, speed, spell, dragon);

        double boss = fight.Boss * (stage % 50 == 49 ? Fight.LastBoss / Fight.Boss : 1);
        double strike = Rules.MonsterAttack[stage] / hp, wave = strike * fight.Alive * .175, duel = strike * boss * 3;
        return (Walks + 2 * fight.Wave + Math.Min(boss, BossLimit), boss < BossTime && wave < 1 && 2 * wave - .2 + duel < 1);
    }

    /// <summary>How long a cycle takes at a stage.</summary>
    public double Seconds(int stage) => Meet(Math.Max(0, stage)).Seconds;

    void Cycle()
    {
        int front = Math.Min(Best + 1, Curves.Stages - 1), stage = Math.Max(0, Best);
        if (advances && Time >= restUntil) stage = Best < 19 ? front : Math.Min(Curves.Stages - 1, front / 5 * 5 + 4);
        var (seconds, wins) = Meet(stage);
        if (!wins && stage > front) (seconds, wins) = Meet(stage = front);

        double monsters = (wins ? 220 : 120) * Income;
        Gold += monsters * Rules.Gold[stage];
        Add(monsters * Rules.Gold[stage]);
        Kills += 120;
        if (Mission == "EnemyKill") counted += 120;
        Cycles.Add((Time, seconds, Best - stage));
        Time += seconds / 60;
        if (GuideDone) Gems += seconds / 24;                // the repeat mission: 150 gems an hour
        if (Time - elite > 1) { elite = Time; Stones += Rules.Stone[stage] * Income; }
        hands = seconds;

        if (!wins)
        {
            Falls++;
            Time += 3 / 60.0;
            restUntil = Time + (Time < 90 ? 2 : 10);
        }
        else if (stage > Best)
        {
            Best = stage;
            Time += 2.5 / 60;
            Road.Add((stage, Time));
        }
    }

    /// <summary>An absence pays for 20 hours at most.</summary>
    public void Sleep(double until)
    {
        double minutes = Math.Min(1200, until - Time);
        if (minutes > 0)
        {
            int stage = Math.Max(0, Best);
            Gold += 525 * minutes * Rules.Gold[stage] * Income;
            Add(525 * minutes * Rules.Gold[stage] * Income);
            Stones += .75 * minutes * Rules.Stone[stage] * Income;
            Gems += (int)minutes / 5 * 10;
            Balls += (int)minutes / 30;
            Kills += (long)(400 * minutes);
            advances = true;
        }
        Time = Math.Max(Time, until);
        Spend();
    }

    public void Play(double minutes)
    {
        double end = Time + minutes;
        if (Cycles.Count == 0) FollowGuide();
        for (int cycle = 1; Time < end; cycle++)
        {
            Cycle();
            FollowGuide();
            if (Time > 90 && cycle % 10 != 0) continue;
            Spend();
            PlayModes();
            FollowGuide();
        }
    }
}
