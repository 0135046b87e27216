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
        AppDomain.CurrentDomain.ProcessExit += (_, _) => { if (Directory.Exists(folder)) Dispose(); }; // a test was interrupted: this one hears nothing of it
        Run("chown", "postgres", folder);
        As("initdb", "-D", folder + "/data", "-A", "trust", "--no-sync", "--no-locale", "-E", "UTF8"); // whatever this machine speaks
        Start();
        Setting = $"Host={folder};Username=postgres;Database=postgres";
    }

    // only a socket in its own folder: no port is taken
    public void Start() => As("pg_ctl", "-D", folder + "/data", "-w", "-l", folder + "/log", "-o", $"-c listen_addresses='' -c unix_socket_directories='{folder}'", "start");
    /// <summary>As a power cut does it.</summary>
    public void Stop() => As("pg_ctl", "-D", folder + "/data", "-m", "immediate", "stop");

    void As(string tool, params string[] words) => Run("setpriv", ["--reuid=postgres", "--regid=postgres", "--clear-groups", Path.Combine(Tools!, tool), .. words]);

    static void Run(string program, params string[] words)
    {
        // the server that pg_ctl leaves behind must not keep a pipe of ours open
        using var run = Process.Start(new ProcessStartInfo("sh", ["-c", "exec \"$@\" >/dev/null 2>&1", program, program, .. words]) { WorkingDirectory = "/" })!;
        run.WaitForExit();
        Assert.True(run.ExitCode == 0, $"{program} {words.ElementAtOrDefault(3)} fails");
    }

    public void Dispose()
    {
        Stop();
        Directory.Delete(folder, recursive: true);
    }
}
