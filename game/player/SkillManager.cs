/*
 * Hands each event of a fight to the skills of one mage and keeps no state of its own. Plain
 * notices run through the passive list, the special list or both; hits and dragon attacks multiply
 * the answers of the passives; moves and attacks end at the first special skill that answers true.
 * Questions about waits go to LabItemSkill, which may be null and then gives a neutral value. The
 * loops walk the lists themselves, so an answer must not add entries to the list it is called
 * from.
 */
using Monster;
using Skill;

namespace Single.Manager;

/// <summary>The fight reports what happens, and each report goes to the mage's skills that it concerns. Several answers become one.</summary>
public static class SkillManager
{
    /// <summary>
    /// ActiveSkill.StartSkill raises this before Begin and the gesture, so an answer here takes
    /// effect ahead of the spell's own preparation.
    /// </summary>
    public static void CheckAttackTrigger(CharacterEntity character)
    {
        foreach (var skill in character.PassiveSkillList.Values) skill.AttackCheck();
        foreach (var skill in character.SpecialSkillList.Values) skill.AttackCheck();
    }

    public static void UpdateTimeTrigger(CharacterEntity character, float deltaTime)
    {
        foreach (var skill in character.PassiveSkillList.Values) skill.TimeCheck(deltaTime);
        foreach (var skill in character.SpecialSkillList.Values) skill.TimeCheck(deltaTime);
    }

    public static void CheckNormalAttackTrigger(CharacterEntity character, MonsterEntity target, string aniName)
    {
        foreach (var skill in character.PassiveSkillList.Values) skill.NormalAttackCheck(target, aniName);
    }

    public static void CheckNormalArriveTrigger(CharacterEntity character, MonsterEntity target)
    {
        foreach (var skill in character.PassiveSkillList.Values) skill.NormalArriveCheck(target);
    }

    public static void CheckMonsterHitTrigger(Entity? attacker, Entity hitEntity)
    {
        // Null fails the pattern as well, so a hit without an attacker ends here.
        if (attacker is not CharacterEntity character) return;
        foreach (var skill in character.PassiveSkillList.Values) skill.AttackHitCheck(hitEntity);
    }

    public static void CheckKillTrigger(Entity? attacker, Entity killEntity)
    {
        if (attacker is not CharacterEntity character) return;
        foreach (var skill in character.PassiveSkillList.Values) skill.KillCheck(killEntity);
    }

    public static void CheckSkillTrigger(CharacterEntity character)
    {
        foreach (var skill in character.PassiveSkillList.Values) skill.SkillCheck();
    }

    public static void CheckGetPassiveSkill(CharacterEntity character)
    {
        foreach (var skill in character.PassiveSkillList.Values) skill.GetSkillCheck();
    }

    public static void CheckBattleStart(Entity friend)
    {
        if (friend is not CharacterEntity character) return;
        foreach (var skill in character.PassiveSkillList.Values) skill.BattleStartCheck();
    }

    /// <summary>
    /// Archer answers with a full restart, so calling this without a real change of spell costs the
    /// mage his archers.
    /// </summary>
    public static void CheckActiveChange(CharacterEntity character)
    {
        foreach (var skill in character.SpecialSkillList.Values) skill.ActiveChangeCheck();
    }

    /// <summary>
    /// Each skill receives the same Buff object, so one that needs other values must alter a copy,
    /// as Archer does.
    /// </summary>
    public static void CheckSetBuff(CharacterEntity character, Entity.Buff buff)
    {
        foreach (var skill in character.SpecialSkillList.Values) skill.SetBuffCheck(buff);
    }

    public static void CheckPlayerStat(CharacterEntity character)
    {
        foreach (var skill in character.SpecialSkillList.Values) skill.PlayerStatCheck();
    }

    // factors multiply
    public static float CheckHitTrigger(CharacterEntity character, Entity? attackEntity)
    {
        // Starts at the neutral 1, which an empty list returns. A Defense with skillRate 20 turns
        // it into .8.
        float rate = 1;
        foreach (var skill in character.PassiveSkillList.Values) rate *= skill.HitCheck(attackEntity);
        return rate;
    }

    public static float CheckSummonAttack(CharacterEntity character, Summon summon)
    {
        float rate = 1;
        foreach (var skill in character.PassiveSkillList.Values) rate *= skill.SummonAttackCheck(summon);
        return rate;
    }

    // the first that acts is the only one
    public static bool CheckMove(CharacterEntity character, float distance)
    {
        foreach (var skill in character.SpecialSkillList.Values)
            if (skill.MoveCheck(distance)) return true;
        return false;
    }

    /// <summary>
    /// Asking is acting: Archer answers through Strikes, which starts the skill before it returns
    /// true, so this must not be called merely to look.
    /// </summary>
    public static bool CheckAttack(CharacterEntity character)
    {
        foreach (var skill in character.SpecialSkillList.Values)
            if (skill.SpecialAttackCheck()) return true;
        return false;
    }

    public static bool CheckNormalAttack(CharacterEntity character)
    {
        foreach (var skill in character.SpecialSkillList.Values)
            if (skill.SpecialNormalCheck()) return true;
        return false;
    }

    public static List<string?> CheckAddDamageRank(CharacterEntity character) =>
        [.. character.SpecialSkillList.Values.Select(skill => skill.AddDamageRank())];

    public static void CheckSpecialSkill(CharacterEntity character, SpecialSkill.Name skill) =>
        character.LabItemSkill?.SpecialStartCheck(skill);
    /// <summary>
    /// 1 is neutral because WaitAnew multiplies by it: a Sweep with a full wait of 20 and an Item3
    /// of SkillRate 25 waits 20 * .75 = 15.
    /// </summary>
    public static float CheckSpecialCool(CharacterEntity character, SpecialSkill.Name skill) =>
        character.LabItemSkill?.SpecialCoolCheck(skill) ?? 1;
    /// <summary>
    /// 0 is neutral because StartMaxCoolCount adds it: a coolCount of 10 with an Item4 of
    /// SkillCount 2 becomes 8.
    /// </summary>
    public static int CheckActiveCool(CharacterEntity character, ActiveSkill.Name skill) => character.LabItemSkill?.ActiveCoolCheck(skill) ?? 0;
    public static void CheckParty(CharacterEntity character) => character.LabItemSkill?.PartyCheck();
    public static void CheckSetState(CharacterEntity character, State state) => character.LabItemSkill?.SetStateCheck(state);
}
