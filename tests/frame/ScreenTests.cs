using Scene;
using Single;
using Single.Manager;

namespace Tests.Frame;

/// <summary>Somebody uses a menu screen while what it shows changes under his hands.</summary>
public sealed class ScreenTests : IDisposable
{
    readonly Func<CanvasUI>? before = Scenes.All.GetValueOrDefault(Load.SceneName.Growth);
    readonly Play game;

    public ScreenTests()
    {
        Scenes.All[Load.SceneName.Growth] = () => new Growing();
        game = Play.New(given: () => Item.SetItem(Item.Name.Coin, 1000));
        game.Run(seconds: 1.2);
        CanvasUI.AddScene(Load.SceneName.Growth);
        game.Run(seconds: .3);
    }

    public void Dispose()
    {
        game.Dispose();
        if (before == null) Scenes.All.Remove(Load.SceneName.Growth); else Scenes.All[Load.SceneName.Growth] = before;
    }

    Growing Screen => App.Scenes.Children.OfType<Growing>().Single();
    Scroll List => game.Find<Scroll>("List")!;

    /// <summary>A tab with a list, and a button that makes something grow.</summary>
    sealed class Growing : SceneUI
    {
        public int Level;
        public int Laid;
        public Area Room;
        public override Load.SceneName sceneName => Load.SceneName.Growth;

        protected override void Lay(Control on, Area room)
        {
            (Laid, Room) = (Laid + 1, room);
            var page = new Control { Name = "Content", Area = room };
            on.Add(new Tabs(room.CutLeft(336), [new("Menu/Mage", Word.Label.Menu_Mage), new("Menu/Mage", Word.Label.Reward)], 0, tab => Show(page, tab))
            {
                Name = "Tabs",
            });
            on.Add(page);
            Show(page, 0);
        }

        void Show(Control page, int tab) => Fill(page, () =>
        {
            page.Add(new Button(new(0, 0, 400, 120), Deed.Yes, Word.Label.Upgrade) { Name = "Up", Repeats = true, Tap = Grow });
            var level = page.Add(new Text(new(500, 0, 400, 120), "") { Name = "Level" });
            Live(() => level.Text = $"{tab}: {Level}");
            page.Add(new Listing<int>(() => [.. Enumerable.Range(0, 99)], Row)
            {
                Name = "List", Area = new(0, 200, 800, 800),
            });
        });

        Button Row(int index, Area area)
        {
            var row = new Button(area, Deed.No, "") { Name = $"Row{index}" };
            Live(row, () => row.Text = $"{index}: {Level}");
            return row;
        }

        void Grow() => Deal((Item.Name.Coin, 10), () => Level++, Sound.UI.UI_Click, (Mission.Name.AcceUpgrade, 1), 30);
    }

    [Fact]
    public void A_held_button_goes_on_while_the_screen_follows()
    {
        List.Offset = 500;
        game.World.Input.Move(game.Find("Up")!.Heart);
        game.World.Input.Press();
        game.Run(seconds: 3);
        int level = Screen.Level;
        game.World.Input.Release();
        game.Run(seconds: .1);
        Assert.InRange(level, 36, 52);
        Assert.Equal((level, 1000 - level * 10, $"0: {level}"), (Screen.Level, (int)Item.GetItemCount(Item.Name.Coin), game.Find<Label>("Level")!.Text));
        Assert.Equal((500f, 1, $"5: {level}"), (List.Offset, Screen.Laid, game.Find<Button>("Row5")!.Text));
    }

    [Fact]
    public void Nothing_changes_when_it_cannot_be_paid()
    {
        Item.SetItem(Item.Name.Coin, 9);
        game.Click("Up");
        Assert.Equal((0, 9), (Screen.Level, (int)Item.GetItemCount(Item.Name.Coin)));
    }

    [Fact]
    public void Another_window_and_another_language_leave_one_where_one_was()
    {
        game.Find("Tabs")!.Find<Engine.Button>("1")!.Invoke();
        game.Run(seconds: .1);
        List.Offset = 2800;
        game.Run(seconds: .1);
        game.World.Keys.Focus = game.Find("Row25");

        game.World.Screen = new(2560, 1080);
        game.Run(seconds: .1);
        Assert.Equal((2, "1: 0", 2800f, game.Find("Row25")), (Screen.Laid, game.Find<Label>("Level")!.Text, List.Offset, game.World.Keys.Focus));
        Assert.Equal(2560 * 1440 / 1080f - 40, Screen.Room.Right, .5f);

        Word.SetLanguage(Word.Language.German);
        game.Run(seconds: .1);
        Assert.Equal((3, 2800f), (Screen.Laid, List.Offset));
        game.World.Screen *= .5f; // the same shape
        game.Run(seconds: .1);
        Assert.Equal(3, Screen.Laid);
    }
}
