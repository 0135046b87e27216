namespace Single;

/// <summary>What a player can do with his account from the settings.</summary>
public partial class Cloud
{
    /// <summary>What the answer is for things that only the real servers can do.</summary>
    const int NotBuilt = 501;

    /// <summary>Nobody is offered what leads nowhere.</summary>
    public static bool CanLink { get; set; }

    public static void StartSocialLink(Login kind, Action end) =>
        Popup.SystemPopUp(Word.GetSplitDis(Word.Sentence.Popup_FailAccountLink, NotBuilt), 3);

    /// <summary>Tells what a coupon held. Nobody has issued any yet.</summary>
    public static void UseCoupon(string code, Action<List<(PostBox.Reward, int)>> end, Action<string> refused) =>
        Ask(true, () => false, _ => refused(Word.GetSentence(Word.Sentence.Popup_NoCoupon)), Lost);

    public static void SetPushPermission(bool isInit, string token, bool agree, bool nightAgree, Action next) =>
        Ask(isInit, () => true, _ => next(), Lost);
    public static void RemovePushToken(bool isInit, Action next) => Ask(isInit, () => true, _ => next(), Lost);

    public static void LogOut() => Save(true, () =>
    {
        Storage.Secrets.Set(SignedOut, true);
        Quit(Word.GetSentence(Word.Sentence.Exit_Logout), Scene.Exit.Type.None);
    });

    /// <summary>Everything of the player goes, here and there. The next start begins with a new one.</summary>
    public static void StartRemoveAccount()
    {
        string player = Uid;
        Ask(true, () => Service.Remove(player), _ =>
        {
            CloudStart = false; // nothing is written any more
            Data.ClearLocalData(false);
            Storage.Secrets.Remove(Player);
            Storage.Secrets.Remove(Nick);
            Quit(Word.GetSentence(Word.Sentence.Exit_RemoveAccount), Scene.Exit.Type.None);
        }, Lost);
    }
}
