using static Art.Particles.Shapes;

namespace Art.Particles;

/// <summary>Solid things with colours of their own, lit by the kit's lamp, without ink. What flies looks to the right.</summary>
static class Toys
{
    const string Gold = "#fff0a0>#f0a032", Paper = "#fffaf0>#ffe2c4", Coral = "#ff9a8f>#dc4470", Stone = "#dcd8ee>#8a84ac";

    static Action<Pen> Toy(Func<Part, Part> draw) =>
        p =>
        {
            var f = new Figure("toy");
            draw(f.Part("all"));
            p.Toy(f);
        };

    public static void Draw(Album a)
    {
        a.Painted()
            .On(1.5f, 4)
            .Add("coin", Toy(p =>
                p.Fill(Gold, Oval(0, 0, 46, 46), Skin.Gloss, 0)
                    .On("#d97a2a", Band(37, 4), 0, 0, .8f)
                    .On("#d97a2a", Star(0, 1, 24, 5, .5f, -90, true), 0, 0, .85f)
                    .On("#fff8d0", Star(-1, -1, 21, 5, .5f, -90, true))
            ))
            .Add("rocket", Toy(p =>
                p.Fill(Coral, "-38,-30! -18,-20! -18,20! -38,30! -46,12 -46,-12", Skin.Soft, 0)
                    .Fill(Paper, "-34,-16 0,-20 26,-16 26,16 0,20 -34,16", Skin.Gloss, 0)
                    .On("#ff8a5a", Box(-14, -30, 9, 60))
                    .On("#ff8a5a", Box(8, -30, 9, 60))
                    .Fill(Coral, "22,-18! 50,0! 22,18!", Skin.Gloss, 0)
            ))
            .Add("starrocket", Toy(p =>
                p.Fill("#8f9dff>#5145c4", "-44,-26! -16,-18 -16,18 -44,26! -38,0", Skin.Soft, 0)
                    .Fill(Gold, Star(8, 0, 42, 5, .56f, 0, true), Skin.Gloss, 0)
                    .On("#5a2f6a", Oval(8, -8, 4, 6))
                    .On("#5a2f6a", Oval(24, -7, 4, 6))
                    .On("#5a2f6a", Oval(17, 6, 5, 4))
            ))
            .Add("cartridge", Toy(p =>
                p.Fill("#fff8e6>#ffd8a0", "-44,-17 20,-19 44,-10 50,0 44,10 20,19 -44,17", Skin.Gloss, 0)
                    .On("#ffb638", Box(-48, -30, 14, 60))
                    .On("#ffb638", Box(8, -30, 6, 60))
            ))
            .Add("bottle", Toy(p =>
                p.Fill("#bff4ff>#5fb4ee", "-42,-22 10,-24 24,-10 40,-9 40,9 24,10 10,24 -42,22 -48,0", Skin.Jelly, 0)
                    .On("#ffffff", "-26,6! -12,6! -12,-18! 4,4! 8,6! 2,14 -20,14!", .4f)
                    .On("#f0605e", Taper("-26,9 6,9", 4), 0)
                    .On("#fffaf0", Taper("-34,-15 4,-17", 3, 4, 1), .6f, .8f)
                    .Fill("#d9a070>#a8704a", Box(38, -8, 11, 16, 3), Skin.Soft, 0)
            ))
            .Add("cheese", Toy(p =>
                p.Fill("#fff0a0>#f5ae3a", Oval(0, 0, 45, 45), Skin.Soft, 0)
                    .On("#d98a2a", Oval(-14, -12, 10, 9), .5f)
                    .On("#d98a2a", Oval(18, 6, 8, 8), .5f)
                    .On("#d98a2a", Oval(-8, 22, 6, 5), .5f)
                    .On("#d98a2a", Oval(10, -26, 5, 5), .5f)
                    .Fill(Coral, Taper("20,-38 30,-48 42,-46", 5, 4, 4), Skin.Soft, 0)
            ))
            .Add("cheesebreak", Toy(p =>
                p.Fill("#fff4b0>#ffb03a", Oval(0, 0, 45, 45).Minus(Chip("50,-40 8,-8 18,4 -6,14 50,40", 1)), Skin.Soft, 0)
                    .On("#ffffff", "20,-30! -4,-8! 8,4! -14,14! 10,40! 30,40! 30,-40!", 3)
                    .On("#d98a2a", Oval(-20, -12, 8, 8), .5f)
                    .On("#d98a2a", Oval(-12, 24, 6, 5), .5f)
            ))
            .Add("bat", Toy(p =>
                p.Fill("#a86ae0>#5a2f9a", "-4,-6 -22,-30 -48,-28! -42,-10! -46,8! -28,2! -20,14! -6,6", Skin.Soft, 0)
                    .Fill("#a86ae0>#5a2f9a", "4,-6 22,-30 48,-28! 42,-10! 46,8! 28,2! 20,14! 6,6", Skin.Soft, 0)
                    .Fill("#c78bf0>#7340b8", "0,-20 12,-32! 18,-8 16,12 0,24 -16,12 -18,-8 -12,-32!", Skin.Gloss, 0)
                    .On("#fff6c0", Oval(-6, -4, 4.4f, 5.6f))
                    .On("#fff6c0", Oval(7, -4, 4.4f, 5.6f))
                    .On("#3a1a5a", Oval(-5, -3, 2, 3))
                    .On("#3a1a5a", Oval(8, -3, 2, 3))
                    .Fill(Gold, Band(9, 4).Move(0, 36).Plus(Box(-2, 20, 4, 10)), Skin.Gloss, 0)
            ))
            .Add("button", Toy(p =>
                p.Fill("#e8a8ff>#9a4fd0", Oval(0, 0, 44, 44), Skin.Jelly, 0)
                    .On("#ffffff", Band(38, 3), .5f, 0, .7f)
                    .On("#5a2a8a", Oval(-10, -10, 5, 5))
                    .On("#5a2a8a", Oval(10, -10, 5, 5))
                    .On("#5a2a8a", Oval(-10, 10, 5, 5))
                    .On("#5a2a8a", Oval(10, 10, 5, 5))
            ))
            .Add("snowball", Toy(p => p.Fill("#ffffff>#c4e4ff", Puff(0, 0, 45, 45, 9, 2), Skin.Soft, 0).On("#ffffff", Oval(-14, -14, 12, 9), 3)))
            .Add("apple", Toy(p =>
                p.Fill("#ff9a8a>#e0405a", "0,-26 20,-38 42,-18 36,22 12,42 0,38 -12,42 -36,22 -42,-18 -20,-38", Skin.Gloss, 0)
                    .Fill("#a8ee7a>#4fb050", Leaf(2, -30, 30, -46, 16, -2), Skin.Soft, 0)
                    .Fill("#a8744a>#7a4a3c", Taper("0,-26 -3,-46", 5, 4), Skin.Soft, 0)
            ))
            .Add("nut", Toy(p =>
                p.Fill("#ffd890>#c8803a", "0,46 -30,20 -34,-8 0,-14 34,-8 30,20", Skin.Gloss, 0)
                    .Fill("#b8784a>#7a4a3a", "-38,-6 -30,-30 0,-40 30,-30 38,-6 0,-2", Skin.Soft, 0)
                    .Fill("#b8784a", Taper("0,-36 4,-48", 6, 5), Skin.Soft, 0)
            ))
            .Add("cane", Toy(p =>
            {
                var cane = Taper("14,46 14,-14 6,-36 -12,-40 -24,-24", 17, 17, 17, 16);
                p.Fill("#fffaf4>#ffdcdc", cane, Skin.Gloss, 0);
                for (int i = 0; i < 5; i++)
                    p.On("#f0506a", Taper($"0,{44 - i * 17} 28,{34 - i * 17}", 7));
                return p.On("#f0506a", Taper("-8,-52 -2,-26", 7)).On("#f0506a", Taper("-34,-30 -14,-26", 6));
            }))
            .Add("waffle", Toy(p =>
            {
                p.Fill("#ffe0a0>#e09a4a", Box(-40, -40, 80, 80, 12), Skin.Soft, 0);
                for (int i = 0; i < 3; i++)
                for (int k = 0; k < 3; k++)
                    p.On("#b8703a>#e8a850", Box(-32 + i * 23, -32 + k * 23, 18, 18, 4));
                return p.Fill("#ffd070>#f0a032", Blob("-20,-10 -10,-26 14,-22 22,-4 12,4 14,16 6,18 2,6 -14,6"), Skin.Jelly, 0);
            }))
            .Add("doughnut", Toy(p =>
            {
                var ring = Oval(0, 0, 46, 46).Minus(Oval(0, 0, 14, 14));
                p.Fill("#ffd89a>#d08a4a", ring, Skin.Soft, 0)
                    .Fill("#ffb8d4>#f0689a", Puff(0, -2, 42, 41, 9, 3).Minus(Oval(0, 0, 17, 17)), Skin.Gloss, 0);
                string[] c = ["#fff08a", "#8fe8ff", "#ffffff", "#b8f08a"];
                for (int i = 0; i < 12; i++)
                {
                    var (x, y) = Polar(i * 30 + i % 3 * 8, 24 + i % 2 * 9);
                    p.On(c[i % 4], Oval(x, y, 4, 1.8f, i * 47));
                }
                return p;
            }))
            .Add("cream", Toy(p =>
                p.Fill("#fffdf6>#ffdcc8", "0,-48! 10,-28 6,-20 26,-10 22,4 40,16 30,40 0,46 -30,40 -40,16 -22,2 -26,-12 -8,-20", Skin.Gloss, 0)
                    .Seam("-26,0 0,8 24,-2", 3, .3f)
                    .Seam("-36,22 0,30 36,20", 3, .3f)
            ))
            .Add("gummy", Toy(p =>
                p.Fill("#ffb0a0>#f0506a", Oval(-16, -38, 9, 9)
                    .Plus(Oval(16, -38, 9, 9))
                    .Plus(Oval(0, -24, 24, 22))
                    .Plus(Oval(0, 14, 26, 28))
                    .Plus(Oval(-26, 4, 10, 9))
                    .Plus(Oval(26, 4, 10, 9))
                    .Plus(Oval(-16, 38, 12, 10))
                    .Plus(Oval(16, 38, 12, 10)), Skin.Jelly, 0)
                    .On("#8f2040", Oval(-8, -26, 3, 4))
                    .On("#8f2040", Oval(8, -26, 3, 4))
            ))
            .Add("cherry", Toy(p =>
                p.Fill("#7fc05a", Taper("-18,16 0,-24 10,-44", 4, 4, 5), Skin.Soft, 0)
                    .Fill("#7fc05a", Taper("22,20 12,-14 10,-44", 4, 4, 5), Skin.Soft, 0)
                    .Fill("#ff8a94>#d0284a", Oval(-20, 24, 21, 20), Skin.Gloss, 0)
                    .Fill("#ff8a94>#d0284a", Oval(24, 26, 19, 18), Skin.Gloss, 0)
            ))
            .Add("bubbletalk", Toy(p =>
                p.Fill(Paper, "-44,-34 0,-42 44,-34 48,0 40,22 6,26 -16,46! -14,26 -42,20 -48,-6", Skin.Soft, 0)
                    .On("#7f74f0", Oval(-10, 6, 9, 7, -18))
                    .On("#7f74f0", Oval(16, 1, 9, 7, -18))
                    .On("#7f74f0", "-4,6! -4,-24! 25,-29! 25,1! 20,1! 20,-17! 1,-13! 1,6!")
            ))
            .Add("question", Toy(p =>
                p.Fill("#ffec9a>#ffb638", Taper("0,-22 0,-6 20,6 22,28 0,42 -22,32", 15, 15, 15, 15, 14), Skin.Gloss, 0)
                    .Fill("#ffec9a>#ffb638", Oval(0, -42, 9, 9), Skin.Gloss, 0)
            ));

        a.On(3, 4)
            .Add("boulder", Toy(p =>
                p.Fill(Stone, Chip("-46,6 -36,-30 -8,-46 26,-40 46,-10 40,28 12,46 -26,40", 8), Skin.Hewn, 0)
                    .On("#6fc065", "-40,-30! -8,-50 30,-44! 12,-34 -2,-36 -14,-28 -24,-32", 1)
                    .On("#3f2f6a", Blob("2,-10! 18,-4! 14,6 6,4"))
                    .On("#3f2f6a", Blob("40,-12! 26,-4! 29,6 36,4"))
                    .On("#ffe08a", Oval(11, 1, 2.6f, 3))
                    .On("#ffe08a", Oval(32, 1, 2.4f, 3))
                    .On("#3f2f6a", Taper("10,20 22,14 34,19", 3, 4, 3))
            ))
            .Add("meteor", Toy(p =>
                p.Fill("#ffb070>#c0405a", Chip("-42,4 -32,-30 -4,-45 28,-38 45,-8 38,28 10,45 -26,36", 9), Skin.Hewn, 0)
                    .On("#ffe88a", "-40,6! -22,2 -10,14! 4,8 10,24! -6,44! -40,40!", 1)
                    .On("#5a2040", Oval(10, -8, 5, 8))
                    .On("#5a2040", Oval(32, -8, 4.4f, 7.6f))
                    .On("#ffffff", Oval(12, -11, 1.8f, 2.6f))
                    .On("#ffffff", Oval(33, -11, 1.6f, 2.4f))
                    .On("#5a2040", "10,8! 22,12 34,8! 28,20 16,20")
            ));
        a.On(-30, -100, 30, 4, 2, 4)
            .Add("menhir", Toy(p =>
                p.Fill(Stone, Chip("-26,4 -28,-50 -14,-92 12,-98 26,-60 26,4", 8), Skin.Hewn, 0)
                    .On("#7fd05a", "-30,-70! -14,-98! 14,-100! 22,-80 8,-84 0,-72 -10,-80", 1)
                    .On("#8fffd0", Straight(-8, -50, 8, -58), .3f, 4)
                    .On("#8fffd0", Straight(0, -54, 0, -34), .3f, 4)
            ), Toy(p =>
                p.Fill(Stone, Chip("-24,4 -20,-66 0,-96 22,-82 28,-30 24,4", 8), Skin.Hewn, 0)
                    .On("#7fd05a", "-22,-66! 0,-100! 24,-84! 12,-72 -4,-80 -8,-64", 1)
                    .On("#8fffd0", Band(9, 4).Move(4, -46), .3f)
            ))
            .Add("radish", Toy(p =>
                p.Fill("#a8ee7a>#3f9a4a", Leaf(0, -72, -22, -100, 16, 3), Skin.Soft, 0)
                    .Fill("#a8ee7a>#3f9a4a", Leaf(0, -72, 22, -98, 16, -3), Skin.Soft, 0)
                    .Fill("#c8ff9a>#5fb84a", Leaf(0, -70, 2, -102, 15), Skin.Soft, 0)
                    .Fill("#ff9ab0>#e0406a", "0,-76 24,-68 30,-42 16,-14 0,4! -16,-14 -30,-42 -24,-68", Skin.Gloss, 0)
                    .On("#fff0f4", "-16,-14! 16,-14! 0,8!", 4)
                    .On("#5a2040", Oval(-8, -46, 3.4f, 5))
                    .On("#5a2040", Oval(10, -46, 3.4f, 5))
            ));
    }
}
