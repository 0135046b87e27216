/*
 * Leads a herd of doubles that copy or carry its attacks. Start methods call the doubles in
 * through Come, and the Attack methods fetch the same ones again by Herd and number, so the
 * numbers on both sides have to agree. Kid and Teen run up, turn their back and use Kick; the
 * adult herd is carried along by shots that are linked before they start. Slows is laid by the
 * leader's own blows, and Sharpen helps the mage at the start of the adult cast.
 */
using static Blows;

namespace DragonEntity;

/// <summary>It kicks out behind, and brings its herd. Whom they run down walks slower; beyond its limit its mage reaches farther.</summary>
public sealed class Water_Reindeer() : Summon(Name.Water_Reindeer)
{
    const string Herd = "Water_Reindeer_Herd";

    protected override (string, string, string) Clips => ("I_skill", "I_skill", "I_skill2");

    Action<Entity, BattleBullet> Slows => Lays(new()
    {
        buffName = Entity.Buff.BuffName.Summon_Reindeer, buffTime = TotalSkillTime, isBadBuff = true, buffMoveSpeedPer = -TotalSubRate,
    });

    /// <summary>With a run-up.</summary>
    protected override Vector3 Entrance()
    {
        // Turned before the entrance is worked out, so that it lies 20 back along the line to the
        // target.
        var at = FindMonsterPos();
        SetTargetDirection(at);
        return at - 20 * AttackDirection;
    }

    // ---- it stops before them, turns round and kicks
    protected override void Attack_Kid(string moment)
    {
        if (moment == "Move") RunUp(6);
        else if (moment == "Attack") Kick(4, .3f, 0);
    }

    void RunUp(float before)
    {
        var at = FindMonsterPos();
        SetTargetDirection(at);
        // The turn waits for the end of the run. From then on negative distances, as Kick uses
        // them, point at the monsters.
        DoMove(at - before * AttackDirection, .3f, 0, () => SetDirection(-AttackDirection));
    }

    /// <summary>
    /// Lanes count only for the breaths that are shown; however many there are, one blow is thrown,
    /// so range has to cover them.
    /// </summary>
    void Kick(float range, float strength, params ReadOnlySpan<int> lanes)
    {
        SetSkillEnd();
        Sound(Sfx.Boom_Ice2, Position);
        var from = GetLocalAttackPos(-2, 0, 0);
        this.Shake(.2f, strength);
        // Flipped the other way round, because the breath leaves from behind.
        foreach (int lane in lanes) Single.Effect.SetFlipEffect(Fx.Water_ArcaneBreath, from + new Vector3(0, 2, lane), !IsFlip);
        Throw(Shot.None, this.BlowAt(GetLocalAttackPos(-10, 0, 0), range, TotalSkillDamage) with { BlowsFrom = Position, firstHitAction = Slows },
            from, new MoveTimeLine(from, .3f), pierces: true);
    }

    // ---- three of them
    protected override void Start_Teen()
    {
        // Numbers 0 and 1 stand at 4 and -4, the same lanes that the Teen kick shows besides its
        // own 0.
        for (int i = 0; i < 2; i++) Come(i, GetLocalAttackPos(0, 0, 4 - 8 * i), "I_skill_1");
    }

    protected override void Attack_Teen(string moment)
    {
        if (moment == "Attack") Kick(8, .5f, 4, -4, 0);
        if (moment != "Move") return;
        RunUp(8);
        // One shift for both friends, so they keep their places beside the leader. Its 8 has to
        // match the RunUp above, which also sets the direction used here.
        var way = FindMonsterPos() - 8 * AttackDirection - Position;
        for (int i = 0; i < 2; i++)
        {
            var friend = GetDouble(Herd, i);
            friend.DoMove(friend.Position + way, .3f, 0, () => friend.SetFlip(!friend.IsFlip));
        }
    }

    Double Come(int number, Vector3 at, string clip)
    {
        var friend = GetDouble(Herd, number);
        // Each double leaves by its own clip's "End", not by the leader's skill end.
        friend.Appear(at, IsFlip, clip, .15f, moment => { if (moment == "End") friend.Vanish(.15f); });
        return friend;
    }

    // ---- the whole herd
    /// <summary>Beyond its limit.</summary>
    void Sharpen()
    {
        var eyes = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Summon_Reindeer, TotalBreakTime, false, false);
        eyes.buffAttackRange = TotalBreakCount;
        master.AddBuff(eyes, GetBuffIcon());
    }

    protected override void Start_Adult()
    {
        if (BreakSkillEnable) Sharpen();
        // Distances back are 5, 7, 5, 7 and the lanes -6, -2, 2, 6 times AttackRangeRate: a
        // staggered row around the middle.
        for (int i = 0; i < 4; i++) Come(i, GetLocalAttackPos(-5 - 2 * (i % 2), 0, (i - 1.5f) * 4 * AttackRangeRate), "I_skill2_1");
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Skill_Sound11, Position);
        // Gathered first and started later, because the shots have to be linked before any of them
        // can hit.
        var trails = new List<BattleBullet>();
        for (int i = 0; i < 4; i++)
        {
            var friend = GetDouble(Herd, i);
            var from = friend.Position;
            // The shot leads and the friend follows: each update copies the trail's position to
            // it. Where no shot is made, that friend is passed over and the others still run.
            if (Single.Effect.SetDelayBullet(Shot.Water_FloorTrail, this.BlowAt(from + 100 * AttackRangeRate * AttackDirection, 3 * AttackRangeRate, SkillDamage) with
            {
                hitCount = TotalSkillCount, moveInfo = new MoveTimeLine(from, 2),
            }, new UpdateType((trail, _) => friend.Position = trail.BasicPosition, new PierceType()), from) is not { } run) continue;
            run.SetScale(AttackRangeRate);
            trails.Add(run);
        }
        // whom one has run down the others spare
        Single.Effect.LinkBullet([.. trails]);
        // Last of the three steps; starting inside the loop above would let a shot run before it
        // is linked.
        foreach (var run in trails) run.StartBullet();

        // The leader's ride deals nothing and only slows; damage is left to the herd. It lasts 2
        // seconds, like the trails and its own move.
        Ride(this.BlowAt(Position, 5 * AttackRangeRate, 0) with { firstHitAction = Slows }, default, 2, Shot.Water_FloorTrail)?.SetScale(AttackRangeRate);
        this.Shake(2, .3f);
        DoMove(GetLocalAttackPos(50, 0, 0), 2);
    }
}
