using Single.Manager;
using Mode = GameManager.Game;

namespace Scene;

/// <summary>Tickets let the player into side modes. Below its cap a mode gains one every few minutes.</summary>
public partial class Battle
{
    public static Mode GetGameType(Money money) => money is >= Money.Tower and <= Money.Coin ? (Mode)(money + 1) : Mode.None;
    public static TimeSpan GetTicketTime(Mode contents) => TimeSpan.FromMinutes(5);

    /// <summary>The cap, or what a new player begins with.</summary>
    public static int GetMaxTicket(Mode game, bool init) => init ? Of(game).Tickets.First : Of(game).Tickets.Most;

    public static void AddTicket(Mode game, int count)
    {
        if (count != 0 && Single.Data.contentsDic.TryGetValue(game, out var mode))
            SetTicket(game, mode.ticketCount + count);
    }

    public static void SetTicket(Mode game, int count)
    {
        if (!Single.Data.contentsDic.TryGetValue(game, out var mode)) return;
        mode.ticketCount = count;
        if (game is >= Mode.Tower and <= Mode.Proof)
        {
            var refill = (TimeManager.TimeType)(game - Mode.Tower);
            if (count >= GetMaxTicket(game, false)) TimeManager.RemoveTime(refill);
            else if (!TimeManager.IsContainTime(refill)) TimeManager.SetNowTime(refill);
        }
        Single.Data.SetReservationData(Single.Data.DataSet.Contents, 0);
    }
}
