using static Art.Icons.Matter;
using static Art.Icons.Shapes;

namespace Art.Icons;

static partial class Robes
{
    static Part Planks(Part p)
    {
        const string light = "#ffe2b0>#d0925c", dark = "#f4cc94>#b87a4c";
        foreach (int s in new[] { -1, 1 })
            p.Fill(dark, Box(-7.5f, -8, 15, 27, 4).Turn(s * -26, 0, 0).Move(s * 42, -18), Skin.Soft, 2.8f)
                .Fill(light, Box(-7.5f, -10, 15, 28, 4).Turn(s * -16, 0, 0).Move(s * 35, -24), Skin.Soft, 2.8f);
        for (int i = 0; i < 5; i++)
        {
            float x = -36 + i * 14.4f, top = i == 2 ? -20 : i is 1 or 3 ? -34 : -38, end = new[] { 37f, 42, 38, 43, 36 }[i];
            p.Fill(i % 2 == 0 ? light : dark, Box(x, top, 14.6f, end - top, 4), Skin.Soft, 2.6f)
                .On("#a86a44", Curve($"{Num(x + 5)},{Num(top + 6)} {Num(x + 6)},{Num(end - 18)}"), 0, 1.6f, .55f);
            if (i is 1 or 4)
                p.On("#a86a44", Oval(x + 8, end - 12, 2.4f, 3.6f), 0, 1.8f, .8f);
        }
        return p.Fill(Twine, Taper("-37,0 0,4 37,0", 7), Skin.Soft, 2.4f)
            .On(TwineDark, Dashes("-37,0 0,4 37,0", 2, 4), 0, 7, .5f)
            .Fill(Twine, Taper("-37,24 0,28 37,24", 7), Skin.Soft, 2.4f)
            .On(TwineDark, Dashes("-37,24 0,28 37,24", 2, 4), 0, 7, .5f)
            .Fill("#d2ff8a>#4fb85a", Form.Leaf(0, 2, -20, -12, 14, 2), Skin.Gloss, 2.4f)
            .Fill("#d2ff8a>#4fb85a", Form.Leaf(0, 2, 21, -13, 14, -2), Skin.Gloss, 2.4f)
            .Fill("#ff9a8a>#d8304f", Oval(0, 3, 8, 8), Skin.Gloss, 2.4f)
            .Glint(-2.4f, 0, 1.8f, 2.6f);
    }

    static Part Fringes(Part p)
    {
        p.Fill(Paper, "-14,-38! 14,-38! 30,-26 46,22! 30,40 0,44 -30,40 -46,22! -30,-26", Skin.Cloth);
        for (int row = 3; row >= 0; row--)
        {
            float y = -26 + row * 16, w = 24 + row * 8;
            int n = 5 + row;
            var edge =
                $"{Num(-w)},{Num(y - 4)}! "
                + string.Join(' ', Enumerable.Range(0, n)
                    .Select(i =>
                    {
                        float x = -w + 2 * w * (i + .5f) / n, h = y + 17 - 3 * MathF.Pow((i + .5f) / n * 2 - 1, 2) * 2;
                        return $"{Num(x - w / n)},{Num(h - 8)}! {Num(x - w / n * .4f)},{Num(h)} {Num(x + w / n * .4f)},{Num(h)}";
                    }))
                + $" {Num(w)},{Num(y + 4)}! {Num(w * .82f)},{Num(y - 10)} 0,{Num(y - 6)} {Num(-w * .82f)},{Num(y - 10)}";
            p.Fill(Scraps[row], Blob(edge), Skin.Cloth, 2.6f);
        }
        return p.Fill(Paper, "-15,-40! 15,-40! 20,-28 0,-22 -20,-28", Skin.Cloth, 2.6f)
            .Fill(StarGold, Star(0, -27, 10, 5, .52f, -84), Skin.Soft, 2.4f);
    }

    static Part Buttons(Part p)
    {
        p.Fill(Rose, Cut, Skin.Cloth)
            .Neck("#7a2444")
            .Seam("0,-26 0,8 0,40", 3)
            .On("#ffd8c8", Curve("-34,37 34,37"), 0, 5)
            .Fill("#ffd0b8>#f0806a", "-15,-40! 0,-22! -8,-12 -26,-24! -22,-36!", Skin.Cloth, 2.6f)
            .Fill("#ffd0b8>#f0806a", "15,-40! 0,-22! 8,-12 26,-24! 22,-36!", Skin.Cloth, 2.6f);
        p.Fill("#a8d8f8>#5f90dc", Box(15, 16, 14, 13, 2).Turn(-6, 22, 22), Skin.Cloth, 2.2f)
            .On("#ffffff", Dashes(Box(17, 18, 10, 9, 1).Turn(-6, 22, 22), 2.6f, 2), 0, 1.5f);
        for (int i = 0; i < 6; i++)
        {
            float x = i % 2 == 0 ? -9 : 9, y = -6 + i / 2 * 15;
            if (i == 5)
                y = 24;
            p.Fill(Scraps[(i * 2 + 1) % 5], Oval(x, y, 6.4f, 6.4f), Skin.Gloss, 2.2f)
                .On("#4a2b66", Oval(x - 2, y, 1.2f, 1.2f).Plus(Oval(x + 2, y, 1.2f, 1.2f)));
        }
        return p;
    }

