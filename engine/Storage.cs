namespace Engine;

/// <summary>
/// Where the player's own files lie. Preferences are this device's. State and secrets are those of the place where he plays, which may have a folder of its
/// own in this one.
/// </summary>
public static class Storage
{
    public static string Folder { get; private set; } = "";
    static string place = "";
    /// <summary>Settings of this device, such as volumes and language.</summary>
    public static ValueStore Preferences { get; } = new(prompt: true);
    /// <summary>What proves who the player is. It never goes into a log or a cloud.</summary>
    public static ValueStore Secrets { get; } = new(prompt: true);

    /// <summary>What a full disk refused is tried again: who has space once more must not be somebody else at the next start.</summary>
    public static void SaveAgain()
    {
        if (Preferences.Fails) Preferences.Save();
        if (Secrets.Fails) Secrets.Save();
    }

    /// <summary>Nobody can tell just now who the player is.</summary>
    public static bool IsLocked { get; private set; }

    /// <summary>Begins with new secrets where the old ones can't be read; those are kept. False when that can't be done.</summary>
    public static bool Unlock()
    {
        if (IsLocked && new StoreFile(PathOf("secrets")).SetAside()) Use(Folder, place);
        return !IsLocked;
    }

    /// <summary>The folder will be gone: nobody of whom it tells is kept.</summary>
    public static bool Passes { get; private set; }

    static FileStream? claim;
    /// <summary>What the systems answer when somebody else holds a lock: Linux, macOS, Windows.</summary>
    static readonly int[] taken = [11, 35, unchecked((int)0x80070020)];

    static Storage()
    {
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify);
        Use(Path.Combine(data, "Mage"));
        AppDomain.CurrentDomain.ProcessExit += (_, _) => Leave();
    }

    /// <summary>Changes to another folder, for a test or a second player of the device, or to another place in it.</summary>
    public static void Use(string folder, string at = "")
    {
        Leave();
        (Folder, place) = (folder, at);
        Look();
    }

    /// <summary>Reads the files anew: another user may have given them back. False when they are still locked.</summary>
    public static bool Look()
    {
        Preferences.Open(PathOf("preferences", ""));
        IsLocked = Secrets.Open(PathOf("secrets")) == StoreFile.State.Locked;
        return !IsLocked;
    }

    /// <summary>Changes to an empty folder, which is gone when another one is used or the program ends: for tests, pictures and the gallery.</summary>
    public static void UseNew()
    {
        Use(Directory.CreateTempSubdirectory("mage").FullName);
        Passes = true;
    }

    static void Leave()
    {
        Preferences.Close();
        Secrets.Close();
        if (!Passes) return;
        Passes = false;
        try { Directory.Delete(Folder, recursive: true); }
        catch (IOException) { } // somebody still writes there: no reason to fail
    }

    /// <summary>
    /// Takes the folder for this program alone. False when another one still has it after so many seconds: two would overwrite each other's
    /// state. What that one has written last is read then.
    /// </summary>
    public static bool Claim(double patience = 0)
    {
        for (var end = DateTime.UtcNow.AddSeconds(patience); !Take(); Thread.Sleep(50))
            if (DateTime.UtcNow >= end) return false;
        Look();
        return true;
    }

    static bool Take()
    {
        claim?.Dispose();
        try
        {
            Directory.CreateDirectory(Folder);
            claim = new(PathOf("lock", ""), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            return true;
        }
        catch (IOException e) when (taken.Contains(e.HResult)) { return false; }
        // who can't write at all disturbs nobody
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return true; }
    }

    /// <summary>In the folder of the place where he plays, or of another one.</summary>
    public static string PathOf(string name, string? at = null) => Path.Combine(Folder, at ?? place, name + ".store");
}
