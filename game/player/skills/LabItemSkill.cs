namespace Skill;

/// <summary>What an invention of the laboratory changes about a mage's other skills.</summary>
public abstract partial class LabItemSkill
{
    public virtual void SpecialStartCheck(SpecialSkill.Name skill) { }
    public virtual float SpecialCoolCheck(SpecialSkill.Name skill) => 1;
    public virtual int ActiveCoolCheck(ActiveSkill.Name skill) => 0;
    public virtual void PartyCheck() { }
    public virtual void SetStateCheck(State state) { }
    public virtual void RemoveCheck() { }
    public virtual void RestartCheck() { }
}
