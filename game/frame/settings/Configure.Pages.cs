using System.Reflection;

namespace Scene;

/// <summary>
/// Pages outside of the game. Their addresses are settings of the build, such as `-p:ForumURL=…`; what has none isn't offered.
/// </summary>
public partial class Configure
{
    /// <summary>By name: ServerURL, StoreURL, ForumURL, GroupChatURL, HelpURL, TermsURL, PrivacyURL.</summary>
    public static Dictionary<string, string> Pages { get; } = typeof(Configure).Assembly.GetCustomAttributes<AssemblyMetadataAttribute>()
        .Where(page => page.Key.EndsWith("URL")).ToDictionary(page => page.Key, page => page.Value ?? "");

    static string Page(string name) => Pages.GetValueOrDefault(name, "");

    /// <summary>Where this build's players meet, unless the command line says otherwise.</summary>
    public static string ServerURL => Page("ServerURL");
    public static string StoreURL => Page("StoreURL");
    /// <summary>Korean players meet in a forum, all others in a chat.</summary>
    public static string CommunityURL => Page(Cloud.IsKorea ? "ForumURL" : "GroupChatURL");

    public static string HelpURL => Page("HelpURL").Replace("{language}", Word.PageLanguage);
    public static string TermsURL => Page("TermsURL");
    public static string PrivacyURL => Page("PrivacyURL");

    public static void GoTerm1() => Browse(TermsURL);
    public static void GoTerm2() => Browse(PrivacyURL);
    public static void Browse(string page) { if (page != "" && App.Runs) App.World.Input.Browse(page); }

    /// <summary>No browser has opened: he takes the address to one himself.</summary>
    public static void HandOver(string page)
    {
        App.World.Input.Copy(page);
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NoBrowser), 6);
    }
}
