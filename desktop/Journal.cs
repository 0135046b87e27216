using Engine;

namespace Desktop;

/// <summary>A text in the player's folder that tells what happened, and when. It begins anew before it grows too long.</summary>
sealed class Journal(string name)
{
    const long Most = 1 << 20;

    public string File => Path.Combine(Storage.Folder, name);

    /// <summary>False when nothing can be written there.</summary>
    public bool Add(string what)
    {
        try
        {
            Directory.CreateDirectory(Storage.Folder);
            if (new FileInfo(File) is { Exists: true, Length: > Most }) System.IO.File.Delete(File);
            System.IO.File.AppendAllText(File, $"{DateTime.UtcNow:u} {what}\n");
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { return false; }
    }
}
