/// <summary>A hit, from the shot that strikes to the fall: done by the one who is struck.</summary>
public abstract partial class Entity
{
    /// <summary>What a guarded blow keeps of its damage.</summary>
    const double Guarded = .05f;

    public virtual void HitBullet(BattleBullet bullet)
    {
        if (!FirstHitBulletDamage(bullet) || !isAlive || bullet.info.hitCount <= 1) return;
        // the shot may serve somebody else before the last blow falls: the blows keep what it was
        HitBulletDamage(bullet.info, bullet);
    }

    public bool FirstHitBulletDamage(BattleBullet bullet) => Struck(bullet.info, bullet, 0);

    void HitBulletDamage(BattleBullet.Info info, Held<BattleBullet> bullet)
    {
        int use = Use, index = 0;
        GameManager.Later(this, info.hitDelay, Next);

        void Next()
        {
            if (Use == use && Struck(info, bullet.Now, ++index) && index + 1 < info.hitCount)
                GameManager.Later(this, info.hitDelay, Next);
        }
    }

    /// <summary>One blow. True when it still stands. Who can't be hit any more is spared the rest of a hail: he has won, or plays his last game.</summary>
    bool Struck(in BattleBullet.Info info, BattleBullet? bullet, int index)
    {
        if (!isAlive || !isHitAble || !GameManager.IsGame) return false;
        var blow = GetDamage(info);
        ShowBlow(blow, info);
        DamagedHp(info, blow.Damage);
        info.Hit(index, this, bullet);
        if (entityStat.currentHp > 0) return true;
        if (!isAlive) return false;
        info.killAction?.Invoke(this);
        if (info.BlowsFrom is { } from) EntityDown(info.entity, from); else EntityDown(info.entity);
        return false;
    }

    /// <summary>What a blow comes to, and as what it is seen and heard; as nothing, where nothing can hurt.</summary>
    public readonly record struct Outcome(double Damage, BattleFont.Name? Kind, bool IsElement = false);

    public Outcome GetDamage(in BattleBullet.Info info)
    {
        Single.Stat a = info.entity!.entityStat, d = entityStat;
        if (!info.isAdd && Tool.IsSuccessAction(d.currentEvasion - a.currentAccuracy)) return new(0, BattleFont.Name.Miss);
        double damage = CheckState(Skill.State.Name.Invincible) ? 0 : info.damageInfo!.GetDamage(d);
        return damage <= 0 ? default : info.isTrueDamage ? new(damage, BattleFont.Name.Normal) : Weigh(damage, info, a, d);
    }

    /// <summary>What attacker and defender make of a blow, in this order.</summary>
    Outcome Weigh(double damage, in BattleBullet.Info info, Single.Stat a, Single.Stat d)
    {
        bool critical = Tool.IsSuccessAction(a.currentCriticalRate);
        if (critical) damage += damage * (a.currentCriticalDamage * Tool.Percent);
        bool isElement = info.isTrueElement || elementType != ElementType.None && info.elementType == Scene.Party.GetRecommendElement(elementType);
        if (isElement) damage *= ElementDamageRate;
        if (IsElite) damage += damage * (a.currentEliteDamage * .01f);
        if (info.isMagic) damage -= damage * d.currentResistance * Tool.Percent;
        // the flat part comes after the states: a shield lets it through
        damage = damage * EntityHit(info) * d.HitState(info) * d.currentAddDamagePer + a.currentAddDamage;

        if (!Tool.IsSuccessAction(d.currentGuardRate)) return new(damage, critical ? BattleFont.Name.Critical : BattleFont.Name.Normal, isElement);
        return Tool.IsSuccessAction(a.currentCrushRate) ? new(damage + damage * a.currentCrushDamage * Tool.Percent, BattleFont.Name.GuardCrush, isElement)
            : new(damage * Guarded, BattleFont.Name.Guard, isElement);
    }

    /// <summary>Whoever is struck cries out and lights up, and its number rises.</summary>
    public void ShowBlow(in Outcome blow, in BattleBullet.Info info)
    {
        if (blow.Kind == BattleFont.Name.Miss) { FontManager.SetFont(BattleFont.Name.Miss, 0, this, false); return; }
        if (blow.Kind is { } kind)
        {
            if (kind == BattleFont.Name.Guard) Single.Sound.PlaySfx(Single.Sound.SFX.Hit_Guard, Position, .2f);
            else if (kind == BattleFont.Name.GuardCrush) Single.Sound.PlaySfx(Single.Sound.SFX.Hit_Monster, Position, .2f);
            else PlayHitSound();
            Flash(info.BlowsFrom ?? info.entity!.Position, blow.Damage, info.elementType);
            if (info.targetInfo!.identity == Target.Identity.Monster) kind = BattleFont.Name.Damaged;
            else if (info.isAdd) kind = BattleFont.Name.AddDamage;
            FontManager.SetFont(kind, blow.Damage, this, blow.IsElement);
        }
        if (info.isNormalEffect) SetHitEffect(info.elementType);
    }

    public virtual void PlayHitSound() => Single.Sound.PlaySfx(Single.Sound.SFX.Hit_Monster, Position, .1f);
    public virtual void SetHitEffect(ElementType element) => Single.Effect.SetHitEffect(element, hitTrans, .5f, .5f);

    public virtual void DamagedHp(BattleBullet.Info info, double damage)
    {
        SetHp(entityStat.currentHp - damage);
        GameManager.DamageMonster(this, info.entityName, damage);
    }

    public void HealHp(float per)
    {
        if (!isAlive) return;
        Single.Sound.PlaySfx(Single.Sound.SFX.Buff_Sound2, Position, .2f);
        per = MathF.Min(per, 100 - HpPercent);
        double amount = entityStat.DefMaxHp * per * Tool.Percent;
        SetHp(entityStat.currentHp + amount);
        Single.Effect.SetEntityBuff(BuffEffect.Name.Heal, this, HitLocalPosition, -1);
        FontManager.SetFont(BattleFont.Name.Heal, amount, this, false);
    }

    public virtual void SetHp(double hp) => entityStat.currentHp = Math.Clamp(hp, 0, entityStat.DefMaxHp);
    public virtual void SetMaxHp() => entityStat.currentHp = entityStat.DefMaxHp;
    public void SetHpPer(float per) => SetHp(entityStat.DefMaxHp * per * Tool.Percent);

    // ---- a fall without a blow
    public void EntityKill(Entity? attackEntity) { if (isAlive) EntityDown(attackEntity); }

    public void EntityKill(Entity? attackEntity, Vector3 attackPos)
    {
        if (isAlive) EntityDown(attackEntity, attackPos);
    }

    public virtual void EntitySweep(Entity? attackEntity, Vector3 attackPos)
    {
        if (isAlive) EntityDown(attackEntity, attackPos);
    }
}
