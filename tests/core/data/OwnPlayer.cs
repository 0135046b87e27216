using Single;

namespace Tests;

/// <summary>A player of the test's own, logged in, with files in a folder of his own and a clock that the test turns.</summary>
public sealed class OwnPlayer : IDisposable
{
    readonly string before = Storage.Folder;
    readonly int version = Data.AppVersion;
    readonly Func<DateTime> clock = Clock.Source;

    public string Folder { get; } = Directory.CreateTempSubdirectory("player").FullName;
    public DateTime Now { get; set; } = new(2026, 3, 4, 3, 0, 0);

    public OwnPlayer()
    {
        if (!Logic.Ready) Logic.Load();
        Storage.Use(Folder);
        Clock.Source = () => Now;
        Login();
    }

    /// <summary>As after a new start of the program.</summary>
    public void Login()
    {
        Data.Forget();
        Cloud.CloudStart = Cloud.CloudActive = true;
        Data.InitLocalData();
        Data.ActivateData();
    }

    public void Save()
    {
        Data.SaveLocalData();
        Data.Settle();
    }

    public void Dispose()
    {
        Data.Forget();
        Cloud.CloudStart = Cloud.CloudActive = false;
        Data.AppVersion = version;
        Clock.Source = clock;
        Storage.Use(before);
        Directory.Delete(Folder, recursive: true);
    }
}
