/*
 * Builds five clouds and sends them down past the view in half a second, each one faster than the
 * one before it in the list.
 */
namespace Art.Cast.Trials;

public static partial class GiantWolf
{
    /// <summary>Clouds that rush down as the view flies up.</summary>
    public static Figure Rush()
    {
        var f = new Figure("Light_GiantWolf_Move") { RimColor = "#ffffff" };
        foreach (var (i, x, y, w) in new[] { (0, -620f, -300f, 420f), (1, 560f, -520f, 460f), (2, -120f, -760f, 560f), (3, 700f, -80f, 380f),
            (4, -700f, -700f, 400f) })
        {
            f.Part("cloud" + i, null, x, y).Fill("#ffffff>#dfe4ff>#a8b0f0", Puff(x, y, w, w * .5f, 8, i + 3), Skin.Cloth, 0);
            f["cloud" + i].Glows = true;
        }
        // Cloud 0 runs from -1500 to 1500, cloud 4 from -2140 to 2140 in the same time. The range
        // must match the five clouds above, and the invariant format keeps the minus sign plain in
        // any culture.
        return f.Play("animation", .5f, string.Join("; ", Enumerable.Range(0, 5)
            .Select(i =>
                FormattableString.Invariant($"cloud{i}.y 0:{-1500 - i * 160} .5:{1500 + i * 160}; cloud{i}.tall 0:1 .25:1.4 .5:1")
            )) + "; all.fade 0:0 .08:1 .42:1 .5:0");
    }
}
