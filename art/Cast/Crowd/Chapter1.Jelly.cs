/*
 * Builds a round jelly creature with a leaf on top as a new Figure. Arms, leaf, eyes and the
 * hidden "hug" all hang from the body, so whatever moves the body moves them too. Blob() is called
 * before the moves, and every move is then given through Also under a name such as Idle or Attack.
 * The scripts find parts by name.
 */
namespace Art.Cast.Crowd;

public static partial class Chapter1
{
    /// <summary>Nothing but a hug on its way to somebody.</summary>
    public static Figure Jelly()
    {
        const string jelly = "#a8f27a>#4fce6e>#1f9f80", leaf = "#d8ff8a>#5fc04a";
        var f = new Figure("Nature_Jelly") { RimColor = "#e9ffd0" };
        f.Part("armFar", "body", 50, -44).Fill(jelly, Taper("44,-38 62,-48 74,-64", 24, 21, 22), Skin.Jelly, 2.8f);
        f.Part("armNear", "body", -50, -42)
            .Fill(jelly, Taper("-40,-34 -64,-44 -80,-62", 26, 23, 26), Skin.Jelly, 2.8f)
            .On("#ffffff", Oval(-82, -68, 4, 6, 30), .8f, 0, .7f);
        f.Part("leaf", "body", 2, -102)
            .Fill(leaf, "4,-100! 14,-122 38,-130 52,-118! 40,-104 20,-98", Skin.Cloth, 2.6f)
            .Seam("10,-104 24,-114 42,-117")
            .Fill(leaf, "2,-100! -10,-118 -32,-120 -44,-108! -30,-98 -12,-96", Skin.Cloth, 2.6f)
            .Seam("-4,-102 -18,-109 -34,-109");
        f.Splinter("leaf", 4, -116, 10.5f, "#fff6a0>#ffa82e", -8);
        // The pale ovals and spots go on right after the one jelly fill they belong to. Another
        // Fill put between them would become the ground they sit on.
        f.Part("body")
            .Fill(jelly, "-60,-8 -66,-32 -52,-64 -24,-86 0,-102 22,-88 50,-66 66,-36 62,-8 40,1 0,3 -38,1", Skin.Jelly)
            .On("#a8ffc4", Oval(0, -16, 46, 15), 9, 0, .5f)
            .On("#ffffff", Oval(-34, -66, 7, 13, 38), 1, 0, .8f)
            .On("#ffffff", Oval(-47, -47, 3.6f, 5, 20), .6f, 0, .7f)
            .On("#eaffb8", Oval(-40, -22, 5, 5), .4f, 0, .6f)
            .On("#eaffb8", Oval(-28, -12, 3, 3), .4f, 0, .6f)
            .On("#eaffb8", Oval(50, -50, 3.5f, 3.5f), .4f, 0, .6f)
            .Blush(-26, -27, 10, "#f0ff9a", .55f)
            .Blush(52, -28, 7, "#f0ff9a", .55f)
            .Mouth(15, -29, 24, 17);
        f.Part("eyes", "body", 14, -50).Eye(-7, -48, 24, 33, "#8a4fe0", look: .1f).Eye(37, -49, 18, 31, "#8a4fe0", look: .1f);
        // Both arms closed in front, drawn as one piece for Attack. It shows from .36 to .8,
        // exactly while armNear is hidden, and both cues, .42 and .66, fall inside that span.
        // armFar stays visible and swings in to 52 and 56 near the same cues.
        f.Part("hug", "body", -40, -34)
            .Fill(jelly, Taper("-36,-34 -6,-22 34,-24 72,-36", 20, 23, 22, 26), Skin.Jelly, 2.8f)
            .On("#ffffff", Oval(66, -44, 6, 3.5f, -20), .8f, 0, .7f)
            .Hidden = true;
        // Setting Hidden ends the chain above with a plain bool, so the part is fetched again by
        // name for the second setting.
        f["hug"].Casts = false;
        f.Point("Hit", "body", 0, -46).Point("Head", "body", 2, -98).Blob();
        f.Also("Idle", "armNear.turn 0 14 0; armFar.turn 0 -14 0; leaf.turn -4 5 -4");
        // The two arms get the same numbers with opposite signs. As they sit on opposite sides,
        // that makes them open and close together instead of swinging in turn.
        f.Also("Walk", "armNear.turn 0:0 .2:24 .5:-26 .8:18 1:0; armFar.turn 0:0 .2:-24 .5:26 .8:-18 1:0; leaf.turn 0:0 .2:6 .5:-10 .8:10 1:0");
        // two smacks: arms round, and once more because it was nice
        f.Also("Attack", """
            !Attack .42; !Attack .66; all.x 0:0 .22:-14 .42:50 .54:42 .66:54 .78:44 1:0; all.y 0:0 .22:0 .33:-26 .44:0 1:0
            all.tall 0:1 .22:.74 .34:1.18 .44:.86 .54:1.04 .66:.86 .8:1.06 1:1
            all.wide 0:1 .22:1.18 .34:.9 .44:1.12 .54:.98 .66:1.12 .8:.96 1:1; armNear.turn 0:0 .3:40 1:0; armNear.show 0:1 .36:0 .8:1
            hug.show 0:0 .36:1 .8:0; hug.turn 0:10 .36:14 .42:-8 .54:10 .66:-8 .8:14 1:0
            armFar.turn 0:0 .3:-30 .42:52 .54:24 .66:56 .8:10 1:0; leaf.turn 0:0 .3:-16 .44:18 .56:-4 .68:16 1:0
            lids.show 0:0 .40:1 .8:0
            """);
        f.Also("Meet", "armNear.turn 0 50 -10 50 0; armFar.turn 0 -50 10 -50 0; leaf.turn 0 -12 10 -8 0");
        // The second script stops away from rest, with the leaf at 60 and the arms at -40 and 40,
        // so the pose does not spring back by itself.
        return f.Thrown(50, "leaf.turn 0 -24 16 -24", "leaf.turn 0 20 60; armNear.turn 0 -40; armFar.turn 0 40");
    }
}
