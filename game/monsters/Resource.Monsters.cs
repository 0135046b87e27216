using Monster;
using Monster.Boss;

namespace Single;

public static partial class Resource
{
    static readonly Dictionary<string, Func<string, MonsterEntity>> bosses = new()
    {
        ["Armor"] = key => new Armor(key), ["BoxGhost"] = key => new BoxGhost(key), ["DragonMan"] = key => new DragonMan(key), ["Eye"] = key => new Eye(key), ["Ghost"] = key => new Ghost(key),
        ["GiantWolf"] = key => new GiantWolf(key), ["Golem"] = key => new Golem(key), ["Hydra"] = key => new Hydra(key), ["IceGolem"] = key => new IceGolem(key),
        ["MageWoman"] = key => new MageWoman(key), ["Magma"] = key => new Magma(key), ["MegaAxe"] = key => new MegaAxe(key),
        ["MegaFire"] = key => new MegaFire(key), ["MegaNature"] = key => new MegaNature(key), ["MegaScorpion"] = key => new MegaScorpion(key),
        ["MegaWater"] = key => new MegaWater(key), ["NatureDragon"] = key => new NatureDragon(key), ["Slime"] = key => new Slime(key),
        ["Spear"] = key => new Spear(key), ["StoneTree"] = key => new StoneTree(key), ["ThiefBoss"] = key => new ThiefBoss(key), ["Undead"] = key => new Undead(key),
        ["Wizard"] = key => new Wizard(key),

        // the raiders
        ["PirateBird"] = key => new PirateBird(key), ["PirateCatfish"] = key => new PirateCatfish(key), ["PirateCrab"] = key => new PirateCrab(key),
        ["PirateOctopus"] = key => new PirateOctopus(key), ["PirateShark"] = key => new PirateShark(key), ["SnackBear"] = key => new SnackBear(key),
        ["SnackCream"] = key => new SnackCream(key), ["SnackDino"] = key => new SnackDino(key), ["SnackDog"] = key => new SnackDog(key),
        ["SnackQueen"] = key => new SnackQueen(key),

        // the guardians
        ["Blade"] = key => new Blade(key), ["Chimera"] = key => new Chimera(key), ["Clown"] = key => new Clown(key), ["Doll"] = key => new Doll(key),
        ["Goblin"] = key => new Goblin(key), ["HolyKnight"] = key => new HolyKnight(key), ["IceQueen"] = key => new IceQueen(key),
        ["Jelly"] = key => new Jelly(key), ["JellyFish"] = key => new JellyFish(key), ["Lava"] = key => new Lava(key), ["Oak"] = key => new Oak(key),
        ["Reaper"] = key => new Reaper(key), ["Shark"] = key => new Shark(key), ["Yeti"] = key => new Yeti(key),
    };

    /// <summary>A new one of its kind, such as "Nature_Wolf".</summary>
    public static MonsterEntity GetMonsterObject(string key) => Roster.Find(key) is { } row ? new MonsterEnemy(key, row)
        : bosses.TryGetValue(key[(key.IndexOf('_') + 1)..], out var boss) ? boss(key)
        : throw new KeyNotFoundException($"'{key}' stands neither in monsters/Roster.cs nor, as a boss, in Resource.Monsters.cs");
}
