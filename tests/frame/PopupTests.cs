using System.Numerics;
using Single;
using Single.Manager;

namespace Tests.Frame;

public class PopupTests : IDisposable
{
    readonly Room room = new();
    readonly List<string> done = [];

    public void Dispose() => room.Dispose();

    Play Game => room.Game;
    Action Doing(string what) => () => done.Add(what);
    static Popup.ItemInfo[] Things(int count) => [.. Enumerable.Range(0, count).Select(_ => new Popup.ItemInfo { count = 1 })];

    [Fact]
    public void A_question_takes_only_an_answer()
    {
        Popup.CheckPopup("Sure?", "", Doing("yes"));
        Game.Run(seconds: .3).Click(new Vector2(40, 40));
        Assert.True(Popup.IsActive);
        Game.Click("No").Run(seconds: .3);
        Popup.CheckPopup("Sure?", "", Doing("yes"));
        Game.Run(seconds: .3).Press(Key.Enter).Run(seconds: .3);
        Popup.CheckPopup("Delete all?", "", Doing("delete"), loses: true);
        Game.Run(seconds: .3).Press(Key.Enter).Run(seconds: .3);
        Assert.Equal(["yes"], done);
        Assert.False(Popup.IsActive);
    }

    [Fact]
    public void An_answer_may_ask_the_next_question()
    {
        Popup.CheckPopup("One", "", () => Popup.CheckPopup("Two", "", Doing("two")));
        Game.Run(seconds: .3).Click("Yes").Run(seconds: .3);
        Assert.True(Popup.IsActive);
        Game.Click("Yes");
        Assert.Equal(["two"], done);
    }

    [Theory]
    [InlineData(Key.Right, false, "Yes"), InlineData(Key.Tab, false, "Yes"), InlineData(Key.Tab, true, "No")]
    public void The_first_key_shows_what_Enter_would_do(Key key, bool loses, string answer)
    {
        Popup.CheckPopup("Sure?", "", Doing("yes"), loses);
        Game.Run(seconds: .3).Press(key);
        Assert.Equal((answer, true), (Game.World.Keys.Focus?.Name, Game.World.Keys.Shows));
    }

    [Fact]
    public void Enter_never_presses_what_lies_below()
    {
        var below = Game.Stage.safeArea.Add(new Engine.Button { Name = "Below", Size = new(500, 500), Tap = () => done.Add("below") });
        Game.Click("Below");
        Popup.CheckPopup("Sure?", "", Doing("yes"));
        Game.Run(seconds: .3).Press(Key.Enter);
        Assert.Equal("below yes", string.Join(' ', done));
        below.Destroy();
    }

    [Fact]
    public void Rewards_come_one_by_one_and_then_may_be_closed()
    {
        Popup.GetItemPopUp(() => done.Add("closed"), Things(3));
        Game.Run(seconds: .45).Click(new Vector2(40, 40));
        Assert.True(Popup.IsActive); // not before all are there
        Game.Run(seconds: 10);
        Assert.True(Popup.IsActive);
        Game.Click(new Vector2(40, 40));
        Assert.Equal(["closed"], done);
    }

    [Fact]
    public void Where_nothing_came_no_rewards_open()
    {
        Popup.GetItemPopUp(Doing("next"), Things(0));
        Assert.Equal((false, "next"), (Popup.IsActive, string.Join(' ', done)));
    }

    [Theory]
    [InlineData(1, 2.8, false)]
    [InlineData(2, 2.3, false)]
    [InlineData(5, 9, true)]
    public void Rewards_of_a_fight_close_by_themselves(int autoIndex, double after, bool open)
    {
        Popup.GetBattleRewardPopUp(() => done.Add("closed"), Things(1), autoIndex);
        Game.Run(seconds: after - .5);
        Assert.True(Popup.IsActive);
        Game.Run(seconds: .5);
        Assert.Equal((open, open ? 0 : 1), (Popup.IsActive, done.Count));
    }

