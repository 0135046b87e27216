using System.Text.RegularExpressions;

namespace Wire;

/// <summary>Who somebody is on this server. Players' own, and two who look after it.</summary>
public enum Role { Player, Tester, Master }

/// <summary>Asked before all else, with a token or without.</summary>
public sealed record Status : ICall<ServerState>;
/// <summary>Closed between two times, the later one excluded. `Known`: the token that came along still holds. `NewestBuild`: the one that players have, or 0.</summary>
public sealed record ServerState(DateTime Time, DateTime ClosedFrom, DateTime ClosedTo, int LeastBuild, bool Chat, bool ShortClips, string Entrance, string[] Ways, bool Known, int NewestBuild = 0);

/// <summary>A player's id and the key that only his devices and the server know. An unknown id is a new player.</summary>
public sealed record SignIn(string Player, string Key, string Name, int Build, string Language) : ICall<Welcome>;
/// <summary>The same once more, with the token that there is.</summary>
public sealed record Renew(int Build, string Language) : ICall<Welcome>;
public sealed record Welcome(string Token, string Name, Role Role, string Land, string Channel, string[] Ways, bool StoreTest, Blocked[] Blocked, Treasure? Treasure = null);
/// <summary>Tuning of the treasure march, in percent where it multiplies. Null: the game's own.</summary>
public sealed record Treasure(int Exp, int Gold, int Stone, int Dia, int Bingo, int Option, int Heal, int OffsetStage);

/// <summary>What the browser brought back, and the secret that proves who had sent it there.</summary>
public sealed record Redeem(string Code, string Verifier) : ICall<Identity>;
public sealed record Identity(string Player, string Key);
public sealed record Link(string Code, string Verifier) : ICall<Ways>;
/// <summary>The kinds of login that are linked.</summary>
public sealed record Ways(string[] Linked);
/// <summary>This device's key opens nothing any more; others keep theirs.</summary>
public sealed record SignOut(string Key) : ICall<Done>;
/// <summary>Everything of the player. Who has linked a login proves it once more.</summary>
public sealed record Remove(string? Code = null, string? Verifier = null) : ICall<Done>;

/// <summary>Takes a name, or only looks whether it is free.</summary>
public sealed partial record Name(string Text, bool OnlyLook) : ICall<Free>
{
    /// <summary>Letters, digits and Hangul, and no GM, who would pass for the game's own people. Sigma may come.</summary>
    public static bool Fits(string name) => Plain().IsMatch(name) && !name.Contains("GM");
    /// <summary>What somebody is called until he chooses.</summary>
    public static string First(string player) => $"M{Convert.ToUInt32(player[..8], 16) % 1_000_000_000:D9}";

    [GeneratedRegex(@"\A[A-Za-z0-9가-힣]{2,7}\z")] private static partial Regex Plain();
}
public sealed record Free(bool IsFree);

public sealed record Push(bool Agree, bool AtNight) : ICall<Done>;
