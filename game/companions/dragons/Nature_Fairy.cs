using static Blows;

namespace DragonEntity;

/// <summary>A seed that plants something wherever it lands. Beyond its limit whoever stood there is marked.</summary>
public sealed class Nature_Fairy() : Summon(Name.Nature_Fairy)
{
    int attackCount;
    readonly Marks marks = new();

    // ---- she flies in, drops, flies on
    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move")
        {
            var at = FindMonsterPos();
            SetTargetDirection(at);
            DoMove(at, .8f);
        }
        else if (moment == "Attack")
        {
            SetSkillEnd();
            Strike(this.BlowAt(Position, 6, TotalSkillDamage) with { arriveAction = Lands(Sfx.Boom_Fire, Fx.Nature_NovaLife) });
            this.Shake(.2f, .3f);
            DoMove(GetLocalAttackPos(5, 0, 0), .8f);
        }
        else if (moment == "End") DoExit(0, false);
    }

    // ---- she looks, then she is there
    protected override void Start_Teen() => attackCount = 0;

    protected override void Attack_Teen(string moment)
    {
        if (moment == "Move") DoMove(GetLocalAttackPos(2, 0, 0), .3f);
        if (moment != "Attack" || attackCount++ != 1) return;
        SetSkillEnd();
        CancelMove();
        Place(attackPos = FindMonsterPos());
        Sound(Sfx.Boom_Etc, Position);
        this.Shake(.5f, .3f);
        Strike(this.BlowAt(attackPos, 8, SkillDamage), new ZoneType(.5f, TotalSkillCount), Show(Fx.Nature_Stripes, attackPos));
    }

    // ---- here, there, and where it began
    protected override void Start_Adult() => attackCount = 0;

    protected override void Attack_Adult(string moment)
    {
        if (moment == "Move") DoMove(GetLocalAttackPos(2, 0, 0), .2f);
        else if (moment == "End") DoExit(0, false);
        if (moment != "Attack") return;
        switch (attackCount++)
        {
            case 0:
                attackPos = FindMonsterPos();
                Sound(Sfx.Cast_Light5, attackPos);
                Show(Fx.Nature_Ground, attackPos, AttackRangeRate);
                break;
            case 1:
                Place(GameManager.CircleRandomPos(attackPos, 5, 0));
                Land(Sfx.Boom_Sound5, .2f);
                this.Shake(.3f, .5f);
                var next = GameManager.CircleRandomPos(attackPos, 8 * AttackRangeRate, 0);
                SetTargetDirection(next);
                DoMove(next, .5f);
                break;
            case 2:
                SetSkillEnd();
                Land(Sfx.Boom_Sound5, .3f);
                this.Shake(.5f, .2f);
                break;
            case 3:
                CancelMove();
                Place(attackPos);
                Show(Fx.Nature_Explosion, attackPos, AttackRangeRate);
                Land(Sfx.Boom_Sound7, .5f, () => marks.Give(master));
                this.Shake(.3f, .5f);
                break;
        }
    }

    void Land(Sfx sound, float share, Action? last = null)
    {
        Sound(sound, Position);
        Show(Fx.Nature_StripesImpact, Position, AttackRangeRate);
        Strike(this.BlowAt(attackPos, 10 * AttackRangeRate, share * TotalSkillDamage) with { hitAction = BreakSkillEnable ? marks.Add : null, endAction = last });
    }
}