    /// <summary>Whichever comes first: nobody has to be there to close the rewards, and they take nothing unread with them.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Word_from_elsewhere_is_read_and_the_fights_go_on_meanwhile(bool first)
    {
        if (first) Popup.AlertPopUp("You have played elsewhere, too.");
        Game.Run(seconds: .5);
        Popup.GetBattleRewardPopUp(Doing("goes on"), Things(1), 0);
        Game.Run(seconds: 1);
        if (!first) Popup.AlertPopUp("You have played elsewhere, too.");
        Game.Run(seconds: 4);
        Assert.Equal(["goes on"], done);
        Assert.NotNull(Game.Find("Notice"));
        Game.Press(Key.Enter).Run(seconds: 1);
        Assert.False(Popup.IsActive);
    }

    /// <summary>Nor over the reason why the game has ended.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void What_was_for_one_who_has_left_is_read_by_nobody_else(bool lay)
    {
        if (!lay) Popup.QuitPopUp();
        Popup.AlertPopUp("You have played elsewhere, too.");
        Game.Run(seconds: .5);
        Cloud.LogOut();
        Game.Run(seconds: 1);
        Assert.Equal((true, false), (Game.Find("Yes") != null, Popup.IsActive));
        Single.Manager.Load.Show(Single.Manager.Load.SceneName.Title);
        Game.Title().Run(seconds: 1);
        Assert.Null(Game.Find("Notice"));
    }

    [Fact]
    public void Rewards_that_were_closed_early_leave_the_next_question_alone()
    {
        Popup.GetBattleRewardPopUp(() => Popup.CheckPopup("Sure?", "", Doing("yes")), Things(10), 0);
        Game.Run(seconds: .6).Press(Key.Escape);
        Game.Run(seconds: 6).Click(new Vector2(40, 40));
        Assert.True(Popup.IsActive);
        Assert.NotNull(Game.Find("Question"));
    }

    [Fact]
    public void Escape_takes_away_what_lies_on_top_one_after_the_other()
    {
        Popup.CheckPopup("Sure?", "", Doing("yes"));
        Popup.ActiveItemInfoPopup(Item.Name.Dia, new(300, 700));
        Game.Run(seconds: .6).Press(Key.Escape);
        Assert.Null(Game.Find("ItemInfo"));
        Assert.True(Popup.IsActive);
        Game.Run(seconds: .1).Press(Key.Escape);
        Assert.False(Popup.IsActive);
    }

    [Fact]
    public void A_fade_never_forgets_who_waits_for_it()
    {
        Popup.FadeOut(.5f, () => done.Add("dark"));
        Game.Run(seconds: .1);
        Popup.FadeIn(.1f, () => done.Add("light"));
        Assert.Equal(["dark"], done);
        Game.Run(seconds: .3);
        Assert.Equal("dark light", string.Join(' ', done));
        Assert.False(Popup.IsBlocked);
    }

    [Fact]
    public void What_follows_a_fade_may_begin_another_with_an_end_of_its_own()
    {
        Popup.FadeOut(.5f, () => { done.Add("dark"); Popup.FadeIn(1, Doing("light")); });
        Game.Run(seconds: .6);
        Assert.Equal(["dark"], done);
        Game.Run(seconds: 2.1);
        Assert.Equal("dark light", string.Join(' ', done));
    }

    [Theory, InlineData("end"), InlineData("fault"), InlineData("left")]
    public void However_a_show_ends_all_can_be_touched_again(string how)
    {
        var by = Game.Stage.Add(new Control());
        by.Run(Popup.Barred(Show(), Doing("next")));
        Game.Run(seconds: .1);
        Assert.True(Popup.IsBlocked);
        if (how == "left") by.Destroy();
        Faults.Outlive = e => done.Add(e.Message);
        try { Game.Run(seconds: .5); }
        finally { Faults.Outlive = null; }
        Assert.False(Popup.IsBlocked);
        Assert.Equal(how switch { "end" => ["next"], "fault" => ["fault"], _ => [] }, done);

        IEnumerable<Wait> Show()
        {
            yield return .3;
            if (how == "fault") throw new InvalidOperationException(how);
        }
    }

