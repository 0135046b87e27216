using static Blows;

namespace DragonEntity;

/// <summary>A rabbit whose ears are scythes.</summary>
public sealed class Dark_Rabbit() : Summon(Name.Dark_Rabbit)
{
    const int Chains = 10;
    readonly List<Held<BattleBullet>> attackBullet = [];

    // ---- ears that fly off
    protected override void Start_Kid() => DoMove(attackPos - 15 * AttackDirection, .3f);
    protected override void Start_Teen() => Start_Kid();

    protected override void Attack_Kid(string moment) { if (moment == "Attack") Slash(4, 0); }
    /// <summary>In one of three lanes.</summary>
    protected override void Attack_Teen(string moment) { if (moment == "Attack") Slash(6, 2 * Dice.Range(-1, 2)); }

    void Slash(float range, float lane)
    {
        SetSkillEnd();
        var from = Position + AttackDirection + new Vector3(0, 3.6f, lane);
        Sound(Sfx.Action_Sound, from);
        Throw(Shot.Dark_FireSlashSpin, this.BlowAt(from + 30 * AttackDirection, range, SkillDamage) with
        {
            BlowsFrom = Position, hitAction = (_, slash) => slash?.SetStiff(.05f),
        }, from, new MoveLine(50), pierces: true);
    }

    // ---- ten that leap to and fro
    protected override void Start_Adult()
    {
        attackBullet.Clear();
        var lane = new Vector3(Position.X, 0, attackPos.Z);
        Sound(Sfx.Cast_Dark4, lane);
        DoMove(lane, .3f);
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        float range = 8 * AttackRangeRate;
        var (from, at, flip) = (Position + 2 * AttackDirection + 4 * Vector3.UnitY, attackPos, IsFlip);
        SetDelayAction(.3f, () => Reap(at));
        Repeat(Chains, .08f, i =>
        {
            Sound(i == Chains - 1 ? Sfx.Cast_Dark9 : Sfx.Action_Sound, from);
            Leap(from, at, range, flip, .3f, 5);
        });
    }

    /// <summary>Only seen. Each time to the other side.</summary>
    void Leap(Vector3 from, Vector3 centre, float range, bool flip, float time, int left)
    {
        if (left < 1) return;
        var to = centre + GameManager.LerpCirclePos(flip, range, Dice.Range(-90, 90) / 360f) + Vector3.UnitY;
        var slash = Throw(Shot.Dark_SlashSpin, this.BlowAt(to, 0, 0) with { arriveAction = _ => Leap(to, centre, range, !flip, .2f, left - 1) },
            from, new MoveTimeLine(from, time));
        slash?.SetScale(AttackRangeRate);
        attackBullet.Add(slash);
    }

    /// <summary>What hurts. Whoever stands there when it has broken its limit is afraid.</summary>
    void Reap(Vector3 at)
    {
        SetSkillEnd();
        Strike(this.BlowAt(at, 12 * AttackRangeRate, SkillDamage) with
        {
            hitAction = (struck, zone) =>
            {
                if (BreakSkillEnable && !struck.CheckState(Skill.State.Name.Fear)) master.SetState(struck, new Skill.Fear());
                zone?.SetStiff(.05f);
                foreach (var slash in attackBullet) slash.Now?.SetStiff(.05f);
            },
        }, new ZoneType(TotalSkillTime, TotalSkillCount));
    }
}
