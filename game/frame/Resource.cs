namespace Single;

/// <summary>Pictures, colours and models by name.</summary>
public static partial class Resource
{
    // each as it looks with a rim, and its darker twin for letters on paper
    static readonly (Ink Light, Ink Dark)[] colors =
    [
        ("#ffe27a", "#b4570c"), ("#7fe08a", "#1f9a5e"), ("#ff6a4a", "#dc3350"), ("#ff9fc8", "#c8387f"), ("#4a9ff5", "#2c6fd0"),
        ("#3fc07a", "#1f9a5e"), ("#dc3350", "#dc3350"), ("#b06af0", "#8a3fd8"), ("#7d6f96", "#7d6f96"), ("#8ff0d0", "#168a78"),
        ("#a2e8ff", "#2c6fd0"), ("#ffb04a", "#c8600f"), ("#fff3a0", "#b4570c"),
    ];

    static Resource()
    {
        foreach (var (light, dark) in colors) Lettering.OnPaper[light] = dark;
    }

    public static Ink GetColor(CustomColor color) => colors[(int)color].Light;

    /// <summary>Whether it can be paid, whether it is allowed.</summary>
    public static Ink GetEnableColor(bool enable) => GetColor(enable ? CustomColor.Lime : CustomColor.OrangeRed);

    public static Ink GetRankColor(int rank, bool isAdmin) => (isAdmin, rank) switch
    {
        (true, _) => GetColor(CustomColor.Lime),
        (_, 1) => GetColor(CustomColor.OrangeRed),
        (_, 2 or 3) => GetColor(CustomColor.Yellow),
        _ => Ink.White,
    };

    public static Ink GetElementColor(Element element) => element switch
    {
        Element.Light => GetColor(CustomColor.Yellow),
        Element.Fire => GetColor(CustomColor.OrangeRed),
        Element.Water => GetColor(CustomColor.Blue),
        Element.Nature => GetColor(CustomColor.Lime),
        Element.Dark => GetColor(CustomColor.Violet),
        _ => Ink.White,
    };

    /// <summary>The letters of the best options, from their upper to their lower end.</summary>
    public static readonly (Ink Above, Ink Below) HighOption = ("#ffb04a", "#e0447f");

    /// <summary>Between two scenes nobody minds a pause. Pictures that nobody sees leave the graphics card by themselves.</summary>
    public static void UnLoadAsset() => GC.Collect();
}
