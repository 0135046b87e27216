namespace Scene;

public partial class Growth
{
    public enum Menu { Acce, Interact, Pet, Dark, Destiny, Lab }

    /// <summary>Options of accessories.</summary>
    public enum AcceOption
    {
        None = -1, AcceDef, SummonAccel, CriticalRate, AtkSpeed, PerSpeed, CrushRate, Resistance, Evasion,
    }

    /// <summary>Options of the dark stone.</summary>
    public enum DarkOption
    {
        None = -1, DarkStoneDamage, SummonAccel, CriticalRate, AtkSpeed, PerSpeed, GuardRate, Resistance, CrushRate,
    }

    /// <summary>Options of boss pets.</summary>
    public enum PetOption { None = -1, CheerDamage, PerWeaponAtk, PerArmorHp, Resistance, GuardRate, Evasion }
}
