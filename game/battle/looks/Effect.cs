using Engine.Effects;

namespace Single;

/// <summary>The door to all pooled visuals of the running fight: shots, effects, markers. Without a fight it does nothing.</summary>
public static partial class Effect
{
    /// <summary>Effects sit a little before what they belong to.</summary>
    static readonly Vector3 Before = new(0, .4f, -.8f);

    static Manager.EffectManager? instance => GameManager.Now?.EffectManager;

    public static BattleEffect? SetEffect(BattleEffect.Name name, Vector3 pos, float size = 1)
    {
        if (instance?.GetEffect(name, pos) is not { } effect) return null;
        effect.InitEffect(name, pos, size);
        if (effect.IsSmall) instance.Fit();
        return effect;
    }

    /// <summary>One that tells the player what to do: it comes on the weakest machine too, and stays whole in a crowd.</summary>
    public static BattleEffect? SetSign(BattleEffect.Name name, Vector3 pos, float size = 1)
    {
        var sign = instance?.Effects.Take();
        sign?.InitEffect(name, pos, size);
        sign?.StayWhole();
        return sign;
    }

    /// <summary>The circle of runes under who casts.</summary>
    public static void SetCastEffect(Entity.ElementType element, Vector3 pos) => SetMark(Names.Of(element) + "_Cast", pos);

    /// <summary>Light is drawn into a heart, wherever that goes: something great is about to come from there. It may be late by some seconds already.</summary>
    public static void SetGatherEffect(Entity.ElementType element, Transform heart, double late)
    {
        if (SetMark(Names.Of(element) + "_Gather", default) is not { } mark) return;
        mark.Join(heart, late);
        mark.Nearer = Nearness.Blow;
    }

    /// <summary>Dust behind quick feet.</summary>
    public static void SetStep(Vector3 pos) { if (!SaveMode.IsSaveMode) SetMark("Step", pos); }

    /// <summary>The mage has grown, and may be running on.</summary>
    public static void SetLevelEffect(Transform mage) { if (!SaveMode.IsSaveMode) SetMark("LevelUp", default)?.Join(mage, 0); }

    /// <summary>Somebody goes up in light.</summary>
    public static void SetSparks(Vector3 pos)
    {
        if (!SaveMode.IsSaveMode && Scene.Configure.GraphicsIndex > 0) SetMark("Sparks", pos);
    }

    static BattleEffect? SetMark(string name, Vector3 pos)
    {
        var mark = instance?.Effects.Take();
        mark?.InitEffect(Library.Marks.GetValueOrDefault(name), pos);
        return mark;
    }

    /// <summary>Somebody comes out of thin air.</summary>
    public static void SetSummonEffect(Entity.ElementType element, Vector3 pos, float size = 1) => SetEffect(element switch
    {
        Entity.ElementType.Fire => BattleEffect.Name.Fire_Summon,
        Entity.ElementType.Water => BattleEffect.Name.Water_Summon,
        Entity.ElementType.Nature => BattleEffect.Name.Nature_Summon,
        Entity.ElementType.Dark => BattleEffect.Name.Dark_Summon,
        _ => BattleEffect.Name.Light_Summon,
    }, pos, size);

    public static BattleEffect? SetFlipEffect(BattleEffect.Name name, Vector3 pos, bool flip)
    {
        if (instance?.GetEffect(name, pos) is not { } effect) return null;
        effect.InitFlipEffect(name, pos, flip);
        return effect;
    }

    public static BattleEffect? SetLookEffect(BattleEffect.Name name, Vector3 pos, Vector3 look, float size = 1)
    {
        if (instance?.GetEffect(name, pos) is not { } effect) return null;
        effect.InitLookEffect(name, pos, look, size);
        return effect;
    }