    [Fact]
    public void Toasts_climb_and_fold()
    {
        Popup.SystemPopUp("one\ntwo", 3);
        Game.Run(seconds: .3);
        var toasts = Game.Find("Messages")!.Children.OfType<Control>().ToArray();
        Assert.Equal(65, toasts[1].Y - toasts[0].Y, 1);
        Popup.SystemPopUp("two", 3); // said again, not twice
        Assert.Equal(2, Game.Find("Messages")!.Children.Count);
        for (int i = 0; i < 20; i++) Popup.SystemPopUp($"{i}", 3);
        Assert.InRange(Game.Find("Messages")!.Children.Count, 2, 8);
        Game.Run(seconds: 3.2);
        Assert.Empty(Game.Find("Messages")!.Children);
    }

    [Fact]
    public void No_toast_lies_on_what_one_reads()
    {
        Popup.CheckPopup("Sure?", "", Doing("yes"));
        Game.Run(seconds: .3);
        Popup.SystemPopUp("one", 3);
        Game.Run(seconds: .3);
        var canvas = Game.Find("Messages")!;
        Assert.True(((Control)canvas.Children[0]).In(canvas).Bottom < Game.Find("Question")!.In(canvas).Y);
    }

    [Fact]
    public void A_refusal_ends_with_the_place_where_one_tried_and_nothing_lies_on_the_title_of_a_window()
    {
        CanvasUI.AddScene(Load.SceneName.Configure);
        Game.Run(seconds: .5);
        Popup.Refuse("no");
        Popup.SystemPopUp("news", 9);
        Game.Run(seconds: .2).Press(Key.Escape).Run(seconds: .4);
        Assert.Equal((false, true), (Game.Says("no"), Game.Says("news")));
        Popup.CheckPopup("Sure?", "", Doing("yes"));
        Game.Run(seconds: .3);
        var canvas = Game.Find("Messages")!;
        Assert.True(((Control)canvas.Children[0]).In(canvas).Bottom < Game.Find<Ribbon>("")!.In(canvas).Y + 1);
        Popup.Refuse("no");
        Assert.True(Game.Says("no"));
        Game.Run(seconds: .2).Click("No").Run(seconds: .2);
        Assert.False(Game.Says("no"));
    }

    /// <summary>It would read like the ribbon's own text, whichever came first.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void No_toast_lies_on_the_ribbon_of_a_victory(bool before)
    {
        if (before) Popup.SystemPopUp("one", 9);
        GameManager.VictoryEffect(null);
        if (!before) Popup.SystemPopUp("one", 9);
        Game.Run(seconds: .3);
        var canvas = Game.Find("Messages")!;
        float y = ((Control)canvas.Children[0]).In(canvas).Y;
        Assert.True(y > Game.Find("Clear")!.In(canvas).Bottom);
        Game.Run(seconds: 6); // the ribbon is gone, and he may still be reading
        Assert.Equal(y, ((Control)canvas.Children[0]).In(canvas).Y);
    }

    [Fact]
    public void In_a_menu_a_toast_stands_beside_its_name()
    {
        CanvasUI.AddScene(Load.SceneName.Configure);
        Game.Run(seconds: .5);
        Popup.SystemPopUp("one", 3);
        Game.Run(seconds: .3);
        var place = ((Control)Game.Find("Messages")!.Children[0]).In(Game.Find("Messages")!);
        Assert.InRange(place.X, Game.Find<Head>("Head")!.End, 2000);
        Assert.InRange(place.Bottom, 0, Head.Below(default).Y);
        Item.SetMoneyArea(Item.Name.Coin, Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);
        Game.Run(seconds: .1);
        Assert.True(((Control)Game.Find("Messages")!.Children[0]).X < place.X); // more currencies take their room
        Popup.SystemPopUp("You fell at Copper Canyon 6 - 19, so gather some strength in your Growth!", 3);
        Game.Run(seconds: .3);
        Assert.Empty(Eye.Faults(Game.World));
        Game.Press(Key.Escape).Run(seconds: .3);
        place = ((Control)Game.Find("Messages")!.Children[0]).In(Game.Find("Messages")!);
        Assert.True(place.Y > 300); // above the fight it would lie on a boss's name
    }

