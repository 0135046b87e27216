using static Single.Logic;

namespace Character;

/// <summary>From the player's growth to what the mage is worth in a fight. The mage screen shows the same numbers.</summary>
public sealed partial class PlayerCharacter
{
    public void UpdateDefaultStat(bool isInit)
    {
        var (s, sheet) = (playerMainStat, entityStat);
        double hp = GetTotalHp(s);
        // a lower maximum cuts the health, a higher one doesn't heal
        if (isInit || hp < sheet.DefMaxHp && hp < sheet.currentHp) sheet.currentHp = hp;
        sheet.DefMaxHp = hp;
        (sheet.DefAtk, sheet.DefAddDamage) = (GetTotalAtk(s), s.addDamage);
        (sheet.DefCriticalRate, sheet.DefCriticalDamage) = (s.criticalRate, s.criticalDamage);
        (sheet.DefNormalAttackDamage, sheet.DefEliteDamage, sheet.DefSummonAccel) = (s.normalAttackDamage, s.eliteDamage, s.summonAccel);
        (sheet.DefSkillSpeed, sheet.DefAts) = (s.skillSpeed, GetTotalAts(s));
        (sheet.DefMoveSpeed, sheet.DefAttackRange) = (GetSpeed(s), s.attackRange);
        (sheet.DefAccuracy, sheet.DefEvasion, sheet.DefResistance) = (s.accuracy, GetTotalEvasion(s), GetTotalResistance(s));
        (sheet.DefGuardRate, sheet.DefCrushRate, sheet.DefCrushDamage) = (GetTotalGuard(s), s.crushRate, s.crushDamage);

        SkillManager.CheckPlayerStat(this);
        entityHUD.SetMaxHp(sheet.DefMaxHp);
        entityHUD.SetHp(sheet.currentHp);
        UpdateStat();
    }

    /// <summary>Each source on top of those before, in percent.</summary>
    static double Together(params ReadOnlySpan<double> sources)
    {
        double total = 100;
        foreach (double source in sources) total *= 1 + source * Tool.Percent;
        return total - 100;
    }

    public static double GetTotalDefence(PlayerStat s) => Together(
        s.acceDef, s.transcendDef, s.dungeonDef, s.destinyDef, s.summonDef, s.stageDef, s.interactDef, s.waterDef, s.natureDef, s.costumeDef,
        s.rankDef, s.labDef, s.inventionDef, s.charmDef);

    public static double GetTotalDamageUp(PlayerStat s) => Together(
        s.allDamage, s.potentialDamage, s.awakeDamage, s.darkStoneDamage, s.bossDamage, s.cheerDamage, s.interactDamage, s.transcendDamage,
        s.dungeonDamage, s.destinyDamage, s.diaDamage, s.summonDamage, s.collectionDamage, s.bingoDamage, s.rankDamage, s.fireDamage,
        s.lightDamage, s.darkDamage, s.costumeDamage, s.labDamage, s.inventionDamage, s.charmDamage, s.adventDamage);

    public static double GetTotalHp(PlayerStat s) =>
        (1 + GetTotalDefence(s) * Tool.Percent) * (s.defHp + s.defArmorHp * (1 + s.perArmorHp * .01f));
    public static double GetTotalAtk(PlayerStat s) =>
        (1 + GetTotalDamageUp(s) * Tool.Percent) * (s.defAtk + s.defWeaponAtk * (1 + s.perWeaponAtk * .01f));

    public static float GetAts(PlayerStat s) => s.defAts * (1 + s.perAts * .01f);
    public static float GetSpeed(PlayerStat s) => s.defSpeed * (1 + s.perSpeed * .01f);
    public static bool IsMaxAts(PlayerStat s) => GetAts(s) >= PlayerStat.MaxAts;
    public static bool IsMaxEvasion(PlayerStat s) => s.evasion >= PlayerStat.MaxEvasion;
    public static bool IsMaxGuard(PlayerStat s) => s.guardRate >= PlayerStat.MaxGuard;
    public static bool IsMaxResistance(PlayerStat s) => s.resistance >= PlayerStat.MaxResistance;
    public static float GetTotalAts(PlayerStat s) => MathF.Min(GetAts(s), PlayerStat.MaxAts);
    public static float GetTotalEvasion(PlayerStat s) => MathF.Min(s.evasion, PlayerStat.MaxEvasion);
    public static float GetTotalGuard(PlayerStat s) => MathF.Min(s.guardRate, PlayerStat.MaxGuard);
    public static float GetTotalResistance(PlayerStat s) => MathF.Min(s.resistance, PlayerStat.MaxResistance);
}
