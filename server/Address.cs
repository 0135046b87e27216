namespace Server;

/// <summary>Tells the game of the same user where the server is, for as long as it runs.</summary>
public sealed class Address : IDisposable
{
    readonly string? file = Path.Combine(Environment.GetEnvironmentVariable("MAGE_Player") ??
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Mage"), "server.address");
    readonly string told;

    public Address(string url)
    {
        // who listens everywhere is found here too
        told = url.Replace("[::]", "127.0.0.1").Replace("0.0.0.0", "127.0.0.1");
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            File.WriteAllText(file!, told);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { file = null; } // a user made for the server alone has no home, and plays nothing
    }

    /// <summary>Another server may have begun since then: its word stays.</summary>
    public void Dispose() { if (File.Exists(file) && File.ReadAllText(file) == told) File.Delete(file); }
}
