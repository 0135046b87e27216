namespace Server;

/// <summary>Tells the game of the same user where the server is, for as long as it runs.</summary>
public sealed class Address : IDisposable
{
    readonly string? file = Path.Combine(Environment.GetEnvironmentVariable("MAGE_Player") ??
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Mage"), "server.address");

    public Address(string url)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(file)!);
            // who listens everywhere is found here too
            File.WriteAllText(file!, url.Replace("[::]", "127.0.0.1").Replace("0.0.0.0", "127.0.0.1"));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { file = null; } // a user made for the server alone has no home, and plays nothing
    }

    public void Dispose() { if (file != null) File.Delete(file); }
}
