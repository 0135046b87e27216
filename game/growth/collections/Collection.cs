namespace Scene;

/// <summary>What can be collected stands first, what is complete last.</summary>
public partial class Collection : SceneUI
{
    /// <summary>Seconds until the rows are sorted anew after a deed: whoever clicks twice must not pay for the neighbour.</summary>
    const double Settles = 1;

    Routine? sorting;

    public override Load.SceneName sceneName => Load.SceneName.Collection;
    protected override Ground Ground => Ground.Teal;
    public override void UpdateMoneyArea() => Item.SetMoneyArea(Item.Name.Gold, Item.Name.Stone, Item.Name.Dia);

    void Button_Collect(Name collection)
    {
        if (!IsCollectionOpen(collection)) { Popup.Refuse(Word.GetNeedStage(OpenStage)); return; }
        if (NextStep(collection) is not { } next) return;
        if (!Deal(new(() => Equipment.PayEquip(next.equip)), () => Data.collectionDictionary[collection]++, Sound.UI.UI_Decide, saveWithin: 30)) return;
        Celebrate(collection, next.statName);
        Popup.SystemPopUp(Word.GetStatUpgrade(next.stat.stat), 3);
        sorting?.Stop();
        sorting = After(Settles, LayList);
    }

    static IEnumerable<Name> Sorted() => Names.OrderBy(one => NextStep(one) == null ? 2 : CanCollect(one) ? 0 : 1);

    /// <summary>What a stat has gained so far, or can gain in all.</summary>
    static string Gained(StatName stat, bool all)
    {
        var sheet = new Logic.PlayerStat();
        foreach (var one in Names)
            foreach (var step in Logic.collectionDictionary[one].Take(all ? int.MaxValue : LevelOf(one)))
                if (step.statName == stat) sheet.Add(step.stat);
        var name = ConvertStatName(stat);
        return Word.GetStatValue(name, sheet.GetStatObject(name)).TrimStart('+');
    }
}
