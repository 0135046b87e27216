namespace Engine;

/// <summary>The door to what is authored as text: everything under `content/`, beside the program or above it.</summary>
public static class Assets
{
    /// <summary>A test may point it elsewhere.</summary>
    public static string Folder { get; set; } = Find();

    /// <summary>The text at a path such as "CSV/ItemInfo" or "sound/BGM_Stage.song"; without an ending it is a table.</summary>
    public static string Text(string path)
    {
        string file = Path.Combine(Folder, Path.HasExtension(path) ? path : path + ".csv");
        if (!File.Exists(file)) throw new FileNotFoundException($"The content has no '{path}'", file);
        return File.ReadAllText(file);
    }

    static string Find()
    {
        for (var at = new DirectoryInfo(AppContext.BaseDirectory); at != null; at = at.Parent)
        {
            string folder = Path.Combine(at.FullName, "content");
            if (Directory.Exists(folder)) return folder;
        }
        return Path.Combine(AppContext.BaseDirectory, "content");
    }
}
