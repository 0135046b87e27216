using System.Numerics;
using Fx = BattleEffect.Name;
using Sfx = Single.Sound.SFX;
using Shot = BattleBullet.Name;

namespace Monster.Boss;

public sealed class MegaNature(string figure) : BossEnemy(figure)
{
    static readonly Vector2[] mouths = [new(2, 4), new(0, 6.5f), new(2, 6)];
    int attackCount;

    public override float SkillRate => 6;

    protected override void SetEffectObject()
    {
        Uses(Shot.Nature_Acid, Shot.Nature_ExplosionBall);
        Shows(Fx.Nature_AcidExplosion, Fx.Nature_DruidExplosion);
    }

    protected override void NormalAction() { attackCount = 0; base.NormalAction(); }

    /// <summary>Three mouths, one shot each.</summary>
    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack" || attackCount++ is var mouth && mouth >= mouths.Length) return;
        var from = GetLocalAttackPos(mouths[mouth].X, mouths[mouth].Y, 0);
        Sound(Sfx.Gun_Sound2, from);
        var info = Blow(Normal / 3);
        info.arriveAction = Lands(Sfx.Skill_Sound6, Fx.Nature_AcidExplosion);
        Throw(Shot.Nature_Acid, info, from, new MoveLine(20));
    }

    /// <summary>A ball grows over his head until he throws it.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        var above = GetLocalAttackPos(0, 12, 0);
        Sound(Sfx.Cast_Sound3, above);
        var info = Blow(SkillRate / 6, true);
        (info.hitRange, info.hitCount, info.hitDelay, info.moveInfo) = (10, 6, .2f, new MoveTimeLine(above, .25f));
        info.firstHitAction = (struck, _) =>
        {
            var slow = Buff.GetSimpleBuff(Buff.BuffName.Boss_Skill, 3, true, false);
            slow.buffAtsPer = -30;
            struck.AddBuff(slow, EntityHUD.IconInfo.GetMonsterIcon("Nature_MegaNature"));
        };
        info.arriveAction = at => { Lands(Sfx.Boom_Dark4, Fx.Nature_DruidExplosion, 1.3f)(at); Shake(.3f, .5f); };
        var grows = new UpdateType((_, ball, _, _) =>
        {
            if (!ball.isActive && ball.GetScale() <= 2.5f)
                ball.SetScale(ball.GetScale() + 4 * GameManager.GameSpeed * ball.StiffSpeed * StepTime);
        }, new NormalType());
        if (Single.Effect.SetDelayBullet(Shot.Nature_ExplosionBall, info, grows, above) is { } held)
            AddBullet("Skill", held);
        SetAnimation("Attack1", 1, SkillAttack, null);
    }

    protected override void SkillAttack(string eventName) { if (eventName == "Attack") StartBullet("Skill"); }
}

public sealed class NatureDragon(string figure) : BossEnemy(figure)
{
    protected override void SetEffectObject() => Shows(Fx.None_BodySlam, Fx.Nature_Explosion);

    protected override void NormalAttack(string eventName)
    {
        var info = Blow(AtTarget, 3, Normal / 3);
        info.hitCount = 3;
        info.arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_BodySlam);
        Strike(info);
    }

    protected override void SkillAction() { base.SkillAction(); SetAnimation("Attack2", 1, SkillAttack, null); }

    protected override void SkillAttack(string eventName)
    {
        if (eventName != "Attack" || !IsBattle) return;
        var info = Blow(AtTarget, 5, SkillRate, true);
        info.arriveAction = Lands(Sfx.Boom_Sound6, Fx.Nature_Explosion);
        Strike(info, new PierceType());
        Shake(.3f, .5f);
    }
}
