namespace Tests.Engines;

public class FaultTests
{
    sealed class Clumsy : Node, IStep { public void Step() => throw new InvalidOperationException("oops"); }
    sealed class Steady : Node, IStep
    {
        public int Steps;
        public void Step() => Steps++;
    }

    /// <summary>Returns what went wrong and was outlived.</summary>
    static List<string> Outlive(Action act)
    {
        var told = new List<string>();
        Faults.Outlive = e => told.Add(e.Message);
        try { act(); }
        finally { Faults.Outlive = null; }
        return told;
    }

    [Fact]
    public void Who_fails_is_left_out_and_the_others_go_on()
    {
        var world = new World();
        world.Root.Add(new Clumsy());
        var steady = world.Root.Add(new Steady());
        steady.After(.05, () => throw new InvalidOperationException("late"));
        var told = Outlive(() => { for (int i = 0; i < 10; i++) world.Advance(World.StepSeconds); });
        Assert.Equal(10, steady.Steps);
        Assert.Equal(10, told.Count(t => t == "oops"));
        Assert.Single(told, "late");
    }

    sealed class Stubborn : Node { protected override void Leave() => throw new InvalidOperationException("stays"); }

    [Fact]
    public void Who_fails_on_leaving_is_gone_all_the_same()
    {
        var world = new World();
        var room = world.Root.Add(new Node { Children = [new Stubborn(), new Node { Children = [new Stubborn()] }] });
        var told = Outlive(room.Destroy);
        Assert.Equal((0, 0), (room.Children.Count, world.Root.Children.Count));
        Assert.Equal(["stays", "stays"], told);
    }

    [Fact]
    public void A_change_whose_end_fails_is_over_and_the_others_go_on()
    {
        var world = new World();
        var canvas = world.Root.Add(new Canvas());
        Control first = canvas.Add(new Control()), second = canvas.Add(new Control());
        first.MoveTo(new(10, 0), .1, then: () => throw new InvalidOperationException("late"));
        second.MoveTo(new(20, 0), .1);
        var told = Outlive(() => { for (int i = 0; i < 10; i++) world.Advance(World.StepSeconds); });
        Assert.Equal((10f, 20f), (first.X, second.X));
        Assert.Single(told, "late");
    }

    sealed class Shy : Control { protected internal override void Hover(bool over) => throw new InvalidOperationException("seen"); }

    [Fact]
    public void Who_fails_under_the_pointer_or_at_the_end_costs_nobody_his_last_words()
    {
        var world = new World();
        var kept = new List<string>();
        world.Root.Add(new Canvas { Children = [new Shy { Size = Canvas.Design, Solid = true }] });
        world.Ending += () => throw new InvalidOperationException("lost");
        world.Ending += () => kept.Add("state");
        var told = Outlive(() => { world.Advance(World.StepSeconds); world.End(); });
        Assert.Equal(["seen", "lost"], told);
        Assert.Equal(["state"], kept);
    }

    [Fact]
    public void Without_anybody_to_tell_it_is_thrown()
    {
        var world = new World();
        world.Root.Add(new Clumsy());
        Assert.Throws<InvalidOperationException>(() => world.Advance(World.StepSeconds));
    }
}
