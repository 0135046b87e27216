using Scene;
using Wire;

namespace Single;

/// <summary>The ways out. Each one tells why, and keeps what can be kept.</summary>
public partial class Cloud
{
    public static void GameExit() => Quit(Word.GetSentence(Word.Sentence.Exit_GameExit), Exit.Type.Rest);

    /// <summary>Closed for maintenance. Testers may get in, unless somebody was playing.</summary>
    public static void GoCheck()
    {
        string from = TimeManager.LocalText(CloudCloseTime), to = CloudStartTime == DateTime.MaxValue ? "" : TimeManager.LocalText(CloudStartTime);
        Bar($"{Word.GetSentence(Word.Sentence.Exit_ServerCheck)}\n{from} ~ {to}", Exit.Type.Link, !CloudStart);
    }

    /// <summary>The player's state can't be used. All copies of it stay as they are, until the player himself begins anew.</summary>
    public static void GoDataError(Word.Sentence why = Word.Sentence.Exit_DataError) =>
        Quit(Word.GetSplitDis(why, Data.FilePath), Exit.Type.Anew);

    /// <summary>Everything of the old adventure is kept under other names. False when that can't be done.</summary>
    public static bool BeginAnew()
    {
        if (Data.SetAside() && Service.SetAside(Uid) && Storage.Unlock())
        {
            Keyring.BeginsAnew = Uid;
            return true;
        }
        Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_FailSave), 5);
        return false;
    }

    /// <summary>The player's state, or the servers, want a newer build.</summary>
    public static void GoUpdate() => Bar(Word.GetSentence(Word.Sentence.Exit_NeedUpdate), Exit.Type.Store);
    /// <summary>The same player plays elsewhere now.</summary>
    public static void GoAccount() => Quit(Word.GetSentence(Word.Sentence.Exit_MultiAccount), Exit.Type.None);

    static void GoBlock(Trouble why) => Bar(why.Until is { } until
        ? Word.GetSplitDis(Word.Sentence.Exit_BlockAccountTime, why.Reason ?? "", Word.GetDateTime(TimeManager.ConvertLocalTime(until)))
        : Word.GetSplitDis(Word.Sentence.Exit_BlockAccount, why.Reason ?? ""), Exit.Type.HelpDesk);

    /// <summary>The server doesn't let him in. Elsewhere he reads how he comes home.</summary>
    static void Bar(string why, Exit.Type type, bool entrance = false) =>
        Quit(Host.Now == Host.Home ? why : $"{why}\n{Word.GetSentence(Word.Sentence.Exit_GoHome)}", type, entrance);

    /// <summary>True when the player can't go on, and has been told.</summary>
    static bool Ends(Trouble trouble)
    {
        switch (trouble.Code)
        {
            case Code.SignedInElsewhere when CloudStart: GoAccount(); return true;
            case Code.Blocked:
                if (!CloudStart) Keyring.IsSignedOut = true; // the next start is free for somebody else
                GoBlock(trouble);
                return true;
            case Code.NoAccount when Who.Removes: Vanish(true); return true;
            case Code.NoAccount when CloudStart: GoTitle(); return true;
            default: return false;
        }
    }

    /// <summary>Once, whichever way out comes first.</summary>
    static void Quit(string why, Exit.Type type, bool entrance = false)
    {
        if (CloudStart)
        {
            CloudActive = true; // a call may be waiting for its next try
            Data.SaveLocalData();
            if (!Data.Settle()) (why, type) = (Word.GetSentence(Word.Sentence.Popup_FailSave), type == Exit.Type.Rest ? Exit.Type.None : type);
        }
        SayLast(returns: type is Exit.Type.Rest or Exit.Type.Link or Exit.Type.Store);
        CloudStart = false; // what he has asked for is still answered
        Exit.GoExit(why, type, entrance);
    }

    static void SayLast() => SayLast(returns: true);

    /// <summary>The last save is on its way while the exit is read, or the window is gone already. Only whoever `returns` here is reminded of it.</summary>
    static void SayLast(bool returns)
    {
        if (!CloudStart || Data.ToJson() is not { } record) return;
        string player = Uid;
        int played = Data.OnlinePlayTime;
        if (Service.IsConnected) Data.AddSent(played);
        if (returns) PushManager.SetLocalNotification();
        CloudStart = false;
        Service.SayLast(new Save(Data.GetAfter(player), record, Data.GetSince(player)), saved => Data.Follow(player, saved.Version, played));
    }

    /// <summary>Whoever has been through the guide may tell others, where this build has a page for that.</summary>
    public static void StartReview()
    {
        if (Configure.StoreURL != "") Popup.CheckPopup(Word.Info.Popup_Review, () => Configure.Browse(Configure.StoreURL));
    }

    public static void HelpDesk() => Configure.Browse(Configure.HelpURL);
}
