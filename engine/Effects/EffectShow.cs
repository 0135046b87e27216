using System.Numerics;

namespace Engine.Effects;

/// <summary>The gallery's effects: each in a fight, again and again, and all of a kind as film strips.</summary>
static class EffectShow
{
    static IEnumerable<string> Effects => Library.Effects.Keys;
    static IEnumerable<string> Shots => Library.Shots.Keys;
    static IEnumerable<string> Marks => Library.Marks.Keys;
    static IEnumerable<string> Kinds => Effects.Select(n => n.Split('_')[0]).Distinct().Append("Shots").Append("Marks");

    [Show(nameof(Effects))] static Node Effect(string name) => new Bang(Library.Effects[name], 0);
    [Show(nameof(Shots))] static Node Shot(string name) => new Bang(Library.Shots[name], 7);
    [Show(nameof(Marks))] static Node Mark(string name) => new Bang(Library.Marks[name], 0);
    [Show(nameof(Kinds))] static Node Sparks(string kind) => new Strips(kind);

    static IEnumerable<Recipe> Of(string kind) => kind switch
    {
        "Shots" => Library.Shots.Values, "Marks" => Library.Marks.Values,
        _ => Library.Effects.Values.Where(r => r.Name.Split('_')[0] == kind),
    };

    /// <summary>Somebody who is hit all day long.</summary>
    sealed class Bang : Node, IStep
    {
        readonly Target target;
        readonly Recipe recipe;
        readonly float pace;
        double rest;

        public Bang(Recipe recipe, float pace)
        {
            (this.recipe, this.pace) = (recipe, pace);
            var stage = Add(new Battlefield { Place = Place.Of("Stage_Nature_0") });
            var cast = Add(new Node());
            stage.Groups.Add(cast);
            stage.Camera.Rate = Math.Clamp(recipe.Radius / 4, .5f, 1.3f);
            target = cast.Add(new Target());
            Fire();
        }

        void Fire()
        {
            float high = pace > 0 ? .9f : recipe.On switch { Spot.Body => .9f, Spot.Head => 1.6f, _ => 0 };
            target.Sparks.Play(recipe, (uint)Dice.Range(0, int.MaxValue), new(pace > 0 ? -6 : 0, high, -.1f));
        }

        public void Step()
        {
            var sparks = target.Sparks;
            sparks.Position.X += pace * (float)World.StepSeconds;
            sparks.Step(World.StepSeconds);
            target.Jelly.Step(World.StepSeconds);
            if (sparks.Time > (pace > 0 ? 1.7 : 3)) sparks.Stop();
            if (sparks.Over && (rest += World.StepSeconds) > .3) { rest = 0; Fire(); }
        }
    }

    sealed class Target : Node, ISeen
    {
        public Actor Jelly { get; } = new(Figure.Of("Nature_Jelly"));
        public Sparks Sparks { get; } = new();
        public Transform Trans { get; } = new();

        public Target() => Jelly.Set("Idle", true);

        public void Draw(Battlefield field, Pass pass)
        {
            if (pass == Pass.Ground) Sparks.Draw(field.Lens, true, field.Between);
            if (pass == Pass.Shadow) field.DrawShadow(Jelly, Trans);
            if (pass != Pass.Body) return;
            field.Draw(Jelly, Trans);
            Sparks.Draw(field.Lens, false, field.Between);
        }
    }

    /// <summary>Six moments of each.</summary>
    sealed class Strips : Control
    {
        const int Moments = 6, Columns = 3;
        const float Wide = 150, Tall = 112;
        readonly List<Recipe> recipes;

        public Strips(string kind)
        {
            recipes = [.. Of(kind).Where(r => r.Length > 0)];
            Size = new(Columns * (Moments * Wide + 20), (recipes.Count + Columns - 1) / Columns * (Tall + 4));
            for (int i = 0; i < recipes.Count; i++)
                Add(new Label { Text = $"{recipes[i].Name}  {recipes[i].Radius:0.##}", At = Cell(i) + new Vector2(4, 2), Size = new(400, 24), Em = 17, Ink = Ink.White });
        }

        static Vector2 Cell(int i) => new(i % Columns * (Moments * Wide + 20), i / Columns * (Tall + 4));

        protected override void Draw(in Brush brush, Vector2 size)
        {
            var sparks = new Sparks();
            for (int i = 0; i < recipes.Count; i++)
                for (int k = 0; k < Moments; k++)
                {
                    var corner = Cell(i) + new Vector2(k * Wide, 0);
                    brush.Batch.Fill(brush.Place, corner.X, corner.Y, Wide - 2, Tall, "#9bd168", "#86c25c");
                    float length = Math.Min(recipes[i].Length, recipes[i].Blow + 1.2f), first = Math.Max(0, recipes[i].Blow - .2f);
                    sparks.Play(recipes[i], 5, default);
                    sparks.Step(first + (length - first) * (k == 0 ? .06f : k == 1 ? .14f : (k - .5f) / Moments));
                    var lens = new Lens(brush, corner + new Vector2(Wide / 2, Tall * .62f), Tall * .42f / Math.Max(recipes[i].Radius, .4f));
                    sparks.Draw(lens, true);
                    sparks.Draw(lens, false);
                }
        }
    }
}
