namespace Single;

/// <summary>Questions want an answer: a click beside them does nothing.</summary>
public partial class Popup
{
    /// <summary>Of these something is lost for good, or until one has signed in again.</summary>
    static bool Loses(Word.Info info) => info is Word.Info.Popup_RemoveAccount or Word.Info.Popup_RemoveName or Word.Info.Popup_Logout;

    /// <summary>What the deed is called: most questions have it for a title.</summary>
    static Words DeedOf(Word.Info info) => info switch
    {
        Word.Info.Popup_Exit => Word.Name.Exit,
        Word.Info.Popup_BuyCostume => Word.Name.Buy,
        Word.Info.Popup_AllEquipCombine or Word.Info.Popup_AllCharmCombine or Word.Info.Popup_Logout or Word.Info.Popup_Advertise
            or Word.Info.Popup_RemoveAccount or Word.Info.Popup_BossSweep => info,
        _ => Word.Name.Confirm,
    };

    /// <summary>Asks before something is done. Where that loses something, Enter says no. What it is about has a line of its own.</summary>
    public static void CheckPopup(Word.Info info, Action? yes, bool loses = false, string about = "") =>
        Ask(new Question(Word.GetWordInfo(info), about == "" ? Word.GetWordDis(info) : $"{about}<br>{Word.GetWordDis(info)}", DeedOf(info), yes, loses || Loses(info)));

    public static void CheckPopup(string title, string dis, Action? yes, bool loses = false, Word.Name deed = Word.Name.Confirm) =>
        Ask(new Question(title, dis, deed, yes, loses));

    /// <summary>With the things that it is about.</summary>
    public static void CheckItemPopup(Word.Info info, Action? yes, params ItemInfo[] items) =>
        Ask(new Question(Word.GetWordInfo(info), Word.GetWordDis(info), DeedOf(info), yes, items: items));

    /// <summary>Something goes for good, and these come in its place.</summary>
    public static void LosePopup(string title, string dis, Words deed, Action? yes, params ItemInfo[] items) =>
        Ask(new Question(title, dis, deed, yes, loses: true, items));

    /// <summary>With its price.</summary>
    public static void CheckCostPopup(Word.Info info, Action? yes, ItemInfo cost) =>
        Ask(new Question(Word.GetWordInfo(info), Word.GetWordDis(info), DeedOf(info), yes, cost: cost));

    static void Ask(Question question)
    {
        PlayClick();
        AppearPopup(question);
        SetCloseEnable(false);
        SetCloseListener(null);
    }

    public static void AdCheckPopup(Action action) => AdCheckPopup(Word.GetWordDis(Word.Info.Popup_Advertise), action);
    public static void AdCheckPopup(Word.Sentence dis, Action action) => AdCheckPopup(Word.GetSentence(dis), action);

    /// <summary>The action is what the player gets for watching.</summary>
    public static void AdCheckPopup(string str, Action action)
    {
        if (Ads.Asked) CheckPopup(Word.GetWordInfo(Word.Info.Popup_Advertise), str, () => Ads.ShowAd(action));
        else action();
    }

    /// <summary>
    /// Something to know, and nothing to decide. As it comes by itself, it waits until nothing else lies open, and what closes it unread only
    /// puts it off. What follows comes when it has been read. Once its player has left it is nobody's.
    /// </summary>
    public static void AlertPopUp(string dis, Action? next = null)
    {
        bool plays = Cloud.CloudStart;
        _instance?.Run(Told());

        bool HasLeft() => plays && !Cloud.CloudStart;

        IEnumerable<Wait> Told()
        {
            for (bool read = false; !read;)
            {
                yield return Engine.Wait.Until(() => HasLeft() || !IsActive && !IsBlocked && !Manager.Load.IsMoving);
                if (HasLeft()) yield break;
                AppearPopup(new Notice(dis));
                SetCloseListener(() => { read = true; next?.Invoke(); });
                yield return Engine.Wait.Until(() => !IsActive);
            }
        }
    }

    public static void QuitPopUp() => CheckPopup(Word.Info.Popup_Exit, Cloud.GameExit);

    /// <summary>
    /// Asks for a line of text. `check` says what is wrong with it while one writes, or nothing. When a server refuses it afterwards, ask
    /// again with that text and the reason in `wrong`.
    /// </summary>
    public static void TextFieldPopup(string title, Action<string>? action, string dis, string? code = null, Func<string, string>? check = null,
        string wrong = "", string hint = "", bool loses = false) => AppearPopup(new Letter(title, dis, code ?? "", action, check, wrong, hint, loses));

    public static void TextFieldPopup(Word.Info title, Action<string>? action, string? code = null, Func<string, string>? check = null,
        string wrong = "", string hint = "") =>
        TextFieldPopup(Word.GetWordInfo(title), action, Word.GetWordDis(title), code, check, wrong, hint, Loses(title));
}
