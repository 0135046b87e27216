/*
 * Measures how far striking clips leave the resting outline, prints the shares and draws the
 * poses. Show finds the figures and gets a Blow for each striking clip from Blows, which draws
 * poses off screen with Shape and compares them with Other. Show then looks for the most similar
 * clip of the same actor, and Black paints the two chosen moments. Times are fractions of a clip,
 * so seconds are divided by its length first.
 */
namespace Art;

/// <summary>
/// Does a blow read as a black shape? For each clip that strikes: how much of the outline is another than at rest, where it winds up and
/// where it lands, and which clip looks most like it a fifth of a second later. The picture shows both in black before the resting figure.
/// </summary>
public static class Outlines
{
    const int Wide = 200, Tall = 180, Rows = 8;

    /// <summary>
    /// Wind and Hit are the moments with the largest difference, and the shares run from 0 to 1.
    /// Shape is the later pose that is compared between clips, not the one at Hit.
    /// </summary>
    sealed record Blow(Actor Actor, string Clip, float Wind, float Hit, float WindShare, float HitShare, SKPointI[] Shape);

    public static void Show(string group, string folder)
    {
        // Pages of the cast list come first, including those that continue the name after a
        // hyphen; only if none match is the register searched.
        var keys = Roles.All.Values.Where(r => r.Page.Name == group || r.Page.Name.StartsWith(group + "-")).Select(r => r.Key).ToList();
        if (keys.Count == 0)
            keys = [.. Register.Find(group)];
        if (keys.Count == 0)
            throw new ArgumentException($"Nobody is called {group}.");
        var all = keys.AsParallel().AsOrdered().SelectMany(Blows).ToList();
        foreach (var b in all)
        {
            // An actor with a single blow has nothing to compare, so the default comes back with a
            // null Clip and the line ends early.
            var near = all.Where(o => o != b && o.Actor == b.Actor)
                .Select(o => (o.Clip, Share: Other(b.Shape, o.Shape)))
                .OrderBy(o => o.Share)
                .FirstOrDefault();
            Console.WriteLine($"{b.Actor.Figure.Name,-20}{b.Actor.Figure.Wears,-14}{b.Clip,-12}wind-up {b.WindShare,4:0%}   blow {b.HitShare,4:0%}"
                + (near.Clip == null ? "" : $"   {near.Share:0%} from {near.Clip}"));
        }
        // Blows fill a column of 8 before the next begins, each two cells wide: 19 need 3 columns,
        // and number 10 stands in column 1, row 2.
        int columns = (all.Count + Rows - 1) / Rows;
        Sheet.Picture($"{folder}/outlines-{group.Replace('/', '-')}.png", columns * Wide * 2, Math.Min(Rows, all.Count) * Tall, c =>
        {
            c.Clear(SKColor.Parse("#f4ecdc"));
            foreach (var (i, b) in all.Index())
            {
                int x = i / Rows * Wide * 2, y = i % Rows * Tall;
                Black(c, b, b.Wind, x, y);
                Black(c, b, b.Hit, x + Wide, y);
                Lettering.Draw(c, $"{b.Actor.Figure.Name} {b.Clip}  {b.WindShare:0%} {b.HitShare:0%}", x + 6, y + 14, 13);
            }
        });
    }

