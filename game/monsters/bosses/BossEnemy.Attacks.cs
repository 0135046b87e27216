using System.Numerics;
using Fx = BattleEffect.Name;
using Sfx = Single.Sound.SFX;
using Shot = BattleBullet.Name;

namespace Monster;

/// <summary>The words from which the bosses' attacks are put together.</summary>
public abstract partial class BossEnemy
{
    protected float Normal => NormalDamageRate;
    protected Vector3 Facing => AttackDirection;
    protected Vector3 AtTarget => TargetEntity!.Position;

    protected static void Uses(params ReadOnlySpan<Shot> shots)
    {
        foreach (var shot in shots) Single.Effect.SetBulletPrefab(shot);
    }

    protected static void Shows(params ReadOnlySpan<Fx> effects)
    {
        foreach (var effect in effects) Single.Effect.SetEffectPrefab(effect);
    }

    protected static void Sound(Sfx sfx, Vector3 at) => Single.Sound.PlaySfx(sfx, at, .2f);
    protected static void Show(Fx effect, Vector3 at, float size = 1) => Single.Effect.SetEffect(effect, at, size);
    protected void Shake(float seconds, float strength) => GameManager.ShakeMonsterCamera(this, seconds, strength);

    /// <summary>Heard and seen where a blow lands.</summary>
    protected static Action<Vector3> Lands(Sfx? sound, Fx? effect = null, float size = 1) => at =>
    {
        if (sound is { } sfx) Sound(sfx, at);
        if (effect is { } name) Show(name, at, size);
    };

    /// <summary>At the target itself.</summary>
    protected BattleBullet.Info Blow(float rate, bool skill = false) =>
        Heavy(GetBulletInfo(GetTarget(TargetEntity!), GetDamage(rate), skill));
    /// <summary>At a place, and all within reach of it.</summary>
    protected BattleBullet.Info Blow(Vector3 at, float range, float rate, bool skill = false)
    {
        var info = Heavy(GetBulletInfo(GetTarget(at), GetDamage(rate), skill));
        info.hitRange = range;
        return info;
    }

    /// <summary>The ground tells it, unless the blow has an arrival of its own.</summary>
    BattleBullet.Info Heavy(BattleBullet.Info info)
    {
        info.arriveAction = at => { Show(Fx.None_BodySlam, at with { Y = 0 }, .8f); Shake(.12f, .25f); };
        return info;
    }

    protected static void Strike(BattleBullet.Info info, BulletType? type = null) =>
        Single.Effect.SetBullet(Shot.None, info, type ?? new NormalType());

    protected static BattleBullet? Throw(Shot shot, BattleBullet.Info info, Vector3 from, Move move, bool pierces = false, BattleEffect? with = null)
    {
        info.moveInfo = move;
        return Single.Effect.ShotBullet(shot, info, pierces ? new PierceType() : new NormalType(), from, with);
    }

    protected Vector3 TowardsTarget { get { var way = AtTarget - Position; return way.LengthSquared() < 1e-10f ? Vector3.Zero : Vector3.Normalize(way); } }
    protected Vector3 Muzzle(float ahead, float up) => GetLocalAttackPos(ahead, up, 0);
}
