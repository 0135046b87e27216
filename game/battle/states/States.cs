namespace Skill;

public sealed class Stun(float time, bool abs) : State(time, abs)
{
    public override Name StateName => Name.Stun;
    public override bool IsBadState => true;

    public override void StartState()
    {
        Sound(Single.Sound.SFX.Skill_Sound15);
        entity!.SetStun();
        Show(BuffEffect.Name.Stun, 0, -1);
    }

    public override void EndState() => Hide(BuffEffect.Name.Stun);
}

public sealed class Freeze(float time, bool abs) : State(time, abs)
{
    public override Name StateName => Name.Freeze;
    public override bool IsBadState => true;

    public override void StartState()
    {
        Sound(Single.Sound.SFX.Cast_Ice);
        entity!.SetStiff(-1);
        Show(BuffEffect.Name.Ice, 0, -1);
    }

    public override void EndState() { entity!.Thaw(); Hide(BuffEffect.Name.Ice); }
}

/// <summary>The damage pipeline asks for it: no damage while it lasts.</summary>
public sealed class Invincible(float time, bool abs) : State(time, abs)
{
    public override Name StateName => Name.Invincible;
    public override bool IsBadState => false;
}

/// <summary>Left is right on the joystick.</summary>
public sealed class Reverse(float time, bool abs) : State(time, abs)
{
    public override Name StateName => Name.Reverse;
    public override bool IsBadState => true;

    public override void StartState()
    {
        Sound(Single.Sound.SFX.Skill_Sound5);
        Show(BuffEffect.Name.Reverse, 0, stateTime);
    }

    public override void EndState() => Hide(BuffEffect.Name.Reverse);
}

/// <summary>Takes so many hits.</summary>
public sealed class Shield(int count, bool abs) : State(-1, abs)
{
    int shieldCount = count;

    public override Name StateName => Name.Shield;
    public override bool IsBadState => false;
    public override int GetCount() => shieldCount;

    public override void StartState()
    {
        Sound(Single.Sound.SFX.Buff_Sound);
        Show(BuffEffect.Name.Light_Shield, -2, stateTime);
    }

    public override void EndState() => Hide(BuffEffect.Name.Light_Shield);

    public override void AddCount(int count)
    {
        if (count <= shieldCount) return;
        shieldCount = count;
        ShowCount();
    }

    public override double HitState(BattleBullet.Info bulletInfo)
    {
        if (shieldCount < 1) return 1;
        if (--shieldCount > 0) { ShowCount(); return 0; }
        Sound(Single.Sound.SFX.Cast_Ice3); // it breaks
        entity!.RemoveState(Name.Shield, true);
        return 0;
    }
}

/// <summary>Throws off what is bad, and keeps it off.</summary>
public sealed class Immune(float time) : State(time, false)
{
    public override Name StateName => Name.Immune;
    public override bool IsBadState => false;

    public override void StartState()
    {
        Sound(Single.Sound.SFX.Buff_Sound);
        Show(BuffEffect.Name.Nature_EnchantedGround, 0, stateTime);
        var buffs = entity!.entityStat.buffList;
        for (int i = buffs.Count - 1; i >= 0; i--)
            if (i < buffs.Count && buffs[i].isBadBuff) entity.RemoveBuff(buffs[i], false);
    }

    public override void EndState() => Hide(BuffEffect.Name.Nature_EnchantedGround);
}

/// <summary>Each stack adds to the damage taken.</summary>
public sealed class Mark() : State(-1, false)
{
    public const float AddDamageRate = 10;
    const int Most = 20;
    int _multiCount = 1;

    public override Name StateName => Name.Mark;
    public override bool IsBadState => true;
    public override int GetCount() => _multiCount;
    public override void AddCount(int count) { _multiCount = Math.Clamp(_multiCount + count, 0, Most); ShowCount(); }
    public override double HitState(BattleBullet.Info bulletInfo) => 1 + _multiCount * AddDamageRate * .01f;
}

/// <summary>Afraid of the dark. Every fear counts by itself.</summary>
public sealed class Fear() : State(-1, false)
{
    public const float AddDamageRate = 30;

    public override Name StateName => Name.Fear;
    public override bool IsBadState => true;
    public override double HitState(BattleBullet.Info bulletInfo) =>
        bulletInfo.elementType == Entity.ElementType.Dark ? 1 + AddDamageRate * .01f : 1;
}
