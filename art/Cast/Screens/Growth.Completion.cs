using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Growth
{
    /// <summary>
    /// Nine rays of the great star light up one after the other, draw breath, and become white: behind that the new picture is put in its
    /// place. "Idle1" is red, for the star form.
    /// </summary>
    public static Figure Completion()
    {
        var f = new Figure("Completion");
        foreach (var (n, hue, deep) in new[] { ("", "#ffc63d", "#7a6cff"), ("Red", "#ff6a7a", "#b03a9f") })
        {
            f.Glow("halo" + n, null, 0, 0, 260, hue, .08f, .8f);
            f.Shine("wheel" + n, null, 0, 0, 262, c => Effects.Circle(c, hue, deep, 9), 1.6f);
            for (int i = 0; i < 9; i++)
            {
                f.Shine($"ray{n}{i}", null, 0, 0, 220, c =>
                {
                    var tip = Blob("-20,-44! -13,-90 0,-200! 13,-90 20,-44! 0,-34!");
                    Body(c, tip, hue, 12, "#00ffffff");
                    using var p = new SKPaint
                    {
                        IsAntialias = true,
                        Shader = SKShader.CreateLinearGradient(new(0, -40), new(0, -190),
                            [SKColors.White, Tone.Light(SKColor.Parse(hue)).WithAlpha(120)], SKShaderTileMode.Clamp),
                    };
                    c.DrawPath(tip.Size(.55f, .9f, 0, -90), p);
                });
            }
            f.Glow("star" + n, null, 0, 0, 70, hue, .5f, 1);
            f.Flare("flare" + n, null, 0, 0, 300, hue);
            f.Ring("ring" + n, null, 0, 0, 150, hue, 8);
        }
        f.Sparks("far", 0, 0, 9, "#ffc63d #ff8fb8 #7fd8ff", 16);
        f.Sparks("spark", 0, 0, 18, "#ffc63d #ff8fb8 #7fd8ff #ffffff", 15);
        f.Flood(0, 0, "#ffcb4a");
        string Play(string n) =>
            $"""
                wheel{n}.show 0:1; wheel{n}.fade 0:0 .15:.9 .7:.9 .86:1 .93:0; wheel{n}.turn 0:0 .7:120 .93:220
                wheel{n}.wide 0:.3 .18:1.04 .3:.98 .66:1 .86:.2!; wheel{n}.tall 0:.3 .18:1.04 .3:.98 .66:1 .86:.2!
                halo{n}.show 0:1; halo{n}.fade 0:0 .2:.5 .7:1; halo{n}.wide 0:.4 .7:1 .86:.3! .93:1.6
                halo{n}.tall 0:.4 .7:1 .86:.3! .93:1.6; star{n}.show 0:1; star{n}.wide 0:.2 .7:1.3 .86:.7! .92:2
                star{n}.tall 0:.2 .7:1.3 .86:.7! .92:2; star{n}.turn 0:-40 .7:0 .86:70!
                {string.Join('\n', Enumerable.Range(0, 9).Select(i =>
                {
                    float t = .12f + i * .058f;
                    return $"""
                        ray{n}{i}.turn 0:{i * 40 - 40} .7:{i * 40} .86:{i * 40 + 70}!; ray{n}{i}.show 0:0 {N(t)}:1
                        ray{n}{i}.wide {N(t)}:.3 {N(t + .04f)}:1.2! {N(t + .1f)}:1 .74:1 .86:.4!
                        ray{n}{i}.tall {N(t)}:.3 {N(t + .04f)}:1.2! {N(t + .1f)}:1 .74:1 .86:.4!
                        """;
                }))}
                {Gather(9, .5f, .86f, 280, 1.3f)}
                {Swell("flare" + n, .86f, 1, 1.3f, .5f, .2f, 1.4f, 30)}
                {Swell("ring" + n, .87f, 1, 2, .8f, .2f, 2)}
                {Fly("spark", 18, .87f, 1, 300, 0, size: 1.4f)}
                flood.show 0:0 .88:1 ; flood.fade .88:.3 .97:1 1:1 ; flood.wide .88:.3 1:3.4 ; flood.tall .88:.3 1:3.4
                """;
        return f.Once("Idle", 1.1f, Play("")).Once("Idle1", 1.1f, Play("Red"));
    }
}
