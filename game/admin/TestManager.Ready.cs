using Game;
using Scene;

namespace Single.Manager;

/// <summary>What testers want to see most often stands ready: one click for many cases.</summary>
public sealed partial class TestManager
{
    /// <summary>Where the balance has a player after a month, as `dotnet run --project content/balance pace 30` tells.</summary>
    static readonly (Case Case, double Count)[] month =
    [
        (Case.TutorialStep, 1000), (Case.PlayerLevel, 343), (Case.AllSummon, 20), (Case.SummonLevel, 4), (Case.GetEquip, 40), (Case.EquipLevel, 175), (Case.SkillLevel, 8), (Case.InteractLevel, 187),
        (Case.BattleStep, 40), (Case.Gold, 2e9), (Case.Stone, 2e5), (Case.Dia, 2094), (Case.Stage, 671),
    ];

    public static readonly (Words Name, Action Do)[] Ready =
    [
        (Word.Label.Test_Day30, GrowForMonth),
        (Word.Label.Test_FullBag, FillBag),
        (Word.Label.Test_LastBoss, MeetLastBoss),
    ];

    static void GrowForMonth()
    {
        foreach (var (now, count) in month) Do(Of(now), count);
        foreach (var slot in Equipment.Slots) if (Equipment.BetterPiece(slot) is >= 0 and var better) Data.equipDictionary[slot].index = better;
        Party.FillBest(Party.GetPartyInfo(Mode.Stage), Entity.ElementType.None);
        Refresh();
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
