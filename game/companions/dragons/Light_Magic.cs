using static Blows;

namespace DragonEntity;

/// <summary>Reads its spells upside down: rockets, a beam, and a hole in the sky.</summary>
public sealed class Light_Magic() : Summon(Name.Light_Magic)
{
    int attackCount;
    Vector3 attackStart, attackDir;

    protected override (string, string, string) Clips => ("L_skill", "L_skill2", "L_skill1");

    // ---- rockets that turn in the air
    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        Sound(Sfx.Skill_Sound15, attackPos);
        SetSkillEnd();
        Vector3 at = FindMonsterPos() + 3 * Vector3.UnitY, from = GetLocalAttackPos(1, 3, 0);
        for (int i = 0; i < TotalSkillCount; i++)
            Throw(Shot.Light_NukeMissile, this.BlowAt(at, 5, SkillDamage) with
            {
                arriveAction = Lands(Sfx.Impact_Sound5, Fx.Light_NovaSoftExplosion) + (_ => this.Shake(.1f, .2f)),
            }, from, new MoveGuide(AttackDirection + (i - 1) * Vector3.UnitZ, 30, 270, .2f));
    }

    // ---- it aims, then the beam bites
    protected override void Start_Teen() => attackCount = 0;

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        if (attackCount == 0)
        {
            var at = FindMonsterPos();
            SetTargetDirection(at);
            attackDir = Towards(at);
            attackStart = Position + 3 * attackDir;
            Sound(Sfx.Cast_Light2, attackStart);
            var eyes = GetLocalAttackPos(1.2f, 2, 0);
            Single.Effect.SetLookEffect(Fx.Light_Laser, eyes, eyes + attackDir);
        }
        else if (attackCount == 1)
        {
            Sound(Sfx.Boom_Etc2, attackStart);
            SetSkillEnd();
            Throw(Shot.None, this.BlowAt(attackStart + 40 * attackDir, 6, SkillDamage) with { hitCount = TotalSkillCount, hitDelay = .5f },
                attackStart, new MoveLine(100), pierces: true);
            this.Shake(TotalSkillTime, .2f);
        }
        attackCount++;
    }

    // ---- a hole that grows, ringed with light
    protected override void Start_Adult() => DoMove(FindMonsterPos(), .5f);

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = Position;
        float grown = 0;
        Held<BattleEffect> hole = Show(Fx.Light_HolyBlackHole, at + 1.5f * Vector3.UnitY, .5f * AttackRangeRate);
        Sound(Sfx.Cast_Sound8, at);
        Strike(this.BlowAt(at, 18 * AttackRangeRate, SkillDamage), new UpdateType((_, seconds) =>
        {
            grown = MathF.Min(1, grown + 1.5f * seconds / TotalSkillTime);
            hole.Now?.SetScale((.3f + 1.7f * grown) * AttackRangeRate);
        }, new ZoneType(TotalSkillTime, TotalSkillCount)), hole.Now);
        this.Shake(TotalSkillTime, .2f);
        Repeat(TotalSkillCount, .1f, i =>
            Show(Fx.Light_VerticalLaser, at + GameManager.LerpCirclePos(false, (2.5f + 6.5f * grown) * AttackRangeRate, i / (TotalSkillCount * .5f)), AttackRangeRate));
    }
}
