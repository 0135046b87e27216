/*
 * Draws a turning window with four glass leaves, each with its sign and a light of its own, and
 * gives it three movements. Idle goes round, with text from Turn that lights the leaves one after
 * another. Engrave_normal and Engrave_rare are played once and share Run, which differs by a size
 * and the name of the rays. Panes, lights and hub hang on the frame, so turning the frame carries
 * them along.
 */
using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Treasures
{
    /// <summary>
    /// A window of four leaves, as in an old tower: flower, star, clover, heart. The light walks round it; an engraving makes it run, until
    /// it chooses (0.6).
    /// </summary>
    public static Figure Destiny()
    {
        var f = new Figure("Destiny") { RimColor = "#ffe9c0" };
        const float x = 0, y = -170;
        // One index runs through names, glass, hue, the lit parts and Sign, and also sets the turn
        // of i * 90 degrees. Reordering one list alone would give a leaf the wrong colour or sign.
        string[] names = ["Flower", "Star", "Clover", "Heart"];
        string[] glass = ["#ffc0dc>#f0609a", "#ffe98c>#f59a2e", "#c8f47a>#3fa864", "#a8e0ff>#4a7af0"],
            hue = ["#ff8fc0", "#ffc63d", "#a0f06a", "#7fc8ff"];
        f.Rays("raysNormal", x, y, 330, "#8fdcff #b8c8ff", 16);
        f.Rays("raysRare", x, y, 360, "#ffc63d #ff8fb8 #8fdcff #a0f06a", 16, .6f, 1);
        f.Glow("halo", null, x, y, 230, "#ffc63d", .1f, .7f);
        f.Sparks("far", x, y, 8, "#ffc63d #ff8fb8 #7fd8ff", 16);
        var leaf = Blob("0,-20! -58,-60 -72,-106 -42,-138 0,-118! 42,-138 72,-106 58,-60");
        var frame = Oval(0, 0, 60, 60);
        // The leaves are made a little larger than the panes, so gold shows round the glass.
        // Everything is joined about the origin and moved to (x, y) last, because the turns are
        // about the origin.
        for (int i = 0; i < 4; i++)
            frame = frame.Plus(leaf.Size(1.17f, 1.13f, 0, -60).Turn(i * 90, 0, 0));
        f.Part("frame", null, x, y)
            .Fill("#8b7ff6>#4a3bb8", frame.Size(1.05f, 1.05f, 0, 0).Move(x, y), Skin.Soft, 3.6f)
            .Fill(Gold, frame.Move(x, y), Skin.Steel, 2.8f);
        for (int i = 0; i < 4; i++) // thorns of gold between the leaves
            f["frame"].Fill("#fff3b0>#ffa52e", Blob("0,-150! -12,-106 0,-92 12,-106").Turn(i * 90 + 45, 0, 0).Move(x, y), Skin.Gloss, 2.8f);
        for (int i = 0; i < 4; i++)
        {
            var pane = leaf.Turn(i * 90, 0, 0).Move(x, y);
            // Finds the middle of the pane by turning (0, -88) with the leaf. For i = 1 that gives
            // (88, 0), so the pane's place is (88, -170).
            var c = SKMatrix.CreateRotationDegrees(i * 90).MapPoint(0, -88);
            float cx = x + c.X, cy = y + c.Y;
            var p = f.Part("leaf" + names[i], "frame", cx, cy).Fill(glass[i], pane, Skin.Gloss, 2.8f);
            foreach (int s in new[] { -1, 1 })
                p.On("#4a2350", Curve($"{s * 8},-34 {s * 30},-80 {s * 66},-116").Turn(i * 90, 0, 0).Move(x, y), 0, 2.6f, .35f);
            p.Fill("#fffdf4>#ffe9c8", Sign(i).Move(cx, cy), Skin.Soft, 2.6f);
            // The light is drawn about its own place, so the leaf's middle is taken off here,
            // whereas pane keeps the figure's measure. Being declared inside the loop, shape and h
            // are separate for each callback.
            var shape = leaf.Turn(i * 90, 0, 0).Move(-c.X, -c.Y);
            var h = hue[i];
            f.Shine("lit" + i, "frame", cx, cy, 104, q =>
            {
                using var w = new SKPaint
                {
                    IsAntialias = true,
                    Color = SKColor.Parse(h).WithAlpha(220),
                    MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 12),
                };
                q.DrawPath(shape, w);
                using var v = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#b0fffbe0") };
                q.DrawPath(shape, v);
            });
        }
        f.Part("hub", "frame", x, y)
            .Fill(Gold, Oval(x, y, 30, 30), Skin.Steel)
            .Fill("#e8d8ff>#7a5ae0", Oval(x, y, 20, 20), Skin.Gloss, 2.6f)
            .On("#ffffff", Star(x, y, 15, 9, .5f));
        f.Flare("flare", null, x, y, 280, "#ffd25e");
        f.Ring("ring", null, x, y, 150, "#ffc63d", 8);
        f.Ring("ring2", null, x, y, 150, "#ff8fb8", 5);
        f.Sparks("spark", x, y, 16, "#ffc63d #ff8fb8 #7fd8ff #ffffff", 15);
        // A value of big above 1 enlarges the burst and also adds the second ring, the gathering
        // sparks and 16 flying sparks instead of 9. The word in rays completes a part's name,
        // raysNormal or raysRare, so it must match one drawn above.
        string Run(float big, string rays) // round and round, ever faster; then one breath, then all of it at once
        {
            var s = string.Concat(Enumerable.Range(0, 4)
                .Select(i =>
                    $"lit{i}.show 0:1\nlit{i}.fade 0:0 "
                    + string.Join(' ', Enumerable.Range(0, 4)
                        .Select(r =>
                        {
                            // Numbers the 16 flashes in order, four rounds of four leaves, and
                            // packs them ever closer. The first two are .049 apart, the last two
                            // .013, and a flash shortens from .05 to .023. The last is over by
                            // about .51, before the keys that begin at .54.
                            float n = r * 4 + i, t = .5f * (1 - MathF.Pow(1 - n / 17, 1.7f)), w = .05f - r * .009f;
                            return $"{N(t)}:0 {N(t + w * .3f)}:1! {N(t + w)}:.1";
                        }))
                    + " .54:0 .6:1! .8:.9 1:0\n"
                ));
            // The frame overshoots to 366 and settles on 360, a whole turn, so it ends upright.
            // Gathering ends at .58, and the burst is built round .6, where the leaves are
            // brightest and the frame springs to 1.12, or 1.138 when big is 1.3.
            return s
                + $"""
                    frame.turn 0:0 .1:-9 .3:90 .52:352 .57:366 .6:360! 1:360
                    frame.wide 0:1 .12:.96 .5:1.02 .57:.86 .6:{N(1.06f + .06f * big)}! .7:.97 .8:1.02 .9:1
                    frame.tall 0:1 .12:.96 .5:1.02 .57:.86 .6:{N(1.06f + .06f * big)}! .7:.97 .8:1.02 .9:1
                    halo.show 0:1; halo.fade 0:0 .5:.7 .6:1 1:0; halo.wide 0:.6 .5:1 .57:.6 .64:{N(1.4f * big)} 1:{N(1.2f * big)}
                    halo.tall 0:.6 .5:1 .57:.6 .64:{N(1.4f * big)} 1:{N(1.2f * big)}
                    rays{rays}.show 0:0 .58:1; rays{rays}.wide .58:.3 .68:1.1 1:1.2; rays{rays}.tall .58:.3 .68:1.1 1:1.2
                    rays{rays}.turn .58:0 1:30; rays{rays}.fade .58:1 .8:.9 1:0
                    {Swell("flare", .585f, .82f, big, .3f, .2f, .6f, 40)}
                    {Swell("ring", .6f, .86f, 1.4f * big, .6f, .4f, 1.7f * big)}
                    {(big > 1 ? Swell("ring2", .66f, .95f, 1.4f * big, .6f, .4f, 1.7f * big) + Gather(8, .1f, .58f, 260, 1.2f) : "")}
                    {Fly("spark", big > 1 ? 16 : 9, .6f, 1, 260 * big, 20, 1, 4, 1.2f)}
                    """;
        }
        // each leaf lights up for its quarter
        static string Turn(int i)
        {
            // Leaf 0 rests at .3, the others at 0. Leaf 1 stays dark to .251, peaks at .37 and is
            // dark again by .4999. Leaf 0 climbs back to .3 by the end, so the round closes
            // evenly.
            string rest = i == 0 ? ".3" : "0";
            float from = i * .25f;
            return $"lit{i}.show 0:1; lit{i}.fade 0:{rest} {N(from + .001f)}:{rest} {N(from + .12f)}:.8 {N(from + .2499f)}:0 1:{rest}";
        }
        return f.Round("Idle", 4, $"""
            frame.y 0:3 .5:-4; frame.turn .25:-1.5 .75:1.5
            {string.Join('\n', Enumerable.Range(0, 4).Select(Turn))}
            """)
            .Once("Engrave_normal", 1, Run(1, "Normal"))
            .Once("Engrave_rare", 1, Run(1.3f, "Rare"));
    }

    /// <summary>
    /// Returns the sign about the origin and unturned, so the caller only moves it and it stands
    /// upright on any leaf. 1 is a star and 3 a heart; the rest are built from petals.
    /// </summary>
    static SKPath Sign(int i)
    {
        if (i == 1)
            return Star(0, 0, 30, 5, .56f, -90, true);
        if (i == 3)
            return Blob("0,-16 14,-28 30,-18 27,2 0,28! -27,2 -30,-18 -14,-28");
        var p = Oval(0, 0, 7, 7);
        int n = i == 0 ? 5 : 4;
        // Sign 0 gets five oval petals 72 degrees apart, and later a hole in the middle. Otherwise
        // there are four notched ones, set off by 45 degrees so that they lie on the diagonals.
        for (int k = 0; k < n; k++)
            p = p.Plus((i == 0 ? Oval(0, -18, 11, 13) : Blob("0,0! -10,-12 -15,-25 -7,-33 0,-26! 7,-33 15,-25 10,-12")).Turn(
                k * 360f / n + (i == 0 ? 0 : 45), 0, 0));
        return i == 0 ? p.Minus(Oval(0, 0, 5, 5)) : p;
    }
}