    static IEnumerable<Blow> Blows(string key)
    {
        // Summons bring up to three skins, others one. The first decides which clips count;
        // Contact.Whose then names the actor to draw for each.
        var skins = Register.All[key].Take(key.StartsWith("Summon/") ? 3 : 1).Select(f => Actor.Of(f, .5f)).ToList();
        foreach (var (name, clip) in skins[0].Clips.Where(k => !k.Value.Loops && k.Value.Events.Any(e => e.Name.StartsWith("Attack"))))
        {
            var actor = Contact.Whose(skins, name);
            var rest = Shape(actor, actor.Clips.ContainsKey("Idle2") ? "Idle2" : "Idle", 0);
            var hits = clip.Events.Where(e => e.Name.StartsWith("Attack")).Select(e => e.At).ToList();
            // Thirty samples a second: a clip of one second is tried at 0, 1/30 and so on up to
            // 29/30.
            var moments = Enumerable.Range(0, (int)(clip.Seconds * 30)).Select(i => i / (clip.Seconds * 30)).ToList();
            (float At, float Share, SKPointI[] Shape) Most(IEnumerable<float> times) =>
                times.Select(t => (t, Shape: Shape(actor, name, t))).Select(s => (s.t, Other(rest, s.Shape), s.Shape)).MaxBy(s => s.Item2);
            // Only moments before the first hit count as winding up. If there are none,
            // DefaultIfEmpty supplies time 0.
            var wind = Most(moments.Where(t => t < hits[0]).DefaultIfEmpty());
            // The pose may open widest just after the hit, so .05, .1 and .2 seconds later are
            // tried as well. In a clip of .8 seconds, .2 seconds is .25.
            var hit = Most(hits.SelectMany(h => new[] { h, h + .05f / clip.Seconds, h + .1f / clip.Seconds, h + .2f / clip.Seconds }));
            yield return new(actor, name, wind.At, hit.At, wind.Share, hit.Share, Shape(actor, name, Math.Min(hits[^1] + .2f / clip.Seconds, .99f)));
        }
    }

    /// <summary>The filled pixels about their own middle: running there is no gesture.</summary>
    static SKPointI[] Shape(Actor a, string clip, float t)
    {
        const int size = 400;
        using var s = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Rgba8888));
        s.Canvas.Translate(size / 2f, size * .8f);
        // Brings tall figures down to 160 pixels and never enlarges beyond .6; the 40 keeps a flat
        // box from dividing by zero. The scale hangs on the actor alone, so its poses stay
        // comparable.
        s.Canvas.Scale(Math.Min(.6f, 160 / Math.Max(40, a.Box.Height)));
        a.Draw(s.Canvas, clip, t);
        using var pixels = s.PeekPixels();
        var row = pixels.GetPixelSpan<uint>();
        var on = new List<SKPointI>();
        // The top byte is the alpha. Only pixels more than about half solid count, so faint glows
        // don't widen the outline.
        for (int i = 0; i < row.Length; i++)
            if (row[i] >> 24 > 128)
                on.Add(new(i % size, i / size));
        if (on.Count == 0)
            return [];
        int x = (int)on.Average(p => p.X), y = (int)on.Average(p => p.Y);
        return [.. on.Select(p => new SKPointI(p.X - x, p.Y - y))];
    }

    /// <summary>Of all that either outline covers, the share that only one does.</summary>
    static float Other(SKPointI[] a, SKPointI[] b)
    {
        // Points don't repeat within a shape, so the set count is exact. Shapes of 100 and 80
        // points that share 60 cover 120 together, which gives .5. Two empty shapes give 1, as Max
        // avoids the division by zero.
        int both = a.Intersect(b).Count();
        return 1 - both / (float)Math.Max(1, a.Length + b.Length - both);
    }

    static void Black(SKCanvas c, Blow b, float t, float x, float y)
    {
        c.Save();
        // A wide swing is cut at its cell and can't cover the neighbour.
        c.ClipRect(SKRect.Create(x, y, Wide, Tall));
        c.Translate(x + Wide / 2f, y + Tall - 22);
        c.Scale(Math.Min(.45f, 105 / Math.Max(40, b.Actor.Box.Height)));
        // The resting figure goes first, so that the blow lies over it.
        foreach (var (clip, at, colour) in new[] { (b.Actor.Clips.ContainsKey("Idle2") ? "Idle2" : "Idle", 0f, "#d8c8b4"), (b.Clip, t, "#33224a") })
        {
            // SrcIn keeps the alpha of the layer and replaces its colour, which turns the whole
            // figure into one flat shape.
            using var ink = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(SKColor.Parse(colour), SKBlendMode.SrcIn) };
            c.SaveLayer(ink);
            b.Actor.Draw(c, clip, at);
            c.Restore();
        }
        c.Restore();
    }
}
