/*
 * Holds five laboratory effects, each built by overriding answers of LabItemSkill. Items 1 to 4
 * keep no state and act just when they are asked, while Item5 remembers the buff it gave so that
 * it can take it back.
 */
using Row = Scene.Growth.LabItemInfo;

namespace Skill;

/// <summary>A hammer blow lets the leading dragon rest faster.</summary>
public sealed class Item1(int item, Row row, CharacterEntity mage) : LabItemSkill(item, row, mage)
{
    public override void SpecialStartCheck(SpecialSkill.Name skill)
    {
        // The pattern also fails when there is no leader, while its skill is active, or when its
        // CurrentSkillTime is not above 0.
        if (skill != SpecialSkill.Name.Hammer || entity.summonLeader is not { isSkillActive: false, CurrentSkillTime: > 0 } leader) return;
        leader.AddCoolTime(-skillInfo.SkillTime);
        Controller.GameController.SetSummonTimeBack(leader);
    }
}

/// <summary>Marks weigh more from the first one on.</summary>
public sealed class Item2(int item, Row row, CharacterEntity mage) : LabItemSkill(item, row, mage)
{
    public override void SetStateCheck(State state)
    {
        // Passes the difference, not the target: with SkillCount 3 and a count of 1 it adds 2.
        if (state.StateName == State.Name.Mark) state.AddCount(skillInfo.SkillCount - state.GetCount());
    }
}

/// <summary>The broom is ready sooner.</summary>
public sealed class Item3(int item, Row row, CharacterEntity mage) : LabItemSkill(item, row, mage)
{
    public override float SpecialCoolCheck(SpecialSkill.Name skill) => skill == SpecialSkill.Name.Sweep ? 1 - skillInfo.SkillRate * .01f : 1;
}

/// <summary>The spell asks for fewer attacks.</summary>
public sealed class Item4(int item, Row row, CharacterEntity mage) : LabItemSkill(item, row, mage)
{
    public override int ActiveCoolCheck(ActiveSkill.Name skill) => -skillInfo.SkillCount;
}

/// <summary>More attack for a party without light and dark.</summary>
public sealed class Item5(int item, Row row, CharacterEntity mage) : LabItemSkill(item, row, mage)
{
    Entity.Buff? skillBuff;

    public override void RemoveCheck()
    {
        entity.RemoveBuff(skillBuff, true);
        skillBuff = null;
    }

    public override void PartyCheck()
    {
        // The old buff goes first, so repeated checks do not stack it and a party that no longer
        // qualifies loses it.
        RemoveCheck();
        // A mage without a spell fails here too. The empty party needs its own test, because
        // Exists finds no chaos dragon in it and would let the buff through.
        if (entity.ActiveSkill is not { skillName: not (ActiveSkill.Name.Dark or ActiveSkill.Name.Light) } || entity.summonList.Count == 0
            || entity.summonList.Exists(dragon => Single.Logic.IsChaosSummon(dragon.SummonName))) return;
        var buff = Entity.Buff.GetSimpleBuff(Entity.Buff.BuffName.LabItem_Atk, false, true);
        buff.buffAtkPer = skillInfo.SkillRate;
        skillBuff = entity.AddBuff(buff, EntityHUD.IconInfo.GetLabItemIcon(itemIndex));
    }
}
