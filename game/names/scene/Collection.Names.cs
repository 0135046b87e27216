namespace Scene;

public partial class Collection
{
    public new enum Name { A, B, C, D, E, F, G, H, I, J }

    public enum StatName
    {
        PerWeaponAtk, PerArmorHp, GuardRate, Evasion, CrushRate, CrushDamage, SkillSpeed, Resistance, Accuracy,
        MoveSpeed,
    }
}
