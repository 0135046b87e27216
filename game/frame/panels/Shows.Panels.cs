using static Single.Logic;
using Equip = Scene.Equipment.Equip;

static partial class Shows
{
    /// <summary>Prices, stats, perks, stars and skills.</summary>
    [Show] static Node Panels()
    {
        Lumi.Plays();
        var board = Board();
        var sheet = Box(board, "Prices", 40, 40, 760, 560, out var a);
        var costs = a.Rows(6, 0)[..6].Select(row => sheet.Add(new CostPanel(row, 40))).ToArray();
        foreach (var cost in costs) cost.SetItemIcon(Item.Name.Dia);
        costs[0].CheckItemCostText(Item.Name.Dia, 3500);
        costs[1].CheckItemCostText(Item.Name.Dia, 35000);
        costs[2].SetItemCostText(Item.Name.Dia, 3500);
        costs[3].SetItemCostText(Item.Name.Dia, 35000);
        costs[4].SetItemMultiCostText(Item.Name.Dia, 3, 100);
        costs[5].SetItemText(Item.Name.Dia, 350);

        sheet = Box(board, "Prices in gear", 830, 40, 760, 560, out a);
        var gear = sheet.Add(new CostUI(a.CutTop(270, 20), Word.Label.Upgrade));
        gear.SetEquipCostInfo([new(Equip.Weapon, 8, 12), new(Equip.Armor, 8, 12), new(Equip.Hat, 3, 120)]);
        sheet.Add(new CostUI(a, Word.Label.Upgrade)).SetCostText(Word.GetNeedBossStep(7));

        sheet = Box(board, "Stats", 1620, 40, 740, 560, out a);
        var stats = sheet.Add(new StatPanel(a, 4));
        stats.SetTitle(StatPanel.Title.Have, "");
        stats.SetStat([new(StatName.DefWeaponAtk, 116_800d), new(StatName.CriticalDamage, 35d), new(StatName.AllDamage, 20f)]);
        stats.SetHigh(1, true);
        sheet.Add(new Gain(new(a.X, a.Bottom - 70, a.W, 60), Word.Name.Stat_DefWeaponAtk, "116.8A", "122.6A"));

        sheet = Box(board, "Perks", 40, 630, 1550, 330, out a);
        var perks = a.Grid(3, 2, 16, 16).Select(cell => sheet.Add(new OptionPanel(cell) { Tap = () => { } })).ToArray();
        perks[0].SetStat(StatName.SummonAccel, 6f);
        perks[0].IsHigh = true;
        perks[1].SetStat(StatName.PerSpeed, .8f);
        perks[2].SetStat(StatName.CrushRate, 1.9f);
        perks[3].SetStat(StatName.None, 0f);
        perks[4].SetLockText(Word.GetNeedAcceLevel(150));
        perks[5].SetLockStat(StatName.CriticalRate, 2.2f);
        perks[4].IsLock = perks[5].IsLock = true;

        sheet = Box(board, "Stars", 1620, 630, 740, 330, out a);
        var stars = a.Rows(3, 10).Select(row => sheet.Add(new StarGrid(row))).ToArray();
        (stars[0].Count, stars[1].Count) = (-1, 4);
        (stars[2].Count, stars[2].IsBroken) = (9, true);

        sheet = Box(board, "Skills", 40, 990, 2320, 610, out a);
        var skills = a.Grid(4, 1, 40)[..4].Select(cell => sheet.Add(new SkillInfoUI(cell))).ToArray();
        skills[0].SetActiveSkillInfo(Skill.ActiveSkill.Name.Water, 5);
        skills[1].SetSpecialSkillInfo(Skill.SpecialSkill.Name.BigBang, 0);
        skills[2].SetSummonSkillInfo(Summon.Name.Fire_Fox, 4, false);
        skills[3].SetSummonLeaderInfo(Summon.Name.Dark_Cat);
        return board;
    }

    /// <summary>A level that waits, one on its way, a small one, the last one.</summary>
    [Show] static Node Bonuses()
    {
        Lumi.Plays();
        Data.BestStageIndex = 120;
        Data.SetLogCount(Data.DataLog.UseDia, 700);
        Data.StatLevelDictionary[BuffStat.Collection] = GetStatMaxLevel(BuffStat.Collection);
        var board = Board();
        var sheet = Box(board, "Bonuses", 40, 40, 1200, 700, out var a);
        sheet.Add(new StatInfoPanel(a.CutTop(130, 20), BuffStat.Stage));
        sheet.Add(new StatInfoPanel(a.CutTop(130, 20), BuffStat.Dia));
        sheet.Add(new StatInfoPanel(a.CutTop(100, 20), BuffStat.SummonAtk));
        sheet.Add(new StatInfoPanel(a.CutTop(130, 20).Columns(2, 16)[0], BuffStat.Collection));
        return board;
    }

    [Show] static Node Wardrobe()
    {
        Lumi.Plays();
        foreach (var (skin, level) in new[] { (Scene.Mage.Skin.Costume1, 3), (Scene.Mage.Skin.Costume4, 1) })
            Data.CostumeDataDic[skin].Level = level;
        var board = new Control { Size = new(2880, 1048) };
        var skins = new[] { Scene.Mage.Skin.Costume1, Scene.Mage.Skin.Costume4, Scene.Mage.Skin.Costume9, Scene.Mage.Skin.Costume7 };
        foreach (var (cell, skin) in board.Inside.Columns(4, 26).Zip(skins))
        {
            var costume = board.Add(new CostumeUI(cell));
            costume.SetCostume(skin);
            costume.UpdateCostume(Scene.Mage.Skin.Costume1);
        }
        return board;
    }
}
