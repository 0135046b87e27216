using Engine.Effects;

/// <summary>What sits on one while a buff or state lasts.</summary>
public sealed partial class BuffEffect : Look
{
    public new enum Name { Light_Shield, Heal, Reverse, BossAuraRing, Talk, Dark_AuraRing, Nature_EnchantedGround, Stun, Ice }

    /// <summary>Whose it is; by that it is found again.</summary>
    public Transform? parentTrans { get; private set; }
    public Name Kind { get; private set; }
    double effectTime;

    public void InitEntityBuff(Name name, Entity owner, Transform on, Vector3 offset, float size, float time)
    {
        var recipe = Library.Marks.GetValueOrDefault(Names.Of(name));
        (Kind, parentTrans) = (name, owner.Trans);
        Play(recipe, default, size);
        Nearer = owner.Nearer; // else it would be hidden by whoever is seen before a crowd
        Trans.Hang(on);
        Trans.Local = offset;
        Trans.Settle();
        ResetEntityBuff(time);
    }

    /// <summary>0 or less: its own length, or until it is removed.</summary>
    public void ResetEntityBuff(float time) =>
        effectTime = time > 0 ? time : sparks.Recipe is { } recipe && float.IsFinite(recipe.Length) ? recipe.Length : double.PositiveInfinity;

    /// <summary>On for so long. What plays once has to begin anew: that one is let go.</summary>
    public bool Goes(float time)
    {
        if (sparks.Recipe is { } recipe && float.IsFinite(recipe.Length)) { parentTrans = null; return false; }
        ResetEntityBuff(time);
        return true;
    }

    public void RemoveBuffEffect()
    {
        parentTrans = null;
        sparks.Stop();
        effectTime = Math.Min(effectTime, sparks.Recipe?.Linger ?? 0);
    }

    protected override bool Ended(double seconds)
    {
        if ((effectTime -= seconds) > 0) return false;
        if (parentTrans == null) return true;
        RemoveBuffEffect();
        effectTime = sparks.Recipe?.Linger ?? 0; // the living finish
        return effectTime <= 0;
    }
}
