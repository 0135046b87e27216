using Scene;
using Wire;

namespace Single;

/// <summary>The way in: whether the server is open, who the player is, and then his state.</summary>
public partial class Cloud
{
    public static void Initialize()
    {
        if (IsShut()) return;
        // a new computer may be that of somebody who plays already
        if (Storage.Secrets.Get(SignedOut, false) || Service.IsConnected && KnownPlayer == "")
        {
            Title.SetLoginActive(true);
            if (!Service.IsConnected) Tell(new(Code.Lost)); // or his login would be missing without a word
        }
        else SignIn();
    }

    /// <summary>Closed, or for newer builds only, and the player has been told. Testers and reviewers go on.</summary>
    static bool IsShut()
    {
        if (IsLetIn || Exit.IsTesterInside) return false;
        if (IsClosed) GoCheck();
        else if (leastBuild > Data.AppVersion) GoUpdate();
        else return false;
        return true;
    }

    static void SignIn()
    {
        if (Storage.IsLocked && !Storage.Look()) { GoDataError(Word.Sentence.Exit_DataLocked); return; }
        bool isNew = Identify(out string key), far = Service.IsConnected;
        if (isNew) NickName = Wire.Name.First(Uid);
        Storage.Secrets.Remove(SignedOut);
        signsOut = false;
        Ask(true, new Wire.SignIn(Uid, key, NickName, Data.AppVersion, $"{Word.language}"), welcome =>
        {
            Greet(welcome);
            Exit.IsTesterInside = false; // from now on the server's word counts: whoever only knew the phrase is turned back
            if (!IsShut()) OpenState(isNew);
        }, trouble =>
        {
            if (trouble.Code is not (Code.Lost or Code.TooMuch)) Choose(trouble);
            else if (far)
            {
                Service.IsConnected = false; // this computer lets him in, and the server hears of it later
                SignIn();
            }
            else Title.GoOffline((int)trouble.Code);
        });
    }

    /// <summary>Back to the ways to sign in. They are all that is said to a player whom the server doesn't know any more: it has answered, and his key is of no use.</summary>
    static void Choose(Trouble trouble)
    {
        unlinked = null; // whoever comes in next is somebody else
        Title.SetLoginActive(true);
        if (trouble.Code == Code.NoAccount) ForgetPlayer();
        else Tell(trouble);
    }

    /// <summary>Whether the token still holds. If not, the answer says why: another game of his runs, or he signs in again.</summary>
    static void Renew(Action? next) => Ask(false, new Renew(Data.AppVersion, $"{Word.language}"), welcome =>
    {
        Greet(welcome);
        next?.Invoke();
    }, _ => next?.Invoke());

    /// <summary>Who waits for the new token. A second sign-in beside the first would throw the first one out.</summary>
    static Action<bool>? signing;

    /// <summary>The game plays; its token is worth nothing any more, or the server is there again.</summary>
    static void SignInAgain(Action? next, Action? fail)
    {
        bool under = signing != null;
        signing += there => (there ? next : fail)?.Invoke();
        if (under) return;
        Identify(out string key);
        Service.Far(new Wire.SignIn(Uid, key, NickName, Data.AppVersion, $"{Word.language}"), welcome =>
        {
            Service.IsConnected = true;
            Greet(welcome);
            SetAccountServer();
            Go(true);
        }, trouble =>
        {
            Service.IsConnected = false;
            if (Ends(trouble)) signing = null; else Go(false);
        });

        static void Go(bool there)
        {
            var all = signing;
            signing = null;
            all?.Invoke(there);
        }
    }

    /// <summary>What the server says of the player holds until it says otherwise.</summary>
    static void Greet(Welcome welcome)
    {
        if (welcome.Token != "") Service.Token = welcome.Token;
        TimeManager.RefreshTokenTime = TimeManager.ServerTime;
        (AdminIndex, StoreTest, TreasureData) = ((int)welcome.Role, welcome.StoreTest, welcome.Treasure);
        LoginType = KindsOf(welcome.Ways);
        KeepLinked();
        (land, channel) = (welcome.Land, welcome.Channel);
        (blocked, called) = (welcome.Blocked, welcome.Name);
        if (NewName == "") NickName = called;
        TestManager.OpenTest();
    }

