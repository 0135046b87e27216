/*
 * Surfs, fires a grenade or shells an area, with an extra hit action against Nature targets built
 * by Fells. Moments passed to the Attack methods start the blows, while the adult cannons are
 * doubles that play their own clips and only add sound. One zone does all the adult damage; the
 * explosions drawn by Repeat are timed to cover the same span.
 */
using static Blows;

namespace DragonEntity;

/// <summary>A sailor with six toy cannons, and something against trees.</summary>
public sealed class Water_Squirrel() : Summon(Name.Water_Squirrel)
{
    const int Cannons = 6, Volleys = 14;
    /// <summary>
    /// Divided by Volleys this gives 2.1 / 14 = .15 seconds between explosions, so both end
    /// together.
    /// </summary>
    const float Shelling = 2.1f;

    /// <summary>
    /// Takes the rate of the blow it belongs to, so the two have to be changed as a pair.
    /// </summary>
    Action<Entity, BattleBullet?> Fells(float rate) => Hates(Entity.ElementType.Nature, rate);

    // ---- it surfs through them
    protected override void Attack_Kid(string moment)
    {
        // The plus sign carries it 3 beyond the nearest monster, not short of it.
        if (moment == "Move" && FindNearMonster() is { } near) DoMove(near.Position + 3 * Towards(near.Position), .3f);
        if (moment != "Attack") return;
        SetSkillEnd();
        Sound(Sfx.Action_Sound2, Position);
        var at = FindMonsterPos();
        // Rate and range 0: a wave to look at. The ride below has the damage.
        Ride(this.BlowAt(at, 0, 0), AttackDirection + 1.5f * Vector3.UnitY, .5f, Shot.Water_WaveBullet);
        Ride(this.BlowAt(at, 4, TotalSkillDamage) with { hitAction = Fells(TotalSkillDamage) }, default, .5f, Shot.Water_FloorTrail);
        DoMove(at + 15 * Towards(at), .5f);
    }

    // ---- a grenade
    protected override void Attack_Teen(string moment)
    {
        if (moment != "Attack") return;
        SetSkillEnd();
        var from = GetLocalAttackPos(4, 3, 0);
        Sound(Sfx.Gun_Sound4, from);
        // The two arrive actions are joined with +, so the landing effect and the shake both run
        // on arrival.
        Throw(Shot.Water_GrenadeMissile, this.BlowAt(FindMonsterPos(), 7, SkillDamage) with
        {
            hitCount = TotalSkillCount, hitAction = Fells(SkillDamage), arriveAction = Lands(Sfx.Boom_Sound3, Fx.Water_NukeConeExplosion) + (_ => this.Shake(.3f, 1)),
        }, from, new MoveLine(70));
    }

    // ---- all hands on deck
    protected override void Start_Adult()
    {
        for (int i = 0; i < Cannons; i++)
        {
            var cannon = GetDouble("Water_Squirrel_Cannon", i);
            // Cannons 0 to 2 stand 3 behind and 3 to 5 stand 6 behind, each row on lanes 0, 3 and
            // -3 times AttackRangeRate.
            cannon.Appear(GetLocalAttackPos(i < 3 ? -3 : -6, 0, new[] { 0, 3, -3 }[i % 3] * AttackRangeRate), IsFlip, "I_skill2_1", 0, moment =>
            {
                if (moment == "Attack") Sound(Sfx.Gun_Sound3, attackPos);
                else if (moment == "End") cannon.Active = false;
            });
        }
    }

    protected override void Attack_Adult(string moment)
    {
        if (moment == "Sound") Sound(Sfx.Gun_Sound4, Position);
        if (moment != "Attack") return;
        // Copied, so that later volleys stay on the zone even if attackPos moves meanwhile.
        var at = attackPos;
        // The skill ends after 1 second, while zone and volleys go on to 2.1.
        SetDelayAction(1, SetSkillEnd);
        Strike(this.BlowAt(at, 10 * AttackRangeRate, SkillDamage) with { hitAction = Fells(SkillDamage) }, new ZoneType(Shelling, TotalSkillCount));
        Repeat(Volleys, Shelling / Volleys, _ =>
        {
            // Three a volley, 42 in all, scattered within 7 and so inside the 10 that the zone
            // strikes.
            for (int i = 0; i < 3; i++) Show(Fx.Water_StylizedExplosion, GameManager.CircleRandomPos(at, 7 * AttackRangeRate, 0), AttackRangeRate);
            this.Shake(.05f, .3f);
        });
    }
}
