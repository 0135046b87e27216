/*
 * Checks what the game makes of time: absence, timers, saving, the change of day, and clocks that
 * jump either way. Most tests start a game with Play.Fresh, log in, move the clock with Sleep and
 * let frames pass with Run. The game looks at the clock when its TimeCheck timer is due, so tests
 * call EndDelayTime after a jump to have it look in the next frames. Results are read from the
 * static Data and Item, which the running game changes.
 */
using Single;
using Single.Manager;
using static Single.Manager.TimeManager;
using Goods = Single.Item.Name;

namespace Tests.Frame;

public class ClockTests
{
    /// <summary>
    /// Time away is added to what was there before and stops at 72000 seconds, 20 hours. So 50 +
    /// 3600 gives 3650, while 50 + 900000 gives 72000.
    /// </summary>
    [Theory]
    [InlineData(0, 100, 100)]
    [InlineData(50, 3600, 3650)]
    [InlineData(50, 900000, 72000)]
    [InlineData(50, -900000, 50)]          // a save from the future takes nothing away
    [InlineData(0, 4000000000, 72000)]     // more seconds than an int holds
    public void What_came_together_while_away(int before, double seconds, int after)
    {
        using var game = Play.Fresh();
        game.Login();
        Data.IsStart = true;
        Data.OfflineSeconds = before;
        // The last save is dated back by hand, and ActiveTime then works out the absence from it.
        Data.DataTime = Clock.Now.AddSeconds(-seconds).ToString(DateTimeFormat);
        ActiveTime();
        Assert.Equal(after, Data.OfflineSeconds);
    }

    /// <summary>
    /// A gap counts as absence from 300 seconds on, and then in full; 299 seconds add nothing.
    /// </summary>
    [Theory]
    [InlineData(299, 0)]
    [InlineData(300, 300)]
    public void A_computer_that_slept_was_away(int seconds, int offline)
    {
        using var game = Play.Fresh();
        game.Login();
        game.Sleep(TimeSpan.FromSeconds(seconds + World.StepSeconds)); // here the clock may be a step behind the frames
        EndDelayTime(DelayType.TimeCheck);
        game.Run(seconds: .2);
        Assert.InRange(Data.OfflineSeconds, offline, offline + 1);
        Assert.Equal(36000, GetRemainDelayTime(DelayType.RefreshToken), 1.0); // his token is renewed
    }

    /// <summary>
    /// Setting a timer that still runs keeps the 10 seconds and drops the 30, whereas a reset
    /// replaces them. Once run out, the rest is exactly 0 and does not go below. The 3 in the
    /// checks is a number of decimal places.
    /// </summary>
    [Fact]
    public void Timers_keep_the_earlier_time_unless_they_are_set_anew()
    {
        using var game = Play.Fresh();
        game.Login();
        SetDelayTime(DelayType.RefreshRank, 10);
        SetDelayTime(DelayType.RefreshRank, 30);
        Assert.Equal(10, GetRemainDelayTime(DelayType.RefreshRank), 3);
        ResetDelayTime(DelayType.RefreshRank, 30);
        Assert.Equal(30, GetRemainDelayTime(DelayType.RefreshRank), 3);
        game.Run(seconds: 30.1);
        Assert.Equal(0, GetRemainDelayTime(DelayType.RefreshRank));
    }

    /// <summary>
    /// Reading the file again may lose what was played since the last save, so its range lies one
    /// second lower.
    /// </summary>
    [Fact]
    public void The_player_is_saved_each_second_and_his_time_counts()
    {
        using var game = Play.Fresh();
        game.Login().Click("Start").Run(seconds: 10);
        Assert.InRange(Data.PlayTime, 9, 11);
        Data.InitLocalData(); // what the file says
        Assert.InRange(Data.PlayTime, 8, 10);
    }

