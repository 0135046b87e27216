using System.Numerics;
using Single;
using Single.Manager;
using static Single.Manager.Load.SceneName;

namespace Tests.Frame;

public class StackTests
{
    sealed class Choosing(List<string> log, bool fails) : Scene.SceneUI
    {
        public override Load.SceneName sceneName => fails ? Load.SceneName.Bingo : Load.SceneName.Rank;
        public override void UpdateScene() { base.UpdateScene(); if (fails) throw new InvalidOperationException("refresh"); }
        public override void EndScene()
        {
            log.Add($"{sceneName}");
            base.EndScene();
            if (!fails) throw new InvalidOperationException("end");
        }
    }

    [Fact]
    public void Behind_each_name_stands_a_scene() => Assert.Equal(Members.Of<Load.SceneName>(), Scenes.All.Keys.Order());

    [Fact]
    public void The_currencies_are_those_of_the_uppermost_screen()
    {
        using var game = Play.New().Run(seconds: 1.2);
        foreach (var scene in new[] { Load.SceneName.Mage, Load.SceneName.Bingo })
        {
            CanvasUI.AddScene(scene);
            game.Run(seconds: .5);
        }
        Item.Name First() => ((Util.Custom.MoneyPanel)Item.instance!.First).moneyItem;
        game.Run(seconds: 2); // the mage below goes on growing, and looks anew each second
        Assert.Equal(Item.Name.BingoToken, First());
        game.Press(Key.Escape).Run(seconds: .5);
        Assert.Equal(Item.Name.BreakStone, First());
    }

    /// <summary>Opens a menu above a menu, in a game that outlives its own mistakes.</summary>
    static void OverTwoMenus(Action<Play, List<string>> act)
    {
        var log = new List<string>();
        using var game = Play.Fresh().Login().Begin().Run(seconds: 3).Unpack();
        var (bingo, rank) = (Scenes.All[Load.SceneName.Bingo], Scenes.All[Load.SceneName.Rank]);
        Scenes.All[Load.SceneName.Bingo] = () => new Choosing(log, true);
        Scenes.All[Load.SceneName.Rank] = () => new Choosing(log, false);
        Faults.Outlive = e => log.Add(e.Message);
        try
        {
            foreach (var scene in new[] { Load.SceneName.Bingo, Load.SceneName.Rank })
            {
                CanvasUI.AddScene(scene);
                game.Run(seconds: .5);
            }
            Assert.Equal(3, Load.Count);
            log.Clear();
            act(game, log);
        }
        finally
        {
            Faults.Outlive = null;
            (Scenes.All[Load.SceneName.Bingo], Scenes.All[Load.SceneName.Rank]) = (bingo, rank);
        }
    }

    static void CloseRank(Play game)
    {
        Popup.FadeOut(.05f, () => Load.UnloadScene(Load.SceneName.Rank, () => Popup.FadeIn(.05f)));
        game.Run(seconds: .6);
    }

    [Fact]
    public void A_mode_that_can_not_open_leads_back_to_the_stage() => OverTwoMenus((game, log) =>
    {
        Scenes.All[Load.SceneName.Bingo] = () => throw new InvalidOperationException("no such place");
        GameManager.MoveScene(Load.SceneName.Bingo);
        game.Run(seconds: 3);
        Assert.Contains("no such place", log);
        Assert.True(GameManager.IsStage && !Popup.IsBlocked && game.Monsters.Count > 0);
    });

    /// <summary>What each second and each minute does is armed before it works.</summary>
    [Fact]
    public void One_bad_moment_ends_neither_the_days_check_nor_the_talk_with_the_server() => OverTwoMenus((game, log) =>
    {
        CloseRank(game); // whoever is on top now fails at each refresh
        var mission = Data.dayMissionDic[Scene.Mission.Name.EquipDraw];
        Data.dayMissionDic[Scene.Mission.Name.EquipDraw] = null!;
        Night();
        Data.dayMissionDic[Scene.Mission.Name.EquipDraw] = mission;
        int played = Data.PlayTime, away = Data.OfflineSeconds;
        Night();
        Assert.True(Data.PlayTime > played + 60 && Data.OfflineSeconds > away);

        void Night()
        {
            game.Sleep(TimeSpan.FromHours(8));
            game.Run(seconds: 65);
        }
    });

    [Fact]
    public void Closing_the_window_ends_open_menus_from_the_top() => OverTwoMenus((game, log) =>
    {
        game.World.End();
        Assert.Equal(["Rank", "end", "Bingo"], log);
    });

    [Fact]
    public void A_screen_that_fails_below_a_closed_one_leaves_nobody_in_the_dark() => OverTwoMenus((game, log) =>
    {
        CloseRank(game);
        Assert.Contains("refresh", log);
        Assert.False(Popup.IsBlocked);
        Assert.Null(game.Find("Fade"));
    });

    [Fact]
    public void Only_the_top_screen_is_seen_and_the_one_below_comes_back()
    {
        using var room = new Room();
        room.Open(Growth, Shop);
        var stage = room.Game.Stage;
        Assert.Equal((false, false, true), (stage.CameraOn, room[Growth]!.CameraOn, room[Shop]!.CameraOn));
        Assert.Equal((2, 3), ((int)room[Growth]!.Depth, (int)room[Shop]!.Depth));

        room.Game.Press(Key.Escape).Run(seconds: .3);
        Assert.Null(room[Shop]);
        Assert.Equal((true, 1), (room[Growth]!.CameraOn, room[Growth]!.Updates));
        room.Game.Press(Key.Escape).Run(seconds: .3);
        Assert.Equal((1, true, false), (Load.Count, stage.CameraOn, Popup.IsBlocked));
    }

