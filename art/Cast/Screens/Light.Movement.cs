/*
 * Writes movement text, lines such as "part.wide 0:1 .5:2" that give a part's value at shares of
 * the time, and stores the parsed result on a figure. Fly, Gather, Twinkle and Swell return text
 * alone, so their results can be joined into a longer text. Once and Round pass such a text
 * through Enlarge, which scales the widths and heights of certain parts, then through Motion.Read
 * into f.Motions. Add the figure's parts before calling Once or Round, because Enlarge goes
 * through f.Parts at that moment.
 */
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Text.RegularExpressions;

namespace Art.Cast.Screens;

public static partial class Light
{
    // ---- movements ----

    internal static string N(float v) => Motion.Fine(v);

    /// <summary>Sparks burst from their place between two shares of the time, fast at first, and fall a little as they go out.</summary>
    public static string Fly(string name, int count, float from, float to, float far, float fall = 30, float wide = 1, int seed = 1,
        float size = 1, float start = -90, float arc = 360)
    {
        // The fixed seed makes the same arguments give the same text. The draws are taken in a set
        // order, so one more draw in the loop would shift the sparks after it.
        var r = new Random(seed);
        var s = "";
        for (int i = 0; i < count; i++)
        {
            // Each spark keeps to its own slice of the arc, between .2 and .8 of it, so sparks
            // scatter without bunching. With 8 sparks, start -90 and arc 360 a slice is 45
            // degrees, and spark 0 lies between -261 and -234. Sparks end at 70 to 100 percent of
            // the span.
            float a = (start - arc / 2 + arc * (i + .2f + r.NextSingle() * .6f) / count) * MathF.PI / 180,
                d = far * (.62f + .38f * r.NextSingle()), e = from + (to - from) * (.7f + .3f * r.NextSingle()),
                q = size * (.6f + .8f * r.NextSingle()), mid = from + (e - from) * .3f;
            float x = MathF.Cos(a) * d * wide, y = MathF.Sin(a) * d;
            var p = name + i;
            // At mid, 30 percent of its life, a spark has already gone about three quarters of its
            // way, which makes the start fast. The fall is added to the last height alone. The
            // blank line in the literal leaves a line break for what follows.
            s +=
                $"""
                    {p}.show 0:0 {N(from)}:1 {N(e)}:0
                    {p}.x {N(from)}:{N(x * .12f)} {N(mid)}:{N(x * .74f)} {N(e)}:{N(x)}
                    {p}.y {N(from)}:{N(y * .12f)} {N(mid)}:{N(y * .78f)} {N(e)}:{N(y + fall)}

                    """;
            foreach (var what in new[] { "wide", "tall" })
                s += $"{p}.{what} {N(from)}:{N(q * .4f)} {N(mid)}:{N(q)} {N(e)}:.05\n";
            s += $"{p}.turn {N(from)}:0 {N(e)}:{(i % 2 == 0 ? 120 : -120)}\n";
        }
        return s;
    }

    /// <summary>Sparks come together at their place from all sides: the held breath before a burst.</summary>
    public static string Gather(int count, float from, float to, float far, float size = .8f)
    {
        var r = new Random(6);
        var s = "";
        for (int i = 0; i < count; i++)
        {
            // Starts are staggered over the first 45 percent of the span, and a flight takes 62
            // percent of it. From .1 to .58 with 8 sparks, the last starts at .289 and would end
            // at .587, so Math.Min holds it at .58.
            float a = (i + r.NextSingle() * .6f) * MathF.Tau / count, d = far * (.7f + .3f * r.NextSingle()),
                b = from + (to - from) * .45f * i / count, e = Math.Min(to, b + (to - from) * .62f);
            var p = "far" + i;
            s +=
                $"""
                    {p}.show 0:0 {N(b)}:1 {N(e)}:0
                    {p}.x {N(b)}:{N(MathF.Cos(a) * d)} {N(e)}:0!
                    {p}.y {N(b)}:{N(MathF.Sin(a) * d)} {N(e)}:0!
                    {p}.wide {N(b)}:.1 {N((b + e) / 2)}:{N(size)} {N(e)}:.3
                    {p}.tall {N(b)}:.1 {N((b + e) / 2)}:{N(size)} {N(e)}:.3

                    """;
        }
        return s;
    }

