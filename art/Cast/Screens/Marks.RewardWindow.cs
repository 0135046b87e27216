/*
 * Draws a starry crest with two sprays of laurel before rays and a halo, and gives it two
 * movements. The movement pop_up_in is played once and brings everything in, and Idle then goes
 * round. The last values of the first meet the opening ones of the second for the rays' turn and
 * fade and the halo's fade, so change them as pairs.
 */
using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Marks
{
    /// <summary>Behind the reward window: light bursts, and a crest with laurels lands on its ribbon. At the end the slots may come.</summary>
    public static Figure RewardWindow()
    {
        var f = new Figure("RewardWindow") { RimColor = "#ffe9c0" };
        f.Rays("rays", 0, 0, 330, "#ffc63d #ff9fc8 #ffc63d", 16, .5f, .7f);
        f.Glow("halo", null, 0, 0, 220, "#ffb52e", .1f, .8f);
        foreach (int s in new[] { -1, 1 })
        {
            var p = f.Part(s < 0 ? "leafNear" : "leafFar", "crest", s * 30, 20);
            // The sign s mirrors one spray into the other, and each further leaf sits higher and
            // further out. On the near side the fifth leaf runs from (-86, -34) to (-128, -86).
            for (int i = 0; i < 5; i++)
                p.Fill(i % 2 == 0 ? "#d8ff8a>#4fb45a" : "#b8f47a>#3f9f60",
                    Leaf(s * (38 + i * 12), 34 - i * 17, s * (84 + i * 11), 10 - i * 24, 26, s * -5), Skin.Soft, 2.6f);
            p.Sways(s * 130, -80, .3f);
        }
        f.Part("crest", null, 0, 40)
            .Fill("#fff3b0>#ff9f2a", Star(0, 0, 78, 5, .6f, -90, true), Skin.Gloss, 3.4f)
            .On("#fffbe0>#ffd25e", Star(0, 0, 50, 5, .6f, -90, true), 0, 0, .8f)
            .Fill("#b8fff4>#2f8af0", Oval(0, 0, 17, 17), Skin.Gloss, 2.8f)
            .On("#ffffff", Oval(-5, -6, 5, 4, -20));
        f.Flare("flare", null, 0, 0, 200, "#ffc63d");
        f.Sparks("spark", 0, 0, 14, "#ffc63d #ff8fb8 #7fd8ff");
        // The crest lands at .45. The leaves stay folded at 50 degrees until then and spring open
        // after it, and the sparks fly from the same moment. In Idle the rays turn by 22.5
        // degrees, a sixteenth of a circle to match the 16 given to Rays, so the round starts
        // again without a visible jump.
        return f.Once("pop_up_in", .3f, $"""
            crest.wide 0:2 .45:.9! .7:1.08 1:1; crest.tall 0:2 .45:.86! .7:1.1 1:1; crest.y 0:-90 .45:4! .7:-6 1:0
            crest.turn 0:-30 .45:0!; crest.fade 0:0 .2:1; leafNear.fade 0:0 .3:0 .5:1; leafFar.fade 0:0 .3:0 .5:1
            leafNear.turn 0:-50 .45:-50 .75:12 1:0; leafFar.turn 0:50 .45:50 .75:-12 1:0
            rays.show 0:1; rays.fade 0:0 .45:.4 .6:1 1:.9; rays.wide 0:.1 .45:.3! .8:1.1 1:1; rays.tall 0:.1 .45:.3! .8:1.1 1:1
            rays.turn 0:-15 1:0; halo.show 0:1; halo.fade 0:0 .45:.6 1:.8; halo.wide .45:.5 .8:1.2 1:1; halo.tall .45:.5 .8:1.2 1:1
            {Swell("flare", .4f, .98f, 1.1f, .3f, .2f, .6f, 30)}{Fly("spark", 14, .45f, 1, 250, 0, 1.3f)}
            !End 1
            """)
            .Round("Idle", 2.4f, $"""
                crest.squash 0:.01 .5:-.015; crest.turn .25:-1.5 .75:1.5; leafNear.turn .3:-3 .8:3; leafFar.turn .3:3 .8:-3; rays.show 0:1
                rays.turn 0:0 1:22.5; rays.fade 0:.9; halo.show 0:1; halo.fade 0:.8 .5:.6; {Twinkle("spark", 8, 190, 120, 4)}
                """);
    }
}
