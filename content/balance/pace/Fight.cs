namespace Pace;

/// <summary>
/// A blow that comes again: damage in shares of the mage's attack, the share of a crowd that it reaches, its hits. A normal attack hits
/// so many different ones.
/// </summary>
record struct Blow(double Damage, double Reach, double Hits, double Every);

/// <summary>
/// A model of fighting, in steps of a twentieth of a second. Everything is measured in the HP of one monster of the stage.
/// </summary>
static class Fight
{
    public const double Crowd = .25, Boss = 30, LastBoss = 35;
    const double Step = .05, CastTime = .8;

    /// <summary>Seconds for a wave and for a boss, and the seconds that all monsters of the wave lived, added up.</summary>
    public readonly record struct Result(double Wave, double Boss, double Alive);

    readonly record struct Key(double Attack, double Extra, double Speed, Blow Normal, Blow? Spell, Blow First, Blow Second, Blow Third, Blow Fourth, Blow Fifth, Blow Sixth);
    static readonly Dictionary<Key, Result> Known = [];

    public static Result Measure(double attack, double extra, double speed, Blow normal, Blow? spell, Blow[] others)
    {
        Blow Other(int place) => place < others.Length ? others[place] : default;
        var key = new Key(Rounded(attack), Rounded(extra), Math.Round(speed, 1), normal, spell, Other(0), Other(1), Other(2), Other(3), Other(4), Other(5));
        if (Known.TryGetValue(key, out var result)) return result;

        var (wave, alive) = Run(60, Crowd, 400, key, others);
        return Known[key] = new(wave, Run(1, Boss, 60, key, others).Seconds, alive);
    }

    /// <summary>Twelve steps for each factor of e: near enough, and most fights are known already.</summary>
    static double Rounded(double value) => Math.Exp(Math.Round(Math.Log(Math.Clamp(value, 1e-4, 1e3)) * 12) / 12);

    static (double Seconds, double Alive) Run(int monsters, double each, double limit, Key mage, Blow[] others)
    {
        var hp = new double[monsters];
        Array.Fill(hp, each);
        double time = 0, alive = 0, free = 0, cooldown = 0;
        Span<double> next = [.3, .4, .5, .6, 1, 1];
        while (monsters > 0 && time < limit)
        {
            if (free <= time)
            {
                if (mage.Spell is { } spell && cooldown <= 0)
                {
                    Strike(spell);
                    cooldown = spell.Every;
                    free = time + CastTime;
                }
                else
                {
                    for (int i = 0; i < mage.Normal.Hits && i < monsters; i++) hp[i] -= mage.Attack * mage.Normal.Damage + mage.Extra;
                    cooldown--;
                    free = time + 1 / mage.Speed;
                }
            }
            for (int i = 0; i < others.Length; i++)
            {
                if (next[i] > time) continue;
                Strike(others[i]);
                next[i] = time + others[i].Every;
            }
            int left = 0;
            for (int i = 0; i < monsters; i++) if (hp[i] > 0) hp[left++] = hp[i];
            monsters = left;
            alive += monsters * Step;
            time += Step;
        }
        return (time, alive);

        void Strike(Blow blow)
        {
            int reached = Math.Max(1, (int)Math.Ceiling(blow.Reach * monsters));
            for (int i = 0; i < reached && i < monsters; i++) hp[i] -= mage.Attack * blow.Damage + mage.Extra * blow.Hits;
        }
    }
}
