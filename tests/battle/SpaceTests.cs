/*
 * Tests the arithmetic of places in battle: the median of a crowd, the rings a wave comes up in,
 * random places and sudden moves. Each test builds an Arena of its own and disposes it at the end,
 * and calls the static methods of GameManager on the mage and foes it put there. Exact results are
 * compared where chance plays no part, distances and bounds where it does.
 */
using System.Numerics;
using static GameManager;

namespace Tests.Battle;

/// <summary>Where waves come up and strikes land.</summary>
public class SpaceTests
{
    [Fact]
    public void The_middle_of_a_crowd_is_not_drawn_away_by_one_who_stands_apart()
    {
        using var arena = new Arena();
        arena.Mage.Position = new(0, 4, 0);
        // With no foe about, the answer is the mage's own position, height included.
        Assert.Equal(new(0, 4, 0), MonsterMedianPos(arena.Mage, -1));
        foreach (var (x, z) in new[] { (9, 3), (1, 0), (5, 0) }) arena.Foe(x, z);
        Assert.Equal(new(5, 0, 0), MonsterMedianPos(arena.Mage, -1));
        // The foe at 90 can't be hit and must not count. The rest stand at x = 1, 5, 9 and 60, so
        // the median is (5 + 9) / 2 = 7; with 90 it would be 9. A range of 20 leaves out 60 and
        // gives 5 again, while -1 sets no limit.
        arena.Foe(90).isHitAble = false;
        arena.Foe(60);
        Assert.Equal(new(7, 0, 0), MonsterMedianPos(arena.Mage, -1));
        Assert.Equal(new(5, 0, 0), MonsterMedianPos(arena.Mage, 20));
    }

    [Theory]
    [InlineData(false, 2, 4)]
    [InlineData(true, 3, 5)] // a leader needs room
    public void A_wave_stands_in_rings(bool isElite, float first, float second)
    {
        using var arena = new Arena();
        var centre = new Vector3(10, 0, -3);
        var places = Now!.GetFieldPositionList(centre, 8, isElite, 2)!;
        Assert.Equal(8, places.Count);
        // Six places fill the inner ring, so of eight the last two, 6 and 7, stand in the second,
        // two units further out.
        for (int i = 0; i < 8; i++) Assert.InRange(Vector3.Distance(centre, places[i]) - (i < 6 ? first : second), -.71f, .71f);
        Assert.True(places[7].X > centre.X && places[7].Z > centre.Z); // 30 degrees further
        // A wave of nobody gets null, not an empty list.
        Assert.Null(Now.GetFieldPositionList(centre, 0, isElite, 2));
    }

    [Fact]
    public void Chance_keeps_to_the_ring_the_field_and_the_free_ground()
    {
        using var arena = new Arena();
        var foes = Enumerable.Range(0, 5).Select(i => arena.Foe(3 * i, i)).ToArray();
        var edge = new Vector3(99, 0, 0);
        // One draw could pass by luck, so each rule is tried 300 times. The bounds 2.999 and 8.001
        // leave room for rounding at the ring's edges.
        for (int i = 0; i < 300; i++)
        {
            var place = CircleRandomPos(edge, 8, 3);
            Assert.InRange(Vector3.Distance(place, edge), 2.999f, 8.001f);
            Assert.True(IsInField(place, 0));
            var free = ComplementRandomPos(arena.Mage, 2, 50, []);
            Assert.True(IsInField(free, 5) && foes.All(foe => Vector3.Distance(foe.Position, free) >= 2));
        }
    }

    [Fact]
    public void Whoever_is_put_somewhere_is_not_seen_on_the_way()
    {
        using var arena = new Arena();
        // The mage needs a past before she is moved. Before must then hold the new place too, or a
        // picture drawn between the two states would show her sliding there.
        arena.Run(.1);
        arena.Mage.SetPosition(new(20, 0, 0), Vector3.UnitX);
        Assert.Equal(20, ((ISeen)arena.Mage).Trans.Before.X, .1f);
    }
}
