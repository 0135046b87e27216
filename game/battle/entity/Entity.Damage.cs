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
        DamagedHp(info, GetDamage(info));
        info.Hit(index, this, bullet);
        if (entityStat.currentHp > 0) return true;
        if (!isAlive) return false;
        info.killAction?.Invoke(this);
        if (info.BlowsFrom is { } from) EntityDown(info.entity, from); else EntityDown(info.entity);
        return false;
    }

    public double GetDamage(in BattleBullet.Info info)
    {
        Single.Stat a = info.entity!.entityStat, d = entityStat;
        if (!info.isAdd && Tool.IsSuccessAction(d.currentEvasion - a.currentAccuracy))
        {
            FontManager.SetFont(BattleFont.Name.Miss, 0, this, false);
            return 0;
        }

        double damage = CheckState(Skill.State.Name.Invincible) ? 0 : Math.Max(0, info.damageInfo!.GetDamage(d));
        if (damage > 0)
        {
            var kind = BattleFont.Name.Normal;
            bool isElement = false;
            if (info.isTrueDamage) PlayHitSound(); else damage = Weigh(damage, info, a, d, ref kind, ref isElement);
            Flash(info.BlowsFrom ?? info.entity!.Position, damage, info.elementType);
            if (info.targetInfo!.identity == Target.Identity.Monster) kind = BattleFont.Name.Damaged;
            else if (info.isAdd) kind = BattleFont.Name.AddDamage;
            FontManager.SetFont(kind, damage, this, isElement);
        }
        if (info.isNormalEffect) SetHitEffect(info.elementType);
        return damage;
    }

    /// <summary>What attacker and defender make of a blow, in this order.</summary>
    double Weigh(double damage, in BattleBullet.Info info, Single.Stat a, Single.Stat d, ref BattleFont.Name kind, ref bool isElement)
    {
        if (Tool.IsSuccessAction(a.currentCriticalRate))
        {
            kind = BattleFont.Name.Critical;
            damage += damage * (a.currentCriticalDamage * Tool.Percent);
        }
        if (isElement = info.isTrueElement || elementType != ElementType.None && info.elementType == Scene.Party.GetRecommendElement(elementType))
            damage *= ElementDamageRate;
        if (IsElite) damage += damage * (a.currentEliteDamage * .01f);
        if (info.isMagic) damage -= damage * d.currentResistance * Tool.Percent;
        // the flat part comes after the states: a shield lets it through
        damage = damage * EntityHit(info) * d.HitState(info) * d.currentAddDamagePer + a.currentAddDamage;

        if (!Tool.IsSuccessAction(d.currentGuardRate)) { PlayHitSound(); return damage; }
        bool crushed = Tool.IsSuccessAction(a.currentCrushRate);
        Single.Sound.PlaySfx(crushed ? Single.Sound.SFX.Hit_Monster : Single.Sound.SFX.Hit_Guard, Position, .2f);
        kind = crushed ? BattleFont.Name.GuardCrush : BattleFont.Name.Guard;
        return crushed ? damage + damage * a.currentCrushDamage * Tool.Percent : damage * Guarded;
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
