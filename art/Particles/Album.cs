namespace Art.Particles;

/// <summary>Collects the particles' pictures and lays them on two sheets: those of light, which are grey, and those with colours of their own. 100 units of a drawing are size 1; it hangs on its origin.</summary>
sealed class Album
{
    sealed record Entry(string Name, SKRect Box, float Scale, Action<Pen>[] Draw, bool Film, bool Painted, bool Quarter)
    {
        public IEnumerable<string> Words
        {
            get
            {
                if (Film)
                    yield return "film";
                if (Painted)
                    yield return "painted";
                if (Quarter)
                    yield return "quarter";
            }
        }
    }

    /// <summary>A picture without its empty rim, and where its corner was.</summary>
    sealed record Print(Entry Entry, int Index, SKImage Image, SKPointI Corner)
    {
        public SKPointI At;
    }

    const int Gap = 4;

    /// <summary>A quarter keeps some pixels beyond its cut, so that no seam shows, not even in smaller copies of the sheet.</summary>
    const int Beyond = 6;

    readonly List<Entry> entries = [];
    SKRect box = new(-50, -50, 50, 50);
    float margin = 14, scale = 1.28f;
    bool painted;

    public static Album All()
    {
        var a = new Album();
        Sparkles.Draw(a);
        Puffs.Draw(a);
        Rings.Draw(a);
        Cuts.Draw(a);
        Teeth.Draw(a);
        Signs.Draw(a);
        Toys.Draw(a);
        Shots.Draw(a);
        Weather.Draw(a);
        Digits.Draw(a);
        return a;
    }

    /// <summary>The room and the pixels for a unit of the pictures that follow, and what their glow needs around.</summary>
    public Album On(float left, float top, float right, float bottom, float scale = 1.28f, float margin = 14)
    {
        (box, this.scale, this.margin) = (new(left, top, right, bottom), scale, margin);
        return this;
    }

    public Album On(float scale = 1.28f, float margin = 14) => On(-50, -50, 50, 50, scale, margin);

    public Album Light()
    {
        painted = false;
        return this;
    }

    public Album Painted()
    {
        painted = true;
        return this;
    }

    /// <summary>One picture, or several of a kind to choose from.</summary>
    public Album Add(string name, params Action<Pen>[] draw)
    {
        var room = box;
        room.Inflate(margin, margin);
        entries.Add(new(name, room, scale, draw, false, painted, false));
        return this;
    }

    /// <summary>Moments of one movement; t runs from 0 to 1.</summary>
    public Album Film(string name, int moments, Action<Pen, float> draw)
    {
        Add(name, [.. Enumerable.Range(0, moments).Select(i => (Action<Pen>)(p => draw(p, moments == 1 ? 0 : i / (moments - 1f))))]);
        entries[^1] = entries[^1] with { Film = moments > 1 };
        return this;
    }

    /// <summary>Something round of which a quarter is enough: four times as sharp.</summary>
    public Album Quarter(string name, int moments, Action<Pen, float> draw)
    {
        Film(name, moments, draw);
        float edge = MathF.Ceiling((50 + margin) * scale) / scale;
        entries[^1] = entries[^1] with { Quarter = true, Box = new(0, -edge, edge, 0) };
        return this;
    }

    /// <summary>Writes NAME.webp, NAME-painted.webp and NAME.txt.</summary>
    public string[] Write(string file)
    {
        var prints = entries.SelectMany(e => e.Draw.Select((_, i) => (e, i)))
            .AsParallel()
            .AsOrdered()
            .Select(p => Draw(p.e, p.i))
            .ToLookup(p => p.Entry.Painted);
        string light = file + ".webp", colours = file + "-painted.webp";
        var cells = Lay(light, prints[false]).Concat(Lay(colours, prints[true])).ToLookup(c => c.Entry, c => c.Cell);
        var lines = entries.Select(e => new Picture(e.Name, e.Words, cells[e]));
        return [light, colours, Files.Write(file + ".txt", string.Join('\n', lines))];
    }

    static IEnumerable<(Entry Entry, Cell Cell)> Lay(string file, IEnumerable<Print> those)
    {
        var prints = those.OrderByDescending(p => p.Image.Height).ThenByDescending(p => p.Image.Width).ToList();
        var (places, size) = Skyline.Pack([.. prints.Select(p => new SKSizeI(p.Image.Width + Gap, p.Image.Height + Gap))]);
        int wide = size.Width + Gap, tall = size.Height + Gap;
        using var surface = SKSurface.Create(new SKImageInfo(wide, tall, SKColorType.Rgba8888, SKAlphaType.Premul));
        surface.Canvas.Clear();
        foreach (var (i, p) in prints.Index())
        {
            p.At = new(places[i].X + Gap, places[i].Y + Gap);
            surface.Canvas.DrawImage(p.Image, p.At.X, p.At.Y, SKSamplingOptions.Default);
        }
        using var sheet = surface.Snapshot();
        Files.Write(file, sheet, 95);
        return prints.OrderBy(p => p.Index).Select(p => (p.Entry, Cut(p, wide, tall)));
    }

    static Cell Cut(Print p, int wide, int tall)
    {
        int beyond = p.Entry.Quarter ? Beyond : 0;
        float w = p.Image.Width - beyond, h = p.Image.Height - beyond, l = p.At.X + beyond, t = p.At.Y, s = p.Entry.Scale;
        var box = SKRect.Create(p.Entry.Box.Left + (p.Corner.X + beyond) / s, p.Entry.Box.Top + p.Corner.Y / s, w / s, h / s);
        return new(new(l / wide, t / tall, (l + w) / wide, (t + h) / tall), new(box.Width / 100, box.Height / 100),
            new(box.MidX / 100, -box.MidY / 100));
    }

    static unsafe Print Draw(Entry e, int index)
    {
        int rim = e.Quarter ? Beyond : 0, w = (int)MathF.Ceiling(e.Box.Width * e.Scale) + rim,
            h = (int)MathF.Ceiling(e.Box.Height * e.Scale) + rim;
        using var bitmap = new SKBitmap(new SKImageInfo(w, h, SKColorType.Rgba8888, SKAlphaType.Premul));
        using var c = new SKCanvas(bitmap);
        c.Clear();
        c.Translate(rim - e.Box.Left * e.Scale, -e.Box.Top * e.Scale);
        c.Scale(e.Scale);
        e.Draw[index](new Pen(c));
        c.Flush();

        int l = w, t = h, r = -1, b = -1;
        var pixels = (uint*)bitmap.GetPixels();
        for (int y = 0; y < h; y++)
        for (int x = 0; x < w; x++)
            if (pixels[y * w + x] >> 24 > 2)
            {
                l = Math.Min(l, x);
                r = Math.Max(r, x);
                t = Math.Min(t, y);
                b = Math.Max(b, y);
            }
        if (r < 0)
            (l, t, r, b) = (0, 0, 1, 1);
        if (e.Quarter)
        {
            l = 0;
            b = h - 1;
        }
        using var all = SKImage.FromBitmap(bitmap);
        return new(e, index, all.Subset(new SKRectI(l, t, r + 1, b + 1)), new(l - rim, t));
    }
}
