using Controller;
using static Blows;

namespace Monster;

/// <summary>A boss who fights: he walks and strikes like the others, and when his gauge is full he shows what he can.</summary>
public abstract partial class BossEnemy(string figure) : BossEntity(figure)
{
    /// <summary>So much free ground lies between his figure and whom he fights.</summary>
    public const float Apart = 1.5f;

    public override float SkillMaxTime => 6;
    public override float SkillRate => 5;

    /// <summary>At each event of his swing.</summary>
    protected abstract void NormalAttack(string eventName);
    protected virtual void SkillAttack(string eventName) { }
    /// <summary>Signs up what he will set up on the field.</summary>
    protected virtual void SetEffectObject() { }
    protected virtual string SkillClip => "Attack1";
    protected virtual float SkillPace => 1;
    /// <summary>Begins it. Who marks where it will strike does so here.</summary>
    protected virtual void SkillAction()
    {
        Single.Sound.PlaySfx(Single.Sound.SFX.Cast_Sound3);
        SetAnimation(SkillClip, SkillPace, SkillAttack, null);
    }

    public override void SetMonster(GameManager.FieldInfo field, GameManager.MonsterStat stat, bool isStage, bool isBattle)
    {
        base.SetMonster(field, stat, isStage, isBattle);
        unseen = false;
        rigController.Actor.Streaks = true; // until he falls: then he burns away
        ResetEnd();
        SetEffectObject();
    }

    public override void Act(double seconds)
    {
        if (!GameManager.IsGame) { Watch(); return; }
        if (isAlive)
        {
            if (IsBattle) EndTimeUpdate(seconds);
            BattleLogic(seconds);
        }
        if (unseen) StepIn();
        if (TargetEntity is { } target) Stand = Vector2.Lerp(Stand, Beside(target), .08f);
        base.Act(seconds);
    }

    /// <summary>What is lacking. Where the player leads the mage by hand, he is where he is seen.</summary>
    Vector2 Beside(Entity target)
    {
        if (GameManager.GetPlayerCharacter() is { moveMode: true }) return default;
        float away = Position.X - target.Position.X;
        // right above him, neither turns round: there he stays on the side that he looks from
        return new(MathF.CopySign(MathF.Max(0, Extent.X / 2 + Apart - MathF.Abs(away)), MathF.Abs(away) < .01f ? -AttackDirection.X : away), 0);
    }

    protected override Entity? Opponent => endStep == EndStep.Normal ? TargetEntity : null;

    protected override bool SkillCheck()
    {
        if (!SkillEnable) return false;
        skillTime = 0;
        entityStep = Step.Skill;
        AttackReady();
        SkillAction();
        Gather();
        return true;
    }

    protected override void NormalAction() =>
        rigController.SetAttackMonsterAnimation(SkeletonController.AniName.Attack, entityStat.currentAts, NormalAttack);

    /// <summary>A blow that it breaks off never falls.</summary>
    public override void SetStun()
    {
        DestroyBullet();
        CancelMove();
        base.SetStun();
    }

    /// <summary>Later in his skill, unless somebody stuns him before.</summary>
    protected void Amid(float delay, Action act) => SetDelayAction(delay, () => { if (entityStep == Step.Skill) act(); });

    public override void EntityDown(Entity? attackEntity)
    {
        if (!isAlive || EndsInstead()) return;
        base.EntityDown(attackEntity);
        Halt();
        DownEffect();
    }

    /// <summary>Seconds into his fall at which he hits the ground.</summary>
    const float Landing = .6f;
    /// <summary>Seconds into it at which all that he had spills out of him.</summary>
    const float Spent = .8f;
    /// <summary>Seconds into it from which it runs at half speed, so that he is seen to dissolve.</summary>
    const float HeartOut = .9f;
    public override double Falls => 1.05;
    /// <summary>By then it lies just above the ground.</summary>
    protected override (Vector3 At, double After) Spills => (Foot + Vector3.UnitY, Spent);

    void Thud()
    {
        Sound(Voice.Fall, Position);
        Show(Fx.None_BodySlam, Foot, 1.4f);
        Shake(.25f, .5f, whole: true);
    }

    /// <summary>He falls slowly and with a roar of light, and nobody has to look past him any more.</summary>
    public override void DownEffect()
    {
        if (unseen) Appear(); // felled from afar, before his entrance
        rigController.Actor.Streaks = false;
        GameManager.SlowDown(.45);
        GameManager.HoldBreath();
        Show(Fx.Light_SpiralsEnd, Foot, .55f);
        Sound(Sfx.Boom_Sound2, Position);
        Shake(.4f, .6f, whole: true);
        GameManager.SetDelayAction(Landing, Thud);
        GameManager.SetDelayAction(HeartOut, () => rigController.SetSpeed(.55f));
        rigController.SetAnimation(SkeletonController.AniName.Die, 1, moment => { if (moment == "End") Active = false; });
    }

    public override float Nearer => Nearness.Boss;
}
