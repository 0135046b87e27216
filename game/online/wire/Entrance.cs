using System.Security.Cryptography;

namespace Wire;

/// <summary>
/// How testers get in while the server is closed: a row of presses, then a phrase. Neither stands anywhere in the clear: the server keeps
/// a salt and what the two become with it, and tells its games no more.
/// </summary>
public sealed record Entrance(byte[] Salt, byte[] Presses, byte[] Phrase)
{
    public const int Length = 12;
    const int Rounds = 100_000, Size = 32;

    /// <summary>Null when there is none.</summary>
    public static Entrance? Read(string text)
    {
        try
        {
            return text.Split('.') is [{ Length: > 0 } salt, var presses, var phrase]
                ? new(Convert.FromHexString(salt), Convert.FromHexString(presses), Convert.FromHexString(phrase)) : null;
        }
        catch (FormatException) { return null; }
    }

    /// <summary>What is kept of what its operator types: l and r for the corners, then the phrase. Empty when it is something else.</summary>
    public static string Write(string typed)
    {
        if (typed.Trim().Split(' ', 2, StringSplitOptions.TrimEntries) is not [{ Length: Length } presses, not "" and var phrase]) return "";
        if (presses.Any(one => one is not ('l' or 'r'))) return "";
        var salt = RandomNumberGenerator.GetBytes(16);
        return string.Join('.', new[] { salt, Hash(presses, salt), Hash(phrase, salt) }.Select(Convert.ToHexString));
    }

    public bool Takes(IEnumerable<bool> presses) => Same(Row(presses), Presses);
    public bool Takes(string phrase) => phrase != "" && Same(phrase.Trim(), Phrase);

    static string Row(IEnumerable<bool> presses) => string.Concat(presses.Select(on => on ? 'r' : 'l'));
    bool Same(string text, byte[] known) => CryptographicOperations.FixedTimeEquals(Hash(text, Salt), known);
    static byte[] Hash(string text, byte[] salt) => Rfc2898DeriveBytes.Pbkdf2(text, salt, Rounds, HashAlgorithmName.SHA256, Size);
}
