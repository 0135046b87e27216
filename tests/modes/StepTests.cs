using Single;
using Single.Manager;
using Mode = GameManager.Game;
using Rules = Scene.Battle;

namespace Tests.Modes;

/// <summary>Steps, tickets and rewards of the side modes, without a fight.</summary>
public sealed class StepTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    /// <summary>All that goes by a mode's name is there: its row, its screen, its loadout, its words.</summary>
    [Fact]
    public void Each_mode_has_what_it_needs()
    {
        foreach (var mode in Members.Of<Mode>().Where(mode => mode != Mode.Stage))
        {
            Assert.Equal($"Contents{mode}", $"{Rules.Of(mode).Scene}");
            Assert.Contains(Rules.Of(mode).Scene, Scenes.All.Keys);
            Assert.NotNull(Scene.Party.GetPartyInfo(mode));
            Assert.NotEmpty(Word.GetBattleName(mode));
        }
    }

    /// <summary>From a step, with so many tickets, on plain or fast auto: the step that is played, and what is left of it all.</summary>
    [Theory]
    [InlineData(Mode.Tower, 0, 50, 0, 0, 49)]
    [InlineData(Mode.Tower, 4, 50, 2, 6, 47)]
    [InlineData(Mode.Coin, 4, 2, 2, 5, 0)]
    [InlineData(Mode.Grade, 3, 1, 2, 3, 0)]
    [InlineData(Mode.Tower, 4, 0, 0, 4, -1)] // with the pass
    public void A_win_costs_a_ticket_for_each_step_and_pays_each(Mode mode, int step, int tickets, int auto, int played, int left)
    {
        (Data.contentsDic[mode].step, Data.contentsDic[mode].ticketCount) = (step, tickets);
        Assert.Equal(played, Rules.GetStep(mode, true, auto));
        var each = Enumerable.Range(step, played - step + 1).SelectMany(one => Rules.GetRewardInfo(mode, one)).ToArray();
        var paid = Rules.Win(mode, played);
        Assert.Equal((played + 1, left), (Rules.GetStep(mode), Rules.GetTicketCount(mode)));
        Assert.Equal(each.Select(item => (item.icon, item.count)), paid.Select(item => (item.icon, item.count)));
    }

    /// <summary>With so many steps and tickets left: which settings a run may have.</summary>
    [Theory]
    [InlineData(Mode.Tower, 0, 50, false, "")]
    [InlineData(Mode.Tower, 2, 50, false, "1")]
    [InlineData(Mode.Tower, 9, 0, false, "")]
    [InlineData(Mode.Tower, 9, 2, false, "1")]
    [InlineData(Mode.Tower, 9, 3, false, "12")]
    [InlineData(Mode.Tower, 9, 0, true, "12")] // with the pass
    [InlineData(Mode.Boss, 9, 9, true, "")]
    [InlineData(Mode.Grade, 9, 9, false, "")]
    [InlineData(Mode.Grade, 9, 9, true, "1")]
    [InlineData(Mode.Assault, 9, 0, true, "")]
    [InlineData(Mode.Assault, 9, 1, false, "1")]
    public void A_mode_repeats_itself_while_steps_and_tickets_last(Mode mode, int steps, int tickets, bool pass, string may)
    {
        Data.IsRemoveADs = pass;
        (Data.contentsDic[mode].step, Data.contentsDic[mode].ticketCount) = (Rules.GetMaxStep(mode) + 1 - steps, tickets);
        Assert.Equal(may, string.Concat(new[] { 1, 2 }.Where(auto => Rules.AutoEnable(mode, auto, false))));
        int least = may == "" ? 0 : may[^1] - '0';
        Assert.Equal(least, Rules.PossibleAuto(mode, Rules.GetStep(mode), 2));
    }

    /// <summary>After a long absence they come one by one, and the next is on its way.</summary>
    [Theory]
    [InlineData(2, 4, "")]
    [InlineData(2, 6, "3")]
    [InlineData(2, 11, "34")]
    [InlineData(2, 600, "345")]
    [InlineData(5, 600, "")]
    public void Tickets_come_back(int have, int minutes, string then)
    {
        Rules.SetTicket(Mode.Tower, have);
        player.Now += TimeSpan.FromMinutes(minutes);
        string came = "";
        while (Rules.RefillTicket(Mode.Tower)) came += Rules.GetTicketCount(Mode.Tower);
        Assert.Equal(then, came);
        Assert.Equal(have + then.Length < 5 ? TimeSpan.FromMinutes(5 - minutes % 5) : null, Rules.RemainTicketTime(Mode.Tower));
    }

    /// <summary>Whoever has the pass plays on below nothing, and the next start takes that for no fault.</summary>
    [Fact]
    public void Tickets_below_nothing_are_kept()
    {
        Rules.SetTicket(Mode.Tower, -3);
        Data.SetAllData();
        Data.LoadData(null);
        Assert.Equal(-3, Rules.GetTicketCount(Mode.Tower));
        Assert.Empty(player.Told);
    }

    [Theory]
    [InlineData(Mode.Tower, true)]
    [InlineData(Mode.Gold, true)]
    [InlineData(Mode.Stone, true)]
    [InlineData(Mode.Coin, true)]
    [InlineData(Mode.Atk, false)]
    public void A_half_day_pays_for_the_last_cleared_step_once(Mode mode, bool pays)
    {
        Data.ResetHalfDayContents();
        Assert.Null(Rules.GetDayReward(mode)); // nothing is cleared yet
        Data.contentsDic[mode].step = 7;
        Data.ResetHalfDayContents();
        Assert.Equal(pays, Rules.IsObtainableDayReward(mode));
        if (!pays) return;
        var reward = Rules.GetDayReward(mode)!;
        Assert.True(reward.count > 0);
        Assert.Null(Rules.GetDayReward(mode));
    }

    /// <summary>The tower is of whoever waits there.</summary>
    [Fact]
    public void The_element_is_that_of_the_next_boss()
    {
        for (int step = 0; step <= Rules.GetMaxStep(Mode.Tower); step++)
        {
            Data.contentsDic[Mode.Tower].step = step;
            Assert.StartsWith($"{(global::GameManager.GetGameElement(Mode.Tower))}_", Logic.contentsTowerInfoList[step].bossName);
        }
    }
}
