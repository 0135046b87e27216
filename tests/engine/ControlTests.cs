using System.Numerics;

namespace Tests.Engines;

public class ControlTests
{
    readonly World world = new() { Screen = new(2960, 1440) };

    T Show<T>(T child) where T : Control
    {
        world.Root.Add(new Canvas { Children = [child] });
        world.Advance(.02);
        return child;
    }

    void Run(double seconds) { for (double t = 0; t < seconds; t += .02) world.Advance(.02); }
    void Keys(params Key[] keys) { foreach (var key in keys) world.Input.Press(key); }

    void Drag(Vector2 from, Vector2 to)
    {
        world.Input.Move(from);
        world.Input.Press();
        for (int i = 1; i <= 5; i++) { world.Input.Move(Vector2.Lerp(from, to, i / 5f)); world.Advance(.02); }
        world.Input.Release();
    }

    [Fact]
    public void A_list_builds_what_is_seen_and_follows_its_things()
    {
        var things = Enumerable.Range(0, 500).ToList();
        var list = Show(new Listing<int>(() => things, (n, a) => new Control { Area = a, Name = $"{n}" }) { Size = new(600, 1000), Tall = 90, Gap = 10 });
        Assert.InRange(list.Built, 10, 12);
        list.Position = 1;
        Assert.NotNull(list.Inner.Find("499"));
        Assert.Null(list.Inner.Find("0"));
        Assert.InRange(list.Built, 10, 12);
        things.RemoveRange(3, 497);
        world.Advance(.02);
        Assert.Equal((3, 0f), (list.Built, list.Offset));
        things[1] = 77;
        world.Advance(.02);
        Assert.Equal(100, list.Inner.Find<Control>("77")!.Y);
    }

    sealed class Poster(Texture picture) : Control
    {
        protected override void Draw(in Brush brush, Vector2 size) =>
            brush.Batch.Picture(picture, new(0, 0, 1, 1), brush.Place, 0, 0, size.X, size.Y, Ink.White);
    }

    [Theory, InlineData(.1, true), InlineData(.4, false)]
    public void A_new_page_is_held_back_until_its_pictures_are_there_but_not_for_long(double after, bool holds)
    {
        var picture = new Texture("(poster)", 1, 1) { Awaited = true };
        Show(new Poster(picture) { Size = new(100, 100) });
        world.Draw(new());
        Assert.False(world.Holds); // nobody asked for it
        world.Hold();
        Run(after);
        Assert.Equal(holds, world.Holds);
        picture.Awaited = false;
        Assert.False(world.Holds);
    }

    /// <summary>Also while the mouse comes: it would flash in its first colour.</summary>
    [Fact]
    public void A_button_that_changes_its_looks_keeps_nothing_of_the_old_ones()
    {
        Looks old = new("button-yes", "button-yes-hover"), now = new("button-no", "button-no-hover");
        Assert.Equal(Hovered(now, now), Hovered(old, now));

        static Vertex[] Hovered(Looks first, Looks then)
        {
            var world = new World { Screen = new(2960, 1440) };
            var button = new Engine.Button { Area = new(100, 100, 400, 120), Looks = first };
            world.Root.Add(new Canvas { Children = [button] });
            world.Advance(.02);
            button.Looks = then;
            world.Input.Move(button.Heart);
            world.Advance(.02);
            world.Advance(.02);
            var batch = new Batch();
            world.Draw(batch);
            return batch.Vertices.ToArray();
        }
    }

    [Fact]
    public void Wheel_and_drag_move_a_list_and_a_drag_clicks_nothing()
    {
        int clicks = 0;
        var things = Enumerable.Range(0, 100).ToArray();
        var list = Show(new Listing<int>(() => things, (n, a) => new Engine.Button { Area = a, Tap = () => clicks++ }) { Size = new(600, 1000), Tall = 90, Gap = 10 });
        world.Input.Move(new(300, 500));
        world.Input.Wheel(new(0, -3));
        Run(1);
        float wheeled = list.Offset;
        Assert.InRange(wheeled, 300, 1000);
        Drag(new(300, 800), new(300, 400));
        Assert.InRange(list.Offset, wheeled + 390, wheeled + 410);
        Run(2);
        Assert.True(list.Offset > wheeled + 450, "it swings on");
        Assert.Equal(0, clicks);
    }

