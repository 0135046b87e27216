using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Jewels
{
    /// <summary>Things on a string, round the neck.</summary>
    static Part Beads(this Part p, int count, Func<int, (string Paint, SKPath Shape)> bead, Skin skin, bool turn = false)
    {
        using var m = new SKPathMeasure(Blob(Around));
        var at = Enumerable.Range(0, count)
            .Select(i =>
            {
                m.GetPositionAndTangent(m.Length * (i + .5f) / count, out var q, out var d);
                return (i, q, d);
            });
        foreach (var (i, q, d) in at.OrderBy(b => b.q.Y))
        {
            var (paint, shape) = bead(i);
            p.Fill(paint, (turn ? shape.Turn(MathF.Atan2(d.Y, d.X) * 180 / MathF.PI, 0, 0) : shape).Move(q.X, q.Y), skin, 2.2f);
        }
        return p;
    }

    static Part Cord(this Part p, string paint, float wide, Skin? skin = null, float ink = 2.4f) =>
        p.Fill(paint, Blob(Around).Minus(Blob(Around).Size(1 - wide / 36, 1 - wide / 31, 0, -17)), skin ?? Skin.Soft, ink);

    static SKPath Link(float w, float h) => Oval(0, 0, w, h).Minus(Oval(0, 0, w - 3.4f, h - 3.4f));

    public static Figure Necklace(int grade) =>
        (
            grade switch
            {
                1 => New("Necklace", 1)
                    .Beads(16, i => (Paper, Link(8.5f, 6)), Skin.Cloth, true)
                    .Fill(Paper, Heart(0, 22, 25), Skin.Cloth)
                    .On(Print, Curve("-30,14 30,14"), 0, 2, .6f)
                    .On(Print, Curve("-30,22 30,22"), 0, 2, .6f)
                    .On(Print, Curve("-30,30 30,30"), 0, 2, .6f)
                    .On("#ff7f3a", Heart(0, 21, 12), 0, 4),
                2 => New("Necklace", 2)
                    .Cord(Twine, 8)
                    .On(TwineDark, Dashes(Blob(Around).Size(.9f, .9f, 0, -17), 2, 4), 0, 9, .5f)
                    .Fill("#ffe8d8>#f0a088", "0,2 22,10 30,30! 14,44 0,46 -14,44 -30,30! -22,10", Skin.Soft)
                    .Seam("0,6 0,42", 2.6f)
                    .Seam("-3,8 -14,40", 2.4f)
                    .Seam("3,8 14,40", 2.4f)
                    .Seam("-6,10 -24,32", 2.2f)
                    .Seam("6,10 24,32", 2.2f),
                3 => New("Necklace", 3)
                    .Beads(15, i => (Scraps[i % 5], Link(9, 6.4f)), Skin.Cloth, true)
                    .Fill("#fff09a>#ffb52e", Star(0, 21, 26, 5, .52f, -90), Skin.Cloth)
                    .On("#f0506a", Oval(-6, 16, 3, 3))
                    .On("#3f9cf0", Oval(7, 18, 3, 3))
                    .On("#3fb264", Oval(0, 29, 3, 3)),
                4 => New("Necklace", 4)
                    .Beads(14, i => (i % 2 == 0 ? Wood : Bark, Oval(0, 0, 7, 7)), Skin.Soft)
                    .Fill(Bark, "-17,12! -12,4 0,0 12,4 17,12! 0,18", Skin.Soft, 2.8f)
                    .Seam("-10,5 8,14", 1.8f)
                    .Seam("10,5 -8,14", 1.8f)
                    .Fill(Wood, "-15,14! 0,18 15,14! 16,28 0,47! -16,28", Skin.Gloss, 2.8f)
                    .Glint(-6, 24, 2.6f, 5),
                5 => New("Necklace", 5)
                    .Beads(13, i => (new[] { "#a0e080>#3f9e66", "#ffb4d0>#e8588f", "#fff09a>#f5a83a" }[i % 3], Puff(0, 0, 8, 8, 7, i)), Skin.Cloth)
                    .Fill("#ffb4d0>#e8588f", Heart(0, 22, 26), Skin.Cloth)
                    .On("#fff0f4", Dashes(Heart(0, 22, 19), 3.6f, 3), 0, 2),
                6 => New("Necklace", 6)
                    .Cord("#fff4d8>#d8b890", 3, ink: 2)
                    .Beads(11, i => (Scraps[i % 5], Oval(0, 0, 8, 8).Minus(Oval(-2.4f, 0, 1.5f, 1.5f)).Minus(Oval(2.4f, 0, 1.5f, 1.5f))), Skin.Gloss)
                    .Fill(Rose, Oval(0, 22, 22, 22), Skin.Gloss)
                    .On("#c02f55", Oval(0, 22, 15, 15), 0, 2.6f)
                    .On("#7a2444",
                        Oval(-5, 17, 3.2f, 3.2f).Plus(Oval(5, 17, 3.2f, 3.2f)).Plus(Oval(-5, 27, 3.2f, 3.2f)).Plus(Oval(5, 27, 3.2f, 3.2f))),
                7 => New("Necklace", 7)
                    .Cord(Leather, 6)
                    .Fill("#ffffff>#a8d0f4", Form.Leaf(-6, 10, -26, 46, 15, 2), Skin.Soft, 2.6f)
                    .Seam("-8,14 -23,40", 2)
                    .Fill("#ffd0a0>#e8743f", Form.Leaf(6, 10, 26, 46, 15, -2), Skin.Soft, 2.6f)
                    .Seam("8,14 23,40", 2)
                    .Fill("#fffaf0>#e8c8a8", "-9,10! 9,10! 8,26 -2,48! -10,28", Skin.Gloss, 2.6f)
                    .Fill(Bronze, Taper("-10,10 0,13 10,10", 9), Skin.Steel, 2.4f),
                8 => New("Necklace", 8)
                    .Beads(17, i => (Copper, Link(7.5f, 5)), Skin.Steel, true)
                    .Fill(Copper, "0,0 16,8 20,28 28,40! 0,46 -28,40! -20,28 -16,8", Skin.Steel)
                    .Fill("#fff0c8>#e88a4a", Taper("-26,39 0,43 26,39", 7), Skin.Steel, 2.4f)
                    .Fill(Blue, Oval(0, 22, 8, 8), Skin.Gloss, 2.4f)
                    .Glint(-3, 19, 1.8f, 3)
                    .Fill(Copper, Oval(0, 48, 5, 4), Skin.Steel, 2.2f),
                9 => New("Necklace", 9)
                    .Beads(17, i => (Bronze, Link(7.5f, 5)), Skin.Steel, true)
                    .Wing("#fff6d8>#d0a050", -10, 24, 36, -1, 10)
                    .Wing("#fff6d8>#d0a050", 10, 24, 36, 1, -10)
                    .Fill("#fff0b4>#a87838", Oval(0, 24, 20, 20), Skin.Steel)
                    .Fill(Green, Oval(0, 24, 13, 13), Skin.Gloss, 2.4f)
                    .Glint(-4, 19, 2.4f, 4),
                10 => New("Necklace", 10)
                    .Beads(19, i => (Silver, Oval(0, 0, 5, 5)), Skin.Gloss)
                    .Halo("#a8d8ff", 0, 24, 34, .7f)
                    .Fill(Silver, Moon(-1, 23, 25, -10), Skin.Gloss)
                    .Fill("#ffffff>#5fb0ff>#3f6ae0", Drop(8, 23, 12), Skin.Gloss, 2.4f)
                    .Glint(5, 24, 1.8f, 3),
                11 => New("Necklace", 11)
                    .Beads(19, i => (Gold, i % 2 == 0 ? Link(7.5f, 5) : Oval(0, 0, 4, 4)), Skin.Steel, true)
                    .Fill(Gold, Star(0, 22, 26, 10, .84f, -90, true), Skin.Steel)
                    .Fill("#ffc0b8>#f0385f>#a01f50", Heart(0, 22, 17), Skin.Gloss, 2.6f)
                    .Glint(-7, 16, 3, 5)
                    .Fill(Gold, "-11,2! -14,-8! -5,-3 0,-12! 5,-3 14,-8! 11,2!", Skin.Gloss, 2.4f),
                12 => New("Necklace", 12)
                    .Cord("#e8e0ff>#9a8cf0", 4)
                    .Halo("#a0f4ff", 0, 16, 46, .7f)
                    .Shard(-26, -8, -44, 14, 12)
                    .Shard(26, -8, 44, 14, 12)
                    .Shard(-17, 2, -28, 32, 13)
                    .Shard(17, 2, 28, 32, 13)
                    .Shard(0, 0, 0, 50, 22)
                    .Fill("#fffbd0>#ffc23a", Star(0, 8, 11, 5, .5f, -90), Skin.Gloss, 2.2f),
                _ => New("Necklace", 13)
                    .Cord(Gold, 6, Skin.Steel)
                    .Halo("#ffb050", 0, 20, 42, .9f)
                    .Fill(Gold, Form.Leaf(-28, -6, -46, 8, 12), Skin.Gloss, 2.2f)
                    .Fill(Gold, Form.Leaf(28, -6, 46, 8, 12), Skin.Gloss, 2.2f)
                    .Fill(StarGold, Star(0, 20, 31, 12, .70f, -90), Skin.Gloss, 2.8f)
                    .Fill("#ff9f7a>#d8305f", Star(0, 20, 21, 12, .78f, -75), Skin.Gloss, 2.2f)
                    .Fill("#fffbd0>#ffb02e>#f0506a", Oval(0, 20, 13, 13), Skin.Gloss, 2.4f)
                    .Glint(-4, 15, 2.6f, 4),
            }
        ).Done();
}
