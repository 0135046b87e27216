/*
 * Builds the passive skills by name and holds their effects: further shots, a lasting buff, and
 * factors for hits and for the attacks of dragons. The reports of SkillManager drive them, and
 * each asks Works at the moment of the report, so a trait can fall silent and come back without
 * being rebuilt. RemoveCheck does not ask, and takes a buff back regardless.
 */
using Monster;

namespace Skill;

public partial class PassiveSkill
{
    public static PassiveSkill GetSkill(Name skill, int level, CharacterEntity character) => skill switch
    {
        Name.DoubleAttack => new DoubleAttack(character, level),
        Name.Bounce => new Bounce(character, level),
        Name.NormalDamage => new NormalDamage(character, level),
        Name.Defense => new Defense(character, level),
        Name.SummonChaosDamage => new ChaosDamage(character, level),
        Name.SummonNormalDamage => new SummonNormalDamage(character, level),
        _ => throw new ArgumentException($"there is no passive skill {skill}"),
    };

    protected bool Works => entity.GetSkillEnable(false);
    protected float Rate => skillInfo.skillRate * .01f;
}

/// <summary>More normal shots, at those beside the target.</summary>
public sealed class DoubleAttack(CharacterEntity mage, int level) : PassiveSkill(Name.DoubleAttack, mage, level)
{
    public override void NormalAttackCheck(MonsterEntity target, string aniName)
    {
        if (!Works) return;
        // The target's own shot counts as one of skillCount, so 3 leaves 2 for its neighbours and
        // 1 leaves none.
        int left = skillInfo.skillCount - 1;
        foreach (var monster in entity.FindMonsterList(target.Position, 8))
        {
            if (left <= 0) return;
            if (monster == target) continue;
            left--;
            entity.NormalShot(monster, aniName, .8f, isExtra: true);
        }
    }
}

/// <summary>A normal shot that goes on from one to the next.</summary>
public sealed class Bounce(CharacterEntity mage, int level) : PassiveSkill(Name.Bounce, mage, level)
{
    public override void NormalArriveCheck(MonsterEntity target) { if (Works) BoundAttack(target, 0); }

    /// <summary>
    /// Each landing calls this again through arriveAction with a higher count. With skillCount 2
    /// the calls at 0 and 1 shoot and the call at 2 stops, which makes two bounces; the chain ends
    /// sooner if no other monster is found around the target.
    /// </summary>
    void BoundAttack(MonsterEntity target, int boundCount)
    {
        if (boundCount >= skillInfo.skillCount || entity.FindRandomMonster(target.Position, 20, target) is not { } next)
            return;
        var start = target.hitTrans.Position;
        var info = entity.BlowAt(next, entity.NormalDamageRate);
        info.moveInfo = new MoveTimeParabola(start, .5f, 3);
        // The target may be gone by the time the shot lands, so it is asked for again through Now,
        // and the chain ends if there is none.
        Held<MonsterEntity> aimed = next;
        info.arriveAction = point =>
        {
            Single.Effect.SetEffect(Fx.None_NormalExplosion, point);
            if (aimed.Now is { } from) BoundAttack(from, boundCount + 1);
        };
        Single.Effect.SetLookEffect(Fx.None_NormalMuzzle, start, next.hitTrans.Position + new System.Numerics.Vector3(0, 3, 0));
        Single.Effect.ShotBullet(Shot.NormalBullet, info, new NormalType(), start);
    }
}

/// <summary>A standing bonus. It is given again after each reset of the mage's buffs.</summary>
public sealed class NormalDamage(CharacterEntity mage, int level) : PassiveSkill(Name.NormalDamage, mage, level)
{
    /// <summary>
    /// The buff last given, kept so that RemoveCheck can name it; null until a GetSkillCheck finds
    /// the skill at work.
    /// </summary>
    Entity.Buff? passiveBuff;

    public override void GetSkillCheck()
    {
        if (!Works) return;
        var buff = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.Passive_Normal, false, false);
        buff.buffNormalAttackDamage = skillInfo.skillRate;
        passiveBuff = entity.AddBuff(buff);
    }

    public override void RemoveCheck() => entity.RemoveBuff(passiveBuff, true);
}

public sealed class Defense(CharacterEntity mage, int level) : PassiveSkill(Name.Defense, mage, level)
{
    public override float HitCheck(Entity? attackEntity) => Works ? 1 - Rate : 1;
}

/// <summary>Stronger dragons of light and dark.</summary>
public sealed class ChaosDamage(CharacterEntity mage, int level) : PassiveSkill(Name.SummonChaosDamage, mage, level)
{
    public override float SummonAttackCheck(Summon summon) =>
        Works && Single.Logic.IsChaosSummon(summon.SummonName) ? 1 + Rate : 1;
}

/// <summary>Stronger dragons of the other elements.</summary>
public sealed class SummonNormalDamage(CharacterEntity mage, int level) : PassiveSkill(Name.SummonNormalDamage, mage, level)
{
    /// <summary>
    /// The condition is the opposite of ChaosDamage's, so a mage with both raises a given dragon by
    /// just one of them: with rates of 30 there and 10 here, an ordinary dragon gets 1 * 1.1.
    /// </summary>
    public override float SummonAttackCheck(Summon summon) =>
        Works && !Single.Logic.IsChaosSummon(summon.SummonName) ? 1 + Rate : 1;
}
