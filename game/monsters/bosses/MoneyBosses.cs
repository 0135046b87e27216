using Controller;
using static Blows;

namespace Monster.Boss;

/// <summary>It stands there and is shaken: a shudder for each blow.</summary>
public sealed class StoneTree(string figure) : BossEntity(figure)
{
    public override float HitRange => 2;

    public override void DamagedHp(BattleBullet.Info info, double damage)
    {
        base.DamagedHp(info, damage);
        rigController.SetAnimation(SkeletonController.AniName.Attack, 1);
    }

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive) return;
        base.EntityDown(attackEntity);
        rigController.SetAnimation(SkeletonController.AniName.Die, 1, moment => { if (moment == "End") Active = false; });
    }
}

/// <summary>She bites, and breathes water down a lane that she marks before.</summary>
public sealed class Hydra(string figure) : BossEnemy(figure)
{
    const float Lane = 30;
    Vector3 attackDir;

    public override float SkillRate => 10;

    protected override void NormalAttack(string eventName) => Strike(Blow(Normal) with { arriveAction = Lands(Sfx.Impact_Sound7) });

    protected override void SkillAction()
    {
        base.SkillAction();
        attackDir = TowardsTarget;
        Single.Effect.SetRectangleZone(Position, Position + attackDir * Lane, 3, .7f, this);
    }

    protected override void SkillAttack(string eventName)
    {
        var (from, end) = (Muzzle(4, 2.6f), Position + attackDir * Lane);
        Sound(Sfx.Cast_Fire5, from);
        var stream = Single.Effect.SetLookEffect(Fx.Water_Flamethrower, from, end + 1.5f * Vector3.UnitY); // through who stands there, not over him
        Throw(BattleBullet.Name.None, Blow(end, 3, SkillRate / 10, true) with { hitCount = 10, firstHitAction = Slow }, Position, new MoveTimeLine(Position, .5f),
            pierces: true, stream);
        Shake(1, .4f);
    }

    static void Slow(Entity struck, BattleBullet shot)
    {
        var slow = Buff.GetSimpleBuff(Buff.BuffName.Boss_Skill, 5, true, false);
        slow.buffMoveSpeedPer = -90;
        struck.AddBuff(slow, EntityHUD.IconInfo.GetMonsterIcon("Water_Hydra"));
    }
}
