using static Blows;

namespace DragonEntity;

/// <summary>An ink-drop dragon: whom it stains strikes softer. It makes its leader braver.</summary>
public sealed class Dark_DragonPet() : Summon(Name.Dark_DragonPet)
{
    Action<Entity, BattleBullet> Stains => Lays(new()
    {
        buffName = Entity.Buff.BuffName.Summon_DarkDragon, buffTime = TotalSkillTime, isBadBuff = true, buffAtkPer = -TotalSubRate,
    });

    // ---- a puddle
    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move")
        {
            SetSkillEnd();
            var at = FindMonsterPos();
            SetTargetDirection(at);
            DoMove(at, .2f);
        }
        else if (moment == "Attack")
        {
            Sound(Sfx.Boom_Sound9, Position);
            Strike(this.BlowAt(Position, 4, SkillDamage) with { firstHitAction = Stains });
            Show(Fx.Dark_InkSpell, Position);
            this.Shake(.2f, 1);
        }
    }

    // ---- it sprays as it flies over them
    protected override void Start_Teen() => DoMove(attackPos - 25 * AttackDirection, .2f);

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Action_Sound10, Position);
        var (at, offset) = (FindMonsterPos(), AttackDirection + 8 * Vector3.UnitY);
        Held<BattleEffect> ink = Single.Effect.SetLookEffect(Fx.Dark_ShadowSpray, Position + offset, Position + 8 * AttackDirection);
        Ride(this.BlowAt(at, 5, SkillDamage) with { hitCount = TotalSkillCount, firstHitAction = Stains }, offset, 1, follows: spray =>
        {
            if (ink.Now is { } drops) drops.Position = spray;
        });
        DoMove(at + 15 * Towards(at), 1);
    }

    // ---- a whirl of ink
    protected override void Start_Adult() => DoMove(attackPos, .5f);

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Boom_Dark9, Position);
        Sound(Sfx.Boom_Dark11, Position);
        Strike(this.BlowAt(Position, 12 * AttackRangeRate, SkillDamage) with
        {
            hitCount = TotalSkillCount, hitDelay = .15f, firstHitAction = Stains, startHitAction = Halts(.1f),
        }, null, Show(Fx.Dark_ArcaneTornado, Position, AttackRangeRate));
        this.Shake(1.5f, 1);
        this.Shake(.2f, 1.5f);
    }

    // ---- beside a leader
    public override void SummonSpawnCheck(List<Summon> dragons)
    {
        if (!BreakSkillEnable) return;
        foreach (var dragon in dragons)
            if (dragon.isMainDragon) dragon.SetBuff(new(Buff.GetBuffName(SummonName), TotalBreakRate), GetBuffIcon());
    }
}
