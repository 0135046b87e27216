namespace Art.Cast.Trials;

public static partial class StoneTree
{
    /// <summary>Its grandmother stands behind it. She sleeps through nearly everything, and drops what she holds when she doesn't.</summary>
    public static Figure Great()
    {
        const string bark = "#ece4f6>#b9aed6>#8478b4", shade = "#5aa878>#3a7f80", far = "#8fcf8a>#56a888>#3f8488";
        var f = new Figure("Nature_StoneTree_Great") { RimColor = "#fff6c8" };
        f.Part("back", "body", 0, -520)
            .Fill(shade, Puff(-250, -560, 190, 110, 11, 4).Plus(Puff(260, -570, 190, 110, 11, 7)).Plus(Puff(0, -640, 260, 120, 12, 2)), Skin.Cloth, 3.4f);
        f.Part("body", null, 0, 0)
            .Fill(bark, Chip("""
                -290,8 -230,-30 -170,-60 -140,-150 -136,-300 -170,-400 -290,-500 -262,-528 -130,-450 -70,-530 -44,-520 -30,-450
                40,-456 70,-540 104,-526 116,-440 250,-520 282,-496 160,-390 134,-290 140,-150 172,-62 240,-30 300,8 160,-6 80,10 -60,-4 -160,12
                """, 16), Skin.Hewn, 3.6f)
            .Seam("-100,-360 -84,-300 -92,-240", 5, .4f)
            .Seam("96,-380 84,-330 92,-280", 5, .4f)
            .Seam("-150,-70 -110,-90 -90,-50", 5, .4f)
            .Seam("120,-30 96,-80 110,-120", 5, .4f)
            .On("#8fd07a", Blob("-150,-170! -120,-200 -96,-176! -110,-150 -134,-130!"), 2, 0, .8f)
            .On("#8fd07a", Blob("92,-420! 124,-440 150,-410! 120,-396 100,-380!"), 2, 0, .8f)
            .Blush(-66, -208, 26, "#ff9ac8", .5f)
            .Blush(86, -212, 18, "#ff9ac8", .5f);
        f.Part("mouth", "body", 16, -196).Mouth(16, -196, 46, 0);
        f.Part("oh", "body", 16, -196).For("mouth").Mouth(16, -200, 44, 40);
        f.Part("eyes", "body", 12, -256).Eye(-36, -254, 56, 50, "#000000", Mood.Shut).Eye(60, -256, 42, 46, "#000000", Mood.Shut);
        f.Part("awake", "body", 12, -256).For("eyes").Eye(-36, -258, 52, 62, "#5fae2a").Eye(60, -260, 38, 58, "#5fae2a");
        // brows of moss
        f.Part("brows", "body", 12, -310)
            .Fill(leaf, "-84,-296! -66,-322 -30,-326 4,-304! -14,-300 -24,-288! -42,-298 -58,-284! -68,-294", Skin.Cloth, 2.8f)
            .Fill(leaf, "34,-306! 58,-326 88,-320 104,-298! 88,-298 78,-286! 62,-298 48,-288!", Skin.Cloth, 2.8f);
        foreach (var (n, x, y, w, h) in new[] { ("crownA", -270f, -590f, 170f, 92f), ("crownC", 276f, -596f, 170f, 92f), ("crownB", 0f, -690f, 230f, 108f) })
            f.Part(n, "body", x * .5f, -500)
                .Fill(n == "crownB" ? leaf : far, Puff(x, y, w, h, 11, (int)w + (int)x).Plus(Oval(x, y + h * .5f, w * .8f, h * .4f)), Skin.Cloth, 3.4f)
                .On("#f8ffd0", Oval(x - w * .2f, y - h * .6f, w * .6f, h * .22f), 14, 0, .5f)
                .Seam($"{Num(x - w * .5f)},{Num(y)} {Num(x - w * .34f)},{Num(y + 16)} {Num(x - w * .2f)},{Num(y + 4)}", 5, .35f);
        foreach (var (n, on, x, y, r) in new[] { ("fruitA", "crownA", -350f, -470f, 40f), ("fruitB", "crownA", -226f, -440f, 34f),
            ("fruitC", "crownC", 214f, -444f, 36f), ("fruitD", "crownC", 348f, -476f, 42f) })
            Fruit(f, n, on, x, y, r);
        const string breath = """
            crownA.turn .3:-1.2 2:1.4; crownB.turn .1:-.8 1.8:1; crownC.turn .5:1.4 2.2:-1.2; crownA,crownB,crownC.squash 0:0 2:.015
            fruitA.turn .4:-4 2.4:4; fruitB.turn .6:4 2.6:-5; fruitC.turn .2:-5 2.2:4; fruitD.turn .8:4 2.8:-4; brows.y 0:0 2:-5
            """;
        return f.Lids()
            .Play("Idle", 4, breath)
            // up out of the ground, and then a look at who is making all that noise
            .Play("Appear", 1.6f, """
                all.tall 0:0 .12:.07 .3:.16 .56:1.16 .68:.92 .8:1.03 .92:1; all.wide 0:.3 .12:.55 .3:.62 .56:.9 .68:1.07 .8:.98 .92:1; all.turn 0:0 .12:-1.6 .22:1.6 .32:-1.6 .42:1.4 .52:0
                crownA.turn 0:14 .5:12 .62:-10 .78:6 .94:-2 1.1:0; crownC.turn 0:-14 .5:-12 .62:10 .78:-6 .94:2 1.1:0; crownB.y 0:60 .5:50 .62:-40 .78:12 .92:0
                fruitA,fruitC.turn 0:0 .55:20 .7:-26 .86:18 1.04:-10 1.24:5 1.5:0; fruitB,fruitD.turn 0:0 .55:-20 .7:26 .86:-18 1.04:10 1.24:-5 1.5:0
                awake.show 0:0 .7:1 1.4:0; oh.show 0:0 .7:1 1.1:0; brows.y 0:0 .66:0 .76:-22 1.3:-18 1.5:0
                """)
            // that came from below
            .Play("Hit", .8f, """
                all.turn 0:0 .05:-2.4! .13:2.2 .21:-1.8 .3:1.4 .4:-.8 .52:0; body.squash 0:0 .05:.05! .16:-.03 .3:.01 .44:0
                crownA.turn 0:0 .08:9 .18:-9 .28:7 .4:-5 .54:2 .7:0; crownC.turn 0:0 .08:-9 .18:9 .28:-7 .4:5 .54:-2 .7:0
                crownB.y 0:0 .07:26! .2:-24 .34:10 .5:0; fruitA,fruitC.turn 0:0 .09:28 .2:-30 .32:22 .46:-12 .62:5 .8:0
                fruitB,fruitD.turn 0:0 .09:-28 .2:30 .32:-22 .46:12 .62:-5 .8:0; awake.show 0:0 .04:1 .6:0; oh.show 0:0 .04:1 .5:0
                brows.y 0:0 .06:-24 .5:-16 .7:0
                """);
    }

    /// <summary>A stone with a golden heart, on a short stalk.</summary>
    static void Fruit(Figure f, string name, string on, float x, float y, float r) =>
        f.Part(name, on, x, y - r - 6)
            .Fill(stone, Chip(About(x, y, r, -.9f, -.2f, -.5f, -.9f, .4f, -.95f, .95f, -.3f, .8f, .6f, .1f, 1, -.7f, .7f), 5), Skin.Hewn, 2.8f)
            .Fill(gold, Chip(About(x + 2, y, r * .42f, 0, -1.1f, .7f, 0, 0, 1.1f, -.7f, 0), 1), Skin.Gloss, 1.8f)
            .Fill(leaf, Leaf(x, y - r * .8f, x + 20, y - r - 12, 10, 2), Skin.Soft, 2);
}
