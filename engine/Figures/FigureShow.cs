/*
 * Makes two views for each figure name. Sitter plays one clip at a time on a live actor and offers
 * clips, skins and effects as pokes. Film lays out its rows and cells once in the constructor,
 * then poses an actor for every moment each time it draws.
 */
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
            // An "Idle" clip if there is one, else the first clip; the empty name means that there
            // are none, and Play then does nothing.
            rest = Actor.Figure.Clips.Keys.FirstOrDefault(c => c.StartsWith("Idle")) ?? Actor.Figure.Clips.Keys.FirstOrDefault() ?? "";
            // A clip with another waiting behind it is left to flow into that one.
            Actor.Completed += act => { if (act.Clip.Name != rest && act.Next == null) Play(rest); };
            Play(rest);
        }

        void Play(string clip)
        {
            if (clip == "") return;
            told.Text = clip;
            // The rest clip loops even if it is not marked so. The names of events are added
            // behind the clip's name as they are heard, until the next Play starts the text
            // afresh.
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
    const int Moments = 10, FewSkins = 4;
    const float Line = 34;

    readonly List<(Actor Actor, Motion Clip)> rows = [];
    readonly Vector2 cell, foot;
    readonly int columns;

    public Film(Figure figure)
    {
        // With 6 skins and 10 clips this makes 15 rows instead of 60: all 10 clips in the first
        // skin, and the first clip in each of the other 5.
        foreach (var skin in figure.Skins.Keys)
            foreach (var clip in figure.Clips.Values)
                // who has many costumes moves alike in all of them
                if (figure.Skins.Count <= FewSkins || skin == figure.Look.Name || clip == figure.Clips.Values.First()) rows.Add((new(figure, skin), clip));

        // The box goes around all skins, so that every cell has the same size and the feet stand
        // at the same place in it.
        var box = figure.Skins.Values.Select(s => s.Box).Aggregate((a, b) => a.Around(b));
        cell = new(box.W * 1.5f, box.H * 1.25f + Line);
        // Where the figure's origin lies in a cell. Taking off the box's corner leaves a quarter
        // of its width free on either side: a box from -100 to 100 gives a cell of 300 with the
        // origin at 150.
        foot = new(box.W * .25f - box.X, box.H * .22f - box.Y + Line);
        // Chosen so that the whole sheet comes close to the proportions of the canvas: more
        // columns make it wider and, with fewer rows below each other, lower.
        columns = Math.Max(1, (int)MathF.Round(MathF.Sqrt(rows.Count * cell.Y / (Moments * cell.X) * Canvas.Design.X / Canvas.Design.Y)));
        Size = new Vector2(Moments * columns, (rows.Count + columns - 1) / columns) * cell;
        for (int i = 0; i < rows.Count; i++)
        {
            var (actor, clip) = rows[i];
            string text = $"{clip.Name}  {clip.Seconds:0.##} s  {actor.Look.Name}";
            Add(new Label { At = Corner(i) + new Vector2(8, 0), Size = new(900, Line), Em = 26, Ink = Ink.White, Text = text });
        }
    }

    /// <summary>
    /// Rows fill the columns from left to right: with 2 columns, row 3 is the second strip of the
    /// second line.
    /// </summary>
    new Vector2 Corner(int row) => new Vector2(row % columns * Moments, row / columns) * cell;

    protected override void Draw(in Brush brush, Vector2 size)
    {
        for (int i = 0; i < rows.Count; i++)
            for (int k = 0; k < Moments; k++)
            {
                var (actor, clip) = rows[i];
                var corner = Corner(i) + new Vector2(cell.X * k, 0);
                brush.Batch.Fill(brush.Place, corner.X, corner.Y + Line, cell.X - 4, cell.Y - Line - 4, "#ffffff18");
                foreach (var cue in clip.Events)
                    if (Math.Round(cue.At / clip.Seconds * (Moments - 1)) == k)
                        brush.Batch.Fill(brush.Place, corner.X, corner.Y + cell.Y - 12, cell.X - 4, 8, "#ffcf4a");
                // The end of a loop looks like its beginning, so its ten moments stop one step
                // short, at 9/10; other clips are divided by 9 and show their very end. The pose
                // must be set just before drawing, as one actor serves the whole row.
                actor.Pin(clip.Name, clip.Seconds * k / (clip.Loops ? Moments : Moments - 1));
                actor.Draw(brush.Batch, Matrix3x2.CreateTranslation(corner + foot) * brush.Place, brush.Alpha);
            }
    }
}
