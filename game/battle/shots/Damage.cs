/// <summary>How much one hit weighs before anything that befalls it.</summary>
public abstract class Damage
{
    public float damageRate;
    public Single.Stat? bulletStat;
    /// <summary>The defender's sheet.</summary>
    public abstract double GetDamage(Single.Stat stat);
}

public sealed class DamageNone : Damage
{
    public override double GetDamage(Single.Stat stat) => 0;
}

/// <summary>By the attacker's attack at the moment of the hit.</summary>
public sealed class DamageAtk : Damage
{
    public DamageAtk(Single.Stat stat, float rate) => (bulletStat, damageRate) = (stat, rate);
    public bool Is(Single.Stat stat, float rate) => bulletStat == stat && damageRate == rate;
    public override double GetDamage(Single.Stat stat) => bulletStat!.currentAtk * damageRate;
}

/// <summary>By the defender's full health.</summary>
public sealed class DamageTarHp : Damage
{
    public DamageTarHp(Single.Stat stat, float rate) => (bulletStat, damageRate) = (stat, rate);
    public override double GetDamage(Single.Stat stat) => stat.DefMaxHp * damageRate;
}

public sealed class DamageValue(double damage) : Damage
{
    public readonly double damageValue = damage;
    public override double GetDamage(Single.Stat stat) => damageValue;
}
