namespace Server;

/// <summary>Tells the game of the same user where the server is, for as long as it runs.</summary>
public sealed class Address : IDisposable
{
    readonly string file = Path.Combine(Environment.GetEnvironmentVariable("MAGE_Player") ??
        Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "Mage"), "server.address");

    public Address(string url)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, url);
    }

    public void Dispose() => File.Delete(file);
}
