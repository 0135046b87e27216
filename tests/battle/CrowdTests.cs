using System.Numerics;
using Monster;

namespace Tests.Battle;

/// <summary>How many are seen as many.</summary>
public class CrowdTests
{
    /// <summary>All on one spot, for some seconds.</summary>
    static MonsterEnemy[] Crowd(Arena arena, string figure, Foe foe, float x)
    {
        var crowd = Enumerable.Range(0, 30).Select(_ => arena.Add(new MonsterEnemy(figure, foe))).ToArray();
        foreach (var one in crowd)
        {
            one.InitMonster(new());
            (one.Active, one.Position) = (true, new(x, 0, 0));
            arena.Field.monsterList.Add(one);
            one.SetMonster(arena.Field, new(100, 0), false, true);
        }
        arena.Run(6);
        return crowd;
    }

    [Theory]
    [InlineData(2)]
    [InlineData(-2)]
    public void Who_shares_a_spot_is_seen_beside_the_others_and_never_behind_the_mage(float x)
    {
        using var arena = new Arena();
        var crowd = Crowd(arena, "Dummy", new(), x);
        Assert.All(crowd, one => Assert.Equal(new(x, 0, 0), one.Position)); // the rules know nothing of it
        float Nearest(MonsterEnemy one) => crowd.Where(other => other != one).Min(other => Vector3.Distance(one.Foot, other.Foot));
        Assert.True(crowd.Average(Nearest) > 1.2f, $"{crowd.Average(Nearest)} apart");
        Assert.All(crowd, one => Assert.True(one.Foot.X * x > -2.6f * MathF.Abs(x)));
        var feet = crowd.Select(one => one.Foot).ToArray();
        arena.Run(World.StepSeconds);
        Assert.All(crowd.Zip(feet), one => Assert.True(Vector3.Distance(one.First.Foot, one.Second) < .01f, "it trembles"));
    }

    [Theory]
    [InlineData(Flight.None, true)]
    [InlineData(Flight.Line, false)]
    public void From_the_back_rows_bare_hands_leap_at_the_mage_and_whoever_throws_stays(Flight flies, bool leaps)
    {
        Assert.SkipUnless(File.Exists(Path.Combine(Assets.Art, "Mage.json")), "no pictures have been drawn");
        using var arena = new Arena();
        var last = Crowd(arena, "Nature_Jelly", new() { Flies = flies, Pace = 10 }, 2).MaxBy(one => one.Foot.Length())!;
        float nearest = float.PositiveInfinity;
        for (int i = 0; i < 200; i++)
        {
            arena.Run(World.StepSeconds);
            nearest = MathF.Min(nearest, last.rigController.trans.Position.Length());
        }
        Assert.True(last.Foot.Length() > 5);
        Assert.Equal(leaps, nearest < 2.5f);
    }
}
