using System.Diagnostics;
using System.Net;
using System.Net.Http.Headers;
using System.Net.Http.Json;
using System.Net.Sockets;
using System.Text.Json.Serialization.Metadata;
using System.Text.RegularExpressions;
using Wire;

namespace Tests.Online;

/// <summary>The built server as a process of its own, with an empty database, and friends who call it by hand.</summary>
public sealed class OwnServer : IDisposable
{
    readonly int handles;
    readonly string? database;
    readonly (string, string)[] settings;
    Process? process;

    public HttpClient Http { get; } = new(Service.Line()) { Timeout = TimeSpan.FromSeconds(20) };
    public string Url { get; private set; } = "";
    public string Folder { get; } = Directory.CreateTempSubdirectory("mage-server").FullName;

    public OwnServer(string? database = null, params (string Name, string Value)[] settings)
    {
        (this.database, this.settings) = (database, settings);
        Start();
    }

    /// <summary>On a system that lets it have so many files and connections.</summary>
    public OwnServer(int handles)
    {
        (this.handles, settings) = (handles, []);
        Start();
    }

    ProcessStartInfo Program(params string[] words)
    {
        string[] program = ["dotnet", Path.Combine(Root, "server", "bin", "Release", "net10.0", "Server.dll"), .. words];
        if (handles > 0) program = ["sh", "-c", $"ulimit -n {handles}; exec \"$@\"", "sh", .. program];
        var start = new ProcessStartInfo(program[0], program[1..])
        {
            RedirectStandardOutput = true, RedirectStandardError = true,
        };
        start.Environment["MAGE_Folder"] = start.Environment["MAGE_Player"] = Folder;
        start.Environment["MAGE_Urls"] = Url == "" ? "http://127.0.0.1:0" : Url;
        if (database != null) start.Environment["MAGE_Database"] = database;
        foreach (var (name, value) in settings) start.Environment["MAGE_" + name.Replace(":", "__")] = value;
        return start;
    }

    static string Root { get; } = FindRoot();
    static string FindRoot()
    {
        var at = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(at, "mage.slnx"))) at = Path.GetDirectoryName(at) ?? throw new DirectoryNotFoundException("not inside the project");
        return at;
    }

    public void Start()
    {
        string address = Path.Combine(Folder, "server.address");
        File.Delete(address);
        process = Process.Start(Program())!;
        // it must not wait for somebody who reads what it says
        process.BeginOutputReadLine();
        var complaints = process.StandardError.ReadToEndAsync();
        bool starts = SpinWait.SpinUntil(() => { Thread.Sleep(20); return File.Exists(address) && File.ReadAllText(address) != "" || process.HasExited; }, 60_000);
        Assert.True(starts && !process.HasExited, "the server doesn't start: " + (process.HasExited ? complaints.Result : "it says nothing"));
        Url = File.ReadAllText(address);
    }

    public static int FreePort()
    {
        using var any = new TcpListener(IPAddress.Loopback, 0);
        any.Start();
        return ((IPEndPoint)any.LocalEndpoint).Port;
    }

    /// <summary>The first line of one more that is started with these settings.</summary>
    public string Says(params (string Name, string Value)[] settings)
    {
        var start = Program();
        foreach (var (name, value) in settings) start.Environment["MAGE_" + name] = value;
        using var other = Process.Start(start)!;
        string? line = other.StandardOutput.ReadLine();
        other.Kill();
        other.WaitForExit();
        return line ?? "";
    }

    public (TimeSpan Processor, long Memory) Cost
    {
        get
        {
            process!.Refresh();
            return (process.TotalProcessorTime, process.WorkingSet64);
        }
    }

    /// <summary>As a power cut does it.</summary>
    public void Kill()
    {
        process!.Kill(entireProcessTree: true);
        process.WaitForExit();
    }

    /// <summary>The next time it listens elsewhere.</summary>
    public void Move()
    {
        Kill();
        Url = "";
        Start();
    }

    /// <summary>As its operator does it, or his terminal when he closes that: returns when it has ended.</summary>
    public void Stop(string signal = "TERM")
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "a process there can't be asked to end");
        const string me = "/proc/self/status";
        Assert.SkipWhen(signal == "HUP" && File.Exists(me) && Regex.IsMatch(File.ReadAllText(me), @"SigIgn:\s*\w*[13579bdf]\s"), "nohup keeps servers from hearing of the terminal, too");
        Process.Start("kill", ["-" + signal, $"{process!.Id}"]).WaitForExit();
        process.WaitForExit();
    }

    /// <summary>What its operator types beside it.</summary>
    public string Desk(params string[] words)
    {
        using var desk = Process.Start(Program(words))!;
        string said = desk.StandardOutput.ReadToEnd(), complained = desk.StandardError.ReadToEnd();
        desk.WaitForExit();
        Assert.True(desk.ExitCode == 0, complained);
        return said;
    }

    /// <summary>All that it has of a player: the record that goes on, and those that were kept.</summary>
    public List<string> Records(string player) => Ask($"select record from saves where player = '{player}' union all select record from kept where player = '{player}'");

    /// <summary>A game of his is on the line.</summary>
    public bool Listens(string player) => Ask($"select line from players where id = '{player}' and line is not null").Count > 0;

    /// <summary>His last save is a day older.</summary>
    public void Sleep(string player) => Ask($"update saves set at = at - {TimeSpan.FromDays(1).TotalMilliseconds:0} where player = '{player}'");

    /// <summary>He has removed himself on another computer, and this one slept.</summary>
    public void Remove(string player) => Ask($"update players set token = null, removed = 1 where id = '{player}'");

    /// <summary>An older build has written all of it.</summary>
    public void Age() => Ask("drop table pagekeys; delete from steps where number > 3");

    /// <summary>Whoever was asked something after his login thinks about it for some minutes.</summary>
    public void Think() => Ask("update codes set until = until - 300000");

    /// <summary>He came when the clock was an hour ahead.</summary>
    public void CameAhead(string player) => Ask($"update players set made = made + 3600000 where id = '{player}'");

    /// <summary>The first column of all that its database answers.</summary>
    public List<string> Ask(string what)
    {
        using System.Data.Common.DbConnection db = database != null ? new Npgsql.NpgsqlConnection(database)
            : new Microsoft.Data.Sqlite.SqliteConnection("Data Source=" + Path.Combine(Folder, "server.db"));
        db.Open();
        using var ask = db.CreateCommand();
        ask.CommandText = what;
        using var rows = ask.ExecuteReader();
        var all = new List<string>();
        while (rows.Read()) all.Add(rows.GetString(0));
        return all;
    }

    public void Dispose()
    {
        if (!process!.HasExited) Kill();
        process.Dispose();
        Http.Dispose();
        Directory.Delete(Folder, recursive: true);
    }
}

