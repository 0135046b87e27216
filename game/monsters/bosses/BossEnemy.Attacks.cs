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
        isMagic = skill,
        arriveAction = at => { Show(Fx.None_BodySlam, at with { Y = 0 }, .8f); Shake(.12f, .25f); },
    };

    protected void Shake(float seconds, float strength) => GameManager.ShakeCamera(this, seconds, strength);
    protected Vector3 TowardsTarget { get { var way = AtTarget - Position; return way.LengthSquared() < 1e-10f ? Vector3.Zero : Vector3.Normalize(way); } }
    protected Vector3 Muzzle(float ahead, float up) => GetLocalAttackPos(ahead, up, 0);
}
