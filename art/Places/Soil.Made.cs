/*
 * Paints ground surfaces onto a strip: irregular plates, a net of light, boards and a railway.
 * Plates and Net both take their shapes from Cells, which scatters middles over a grid and cuts a
 * box around each with Nearer until only the ground closest to that middle is left. Deck and Rails
 * lay out straight pieces row by row instead. The layers lie in the order of the calls, so what
 * shows through a gap must be painted first. Chance comes from seeded generators, and each painter
 * hands the strip back for chaining.
 */
namespace Art.Places;

public static partial class Soil
{
    /// <summary>Plates that fit together like dried clay: flagstones, cooled lava, ice. `keep` says how likely a plate is at a height.</summary>
    public static Strip Plates(this Strip s, string colors, string joint, string light, float wide, int seed, float? top = null,
        float? bottom = null, float alpha = 1, float gap = 2.6f, float worn = 7, Func<float, float>? keep = null, SKPath? inside = null)
    {
        var r = new Random(seed);
        var paint = colors.Split(' ');
        float from = top ?? s.Box.Top, to = bottom ?? s.Box.Bottom;
        foreach (var (middle, cell) in Cells(s.Wide, wide, seed, top ?? s.Box.Top, bottom ?? s.Box.Bottom))
        {
            // Both draws happen for each cell, even one that is then left out, so another `keep`
            // doesn't change the colours of the plates that stay.
            int color = r.Next(paint.Length);
            if (r.NextSingle() > (keep?.Invoke(middle.Y) ?? 1))
                continue;
            var plate = Chip(string.Join(' ', cell.Select(p =>
            {
                // Each corner moves towards the middle by `gap`, and by only .7 of it in depth;
                // the .01 avoids a division by zero. Invariant text keeps the decimal point apart
                // from the comma between x and y.
                var d = middle - p;
                float l = d.Length + .01f;
                return FormattableString.Invariant($"{p.X + d.X / l * gap:0.#},{p.Y + d.Y / l * gap * .7f:0.#}");
            })), worn);
            if (inside != null)
                plate = plate.Within(inside);
            // The joint colour peeps out 2.4 below the plate. The plate's own colour lies 1.8
            // lower than the light and is cut to the plate, which leaves a light upper edge.
            s.Fill(joint, plate.Move(0, 2.4f), .7f, alpha)
                .Fill(light, plate, .5f, alpha * .8f)
                .Fill(paint[color], plate.Move(0, 1.8f).Within(plate), .5f, alpha);
        }
        return s;
    }

    /// <summary>A net of light, as waves throw it on the sea floor or cracks run through ice.</summary>
    public static Strip Net(this Strip s, string light, float wide, int seed, float alpha, float thick = 7, float soft = .3f, float? top = null,
        float? bottom = null)
    {
        foreach (var (middle, cell) in Cells(s.Wide, wide, seed, top ?? s.Box.Top, bottom ?? s.Box.Bottom))
        {
            // Scales the outline about its middle. With `wide` 100 and `thick` 7 the inner ring is
            // .86 of the outer, so a side 50 away leaves a rim of 7; the neighbour adds its own on
            // the other side.
            SKPath Ring(float near, float worn) =>
                Chip(string.Join(' ', cell.Select(p =>
                    FormattableString.Invariant($"{middle.X + (p.X - middle.X) * near:0.#},{middle.Y + (p.Y - middle.Y) * near:0.#}")
                )), worn);
            s.Fill(light, Ring(1, 0).Minus(Ring(1 - thick * 2 / wide, wide * soft)), .8f, alpha);
        }
        return s;
    }

    /// <summary>Long boards side by side, running along the field.</summary>
    public static Strip Deck(this Strip s, string colors, string joint, string light, float deep)
    {
        var r = new Random(5);
        var paint = colors.Split(' ');
        // The joints are this ground showing between the boards: 4 wide from end to end, 3 from
        // row to row.
        s.Fill(joint, s.Band(_ => s.Box.Top, _ => s.Box.Bottom));
        for (float y = s.Box.Top; y < s.Box.Bottom; y += deep)
        {
            // Four to six boards make up exactly one width of the strip; the shift keeps their
            // ends from lining up from row to row.
            int n = 4 + r.Next(3);
            float shift = r.NextSingle() * 900;
            for (int i = 0; i < n; i++)
            {
                float x = shift + i * s.Wide / (float)n, w = s.Wide / (float)n;
                var board = Box(x + 2, y + 1.5f, w - 4, deep - 3, 3);
                s.Fill(paint[r.Next(paint.Length)], board).Fill(light, Box(x + 4, y + 2, w - 8, 2, 1), .5f, .55f);
                for (int k = 0; k < 5; k++)
                {
                    // Grain keeps 6 away from both long edges of a board, which needs `deep` above
                    // 12.
                    float u = x + r.NextSingle() * w * .8f, v = y + 6 + r.NextSingle() * (deep - 12), l = 60 + r.Next(160);
                    s.Fill(joint, Taper(FormattableString.Invariant($"{u},{v} {u + l / 2},{v + r.Next(-2, 3)} {u + l},{v}"), .3f, 1.8f, .3f), 0,
                        .28f);
                }
                foreach (float u in new[] { x + 11, x + w - 12 })
                    s.Fill(joint, Oval(u, y + deep / 2, 2.6f, 2), 0, .7f);
            }
        }
        return s;
    }

