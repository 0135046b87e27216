using System.Runtime.CompilerServices;
using Single;

namespace Tests;

/// <summary>A player of the test's own, logged in, with his own language, files in a folder of his own and a clock that the test turns.</summary>
public sealed class OwnPlayer : IDisposable
{
    readonly Func<DateTime> clock = Clock.Source;
    readonly Action<string> tell = Faults.Tell;
    readonly Word.Language language = Word.language;

    public string Folder { get; }
    public DateTime Now { get; set; } = new(2026, 3, 4, 3, 0, 0);
    /// <summary>What was reported as wrong.</summary>
    public List<string> Told { get; } = [];

    /// <summary>No test ever touches the files of whoever runs it, none meets what another has chosen, and all find the tables, whichever comes first.</summary>
    [ModuleInitializer]
    internal static void Leave()
    {
        Storage.UseNew();
        Fresh.PutBack();
        if (Logic.Ready) return;
        try { Logic.Load(); }
        catch (Exception e) when (e is Util.Static.TableException or IOException) { } // a test tells what is wrong with them, and where
    }

    public OwnPlayer(string? folder = null, Word.Language speaks = Word.Language.English)
    {
        App.End(); // a test that broke off may have left a game running
        if (!Logic.Ready) Logic.Load();
        Storage.Use(Folder = folder ?? Directory.CreateTempSubdirectory("player").FullName);
        Clock.Source = () => Now;
        Faults.Tell = Told.Add;
        Speak(speaks);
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

    static void Speak(Word.Language language) { if (Word.language != language) Word.SetLanguage(language); }

    public void Save()
    {
        Data.SaveLocalData();
        Assert.True(Data.Settle());
    }

    /// <summary>Saves, and puts an odd value into the file: by way of the game, the next save would put it right.</summary>
    public void Plant(string key, string text)
    {
        Save();
        var file = new ValueStore();
        file.Open(Storage.PathOf("player"));
        file.Set(key, text);
        file.Save();
        file.Close();
    }

    public void Dispose()
    {
        App.End();
        Service.Settle(); // a copy for the cloud may still be on its way into the folder
        Data.Forget();
        Clock.Source = clock;
        Faults.Tell = tell;
        Speak(language);
        Leave();
        Directory.Delete(Folder, recursive: true);
    }
}
