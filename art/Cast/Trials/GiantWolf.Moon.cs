/*
 * Builds the moon from a halo, a disc with a face and two sets of eyes, and plays one scene of 2.5
 * seconds. It rises and grows, opens its eyes, winks, then swells together with its rays.
 */
namespace Art.Cast.Trials;

public static partial class GiantWolf
{
    /// <summary>Hangs in her sky, big as a house, and winks before it rains.</summary>
    public static Figure Moon()
    {
        var f = new Figure("Light_GiantWolf_Moon") { RimColor = "#ffffff" };
        f.Part("rays", null, 0, -200).Halo("#ffe9a0", 0, -200, 210, 1);
        f["rays"].Glows = true;
        f.Part("body", null, 0, -200)
            .Fill(moon, Oval(0, -200, 170, 170), Skin.Gloss)
            .On("#f0c070", Oval(-70, -130, 34, 26, 20), 3, 0, .45f)
            .On("#f0c070", Oval(96, -250, 24, 20), 3, 0, .4f)
            .On("#f0c070", Oval(80, -110, 17, 13), 2, 0, .4f)
            .On("#f0c070", Oval(-96, -250, 14, 12), 2, 0, .4f)
            .Blush(-76, -176, 24, "#ff8a8a", .4f)
            .Blush(88, -180, 18, "#ff8a8a", .4f)
            .Mouth(12, -168, 62, 0);
        f.Part("eyes", "body", 10, -214).Eye(-38, -212, 46, 18, "#000000", Mood.Shut).Eye(56, -214, 38, 18, "#000000", Mood.Shut);
        // Tied to "eyes" by For: a pose that names awake shows these open eyes in place of the
        // shut ones.
        f.Part("awake", "body", 10, -214)
            .For("eyes")
            .Eye(-38, -216, 46, 58, "#5a6ae0", Mood.Bright, .1f, -1)
            .Eye(56, -218, 36, 55, "#5a6ae0", Mood.Bright, .06f, 1);
        // The poses at 1.62 and 1.7 leave awake out, so the eyes close between 1.5 and 1.78, and
        // that is the wink. The sound cues fall on the arrival at .5, the waking at 1.1 and the
        // swell at 2.2.
        return f.Play("1", 2.5f, """
            0 all.size .5 all.y 300
            .5 all.size 1.04 all.y -20
            .8
            1.1 awake body.squash -.03
            1.5 awake head 4
            1.62 body.squash .02
            1.7
            1.78 awake
            2 awake all.size 1.04
            2.2! awake all.size 1.2 rays.size 1.6
            2.36 awake all.size 1.14 rays.size 1.4
            2.5 awake all.size 1.16 rays.size 1.5
            !Sound .5; !Sound 1.1; !Sound 2.2; all.fade 0:0 .3:1 2.5:1
            """);
    }
}