    /// <summary>Only the server knows it. Until it says otherwise, its last word holds.</summary>
    static void KeepLinked() { if (CloudStart && Service.IsConnected) Data.IsOwnerLinked = LoginType.Count > 0; }

    static IReadOnlyList<Login> KindsOf(IEnumerable<string> ways) =>
        [.. ways.Select(way => Enum.TryParse<Login>(way, out var known) ? known : Login.None).Where(way => way > Login.Guest)];

    static void Complete()
    {
        CloudStart = true;
        Data.Owner = Uid;
        KeepLinked();
        Data.ActivateData();
        if (!CloudStart) return; // it can't be read, and the player has been told
        if (CloudLanguage < 0) CloudLanguage = (int)Word.language;
        SetAccountServer();
        Data.SetEntranceTest();
        if (unlinked == null) Popup.GuestSystemPopUp(true);
        TimeManager.ActiveTime();
        TimeManager.ResetDelayTime(TimeManager.DelayType.TimeCheck, 60);
        TimeManager.ResetDelayTime(TimeManager.DelayType.RefreshToken, 36000);
        LookAround();
        SettleName();
        SettleRemovals();
        if (PushManager.Exist && Configure.AppPush == 1) SetPushPermission(false, true, Configure.NightAppPush, () => { });
        if (unlinked is { } login) Link(login.Code, login.Verifier, () => { });
        unlinked = null;
        Title.LoginComplete();
        TimeManager.ResetDelayTime(TimeManager.DelayType.LocalSave, 1);
        SetSaveTime(1);
    }

    /// <summary>What has come for him, and his place: also when the server was found later.</summary>
    static void LookAround()
    {
        TimeManager.ResetDelayTime(TimeManager.DelayType.CheckPostBox, 3);
        if (Game.StageManager.OpenCheck(Manager.Load.SceneName.Rank)) RankManager.GetMyStageRank(true);
    }

    /// <summary>Where he belongs, as the server tells it; it counts from 1.</summary>
    static void SetAccountServer()
    {
        Data.AccountServer = (int)(land == "Korea" ? Server.Korea : Server.Global);
        Data.AccountChannel = int.TryParse(channel, out int number) ? Math.Max(0, number - 1) : 0;
        Data.AccountLanguage = (int)(land == "Korea" ? Word.Language.Korean : Word.Language.English);
    }

    public static void GoGuestLogin() => Title.ActiveGuestPopup(SignIn);

    /// <summary>Through the browser. Whom nobody knows by that login yet is a new player, who gets it.</summary>
    public static void GoLogin(Login way) => Prove(way, ComeIn);

    static void ComeIn(string code, string verifier)
    {
        if (CloudStart) Link(code, verifier, () => { }); // meanwhile he plays as a guest
        else if (Popup.IsBlocked) Tool.DelayAction(.1f, () => ComeIn(code, verifier)); // he is being signed in as one, and two at once would take each other's state
        else Redeem(code, verifier, () =>
        {
            unlinked = (code, verifier);
            if (KnownPlayer == "" || KnownPlayer == Uid) { SignIn(); return; } // he may have played as a guest until a pause began
            // what the guest has here stays his, and he makes room only for somebody whom the server knows
            string player = Guid.NewGuid().ToString("N"), key = Secret.New();
            Ask(true, new Wire.SignIn(player, key, "", Data.AppVersion, $"{Word.language}"), _ => Become(player, key), Choose);
        });
    }

    static void Redeem(string code, string verifier, Action unknown) => Ask(true, new Redeem(code, verifier), identity =>
    {
        if (!Guid.TryParseExact(identity.Player, "N", out _)) { Choose(new(Code.Lost)); return; } // files here are called by it
        Become(identity.Player, identity.Key);
    }, trouble =>
    {
        if (trouble.Code == Code.NotThere) unknown();
        else Choose(trouble);
    });

    static void Become(string player, string key)
    {
        KeepGuest();
        Remember(player, key);
        ForgetName();
        if (CloudStart) GoTitle();
        else SignIn();
    }
}
