namespace Tests.Battle;

/// <summary>One who stands six ahead of the mage, can take anything, and tells what befell him.</summary>
sealed class Ear
{
    readonly List<(double At, string What)> heard = [];
    double start;

    public Arena.Dummy Foe { get; }
    public double Damage { get; private set; }
    /// <summary>When each of them fell.</summary>
    public List<double> Blows { get; } = [];

    public Ear(Arena arena)
    {
        Foe = arena.Foe(6, hp: 1e12);
        start = global::GameManager.Now!.Battle.Now;
        Foe.Hurt = (info, damage) => { Damage += damage; if (info.damageInfo!.damageRate > 0) Blows.Add(Tell(Told(info))); };
        Foe.Suffers = state => Tell($"{state.StateName} {state.stateTime:0.#} s");
        Foe.Gets = buff => Tell(Told(buff));
    }

    double Tell(string what)
    {
        heard.Add((global::GameManager.Now!.Battle.Now - start, what));
        return heard[^1].At;
    }

    public static string Told(BattleBullet.Info info) =>
        $"{info.damageInfo!.damageRate:0.###}{(info.hitRange > 0 ? $" within {info.hitRange:0.#}" : "")}{(info.isTrueDamage ? " true" : "")}{(info.isMagic ? " magic" : "")}";

    public static string Told(Entity.Buff buff) => $"{buff.buffName}{(buff.buffTime < Single.Stat.Forever ? $" {buff.buffTime:0.#} s" : "")}" + string.Concat(
        from field in typeof(Entity.Buff).GetFields() where !field.IsLiteral && field.GetValue(buff) is float and not 0 select $" {field.Name} {field.GetValue(buff):+0.##;-0.##}");

    /// <summary>Equal ones are counted, with their first and last moment.</summary>
    public override string ToString() => string.Join(", ", heard.GroupBy(one => one.What).Select(same => same.Count() == 1
        ? $"{same.Key} at {same.First().At:0.0}" : $"{same.Count()} x {same.Key} from {same.First().At:0.0} to {same.Last().At:0.0}"));
}
