/*
 * Builds the square chalk imp, who fights with a mirror. Body, far arm and mirror form one chain,
 * and body and head another that carries horns, face and brow, so he can look about while the
 * mirror stays on its arm. Attack winds up until .36, flashes the mirror at .405 and ends in an
 * empty pose at .9. The blow's time stands in the pose, in the mirror.wide track and after
 * !Attack, and the three have to be changed together.
 */
namespace Art.Cast.Guests;

public static partial class Imps
{
    /// <summary>The square. He found a pocket mirror and has been catching the sun ever since; at night he practises.</summary>
    public static Figure Square()
    {
        const string peach = "#ffb87a", sky = "#8fd8ff>#3f9af0";
        var f = new Figure("Light_Devil3") { RimColor = "#fff0d0" };
        f.Limbs(34, 10);
        f.Part("tail", "body", -48, -44)
            .Sways(-108, -44, 1)
            .Fill(line, Taper("-40,-44 -66,-34 -72,-50 -88,-40 -100,-50", 8), Skin.Cloth, 2.6f)
            .Fill(sky, Chip("-98,-36 -112,-50 -98,-66 -84,-50", 2), Skin.Cloth, 2.6f);
        f.Part("armFar", "body", 42, -78).Fill(line, Taper("36,-78 70,-74 94,-88", 10), Skin.Cloth, 2.6f);
        // Frame and glass share the centre (112,-108) and the tilt 14; radii of 23 by 26 and 16 by
        // 19 leave an even rim of 7. Move one oval without the other and the rim turns lopsided.
        f.Part("mirror", "armFar", 98, -90)
            .Halo("#fff6c0", 112, -104, 44, .7f)
            .Fill(gold, Taper("94,-74 104,-92", 9), Skin.Steel, 2.4f)
            .Fill(gold, Oval(112, -108, 23, 26, 14), Skin.Steel, 2.8f)
            .Fill("#ffffff>#a8e4ff", Oval(112, -108, 16, 19, 14), Skin.Flat, 1.8f)
            .On("#ffffff", Taper("100,-100 122,-120", 8), 1, 0, .9f);
        // A part of its own, declared after the mirror, so that the hand closes over the handle
        // while the arm itself stays behind it.
        f.Part("handFar", "armFar", 96, -88).Fill(chalk, Oval(96, -84, 11, 10), Skin.Cloth, 2.6f);
        f.Part("body", null, 0, -36)
            .Tint("#c07a6a")
            .Fill(chalk, Chip("-44,-26 -42,-104 44,-106 46,-28", 6), Skin.Cloth)
            .Scribble(peach, 1, -64, 34, 34, 9)
            .On("#ffffff", Taper("-42,-32 44,-34", 5), 1, 0, .8f);
        // The horn names the head as its parent before the head is declared, which puts it behind
        // the head and still lets it follow head.turn.
        f.Part("hornFar", "head", 40, -178).Fill(sky, Chip("24,-180 52,-206 54,-170", 3), Skin.Cloth, 2.6f);
        f.Part("head", "body", 2, -104)
            .Tint("#c07a6a")
            .Fill(chalk, Chip("-56,-104 -54,-180 58,-184 60,-106 4,-98", 9), Skin.Cloth)
            .Scribble("#ffb8c4", -38, -124, 8, 5, 4, 4)
            .Scribble("#ffb8c4", 48, -126, 5, 5, 4, 4);
        f.Part("mouth", "head", 14, -118).Mouth(12, -120, 20, 0, true, .5f);
        // one eye was drawn on another day
        f.Part("eyes", "head", 12, -148).Eye(-14, -146, 32, 38, "#ff8a3a", look: .12f).Eye(36, -152, 18, 23, "#ff8a3a", look: .08f);
        // The same colour as the irises above; change them together.
        f.Looks("#ff8a3a");
        f.Part("brow", "head", 10, -174)
            .Fill("#8a6ac0", Taper("-34,-172 -14,-178 4,-172", 3, 6, 3), Skin.Flat, 0)
            .Fill("#8a6ac0", Taper("24,-172 36,-180 48,-174", 3, 5, 3), Skin.Flat, 0)
            .Casts = false;
        f.Part("hornNear", "head", -40, -178).Fill(sky, Chip("-56,-168 -60,-208 -24,-182", 3), Skin.Cloth, 2.6f);
        f.Splinter("body", 4, -66, 14, "#f0ffff>#3fb4f8", 6);
        f.Part("armNear", "body", -40, -84)
            .Fill(line, Taper("-34,-86 -62,-76 -60,-50", 10), Skin.Cloth, 2.6f)
            .Fill(chalk, Oval(-60, -46, 11, 11), Skin.Cloth, 2.6f);
        // Shot is the centre of the glass and travels with it. In Attack body, far arm and mirror
        // stand at -12, -62 and -46 at .36, together -120, and at 8, -12 and 16 at .405, together
        // 12, so the glass sweeps through 132 just before the flash.
        f.Stands().Point("Hit", "body", 0, -70).Point("Head", "head", 2, -184).Point("Shot", "mirror", 112, -108).Sized(.96f).Biped();
        // how do I look? Square
        f.Play("Idle", 2.6f, """
            lids.show 0:0 .3:1 .37:0 1.95:1 2.02:0; body.turn 0:-2 .6:3 1.5:4 2:-2; body.tall 0:1 .65:1.02 1.3:1 1.95:1.02
            armFar.turn 0:2 .5:-22 1.5:-24 1.9:4; mirror.turn 0:-4 .5:-18 1:-10 1.5:-20 1.9:6; mirror.wide 0:1 .25:.5 .5:1.08 1.6:1.08 1.8:.4 2:1
            head.turn 0:-2 .5:8 .95:9 1.1:-5 1.5:-4 1.9:-2; head.x 0:0 .5:6 1.5:6 1.9:0; brow.y 0:0 .55:-6 .75:0 .85:-7 1.05:0 1.2:-7 1.5:-3 1.8:0
            joy.show 0:0 1.1:1 1.56:0; armNear.turn 0:-4 .6:-8 1.1:50 1.25:38 1.4:52 1.8:-4; tail.turn .1:-9 .75:9 1.4:-9 2.05:9
            """)
            .Play("Attack", .9f, """
            fierce.show 0:0 .08:1 .68:0; 0; .16 all.squash .05 body 3 head -6 armFar -10 mirror -20 brow.y -4
            .3 all.x -16 body -10 head -8 armFar -54 mirror -40 armNear 30 brow.y -8
            .36 all.x -18 all.squash .05 body -12 head -10 armFar -62 mirror -46 armNear 34 brow.y -9
            .405! all.x 2 all.squash -.05 body 8 head 8 armFar -12 mirror 16 mirror.size 1 armNear 50 brow.y 5 legNear 14 legFar -20
            .52 all.x 4 body 9 head 9 armFar -9 mirror 18 armNear 54 brow.y 5 legNear 14 legFar -20; .7 all.x 2 body 5 armFar -4; .9
            mirror.wide 0:1 .2:.3 .32:.3 .405:1.25! .56:1.15 .75:1 .9:1; !Attack .405
            """);
        // A low mirror.wide shows the mirror nearly edge-on and a value above 1 shows it full, so
        // going .3, 1.1, .4, 1.1, .5 makes it twinkle twice before it settles at 1.
        f.Also("Meet", "joy.show 0:0 .5:1 .92:0; mirror.wide 0:1 .3:.3 .5:1.1 .64:.4 .76:1.1 .88:.5 1:1");
        return f.Beaten(100, "mirror.turn 0 60 -40 80; splinter.show 1");
    }
}
