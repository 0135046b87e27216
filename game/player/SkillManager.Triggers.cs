using Monster;
using Skill;

namespace Single.Manager;

/// <summary>What is reported, and how several answers become one.</summary>
public static partial class SkillManager
{
    public static void CheckAttackTrigger(CharacterEntity character)
    {
        foreach (var skill in Passives(character)) skill.AttackCheck();
        foreach (var skill in Specials(character)) skill.AttackCheck();
    }

    public static void UpdateTimeTrigger(CharacterEntity character, float deltaTime)
    {
        foreach (var skill in Passives(character)) skill.TimeCheck(deltaTime);
        foreach (var skill in Specials(character)) skill.TimeCheck(deltaTime);
    }

    public static void CheckNormalAttackTrigger(CharacterEntity character, MonsterEntity target, string aniName)
    {
        foreach (var skill in Passives(character)) skill.NormalAttackCheck(target, aniName);
    }

    public static void CheckNormalArriveTrigger(CharacterEntity character, MonsterEntity target)
    {
        foreach (var skill in Passives(character)) skill.NormalArriveCheck(target);
    }

    public static void CheckMonsterHitTrigger(Entity? character, Entity hitEntity)
    {
        foreach (var skill in Passives(character)) skill.AttackHitCheck(hitEntity);
    }

    public static void CheckKillTrigger(Entity? character, Entity killEntity)
    {
        foreach (var skill in Passives(character)) skill.KillCheck(killEntity);
    }

    public static void CheckSkillTrigger(CharacterEntity character)
    {
        foreach (var skill in Passives(character)) skill.SkillCheck();
    }

    public static void CheckGetPassiveSkill(CharacterEntity character)
    {
        foreach (var skill in Passives(character)) skill.GetSkillCheck();
    }

    public static void CheckBattleStart(Entity character)
    {
        foreach (var skill in Passives(character)) skill.BattleStartCheck();
    }

    public static void CheckActiveChange(CharacterEntity character)
    {
        foreach (var skill in Specials(character)) skill.ActiveChangeCheck();
    }

    public static void CheckSetBuff(Entity character, Entity.Buff buff)
    {
        foreach (var skill in Specials(character)) skill.SetBuffCheck(buff);
    }

    public static void CheckPlayerStat(Entity character)
    {
        foreach (var skill in Specials(character)) skill.PlayerStatCheck();
    }

    // factors multiply
    public static float CheckHitTrigger(CharacterEntity character, Entity? attackEntity)
    {
        float rate = 1;
        foreach (var skill in Passives(character)) rate *= skill.HitCheck(attackEntity);
        return rate;
    }

    public static float CheckSummonAttack(CharacterEntity character, Summon summon)
    {
        float rate = 1;
        foreach (var skill in Passives(character)) rate *= skill.SummonAttackCheck(summon);
        return rate;
    }

    // the first that acts is the only one
    public static bool CheckMove(CharacterEntity character, float distance)
    {
        foreach (var skill in Specials(character))
            if (skill.MoveCheck(distance)) return true;
        return false;
    }

    public static bool CheckAttack(CharacterEntity character)
    {
        foreach (var skill in Specials(character))
            if (skill.SpecialAttackCheck()) return true;
        return false;
    }

    public static bool CheckNormalAttack(CharacterEntity character)
    {
        foreach (var skill in Specials(character))
            if (skill.SpecialNormalCheck()) return true;
        return false;
    }

    public static List<string?> CheckAddDamageRank(Entity character) =>
        [.. Specials(character).Select(skill => skill.AddDamageRank())];

    public static void CheckSpecialSkill(CharacterEntity character, SpecialSkill.Name skill) =>
        Item(character)?.SpecialStartCheck(skill);
    public static float CheckSpecialCool(Entity character, SpecialSkill.Name skill) =>
        Item(character)?.SpecialCoolCheck(skill) ?? 1;
    public static int CheckActiveCool(Entity character, ActiveSkill.Name skill) => Item(character)?.ActiveCoolCheck(skill) ?? 0;
    public static void CheckParty(Entity character) => Item(character)?.PartyCheck();
    public static void CheckSetState(Entity character, State state) => Item(character)?.SetStateCheck(state);
}
