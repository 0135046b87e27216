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
        [Kind.Light_Warrior] = () => new Light_Warrior(),

        // ---- darkness

        // ---- fire
        [Kind.Fire_Fox] = () => new Fire_Fox(),

        // ---- water

        // ---- nature
    };

    /// <summary>A new one of its kind.</summary>
    public static FriendEntity GetFriendObject(string key) => key switch
    {
        Monster.Friend.Archer.FriendName => new Monster.Friend.Archer(),
        _ => throw new KeyNotFoundException($"there is no ally '{key}'"),
    };
}