    /// <summary>A railway along the field: a low bank of gravel, sleepers, two rails worn bright.</summary>
    public static Strip Rails(this Strip s, float y, string gravel, string shade, string wood, string woodShade, string iron)
    {
        var r = new Random(3);
        var sleeper = wood.Split(' ');
        var up = s.Line(y - 44, 5, 4, 3, 7, 13, 29);
        var down = s.Line(y + 46, 6, 9, 4, 9, 17, 31);
        // The shade reaches 3 above and 6 below the gravel, so a dark edge remains around the
        // bank.
        s.Fill(shade, s.Band(x => up(x) + 3, x => down(x) + 6), 7, .45f)
            .Fill(gravel, s.Band(up, down), 5)
            .Marks($"{shade} #ffffff", 40, 8, 12, 1, 3, .34f, 6, y - 38, y + 42, 60);
        // The spacing stays even from the right end to the left only if the width is a multiple of
        // 40.
        for (int x = 0; x < s.Wide; x += 40)
        {
            float a = y - 32 + r.Next(-3, 4);
            s.Fill(woodShade, Box(x + 8, a + 2, 19, 64, 3), 1)
                .Fill(sleeper[r.Next(sleeper.Length)], Box(x + 7, a, 19, 64, 3))
                .Fill("#ffffff", Box(x + 9, a + 1, 3, 60, 1), .5f, .22f);
        }
        foreach (float z in new[] { y - 19, y + 20 })
            s.Fill(woodShade, s.Band(_ => z + 1, _ => z + 7), 1, .6f)
                .Fill(iron, s.Band(_ => z, _ => z + 5))
                .Fill("#ffffff", s.Band(_ => z, _ => z + 1.8f), 0, .7f);
        return s;
    }

    /// <summary>Each cell holds the ground that is nearest to its middle.</summary>
    static IEnumerable<(SKPoint Middle, List<SKPoint> Outline)> Cells(int across, float wide, int seed, float from, float to)
    {
        var r = new Random(seed);
        // `nx` is rounded down, so a cell is at least `wide` across. It must come to 2 or more, or
        // the wrapping below leaves the array. A width of 2000, `wide` 90 and a height of 300 give
        // 22 columns and 7 rows.
        int nx = (int)(across / wide), ny = Math.Max(1, (int)MathF.Round((to - from) / (wide * .45f)));
        float w = across / (float)nx, h = (to - from) / ny;
        var middles = new SKPoint[nx, ny + 4]; // two rows more at each end, so that the outer plates end as well
        // Odd rows sit half a cell further along, like bricks. Row 2 has its middle half a row
        // below `from`, give or take the jitter.
        for (int j = 0; j < ny + 4; j++)
        for (int i = 0; i < nx; i++)
            middles[i, j] = new((i + .5f + (j % 2) * .5f + (r.NextSingle() - .5f) * .7f) * w, from + (j - 1.5f + (r.NextSingle() - .5f) * .6f) * h);
        // The outer rows are neighbours only and give no cells; they also keep j + v inside the
        // array.
        for (int j = 2; j < ny + 2; j++)
        for (int i = 0; i < nx; i++)
        {
            var m = middles[i, j];
            List<SKPoint> cell =
            [
                new(m.X - w * 2, m.Y - h * 2),
                new(m.X + w * 2, m.Y - h * 2),
                new(m.X + w * 2, m.Y + h * 2),
                new(m.X - w * 2, m.Y + h * 2),
            ];
            for (int v = -2; v <= 2; v++)
            for (int u = -2; u <= 2; u++)
            {
                if (u == 0 && v == 0)
                    continue;
                // A neighbour past one end is taken from the other and moved by the full width, so
                // the cells fit where the strip meets itself. With 22 columns, k = -1 reads column
                // 21, shifted left.
                int k = i + u, turn = k < 0 ? -1 : k >= nx ? 1 : 0;
                var o = middles[k - turn * nx, j + v];
                cell = Nearer(cell, m, new(o.X + turn * across, o.Y));
            }
            // Fewer than three corners enclose nothing.
            if (cell.Count > 2)
                yield return (m, cell);
        }
    }

    /// <summary>The part of an outline that lies nearer to one point than to the other; depth counts double, as it is painted half as deep.</summary>
    static List<SKPoint> Nearer(List<SKPoint> cell, SKPoint to, SKPoint than)
    {
        // Half the difference of the two squared distances: negative is nearer to `to`. Between 0
        // and 10 on a level line, a point at 3 gives (3 - 5) * 10 = -20.
        float Side(SKPoint p) => (p.X - (to.X + than.X) / 2) * (than.X - to.X) + 4 * (p.Y - (to.Y + than.Y) / 2) * (than.Y - to.Y);
        var kept = new List<SKPoint>();
        for (int i = 0; i < cell.Count; i++)
        {
            SKPoint a = cell[i], b = cell[(i + 1) % cell.Count];
            float p = Side(a), q = Side(b);
            if (p <= 0)
                kept.Add(a);
            // The edge crosses the border, so the crossing becomes a corner. Values of -20 and 20
            // give t = .5; as the signs differ, p - q can't be zero.
            if (p < 0 != q < 0)
            {
                float t = p / (p - q);
                kept.Add(new(a.X + (b.X - a.X) * t, a.Y + (b.Y - a.Y) * t));
            }
        }
        return kept;
    }
}
