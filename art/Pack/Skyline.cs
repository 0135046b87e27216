namespace Art;

/// <summary>
/// Lays rectangles into a strip of a given width, each where it lies highest: what is used up so far is remembered as a line of steps.
/// </summary>
sealed class Skyline(int wide)
{
    readonly List<(int X, int Y, int Wide)> steps = [(0, 0, wide)];

    public int Tall { get; private set; }

    /// <summary>The tightest of several widths. Returns the places and the size of it all.</summary>
    public static (SKPointI[] At, SKSizeI Size) Pack(IReadOnlyList<SKSizeI> sizes)
    {
        float side = MathF.Sqrt(sizes.Sum(s => (float)s.Width * s.Height));
        int least = sizes.Max(s => s.Width);
        return Enumerable.Range(0, 14).Select(i => Math.Clamp((int)(side * (.8f + i * .05f)), least, Math.Max(least, Atlas.Most))).Distinct().Select(wide =>
        {
            var line = new Skyline(wide);
            SKPointI[] at = [.. sizes.Select(s => line.Add(s.Width, s.Height))];
            return (At: at, Size: new SKSizeI(wide, line.Tall));
        }).MinBy(p => (long)p.Size.Width * p.Size.Height);
    }

    SKPointI Add(int w, int h)
    {
        var best = (Y: int.MaxValue, X: 0, Step: 0);
        for (int i = 0; i < steps.Count && steps[i].X + w <= wide; i++)
        {
            int y = 0;
            for (int k = i; k < steps.Count && steps[k].X < steps[i].X + w; k++) y = Math.Max(y, steps[k].Y);
            if (y < best.Y) best = (y, steps[i].X, i);
        }
        Cover(best.Step, best.X, best.Y + h, w);
        Tall = Math.Max(Tall, best.Y + h);
        return new(best.X, best.Y);
    }

    /// <summary>A new step; those below it go, or lose their beginning.</summary>
    void Cover(int at, int x, int y, int w)
    {
        int end = x + w, next = at;
        while (next < steps.Count && steps[next].X + steps[next].Wide <= end) next++;
        if (next < steps.Count) steps[next] = (end, steps[next].Y, steps[next].X + steps[next].Wide - end);
        steps.RemoveRange(at, next - at);
        steps.Insert(at, (x, y, w));
    }
}
