namespace Skill;

public partial class ActiveSkill
{
    public enum Name { None = -1, Water, Nature, Fire, Dark, Light, NumOf }
}
