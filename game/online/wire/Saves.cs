namespace Wire;

/// <summary>
/// The player's whole state, which follows from the version `After`, and the seconds that he has played since; none when he began anew, or when
/// nobody has counted them. The record is a text: what was 5.0 stays 5.0.
/// </summary>
public sealed record Save(long After, string Record, long? Since = null) : ICall<Saved>;
public sealed record Saved(long Version);

/// <summary>The own record; a tester may ask for another's.</summary>
public sealed record Load(string? Player = null) : ICall<Stored>;
/// <summary>Version 0 and no text: there is none yet.</summary>
public sealed record Stored(long Version, string? Text = null);
