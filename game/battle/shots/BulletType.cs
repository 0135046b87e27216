/// <summary>When a shot strikes, and whom. This one: where it arrives.</summary>
public class BulletType
{
    // who stands in range is listed before the first is struck: a blow may change the field
    static readonly Stack<List<Entity>> lists = new();

    public virtual void StartBullet(BattleBullet bullet) => bullet.info.moveInfo?.StartBullet(bullet);
    public virtual void UpdateBullet(BattleBullet bullet) => Fly(bullet);

    /// <summary>One step of the way. True when it has moved on and not arrived.</summary>
    protected static bool Fly(BattleBullet bullet)
    {
        if (!bullet.isActive || bullet.info.moveInfo is not { } move) return false;
        if (move.CheckArrive(bullet)) { bullet.ArriveBullet(); return false; }
        move.MoveBullet(bullet);
        return true;
    }

    public virtual void CheckHitBullet(BattleBullet bullet, Entity? entity) => Strike(bullet, entity, again: false);

    protected static void Strike(BattleBullet bullet, Entity? entity, bool again)
    {
        var info = bullet.info;
        if (entity != null && (again || !bullet.IsHitEntity(entity)))
        {
            bullet.HitBullet(entity);
            bullet.AddHitList(entity);
        }
        if (info.hitRange <= 0) return;

        var struck = lists.Count > 0 ? lists.Pop() : [];
        var from = bullet.BasicPosition;
        foreach (var enemy in info.targetInfo!.Enemies())
            if (enemy != entity && (again || !bullet.IsHitEntity(enemy)) && (info.isSquare
                ? BattleBullet.InSquareRange(from, enemy, info.hitRange) : BattleBullet.InRange(from, enemy, info.hitRange)))
                struck.Add(enemy);
        foreach (var enemy in struck) { bullet.HitBullet(enemy); bullet.AddHitList(enemy); }

        if (!bullet.isStartHit)
        {
            bullet.isStartHit = true;
            if (struck.Count > 0) info.startHitAction?.Invoke(struck, bullet);
        }
        struck.Clear();
        lists.Push(struck);
    }

    public virtual void ArriveBullet(BattleBullet bullet)
    {
        bullet.info.checkAction?.Invoke(bullet.Position);
        CheckHitBullet(bullet, bullet.info.targetInfo!.GetArriveTarget());
        bullet.DestroyBullet();
    }
}

public sealed class NormalType : BulletType;

/// <summary>Strikes all that it passes, each once.</summary>
public sealed class PierceType : BulletType
{
    public override void UpdateBullet(BattleBullet bullet) { if (Fly(bullet)) CheckHitBullet(bullet, null); }
}

/// <summary>Strikes all in range again and again over its life; the first time after half an interval. It holds the clocks of one shot.</summary>
public sealed class ZoneType : BulletType
{
    readonly double bulletHitDelay, bulletDestroyDelay;
    double hitTime, destroyTime;

    public ZoneType(float destroyDelay, int maxCount)
    {
        bulletDestroyDelay = destroyDelay;
        bulletHitDelay = maxCount > 0 ? (double)destroyDelay / maxCount : -1;
        hitTime = maxCount > 0 ? bulletHitDelay / 2 : 0;
    }

    public override void UpdateBullet(BattleBullet bullet)
    {
        Fly(bullet);
        double step = bullet.Passes;
        // what sums of steps lose must not cost the last strike
        if (bulletHitDelay > 0 && (hitTime += step) >= bulletHitDelay - World.Slack)
        {
            hitTime -= bulletHitDelay;
            bullet.info.checkAction?.Invoke(bullet.Position);
            CheckHitBullet(bullet, bullet.info.targetInfo!.GetArriveTarget());
        }
        if (bulletDestroyDelay > destroyTime && (destroyTime += step) >= bulletDestroyDelay - World.Slack)
        {
            destroyTime = bulletDestroyDelay;
            bullet.DestroyBullet();
        }
    }

    public override void CheckHitBullet(BattleBullet bullet, Entity? entity) => Strike(bullet, entity, again: true);
    public override void ArriveBullet(BattleBullet bullet) { }
}

/// <summary>Any other type, with a say for the skill that launched it in each step. It hears how long that lasts: no time in hit-stop.</summary>
public sealed class UpdateType(Action<BattleBullet, float> update, BulletType type) : BulletType
{
    public override void StartBullet(BattleBullet bullet) => type.StartBullet(bullet);

    public override void UpdateBullet(BattleBullet bullet)
    {
        type.UpdateBullet(bullet);
        update(bullet, (float)bullet.Passes);
    }

    public override void ArriveBullet(BattleBullet bullet)
    {
        bullet.info.checkAction?.Invoke(bullet.Position);
        type.ArriveBullet(bullet);
    }
}
