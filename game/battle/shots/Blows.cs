using Engine.Effects;
using Info = BattleBullet.Info;

/// <summary>
/// The words from which every attack is put together, whoever deals it. What is special about a blow is said with `with`:
/// <code>Strike(this.BlowAt(place, range: 3, rate) with { hitCount = 3, arriveAction = Lands(Sfx.Boom_Fire, Fx.Fire_Hit) });</code>
/// </summary>
public static class Blows
{
    public static Target GetTarget(this IStrikes by, Entity to) => new TargetEntity(by.Side, by.Field, to);
    public static Target GetTarget(this IStrikes by, Vector3 to) => new TargetGround(by.Side, by.Field, to);
    public static Target GetTarget(this IStrikes by, Transform to) => new TargetTransform(by.Side, by.Field, to);

    /// <summary>Without a damage it hurts nobody, but is heard and felt all the same.</summary>
    public static Info GetBulletInfo(this IStrikes by, Target to, Damage? damage)
    {
        var info = Info.GetSimpleInfo(by.elementType, to, by.Striker, damage ?? by.Striker.GetDamage(0), by.RankName);
        by.Tell(ref info);
        return info;
    }

    /// <summary>At one himself.</summary>
    public static Info BlowAt(this IStrikes by, Entity at, float rate) => by.GetBulletInfo(by.GetTarget(at), by.Striker.GetDamage(rate));

    /// <summary>At a place, and all within reach of it.</summary>
    public static Info BlowAt(this IStrikes by, Vector3 at, float range, float rate) =>
        by.GetBulletInfo(by.GetTarget(at), by.Striker.GetDamage(rate)) with { hitRange = range };

    /// <summary>Lands at once.</summary>
    public static BattleBullet? Strike(Info info, BulletType? type = null, params ReadOnlySpan<BattleEffect?> linked) =>
        Single.Effect.SetBullet(Shot.None, info, type ?? new NormalType(), linked);

    /// <summary>Lands where its way ends; one that pierces strikes all that it passes, too.</summary>
    public static BattleBullet? Throw(Shot shot, Info info, Vector3 from, Move move, bool pierces = false, params ReadOnlySpan<BattleEffect?> linked) =>
        Throw(shot, info, from, move, pierces ? new PierceType() : new NormalType(), linked);
    public static BattleBullet? Throw(Shot shot, Info info, Vector3 from, Move move, BulletType type, params ReadOnlySpan<BattleEffect?> linked) =>
        Single.Effect.ShotBullet(shot, info with { moveInfo = move }, type, from, linked);

    /// <summary>Waits where it is and swells, until it is let go.</summary>
    public static BulletType Growing(float most, float speed) => new UpdateType((shot, seconds) =>
    {
        if (!shot.isActive && shot.GetScale() <= most) shot.SetScale(shot.GetScale() + speed * seconds);
    }, new NormalType());

    /// <summary>Strikes all that it passes, and grows wider by so much a second.</summary>
    public static BulletType Widening(float speed) => new UpdateType((shot, seconds) => shot.info.hitRange += speed * seconds, new PierceType());

    public static void Sound(Sfx sfx, Vector3 at) => Single.Sound.PlaySfx(sfx, at, .2f);
    public static BattleEffect? Show(Fx effect, Vector3 at, float size = 1) => Single.Effect.SetEffect(effect, at, size);
    /// <summary>Seconds from its beginning until what falls there lands: then it wounds.</summary>
    public static float LandsAfter(Fx effect) => Library.Effects.GetValueOrDefault(Names.Of(effect))?.Blow ?? 0;
    public static void Shake(this IStrikes by, float seconds, float strength) => GameManager.ShakeCamera(by, seconds, strength);

    /// <summary>Heard and seen where a blow lands.</summary>
    public static Action<Vector3> Lands(Sfx? sound, Fx? effect = null, float size = 1) => at =>
    {
        if (sound is { } sfx) Sound(sfx, at);
        if (effect is { } name) Show(name, at, size);
    };
}
