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
    public enum State { Missing, Sound, Older, Damaged }
    public delegate void Reader(ReadOnlySpan<byte> text);

    string Fresh => path + ".new";
    string Past => path + ".old";
    string[] Generations => [path, Past];

    Task<bool> work = Task.FromResult(true);
    int latest;

    /// <summary>Hands over the newest sound text. A damaged file is set aside, so that it never pushes out the older generation.</summary>
    public State Read(Reader reader)
    {
        var state = State.Missing;
        foreach (string place in Generations)
        {
            if (!File.Exists(place)) continue;
            if (TryRead(place, reader)) return place == path ? State.Sound : State.Older;
            SetAside(place);
            state = State.Damaged;
        }
        return state;
    }

    static bool TryRead(string place, Reader reader)
    {
        try
        {
            var bytes = File.ReadAllBytes(place).AsSpan();
            int end = bytes.LastIndexOf((byte)'\n');
            if (end < 0 || !bytes[(end + 1)..].SequenceEqual(Seal(bytes[..end]))) return false;
            reader(bytes[..end]);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException) { return false; }
    }

    /// <summary>Keeps all generations under other names, for whoever can still mend them.</summary>
    public void SetAside()
    {
        Settle();
        foreach (string place in Generations) if (File.Exists(place)) SetAside(place);
    }

    static void SetAside(string place)
    {
        int n = 1;
        while (File.Exists($"{place}.bad{n}")) n++;
        try
        {
            File.Move(place, $"{place}.bad{n}");
            Faults.Report($"{place} can't be read. It is kept as {place}.bad{n}");
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Faults.Report($"{place} can't be read: {e.Message}"); }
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

    public void Delete()
    {
        Settle();
        foreach (string place in new[] { path, Past, Fresh }) File.Delete(place);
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
