namespace Single;

/// <summary>The player's file, and how a copy from the cloud takes its place.</summary>
public partial class Data
{
    static readonly ValueStore store = new();

    /// <summary>What was found when the player's file was opened. Damaged isn't missing: the file was set aside, and the player should know.</summary>
    public static StoreFile.State LocalState { get; private set; }

    public static T LoadCache<T>(string key, T defaultValue) where T : IConvertible => store.Get(key, defaultValue);
    public static void SaveCache<T>(string key, T value) where T : IConvertible => store.Set(key, value);
    public static void RemoveCache(string key) => store.Remove(key);

    /// <summary>Opens the player's own file. False when there is none.</summary>
    public static bool InitLocalData()
    {
        LocalState = store.Open(FilePath);
        return LocalState != StoreFile.State.Missing;
    }

    /// <summary>Another player's record is played. Until the next start nothing of it is kept, and nothing is sent.</summary>
    public static bool IsBorrowed => store.Passes;

    /// <summary>A copy from the cloud becomes all that there is. A borrowed one only in memory: the player's file waits as it is.</summary>
    public static void InitCloudData(IEnumerable<KeyValuePair<string, object>> cloudData, bool borrowed = false)
    {
        store.OpenEmpty(borrowed ? null : FilePath);
        Take(cloudData);
        Owner = Cloud.Uid; // whatever a server says
        store.Save();
        store.Settle();
    }

    /// <summary>These values take the place of the player's own; the others stay. The sets have to be read anew.</summary>
    public static void Take(IEnumerable<KeyValuePair<string, object>> values)
    {
        foreach (var (key, value) in values)
            switch (value)
            {
                case double number: SaveCache(key, number); break;
                case int number: SaveCache(key, number); break;
                case long number: SaveCache(key, (int)number); break;
                case float number: SaveCache(key, number); break;
                case string text: SaveCache(key, text); break;
                case bool yes: SaveCache(key, yes); break;
                default: Faults.Report($"{key}, {value?.GetType().Name}"); break;
            }
    }

    /// <summary>
    /// The player's state as one text, for the cloud. Null when there is none that may be saved: what stands in the cloud is better then.
    /// </summary>
    public static string? ToJson()
    {
        if (!store.IsOpen || IsBorrowed) return null;
        SetAllData();
        return store.ToJson();
    }

    public static void ClearLocalData(bool isRestart)
    {
        store.Clear();
        if (isRestart) LoadData(Logic.UpdateLogic);
        else store.Close(); // the answer to his last save may still come, and would write the file anew
    }

    /// <summary>Once a second while playing. Everything goes along, so that a price and its goods land together.</summary>
    public static void SaveLocalData()
    {
        if (!Cloud.IsCloud) return;
        SetAllData();
        store.Save();
        Storage.SaveAgain();
    }

    /// <summary>The last save is not on the disk: it is full, perhaps, or may not be written.</summary>
    public static bool IsUnsaved => store.Fails;

    /// <summary>Waits until the last save is on the disk. False when it failed.</summary>
    public static bool Settle() => store.Settle();

    /// <summary>Keeps the player's file under other names. False when it had to stay.</summary>
    public static bool SetAside()
    {
        store.Close();
        return new StoreFile(FilePath).SetAside();
    }

    public static string FilePath => Storage.PathOf("player");
}