    [Fact]
    public void A_slider_follows_click_drag_and_arrows_in_whole_steps()
    {
        var heard = new List<float>();
        var slider = Show(new Slider { Area = new(100, 100, 1000, 80), Least = 1, Most = 11, Step = 1, Changed = heard.Add });
        slider.Set(4);
        Drag(new(620, 140), new(3000, 140));
        world.Keys.Focus = slider;
        Keys(Key.Left, Key.Left, Key.Right, Key.Right, Key.Right);
        Assert.Equal(6, heard[0]);
        Assert.Equal([10, 9, 10, 11], heard[^4..]);
    }

    [Theory]
    [InlineData("Lumi", new[] { Key.Home, Key.Delete }, "umi")]
    [InlineData("Lumi", new[] { Key.Left, Key.Back }, "Lui")]
    [InlineData("A🐉B", new[] { Key.Left, Key.Back }, "AB")]
    [InlineData("A🐉B", new[] { Key.Home, Key.Right, Key.Delete }, "AB")]
    [InlineData("", new[] { Key.Back, Key.Delete, Key.Left }, "")]
    public void Keys_edit_whole_signs(string text, Key[] keys, string result)
    {
        var entry = Write(text);
        Keys(keys);
        Assert.Equal(result, entry.Text);
    }

    Entry Write(string text, int most = 100)
    {
        var entry = Show(new Entry { Area = new(100, 100, 600, 90), Text = text, Most = most });
        world.Keys.Focus = entry;
        return entry;
    }

    [Fact]
    public void A_written_line_knows_selection_clipboard_and_its_most_letters()
    {
        var entry = Write("Hello dragon", 14);
        void With(Held held, Key key) { world.Input.Press(key, held); world.Input.Release(key); }
        With(Held.Control | Held.Shift, Key.Left);
        Assert.Equal("dragon", entry.Selected);
        With(Held.Control, Key.X);
        world.Input.Type("my ");
        With(Held.Control, Key.V);
        Assert.Equal("Hello my drago", entry.Text);
        With(Held.Control, Key.A);
        world.Input.Type("<#ff0000>a\nb");
        Assert.Equal("<#ff0000>ab", entry.Text);
    }

    [Fact]
    public void Letters_in_the_making_belong_to_the_text_only_when_final()
    {
        var entry = Write("가");
        world.Input.Compose("ㄴ", 1);
        world.Input.Compose("나", 1);
        Keys(Key.Back);
        Assert.Equal("가", entry.Text);
        world.Advance(.02);
        Assert.NotNull(world.Input.Writing);
        world.Input.Compose("", 0);
        world.Input.Type("나");
        Assert.Equal("가나", entry.Text);
        entry.Active = false;
        world.Input.Type("다");
        Assert.Equal(("가나", null), (entry.Text, world.Input.Writing));
    }

    [Fact]
    public void A_new_change_takes_the_place_of_the_old_and_only_its_end_counts()
    {
        var ends = new List<string>();
        var thing = Show(new Control { Size = new(100, 100) });
        thing.FadeTo(0, 1, then: () => ends.Add("out"));
        thing.MoveTo(new(50, 0), .5, then: () => { ends.Add("there"); thing.MoveTo(default, .2, then: () => ends.Add("back")); });
        Run(.4);
        thing.FadeTo(1, .2, then: () => ends.Add("in"));
        Run(1);
        Assert.Equal(["there", "in", "back"], ends.OrderBy(e => e == "in" ? 1 : e == "there" ? 0 : 2));
        Assert.Equal((1f, 0f), (thing.Alpha, thing.X));
        thing.FadeTo(0, 1, then: () => ends.Add("never"));
        thing.Active = false;
        Run(.1);
        Assert.Equal((0f, 3), (thing.Alpha, ends.Count));
    }

    [Fact]
    public void Cells_stand_in_rows_and_may_overlap()
    {
        var grid = Show(new Grid { Size = new(250, 0), Cell = new(100, 60), Gaps = new(-10, 5) });
        for (int i = 0; i < 4; i++) grid.Add(new Control());
        Run(.1);
        Assert.Equal([new(0, 0), new(90, 0), new(0, 65), new(90, 65)], grid.Children.Select(cell => ((Control)cell).At));
        Assert.Equal(125, grid.Height);
    }

    [Fact]
    public void What_trembles_comes_to_rest_in_its_place()
    {
        var thing = Show(new Control { Size = new(100, 100) });
        thing.Shake(20, .5);
        Run(.2);
        Assert.InRange(thing.Shift.Length(), 5, 20);
        Run(.5);
        Assert.Equal(default, thing.Shift);
    }
}
