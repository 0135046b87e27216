using System.Numerics;
using Fx = BattleEffect.Name;
using Sfx = Single.Sound.SFX;
using Shot = BattleBullet.Name;

namespace Monster.Boss;

/// <summary>Figures of the tower: they take their pace from it.</summary>
static class Tower
{
    public const float SkillCoolTime = 8, SkillDamage = 6;
}

public sealed class Armor(string figure) : BossEnemy(figure)
{
    Vector3 skillPos;
    public override float SkillMaxTime => Tower.SkillCoolTime;
    public override float SkillRate => Tower.SkillDamage * 1.5f;
    protected override void SetEffectObject() => Single.Effect.SetBuffPrefab(BuffEffect.Name.BossAuraRing);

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
        var mark = Single.Effect.SetCircleTransZone(TargetEntity!.Trans, 4, 1.3f);
        SetAnimation("Attack1", 1, SkillAttack, null);
        SetDelayAction(.5f, () => { Single.Effect.ReturnTransZone(mark); skillPos = AtTarget; });
        SetDelayAction(1, () => DoMove(skillPos, .2f, 0, null));
    }

    protected override void SkillAttack(string eventName)
    {
        var info = Blow(Position, 5, SkillRate, true);
        info.arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_EarthExplosion_Simple, .9f);
        Strike(info);
        Shake(.3f, .5f);
    }
}

public sealed class Eye(string figure) : BossEnemy(figure)
{
    Vector3 skillPos;
    public override float SkillMaxTime => Tower.SkillCoolTime;
    public override float SkillRate => Tower.SkillDamage * 1.5f;

    protected override void SetEffectObject()
    {
        Uses(Shot.Dark_LaserMissile);
        Shows(Fx.Dark_LaserExplosion, Fx.Dark_SoulExplosion);
    }

    protected override void NormalAttack(string eventName)
    {
        var from = Muzzle(2, 3);
        Sound(Sfx.Skill_Sound4, from);
        Throw(Shot.Dark_LaserMissile, Blow(Normal), from, new MoveLine(30));
    }

    protected override void SkillAction()
    {
        base.SkillAction();
        var mark = Single.Effect.SetCircleTransZone(TargetEntity!.Trans, 4, 2);
        SetAnimation("Attack2", 1, SkillAttack, null);
        SetDelayAction(1, () => { Single.Effect.ReturnTransZone(mark); skillPos = AtTarget; });
    }

    protected override void SkillAttack(string eventName)
    {
        var info = Blow(skillPos, 4, SkillRate, true);
        info.arriveAction = Lands(Sfx.Boom_Dark, Fx.Dark_SoulExplosion);
        Strike(info);
        Shake(.2f, .5f);
    }
}

public sealed class DragonMan(string figure) : BossEnemy(figure)
{
    bool isSkill;
    protected override void SetEffectObject() => Shows(Fx.Nature_AcidExplosion, Fx.Nature_FlamethrowerToony);

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        var info = Blow(Normal);
        info.arriveAction = Lands(Sfx.Impact_Sound2, Fx.Nature_AcidExplosion);
        Strike(info);
    }

    protected override void SkillAction()
    {
        base.SkillAction();
        isSkill = false;
        SetAnimation("Attack1", 1, SkillAttack, null);
    }

    /// <summary>One breath a skill.</summary>
    protected override void SkillAttack(string eventName)
    {
        if (!IsBattle || isSkill || eventName != "Attack") return;
        isSkill = true;
        var (from, end) = (Muzzle(3, 3), Position + TowardsTarget * 15);
        var info = Blow(end, 3, SkillRate / 10, true);
        info.hitCount = 10;
        Sound(Sfx.Cast_Fire5, from);
        var flame = Single.Effect.SetLookEffect(Fx.Nature_FlamethrowerToony, from, AtTarget + 2.2f * Vector3.UnitY, Vector3.UnitZ);
        Throw(Shot.None, info, from, new MoveLine(50), pierces: true, flame);
    }
}

public sealed class Ghost(string figure) : BossEnemy(figure)
{
    protected override void SetEffectObject() => Shows(Fx.Water_SoulExplosion, Fx.Water_FlashExplosion);

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        var info = Blow(Normal / 3);
        info.hitCount = 3;
        info.arriveAction = Lands(Sfx.Impact_Sound2, Fx.Water_SoulExplosion);
        Strike(info);
    }

    /// <summary>Glides into the target's lane.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        SetAnimation("Attack1", 1, SkillAttack, null);
        DoMove(new(Position.X, 0, AtTarget.Z), .5f, 0, null);
    }

    protected override void SkillAttack(string eventName)
    {
        var info = Blow(SkillRate * .5f, true);
        info.arriveAction = at => { Lands(Sfx.Impact_Sound2, Fx.Water_FlashExplosion)(at); Shake(.1f, .5f); };
        Strike(info);
    }
}

public sealed class Golem(string figure) : BossEnemy(figure)
{
    protected override void SetEffectObject() => Shows(Fx.None_BodySlam);

    protected override void NormalAttack(string eventName)
    {
        var info = Blow(Normal);
        info.arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_BodySlam);
        Strike(info);
    }

    protected override void SkillAction() { base.SkillAction(); SetAnimation("Attack3", 1, SkillAttack, null); }

    protected override void SkillAttack(string eventName)
    {
        var info = Blow(Position, 15, SkillRate, true);
        info.hitAction = (struck, _) => Lands(Sfx.Boom_Sound6, Fx.None_BodySlam, 2)(struck.Position);
        Strike(info);
        Shake(.3f, .5f);
    }
}

public sealed class Wizard(string figure) : BossEnemy(figure)
{
    Vector3 skillPos;
    public override float SkillMaxTime => Tower.SkillCoolTime;
    public override float SkillRate => Tower.SkillDamage * 1.5f;

    protected override void SetEffectObject()
    {
        Uses(Shot.Dark_Magic);
        Shows(Fx.Dark_MagicHit, Fx.Dark_ArcaneBlast_Explosion);
    }

    protected override void NormalAttack(string eventName)
    {
        var from = Muzzle(5, 3);
        Sound(Sfx.Skill_Sound4, from);
        var info = Blow(Normal);
        info.arriveAction = Lands(null, Fx.Dark_MagicHit);
        Throw(Shot.Dark_Magic, info, from, new MoveLine(30));
    }

    protected override void SkillAction()
    {
        base.SkillAction();
        skillPos = AtTarget;
        Single.Effect.SetCircleZone(skillPos, 8, 2);
        SetAnimation("Attack2", 1, SkillAttack, null);
    }

    protected override void SkillAttack(string eventName)
    {
        var info = Blow(skillPos, 8, SkillRate, true);
        info.arriveAction = Lands(Sfx.Boom_Dark, Fx.Dark_ArcaneBlast_Explosion);
        Strike(info);
        Shake(.3f, .5f);
    }
}
