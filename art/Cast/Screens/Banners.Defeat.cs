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
            ribbon.wide 0:.06 .05:1.08! .08:.97 .1:1; ribbon.tall 0:.5 .05:.9! .08:1.03 .1:1
            ribbon.y 0:-60 .12:-60 .16:10! .18:-6 .21:3 .24:0 .29:16! .32:-3 .35:0
            ribbon.turn .11:0 .15:9! .17:-6 .19:4 .22:-2 .25:0 .29:-3 .33:0
            endNear.turn 0:30 .05:0 .12:0 .16:-46! .19:-26 .23:-38 .28:-33 1:-34 ; endFar.turn 0:-30 .05:0 .12:0 .16:46! .19:26 .23:38 .28:33 1:34
            hatAt.show 0:1; hat.show 0:0 .17:1; crown.show 0:0 .17:1; charm.show 0:0 .17:1; patch.show 0:0 .17:1
            hatAt.y .17:-330 .21:-250 .25:-160 .29:14! .32:-14 .35:2! .37:0; hatAt.x .17:-60 .21:40 .25:-26 .29:0
            hatAt.turn .17:-30 .21:24 .25:-18 .29:0! .32:6 .35:-2 .38:0; hatAt.squash .25:0 .29:.2! .32:-.05 .35:.06! .38:0
            hat.bend .29:0 .32:46! .36:20 .4:34 .45:28 1:30
            halo.show 0:1 ; halo.fade 0:0 .15:.8 1:.6 ; {Fly("puff", 6, .29f, .45f, 150, -10, 1.5f, 4, 1.1f, -90, 200)}
            {Snore(0)}
            {Snore(1)}
            {Snore(2)}
            {Leave}; !End .8
            """);
    }

    /// <summary>One letter Z of the sleeper, later and higher than the one before.</summary>
    static string Snore(int i)
    {
        float t = .36f + i * .1f;
        return $"""
            z{i}.show 0:0 {N(t)}:1; z{i}.y {N(t)}:30 1:{-96 + i * 52}; z{i}.x {N(t)}:0 1:{96 - i * 34}
            z{i}.wide {N(t)}:.2 {N(t + .08f)}:1; z{i}.tall {N(t)}:.2 {N(t + .08f)}:1; z{i}.turn {N(t)}:-20 1:14
            """;
    }
}
