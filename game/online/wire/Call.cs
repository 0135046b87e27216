using System.Text.Json;
using System.Text.Json.Serialization;

namespace Wire;

/// <summary>A question of the game's to its server: POST /v1/ and its name, answered by a <typeparamref name="TAnswer"/>.</summary>
public interface ICall<TAnswer>;

/// <summary>There is nothing to say but that it is done.</summary>
public sealed record Done;

/// <summary>What comes instead of an answer, with a status of 4xx.</summary>
public sealed record Trouble(Code Code)
{
    /// <summary>Why somebody is blocked, and until when, in UTC; or why the server is silent.</summary>
    public string? Reason { get; init; }
    public DateTime? Until { get; init; }
    /// <summary>Another save is ahead: which, how long it was played, whether it must be taken, and whether both were played since they parted.</summary>
    public long? Version { get; init; }
    public long? Played { get; init; }
    public bool? Must { get; init; }
    public bool? Parted { get; init; }
    /// <summary>Too much was asked: when the next call is heard.</summary>
    public int? Seconds { get; init; }
}

public enum Code
{
    None = 0,
    /// <summary>The server can't be reached, or failed.</summary>
    Lost = 503,
    NotThere = 10006, Taken = 10008, NotHigher = 27000, NoAccount = 30000, UnknownToken = 30002, SignedInElsewhere = 30006,
    Senseless = 40000, NotAllowed = 40300, AnotherSaveIsAhead = 40900, TooMuch = 42900, Blocked = 70002,
}

/// <summary>How calls and answers are written. Times are UTC and say so.</summary>
[JsonSourceGenerationOptions(JsonSerializerDefaults.Web, DefaultIgnoreCondition = JsonIgnoreCondition.WhenWritingNull,
    RespectNullableAnnotations = true, RespectRequiredConstructorParameters = true)]
[JsonSerializable(typeof(Done)), JsonSerializable(typeof(Trouble))]
[JsonSerializable(typeof(Status)), JsonSerializable(typeof(ServerState))]
[JsonSerializable(typeof(SignIn)), JsonSerializable(typeof(Renew)), JsonSerializable(typeof(Welcome))]
[JsonSerializable(typeof(Redeem)), JsonSerializable(typeof(Identity)), JsonSerializable(typeof(Link)), JsonSerializable(typeof(Ways))]
[JsonSerializable(typeof(SignOut)), JsonSerializable(typeof(Remove)), JsonSerializable(typeof(Name)), JsonSerializable(typeof(Free))]
[JsonSerializable(typeof(Save)), JsonSerializable(typeof(Saved)), JsonSerializable(typeof(Load)), JsonSerializable(typeof(Stored))]
[JsonSerializable(typeof(Score)), JsonSerializable(typeof(Board)), JsonSerializable(typeof(Ranking))]
[JsonSerializable(typeof(Mails)), JsonSerializable(typeof(Inbox)), JsonSerializable(typeof(Claim)), JsonSerializable(typeof(Coupon)), JsonSerializable(typeof(Gifts))]
[JsonSerializable(typeof(Say)), JsonSerializable(typeof(Block)), JsonSerializable(typeof(BlockList)), JsonSerializable(typeof(Channels)), JsonSerializable(typeof(ChannelList))]
[JsonSerializable(typeof(Push))]
[JsonSerializable(typeof(Dictionary<string, string>)), JsonSerializable(typeof(Dictionary<string, int>))]
[JsonSerializable(typeof(Line)), JsonSerializable(typeof(Notice)), JsonSerializable(typeof(Leave))]
public sealed partial class Format : JsonSerializerContext
{
    /// <summary>Leaves quotes and letters of all languages as they are: a record would take twice the room.</summary>
    public static Format Plain => plain ??= new(new(Default.Options) { Encoder = System.Text.Encodings.Web.JavaScriptEncoder.UnsafeRelaxedJsonEscaping, TypeInfoResolver = null });
    static Format? plain;

    /// <summary>SignIn is asked as sign-in.</summary>
    public static string PathOf(Type call) =>
        "/v1/" + string.Concat(call.Name.Select((c, i) => char.IsUpper(c) ? (i > 0 ? "-" : "") + char.ToLowerInvariant(c) : c.ToString()));
}
