using static Blows;

namespace Skill;

/// <summary>Bombards: whom it fells flies.</summary>
public sealed class Fire(CharacterEntity mage, int level, ActiveSkill.Info row) : ActiveSkill(mage, level, row)
{
    public override Name skillName => Name.Fire;

    protected override void AttackSkill(Vector3 at, int step, int strike)
    {
        switch (step)
        {
            case 0: Missile(at); break;
            case 1: Cleave(); break;
            case 2 when strike == 0: Rockets(at); break;
            case 3: Run(Meteors(at)); break;
            case 4: Fireball(at); break;
        }
    }

    /// <summary>Heard, seen and felt where it lands.</summary>
    Action<Vector3> Bursts(Sfx sound, Fx effect, float size = 1, float seconds = .2f, float strength = .5f) =>
        point => { Lands(sound, effect, size)(point); Shake(seconds, strength); };

    void Missile(Vector3 at)
    {
        var from = mage.Position + mage.AttackDirection + 3 * Up;
        Sound(Sfx.Gun_Sound2, from);
        Throw(Shot.Fire_MissileNormal_Big, Blow(at + 2 * Up, 4.5f, SkillRate) with { BlowsFrom = at, arriveAction = Bursts(Sfx.Boom_Fire2, Fx.Fire_ExplosionMega, 1.5f) },
            from, new MoveTimeParabola(from, .5f, 3));
    }

    void Cleave()
    {
        var from = mage.GetLocalAttackPos(1, 0, 0);
        var ahead = Direction(from, mage.targetEntity!.Position);
        Sound(Sfx.Boom_Fire3, from);
        Wave(Blow(from + 15 * ahead, 1, SkillRate) with
        {
            hitCount = SkillCount, startHitAction = (_, shot) => { shot.SetStiff(.1f); mage.SetStiff(.1f); },
        }, from, new MoveTimeLine(from, .4f), 11.67f, Along(Fx.Fire_Cleave, from, ahead));
    }

    /// <summary>They leave him to all sides, and find back to the crowd.</summary>
    void Rockets(Vector3 at)
    {
        var from = mage.GetLocalAttackPos(0, 3, 0);
        Sound(Sfx.Boom_Fire5, from);
        for (int i = 0; i < SkillCount; i++)
            Throw(Shot.Fire_MissileNormal_Small, Blow(at, 6, SkillRate) with { BlowsFrom = at, arriveAction = Bursts(Sfx.Boom_Fire2, Fx.Fire_NovaArsenal) },
                from, new MoveAccelGuide(GameManager.LerpCirclePos(true, 2, (i + .5f) / SkillCount) + Up, 30, 20, .05f));
    }

    /// <summary>Each strikes all around the focus, wherever its stone comes down.</summary>
    IEnumerable<Wait> Meteors(Vector3 at)
    {
        Sound(Sfx.Cast_Wind, mage.Position);
        var high = 20 * Up - 5 * mage.AttackDirection;
        for (int i = 0; i < SkillCount; i++)
        {
            var point = GameManager.CircleRandomPos(at, 5, 0);
            var from = point + high + new Vector3(Dice.Range(-2f, 2f), 0, Dice.Range(-2f, 2f));
            Throw(Shot.Fire_MissileMega, Touch(point + 1.5f * Up) with { arriveAction = Bursts(Sfx.Boom_Sound3, Fx.Fire_Explosion) }, from, new MoveTimeParabola(from, 1, 5));
            Show(Fx.Fire_AuraCast, point);
            Throw(Shot.None, Blow(at, 8, SkillRate), from, new MoveTimeLine(from, 1));
            yield return .3;
        }
    }

    void Fireball(Vector3 at)
    {
        Show(Fx.Fire_AreaDamage, at);
        Sound(Sfx.Cast_Fire3, mage.Position);
        var from = at + 15 * Up - 5 * mage.AttackDirection;
        Throw(Shot.Fire_Projectile, Blow(at, 20, SkillRate) with { BlowsFrom = at, arriveAction = Bursts(Sfx.Boom_Sound8, Fx.Fire_GroundExplosion, 1.2f, .5f, 1) },
            from, new MoveTimeParabola(from, 1, 0));
    }
}
