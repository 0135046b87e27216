using Scene;
using Wire;

namespace Single;

/// <summary>What a player can do with his account from the settings.</summary>
public partial class Cloud
{
    const string Guest = "Guest", Gone = "Gone";

    /// <summary>Nobody is offered what leads nowhere.</summary>
    public static bool CanLink => Ways.Count > 0;

    /// <summary>A login that waits for its player to be in.</summary>
    static (string Code, string Verifier)? unlinked;

    public static void StartSocialLink(Login kind, Action end) => Reach(() => Prove(kind, (code, verifier) => Link(code, verifier, end)), Tell);

    /// <summary>Before a page of the server is opened: one that has just fallen silent would leave him before an empty one.</summary>
    static void Reach(Action there, Action<Trouble> silent)
    {
        if (!Service.IsConnected) { silent(new(Code.Lost)); return; }
        Ask(true, new Renew(Data.AppVersion, $"{Word.language}"), welcome =>
        {
            Greet(welcome);
            there();
        }, silent);
    }

    static void Link(string code, string verifier, Action end)
    {
        Ask(true, new Link(code, verifier), ways =>
        {
            LoginType = KindsOf(ways.Linked);
            Linked();
        }, trouble =>
        {
            // somebody plays by that login already, and the code is still good
            if (trouble.Code == Code.Taken) Popup.CheckPopup(Word.Info.Popup_OtherAdventure, () => Redeem(code, verifier, () => { }));
            // it is used up, perhaps by a first try whose answer was lost
            else if (trouble.Code == Code.NotAllowed) Renew(() => { if (LoginType.Count > 0) Linked(); else Failed(trouble); });
            else Failed(trouble);
        });

        void Linked()
        {
            Data.IsOwnerLinked = true;
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_SuccessAccountLink), 3);
            SetSaveTime(.5f);
            end();
        }

        static void Failed(Trouble trouble) => Popup.SystemPopUp(Word.GetSplitDis(Word.Sentence.Popup_FailAccountLink, (int)trouble.Code), 3);
    }

    /// <summary>A guest whom a login replaces here can come back when it leaves, and before whoever has waited for longer.</summary>
    static void KeepGuest()
    {
        if (KnownPlayer != "" && LoginType.Count == 0)
            Storage.Secrets.Set(At(Guest), $"{KnownPlayer} {Storage.Secrets.Get(At(Key), "")} {Storage.Secrets.Get(At(Guest), "")}".Trim());
    }

    /// <summary>A call that is refused from now on signs nobody in again: that would be whoever comes next, and the call would be his.</summary>
    static bool signsOut;

    /// <summary>
    /// First all is saved there. In any case he is forgotten here, and only his login brings him back: what a silent server hasn't heard waits
    /// for him in his file.
    /// </summary>
    public static void LogOut()
    {
        string player = Uid;
        if (Service.IsConnected) Send(true, SignOut, _ => SignOut()); // a state that is ahead waits for him there
        else Leave();

        void SignOut()
        {
            signsOut = true;
            Ask(true, new SignOut(Storage.Secrets.Get(At(Key), "")), _ => Leave(), _ => Leave());
        }

        void Leave()
        {
            if (KnownPlayer != player) return; // he was removed elsewhere meanwhile, and the guest is back already
            var why = Service.IsConnected || !Data.IsOwnerLinked ? Word.Sentence.Exit_Logout : Word.Sentence.Exit_LogoutUnheard;
            Service.IsConnected = false; // nothing more is his
            if (Data.IsOwnerLinked) ForgetPlayer();
            Storage.Secrets.Set(SignedOut, true);
            Quit(Word.GetSentence(why), Exit.Type.None);
        }
    }

    /// <summary>Who has linked a login proves it to the server before anything is lost.</summary>
    public static bool CanRemove => Service.IsConnected || !Data.IsOwnerLinked;

    /// <summary>Everything of the player goes, there and here. Without the server a guest is removed here, and there at the next contact.</summary>
    public static void StartRemoveAccount()
    {
        if (!Data.IsOwnerLinked) RemoveGuest();
        else Reach(() =>
        {
            if (LoginType.Count > 0) Prove(LoginType[0], (code, verifier) => Remove(new(code, verifier), Vanish));
            else RemoveGuest();
        }, _ => Popup.Refuse(Word.Sentence.Popup_RemoveNeedsServer));

        static void RemoveGuest() => Remove(new(), () =>
        {
            if (Service.Address != "" && !Service.IsConnected)
                Storage.Secrets.Set(At(Gone), $"{Storage.Secrets.Get(At(Gone), "")} {Uid}:{Storage.Secrets.Get(At(Key), "")}".Trim());
            Vanish();
        });
    }

    /// <summary>He has asked for it. Whom the server doesn't know any more then is removed, also when its answer got lost.</summary>
    static bool removes;

    static void Remove(Remove call, Action done)
    {
        string player = Uid;
        removes = true;
        Ask(true, call, _ => done(), trouble =>
        {
            if (Uid != player) return; // the server says it twice, and he is gone already
            removes = trouble.Code == Code.Lost;
            Tell(trouble);
        });
    }

    static void Vanish()
    {
        CloudStart = Service.IsConnected = false; // nothing is written any more
        Data.ClearLocalData(false);
        Service.Clear(Uid);
        File.Delete(Storage.PathOf("unreadable"));
        ForgetPlayer();
        Uid = ""; // a save that is still on its way would bring his copies back
        Quit(Word.GetSentence(Word.Sentence.Exit_RemoveAccount), Exit.Type.None);
    }

    /// <summary>Whoever was removed while the server was silent.</summary>
    static void SettleRemovals()
    {
        if (!Service.IsConnected) return;
        foreach (string one in Storage.Secrets.Get(At(Gone), "").Split(' ', StringSplitOptions.RemoveEmptyEntries))
            if (one.Split(':') is [var player, var key])
                Service.Far(new Wire.SignIn(player, key, "", Data.AppVersion, $"{Word.language}"),
                    welcome => Service.Far(new Remove(), _ => Settled(one), trouble => Failed(one, trouble), token: welcome.Token),
                    trouble => Failed(one, trouble));

        // what is refused once is refused for ever, and each try would end his game elsewhere
        static void Failed(string one, Trouble trouble) { if (trouble.Code is not (Code.Lost or Code.TooMuch)) Settled(one); }

        static void Settled(string one) => Storage.Secrets.Set(At(Gone), Storage.Secrets.Get(At(Gone), "").Replace(one, "").Trim());
    }

    static string Reason(Trouble trouble) => Word.GetSplitDis(Word.Sentence.Popup_FailServer, (int)trouble.Code);
    static void Tell(Trouble trouble) => Popup.SystemPopUp(Reason(trouble), 3);

    /// <summary>What the player chose, by day and by night.</summary>
    public static void SetPushPermission(bool isInit, bool agree, bool nightAgree, Action next) =>
        Ask(isInit, new Push(agree, nightAgree), _ => next(), isInit ? Tell : _ => { });
    public static void RemovePushToken(bool isInit, Action next) => SetPushPermission(isInit, false, false, next);
}
