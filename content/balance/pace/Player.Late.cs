using Scene;
using Single;
using static Single.Item;

namespace Pace;

/// <summary>What side modes pay for: dark stone, destiny, laboratory, costumes.</summary>
sealed partial class Player
{
    const int ToolPrice = 50, ItemPrice = 40;
    static readonly double[] ToolChances = [10, 15, 20, 25, 30], ItemChances = [85, 15];

    static void RaiseLate()
    {
        while (Data.DarkLevel + 1 < Logic.MaxDarkLevel && Logic.GetDarkInfo(Data.DarkLevel) is var dark
            && Pay(Name.SoulStone, dark.upgradeCost * dark.upgradeMaxCount)) Data.DarkLevel++;
        while (Data.DestinyLevel < Logic.MaxDestinyCount && Pay(Name.EngraveStone, 1))
            Data.DestinyIndexList[0][Data.DestinyLevel++] = Tool.GetRandomArrayIndex(DestinyChances);
        while (Pay(Name.LightCrystal, ToolPrice)) DrawTool();
        while (Pay(Name.CreationStone, ItemPrice)) DrawInvention();
        RaiseCostumes();
    }

    /// <summary>Each third tool replaces the worst. What is no better is taken apart.</summary>
    static void DrawTool()
    {
        var tools = Data.LabToolList;
        bool aimed = Data.GetLogCount(Data.DataLog.LabToolDraw) % 3 == 0;
        Data.AddLogCount(Data.DataLog.LabToolDraw, 1);
        int slot = aimed ? tools.IndexOf(tools.Min()) : Dice.Range(0, tools.Count);
        int best = Logic.LabToolInfoList.FindLastIndex(tool => tool.record <= Data.contentsDic[GameManager.Game.Assault].step);
        int grade = Math.Max(0, best - Tool.GetRandomArrayIndex(ToolChances)), sold = Math.Min(grade, tools[slot]);
        if (sold >= 0) AddItem(Name.CreationStone, Logic.LabToolInfoList[sold].crystal);
        tools[slot] = Math.Max(grade, tools[slot]);
    }

    static void DrawInvention()
    {
        int grade = Tool.GetRandomArrayIndex(ItemChances);
        int item = Tool.GetRandomElement(Enumerable.Range(0, Logic.MaxLabItemCount).Where(item => Logic.LabItemInfoList[item].Grade == grade).ToArray());
        var own = Data.LabItemList[item];
        own.itemCount++;
        while (own.itemLevel < Logic.LabItemLevelInfo.GetMaxLevel(item) && Logic.LabItemLevelInfo.GetCost(item, own.itemLevel + 1) is var copies && own.itemCount >= copies)
        {
            own.itemCount -= copies;
            own.itemLevel++;
        }
    }

    static void RaiseCostumes()
    {
        foreach (var (skin, own) in Data.CostumeDataDic)
            if (Logic.costumeInfo[skin].SkinStat != Mage.SkinStat.None)
                while (own.Level >= 0 && own.Level < Logic.MaxCostumeUpgrade && Pay(Name.BreakStone, Logic.costumeStatList[own.Level].cost)) own.Level++;
    }
}
