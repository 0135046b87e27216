namespace Art.Cast.Guests;

public static partial class Prologue
{
    /// <summary>A scarecrow who crowned himself. He still has only one leg, and the last crow he was meant to scare sleeps on his hand.</summary>
    public static Figure Undead()
    {
        const string sack = "#ffe8ac>#e0a456", straw = "#fff4b0>#f0a63c", coat = "#b8648c>#62305a", burnt = "#7c4a6e>#3c2048",
            patch = "#ffb070>#e06048", pumpkin = "#ffca62>#ff8a3a>#d84a48", wood = "#c08a70>#744a56", ember = "#fff8b8>#ff8a2d";
        var f = new Figure("Fire_Undead") { RimColor = "#ffe0a0" };
        f.Part("cape", "body", 0, -196)
            .Sways(0, -40, .7f)
            .Fill(burnt, """
                -62,-214! 62,-214! 92,-150 112,-70! 96,-84 90,-50! 70,-74 62,-38! 40,-68 26,-30! 4,-62 -16,-28! -32,-62
                -52,-34! -66,-70 -90,-46! -94,-82 -114,-64! -92,-150
                """, Skin.Cloth)
            .On("#ff8a2e", """
                112,-62! 96,-78 90,-44! 70,-66 62,-32! 40,-60 26,-24! 4,-54 -16,-22! -32,-54 -52,-28! -66,-62 -90,-40!
                -94,-74 -114,-58! -120,-20! 120,-20!
                """, 7, .9f)
            .On("#fff0a0", """
                112,-56! 96,-70 90,-38! 70,-60 62,-26! 40,-54 26,-18! 4,-48 -16,-16! -32,-48 -52,-22! -66,-56 -90,-34!
                -94,-68 -114,-52! -120,-10! 120,-10!
                """, 3, .9f);
        f.Part("legNear", null, 2, -100)
            .Fill(wood, Taper("2,-126 1,-60 0,-20", 17, 17, 18), Skin.Soft)
            .Seam("-2,-110 0,-84 -3,-64", 2.6f, .5f)
            .Fill("#fff6e8>#ffd0b0", Taper("1,-58 0,-18", 23, 24), Skin.Cloth, 2.8f)
            .On("#ff6f6f", Box(-20, -52, 40, 8))
            .On("#ff6f6f", Box(-20, -36, 40, 8))
            .Fill("#9a6a5c>#5a3448", "-18,-24 14,-26 20,-14 40,-12 44,0 34,5 -16,5 -20,-8", Skin.Gloss)
            .Seam("16,-16 12,-6 14,2", 2.6f, .5f);
        f.Part("armFar", "body", 44, -196).Fill(wood, Taper("30,-198 150,-206", 13, 10), Skin.Soft, 2.8f);
        foreach (var (x, y) in new[] { (164f, -236f), (178f, -218f), (182f, -200f), (172f, -182f), (154f, -172f) })
            f["armFar"].Fill(straw, Leaf(122, -203, x, y, 13), Skin.Soft, 2.4f);
        f["armFar"]
            .Fill(coat, "40,-222 84,-226 130,-226! 138,-204 130,-180! 122,-188 114,-150! 102,-176 92,-160! 78,-176 44,-172", Skin.Cloth)
            .Fill(patch, Chip("70,-214 96,-216 96,-192 72,-190", 3), Skin.Cloth, 2.2f)
            .Seam("66,-206 72,-206", 2.4f)
            .Seam("82,-220 82,-212", 2.4f)
            .Seam("92,-202 100,-202", 2.4f);
        // nobody told her that he is frightening
        f.Part("pet", "armFar", 140, -208)
            .Fill("#a89ae8>#54489a", "104,-214 110,-238 134,-250 156,-240 164,-222 186,-212! 156,-206 122,-206", Skin.Soft, 2.8f)
            .Seam("126,-218 142,-214 160,-218", 2.6f, .6f)
            .Fill("#ffd070>#f08a3a", "112,-232! 94,-224 112,-220!", Skin.Gloss, 2.2f)
            .Eye(122, -232, 10, 9, "#000000", Mood.Shut)
            .Fill("#fff6ea>#ffc8c0", "110,-242! 124,-262 148,-268 160,-250! 150,-254 140,-242!", Skin.Cloth, 2.4f)
            .Fill("#ffe06a>#f0a032", Oval(160, -249, 6, 6), Skin.Soft, 2);
        f.Part("body", null, 2, -100);
        foreach (var (x, y) in new[] { (-38f, -70f), (-20f, -62f), (0f, -66f), (20f, -60f), (40f, -72f) })
            f["body"].Fill(straw, Leaf(x * .6f, -104, x, y, 17), Skin.Soft, 2.4f);
        f["body"]
            .Fill(coat,
                "-54,-212 -20,-220 30,-220 58,-210 56,-160 64,-104! 46,-108 32,-92! 16,-106 0,-90! -16,-106 -34,-92! -46,-106 -62,-100! -54,-160",
                Skin.Cloth)
            .Seam("-30,-130 -34,-116 -32,-106", 3)
            .Seam("34,-130 38,-118 36,-108", 3)
            .Fill(patch, Chip("-46,-150 -20,-152 -18,-126 -44,-124", 3), Skin.Cloth, 2.2f)
            .Seam("-50,-138 -42,-138", 2.4f)
            .Seam("-32,-156 -32,-148", 2.4f)
            .Seam("-22,-136 -14,-136", 2.4f)
            .Fill("#fff0c0>#d89a5a", Taper("-56,-158 0,-152 58,-158", 9), Skin.Soft, 2.4f);
        f.Heart("body", 14, -178, 17, ember, "#7c4a6e>#3c2048");
        f.Part("collar", "body", 6, -216);
        foreach (var (x, y) in new[] { (-50f, -204f), (-34f, -190f), (-12f, -184f), (34f, -186f), (54f, -194f), (66f, -208f) })
            f["collar"].Fill(straw, Leaf(x * .3f + 4, -224, x, y, 17), Skin.Soft, 2.4f);
        f.Part("blaze", "crown", 10, -300)
            .Sways(10, -380, .5f)
            .Halo("#ff9a3d", 10, -318, 66, .7f)
            .Fill("#ffb04a>#f0503a", "-34,-290! -36,-324 -22,-346! -12,-330 0,-352 8,-382! 22,-350 26,-334 42,-352! 54,-324 52,-290!", Skin.Soft,
                2.6f)
            .On("#fff6b0>#ffcc4a", "-20,-290! -22,-318 -16,-326! 0,-322 9,-356! 20,-322 38,-334! 40,-290!", 3);
        f.Part("head", "body", 8, -218)
            .Tint("#c8603f")
            .Fill(sack, "-52,-252 -46,-290 -10,-306 34,-306 66,-288 72,-252 52,-224 8,-214 -34,-222", Skin.Cloth)
            .On("#fff8d8", Oval(-20, -276, 22, 14, -20), 8, 0, .7f)
            .Seam("-44,-270 -34,-264 -32,-254", 2.8f, .4f)
            .Blush(-32, -240, 11, "#ff6a4a", .6f)
            .Blush(58, -242, 7, "#ff6a4a", .6f)
            .Fill("#fff0c0>#d89a5a", Taper("-36,-222 8,-213 52,-223", 10), Skin.Soft, 2.4f);
        f.Part("mouth", "head", 18, -236).Free(c => { }).Fill("#8a3a48", Taper("-18,-240 4,-231 30,-231 50,-241", 2, 4.5f, 4.5f, 2), Skin.Flat, 0);
        foreach (var (x, y) in new[] { (-10f, -237f), (4f, -232f), (18f, -230f), (32f, -232f), (43f, -237f) })
            f["mouth"].Fill("#8a3a48", Taper(Near(x, y, 0, -6, 0, 6), 3), Skin.Flat, 0);
        f["mouth"].Casts = false;
        f.Part("eyes", "head", 14, -262)
            .Eye(-8, -262, 30, 36, "#ff8a1e", Mood.Calm, .12f, -1, "#fff6c8")
            .Eye(44, -264, 22, 33, "#ff8a1e", Mood.Calm, .07f, 1, "#fff6c8");
        f.Looks("#ff8a1e", "#fff6c8");
        f.Part("crown", "head", 10, -286)
            .Fill("#e8743a>#a83a50", "-40,-284! -58,-312 -50,-346! -30,-318 -10,-356! 10,-318 30,-356! 48,-318 70,-346! 76,-312 60,-284!", Skin.Gloss)
            .Fill(pumpkin, "-66,-288 -82,-310 -74,-346! -50,-326 -38,-300 -42,-280 -56,-280", Skin.Gloss, 2.8f)
            .Fill(pumpkin, "86,-288 102,-310 92,-344! 70,-326 58,-300 62,-280 76,-280", Skin.Gloss, 2.8f)
            .Fill(pumpkin, "-48,-284 -62,-314 -42,-354! -14,-326 -4,-300 -10,-277 -32,-277", Skin.Gloss, 2.8f)
            .Fill(pumpkin, "68,-284 80,-314 60,-354! 34,-326 22,-300 28,-277 52,-277", Skin.Gloss, 2.8f)
            .Fill(pumpkin, "-18,-280 -28,-314 9,-364! 46,-314 36,-280 9,-274", Skin.Gloss, 2.8f)
            .Fill("#fff8b0>#ffb03a", Star(9, -308, 15, 5, .5f), Skin.Flat, 2.4f)
            .Fill("#a8d070>#4f8a58", Taper("-60,-330 -84,-342 -86,-358 -74,-362", 6, 5, 4, 3), Skin.Soft, 2.2f);
        f.Part("armNear", "body", -44, -196).Fill(wood, Taper("-30,-198 -140,-206", 13, 10), Skin.Soft, 2.8f);
        foreach (var (x, y) in new[] { (-156f, -238f), (-172f, -220f), (-176f, -200f), (-164f, -180f), (-144f, -170f) })
            f["armNear"].Fill(straw, Leaf(-114, -203, x, y, 14), Skin.Soft, 2.4f);
        f["armNear"]
            .Fill(coat, "-40,-224 -84,-228 -124,-228! -132,-204 -124,-178! -116,-188 -106,-144! -94,-176 -84,-154! -70,-176 -40,-172", Skin.Cloth)
            .Fill(patch, Chip("-112,-206 -88,-208 -86,-186 -110,-184", 3), Skin.Cloth, 2.2f)
            .Seam("-116,-196 -108,-196", 2.4f)
            .Seam("-99,-213 -99,-204", 2.4f)
            .Seam("-90,-194 -82,-194", 2.4f);
        f.Stands().Point("Hit", "body", 4, -160).Point("Head", "head", 10, -306).Sized(.92f).Biped();
        // boo! The crow sleeps on
        f.Play("Idle", 3.4f, """
            heart.size 0:1 .24:1.14 .5:1.02 .8:1.1 1.2:1 1.74:1.5 2.2:1; lids.show 0:0 .9:1 1:0 2.5:1 2.66:0 2.8:1 2.9:0; fierce.show 0:0 1.7:1 2.2:0
            body.turn 0:-3 .9:3 1.55:-7 1.74:6! 2.2:5 2.8:-1; body.squash 1.4:0 1.58:.05 1.74:-.05! 1.9:.02 2.2:0 2.7:.03; head.turn .1:5 1:-5 1.55:8 1.74:-10! 2.15:-8 2.45:13 2.9:12
            armFar.turn .1:4 .9:-5 1.55:12 1.74:-34! 2.15:-31 2.6:12 3:10; armNear.turn .1:5 .9:-4 1.55:-12 1.74:36! 2.15:32 2.6:-14 3:-10
            pet.tall 0:1 .85:.92 1.7:1 2.55:.92; pet.y 1.72:0 1.84:-20 2:0! 2.05:0; crown.turn .2:-1 1.2:1.5 2:0; crown.y 1.7:0 1.82:-15 1.96:0! 2.5:4 3:2
            blaze.size 0:1 .3:1.1 .6:.96 .9:1.08 1.2:.98 1.6:.8 1.76:1.7! 2:1.2 2.15:1.4 2.6:.8 3:.9; wind.x 0:-.15
            """)
            // one leg is enough if it is proud
            .Play("Walk", .84f, """
                all.y 0:0 .16:0 .4:-44 .64:0!; all.squash .1:.09 .24:-.06 .44:0 .68:.08; all.turn .1:7 .4:2 .7:6
                armFar.turn .08:14 .38:-22 .66:12; armNear.turn .08:-14 .38:22 .66:-12; pet.y .1:4 .42:-16 .7:2
                pet.tall .1:.86 .42:1.1 .7:.9; head.turn .1:8 .42:-5 .7:7; crown.y .12:3 .46:-10 .7:2; wind.x 0:-.4
                """)
            // a weathercock in a storm
            .Play("Attack", 1, """
                fierce.show 0:0 .1:1 .8:0; 0; .16 all.squash .05 body -6; .3 all.x -14 all.squash .08 body -12 armFar 16 armNear 18 head 10
                .38 all.x -16 all.squash .09 body -14 armFar 18 armNear 20 head 12
                .45! all.x 52 all.squash -.05 body 12 armFar -8 armNear 8 head -8 crown.y -12; .56 all.x 58 body 9 armFar -12 armNear 12
                .74 all.x 30 body -6 armFar 10 armNear -10; .88 body 3; 1
                all.spin .2:0 .34:-.08 .44:1! .5:1 .74:2; pet.y 0:0 .38:0 .5:-80 .62:-92 .84:0! 1:0; pet.turn 0:0 .5:-20 .7:14 .84:0; !Attack .45
                """)
            // he takes off his crown, politely, and lets the night out of it
            .Play("Attack1", 1.2f, """
                fierce.show 0:0 .1:1 1:0; 0; .2 all.squash .08 body 8 head 12 armFar 30 armNear -30 blaze.size 1.2 heart.size 1.4
                .46 all.squash -.03 body -10 head -12 armFar -54 armNear 54 crown.y -46 blaze.size 1.8 heart.size 1.8
                .6 all.squash -.04 body -12 head -14 armFar -62 armNear 62 crown.y -58 blaze.size 2 heart.size 2
                .7! all.squash .12 body 14 head 14 armFar 34 armNear -34 crown.y 4 blaze.size .5 heart.size 2.4
                .8 all.squash -.03 body 9 head 8 armFar 20 armNear -20 blaze.size .6 heart.size 1.6; .98 body -3 head -4 blaze.size 1.2; 1.2
                pet.y 0:0 .6:0 .72:-50 .92:0! 1.2:0; !Attack .7
                """)
            // planted from above; then the crown; then the crow
            .Play("Meet", 1.2f, """
                joy.show 0:0 .8:1 1.1:0; all.y 0:-700 .24:0! 1.2:0; all.squash .23:-.1 .26:.16 .34:-.07 .42:.03 .5:0
                body.turn 0:0 .26:0 .32:12 .42:-10 .52:7 .62:-4 .72:0 1.2:0; armFar.turn 0:74 .4:74 .54:-16 .66:6 .8:-30 1:-24 1.2:0
                armNear.turn 0:-74 .4:-74 .54:16 .66:-6 .8:30 1:24 1.2:0; head.turn 0:16 .4:18 .56:-8 .72:6 .84:-6 1.2:0
                crown.y 0:-500 .5:-500 .72:0! 1.2:0; blaze.size 0:0 .7:0 .8:1.8 1.2:1; pet.y 0:-500 .66:-500 .94:0! 1.2:0
                pet.squash .93:0 .96:.2 1.08:0; heart.size 0:1 .7:1 .8:1.9 1.2:1
                """);
        return f.Beaten(150, "crown.y 0:0 .4:-40 1:-20; blaze.wide 0:1 .2:.3; blaze.tall 0:1 .2:.3", """
            armNear.turn 0:0 .2:30 .37:-74! .46:-60 .54:-74! 1:-72; armFar.turn 0:0 .2:-30 .37:40! 1:30; blaze.wide 0:1 .2:.2 1:0
            blaze.tall 0:1 .2:.2 1:0; pet.y 0:0 .2:-60 .5:-150 1:-220; pet.x 0:0 .5:-10 1:-40
            """);
    }
}
