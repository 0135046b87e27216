/*
 * Turns a laboratory item into the object that SkillManager asks about waits, states and the
 * party. GetSkill picks the class by the row's SkillIndex and runs its first party check; the
 * virtual methods here answer neutrally, so a subclass overrides just what it changes.
 */
using Row = Scene.Growth.LabItemInfo;

namespace Skill;

/// <summary>What an invention of the laboratory changes about a mage's other skills.</summary>
public abstract partial class LabItemSkill(int item, Row row, CharacterEntity mage)
{
    protected readonly int itemIndex = item;
    protected readonly Row skillInfo = row;
    protected readonly CharacterEntity entity = mage;

    /// <summary>Most inventions only lift the player's own strength.</summary>
    public static LabItemSkill? GetSkill(int index, CharacterEntity character)
    {
        // A negative index means no item and must be turned away before the list is read.
        if (index < 0) return null;
        var row = Single.Logic.LabItemInfoList[index];
        LabItemSkill? made = row.SkillIndex switch
        {
            1 => new Item1(index, row, character),
            2 => new Item2(index, row, character),
            3 => new Item3(index, row, character),
            4 => new Item4(index, row, character),
            5 => new Item5(index, row, character),
            _ => null,
        };
        // Without this, Item5 would give no buff until the next CheckParty.
        made?.RestartCheck();
        return made;
    }

    public virtual void SpecialStartCheck(SpecialSkill.Name skill) { }
    public virtual float SpecialCoolCheck(SpecialSkill.Name skill) => 1;
    public virtual int ActiveCoolCheck(ActiveSkill.Name skill) => 0;
    public virtual void PartyCheck() { }
    public virtual void SetStateCheck(State state) { }
    public virtual void RemoveCheck() { }
    public void RestartCheck() => PartyCheck();
}
