using Scene;
using Wire;

namespace Single;

/// <summary>The way in: whether the server is open, who the player is, and then his state.</summary>
public partial class Cloud
{
    public static void Initialize()
    {
        if (IsShut()) return;
        if (Storage.IsLocked && !Storage.Look()) GoDataError(Word.Sentence.Exit_DataLocked);
        else
        {
            // a new computer may be that of somebody who plays already
            bool asks = Keyring.IsSignedOut || Service.IsThere && Keyring.Holder == null;
            // or his login would be missing without a word, or those with whom he wants to play
            if (!Service.IsConnected && (asks || Service.Asked != "")) Popup.SystemPopUp(Reason(new(Code.Lost)), 6);
            if (asks) Title.SetLoginActive(true);
            else SignIn();
        }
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

    public static void GoGuestLogin() => Title.ActiveGuestPopup(() => { if (!CloudStart) SignIn(); });

    /// <summary>Who was here last, or a new guest.</summary>
    static void SignIn()
    {
        if (Keyring.IsSignedOut) Keyring.SignOut(); // who is blocked leaves only now: until then he begins elsewhere with a copy
        SignIn(Keyring.Holder ?? Keyring.New(), Keyring.Holder == null);
    }

    /// <summary>Through the browser.</summary>
    public static void GoLogin(Login way) => Prove(way, proof =>
    {
        Service.IsConnected = true; // its page has just sent him back, whatever an earlier try has met
        Redeem(proof, trouble => { if (trouble.Code == Code.NotThere) Begin(proof); else Choose(trouble); });
    });

    /// <summary>Nobody plays by that login yet: a new player gets it, before anything of him is kept here.</summary>
    static void Begin(Redeem proof)
    {
        var next = Keyring.New();
        Sit(next);
        Ask(true, Knock(next), welcome =>
        {
            Who.Welcome = welcome;
            Link(proof, () => Enter(Who.Welcome, false), Choose);
        }, Choose);
    }

    /// <summary>What the browser has brought back leads to the adventure of whoever plays by that login.</summary>
    static void Redeem(Redeem proof, Action<Trouble> fail) => Ask(true, proof, known =>
    {
        if (!Guid.TryParseExact(known.Player, "N", out _) || known.Key.AsSpan().ContainsAny(' ', ':')) fail(new(Code.Lost)); // files here are called by it
        else if (!CloudStart) SignIn(known, false);
        else Ask(true, Knock(known), _ => // the guest makes room only for somebody whom the server lets in
        {
            Keyring.Take(known, true);
            GoTitle();
        }, fail);
    }, fail);

    static SignIn Knock(Identity one) =>
        new(one.Player, one.Key, Keyring.IsHeldBy(one.Player) ? NickName : Wire.Name.First(one.Player), Data.AppVersion, $"{Word.language}");

    /// <summary>`isNew`: he has no adventure anywhere, and nobody was known here before him. He goes on with what lies here and is nobody's.</summary>
    static void SignIn(Identity next, bool isNew)
    {
        bool far = Service.IsConnected;
        Sit(next);
        Ask(true, Knock(next), welcome => Enter(welcome, isNew), trouble =>
        {
            // whoever comes from the browser has nothing here yet
            if (trouble.Code is not (Code.Lost or Code.TooMuch) || !isNew && !Keyring.IsHeldBy(next.Player)) Choose(trouble);
            else if (far)
            {
                Service.IsConnected = false; // this computer lets him in, and the server hears of it later
                SignIn(next, isNew);
            }
            else Title.GoOffline((int)trouble.Code);
        });
    }

    /// <summary>He is let in.</summary>
    static void Enter(Welcome welcome, bool isNew)
    {
        Keyring.Take(Who.Id, welcome.Ways.Length > 0);
        Greet(welcome);
        Exit.IsTesterInside = false; // from now on the server's word counts: whoever only knew the phrase is turned back
        if (!IsShut()) OpenState(isNew);
    }

    /// <summary>Back to the ways to sign in. They are all that is said to a player whom the server doesn't know any more: it has answered, and his key is of no use.</summary>
    static void Choose(Trouble trouble)
    {
        if (trouble.Code == Code.NoAccount) Keyring.Drop(Who.Id); else Tell(trouble);
        Sit();
        Title.SetLoginActive(true);
    }

    /// <summary>What the server says of the player holds until it says otherwise.</summary>
    static void Greet(Welcome welcome)
    {
        Who.Welcome = welcome.Token != "" ? welcome : welcome with { Token = Token };
        Who.Removes = false; // it knows him still: a wish that got lost never came there
        TimeManager.RefreshTokenTime = TimeManager.ServerTime;
        KeepLinked();
        if (Keyring.IsHeldBy(Uid) && Keyring.NewName == "") NickName = welcome.Name;
        TestManager.OpenTest();
    }

    /// <summary>Only the server knows it. Until it says otherwise, its last word holds.</summary>
    static void KeepLinked()
    {
        if (!Keyring.IsHeldBy(Uid)) return;
        if (Token != "") Keyring.HasLogin = LoginType.Count > 0;
        if (CloudStart) Data.IsOwnerLinked = Keyring.HasLogin;
    }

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
        Popup.GuestSystemPopUp(true);
        TimeManager.ActiveTime();
        PushManager.RemoveLocalNotification();
        TimeManager.ResetDelayTime(TimeManager.DelayType.TimeCheck, 60);
        TimeManager.ResetDelayTime(TimeManager.DelayType.RefreshToken, 36000);
        LookAround();
        SettleName();
        SettleRemovals();
        if (PushManager.Exist && Configure.AppPush == 1) SetPushPermission(false, true, Configure.NightAppPush, () => { });
        Arrive();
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
        bool korea = Who.Welcome.Land == "Korea";
        Data.AccountServer = (int)(korea ? Server.Korea : Server.Global);
        Data.AccountChannel = int.TryParse(Who.Welcome.Channel, out int number) ? Math.Max(0, number - 1) : 0;
        Data.AccountLanguage = (int)(korea ? Word.Language.Korean : Word.Language.English);
    }
}
