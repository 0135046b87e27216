namespace Tests.Engines;

public class PointerTests
{
    readonly World world = new() { Screen = new(2960, 1440) };

    T Show<T>(float depth, T child) where T : Control
    {
        world.Root.Add(new Canvas { Depth = depth, Children = [child] });
        return child;
    }

    void Click(float x, float y)
    {
        world.Input.Move(new(x, y));
        world.Input.Press();
        world.Advance(.02);
        world.Input.Release();
        world.Advance(.02);
    }

    static Engine.Button Button(Action tap, float x = 100, float y = 100) => new() { Area = new(x, y, 200, 100), Tap = tap };

    [Theory]
    [InlineData("open", 1)]
    [InlineData("veiled by a solid control above", 0)]
    [InlineData("under a picture that takes no hits", 1)]
    [InlineData("veil switched off", 1)]
    [InlineData("under a higher canvas", 0)]
    [InlineData("off", 0)]
    [InlineData("outside a clip", 0)]
    [InlineData("scaled away from the point", 0)]
    [InlineData("its parent turned half round", 1)]
    public void A_click_reaches_what_is_in_front(string place, int clicks)
    {
        int count = 0;
        var button = Button(() => count++);
        var room = Show(0, new Control { Size = new(400, 300), Children = [button] });
        switch (place)
        {
            case "veiled by a solid control above": room.Add(new Fill { Size = new(400, 300), Solid = true }); break;
            case "under a picture that takes no hits": room.Add(new Picture { Size = new(400, 300) }); break;
            case "veil switched off": room.Add(new Fill { Size = new(400, 300), Solid = true, Active = false }); break;
            case "under a higher canvas": Show(5, new Fill { Size = new(400, 300), Solid = true }); break;
            case "off": button.Enabled = false; break;
            case "outside a clip": room.Clips = true; room.Size = new(110, 110); break;
            case "scaled away from the point": button.Scale = new(.5f); break;
            case "its parent turned half round": room.Turn = 180; break;
        }
        Click(112, 112);
        Assert.Equal(clicks, count);
    }

    /// <summary>Else a double click on a thing would buy what its window offers, or close that before anybody has seen it.</summary>
    [Theory]
    [InlineData(150, .1, 0)]
    [InlineData(150, .4, 1)]
    [InlineData(250, .1, 1)]
    [InlineData(150, .1, 1, true)]
    public void A_double_click_never_hits_what_its_first_click_has_opened(float x, double later, int paid, bool partners = false)
    {
        int opened = 0, count = 0;
        var offer = Button(() => count++);
        Show(0, Button(() => { if (opened++ > 0) Show(5, offer); })).Partner = partners ? offer : null;
        Click(150, 150);
        Click(150, 150); // the same thing is clicked as fast as one likes
        Assert.Equal(2, opened);
        world.Advance(later);
        Click(x, 150);
        Assert.Equal(paid, count);
    }

    [Fact]
    public void A_click_that_nobody_took_goes_to_the_canvas()
    {
        var heard = new List<string>();
        var back = new Canvas { Solid = true, Clicked = _ => heard.Add("canvas") };
        back.Add(Button(() => heard.Add("button")));
        back.Add(new Picture { Solid = true, Area = new(400, 100, 100, 100) });
        world.Root.Add(back);
        world.Root.Add(new Canvas { Depth = 3 });
        Click(150, 150);
        Click(450, 150);
        Click(900, 900);
        Assert.Equal(["button", "canvas", "canvas"], heard);
    }

    [Fact]
    public void A_press_that_leaves_the_button_is_no_click_and_one_that_returns_is()
    {
        int count = 0;
        var button = Show(0, Button(() => count++));
        world.Input.Move(new(150, 150));
        world.Input.Press();
        Assert.Equal(Mood.Pressed, button.Mood);
        world.Input.Move(new(900, 900));
        Assert.Equal(Mood.Rest, button.Mood);
        world.Input.Release();
        Assert.Equal(0, count);
        world.Input.Move(new(150, 150));
        world.Input.Press();
        world.Input.Move(new(900, 900));
        world.Input.Move(new(160, 150));
        world.Input.Release();
        Assert.Equal(1, count);
        Assert.Equal(Mood.Hover, button.Mood);
    }

    sealed class Hinted : Engine.Button
    {
        public int Hints;
        protected internal override bool Rest(Touch touch) { Hints++; return true; }
    }

    [Fact]
    public void What_was_clicked_gives_a_hint_only_when_the_pointer_comes_back()
    {
        var button = Show(0, new Hinted { Area = new(100, 100, 200, 100) });
        void Rest(float x) { world.Input.Move(new(x, 150)); world.Advance(.5); world.Advance(.02); }
        Click(150, 150);
        world.Input.Move(new(150, 150)); // as a window tells it with every release
        Rest(153);
        Assert.Equal(0, button.Hints);
        Rest(900);
        Rest(150);
        Assert.Equal(1, button.Hints);
    }

