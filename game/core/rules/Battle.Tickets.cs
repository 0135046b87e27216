namespace Scene;

/// <summary>Tickets let the player into side modes. Below its cap a mode gains one every few minutes.</summary>
public partial class Battle
{
    public static TimeSpan GetTicketTime() => TimeSpan.FromMinutes(5);

    /// <summary>The countdown to the next ticket. Where none comes by itself there is none of that name.</summary>
    public static TimeManager.TimeType GetTimeType(Mode game) =>
        Tool.TryToEnum($"{game}Ticket", out TimeManager.TimeType refill) ? refill : TimeManager.TimeType.None;

    public static int GetTicketCount(Mode game) => Data.contentsDic[game].ticketCount;

    /// <summary>The cap, or what a new player begins with.</summary>
    public static int GetMaxTicket(Mode game, bool init) => init ? Of(game).Tickets.First : Of(game).Tickets.Most;

    /// <summary>One is there, or lies ready for whoever opens its tab.</summary>
    public static bool HasTicket(Mode game) => GetTicketCount(game) > 0 || IsPassTicket(game) || RemainTicketTime(game) is { Ticks: <= 0 };

    /// <summary>What a run to this step costs.</summary>
    public static int GetNeedTicket(Mode game, int nextStep) => nextStep - GetStep(game) + 1;

    /// <summary>Who has bought the clips away needs no tickets where a clip would bring some.</summary>
    public static bool IsPassTicket(Mode game) => Data.IsRemoveADs && Of(game).Tickets.Clip > 0;

    /// <summary>The run over which midnight has passed: it is won with one of yesterday's tickets, and those are gone.</summary>
    static Mode paid = Mode.None;

    public static void UseTicket(Mode game, int count)
    {
        if (game == paid) paid = Mode.None; else AddTicket(game, -count);
    }

    /// <summary>Those of a new day.</summary>
    public static void RenewTickets(Mode game)
    {
        SetTicket(game, GetMaxTicket(game, false));
        if (GameManager.GameType == game) paid = game;
    }

    public static void ChargeTicket(Mode game) => AddTicket(game, GetChargeTicketCount(game));
    /// <summary>What a clip brings.</summary>
    public static int GetChargeTicketCount(Mode game) => Of(game).Tickets.Clip;

    public static void AddTicket(Mode game, int count)
    {
        if (count != 0 && Data.contentsDic.TryGetValue(game, out var mode))
            SetTicket(game, mode.ticketCount + count);
    }

    public static void SetTicket(Mode game, int count)
    {
        if (!Data.contentsDic.TryGetValue(game, out var mode)) return;
        mode.ticketCount = count;
        if (GetTimeType(game) is >= 0 and var refill)
        {
            if (count >= GetMaxTicket(game, false)) TimeManager.RemoveTime(refill);
            else if (!TimeManager.IsContainTime(refill)) TimeManager.SetNowTime(refill);
        }
    }

    /// <summary>The time until the next ticket; nothing when none is to come.</summary>
    public static TimeSpan? RemainTicketTime(Mode game) =>
        GetTimeType(game) is >= 0 and var refill && !IsPassTicket(game) && GetTicketCount(game) < GetMaxTicket(game, false)
            ? TimeManager.GetRemainTime(GetTicketTime(), Data.TimeDictionary[refill]) : null;

    /// <summary>Gives the ticket that is due. Who was away long has several to come, and gets them one by one.</summary>
    public static bool RefillTicket(Mode game)
    {
        if (RemainTicketTime(game) is not { Ticks: <= 0 }) return false;
        AddTicket(game, 1);
        if (GetTicketCount(game) < GetMaxTicket(game, false)) TimeManager.AddTime(GetTimeType(game), GetTicketTime());
        return true;
    }
}
