using Skill;
using static Blows;

namespace Monster.Boss;

/// <summary>The chief of the thieves only knows his axe.</summary>
public sealed class ThiefBoss(string figure) : BossEnemy(figure)
{
    public override float SkillMaxTime => -1;
    protected override void NormalAction() =>
        rigController.SetAttackMonsterAnimation("Attack1", entityStat.currentAts, NormalAttack);

    protected override void NormalAttack(string eventName)
    {
        Sound(Sfx.Action_Sound5, Position);
        Strike(Blow(Normal) with
        {
            hitCount = 3, isNormalEffect = false,
            hitAction = (struck, _) => Lands(Sfx.Impact_Sound2, Fx.None_BloodHit)(struck.hitTrans.Position),
        });
    }
}

public sealed class Undead(string figure) : BossEnemy(figure)
{
    public override float SkillMaxTime => Game.TowerManager.DefaultSkillCoolTime - .5f;
    public override float SkillRate => Game.TowerManager.DefaultSkillDamage;

    protected override void NormalAttack(string eventName)
    {
        Strike(Blow(Normal) with { arriveAction = Lands(Sfx.Skill_Sound4, Fx.Dark_ShadowExplosion) });
    }

    protected override void SkillAttack(string eventName)
    {
        Strike(Blow(SkillRate / 10, true) with { hitCount = 10, arriveAction = Lands(Sfx.Boom_Dark, Fx.Dark_Inoculation) });
    }
}

public sealed class IceGolem(string figure) : BossEnemy(figure)
{
    const int Learns = 20;
    Vector3 skillPos;

    /// <summary>In the first steps of his dungeon he never gets to it.</summary>
    public override float SkillMaxTime => Scene.Battle.GetStep(Mode.Hp, true, Scene.Battle.GetAuto(Mode.Hp)) < Learns ? 50 : 6;
    public override float SkillRate => 6;

    protected override void NormalAttack(string eventName)
    {
        Strike(Blow(Normal) with { arriveAction = Lands(Sfx.Impact_Sound2, Fx.Water_FrostExplosion) });
    }

    protected override string SkillClip => "Attack2";
    protected override void SkillAction()
    {
        base.SkillAction();
        skillPos = AtTarget;
        Single.Effect.SetCircleZone(skillPos, 4, 1.8f, this);
    }

    /// <summary>Lays a trap of ice: it is ready after a moment, waits for five seconds, and is gone with the first who steps into it.</summary>
    protected override void SkillAttack(string eventName)
    {
        Sound(Sfx.Impact_Sound3, skillPos);
        Held<BattleEffect> ice = Single.Effect.SetEffect(Fx.Water_IceDropExplosion, skillPos);
        var info = Blow(skillPos, 4, SkillRate, true) with
        {
            moveInfo = new MoveTimeLine(skillPos, 5),
            firstHitAction = (struck, trap) =>
            {
                struck.AddState(new Freeze(3, false));
                trap.DestroyBullet();
            },
            endAction = () => ice.Now?.DestroyEffect(),
        };
        Held<BattleBullet> trap = Single.Effect.SetDelayBullet(Shot.None, info, new PierceType(), skillPos);
        Single.Effect.LetGo(this);
        GameManager.Later(this, .75, () => trap.Now?.StartBullet());
        Shake(.3f, .5f);
    }
}
