using System.Text.RegularExpressions;

namespace Single;

/// <summary>What the player is called.</summary>
public partial class Cloud
{
    /// <summary>2 to 7 letters, digits or Hangul; nobody passes for a game master.</summary>
    public static bool IsName(string text) => NameRule().IsMatch(text) && !text.Contains("GM");

    [GeneratedRegex(@"\A[A-Za-z0-9\uAC00-\uD7A3]{2,7}\z")] private static partial Regex NameRule();

    /// <summary>Nobody may have it yet, and the player agrees once more. `fail` hears why it can't be.</summary>
    public static void NameCheck(string text, Action next, Action<string> fail)
    {
        if (!IsName(text)) { fail(Word.GetSentence(Word.Sentence.Popup_NameError)); return; }
        Ask(true, () => Service.IsFree(text), free =>
        {
            if (!free) { fail(Word.GetSentence(Word.Sentence.Popup_NameMulti)); return; }
            Popup.CheckPopup(Word.GetWordInfo(Word.Info.Popup_NameConfirm), Word.GetNameConfirm(text), new(() => { NickName = text; next(); }));
        }, failure => Popup.SystemPopUp(Word.ServerErrorDis($"{failure}"), 3));
    }
}
