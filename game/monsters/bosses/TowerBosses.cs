using static Blows;

namespace Monster.Boss;

/// <summary>Who takes his pace from the tower, wherever he stands.</summary>
public abstract class TowerBoss(string figure) : BossEnemy(figure)
{
    public override float SkillMaxTime => Game.TowerManager.DefaultSkillCoolTime;
    public override float SkillRate => Game.TowerManager.DefaultSkillDamage * 1.5f;
}

public sealed class Armor(string figure) : TowerBoss(figure)
{
    const float Reach = 5;
    Vector3 skillPos;

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Sound(Sfx.Sword_Sound, Position);
        Strike(Blow(Normal));
    }

    /// <summary>Marks the target, and leaps to where it stood.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        Chase(Reach, 1.3f, follows: .5f, at => skillPos = at);
        Amid(1, () => DoMove(skillPos, .2f));
    }

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(Position, Reach, SkillRate, true) with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_EarthExplosion_Simple, .9f) });
        Shake(.3f, .5f);
    }
}

public sealed class Eye(string figure) : TowerBoss(figure)
{
    Vector3 skillPos;

    protected override void NormalAttack(string eventName)
    {
        var from = Muzzle(2, 3);
        Sound(Sfx.Skill_Sound4, from);
        Throw(Shot.Dark_LaserMissile, Blow(Normal), from, new MoveLine(30));
    }

    protected override string SkillClip => "Attack2";
    protected override void SkillAction()
    {
        base.SkillAction();
        Chase(4, 2, follows: 1, at => skillPos = at);
    }

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(skillPos, 4, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Dark, Fx.Dark_SoulExplosion) });
        Shake(.2f, .5f);
    }
}

public sealed class Wizard(string figure) : TowerBoss(figure)
{
    const Fx Moon = Fx.Dark_ArcaneBlast_Explosion;
    Vector3 skillPos;

    protected override void NormalAttack(string eventName)
    {
        var from = Muzzle(5, 3);
        Sound(Sfx.Skill_Sound4, from);
        Throw(Shot.Dark_Magic, Blow(Normal) with { arriveAction = Lands(null, Fx.Dark_MagicHit) }, from, new MoveLine(30));
    }

    protected override string SkillClip => "Attack2";
    protected override void SkillAction()
    {
        base.SkillAction();
        skillPos = AtTarget;
        Single.Effect.SetCircleZone(skillPos, 8, 2, this);
        Amid(2 - LandsAfter(Moon), () => Show(Moon, skillPos));
    }

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(skillPos, 8, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Dark) });
        Shake(.3f, .5f);
    }
}
