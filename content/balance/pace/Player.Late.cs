/*
 * Spends what the side modes bring in and writes the progress straight into Data. RaiseLate fixes
 * the order, because the steps feed or compete with each other: tools taken apart yield the
 * creation stones that inventions cost, and limit breaks draw on the same splinters as costumes,
 * so they come first. Its loops go on until a payment fails or a cap is reached.
 */
using Scene;
using Single;
using static Single.Item;

namespace Pace;

/// <summary>What side modes pay for: dark stone, destiny, laboratory, costumes.</summary>
sealed partial class Player
{
    static void RaiseLate()
    {
        // A dark level is bought whole, all its upgrades in one payment, so stones that cover only
        // part of it stay unspent.
        while (Data.DarkLevel + 1 < Logic.MaxDarkLevel && Logic.GetDarkInfo(Data.DarkLevel) is var dark
            && Pay(Name.SoulStone, dark.upgradeCost * dark.upgradeMaxCount)) Data.DarkLevel++;
        while (Data.DestinyLevel < Logic.MaxDestinyCount && Pay(Name.EngraveStone, 1)) Growth.Engrave();
        while (Pay(Name.LightCrystal, Growth.LabToolDrawCost)) DrawTool();
        while (Pay(Name.CreationStone, Growth.LabItemDrawCost)) DrawInvention();
        BreakLimits();
        RaiseCostumes();
    }

    /// <summary>Each third tool replaces the worst. What is no better is taken apart.</summary>
    static void DrawTool()
    {
        var tools = Data.LabToolList;
        // Read before the count goes up, so the draws at counts 0, 3 and 6 are the aimed ones.
        bool aimed = Data.GetLogCount(Data.DataLog.LabToolDraw) % 3 == 0;
        Data.AddLogCount(Data.DataLog.LabToolDraw, 1);
        int slot = aimed ? tools.IndexOf(tools.Min()) : Dice.Range(0, tools.Count);
        int best = Logic.LabToolInfoList.FindLastIndex(tool => tool.record <= Data.contentsDic[GameManager.Game.Assault].step);
        // With best 6 and a roll of 2 the new tool has grade 4. A slot holding 3 sells the 3 and
        // takes the 4; one holding 5 keeps it and sells the 4. A slot below zero makes sold
        // negative, which pays nothing.
        int grade = Math.Max(0, best - Tool.GetRandomArrayIndex(Growth.LabToolPerList)), sold = Math.Min(grade, tools[slot]);
        if (sold >= 0) AddItem(Name.CreationStone, Logic.LabToolInfoList[sold].crystal);
        tools[slot] = Math.Max(grade, tools[slot]);
    }

    static void DrawInvention()
    {
        int item = Growth.DrawLabItem();
        var own = Data.LabItemList[item];
        var levels = Logic.LabItemLevelInfo;
        while (own.itemLevel < levels.GetMaxLevel(item) && levels.GetCost(item, own.itemLevel + 1) is var copies && own.itemCount >= copies)
        {
            own.itemCount -= copies;
            own.itemLevel++;
        }
    }

    /// <summary>Star splinters raise what is worn, and then buy dragons of one's choice.</summary>
    static void RaiseCostumes()
    {
        foreach (var (skin, info) in Logic.bossPetSkinInfo)
            if (info.BuyAble && !Data.BossPetSkinDataDic[skin].IsActive && Pay(Name.Coin, info.BuyCost)) Data.BossPetSkinDataDic[skin].Level = 0;
        foreach (var (skin, own) in Data.CostumeDataDic) Raise(Logic.costumeInfo[skin].SkinStat, own.Level, level => own.Level = level);
        // A skin bought in the first loop is at level 0 by now, so it can be raised in the same
        // call.
        foreach (var (skin, own) in Data.BossPetSkinDataDic) Raise(Logic.bossPetSkinInfo[skin].SkinStat, own.Level, level => own.Level = level);

        while (Count(Name.BreakStone) >= DragonSplinters + MostSplinters && AddWantedDragon()) Pay(Name.BreakStone, DragonSplinters);
    }

    /// <summary>A copy of whoever is nearest to his limit.</summary>
    static bool AddWantedDragon()
    {
        if (Data.SummonDictionary.Values.Where(CanGrow).MaxBy(own => (own.level, own.count)) is not { } dragon) return false;
        dragon.count++;
        return true;
    }

    static void Raise(Mage.SkinStat stat, int level, Action<int> set)
    {
        if (stat == Mage.SkinStat.None) return;
        while (level >= 0 && level < Logic.MaxCostumeUpgrade && Pay(Name.BreakStone, Logic.costumeStatList[level].cost)) set(++level);
    }

    /// <summary>
    /// A copy costs 200, but buying needs 500 in hand, so 300 always stay: 700 become 500, then
    /// 300, and there it ends.
    /// </summary>
    const int DragonSplinters = 200, MostSplinters = 300;

    static bool CanGrow(Summon.Data dragon) => dragon.level < Logic.GetMaxSummonLevel(dragon.summonName)
        || SummonInfo.IsLimitBreakOpen && !dragon.limitBreak && Logic.summonInfoList[dragon.summonName].isLimitBreak;

    static void BreakLimits()
    {
        // The filter is lazy: each dragon is checked only when its turn comes, after those before
        // it have paid.
        foreach (var dragon in Data.SummonDictionary.Values.Where(dragon => SummonInfo.IsLimitBreakEnable(dragon.summonName)))
        {
            Pay(Name.BreakStone, Logic.summonInfoList[dragon.summonName].needBreakStone);
            dragon.count -= SummonInfo.LimitBreakSummonCost;
            dragon.limitBreak = true;
        }
    }
}
