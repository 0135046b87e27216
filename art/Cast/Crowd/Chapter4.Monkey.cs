/*
 * Builds a monkey with a vine tail, a leaf skirt and hat, and a rattle of nuts in its far hand.
 * The parts form chains: rattle on armFar on body, and eyes, ears and hat on head on body, so a
 * turn high in a chain carries what hangs below it. Both legs have no parent and keep their place
 * when only the body moves. Biped follows the parts and points, and the clips then add the rattle,
 * skirt, tail and hat movements by name.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter4
{
    /// <summary>A monkey of the vines, one half of a very small band.</summary>
    public static Figure Monkey()
    {
        const string fur = "#f0b878>#b8684a", skin = "#fff2dc>#ffd0a0", leaf = "#b8ea72>#3f9a5c", vine = "#7fc05a>#3f7f52",
            nut = "#e8b070>#8f5540", iris = "#3f9f6a";
        var f = new Figure("Nature_Monkey") { RimColor = "#f4ffd0" };
        // Seven points and seven widths, from 9 at the root down to 5 at the curled end. Where
        // Taper gets a single width, it serves for the whole line, so a point added here needs a
        // width as well.
        f.Part("tail", "body", -16, -20)
            .Fill(vine, Taper("-14,-18 -44,-10 -68,-30 -66,-62 -46,-74 -34,-60 -42,-50", 9, 9, 8.5f, 8, 7.5f, 7, 5), Skin.Soft, 2.8f)
            .Fill(leaf, "-64,-40! -84,-44 -96,-34! -84,-26 -70,-30", Skin.Cloth, 2.4f)
            .Fill(leaf, "-62,-70! -72,-88 -88,-88! -82,-74 -70,-66", Skin.Cloth, 2.4f);
        // Names armFar as its parent although that part is declared further down, so the link has
        // to be made by name and not at this call.
        f.Part("rattle", "armFar", 68, -52)
            .Fill("#c89060>#7a4a3c", Taper("66,-42 82,-78", 6.5f, 6.5f), Skin.Soft, 2.4f)
            .Fill(nut, Oval(74, -94, 13, 13), Skin.Gloss, 2.4f)
            .Fill(nut, Oval(102, -84, 13, 13), Skin.Gloss, 2.4f)
            .Fill(nut, Oval(95, -106, 14, 14), Skin.Gloss, 2.6f)
            .Fill("#9a5f48>#5f343c", "81,-110 90,-121 102,-120 109,-108 96,-103", Skin.Soft, 2);
        // Hung on the rattle, so it goes along with arm and rattle both. The Attack tracks reach
        // it under the name splinter and not under the part's name.
        f.Splinter("rattle", 89, -90, 11, "#fff8b0>#ffc22e", 24);
        f.Part("armFar", "body", 20, -40)
            .Fill(fur, Taper("18,-38 40,-32 60,-42", 12, 11, 10), Skin.Soft, 2.8f)
            .Fill(skin, Oval(67, -46, 9, 9), Skin.Face, 2.6f);
        // The leg names are shared with MiniGolem, which is also finished with Biped. Keep them as
        // they are unless that call is known not to need them.
        f.Part("legFar", null, 12, -16)
            .Fill(fur, Taper("12,-18 22,-10 20,-4", 12, 11, 9), Skin.Soft, 2.6f)
            .Fill(skin, "10,-6 26,-8 38,-3 34,3 12,3", Skin.Face, 2.6f);
        f.Part("body", null, 0, -18).Fill(fur, "-24,-20 -20,-44 0,-54 20,-46 26,-22 14,-8 -14,-8").On(skin, Oval(6, -22, 14, 16), 1.4f);
        // The hem alternates between low tips and high notches, such as 18,-2 and 8,-12, which
        // cuts one outline into separate leaves.
        f.Part("skirt", "body", 0, -22)
            .Fill(leaf, "-28,-26! 0,-20 30,-27! 34,-10! 22,-16 18,-2! 8,-12 0,1! -8,-12 -18,-1! -20,-14 -34,-8!", Skin.Cloth, 2.6f)
            .Seam("-18,-20 -20,-12 -20,-6", 2.4f)
            .Seam("0,-18 0,-10 0,-5", 2.4f)
            .Seam("18,-20 19,-12 18,-7", 2.4f);
        f.Part("legNear", null, -12, -16)
            .Fill(fur, Taper("-12,-18 -20,-10 -16,-4", 13, 12, 10), Skin.Soft, 2.8f)
            .Fill(skin, "-28,-6 -12,-9 4,-4 2,4 -26,4", Skin.Face, 2.6f);
        f.Part("earFar", "head", 44, -80).Fill(fur, Oval(52, -82, 13, 15), Skin.Soft, 2.8f).On("#ffb8a0>#f0807a", Oval(54, -81, 7, 9), 1);
        f.Part("earNear", "head", -36, -78).Fill(fur, Oval(-44, -80, 16, 17), Skin.Soft, 2.8f).On("#ffb8a0>#f0807a", Oval(-45, -79, 9, 10), 1);
        // Pivots at 2,-52, near the neck, so a nod swings the crown, at about y -124, much further
        // than the chin.
        f.Part("head", "body", 2, -52)
            .Tint("#c8503f")
            .Fill(fur, "-42,-80 -36,-108 -6,-124 26,-120 48,-102 50,-74 38,-54 6,-46 -28,-54")
            .On(skin, "-26,-84 -16,-104 4,-104 14,-96 26,-104 42,-100 48,-82 52,-60 26,-42 -14,-46 -26,-62", .8f)
            .Blush(-14, -64, 8)
            .Blush(43, -68, 5)
            .Mouth(18, -64, 26, 15)
            .Free(c =>
            {
                // The paint belongs to a single run of the callback and serves both nostrils
                // before it is disposed.
                using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#8a4a44") };
                c.DrawPath(Oval(15, -73, 2, 1.6f), p);
                c.DrawPath(Oval(22, -73, 2, 1.6f), p);
            });
        f.Part("eyes", "head", 10, -84).Eye(-2, -85, 21, 27, iris, look: .12f).Eye(33, -87, 15.5f, 26, iris, look: .06f);
        // The brim runs across the forehead from x -46 to 54, wider than the skull at that height,
        // and the tips above it are leaves like those of the skirt.
        f.Part("hat", "head", 2, -112)
            .Fill(leaf,
                "-46,-92! -44,-112 -26,-126! -20,-118 -14,-138! 0,-126 10,-144! 18,-126 34,-134! 36,-120 54,-108! 54,-94! 34,-106 4,-110 -26,-104",
                Skin.Cloth, 2.8f)
            .Seam("-14,-112 -15,-122 -14,-130", 2.4f)
            .Seam("10,-113 11,-126 10,-136", 2.4f)
            .Seam("32,-110 33,-120 33,-128", 2.4f);
        f.Part("armNear", "body", -18, -44)
            .Fill(fur, Taper("-18,-44 -34,-36 -38,-22", 13, 12, 11), Skin.Soft, 2.8f)
            .Fill(skin, Oval(-38, -17, 9, 8.5f), Skin.Face, 2.6f);
        // Shot sits among the nuts and hangs on the rattle, so its place depends on the turn of
        // the arm and of the rattle at that moment.
        f.Point("Hit", "body", 4, -40).Point("Head", "head", 4, -122).Point("Shot", "rattle", 92, -96).Biped();
        // The shaking is packed between .3 and .6 and the arm is still for the rest of the round.
        // Arm and rattle turn the same way at each beat, -12 with -14 and then 8 with 14, so the
        // swings add up.
        f.Also("Idle", """
            tail.turn -5 7 -5; armFar.turn 0:0 .3:0 .36:-12 .42:8 .48:-12 .54:8 .6:0 1:0
            rattle.turn 0:0 .36:-14 .42:14 .48:-14 .54:14 .6:0 1:0; skirt.turn 0 2 0; earNear.turn 0
            """);
        // Two hops to a round, against one swing of the skirt there and back. First and last
        // values match in each track, so the round closes without a jerk.
        f.Also("Walk", "skirt.turn 6 -6 6; rattle.turn -14 14 -14 14 -14; tail.turn -12 12 -12; all.y 0 -8 0 -8 0");
        // shakes, shakes, and points: the nuts flash, and it flashes over there too
        f.Also("Attack", """
            armFar.turn 0:0 .1:-40 .17:-10 .24:-44 .31:-14 .45:10 .6:8 1:0; armFar.y 0:0 .2:-8 .45:-4 1:0
            rattle.turn 0:0 .1:20 .17:-24 .24:24 .31:-24 .45:14 .6:8 1:0; splinter.wide 0:1 .3:1 .45:2 .6:1.3 .8:1 1:1
            splinter.tall 0:1 .3:1 .45:2 .6:1.3 .8:1 1:1; all.y 0:0 .1:-8 .17:0 .24:-8 .31:0 .4:-18 .48:0 1:0; skirt.turn 0 8 -8 10 -4 0
            tail.turn 0:0 .3:-20 .45:20 1:0
            """);
        // The arm goes up to -50 by .2 and stays near there until .8, so the rattle shakes
        // overhead.
        f.Also("Meet", "rattle.turn 0 24 -24 24 -24 24 0; armFar.turn 0:0 .2:-50 .8:-46 1:0; skirt.turn 0 8 -8 8 -8 0; hat.turn 0 -4 4 -4 0");
        // The tail does not come back: it whips to 98 at .38 and rests at 94, and the rattle stays
        // turned by 46.
        return f.Thrown(62, "rattle.turn 0 60 -30 60; skirt.turn 0 10 -6 10; earNear.turn 0",
            "tail.turn 0:0 .2:30 .38:98! 1:94; rattle.turn 0:0 .4:40 1:46");
    }
}
