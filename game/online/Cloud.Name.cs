using Wire;

namespace Single;

/// <summary>What the player is called. Chosen without the server, a name is asked for at the next contact.</summary>
public partial class Cloud
{
    public static bool IsName(string text) => Wire.Name.Fits(text);

    /// <summary>Nobody may have it yet, and the player agrees once more. `fail` hears why it can't be.</summary>
    public static void NameCheck(string text, Action next, Action<string> fail)
    {
        if (!IsName(text)) { fail(Word.GetSentence(Word.Sentence.Popup_NameError)); return; }
        Ask(true, new Name(text, true), free =>
        {
            if (!free.IsFree || text == NickName) { fail(Word.GetSentence(Word.Sentence.Popup_NameMulti)); return; }
            Popup.CheckPopup(Word.GetWordInfo(Word.Info.Popup_NameConfirm), Word.GetNameConfirm(text), () => NamePush(text, next, fail));
        }, trouble => fail(Reason(trouble)));
    }

    static void NamePush(string text, Action next, Action<string> fail) => Ask(true, new Name(text, false), _ =>
    {
        (NickName, Keyring.NewName) = (text, Service.IsConnected ? "" : text);
        next();
    }, trouble => fail(trouble.Code == Code.Taken ? Word.GetSentence(Word.Sentence.Popup_NameMulti) : Reason(trouble)));

    /// <summary>Somebody was quicker: the player keeps the name that the server gave him, and gets his ticket back.</summary>
    static void SettleName()
    {
        if (!Service.IsConnected || Keyring.NewName is not { Length: > 0 } text) return;
        Ask(false, new Name(text, false), _ => Keyring.NewName = "", trouble =>
        {
            if (trouble.Code == Code.Lost || Keyring.NewName != text) return; // asked twice, he gets one ticket
            (NickName, Keyring.NewName) = (Who.Welcome.Name, "");
            Item.AddItem(Item.Name.NameChangeTicket, 1);
            GameManager.UpdatePlayerName();
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NameMulti), 3);
        });
    }
}
