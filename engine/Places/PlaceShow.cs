namespace Engine;

/// <summary>The gallery's places: a small fight that stands still in each, and the camera that goes up and down the field.</summary>
static class PlaceShow
{
    static IEnumerable<string> Names => Engine.Place.Names;

    [Show(nameof(Names))] static Node Place(string name) => new Walk(name);

    sealed class Guest : Node, ISeen
    {
        readonly Actor actor;
        public Transform Trans { get; } = new();

        public Guest(string figure, string clip, float x, float z, bool left)
        {
            actor = new(Figure.Of(figure));
            actor.Set(clip, true);
            (Trans.Position, Trans.Flipped) = (new(x, 0, z), left);
            Trans.Settle();
            actor.Step(x * x % 1.7f);
        }

        public void Step() => actor.Step(World.StepSeconds);

        public void Draw(Battlefield field, Pass pass)
        {
            if (pass == Pass.Shadow) field.DrawShadow(actor, Trans);
            if (pass == Pass.Body) field.Draw(actor, Trans);
        }
    }

    sealed class Walk : Node, IStep, IPokes
    {
        readonly Battlefield stage = new();
        readonly Node cast = new();
        double time;
        float pace;

        public Walk(string place)
        {
            stage.Place = Engine.Place.Of(place);
            Add(stage);
            Add(cast);
            stage.Groups.Add(cast);
            cast.Add(new Guest("Mage", "Idle2", -6, 0, false));
            string[] crowd = ["Nature_HatRabbit", "Nature_Jelly", "Nature_PineCone", "Nature_Wolf"];
            for (int i = 0; i < 14; i++) cast.Add(new Guest(crowd[i * 7 % 5 % 4], "Idle", 2 + i % 5 * 2.6f + i * .37f % 1, 4 - i / 5 * 3.4f + i * .61f % 1, true));
        }

        public IEnumerable<Poke> Pokes =>
        [
            new("Walk", () => pace = 4 - pace), new("Nearer", () => stage.Camera.Rate = Math.Max(.5f, stage.Camera.Rate - .1f)),
            new("Farther", () => stage.Camera.Rate = Math.Min(1.6f, stage.Camera.Rate + .1f)),
        ];

        public void Step()
        {
            time += World.StepSeconds;
            stage.Camera.Focus.X = 2 + (float)(time * pace);
            foreach (var one in cast.Children) ((Guest)one).Step();
        }
    }
}
