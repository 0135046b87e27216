using Cost = Scene.Equipment.InfoData;

namespace Skill;

public partial class ActiveSkill
{
    /// <summary>A level of a spell; it is cast after so many normal attacks.</summary>
    public sealed record Info(
        int coolCount, float damageRate, float skillTime, int skillCount, float subRate, int subCount, double haveStat, Cost[] equip);
}

public partial class PassiveSkill
{
    public sealed record Info(float skillRate, float skillTime, int skillCount, Cost[] equip);
}

public partial class SpecialSkill
{
    /// <summary>A level of a special skill. It cools by attacks or by seconds; the other one of the two is 0.</summary>
    public sealed record Info(
        bool IsCount, int CoolCount, float CoolTime, float SkillRate, float SkillTime, int SkillCount, float SubRate, double HaveStat, int OpenCount);
}
