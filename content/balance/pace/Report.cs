using Monster.Friend;
using Single;

namespace Pace;

static class Report
{
    public static void Print(Life life)
    {
        Console.WriteLine("when      stage level brooch upgrades guide   attack /monster   health /strike  cycle   gold stones   gems  draws");
        foreach (var m in life.Moments)
            Console.WriteLine(
                $"{m.Name,-9} {m.Stage,5} {m.Level,5} {m.Brooch,6} {m.Upgrades,8} {m.Guide,5} " +
                $"{m.Attack,8:0.0e0} {m.Attack / Ahead(m).monsterHp,8:0.00} {m.Hp,8:0.0e0} {m.Hp / Ahead(m).monsterAtk,7:0} " +
                $"{m.Cycle,5:0.0}s {m.Gold,6:0e0} {m.Stones,6:0e0} {m.Gems,6:0} {m.Draws,6}");

        Sources("attack comes from", life, Logic.StatName.AllDamage, Logic.StatName.AdventDamage,
            sheet => (sheet.defAtk, sheet.defWeaponAtk, sheet.perWeaponAtk));
        Sources("health comes from", life, Logic.StatName.AcceDef, Logic.StatName.CharmDef,
            sheet => (sheet.defHp, sheet.defArmorHp, sheet.perArmorHp));
        Evening(life.Player);
        Purse(life);
        Stands(life.Player);
        Courses(life.Player.Fought);
        string fights = life.Player.Fought.Count > 0 ? $"{life.Player.Fought.Count} fights were fought" : "fights are a model";
        Console.WriteLine($"\nmilestones ({fights}; shops, draws and side modes are one)");
        foreach (var (what, wanted, now, holds) in Milestones.Of(life))
            Console.WriteLine($"{(holds ? "  " : "✗ ")}{what,-46} {now,8:0.0}   {wanted}");
    }

    /// <summary>What was new when.</summary>
    static void Evening(Player player)
    {
        Console.WriteLine($"\nnew on the first evening: nothing for {player.LongestBoredom(0, 15):0.0} min of the first quarter of an hour, {player.LongestBoredom(15, Life.Evening):0.0} min later");
        foreach (var some in player.News.GroupBy(each => each.Time < 15 ? (int)each.Time : (int)each.Time / 5 * 5))
            Console.WriteLine($"{some.Key,4} min  {string.Join(", ", some.Select(each => each.What))}");
    }

    /// <summary>How many times as strong each currency made him since the column before, his blows and his life: near 1 nobody feels it.</summary>
    static void Purse(Life life)
    {
        var moments = life.Moments.Where(moment => moment.Time is >= 60 and <= 30 * Life.Day).ToArray();
        Console.WriteLine($"\n{"stronger by",-12}" + string.Concat(moments.Select(moment => $"{moment.Name,12}")));
        foreach (string currency in moments.SelectMany(moment => moment.Gains.Keys).Distinct())
            Console.WriteLine($"{currency,-12}" + string.Concat(moments.Select(moment => $"{Twice(moment.Gains.GetValueOrDefault(currency, (1, 1))),12}")));

        static string Twice((double Blows, double Life) gain) => $"×{gain.Blows:0.00}/{gain.Life:0.00}";
    }

    /// <summary>Where he was stuck, and how often he fell.</summary>
    static void Stands(Player player)
    {
        var longest = player.Fallen.Zip(player.Fallen.Skip(1), (last, next) => (Stage: next.Stage + 1, Time: TimeSpan.FromMinutes(next.Time - last.Time)))
            .OrderByDescending(stand => stand.Time).Take(6)
            .Select(stand => $"stage {stand.Stage} for {(stand.Time.TotalHours < 3 ? $"{stand.Time.TotalMinutes:0} min" : $"{stand.Time.TotalHours:0} h")}");
        Console.WriteLine($"\n{player.Falls} defeats in {player.Cycles.Count} cycles; he stood longest before {string.Join(", ", longest)}");
    }

    /// <summary>What the time of a fight goes into, and who deals the damage.</summary>
    static void Courses(IReadOnlyList<Campaign.Course> fought)
    {
        if (fought.Count == 0) return;
        Console.WriteLine("\nstages      fights   won  first wave  second   way   boss   mage  dragons  archers");
        foreach (var some in fought.GroupBy(fight => fight.Stage / 100).OrderBy(some => some.Key))
        {
            double Share(Func<string, bool> who) => some.Average(fight => fight.Dealt.Sum(each => who(each.Key) ? each.Value : 0) / fight.Dealt.Values.Sum());
            double mage = Share(name => name == CharacterEntity.EntityName), archers = Share(name => name == Archer.FriendName);
            Console.WriteLine(
                $"{some.Key * 100 + 1,4} – {some.Key * 100 + 100,-4} {some.Count(),6} {some.Average(fight => fight.Wins ? 1 : 0),5:0%} " +
                $"{some.Average(fight => fight.First),10:0.0}s {some.Average(fight => fight.Second),6:0.0}s {some.Average(fight => fight.Way),4:0.0}s " +
                $"{some.Average(fight => fight.Duel),5:0.0}s {mage,6:0%} {1 - mage - archers,8:0%} {archers,8:0%}");
        }
    }

    static GameManager.StageInfo Ahead(Life.Moment moment) => Logic.stageInfoList[Math.Min(moment.Stage, Logic.stageInfoList.Length - 1)];

    /// <summary>What makes the player strong: flat parts, and all that multiplies them.</summary>
    static void Sources(
        string title, Life life, Logic.StatName first, Logic.StatName last, Func<Logic.PlayerStat, (double Own, double Gear, float Percent)> flat)
    {
        string[] shown = ["60 min", "day 1", "day 7", "day 30", "day 90", "day 180", "day 365"];
        var moments = life.Moments.Where(moment => shown.Contains(moment.Name)).ToArray();
        Console.WriteLine();
        Line(title, moment => moment.Name);
        Line("own", moment => $"{flat(moment.Sheet).Own:0.0e0}");
        Line("gear", moment => $"{flat(moment.Sheet).Gear:0.0e0}");
        Line("gear by abilities", moment => $"×{1 + flat(moment.Sheet).Percent / 100:0.00}");
        for (var stat = first; stat <= last; stat++)
        {
            double[] factors = [.. moments.Select(moment => 1 + (double)moment.Sheet.GetStatObject(stat) / 100)];
            if (factors.Max() > 1) Line($"{stat}", moment => $"×{factors[Array.IndexOf(moments, moment)]:0.00}");
        }

        void Line(string name, Func<Life.Moment, string> text) =>
            Console.WriteLine($"{name,-20}" + string.Concat(moments.Select(moment => $"{text(moment),10}")));
    }
}
