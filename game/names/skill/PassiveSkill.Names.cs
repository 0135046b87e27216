namespace Skill;

public partial class PassiveSkill
{
    public enum Name
    {
        None = -1, DoubleAttack, Bounce, NormalDamage, Defense, SummonChaosDamage, SummonNormalDamage, NumOf,
    }
}
