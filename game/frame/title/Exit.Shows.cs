using Why = Single.Word.Sentence;

namespace Scene;

public partial class Exit
{
    static readonly Dictionary<string, (Why Why, Type Link)> farewells = new()
    {
        ["Rest"] = (Why.Exit_GameExit, Type.None), ["Maintenance"] = (Why.Exit_ServerCheck, Type.Link), ["Update"] = (Why.Exit_NeedUpdate, Type.Store),
        ["Lost"] = (Why.Exit_ServerError, Type.None), ["Unreadable"] = (Why.Exit_DataError, Type.Anew), ["Locked"] = (Why.Exit_DataLocked, Type.Anew),
        ["Unknown"] = (Why.Exit_DataUnknown, Type.Anew), ["Elsewhere"] = (Why.Exit_MultiAccount, Type.None),
        ["Blocked"] = (Why.Exit_BlockAccount, Type.HelpDesk), ["BlockedUntil"] = (Why.Exit_BlockAccountTime, Type.HelpDesk),
        ["LoggedOut"] = (Why.Exit_Logout, Type.None), ["LoggedOutUnheard"] = (Why.Exit_LogoutUnheard, Type.None),
        ["Expired"] = (Why.Exit_TokenExpiration, Type.None), ["Removed"] = (Why.Exit_RemoveAccount, Type.None),
    };

    static IEnumerable<string> Farewells => farewells.Keys;

    /// <summary>Every way in which a run can end.</summary>
    [Show(nameof(Farewells))]
    static Node Farewell(string name)
    {
        const string time = "2026-03-04 12:00:00";
        foreach (string page in new[] { "StoreURL", "ForumURL", "GroupChatURL", "HelpURL" }) Configure.Pages[page] = "https://example.com";
        var (why, link) = farewells[name];
        (_exitMessage, _linkType) = (Word.GetSplitDis(why, link == Type.Anew ? "/home/lumi/.local/share/Mage/player.store" : "503", time), link);
        if (why == Why.Exit_ServerCheck) _exitMessage += $"\n{time} ~ {time}";
        if (link is Type.Link or Type.Store or Type.HelpDesk) _exitMessage += $"\n{Word.GetSentence(Why.Exit_GoHome)}"; // as elsewhere
        return new Exit();
    }
}
