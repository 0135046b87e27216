/// <summary>What sits on one while a buff or state lasts.</summary>
public partial class BuffEffect
{
    public enum Name { Light_Shield, Heal, Reverse, BossAuraRing, Talk, Dark_AuraRing, Nature_EnchantedGround, Stun }
}
