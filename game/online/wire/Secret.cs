using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Wire;

/// <summary>Keys, tokens and codes are random bytes; the server's database knows only their hashes.</summary>
public static class Secret
{
    public static string New() => Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(32));
    public static string Hash(string secret) => Base64Url.EncodeToString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
    public static bool Same(string? hash, string? other) =>
        hash != null && other != null && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(hash), Encoding.UTF8.GetBytes(other));
}
