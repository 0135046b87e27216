using Wire;

namespace Single;

/// <summary>The others on the server, and whom the player doesn't want to hear.</summary>
public partial class Cloud
{
    public static bool IsBlocked(string player) => BlockList.Any(one => one.Player == player);

    public static void SetBlock(string player, string name, bool on, Action next) => Ask(true, new Block(player, name, on), list =>
    {
        Who.Welcome = Who.Welcome with { Blocked = list.Players };
        next();
    }, Tell);

    /// <summary>`refused`: nobody has heard it.</summary>
    public static void Speak(string text, string card, Action refused) => Ask(false, new Say(text, card, Guid.NewGuid().ToString("N")), _ => { }, trouble =>
    {
        if (trouble.Code == Code.TooMuch) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Chat_Crowded), 3); else Tell(trouble);
        refused();
    });
}
