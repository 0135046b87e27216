using System.Collections.Concurrent;
using System.Diagnostics;

namespace Engine;

/// <summary>
/// The sheet of drawn letters. A new letter costs 0.05 to 0.09 ms: it is drawn at once, as long as the frame has time for it. A page of
/// chat can bring hundreds: workers draw the rest, and it comes onto the sheet between two frames. The first byte of a pixel holds the
/// letter, the second one the letter with its rim.
/// </summary>
static class Glyphs
{
    const int Wide = 2048, Tall = 2048;
    /// <summary>Of one frame. When the sheet begins anew, a long frame is better than one without words.</summary>
    static readonly TimeSpan share = TimeSpan.FromMilliseconds(4), anew = TimeSpan.FromMilliseconds(24);
    /// <summary>Larger letters are drawn at this size and stretched.</summary>
    public const int Largest = 180;

    static readonly Dictionary<GlyphKey, Glyph> all = [];
    static readonly List<Glyph> wanted = [];
    static readonly ConcurrentQueue<(Glyph, byte[])> drawn = [];
    static int x, y, row, edition;
    static TimeSpan left = share;

    /// <summary>As large as it ever gets: growing would cost a long frame, and rows that nobody has written on take no memory.</summary>
    public static Texture Sheet { get; } = new("(letters)", Wide, Tall) { Pixels = new byte[Wide * Tall * 2] };
    /// <summary>Counts how often the sheet was full and began anew; what was asked for before is void.</summary>
    public static int Edition => edition;

    /// <summary>`now`: it is drawn in this very frame, however long that takes, unless the sheet is full.</summary>
    public static Glyph Get(GlyphKey key, bool now)
    {
        if (all.TryGetValue(key, out var glyph)) return glyph;
        all[key] = glyph = new(key);
        if (!now && left <= TimeSpan.Zero || y + row + 2 * key.Pixels >= Tall) { wanted.Add(glyph); return glyph; }
        long begun = Stopwatch.GetTimestamp();
        Place(glyph, Draw(glyph));
        left -= Stopwatch.GetElapsedTime(begun);
        return glyph;
    }

    /// <summary>Before each frame: brings in what is ready, and sends off what the last one lacked.</summary>
    public static void Turn()
    {
        left = share;
        while (drawn.TryDequeue(out var one))
        {
            if (!all.TryGetValue(one.Item1.Key, out var known) || known != one.Item1) continue;
            if (!Place(one.Item1, one.Item2)) { Clear(); return; }
        }
        foreach (var glyph in wanted) ThreadPool.UnsafeQueueUserWorkItem(static g => drawn.Enqueue((g, Draw(g))), glyph, preferLocal: false);
        wanted.Clear();
    }

    static byte[] Draw(Glyph glyph)
    {
        try { return Paint(glyph); }
        catch (Exception e) // one letter of a font is damaged: on a worker that would end the program
        {
            Faults.Report($"A letter can't be drawn: {e.Message}");
            (glyph.Width, glyph.Height) = (0, 0);
            return [];
        }
    }

    static byte[] Paint(Glyph glyph)
    {
        var key = glyph.Key;
        // the rim is thicker below, like all ink of the game
        float rim = key.Rim / 4f, drop = key.Rim == 0 ? 0 : key.Pixels * .055f;
        int margin = (int)MathF.Ceiling(rim + drop) + 1;
        var (cover, w, h, left, top) = key.Face.Paint(key.Number, key.Pixels, key.Shift / 4f, margin);
        (glyph.X, glyph.Y) = ((short)left, (short)top);
        (glyph.Width, glyph.Height) = ((short)w, (short)h);
        var pixels = new byte[w * h * 2];
        for (int i = 0; i < cover.Length; i++) pixels[i * 2] = pixels[i * 2 + 1] = cover[i];
        if (key.Rim > 0) Rim(pixels, Distance.From(cover, w, h), w, h, rim, drop);
        return pixels;
    }

    static void Rim(byte[] pixels, float[] distance, int w, int h, float rim, float drop)
    {
        int whole = (int)drop;
        float part = drop - whole;
        for (int y = 0; y < h; y++)
            for (int x = 0; x < w; x++)
            {
                float near = distance[y * w + x];
                if (y > whole)
                {
                    float upper = distance[(y - whole) * w + x], above = distance[(y - whole - 1) * w + x];
                    near = MathF.Min(near, upper + (above - upper) * part);
                }
                pixels[(y * w + x) * 2 + 1] = (byte)(Math.Clamp(rim + .5f - near, 0, 1) * 255 + .5f);
            }
    }

    static bool Place(Glyph glyph, byte[] pixels)
    {
        int w = glyph.Width, h = glyph.Height;
        if (x + w + 1 > Wide) { x = 0; y += row + 1; row = 0; }
        if (y + h + 1 > Tall) return false;
        for (int i = 0; i < h; i++) pixels.AsSpan(i * w * 2, w * 2).CopyTo(Sheet.Pixels.AsSpan(((y + i) * Wide + x) * 2));
        var dirty = Sheet.Dirty;
        Sheet.Dirty = dirty.To <= dirty.From ? (y, y + h) : (Math.Min(dirty.From, y), Math.Max(dirty.To, y + h));
        (glyph.Left, glyph.Top, glyph.Ready) = ((short)x, (short)y, true);
        x += w + 1; row = Math.Max(row, h);
        return true;
    }

    internal static void Clear()
    {
        all.Clear(); wanted.Clear();
        Array.Clear(Sheet.Pixels!);
        Sheet.Dirty = (0, Tall);
        x = y = row = 0;
        left = anew;
        edition++;
    }
}
