using System.Collections.Concurrent;
using Wire;

/// <summary>
/// The one door through which the game reaches its server. Whoever plays alone, or has lost it, gets his answers from this computer.
/// Answers come in a later frame, from wherever.
/// </summary>
public static partial class Service
{
    static readonly ConcurrentQueue<Action> answers = new();

    /// <summary>The server is asked, and not this computer.</summary>
    public static bool IsConnected { get; set; }

    /// <summary>Seconds until this computer answers.</summary>
    public static float Delay { get; set; }
    /// <summary>So many of the next calls get no answer.</summary>
    public static int Failures { get; set; }

    /// <summary>Tells the answer, or why there is none.</summary>
    public static void Ask<T>(ICall<T> call, Action<T> answer, Action<Trouble> fail)
    {
        if (Failures > 0)
        {
            Failures--;
            Tool.DelayAction(Delay, Cloud.Who.WhileHere(() => fail(new(Code.Lost))));
        }
        else if (IsConnected) Far(call, answer, fail);
        else Tool.DelayAction(Delay, Cloud.Who.WhileHere(() => Here(call, answer, fail)));
    }

    /// <summary>Each frame: what arrived meanwhile.</summary>
    internal static void Deliver()
    {
        HearLast();
        for (int waiting = answers.Count; waiting > 0 && answers.TryDequeue(out var hand); waiting--) hand();
    }

    /// <summary>Waits until all is on the disk, and a few seconds for the last save to arrive.</summary>
    public static void Settle()
    {
        open?.File.Settle();
        farewell.Wait(TimeSpan.FromSeconds(Patience * Calm));
        HearLast();
        Data.Settle(); // it has written down the answer
    }

    public static void Forget()
    {
        Settle();
        (open, Delay, Failures) = (null, 0, 0);
        (Closed, LeastBuild, Entrance) = (default, 0, "");
        (IsConnected, Address) = (false, "");
        ahead = default;
    }
}
