namespace Single;

/// <summary>
/// The stat sheet of one who fights: for each stat what it is by itself, and what its buffs make of it.
/// </summary>
public partial class Stat
{
    // single precision on purpose: saved builds and balance rest on these exact factors
    const float Percent = .01f;

    public double DefMaxHp, currentHp, DefAtk, currentAtk, DefAddDamage, currentAddDamage;
    public float DefCriticalRate, currentCriticalRate;
    public double DefCriticalDamage = 50, currentCriticalDamage;
    public float DefNormalAttackDamage, currentNormalAttackDamage, DefEliteDamage, currentEliteDamage;
    public float DefSummonAccel, currentSummonAccel, DefAts = .5f, currentAts, DefMoveSpeed = 3, currentMoveSpeed;
    public float DefSkillSpeed = 3, currentSkillSpeed, DefAccuracy, currentAccuracy, DefEvasion, currentEvasion;
    public float DefGuardRate, currentGuardRate, DefCrushRate, currentCrushRate, DefCrushDamage, currentCrushDamage;
    public float DefResistance, currentResistance, DefAttackRange = 2, currentAttackRange;
    public float DefAddDamagePer = 1, currentAddDamagePer, DefAddGoldPer, currentAddGoldPer;
    public float DefAddStonePer, currentAddStonePer, DefAddHighEquipTicketPer, currentAddHighEquipTicketPer;

    public readonly Entity? master;

    /// <summary>Slower than this nobody attacks: a speed of 0 would freeze him for ever.</summary>
    const float LeastAts = .05f;

    public Stat(Entity? entity, Stat? stat)
    {
        master = entity;
        if (stat == null) return;
        (DefMaxHp, DefAtk, DefAddDamage) = (stat.DefMaxHp, stat.DefAtk, stat.DefAddDamage);
        (DefCriticalRate, DefCriticalDamage) = (stat.DefCriticalRate, stat.DefCriticalDamage);
        (DefNormalAttackDamage, DefEliteDamage, DefSummonAccel) = (stat.DefNormalAttackDamage, stat.DefEliteDamage, stat.DefSummonAccel);
        (DefSkillSpeed, DefAts) = (stat.DefSkillSpeed, stat.DefAts);
        (DefMoveSpeed, DefAttackRange) = (stat.DefMoveSpeed, stat.DefAttackRange);
        (DefAccuracy, DefEvasion, DefResistance) = (stat.DefAccuracy, stat.DefEvasion, stat.DefResistance);
        (DefGuardRate, DefCrushRate, DefCrushDamage) = (stat.DefGuardRate, stat.DefCrushRate, stat.DefCrushDamage);
    }

    /// <summary>Makes all current values anew but the hp. Percentages compound, points add up.</summary>
    public void UpdateStat()
    {
        (currentAtk, currentAddDamage) = (DefAtk, DefAddDamage);
        (currentCriticalRate, currentCriticalDamage) = (DefCriticalRate, DefCriticalDamage);
        (currentNormalAttackDamage, currentEliteDamage, currentSummonAccel) = (DefNormalAttackDamage, DefEliteDamage, DefSummonAccel);
        (currentAts, currentMoveSpeed) = (DefAts, DefMoveSpeed);
        (currentSkillSpeed, currentAttackRange) = (DefSkillSpeed, DefAttackRange);
        (currentAccuracy, currentEvasion, currentResistance) = (DefAccuracy, DefEvasion, DefResistance);
        (currentGuardRate, currentCrushRate, currentCrushDamage) = (DefGuardRate, DefCrushRate, DefCrushDamage);
        (currentAddDamagePer, currentAddGoldPer) = (DefAddDamagePer, DefAddGoldPer);
        (currentAddStonePer, currentAddHighEquipTicketPer) = (DefAddStonePer, DefAddHighEquipTicketPer);

        foreach (var buff in buffList)
        {
            currentAtk += currentAtk * buff.buffAtkPer * Percent;
            currentAts += currentAts * buff.buffAtsPer * Percent;
            currentMoveSpeed += currentMoveSpeed * buff.buffMoveSpeedPer * Percent;
            currentAddDamagePer += currentAddDamagePer * buff.buffAddDamagePer * Percent;

            currentCriticalRate += buff.buffCriticalRate;
            currentCriticalDamage += buff.buffCriticalDamage;
            currentNormalAttackDamage += buff.buffNormalAttackDamage;
            currentSummonAccel += buff.buffSkillAccel;
            currentAccuracy += buff.buffAccuracy;
            currentEvasion += buff.buffEvasion;
            currentGuardRate += buff.buffGuardRate;
            currentCrushRate += buff.buffCrushRate;
            currentResistance += buff.buffResistance;
            currentAttackRange += buff.buffAttackRange;
            currentAddGoldPer += buff.buffAddGoldPer;
            currentAddStonePer += buff.buffAddStonePer;
            currentAddHighEquipTicketPer += buff.buffAddHighEquipTicketPer;
        }
        currentAts = MathF.Max(currentAts, LeastAts);
    }
}
