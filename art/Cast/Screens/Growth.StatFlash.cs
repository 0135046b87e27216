using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Growth
{
    /// <summary>On a row of values: light runs through it, motes rise. `Effect3` is for rare gains, `Effect2` for common ones.</summary>
    public static Figure StatFlash()
    {
        var f = new Figure("StatFlash");
        f.Shine("veil", null, 0, 0, 230, c =>
        {
            using var p = new SKPaint
            {
                IsAntialias = true,
                MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 5),
                Shader = SKShader.CreateLinearGradient(new(-215, 0), new(215, 0), [
                    SKColor.Parse("#00ffe27a"),
                    SKColor.Parse("#d0ffd25e"),
                    SKColor.Parse("#f0ffe88a"),
                    SKColor.Parse("#d0ffd25e"),
                    SKColor.Parse("#00ffe27a"),
                ], SKShaderTileMode.Clamp),
            };
            c.DrawPath(Box(-210, -34, 420, 68, 30), p);
        });
        f.Shine("run", null, 0, 0, 60, c => Body(c, Leaf(-54, 0, 54, 0, 11), "#ffb52e", 7));
        for (int i = 0; i < 3; i++)
            f.Shine("up" + i, null, -80 + i * 80, 0, 34, c =>
                Body(c, Blob("0,-24! 22,2! 9,2! 9,22! -9,22! -9,2! -22,2!"), i == 1 ? "#5fc87a" : "#7fd86a", 4)
            );
        return All(f, (big, from) => $"""
                veil.show 0:1; veil.wide 0:.2 .25:{N(big)}; veil.fade 0:1 .3:1 1:0; run.show 0:1 .6:0; run.x 0:-200 .58:200
                run.wide 0:.6 .3:1.6 .58:.5
                {string.Join('\n', Enumerable.Range(0, 3).Select(i =>
                    $"""
                        up{i}.show 0:0 {N(.1f + i * .12f)}:1
                        up{i}.y {N(.1f + i * .12f)}:30 {N(.5f + i * .12f)}:{N(-34 * big)} 1:{N(-52 * big)}
                        up{i}.fade {N(.1f + i * .12f)}:0 {N(.22f + i * .12f)}:1 .7:1 1:0
                        up{i}.wide {N(.1f + i * .12f)}:.5 {N(.3f + i * .12f)}:{N(big)}
                        up{i}.tall {N(.1f + i * .12f)}:.5 {N(.3f + i * .12f)}:{N(big)}
                        """
                    )
                )}
                {Fly("mote" + from, 9, .1f, 1, 170 * big, -20, 1.3f, 5, 1, -90, 200)}
                """);
    }
}
