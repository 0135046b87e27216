namespace Engine;

/// <summary>Where the player's own files lie: state, preferences of this device, secrets.</summary>
public static class Storage
{
    public static string Folder { get; private set; } = "";
    /// <summary>Settings of this device, such as volumes and language.</summary>
    public static ValueStore Preferences { get; } = new(prompt: true);
    /// <summary>What proves who the player is. It never goes into a log or a cloud.</summary>
    public static ValueStore Secrets { get; } = new(prompt: true);

    static FileStream? claim;

    static Storage()
    {
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        Use(Path.Combine(data, "Mage"));
        AppDomain.CurrentDomain.ProcessExit += (_, _) => { Preferences.Settle(); Secrets.Settle(); };
    }

    /// <summary>Changes to another folder, for a test or a second player of the device.</summary>
    public static void Use(string folder)
    {
        Folder = folder;
        Preferences.Open(PathOf("preferences"));
        Secrets.Open(PathOf("secrets"));
    }

    /// <summary>Takes the folder for this program alone. False when another one has it: two would overwrite each other's state.</summary>
    public static bool Claim()
    {
        claim?.Dispose();
        try
        {
            Directory.CreateDirectory(Folder);
            claim = new(PathOf("lock"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (IOException) when (File.Exists(PathOf("lock"))) { return false; }
        // who can't write at all disturbs nobody
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return true; }
    }

    public static string PathOf(string name) => Path.Combine(Folder, name + ".store");
}
