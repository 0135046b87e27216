using System.Numerics;

namespace Engine;

/// <summary>
/// Where each letter is drawn, in pixels from the text's corner: found once for a size, then only copied. A text is seen whole or not at
/// all; while letters of another size are on their way, the former ones stay.
/// </summary>
partial class Typeset
{
    struct Spot
    {
        public Glyph Glyph;
        public float X, Y, Scale;
        public Ink? Ink;
        /// <summary>Where it stands and how large it is: a gradient begins and ends by them.</summary>
        public float Line, Em;
        /// <summary>Half way to its neighbours.</summary>
        public float From, To;
    }

    Spot[] spots = [], former = [];
    int spotCount, formerCount, edition;
    float zoom, formerZoom, lastZoom, rim;
    bool hasIcons, whole;
    /// <summary>Rims that stand above the point of a number.</summary>
    const int Filled = 2;

    /// <summary>
    /// Draws its letters for so many pixels a unit and stretches them for any other: for numbers that grow and shrink, which would
    /// need new letters for each size on their way. 0: for the size at which they are seen.
    /// </summary>
    public float Grain { get; set; }

    /// <summary>`below` is the second colour of a gradient; no rim where it is clear. The rim is a share of the letters' size, on both sides together.</summary>
    public void Draw(in Brush brush, Ink ink, Ink below, Ink rimInk, float rimSize)
    {
        if (count == 0) return;
        if (HasArrived(brush, rimInk.A == 0 ? 0 : rimSize)) formerCount = 0;
        else if (formerCount == 0) return;
        var seen = whole ? spots.AsSpan(0, spotCount) : former.AsSpan(0, formerCount);
        var place = Matrix3x2.CreateScale(1 / (whole ? zoom : formerZoom)) * brush.Place;
        // upright and at its own size it lies on whole pixels
        if (MathF.Abs(place.M11 - 1) < .002f && MathF.Abs(place.M22 - 1) < .002f && MathF.Abs(place.M12) < .0001f)
            place = Matrix3x2.CreateTranslation(MathF.Round(place.M31), MathF.Round(place.M32));
        bool fades = rim > 0 && brush.Alpha * ink.A < 250;
        // first all rims, so that none lies over its neighbour's letter; half seen they would show through, so each keeps to itself
        if (rim > 0 && !fades) Lay(brush, seen, place, default, default, rimInk, false);
        Lay(brush, seen, place, ink, below, fades ? rimInk : default, fades);
        if (hasIcons) DrawIcons(brush);
    }

    /// <summary>Whether all its letters are drawn; else they will be soon. What they stand on isn't to be seen without them.</summary>
    public bool HasArrived(in Brush brush, float rimSize)
    {
        Ready(brush, rimSize);
        whole = whole || AllDrawn();
        if (!whole) brush.Batch.LacksLetters = true;
        return whole;
    }

    bool AllDrawn()
    {
        for (int i = 0; i < spotCount; i++) if (!spots[i].Glyph.Ready) return false;
        return true;
    }

    /// <summary>Letters are drawn anew for a size that stays, not for each one on the way there.</summary>
    void Ready(in Brush brush, float rimSize)
    {
        float now = brush.Zoom;
        bool steady = MathF.Abs(now - lastZoom) < now * .001f;
        lastZoom = now;
        if (Grain > 0) { if (zoom != Grain || edition != Glyphs.Edition || rim != rimSize) Resolve(Grain, rimSize); }
        else if (zoom == 0) Resolve(MathF.Max(now, brush.Fit), rimSize);
        else if (edition != Glyphs.Edition || rim != rimSize) Resolve(zoom, rimSize);
        else if (steady && MathF.Abs(now - zoom) > zoom * .002f) Resolve(now, rimSize);
    }

