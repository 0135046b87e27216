using Single;
using Goods = Single.Item.Name;

namespace Tests.Live;

/// <summary>The login board across days.</summary>
public sealed class LoginTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    static void Days(int count) { for (int i = 0; i < count; i++) Data.ResetDailyContents(); }

    [Fact]
    public void One_claim_pays_all_reached_days_and_their_extras()
    {
        Days(6);
        var paid = LoginCheck.GetRewards();
        Assert.Equal(800, paid[0].count); // 300 of the first day, 500 of the fourth
        Assert.Equal((800, 0), (Item.GetItemCount(Goods.Dia), Scene.Equipment.GetCount(Scene.Equipment.Equip.Weapon, Scene.Equipment.BetterU)));
        Assert.Equal((7, false), (Data.LoginRewardIndex, LoginCheck.IsReady));
        Assert.Empty(LoginCheck.GetRewards());
        Days(1);
        Assert.True(LoginCheck.IsReady);
    }

    [Fact]
    public void Each_of_the_first_days_has_its_present_from_its_morning_on()
    {
        for (int day = 0; day < LoginCheck.AddRewardList.Count; day++, Days(1))
        {
            Assert.Equal((day, 1), (Ready().First(), Ready().Count()));
            LoginCheck.GetPresent(day);
            Assert.False(LoginCheck.HasPresent);
        }
        static IEnumerable<int> Ready() => Enumerable.Range(0, LoginCheck.AddRewardList.Count).Where(LoginCheck.IsPresentReady);
    }

    [Fact]
    public void The_board_waits_on_its_last_day_and_begins_anew_for_a_ticket()
    {
        int last = Logic.loginCheckInfo.Count - 1;
        Days(last + 9);
        Assert.Equal((last, false, false), (Data.LoginIndex, LoginCheck.IsEmpty, LoginCheck.Restart()));
        LoginCheck.GetRewards();
        Assert.Equal((true, false), (LoginCheck.IsEmpty, LoginCheck.Restart()));
        Item.AddItem(Goods.LoginReset, 1);
        Assert.True(LoginCheck.Restart());
        Assert.DoesNotContain(true, Data.loginCheckReceiveList);
        Assert.Equal((0, 0, true, 3), (Data.LoginIndex, Data.LoginRewardIndex, LoginCheck.IsReady, Data.LoginAddIndex)); // the first days are over for good
    }
}
