using System.Text.Json;
using Scene;
using Wire;

namespace Single;

/// <summary>
/// Which state goes on. Whoever has one sends it first. Of two that parted the server keeps both, and the one that was really played longer
/// goes on; one that its operator has put back always does.
/// </summary>
public partial class Cloud
{
    static void OpenState(bool isNew)
    {
        switch (Data.Open(Uid, isNew))
        {
            // he can only try again: whoever begins anew sets aside what lies there, and that may be another's
            case null: Quit(Word.GetSplitDis(Word.Sentence.Exit_DataLocked, Data.FilePath), Exit.Type.Link); break;
            case StoreFile.State.Locked: GoDataError(Word.Sentence.Exit_DataLocked); break;
            case StoreFile.State.Sound or StoreFile.State.Older:
                if (Keyring.BeginsAnew == Uid) Keyring.BeginsAnew = ""; // something of his was left after all: what is lost later is looked for again
                if (Service.IsConnected) Send(true, Complete, Fetch); else Complete();
                break;
            default:
                if (Keyring.BeginsAnew == Uid)
                {
                    Keyring.BeginsAnew = "";
                    Data.IsNewBeginning = true;
                    Complete();
                }
                else if (isNew && Data.LocalState == StoreFile.State.Missing) BeginAdventure(); // no server has anything of him
                else Fetch(false);
                break;
        }
    }

    /// <summary>Nothing is known of him. A guest begins with a copy from another place: the last one, or else home.</summary>
    static void BeginAdventure()
    {
        if (!Keyring.HasLogin && Data.LocalState == StoreFile.State.Missing && (Copy(Host.Last) || Copy(Host.Home)))
            Popup.AlertPopUp(Word.GetSentence(Word.Sentence.Popup_Visit));
        Complete();

        static bool Copy(Host place) => place.Folder != Host.Now.Folder && Data.Copy(Keyring.NextAt(place.Folder), place.Folder, Uid);
    }

    /// <summary>Whoever comes home would miss what he has played elsewhere.</summary>
    static void Arrive()
    {
        if (Host.Now == Host.Last) return;
        if (Host.Now == Host.Home && Data.LiesAt(Host.Last.Folder)) Popup.AlertPopUp(Word.GetSplitDis(Word.Sentence.Popup_Elsewhere, Host.Last.Name));
        Host.Last = Host.Now;
    }

    /// <summary>
    /// `next` in any case in which the own state goes on, also when the server is silent. `replaced` hears whether both were played since they
    /// parted: who only comes back to where he was has lost nothing, and reads nothing.
    /// </summary>
    static void Send(bool wait, Action next, Action<bool> replaced)
    {
        if ((CloudStart ? Data.ToJson() : Data.Record) is not { } record) { next(); return; }
        int played = Data.OnlinePlayTime;
        string[] sent = Data.Sent;
        long? since = Data.GetSince(Uid);
        Data.AddSent(played);
        Offer(Data.GetAfter(Uid), 2, false);

        void Offer(long after, int more, bool parted) => Ask(wait, new Save(after, record, since), saved =>
        {
            Data.Follow(Uid, saved.Version, played);
            CountSave(wait);
            next();
            if (parted) Popup.AlertPopUp(Word.GetSentence(Word.Sentence.Popup_PartedHere));
        }, trouble =>
        {
            bool apart = trouble.Parted == true && !sent.Contains($"{trouble.Played}"); // else it is this very adventure
            if (trouble.Code != Code.AnotherSaveIsAhead) next();
            else if (trouble.Must != true && more > 0 && (Data.IsNewBeginning || played > trouble.Played)) Offer(trouble.Version ?? 0, more - 1, apart);
            else replaced(apart);
        });
    }

