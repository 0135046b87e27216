namespace Tests;

public class FaultTests
{
    sealed class Clumsy : Node, IStep { public void Step() => throw new InvalidOperationException("oops"); }
    sealed class Steady : Node, IStep
    {
        public int Steps;
        public void Step() => Steps++;
    }

    [Fact]
    public void Who_fails_is_left_out_and_the_others_go_on()
    {
        var world = new World();
        var told = new List<string>();
        world.Root.Add(new Clumsy());
        var steady = world.Root.Add(new Steady());
        steady.After(.05, () => throw new InvalidOperationException("late"));
        Faults.Outlive = e => told.Add(e.Message);
        try { for (int i = 0; i < 10; i++) world.Advance(World.StepSeconds); }
        finally { Faults.Outlive = null; }
        Assert.Equal(10, steady.Steps);
        Assert.Equal(10, told.Count(t => t == "oops"));
        Assert.Single(told, "late");
    }

    sealed class Stubborn : Node { protected override void Leave() => throw new InvalidOperationException("stays"); }

    [Fact]
    public void Who_fails_on_leaving_is_gone_all_the_same()
    {
        var world = new World();
        var told = new List<string>();
        var room = world.Root.Add(new Node { Children = [new Stubborn(), new Node { Children = [new Stubborn()] }] });
        Faults.Outlive = e => told.Add(e.Message);
        try { room.Destroy(); }
        finally { Faults.Outlive = null; }
        Assert.Equal((0, 0), (room.Children.Count, world.Root.Children.Count));
        Assert.Equal(["stays", "stays"], told);
    }

    [Fact]
    public void A_change_whose_end_fails_is_over_and_the_others_go_on()
    {
        var world = new World();
        var told = new List<string>();
        var canvas = world.Root.Add(new Canvas());
        Control first = canvas.Add(new Control()), second = canvas.Add(new Control());
        first.MoveTo(new(10, 0), .1, then: () => throw new InvalidOperationException("late"));
        second.MoveTo(new(20, 0), .1);
        Faults.Outlive = e => told.Add(e.Message);
        try { for (int i = 0; i < 10; i++) world.Advance(World.StepSeconds); }
        finally { Faults.Outlive = null; }
        Assert.Equal((10f, 20f), (first.X, second.X));
        Assert.Single(told, "late");
    }

    [Fact]
    public void Without_anybody_to_tell_it_is_thrown()
    {
        var world = new World();
        world.Root.Add(new Clumsy());
        Assert.Throws<InvalidOperationException>(() => world.Advance(World.StepSeconds));
    }
}
