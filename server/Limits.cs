using System.Threading.RateLimiting;
using Wire;

namespace Server;

/// <summary>How often somebody may ask for something. Each number is a setting: Limits:Calls=240.</summary>
public sealed class Limits(IConfiguration settings)
{
    PartitionedRateLimiter<string> Most(string name, int many, TimeSpan time) =>
        PartitionedRateLimiter.Create<string, string>(who => RateLimitPartition.GetFixedWindowLimiter(who,
            _ => new() { PermitLimit = settings.GetValue("Limits:" + name, many), Window = time }));

    PartitionedRateLimiter<string>? calls, signIns, accounts, coupons, passwords, lines, rooms;
    public PartitionedRateLimiter<string> Calls => calls ??= Most("Calls", 120, TimeSpan.FromMinutes(1));
    public PartitionedRateLimiter<string> SignIns => signIns ??= Most("SignIns", 30, TimeSpan.FromMinutes(10));
    public PartitionedRateLimiter<string> Accounts => accounts ??= Most("Accounts", 20, TimeSpan.FromHours(1));
    public PartitionedRateLimiter<string> Coupons => coupons ??= Most("Coupons", 10, TimeSpan.FromMinutes(1));
    public PartitionedRateLimiter<string> Passwords => passwords ??= Most("Passwords", 10, TimeSpan.FromMinutes(15));
    /// <summary>Lines of the chat, a player's.</summary>
    public PartitionedRateLimiter<string> Lines => lines ??= Most("Lines", 1, TimeSpan.FromSeconds(3));

    /// <summary>Lines of a room: nobody can read more.</summary>
    public PartitionedRateLimiter<string> Rooms => rooms ??= Most("Rooms", 5, TimeSpan.FromSeconds(1));

    public static void Take(PartitionedRateLimiter<string> limit, string who)
    {
        using var lease = limit.AttemptAcquire(who);
        if (lease.IsAcquired) return;
        lease.TryGetMetadata(MetadataName.RetryAfter, out var wait);
        throw new Refusal(new Trouble(Code.TooMuch) { Seconds = Math.Max(1, (int)wait.TotalSeconds) });
    }
}
