using Monster;

/// <summary>Whom it aims at, and the words for its blows that others don't need.</summary>
public abstract partial class Summon : IStrikes
{
    protected const float FindRange = 40;

    Target.Identity IStrikes.Side => Target.Identity.Char;
    Entity.ElementType IStrikes.elementType => stat.kind.element;
    Entity IStrikes.Striker => master;
    string IStrikes.RankName => EntityName;
    void IStrikes.Tell(ref BattleBullet.Info info) => GameManager.SummonSkillCheck(ref info, Field!);

    // ---- whom
    /// <summary>The middle of the crowd around its master; ahead of it when there is no fight.</summary>
    protected Vector3 FindMonsterPos() => IsBattle ? GameManager.FindMonsterPos(master, FindRange) : GetLocalAttackPos(10, 0, 0);

    /// <summary>The first of all counts at any distance.</summary>
    protected MonsterEntity? FindNearMonster()
    {
        MonsterEntity? near = null;
        float least = 0;
        foreach (var foe in new GameManager.Foes(Field, friends: false))
            if (Vector3.Distance(Position, foe.Position) is var away && (near == null || away <= FindRange && away < least))
                (near, least) = ((MonsterEntity)foe, away);
        return near;
    }

    /// <summary>Any within reach of a point, all equally likely.</summary>
    protected MonsterEntity? FindRandomMonster(Vector3 point, float range = FindRange, params ReadOnlySpan<MonsterEntity> except) =>
        master.FindRandomMonster(point, range, except);

    protected List<MonsterEntity> FindMonsterList(Vector3 point, float range) => GameManager.FindMonsterList(Field, point, range);

    /// <summary>The way to a point, one unit long; none when it is here.</summary>
    protected Vector3 Towards(Vector3 point) { var way = point - Position; return way.Length() < 1e-5f ? default : Vector3.Normalize(way); }

    // ---- how
    /// <summary>A blow that goes with it, for so long: what it touches is struck.</summary>
    protected BattleBullet? Ride(BattleBullet.Info info, Vector3 offset, float time, Shot shot = Shot.None,
        BattleEffect? linked = null, Action<Vector3>? follows = null)
    {
        BulletType type = new PierceType();
        if (follows != null) type = new UpdateType((ride, _) => follows(ride.Position), type);
        return Blows.Throw(shot, info with { targetInfo = this.GetTarget(Trans) }, Position, new MoveAttach(offset, time), type, linked);
    }

    /// <summary>An extra blow for one who has just been struck; he may be blown away from a point.</summary>
    protected void AddAttack(Entity to, float rate, Vector3? from = null) =>
        Blows.Strike(this.BlowAt(to, rate) with { isAdd = true, BlowsFrom = from });

    /// <summary>The blow is felt: it, and whatever flies with it, stops for a moment at each hit.</summary>
    protected Action<Entity, BattleBullet?> Stops(float time) => (_, shot) => { shot?.SetStiff(time); SetStiff(time); };

    /// <summary>The same once, at its first hit, however many it strikes.</summary>
    protected Action<List<Entity>, BattleBullet> Halts(float time) => (struck, shot) => Stops(time)(struck[0], shot);

    /// <summary>Struck once more is whoever is of an element that it can't stand, and when it has grown beyond its limit leaders, too.</summary>
    protected Action<Entity, BattleBullet?> Hates(Entity.ElementType one, float rate, Vector3? from = null) => (struck, _) =>
    {
        float whole = struck.IsElite && BreakSkillEnable && summonStep == Step.Adult ? 1 + TotalBreakRate * .01f : 1;
        if (struck.elementType == one) whole *= 2;
        if (whole > 1) AddAttack(struck, (whole - 1) * rate, from);
    };

    /// <summary>Whoever is struck for the first time has it, and shows whose it is.</summary>
    protected Action<Entity, BattleBullet> Lays(Entity.Buff buff)
    {
        var icon = GetBuffIcon();
        return (struck, _) => struck.AddBuff(buff, icon);
    }

    /// <summary>So many times, the first at once, the others so long after each other. A hit-stop holds them up.</summary>
    protected void Repeat(int times, float wait, Action<int> act, Action? then = null)
    {
        Run(All());
        IEnumerable<Wait> All()
        {
            for (int i = 0; i < times; i++)
            {
                act(i);
                yield return wait;
            }
            then?.Invoke();
        }
    }

    /// <summary>Draws somebody towards a point, up to so near.</summary>
    protected static Action<Entity, BattleBullet?> Pulls(Vector3 to, float speed, float time, float range) =>
        (struck, _) => struck.SetForceMove(to, speed, time, range);

    // ---- with whom
    readonly List<Double> doubles = [];

    /// <summary>A figure that comes with its cast: a shadow, a herd, a cannon. The same number gives the same one.</summary>
    protected Double GetDouble(string figure, int number = 0)
    {
        while (doubles.Count <= number) doubles.Add(GameManager.Now!.Figures.Add(new Double(figure)));
        return doubles[number];
    }
}
