namespace Single;

/// <summary>Questions want an answer: a click beside them does nothing.</summary>
public partial class Popup
{
    /// <summary>What a button of a question does, and what it says; without a word "OK" or "Cancel".</summary>
    public sealed record ButtonInfo(Action? buttonAction, Word.Name dis = Word.Name.None);

    public static void CheckPopup(Word.Info info, ButtonInfo yes, bool isReverse = false, ButtonInfo? no = null) =>
        CheckPopup(Word.GetWordInfo(info), Word.GetWordDis(info), yes, isReverse, no);

    public static void CheckPopup(string title, string dis, ButtonInfo yes, bool isReverse = false, ButtonInfo? no = null) =>
        ActiveCheckPopUp(title, dis, yes, isReverse, no);

    /// <summary>Yes stands at the right, or at the left when it loses something.</summary>
    public static void ActiveCheckPopUp(string title, string dis, ButtonInfo yes, bool isReverse, ButtonInfo? no)
    {
        PlayClick();
        Ask(new Question(title, dis, yes, no, isReverse), no);
    }

    public static void CheckItemPopup(Word.Info info, ButtonInfo yes, params ItemInfo[] items) =>
        CheckItemPopup(Word.GetWordInfo(info), Word.GetWordDis(info), yes, items);

    /// <summary>With the things that it is about.</summary>
    public static void CheckItemPopup(string title, string dis, ButtonInfo yes, params ItemInfo[] items) =>
        Ask(new Question(title, dis, yes, items: items), null);

    /// <summary>With its price.</summary>
    public static void CheckCostPopup(Word.Info info, ButtonInfo yes, ItemInfo cost)
    {
        PlayClick();
        Ask(new Question(Word.GetWordInfo(info), Word.GetWordDis(info), yes, cost: cost), null);
    }

    static void Ask(Question question, ButtonInfo? no)
    {
        AppearPopup(question);
        SetCloseEnable(false);
        SetCloseListener(no);
    }

    public static void AdCheckPopup(Action action, bool isForce = false) => AdCheckPopup(Word.GetWordDis(Word.Info.Popup_Advertise), action, isForce);
    public static void AdCheckPopup(Word.Sentence dis, Action action, bool isForce = false) => AdCheckPopup(Word.GetSentence(dis), action, isForce);

    /// <summary>The action is what the player gets for watching. Who has bought the ads away gets it at once, unless it is forced.</summary>
    public static void AdCheckPopup(string str, Action action, bool isForce = false)
    {
        if (!Ads.Exist || Data.IsRemoveADs && !isForce) action();
        else CheckPopup(Word.GetWordInfo(Word.Info.Popup_Advertise), str, new(() => Ads.ShowAd(action)));
    }

    public static void QuitPopUp() => CheckPopup(Word.Info.Popup_Exit, new(Cloud.GameExit));

    /// <summary>Something to know, and nothing to decide.</summary>
    public static void AlertPopUp(string dis, Action? next)
    {
        AppearPopup(new Notice(dis));
        SetCloseListener(next);
    }

    /// <summary>Asks for a line of text.</summary>
    public static void TextFieldPopup(string title, Action<string>? action, string dis, string? code = null) =>
        AppearPopup(new Letter(title, dis, code ?? "", action));

    public static void TextFieldPopup(Word.Info title, Action<string>? action, string? code = null) =>
        TextFieldPopup(Word.GetWordInfo(title), action, Word.GetWordDis(title), code);
}
