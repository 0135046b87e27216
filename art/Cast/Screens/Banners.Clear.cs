using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Banners
{
    /// <summary>Won: the ribbon snaps open, a star jumps onto it and can't stop.</summary>
    public static Figure Clear()
    {
        var f = new Figure("Clear") { RimColor = "#ffe9c0" };
        f.Rays("rays", 0, -150, 400, "#ffc63d #ff9fc8 #ffc63d #8fdcff", 18, .5f, .8f);
        f.Glow("halo", null, 0, -150, 260, "#ffb52e", .1f, .8f);
        Ribbon(f, "#ffa898>#e04a74", "#d03a68>#8f2456", "#ffe98c>#f3a83a");
        Laurel(f);
        f.Part("shade", "ribbon", 0, -100)
            .Free(c =>
            {
                using var p = new SKPaint
                {
                    IsAntialias = true,
                    Color = SKColor.Parse("#8f2456").WithAlpha(120),
                    MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 6),
                };
                c.DrawOval(0, -98, 66, 14, p);
            })
            .Casts = false;
        f.Part("star", null, 0, -104)
            .Fill("#fff7b0>#ff9f2a", Star(0, -172, 92, 5, .62f, -90, true), Skin.Gloss, 3.8f)
            .On("#ffffff", Taper("-44,-196 -24,-206 -14,-230", 1, 10, 1), 1, 0, .9f)
            .Blush(-36, -156, 12)
            .Blush(38, -156, 12);
        f["star"].Casts = false;
        f.Part("mouth", "star", 0, -150).Mouth(0, -156, 24, 20);
        f.Part("eyes", "star", 0, -178).Eye(-22, -178, 24, 34, "#7a4ae8", look: .04f).Eye(24, -178, 23, 34, "#7a4ae8", look: 0);
        f.Part("joy", "star", 0, -178).For("eyes").Eye(-22, -176, 27, 30, "#000000", Mood.Happy).Eye(24, -176, 26, 30, "#000000", Mood.Happy);
        f.Flare("flare", null, 0, -160, 260, "#ffc63d");
        f.Ring("ring", null, 0, -140, 130, "#ffc63d", 8);
        f.Sparks("spark", 0, -150, 18, "#ffc63d #ff8fb8 #7fd8ff #a0f06a", 17);
        string[] hues = ["#ffb0a0>#e04a74", "#ffe98c>#ffb42e", "#a2e8ff>#4a9ff5", "#c8f47a>#4fb45a", "#c4baff>#8f82ee"];
        for (int i = 0; i < 20; i++)
        {
            var p = f.Part("paper" + i, null, 0, -150);
            (p.Hidden, p.Casts, p.Glows) = (true, false, true);
            p.Fill(hues[i % 5], i % 2 == 0 ? Box(-8, -162, 16, 24, 3) : Leaf(-16, -150, 16, -150, 17), Skin.Gloss, 2.2f);
        }
        return f.Once("Idle", 2f, $"""
            ribbon.wide 0:.06 .10:1.1! .16:.96 .22:1.02 .28:1; ribbon.tall 0:.5 .06:1.3 .10:.86! .16:1.05 .22:1; endNear.show 0:0 .06:1
            endFar.show 0:0 .06:1; endNear.turn .06:50 .13:-10! .2:6 .3:0; endFar.turn .06:-50 .13:10! .2:-6 .3:0
            ribbon.y .26:0 .285:20! .34:-7 .4:3 .46:0 .53:12! .6:-3 .66:0
            star.y .1:-260 .28:10! .31:16 .41:-74 .52:12! .55:12 .62:-26 .69:4! .76:0 1:0
            star.turn .1:-160 .28:0! .41:9 .52:0 .62:-6 .69:0 .85:3 1:0
            star.wide 0:0 .099:0! .1:.8 .24:.84 .285:1.24! .34:.92 .41:.96 .525:1.16! .58:.96 .69:1.07! .76:1
            star.tall .1:1.1 .24:1.2 .285:.68! .34:1.14 .41:1.04 .525:.8! .58:1.06 .69:.92! .76:1; joy.show 0:0 .28:1 .72:0 .86:1 .92:0
            leafNear.turn 0:70 .28:70 .38:-8 .46:3 .55:0; leafFar.turn 0:-70 .28:-70 .38:8 .46:-3 .55:0; leafNear.show 0:0 .28:1
            leafFar.show 0:0 .28:1; shade.show 0:0 .26:1; shade.wide .26:.6 .285:1.2! .41:.6 .525:1.1! .62:.8 .7:1
            rays.show 0:0 .27:1; rays.wide .27:.2 .36:1.12 .5:1; rays.tall .27:.2 .36:1.12 .5:1; rays.turn .27:0 1:40; rays.fade .27:1 1:.85
            halo.show 0:0 .2:1; halo.fade .2:0 .3:1 1:.7; halo.wide .2:.4 .34:1.2 .5:1; halo.tall .2:.4 .34:1.2 .5:1
            {Swell("flare", .275f, .48f, 1, .3f, .2f, .6f, 36)}
            {Swell("ring", .28f, .52f, 2, .7f, .3f, 2.3f)}
            {Fly("spark", 18, .28f, .7f, 330, 60, 1.3f, 4, 1.2f)}
            {Fly("paper", 20, .3f, .99f, 330, 220, 1.4f, 7, 1.1f, -90, 170)}
            {Leave}; !End .8
            """);
    }

    static void Laurel(Figure f)
    {
        foreach (int s in new[] { 1, -1 })
        {
            var p = f.Part(s > 0 ? "leafFar" : "leafNear", "ribbon", s * 40, -140);
            for (int i = 0; i < 5; i++)
                p.Fill(i % 2 == 0 ? "#d8ff8a>#4fb45a" : "#b8f47a>#3f9f60",
                    Leaf(s * (70 + i * 13), -146 - i * 20, s * (128 + i * 11), -176 - i * 27, 32, s * -6), Skin.Soft, 2.8f);
            p.Sways(s * 160, -270, .3f);
            p.Casts = false;
        }
    }
}
