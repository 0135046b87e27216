/*
 * Flies through its targets and leaves winds behind, some of which outlive the skill itself. The
 * Kid form rides a wave, the Teen form runs the coroutine Wind that first follows the bird and
 * then stays as a zone, and the Adult form draws two whirls together before Burst. Both adult
 * stages collect those they hit in marks, and the end of Burst gives them to the mage. Effects are
 * kept in Held and asked for through Now at each use, as they may be gone by then.
 */
using static Blows;

namespace DragonEntity;

/// <summary>Sings off key and rides its own wind. Beyond its limit whoever was in the storm is marked.</summary>
public sealed class Water_Bird() : Summon(Name.Water_Bird)
{
    /// <summary>
    /// Kept by the summon, not by the cast, because the first whirls and Burst have to fill the
    /// same collection.
    /// </summary>
    readonly Marks marks = new();

    // ---- it flies through them
    protected override void Start_Kid() => DoMove(attackPos - 25 * AttackDirection, .1f);

    protected override void Attack_Kid(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Cast_Wind6, Position);
        // This wave is only to be seen, with range and rate 0; the ride below deals the damage.
        Ride(this.BlowAt(attackPos, 0, 0), AttackDirection + 2.2f * Vector3.UnitY, .5f, Shot.Water_WaveBullet);
        Ride(this.BlowAt(attackPos, 4, TotalSkillDamage), default, .5f);
        DoMove(GetLocalAttackPos(50, 0, 0), .7f);
    }

    // ---- it brings a wind, which stays
    protected override void Start_Teen() => Start_Kid();

    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = attackPos = FindMonsterPos();
        // Both are fixed at the start, so the wind keeps its place beside the bird even if the
        // direction changes on the way.
        var (way, offset) = (Towards(at), -2 * AttackDirection);
        Held<BattleEffect> wind = Show(Fx.Water_Wind_Long, Position + offset);
        Sound(Sfx.Cast_Wind5, Position + offset);
        DoMove(Position + 50 * way, 1);
        Run(Wind());

        IEnumerable<Wait> Wind()
        {
            const float longest = 3;
            double start = Timeline.Now;
            // Follows until the bird is within 4 of the target. The time limit inside ends the
            // wait if it never gets that near.
            while (Vector3.Distance(Position, at) > 4)
            {
                if (Timeline.Now - start >= longest) yield break;
                yield return Wait.Turn;
                if (wind.Now is { } flies) flies.Position = Position + offset;
            }
            // Flight and zone share the 3 seconds: arriving after .4 leaves 2.6 for the zone and
            // for the drift of 8 below.
            float left = longest - (float)(Timeline.Now - start);
            Vector3 from = Position + offset, goal = from + 8 * way;
            Strike(this.BlowAt(at, 8, SkillDamage) with { hitAction = Stops(.05f) }, new ZoneType(left, TotalSkillCount), wind.Now);
            for (double began = Timeline.Now; Timeline.Now - began < left;)
            {
                // The share of time gone by moves the wind evenly from its arrival point to the
                // goal.
                if (wind.Now is { } stays) stays.Position = Vector3.Lerp(from, goal, (float)((Timeline.Now - began) / left));
                yield return Wait.Turn;
            }
        }
    }

    // ---- two whirls become one
    protected override void Start_Adult() => DoMove(attackPos - 15 * AttackDirection, .2f);

    protected override void Attack_Adult(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var at = attackPos = FindMonsterPos();
        // Flip and size are frozen for this cast, while clock grows with each update and is read
        // by Around, so it must be set before the first Show.
        var (flip, size, clock) = (IsFlip, AttackRangeRate, 0f);
        Sound(Sfx.Cast_Wind7, at);
        Held<BattleEffect> one = Show(Fx.Water_FrostTornado, Around(0), size), other = Show(Fx.Water_FrostTornado, Around(.5f), size);
        // Start and goal are the same, so the shot stands for one second and then bursts. The
        // update inside it is what moves the whirls.
        Throw(Shot.None, this.BlowAt(at, 10 * size, .1f * TotalSkillDamage) with
        {
            BlowsFrom = at, hitAction = BreakSkillEnable ? marks.Add : null, arriveAction = _ => Burst(at),
        }, at, new MoveTimeLine(at, 1), new UpdateType((_, seconds) =>
        {
            clock += seconds;
            Carry(one.Now, clock);
            // Half a turn on, which keeps the second whirl across from the first.
            Carry(other.Now, clock + .5f);
        }, new ZoneType(1, 3)));

        // The circle shrinks from 6 to 3 at half a second and 0 at one; Max keeps a late update
        // from opening it again.
        Vector3 Around(float turn) => at + GameManager.LerpCirclePos(flip, MathF.Max(0, 6 - 6 * clock) * size, turn);
        void Carry(BattleEffect? whirl, float turn)
        {
            if (whirl == null) return;
            whirl.Position = Around(turn);
            // Grows from 1 to 2 times size over the second, which is the scale at which Burst
            // shows the single whirl.
            whirl.SetScale((clock + 1) * size);
        }
    }

    void Burst(Vector3 at)
    {
        Sound(Sfx.Boom_Wind9, at);
        // The marks are given out in endAction, after the zone's hits, so that those struck in
        // either stage are among them.
        Strike(this.BlowAt(at, 10 * AttackRangeRate, .7f * SkillDamage) with
        {
            BlowsFrom = at, endAction = () => marks.Give(master), hitAction = (struck, storm) =>
            {
                // Asked at each hit here, while the first stage chose its hit action once when it
                // was thrown.
                if (BreakSkillEnable) marks.Add(struck, storm);
                storm?.SetStiff(.05f);
            },
        }, new ZoneType(1, TotalSkillCount), Show(Fx.Water_FrostTornado, at, 2 * AttackRangeRate));
    }
}
