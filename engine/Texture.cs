namespace Engine;

/// <summary>What a picture shows beyond its edges: its last pixels, or itself again, to the sides only or everywhere.</summary>
public enum Beyond { Edge, Sideways, Everywhere }

/// <summary>
/// A picture for the graphics card, known by its file and size. Whoever draws fetches the pixels when they are first needed;
/// without a window nobody does.
/// </summary>
public sealed class Texture(string file, int width, int height)
{
    /// <summary>Below the assets' folder; or a name in brackets, such as "(letters)", for one that is painted while playing.</summary>
    public string File { get; } = file;
    public int Width { get; internal set; } = width;
    public int Height { get; internal set; } = height;
    public Beyond Beyond { get; init; }
    /// <summary>Pixels of a painted one: 4 bytes each, multiplied by their opacity, or 2: a shade and its opacity. Null: they are in the file.</summary>
    public byte[]? Pixels { get; set; }
    /// <summary>Rows that changed since they were last given to the graphics card.</summary>
    public (int From, int To) Dirty { get; set; }
    /// <summary>It was drawn, and its pixels are still on their way to the graphics card.</summary>
    public bool Awaited { get; set; }
    /// <summary>It stays on the graphics card while nobody sees it.</summary>
    public bool Kept { get; set; }
    /// <summary>The renderer's own: its number there, and where it stands on the way.</summary>
    public int Handle, Slot = -1;
}