    static Part Scales(Part p)
    {
        p.Fill("#4fb89a>#236a78", "-28,0! 28,0! 36,40! -36,40!", Skin.Cloth)
            .On("#ffe9a0", Curve("-36,37 36,37"), 0, 5)
            .Fill(Bronze, "-15,-38! 15,-38! 30,-32 32,0 27,24! 0,32! -27,24! -32,0 -30,-32", Skin.Soft);
        for (int r = 0; r < 5; r++)
        for (int i = 0; i < 5; i++)
        {
            float x = (i - 2 + (r % 2) * .5f) * 13 - 2, y = 18 - r * 11;
            if (MathF.Abs(x) < 27)
                p.On("#7a5428", Curve($"{Num(x - 6.5f)},{Num(y - 3)} {Num(x)},{Num(y + 7)} {Num(x + 6.5f)},{Num(y - 3)}"), 0, 2.2f, .8f)
                    .On("#fff0b8", Curve($"{Num(x - 3)},{Num(y - 2)} {Num(x)},{Num(y + 3)}"), 0, 1.6f, .8f);
        }
        p.Neck("#5f4030");
        foreach (int s in new[] { -1, 1 })
            p.Fill("#fff0b4>#a87838", Blob("18,-40 36,-42 50,-26! 46,-10 30,-12 20,-22").Size(s, 1, 0, 0), Skin.Steel, 2.8f)
                .Fill(Green, Oval(s * 34, -27, 6, 6), Skin.Gloss, 2.2f);
        return p.Fill("#fff0b4>#a87838", Taper("-28,22 0,30 28,22", 7), Skin.Steel, 2.4f).Jewel(Green, 0, 26, 9);
    }

    static Part Glassy(Part p)
    {
        p.Halo("#a0f4ff", 0, 6, 52, .6f)
            .Shard(-8, 2, -38, 40, 20)
            .Shard(8, 2, 38, 40, 20)
            .Shard(-3, 2, -16, 45, 20)
            .Shard(3, 2, 16, 45, 20)
            .Shard(0, 0, 0, 48, 18)
            .Shard(-18, -26, -48, 2, 16)
            .Shard(18, -26, 48, 2, 16);
        p.Fill(Glass, "-15,-38! 15,-38! 28,-30! 22,-2! 14,10! -14,10! -22,-2! -28,-30!", Skin.Gloss)
            .On("#ffffff", "-15,-38! 0,-24! -14,10! -22,-2! -28,-30!", 0, .55f)
            .On("#6a5ae0", "28,-30! 8,-16! 14,10! 22,-2!", 0, .35f);
        return p.Shard(-20, -24, -36, -48, 13)
            .Shard(20, -24, 36, -48, 13)
            .Fill(Gold, Taper("-17,7 0,11 17,7", 6), Skin.Steel, 2.4f)
            .Fill("#fffbd0>#ffc23a", Star(0, -14, 12, 5, .5f, -90), Skin.Gloss, 2.2f);
    }

    static Part Sunny(Part p)
    {
        p.Halo("#ffb050", 0, -14, 54, .7f);
        for (int i = 0; i < 9; i++)
            p.Fill(i % 2 == 0 ? "#fff6a8>#ff8a2e" : "#ffb08a>#f0405f",
                Form.Leaf(0, -18, 0, i % 2 == 0 ? -60 : -53, 13).Turn((i - 4) * 25, 0, -2), Skin.Gloss, 2.6f);
        p.Fill("#ff9f7a>#d8305f>#8a2470", Cut, Skin.Cloth)
            .On("#ffe27a", "-8,10! 8,10! 15,42! -15,42!")
            .On("#ff9a3a", Curve("0,14 0,40"), 0, 4)
            .On("#ffd25e", Curve("-34,37 34,37"), 0, 5.4f)
            .On("#ffd25e", Curve("-48,-4 -34,10"), 0, 6)
            .On("#ffd25e", Curve("48,-4 34,10"), 0, 6);
        p.Fill(Gold, "-16,-41! 0,-32 16,-41! 32,-31 26,-16 0,-6 -26,-16 -32,-31", Skin.Steel, 2.8f)
            .Fill(Gold, Taper("-25,8 0,12 25,8", 7), Skin.Steel, 2.4f)
            .Fill("#fffbd0>#ffb02e>#f0506a", Star(0, -14, 15, 9, .72f, -90), Skin.Gloss, 2.6f)
            .Glint(-4, -18, 2.4f, 3.6f);
        return p.Zoom(.86f, .86f, 0, 44);
    }
}
