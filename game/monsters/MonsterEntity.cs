namespace Monster;

/// <summary>Whom the mage fights: what every foe has, from the crowd to the bosses.</summary>
public abstract partial class MonsterEntity(string figure, string idle = "Idle") : Fighter(figure, idle)
{
    const double OpeningWait = 1.2;

    Action? DownAction;
    /// <summary>Until then it minds only direct hits.</summary>
    double battleWaitTime;

    /// <summary>Where it is seen in the crowd, if it is part of one.</summary>
    internal Vector2 seen;
    /// <summary>How far it keeps others away from there at most.</summary>
    internal Vector2 room;

    public DefStat defStat { get; private set; } = null!;
    public override Target.Identity Side => Target.Identity.Monster;
    public virtual bool IsBoss => false;

    /// <summary>Once, when the pool makes it.</summary>
    public void InitMonster(DefStat stat)
    {
        (defStat, elementType) = (stat, stat.elementType);
        entityStat = new(this, null)
        {
            DefAts = stat.defAts, DefCriticalRate = stat.defCriticalRate, DefCriticalDamage = stat.defCriticalDamage, DefAccuracy = stat.defAccuracy,
            DefEvasion = stat.defEvasion, DefGuardRate = stat.defGuardRate, DefResistance = stat.defResistance, DefSummonAccel = stat.defSkillAccel,
            DefAttackRange = stat.defAttackRange, DefMoveSpeed = stat.defMoveSpeed,
        };
    }

    /// <summary>At every spawn.</summary>
    public virtual void SetMonster(GameManager.FieldInfo field, GameManager.MonsterStat stat, bool isStage, bool isBattle)
    {
        TakeField(field, isBattle);
        (DownAction, isHitAble) = (null, true);
        entityStat.DefMaxHp = stat.defMaxHp * defStat.defMaxHpRate;
        if (isBattle)
        {
            battleWaitTime = isStage ? OpeningWait : 0;
            // who comes back to an old stage has it easier
            if (isStage && Single.Data.StageIndex <= Single.Data.BestStageIndex) entityStat.DefMaxHp /= 2;
        }
        entityStat.currentHp = entityStat.DefMaxHp;
        entityStat.DefAtk = stat.defAtk * defStat.defAtkRate;
        StandReady();
    }

    public override void Act(double seconds)
    {
        if (battleWaitTime > 0 && IsBattle) Tool.RunsOut(ref battleWaitTime, seconds);
        base.Act(seconds);
    }

    // ---- hit and fall
    public override void HitBullet(BattleBullet bullet)
    {
        if (battleWaitTime > 0 && !bullet.info.isDirect) return;
        GameManager.HitMonster(this, bullet.info.isDirect);
        base.HitBullet(bullet);
    }

    public override float EntityHit(BattleBullet.Info bulletInfo)
    {
        SkillManager.CheckMonsterHitTrigger(bulletInfo.entity, this);
        return GameManager.SummonMonsterHitCheck(this, Field!);
    }

    public override Buff? AddBuff(Buff buff, params EntityHUD.IconInfo[] icon)
    {
        if (Field is { summonEntityList.Count: > 0 })
        {
            buff = buff.Copy(); // one buff may go to a whole crowd: what dragons add to it must not add up
            GameManager.SummonMonsterBuffCheck(buff, Field);
        }
        return base.AddBuff(buff, icon);
    }

    /// <summary>Runs once when it falls.</summary>
    public void AddDownAction(Action action) => DownAction += action;

    /// <summary>So long everybody looks at its fall before the fight goes on.</summary>
    public virtual double Falls => 0;

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        isAlive = false;
        var last = DownAction;
        DownAction = null;
        last?.Invoke();
        ResetBuff();
        EndStiff();
        shadow = false;
        Single.Effect.ClearBuff(Trans);
        GameManager.MonsterDown(this);
        SkillManager.CheckKillTrigger(attackEntity, this);
    }

    /// <summary>Taken away without a fall: nothing drops.</summary>
    public virtual void EntityDestroy()
    {
        isAlive = false;
        Single.Effect.ClearBuff(Trans);
        GameManager.MonsterDestroy(this);
        shadow = false;
        Active = false;
    }
}
