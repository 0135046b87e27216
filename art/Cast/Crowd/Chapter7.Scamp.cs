/*
 * Builds the bat figure, which is set up with Flyer where the tree and the rabbit use Biped. Its
 * other parts hang from the body, except the cap, which hangs from the lantern. The lantern also
 * carries the glow, the splinter and the Shot point, so its turn aims them together. Wings, feet
 * and ears are declared before the body, and eyes, hat and lantern after it.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter7
{
    /// <summary>A bat that sneaks so well that it has to tell somebody.</summary>
    public static Figure Scamp()
    {
        const string fur = "#d09af6>#7440ba", wing = "#ff9fc9>#a8409f", arm = "#8a52cc>#4f2a86", pale = "#fff0ff>#e6c2f7", iris = "#ffb32e",
            acorn = "#e0a870>#9a5f50";
        var f = new Figure("Dark_Scamp") { RimColor = "#ffd0f0" };
        // The far wing is the smaller one, 1.02 against 1.24. The two lean opposite ways, 14 and
        // -10, and their turns in Walk and Meet have opposite signs as well; with equal signs they
        // would tilt to the same side instead of beating.
        f.Part("wingFar", "body", 30, -96).SkinWing(26, -92, 1.02f, 14, wing, arm, true);
        f.Part("wingNear", "body", -28, -96).SkinWing(-24, -90, 1.24f, -10, wing, arm);
        // Both feet are one part, so feet.turn swings them together and they cannot step singly.
        f.Part("feet", "body", 4, -54)
            .Fill(arm, Taper("-9,-60 -11,-49 -4,-43", 9, 8, 6), Skin.Soft, 2.4f)
            .Fill(arm, Taper("15,-60 15,-49 21,-44", 9, 8, 6), Skin.Soft, 2.4f);
        f.Part("earFar", "body", 40, -122)
            .Fill(fur, "26,-118 40,-150 66,-164! 64,-132 50,-106")
            .On("#ffb3d4>#d4569f", "36,-118 46,-142 60,-154! 58,-132 50,-114", 1);
        f.Part("earNear", "body", -18, -122)
            .Fill(fur, "-36,-106 -52,-142 -44,-172! -12,-152 8,-120")
            .On("#ffb3d4>#d4569f", "-28,-112 -41,-140 -37,-159! -16,-143 -4,-122", 1);
        f.Part("body", null, 2, -88)
            .Tint("#5a1f8f")
            .Fill(fur, "-46,-92 -36,-124 0,-138 38,-124 54,-96 46,-68 28,-56! 16,-52 4,-45! -8,-53 -20,-52! -36,-64", Skin.Soft)
            .On(pale, "-4,-70 26,-76 56,-82 38,-48 8,-42 -16,-48", 2.5f)
            .Blush(-18, -78, 8)
            .Blush(52, -82, 5)
            .Mouth(25, -76, 28, 14, true);
        f.Part("eyes", "body", 12, -98)
            .Eye(2, -99, 26, 31, iris, Mood.Angry, .1f, -1, "#fff9d8")
            .Eye(40, -102, 17, 28, iris, Mood.Angry, .05f, 1, "#fff9d8");
        f.Part("hat", "body", 4, -132)
            .Fill(acorn, "-28,-124! -26,-142 0,-154 28,-148 38,-128! 26,-134 4,-138 -16,-132", Skin.Soft, 2.8f)
            .Seam("-16,-138 -4,-146 8,-147", 2.4f)
            .Seam("4,-142 16,-145 26,-139", 2.4f)
            .Fill("#9a5f50>#5f3848", Taper("4,-150 2,-160 8,-168", 6, 5, 5.5f), Skin.Soft, 2.2f);
        // The pivot (6,-46) lies at the top, near the stalk, so the lantern swings below the body
        // like a pendulum.
        f.Part("lantern", "body", 6, -46)
            .Fill("#8a5a5c", Taper("6,-50 6,-40", 3), Skin.Flat, 1.2f)
            .Halo("#ffe27a", 6, -22, 32, .75f)
            .Fill("#fff8c8>#ffc24e", "-9,-36! 21,-36! 22,-22 6,-4! -10,-22", Skin.Jelly, 2.4f);
        f.Splinter("lantern", 6, -23, 8.5f, "#fffbd0>#ff9a1e", 4);
        f.Part("cap", "lantern", 6, -38).Fill(acorn, "-13,-34! -10,-44 6,-48 22,-44 25,-34! 6,-30", Skin.Soft, 2.4f);
        f.Point("Hit", "body", 4, -88).Point("Head", "body", 4, -136).Point("Shot", "lantern", 10, -20).Flyer();
        f.Also("Idle", "hat.turn -3 4 -3; feet.turn 8 -6 8");
        // on tiptoe through the air, wings half shut
        f.Also("Walk", """
            all.turn 10 6 10; all.y 0:0 .3:-4 .5:-20 .8:-4 1:0; wingNear.wide .6 .9 .6; wingFar.wide .6 .9 .6; wingNear.turn -30 10 -30
            wingFar.turn 30 -10 30; feet.turn 30 -20 30; lantern.turn 30 20 30; earNear.turn 14 20 14; earFar.turn -10 -4 -10
            """, .8f);
        // The lantern goes from 60 at .3 to -80 at .45, a sweep of 140, and the hat hops only
        // afterwards, at .54. Height starts and ends at -10, so the clip closes where it opened.
        f.Also("Attack", """
            all.y 0:-10 .3:-50 .45:-44 .62:-30 1:-10; all.turn 0:0 .3:-14 .45:8 1:0; lantern.turn 0:0 .3:60 .45:-80 .62:-40 .8:14 1:0
            hat.y 0:0 .45:0 .54:-12 .7:0 1:0
            """);
        // The wings stay folded at .4 until .34, while the bat sinks low. By .46 it has shot from
        // 16 to -50, with wings at 1.2, hat up 18 and body stretched to 1.08. These tracks share
        // the times .34 and .46, so shift them together.
        f.Also("Meet", """
            wingNear.wide 0:.4 .34:.4 .46:1.2 .7:1.06 1:1; wingFar.wide 0:.4 .34:.4 .46:1.2 .7:1.06 1:1
            wingNear.turn 0:-50 .34:-50 .46:30 .6:0 .74:30 1:0; wingFar.turn 0:50 .34:50 .46:-30 .6:0 .74:-30 1:0
            all.turn 0:12 .34:12 .46:-12 .8:-8 1:0; all.y 0:20 .34:16 .46:-50 .8:-40 1:-12; hat.y 0:0 .46:-18 .6:0 1:0
            body.tall 0:.9 .34:.9 .46:1.08 1:1
            """);
        return f.Thrown(92, "lantern.turn 0 60 -40 70");
    }
}
