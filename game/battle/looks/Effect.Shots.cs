namespace Single;

/// <summary>Shots on their way.</summary>
public static partial class Effect
{
    /// <summary>Strikes at once where the target is.</summary>
    public static BattleBullet? SetBullet(BattleBullet.Name name, BattleBullet.Info info, BulletType type, params ReadOnlySpan<BattleEffect?> linked)
    {
        if (Take(name, info, type, info.targetInfo!.TargetPos) is not { } shot) return null;
        shot.ActiveBullet();
        Link(shot, linked);
        shot.ArriveBullet();
        return shot;
    }

    /// <summary>Flies from a point.</summary>
    public static BattleBullet? ShotBullet(BattleBullet.Name name, BattleBullet.Info info, BulletType type, Vector3 start, params ReadOnlySpan<BattleEffect?> linked)
    {
        if (Take(name, info, type, start) is not { } shot) return null;
        shot.StartBullet();
        Link(shot, linked);
        return shot;
    }

    /// <summary>Waits at a point until its owner lets it go.</summary>
    public static BattleBullet? SetDelayBullet(BattleBullet.Name name, BattleBullet.Info info, BulletType type, Vector3 start, params ReadOnlySpan<BattleEffect?> linked)
    {
        if (Take(name, info, type, start) is not { } shot) return null;
        Link(shot, linked);
        return shot;
    }

    static BattleBullet? Take(BattleBullet.Name name, BattleBullet.Info info, BulletType type, Vector3 at)
    {
        if (instance?.Shots.Take() is not { } shot) return null;
        shot.Position = at;
        shot.trans.Settle();
        shot.Wear(name);
        shot.InitBullet(info, type);
        return shot;
    }

    static void Link(BattleBullet shot, ReadOnlySpan<BattleEffect?> effects)
    {
        foreach (var effect in effects)
            if (effect != null) shot.SetLinkEffect(effect);
    }

    public static void LinkBullet(params BattleBullet[] bullets) => BattleBullet.Link(bullets);

    public static void ClearBullet(GameManager.FieldInfo field)
    {
        if (instance is { } manager)
            foreach (var shot in manager.Shots)
                if (shot.isEnable) shot.DestroyFieldBullet(field);
    }
}