    /// <summary>
    /// The clock falls back three days, so the last save lies in the future. The 1.1 seconds after
    /// the gift leave time for one more save, which the restart must find.
    /// </summary>
    [Fact]
    public void A_clock_that_goes_back_keeps_nobody_from_saving()
    {
        using var game = Play.Fresh();
        game.Login();
        game.Sleep(TimeSpan.FromDays(-3));
        EndDelayTime(DelayType.TimeCheck);
        game.Run(seconds: 1);
        Item.AddItem(Item.Name.Dia, 77);
        double owned = Item.GetItemCount(Item.Name.Dia);
        game.Run(seconds: 1.1).Restart().Login();
        Assert.Equal(owned, Item.GetItemCount(Item.Name.Dia));
    }

    /// <summary>By a dead battery, a dual boot, a slip in the settings: the next real day begins as ever.</summary>
    [Theory]
    [InlineData(365, false)]
    [InlineData(365, true)]
    [InlineData(2900000, true)] // the year 9966
    public void A_clock_that_ran_ahead_for_two_seconds_stops_no_new_day(int days, bool restart)
    {
        // The wrong date lasts two seconds. Coming back from it must add no absence and no login,
        // neither at once nor after a restart, and the next true day must count exactly one.
        using var game = Play.Fresh();
        game.Login();
        Shift(days);
        game.Run(seconds: 2);
        int away = Data.OfflineSeconds;
        Shift(-days);
        game.Run(seconds: 2);
        if (restart) game.Restart().Login();
        Assert.Equal(away, Data.OfflineSeconds);
        // Taken only after the return, so a login counted under the wrong date does not matter
        // here.
        double logins = Data.GetLog(Data.DataLog.LoginCount);
        game.Run(seconds: 2);
        Assert.Equal(logins, Data.GetLog(Data.DataLog.LoginCount));
        Shift(1);
        game.Run(seconds: 2);
        Assert.Equal(logins + 1, Data.GetLog(Data.DataLog.LoginCount));

        void Shift(int by)
        {
            game.Sleep(TimeSpan.FromDays(by));
            EndDelayTime(DelayType.TimeCheck);
            game.Run(seconds: .1);
        }
    }

    /// <summary>The server told its time just before midnight, and the game hears it just after. Or the device's clock was put right in that moment.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void A_clock_that_goes_back_by_seconds_begins_no_day_twice(bool restart)
    {
        using var game = Play.Fresh();
        // The game starts five seconds before midnight, and six seconds later the new day has
        // begun. Four seconds back put it before midnight again, and eight more cross it a second
        // time, yet only one login may be added.
        game.Sleep(RemainNextDayTime() - TimeSpan.FromSeconds(5));
        game.Login();
        double logins = Data.GetLog(Data.DataLog.LoginCount);
        game.Run(seconds: 6);
        game.Sleep(TimeSpan.FromSeconds(-4));
        if (restart) game.Restart().Login();
        else EndDelayTime(DelayType.TimeCheck);
        game.Run(seconds: 8);
        Assert.Equal(logins + 1, Data.GetLog(Data.DataLog.LoginCount));
    }

    /// <summary>
    /// The years lie at the edges of what clocks can hold: one second after the Unix epoch, one
    /// before 32-bit seconds run out, and twenty before DateTime ends. The game must then also go
    /// on from an ordinary date, with nothing reported in Told.
    /// </summary>
    [Theory]
    [InlineData("1970-01-01 00:00:01")]
    [InlineData("2038-01-19 03:14:06")]
    [InlineData("9999-12-31 23:59:40")]
    public void One_can_play_in_any_year_and_come_back(string now)
    {
        using var game = Play.Fresh();
        game.Sleep(DateTime.Parse(now) - Clock.Now);
        game.Login().Begin().Run(seconds: 3).Unpack();
        Assert.NotEmpty(game.Monsters);
        game.Sleep(new DateTime(2026, 5, 5) - DeviceTime);
        game.World.End();
        game.Restart().Login().Begin().Run(seconds: 3);
        Assert.NotEmpty(game.Monsters);
        Assert.Empty(game.Told);
    }