/// <summary>Somebody who plays, without the game: an id, a key, and what he asks.</summary>
public sealed class Friend(OwnServer server, string? id = null, string? key = null)
{
    public string Id { get; } = id ?? Guid.NewGuid().ToString("N");
    public string Key { get; } = key ?? Guid.NewGuid().ToString("N") + Guid.NewGuid().ToString("N");
    public string Token { get; set; } = "";
    /// <summary>The address that a proxy tells of him.</summary>
    public string? From { get; init; }

    public Friend SignIn(string language = "English")
    {
        Token = Ask<SignIn, Welcome>(new(Id, Key, "", 1, language)).Token;
        return this;
    }

    /// <summary>The answer; a refusal is an exception that tells its code.</summary>
    public TAnswer Ask<TCall, TAnswer>(TCall call) where TCall : ICall<TAnswer>
    {
        using var request = new HttpRequestMessage(HttpMethod.Post, server.Url + Format.PathOf(typeof(TCall))) { Content = JsonContent.Create(call, Info<TCall>()) };
        if (Token != "") request.Headers.Authorization = new AuthenticationHeaderValue("Bearer", Token);
        if (From != null) request.Headers.Add("X-Forwarded-For", From);
        using var response = server.Http.Send(request);
        return response.IsSuccessStatusCode ? Read<TAnswer>(response) : throw new Refused(Read<Trouble>(response));
    }

    /// <summary>What the server says by itself; he is on the line now.</summary>
    public async Task<StreamReader> Listen()
    {
        using var request = new HttpRequestMessage(HttpMethod.Get, server.Url + "/v1/events") { Headers = { Authorization = new("Bearer", Token) } };
        var lines = new StreamReader(await (await server.Http.SendAsync(request, HttpCompletionOption.ResponseHeadersRead)).Content.ReadAsStreamAsync());
        await lines.ReadLineAsync();
        return lines;
    }

    public Trouble Refused<TCall, TAnswer>(TCall call) where TCall : ICall<TAnswer> => Assert.Throws<Refused>(() => Ask<TCall, TAnswer>(call)).Why;

    static T Read<T>(HttpResponseMessage response) => response.Content.ReadFromJsonAsync(Info<T>()).GetAwaiter().GetResult()!;
    static JsonTypeInfo<T> Info<T>() => (JsonTypeInfo<T>)Format.Plain.GetTypeInfo(typeof(T))!;
}

/// <summary>The server's own page in somebody's browser.</summary>
public static class LoginPage
{
    /// <summary>Types this name and its password; a new one is written down first. Returns what he reads in the end.</summary>
    public static async Task<string> Finish(string page, string name)
    {
        using var browser = new HttpClient();
        string answer = await Send(await browser.GetStringAsync(page), false);
        return answer.Contains("<form") ? await Send(answer, true) : answer;

        async Task<string> Send(string form, bool isNew)
        {
            using var sent = Filled(form, name, isNew);
            return await (await browser.PostAsync(page, sent)).Content.ReadAsStringAsync();
        }
    }

    public static FormUrlEncodedContent Filled(string form, string name, bool isNew) => new(new Dictionary<string, string>
    {
        ["name"] = name, ["password"] = "correct horse", ["isNew"] = isNew ? "true" : "false",
        ["__RequestVerificationToken"] = Regex.Match(form, "__RequestVerificationToken\"[^>]*value=\"([^\"]+)").Groups[1].Value,
    });
}

public sealed class Refused(Trouble why) : Exception(why.Code.ToString()) { public Trouble Why => why; }
