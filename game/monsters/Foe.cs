namespace Monster;

/// <summary>How the shot of an attack flies.</summary>
public enum Flight
{
    /// <summary>It doesn't: the blow lands at once.</summary>
    None,
    /// <summary>Pace is its speed.</summary>
    Line,
    /// <summary>Pace is its seconds.</summary>
    TimeLine, TimeArc,
    /// <summary>Pace is its speed over the ground.</summary>
    Arc,
}

/// <summary>At the target itself, or at a place where it is now: it may run out of that.</summary>
public enum Aim { Entity, HitPoint, Feet }

/// <summary>
/// One kind of the crowd, as far as it differs: what its attack throws, from where, how that flies, whom it hits, and what is seen
/// and heard. Adding a monster is adding a row.
/// </summary>
public sealed record Foe
{
    public Build Build { get; init; } = Build.Normal;
    /// <summary>The clip of its attack.</summary>
    public string Swing { get; init; } = "Attack";
    /// <summary>Only this event of the clip strikes; none: each does.</summary>
    public string? On { get; init; }

    public Shot Throws { get; init; }
    /// <summary>Ahead of it and above the ground, in its own size.</summary>
    public Vector2 From { get; init; }
    public Flight Flies { get; init; }
    public float Pace { get; init; }
    public float Height { get; init; }
    /// <summary>Strikes all that it passes.</summary>
    public bool Pierces { get; init; }
    public Aim Aim { get; init; }

    public float Damage { get; init; } = 1;
    public int Hits { get; init; } = 1;
    public float Range { get; init; }

    public Fx? Arrival { get; init; }
    public float ArrivalSize { get; init; } = 1;
    /// <summary>That is all one sees of the blow. The others leave the sign of their element, too.</summary>
    public bool OnlyBursts { get; init; }
    public Sfx? ArrivalSound { get; init; }
    public Fx? Launch { get; init; }
    public Sfx? LaunchSound { get; init; }

    /// <summary>It hops instead of walking, each time so long.</summary>
    public float HopSeconds { get; init; }
    /// <summary>Where its figure has other names for standing and falling.</summary>
    public string Idle { get; init; } = "Idle";
    public string Dies { get; init; } = "Dead";
    /// <summary>It waits in this clip when it is shown.</summary>
    public string? Lurks { get; init; }

    /// <summary>Colour and effects by its element.</summary>
    public Func<Entity.ElementType, Foe, Foe>? ByElement { get; init; }
}
