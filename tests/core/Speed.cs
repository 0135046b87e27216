using System.Diagnostics;
using Scene;
using Single;

namespace Tests.Core;

/// <summary>What the rules cost: `./test -class 'Tests.Core.Speed' -explicit only -showliveoutput`.</summary>
public sealed class Speed(ITestOutputHelper output)
{
    [Fact(Explicit = true)]
    public void Rules()
    {
        output.WriteLine($"all tables, first: {Time(1, Logic.Load):0} ms, again: {Time(20, Logic.Load):0.0} ms");
        using var player = new OwnPlayer();
        using var fight = new Battle.Arena();
        GrowUp();
        Time(2000, Logic.UpdateLogic);
        output.WriteLine($"the sheet of a late player: {Time(2000, Logic.UpdateLogic):0.000} ms");

        foreach (var item in Item.ItemDictionary.Keys.Where(item => item >= 0)) Item.SetItem(item, 1e9);
        Time(100, Save);
        output.WriteLine($"his whole state saved: {Time(500, Save):0.000} ms, {Data.ToJson()!.Length / 1024} KB");

        static void Save()
        {
            for (Data.DataSet set = 0; set < Data.DataSet.NumOf; set++) Data.SetReservationData(set, 0);
            Data.SaveLocalData();
        }
    }

    static double Time(int times, Action act)
    {
        var watch = Stopwatch.StartNew();
        for (int i = 0; i < times; i++) act();
        return watch.Elapsed.TotalMilliseconds / times;
    }

    /// <summary>Everything is owned, and at its highest.</summary>
    static void GrowUp()
    {
        (Data.PlayerLevel, Data.AcceLevel) = (Logic.MaxPlayerLevel, Logic.MaxAcceLevel - 1);
        (Data.DarkLevel, Data.DestinyLevel) = (Logic.MaxDarkLevel - 1, 41);
        (Data.InteractLevel, Data.LabLevel, Data.BossPetIndex) = (Logic.MaxInteractLevel - 1, Logic.MaxLabLevel - 1, 13);
        foreach (var skill in Logic.skillActiveInfoList.Keys) Data.SkillActiveDictionary[skill] = Logic.GetMaxActiveLevel(skill) - 1;
        foreach (var skill in Logic.skillSpecialInfoList.Keys) Data.SkillSpecialDictionary[skill] = Logic.GetMaxSpecialLevel(skill) - 1;
        for (int slot = 0; slot < Logic.MaxAcceOptionCount; slot++) Data.AcceOption.optionList[0][slot] = Growth.AcceOption.AcceDef;
        for (int slot = 0; slot < Logic.MaxDarkOptionCount; slot++) Data.DarkOption.optionList[0][slot] = Growth.DarkOption.DarkStoneDamage;
        for (int slot = 0; slot < Data.DestinyIndexList[0].Count; slot++) Data.DestinyIndexList[0][slot] = slot % 4;
        for (int tool = 0; tool < Data.LabToolList.Count; tool++) Data.LabToolList[tool] = Logic.LabToolInfoList.Count - 1;
        foreach (var item in Data.LabItemList) (item.itemCount, item.itemLevel) = (0, 9);
        foreach (var pet in Data.BossPetDataList.Values) pet.option = Growth.PetOption.CheerDamage;
        foreach (var slot in Data.equipDictionary.Values) slot.index = 14;
        foreach (var slot in Data.equipAddDictionary.Values) (slot.level, slot.transcend) = (Logic.MaxEquipLevel - 1, 9);
        foreach (var charm in Data.charmDictionary.Values) charm.index = 12;
        foreach (var (name, levels) in Logic.collectionDictionary) Data.collectionDictionary[name] = levels.Length;
        for (Logic.BuffStat type = 0; type < Logic.BuffStat.NumOf; type++) Data.StatLevelDictionary[type] = Logic.GetStatMaxLevel(type);
        foreach (var costume in Data.CostumeDataDic.Values) costume.Level = 10;
        foreach (var skin in Data.BossPetSkinDataDic.Values) skin.Level = 10;
        foreach (var mode in Data.contentsDic.Values) mode.step = 14;
        Data.contentsDic[GameManager.Game.Atk].step = Data.contentsDic[GameManager.Game.Hp].step = 133;
    }
}
