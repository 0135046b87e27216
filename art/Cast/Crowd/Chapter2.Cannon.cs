/*
 * Builds a stove on two wheels, with a barrel for a mouth and a smoking chimney for a hat. A local
 * function draws both wheels, while the rest is laid down part by part between the two calls. The
 * wheels have no parent, so the body can swell, tilt and hop without lifting them. Blob() is
 * called before the moves, and many scripts hold channels of "all" at a constant value, so that
 * the motion comes from body, hat and smoke instead.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter2
{
    /// <summary>A stove that has eaten well and means to say so.</summary>
    public static Figure Cannon()
    {
        const string iron = "#dcecff>#7a94dc", dark = "#8a9ae0>#4a4a9c", brass = "#ffe2a0>#e88f3c", iris = "#f2a02e";
        var f = new Figure("Fire_Cannon") { RimColor = "#ffd8a8" };
        // Draws one wheel round x,y, which is also the anchor given to Part, so a turn spins it in
        // place. It captures f and dark, and so must stand after both.
        void Wheel(string name, float x, float y, float r, string paint)
        {
            var w = f.Part(name, null, x, y)
                .Fill(paint, Oval(x, y, r, r), Skin.Steel, 2.8f)
                .Fill(dark, Oval(x, y, r * .68f, r * .68f), Skin.Soft, 2f);
            // Four bars across the full width make eight spokes: turns of 0, 45, 90 and 135 are
            // enough, as 180 would repeat the first. They reach .6 of the radius, inside the dark
            // disc of .68; for r = 19 that is 11.4 within 12.92.
            for (int k = 0; k < 4; k++)
                w.Fill(paint, Taper($"{Num(x - r * .6f)},{Num(y)} {Num(x + r * .6f)},{Num(y)}", 4).Turn(k * 45, x, y), Skin.Soft, 1.2f);
            // The hub comes last to hide the place where the bars cross.
            w.Fill(paint, Oval(x, y, r * .24f, r * .24f), Skin.Steel, 1.8f);
        }
        // The far wheel is made before the body and the near one only after the face, which puts
        // the stove between them. Moving either call changes what covers what.
        Wheel("wheelFar", 34, -13, 14, "#d88a4c>#8a4a48");
        f.Part("hat", "body", -26, -98)
            .Fill(dark, "-37,-92! -36,-126 -20,-126 -18,-92!", Skin.Steel, 2.8f)
            .Fill(brass, "-46,-122 -28,-128 -9,-122 -12,-113 -43,-113", Skin.Steel, 2.6f)
            .Fill(iron, "-44,-126! -28,-146! -12,-126!", Skin.Steel, 2.6f);
        // The smoke hangs from the hat, and the hat from the body, so it picks up the movement of
        // both before its own tracks apply.
        f.Part("smoke", "hat", -26, -140)
            .Fill("#fff6ee>#e8c8dc", Puff(-34, -154, 15, 11, 7, 4), Skin.Cloth, 2f)
            .Fill("#fff6ee>#e8c8dc", Puff(-50, -168, 9, 7, 6, 2), Skin.Cloth, 1.8f);
        f.Part("body", null, 0, -20)
            .Fill(iron, "-58,-54 -50,-86 -22,-104 14,-106 42,-90 52,-60 44,-30 16,-12 -24,-12 -50,-28", Skin.Gloss)
            .On(brass, Taper("-60,-36 -20,-24 20,-24 56,-38", 7), .4f)
            .On("#fff3c8", Oval(-44, -36, 2.2f, 2.2f))
            .On("#fff3c8", Oval(-26, -31, 2.2f, 2.2f))
            .Seam("-44,-80 -34,-92 -20,-98", 3);
        f.Part("door", "body", -24, -58)
            .Fill(brass, "-46,-60 -42,-76 -24,-82 -6,-76 -3,-58 -8,-42 -24,-36 -41,-42", Skin.Steel, 2.6f)
            .Fill("#7a2a4a>#4a1c48", "-38,-60 -34,-70 -24,-74 -13,-70 -10,-58 -14,-47 -24,-43 -35,-47", Skin.Flat, 2f);
        f.Splinter("door", -24, -59, 10.5f, "#ffd08a>#ff4a2e", 8);
        // The barrel is a part of its own so that the moves can squeeze it apart from the body.
        // Attack narrows it to .62 at .3 and widens it to 1.4 at the .45 cue. The "Shot" point is
        // tied to it and goes along.
        f.Part("mouth", "body", 30, -58)
            .Fill(iron, "14,-74 36,-82 58,-84 60,-36 38,-32 16,-40", Skin.Gloss, 2.8f)
            .On(brass, Box(30, -90, 7, 64))
            .Fill(brass, Oval(62, -60, 15, 28), Skin.Steel, 2.8f)
            .Fill("#7a2a4a>#3c1840", Oval(64, -60, 9.5f, 20), Skin.Flat, 2f)
            .Halo("#ff9a3d", 64, -52, 14, .75f);
        f.Part("eyes", "body", 12, -92).Eye(4, -94, 23, 28, iris, look: .12f).Eye(36, -95, 17, 26, iris, look: .08f);
        f.Part("brows", "body", 12, -112)
            .Fill(dark, Taper("-10,-110 4,-115 17,-109", 4, 8, 6), Skin.Soft, 2)
            .Fill(dark, Taper("27,-110 38,-114 47,-108", 5, 7, 3.5f), Skin.Soft, 2);
        Wheel("wheelNear", -16, -16, 19, brass);
        f.Point("Hit", "body", 0, -56).Point("Head", "body", 4, -106).Point("Shot", "mouth", 76, -62).Hard().Sized(.94f).Blob();
        // "all" is held at full size, and the breathing is done by body.tall and body.wide, so the
        // wheels keep their shape. The hat shrinks to .96 while the body grows to 1.04.
        f.Also("Idle", """
            all.tall 1; all.wide 1; body.tall 1 1.04 1; body.wide 1 1.02 1; hat.tall 1 .96 1; smoke.y 4 -6 4; smoke.tall .8 1.1 .8
            smoke.wide .8 1.1 .8; smoke.turn -6 8 -6; mouth.wide 1 1.04 1; brows.y 0:0 .6:0 .7:-3 .85:0 1:0
            """);
        // The wheels go from 0 to 360, which looks the same at both ends, so the round closes
        // without a jerk. The body bobs twice in that time while all.y stays at 0 and keeps the
        // wheels on the ground.
        f.Also("Walk", """
            all.tall 1; all.wide 1; all.y 0; all.x 0; wheelNear,wheelFar.turn 0 180 360; body.y 0 -5 0 -5 0; body.turn -3 3 -3
            hat.turn 4 -4 4; smoke.turn -30 -20 -30; smoke.wide .7 1.1 .7 1.1 .7
            """, .8f);
        // the burp: everything goes to the belly, then to the neighbour
        f.Also("Attack", """
            !Attack .45; all.y 0; all.turn 0; all.tall 1; all.wide 1; all.x 0:0 .3:-4 .45:6 .52:-16 .7:-10 1:0
            body.tall 0:1 .3:1.2 .45:.9 .58:1.06 1:1; body.wide 0:1 .3:1.14 .45:1.04 .58:.97 1:1; body.turn 0:0 .3:-12 .45:-7 .52:-12 1:0
            mouth.wide 0:1 .3:.62 .45:1.4 .6:1 1:1; mouth.tall 0:1 .3:.8 .45:1.26 .6:1 1:1; hat.y 0:0 .45:0 .52:-18 .66:0 1:0
            hat.turn 0:0 .5:-16 .7:6 1:0; wheelNear,wheelFar.turn 0:0 .45:60 .6:-80 1:0; brows.y 0:0 .3:4 .46:-8 .7:-6 1:0
            smoke.wide 0:1 .3:.2 .52:1.6 1:1; smoke.tall 0:1 .3:.2 .52:1.6 1:1
            """, .9f);
        f.Also("Meet", """
            all.tall 1; all.wide 1; all.y 0; body.y 0 -10 0 -8 0; body.turn 0 -8 6 -4 0; hat.y 0 -14 0 -10 0; mouth.wide 1 .8 1.2 .9 1
            wheelNear,wheelFar.turn 0 180 0; brows.y 0 -6 0 -6 0
            """);
        // The second script ends as a wreck and not at rest: the wheels have slid to -30 and 30,
        // the body has sunk to .66 tall and 1.18 wide, and the smoke is gone from .3 on.
        return f.Thrown(60, "wheelNear,wheelFar.turn 0 300; hat.turn 0 -16 -8 -20; smoke.show 0; mouth.wide 1 .7", """
            all.tall 1; all.wide 1; all.turn 0:0 .3:-8 .55:10 .75:-4 1:0; body.tall 0:1 .3:1.1 .7:.68 1:.66; body.wide 0:1 .7:1.16 1:1.18
            wheelNear.x 0:0 .3:0 .7:-26 1:-30; wheelNear.turn 0 0 -100 -120; wheelFar.x 0:0 .4:0 .8:26 1:30; wheelFar.turn 0 0 140
            smoke.show 0:1 .3:0; hat.turn 0 10 26
            """);
    }
}
