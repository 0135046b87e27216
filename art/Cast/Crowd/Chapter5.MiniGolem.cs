/*
 * Builds a coal golem from chipped lumps, with one large eye, a separate upper lid and a scuttle
 * for a hat. A part is usually made empty and then filled through two local helpers, one for lumps
 * and one for glowing cracks, so the part must exist before a helper is called with it. Eye, lids
 * and hat hang on the head, which hangs on the body. The clips get their expression from lidTop,
 * the eye's size and the hat.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter5
{
    /// <summary>A heap of coal that got up, with a scuttle for a hat. It sees you. With all of its eye.</summary>
    public static Figure MiniGolem()
    {
        const string coal = "#ff7a58>#b0203c", coal2 = "#ff9468>#cc3040", low = "#b83a50>#64204a", iris = "#ff8a1e";
        var f = new Figure("Fire_MiniGolem") { RimColor = "#ffc07a" };
        // Adds one more piece to a part that already exists, so two calls stack two pieces, upper
        // arm and then fist. worn goes straight to Chip.
        void Lump(Part p, string paint, string points, float worn = 5) => p.Fill(paint, Chip(points, worn), Skin.Hewn);
        // Lays the same curve down twice, amber first and pale yellow on top, which leaves the
        // amber as a glow around a bright core. Call it after Lump, or the stone covers the crack.
        void Crack(Part p, string line) => p.On("#ffae3d", Curve(line), 2.5f, 8, .7f).On("#fff08a", Curve(line), 0, 3.2f);
        f.Part("armFar", "body", 42, -74);
        Lump(f["armFar"], low, "36,-84 56,-86 66,-68 58,-52 40,-56");
        Lump(f["armFar"], low, "48,-56 74,-62 86,-44 80,-24 56,-20 44,-36");
        f.Part("legFar", null, 16, -24);
        Lump(f["legFar"], low, "4,-32 30,-32 36,-10 36,2 6,2 2,-12");
        f.Part("legNear", null, -16, -24);
        Lump(f["legNear"], coal, "-36,-32 -4,-32 0,-12 2,4 -36,4 -40,-12");
        f.Part("body", null, 0, -28);
        Lump(f["body"], coal, "-44,-40 -50,-66 -30,-84 32,-84 48,-66 42,-38 24,-22 -26,-22", 7);
        Crack(f["body"], "-40,-58 -30,-52 -32,-42 -24,-36");
        Crack(f["body"], "40,-62 32,-54 36,-44");
        // Tied to the body, between the two cracks. Attack swells it to 1.4 at .44, just as the
        // eye is widest.
        f.Splinter("body", 4, -46, 12.5f, "#fff08a>#ff7a1e", 8);
        f.Part("head", "body", 2, -78);
        Lump(f["head"], coal2, "-52,-100 -40,-140 -8,-154 34,-150 56,-128 56,-96 38,-76 -34,-74", 9);
        Crack(f["head"], "-46,-104 -36,-96 -38,-86");
        Crack(f["head"], "50,-110 44,-100 48,-90");
        // The dark socket is 70 by 66 and the eye 54 across, both centred on 10,-112, so a dark
        // ring stays visible all round.
        f["head"]
            .Fill("#4a2a5c>#2c1840", Oval(10, -112, 35, 33), Skin.Flat, 2.6f)
            .Halo("#ffb23d", 10, -112, 48, .55f)
            .Mouth(12, -83, 12, 0, bend: -.3f);
        f.Part("eyes", "head", 10, -112).Eye(10, -112, 54, 54, iris, look: .06f, white: "#fff6d0");
        // Centred on the eye and slightly larger, so it covers the eye completely when shown. It
        // starts hidden. The assignment ends the chain, which is why Casts needs a lookup of its
        // own on the next line.
        f.Part("lids", "head", 10, -112).Fill(coal2, Oval(10, -112, 29, 28), Skin.Soft, 2.4f).Seam("-12,-110 10,-100 32,-110", 5, .9f).Hidden = true;
        f["lids"].Casts = false;
        // Pivots at y -138, above the eye. The clips slide it down with positive y to narrow the
        // eye and up with negative y to open it.
        f.Part("lidTop", "head", 10, -138);
        Lump(f["lidTop"], coal, "-30,-140 -6,-150 30,-150 50,-138 44,-126 14,-133 -20,-127", 5);
        // the scuttle, with a rim of coal dust and its handle over one ear
        f.Part("hat", "head", 4, -146)
            .Fill("#c0c8f0>#6a74b4", Taper("-36,-150 -56,-132 -54,-106 -44,-100", 5), Skin.Gloss, 2.2f)
            .Fill("#e6ecff>#8390cc", "-40,-146! -30,-186! 40,-188! 50,-148! 6,-140", Skin.Gloss, 3)
            .On("#ffffff", Taper("-36,-166 4,-159 46,-168", 4))
            .Seam("-18,-176 -20,-166 -21,-158", 3)
            .Fill("#ffffff>#9aa8e0", Taper("-46,-148 4,-140 56,-150", 12, 13, 12), Skin.Gloss, 2.6f)
            .Fill("#ffffff>#b4c0ec", Oval(5, -187, 36, 7), Skin.Soft, 2.4f)
            .On("#5a5f9c", Oval(5, -187, 28, 4));
        f.Part("armNear", "body", -42, -74);
        Lump(f["armNear"], coal2, "-60,-88 -38,-88 -30,-70 -38,-52 -58,-54 -66,-70");
        Lump(f["armNear"], coal2, "-74,-58 -48,-62 -36,-44 -42,-22 -68,-18 -82,-36");
        Crack(f["armNear"], "-66,-48 -58,-40 -62,-30");
        // Shot lies at the right edge of the eye: the centre at 10 plus half of 54 is 37.
        f.Point("Hit", "body", 4, -56).Point("Head", "head", 4, -150).Point("Shot", "head", 38, -112).Sized(.9f).Biped();
        // One short blink, 5 down at .56 and back by .62, and the lid is still otherwise.
        f.Also("Idle", "hat.turn -1.5 2 -1.5; lidTop.y 0:0 .5:0 .56:5 .62:0 1:0; head.turn 0:0 .3:-3 .6:4 1:0");
        f.Also("Walk", "body.turn -5 5 -5; hat.turn 5 -5 5; hat.y 0 -4 0 -4 0; all.y 0 -3 0 -3 0", .84f);
        // squeezes the lid, opens it, and the eye does the rest
        f.Also("Attack", """
            all.x 0:0 .3:-4 .45:-10 .6:-8 1:0; all.y 0:0 .3:6 .45:-30 .6:0 1:0; body.turn 0:0 .3:8 .45:-8 .6:-5 1:0
            head.turn 0:0 .3:8 .45:-8 1:0; lidTop.y 0:0 .12:12 .38:14 .45:-8 .7:-4 1:0; eyes.tall 0:1 .3:.7 .44:1.18 .6:1.05 .8:1 1:1
            eyes.wide 0:1 .3:.9 .44:1.18 .6:1.05 .8:1 1:1; hat.y 0:0 .4:0 .5:-24 .68:0 1:0; hat.turn 0:0 .5:-14 .7:4 1:0
            armNear.turn 0:0 .3:-20 .45:36 1:0; armFar.turn 0:0 .3:20 .45:-36 1:0; legNear,legFar.turn 0; splinter.wide 0:1 .44:1.4 .7:1
            splinter.tall 0:1 .44:1.4 .7:1
            """, .9f);
        // Starts with the lid down by 16, throws it up to -8 at .42, with the hat hopping to -16
        // at about the same time, and blinks once at .7.
        f.Also("Meet", "lidTop.y 0:16 .3:16 .42:-8 .6:0 .7:10 .78:0 1:0; hat.turn 0 -6 6 -4 0; hat.y 0:0 .4:-16 .56:0 1:0");
        // The first string hides lidTop, while the second keeps it and lets it sink by 6, with the
        // hat tipped to 34.
        return f.Thrown(84, "hat.y 0 -30 -20 -34; hat.turn 0 -24 -10 -28; lidTop.show 0",
            "hat.y 0:0 .25:-16 .6:4 1:4; hat.turn 0:0 .6:30 1:34; lidTop.y 0 6");
    }
}
