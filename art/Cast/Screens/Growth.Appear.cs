using static Art.Cast.Screens.Light;

namespace Art.Cast.Screens;

public static partial class Growth
{
    /// <summary>Follows at once: the white opens, and petals of light fall round what has come. "Many" is for several side by side: one white for all is enough.</summary>
    public static Figure Appear()
    {
        var f = new Figure("Appear");
        f.Rays("rays", 0, 0, 330, "#ffc63d #ff9fc8 #8fdcff", 18, .5f, .8f);
        f.Glow("halo", null, 0, 0, 230, "#ffb52e", .1f, .8f);
        f.Ring("ring", null, 0, 0, 130, "#ffc63d", 8);
        f.Ring("ring2", null, 0, 0, 130, "#ff8fb8", 5);
        string[] hues = ["#ffb0a0>#e04a74", "#ffe98c>#ffb42e", "#a2e8ff>#4a9ff5", "#c8f47a>#4fb45a", "#c4baff>#8f82ee"];
        for (int i = 0; i < 20; i++)
        {
            var p = f.Part("petal" + i, null, 0, 0);
            (p.Hidden, p.Casts, p.Glows) = (true, false, true);
            p.Fill(hues[i % 5], i % 3 == 0 ? Star(0, 0, 15, 5, .56f, -90, true) : i % 3 == 1 ? Leaf(-14, 0, 15, 0, 15) : Box(-6, -11, 12, 22, 3),
                Skin.Gloss, 2);
        }
        f.Flood(0, 0, "#ffcb4a");
        string light = $"""
            rays.show 0:1; rays.wide 0:.6 .25:1.15 1:1.05; rays.tall 0:.6 .25:1.15 1:1.05; rays.turn 0:0 1:40; rays.fade 0:1 .5:.9 1:0
            halo.show 0:1; halo.fade 0:1 1:0; halo.wide 0:.8 .3:1.2 1:1; halo.tall 0:.8 .3:1.2 1:1
            {Swell("ring", .02f, .5f, 2, .7f, .4f, 2.3f)}
            {Swell("ring2", .12f, .66f, 1.9f, .7f, .4f, 2.2f)}
            {Fly("petal", 20, .02f, 1, 300, 150, 1.2f, 7, 1.15f, -90, 250)}
            """;
        return f.Once("Idle", 1.1f, $"flood.show 0:1 .4:0; flood.fade 0:1 .38:0; flood.wide 0:3.4 .4:4; flood.tall 0:3.4 .4:4; {light}").Once("Many", 1.1f, light);
    }
}
