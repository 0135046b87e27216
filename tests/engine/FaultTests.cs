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

    [Fact]
    public void Without_anybody_to_tell_it_is_thrown()
    {
        var world = new World();
        world.Root.Add(new Clumsy());
        Assert.Throws<InvalidOperationException>(() => world.Advance(World.StepSeconds));
    }
}
