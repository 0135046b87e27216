using Game;

namespace Single.Manager;

/// <summary>What testers want to see most often stands ready: one click for many cases.</summary>
public sealed partial class TestManager
{
    public static readonly (Word.Label Name, Action Do)[] Ready =
    [
        (Word.Label.Test_Day30, LiveMonth),
        (Word.Label.Test_FullBag, FillBag),
        (Word.Label.Test_LastBoss, MeetLastBoss),
    ];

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
        foreach (var item in Item.ItemDictionary.Keys) Item.SetItem(item, 1000);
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
