namespace Single;

public partial class Logic
{
    /// <summary>Rule tables write these names, word keys end in them ("Stat_Atk").</summary>
    public enum StatName
    {
        None = -1, Wisdom, Agility, Health, Luck, AllAbility, Hp, DefHp, DefArmorHp, PerArmorHp, Defence, AcceDef,
        TranscendDef, DungeonDef, DestinyDef, SummonDef, StageDef, InteractDef, WaterDef, NatureDef, CostumeDef,
        RankDef, LabDef, InventionDef, CharmDef, Atk, DefAtk, DefWeaponAtk, PerWeaponAtk, Damage, AllDamage,
        PotentialDamage, AwakeDamage, DarkStoneDamage, BossDamage, CheerDamage, InteractDamage, TranscendDamage,
        DungeonDamage, DestinyDamage, DiaDamage, SummonDamage, CollectionDamage, BingoDamage, RankDamage, FireDamage,
        LightDamage, DarkDamage, CostumeDamage, LabDamage, InventionDamage, CharmDamage, AdventDamage, AtkSpeed,
        DefAtkSpeed, PerAtkSpeed, Speed, DefSpeed, PerSpeed, NormalAttackDamage, EliteDamage, CriticalRate,
        CriticalDamage, CrushRate, CrushDamage, SkillSpeed, SummonAccel, GuardRate, Resistance, Evasion, Accuracy,
        AttackRange, AddDamage, ExpRate, GoldRate, StoneRate, NumOf,
    }

    /// <summary>Counters of play that turn into levels, and those into a stat.</summary>
    public enum BuffStat { Awake, Stage, Bingo, Collection, Dia, SummonAtk, SummonHp, CostumeAtk, CostumeHp, NumOf }
}
