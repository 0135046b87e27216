/*
 * Builds a mossy rhino calf on four legs. The chain that matters is daisy on horn on head on body:
 * a toss of the head carries the flower, and the daisy's own track adds a swing on top of that.
 * The legs have no parent, so they stay put while the body alone moves. Points, size and Beast are
 * set after the parts, and the clips then address parts by name, with all for the whole figure.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter4
{
    /// <summary>A round calf of moss. The daisy on its horn decides where it goes.</summary>
    public static Figure Rhino()
    {
        // low is the darker paint of the two far legs, which sets them back from the near ones in
        // hide.
        const string hide = "#62ccc8>#22648a", horn = "#fff4dc>#d8b890", moss = "#d4f57a>#5cb450", low = "#2f7a94>#224a70",
            petal = "#ffffff>#ffc8dc", iris = "#d8568a";
        var f = new Figure("Nature_Rhino") { RimColor = "#f0ffd0" };
        f.Part("tail", "body", -64, -56)
            .Fill(hide, Taper("-58,-58 -74,-60 -80,-48", 9, 8, 6), Skin.Soft, 2.6f)
            .Fill(moss, Oval(-82, -42, 8, 10, 20), Skin.Cloth, 2.4f);
        // The four leg names are the same in Turtle, which also ends its setup with Beast. Treat
        // them as a fixed set, not as free labels.
        f.Part("hindFar", null, -24, -22).Fill(low, "-38,-30 -10,-30 -10,-4 -14,2 -36,2 -40,-4");
        f.Part("foreFar", null, 28, -22).Fill(low, "16,-30 44,-30 44,-4 40,2 18,2 14,-4");
        // The pale patch reaches down to y 0, while the body ends at about -10. It relies on On
        // keeping paint inside the filled outline.
        f.Part("body", null, -8, -28)
            .Fill(hide, "-70,-46 -62,-86 -28,-106 16,-104 44,-82 50,-48 36,-20 -8,-10 -52,-18")
            .On("#b4f4e4", "-60,-10! -20,-24 20,-24 56,-44! 60,0! -50,0!", 4);
        // The upper edge follows the back and the lower one hangs in uneven tongues. Cap, dots and
        // stalk of the toadstool belong to the same part, so they shift with the rug when Walk
        // moves it by 3.
        f.Part("rug", "body", -20, -90)
            .Fill(moss, "-72,-60! -70,-90 -42,-114 -6,-118 22,-108! 18,-84 6,-78! -2,-90 -14,-74! -26,-64 -34,-66! -40,-82 -52,-66! -60,-54!",
                Skin.Cloth, 2.8f)
            .On("#f0ffb0", Oval(-40, -100, 16, 6, -30), 4, 0, .6f)
            .Fill("#ffb0b8>#e8486a", "-60,-104 -54,-116 -42,-118 -32,-110! -44,-102", Skin.Gloss, 2.2f)
            .On("#fff4e0", Oval(-50, -111, 3, 2.2f))
            .On("#fff4e0", Oval(-41, -112, 2.4f, 1.8f))
            .Fill("#fff4e4>#f0cca8", "-50,-104 -42,-104 -40,-94 -50,-94", Skin.Soft, 2);
        // The claws are small ovals centred on y 0 and 1, so they reach just below the foot, which
        // ends at 4.
        f.Part("hindNear", null, -40, -26)
            .Fill(hide, "-60,-36 -40,-42 -22,-32 -24,-4 -28,4 -54,4 -58,-4")
            .Fill(horn, Oval(-34, 0, 5, 4.5f), Skin.Soft, 1.8f)
            .Fill(horn, Oval(-46, 1, 5, 4.5f), Skin.Soft, 1.8f);
        f.Part("foreNear", null, 10, -26)
            .Fill(hide, "-8,-36 12,-40 30,-30 29,-4 25,4 -1,4 -5,-4")
            .Fill(horn, Oval(19, 0, 5, 4.5f), Skin.Soft, 1.8f)
            .Fill(horn, Oval(7, 1, 5, 4.5f), Skin.Soft, 1.8f);
        f.Part("earFar", "head", 56, -98).Fill(hide, "48,-96 52,-114 66,-118! 72,-104 62,-90", Skin.Soft, 2.8f);
        // Seven more parts depend on this one, directly or through the horn: eyes, both ears, horn
        // and daisy follow its turn, and so do the Head and Shot points.
        f.Part("head", "body", 26, -64)
            .Tint("#2f4f8f")
            .Fill(hide, "-8,-70 0,-96 28,-108 56,-104 74,-86 92,-72 98,-52 84,-36 50,-30 14,-34 -4,-48")
            .On("#b4f4e4", "10,-26! 34,-50 64,-52 108,-66! 104,-20!", 3)
            .Seam("2,-48 6,-40 14,-36", 2.8f)
            .Free(c =>
            {
                using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#2f5f78") };
                c.DrawPath(Oval(90, -60, 2.4f, 3.4f, -16), p);
            })
            .Blush(14, -52, 8)
            .Blush(76, -54, 5)
            .Mouth(56, -47, 18, 9);
        f.Part("eyes", "head", 36, -72).Eye(27, -73, 22, 29, iris, look: .12f, lash: -1).Eye(61, -77, 15, 26, iris, look: .06f, lash: 1);
        f.Part("earNear", "head", 8, -94)
            .Fill(hide, "0,-90 -14,-102 -18,-120 -4,-122 12,-112 18,-98", Skin.Soft, 2.8f)
            .On("#ffc8cc>#e88fa0", "4,-96 -8,-106 -12,-116 0,-114 12,-104", 1);
        f.Part("horn", "head", 80, -82)
            .Fill(horn, "70,-80! 76,-102 92,-122 104,-124! 104,-104 98,-78! 84,-72", Skin.Gloss)
            .Seam("76,-92 88,-86 100,-90", 2.6f, .4f)
            .Seam("82,-104 92,-100 102,-104", 2.6f, .4f);
        // Pivots at 100,-122, close to the tip of the horn at 104,-124, so the stem stays planted
        // while the flower swings.
        f.Part("daisy", "horn", 100, -122)
            .Fill(moss, Taper("98,-112 100,-124 106,-134", 4, 3.6f, 3), Skin.Soft, 1.8f)
            .Fill("#b8e86a>#4fae4a", "100,-122! 112,-124 118,-116! 108,-114", Skin.Cloth, 1.8f)
            .Fill(petal, Star(107, -141, 20, 7, .66f, -80, soft: true), Skin.Soft, 2.4f);
        // Shares its centre, 107,-141, with the petals above and so fills the heart of the flower.
        // Move one and the other must follow.
        f.Splinter("daisy", 107, -141, 7.5f, "#fff6a0>#ffb02e", 4);
        // Shot hangs on the horn and not on the daisy, so the flower's wide swings do not shift
        // it.
        f.Point("Hit", "body", 4, -60).Point("Head", "head", 36, -106).Point("Shot", "horn", 112, -112).Sized(.92f).Beast();
        f.Also("Idle", "daisy.turn -10 12 -10; earNear.turn 0:0 .4:0 .47:-16 .54:0 1:0; tail.turn -10 14 -10");
        // all.squash is .05 when all.y is 0 and -.03 when it is -7: pressed together on the
        // ground, stretched at the top of the bob. Both tracks need the same number of values to
        // stay in step.
        f.Also("Walk", "daisy.turn 16 -14 16 -14 16; all.turn -4 4 -4; all.y 0 -7 0 -7 0; all.squash .05 -.03 .05 -.03 .05; rug.y 0 3 0 3 0", .8f);
        // The daisy goes further than the head and the same way, -30 with -26 and 44 with 20, then
        // whips back to -20 at .6 while the head is still at 12.
        f.Also("Attack", """
            head.turn 0:0 .28:-26 .45:20 .6:12 1:0; all.x 0:0 .28:-14 .45:14 .65:10 1:0; daisy.turn 0:0 .28:-30 .45:44 .6:-20 .8:10 1:0
            tail.turn 0:0 .28:-30 .45:30 1:0
            """);
        // The lids are shown from .32 to .7, just while the daisy swings to and fro over the
        // raised head.
        f.Also("Meet", """
            head.turn 0:0 .2:8 .36:-16 .5:-12 .64:-16 .8:0 1:0; daisy.turn 0:0 .3:20 .44:-20 .58:20 .72:-10 1:0; lids.show 0:0 .32:1 .7:0
            all.y 0
            """);
        // The flower is left hanging at 70 and is not brought back to 0.
        return f.Thrown(58, "daisy.turn 0 40 -40 50; earNear.turn 0 -30 10 -30", "daisy.turn 0 30 70");
    }
}
