/*
 * Draws a star-stamped wax seal with a ring and eight sparks, and gives it one movement, Idle,
 * which is played once.
 */
using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Marks
{
    /// <summary>Done: a seal of wax comes down on a day, a mission, a number.</summary>
    public static Figure ClearMark()
    {
        var f = new Figure("ClearMark") { RimColor = "#ffe9c0" };
        f.Ring("ring", null, 0, 0, 70, "#ffb52e", 5);
        f.Part("seal", null, 0, 0)
            .Fill("#ffa898>#d0305f",
                "0,-66 20,-60 42,-56 50,-34 66,-16 58,6 62,30 40,42 26,62 2,56 -22,66 -38,48 -62,40 -58,14 -68,-8 -50,-28 -46,-52 -20,-54",
                Skin.Gloss, 3)
            .On("#b02454", Oval(0, -1, 45, 45), 0, 4, .55f)
            .Fill("#fff3b0>#ffa52e", Star(0, -2, 33, 5, .58f, -96, true), Skin.Gloss, 2.6f);
        f.Sparks("spark", 0, 0, 8, "#ffc63d #ff8fb8", 13);
        // The seal starts at 2.1 times its size and lands at .34, about .15 seconds in, squashed
        // to 1.12 by .8. Ring and sparks start at that same .34, so move these times together or
        // the burst will part from the blow.
        return f.Once("Idle", .45f, $"""
            seal.wide 0:2.1 .34:1.12! .48:.94 .66:1.03 .85:1; seal.tall 0:2.1 .34:.8! .48:1.07 .66:.98 .85:1
            seal.turn 0:-26 .34:-8! 1:-8; seal.y 0:-46 .34:0!; seal.fade 0:0 .16:1
            {Swell("ring", .34f, .95f, 1.3f, .5f, .7f, 1.6f)}{Fly("spark", 8, .34f, 1, 130, 14)}
            """);
    }
}
