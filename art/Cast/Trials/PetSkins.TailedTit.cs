namespace Art.Cast.Trials;

public static partial class PetSkins
{
    /// <summary>A ball of titmouse with a tail like a spoon.</summary>
    public static Figure TailedTit()
    {
        var f = Pet("TailedTit");
        const string down = "#ffffff>#fff6f0>#e0c8dc", wing = "#e8a8a0>#8a5a78", dark = "#7a5a88>#4a3468";
        f.Part("tail", "body", -70, -110)
            .Sways(-170, -200, .4f)
            .Fill(dark, Taper("-60,-100 -120,-150 -174,-208", 26, 22, 18), Skin.Soft)
            .Fill("#ffffff>#e0d0ec", Taper("-76,-100 -128,-142 -170,-184", 8, 10, 8), Skin.Soft, 2);
        f.Part("legFar", null, 22, -20).Fill(dark, Taper("22,-30 24,-6 40,0", 8, 7, 6), Skin.Soft, 2.4f);
        f.Part("legNear", null, -18, -20).Fill(dark, Taper("-18,-30 -16,-6 2,2", 8, 7, 6), Skin.Soft, 2.4f);
        f.Part("body", null, 0, -20)
            .Tint("#c0507a")
            .Fill(down, "-96,-100 -80,-170 -20,-206 50,-200 98,-150 100,-90 66,-34 0,-16 -66,-34", Skin.Soft)
            .On("#ffb8b0", Oval(10, -60, 60, 34), 16, 0, .45f)
            .On("#6a4a80", Taper("-60,-184 -20,-190 20,-172", 8, 16, 4), 3, 0, .75f)
            .Blush(-30, -104, 16)
            .Blush(84, -112, 10);
        f.Part("eyes", "body", 24, -136).Eye(-2, -134, 28, 34, "#8a5a3a", look: .08f).Eye(66, -138, 21, 32, "#8a5a3a", look: .04f);
        f.Part("beak", "body", 40, -118).Fill("#6a5078>#3f2c58", "30,-122! 44,-128 60,-120! 46,-106!", Skin.Gloss, 2.2f);
        f.Part("wingNear", "body", -50, -120)
            .Sways(-110, -70, .2f)
            .Fill(wing, "-40,-138 -76,-134 -104,-100 -122,-56! -84,-58 -52,-76 -36,-106", Skin.Soft)
            .Fill("#ffffff>#f0d8e8", Taper("-64,-116 -84,-94 -98,-74", 8, 12, 4), Skin.Soft, 2);
        return f.Done();
    }
}
