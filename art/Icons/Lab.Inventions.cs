using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Lab
{
    /// <summary>Twelve things with a key to wind them up.</summary>
    static Figure Invention(int kind, bool gold)
    {
        string body = gold ? "#fff4ac>#f2a030" : "#eaf2ff>#8fa4d8", trim = gold ? "#ffb0a0>#d8345a" : "#ffc09a>#c8683f",
            mark = gold ? "#fffbe0>#ffd25e" : "#a8c8f0>#5f78c0";
        var p = One((gold ? "Gold" : "Tin") + kind);
        if (gold)
        {
            p.Halo("#ffe27a", 0, 0, 52, .75f);
            for (int s = -1; s < 2; s += 2)
            for (int i = 0; i < 5; i++)
            {
                float a = (90 + s * (24 + i * 25)) * MathF.PI / 180, x = MathF.Cos(a) * 45, y = MathF.Sin(a) * 45;
                p.Fill("#ffe9a0>#d8862a", Form.Leaf(x, y, x + MathF.Cos(a - s * -.9f) * 17, y + MathF.Sin(a - s * -.9f) * 17, 10), Skin.Soft, 2);
            }
        }
        else
            p.Fill(Bronze, Taper("26,20 38,26", 6), Skin.Steel, 2.2f).Fill(Bronze, Ring(44, 20, 9, 4).Plus(Ring(42, 36, 9, 4)), Skin.Steel, 2.4f);
        var q = new Part("thing", null, 0, 0);
        Thing(q, kind, body, trim, mark);
        if (gold)
            q.Zoom(.88f, .88f, 0, 0, 0, -3);
        p.Stamp(q);
        if (gold)
            p.Jewel(Red, 0, 47, 8, 2.2f);
        return p.Done();
    }

    static SKPath Rivets(params float[] xy)
    {
        SKPath all = Oval(xy[0], xy[1], 2, 2);
        for (int i = 2; i < xy.Length; i += 2)
            all = all.Plus(Oval(xy[i], xy[i + 1], 2, 2));
        return all;
    }

    static Part Thing(Part p, int kind, string body, string trim, string mark) =>
        kind switch
        {
            0 => p.Fill(body, "-14,8! 28,-38! 43,-44! 38,-28! -4,18!", Skin.Soft)
                .On("#ffffff", Curve("-6,9 36,-37"), 0, 3)
                .Fill(trim, Taper("-16,16 -34,35", 10), Skin.Soft)
                .Fill(trim, Taper("-27,-6 -12,10 6,26", 9, 12, 9), Skin.Steel)
                .Fill(mark, Oval(-36, 37, 8, 8), Skin.Gloss, 2.4f),
            1 => p.Fill(body, "-16,-38! -9,-28 0,-25 9,-28 16,-38! 34,-30 36,-6! 26,2 28,34! 0,44 -28,34! -26,2 -36,-6! -34,-30", Skin.Steel)
                .Seam("0,-24 0,42", 2.6f)
                .Fill(trim, Taper("-27,14 0,22 27,14", 8), Skin.Soft, 2.4f)
                .On("#ffffff", Rivets(-18, 15, 18, 15))
                .Fill(mark, Star(0, -4, 12, 5, .55f, -90, true), Skin.Gloss, 2.2f),
            2 => p.Fill(body, Ring(0, 0, 36, 11)
                .Plus(Box(-4.5f, -46, 9, 26, 3))
                .Plus(Box(-4.5f, 20, 9, 26, 3))
                .Plus(Box(-46, -4.5f, 26, 9, 3))
                .Plus(Box(20, -4.5f, 26, 9, 3)), Skin.Steel)
                .Fill(trim, Oval(0, 0, 9, 9), Skin.Gloss, 2.4f)
                .Glint(-3, -3, 1.8f, 2.6f),
            3 => p.Fill(body, Oval(-26, -36, 13, 11, -30).Plus(Oval(26, -36, 13, 11, 30)), Skin.Steel)
                .Fill(trim, Taper("-22,32 -30,44", 8).Plus(Taper("22,32 30,44", 8)), Skin.Soft, 2.6f)
                .Fill(body, Oval(0, 4, 38, 37), Skin.Steel)
                .Fill("#ffffff>#f0e6fa", Oval(0, 4, 27, 26), Skin.Soft, 2.4f)
                .On("#4a2b66", Curve("0,-13 0,4 12,11"), 0, 4.6f)
                .On("#e0405f", Oval(0, 4, 3.4f, 3.4f)),
            4 => p.Fill(body, "-24,-38! 10,-40! 10,-6 26,2 40,18 38,36! -24,36! -26,6", Skin.Steel)
                .On(trim, "-40,27! 50,27! 50,50! -40,50!")
                .Fill(trim, "-28,-44! 14,-46! 14,-30! -6,-25 -28,-29!", Skin.Soft, 2.6f)
                .Fill(mark, Oval(-6, -6, 8, 8), Skin.Gloss, 2.4f)
                .Seam("8,34 10,18 22,4", 2.4f),
            5 => p.Fill(body, "-34,-34! 0,-44! 34,-34! 34,4 20,30 0,44! -20,30 -34,4", Skin.Steel)
                .Fill("#c8f4ff>#3f90f0", Drop(0, -2, 25), Skin.Gloss, 2.8f)
                .Glint(-8, 6, 3, 6, 20),
            6 => p.Fill(body, Form.Leaf(-32, 40, 40, -44, 44, 9), Skin.Soft)
                .Seam("-30,38 -4,10 34,-36", 3.4f)
                .Seam("-8,12 -18,0 -18,-8", 2.4f)
                .Seam("6,0 -4,-14 -2,-22", 2.4f)
                .Seam("-6,14 10,16 18,12", 2.4f)
                .Seam("8,-2 24,0 30,-6", 2.4f)
                .Fill(trim, Taper("-40,46 -22,30", 8), Skin.Soft, 2.4f),
            7 => p.Fill(body, "-28,-42! 28,-42! 30,32! 16,44! -16,44! -30,32!", Skin.Steel)
                .Fill(trim, "-7,-42! 7,-42! 7,44! -7,44!", Skin.Soft, 2.2f)
                .Fill(trim, "-29,-8! 29,-8! 29,5! -29,5!", Skin.Soft, 2.2f)
                .On("#ffffff", Rivets(-20, -1, 20, -1))
                .Fill(mark, Oval(0, -2, 11, 11), Skin.Gloss, 2.6f),
            8 => Book(p, body, trim, mark),
            9 => Tail(p, body, trim),
            10 => p.Fill(body, Heart(0, 3, 43), Skin.Steel).Fill(trim, Heart(0, 2, 24), Skin.Gloss, 2.4f).Glint(-10, -8, 3, 5, 30),
            _ => p.Fill(trim, Taper("2,10 8,32 20,44", 8, 7, 5), Skin.Soft)
                .Fill(body, Items.Clover(0, -4, 1.36f), Skin.Steel)
                .Fill(mark, Oval(0, -4, 7, 7), Skin.Gloss, 2.2f),
        };

    static Part Book(Part p, string cover, string trim, string mark) =>
        p.Fill(Cream, Blob("-26,-34! 38,-30! 36,42! -28,38!"), Skin.Cloth)
            .Seam("-20,34 32,38", 2)
            .Fill(cover, "-36,-42! 30,-36! 28,34! -38,30!", Skin.Soft)
            .On(trim, "-36,-44! -25,-43! -27,34! -40,32!")
            .On("#ffffff", Blob("-19,-33! 23,-29! 21,26! -21,22!"), 0, 2.4f, .7f)
            .Fill(mark, Star(1, -4, 18, 5, .56f, -86, true), Skin.Gloss, 2.6f);

    /// <summary>A fox's tail: thin at its root, bushy, with a tip in another colour.</summary>
    static Part Tail(Part p, string fur, string tip) =>
        p.Fill(fur, "-47,36! -36,26 -38,4 -28,-20 0,-32 47,-48! 45,-20 42,6 24,30 -4,36 -24,34 -37,47!", Skin.Soft)
            .On(tip, "-4,-60! 4,-36! 8,-19! 21,-25! 19,-9! 33,-13! 33,4! 60,4! 60,-60!")
            .Seam("-28,26 -20,12 -8,4", 3)
            .Seam("-12,30 4,22 12,10", 2.6f);

    public static Figure Stat(string name) =>
        (
            name switch
            {
                "Wisdom" => Book(One(name), "#8fb4ff>#4a54c8", "#fff0a0>#f0a032", StarGold),
                "Agility" => Tail(One(name), "#ffb060>#e8602f", "#fffaf0>#ffe0c0"),
                "Health" => One(name).Fill("#ffb8c8>#ee3f64", Heart(0, 2, 44), Skin.Gloss).Glint(-20, -16, 7, 11, 30),
                _ => One(name)
                    .Fill("#8fd86a>#2f8a5a", Taper("2,10 8,32 20,44", 8, 7, 5), Skin.Soft)
                    .Fill("#b0f08a>#1fa05f", Items.Clover(0, -4, 1.36f), Skin.Gloss)
                    .Seam("0,-4 -16,-20", 2.4f)
                    .Seam("0,-4 16,-20", 2.4f)
                    .Seam("0,-4 16,12", 2.4f)
                    .Seam("0,-4 -16,12", 2.4f),
            }
        ).Done();
}
