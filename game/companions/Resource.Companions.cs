namespace Single;

public static partial class Resource
{
    /// <summary>A new one of its kind, by pet or by skin.</summary>
    public static BossPet GetPetObject(string key) => new(key);
}
