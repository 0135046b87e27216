/*
 * Draws a candle that can sleep or burn, with both states in one figure. Idle leaves it asleep
 * with a thread of smoke, Idle1 is played once and wakes it, and Idle2 shows it burning. The flame
 * hangs on the wick and the wick on the body, so a squash or turn of the body carries them along.
 * Times in these movements are seconds, up to the length given.
 */
using Art.Cast.Bosses;

namespace Art.Cast.Trials;

public static partial class Blade
{
    /// <summary>Four of these stand in the dark, asleep. Stand by one, and it wakes.</summary>
    public static Figure Candle()
    {
        var f = new Figure("Dark_Blade_Candle") { RimColor = "#ffd890" };
        f.Part("dish", null, 0, 0)
            .Fill(brass, Taper("58,-18 92,-40 82,-2 58,-8", 9, 10, 9, 8), Skin.Steel, 2.6f)
            .Fill(brass, "-78,-22 -40,-12 0,-9 40,-12 78,-22 60,2 0,8 -60,2", Skin.Steel);
        f.Part("body", null, 0, -14)
            .Fill("#fffdf6>#fff0d8>#e8c0c8", "-48,-14 -50,-80 -46,-146! -20,-136 10,-150 44,-142! 50,-80 50,-14 0,-4", Skin.Soft)
            .Fill("#ffffff>#fff0dc", "-48,-146! -30,-150 -10,-148! -12,-112 -20,-96 -28,-112 -34,-104 -42,-78 -52,-100", Skin.Soft, 2.6f)
            .Fill("#ffffff>#fff0dc", "22,-148! 46,-146! 52,-112 44,-92 36,-112 26,-120", Skin.Soft, 2.6f);
        f.Part("wick", "body", 2, -146).Fill("#6a4a80>#40305a", Taper("0,-140 2,-160 8,-170", 6, 5, 3), Skin.Flat, 0);
        f.Part("eyes", "body", 6, -66).Eye(-16, -66, 20, 18, "#000000", Mood.Shut).Eye(22, -67, 16, 17, "#000000", Mood.Shut);
        f["body"].Blush(-26, -50, 9).Blush(34, -52, 7);
        // These open eyes and the mouth are tied to the shut eyes by For. Idle doesn't name them,
        // so the candle sleeps there; Idle1 and Idle2 do.
        f.Part("awake", "body", 6, -66)
            .For("eyes")
            .Eye(-16, -68, 22, 27, "#ff9a2e", Mood.Bright, .1f, -1)
            .Eye(22, -69, 17, 25, "#ff9a2e", Mood.Bright, .06f, 1)
            .Mouth(6, -48, 20, 9);
        // The flame's place is at the foot of its shape, by the wick's tip, so it grows and sways
        // from there. Later keeps it back until a movement calls for it.
        f.Part("flame", "wick", 6, -166)
            .Later()
            .Halo("#ffc23d", 6, -194, 110, .75f)
            .Fill("#ffe06a>#ff8a3a", Leaf(6, -158, 10, -246, 52, 4), Skin.Jelly, 0)
            .On("#fffbe0", Leaf(6, -160, 8, -214, 28, 2), 2);
        f["flame"].Glows = true;
        f.Part("smoke", "wick", 8, -172).Fill("#d8d0f4>#b0a8dc", Taper("8,-174 -4,-190 12,-204 4,-220", 3, 8, 8, 1), Skin.Flat, 0);
        f["smoke"].Glows = true;
        // The lasting state of a burning candle: flame and waking face shown, smoke shrunk to
        // nothing. Idle2 starts with it. Idle1 is written key by key and can't use it, so it
        // repeats the same state on its keys.
        const string burns = "flame.show 0:1; awake.show 0:1; smoke.size 0:0";
        // Idle's smoke rises by 14 and is at its faintest, .4, at both ends, which softens its
        // drop back to the start. In Idle1 the flame catches at .2, leaps to 1.5 at .3 and ends at
        // its plain size, where Idle2 takes over. A key there that leaves out awake or flame would
        // make them blink.
        return f.Point("Bar", null, 0, -270)
            .Play("Appear", .5f, "0 all.size 0 all.y 20; .16 all.tall 1.2 all.wide .86; .24! all.squash .14; .34 all.squash -.05; .5")
            .Play("Idle", 2, """
                body.tall 0:1 1:.97; body.turn 0:-1 1:1.5; smoke.y 0:0 2:-14; smoke.wide 0:1 .5:-.8 1:1 1.5:-.8
                smoke.fade 0:.4 .6:1 1.4:.6 2:.4
                """)
            .Once("Idle1", .7f, """
                0
                .1 body.squash .08
                .2 body.squash -.12 awake flame flame.size .3 smoke.size 0
                .3! awake flame flame.size 1.5 body.squash -.06 body.y -16 smoke.size 0
                .42 awake flame flame.size .9 body.squash .07 smoke.size 0
                .55 awake flame flame.size 1.1 smoke.size 0
                .7 awake flame smoke.size 0
                """)
            .Play("Idle2", 1.2f, $"""
                {burns}; flame.tall 0:1 .2:1.14 .4:.94 .7:1.1 .95:.92; flame.turn 0:-3 .3:4 .6:-2 .9:5; body.turn 0:-3 .6:3
                body.tall 0:1 .3:.97 .6:1 .9:.97
                """);
    }
}
