using Wire;

namespace Single;

/// <summary>How the server is asked: again after one second, again after five, and then the game plays on without it.</summary>
public partial class Cloud
{
    static readonly float[] patience = [1, 5];
    static readonly List<WaitType> waiting = [];
    static bool working;

    /// <summary>
    /// With `wait` nobody can click until there is an answer, and the clock stands still between the tries; everything else goes on in the
    /// background. `lost` is told why there is no answer, unless that ends the run. Nothing that was asked for one player reaches the next.
    /// </summary>
    public static void Ask<T>(bool wait, ICall<T> call, Action<T> answer, Action<Trouble> lost)
    {
        int tries = 0;
        string player = Uid;
        if (wait) Popup.SetWait(true);
        Try();

        void Try()
        {
            // also what was asked for before
            if (Data.IsBorrowed && !OnlyLooks(call)) { End(); lost(new(Code.Lost)); return; }
            if (HasLeft()) return;
            string token = Service.Token;
            Service.Ask(call, result => { if (!HasLeft()) { End(); answer(result); } }, trouble => Fail(trouble, token));
        }

        bool HasLeft()
        {
            if (player == Uid) return false;
            End();
            lost(new(Code.Lost));
            return true;
        }

        void Fail(Trouble trouble, string token)
        {
            if (HasLeft()) return;
            bool late = token != Service.Token; // meanwhile this game has signed in once more, and it was the old one that was refused
            bool silent = trouble.Code == Code.Lost;
            if (late && trouble.Code is (Code.UnknownToken or Code.SignedInElsewhere)) { Try(); return; }
            if (silent && tries < patience.Length)
            {
                if (wait) CloudActive = false;
                Tool.DelayAction(patience[tries++], Try);
                return;
            }
            End();
            if (silent && Service.IsConnected) Service.IsConnected = false; // the time check looks for it again
            // who is refused while a sign-in is under way may only have been overtaken by it
            bool again = trouble.Code == Code.UnknownToken && token != "" || trouble.Code == Code.SignedInElsewhere && signing != null;
            if (again && !signsOut) SignInAgain(() => Ask(wait, call, answer, lost), () => lost(trouble));
            else if (!Ends(trouble)) lost(trouble);
        }

        void End()
        {
            CloudActive = true;
            if (wait) Popup.SetWait(false);
        }
    }

    /// <summary>It changes nothing there: all that is asked while somebody else's record is played.</summary>
    static bool OnlyLooks(object call) => call is Status or Wire.SignIn or Wire.Renew or Wire.Load or Board or Mails or Channels;

    /// <summary>Puts work into the queue. What is there already is done once.</summary>
    public static void AddWait(WaitType type) { if (!waiting.Contains(type)) waiting.Add(type); }

    /// <summary>One thing at a time.</summary>
    void IFrame.Frame(double seconds)
    {
        Service.Deliver();
        KeepLine(seconds);
        if (working || !CloudActive || waiting.Count == 0) return;
        var type = waiting[0];
        waiting.RemoveAt(0);
        working = true;
        try { Work(type, Done); }
        catch (Exception e) when (Faults.Outlived(e)) { Done(); }

        static void Done() => working = false;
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
                if (Service.IsConnected) Renew(done); else done(); // who plays alone has no token
                break;
        }
    }
}