    /// <summary>The server's record takes the place of what lies here.</summary>
    static void Fetch(bool parted) => Ask(true, new Wire.Load(), stored =>
    {
        if ((stored.Text ?? Service.CopyOf(Uid)) is { } text)
        {
            if (Read(text) is not { } record) { GoDataError(Word.Sentence.Exit_DataUnknown); return; }
            Data.InitCloudData(record);
            Data.SetAfter(Uid, stored.Version, Data.OnlinePlayTime);
            Complete();
            if (parted) Popup.AlertPopUp(Word.GetSentence(Word.Sentence.Popup_PartedThere));
        }
        else if (Keyring.HasLogin && !Service.IsConnected) GoOffline(new(Code.Lost)); // it lies there
        else if (Data.LocalState == StoreFile.State.Damaged) GoDataError(); // nothing is left: that must be said before a new beginning
        else BeginAdventure();
    }, GoOffline);

    /// <summary>Whose adventure lies on the server only comes back with his login, and bars nobody's way meanwhile. A guest has lost no more than a first second.</summary>
    static void GoOffline(Trouble why)
    {
        if (Data.LocalState != StoreFile.State.Missing) Title.GoOffline((int)why.Code);
        else if (!Keyring.HasLogin) BeginAdventure();
        else
        {
            Keyring.SignOut();
            Choose(why);
        }
    }

    /// <summary>Another player's record, for testers. Null: there is none, or none that can be read.</summary>
    public static void LoadData(string player, Action<Dictionary<string, object>?> next) =>
        Ask(true, new Wire.Load(player), stored => next(stored.Text is { } text ? Read(text) : null), Tell);

    /// <summary>Null when it can't be read. A value that no file can hold is left out, and noted.</summary>
    public static Dictionary<string, object>? Read(string record)
    {
        try
        {
            using var json = JsonDocument.Parse(record);
            var all = new Dictionary<string, object>();
            foreach (var one in json.RootElement.EnumerateObject())
                if (one.Value.ValueKind switch
                {
                    JsonValueKind.String => one.Value.GetString(),
                    JsonValueKind.Number => one.Value.TryGetInt32(out int whole) ? (object)whole : one.Value.GetDouble(),
                    JsonValueKind.True => true,
                    JsonValueKind.False => false,
                    _ => (object?)null,
                } is { } value) all[one.Name] = value;
                else Faults.Report($"'{one.Name}' of the record holds {one.Value.ValueKind}, which is no value");
            return all;
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            Faults.Report($"The record can't be read: {e.Message}");
            return null;
        }
    }

    /// <summary>The whole state, now. Whoever has played on elsewhere meanwhile, and longer, goes on with that.</summary>
    public static void SaveData(bool wait, Action next)
    {
        if (Service.IsConnected) Send(wait, next, _ => { next(); GoTitle(); });
        else if (Data.ToJson() is { } record) Ask(wait, new Save(0, record), _ => { CountSave(wait); next(); }, _ => next());
        else next();
    }

    /// <summary>Of the saves that nobody waits for.</summary>
    static void CountSave(bool wait) { if (!wait) Data.AddLogCount(Data.DataLog.AutoSaveCount, 1); }

    /// <summary>Another state goes on: the way in is gone once more.</summary>
    internal static void GoTitle()
    {
        if (!CloudStart) return;
        Data.SaveLocalData();
        Exit.IsTesterInside = IsAdmin; // he gets to sign in once more, also while it is closed
        Sit();
        Manager.Load.Show(Manager.Load.SceneName.Title);
        Doors.Forget();
    }

    /// <summary>
    /// The server is there again, after somebody has played on without it. If he has gone on elsewhere meanwhile, this game ends; only one that was
    /// started without the server signs in anew, and ends the other one.
    /// </summary>
    static void Return()
    {
        if (!CloudStart) return;
        Service.IsConnected = true;
        if (Token == "") SignInAgain();
        Renew(() =>
        {
            if (!Service.IsConnected) return;
            LookAround();
            SettleName();
            SettleRemovals();
            SetSaveTime(0);
        });
    }
}
