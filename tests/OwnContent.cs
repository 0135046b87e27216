namespace Tests;

/// <summary>The game's content with some texts of the test's own in it, for as long as it lives.</summary>
public sealed class OwnContent : IDisposable
{
    readonly string before = Assets.Folder;

    public OwnContent(params (string Path, string Text)[] texts)
    {
        _ = Single.Resource.Studio; // it keeps its folder for as long as the program runs: never this one
        Assets.Folder = Directory.CreateTempSubdirectory("content").FullName;
        foreach (string file in Directory.EnumerateFiles(before, "*", SearchOption.AllDirectories).Where(file => !file.Contains("balance")))
            File.CreateSymbolicLink(Place(Path.GetRelativePath(before, file)), file);
        foreach (var (path, text) in texts) Put(path, text);
    }

    public void Put(string path, string text)
    {
        string place = Place(path + ".csv");
        File.Delete(place);
        File.WriteAllText(place, text);
    }

    public void Remove(string path) => File.Delete(Place(path + ".csv"));

    static string Place(string file)
    {
        string place = Path.Combine(Assets.Folder, file);
        Directory.CreateDirectory(Path.GetDirectoryName(place)!);
        return place;
    }

    public void Dispose()
    {
        Directory.Delete(Assets.Folder, recursive: true);
        Assets.Folder = before;
    }
}