    public static void SetHitEffect(Entity.ElementType element, Transform target, float x, float y)
    {
        if (instance is not { } manager || !manager.CheckHitEffect(target)) return;
        var spread = new Vector3(manager.Scatter(x), manager.Scatter(y), 0);
        SetEffect(element switch
        {
            Entity.ElementType.Fire => BattleEffect.Name.Fire_Hit,
            Entity.ElementType.Water => BattleEffect.Name.Water_Hit,
            Entity.ElementType.Nature => BattleEffect.Name.Nature_Hit,
            Entity.ElementType.Dark => BattleEffect.Name.Dark_Hit,
            _ => BattleEffect.Name.Light_Hit,
        }, target.Position + Before + spread);
    }

    public static BattleBeam? SetBeam(Vector3 start, Vector3 end, float scale, float time)
    {
        var beam = instance?.Beams.Take();
        beam?.InitBeam(start, end, scale, time);
        return beam;
    }

    // ---- marks on the ground: as wide as what strikes there. `by` strikes by his own clock, which ice stops and his fall ends
    static BattleZone? Zone(BattleZone.Name name, Vector3 pos, float time, float size, float turn = 0, float slim = 1, Entity? by = null)
    {
        var zone = instance?.Zones.Take();
        zone?.InitZone(name, pos, time, size, turn, slim, by);
        return zone;
    }

    public static BattleZone? SetCircleZone(Vector3 pos, float size, float time, Entity? by = null) => Zone(BattleZone.Name.Circle, pos, time, size, by: by);
    public static BattleZone? SetSafeCircleZone(Vector3 pos, float size, float time) =>
        Zone(BattleZone.Name.SafeCircle, pos, time, size);

    /// <summary>It goes with somebody until it is given back.</summary>
    public static BattleZone? SetCircleTransZone(Transform trans, float size, float time, Entity? by = null)
    {
        var zone = SetCircleZone(trans.Position, size, time, by);
        zone?.Trans.Hang(trans);
        if (zone != null) zone.Trans.Local = default;
        return zone;
    }

    public static void ReturnTransZone(BattleZone? zone) => zone?.Trans.Hang(null, stays: true);

    /// <summary>A strip for what strikes all within `reach` of its way. The marker is three units long by itself.</summary>
    public static BattleZone? SetRectangleZone(Vector3 start, Vector3 end, float reach, float time, Entity? by = null)
    {
        float length = MathF.Max(Vector3.Distance(start, end), .1f);
        return Zone(BattleZone.Name.Square, start, time, length / 3, MathF.Atan2(end.Z - start.Z, end.X - start.X), 2 * reach / length, by);
    }

    /// <summary>He has let go of what strikes there.</summary>
    public static void LetGo(Body thrower) { if (instance is { } all) foreach (var zone in all.Zones) zone.LetGo(thrower); }
    /// <summary>He has broken off what was to strike there; null: the place has.</summary>
    public static void CallOff(Body? thrower) { if (instance is { } all) foreach (var zone in all.Zones) zone.CallOff(thrower); }

    // ---- on bodies
    /// <summary>Bosses are about this much larger than the rest.</summary>
    const float Widest = 1.8f;

    public static void SetEntityBuff(BuffEffect.Name name, Entity entity, Vector3 offset, float time)
    {
        if (instance is not { } manager) return;
        if (manager.FindBuff(name, entity.Trans) is { } old && old.Goes(time)) return;
        bool floor = name is not (BuffEffect.Name.Reverse or BuffEffect.Name.Talk or BuffEffect.Name.Stun);
        float size = Math.Min(2 * entity.HitRange, Widest);
        manager.Buffs.Take().InitEntityBuff(name, entity, floor ? entity.rigController.trans : entity.headTrans, name == BuffEffect.Name.Talk ? offset : default, size, time);
    }

    public static void RemoveBuff(BuffEffect.Name name, Transform trans) => instance?.FindBuff(name, trans)?.RemoveBuffEffect();

    public static void ClearBuff(Transform trans)
    {
        if (instance is { } manager)
            foreach (var buff in manager.Buffs)
                if (buff.parentTrans == trans) buff.RemoveBuffEffect();
    }
}