    /// <summary>The left end of a line, and the middle of its capitals.</summary>
    Vector2 Begin(int line)
    {
        float wide = lines[line].Wide * Em, room = style.Room.X;
        float x = style.Side switch { Side.Left => leftward && style.Wrap == Wrap.Text ? room - wide : 0, Side.Centre => (room - wide) / 2, _ => room - wide };
        float y = style.Wrap == Wrap.Text && !style.Middle ? Em * .62f + line * step : style.Room.Y / 2 + (line - (lineCount - 1) / 2f) * step;
        return new(x, y);
    }

    void Resolve(float to, float rimSize)
    {
        if (zoom == 0 || edition != Glyphs.Edition) formerCount = 0;
        else if (whole) (spots, former, formerCount, formerZoom) = (former, spots, spotCount, zoom);
        (zoom, rim, edition) = (to, rimSize, Glyphs.Edition);
        spotCount = 0; hasIcons = whole = false;
        int most = count;
        for (int i = 0; i < count; i++) if (IsPoint(i)) most += Filled;
        if (spots.Length < most) spots = new Spot[Math.Max(most, letters.Length)];
        for (int l = 0; l < lineCount; l++)
        {
            var at = Begin(l);
            float foot = at.Y + Em * Stand;
            for (int i = lines[l].From; i < lines[l].To; i++)
            {
                ref var letter = ref letters[i];
                float wide = letter.Wide * Em;
                if (letter.Icon != null) hasIcons = true;
                else if (letter.Code > ' ' && letter.Face!.Good)
                {
                    ref var spot = ref spots[spotCount++];
                    Place(ref spot, letter, at.X, foot);
                    spot.From = i == lines[l].From || letters[i - 1].Code <= ' ' ? float.MinValue : at.X * zoom;
                    spot.To = i == lines[l].To - 1 || letters[i + 1].Code <= ' ' ? float.MaxValue : (at.X + wide) * zoom;
                    if (IsPoint(i)) Fill(spot);
                }
                at.X += wide;
            }
        }
    }

    /// <summary>Of a number, in letters with a rim.</summary>
    bool IsPoint(int i) => rim > 0 && letters[i].Code is ('.' or ',') && i > 0 && i < count - 1 && letters[i - 1].Code is >= '0' and <= '9' && letters[i + 1].Code is >= '0' and <= '9';

    /// <summary>The rims of its neighbours leave a hole above a point, through which something bright would make a colon of it: its own rim fills that.</summary>
    void Fill(Spot point)
    {
        point.Ink = default(Ink);
        for (int k = 0; k < Filled; k++)
        {
            point.Y -= MathF.Round(point.Em * .18f);
            spots[spotCount++] = point;
        }
    }

    void Place(ref Spot spot, in Letter letter, float x, float foot)
    {
        float em = Em * letter.Size, pixels = em * zoom;
        int size = Math.Clamp((int)MathF.Round(pixels), 5, Glyphs.Largest);
        // small letters stand on parts of a pixel, or their gaps would look uneven
        int parts = Breaks.Lone(letter.Code) || size >= 44 ? 1 : size >= 28 ? 2 : 4;
        float at = MathF.Round(x * zoom * parts) / parts, whole = MathF.Floor(at);
        int quarters = rim > 0 ? Math.Clamp((int)MathF.Round(size * rim * 2), 2, 255) : 0;
        // numbers and their units change under the player's eyes, and would blink
        spot.Glyph = Glyphs.Get(new(letter.Face!, letter.Number, (short)size, (byte)((at - whole) * 4), (byte)quarters), letter.Code < 'a');
        spot.X = whole;
        spot.Y = MathF.Round((foot + (letter.Face!.Sink - letter.Lift) * em) * zoom);
        spot.Scale = size == Glyphs.Largest ? pixels / size : 1;
        spot.Ink = rim == 0 && letter.Ink is { } own ? Lettering.OnPaper.GetValueOrDefault(own, own) : letter.Ink;
        (spot.Line, spot.Em) = (foot * zoom, pixels);
    }

