/*
 * Builds a bush in which somebody hides, along with what shows of him: boots, eyes, shut eyes and
 * a cap. The hole lies between the back and front foliage, and boots and eyes are declared between
 * them too, so that he appears to be inside. Idle only rustles; Idle1 has him dive in, Idle2 has
 * him peep out, and Idle3 has him leave with his cap caught on the twig. Those extras appear only
 * where a clip's show track asks for them.
 */
namespace Art.Cast.Guests;

public static partial class Prologue
{
    /// <summary>The bush in the meadow. Anybody could hide in it, and somebody does.</summary>
    public static Figure Bush()
    {
        const string dark = "#5fa860>#2c6a5c", leaf = "#a8e070>#4aa860", front = "#d4f884>#62c25a", hole = "#3a4a68>#2a2a54",
            cap = "#a99cf8>#5f50d0";
        var f = new Figure("Story_Bush") { RimColor = "#d8f0ff" };
        f.Part("back", null, 0, -10)
            .Fill(dark, Puff(-48, -78, 62, 58, 8, 4), Skin.Soft)
            .Join(dark, Puff(50, -84, 62, 62, 8, 7), Skin.Soft)
            .Join(dark, Puff(0, -112, 58, 46, 8, 2), Skin.Soft);
        f.Part("body", null, 0, 0).Fill(hole, Oval(2, -66, 66, 42), Skin.Flat, 2.6f);
        // Marked Later, like shut, cap and leaves; Idle1 shows the boots from 0 and hides them at
        // .58, when they have sunk by 66.
        f.Part("boots", "body", 10, -96).Later();
        // He is upside down, so the legs run upwards: for x -12 from (-12,-76) to (-12,-132). The
        // boots turn about (x,-130), close to that end, by -18 and 16, and so splay apart.
        foreach (var (x, a) in new[] { (-12f, -18f), (22f, 16f) })
            f["boots"]
                .Fill("#8577f5>#5145c4", Taper(Near(x, -96, 0, 20, 0, -36), 20), Skin.Cloth, 2.8f)
                .Fill("#a87860>#60404c", Blob(Near(x, -136, -12, 6, 10, 8, 14, -12, 34, -22, 30, -36, 6, -36, -12, -24)).Turn(a, x, -130),
                    Skin.Gloss, 2.8f);
        f.Part("eyes", "body", 6, -72).Eye(-12, -72, 26, 34, "#2f8fe0", look: .14f, lash: -1).Eye(28, -73, 20, 32, "#2f8fe0", look: .1f, lash: 1);
        // Hidden until Idle2 shows them. There eyes and shut switch at the same times, 1.5, 1.6
        // and 2.3, always to opposite values; change one track alone and both pairs or neither
        // would show.
        f["eyes"].Hidden = true;
        f.Part("shut", "body", 6, -72).Later().Eye(-12, -70, 26, 26, "#000000", Mood.Happy).Eye(28, -71, 20, 25, "#000000", Mood.Happy);
        f.Part("front", null, 0, 0)
            .Fill(leaf, Puff(-84, -36, 46, 40, 7, 3), Skin.Soft)
            .Join(leaf, Puff(86, -40, 46, 44, 7, 9), Skin.Soft)
            .Fill(front, Puff(-34, -24, 46, 30, 7, 5), Skin.Soft)
            .Join(front, Puff(38, -26, 50, 32, 7, 6), Skin.Soft);
        // The yellow middle is scaled from the flower, so r 9 gives a dot of 2.52.
        foreach (var (x, y, r) in new[] { (-96f, -56f, 9f), (-52f, -30f, 8f), (24f, -34f, 9f), (74f, -22f, 8f), (104f, -54f, 8f) })
            f["front"]
                .Fill("#ffffff>#ffd8ec", Star(x, y, r, 5, .62f, -80, soft: true), Skin.Soft, 2)
                .Fill("#ffe06a", Oval(x, y, r * .28f, r * .28f), Skin.Flat, 0);
        // The twig ends at (76,-168), which is the cap's pivot, so the cap hangs from the tip and
        // swings with twig and back.
        f.Part("twig", "back", 52, -140)
            .Fill("#b98262>#744a50", Taper("48,-126 58,-156 76,-168", 7, 6, 4), Skin.Soft, 2.4f)
            .Fill(front, Leaf(58, -156, 46, -176, 13), Skin.Soft, 2.2f);
        // what stays behind when he steps out
        f.Part("cap", "twig", 76, -168)
            .Later()
            .Sways(112, -112, 1)
            .Fill(cap, "52,-158! 60,-180 80,-190 102,-178 118,-144 118,-120! 104,-140 94,-150!", Skin.Cloth, 2.8f)
            .Fill("#fffaf0>#ffe0c4", Taper("50,-156 72,-150 96,-150", 11), Skin.Cloth, 2.6f)
            .Fill("#fff08a>#f5a82e", Star(118, -114, 12, 5, .55f, -70, soft: true), Skin.Soft, 2.4f);
        f.Part("leaves", null, 0, -90).Later();
        foreach (var (x, y, a) in new[] { (-70f, -150f, 20f), (-30f, -178f, 70f), (16f, -186f, -30f), (60f, -170f, 40f), (92f, -130f, -60f),
            (-98f, -110f, -20f), (0f, -150f, 10f) })
            f["leaves"].Fill(front, Leaf(x - 8, y, x + 10, y - 4, 11).Turn(a, x, y), Skin.Soft, 2);
        f.Stands().Point("Hit", "body", 0, -70).Point("Head", "back", 0, -156);
        // Shared by Idle1 and Idle3: the leaves burst out small, rise, then drop and fade.
        const string fly = """
            leaves.wide 0:.2 .3:1 .7:1.5; leaves.tall 0:.2 .3:1 .7:1.1; leaves.y 0:30 .3:-20 .9:90; leaves.turn 0:0 .9:24
            leaves.fade 0:1 .5:1 .9:0
            """;
        // Idle3 needs the burst .2 later and rewrites fly with three Replace calls. Leaf height
        // "0:30 .3:-20 .9:90" becomes "0:30 .3:30 .5:-20 1.1:90", and the fade now ends at 1.1.
        // Replace matches exact text and leaves the string alone when it finds nothing, so any
        // edit to the keys in fly must be repeated in the search strings.
        return f.Play("Idle", 2.4f, "back.turn 0:-1 1.2:1.2; front.turn .1:.8 1.3:-.8; twig.turn .2:-4 1.4:5; back.tall 0:1 1.2:1.015")
            // head first
            .Once("Idle1", 1.2f, $"""
                boots.show 0:1 .58:0; boots.y 0:-90 .1:0! .3:8 .46:20 .58:66; boots.turn 0:-40 .1:0 .18:16 .26:-16 .34:14 .42:-12 .6:0
                back.squash 0:0 .1:.14! .22:-.08 .36:.07 .5:-.05 .66:.08 .8:-.04 1:0
                front.squash 0:0 .12:.12! .24:-.07 .4:.06 .52:-.04 .68:.07 .82:-.03 1:0; twig.turn 0:0 .1:30 .25:-24 .45:18 .65:-12 1:0
                leaves.show 0:0 .1:1 1:0; {fly}
                """)
            // he only wants to see
            .Play("Idle2", 2.6f, """
                eyes.show 0:1 1.5:0 1.6:1 2.3:0; shut.show 0:0 1.5:1 1.6:0 2.3:1; eyes.x 0:-10 .5:-10 .7:12 1.4:12 1.7:0 2.3:-4
                eyes.y 0:4 .4:0 1.2:0 1.7:3; shut.x 0:0; back.turn 0:-1 1.3:1; front.turn .1:.8 1.4:-.8; twig.turn .2:-4 1.5:5
                """)
            .Once("Idle3", 1.2f, $"""
                front.x 0:0 .2:0 .36:26 .6:18 .9:0; front.turn 0:0 .2:-3 .36:7 .6:4 .9:-1 1.2:0; back.turn 0:0 .2:3 .36:-6 .6:-4 .9:1 1.2:0
                back.squash 0:0 .18:.1 .34:-.1 .5:.04 .7:0; twig.turn 0:0 .2:-20 .36:26 .6:-14 .85:7 1.2:0; cap.show 0:0 .36:1
                cap.turn 0:40 .36:40 .6:-14 .85:8 1.2:0; leaves.show 0:0 .3:1 1.2:0
                {fly.Replace("0:.2 .3:1 .7", "0:.2 .3:.2 .5:1 .9").Replace(".3:-20 .9:90", ".3:30 .5:-20 1.1:90").Replace(".5:1 .9:0", ".7:1 1.1:0")}
                """);
    }
}
