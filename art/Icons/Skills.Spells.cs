using Art.Interface;
using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Skills
{
    static SKPath Comet(float x, float y, float r) =>
        Blob("24,20 8,30 -12,22 -44,-6! -20,-4 -38,-36! -6,-20 -6,-46! 18,-16 30,2").Size(r / 24, r / 24, 0, 0).Move(x, y);

    /// <summary>A whirlwind: bars that shrink downwards and sway, clear of each other.</summary>
    static SKPath Funnel(float x, float y, float s, int rings = 4)
    {
        SKPath? all = null;
        for (int i = 0; i < rings; i++)
        {
            float t = i / (rings - 1f), w = (33 - 26 * t) * s, h = y + (-31 + 62 * t) * s, at = x + MathF.Sin(t * 4.4f + .4f) * 7 * s;
            var bar = Taper($"""
                {Num(at - w)},{Num(h - 3 * s)} {Num(at - w * .3f)},{Num(h + 2 * s)} {Num(at + w * .5f)},{Num(h + 1 * s)}
                {Num(at + w)},{Num(h - 5 * s)}
                """,
                7 * s, 12 * s, 12 * s, 5 * s);
            all = all == null ? bar : all.Plus(bar);
        }
        return all!;
    }

    static SKPath Whirl(float y, float turns, float wide, float turn = 0) =>
        Taper(string.Join(' ', Enumerable.Range(0, 24)
            .Select(i =>
            {
                float t = i / 23f, a = (turn + 360 * turns * t) * MathF.PI / 180, q = 36 * (1 - .86f * t);
                return $"{Num(q * MathF.Cos(a))},{Num(y + q * .92f * MathF.Sin(a))}";
            })), 2, wide, wide, wide * .8f, 3);

    static SKPath Icicle(float x, float y, float l, float w) =>
        Blob($"""
            {Num(x)},{Num(y - l / 2)}! {Num(x + w / 2)},{Num(y - l * .24f)}! {Num(x + w * .28f)},{Num(y + l * .2f)}!
            {Num(x)},{Num(y + l / 2)}! {Num(x - w * .28f)},{Num(y + l * .2f)}! {Num(x - w / 2)},{Num(y - l * .24f)}!
            """)
            .Turn(24, x, y);

    static SKPath Flake(float x, float y, float r) =>
        Round(Taper($"0,0 0,{Num(-r)}", 7, 6)
            .Plus(Taper($"0,{Num(-r * .58f)} {Num(-r * .30f)},{Num(-r * .86f)}", 5))
            .Plus(Taper($"0,{Num(-r * .58f)} {Num(r * .30f)},{Num(-r * .86f)}", 5)), 6, 0)
            .Move(x, y);

    static SKPath Gust(float y, float w, float s) =>
        Taper($"""
            {Num(-w)},{Num(y)} {Num(-w * .2f)},{Num(y + 3)} {Num(w * .55f)},{Num(y)} {Num(w * .95f)},{Num(y - 8 * s)}
            {Num(w * .72f)},{Num(y - 18 * s)} {Num(w * .40f)},{Num(y - 11 * s)}
            """, 2, 9, 9, 8, 6, 3);

    static (SKPath Path, string? Edge)[] Outlines(string spell) =>
        spell switch
        {
            "Fire_1" => [(Comet(6, 6, 27), "#ff8a2a"), (Oval(11, 11, 14, 14), "#ffd23a")],
            "Fire_2" =>
            [
                .. new[] { -66, 66, -34, 34, 0 }.Select(t =>
                    (Flame(0, t == 0 ? -14 : -12, t == 0 ? 31 : Math.Abs(t) == 34 ? 24 : 18)
                        .Turn(t, 0, 30), (string?)(t == 0 ? "#ffd23a" : Math.Abs(t) == 34 ? "#ff9a2a" : "#ff6a4a"))
                ),
            ],
            "Fire_3" =>
            [
                (Taper("-42,44 -24,30 -10,12", 2, 5, 6), "#ffb02a"),
                .. Enumerable.Range(0, 10)
                    .Select(i =>
                        (Taper($"0,-12 0,{(i % 2 == 0 ? -36 : -26)}", 2, 5)
                            .Plus(Oval(0, i % 2 == 0 ? -38 : -28, 5, 5))
                            .Turn(i * 36, 0, 0)
                            .Move(6, -4), (string?)(i % 2 == 0 ? "#ffc02a" : "#ff6a9a"))
                    ),
                (Star(6, -4, 11, 5, .5f), "#ffd23a"),
                (Star(-34, -30, 8, 5, .5f), "#ff6a9a"),
            ],
            "Fire_4" =>
            [
                (Comet(28, -20, 13), "#ff6a4a"),
                (Comet(-18, -14, 16), "#ff8a2a"),
                (Comet(14, 22, 20), "#ff9a2a"),
                (Oval(18, 26, 9, 9), "#ffd23a"),
            ],
            "Fire_5" =>
            [
                .. Enumerable.Range(0, 12)
                    .Select(i =>
                        (Form.Leaf(0, -22, 0, i % 2 == 0 ? -44 : -37, 14, 3).Turn(i * 30, 0, 0).Move(0, 2),
                            (string?)(i % 2 == 0 ? "#ffb42a" : "#ff6a4a"))
                    ),
                (Oval(0, 2, 27, 27), "#ffc42a"),
            ],
            "Water_1" => [(Whirl(0, 1.7f, 13, 20), null), (Drop(34, -28, 9), null)],
            "Water_2" => [(Funnel(0, 0, 1.15f), null), (Drop(-33, 22, 9), null), (Drop(33, 26, 8), null)],
            "Water_3" =>
            [
                (Icicle(-22, -18, 42, 17), null),
                (Icicle(24, -20, 38, 15), null),
                (Icicle(4, 4, 56, 22), "#8fe8ff"),
                (Icicle(-22, 30, 28, 12), null),
                (Icicle(30, 24, 32, 13), null),
            ],
            "Water_4" => [(Funnel(-23, -17, .6f, 3), "#8fd0ff"), (Funnel(12, 5, 1.06f), "#7ff0e8"), (Drop(-32, 26, 9), null)],
            "Water_5" =>
            [
                .. Enumerable.Range(0, 6).Select(i => (Icicle(0, -36, 22, 11).Turn(-24, 0, -36).Turn(i * 60 + 30, 0, 0), (string?)"#a0b8ff")),
                (Flake(0, 0, 41), null),
                (Hexagon(0, 0, 10), "#8fe8ff"),
            ],
            "Nature_1" =>
            [
                (Whirl(4, 1.15f, 7, 200), "#8fe0b0"),
                (Shapes.Leaf(-16, -18, 18), null),
                (Shapes.Leaf(21, -4, 17).Turn(70, 21, -4), null),
                (Shapes.Leaf(-8, 25, 16).Turn(190, -8, 25), null),
            ],
            "Nature_2" =>
            [
                (Gust(-14, 41, 1.1f), "#8fe8b0"),
                (Gust(10, 43, 1), null),
                (Gust(32, 32, .9f), "#8fe8b0"),
                (Shapes.Leaf(-26, -32, 13), "#e8f04a"),
                (Shapes.Leaf(32, 33, 11).Turn(60, 32, 33), "#e8f04a"),
            ],
            "Nature_3" =>
            [
                .. Enumerable.Range(0, 8)
                    .Select(i => (Form.Leaf(0, -8, 8, -44, 18, 7).Turn(i * 45, 0, 0), (string?)(i % 2 == 0 ? "#8fe060" : "#e8f04a"))),
                (Oval(0, 0, 11, 11), "#f8f03a"),
            ],
            "Nature_4" =>
            [
                (Funnel(0, 0, 1.2f), "#7fe8a8"),
                (Shapes.Leaf(-35, 4, 13).Turn(-40, -35, 4), "#e8f04a"),
                (Shapes.Leaf(34, 16, 13).Turn(80, 34, 16), "#e8f04a"),
                (Shapes.Leaf(-24, 35, 10).Turn(160, -24, 35), "#e8f04a"),
            ],
            "Nature_5" =>
            [
                (Taper("-44,-42 -24,-22", 2, 6), "#c8f03a"),
                (Taper("-12,-48 4,-28", 2, 6), "#c8f03a"),
                (Taper("-46,-6 -32,6", 2, 5), "#c8f03a"),
                (Chip("-14,-10 8,-28 36,-18 42,8 26,30 -4,28 -20,10", 7), "#fff0c0|#d0a878"),
                (Chip("-10,-8 8,-23 24,-18 8,-4 -4,4", 3), "#fff6d8|#f0d0a0"),
                (Chip("-42,14 -26,4 -10,16 -14,36 -32,41 -44,28", 5), "#fff0c0|#d0a878"),
                (Chip("-38,17 -25,10 -18,17 -28,25", 2), "#fff6d8|#f0d0a0"),
                (Chip("20,34 34,30 44,38 36,48 22,48", 4), "#fff0c0|#d0a878"),
            ],
            "Light_1" => [(Bolt(0, 0, 45), null), (Spark(-28, 24, 9), null), (Spark(30, -24, 9), null)],
            "Light_2" =>
            [
                (Bolt(0, 0, 44).Size(.8f, 1, 0, 0).Turn(40, 0, 0), "#ffb03a"),
                (Bolt(0, 0, 44).Size(.8f, 1, 0, 0).Flip(0).Turn(-40, 0, 0), null),
                (Spark(0, -36, 8), null),
                (Spark(0, 38, 8), null),
            ],
            "Light_3" =>
            [
                .. Enumerable.Range(0, 6).Select(i => (Bolt(0, -35, 15).Turn(i * 60 + 30, 0, 0), (string?)"#ffb03a")),
                (Bolt(0, 0, 27), null),
            ],
            "Light_4" =>
            [
                (Taper("-44,38 0,43 44,38", 2, 6, 2), "#ffb03a"),
                (Bolt(-30, 14, 20), "#ffb03a"),
                (Bolt(-6, 4, 30), null),
                (Bolt(25, -6, 40), null),
            ],
            "Light_5" =>
            [
                (Bolt(-26, 20, 25), "#ffb03a"),
                (Bolt(27, 18, 25), "#ffb03a"),
                (Bolt(2, 18, 34), null),
                (Puff(0, -20, 40, 21, 8, 3), "#c8a0e0|#fff4ff"),
            ],
            "Dark_1" => [(Comet(4, 4, 26).Turn(-10, 0, 0), null), (Oval(7, 7, 20, 20), "#e0a0ff")],
            "Dark_2" => [(Moon(-28, 8, 17, 198), "#b07af8"), (Moon(-10, 2, 29, 198), null), (Moon(12, -2, 42, 198), "#ffa8f0")],
            "Dark_3" =>
            [
                (Star(-2, 2, 40, 9, .58f, -80, true), "#d8a8ff|#2c1278"),
                (Oval(35, -31, 7, 7), "#d8a8ff|#2c1278"),
                (Oval(-36, 32, 6, 6), "#d8a8ff|#2c1278"),
                (Spark(-6, -4, 17), "#ffb8f0"),
                (Spark(14, 14, 8), "#ffe08a"),
                (Spark(-16, 20, 6), "#ffe08a"),
            ],
            "Dark_4" =>
            [
                (Blob("2,4! 28,-38! 44,-48! 43,-28! 14,16!"), null),
                (Taper("-12,-8 20,26", 8), "#ffa8f0"),
                (Taper("0,12 -14,27", 9), "#ffa8f0"),
                (Box(-24, 22, 10, 10, 1), null),
                (Box(-36, 28, 8, 8, 1), null),
                (Box(-26, 36, 7, 7, 1), "#ffa8f0"),
                (Box(-44, 39, 6, 6, 1), null),
                (Box(-40, 16, 5, 5, 1), "#ffa8f0"),
            ],
            "Dark_5" =>
            [
                (Oval(14, -12, 27, 27), "#ffd88a|#fff2c8"),
                (Taper("-40,6 -8,-18 30,-42", 1, 13, 1), "#ffa8f0"),
                (Taper("-44,30 0,4 44,-26", 1, 17, 1), null),
                (Taper("-24,44 10,24 44,0", 1, 13, 1), "#ffa8f0"),
            ],
            _ => [(Star(0, 0, 30, 5, .55f, -90, true), null)],
        };
}
