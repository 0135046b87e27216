/// <summary>The colours of letters. Those of surfaces are in the pictures themselves.</summary>
public static class Theme
{
    // on paper
    public static readonly Ink Ink = "#4a2b66", Soft = "#7d5c8b", Good = "#1f9a5e", Bad = "#dc3350", Price = "#b4570c", Hint = "#b79ab8";
    // on colour, each with the rim
    public static readonly Ink White = "#ffffff", Bright = "#ffe27a", Faint = "#cfc4ff", Mint = "#a8ffb8", Rim = "#3d2060", WarmRim = "#7a1c48";
    /// <summary>What lies between a dialog and all below it.</summary>
    public static readonly Ink Night = "#1a0f40", Veil = Night.Fade(158 / 255f);
    /// <summary>Over a picture of something that can't be had yet.</summary>
    public static readonly Ink Dark = "#3a2866";

    /// <summary>A colour of the game for letters without a rim: its darker twin. White is ink there.</summary>
    public static Ink OnPaper(Ink ink) => ink == White ? Ink : Lettering.OnPaper.GetValueOrDefault(ink, ink);

    /// <summary>Letters of the best things run from one colour into another.</summary>
    public static void Gradient(this Label label, bool on)
    {
        if (on == (label.Below != null)) return;
        if (on) (label.Ink, label.Below) = Single.Resource.HighOption;
        else (label.Ink, label.Below) = (Soft, default(Ink?));
    }
}
