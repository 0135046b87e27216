/*
 * Builds a starfish whose body is one outline, with spots, eyes, sunglasses and a charm laid over
 * it. Eyes, glasses and charm are children of the body, so they follow when it turns, while their
 * own tracks let them slip and swing. The body has to exist before the loop looks it up by name to
 * add the spots. Once the points and Biped are set, the clips are written against the part names.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter3
{
    /// <summary>A starfish on two tips that looks over its sunglasses at you.</summary>
    public static Figure Star()
    {
        const string coral = "#ffa89c>#f04a58", cream = "#ffe8d4>#ffb8a4", lens = "#5fb4ff>#2a4fc0", frame = "#ffffff>#c8d8ff", iris = "#2f8fd8";
        var f = new Figure("Water_Star") { RimColor = "#d8f6ff" };
        f.Part("body", null, 0, -60)
            .Tint("#c8403f")
            .Fill(coral, """
                -8,-166 6,-170 16,-158 30,-122 44,-112 76,-122 92,-114 90,-98 56,-70 50,-54 62,-14 54,2 38,1 14,-24
                -4,-26 -36,3 -54,2 -58,-12 -46,-52 -52,-68 -90,-92 -94,-108 -80,-118 -42,-110 -30,-120
                """)
            .On(cream,
                "-2,-148 4,-150 18,-108 34,-100 74,-106 40,-70 34,-54 44,-16 10,-42 -4,-42 -40,-14 -30,-54 -36,-70 -76,-98 -34,-98 -20,-108", 7,
                .75f);
        // Ten spots in five pairs, a larger and a smaller one for each arm of the star. An oval is
        // a little flatter than wide: 4 gives 4 by 3.4. The lookup returns the part made above,
        // and On changes it in place, so nothing needs to be stored.
        foreach (var (x, y, r) in new[] { (2f, -154f, 4f), (-3f, -141f, 3f), (78f, -108f, 4f), (66f, -101f, 3f), (-80f, -103f, 4f),
            (-68f, -97f, 3f), (49f, -8f, 4f), (43f, -20f, 3f), (-47f, -7f, 4f), (-41f, -20f, 3f) })
            f["body"].On("#d83848", Oval(x, y, r, r * .85f), .5f, 0, .7f);
        f["body"].Blush(-24, -70, 8).Blush(40, -73, 6).Mouth(16, -63, 20, 9, bend: .4f);
        f.Part("eyes", "body", 12, -97).Eye(-3, -97, 23, 29, iris, Mood.Calm, .12f, -1).Eye(31, -99, 17, 27, iris, Mood.Calm, .06f, 1);
        // The frame goes down before the two lenses, because a later fill covers an earlier one
        // within the part.
        f.Part("glasses", "body", 14, -84)
            .Fill(frame, Taper("-18,-88 -30,-94 -40,-96", 6, 5, 4), Skin.Gloss, 2.2f)
            .Fill(frame, "-22,-91 0,-92 12,-90 20,-90 32,-92 50,-93 50,-82 42,-71 28,-72 19,-83 13,-83 6,-70 -10,-69 -21,-78", Skin.Gloss, 2.6f)
            .Fill(lens, "-17,-87 0,-88 9,-86 8,-77 2,-73 -9,-73 -16,-79", Skin.Gloss, 1.6f)
            .Fill(lens, "23,-87 34,-88 46,-89 46,-82 40,-75 31,-76 24,-81", Skin.Gloss, 1.6f)
            .Free(c =>
            {
                // Made inside the callback, so the paint lives for one run of it and is disposed
                // at the end. A new SKPaint fills, which suits Taper, as that gives the outline of
                // a stroke and not its middle line.
                using var p = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(190) };
                c.DrawPath(Taper("-11,-78 -5,-85", 3, 3), p);
                c.DrawPath(Taper("30,-79 35,-86", 2.6f, 2.6f), p);
            });
        f.Part("charm", "body", 2, -52)
            .Fill("#7a5a9c>#4a3070", Taper("-44,-62 -22,-48 4,-44 30,-48 50,-62", 4), Skin.Soft, 1.6f)
            .Fill("#ffffff>#e0d0f0", Oval(-12, -45, 4.5f, 4.5f), Skin.Gloss, 1.6f)
            .Fill("#ffffff>#e0d0f0", Oval(20, -46, 4.5f, 4.5f), Skin.Gloss, 1.6f);
        f.Splinter("charm", 4, -34, 11, "#d8f4ff>#2f8ff0", 0);
        // Shot has no parent, unlike Hit and Head. The body makes a full turn in Attack, and a
        // point hung on it would be carried round.
        f.Point("Hit", "body", 0, -70).Point("Head", "body", 4, -168).Point("Shot", null, 74, -150).Biped();
        // The glasses rest, slide down by 4 between .68 and .74 and are back by .82. Y grows
        // downwards, so a positive value is a slip and a negative one a push up.
        f.Also("Idle", "body.turn -3 3 -3; body.y 0; glasses.y 0:0 .6:0 .68:4 .74:4 .82:0 1:0; charm.turn 5 -5 5; body.tall 1 1.02 1");
        // walks like a pair of compasses, one tip after the other
        f.Move("Walk", .8f, """
            all.turn 0 14 0 -14 0; all.x 0 10 0 -10 0; all.y 0:0 .25:-3 .5:0 .75:-3 1:0; body.wide 1 .94 1 .94 1; charm.turn 0 -18 0 18 0
            glasses.y 0 2 0 2 0
            """);
        // a cartwheel in the air; the water flies off the tips
        f.Also("Attack", """
            !Attack .45; all.x 0:0 .2:-10 .45:34 .7:24 1:0; all.y 0:0 .18:4 .34:-40 .5:-30 .66:0 1:0
            all.tall 0:1 .16:.84 .3:1.06 .68:.9 .8:1.03 1:1; body.turn 0:0 .16:-24 .45:200 .62:360 1:360; armFar.turn 0; armNear.turn 0
            charm.turn 0:0 .4:-60 .66:30 .8:-14 1:0; glasses.y 0:0 .3:0 .64:8 .8:8 .9:0 1:0
            """, 1f);
        // Up by 13 from .34 to .5, then down to 8 from .62 to .84, which leaves the eyes free
        // above the rims before the glasses return to 0.
        f.Also("Meet", """
            glasses.y 0:0 .2:0 .34:-13 .5:-13 .62:8 .84:8 .94:0 1:0; glasses.turn 0:0 .62:5 .84:5 1:0; body.turn 0 -8 6 -4 0
            charm.turn 0 20 -20 10 0
            """);
        // Neither string brings the glasses back to 0: the second ends at a turn of 34 and 16
        // lower.
        return f.Thrown(86, "glasses.turn 0 -30 20 -30; glasses.y 0 -24 -10 -24; charm.turn 0 50 -50 50",
            "glasses.turn 0:0 .4:26 1:34; glasses.y 0:0 .4:10 1:16");
    }
}
