/*
 * Builds an ice crystal in three layers, a low stump behind, the tall body with a frozen berry in
 * it, and small spikes in front. All three stand on a pivot at ground level, so scaling shrinks
 * them towards the ground. Idle shows the whole crystal breathing, Idle1 just the remains.
 */
using Art.Cast.Bosses;

namespace Art.Cast.Trials;

public static partial class IceQueen
{
    /// <summary>Five of these hold a piece of last summer each. As long as one stands, she cannot melt.</summary>
    public static Figure Crystal()
    {
        var f = new Figure("Water_IceQueen_Crystal") { RimColor = "#ffffff" };
        const string block = "#ffffff>#c8ecff>#6fa8ee";
        f.Part("stump", null, 0, 0)
            .Fill(block, Chip("-70,4 -84,-26 -52,-50 -34,-28 -8,-62 20,-30 48,-54 82,-24 70,4", 4), Skin.Gloss)
            .On("#ffffff", Chip("-52,-46 -40,-28 -60,-12", 2), 0, 0, .7f);
        // Order matters here: the berry, its leaf and its seeds are laid on the ice first, and the
        // white streak and the glint come after them, so the berry seems to lie inside.
        f.Part("body", null, 0, 0)
            .Halo("#8fd8ff", 0, -120, 150, .5f)
            .Fill(block, Chip("-46,0 -58,-110 -34,-196 4,-240 42,-194 60,-106 46,0", 5), Skin.Gloss)
            .On("#ffffff", Chip("-42,-6 -54,-108 -32,-190 -22,-108 -20,-6", 3), 0, 0, .4f)
            .On("#4a88e0", Chip("28,-6 34,-106 28,-190 56,-106 44,-6", 3), 0, 0, .25f)
            .On("#ff6f8f>#e03a60", "-18,-112 0,-122 22,-114 26,-92 4,-60 -18,-88", 1.2f, .85f)
            .On("#6fd07a", Star(4, -116, 16, 5, .5f), 1, 0, .85f)
            .On("#fff0a0", Oval(-4, -96, 2.4f, 3.4f))
            .On("#fff0a0", Oval(8, -92, 2.4f, 3.4f))
            .On("#fff0a0", Oval(2, -80, 2.4f, 3.4f))
            .On("#ffffff", Taper("-12,-210 -4,-150 -10,-60", 3, 8, 2), 1.5f, 0, .8f)
            .On("#ffffff", Star(20, -170, 17, 4, .2f), .4f);
        f.Part("front", null, 0, 0)
            .Fill(block, Chip("-74,5 -70,-40 -52,-66 -36,-36 -26,5", 4), Skin.Gloss, 2.8f)
            .Fill(block, Chip("20,5 28,-50 48,-84 68,-42 72,5", 4), Skin.Gloss, 2.8f)
            .On("#ffffff", Chip("30,-46 46,-78 44,-4 26,-4", 2), 0, 0, .5f);
        // Both points hang on the body and move with it. Idle1 hides the body by scaling it to 0
        // in both directions instead of fading it, and lowers the front to half, which leaves the
        // stump in view.
        return f.Point("Hit", "body", 0, -120)
            .Point("Head", "body", 0, -240)
            .Play("Idle", 2, "body.tall 0:1 1:1.015; body.wide 0:1 1:.99; front.tall 0:1 1:1.02")
            // before the game and after it: only a stump
            .Play("Idle1", 2, "body.tall 0:0; body.wide 0:0; front.tall 0:.5; stump.tall 0:.7 1:.72");
    }
}
