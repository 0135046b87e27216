/*
 * Builds a clay scorpion with a chilli for a sting. The sting hangs from the tail and the tail
 * from the body, so their turns add up, and each claw is a part of its own that can strike alone.
 * The six legs are only two parts, a far and a near group of three. Points and Beast() follow the
 * drawing, and the moves come last and find the parts by name.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter2
{
    /// <summary>A scorpion of red clay that sharpened the wrong vegetable.</summary>
    public static Figure Scorpion()
    {
        const string clay = "#ff9470>#c8484a", deep = "#c8506a>#7c2a58", pale = "#ffd0a8>#ff9a7a", chilli = "#ff6a4a>#d01f3f",
            stem = "#b8e86a>#4a9a4a", iris = "#ffb22e";
        var f = new Figure("Fire_Scorpion") { RimColor = "#ffe2a8" };
        // Four ovals climb in an arc, each smaller than the last, from 17 to 13.5 across the long
        // half, and turned further, from 30 to 130. They form one stiff part: the whole tail turns
        // about its root, and only the sting bends separately.
        f.Part("tail", "body", -52, -40)
            .Fill(deep, Oval(-66, -50, 17, 15, 30))
            .Fill(clay, Oval(-84, -70, 16, 14.5f, 60))
            .Fill(deep, Oval(-88, -94, 14.5f, 13.5f, 95))
            .Fill(clay, Oval(-76, -116, 13.5f, 12.5f, 130));
        // Anchored at -72,-120, inside the last oval of the tail, so it stays joined when it
        // turns. The stem is filled after the chilli to cover its blunt end.
        f.Part("sting", "tail", -72, -120)
            .Fill(chilli, "-62,-132 -40,-140 -16,-132 0,-112 4,-92! -8,-102 -26,-110 -48,-112 -62,-118", Skin.Gloss)
            .Fill(stem, "-76,-124! -72,-138 -58,-140! -52,-130 -58,-124! -54,-114 -62,-110! -74,-114!", Skin.Soft, 2.6f);
        // In Attack this claw strikes second. It draws back to -44 at .52 and snaps to 20 at .68,
        // on the second cue, while clawNear does the same for the first cue at .36.
        f.Part("clawFar", "body", 44, -34)
            .Fill(deep, Taper("38,-40 58,-52 68,-66", 12, 11, 10), Skin.Soft, 2.8f)
            .Fill(deep, "60,-64 52,-84 62,-106 88,-114! 80,-96 78,-84! 90,-90 106,-88! 98,-66 80,-54", Skin.Soft)
            .On(pale, Oval(64, -88, 4.5f, 8, 14), 2, 0, .7f);
        f.Part("legFar", null, 8, -20)
            .Fill(deep, Taper("-24,-18 -22,-6 -28,1", 8, 7, 5), Skin.Soft, 2.4f)
            .Fill(deep, Taper("4,-18 8,-6 4,2", 8, 7, 5), Skin.Soft, 2.4f)
            .Fill(deep, Taper("32,-18 40,-8 38,1", 8, 7, 5), Skin.Soft, 2.4f);
        // The two dark and light ovals are the rear segments. They come before the large front
        // fill, which overlaps them and then takes the belly, the seam and the mouth.
        f.Part("body", null, 0, -20)
            .Fill(deep, Oval(-44, -36, 23, 21), Skin.Soft)
            .Fill(clay, Oval(-26, -40, 26, 26), Skin.Soft)
            .Fill(clay, "-30,-44 -20,-68 8,-78 38,-72 54,-50 48,-26 22,-12 -12,-14 -28,-26", Skin.Soft)
            .On(pale, "-8,-10! 10,-26 34,-28 60,-36! 50,-2! 0,-2!", 3)
            .Seam("-20,-62 -12,-70 -2,-73", 3)
            .Blush(-10, -32, 8, "#ffdc5e", .5f)
            .Blush(44, -36, 5, "#ffdc5e", .5f)
            .Mouth(20, -32, 18, 10, true);
        f.Part("eyes", "body", 12, -52)
            .Eye(2, -51, 23, 29, iris, Mood.Angry, .1f, -1, "#fffbe0")
            .Eye(36, -53, 16, 27, iris, Mood.Angry, .04f, 1, "#fffbe0");
        f.Part("legNear", null, -8, -16)
            .Fill(clay, Taper("-34,-18 -42,-8 -40,2", 9, 8, 6), Skin.Soft, 2.6f)
            .Fill(clay, Taper("-14,-14 -20,-4 -18,4", 9, 8, 6), Skin.Soft, 2.6f)
            .Fill(clay, Taper("8,-13 6,-3 10,4", 9, 8, 6), Skin.Soft, 2.6f);
        f.Part("clawNear", "body", 28, -22)
            .Fill(clay, Taper("20,-20 40,-10 58,-14", 13, 12, 12), Skin.Soft, 2.8f)
            .Fill(clay, "52,-6 50,-30 62,-50 82,-60 106,-54! 90,-42 84,-28! 98,-32 116,-22! 104,-2 82,6 64,4", Skin.Soft)
            .On(pale, Oval(68, -36, 6, 10, 34), 2, 0, .85f);
        // Shrinks the finished claw to .94 about 20,-20, where its arm starts, and shifts it by
        // 9,5. The points written above are therefore not its final place, and this must stay
        // after the last shape of the claw.
        f["clawNear"].Zoom(.94f, .94f, 20, -20, 9, 5);
        f.Splinter("body", -30, -60, 10.5f, "#fff8b0>#ffb82e", -20);
        f.Point("Hit", "body", 8, -42).Point("Head", "body", 12, -76).Sized(.9f).Beast();
        f.Also("Idle", "tail.turn -4 6 -4; sting.turn 6 -8 6; clawNear.turn 0 -8 0; clawFar.turn -6 4 -6");
        // The leg groups slide in opposite directions and lift in turn: the far one between 0 and
        // .5, the near one between .5 and 1. One group is thus on the ground at any time.
        f.Also("Walk", """
            legNear.x -7 7 -7; legNear.y 0:0 .5:0 .75:-5 1:0; legFar.x 7 -7 7; legFar.y 0:0 .25:-5 .5:0 1:0; body.turn 2 -2 2
            tail.turn -8 6 -8 6 -8; clawNear.turn -12 6 -12; clawFar.turn 6 -12 6
            """, .6f);
        // pinches left, pinches right
        f.Also("Attack", """
            !Attack .36; !Attack .68; all.x 0:0 .2:-8 .36:22 .52:10 .68:26 .82:18 1:0; all.y 0
            body.turn 0:0 .2:-6 .36:6 .52:-4 .68:6 1:0; clawNear.turn 0:0 .2:-46 .36:14 .56:6 1:0; clawNear.x 0:0 .2:-14 .36:22 .56:0 1:0
            clawNear.tall 0:1 .2:1.2 .36:.84 .5:1 1:1; clawFar.turn 0:0 .36:-10 .52:-44 .68:20 .86:4 1:0
            clawFar.x 0:0 .52:-14 .68:24 .86:0 1:0; clawFar.tall 0:1 .52:1.2 .68:.84 .82:1 1:1
            tail.turn 0:0 .2:-12 .36:10 .52:-12 .68:12 1:0; sting.turn 0 20 -10 20 0
            """, 1f);
        // The claws wave in turn: at .2 the near one is up at -60 with the far one at -20, and at
        // .35 they have changed places.
        f.Also("Meet", """
            clawNear.turn 0:0 .2:-60 .35:-20 .5:-60 .65:-20 1:0; clawFar.turn 0:0 .2:-20 .35:-50 .5:-20 .65:-50 1:0
            sting.turn 0 -40 20 -30 0
            """);
        // The second script holds its last pose. By about .4 the claws have reached 14 and 62, and
        // from there they hardly change, with the far claw left 16 lower.
        return f.Thrown(46, "sting.turn 0 -50 30 -50; clawNear.turn 0 60 20 70; clawFar.turn 0 -60 -20 -70", """
            tail.turn 0:0 .22:16 .4:-34! 1:-30; sting.turn 0:0 .4:-30 1:-36; clawNear.turn 0:0 .22:-40 .38:14! 1:14
            clawFar.turn 0:0 .22:-40 .38:62! 1:58; clawFar.y 0:0 .38:16! 1:16
            """);
    }
}
