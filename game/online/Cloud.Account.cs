using Scene;
using Wire;

namespace Single;

/// <summary>What a player can do with his account from the settings.</summary>
public partial class Cloud
{
    /// <summary>Nobody is offered what leads nowhere.</summary>
    public static bool CanLink => Ways.Count > 0;

    /// <summary>First the server is asked: one that has just fallen silent would leave him before an empty page.</summary>
    public static void StartSocialLink(Login kind, Action end)
    {
        Renew(() => Prove(kind, proof => Link(proof, end, trouble => Refused(proof, trouble))), Tell, wait: true);

        static void Refused(Redeem proof, Trouble trouble)
        {
            // somebody plays by that login already, and the code is still good
            if (trouble.Code == Code.Taken) Popup.CheckPopup(Word.Info.Popup_OtherAdventure, () => Redeem(proof, Tell));
            else Popup.SystemPopUp(Word.GetSplitDis(Word.Sentence.Popup_FailAccountLink, (int)trouble.Code), 3);
        }
    }

    /// <summary>What the browser has brought back becomes the login of whoever sits here.</summary>
    static void Link(Redeem proof, Action linked, Action<Trouble> fail)
    {
        Ask(true, new Link(proof.Code, proof.Verifier), ways =>
        {
            Who.Welcome = Who.Welcome with { Ways = ways.Linked };
            Linked();
        }, trouble =>
        {
            // it is used up, perhaps by a first try whose answer was lost
            if (trouble.Code == Code.NotAllowed) Renew(() => { if (LoginType.Count > 0) Linked(); else fail(trouble); });
            else fail(trouble);
        });

        void Linked()
        {
            KeepLinked();
            SetSaveTime(.5f);
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_SuccessAccountLink), 3);
            linked();
        }
    }

    /// <summary>What brings him back when he has signed out. This computer's own server needs no name.</summary>
    public static string WayBack => Host.Now == Host.Home ? Word.GetSentence(Word.Sentence.Popup_LogoutHere)
        : Word.GetSplitDis(Word.Sentence.Popup_LogoutThere, Host.Now.Name);

    /// <summary>
    /// He is forgotten here before all else, and only his login brings him back, whatever the server says. It gets all of his adventure first; what it
    /// doesn't hear waits for him in his file.
    /// </summary>
    public static void LogOut()
    {
        Keyring.SignOut();
        if (Service.IsConnected) Send(true, SignOut, _ => SignOut()); // a state that is ahead waits for him there
        else Leave();

        static void SignOut()
        {
            var call = new SignOut(Who.Id.Key);
            Who.Id = Who.Id with { Key = "" }; // he has given it back
            Ask(true, call, _ => Leave(), _ => Leave());
        }

        static void Leave()
        {
            var why = Service.IsConnected || !Data.IsOwnerLinked ? Word.Sentence.Exit_Logout : Word.Sentence.Exit_LogoutUnheard;
            Service.IsConnected = false; // nothing more is his
            Quit(Word.GetSentence(why), Exit.Type.None);
            Sit();
        }
    }

    /// <summary>Who has linked a login proves it to the server before anything is lost.</summary>
    public static bool CanRemove => Service.IsConnected || !Data.IsOwnerLinked;

    /// <summary>Everything of the player goes, there and here.</summary>
    public static void StartRemoveAccount()
    {
        if (Data.IsBorrowed) Tell(new(Code.Lost)); // a tester's own adventure waits meanwhile
        else if (!Data.IsOwnerLinked) RemoveGuest();
        else Renew(() =>
        {
            if (LoginType.Count > 0) Prove(LoginType[0], proof => Remove(new(proof.Code, proof.Verifier)));
            else RemoveGuest();
        }, _ => Popup.Refuse(Word.Sentence.Popup_RemoveNeedsServer), wait: true);
    }

    static void Remove(Remove call)
    {
        Who.Removes = true;
        Ask(true, call, _ => Vanish(true), trouble =>
        {
            Who.Removes = trouble.Code == Code.Lost;
            if (trouble.Code == Code.NotAllowed) Popup.Refuse(Word.Sentence.Popup_RemoveOtherLogin); else Tell(trouble);
        });
    }

    /// <summary>He is nowhere else, so he proves nothing and waits for no server: it hears of him now, or at the next contact.</summary>
    static void RemoveGuest()
    {
        Vanish(false);
        SettleRemovals();
    }

    /// <summary>`isHeard`: the server has removed him. His files go first: whoever finds his place free finds nothing of him.</summary>
    static void Vanish(bool isHeard)
    {
        var last = Who.Id;
        Sit(); // a save that is still on its way would bring him back
        Data.ClearLocalData(false);
        Service.Clear(last.Player);
        if (File.Exists(Storage.PathOf("unreadable"))) File.Delete(Storage.PathOf("unreadable")); // there may not even be a folder
        Keyring.Drop(last, !isHeard);
        Quit(Word.GetSentence(Word.Sentence.Exit_RemoveAccount), Exit.Type.None);
    }

    /// <summary>The server hears of whoever was removed without it.</summary>
    static void SettleRemovals()
    {
        if (!Service.IsConnected) return;
        foreach (var one in Keyring.Gone)
        {
            Service.Far(Knock(one), welcome => Service.Far(new Remove(), _ => Settled(), Failed, token: welcome.Token), Failed);

            // what is refused once is refused for ever, and each try would end his game elsewhere. But a late sign-in of the last run may have come between
            void Failed(Trouble trouble) { if (trouble.Code is not (Code.Lost or Code.TooMuch or Code.SignedInElsewhere)) Settled(); }
            void Settled() => Keyring.Gone = [.. Keyring.Gone.Where(other => other != one)];
        }
    }

    static string Reason(Trouble trouble) => Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)trouble.Code);
    internal static void Tell(Trouble trouble) => Popup.SystemPopUp(Reason(trouble), 3);

    /// <summary>What the player chose, by day and by night.</summary>
    public static void SetPushPermission(bool isInit, bool agree, bool nightAgree, Action next) => Ask(isInit, new Push(agree, nightAgree), _ => next(), trouble =>
    {
        if (!isInit) return;
        Tell(trouble);
        Manager.Load.UpdateLastScene(); // his switch has turned already
    });
    public static void RemovePushToken(bool isInit, Action next) => SetPushPermission(isInit, false, false, next);
}
