using System.Numerics;

namespace Single;

/// <summary>The door to all pooled visuals of the running fight. Without a fight it does nothing.</summary>
public static partial class Effect
{
    public static void SetHitEffect(Entity.ElementType element, Transform target, float x, float y) { }
    public static void SetBuffPrefab(BuffEffect.Name name) { }
    public static void SetEntityBuff(BuffEffect.Name name, Entity entity, Vector3 offset, float time) { }
    public static void RemoveBuff(BuffEffect.Name name, Transform trans) { }
}
