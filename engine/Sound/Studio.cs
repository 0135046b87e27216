using System.Collections.Concurrent;
using System.Threading.Channels;

namespace Engine.Sound;

/// <summary>
/// Makes the clips of a folder: its songs, and the effects in all its recipes. It works beside the game, so that no frame ever waits: on
/// what somebody wants to hear now, then on what "first.txt" names. What is missing or damaged is reported and silent.
/// </summary>
public sealed class Studio
{
    /// <summary>A clip and how many may come before it.</summary>
    readonly record struct Order(Clip Clip, int Turn = 0);

    readonly Channel<Order> orders = Channel.CreateUnboundedPrioritized<Order>(
        new() { Comparer = Comparer<Order>.Create((a, b) => a.Turn.CompareTo(b.Turn)) });
    readonly ConcurrentDictionary<string, Clip> clips = [];
    readonly Lazy<SoundBook> book;
    readonly string folder;

    public Studio(string folder)
    {
        this.folder = folder;
        book = new(() => new(Files("*.fx").Select(File.ReadAllText)));
        _ = Task.Run(Work);
    }

    public IEnumerable<string> Names => Files("*.song").Select(file => Path.GetFileNameWithoutExtension(file)).Concat(book.Value.Names);

    /// <summary>The same clip each time, for any name.</summary>
    public Clip this[string name] => clips.GetOrAdd(name, static (name, studio) => new(name, studio), this);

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

    internal void Want(Clip clip) => orders.Writer.TryWrite(new(clip));

    internal double Seconds(string name)
    {
        if (File.Exists(Song(name))) return double.PositiveInfinity;
        try { return book.Value.Seconds(name); }
        catch (Exception) { return 0; } // told when it is made
    }

    async Task Work()
    {
        await orders.Reader.WaitToReadAsync(); // a game that nobody hears needs no sound
        int turn = 0;
        foreach (var name in First()) orders.Writer.TryWrite(new(this[name], ++turn));
        await foreach (var order in orders.Reader.ReadAllAsync()) Make(order.Clip);
    }

    string[] First()
    {
        try { return [.. Files("first.txt").SelectMany(File.ReadLines).SelectMany(Traits.Words)]; }
        catch (IOException fault) { Faults.Report(fault.Message); return []; }
    }

    string Song(string name) => Path.Combine(folder, name + ".song");
    string[] Files(string pattern) => Directory.Exists(folder) ? [.. Directory.GetFiles(folder, pattern).Order()] : [];
}
