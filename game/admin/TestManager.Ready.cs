using Game;

namespace Single.Manager;

/// <summary>What testers want to see most often stands ready: one click for many cases.</summary>
public sealed partial class TestManager
{
    public static readonly (Word.Label Name, Action Do)[] Ready =
    [
        (Word.Label.Test_Day30, AskMonth),
        (Word.Label.Test_FullBag, FillBag),
        (Word.Label.Test_LastBoss, MeetLastBoss),
    ];

    /// <summary>Practice has a folder of its own. Anywhere else it would write over the tester's adventure.</summary>
    static void AskMonth()
    {
        if (Desk.Practice || Data.IsBorrowed) LiveMonth();
        else Popup.CheckPopup(Word.GetLabel(Word.Label.Test_Day30), Word.GetSentence(Rule.Test_Reset), LiveMonth, loses: true);
    }

    /// <summary>Who has lived by the tables for so long, on the best stage that he has beaten.</summary>
    static void LiveMonth()
    {
        Data.Take(Cloud.Read(Assets.Text("Day30.json"))!);
        Data.LoadData(Refresh);
        (Data.IsStart, Data.StageIndex) = (true, Data.BestStageIndex);
        Go(SceneName.Stage);
    }

    static void FillBag()
    {
        foreach (var item in Item.ItemDictionary.Keys) Item.SetItem(item, Math.Max(1000, Item.GetItemCount(item)));
        Inventory.OpenInventory(Goods.None);
    }

    /// <summary>Whoever meets him like that stays alive.</summary>
    static void MeetLastBoss()
    {
        if (!GameManager.IsPlayerNoDie) Do(Of(Case.NoDieMode));
        StageManager.BeginsWithBoss = true;
        Do(Of(Case.Stage), double.MaxValue);
    }
}
