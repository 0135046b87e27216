using System.Collections.Concurrent;
using System.Diagnostics;
using System.Text.Json;

namespace Art;

/// <summary>The folder with everything that the game loads. What hasn't changed is left alone, what nobody draws any more goes.</summary>
public sealed class Store(string folder)
{
    /// <summary>What the folder holds: by which program, and of each thing its fingerprint and its files.</summary>
    sealed record Book(string Program, SortedDictionary<string, Entry> Entries);

    sealed record Entry(string Print, string[] Files);

    readonly string index = Path.Combine(folder, "pack.json");
    readonly ConcurrentBag<(string Name, long Time)> drawn = [];
    readonly ConcurrentBag<string> faults = [];

    /// <summary>The program and the font with which all is as it should be.</summary>
    static string Program => $"{Sources.Build} {Lettering.Bytes}";

    /// <summary>Draws what is missing or has changed; with names only those, whether they have changed or not.</summary>
    public void Fill(IReadOnlyList<string> names)
    {
        var clock = Stopwatch.StartNew();
        Directory.CreateDirectory(folder);
        using var mine = Alone();
        var book = Read();
        if (names.Count == 0 && book.Program == Program && book.Entries.Values.All(Whole))
        {
            Console.WriteLine($"{book.Entries.Count} things, nothing has changed ({clock.ElapsedMilliseconds} ms)");
            return;
        }

        var jobs = Job.All().ToList();
        var entries = new ConcurrentDictionary<string, Entry>(book.Entries);
        // the longest first, one by one, so that no core is left with a long one at the end
        var queue = Partitioner.Create(Choose(jobs, names).OrderByDescending(j => j.Effort), EnumerablePartitionerOptions.NoBuffering);
        using var terminal = new Progress(jobs.Count);
        Parallel.ForEach(queue, job =>
        {
            Renew(job);
            terminal.Step();
        });
        foreach (var gone in entries.Keys.Except(jobs.Select(j => j.Name)).ToList())
            entries.Remove(gone, out _);
        foreach (var file in FilesOf(book.Entries.Values).Except(FilesOf(entries.Values)))
            File.Delete(Path.Combine(folder, file));
        Write(names.Count == 0 && faults.IsEmpty ? Program : "");
        Report(jobs.Count, Math.Max(5, names.Count), clock.Elapsed);

        void Renew(Job job)
        {
            string print = job.Print();
            var old = entries.GetValueOrDefault(job.Name);
            if (names.Count == 0 && old?.Print == print && Whole(old))
                return;
            // whoever is interrupted goes on here the next time, and takes nothing that is half new for the old one
            if (old != null)
                Note(job.Name, old with { Print = "" });
            if (Draw(job) is { } files)
                Note(job.Name, new(print, files));
        }

        void Note(string name, Entry entry)
        {
            entries[name] = entry;
            lock (jobs)
                Write("");
        }

        void Write(string program) => Files.Write(index, JsonSerializer.Serialize(new Book(program, new(entries, StringComparer.Ordinal))));
    }

    string[]? Draw(Job job)
    {
        var time = Stopwatch.StartNew();
        try
        {
            string[] files = [.. job.Write(Path.Combine(folder, job.Name)).Select(f => Path.GetRelativePath(folder, f))];
            drawn.Add((job.Name, time.ElapsedMilliseconds));
            return files;
        }
        catch (Exception e)
        {
            faults.Add($"{job.Name}: {e.GetBaseException().Message}");
            return null;
        }
    }

    void Report(int all, int most, TimeSpan time)
    {
        foreach (var (name, ms) in drawn.OrderByDescending(d => d.Time).Take(most))
            Console.WriteLine($"{name, -30}{ms, 6} ms");
        long size = new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories).Sum(f => f.Length);
        Console.WriteLine($"{drawn.Count} of {all} drawn in {time.TotalSeconds:0.0} s, {size / 1048576f:0.0} MB in all");
        if (Lettering.Bytes == 0)
            Console.WriteLine("Fonts are missing (npm install in the project's folder): another face stands in.");
        if (!faults.IsEmpty)
            throw new InvalidDataException(string.Join('\n', faults.Order()));
    }

    static IEnumerable<Job> Choose(List<Job> jobs, IReadOnlyList<string> names)
    {
        static bool Called(Job j, string name) => j.Name == name || j.Name.EndsWith("/" + name);
        if (names.FirstOrDefault(n => !jobs.Any(j => Called(j, n))) is { } unknown)
            throw new ArgumentException($"Nothing is called {unknown}.");
        return jobs.Where(j => names.Count == 0 || names.Any(n => Called(j, n)));
    }

    /// <summary>Two programs may want the same folder at the same time: the second waits, and finds nothing left to do.</summary>
    FileStream Alone()
    {
        for (int tries = 0; ; tries++)
            try
            {
                return new(Path.Combine(folder, "pack.lock"), FileMode.Create, FileAccess.Write, FileShare.None);
            }
            catch (IOException) when (tries < 3000)
            {
                Thread.Sleep(100);
            }
    }

    /// <summary>An index that can't be read is none: then everything is drawn.</summary>
    Book Read()
    {
        try
        {
            if (File.Exists(index))
                return JsonSerializer.Deserialize<Book>(File.ReadAllText(index)) ?? new("", []);
        }
        catch (JsonException) { }
        return new("", []);
    }

    static IEnumerable<string> FilesOf(IEnumerable<Entry> entries) => entries.SelectMany(e => e.Files);

    bool Whole(Entry e) => e.Files.All(f => File.Exists(Path.Combine(folder, f)));
}
