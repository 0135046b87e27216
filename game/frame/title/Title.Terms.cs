namespace Scene;

/// <summary>What has to be agreed to before the first login.</summary>
public partial class Title
{
    /// <summary>In Korea the player agrees to each thing by himself; elsewhere playing is agreement, and nobody is asked for more.</summary>
    public static void TermsCheck()
    {
        if (_instance == null) return;
        _instance.here.Text = Here; // where nobody answers he may have turned back
        if (Word.language != Word.Language.Korean) Configure.Terms = true;
        if (Configure.Terms || !TermsPanel.HasAny) Cloud.Initialize(); else _instance.Ask(new TermsPanel());
    }

    static void Agree(bool push, bool night)
    {
        Configure.Terms = true;
        if (!push) { Say(false); return; }
        PushManager.RequestPushPermission(granted =>
        {
            if (granted) PushManager.RequestPushToken(null);
            Configure.AppPush = granted ? 1 : 0;
            Configure.NightAppPush = night;
            Say(granted);
        });

        static void Say(bool agreed)
        {
            if (PushManager.Exist) Popup.SystemPopUp(Word.GetPushAgreeDis(agreed), 3);
            Cloud.Initialize();
        }
    }
}
