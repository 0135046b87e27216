/*
 * Builds and returns one new figure: a tree on two boots with a worm tucked into its crown. Parts
 * are added under a name with a parent's name and a pivot, and their shapes use the same
 * coordinates as the pivots, with y more negative the higher they sit. Worm and twig are children
 * of the crown and the apples are painted on it, so one hat track moves them together. The clips
 * address parts by name, so renaming a part means changing its tracks too.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter7
{
    /// <summary>An apple tree that bought boots and is not going to take them off for anyone.</summary>
    public static Figure FruitTree()
    {
        const string bark = "#f4c08c>#b46e58", leaf = "#c4fa86>#66dc72", light = "#f4ffa0>#b4f264", apple = "#ff8f7a>#dc2f4f",
            boot = "#ffd85e>#f0962e", iris = "#3f8fc8";
        var f = new Figure("Nature_FruitTree") { RimColor = "#d0fff0" };
        // An apple is two ovals set .34 r either side of x and tilted 8 and -8, and the dip on top
        // comes from their overlap. With x 22, y -146 and r 10 the lobes centre on 18.6 and 25.4,
        // and the stalk runs from (22,-151) to (24,-161). The stalk goes on first, so the lobes
        // cover its foot.
        void Apple(Part p, float x, float y, float r) =>
            p.Fill("#9a5f48", Taper($"{x},{y - r * .5f} {x + 2},{y - r * 1.5f}", 3.4f, 2.8f), Skin.Flat, 1.4f)
                .Fill(apple, Oval(x - r * .34f, y, r * .74f, r * .92f, 8).Plus(Oval(x + r * .34f, y, r * .74f, r * .92f, -8)), Skin.Gloss, 2.4f);
        f.Part("armFar", "body", 30, -58)
            .Fill(bark, Taper("28,-56 46,-58 58,-72", 10, 8, 6), Skin.Soft, 2.6f)
            .Fill(light, "56,-68! 58,-86 72,-92! 76,-78 68,-68", Skin.Cloth, 2.4f);
        // The blob is outlined around 0 and then moved by x, while the two boxes add x themselves,
        // so the three stay together only while they use the same x. For -14 the blob spans -31 to
        // 17 and the sole -36 to 24.
        void Boot(string name, float x, string paint) =>
            f.Part(name, null, x, -24)
                .Fill(paint, Blob("-15,-30! 12,-30! 12,-14 26,-11 31,-2 26,4 -14,4 -17,-8").Move(x, 0), Skin.Gloss, 2.8f)
                .On("#fff6c0", Box(x - 22, -32, 44, 7))
                .On("#c8642e", Box(x - 22, -1, 60, 8));
        Boot("legFar", 16, "#f0a840>#c8643e");
        Boot("legNear", -14, boot);
        f.Part("body", null, 0, -24)
            .Tint("#a83f4f")
            .Fill(bark, "-28,-24 -26,-50 -34,-84 -30,-100 38,-100 42,-84 32,-50 34,-24 4,-18", Skin.Soft)
            .Seam("-22,-30 -20,-42 -23,-52", 3)
            .Seam("27,-32 25,-42 28,-50", 3)
            .Blush(-15, -48, 7)
            .Blush(33, -50, 4.5f)
            .Mouth(14, -47, 20, 12);
        f.Part("eyes", "body", 10, -66).Eye(-3, -67, 20, 27, iris, look: .1f).Eye(27, -68, 14.5f, 25, iris, look: .06f);
        var crown = f.Part("hat", "body", 2, -92);
        crown.Fill(leaf, Puff(4, -124, 78, 46, 10, 3), Skin.Cloth, 3.2f)
            .Fill("#dcff8c>#8cec70", Puff(-14, -136, 52, 30, 9, 5), Skin.Cloth, 0)
            .Fill(light, Puff(-24, -146, 34, 18, 8, 4), Skin.Cloth, 0)
            .Fill("#dcff8c>#8cec70", Puff(44, -126, 24, 16, 7, 6), Skin.Cloth, 0);
        Apple(crown, -48, -112, 11);
        Apple(crown, 52, -110, 10.5f);
        Apple(crown, 22, -146, 10);
        Apple(crown, -14, -120, 12);
        // The two dots sit at the upper end of the worm, near (6,-138), and must follow if that
        // point moves.
        f.Part("worm", "hat", -8, -126)
            .Fill("#ffe6a0>#f0a86a", Taper("-9,-122 4,-128 6,-138", 7, 7.5f, 9), Skin.Soft, 2f)
            .Free(c =>
            {
                using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#33193f") };
                c.DrawCircle(5, -139, 1.5f, p);
                c.DrawCircle(9, -139, 1.3f, p);
            });
        // The twig hangs from the crown so that the splinter on it, 14 below its lower end, sways
        // with both.
        f.Part("twig", "hat", 62, -92).Fill("#7a5a4a", Taper("62,-98 63,-84", 3.4f), Skin.Flat, 1.4f);
        f.Splinter("twig", 63, -70, 12, "#ffe0c0>#ff4a4f", 4);
        f.Part("armNear", "body", -28, -58)
            .Fill(bark, Taper("-28,-58 -46,-50 -54,-34", 11, 9, 7), Skin.Soft, 2.6f)
            .Fill(light, "-52,-40! -68,-40 -76,-26! -62,-20 -50,-28", Skin.Cloth, 2.4f);
        f.Point("Hit", "body", 4, -60).Point("Head", "hat", 4, -164).Sized(.92f).Biped();
        // The worm has no height until .3, stands at 1 from .42 to .8 and is down again at .92.
        f.Also("Idle",
            "hat.turn -1.5 2 -1.5; worm.tall 0:0 .3:0 .42:1 .8:1 .92:0 1:0; worm.turn 0:0 .5:-16 .62:16 .74:0 1:0; twig.turn -8 10 -8", 2.4f);
        // A lone value holds for the clip: the worm stays down here, and the 1 in Thrown keeps it
        // up.
        f.Also("Walk", "hat.turn 4 -4 4; all.turn -4 4 -4; all.y 0 -6 0 -6 0; worm.tall 0", .84f);
        // knee up, boot down; the fruit comes up over there
        f.Also("Attack", """
            legNear.turn 0:0 .3:-52 .44:0 1:0; legNear.y 0:0 .3:-26 .45:0 1:0; body.turn 0:0 .3:-10 .45:9 .6:5 1:0
            all.x 0:0 .3:-6 .45:10 1:0; all.y 0:0 .3:-14 .45:0 .52:-6 .58:0 1:0; all.tall 0:1 .3:1.06 .46:.88 .58:1.03 1:1
            all.wide 0:1 .3:.96 .46:1.1 .58:.98 1:1
            hat.y 0:0 .3:4 .46:2 .54:-12 .7:0 1:0; hat.turn 0:0 .3:-6 .5:8 1:0; armNear.turn 0:0 .3:60 .45:-20 1:0
            armFar.turn 0:0 .3:-50 .45:20 1:0; legFar.turn 0; worm.tall 0:0 .5:0 .56:1.2 .8:1 .9:0 1:0
            """);
        f.Also("Meet", "worm.tall 0:0 .4:0 .5:1.3 .8:1 .9:0 1:0; hat.turn 0 -5 6 -3 0; hat.y 0 -8 0 -4 0");
        return f.Thrown(78, "worm.tall 1; hat.turn 0 -8 4 -8; hat.y 0");
    }
}
