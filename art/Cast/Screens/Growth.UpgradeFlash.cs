using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Growth
{
    /// <summary>On a slot or a piece: a ring about it, motes out of it.</summary>
    public static Figure UpgradeFlash()
    {
        var f = new Figure("UpgradeFlash");
        f.Glow("halo", null, 0, 0, 130, "#ffc63d", .1f);
        f.Rays("rays", 0, 0, 180, "#ffc63d #ff9fc8", 12, .5f, .9f, .3f);
        f.Ring("ring", null, 0, 0, 80, "#ffc63d", 7);
        f.Ring("thin", null, 0, 0, 80, "#ff8fb8", 4);
        f.Flare("flare", null, 0, 0, 130, "#ffc63d");
        string Burst(float big) => big <= 1.1f ? "" : $"""
            rays.show 0:1; rays.wide 0:.3 .25:{N(1.15f * big)} 1:{N(big)}; rays.tall 0:.3 .25:{N(1.15f * big)} 1:{N(big)}
            rays.turn 0:0 1:50; rays.fade 0:1 .5:1 1:0
            """;
        return All(f, (big, from) => $"""
                halo.show 0:1; halo.fade 0:.9 .2:.6 .42:0; halo.wide 0:.4 .25:{N(1.1f * big)} 1:{N(big)}
                halo.tall 0:.4 .25:{N(1.1f * big)} 1:{N(big)}
                {Burst(big)}
                {Swell("flare", 0, .5f, big, .3f, .3f, .5f, 40)}
                {Swell("ring", .02f, .8f, 1.3f * big, .55f, .3f, 1.5f * big)}
                {Swell("thin", .16f, 1, 1.3f * big, .55f, .3f, 1.5f * big)}
                {Fly("mote" + from, 9, .08f, 1, 150 * big, -16, 1, 5, 1.1f)}
                """);
    }
}