    [Fact]
    public void The_fight_goes_on_below()
    {
        using var room = new Room();
        room.Open(Growth);
        double gold = Item.GetItemCount(Item.Name.Gold);
        room.Game.Run(seconds: 60);
        Assert.True(Item.GetItemCount(Item.Name.Gold) > gold);
    }

    [Fact]
    public void The_dark_ends_also_when_it_is_open_already()
    {
        using var room = new Room();
        room.Open(Growth, Growth);
        Assert.Equal((2, false), (Load.Count, Popup.IsBlocked));
    }

    [Fact]
    public void A_second_Escape_while_a_screen_leaves_does_nothing()
    {
        using var room = new Room();
        room.Open(Growth, Shop);
        room.Game.Press(Key.Escape).Press(Key.Escape).Run(seconds: .5);
        Assert.Equal((2, false), (Load.Count, Popup.IsBlocked));
    }

    [Fact]
    public void Escape_closes_the_question_first_then_the_popup_then_the_screen_and_asks_to_quit_last()
    {
        using var room = new Room();
        room.Open(Growth);
        var panel = new Control { Size = new(400, 300) };
        room[Growth]!.OpenPopup(panel);
        Popup.CheckPopup("Title", "Text", null);
        void Back() => room.Game.Press(Key.Escape).Run(seconds: .3);

        Assert.True(Popup.IsActive);
        Back();
        Assert.Equal((false, true), (Popup.IsActive, room[Growth]!.OnPopup));
        Back();
        Assert.False(room[Growth]!.OnPopup);
        Back();
        Assert.Null(room[Growth]);
        Back();
        Assert.NotNull(room.Game.Find("Question"));
        Back();
        Assert.False(Popup.IsActive);
    }

    [Fact]
    public void A_move_stops_the_countdowns_of_all_screens()
    {
        using var room = new Room();
        room.Open(Growth);
        int ticks = 0;
        room[Growth]!.SetTimeUpdate(() => ticks++);
        Load.MoveScene(Stage);
        room.Game.Run(seconds: 3);
        Assert.Equal((0, 1), (ticks, Load.Count));
    }

    /// <summary>Else he would play on, and nothing of it would be kept.</summary>
    [Theory]
    [InlineData(ContentsTower)]
    [InlineData(Growth)]
    [InlineData(None)]
    public void Whoever_has_to_go_is_not_kept_by_what_waits_for_the_dark(Load.SceneName leadsTo)
    {
        using var game = Play.New().Run(seconds: 1.5);
        if (leadsTo == None) SaveMode.StartSaveMode();
        else if (leadsTo == Growth) CanvasUI.AddScene(Growth);
        else GameManager.MoveScene(leadsTo);
        game.Run(seconds: leadsTo == Growth ? .03 : .25);
        Cloud.GoAccount();
        game.Run(seconds: 3);
        Assert.IsType<Scene.Exit>(Assert.Single(App.Scenes.Children));
        Assert.False(SaveMode.IsSaveMode || Popup.IsBlocked);
    }

    [Fact]
    public void A_popup_can_not_be_clicked_away_while_it_grows_and_runs_its_ends_once()
    {
        using var room = new Room();
        room.Open(Growth);
        var screen = room[Growth]!;
        int ends = 0;
        screen.AppearPopup(new Control { Size = new(400, 300) });
        screen.AddPopupCloseAction(() => ends++);
        screen.AddPopupCloseAction(() => ends += 10);
        var beside = new Vector2(1500, 1000);
        room.Game.Click(beside);
        Assert.True(screen.OnPopup);
        room.Game.Run(seconds: .2).Click(beside);
        Assert.Equal((false, 11), (screen.OnPopup, ends));
    }

    [Theory]
    [InlineData(.1f, 0, .9f, 1)]
    [InlineData(0, .05f, .8f, .95f)]
    public void What_must_stay_in_reach_lies_in_the_safe_part(float x, float y, float w, float h)
    {
        using var room = new Room();
        room.Open(Growth);
        var screen = room[Growth]!;
        (ScreenManager.Safe, room.Game.World.Screen) = (new(x, y, w, h), new(2000, 1000));
        ScreenManager.UpdateCanvas();
        var area = screen.safeArea;
        Vector2 from = Vector2.Transform(default, area.Pixels), to = Vector2.Transform(area.Span, area.Pixels);
        Assert.True(from.X >= x * 2000 - 1 && from.Y >= y * 1000 - 1 && to.X <= (x + w) * 2000 + 1 && to.Y <= (y + h) * 1000 + 1, $"{from} {to}");
    }

    [Fact]
    public void What_the_guide_points_at_is_lifted_and_put_back()
    {
        using var room = new Room();
        room.Open(Growth);
        var screen = room[Growth]!;
        var grid = screen.safeArea.Add(new Control { Area = new(500, 300, 800, 400) });
        var first = grid.Add(new Control { Area = new(10, 20, 100, 100) });
        grid.Add(new Control());
        var dusk = screen.overArea.Add(new Control { Size = Canvas.Design });
        screen.Point(dusk, first);
        Assert.Equal((dusk, 510, 320), (first.Parent, MathF.Round(first.X), MathF.Round(first.Y)));
        screen.CloseTutorialPanel();
        Assert.Equal((grid, 0, new Area(10, 20, 100, 100)), (first.Parent, first.Index, first.Area));
    }
}
