namespace Balance.Pace;

static class Report
{
    public static void Print(Life life)
    {
        Console.WriteLine("when      stage level brooch upgrades guide   attack       HP  cycle   gold stones   gems  draws");
        foreach (var m in life.Moments)
            Console.WriteLine(
                $"{m.Name,-9} {m.Stage,5} {m.Level,5} {m.Brooch,6} {m.Upgrades,8} {m.Guide,5} {m.Attack,8:0.0e0} {m.Hp,8:0.0e0} " +
                $"{m.Cycle,5:0.0}s {m.Gold,6:0e0} {m.Stones,6:0e0} {m.Gems,6:0} {m.Draws,6}");

        Console.WriteLine("\nmilestones (fights, the stat sheet and the shops are still a model)");
        foreach (var (what, wanted, now, holds) in Milestones.Of(life)) Console.WriteLine($"{(holds ? "  " : "✗ ")}{what,-46} {now,8:0.0}   {wanted}");
    }
}
