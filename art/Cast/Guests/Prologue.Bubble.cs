/*
 * Builds a speech bubble holding two dots with a star between them. The three are separate
 * children of the body, so they hop one by one in both clips but grow and shrink with the bubble.
 */
namespace Art.Cast.Guests;

public static partial class Prologue
{
    /// <summary>What the great ones say: something with a star in it.</summary>
    public static Figure Bubble()
    {
        const string paper = "#fffdf4>#ffeed4";
        var f = new Figure("Story_Bubble") { RimColor = "#ffffff" };
        f.Part("body", null, 0, 0)
            .Fill(paper, "-20,-30! -64,-36 -92,-62 -92,-100 -62,-126 0,-132 62,-126 92,-100 92,-62 62,-36 12,-30! 2,-18 -18,2!", Skin.Flat, 3.2f);
        f.Part("one", "body", -44, -80).Fill("#a99cf8>#5f50d0", Oval(-44, -80, 11, 11), Skin.Gloss, 2.2f);
        f.Part("two", "body", 0, -80).Fill("#fff08a>#f5a82e", Star(0, -80, 20, 5, .55f, soft: true), Skin.Gloss, 2.4f);
        f.Part("three", "body", 44, -80).Fill("#a99cf8>#5f50d0", Oval(44, -80, 11, 11), Skin.Gloss, 2.2f);
        // The hops start .15 apart and last .4, so they overlap, and then rest until 1.4. Idle1
        // pops the bubble up past full size, hops twice and shrinks it to 0 at 2.
        return f.Play("Idle", 1.5f, "one.y 0:0 .2:-12 .4:0 1.4:0; two.y .15:0 .35:-12 .55:0 1.4:0; three.y .3:0 .5:-12 .7:0 1.4:0")
            .Once("Idle1", 2, """
                all.wide 0:0 .12:1.15 .2:.95 .3:1 1.8:1 2:0; all.tall 0:0 .12:1.15 .2:.95 .3:1 1.8:1 2:0
                one.y .3:0 .5:-12 .7:0 1.1:0 1.3:-12 1.5:0; two.y .45:0 .65:-12 .85:0 1.25:0 1.45:-12 1.65:0; two.turn .45:0 .65:20 .85:0
                three.y .6:0 .8:-12 1:0 1.4:0 1.6:-12 1.8:0
                """);
    }
}
