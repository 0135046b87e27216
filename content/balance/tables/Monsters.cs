namespace Balance;

/// <summary>Everyone who can be fought. HP and attack are shares of what the stage gives: a boss of 30 has 30 times its HP.</summary>
static class Monsters
{
    record Kind(double Hp, double Attack, int Range, int Speed, int Evasion = 0, int Guard = 0);

    static readonly Kind
        Thrower = new(.25, .5, Range: 8, Speed: 5),
        Close = Thrower with { Range = 3 },
        Elite = new(4, 1.5, Range: 4, Speed: 6, Evasion: 10),
        Chest = new(6, .5, Range: 8, Speed: 4),
        Boss = new(30, 1.5, Range: 4, Speed: 5),
        LastBoss = new(35, 2, Range: 5, Speed: 5),
        ModeBoss = new(30, 1, Range: 5, Speed: 5),
        Guardian = new(35, 1, Range: 5, Speed: 6),
        Captain = new(15, 1.5, Range: 5, Speed: 5),
        Escort = new(1, .3, Range: 10, Speed: 5),
        Marcher = new(.25, .5, Range: 4, Speed: 5);

    static readonly Dictionary<string, Kind> All = new()
    {
        // the road's crowd
        ["Nature_HatRabbit"] = Close,
        ["Nature_Jelly"] = Close,
        ["Nature_PineCone"] = Thrower,
        ["Nature_Rhino"] = Thrower,
        ["Nature_StoneCube"] = Thrower,
        ["Nature_Monkey"] = Close,
        ["Nature_FruitTree"] = Close,
        ["Fire_Horn"] = Thrower,
        ["Fire_Cannon"] = Thrower,
        ["Fire_Scorpion"] = Close with { Attack = 1 },
        ["Fire_Turtle"] = Thrower,
        ["Fire_MiniGolem"] = Thrower,
        ["Water_Fish"] = Thrower,
        ["Water_Star"] = Thrower,
        ["Water_JellyFish"] = Thrower,
        ["Water_Dino"] = Thrower,
        ["Water_Yeti"] = Thrower,
        ["Light_Rabbit"] = Thrower,
        ["Dark_Scamp"] = Thrower,

        // its elites, and the chests that run past
        ["Nature_Wolf"] = Elite,
        ["Nature_SpikeDog"] = Elite,
        ["Fire_Rhino"] = Elite,
        ["Water_Drake"] = Elite,
        ["Water_Wolf"] = Elite,
        ["Light_Mirror"] = Elite,
        ["Nature_Treasure"] = Chest,
        ["Fire_Treasure"] = Chest,
        ["Water_Treasure"] = Chest,

        // its bosses, who also guard the tower
        ["Nature_Golem"] = Boss with { Guard = 10 },
        ["Nature_DragonMan"] = Boss,
        ["Nature_Armor"] = Boss with { Guard = 10 },
        ["Fire_MegaScorpion"] = Boss,
        ["Fire_MageWoman"] = Boss,
        ["Fire_MegaAxe"] = Boss,
        ["Fire_Undead"] = Boss,
        ["Water_Slime"] = Boss,
        ["Water_Spear"] = Boss,
        ["Water_Ghost"] = Boss with { Evasion = 10 },
        ["Water_Armor"] = Boss with { Guard = 10 },
        ["Nature_MegaNature"] = LastBoss,
        ["Nature_NatureDragon"] = LastBoss,
        ["Fire_MegaFire"] = LastBoss,
        ["Fire_Eye"] = LastBoss,
        ["Water_MegaWater"] = LastBoss,
        ["Dark_Wizard"] = LastBoss,

        // side modes
        ["Nature_ThiefAxe"] = new(.75, .5, Range: 3, Speed: 6),
        ["Nature_ThiefGun"] = new(.75, .5, Range: 10, Speed: 6),
        ["Nature_ThiefBoss"] = new(20, 1, Range: 3, Speed: 6),
        ["Nature_StoneTree"] = new(30, 0, Range: 3, Speed: 0),
        ["Fire_Magma"] = ModeBoss,
        ["Water_IceGolem"] = ModeBoss,
        ["Water_Hydra"] = ModeBoss,
        ["Water_HydraSub1"] = new(30, .5, Range: 25, Speed: 0),
        ["Water_HydraSub2"] = new(30, .5, Range: 25, Speed: 0),
        ["Light_GiantWolf"] = ModeBoss,
        ["Light_Devil1"] = new(.5, .5, Range: 3, Speed: 3),
        ["Light_Devil2"] = new(.5, .5, Range: 8, Speed: 3),
        ["Light_Devil3"] = new(.5, .5, Range: 10, Speed: 3),
        ["None_BoxGhost"] = new(1, 0, Range: 1, Speed: 0),

        // the fourteen guardians
        ["Water_Shark"] = Guardian,
        ["Fire_Lava"] = Guardian,
        ["Light_Yeti"] = Guardian,
        ["Nature_Goblin"] = Guardian,
        ["Nature_Oak"] = Guardian,
        ["Dark_Doll"] = Guardian,
        ["Dark_Clown"] = Guardian,
        ["Dark_Blade"] = Guardian,
        ["Dark_Jelly"] = Guardian,
        ["Dark_Reaper"] = Guardian,
        ["Water_IceQueen"] = Guardian,
        ["Fire_Chimera"] = Guardian,
        ["Light_JellyFish"] = Guardian,
        ["Light_HolyKnight"] = Guardian with { Hp = 7 },        // heals itself

        // the two crews of the raid, and who stands behind them
        ["Water_PirateCrab"] = Captain with { Hp = 3 },         // heals itself
        ["Water_PirateBird"] = Captain,
        ["Water_PirateOctopus"] = Captain,
        ["Water_PirateCatfish"] = Captain,
        ["Water_PirateShark"] = Captain,
        ["Light_SnackDog"] = Captain,
        ["Light_SnackDino"] = Captain,
        ["Light_SnackBear"] = Captain,
        ["Light_SnackCream"] = Captain,
        ["Light_SnackQueen"] = Captain,
        ["Water_PirateFish"] = Escort,
        ["Water_PirateMini"] = Escort,
        ["Water_PiratePuffer"] = Escort,
        ["Light_SnackCookie"] = Escort,
        ["Light_SnackPudding"] = Escort,
        ["Light_SnackMini"] = Escort,

        // the treasure march
        ["Light_TreasureConch"] = Marcher,
        ["Light_TreasureDolphin"] = Marcher,
        ["Light_TreasureRay"] = Marcher,
        ["Light_TreasureSpirit"] = Marcher,
        ["Light_TreasureDevil"] = Marcher with { Hp = 10, Attack = 1 },
        ["Light_TreasureMummy"] = Marcher with { Hp = 10, Attack = 1 },
    };

    const double AttackSpeed = .5;
    const int CriticalDamage = 50;

    public static Table[] Tables =>
    [
        new("MonsterSpawnInfo", "이름,속성,HP계수,공격계수,공격속도,치명타 확률,치명타 데미지,명중,회피,가드,저항,스킬 가속,사거리,이동속도",
            from monster in All
            let kind = monster.Value
            select (object[])
            [
                monster.Key, monster.Key[..monster.Key.IndexOf('_')], kind.Hp, kind.Attack, AttackSpeed, 0, CriticalDamage,
                0, kind.Evasion, kind.Guard, 0, 0, kind.Range, kind.Speed,
            ]),
    ];
}
