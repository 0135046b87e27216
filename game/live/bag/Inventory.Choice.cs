/// <summary>Things that are used by a choice, and taken after it.</summary>
public partial class Inventory
{
    public static void UseChoiceItem(Goods item)
    {
        if (!Item.ItemDictionary[item].isChoice || !ItemNeedCheck(item)) return;
        switch (item)
        {
            case Goods.EquipChoiceTicket: Go(SceneName.EquipmentSelect); break;
            case Goods.SummonChoiceTicket: Go(SceneName.SummonSelect); break;
            case Goods.LabItemChoiceTicket: Go(SceneName.LabItemSelect); break;
            case Goods.TreasureMap: Go(SceneName.Party, () => Scene.Party.nextGame = GameManager.Game.Treasure); break;
            case Goods.NameChangeTicket: AskName(""); break;
        }
    }

    static void Go(SceneName screen, Action? then = null) => Doors.Go(screen, then: then);

    /// <summary>The ticket is looked for before the name is sent, and taken when it has been accepted.</summary>
    static void AskName(string written, string wrong = "") => Popup.TextFieldPopup(Word.Info.Popup_NameChange, name =>
    {
        if (!Item.IsOrMore(Goods.NameChangeTicket, 1)) { Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NoNameChange), 3); return; }
        Cloud.NameCheck(name, () =>
        {
            Item.PayItem(Goods.NameChangeTicket, 1);
            Data.AddLogCount(Data.DataLog.NameChange, 1);
            Cloud.SetSaveTime(.5f);
            Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_ChangeName), 3);
            GameManager.UpdatePlayerName();
        }, reason => AskName(name, reason));
    }, written, name => Cloud.IsName(name) ? "" : Word.GetSentence(Word.Sentence.Popup_NameError), wrong);
}
