/*
 * Draws a clock face with a hand that runs backwards, then bursts into flare, ring and sparks. The
 * figure has two movements, "1" and "2", both half a second long and played once. Their text comes
 * from the local function Back, which takes the size as its argument, so a change of timing there
 * reaches both.
 */
using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Marks
{
    /// <summary>The time has run back to the start: "1" on a dragon's slot, "2" on the spell, which is rounder and larger.</summary>
    public static Figure ReadyAgain()
    {
        var f = new Figure("ReadyAgain");
        f.Shine("sheen", null, 0, 0, 108, c =>
        {
            using var p = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateRadialGradient(default, 104,
                    [SKColor.Parse("#00fff0b0"), SKColor.Parse("#90ffe88a"), SKColor.Parse("#00ffd23d")], [.2f, .84f, 1],
                    SKShaderTileMode.Clamp),
            };
            c.DrawCircle(0, 0, 104, p);
        });
        f.Shine("dial", null, 0, 0, 100, c =>
        {
            Line(c, Oval(0, 0, 78, 78), "#7fe0ff", 5);
            for (int i = 0; i < 12; i++)
            {
                // SinCos gives the sine first, so s belongs to the height and k to the width.
                // Marks stand 30 degrees apart, and every third one starts further in, at 58
                // instead of 66, and is thicker.
                var (s, k) = MathF.SinCos(i * MathF.Tau / 12);
                float from = i % 3 == 0 ? 58 : 66;
                Line(c, Curve($"{N(k * from)},{N(s * from)} {N(k * 72)},{N(s * 72)}"), "#7fe0ff", i % 3 == 0 ? 5 : 3);
            }
        });
        f.Shine("trail", null, 0, 0, 84, c =>
        {
            // The sweep begins at three o'clock, so the canvas is turned by -90 to put its bright
            // edge at twelve, under the hand's tip. It fades out after .42 of a circle, about 151
            // degrees, on the side the backward-running hand has just left.
            using var p = new SKPaint
            {
                IsAntialias = true,
                Shader = SKShader.CreateSweepGradient(default, [SKColor.Parse("#c0fff2b0"), SKColor.Parse("#00ffd23d")], [0, .42f],
                    SKShaderTileMode.Clamp, 0, 360),
            };
            c.RotateDegrees(-90);
            c.DrawCircle(0, 0, 74, p);
        });
        f.Part("hand", null, 0, 0)
            .Fill("#fff6b0>#ffa52e", "-8,8! -7,-40 -15,-44! 0,-72! 15,-44! 7,-40 8,8! 0,14", Skin.Gloss, 3)
            .Fill("#ffb0a0>#e04a74", Oval(0, 2, 12, 12), Skin.Gloss, 2.8f);
        (f["hand"].Hidden, f["hand"].Casts) = (true, false);
        f.Flare("flare", null, 0, 0, 120, "#ffd25e");
        f.Ring("ring", null, 0, 0, 84, "#ffc63d", 6);
        f.Sparks("spark", 0, 0, 8, "#ffc63d #7fd8ff", 13);
        // Hand and trail share the same turn keys and must keep them, or the trail slips off the
        // hand. -720 is two whole turns, so the hand stops upright at .56, just as the sparks fly.
        // The ring's last width holds size twice: 1.62 at size 1, about 2.95 at 1.35.
        string Back(float size) =>
            $"""
                dial.show 0:1 .72:0; dial.wide 0:{N(size * .8f)} .12:{N(size * 1.05f)} .25:{N(size)}
                dial.tall 0:{N(size * .8f)} .12:{N(size * 1.05f)} .25:{N(size)}; dial.fade 0:1 .55:1 .7:0; hand.show 0:1 .72:0
                hand.wide 0:{N(size)}; hand.tall 0:{N(size)}; hand.turn 0:0 .1:14 .56:-720!; hand.fade 0:1 .58:1 .7:0
                trail.show .1:1 .6:0 ; trail.wide 0:{N(size)} ; trail.tall 0:{N(size)} ; trail.turn 0:0 .1:14 .56:-720! ; trail.fade .1:0 .25:1 .56:.6
                sheen.show 0:0 .5:1; sheen.wide 0:{N(size)}; sheen.tall 0:{N(size)}; sheen.fade .5:0 .62:1 1:0
                {Swell("flare", .5f, .98f, size, .3f, .2f, .6f, 45)}
                {Swell("ring", .54f, 1, size * 1.2f, .6f, .8f, size * 1.35f)}
                {Fly("spark", 8, .56f, 1, 125 * size, 0)}
                """;
        return f.Once("1", .5f, Back(1)).Once("2", .5f, Back(1.35f));
    }
}