    /// <summary>Sparks glitter here and there about their place, over and over.</summary>
    public static string Twinkle(string name, int count, float wide, float tall, int seed = 3, float size = .9f)
    {
        var r = new Random(seed);
        var s = "";
        for (int i = 0; i < count; i++)
        {
            // The remainder keeps t under .7, so the last key, t + .28, comes before the closing
            // 1:0. Sparks 0, 1 and 2 start at .05, .668 and .586. Size is 0 at both ends, so the
            // round closes without a jump.
            float a = (i + r.NextSingle() * .7f) * MathF.Tau / count, d = .78f + .3f * r.NextSingle(), t = (i * .618f + .05f) % .7f,
                q = size * (.6f + .6f * r.NextSingle());
            var p = name + i;
            s += $"{p}.show 0:1\n{p}.x 0:{N(MathF.Cos(a) * wide * d)}\n{p}.y 0:{N(MathF.Sin(a) * tall * d)}\n";
            foreach (var what in new[] { "wide", "tall" })
                s += $"{p}.{what} 0:0 {N(t)}:0 {N(t + .12f)}:{N(q)} {N(t + .28f)}:0 1:0\n";
            s += $"{p}.turn 0:0 {N(t)}:-20 {N(t + .28f)}:40 1:0\n";
        }
        return s;
    }

    /// <summary>Grows from nothing to a size and fades: rings, glows, flares. `peak` is the share of its life at which it is largest.</summary>
    public static string Swell(string part, float from, float to, float size, float peak = .35f, float first = .1f, float last = 1.15f,
        float turn = 0)
    {
        // The part reaches its size at top and stays fully bright until then. From .5 to .98 with
        // peak .3, top is .644. With the default last it still grows to 115 percent while it
        // fades.
        float top = from + (to - from) * peak;
        var s = $"{part}.show 0:0 {N(from)}:1 {N(to)}:0\n{part}.fade {N(from)}:1 {N(top)}:1 {N(to)}:0\n";
        foreach (var what in new[] { "wide", "tall" })
            s += $"{part}.{what} {N(from)}:{N(size * first)} {N(top)}:{N(size)} {N(to)}:{N(size * last)}\n";
        return turn == 0 ? s : s + $"{part}.turn {N(from)}:0 {N(to)}:{N(turn)}\n";
    }

    /// <summary>A movement that is played once, whatever it is called.</summary>
    public static Figure Once(this Figure f, string motion, float seconds, string text)
    {
        f.Motions[motion] = Motion.Read(seconds, Enlarge(f, text));
        return f;
    }

    /// <summary>A movement that goes round, whatever it is called.</summary>
    public static Figure Round(this Figure f, string motion, float seconds, string text)
    {
        f.Motions[motion] = Motion.Read(seconds, Enlarge(f, text), true);
        return f;
    }

    /// <summary>
    /// Multiplies the wide and tall values of parts listed in Small by their factor. A hidden part
    /// is left alone unless the text shows it. With factor 2, "ring.wide 0:.5 .3:1!" becomes
    /// "ring.wide 0:1 .3:2!": times and marks stay. A part without such a track gets one constant
    /// key.
    /// </summary>
    static string Enlarge(Figure f, string text)
    {
        foreach (var p in f.Parts)
            if (Small.TryGetValue(p, out var small) && (!p.Hidden || text.Contains(p.Name + ".show")))
                foreach (var what in new[] { "wide", "tall" })
                {
                    // The look-behind keeps a name from matching at the end of a longer one, and
                    // the group stops at a semicolon or line end, so one track is changed at a
                    // time.
                    var track = new Regex($@"(?<![\w]){p.Name}\.{what}( [^;\n]*)");
                    float k = (float)small;
                    text = track.IsMatch(text)
                        ? track.Replace(text, m =>
                            $"{p.Name}.{what}"
                            + Regex.Replace(m.Groups[1].Value, @":(-?[\d.]+)", v =>
                                ":" + N(k * float.Parse(v.Groups[1].Value, CultureInfo.InvariantCulture))
                            )
                        )
                        : text + $"\n{p.Name}.{what} 0:{N(k)}";
                }
        return text;
    }
}
