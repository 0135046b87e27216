using static Blows;

namespace Monster;

/// <summary>What bosses' blows have in common: they are heavy.</summary>
public abstract partial class BossEnemy
{
    protected float Normal => NormalDamageRate;
    protected Vector3 Facing => AttackDirection;
    protected Vector3 AtTarget => TargetEntity!.Position;

    /// <summary>At the target itself.</summary>
    protected BattleBullet.Info Blow(float rate, bool skill = false) => Heavy(this.BlowAt(TargetEntity!, rate), skill);
    /// <summary>At a place, and all within reach of it.</summary>
    protected BattleBullet.Info Blow(Vector3 at, float range, float rate, bool skill = false) => Heavy(this.BlowAt(at, range, rate), skill);

    /// <summary>The ground tells it, unless the blow has an arrival of its own.</summary>
    BattleBullet.Info Heavy(BattleBullet.Info info, bool skill) => info with
    {
        isMagic = skill, isMarked = true,
        arriveAction = at => { Show(Fx.None_BodySlam, at with { Y = 0 }, .8f); Shake(.12f, .25f); },
    };

    /// <summary>Marks the ground below the target and goes with him, until after so long the mark `stays` where he is then: there the blow will fall.</summary>
    protected void Chase(float reach, float seconds, float follows, Action<Vector3> stays)
    {
        var at = AtTarget;
        var mark = Single.Effect.SetCircleTransZone(TargetEntity!.Trans, reach, seconds, this);
        Amid(follows, () =>
        {
            Single.Effect.ReturnTransZone(mark);
            stays(TargetEntity?.Position ?? at);
        });
    }

    protected void Shake(float seconds, float strength, bool whole = false) => GameManager.ShakeCamera(this, seconds, strength, whole);
    protected Vector3 TowardsTarget { get { var way = AtTarget - Position; return way.LengthSquared() < 1e-10f ? Vector3.Zero : Vector3.Normalize(way); } }
    protected Vector3 Muzzle(float ahead, float up) => GetLocalAttackPos(ahead, up, 0);
}
