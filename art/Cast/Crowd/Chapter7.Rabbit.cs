/*
 * Builds the rabbit figure, with a moon floating by its ears and a mallet in its far arm. The
 * mallet is a child of that arm and the arm a child of the body, so a blow is the sum of their
 * turns. Parents are named by string, so the far arm, the ears and the mallet can be declared
 * before the body they lead back to, while face, apron and near limbs follow it. The attack lands
 * at .45, where far arm, body and the whole figure reach their furthest forward values; keys at
 * .46 squash the body and whip the ears back.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter7
{
    /// <summary>The moon rabbit. Its ears hold a moon of their own; the mallet is for the rice.</summary>
    public static Figure Rabbit()
    {
        const string dough = "#fffdf4>#ffe2b4", lilac = "#ffc0a8>#f0606e", pink = "#ffd0e0>#f08ab8", wood = "#ffdca0>#c88a5c", iris = "#7a4fe0";
        var f = new Figure("Light_Rabbit") { RimColor = "#c8f4ff" };
        f.Part("tail", "body", -42, -24).Tint("#c8703f").Fill(dough, Oval(-49, -22, 12, 11), Skin.Soft, 2.8f);
        // The head and both bands are laid out level and share one turn of 22 about (79,-88),
        // almost the middle of the 58 by 33 box, so they tilt on the spot and stay lined up. The
        // middle of the box's right edge, (108,-87.5), lands near (105.7,-76.7), and the oval at
        // (105,-78) closes that end with the same tilt. Change the turn and the oval has to be
        // moved by hand.
        f.Part("mallet", "armFar", 58, -34)
            .Fill("#d89a6a>#8a5458", Taper("50,-18 74,-78", 7.5f, 7.5f), Skin.Soft, 2.4f)
            .Fill(wood, Box(50, -104, 58, 33, 9).Turn(22, 79, -88), Skin.Soft, 3)
            .On("#c0805a", Box(50, -104, 7, 40).Turn(22, 79, -88))
            .On("#c0805a", Box(96, -110, 7, 50).Turn(22, 79, -88))
            .Seam("70,-92 80,-88 90,-84", 2.6f, .4f)
            .Fill("#fff0c8>#e8b47c", Oval(105, -78, 6, 14.5f, 22), Skin.Soft, 2.2f);
        f.Part("armFar", "body", 40, -40).Tint("#c8703f").Fill(dough, Taper("38,-40 50,-38 58,-36", 14, 13, 14), Skin.Soft, 2.8f);
        f.Part("legFar", null, 18, -8).Tint("#c8703f").Fill(dough, Oval(24, -4, 17, 8.5f), Skin.Soft, 2.8f);
        f.Part("earFar", "body", 26, -82)
            .Tint("#c8703f")
            .Fill(dough, Taper("26,-78 46,-100 54,-130 36,-156", 16, 24, 25, 15), Skin.Soft, 2.8f)
            .On(pink, Taper("40,-98 52,-120 48,-142 38,-152", 3, 11, 11, 4), 1.4f);
        f.Part("earNear", "body", -12, -82)
            .Tint("#c8703f")
            .Fill(dough, Taper("-12,-78 -36,-100 -47,-132 -26,-160", 18, 27, 28, 17), Skin.Soft, 2.8f)
            .On(pink, Taper("-28,-96 -42,-120 -40,-144 -28,-156", 3, 12, 12, 5), 1.4f);
        // Pivot, halo and splinter share the centre (6,-126), so moon.turn spins them on the spot
        // instead of swinging them round. Meet can therefore end at 360 and look just as it did at
        // 0.
        f.Part("moon", "body", 6, -126).Halo("#fff2b0", 6, -126, 44, .75f).Casts = false;
        f.Splinter("moon", 6, -126, 15, "#fff6b8>#ffc83d", 8);
        f.Part("body", null, 0, -8)
            .Tint("#c8703f")
            .Fill(dough, "-50,-34 -44,-66 -16,-90 26,-90 50,-68 56,-34 40,-6 4,-2 -36,-6", Skin.Soft)
            .Blush(-18, -38, 9)
            .Blush(46, -40, 6)
            .Mouth(17, -38, 12, 6, bend: .4f)
            .Free(c =>
            {
                using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#f07fa8") };
                c.DrawPath(Blob("13,-45 18,-47 23,-45 18,-41"), p);
            });
        f.Part("apron", "body", 0, -26)
            .Fill(lilac, "-49,-28! 4,-18 55,-29! 42,-5 4,-1 -38,-5", Skin.Cloth, 2.6f)
            .On("#fff6c8", Oval(4, -10, 8, 7))
            .On("#ffb0a0", Oval(8, -12, 7, 6));
        f.Part("eyes", "body", 14, -56).Eye(-3, -57, 22, 28, iris, look: .1f, lash: -1).Eye(36, -59, 16, 26, iris, look: .06f, lash: 1);
        f.Part("rice", "body", -22, -46).Fill("#ffffff>#fff0d0", Oval(-24, -47, 3, 4.6f, 40), Skin.Flat, 1.6f);
        f.Part("band", "body", 4, -76)
            .Fill(lilac, "-47,-68 -24,-83 6,-87 36,-83 53,-70! 51,-62 30,-74 4,-77 -24,-73 -46,-59", Skin.Cloth, 2.6f)
            .Seam("-32,-76 -28,-70 -30,-66", 2.6f)
            .Seam("-6,-84 -2,-79 -4,-75", 2.6f)
            .Seam("24,-83 26,-78 22,-74", 2.6f)
            .Fill(lilac, "-42,-68! -60,-84 -72,-78! -62,-70 -74,-58! -54,-56", Skin.Cloth, 2.4f);
        f.Part("legNear", null, -16, -8).Tint("#c8703f").Fill(dough, Oval(-12, -3, 19, 9), Skin.Soft, 2.8f).Seam("0,-6 3,-3 1,2", 2.4f);
        f.Part("armNear", "body", -36, -36).Tint("#c8703f").Fill(dough, Taper("-38,-42 -46,-34 -46,-26", 14, 14, 14), Skin.Soft, 2.8f);
        // Shot belongs to the mallet and is carried by the swing: in Attack the arm goes from -92
        // at .3 to 52 at .45, 144 degrees, while mallet.turn stays 0 to keep the mallet firm in
        // the hand.
        f.Point("Hit", "body", 4, -44).Point("Head", "body", 4, -90).Point("Shot", "mallet", 92, -84).Sized(.88f).Biped();
        f.Also("Idle", "moon.y 0 -5 0; moon.turn -6 6 -6; earNear.turn 0 -3 0; earFar.turn 0 3 0; body.wide 1 1.02 1");
        // The five listed heights fall on the quarters of the clip, so the body is 1.05 tall at
        // the top of each hop, at .25 and .75, and .95 on the ground. Writing both ears before one
        // .turn gives them the same track.
        f.Also("Walk", """
            all.y 0:0 .25:-12 .5:0 .75:-12 1:0; body.tall .95 1.05 .95 1.05 .95; earNear,earFar.turn -8 4 -8 4 -8; moon.y 0 5 0 5 0
            armFar.turn -10 10 -10
            """);
        // up with the mallet, down on the rice; light flies
        f.Also("Attack", """
            armFar.turn 0:0 .3:-92 .45:52 .62:49 .8:0 1:0; armFar.y 0:0 .3:-20 .45:0 1:0; armNear.turn 0:0 .3:-60 .45:20 1:0
            body.turn 0:0 .3:-12 .45:12 .62:9 1:0; body.tall 0:1 .3:1.1 .46:.8 .6:1.03 1:1; body.wide 0:1 .3:.95 .46:1.14 .6:.98 1:1
            all.x 0:0 .3:-8 .45:18 .62:14 1:0; all.y 0:0 .3:-18 .45:0 1:0; earNear,earFar.turn 0:0 .3:14 .46:-20 .64:10 1:0
            moon.y 0:0 .3:8 .46:-12 .7:0 1:0; mallet.turn 0
            """);
        f.Also("Meet", """
            moon.y 0 -14 0 -8 0; moon.turn 0 180 360; armFar.turn 0:0 .2:-30 .35:10 .5:-30 .65:10 .8:0 1:0; earNear.turn 0 -8 4 -6 0
            earFar.turn 0 8 -4 6 0
            """);
        return f.Thrown(50, "earNear.turn 0 -24 14 -24; earFar.turn 0 24 -14 24; moon.y 0 -16 0 -20; mallet.turn 0 40 -20 50");
    }
}
