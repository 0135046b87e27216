using System.Numerics;

namespace Engine;

/// <summary>The gallery's figures: alive with all their clips and skins, and as film strips.</summary>
static class FigureShow
{
    static IEnumerable<string> Names => Engine.Figure.Names;

    [Show(nameof(Names))] static Node Figure(string name) => new Sitter(name) { Size = new(1400, 1100) };
    [Show(nameof(Names))] static Node Film(string name) => new Film(Engine.Figure.Of(name));

    /// <summary>Returns to its idle loop after everything that it is asked to do.</summary>
    sealed class Sitter : FigureView, IPokes
    {
        readonly Label told = new() { At = new(0, 1110), Size = new(1400, 60), Ink = Ink.White, Side = Side.Centre };
        readonly string rest;

        public Sitter(string figure) : base(figure)
        {
            Add(told);
            rest = Actor.Figure.Clips.Keys.FirstOrDefault(c => c.StartsWith("Idle")) ?? Actor.Figure.Clips.Keys.FirstOrDefault() ?? "";
            Actor.Completed += act => { if (act.Clip.Name != rest && act.Next == null) Play(rest); };
            Play(rest);
        }

        void Play(string clip)
        {
            if (clip == "") return;
            told.Text = clip;
            Actor.Set(clip, clip == rest || Actor.Figure.Clips[clip].Loops).Heard = name => told.Text += $"  {name}!";
        }

        public IEnumerable<Poke> Pokes =>
        [
            .. Actor.Figure.Clips.Keys.Select(clip => new Poke(clip, () => Play(clip))),
            .. Actor.Figure.Skins.Keys.Select(skin => new Poke($"Skin {skin}", () => Actor.Wear(skin))),
            new("Turn round", () => Mirrored = !Mirrored), new("Flash", () => Actor.Flash = 1 - Actor.Flash), new("Stone", () => Actor.Grey = 1 - Actor.Grey),
        ];
    }
}

/// <summary>Every clip of a figure as a strip of moments; a bar stands below the moment of an event.</summary>
sealed class Film : Control
{
    const int Moments = 10;
    const float Line = 34;

    readonly Figure figure;
    readonly List<(Actor Actor, Motion Clip)> rows = [];
    readonly Area box;

    public Film(Figure figure)
    {
        this.figure = figure;
        foreach (var skin in figure.Skins.Keys.Skip(1)) rows.Add((new(figure, skin), figure.Clips.Values.First()));
        foreach (var clip in figure.Clips.Values) rows.Add((new(figure), clip));
        var look = figure.Look.Box;
        box = new(look.X - look.W * .3f - 20, look.Y - look.H * .25f, look.W * 1.6f + 40, look.H * 1.35f);
        Size = new(box.W * Moments, (box.H + Line) * rows.Count);
        for (int i = 0; i < rows.Count; i++)
            Add(new Label { At = new(8, (box.H + Line) * i), Size = new(900, Line), Em = 26, Ink = Ink.White, Text = $"{rows[i].Clip.Name} {rows[i].Clip.Seconds:0.##} s  {rows[i].Actor.Look.Name}" });
    }

    protected override void Draw(in Brush brush, Vector2 size)
    {
        for (int i = 0; i < rows.Count; i++)
            for (int k = 0; k < Moments; k++)
            {
                var (actor, clip) = rows[i];
                var corner = new Vector2(box.W * k, (box.H + Line) * i + Line);
                double at = clip.Seconds * k / (clip.Loops ? Moments : Moments - 1);
                brush.Batch.Fill(brush.Place, corner.X, corner.Y, box.W - 4, box.H, "#ffffff18");
                foreach (var cue in clip.Events)
                    if ((int)Math.Round(cue.At / clip.Seconds * (Moments - 1)) == k) brush.Batch.Fill(brush.Place, corner.X, corner.Y + box.H - 8, box.W - 4, 8, "#ffcf4a");
                actor.Pin(clip.Name, at);
                actor.Draw(brush.Batch, Matrix3x2.CreateTranslation(corner.X - box.X, corner.Y - box.Y) * brush.Place, brush.Alpha);
            }
    }
}
