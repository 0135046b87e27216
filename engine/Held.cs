namespace Engine;

/// <summary>One that is used again and again. Its number tells one use from the next.</summary>
public interface IPooled
{
    int Use { get; set; }
}

/// <summary>
/// Somebody pooled, as one who keeps him must remember him: once he serves somebody else, he counts as absent.
/// </summary>
public readonly record struct Held<T>(T? One, int Use) where T : class, IPooled
{
    public Held(T? one) : this(one, one?.Use ?? 0) { }
    public T? Now => One != null && One.Use == Use ? One : null;
    public static implicit operator Held<T>(T? one) => new(one);
}
