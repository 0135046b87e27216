using System.Text.Json;
using Scene;
using Single.Manager;

namespace Single;

/// <summary>The way in: whether the servers are open, who the player is, and which of his two saves counts.</summary>
public partial class Cloud
{
    const string Player = "Player", Nick = "NickName", SignedOut = "SignedOut";

    public static void Initialize() => Ask(true, () => (Service.Closed, Service.LeastBuild, Service.Entrance), settings =>
    {
        (CloudCloseTime, CloudStartTime) = settings.Closed;
        Exit.TesterEntrancePassword = settings.Entrance;
        if (!Exit.IsTesterInside && Service.Time() is var now && now >= CloudCloseTime && now < CloudStartTime) GoCheck();
        else if (!Exit.IsTesterInside && settings.LeastBuild > Data.AppVersion) GoUpdate();
        else if (Storage.Secrets.Get(SignedOut, false)) Title.SetLoginActive(true);
        else SignIn();
    }, Lost);

    /// <summary>
    /// A device knows its guest; a new one gets a new guest. What lies here goes on. Only when it is gone or damaged the cloud's copy does.
    /// </summary>
    static void SignIn()
    {
        Uid = Storage.Secrets.Get(Player, "");
        Data.InitLocalData();
        if (Data.LocalState == StoreFile.State.Locked || Storage.IsLocked)
        {
            GoDataError(Word.Sentence.Exit_DataLocked);
            return;
        }
        if (Uid == "") Welcome();
        Storage.Secrets.Remove(SignedOut);
        if (Data.LocalState is StoreFile.State.Sound or StoreFile.State.Older) { Complete(); return; }
        string player = Uid;
        Ask(true, () => Service.Load(player), record =>
        {
            if (record != null) Data.InitCloudData(Read(record), null);
            else if (Data.LocalState == StoreFile.State.Damaged)
            {
                GoDataError(); // nothing is left: that must be said before a new beginning
                return;
            }
            Complete();
        }, Lost);
    }

    /// <summary>He gets a name for now.</summary>
    static void Welcome()
    {
        Storage.Secrets.Set(Player, Uid = Guid.NewGuid().ToString("N"));
        NickName = $"M{Convert.ToUInt32(Uid[..8], 16) % 1_000_000_000:D9}";
    }

    static void Complete()
    {
        CloudStart = true;
        Data.ActivateData();
        if (!CloudStart) return; // it can't be read, and the player has been told
        Data.SetEntranceTest();
        if (CloudLanguage < 0) CloudLanguage = (int)Word.language;
        TimeManager.ActiveTime();
        TimeManager.ResetDelayTime(TimeManager.DelayType.CheckPostBox, 3);
        TimeManager.ResetDelayTime(TimeManager.DelayType.TimeCheck, 60);
        TimeManager.ResetDelayTime(TimeManager.DelayType.RefreshToken, 36000);
        Title.LoginComplete();
        TimeManager.ResetDelayTime(TimeManager.DelayType.LocalSave, 1);
        SetSaveTime(1);
    }

    static Dictionary<string, object> Read(string record)
    {
        using var json = JsonDocument.Parse(record);
        return json.RootElement.EnumerateObject().ToDictionary(one => one.Name, one => one.Value.ValueKind switch
        {
            JsonValueKind.String => (object)one.Value.GetString()!,
            JsonValueKind.Number => one.Value.TryGetInt32(out int whole) ? whole : one.Value.GetDouble(),
            var yes => yes == JsonValueKind.True,
        });
    }

    public static void GoGuestLogin() => Title.ActiveGuestPopup(SignIn);
    public static void GoGoogleLogin() => NoAccount();
    public static void GoAppleLogin() => NoAccount();

    /// <summary>Accounts come with the real servers.</summary>
    static void NoAccount()
    {
        Title.SetLoginActive(true);
        Popup.SystemPopUp(Word.GetSplitDis(Word.Sentence.Popup_FailServer, NotBuilt), 3);
    }
}