    /// <summary>
    /// With the player marked as started but still at the title, the 90 seconds go to the absence
    /// and not to the play time.
    /// </summary>
    [Fact]
    public void A_night_at_the_title_was_no_play_but_an_absence()
    {
        using var game = Play.Fresh();
        game.Login();
        Data.IsStart = true;
        game.Run(seconds: 90);
        Assert.InRange(Data.OfflineSeconds, 88, 91);
        Assert.InRange(Data.PlayTime, 0, 1);
    }

    [Fact]
    public void Maintenance_ends_a_running_game_and_keeps_it()
    {
        using var game = Play.Fresh();
        // The closure begins 30 seconds from now, so the 31 seconds below run into it.
        Service.Closed = (Clock.Now.AddSeconds(30), Clock.Now.AddHours(1));
        game.Login();
        Item.AddItem(Item.Name.Dia, 5);
        double owned = Item.GetItemCount(Item.Name.Dia);
        game.Run(seconds: 31);
        Assert.False(Cloud.CloudStart);
        Assert.NotNull(game.Find("Text"));
        Service.Closed = default;
        game.Click("Yes").Login(); // try again
        Assert.Equal(owned, Item.GetItemCount(Item.Name.Dia));
    }

    /// <summary>
    /// Days begin at 15:00 UTC, nine hours ahead of it, and the halves change at 06:00 and 18:00
    /// there. At 14:59 UTC it is 23:59: 60 seconds to the new day, and 6 hours and 1 minute, 21660
    /// seconds, to the next half.
    /// </summary>
    [Theory]
    [InlineData("2026-03-03 20:59:59", 1, 64801)]       // 05:59:59 where the days are counted
    [InlineData("2026-03-03 21:00:00", 43200, 64800)]
    [InlineData("2026-03-03 14:59:00", 21660, 60)]
    public void What_is_left_of_a_day(string utc, int half, int day)
    {
        var before = Clock.Source;
        Clock.Source = () => DateTime.Parse(utc);
        try { Assert.Equal((half, day), ((int)RemainNextHalfDayTime().TotalSeconds, (int)RemainNextDayTime().TotalSeconds)); }
        finally { Clock.Source = before; }
    }

    /// <summary>Who looks on sees what the day brings, and what the fight below does, and can take it at once.</summary>
    [Theory]
    [InlineData(Load.SceneName.LoginCheck, "Claim", null)]
    [InlineData(Load.SceneName.RandomShop, "FreeDraw", null)]
    [InlineData(Load.SceneName.Bingo, "One", Goods.BingoToken)]
    [InlineData(Load.SceneName.Equipment, "Upgrade", Goods.Stone)]
    public void A_screen_that_stays_open_is_up_to_date(Load.SceneName screen, string deed, Goods? drop)
    {
        // The tutorial is set to its end and the day's free things are marked as taken, so the
        // buttons start disabled.
        using var game = Play.New(given: () => (Data.TutorialIndex, Data.IsDayEquipDraw, Data.loginCheckAddReceiveList[0]) = (Logic.TutorialMissionList.Count, true, true));
        LoginCheck.GetRewards();
        ActiveTime();
        // 11.998 hours are 7.2 seconds short of twelve. The first look comes two seconds later and
        // the second after more than ten, so the twelve hours run out while the screen is open.
        game.Sleep(TimeSpan.FromHours(11.998)).Run(seconds: 1);
        Scene.Equipment.infoMenu = Scene.Equipment.Menu.Upgrade;
        CanvasUI.AddScene(screen);
        Assert.False(game.Run(seconds: 1).Find<Button>(deed)!.Enabled);
        if (drop is { } item) Item.AddItem(item, 1000000);
        else game.Run(seconds: 8);
        Assert.True(game.Run(seconds: 1.2).Find<Button>(deed)!.Enabled);
    }
}
