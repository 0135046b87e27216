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

    [Show] static Node DamageNumbers() => new Board { Size = new(1800, 1100) };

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

    /// <summary>All kinds of damage numbers at four moments, and the thread of frost as it reaches out.</summary>
    sealed class Board : Control, IFrame
    {
        readonly Beam beam = Library.Beam();
        double time;

        public void Frame(double seconds) => time += seconds;

        protected override void Draw(in Brush brush, Vector2 size)
        {
            brush.Batch.Fill(brush.Place, 0, 0, size.X, size.Y, "#9bd168", "#86c25c");
            var lens = new Lens(brush, default, 100);
            float y = -1;
            foreach (var kind in Library.Numbers.Values)
            {
                string text = kind.Name switch { "Miss" => "Miss", "Guard" => "Block", "Critical" => "12.34A", "Total" => "1.235B", _ => "7,890" };
                for (int i = 0; i < 4; i++) kind.Draw(lens, text, new(1.6f + i * 3.3f, y, 0), i switch { 0 => .04f, 1 => .2f, 2 => .45f, _ => .8f });
                y--;
            }
            for (int i = 0; i < 4; i++) beam.Draw(lens, new(13.8f, -2 - i * 2, 0), new(14.6f + i, -1.5f - i * 2, 0), time + i * .13);
        }
    }

    /// <summary>Six moments of each.</summary>
    sealed class Strips : Control
    {
        const int Moments = 6;
        const float Wide = 150, Tall = 112;
        readonly List<Recipe> recipes;
        readonly int columns;

        public Strips(string kind)
        {
            recipes = [.. Of(kind).Where(r => r.Length > 0)];
            columns = Math.Max(1, (int)MathF.Round(MathF.Sqrt(recipes.Count * Tall / (Moments * Wide) * Canvas.Design.X / Canvas.Design.Y)));
            Size = new(columns * (Moments * Wide + 20), (recipes.Count + columns - 1) / columns * (Tall + 4));
            for (int i = 0; i < recipes.Count; i++)
                Add(new Label { Text = $"{recipes[i].Name}  {recipes[i].Radius:0.##}", At = Cell(i) + new Vector2(4, 2), Size = new(400, 24), Em = 17, Ink = Ink.White });
        }

        Vector2 Cell(int i) => new(i % columns * (Moments * Wide + 20), i / columns * (Tall + 4));

        protected override void Draw(in Brush brush, Vector2 size)
        {
            var sparks = new Sparks();
            for (int i = 0; i < recipes.Count; i++)
                for (int k = 0; k < Moments; k++)
                {
                    var cell = brush with { Place = Matrix3x2.CreateTranslation(Cell(i) + new Vector2(k * Wide, 0)) * brush.Place };
                    var before = cell.Clip(new(Wide - 2, Tall));
                    cell.Batch.Fill(cell.Place, 0, 0, Wide, Tall, "#9bd168", "#86c25c");
                    Play(sparks, recipes[i], k);
                    var lens = new Lens(cell, new(Wide / 2, Tall * .62f), Tall * .42f / Math.Max(recipes[i].Radius, .4f));
                    sparks.Draw(lens, true);
                    sparks.Draw(lens, false);
                    cell.Batch.Clip(before);
                }
        }

        /// <summary>The first moments lie close together: that is when most happens.</summary>
        static void Play(Sparks sparks, Recipe recipe, int moment)
        {
            float length = Math.Min(recipe.Length, recipe.Blow + 1.2f), first = Math.Max(0, recipe.Blow - .2f);
            float share = moment switch { 0 => .06f, 1 => .14f, _ => (moment - .5f) / Moments };
            sparks.Play(recipe, 5, default);
            sparks.Step(first + (length - first) * share);
        }
    }
}
