using Scene;
using Single.Manager;

namespace Single;

/// <summary>The ways out. Each one tells why, and keeps what can be kept.</summary>
public partial class Cloud
{
    public static void GameExit() => Save(true, () =>
    {
        Data.SaveLocalData();
        Quit(Word.GetSentence(Data.Settle() ? Word.Sentence.Exit_GameExit : Word.Sentence.Popup_FailSave), Exit.Type.None);
    });

    /// <summary>Closed for maintenance. Testers may get in, unless somebody was playing.</summary>
    public static void GoCheck()
    {
        bool entrance = !CloudStart;
        string from = TimeManager.LocalText(CloudCloseTime), to = TimeManager.LocalText(CloudStartTime);
        Save(false, () => Quit($"{Word.GetSentence(Word.Sentence.Exit_ServerCheck)}\n{from} ~ {to}", Exit.Type.Link, entrance));
    }

    /// <summary>The player's state can't be used. All copies of it stay as they are, until the player himself begins anew.</summary>
    public static void GoDataError(Word.Sentence why = Word.Sentence.Exit_DataError) =>
        Quit(Word.GetSplitDis(why, Data.FilePath), Exit.Type.Anew);

    /// <summary>Everything of the old adventure is kept under other names. False when that can't be done.</summary>
    public static bool BeginAnew()
    {
        if (Data.SetAside() && Service.SetAside(Uid) && Storage.Unlock()) return true;
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_FailSave), 5);
        return false;
    }

    /// <summary>The player's state, or the servers, want a newer build.</summary>
    public static void GoUpdate() => Quit(Word.GetSentence(Word.Sentence.Exit_NeedUpdate), Exit.Type.Store);

    /// <summary>No answer for the third time. Before the login one may try again; later the game can't go on without.</summary>
    static void Lost(int failure)
    {
        if (CloudStart) Quit(Word.GetSplitDis(Word.Sentence.Exit_ServerError, failure), Exit.Type.None);
        else Title.GoOffline(failure);
    }

    static void Quit(string why, Exit.Type type, bool entrance = false)
    {
        CloudActive = true; // the last save needs it
        Data.SaveLocalData();
        (CloudStart, working) = (false, false);
        waiting.Clear();
        Exit.GoExit(why, type, entrance);
    }

    public static void HelpDesk() => Configure.Browse(Configure.HelpURL);

    public static void SendPostItem(Word.Sentence title, Dictionary<PostBox.Reward, int> items, Action<bool> end) => end(false);
}
