namespace Skill;

public partial class SpecialSkill
{
    public enum Name { None = -1, Hammer, Teleport, Element, Sweep, Heal, BigBang, Archer, NumOf }
}
