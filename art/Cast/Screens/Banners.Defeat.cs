using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Banners
{
    /// <summary>Lost: a string breaks, the ribbon droops, and the mage's hat lands on it. It was only a nap.</summary>
    public static Figure Defeat()
    {
        var f = new Figure("Defeat") { RimColor = "#c0c8ff" };
        f.Glow("halo", null, 0, -130, 260, "#7a8aff", .06f, .5f);
        Ribbon(f, "#b0b8f4>#6a70cc", "#5a5ab8>#3a3688", "#dfe6ff>#98a6e0", 34);
        f.Invite(Mage.Make(Costume.Dusk), "hatAt", 1.9f, -4, 150, only: "crown hat charm");
        foreach (var p in f.Parts)
            if (p.Name is "crown" or "hat" or "charm")
                p.Casts = false;
        int at = f.Parts.FindIndex(p => p.Name is "crown" or "hat" or "charm");
        f.Parts.Insert(at, new Part("hatAt", null, 0, -106));
        f.Part("patch", "hat", -36, -190)
            .Fill("#ffe6cc>#f0b490", Box(-62, -200, 52, 21, 9).Turn(-34, -36, -190), Skin.Cloth, 2.6f)
            .Fill("#ffe6cc>#f0b490", Box(-62, -200, 52, 21, 9).Turn(46, -36, -190), Skin.Cloth, 2.6f)
            .On("#d88a70", Oval(-36, -190, 3.4f, 3.4f))
            .Casts = false;
        for (int i = 0; i < 6; i++)
        {
            int n = i;
            var p = f.Part("puff" + i, null, 0, -100);
            (p.Hidden, p.Casts, p.Glows) = (true, false, true);
            p.Fill("#ffffff>#c8d0f8", Puff(0, -100, 26, 20, 7, n + 2), Skin.Soft, 0);
        }
        for (int i = 0; i < 3; i++)
        {
            var p = f.Part("z" + i, null, 60, -260);
            (p.Hidden, p.Casts, p.Glows) = (true, false, true);
            p.Fill("#ffffff>#b8d0ff", Star(60, -260, 15 + i * 4, 5, .56f, -90, true), Skin.Gloss, 2.6f);
        }
        return f.Once("Idle", 2.2f, $"""
            ribbon.wide 0:.06 .07:1.08! .12:.97 .15:1; ribbon.tall 0:.5 .07:.9! .12:1.03 .15:1
            ribbon.y 0:-60 .19:-60 .24:10! .27:-6 .32:3 .37:0 .45:16! .49:-3 .54:0
            ribbon.turn .17:0 .22:9! .25:-6 .29:4 .34:-2 .39:0 .45:-3 .5:0
            endNear.turn 0:30 .08:0 .19:0 .24:-46! .29:-26 .35:-38 .43:-33 1:-34 ; endFar.turn 0:-30 .08:0 .19:0 .24:46! .29:26 .35:38 .43:33 1:34
            hatAt.show 0:1; hat.show 0:0 .26:1; crown.show 0:0 .26:1; charm.show 0:0 .26:1; patch.show 0:0 .26:1
            hatAt.y .26:-330 .32:-250 .39:-160 .45:14! .49:-14 .53:2! .57:0; hatAt.x .26:-60 .32:40 .39:-26 .45:0
            hatAt.turn .26:-30 .32:24 .39:-18 .45:0! .49:6 .53:-2 .59:0; hatAt.squash .39:0 .45:.2! .49:-.05 .53:.06! .59:0
            hat.bend .45:0 .49:46! .55:20 .62:34 .69:28 1:30
            halo.show 0:1 ; halo.fade 0:0 .23:.8 1:.6 ; {Fly("puff", 6, .45f, .66f, 150, -10, 1.5f, 4, 1.1f, -90, 200)}
            {Snore(0)}
            {Snore(1)}
            {Snore(2)}
            {Leave}; !End .8
            """);
    }

    /// <summary>One letter Z of the sleeper, later and higher than the one before.</summary>
    static string Snore(int i)
    {
        float t = .52f + i * .12f;
        return $"""
            z{i}.show 0:0 {N(t)}:1; z{i}.y {N(t)}:30 1:{-96 + i * 52}; z{i}.x {N(t)}:0 1:{96 - i * 34}
            z{i}.wide {N(t)}:.2 {N(t + .08f)}:1; z{i}.tall {N(t)}:.2 {N(t + .08f)}:1; z{i}.turn {N(t)}:-20 1:14
            """;
    }
}
