using Controller;
using static Blows;

namespace Monster.Boss;

public sealed class MegaWater(string figure) : BossEnemy(figure)
{
    int attackCount;
    public override float SkillRate => 6;
    protected override void NormalAction() { attackCount = 0; base.NormalAction(); }

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Strike(Blow(Normal / 3));
        if (attackCount++ < 2) Sound(Sfx.Sword_Sound4, Position);
    }

    protected override void SkillAttack(string eventName)
    {
        if (eventName is not ("Attack" or "Attack1")) return;
        bool first = eventName == "Attack";
        Lands(Sfx.Boom_Ice, Fx.Water_NovaFrost_Big)(AtTarget);
        Sound(Sfx.Boom_Ice, Position);
        Show(Fx.Water_NovaFrost_Big, GetLocalAttackPos(2, 0, 0));
        Strike(Blow(SkillRate * (first ? .3f : .7f) / 3, true) with
        {
            hitCount = 3,
            firstHitAction = first ? (struck, _) => struck.AddState(new Skill.Freeze(1.2f, false)) : null,
        });
    }
}

public sealed class Slime(string figure) : BossEnemy(figure)
{
    /// <summary>It only knows how to hop.</summary>
    protected override void MoveAction()
    {
        entityStep = Step.Action;
        SetTargetDirection(AtTarget);
        rigController.SetAnimation(SkeletonController.AniName.Move, 1, moment =>
        {
            if (moment != "Move" || TargetEntity == null) return;
            var goal = Position + TowardsTarget * (entityStat.currentMoveSpeed * rigController.GetDuration());
            SetTargetDirection(goal);
            DoMove(goal, .5f, 0, null);
        });
    }

    protected override void NormalAction() =>
        rigController.SetAttackMonsterAnimation("Attack1", entityStat.currentAts, NormalAttack);

    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Throw(Shot.Water_Magic_Big, Blow(Normal) with { arriveAction = Lands(Sfx.Impact_Sound14, Fx.Water_MagicHit_Big) }, Muzzle(5, 5), new MoveLine(20));
    }

    protected override string SkillClip => "Attack";

    protected override void SkillAttack(string eventName)
    {
        if (eventName != "Attack") return;
        Strike(Blow(Position, 12, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Ice, Fx.Water_NovaFrost_Big) });
        Shake(.3f, .5f);
    }
}

public sealed class Spear(string figure) : BossEnemy(figure)
{
    protected override void NormalAttack(string eventName)
    {
        Strike(Blow(Normal));
        Sound(Sfx.Impact_Sound2, Position);
        Single.Effect.SetFlipEffect(Fx.Water_Slash, AtTarget - Facing + 2 * Vector3.UnitY, IsFlip);
    }

    protected override void SkillAttack(string eventName)
    {
        var (from, end) = (Muzzle(2, 3.5f), Position + TowardsTarget * 15);
        Sound(Sfx.Cast_Fire5, from);
        var flame = Single.Effect.SetLookEffect(Fx.Water_Flamethrower, from, AtTarget + 2.4f * Vector3.UnitY, .6f);
        Throw(Shot.None, Blow(end, 2, SkillRate / 5, true) with { hitCount = 5 }, from, new MoveLine(20), pierces: true, flame);
    }
}
