/*
 * Builds the round chalk imp with a sling. Body, near arm, sling and band form a chain, so the
 * band is carried by the turns of the other three and needs only small moves of its own. Attack
 * mixes timed tracks with whole poses: an empty pose at 0, a wind-up to .36, the release at .405
 * and an empty pose at .9 that brings him back to rest. The colours line and chalk are used by
 * Circle, Square and Triangle alike, so changing either repaints all three.
 */
namespace Art.Cast.Guests;

public static partial class Imps
{
    /// <summary>The circle: whoever drew him had no patience for a neck. He shoots with other people's marbles.</summary>
    public static Figure Circle()
    {
        const string blue = "#7fb0f0", rope = "#ffb870>#e8803a";
        var f = new Figure("Light_Devil2") { RimColor = "#fff0d0" };
        // The number matches the height of the body's pivot, -62, so the legs and the body should
        // be moved together.
        f.Limbs(62);
        f.Part("tail", "body", -50, -80).Sways(-104, -56, 1).Fill(line, Taper("-44,-80 -74,-86 -92,-66 -84,-48 -70,-56", 8), Skin.Cloth, 2.6f);
        f.Part("armFar", "body", 48, -116)
            .Fill(line, Taper("40,-114 74,-126 86,-150", 9), Skin.Cloth, 2.6f)
            .Fill(chalk, Oval(88, -154, 10, 10), Skin.Cloth, 2.6f);
        f.Part("hornFar", "body", 34, -160).Fill("#ffd070>#f0903a", Taper("26,-158 48,-178 44,-206", 20, 14, 2), Skin.Cloth, 2.6f);
        f.Part("hornNear", "body", -34, -160).Fill("#ffd070>#f0903a", Taper("-28,-156 -58,-174 -58,-206", 22, 16, 2), Skin.Cloth, 2.6f);
        // The order of the layers counts. The chalk oval goes over the upper part of the blue
        // scribble and clears a patch for eyes and mouth, and the cheeks come after it, because
        // the right one at (46,-108) lies inside that oval and would be covered.
        f.Part("body", null, 0, -62)
            .Tint("#6a7ac0")
            .Fill(chalk, Oval(0, -112, 60, 59), Skin.Cloth)
            .Scribble(blue, 0, -84, 46, 24, 8)
            .On(chalk, Oval(10, -122, 44, 30), 3)
            .Scribble("#ffb8c4", -30, -106, 8, 5, 4, 4)
            .Scribble("#ffb8c4", 46, -108, 5, 5, 4, 4);
        // a rocket of hair, three strokes
        f.Part("crest", "body", 2, -168)
            .Fill(line, Taper("-6,-164 -12,-190", 6), Skin.Cloth, 2.4f)
            .Fill(line, Taper("2,-166 4,-198", 6), Skin.Cloth, 2.4f)
            .Fill(line, Taper("10,-164 20,-188", 6), Skin.Cloth, 2.4f);
        f.Part("mouth", "body", 16, -100).Mouth(15, -102, 34, 16).Fill("#ffffff", Box(8, -104, 8, 8, 1), Skin.Flat, 1.6f);
        f.Part("eyes", "body", 12, -128).Eye(-10, -128, 27, 34, "#2f8fe0", look: .12f).Eye(36, -129, 20, 31, "#2f8fe0", look: .08f);
        // Repeats the iris colour of the two Eye calls above, so change the three together.
        f.Looks("#2f8fe0");
        f.Splinter("body", 2, -72, 12, "#fff6c0>#ffa02e", -6);
        // The pivot (-60,-176) is where the two prongs leave the handle, so the fork tips about
        // its own crotch and takes the band along.
        f.Part("sling", "armNear", -60, -176)
            .Fill("#c08a68>#7a4c50", Taper("-62,-150 -62,-178", 9), Skin.Soft, 2.6f)
            .Fill("#c08a68>#7a4c50", Taper("-62,-176 -82,-190 -86,-212", 8), Skin.Soft, 2.6f)
            .Fill("#c08a68>#7a4c50", Taper("-62,-176 -42,-190 -38,-212", 8), Skin.Soft, 2.6f);
        f.Part("band", "sling", -62, -206)
            .Fill(rope, Taper("-86,-208 -62,-196 -38,-208", 4, 7, 4), Skin.Cloth, 2.2f)
            .Fill("#a8f0ff>#4a8ff0", Oval(-62, -206, 11, 11), Skin.Gloss, 2.4f)
            .On("#ffffff", Taper("-68,-210 -62,-204 -55,-208", 3), .4f, 0, .8f);
        f.Part("armNear", "body", -48, -114)
            .Fill(line, Taper("-42,-114 -68,-126 -62,-150", 9), Skin.Cloth, 2.6f)
            .Fill(chalk, Oval(-62, -154, 11, 11), Skin.Cloth, 2.6f);
        // Shot has no parent, so it stays put at (56,-200) while the sling swings.
        f.Stands().Point("Hit", "body", 0, -106).Point("Head", "body", 0, -170).Point("Shot", null, 56, -200).Biped();
        // At .36 body, near arm and sling stand at -14, -12 and -18, together -44; at .405 they
        // are 18, 28 and 14, together 60, while band.y snaps from 40 to -24. The time .405 is
        // written twice, for the pose and for !Attack, and both must move together. In Idle the
        // band is drawn to 22 at 1.08, let go to -12 at 1.12 and then rings out through 9, -7, 5
        // and -3; crest, far arm and smile answer that moment, so retime them with it.
        f.Play("Attack", .9f, """
            fierce.show 0:0 .08:1 .62:0; 0; .16 body 4 armNear 6 band.y 6
            .3 all.x -18 all.squash .06 body -12 armNear -10 sling -16 band.y 34 band.x -18 armFar -30 crest -10
            .36 all.x -21 all.squash .08 body -14 armNear -12 sling -18 band.y 40 band.x -22 armFar -34 crest -14
            .405! all.x 4 all.squash -.07 body 18 armNear 28 sling 14 band.y -24 band.x 20 armFar 20 crest 20 legNear 14 legFar -20
            .47 all.x 8 all.squash .05 body 20 armNear 32 sling 22 band.y 6 armFar 26 crest -12 legNear 14 legFar -22
            .66 all.x 4 body 6 armNear 10 crest 8; .9; !Attack .405
            """)
            // plucks the band: it has the best note
            .Play("Idle", 2.2f, """
                lids.show 0:0 .4:1 .47:0 1.7:1 1.77:0; all.squash 0:0 .55:.02 1.1:0 1.24:.05 1.4:-.03 1.55:0; body.y 0:0 .55:3 1.1:0 1.24:4 1.4:-3 1.6:0
                body.turn 0:3 .7:-5 1.1:-6 1.3:4 1.8:3; crest.turn .1:-6 .4:6 .8:-6 1.1:-8 1.26:16 1.4:-14 1.54:10 1.7:-5 2:0; joy.show 0:0 1.14:1 1.66:0
                band.y 0:0 .6:0 1.08:22 1.12:-12! 1.16:9 1.2:-7 1.24:5 1.28:-3 1.34:0; sling.turn 0:-4 .6:-8 1.08:-12 1.16:6 1.3:-2 1.6:2
                armNear.turn 0:-2 .6:-8 1.08:-14 1.2:4 1.6:0; armFar.turn 0:4 .5:-6 1.1:12 1.24:-16 1.42:10 1.6:-12 1.8:6; tail.turn .1:-8 1.1:8
                """)
            .Also("Walk", "armNear.turn .06:-2 .56:-26; sling.turn .1:-6 .6:8; crest.turn .1:-9 .35:7 .6:-9 .85:7")
            .Also("Meet", "armNear.turn 0:0 .2:8 .36:-30 .5:-12 .62:-26 .72:-16 .84:-22 1:0; joy.show 0:0 .5:1 .92:0");
        return f.Beaten(106, "armNear.turn 0 -40 -16 -50; sling.turn 0 -30 20 -40; splinter.show 1");
    }
}
