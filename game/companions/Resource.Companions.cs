using DragonEntity;
using Kind = Summon.Name;

namespace Single;

public static partial class Resource
{
    /// <summary>A new one of its kind, by pet or by skin.</summary>
    public static BossPet GetPetObject(string key) => new(key);

    /// <summary>Who plays each kind of dragon.</summary>
    public static IReadOnlyDictionary<Kind, Func<Summon>> Dragons { get; } = new Dictionary<Kind, Func<Summon>>
    {
        // ---- light
        [Kind.Light_Magic] = () => new Light_Magic(),
        [Kind.Light_Warrior] = () => new Light_Warrior(),
        [Kind.Light_Panda] = () => new Light_Panda(),
        [Kind.Light_DragonPet] = () => new Light_DragonPet(),
        [Kind.Light_GoldPig] = () => new Light_GoldPig(),

        // ---- darkness
        [Kind.Dark_Rabbit] = () => new Dark_Rabbit(),
        [Kind.Dark_DragonPet] = () => new Dark_DragonPet(),
        [Kind.Dark_Cat] = () => new Dark_Cat(),
        [Kind.Dark_Warrior] = () => new Dark_Warrior(),
        [Kind.Dark_Goat] = () => new Dark_Goat(),

        // ---- fire
        [Kind.Fire_Rat] = () => new Fire_Rat(),
        [Kind.Fire_HorseKnight] = () => new Fire_HorseKnight(),
        [Kind.Fire_Fairy] = () => new Fire_Fairy(),
        [Kind.Fire_Gorilla] = () => new Fire_Gorilla(),
        [Kind.Fire_Fox] = () => new Fire_Fox(),

        // ---- water
        [Kind.Water_Bird] = () => new Water_Bird(),
        [Kind.Water_Squirrel] = () => new Water_Squirrel(),
        [Kind.Water_Reindeer] = () => new Water_Reindeer(),
        [Kind.Water_Bear] = () => new Water_Bear(),
        [Kind.Water_Axolotl] = () => new Water_Axolotl(),

        // ---- nature
        [Kind.Nature_Fairy] = () => new Nature_Fairy(),
        [Kind.Nature_Golem] = () => new Nature_Golem(),
        [Kind.Nature_Sprout] = () => new Nature_Sprout(),
        [Kind.Nature_Tiger] = () => new Nature_Tiger(),
        [Kind.Nature_Cactus] = () => new Nature_Cactus(),
    };

    /// <summary>A mage beside the player's, in a story.</summary>
    public static Character.OtherCharacter GetOtherMageObject() => new();

    /// <summary>A new one of its kind.</summary>
    public static FriendEntity GetFriendObject(string key) => key switch
    {
        Monster.Friend.Archer.FriendName => new Monster.Friend.Archer(),
        Monster.Friend.RuinStone.FriendName => new Monster.Friend.RuinStone(),
        _ => throw new KeyNotFoundException($"there is no ally '{key}'"),
    };
}
