using System.Threading.Channels;

namespace Engine.Sound;

/// <summary>
/// Makes the clips of a folder: its songs, and the effects in all its recipes. It works beside the game, so that no frame ever waits: first
/// on what somebody wants to hear now, then on what was ordered ahead. What is missing or damaged is reported and silent.
/// </summary>
public sealed class Studio
{
    enum When { Now, Soon }

    readonly Dictionary<string, Clip> clips = [];
    readonly Channel<(When, Clip Clip)> orders = Channel.CreateUnboundedPrioritized<(When, Clip)>(new() { Comparer = Comparer<(When When, Clip)>.Create((a, b) => a.When.CompareTo(b.When)) });
    readonly Lazy<SoundBook> book;
    readonly string folder;

    public Studio(string folder)
    {
        this.folder = folder;
        book = new(() => new(Files("*.fx").Select(File.ReadAllText)));
        _ = Task.Run(Work);
    }

    public IEnumerable<string> Names => Files("*.song").Select(file => Path.GetFileNameWithoutExtension(file)!).Concat(book.Value.Names);

    /// <summary>The same clip each time, for any name.</summary>
    public Clip this[string name] => clips.TryGetValue(name, out var clip) ? clip : clips[name] = new(name, this);

    /// <summary>Has them made before they are asked for.</summary>
    public void Order(IEnumerable<string> names)
    {
        foreach (var name in names) orders.Writer.TryWrite((When.Soon, this[name]));
    }

    internal void Want(Clip clip) => orders.Writer.TryWrite((When.Now, clip));

    internal double Seconds(string name)
    {
        if (File.Exists(Song(name))) return double.PositiveInfinity;
        try { return book.Value.Seconds(name); }
        catch (Exception) { return 0; } // told when it is made
    }

    async Task Work()
    {
        await foreach (var (_, clip) in orders.Reader.ReadAllAsync()) Make(clip);
    }

    /// <summary>Makes it here and now.</summary>
    public void Make(Clip clip)
    {
        if (clip.Made) return;
        try
        {
            if (File.Exists(Song(clip.Name))) clip.Song = Score.Read(File.ReadAllText(Song(clip.Name)), book.Value);
            else clip.Takes = book.Value.Cook(clip.Name);
        }
        catch (Exception fault) { Faults.Report($"sound {clip.Name}: {fault.Message}"); } // whatever is wrong with a text: the others go on
    }

    string Song(string name) => Path.Combine(folder, name + ".song");
    string[] Files(string pattern) => Directory.Exists(folder) ? [.. Directory.GetFiles(folder, pattern).Order()] : [];
}
