namespace Art;

/// <summary>Writes what the game loads. A file is complete at once or not there, so that a running game never reads half a picture.</summary>
static class Files
{
    /// <summary>The project's folder, wherever the program is called from.</summary>
    public static string Root { get; } = Above(AppContext.BaseDirectory) ?? Above(Directory.GetCurrentDirectory()) ?? Directory.GetCurrentDirectory();

    static string? Above(string folder)
    {
        for (var here = new DirectoryInfo(folder); here != null; here = here.Parent)
            if (File.Exists(Path.Combine(here.FullName, "package.json")))
                return here.FullName;
        return null;
    }

    public static string Write(string file, SKImage image, int quality)
    {
        using var data = image.Encode(SKEncodedImageFormat.Webp, quality);
        return Write(file, data.Span);
    }

    public static string Write(string file, string text) => Write(file, System.Text.Encoding.UTF8.GetBytes(text));

    static string Write(string file, ReadOnlySpan<byte> bytes)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(Path.GetFullPath(file))!);
        string draft = file + ".new";
        File.WriteAllBytes(draft, bytes);
        File.Move(draft, file, overwrite: true);
        return file;
    }
}
