using static Blows;

namespace DragonEntity;

/// <summary>A small knight who fights beside his own shadow, and ends it for those who are nearly done.</summary>
public sealed class Dark_Warrior() : Summon(Name.Dark_Warrior)
{
    int attackCount, moveCount;

    protected override (string, string, string) Clips => ("D_skill", "D_skill2", "D_skill1");

    Action<Entity, BattleBullet> Ends(Vector3 from) => (struck, _) =>
    {
        if (!struck.IsElite && struck.HpPercent > 0 && struck.HpPercent <= TotalSubRate) struck.EntityKill(master, from);
    };

    // ---- a thrust
    protected override void Start_Kid() => DoMove(attackPos - 4 * AttackDirection, .15f);

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Boom_Dark, attackPos);
        Strike(this.BlowAt(attackPos, 4, TotalSkillDamage) with { firstHitAction = Ends(attackPos) });
        Show(Fx.Dark_SpikeExplosion, attackPos);
        this.Shake(.2f, .5f);
    }

    // ---- through them, and once more from behind his master
    protected override void Start_Teen() => attackCount = moveCount = 0;

    protected override void Attack_Teen(string moment)
    {
        if (moment == "Move" && moveCount++ < 2)
        {
            if (moveCount == 2)
            {
                SetSkillEnd();
                Place(master.Position);
                attackPos = FindMonsterPos();
            }
            SetTargetDirection(attackPos);
            DoMove(attackPos - 15 * AttackDirection, .2f);
        }
        else if (moment == "Attack" && attackCount++ is var number)
        {
            if (number == 0) Dash(); else if (number == 1) Impale();
        }
    }

    void Dash()
    {
        Sound(Sfx.Action_Sound9, Position);
        Sound(Sfx.Action_Sound9, Position);
        Ride(this.BlowAt(attackPos, 5, .3f * SkillDamage) with { hitCount = TotalSkillCount }, default, .3f);
        DoMove(attackPos + 10 * AttackDirection, .2f, .1f);
        SetDelayAction(.1f, () => Single.Effect.SetLookEffect(Fx.None_Dash, Position, Position + AttackDirection));
    }

    void Impale()
    {
        Sound(Sfx.Boom_Sound10, attackPos);
        Strike(this.BlowAt(attackPos, 10, .7f * TotalSkillDamage) with { BlowsFrom = Position, firstHitAction = Ends(Position) },
            null, Show(IsFlip ? Fx.Dark_BloodyImpale_Flip : Fx.Dark_BloodyImpale, GetLocalAttackPos(5, 0, 0)));
        this.Shake(.3f, 1);
    }

    // ---- he and his shadow, from both sides
    protected override void Start_Adult()
    {
        Sound(Sfx.Cast_Dark9, attackPos);
        Vector3 here = attackPos - 6 * AttackDirection, there = attackPos + 6 * AttackDirection;
        DoMove(here, .4f);
        Show(Fx.Dark_MagicField, here);
        Show(Fx.Dark_MagicField, there);
        var shadow = GetDouble("Dark_Warrior_Shadow");
        shadow.Appear(there, !IsFlip, "D_skill1", .4f);
        shadow.SetDelayAction(shadow.rigController.GetDuration(), () => shadow.Vanish(.3f));
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Sword_Sound, attackPos);
        Sound(Sfx.Boom_Dark10, attackPos);
        var shadow = GetDouble("Dark_Warrior_Shadow");
        // whom one has struck the other spares
        BattleBullet?[] swings = [Swing(this, IsFlip), Swing(shadow, !IsFlip)];
        if (swings is [{ } his, { } its])
        {
            Single.Effect.LinkBullet(his, its);
            his.StartBullet();
            its.StartBullet();
        }
        this.Shake(.3f, .5f);
    }

    /// <summary>Once around him in a third of a second.</summary>
    BattleBullet? Swing(Body by, bool clockwise)
    {
        const float time = .3f;
        float range = 8 * AttackRangeRate, turn = -.25f;
        var from = by.Position;
        Show(Fx.Dark_ArcaneBlast_Explosion, from, 2 * AttackRangeRate);
        var claws = Single.Effect.SetFlipEffect(Fx.Dark_ClawSlash, from + 3 * Vector3.UnitY, clockwise);
        claws?.SetScale(AttackRangeRate);
        var info = this.BlowAt(from, range, SkillDamage) with
        {
            hitCount = TotalSkillCount, BlowsFrom = from, moveInfo = new MoveNone(time), firstHitAction = BreakSkillEnable ? Slays(from) : Ends(from),
            hitAction = (_, shot) => { shot?.SetStiff(.05f); by.SetStiff(.05f); },
        };
        return Single.Effect.SetDelayBullet(Shot.None, info, new UpdateType((shot, seconds) =>
        {
            turn += seconds / time;
            shot.Position = Position + GameManager.LerpCirclePos(clockwise, range, turn);
        }, new PierceType()), Position + GameManager.LerpCirclePos(clockwise, range, turn), claws);
    }

    /// <summary>Beyond his limit only leaders survive a cut.</summary>
    Action<Entity, BattleBullet> Slays(Vector3 from) => (struck, _) =>
    {
        if (struck.IsElite) AddAttack(struck, SkillDamage * TotalBreakRate * .01f, from);
        else struck.EntityKill(master, from);
    };
}
