using System.Diagnostics;

namespace Tests.Online;

/// <summary>A cluster of PostgreSQL for one test, which nobody else reaches.</summary>
public sealed class OwnPostgres : IDisposable
{
    readonly string folder;
    public string Setting { get; }

    static string? Tools => Directory.Exists("/usr/lib/postgresql")
        ? Directory.GetDirectories("/usr/lib/postgresql").Select(version => Path.Combine(version, "bin")).LastOrDefault(bin => File.Exists(Path.Combine(bin, "initdb"))) : null;
    /// <summary>Where it isn't installed, or there is no user for it, that half is skipped.</summary>
    public static bool Exists => Tools != null && Environment.UserName == "root" && File.ReadLines("/etc/passwd").Any(line => line.StartsWith("postgres:"));

    public OwnPostgres()
    {
        folder = Directory.CreateTempSubdirectory("mage-postgres").FullName;
        Finish(Begin("chown", "postgres", folder));
        Finish(As("initdb", "-D", folder + "/data", "-A", "trust", "--no-sync", "--no-locale", "-E", "UTF8")); // whatever this machine speaks
        Start();
        Setting = $"Host={folder};Username=postgres;Database=postgres";
    }

    /// <summary>A process like the server's: pg_ctl would take it out of the reach of Ctrl+C.</summary>
    public void Start()
    {
        string state = folder + "/data/postmaster.pid";
        // only a socket in its own folder: no port is taken
        using var started = As("postgres", "-D", folder + "/data", "-c", "listen_addresses=", "-c", "unix_socket_directories=" + folder);
        Assert.True(SpinWait.SpinUntil(() => { Thread.Sleep(20); return started.HasExited || File.Exists(state) && File.ReadAllText(state).TrimEnd().EndsWith("ready"); }, 60_000) && !started.HasExited,
            "PostgreSQL doesn't start");
    }

    /// <summary>As a power cut does it.</summary>
    public void Stop() => Finish(As("pg_ctl", "-D", folder + "/data", "-m", "immediate", "stop"));

    static Process As(string tool, params string[] words) => Begin(["setpriv", "--reuid=postgres", "--regid=postgres", "--clear-groups", Path.Combine(Tools!, tool), .. words]);

    static Process Begin(params string[] words) =>
        Process.Start(new ProcessStartInfo("sh", ["-c", "exec \"$@\" >/dev/null 2>&1", "sh", .. words]) { WorkingDirectory = "/" })!;

    static void Finish(Process run)
    {
        using var _ = run;
        run.WaitForExit();
        Assert.True(run.ExitCode == 0, $"{string.Join(' ', run.StartInfo.ArgumentList.Skip(3))} fails");
    }

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, recursive: true);
    }
}
