using static Blows;

namespace DragonEntity;

/// <summary>A goat that bows before it charges. Among dragons of darkness alone, each misfortune of a foe hurts him once more.</summary>
public sealed class Dark_Goat() : Summon(Name.Dark_Goat)
{
    bool allDark;

    protected override (string, string, string) Clips => ("Attack", "Attack1", "Attack2");

    public override void SummonSpawnCheck(List<Summon> dragons) =>
        allDark = dragons.TrueForAll(dragon => Single.Logic.GetSummonElement(dragon.SummonName) == Entity.ElementType.Dark);

    Action<Entity, BattleBullet?> Grieves(float rate, Vector3? from = null, float? share = null) => (struck, _) =>
    {
        if (allDark && struck.BadStateCount() is > 0 and var count) AddAttack(struck, rate * (share ?? TotalSubRate) * .01f * count, from);
    };

    /// <summary>Grown up and beyond its limit it grieves them more.</summary>
    float GreatShare => BreakSkillEnable ? TotalBreakRate : TotalSubRate;

    // ---- a wave that widens
    protected override void Start_Kid() => DoMove(attackPos - 10 * AttackDirection, .3f);

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Vector3 way = Towards(attackPos), from = Position + Vector3.UnitY;
        Sound(Sfx.Impact_Sound2, from);
        Throw(Shot.None, this.BlowAt(from + 5 * way, 8, TotalSkillDamage) with { hitAction = Grieves(TotalSkillDamage) },
            from, new MoveLine(8.333333f), Widening(5), Single.Effect.SetLookEffect(Fx.Dark_SwordWave, from, from + way));
    }

    // ---- a charge with horns of blades
    protected override void Start_Teen() => DoMove(attackPos - 5 * AttackDirection, .3f);

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Held<BattleEffect> blades = Show(Fx.Dark_SwordField, Position);
        Strike(this.BlowAt(attackPos, 8, SkillDamage) with
        {
            BlowsFrom = Position, checkAction = Lands(Sfx.Sword_Sound), hitAction = (struck, zone) => Grieves(SkillDamage, Position)(struck, zone),
        }, new UpdateType((_, _) => { if (blades.Now is { } field) field.Position = Position; }, new ZoneType(.7f, TotalSkillCount)), blades.Now);
        DoMove(attackPos, .7f);
    }

    // ---- blood, then spikes
    protected override void Start_Adult()
    {
        Sound(Sfx.Cast_Dark10, attackPos);
        Strike(this.BlowAt(attackPos, 12, .5f * SkillDamage) with { hitAction = Grieves(.5f * SkillDamage, null, GreatShare) },
            new ZoneType(1, TotalSkillCount));
        Show(Fx.Dark_BloodCircle, attackPos);
        DoMove(attackPos, .2f);
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Impact_Sound3, attackPos);
        Strike(this.BlowAt(attackPos, 15 * AttackRangeRate, .5f * TotalSkillDamage) with
        {
            BlowsFrom = attackPos, hitAction = Grieves(.5f * TotalSkillDamage, attackPos, GreatShare),
        });
        this.Shake(.3f, 1);
        Show(Fx.Dark_Spikes, attackPos, AttackRangeRate);
    }

    /// <summary>Whatever is bad lasts longer, wherever it comes from.</summary>
    public override void MonsterBuffCheck(Entity.Buff buff)
    {
        if (BreakSkillEnable && buff.isBadBuff) buff.buffTime *= 1 + TotalBreakSubRate * .01f;
    }
}
