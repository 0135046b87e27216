using System.Numerics;
using Single;
using Single.Manager;
using static Single.Manager.Load.SceneName;

namespace Tests.Frame;

public class StackTests
{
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

    [Theory]
    [InlineData(Growth)]
    [InlineData(Mage)]
    public void The_dark_ends_also_when_nothing_opens(Load.SceneName openAlreadyOrNotBuilt)
    {
        using var room = new Room();
        Scenes.All.Remove(Mage);
        room.Open(Growth, openAlreadyOrNotBuilt);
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
        Popup.CheckPopup("Title", "Text", new(null));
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
