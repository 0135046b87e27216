using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Engine;

/// <summary>
/// A text that is never half written: it goes to a new file, onto the disk, and only then takes the place of the last one,
/// which stays as the older generation. A seal in the last line tells a damaged file from a sound one. Only the user can read it.
/// </summary>
public sealed class StoreFile(string path)
{
    /// <summary>Locked: it is there and can't be read just now. It may be another user's, or on a disk that fails.</summary>
    public enum State { Missing, Sound, Older, Damaged, Locked }
    public delegate void Reader(ReadOnlySpan<byte> text);

    string Fresh => path + ".new";
    string Past => path + ".old";
    string[] Generations => [path, Past];

    Task<bool> work = Task.FromResult(true);
    int latest;

    /// <summary>
    /// Hands over the newest sound text. A file whose seal is broken is set aside, so that it never pushes out the older generation. One
    /// that can't be read stays where it is, and no older one takes its place.
    /// </summary>
    public State Read(Reader reader, bool mends = true)
    {
        var state = State.Missing;
        foreach (string place in Generations)
        {
            switch (TryRead(place, reader))
            {
                case State.Sound: return place == path ? State.Sound : State.Older;
                case State.Locked: return State.Locked;
                case State.Damaged:
                    if (mends) SetAside(place);
                    state = State.Damaged;
                    break;
            }
        }
        return state;
    }

    static State TryRead(string place, Reader reader)
    {
        try
        {
            var bytes = File.ReadAllBytes(place).AsSpan();
            int end = bytes.LastIndexOf((byte)'\n');
            if (end < 0 || !bytes[(end + 1)..].SequenceEqual(Seal(bytes[..end]))) return State.Damaged;
            reader(bytes[..end]);
            return State.Sound;
        }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException) { return State.Missing; }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            Faults.Report($"{place} can't be read: {e.Message}");
            return State.Locked;
        }
    }

    /// <summary>Keeps all generations under other names, for whoever can still mend them. False when one of them had to stay.</summary>
    public bool SetAside()
    {
        Settle();
        bool all = true;
        foreach (string place in Generations) if (File.Exists(place)) all &= SetAside(place);
        return all;
    }

    static bool SetAside(string place)
    {
        int n = 1;
        while (File.Exists($"{place}.bad{n}")) n++;
        try
        {
            File.Move(place, $"{place}.bad{n}");
            Faults.Report($"{place} can't be used. It is kept as {place}.bad{n}");
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Faults.Report($"{place} can't be moved: {e.Message}");
            return false;
        }
    }

    /// <summary>
    /// All generations change their name. Wherever this is broken off, the name that is read first must not hold the older one alone: the newest
    /// leaves it last, and comes back to it first. What was set aside stays.
    /// </summary>
    public static void Move(string from, string to, bool newestLast = false)
    {
        foreach (string end in newestLast ? new[] { ".old", "" } : ["", ".old"])
            if (File.Exists(from + end)) File.Move(from + end, to + end, overwrite: true);
    }

    /// <summary>Writes on a worker thread. When texts come faster than the disk takes them, only the newest is written.</summary>
    public void Write(ReadOnlyMemory<byte> text)
    {
        int mine = Interlocked.Increment(ref latest);
        work = work.ContinueWith(before => mine == Volatile.Read(ref latest) ? Put(text.Span) : before.Result, TaskScheduler.Default);
    }

    /// <summary>The last text that was written is not on the disk.</summary>
    public bool Fails => work is { IsCompleted: true, Result: false };

    /// <summary>Waits for all writing. False when the last of it failed.</summary>
    public bool Settle() => work.Result;

    /// <summary>Nothing of it stays, in whatever state.</summary>
    public void Delete()
    {
        Settle();
        string folder = Path.GetDirectoryName(path)!;
        if (!Directory.Exists(folder)) return;
        // whatever its name is followed by: what was set aside is his too
        foreach (string place in Directory.GetFiles(folder, Path.GetFileName(path) + "*")) File.Delete(place);
    }

    bool Put(ReadOnlySpan<byte> text)
    {
        try
        {
            Directory.CreateDirectory(Path.GetDirectoryName(path)!);
            var options = new FileStreamOptions { Mode = FileMode.Create, Access = FileAccess.Write };
            if (!OperatingSystem.IsWindows()) options.UnixCreateMode = UnixFileMode.UserRead | UnixFileMode.UserWrite;
            using (var stream = new FileStream(Fresh, options))
            {
                stream.Write(text);
                stream.Write([(byte)'\n', .. Seal(text)]);
                stream.Flush(flushToDisk: true);
            }
            if (File.Exists(path)) File.Replace(Fresh, path, Past, ignoreMetadataErrors: true);
            else File.Move(Fresh, path);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Faults.Report($"{path} can't be written: {e.Message}");
            return false;
        }
    }

    static byte[] Seal(ReadOnlySpan<byte> text) => Encoding.ASCII.GetBytes(Convert.ToHexString(SHA256.HashData(text)));

    public override string ToString() => path;
}
