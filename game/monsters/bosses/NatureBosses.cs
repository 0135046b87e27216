using static Blows;

namespace Monster.Boss;

public sealed class MegaNature(string figure) : BossEnemy(figure)
{
    static readonly Vector2[] mouths = [new(2, 4), new(0, 6.5f), new(2, 6)];
    int attackCount;

    public override float SkillRate => 6;

    protected override void NormalAction() { attackCount = 0; base.NormalAction(); }

    /// <summary>Three mouths, one shot each.</summary>
    protected override void NormalAttack(string eventName)
    {
        if (eventName != "Attack" || attackCount++ is var mouth && mouth >= mouths.Length) return;
        var from = GetLocalAttackPos(mouths[mouth].X, mouths[mouth].Y, 0);
        Sound(Sfx.Gun_Sound2, from);
        Throw(Shot.Nature_Acid, Blow(Normal / 3) with { arriveAction = Lands(Sfx.Skill_Sound6, Fx.Nature_AcidExplosion) }, from, new MoveLine(20));
    }

    /// <summary>A ball grows over his head until he throws it.</summary>
    protected override void SkillAction()
    {
        base.SkillAction();
        var above = GetLocalAttackPos(0, 12, 0);
        Sound(Sfx.Cast_Sound3, above);
        var info = Blow(SkillRate / 6, true) with
        {
            hitRange = 10, hitCount = 6, hitDelay = .2f, moveInfo = new MoveTimeLine(above, .25f),
            firstHitAction = (struck, _) =>
            {
                var slow = Buff.GetSimpleBuff(Buff.BuffName.Boss_Skill, 3, true, false);
                slow.buffAtsPer = -30;
                struck.AddBuff(slow, EntityHUD.IconInfo.GetMonsterIcon("Nature_MegaNature"));
            },
            arriveAction = Lands(Sfx.Boom_Dark4, Fx.Nature_DruidExplosion, 1.3f) + (_ => Shake(.3f, .5f)),
        };
        if (Single.Effect.SetDelayBullet(Shot.Nature_ExplosionBall, info, Growing(2.5f, 4), above) is { } held)
            AddBullet("Skill", held);
    }

    protected override void SkillAttack(string eventName) { if (eventName == "Attack") StartBullet("Skill"); }
}

public sealed class NatureDragon(string figure) : BossEnemy(figure)
{
    protected override void NormalAttack(string eventName)
    {
        Strike(Blow(AtTarget, 3, Normal / 3) with { hitCount = 3, arriveAction = Lands(Sfx.Impact_Sound2, Fx.None_BodySlam) });
    }

    protected override string SkillClip => "Attack2";

    protected override void SkillAttack(string eventName)
    {
        if (eventName != "Attack" || !IsBattle) return;
        Strike(Blow(AtTarget, 5, SkillRate, true) with { arriveAction = Lands(Sfx.Boom_Sound6, Fx.Nature_Explosion) }, new PierceType());
        Shake(.3f, .5f);
    }
}
