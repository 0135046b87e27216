using Scene;
using Wire;

namespace Single;

/// <summary>What the server says to everybody: the time, whether it is open, which builds it takes. And how a lost one is found again.</summary>
public partial class Cloud
{
    /// <summary>At the title nobody waits longer for a server that may not be there. At a new place he would be sent away: a small one may have to wake first.</summary>
    const double TitlePatience = 3, FirstPatience = 15;

    static int leastBuild;

    /// <summary>The ways to sign in that the server offers.</summary>
    public static IReadOnlyList<Login> Ways { get; internal set; } = [];
    /// <summary>The server lets people talk.</summary>
    public static bool ChatEnable { get; internal set; }
    public static bool IsShortAd { get; private set; }
    /// <summary>This build is newer than the published one, as only reviewers have it. Once seen it stays for the run.</summary>
    public static bool EntranceMode { get; private set; }
    /// <summary>Also while it is closed, and with any build.</summary>
    public static bool IsLetIn => IsAdmin || EntranceMode;

    /// <summary>The time as it is now. `init`: at the title, where the server is looked for anew.</summary>
    public static void GetServerTime(bool init, Action<DateTime> answer)
    {
        if (init)
        {
            Service.Look();
            if (Service.Address == "") Ask(true, new Status(), Take, Silent);
            else
            {
                Popup.SetWait(true);
                Service.Far(new Status(), state =>
                {
                    Popup.SetWait(false);
                    CloudActive = Service.IsConnected = true;
                    Take(state);
                }, silence =>
                {
                    Popup.SetWait(false);
                    if (Service.Asked != "") Faults.Report($"{Service.Address} can't be reached: {silence.Reason ?? $"{silence.Code}"}"); // a certificate, perhaps
                    if (Host.TurnsBack()) GetServerTime(true, answer); else Ask(true, new Status(), Take, Silent);
                }, Host.IsNew ? FirstPatience : TitlePatience);
            }
        }
        else if (!Service.IsConnected && FindAgain()) Service.Far(new Status(), state => { Take(state); Return(); }, _ => answer(Service.Time()));
        else Ask(false, new Status(), state =>
        {
            Take(state);
            if (!state.Known) Renew(() => { });
        }, _ => answer(Service.Time()));

        void Take(ServerState state)
        {
            Learn(state);
            answer(state.Time);
            if (CloudStart && !IsClosed && leastBuild > Data.AppVersion && !IsLetIn) GoUpdate();
        }

        void Silent(Trouble trouble) => Title.GoOffline((int)trouble.Code);
    }

    /// <summary>One may have been started meanwhile. Whose own has ended, and taken its note along, still has one.</summary>
    static bool FindAgain()
    {
        string his = Service.Address;
        Service.Look();
        if (Service.Address != "") return true;
        Service.Address = his;
        return false;
    }

    static void Learn(ServerState state)
    {
        if (Service.IsThere) Service.Learn(state.Time);
        (CloudCloseTime, CloudStartTime, leastBuild) = (state.ClosedFrom, state.ClosedTo, state.LeastBuild);
        if (Chat.IsChatEnable && !state.Chat) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Chat_ServerClose), 3); // its button goes
        (ChatEnable, IsShortAd, Exit.TesterEntrancePassword) = (state.Chat, state.ShortClips, state.Entrance);
        Ways = KindsOf(state.Ways);
        EntranceMode |= state.NewestBuild > 0 && Data.AppVersion > state.NewestBuild;
    }

    /// <summary>From the later time on it is open again.</summary>
    static bool IsClosed => TimeManager.ServerTime >= CloudCloseTime && TimeManager.ServerTime < CloudStartTime;
}
