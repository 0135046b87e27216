using Single.Manager;
using Game = GameManager.Game;

namespace Scene;

/// <summary>Tickets let the player into side modes. Below its cap a mode gains one every few minutes.</summary>
public partial class Battle
{
    public static bool IsBattleContents(Game game) => game is >= Game.Tower and <= Game.Assault;
    public static Game GetGameType(Money money) => money is >= Money.Tower and <= Money.Coin ? (Game)(money + 1) : Game.None;
    public static TimeSpan GetTicketTime(Game contents) => TimeSpan.FromMinutes(5);

    /// <summary>The cap, or what a new player begins with.</summary>
    public static int GetMaxTicket(Game game, bool init) => game switch
    {
        Game.Tower or Game.Gold or Game.Stone or Game.Coin => init ? 50 : 5,
        Game.Boss or Game.Grade or Game.Ruins or Game.Proof => 1,
        Game.Assault => 3,
        _ => init ? 50 : 3,
    };

    public static void AddTicket(Game game, int count)
    {
        if (count != 0 && Single.Data.contentsDic.TryGetValue(game, out var mode)) SetTicket(game, mode.ticketCount + count);
    }

    public static void SetTicket(Game game, int count)
    {
        if (!Single.Data.contentsDic.TryGetValue(game, out var mode)) return;
        mode.ticketCount = count;
        if (game is >= Game.Tower and <= Game.Proof)
        {
            var refill = (TimeManager.TimeType)(game - Game.Tower);
            if (count >= GetMaxTicket(game, false)) TimeManager.RemoveTime(refill);
            else if (!TimeManager.IsContainTime(refill)) TimeManager.SetNowTime(refill);
        }
        Single.Data.SetReservationData(Single.Data.DataSet.Contents, 0);
    }
}
