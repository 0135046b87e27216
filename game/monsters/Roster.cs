using static Monster.Flight;

namespace Monster;

/// <summary>The crowd of the campaign, by the second part of their names: "Nature_Wolf" is a Wolf. In full where a namesake is somebody else.</summary>
public static class Roster
{
    public static readonly IReadOnlyDictionary<string, Foe> All = new Dictionary<string, Foe>
    {
        // ---- the many
        ["Cannon"] = new() { Throws = Shot.Fire_LiquidLava, From = new(1, 1), Flies = TimeArc, Pace = .5f, Height = 1 },
        ["Dino"] = new() { Throws = Shot.Water_GrenadeMissile_Small, From = new(1, 1), Flies = TimeArc, Pace = .5f, Height = 2 },
        ["Drake"] = new() { Build = Build.Elites, Throws = Shot.Water_LaserMissile, From = new(1, 1.5f), Flies = TimeArc, Pace = .5f, Height = 3, ArrivalSound = Sfx.Impact_Sound13 },
        ["Fish"] = new() { Throws = Shot.Water_Magic, From = new(2, 1.5f), Flies = Line, Pace = 15, Arrival = Fx.Water_MagicHit },
        ["FruitTree"] = new() { Arrival = Fx.Nature_ExplosionNormal },
        ["HatRabbit"] = new() { HopSeconds = .5f },
        ["Horn"] = new() { Throws = Shot.Fire_Arrow, From = new(1.5f, 1.5f), Flies = TimeLine, Pace = .5f },
        ["Nature_Jelly"] = new() { Damage = .5f }, // it smacks twice
        ["Water_JellyFish"] = new() { Throws = Shot.Water_Magic, From = new(0, 3), Flies = TimeArc, Pace = .8f, Height = 8 },
        ["MiniGolem"] = new() { Throws = Shot.Fire_LaserMissile, From = new(0, 1.8f), Flies = TimeLine, Pace = .1f },
        ["Monkey"] = new() { Arrival = Fx.Light_EnergyExplosion },
        ["PineCone"] = new() { Throws = Shot.Nature_Arrow, From = new(2, 2), Flies = Line, Pace = 25 },
        ["Rabbit"] = new() { Throws = Shot.Light_Magic, From = new(1.5f, .5f), Flies = Line, Pace = 10, Aim = Aim.HitPoint, Range = 1, Arrival = Fx.Light_MagicHit },
        ["Nature_Rhino"] = new() { Throws = Shot.Nature_Magic, From = new(1.5f, 1), Flies = Line, Pace = 10, Range = 1, Arrival = Fx.Nature_MagicHit },
        ["Scamp"] = new() { Throws = Shot.Dark_Poison, From = new(1, 1), Flies = Line, Pace = 20 },
        ["Scorpion"] = new() { Damage = .5f },
        ["Star"] = new() { On = "Attack", Throws = Shot.Water_Magic, From = new(1, 2), Flies = Line, Pace = 30, Arrival = Fx.Water_MagicHit },
        ["StoneCube"] = new() { Throws = Shot.Nature_Acid, From = new(1, 2), Flies = TimeArc, Pace = .5f, Height = 2 },
        ["ThiefAxe"] = new() { Build = Build.EliteSmall, ArrivalSound = Sfx.Swing_Sound, Lurks = "Idle1" },
        ["ThiefGun"] = new() { Build = Build.EliteSmall, Throws = Shot.Nature_Arrow, From = new(1.5f, 1), Flies = Line, Pace = 50, LaunchSound = Sfx.Gun_Sound, Lurks = "Idle1" },
        ["Turtle"] = new() { Throws = Shot.Fire_LiquidLava, From = new(0, 2), Flies = TimeArc, Pace = 1, Height = 5, Aim = Aim.Feet, Range = 3, Arrival = Fx.Fire_NovaArsenal, ArrivalSize = .5f },
        ["Water_Yeti"] = new() { Swing = "Attack1", Throws = Shot.Water_MagicSoft, From = new(1.5f, 2), Flies = TimeArc, Pace = .5f, Height = 3 },

        // ---- on the caravan road
        ["TreasureConch"] = new() { Arrival = Fx.Light_EnergyExplosion },
        ["TreasureDolphin"] = new() { Arrival = Fx.Water_MagicHit },
        ["TreasureRay"] = new() { Arrival = Fx.Light_EnergyExplosion },
        ["TreasureSpirit"] = new() { Arrival = Fx.Light_MagicHit },

        // ---- the hydra's other heads: they are out of reach
        ["HydraSub1"] = HydraHead with { Idle = "Idle_1", Swing = "Attack_1" },
        ["HydraSub2"] = HydraHead with { Idle = "Idle_2", Swing = "Attack_2" },

        // ---- who comes along on a raid: out of reach, and gone with their leader
        ["PirateFish"] = Shooter with { Throws = Shot.Dark_Poison, From = new(1, 2), Flies = Line, Pace = 40, Arrival = Fx.Dark_LaserExplosion },
        ["PirateMini"] = Shooter with { Throws = Shot.Dark_Poison, From = new(1, 2), Flies = TimeArc, Pace = .5f, Height = 3, Arrival = Fx.Dark_LaserExplosion },
        ["PiratePuffer"] = Minion with { Arrival = Fx.Dark_Nova, ArrivalSize = .5f },
        ["SnackCookie"] = Shooter with { Throws = Shot.Light_Small, From = new(0, 3), Flies = TimeArc, Pace = .5f, Height = 3, Arrival = Fx.Light_EnergyExplosion },
        ["SnackMini"] = Shooter with { Throws = Shot.Light_Small, From = new(1, 2), Flies = Line, Pace = 40, Arrival = Fx.Light_EnergyExplosion },
        ["SnackPudding"] = Minion with { Arrival = Fx.Light_Nova, ArrivalSize = .5f },

        // ---- the strong
        ["Devil1"] = new() { Build = Build.EliteSmall, LaunchSound = Sfx.Sword_Sound3 },
        ["Devil2"] = new() { Build = Build.EliteSmall, Throws = Shot.Light_Magic, From = new(.7f, 2.5f), Flies = Arc, Pace = 15, Height = 5, LaunchSound = Sfx.Skill_Sound4 },
        ["Devil3"] = new() { Build = Build.EliteSmall, Throws = Shot.Light_LaserMissile, From = new(1.4f, 1.2f), Flies = TimeLine, Pace = .1f, LaunchSound = Sfx.Skill_Sound2 },
        ["Mirror"] = new() { Build = Build.Elites, Throws = Shot.Light_Small, From = new(.7f, 3), Flies = TimeLine, Pace = .2f, HopSeconds = .2f, ArrivalSound = Sfx.Impact_Sound8 },
        ["Fire_Rhino"] = new() { Build = Build.Elites, Range = 3, Launch = Fx.None_BodySlam, LaunchSound = Sfx.Impact_Sound11 },
        ["SpikeDog"] = new() { Build = Build.Elites, Throws = Shot.Nature_Acid, From = new(-2, 6), Flies = TimeArc, Pace = .5f, Height = 5, Pierces = true, Arrival = Fx.Nature_AcidExplosion, ArrivalSound = Sfx.Skill_Sound6 },
        ["Wolf"] = new() { Build = Build.Elites, LaunchSound = Sfx.Impact_Sound12 },
        ["Treasure"] = new() { Build = Build.Elites, From = new(2, 2), Flies = Line, Pace = 10, LaunchSound = Sfx.Impact_Sound6, ByElement = Magic },
        ["TreasureDevil"] = new() { Build = Build.Elites, On = "Attack", LaunchSound = Sfx.Sword_Sound5 },
        ["TreasureMummy"] = new() { Build = Build.Elites, LaunchSound = Sfx.Sword_Sound },
    };

