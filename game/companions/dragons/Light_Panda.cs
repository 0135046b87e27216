using static Blows;

namespace DragonEntity;

/// <summary>A panda who boxes with dumplings, and is often ready for the next round before his time.</summary>
public sealed class Light_Panda() : Summon(Name.Light_Panda)
{
    int attackCount;
    Held<BattleEffect> ring;

    // ---- his own way to rest
    protected override void SetSkillEnd()
    {
        if (!isSkillActive) return;
        bool early = Tool.IsSuccessAction(TotalSubRate);
        EndSkill(early ? 1 - TotalSubRate2 * .01f : 1);
        if (early) Controller.GameController.SetSummonTimeBack(this);
    }

    protected override void ResetOnActive() =>
        ComeBack(summonStep == Step.Adult && Tool.IsSuccessAction(TotalSubRate) ? .1f : .8f);

    // ---- from one to the next, harder each time
    protected override void Start_Kid() => attackCount = 0;

    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move" && FindRandomMonster(master.Position) is { } first) Hop(attackPos = first.Position, 0);
        if (moment != "Attack" || attackCount > 2) return;
        if (attackCount == 1) SetSkillEnd();
        if (attackCount == 2) Last();
        else
        {
            Sound(Sfx.Impact_Sound4, Position);
            Strike(this.BlowAt(Position, 5, (attackCount == 0 ? .2f : .3f) * TotalSkillDamage), null, Show(Fx.Light_MagicNova, Position));
            this.Shake(.1f, 1);
            if (FindRandomMonster(Position) is { } next) Hop(next.Position, 3 * attackCount);
        }
        attackCount++;
    }

    void Hop(Vector3 at, float before)
    {
        SetTargetDirection(at);
        DoMove(at - before * AttackDirection, .3f);
    }

    void Last()
    {
        var at = GetLocalAttackPos(3, 0, 0);
        Sound(Sfx.Boom_Thunder2, at);
        Strike(this.BlowAt(at, 5, .5f * TotalSkillDamage) with
        {
            hitAction = Stops(.1f) + ((struck, _) => Show(Fx.Light_LightningStrike, struck.hitTrans.Position)),
        }, null, Show(Fx.Light_MagicNova, at));
        this.Shake(.2f, 1);
    }

    // ---- eleven punches in a ring
    protected override void Start_Teen()
    {
        Sound(Sfx.Cast_Sound7, Position);
        (attackPos, attackCount) = (FindMonsterPos(), 0);
        ring = Show(Fx.Light_AuraRing, attackPos);
    }

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        if (++attackCount == 11)
        {
            SetDirection(master.AttackDirection);
            Place(MainPosition);
        }
        else if (FindRandomMonster(attackPos, 10) is { } next)
        {
            SetFlip(attackCount % 2 == 1);
            Place(next.Position - 2 * AttackDirection);
        }
        Strike(this.BlowAt(attackPos, 10, SkillDamage), null, ring.Now);
        Sound(Sfx.Sword_Sound6, Position);
        this.Shake(.1f, .2f);
    }

    // ---- a whirl of fists
    protected override void Start_Adult() => DoMove(attackPos = FindMonsterPos(), .1f);

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Skill_Sound12, Position);
        Strike(this.BlowAt(Position, 10 * AttackRangeRate, SkillDamage) with { BlowsFrom = Position, hitAction = Stops(.1f) },
            new ZoneType(1, TotalSkillCount), Whirl(1, true), Whirl(3, false));
    }

    BattleEffect? Whirl(float up, bool clockwise)
    {
        var whirl = Show(Fx.Light_SwordWhirlwind, GetLocalPos(0, up, 0), AttackRangeRate);
        whirl?.SetRotationMove(clockwise, 1, 2);
        return whirl;
    }
}
