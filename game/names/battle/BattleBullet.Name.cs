public partial class BattleBullet
{
    /// <summary>What flies. None strikes without being seen.</summary>
    public new enum Name
    {
        None,
        NormalBullet, WindBullet, WhiteWhirlwind, BigRock,
        Light_Arrow, Light_Small, Light_Magic, Light_MagicSoft, Light_MilatasSword, Light_NukeMissile,
        Light_EnergyMissile, Light_FloorTrail, Light_LaserMissile, Light_Spear, Light_Gold, Light_GoldLine,
        Dark_Arrow, Dark_BlackPoison, Dark_Magic, Dark_MagicSoft, Dark_LaserMissile, Dark_Poison, Dark_Projectile,
        Dark_SlashSpin, Dark_FireSlashSpin, Dark_Universe, Dark_Soul, Dark_Monster, Dark_MagicMissile,
        Fire_Arrow, Fire_Magic, Fire_Magic_Big, Fire_MagicSoft, Fire_LaserMissile, Fire_LiquidLava, Fire_MissileNormal,
        Fire_MissileNormal_Small, Fire_MissileNormal_Big, Fire_MissileMega, Fire_Projectile, Fire_Cheese,
        Fire_Cheese_Break, Fire_WaveBullet, Fire_Drop, Fire_StylizedProjectile, Fire_ExplosionBall,
        Water_Arrow, Water_Magic, Water_Magic_Big, Water_MagicSoft, Water_LaserMissile, Water_GrenadeMissile,
        Water_GrenadeMissile_Small, Water_FloorTrail, Water_Tornado, Water_WaveBullet, Water_Drop, Water_Bullet,
        Nature_Arrow, Nature_Magic, Nature_MagicSoft, Nature_Acid, Nature_Whirlwind, Nature_ExplosionBall,
    }
}
