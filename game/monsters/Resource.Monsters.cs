namespace Single;

public static partial class Resource
{
    /// <summary>A new one of its kind.</summary>
    public static Monster.MonsterEntity GetMonsterObject(string key) => throw new NotSupportedException($"there is no monster '{key}' yet");
}