    static void Lay(in Brush brush, ReadOnlySpan<Spot> spots, in Matrix3x2 place, Ink ink, Ink below, Ink rimInk, bool apart)
    {
        const int most = 4096;
        byte slot = brush.Batch.Slot(Glyphs.Sheet);
        rimInk = rimInk.Fade(brush.Alpha);
        for (int from = 0; from < spots.Length; from += most)
        {
            int to = Math.Min(spots.Length, from + most);
            var corners = brush.Batch.Take((to - from) * 4, (to - from) * 6, out var indices, out ushort first);
            for (int i = from, k = 0; i < to; i++, k++)
            {
                ref readonly var spot = ref spots[i];
                var (upper, lower) = ink.A == 0 ? (default, default) : Colours(spot, ink, below, brush.Alpha);
                Quad(corners.Slice(k * 4, 4), spot, place, upper, lower, rimInk, slot, apart);
                int v = first + k * 4, n = k * 6;
                indices[n] = (ushort)v; indices[n + 1] = (ushort)(v + 1); indices[n + 2] = (ushort)(v + 2);
                indices[n + 3] = (ushort)v; indices[n + 4] = (ushort)(v + 2); indices[n + 5] = (ushort)(v + 3);
            }
        }
    }

    static (Ink, Ink) Colours(in Spot spot, Ink ink, Ink below, float alpha)
    {
        if (spot.Ink is { } own) { own = own.Fade(alpha); return (own, own); }
        if (ink == below) { ink = ink.Fade(alpha); return (ink, ink); }
        // the gradient runs from above the capitals to just below the line
        float top = spot.Line - .7f * spot.Em, tall = .75f * spot.Em, y = spot.Y + spot.Glyph.Y * spot.Scale;
        float a = Math.Clamp((y - top) / tall, 0, 1), b = Math.Clamp((y + spot.Glyph.Height * spot.Scale - top) / tall, 0, 1);
        Ink upper = Ink.Mix(ink, below, a), lower = Ink.Mix(ink, below, b);
        return (upper.Fade(alpha), lower.Fade(alpha));
    }

    static void Quad(Span<Vertex> into, in Spot spot, in Matrix3x2 place, Ink upper, Ink lower, Ink second, byte slot, bool apart)
    {
        var g = spot.Glyph;
        float x = spot.X + g.X * spot.Scale, y = spot.Y + g.Y * spot.Scale, right = x + g.Width * spot.Scale, bottom = y + g.Height * spot.Scale;
        float wide = 1f / Glyphs.Sheet.Width, tall = 1f / Glyphs.Sheet.Height;
        float u0 = g.Left * wide, v0 = g.Top * tall, u1 = (g.Left + g.Width) * wide, v1 = (g.Top + g.Height) * tall;
        if (apart)
        {
            float left = MathF.Max(x, spot.From), end = MathF.Min(right, spot.To);
            (u0, u1) = (u0 + (left - x) / spot.Scale * wide, u1 - (right - end) / spot.Scale * wide);
            (x, right) = (left, end);
        }
        Batch.Corner(ref into[0], place, x, y, u0, v0, upper, second, slot, Formula.Letter);
        Batch.Corner(ref into[1], place, right, y, u1, v0, upper, second, slot, Formula.Letter);
        Batch.Corner(ref into[2], place, right, bottom, u1, v1, lower, second, slot, Formula.Letter);
        Batch.Corner(ref into[3], place, x, bottom, u0, v1, lower, second, slot, Formula.Letter);
    }

    void DrawIcons(in Brush brush)
    {
        for (int l = 0; l < lineCount; l++)
        {
            var at = Begin(l);
            for (int i = lines[l].From; i < lines[l].To; i++)
            {
                float size = IconSize * letters[i].Size * Em;
                if (letters[i].Icon is { } icon) icon.Draw(brush, new(at.X - size * .045f, at.Y - size / 2, size, size), Ink.White);
                at.X += letters[i].Wide * Em;
            }
        }
    }
}
