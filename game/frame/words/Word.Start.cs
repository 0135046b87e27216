using System.Globalization;

namespace Single;

public partial class Word
{
    /// <summary>What the player chose; at first Korean where the system speaks it, and English everywhere else.</summary>
    public static void StartLanguage()
    {
        var chosen = (Language)Scene.Configure.LocalLanguage;
        bool korean = CultureInfo.CurrentUICulture.TwoLetterISOLanguageName == "ko";
        SetLanguage(chosen is > Language.None and < Language.NumOf ? chosen : korean ? Language.Korean : Language.English);
    }
}
