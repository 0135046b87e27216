using Wire;

namespace Single;

/// <summary>How the server is asked: again after one second, again after five, and then the game plays on without it.</summary>
public partial class Cloud
{
    static readonly float[] patience = [1, 5];

    /// <summary>
    /// With `wait` nobody can click until there is an answer, and the clock stands still between the tries; everything else goes on in the
    /// background. `lost` is told why there is no answer, unless that ends the run.
    /// </summary>
    public static void Ask<T>(bool wait, ICall<T> call, Action<T> answer, Action<Trouble> lost)
    {
        int tries = 0;
        bool far = Service.IsConnected, plays = CloudStart, signsIn = false;
        if (wait) Popup.SetWait(true);
        Try();

        void Try()
        {
            string token = Token;
            if (Who.SignsIn) Again(.1f);
            else if (IsOver()) Fail(new(Code.Lost));
            else Service.Ask(call, result => { End(); answer(result); }, trouble =>
            {
                bool refused = trouble.Code is Code.UnknownToken or Code.SignedInElsewhere;
                if (refused && (Who.SignsIn || token != Token)) Try(); // this game has signed in once more, and it was the old token that is worth nothing
                else if (trouble.Code == Code.UnknownToken && Who.Id.Key != "" && !signsIn)
                {
                    signsIn = true; // once: something on the way may lose each token
                    SignInAgain();
                    Try();
                }
                else if (trouble.Code == Code.Lost && tries < patience.Length)
                {
                    if (wait) CloudActive = false;
                    Again(patience[tries++]);
                }
                else
                {
                    if (trouble.Code == Code.Lost && token != "") Service.IsConnected = false; // the time check looks for it again; at the title only the next try can
                    Fail(trouble);
                }
            });
        }

        bool IsOver() =>
            far && !Service.IsConnected // nobody else answers what the server was asked
            || call is Save && plays && !CloudStart // he has left, and his last save is newer
            || Data.IsBorrowed && !OnlyLooks(call); // whoever plays another's record changes nothing, also by what he has asked before

        void Again(float seconds) => Tool.DelayAction(seconds, Who.WhileHere(Try));

        void Fail(Trouble trouble)
        {
            End();
            if (!Ends(trouble)) lost(trouble);
        }

        void End()
        {
            CloudActive = true;
            if (wait) Popup.SetWait(false);
        }
    }

    /// <summary>It changes nothing there: all that is asked while somebody else's record is played.</summary>
    static bool OnlyLooks(object call) => call is Status or Wire.SignIn or Wire.Renew or Wire.Load or Board or Mails or Channels;

    /// <summary>
    /// Whether the token still holds. If not, the answer says why: another game of his runs, or he signs in again. Without `fail`, `next` runs in any case.
    /// </summary>
    static void Renew(Action next, Action<Trouble>? fail = null, bool wait = false)
    {
        fail ??= _ => next();
        if (!Service.IsConnected) fail(new(Code.Lost));
        else Ask(wait, new Renew(Data.AppVersion, $"{Word.language}"), welcome => { Greet(welcome); next(); }, fail);
    }

    /// <summary>The game plays; its token is worth nothing any more, or the server is there again. All calls wait for the next one.</summary>
    static void SignInAgain()
    {
        if (Who.SignsIn) return;
        Who.SignsIn = true;
        Service.Far(Knock(Who.Id), welcome =>
        {
            Who.SignsIn = false;
            Greet(welcome);
            SetAccountServer();
        }, trouble =>
        {
            Who.SignsIn = Service.IsConnected = false;
            Ends(trouble);
        });
    }

    /// <summary>Puts work into the queue. What is there already is done once.</summary>
    public static void AddWait(WaitType type) { if (!Who.Waiting.Contains(type)) Who.Waiting.Add(type); }

    void IFrame.Frame(double seconds)
    {
        Service.Deliver();
        KeepLine(seconds);
        if (!IsCloud || Who.Works || Who.Waiting.Count == 0) return;
        var he = Who;
        var type = he.Waiting[0];
        he.Waiting.RemoveAt(0);
        he.Works = true;
        try { Work(type, Done); }
        catch (Exception e) when (Faults.Outlived(e)) { Done(); }

        void Done() => he.Works = false;
    }

    /// <summary>The next time is armed first; a wish that came meanwhile stands.</summary>
    static void Work(WaitType type, Action done)
    {
        switch (type)
        {
            case WaitType.AutoSave:
                // on a server he may go on at another computer, while this one sleeps or is cut off: he loses no more than that
                TimeManager.SetDelayTime(TimeManager.DelayType.AutoSave, Service.IsConnected ? 120 : 1200);
                SaveData(false, done);
                break;
            case WaitType.TimeCheck:
                TimeManager.SetDelayTime(TimeManager.DelayType.TimeCheck, 60);
                TimeManager.TimeCheck(false, done);
                break;
            default:
                TimeManager.SetDelayTime(TimeManager.DelayType.RefreshToken, 36000);
                Renew(done);
                break;
        }
    }
}
