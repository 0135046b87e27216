using Single;
using Single.Manager;
using Mode = GameManager.Game;

namespace Tests.Core;

public class TicketTests
{
    /// <summary>Below the cap a mode gains tickets, and a refill that runs isn't begun anew.</summary>
    [Theory]
    [InlineData(Mode.Gold, 5, false, false)]
    [InlineData(Mode.Gold, 4, false, true)]
    [InlineData(Mode.Gold, 4, true, true)]
    [InlineData(Mode.Gold, 60, true, false)]
    [InlineData(Mode.Hp, 3, true, false)]
    [InlineData(Mode.Proof, 0, false, true)]
    [InlineData(Mode.Assault, 0, false, false)]
    public void Tickets_refill_up_to_a_cap(Mode mode, int count, bool ran, bool runs)
    {
        using var player = new OwnPlayer();
        var refill = Enum.TryParse<TimeManager.TimeType>($"{mode}Ticket", out var type) ? type : TimeManager.TimeType.SurprisePack;
        if (ran) TimeManager.SetNowTime(refill);
        var begun = player.Now;
        player.Now += TimeSpan.FromMinutes(1);
        Scene.Battle.SetTicket(mode, count);
        Assert.Equal((count, runs), (Data.contentsDic[mode].ticketCount, TimeManager.IsContainTime(refill)));
        if (runs) Assert.Equal(ran ? begun : player.Now, Data.TimeDictionary[refill]);
    }
}
