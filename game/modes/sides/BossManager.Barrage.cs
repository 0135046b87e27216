using static Blows;

namespace Game;

/// <summary>What rains on the stage at certain moments, in one of five ways. The ground is marked before each blow.</summary>
public sealed partial class BossManager
{
    const float SkillRate = 15, Reach = 4, Gap = 7;
    static readonly float[] rows = [-Gap, 0, Gap];

    /// <summary>Null when his last game has begun.</summary>
    List<Routine>? barrages = [];
    float MageX => player!.Position.X;

    protected override void StartGameSkill(int index)
    {
        base.StartGameSkill(index);
        barrages?.Add(Battle.Run(this, Dice.Range(0, 5) switch { 0 => March(), 1 => Sweep(), 2 => Shapes(), 3 => Bands(), _ => Snake() }));
    }

    protected override void SetUnActiveTime()
    {
        base.SetUnActiveTime();
        foreach (var barrage in barrages ?? []) barrage.Stop();
        barrages = null;
        Effect.CallOff(null);
    }

    static int Side => Tool.IsSuccessAction(50) ? -1 : 1;
    static Vector3[] Column(float x) => [.. rows.Select(z => new Vector3(x, 0, z))];

    /// <summary>Columns that run over the mage; only the first is marked.</summary>
    IEnumerable<Wait> March()
    {
        int side = Side;
        float start = MageX - 10 * side;
        yield return Warn(Column(start), 2);
        for (int i = 0; i < 10; i++)
        {
            yield return Fall(Column(start + Gap * side * i), .1f);
            yield return .5 - Falls;
        }
    }

    /// <summary>Columns from one edge to the other, each with its mark, and gaps between them.</summary>
    IEnumerable<Wait> Sweep()
    {
        int first = Tool.IsSuccessAction(50) ? 6 : 0, side = Side;
        for (float way = first; way <= BattleField.W + Reach; way += 12)
        {
            var column = Column(side * (way - BattleField.W / 2));
            yield return Warn(column, 1.8f);
            yield return Fall(column, .2f);
        }
    }

    static readonly (int X, int Z)[][] shapes =
    [
        [(0, 1), (0, 0), (0, -1), (-1, -1), (1, -1)],
        [(0, 0), (-1, 0), (1, 0), (0, -1), (0, 1)],
        [(0, 1), (1, 1), (-1, 1), (0, 0), (0, -1)],
        [(-1, 1), (1, 1), (0, 0), (-1, -1), (1, -1)],
    ];

    /// <summary>A figure of five around the mage, twice.</summary>
    IEnumerable<Wait> Shapes()
    {
        for (int i = 0; i < 2; i++)
        {
            float x = MageX;
            Vector3[] shape = [.. shapes[Dice.Range(0, shapes.Length)].Select(at => new Vector3(x + at.X * Gap, 0, at.Z * Gap))];
            yield return Warn(shape, 2);
            yield return Fall(shape, .2f);
        }
    }

    /// <summary>Half of the field after the other, from alternating sides.</summary>
    IEnumerable<Wait> Bands()
    {
        const float wide = 5, warned = 1.5f, pace = 100, apart = 4;
        float z = wide * Side;
        for (int i = 0; i < 3; i++, z = -z)
        {
            int way = i % 2 == 0 ? 1 : -1;
            Vector3 start = new(-way * BattleField.W / 2, 0, z), end = new(-start.X, 0, z);
            Single.Effect.SetRectangleZone(new(BattleField.X - wide, 0, z), new(BattleField.Right + wide, 0, z), wide, warned);
            yield return warned - Falls;
            // it sets out so far before the edge that it strikes when they land
            float before = pace * Falls + wide;
            var from = start - way * before * Vector3.UnitX;
            Throw(Shot.None, boss.BlowAt(end, wide, SkillRate), from, new MoveTimeLine(from, (BattleField.W + before) / pace), pierces: true);
            for (float x = 0; x <= BattleField.W; x += apart)
            {
                for (int side = -1; side <= 1; side += 2) Fall(start + new Vector3(way * x, 0, side * wide / 2), 0, 0);
                yield return apart / pace;
            }
            yield return Falls;
        }
    }

    static readonly (float X, int Z)[] snake =
    [
        (-2.5f, 1), (-1.5f, 1), (-1.5f, 0), (-1.5f, -1), (-.5f, -1), (.5f, -1), (.5f, 0), (.5f, 1), (1.5f, 1), (2.5f, 1), (2.5f, 0), (2.5f, -1),
    ];

    /// <summary>It winds across the whole field.</summary>
    IEnumerable<Wait> Snake()
    {
        const float warned = 1.5f, each = .1f;
        int x = Side, z = Side;
        Vector3[] path = [.. snake.Select(at => Gap * new Vector3(at.X * x, 0, at.Z * z))];
        foreach (var at in path)
        {
            Warn([at], warned);
            yield return each;
        }
        yield return warned - Falls - path.Length * each;
        foreach (var at in path)
        {
            Fall([at], .1f, .3f);
            yield return each;
        }
    }

    // ---- one blow
    /// <summary>So long it is on its way: it strikes when it lands.</summary>
    static float Falls => LandsAfter(Fx.Dark_MagicRainHit);

    /// <summary>Until something falls that lands when the marks end.</summary>
    static Wait Warn(Vector3[] places, float seconds)
    {
        foreach (var at in places) Single.Effect.SetCircleZone(at, Reach, seconds);
        return seconds - Falls;
    }

    /// <summary>Until it has landed. Whoever stands where two of them meet is struck once.</summary>
    Wait Fall(Vector3[] places, float shakes, float strength = .5f)
    {
        BattleBullet.Link([.. places.Select(at => Fall(at, Reach, SkillRate)).OfType<BattleBullet>()]);
        SetDelayAction(Falls, () => ShakeCamera(shakes, strength));
        return Falls;
    }

    BattleBullet? Fall(Vector3 at, float reach, float rate)
    {
        Single.Effect.SetSign(Fx.Dark_MagicRainHit, at);
        return Throw(Shot.None, boss.BlowAt(at, reach, rate) with { arriveAction = Lands(Sfx.Impact_Sound16) }, at, new MoveNone(Falls));
    }
}
