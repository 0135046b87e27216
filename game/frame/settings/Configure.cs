namespace Scene;

/// <summary>How the game sounds and looks, and whose adventure it is. Every change is heard and seen at once.</summary>
public partial class Configure : SceneUI
{
    public enum Menu { Game, Account }

    public override Load.SceneName sceneName => Load.SceneName.Configure;
    public Menu menuIndex { get; private set; }

    public override void UpdateMoneyArea() => Item.SetMoneyArea();

    void Button_SetMenu(int index)
    {
        Click();
        menuIndex = (Menu)index;
        LayMenu();
    }

    /// <summary>Moving the slider of a muted sound lets it be heard again.</summary>
    static void Slider_SetVolume(Loudness sound, int step)
    {
        sound.Chosen = step;
        if (sound.Mute) sound.Mute = false;
        sound.Play();
    }

    static void Button_SetMute(Loudness sound)
    {
        sound.Mute = !sound.Mute;
        sound.Play();
    }

    void Button_Graphic(int index)
    {
        Click();
        SetGraphics(index);
        UpdateScene();
    }

    static void Button_Frame(int index)
    {
        Click();
        SetFrameRate(MaxFrameIndex = index);
    }

    static void Button_Auto(int index)
    {
        Click();
        Data.AutoIndex = index;
    }

    void Button_ChangeNotification()
    {
        if (AppPush == 1) Cloud.RemovePushToken(true, () => Agreed(false));
        else PushManager.RequestPushPermission(granted =>
        {
            AppPush = 0;
            if (!granted) { UpdateScene(); return; }
            PushManager.RequestPushToken((arrived, token) =>
            {
                if (arrived) Cloud.SetPushPermission(true, true, NightAppPush, () => Agreed(true));
            });
        });
    }

    void Agreed(bool on)
    {
        AppPush = on ? 1 : 0;
        Popup.SystemPopUp(Word.GetPushAgreeDis(on), 3);
        if (!Destroyed) UpdateScene();
    }

    void Button_Link(Cloud.Login kind) => Cloud.StartSocialLink(kind, LayMenu);

    void Button_ChangeLanguage(Word.Language language)
    {
        Click();
        ClosePopup();
        Word.SetLanguage(language);
        Cloud.CloudLanguage = (int)language;
    }

    static void Button_Logout() => Popup.CheckPopup(Word.Info.Popup_Logout, Cloud.LogOut, about: Cloud.WayBack);
    static void Button_Exit() => Popup.QuitPopUp();

    /// <summary>Three times: a tick, the own name, and a last question.</summary>
    void Button_Remove()
    {
        Click();
        ClosePopup();
        AskName("", "");
    }

    /// <summary>What can't become the name any more is wrong at once; what is only a part of it, when it is sent.</summary>
    static void AskName(string written, string wrong)
    {
        string other = Word.GetSentence(Word.Sentence.Popup_RemoveAccountFail);
        Popup.TextFieldPopup(Word.Info.Popup_RemoveName, name =>
        {
            if (name != Cloud.NickName) AskName(name, other);
            else Popup.CheckPopup(Word.Info.Popup_RemoveAccount, Cloud.StartRemoveAccount);
        }, written, name => Cloud.NickName.StartsWith(name, StringComparison.Ordinal) ? "" : other, wrong, Cloud.NickName);
    }

    /// <summary>Asks for a code; the backend tells what it held. The chat opens it with one that was written there.</summary>
    public static void UseCoupon(string startCode) => AskCoupon(startCode, "");

    static void AskCoupon(string written, string wrong) => Popup.TextFieldPopup(Word.Info.Popup_Coupon, code =>
        Cloud.UseCoupon(code, got => Got(.5f, got), refused => AskCoupon(code, refused)), written, wrong: wrong);
}
