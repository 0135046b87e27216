/*
 * Builds a totem of three stacked pieces, barrel, turnip and pumpkin, with a light inside the
 * pumpkin's face. The light is marked Later and shows when a pose names it. Idle sways the stack
 * gently, Idle1 shakes it once with the face lit, Appear drops the pieces into place and Dead
 * throws them apart. The timelines find the parts by name.
 */
using Art.Cast.Bosses;

namespace Art.Cast.Trials;

public static partial class Goblin
{
    /// <summary>Pumpkin on turnip on barrel: the goblin's price list. Pay in the order in which they rose.</summary>
    public static Figure Totem()
    {
        var f = new Figure("Nature_Goblin_Totem") { RimColor = "#fff3b0" };
        f.Part("body", null, 0, 0)
            .Fill(wood, "-52,3! -66,-36 -56,-76! 56,-76! 66,-36 52,3! 0,6", Skin.Soft)
            .Seam("-24,-74 -30,-38 -24,0", 3, .45f)
            .Seam("24,-74 30,-38 24,0", 3, .45f)
            .On("#ffd25e", Taper("-64,-58 0,-52 64,-58", 9))
            .On("#ffd25e", Taper("-62,-16 0,-9 62,-16", 9))
            .Eye(-16, -38, 18, 16, "#000000", Mood.Happy)
            .Eye(18, -38, 16, 16, "#000000", Mood.Happy);
        // Middle and top both hang on the body and not on each other, so each can sway, land and
        // fly off without dragging the other along.
        f.Part("middle", "body", 0, -74)
            .Fill("#fff8f4>#ffd8e8>#c878b8", "-48,-76 -62,-108 -44,-138 0,-146 46,-138 62,-108 48,-76 0,-66", Skin.Soft)
            .Mouth(2, -98, 34, 14, true)
            .Eye(-18, -116, 20, 23, "#c84ad0", Mood.Bright, .06f)
            .Eye(20, -117, 18, 22, "#c84ad0", Mood.Bright, .04f);
        f.Part("top", "body", 0, -140)
            .Fill(leaf, Taper("4,-206 8,-226 22,-232", 14, 11, 8), Skin.Soft, 2.6f)
            .Fill(carrot, "-54,-144 -70,-176 -50,-206 -18,-212! 0,-206 18,-212! 52,-206 70,-176 54,-144 0,-134", Skin.Soft)
            .Seam("-22,-206 -32,-174 -22,-142", 3.4f, .5f)
            .Seam("22,-206 32,-174 22,-142", 3.4f, .5f)
            .Fill("#7a3048", Chip("-34,-184 -16,-178 -32,-168", 2), Skin.Flat, 1.6f)
            .Fill("#7a3048", Chip("34,-184 16,-178 32,-168", 2), Skin.Flat, 1.6f)
            .Fill("#7a3048", "-24,-160! 0,-154 24,-160! 10,-144 -10,-144", Skin.Flat, 1.6f);
        // These three shapes repeat the eyes and mouth of the top point for point, so a change
        // there must be made here too. As a child of top, the light keeps to the pumpkin through
        // swings and falls.
        f.Part("light", "top", 0, -172)
            .Later()
            .Halo("#ffd24a", 0, -172, 100, .8f)
            .Fill("#fff6b0", Chip("-34,-184 -16,-178 -32,-168", 2), Skin.Flat, 0)
            .Fill("#fff6b0", Chip("34,-184 16,-178 32,-168", 2), Skin.Flat, 0)
            .Fill("#fff6b0", "-24,-160! 0,-154 24,-160! 10,-144 -10,-144", Skin.Flat, 0);
        f["light"].Glows = true;
        // Bar has no parent, so it stays still while the stack sways. In Appear the middle lands
        // at .3 and the top at .4, which builds the stack from the bottom up. In Dead the two fly
        // to opposite sides and bounce once: the pumpkin's lower edge is at -134, so top.y 134
        // brings it down to ground level at 0. The fade starts at .62, when the turnip has
        // settled.
        return f.Point("Bar", null, 0, -262)
            .Play("Idle", 2, "middle.turn 0:-2 1:2; top.turn .1:3 1.1:-3; top.x 0:-2 1:2; top.y 0:0 1:2")
            .Once("Idle1", 1, """
                0
                .12 middle -9 top 14 light
                .24! middle 9 top -14 top.y -14 light
                .36 middle -9 top 14 light
                .48! middle 9 top -14 top.y -14 light
                .6 middle -9 top 14 light
                .72! middle 9 top -14 top.y -14 light
                .86 light
                1
                """)
            .Play("Appear", .6f, """
                0 all.tall 0 all.wide .7 middle.y -20 top.y -40
                .2! middle.y -70 top.y -130 all.squash -.1
                .3! middle.y 0 middle.squash .14 top.y -80
                .4! top.y 0 top.squash .16 light
                .5 top.squash -.04
                .6
                !Attack .2
                """)
            .Play("Dead", .9f, """
                0 light; .1 all.squash .1 light; .22! light light.size 1.4; .36 body.squash .08; .5; .9; all.fade 0:1 .62:1 .9:0
                middle.x 0:0 .12:0 .5:-96 .9:-112; middle.y 0:0 .12:0 .24:-30 .48:44! .56:32 .62:44! .9:44
                middle.turn 0:0 .12:0 .5:-90 .9:-100; top.x 0:0 .12:0 .56:112 .9:150
                top.y 0:0 .12:0 .26:-60 .54:134! .62:108 .7:134! .9:134; top.turn 0:0 .12:0 .56:330 .9:376
                """);
    }
}
