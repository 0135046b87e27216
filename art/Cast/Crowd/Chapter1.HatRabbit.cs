/*
 * Builds a rabbit in a tall hat as a new Figure on each call. Parts are made from back to front,
 * each with a name, a parent and an anchor point, and the parent chain runs body, head, hat, ears.
 * After the drawing come the splinter, the lift of the hat group, the named points and Biped(),
 * and only then the moves. The move scripts address parts by the same names, so renaming a part
 * means changing every script that uses it. The result of Thrown is what the caller gets.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter1
{
    /// <summary>A rabbit whose hat is two sizes too big: the ears went through the lid.</summary>
    public static Figure HatRabbit()
    {
        const string fur = "#ffffff>#ffe6c8", pink = "#ffd0cc>#ff8f9c", felt = "#f4806a>#b03a50", lining = "#8ce8d4>#2f9a9c",
            gold = "#fff0a0>#f0a032", iris = "#2f8fe0";
        var f = new Figure("Nature_HatRabbit") { RimColor = "#d8f0ff" };
        // The parent is given by name, and "body" is named here before that part is made. Far
        // limbs can therefore come ahead of the body in the list and still hang from it.
        f.Part("tail", "body", -26, -22).Tint("#d8703f").Fill(fur, Puff(-33, -21, 13, 12, 7, 3), Skin.Soft, 2.8f);
        f.Part("armFar", "body", 16, -38).Tint("#d8703f").Fill(fur, Taper("16,-38 28,-33 33,-24", 11, 11, 12), Skin.Soft, 2.6f);
        f.Part("legFar", null, 12, -16).Tint("#d8703f").Fill(fur, "6,-22 20,-22 24,-12 40,-9 42,-1 32,3 8,3 3,-8", Skin.Soft, 2.8f);
        f.Part("body", null, 0, -14)
            .Tint("#d8703f")
            .Fill(fur, "-26,-18 -20,-42 2,-50 20,-42 26,-20 16,-6 -14,-6")
            .On("#ffffff", Oval(8, -22, 13, 14), 5, 0, .8f);
        f.Part("legNear", null, -10, -18)
            .Tint("#d8703f")
            .Fill(fur, "-26,-20 -14,-29 -1,-22 1,-13 18,-11 23,-3 16,4 -20,4 -27,-5")
            .Seam("9,-9 13,-4 12,2", 2.6f)
            .Seam("1,-9 5,-4 4,2", 2.6f);
        // A second drawing of the near leg, stretched out with the sole showing, which only Attack
        // brings in. It hangs from the body while legNear has no parent, so the lean of the body
        // carries the kick along but leaves the standing leg alone.
        var kick = f.Part("kick", "body", -6, -20)
            .Tint("#d8703f")
            .Fill(fur, "-14,-32 2,-35 30,-34 50,-38 52,-54 62,-62 73,-54 75,-34 70,-16 58,-14 50,-22 28,-18 0,-10", Skin.Soft, 2.8f)
            .Fill(pink, Oval(66, -30, 5, 8), Skin.Soft, 1.6f)
            .Fill(pink, Oval(64, -50, 3.4f, 4), Skin.Soft, 1.4f);
        kick.Hidden = true;
        kick.Casts = false;
        f.Part("armNear", "body", -17, -40).Tint("#d8703f").Fill(fur, Taper("-17,-40 -21,-30 -13,-22", 12, 12, 13), Skin.Soft, 2.6f);
        // Both ears hang from the hat and not from the head. When Meet lifts the hat by 26 they go
        // up with it, and their own turns are added on top.
        f.Part("earFar", "hat", 20, -112)
            .Tint("#d8703f")
            .Fill(fur, "10,-106 12,-134 22,-156 36,-160 40,-146 36,-126 26,-104", Skin.Soft, 2.8f)
            .On(pink, "17,-106 20,-132 28,-149 34,-150 34,-136 26,-110", 1.2f);
        // The last fill is the folded tip. It comes after the pink so that it covers the upper end
        // of the inner ear.
        f.Part("earNear", "hat", -8, -112)
            .Tint("#d8703f")
            .Fill(fur, "-20,-104 -32,-134 -36,-158 -22,-166 -8,-150 0,-126 4,-104", Skin.Soft, 2.8f)
            .On(pink, "-14,-106 -25,-134 -28,-154 -18,-156 -10,-142 -5,-108", 1.2f)
            .Fill(fur, "-37,-150 -32,-168 -16,-168 -9,-154! -26,-151 -38,-136 -52,-122 -62,-126 -60,-140", Skin.Soft, 2.8f);
        f.Part("head", "body", 2, -44)
            .Tint("#d8703f")
            .Fill(fur, "-36,-80 -42,-62 -43,-52! -50,-44! -38,-38 -22,-32 2,-30 28,-33 43,-41! 53,-48! 46,-56 45,-66 42,-80 4,-94")
            .Blush(-18, -44, 8)
            .Blush(40, -48, 5)
            .Mouth(19, -43, 13, 8)
            .Fill("#ffffff>#ffe9dc", Box(15, -43.5f, 8, 8, 2), Skin.Flat, 1.6f)
            .Fill(pink, "13,-52 19,-54 25,-52 19,-46", Skin.Gloss, 1.8f);
        f.Part("eyes", "head", 12, -58).Eye(-4, -59, 23, 32, iris, look: .12f).Eye(36, -60, 16, 30, iris, look: .06f);
        // The order matters: the lining lies behind the crown, the gold band follows the crown it
        // sits on, and the brim comes last to cover the lower edge of both. The band is drawn from
        // -40 to 48, wider than the crown, so it relies on On keeping to the fill just before it.
        f.Part("hat", "head", 2, -78)
            .Fill(lining, "-32,-126! -20,-134 18,-136 40,-128! 20,-120 -16,-119", Skin.Cloth)
            .Fill(felt, "-33,-78 -32,-100 -36,-127! -12,-119 18,-119 44,-128! 40,-100 39,-80 4,-70", Skin.Cloth)
            .On(gold, "-40,-97! -12,-87 18,-87 48,-98! 48,-78 18,-72 -12,-72 -40,-80!")
            .Fill(felt, "-64,-84 -56,-91 -32,-88! -10,-80 16,-80 38,-89! 60,-93 69,-87 62,-77 32,-69 -14,-68 -52,-74", Skin.Cloth)
            .On("#ffc0a8", Taper("-56,-83 -16,-75 22,-75 61,-85", 1, 4, 4, 1), 1, 0, .7f);
        f.Splinter("hat", 8, -88, 10);
        f.Zoom("hat,earFar,earNear,splinter,spent", 1, 0, 0, 0, -8); // clear of the eyes
        f.Point("Hit", "body", 6, -34).Point("Head", "hat", 4, -118).Sized(.86f).Biped();
        f.Also("Idle", """
            earNear.turn 0:0 .4:0 .48:-12 .56:5 .64:0 1:0; earFar.turn 0:0 .5:0 .56:9 .64:0 1:0; hat.y 0:0 .7:2.5 .78:-1 .86:0 1:0
            head.turn 0 3 0
            """);
        // One hop per round. The body squashes to .76 tall and 1.14 wide at .12, leaves the ground
        // after .14, peaks at 34 up at .45 (minus is up) and lands at .78. Each track ends on the
        // value it started with, so the round can repeat without a jump.
        f.Move("Walk", .7f, """
            !Move .14; all.y 0:0 .14:0 .45:-34 .78:0 1:0; all.tall 0:.94 .12:.76 .3:1.12 .55:1 .8:.82 .92:1.04 1:.94
            all.wide 0:1.03 .12:1.14 .3:.93 .55:1 .8:1.1 1:1.03; hat.y 0:0 .14:3 .5:-9 .8:4 1:0; hat.turn 0:0 .5:-6 .8:3 1:0
            earNear,earFar.turn 0:0 .3:-18 .6:12 .82:-8 1:0; legNear.turn 0:0 .3:34 .6:-24 .8:0 1:0
            legFar.turn 0:0 .3:26 .6:-30 .8:0 1:0; armNear.turn 0 -30 20 0; tail.turn 0 10 0
            """);
        // The cue at .45 falls on the furthest reach: all.x 44, all.y -40 and kick.wide 1.12 share
        // that time, so move them together. legNear hides and kick shows at .37, and both swap
        // back at .7; if these times drift apart, the rabbit has two near legs or none.
        f.Move("Attack", .9f, """
            !Attack .45; all.x 0:0 .26:-6 .45:44 .6:40 1:0; all.y 0:0 .3:0 .45:-40 .58:-34 .74:0 1:0
            body.turn 0:0 .1:14 .26:30 .45:-34 .6:-28 .8:4 1:0; head.turn 0:0 .26:16 .45:14 .6:12 1:0
            hat.turn 0:0 .26:10 .45:-12 .6:-4 1:0; hat.y 0:0 .26:2 .45:-12 .7:3 1:0; armNear.turn 0:0 .2:-50 .45:60 .6:50 1:0
            armFar.turn 0:0 .2:20 .45:-60 1:0; legNear.turn 0:0 .26:14 .36:-30 1:0; legNear.show 0:1 .37:0 .7:1; kick.show 0:0 .37:1 .7:0
            kick.wide 0:.4 .37:.6 .45:1.12 .6:1 .7:.6 1:1; kick.turn 0:20 .45:22 .7:30 1:0; legFar.turn 0:0 .45:30 .6:26 .8:0 1:0
            earNear,earFar.turn 0:0 .26:20 .45:-24 .7:12 1:0
            """);
        // The hat is off from about .32 to .62, and the far arm holds at -110 over nearly the same
        // span, so it seems to do the lifting. The hat then drops 3 too low at .74 before it
        // settles, and the whole body dips to .92 at .8 in answer.
        f.Move("Meet", 1.2f, """
            hat.y 0:0 .2:0 .32:-26 .62:-26 .74:3 .8:0 1:0; hat.x 0:0 .2:0 .34:16 .62:16 .74:0 1:0
            hat.turn 0:0 .2:0 .34:22 .62:22 .74:0 1:0; body.turn 0:0 .2:-4 .4:26 .58:26 .76:-3 .9:0 1:0; head.turn 0:0 .4:8 .6:8 .8:0 1:0
            armNear.turn 0:0 .22:-40 .6:-50 .8:0 1:0; armFar.turn 0:0 .3:-110 .62:-110 .76:0 1:0
            earNear,earFar.turn 0:0 .36:16 .6:10 .78:-14 1:0; all.tall 0:1 .74:1 .8:.92 .9:1.03 1:1
            """);
        return f.Thrown(50, "earNear,earFar.turn 0 24 -14 24");
    }
}