    static Foe Minion => new() { Build = Build.NonTarget };
    static Foe Shooter => Minion with { OnlyBursts = true };
    static Foe HydraHead => new()
    {
        Build = Build.NonTarget, On = "Attack", Throws = Shot.Water_LaserMissile, From = new(4, 3), Flies = TimeLine, Pace = .5f,
        LaunchSound = Sfx.Skill_Sound4, Dies = "Dead_1",
    };

    /// <summary>The row of a monster: its own, or that of its kind.</summary>
    public static Foe? Find(string monster) =>
        All.GetValueOrDefault(monster) ?? All.GetValueOrDefault(monster[(monster.IndexOf('_') + 1)..]);

    static Foe Magic(Entity.ElementType element, Foe foe) => element switch
    {
        Entity.ElementType.Fire => foe with { Throws = Shot.Fire_Magic, Arrival = Fx.Fire_MagicHit },
        Entity.ElementType.Water => foe with { Throws = Shot.Water_Magic, Arrival = Fx.Water_MagicHit },
        Entity.ElementType.Nature => foe with { Throws = Shot.Nature_Magic, Arrival = Fx.Nature_MagicHit },
        Entity.ElementType.Dark => foe with { Throws = Shot.Dark_Magic, Arrival = Fx.Dark_MagicHit },
        _ => foe with { Arrival = Fx.None_NormalMuzzle },
    };
}