    [Theory, InlineData(24), InlineData(60), InlineData(144)]
    public void A_held_button_clicks_at_one_pace_and_no_more_when_let_go(double frames)
    {
        int count = 0;
        var button = Show(0, Button(() => count++));
        button.Repeats = true;
        world.Input.Move(new(150, 150));
        world.Input.Press();
        for (int i = 0; i < 3 * frames; i++) world.Advance(1 / frames);
        Assert.InRange(count, 50, 51);
        int held = count;
        world.Input.Release();
        for (int i = 0; i < frames; i++) world.Advance(1 / frames);
        Assert.Equal(held, count);
    }

    /// <summary>What took long before the press is no sign that the button is held.</summary>
    [Fact]
    public void A_click_after_a_frame_that_hung_is_one_click()
    {
        int count = 0;
        Show(0, Button(() => count++)).Repeats = true;
        world.Input.Move(new(150, 150));
        world.Input.Press();
        world.Advance(.8);
        for (int i = 0; i < 6; i++) world.Advance(1 / 60.0);
        world.Input.Release();
        Assert.Equal(1, count);
    }

    [Fact]
    public void Tab_and_arrows_walk_over_what_can_be_clicked_and_enter_clicks_it()
    {
        var heard = new List<string>();
        var room = Show(0, new Control { Size = new(2000, 1400) });
        foreach (var (name, x, y) in new[] { ("a", 100, 100), ("b", 400, 100), ("c", 100, 300), ("covered", 900, 900) }) room.Add(Button(() => heard.Add(name), x, y));
        room.Add(new Fill { Solid = true, Area = new(850, 850, 400, 400) });
        foreach (var key in new[] { Key.Tab, Key.Enter, Key.Right, Key.Enter, Key.Left, Key.Down, Key.Enter, Key.Tab, Key.Space })
            world.Input.Press(key);
        Assert.Equal(["a", "b", "c", "a"], heard);
    }

    [Fact]
    public void Tab_goes_as_one_reads_whatever_was_built_first()
    {
        // two columns below a head, the second one a panel with a deed under two rows
        var room = Show(0, new Control { Size = new(2000, 1400) });
        void Put(Control on, string name, float x, float y) { var button = Button(() => { }, x, y); button.Name = name; on.Add(button); }
        Put(room.Add(new Control { Size = new(2000, 150), IsWayOut = true }), "back", 0, 0);
        var panel = room.Add(new Picture { Area = new(600, 200, 1000, 800) });
        Put(panel, "deed", 300, 600);
        foreach (var (name, x, y) in new[] { ("row 2", 0, 300), ("its button", 500, 320), ("row 1", 0, 100) }) Put(panel, name, x, y);
        var tabs = room.Add(new Control());
        Put(tabs, "tab 2", 100, 500);
        Put(tabs, "tab 1", 100, 200);
        List<string> came = [];
        for (int i = 0; i < 8; i++) { world.Input.Press(Key.Tab); came.Add(world.Keys.Focus!.Name); }
        Assert.Equal(["tab 1", "tab 2", "row 1", "row 2", "its button", "deed", "back", "tab 1"], came);
    }

    [Fact]
    public void Tab_works_on_a_screen_that_has_only_just_come()
    {
        Show(5, Button(() => { }, x: 500));
        var late = Show(0, Button(() => { }));
        world.Input.Press(Key.Tab);
        Assert.Same(late, world.Keys.Focus);
    }

    [Fact]
    public void Whoever_came_by_key_goes_on_from_what_took_the_place_of_what_is_gone()
    {
        var room = Show(0, new Control { Size = new(2000, 1400) });
        room.Add(new Control { IsWayOut = true, Children = [Button(() => { }, 100, 300)] });
        var list = room.Add(new Control { Size = new(2000, 1400) });
        void Fill(params string[] names)
        {
            list.Clear();
            foreach (var (i, name) in names.Index()) { var button = Button(() => { }, 100, 200 * i); button.Name = name; list.Add(button); }
            world.Advance(.02);
        }
        string? Now() { world.Advance(.02); return world.Keys.Focus?.Name; }
        Fill("one", "two", "three");
        for (int i = 0; i < 2; i++) world.Input.Press(Key.Tab);
        Assert.Equal("two", Now());
        Fill("three", "two"); // made anew, and moved
        Assert.Equal("two", Now());
        Fill("one", "four", "five");
        Assert.Equal("four", Now());
        var above = Show(5, new Fill { Size = new(2960, 1440), Solid = true, Children = [Button(() => { })] });
        world.Keys.Return((Control)above.Children[0], true);
        Now();
        above.Parent!.Destroy(); // as a screen that was closed
        Assert.Equal("four", Now());
        world.Keys.Focus = null; // on purpose
        Assert.Null(Now());
        Click(200, 50); // whoever takes the mouse looks for nothing
        Fill("one");
        Assert.Null(Now());
    }

    [Fact]
    public void A_panel_follows_the_pointer_and_returns_into_its_parent()
    {
        var panel = Show(0, new Control { Size = new(1000, 800) }).Add(new Movable { Area = new(100, 100, 200, 100) });
        world.Input.Move(new(150, 150));
        world.Input.Press();
        foreach (float x in new[] { 400f, 1000 })
        {
            world.Input.Move(new(x, 250));
            world.Advance(.02);
            Assert.Equal(new(x - 50, 200), panel.At);
        }
        world.Input.Release();
        for (int i = 0; i < 10; i++) world.Advance(.02);
        Assert.Equal(new(800, 200), panel.At);
    }
}
