namespace Engine;

/// <summary>Where the game's own files lie: beside the program once it is published, in the project's folders while it is built.</summary>
public static partial class Assets
{
    /// <summary>What is authored as text. A test may point it elsewhere.</summary>
    public static string Folder { get; set; } = Find("content", "content");
    /// <summary>The pictures, drawn when the game is built.</summary>
    public static string Art { get; set; } = Find("art", ".cache/art");
    public static string Fonts { get; set; } = Find("fonts", "node_modules/@expo-google-fonts");

    /// <summary>The text at a path such as "CSV/ItemInfo" or "sound/BGM_Stage.song"; without an ending it is a table.</summary>
    public static string Text(string path)
    {
        string file = Path.Combine(Folder, Path.HasExtension(path) ? path : path + ".csv");
        if (!File.Exists(file)) throw new FileNotFoundException($"The content has no '{path}'", file);
        return File.ReadAllText(file);
    }

    static string Find(string published, string built)
    {
        string beside = Path.Combine(AppContext.BaseDirectory, published);
        if (Directory.Exists(beside)) return beside;
        var root = new DirectoryInfo(AppContext.BaseDirectory);
        while (root != null && !File.Exists(Path.Combine(root.FullName, "mage.slnx"))) root = root.Parent;
        return root == null ? beside : Path.Combine(root.FullName, built);
    }
}
