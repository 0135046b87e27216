using static Blows;

namespace DragonEntity;

/// <summary>A lion cub with a sword: whom it cuts stands dazed.</summary>
public sealed class Light_Warrior() : Summon(Name.Light_Warrior)
{
    int attackCount;
    BattleEffect? swords;

    void Stun(Entity struck, BattleBullet _) => master.SetState(struck, new Skill.Stun(TotalSkillTime, false));

    // ---- one blow
    protected override void Start_Kid()
    {
        var at = FindMonsterPos();
        SetTargetDirection(at);
        DoMove(at - 1.5f * AttackDirection, .3f);
    }

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = GetLocalAttackPos(1.5f, 0, 0);
        Sound(Sfx.Boom_Sound5, at);
        Strike(this.BlowAt(at, 6, TotalSkillDamage) with { BlowsFrom = at, firstHitAction = Stun });
        Show(Fx.Light_Stick, at);
        this.Shake(.2f, 1);
    }

    // ---- twice through the crowd, then a blow
    protected override void Start_Teen() => attackCount = 0;

    protected override void Attack_Teen(string moment)
    {
        var at = FindMonsterPos();
        if (moment == "Move")
        {
            SetTargetDirection(at);
            Place(at - 1.5f * AttackDirection);
        }
        else if (moment == "End") DoExit(0, false);
        else if (moment == "Attack")
        {
            if (attackCount == 1) SetSkillEnd();
            if (attackCount < 2) Cut(at); else if (attackCount == 2) Finish();
            attackCount++;
        }
    }

    void Cut(Vector3 at)
    {
        Sound(Sfx.Action_Sound9, Position);
        Sound(Sfx.Action_Sound9, Position);
        SetTargetDirection(at);
        var beyond = at + 10 * Towards(at);
        var slash = Single.Effect.SetLookEffect(Fx.Light_SlashMove, Position + 2 * Vector3.UnitY, beyond + 2 * Vector3.UnitY);
        Ride(this.BlowAt(at, 5, .25f * TotalSkillDamage), default, .2f, linked: slash);
        DoMove(beyond, .3f);
    }

    void Finish()
    {
        var at = GetLocalAttackPos(1.5f, 0, 0);
        Sound(Sfx.Boom_Sound5, at);
        Strike(this.BlowAt(at, 8, .5f * TotalSkillDamage) with { hitAction = Stops(.2f), firstHitAction = Stun }, null, Show(Fx.Light_Stick_Big, at));
        this.Shake(.3f, 1);
    }

    // ---- a rain of swords, then lightning
    protected override void Start_Adult() => (attackCount, swords) = (0, null);

    protected override void Attack_Adult(string moment)
    {
        if (moment == "Move")
        {
            var at = FindMonsterPos();
            SetTargetDirection(at);
            DoMove(at - 4 * AttackDirection, .2f);
            swords = Single.Effect.SetFlipEffect(Fx.Light_SwordField, at, !IsFlip);
            swords?.SetScale(AttackRangeRate);
        }
        else if (moment == "Attack")
        {
            if (attackCount++ == 0) Rain(); else Thunder();
        }
    }

    void Rain()
    {
        Sound(Sfx.Skill_Sound18, Position);
        Strike(this.BlowAt(GetLocalAttackPos(4, 0, 0), 10 * AttackRangeRate, .3f * SkillDamage) with
        {
            BlowsFrom = Position, hitAction = Stops(.05f), endAction = SetSkillEnd,
        }, new ZoneType(.6f, TotalSkillCount), swords);
    }

    void Thunder()
    {
        var at = GetLocalAttackPos(4, 0, 0);
        Sound(Sfx.Boom_Sound10, at);
        Strike(this.BlowAt(at, 10 * AttackRangeRate, .2f * TotalSkillDamage) with
        {
            BlowsFrom = at, hitAction = Stops(.3f) + ((struck, _) => Show(Fx.Light_LightningStrike, struck.hitTrans.Position)),
        });
        Show(Fx.Light_NovaLightning, at, 3.3f * AttackRangeRate);
        this.Shake(.1f, .7f);
        Throw(Shot.None, this.BlowAt(at, 12 * AttackRangeRate, .5f * TotalSkillDamage) with
        {
            BlowsFrom = at, firstHitAction = Stun, arriveAction = Lands(Sfx.Boom_Sound6) + (_ => this.Shake(.3f, 1)),
        }, Position, new MoveTimeLine(Position, .3f), false, Show(Fx.Light_LightningBolt_Big, at, AttackRangeRate));
    }
}
