/*
 * Builds a tortoise with a volcano for a shell, a puff of smoke and a marshmallow on a stick.
 * Smoke, treat, head and tail hang on the body, and eyes and brows on the head, so drawing in the
 * head takes the face with it. The four legs have no parent, and the clips turn or squash them on
 * their own. The parts are set up first, then the points and Beast, then the clips. Attack, Meet
 * and Thrown all use the same move, the head pulled back by about 35 and down by about 12.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter5
{
    /// <summary>An old tortoise with a small volcano, and the sense to toast something on it.</summary>
    public static Figure Turtle()
    {
        const string skin = "#ffc08a>#e0705a", pale = "#fff0d0>#ffc8a0", rock = "#a878a0>#5a3468", scute = "#c888a8>#7a4478",
            lava = "#fff08a>#ff7a2e", low = "#b05a5c>#743a58", iris = "#3f9fb8";
        var f = new Figure("Fire_Turtle") { RimColor = "#ffd890" };
        f.Part("tail", "body", -72, -26).Fill(skin, "-66,-34 -86,-34 -104,-20! -84,-16 -64,-18", Skin.Soft, 2.8f);
        f.Part("hindFar", null, -26, -18).Fill(low, "-40,-28 -14,-28 -12,-4 -16,2 -38,2 -42,-4");
        f.Part("foreFar", null, 34, -18).Fill(low, "20,-28 46,-28 48,-4 44,2 22,2 18,-4");
        // Two puffs are joined into one shape and share a single fill, while the small one above
        // is a fill of its own. Walk, Idle and Attack scale or turn the whole part from its pivot
        // near the crater.
        f.Part("smoke", "body", -4, -146)
            .Fill("#fff0ea>#dcb4cc", Puff(-6, -162, 19, 13, 7, 4).Plus(Puff(-26, -184, 14, 11, 7, 6)), Skin.Cloth, 2f)
            .Fill("#fff0ea>#dcb4cc", Puff(-46, -202, 9, 7, 6, 2), Skin.Cloth, 1.8f);
        // The box is turned by 33 about 38,-177, its own middle: 27 + 22 / 2 and -190 + 26 / 2.
        // The toasted spot has the same 33, so change both angles together.
        f.Part("treat", "body", 10, -132)
            .Fill("#b8805a>#6f4450", Taper("6,-122 36,-168", 4.5f, 4), Skin.Soft, 2f)
            .Fill("#ffffff>#ffe0d0", Box(27, -190, 22, 26, 8).Turn(33, 38, -177), Skin.Soft, 2.6f)
            .On("#d8905a", Oval(30, -166, 12, 9, 33), 3, 0, .9f);
        // Two skin fills, neck first and skull over it. The neck reaches back to x 38, well behind
        // the rock's edge at 64, so no gap opens when the head moves forward by a few units.
        f.Part("head", "body", 54, -48)
            .Tint("#c8403f")
            .Fill(skin, Taper("38,-34 58,-46 72,-62", 32, 28, 28), Skin.Soft)
            .Fill(skin, "46,-82 54,-106 78,-116 104,-108 118,-88 116,-66 98,-52 70,-50 50,-62")
            .On(pale, "56,-46! 70,-66 96,-72 126,-84! 126,-40!", 3)
            .Seam("56,-112 64,-118 74,-119", 2.4f, .4f)
            .Blush(66, -66, 8)
            .Blush(111, -70, 4.5f)
            .Mouth(94, -65, 24, 0, bend: .34f)
            .Free(c =>
            {
                // Both nostrils are drawn with one paint, which is made and disposed within the
                // callback.
                using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#a84a4c") };
                c.DrawPath(Oval(110, -79, 1.8f, 2.6f, -10), p);
                c.DrawPath(Oval(104, -80, 1.8f, 2.6f, -10), p);
            });
        f.Part("eyes", "head", 84, -86).Eye(75, -86, 22, 27, iris, Mood.Calm, .12f, -1).Eye(106, -90, 14, 24, iris, Mood.Calm, .06f, 1);
        // A part apart from the eyes, so Meet can lift the brows by 6 without moving the eyes.
        f.Part("brows", "head", 84, -104)
            .Fill("#fffaf0>#e8d4e0", "60,-100! 66,-110 80,-110 90,-101! 78,-103 68,-102", Skin.Soft, 2)
            .Fill("#fffaf0>#e8d4e0", "98,-104! 106,-111 116,-106 119,-98! 110,-102", Skin.Soft, 1.8f);
        // The order of fills builds the mountain: belly, rock, lava, then the crater rim, which
        // spans y -152 to -136 and hides the upper edge of the lava at about -142. The plates
        // along the bottom come last and cover the foot of the rock. The thin cracks are Tapers
        // with widths 1, 4, 1, pointed at both ends.
        f.Part("body", null, 0, -30)
            .Fill(pale, "-78,-30 -40,-18 20,-18 54,-30 40,-10 -60,-10", Skin.Soft)
            .Fill(rock, Chip("-84,-32 -72,-70 -44,-104 -28,-142 24,-142 36,-108 56,-74 64,-34 30,-22 -50,-22", 8), Skin.Hewn)
            .On("#ff9a3d", Taper("-58,-56 -44,-70 -48,-86", 1, 4, 1), .4f)
            .On("#ff9a3d", Taper("38,-58 30,-74 36,-88", 1, 4, 1), .4f)
            .On("#ff9a3d", Taper("-20,-40 -12,-50 -18,-62", 1, 4, 1), .4f)
            .Fill(lava, """
                -34,-142! -2,-132 30,-142! 28,-124 22,-112! 20,-96 12,-92 8,-104! 4,-112 -2,-106! -4,-74 -14,-68 -18,-82!
                -18,-104 -26,-110! -30,-124
                """, Skin.Gloss, 2.8f)
            .On("#fffbd0", Taper("-14,-126 -12,-100 -12,-80", 3, 4, 3), 1, 0, .9f)
            .On("#fffbd0", Taper("14,-126 15,-112 14,-102", 3, 4, 3), 1, 0, .9f)
            .Fill(scute, Chip("-40,-146 -24,-152 20,-152 34,-146 30,-136 -36,-136", 5), Skin.Hewn, 2.6f)
            .Fill("#ffe06a>#ff7a2e", Oval(-3, -147, 22, 4.5f), Skin.Flat, 1.6f)
            .Halo("#ffb23d", -3, -152, 30, .6f)
            .Fill(scute, Chip("-90,-34 -66,-44 -58,-20 -80,-16", 6), Skin.Hewn, 2.6f)
            .Fill(scute, Chip("-64,-42 -26,-40 -24,-14 -58,-18", 6), Skin.Hewn, 2.6f)
            .Fill(scute, Chip("-24,-39 16,-39 18,-14 -22,-13", 6), Skin.Hewn, 2.6f)
            .Fill(scute, Chip("18,-39 52,-43 56,-18 20,-14", 6), Skin.Hewn, 2.6f)
            .Fill(scute, Chip("54,-42 72,-36 68,-18 58,-17", 5), Skin.Hewn, 2.6f);
        // Set at y -27, in the middle of the row of plates and not up at the crater.
        f.Splinter("body", -4, -27, 9.5f, "#fff3a0>#ffae2e", 6);
        f.Part("hindNear", null, -50, -18)
            .Fill(skin, "-70,-26 -50,-32 -34,-24 -35,-4 -39,4 -64,4 -68,-4")
            .Seam("-45,-5 -43,-1 -44,4")
            .Seam("-55,-5 -53,-1 -54,4");
        f.Part("foreNear", null, 26, -18).Fill(skin, "8,-26 28,-32 46,-24 46,-4 42,4 14,4 10,-4").Seam("35,-5 37,-1 36,4").Seam("25,-5 27,-1 26,4");
        // Shot is just above the crater and belongs to the body, so it rises and sinks when Attack
        // squashes and stretches the shell.
        f.Point("Hit", "body", 10, -60).Point("Head", "head", 80, -114).Point("Shot", "body", 0, -156).Beast();
        // Smoke widens as it rises, from .8 at the low point to 1.08 at the top. The treat gets
        // one small turn between .5 and .85.
        f.Also("Idle", """
            smoke.y 4 -6 4; smoke.wide .8 1.08 .8; smoke.tall .85 1.1 .85; treat.turn 0:0 .5:0 .6:-8 .75:-8 .85:0 1:0; head.x 0 2 0
            head.turn -2 3 -2
            """, 2.4f);
        // Legs swing in diagonal pairs: foreNear with hindFar, foreFar with hindNear the opposite
        // way. The smoke leans between -30 and -20, back from the head, as if trailing behind.
        f.Also("Walk", """
            all.turn -1.5 1.5 -1.5; head.x -3 4 -3; head.turn 0 3 0; smoke.turn -30 -20 -30; treat.turn -6 6 -6
            foreNear,hindFar.turn 20 -20 20; foreFar,hindNear.turn -20 20 -20
            """, 1f);
        // pulls the head in like a cork, and up it goes
        f.Also("Attack", """
            head.x 0:0 .28:-34 .44:-34 .56:4 .7:0 1:0; head.y 0:0 .28:12 .44:12 .56:-2 1:0; head.turn 0:0 .28:10 .45:6 .56:-10 1:0
            body.tall 0:1 .3:.86 .45:1.16 .6:1 1:1; body.wide 0:1 .3:1.06 .45:.96 .6:1 1:1; body.turn 0; all.x 0
            all.y 0:0 .3:0 .45:-8 .55:0 1:0; smoke.tall 0:.9 .3:.2 .48:2 .7:1.3 1:.9; smoke.wide 0:.9 .3:.3 .48:1.6 .7:1.3 1:.9
            treat.y 0:0 .4:0 .56:-60 .76:0 1:0; treat.turn 0:0 .4:0 .76:360 1:360; foreNear,foreFar,hindNear,hindFar.turn 0
            foreNear,foreFar,hindNear,hindFar.tall 0:1 .3:.8 .45:1.1 .6:1 1:1; lids.show 0:0 .26:1 .52:0
            """, 1f);
        // Begins with the head inside and the lids shut, pushes out past its place to 6 at .5 and
        // settles at .6. The lids are open by .56, when the brows are highest.
        f.Also("Meet", """
            all.y 0; head.x 0:-36 .3:-36 .5:6 .6:0 1:0; head.y 0:12 .3:12 .5:-2 .6:0 1:0; lids.show 0:1 .56:0
            brows.y 0:0 .56:-6 .8:-6 1:0; smoke.tall .6 1.3 .8
            """);
        // In the second string the smoke is gone by .5, when the head is in, the shell has sunk by
        // 16 and the near legs lie at 70 with the far ones at -70. The fade waits until .75, so
        // this pose can be seen first.
        return f.Thrown(76, "smoke.show 0; treat.turn 0 60 20 70; head.x 0 -24 -10 -24", """
            head.turn 0; head.x 0:0 .3:0 .5:-36 1:-36; head.y 0:0 .3:0 .5:14 1:14; smoke.show 0:1 .5:0; all.turn 0:0 .3:-8 .5:4 .6:0 1:0
            all.y 0:0 .3:-6 .5:16 1:16; foreNear,hindNear.turn 0:0 .5:70 1:70; foreFar,hindFar.turn 0:0 .5:-70 1:-70
            all.fade 0:1 .75:1 1:0
            """);
    }
}
