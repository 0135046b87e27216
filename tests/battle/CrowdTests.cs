using System.Numerics;
using Monster;

namespace Tests.Battle;

/// <summary>How many are seen as many.</summary>
public class CrowdTests
{
    [Theory]
    [InlineData(2)]
    [InlineData(-2)]
    public void Who_shares_a_spot_is_seen_beside_the_others_and_never_behind_the_mage(float x)
    {
        using var arena = new Arena();
        var crowd = Enumerable.Range(0, 30).Select(_ => arena.Add(new MonsterEnemy("Dummy", new Foe()))).ToArray();
        foreach (var one in crowd)
        {
            one.InitMonster(new());
            (one.Active, one.Position) = (true, new(x, 0, 0));
            arena.Field.monsterList.Add(one);
            one.SetMonster(arena.Field, new(100, 0), false, true);
        }
        arena.Run(6);
        Assert.All(crowd, one => Assert.Equal(new(x, 0, 0), one.Position)); // the rules know nothing of it
        float Nearest(MonsterEnemy one) => crowd.Where(other => other != one).Min(other => Vector3.Distance(one.Foot, other.Foot));
        Assert.True(crowd.Average(Nearest) > 1.2f, $"{crowd.Average(Nearest)} apart");
        Assert.All(crowd, one => Assert.True(one.Foot.X * x > -2.6f * MathF.Abs(x)));
    }
}
