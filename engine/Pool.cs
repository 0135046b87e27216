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

/// <summary>Those at rest, the last one first: his memory is still warm.</summary>
public sealed class Pool<T>(Func<T> make) where T : class, IPooled
{
    readonly Stack<T> free = new();

    /// <summary>How many there are, at work and at rest.</summary>
    public int Made { get; private set; }

    public T Take()
    {
        var one = free.Count > 0 ? free.Pop() : New();
        one.Use++;
        return one;
    }

    /// <summary>He is done. From here on all who kept him know that he is gone.</summary>
    public void Give(T one) { one.Use++; free.Push(one); }

    /// <summary>Makes them ahead of time, so that no fight waits for it.</summary>
    public void Fill(int count) { while (free.Count < count) free.Push(New()); }

    T New() { Made++; return make(); }
}
