using Monster;
using static Blows;

namespace DragonEntity;

/// <summary>Nothing bad sticks to its mage while it fights. As a leader it keeps foes longer from their great skills.</summary>
public sealed class Nature_Cactus() : Summon(Name.Nature_Cactus)
{
    protected override (string, string, string) Clips => ("Attack", "Attack1", "Attack2");

    void Protect() => master.SetState(master, new Skill.Immune(BreakSkillEnable ? TotalBreakTime : TotalSkillTime));

    public override void MonsterSpawnCheck(MonsterEntity monster) { if (BreakSkillEnable) monster.SetMaxSkillCoolRate(TotalBreakRate * .01f); }

    // ---- it rolls in
    protected override void Start_Kid() => Protect();

    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move") DoMove(attackPos = FindMonsterPos(), .3f);
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Boom_Sound9, Position);
        Strike(this.BlowAt(attackPos, 5, TotalSkillDamage) with { BlowsFrom = Position }, null, Show(Fx.Nature_AcidSplash, attackPos));
        this.Shake(.2f, .5f);
    }

    // ---- three cuts
    protected override void Start_Teen()
    {
        Protect();
        DoMove(attackPos - 3 * AttackDirection, .3f);
    }

    protected override void Attack_Teen(string moment) { if (moment == "Attack") Cut(7, 3, 1); }

    protected override void Start_Adult()
    {
        Protect();
        DoMove(attackPos - 8 * AttackDirection, .3f);
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        Cut(10 * AttackRangeRate, 5, 2 * AttackRangeRate);
        this.Shake(.6f, .5f);
    }

    void Cut(float range, float up, float size)
    {
        SetSkillEnd();
        Strike(this.BlowAt(attackPos, range, SkillDamage) with { BlowsFrom = Position, checkAction = Lands(Sfx.Sword_Sound5) }, new ZoneType(.6f, TotalSkillCount));
        Repeat(3, .2f, _ => Show(IsFlip ? Fx.Nature_Slash_Flip : Fx.Nature_Slash, GetLocalAttackPos(1, up, 0), size));
    }
}
