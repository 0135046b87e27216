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
    }

    static int Side => Tool.IsSuccessAction(50) ? -1 : 1;
    static Vector3[] Column(float x) => [.. rows.Select(z => new Vector3(x, 0, z))];

    /// <summary>Columns that run over the mage; only the first is marked.</summary>
    IEnumerable<Wait> March()
    {
        int side = Side;
        float start = MageX - 10 * side;
        Warn(Column(start), 2);
        yield return 2;
        for (int i = 0; i < 10; i++)
        {
            Fall(Column(start + Gap * side * i), .1f);
            yield return .5;
        }
    }

    /// <summary>Columns from one edge to the other, each with its mark, and gaps between them.</summary>
    IEnumerable<Wait> Sweep()
    {
        int first = Tool.IsSuccessAction(50) ? 6 : 0, side = Side;
        for (float way = first; way <= BattleField.W + Reach; way += 12)
        {
            var column = Column(side * (way - BattleField.W / 2));
            Warn(column, 1.8f);
            yield return 1.8;
            Fall(column, .2f);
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
            Warn(shape, 2);
            yield return 2;
            Fall(shape, .2f);
        }
    }

    /// <summary>Half of the field after the other, from alternating sides.</summary>
    IEnumerable<Wait> Bands()
    {
        const float wide = 5, warned = 1.5f;
        float z = wide * Side;
        for (int i = 0; i < 3; i++, z = -z)
        {
            int way = i % 2 == 0 ? 1 : -1;
            Vector3 start = new(-way * BattleField.W / 2, 0, z), end = new(-start.X, 0, z);
            Single.Effect.SetRectangleZone(new(BattleField.X - wide, 0, z), new(BattleField.Right + wide, 0, z), wide, warned);
            yield return warned;
            Throw(Shot.None, boss.BlowAt(end, wide, SkillRate), start, new MoveTimeLine(start, .4f), pierces: true);
            ShakeCamera(.5f, .5f);
            for (int j = 0; j < 9; j++)
            {
                Seen(start + new Vector3(way * 6 * j, 0, 0));
                yield return .05;
            }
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
        yield return warned - path.Length * each;
        foreach (var at in path)
        {
            Fall([at], .1f, .3f);
            yield return each;
        }
    }

    // ---- one blow
    static void Warn(Vector3[] places, float seconds) { foreach (var at in places) Single.Effect.SetCircleZone(at, Reach, seconds); }

    /// <summary>Whoever stands where two of them meet is struck once.</summary>
    void Fall(Vector3[] places, float shakes, float strength = .5f)
    {
        var blows = new List<BattleBullet>();
        foreach (var at in places)
        {
            Seen(at);
            if (Single.Effect.SetDelayBullet(Shot.None, boss.BlowAt(at, Reach, SkillRate), new NormalType(), at) is { } blow) blows.Add(blow);
        }
        Single.Effect.LinkBullet([.. blows]);
        foreach (var blow in blows) blow.ArriveBullet();
        ShakeCamera(shakes, strength);
    }

    static void Seen(Vector3 at)
    {
        Sound(Sfx.Impact_Sound16, at);
        Show(Fx.Dark_MagicRainHit, at);
    }
}
