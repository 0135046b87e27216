using Scene;
using Single;
using Single.Manager;
using Menu = Scene.Growth.Menu;

namespace Tests.Growing;

/// <summary>The ways to grow, by clicks on their screen.</summary>
public class GrowthTests
{
    static Play Open(Menu tab, Action given)
    {
        var game = Play.New(given: () =>
        {
            Data.TutorialIndex = Logic.TutorialMissionList.Count;
            Data.BestStageIndex = 700;
            given();
            (Growth.MainMenu, Growth.gameMenu) = (tab, Party.Game.Stage1);
        });
        game.Run(seconds: .5);
        CanvasUI.AddScene(Load.SceneName.Growth);
        return game.Run(seconds: .8);
    }

    static Play Hold(Play game, string button, double seconds)
    {
        game.World.Input.Move(game.Find(button)!.Heart);
        game.World.Input.Press();
        game.Run(seconds);
        game.World.Input.Release();
        return game.Run(seconds: .1);
    }

    // ---- the accessory
    [Theory, InlineData(0, 5), InlineData(1, 5), InlineData(1, 40)]
    public void A_held_button_stops_at_the_end_of_the_tier_and_pays_each_step_once(int mode, int left)
    {
        const int tier = 90; // the monsters' gold is nothing beside its price
        double step = 0;
        using var game = Open(Menu.Acce, () =>
        {
            (Data.AcceLevel, Data.AcceUpgrade) = (tier, 100 - left);
            step = Logic.GetAcceInfo(tier).upgradeCost;
            Item.SetItem(Item.Name.Gold, 1000 * step);
        });
        if (mode == 0) game.Click(game.Find("Mode")!.Find<Control>("0")!);
        double gold = Item.GetItemCount(Item.Name.Gold);
        Hold(game, "Upgrade", 3);
        Assert.Equal((tier, 100), (Data.AcceLevel, Data.AcceUpgrade));
        Assert.Equal(gold - left * step, Item.GetItemCount(Item.Name.Gold), step / 2);
        game.Click("GradeUp");
        Assert.Equal((tier + 1, 0), (Data.AcceLevel, Data.AcceUpgrade));
        game.Run(seconds: 1);
        Assert.Equal(0, Data.AcceUpgrade);
    }

    // ---- options
    [Fact]
    public void The_first_option_is_kept_at_once_a_second_one_waits_for_the_player()
    {
        var holder = Growth.OptionHolder.Acce;
        using var game = Open(Menu.Acce, () => { Data.AcceLevel = 1; Item.SetItem(Item.Name.OptionToken, 10); });
        game.Click("Slot0").Run(seconds: .4).Click("Roll");
        var first = holder[0, 0];
        Assert.False(first.IsNone);
        Assert.True(holder[1, 0].IsNone);
        game.Run(seconds: .3).Click("Roll").Run(seconds: .3);
        if (game.Find("Question") != null) game.Click("Yes").Run(seconds: .3);
        Assert.Equal(first, holder[0, 0]);
        game.Press(Key.Escape).Run(seconds: .3);
        Assert.Null(game.Find("Close"));
        Assert.NotNull(game.Find("Keep")); // still asked
        game.Click("Now").Click("Keep").Run(seconds: .3);
        if (game.Find("Question") != null) game.Click("Yes").Run(seconds: .3);
        Assert.Equal(first, holder[0, 0]);
        Assert.Equal(8, Item.GetItemCount(Item.Name.OptionToken));
        game.Press(Key.Escape).Run(seconds: .3);
        Assert.Null(game.Find("Option"));
    }

    [Fact]
    public void A_top_option_is_never_thrown_away_without_a_question()
    {
        var holder = Growth.OptionHolder.Acce;
        using var game = Open(Menu.Acce, () =>
        {
            Data.AcceLevel = 1;
            Item.SetItem(Item.Name.OptionToken, 10);
            holder[0, 0] = new(0, 4);
        });
        game.Click("Slot0").Run(seconds: .4).Click("Roll").Run(seconds: .3).Click("Keep").Run(seconds: .4);
        Assert.NotNull(game.Find("Question"));
        game.Click("No").Run(seconds: .4);
        Assert.Equal(new(0, 4), holder[0, 0]);
        game.Click("Keep").Run(seconds: .4).Click("Yes").Run(seconds: .4);
        Assert.NotEqual(new(0, 4), holder[0, 0]);
    }

    [Fact]
    public void Lucky_coins_buy_the_best_of_the_chosen_kind_and_nothing_before_one_is_chosen()
    {
        using var game = Open(Menu.Acce, () => { Data.AcceLevel = 1; Item.SetItem(Item.Name.LuckyCoin, 10); });
        game.Click("Slot0").Run(seconds: .4).Click("Choose").Run(seconds: .3).Click("Take").Run(seconds: .3);
        Assert.Equal(10, Item.GetItemCount(Item.Name.LuckyCoin));
        game.Click("Kind5").Run(seconds: .2).Click("Take").Run(seconds: .2);
        Assert.Equal((new Growth.Option(5, 4), 2.0), (Growth.OptionHolder.Acce[0, 0], Item.GetItemCount(Item.Name.LuckyCoin)));
    }

    public static TheoryData<string> Holders => ["Acce", "Dark", "Pet"];

    [Theory, MemberData(nameof(Holders))]
    public void The_odds_shown_are_the_odds_drawn(string name)
    {
        const int draws = 1_000_000;
        using var player = new OwnPlayer();
        Dice.Seed(7);
        var holder = name switch { "Acce" => Growth.OptionHolder.Acce, "Dark" => Growth.OptionHolder.Dark, _ => Growth.OptionHolder.Pet };
        var counts = new int[holder.Rates.Length];
        for (int i = 0; i < draws; i++) counts[holder.Roll(0).Kind]++;
        Assert.Equal(100, holder.Rates.Sum(), 6);
        foreach (var (rate, count) in holder.Rates.Zip(counts)) Assert.InRange(100.0 * count / draws, rate - .15, rate + .15);
    }

    // ---- what stays
    [Fact]
    public void Closing_the_window_keeps_the_shown_set_and_leaves_the_old_option_where_a_new_one_waits()
    {
        var holder = Growth.OptionHolder.Acce;
        using var game = Open(Menu.Acce, () => { Data.AcceLevel = 1; Item.SetItem(Item.Name.OptionToken, 10); holder[1, 0] = new(7, 0); });
        game.Click(game.Find("Sets")!.Find<Control>("1")!).Run(seconds: .3).Click("Slot0").Run(seconds: .4).Click("Roll").Run(seconds: .2);
        game.World.End();
        game.Restart().Login();
        Assert.Equal(1, Data.PartyDictionary[Party.Game.Stage1].accePresetIndex);
        Assert.Equal((new Growth.Option(7, 0), 9.0), (holder[1, 0], Item.GetItemCount(Item.Name.OptionToken)));
    }

    // ---- dots
    [Fact]
    public void The_accessory_s_dot_goes_out_at_the_very_last_step()
    {
        using var player = new OwnPlayer();
        Item.SetItem(Item.Name.Gold, 1e300);
        Assert.True(RedDot.RedDotCheck(RedDot.Type.Growth_Acce));
        (Data.AcceLevel, Data.AcceUpgrade) = (Logic.MaxAcceLevel - 1, 100);
        Assert.False(RedDot.RedDotCheck(RedDot.Type.Growth_Acce));
    }
}
