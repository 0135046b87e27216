using Single;

namespace Scene;

public partial class Exit
{
    static Exit Told(Word.Sentence why, Type type)
    {
        foreach (string page in new[] { "StoreURL", "HelpURL" }) Configure.Pages[page] = "https://example.com";
        (_exitMessage, _linkType) = (Word.GetSplitDis(why, "503", "2026-03-04 12:00:00"), type);
        return new();
    }

    [Show] static Node ExitFarewell() => Told(Word.Sentence.Exit_GameExit, Type.None);
    [Show] static Node ExitMaintenance() => Told(Word.Sentence.Exit_ServerCheck, Type.Link);
    [Show] static Node ExitUpdate() => Told(Word.Sentence.Exit_NeedUpdate, Type.Store);
    [Show] static Node ExitServerError() => Told(Word.Sentence.Exit_ServerError, Type.None);
    [Show] static Node ExitBlocked() => Told(Word.Sentence.Exit_BlockAccountTime, Type.HelpDesk);
}
