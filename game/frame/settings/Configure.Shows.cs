namespace Scene;

/// <summary>The settings of a player who has been here for a while.</summary>
public partial class Configure
{
    static Configure Exhibit(Action<Configure> state)
    {
        Lumi.Plays();
        foreach (string page in new[] { "ForumURL", "GroupChatURL", "HelpURL", "TermsURL", "PrivacyURL" }) Pages[page] = "https://example.com";
        var settings = new Configure();
        state(settings);
        return settings;
    }

    static Configure Account(Action<Configure> then) => Exhibit(settings =>
    {
        (settings.menuIndex, AppPush, Cloud.Ways) = (Menu.Account, 1, [Cloud.Login.Google, Cloud.Login.Apple]);
        settings.Add(new Online());
        settings.Add(new Popup.First(() => then(settings)));
    });

    /// <summary>As long as it lives there is a server.</summary>
    sealed class Online : Node
    {
        protected override void Enter() => Service.IsConnected = true;
        protected override void Leave() => Service.IsConnected = false;
    }

    [Show] static Node Settings() => Exhibit(_ => { });
    [Show] static Node SettingsLow() => Exhibit(_ => SetGraphics(0));
    [Show] static Node SettingsAccount() => Account(_ => { });
    [Show] static Node SettingsAlone() => Exhibit(settings =>
    {
        settings.menuIndex = Menu.Account;
        foreach (string page in Pages.Keys) Pages[page] = "";
    });
    [Show] static Node SettingsSilent() => Exhibit(settings => (settings.menuIndex, Data.IsOwnerLinked) = (Menu.Account, true));
    [Show] static Node SettingsLanguages() => Account(settings => settings.OpenLanguages());
    [Show] static Node SettingsRemove() => Account(settings => settings.OpenRemove());
    [Show] static Node SettingsRemoveName() => Popup.Exhibit(() =>
    {
        Cloud.NickName = "Lumi";
        AskName("Lumo", Word.GetSentence(Word.Sentence.Popup_RemoveAccountFail));
    });
}
