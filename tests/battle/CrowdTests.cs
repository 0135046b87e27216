using System.Numerics;
using Monster;

namespace Tests.Battle;

/// <summary>How many are seen as many.</summary>
public class CrowdTests
{
    /// <summary>All on one spot, for some seconds.</summary>
    static MonsterEnemy[] Crowd(Arena arena, string figure, Foe foe, float x, int count = 30, double seconds = 6)
    {
        var crowd = Enumerable.Range(0, count).Select(_ => arena.Add(new MonsterEnemy(figure, foe))).ToArray();
        foreach (var one in crowd)
        {
            one.InitMonster(new());
            (one.Active, one.Position) = (true, new(x, 0, 0));
            arena.Field.monsterList.Add(one);
            one.SetMonster(arena.Field, new(100, 0), false, true);
        }
        arena.Run(seconds);
        return crowd;
    }

    [Theory]
    [InlineData(2)]
    [InlineData(-2)]
    public void Who_shares_a_spot_is_seen_beside_the_others_and_never_behind_the_mage(float x)
    {
        using var arena = new Arena();
        var crowd = Crowd(arena, "Dummy", new(), x);
        float Nearest(MonsterEnemy one) => crowd.Where(other => other != one).Min(other => Vector3.Distance(one.Foot, other.Foot));
        Assert.True(crowd.Average(Nearest) > 1.2f, $"{crowd.Average(Nearest)} apart");
        Assert.All(crowd, one => Assert.True(one.Foot.X * x > -4 * MathF.Abs(x)));
        Vector3[] Feet() { arena.Run(World.StepSeconds); return [.. crowd.Select(one => one.Foot)]; }
        var (first, then, last) = (Feet(), Feet(), Feet());
        // who closes up glides; who trembles turns round
        Assert.All(first.Zip(then, last), way => Assert.True(Vector3.Distance(way.Third - way.Second, way.Second - way.First) < .001f, "it trembles"));
        Assert.All(then.Zip(last), way => Assert.True(Vector3.Distance(way.First, way.Second) < .02f, "it hurries"));
    }

    [Fact]
    public void A_blow_strikes_whom_it_is_seen_to_cover()
    {
        using var arena = new Arena();
        var crowd = Crowd(arena, "Dummy", new(), 2);
        var at = crowd.MaxBy(one => one.Foot.Length())!.Foot; // far from where all of them want to be
        var covered = crowd.Where(one => Vector3.Distance(at, one.Foot) <= 3 + one.HitRange).ToHashSet();
        var info = arena.Info(crowd[0]) with { targetInfo = new TargetGround(Target.Identity.Char, arena.Field, at), hitRange = 3 };
        arena.Shoot(info, from: at);
        arena.Run(World.StepSeconds);
        Assert.InRange(covered.Count, 1, 29);
        Assert.All(crowd, one => Assert.Equal(covered.Contains(one), one.entityStat.currentHp < 100));
    }

    [Fact]
    public void Whoever_is_stunned_stays_where_he_is_and_nobody_jumps()
    {
        using var arena = new Arena();
        var crowd = Crowd(arena, "Dummy", new(), 2);
        crowd[0].AddState(new Skill.Stun(9, false));
        var feet = crowd.Select(one => one.Foot).ToArray();
        arena.Mage.Position = new(6, 0, 0); // behind them
        for (int i = 0; i < 100; i++)
        {
            arena.Run(World.StepSeconds);
            for (int at = 0; at < crowd.Length; at++)
            {
                Assert.True(Vector3.Distance(feet[at], crowd[at].Foot) < (at == 0 ? .001f : .5f));
                feet[at] = crowd[at].Foot;
            }
        }
    }

    [Fact]
    public void Who_throws_stands_still_until_it_has_thrown()
    {
        Assert.SkipUnless(File.Exists(Path.Combine(Assets.Art, "Mage.json")), "no pictures have been drawn");
        using var arena = new Arena();
        var crowd = Crowd(arena, "Nature_Jelly", new() { Flies = Flight.Line, Pace = 10 }, 2);
        int throws = 0;
        for (int i = 0; i < 500; i++)
        {
            arena.Mage.Position = new(i * .01f, 0, 0); // they want to be where he can be seen
            var stood = crowd.Where(one => one.IsAttack).Select(one => (one, one.Foot)).ToList();
            arena.Run(World.StepSeconds);
            Assert.All(stood, one => Assert.True(!one.one.IsAttack || one.one.Foot == one.Foot));
            throws += stood.Count;
        }
        Assert.True(throws > 500);
    }

    [Theory]
    [InlineData(false, false, 1)] // felled by something else than a blow
    [InlineData(false, true, 0)]
    [InlineData(true, true, 1)]
    public void A_field_is_won_once_however_its_last_foe_went(bool fights, bool removed, int wins)
    {
        using var arena = new Arena();
        arena.Field.IsBattle = fights;
        var last = Crowd(arena, "Dummy", new(), 2, count: 1, seconds: 0)[0];
        if (removed) last.EntityDestroy(); else last.EntityKill(arena.Mage);
        arena.Run(1);
        Assert.Equal(wins, arena.Clears);
    }

    [Theory]
    [InlineData(Flight.None, true)]
    [InlineData(Flight.Line, false)]
    public void From_the_back_rows_bare_hands_leap_at_the_mage_a_few_at_a_time_and_whoever_throws_stays(Flight flies, bool leaps)
    {
        Assert.SkipUnless(File.Exists(Path.Combine(Assets.Art, "Mage.json")), "no pictures have been drawn");
        const float beside = 4.6f;
        using var arena = new Arena();
        var back = Crowd(arena, "Nature_Jelly", new() { Flies = flies, Pace = 10 }, 2).Where(one => one.Foot.Length() > 6).ToList();
        var there = new HashSet<MonsterEnemy>();
        for (int i = 0; i < 2000; i++)
        {
            arena.Run(World.StepSeconds);
            var now = back.Where(one => one.rigController.trans.Position.Length() < beside).ToList();
            Assert.InRange(now.Count, 0, 5);
            there.UnionWith(now);
        }
        Assert.True(back.Count > 5);
        Assert.Equal(leaps ? back.Count : 0, there.Count);
    }
}
