/*
 * Draws a golden rim, a pale veil that fits just inside it and eight sparks, with one movement,
 * item_in, played once.
 */
using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Marks
{
    /// <summary>A reward drops into its slot.</summary>
    public static Figure RewardSlot()
    {
        var f = new Figure("RewardSlot");
        f.Shine("rim", null, 0, 0, 120, c => Line(c, Box(-88, -88, 176, 176, 32), "#ffc63d", 7));
        f.Shine("veil", null, 0, 0, 92, c =>
        {
            using var p = new SKPaint { IsAntialias = true, Color = SKColor.Parse("#fffbe8") };
            c.DrawPath(Box(-86, -86, 172, 172, 28), p);
        });
        f.Sparks("spark", 0, 0, 8, "#ffc63d #ff8fb8", 14);
        // The veil has faded to 0 at .68, before its show ends at .7, so it doesn't vanish with a
        // visible cut. The rim grows on to 1.22 while it fades.
        return f.Once("item_in", .35f, $"""
            veil.show 0:1 .7:0; veil.fade 0:1 .2:.9 .68:0; rim.show 0:1; rim.wide 0:.8 .3:1.08 1:1.22; rim.tall 0:.8 .3:1.08 1:1.22
            rim.fade 0:1 .4:1 1:0; {Fly("spark", 8, .15f, 1, 150, 0, 1, 5, 1.1f, -45, 360)}
            """);
    }
}
