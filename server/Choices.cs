using System.Globalization;
using System.Text.Json;
using Dapper;
using Wire;

namespace Server;

/// <summary>What the operator has set, also while the server runs: it looks for news every two seconds.</summary>
public sealed class Choices(Database database, Streams streams) : BackgroundService
{
    /// <summary>All that can be set, what it is at first, and what a value must look like.</summary>
    public static readonly IReadOnlyDictionary<string, (string First, string Help, Func<string, bool> Fits)> All = new Dictionary<string, (string, string, Func<string, bool>)>
    {
        ["ClosedFrom"] = ("", "the game is closed from then on: 2027-01-31T04:00Z, or nothing", IsTime),
        ["ClosedTo"] = ("", "and open again from then on; or nothing, as long as nobody knows", IsTime),
        ["LeastBuild"] = ("0", "older games are sent to their update", IsCount),
        ["NewestBuild"] = ("0", "the newest game that players have: whoever reviews a later one gets in while it is closed. 0: nobody does", IsCount),
        ["NextBuild"] = ("off", "on or off: an update comes with the pause. From ClosedFrom on, LeastBuild and NewestBuild count one more; afterwards, before ClosedFrom changes, raise NewestBuild, unless it is 0, then set this off, then raise LeastBuild", IsSwitch),
        ["Chat"] = ("on", "on or off", IsSwitch),
        ["ShortClips"] = ("off", "on or off", IsSwitch),
        ["StoreTest"] = ("off", "on or off: practice purchases for everybody", IsSwitch),
        ["Entrance"] = ("", $"how testers and masters get in while it is closed: {Wire.Entrance.Length} clicks into the upper corners, l or r, and a phrase, such as \"lrrllrlrrrll open, please\"; or nothing", text => text == "" || Wire.Entrance.Write(text) != ""),
        ["Treasure"] = ("", """the treasure march: {"exp":50,"gold":25,"stone":50,"dia":10,"bingo":5,"option":10,"heal":5,"offsetStage":100}""", IsTreasure),
        ["Channel.Korea"] = ("01", "where new players from Korea go", IsChannel),
        ["Channel.Global"] = ("01", "where all other new players go", IsChannel),
    };

    /// <summary>What the database keeps of a value: nobody reads the testers' way in there, or in a backup.</summary>
    public static string Kept(string setting, string value) => setting == "Entrance" ? Wire.Entrance.Write(value) : value;
    /// <summary>And what its operator sees of that.</summary>
    public static string Shown(string setting, string kept) => setting == "Entrance" && kept != "" ? "(set)" : kept;

    volatile Dictionary<string, string> chosen = [];
    long said = -1;

    string this[string name] => chosen.GetValueOrDefault(name, All[name].First);
    bool On(string name) => this[name] == "on";

    public DateTime ClosedFrom => Time(this["ClosedFrom"]);
    /// <summary>The end of an earlier pause is none: it is closed until its operator says otherwise.</summary>
    public DateTime ClosedTo => Time(this["ClosedTo"]) is var end && end < ClosedFrom ? never : end;
    public int LeastBuild => Build("LeastBuild") + Next;
    public int NewestBuild => Build("NewestBuild") is > 0 and var build ? Math.Max(build + Next, LeastBuild) : 0; // nobody plays with less
    int Build(string name) => int.Parse(this[name], CultureInfo.InvariantCulture);
    /// <summary>An update that comes with a pause: whoever has the build before it plays until then, and not after.</summary>
    int Next => On("NextBuild") && DateTime.UtcNow >= ClosedFrom ? 1 : 0;
    public bool Chat => On("Chat");
    public bool ShortClips => On("ShortClips");
    public bool StoreTest => On("StoreTest");
    public string Entrance => this["Entrance"];
    public Treasure? Treasure => this["Treasure"] is { Length: > 0 } text ? JsonSerializer.Deserialize(text, Format.Default.Treasure) : null;
    public string ChannelOf(string land) => this["Channel." + land];

    protected override async Task ExecuteAsync(CancellationToken end)
    {
        while (!end.IsCancellationRequested)
        {
            try { await Look(); }
            catch (Exception e) when (e is not OperationCanceledException) { database.Report(e); }
            await Task.Delay(2000, end).ConfigureAwait(ConfigureAwaitOptions.SuppressThrowing);
        }
    }

    public async Task Look()
    {
        var (settings, notices) = await database.Read(async db => (
            await db.QueryAsync<(string, string)>("select name, value from settings"),
            await db.QueryAsync<(long Number, string Kind, string Text)>("select number, kind, text from notices where number > @said order by number", new { said })));
        chosen = settings.Where(one => All.ContainsKey(one.Item1)).ToDictionary();
        foreach (var (number, kind, text) in notices)
        {
            // what was said before this server began is nobody's news
            if (said >= 0) streams.Here(kind == "leave" ? new("leave", JsonSerializer.Serialize(new(Code.Blocked), Format.Plain.Leave), Player: text)
                : new("notice", JsonSerializer.Serialize(new(text), Format.Plain.Notice)));
            said = number;
        }
        said = Math.Max(said, 0);
    }

    public static async Task<bool> IsPauseOver(System.Data.Common.DbConnection db)
    {
        var set = (await db.QueryAsync<(string, string)>("select name, value from settings where name in ('ClosedFrom', 'ClosedTo')")).ToDictionary();
        DateTime from = Time(set.GetValueOrDefault("ClosedFrom", "")), to = Time(set.GetValueOrDefault("ClosedTo", ""));
        return from <= to && to <= DateTime.UtcNow;
    }

    /// <summary>An update has come with a pause, only NextBuild tells of it, and with this ClosedFrom it wouldn't any more.</summary>
    public static async Task<bool> LosesBuild(System.Data.Common.DbConnection db, string from)
    {
        var set = (await db.QueryAsync<(string, string)>("select name, value from settings where name in ('ClosedFrom', 'NextBuild')")).ToDictionary();
        return set.GetValueOrDefault("NextBuild") == "on" && Time(set.GetValueOrDefault("ClosedFrom", "")) <= DateTime.UtcNow && DateTime.UtcNow < Time(from);
    }

    static readonly DateTime never = DateTime.SpecifyKind(DateTime.MaxValue, DateTimeKind.Utc);
    static DateTime Time(string text) => text == "" ? never : DateTime.Parse(text, CultureInfo.InvariantCulture, DateTimeStyles.AdjustToUniversal | DateTimeStyles.AssumeUniversal);
    /// <summary>With its day: a mere hour would close the game each day anew.</summary>
    static bool IsTime(string text) => text == "" || DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.NoCurrentDateDefault, out var time) && time.Year > 1;
    static bool IsCount(string text) => int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out _);
    static bool IsSwitch(string text) => text is "on" or "off";
    static bool IsChannel(string text) => text.Length is > 0 and < 20 && text.All(char.IsAsciiLetterOrDigit);
    static bool IsTreasure(string text)
    {
        try
        {
            // less than nothing would be taken from the players
            return text == "" || JsonSerializer.Deserialize(text, Format.Default.Treasure) is { } all
                && new[] { all.Exp, all.Gold, all.Stone, all.Dia, all.Bingo, all.Option, all.Heal, all.OffsetStage }.All(one => one is >= 0 and <= 10_000);
        }
        catch (JsonException) { return false; }
    }
}
