using System.Numerics;

namespace Single;

/// <summary>The door to all pooled visuals of the running fight: shots, effects, markers. Without a fight it does nothing.</summary>
public static partial class Effect
{
    public static void SetBulletPrefab(BattleBullet.Name name) { }
    public static void SetEffectPrefab(BattleEffect.Name name) { }
    public static void SetBuffPrefab(BuffEffect.Name name) { }
    public static void SetHitEffect(Entity.ElementType element, Transform target, float x, float y) { }
    public static void SetEffect(BattleEffect.Name name, Vector3 pos, float size = 1) { }
    public static void SetFlipEffect(BattleEffect.Name name, Vector3 pos, bool flip) { }
    public static void SetLookEffect(BattleEffect.Name name, Vector3 pos, Vector3 look, Vector3 up, float size = 1) { }
    public static BattleZone? SetCircleZone(Vector3 pos, float size, float time) => null;
    public static BattleZone? SetCircleTransZone(Transform trans, float size, float time) => null;
    public static BattleZone? SetRectangleZone(Vector3 start, Vector3 end, float width, float time) => null;
    public static void ReturnTransZone(BattleZone? zone) { }
    public static void SetEntityBuff(BuffEffect.Name name, Entity entity, Vector3 offset, float time) { }
    public static void RemoveBuff(BuffEffect.Name name, Transform trans) { }
    public static void ClearBuff(Transform trans) { }
    public static void SetGameSpeed(float speed) { }
    public static void ClearBullet(GameManager.FieldInfo field) { }

    /// <summary>Strikes at once where the target is.</summary>
    public static BattleBullet? SetBullet(BattleBullet.Name name, BattleBullet.Info info, BulletType type) => Launch(info, type, info.targetInfo!.TargetPos, true);

    /// <summary>Waits at a point until its owner lets it go.</summary>
    public static BattleBullet? SetDelayBullet(BattleBullet.Name name, BattleBullet.Info info, BulletType type, Vector3 start)
    {
        if (GameManager.Now is not { } fight) return null;
        var shot = GetFree(fight);
        shot.Position = start;
        shot.trans.Settle();
        shot.InitBullet(info, type);
        shot.SetTimeScale(GameManager.GameSpeed);
        return shot;
    }

    /// <summary>Flies from a point.</summary>
    public static BattleBullet? ShotBullet(BattleBullet.Name name, BattleBullet.Info info, BulletType type, Vector3 start) => Launch(info, type, start, false);

    static BattleBullet? Launch(BattleBullet.Info info, BulletType type, Vector3 from, bool arrives)
    {
        if (GameManager.Now is not { } fight) return null;
        var shot = GetFree(fight);
        shot.Position = from;
        shot.trans.Settle();
        shot.InitBullet(info, type);
        if (arrives) shot.ActiveBullet(); else shot.StartBullet();
        shot.SetTimeScale(GameManager.GameSpeed);
        if (arrives) shot.ArriveBullet();
        return shot;
    }

    static BattleBullet GetFree(GameManager fight)
    {
        foreach (var child in fight.Shots.Children) if (child is BattleBullet { Active: false } free) { free.Use++; free.Active = true; return free; }
        return fight.Shots.Add(new BattleBullet { Use = 1 });
    }
}
