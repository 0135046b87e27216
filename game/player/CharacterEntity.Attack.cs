using Monster;

/// <summary>The normal attack: a swing of the staff whose "Attack" moment lets a shot fly.</summary>
public abstract partial class CharacterEntity
{
    int normalIndex;

    protected void NormalAttackCheck()
    {
        if (!SummonNormalAttackCheck()) return;
        entityStep = Step.Attack;
        var swings = skinInfo.AttackString;
        normalIndex = (normalIndex + 1) % swings.Length;
        string name = swings[normalIndex];
        rigController.SetAttackAnimation(name, entityStat.currentAts, moment =>
        {
            if (moment == "Attack") Strike(name);
            else if (moment == "End")
            {
                SkillManager.CheckAttackTrigger(this);
                ActiveSkill?.UseCoolCount();
            }
        });
    }

    void Strike(string name)
    {
        Single.Sound.PlaySfx(skinInfo.AttackSfx, Position, .2f);
        if (Slash(name, IsFlip) is { } slash) Single.Effect.SetFlipEffect(slash, GetLocalAttackPos(1, 2, 0), IsFlip);
        if (targetEntity is not { } at) return; // gone since the swing began, with nobody in his place
        SkillManager.CheckNormalAttackTrigger(this, at, name);
        Single.Effect.SetLookEffect(Wind(name) ? Fx.None_WindStart : Fx.None_NormalMuzzle, ShotStart(name), at.hitTrans.Position + 3 * Vector3.UnitY);
        NormalShot(at, name, .5f);
    }

    static bool Wind(string swing) => swing is "Attack1" or "Attack1_1" or "Attack1_2";
    Vector3 ShotStart(string swing) => GetLocalAttackPos(1.5f, Wind(swing) ? 1.5f : 2, 0);

    /// <summary>One shot of a swing, on its way for this share of it.</summary>
    public void NormalShot(MonsterEntity at, string swing, float share, bool isExtra = false)
    {
        var start = ShotStart(swing);
        var info = this.BlowAt(at, NormalDamageRate);
        info.isNormalEffect = false;
        info.moveInfo = new MoveTimeLine(start, share / entityStat.currentAts);
        Held<MonsterEntity> aimed = at;
        info.arriveAction = point =>
        {
            // an extra shot goes on from whom it was meant for, the mage's own from whom he fights now
            if ((isExtra ? aimed : target).Now is { } from) SkillManager.CheckNormalArriveTrigger(this, from);
            Single.Effect.SetEffect(Wind(swing) ? Fx.None_WindHit : Fx.None_NormalExplosion, point);
        };
        Single.Effect.ShotBullet(Wind(swing) ? BattleBullet.Name.WindBullet : BattleBullet.Name.NormalBullet, info, new NormalType(), start);
    }

    static Fx? Slash(string swing, bool left) => swing switch
    {
        "Attack" => Fx.None_NormalSlash,
        "Attack_1" => Fx.None_NormalSlash_Side,
        "Attack2" => left ? Fx.None_NormalSlash_DtoU : Fx.None_NormalSlash_UtoD,
        "Attack2_1" => left ? Fx.None_NormalSlash_UtoD : Fx.None_NormalSlash_DtoU,
        _ => null,
    };
}