    /// <summary>Whatever is held down must not pay on while a show lies over it.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Nothing_held_goes_on_below_a_barrier(bool key)
    {
        int paid = 0;
        var below = Game.Stage.safeArea.Add(new Engine.Button { Name = "Draw", Size = new(500, 500), Repeats = true, Tap = () => paid++ });
        Game.Click("Draw");
        Hold(1);
        int before = paid;
        Assert.True(before > 2);
        Popup.SetTouchActive(false);
        Hold(1);
        Assert.Equal(before, paid);
        Popup.SetTouchActive(true);
        Game.World.Input.Release();
        Assert.Equal(before, paid);
        Game.Press(Key.Enter);
        Assert.Equal(before + 1, paid);
        below.Destroy();

        void Hold(double seconds)
        {
            if (!key && paid == 1) Game.World.Input.Press();
            for (int i = 0; i < seconds * 20; i++)
            {
                if (key) Game.World.Input.Press(Key.Enter, repeats: i > 0);
                Game.Run(seconds: .05);
            }
        }
    }

    [Fact]
    public void As_many_as_one_can_pay()
    {
        Item.SetItem(Item.Name.Dia, 35);
        int chosen = 0;
        Popup.CostSliderPopup("How many?", Item.Name.Dia, 10, 0, null, count => chosen = count, 3);
        Game.Run(seconds: .1).Click("More");
        Assert.Equal("3", Game.Find<Label>("Count")!.Text);
        Game.Click("Less").Click("Yes");
        Assert.Equal(2, chosen);
        Popup.CostSliderPopup("How many?", Item.Name.Dia, 10, 0, null, count => chosen = count, 1);
        Game.Run(seconds: .1).Click("Less").Click("Yes");
        Assert.Equal((2, true), (chosen, Game.Says(Word.GetLabel(Word.Label.Shop_HowMany)))); // none is no lack of gems
    }

    [Fact]
    public void Never_more_than_one_can_pay_however_rich_one_is()
    {
        const int rich = 30_000_003;
        Item.SetItem(Item.Name.Dia, rich);
        int chosen = 0;
        Popup.CostSliderPopup("How many?", Item.Name.Dia, 1, 0, null, count => chosen = count, rich);
        Game.Run(seconds: .1).Click("Yes");
        Assert.Equal(rich, chosen);
    }

    [Fact]
    public void While_the_server_thinks_nothing_can_be_clicked()
    {
        Popup.CheckPopup("Sure?", "", Doing("yes"));
        Game.Run(seconds: .3);
        Popup.SetWait(true);
        Game.Run(seconds: .1).Click("Yes").Press(Key.Escape);
        Popup.SetWait(false);
        Assert.True(Popup.IsActive);
        Game.Run(seconds: .3).Click("Yes");
        Assert.Equal(["yes"], done);
    }

    /// <summary>Where the reason stands, too, the pointer does what it does among the letters.</summary>
    [Fact]
    public void What_was_refused_is_marked_from_beside_it_and_written_anew()
    {
        Popup.TextFieldPopup("Name", _ => { }, "", "Lumo", wrong: "Not yours");
        var field = Game.Run(seconds: .5).Find<Field>("Field")!;
        Game.World.Input.Move(Vector2.Transform(field.Size with { Y = field.Height / 2 } - new Vector2(60, 0), field.Pixels));
        Game.World.Input.Press();
        Game.World.Input.Move(Vector2.Transform(new(4, field.Height / 2), field.Pixels));
        Game.World.Input.Release();
        Game.World.Input.Type("Lumi");
        Assert.Equal("Lumi", field.Text);
    }
}
