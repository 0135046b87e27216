namespace Skill;

// The kinds themselves are still to come: until then a learned one does nothing.
public partial class SpecialSkill
{
    public static SpecialSkill? GetSkill(Name skill, int level, CharacterEntity character) => null;
}

public partial class LabItemSkill
{
    public static LabItemSkill? GetSkill(int index, CharacterEntity character) => null;
}

public partial class ActiveSkill
{
    public static ActiveSkill? GetSkill(Name skill, int level, CharacterEntity character) => null;
}
