using Kind = Summon.Name;

/// <summary>What follows from a dragon's kind and level alone.</summary>
public partial class Summon
{
    public static string GetName(Name name) => name.ToString();
    /// <summary>Its skill's sentence is found by this.</summary>
    public static string GetName(Name name, Step step) => $"{name}_{step}";
    public static string GetID(Name name, int level) => $"{name}_{level + 1}";

    /// <summary>A dragon is a child for two levels and half grown for two more.</summary>
    public static Step GetStep(int level) => level switch { < 2 => Step.Kid, < 4 => Step.Teen, _ => Step.Adult };

    /// <summary>How rare one so grown is, beside gear.</summary>
    public static Single.Item.Grade GetGrade(int level) =>
        GetStep(level) switch { Step.Kid => Single.Item.Grade.J, Step.Teen => Single.Item.Grade.D, _ => Single.Item.Grade.U };

    /// <summary>The clip of its skill, where its kind has no names of its own.</summary>
    public static string GetSkillAnimation(Name name, int level)
    {
        string clip = Single.Logic.GetSummonElement(name) switch
        {
            Entity.ElementType.Light => "L_skill", Entity.ElementType.Fire => "F_skill", Entity.ElementType.Water => "I_skill",
            Entity.ElementType.Nature => "N_skill", _ => "D_skill",
        };
        return GetStep(level) is > Step.Kid and var step ? $"{clip}{(int)step}" : clip;
    }

    public static float GetAccelRate(float accel) => accel / (accel + 100);
    public static float GetAccelCoolTime(float time, float accel) => time * (1 - GetAccelRate(accel));

    /// <summary>Whoever has broken his limit wears that at any level.</summary>
    public static string GetSkinName(Name name, int level, bool isLimit)
    {
        string group = name switch
        {
            >= Kind.Light_Magic and <= Kind.Light_DragonPet => "light",
            Kind.Dark_DragonPet or Kind.Dark_Warrior => "dark",
            Kind.Fire_Rat => "fire",
            Kind.Water_Reindeer => "ice",
            Kind.Nature_Sprout or Kind.Nature_Tiger => "nature",
            _ => "",
        };
        if (isLimit) return group is "" or "light" ? "Skin3" : group + "_Skin3";
        return (group, GetStep(level)) switch
        {
            ("", Step.Kid) => "Skin",
            ("", var step) => $"Skin{(int)step}",
            (_, Step.Kid) => group,
            (_, var step) => $"{group}_Skin{(int)step}",
        };
    }
}
