using System.Net;
using System.Threading.RateLimiting;
using Wire;

namespace Server;

/// <summary>How often somebody may ask for something. Each number is a setting: Limits:Calls=240.</summary>
public sealed class Limits(IConfiguration settings)
{
    public PartitionedRateLimiter<string> Calls { get; } = Most(settings, "Calls", 120, TimeSpan.FromMinutes(1));
    public PartitionedRateLimiter<string> SignIns { get; } = Most(settings, "SignIns", 30, TimeSpan.FromMinutes(10));
    public PartitionedRateLimiter<string> Accounts { get; } = Most(settings, "Accounts", 20, TimeSpan.FromHours(1));
    public PartitionedRateLimiter<string> Coupons { get; } = Most(settings, "Coupons", 10, TimeSpan.FromMinutes(1));
    public PartitionedRateLimiter<string> Passwords { get; } = Most(settings, "Passwords", 10, TimeSpan.FromMinutes(15));
    /// <summary>The same, from wherever: so many that a single stranger's guesses lock nobody out.</summary>
    public PartitionedRateLimiter<string> PasswordsOfAll { get; } = Most(settings, "PasswordsOfAll", 100, TimeSpan.FromMinutes(15));
    /// <summary>Lines of the chat, a player's. The game lets him write each 3 s, and not every line takes equally long to come here.</summary>
    public PartitionedRateLimiter<string> Lines { get; } = Most(settings, "Lines", 1, TimeSpan.FromSeconds(2.5));
    /// <summary>Lines of a room: nobody can read more.</summary>
    public PartitionedRateLimiter<string> Rooms { get; } = Most(settings, "Rooms", 5, TimeSpan.FromSeconds(1));

    static PartitionedRateLimiter<string> Most(IConfiguration settings, string name, int many, TimeSpan time) =>
        PartitionedRateLimiter.Create<string, string>(who => RateLimitPartition.GetFixedWindowLimiter(who,
            _ => new() { PermitLimit = settings.GetValue("Limits:" + name, many), Window = time }));

    static bool told;

    public static void Take(PartitionedRateLimiter<string> limit, string who)
    {
        using var lease = limit.AttemptAcquire(who);
        if (lease.IsAcquired) return;
        // once: whoever is turned away could fill the disk with it
        if (IPAddress.TryParse(who, out var address) && IPAddress.IsLoopback(address) && !Interlocked.Exchange(ref told, true))
            Console.Error.WriteLine("Too many come from this machine itself, and some are turned away. Do they come through a proxy? It has to name them in X-Forwarded-For.");
        lease.TryGetMetadata(MetadataName.RetryAfter, out var wait);
        throw new Refusal(new Trouble(Code.TooMuch) { Seconds = Math.Max(1, (int)wait.TotalSeconds) });
    }
}
