using System.Numerics;

namespace Tests.Engines;

public class BattlefieldTests
{
    sealed class Guest(string name, float z, List<string> told) : Node, ISeen
    {
        public Transform Trans { get; } = new() { Local = new(0, 0, z) };
        public Vector3 Drawn;
        public float Light { get; init; }
        public float Hides { get; init; }

        public void Draw(Battlefield field, Pass pass)
        {
            if (pass is Pass.Shadow or Pass.Body) told.Add($"{pass} {name}");
            Drawn = field.At(Trans);
        }
    }

    sealed class Fight : Node, IStep
    {
        public required Guest Runner;
        public void Step() => Runner.Trans.Position += Vector3.UnitX;
    }

    [Fact]
    public void Far_ones_come_first_above_all_shadows_and_are_drawn_between_two_steps()
    {
        var told = new List<string>();
        var near = new Guest("near", -5, told);
        var cast = new Node { Children = [near, new Guest("far", 5, told), new Guest("gone", 0, told) { Active = false }] };
        var world = new World();
        world.Root.Add(new Fight { Runner = near, Children = [cast, new Battlefield { Groups = { cast } }] });

        world.Advance(.05); // two steps and a half
        world.Draw(new());

        Assert.Equal(["Shadow far", "Shadow near", "Body far", "Body near"], told);
        Assert.Equal(1.5f, near.Drawn.X, 1e-3f);
    }

    [Fact]
    public void A_great_spell_burns_behind_the_hero_whom_it_would_hide_and_before_all_others()
    {
        var told = new List<string>();
        var world = new World();
        var cast = new Node { Children = [new Guest("hero", 5, told) { Light = 1 }, new Guest("foe", 8, told), new Guest("spell", 0, told) { Hides = 6 }] };
        world.Root.Add(new Node { Children = [cast, new Battlefield { Groups = { cast } }] });

        world.Advance(.05);
        world.Draw(new());

        Assert.Equal(["Body foe", "Body spell", "Body hero"], told.Where(one => one.StartsWith("Body")));
    }

    [Fact]
    public void What_is_as_high_as_a_staff_is_drawn_at_the_staff()
    {
        var world = new World();
        var field = world.Root.Add(new Battlefield());
        var batch = new Batch();
        batch.Start(world.Screen);
        field.Camera.Focus = new(3, 0, 2);
        field.Camera.Settle();
        field.Draw(batch);

        var foot = new Vector3(5, 0, 4);
        var staff = Vector2.Transform(new Vector2(1.5f, -2) * Figure.Unit, field.Upright(foot));
        var shot = field.Camera.Project(foot + new Vector3(1.5f, 2, 0));
        Assert.Equal(staff.X, shot.X, 1e-2f);
        Assert.Equal(staff.Y, shot.Y, 1e-2f);
    }
}
