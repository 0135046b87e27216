using Scene;

namespace Single;

public partial class Logic
{
    /// <summary>The player's power. Each rebuild puts a new sheet here: ask every time, and never keep it.</summary>
    public static PlayerStat playerMainStat { get; private set; } = new();

    /// <summary>After every change of what feeds the sheet.</summary>
    public static void UpdateLogic()
    {
        try { UpdateStat(); }
        catch (Exception e)
        {
            Faults.Report($"The player's stats can't be added up: {e}");
            throw;
        }
    }

    static void UpdateStat()
    {
        var sheet = new PlayerStat();
        AddMage(sheet);
        AddStones(sheet);
        if (GameManager.GameType != GameManager.Game.None) AddLoadout(sheet, Party.GetPartyInfo(GameManager.GameType));
        AddLab(sheet);
        AddPets(sheet);
        AddGear(sheet);
        AddLevels(sheet);
        AddCostumes(sheet);
        foreach (var stat in GameManager.GameStat) sheet.Add(stat);
        AddAbilities(sheet);
        playerMainStat = sheet;
        GameManager.UpdatePlayerStat();
    }

    static void AddMage(PlayerStat sheet)
    {
        if (Data.PlayerLevel > 0)
        {
            var level = levelInfoList[Data.PlayerLevel - 1];
            sheet.Add(level.levelAddAtk);
            sheet.Add(level.levelDefHp);
        }
        foreach (var stat in defaultPlayerStat.Values) sheet.Add(stat);
        foreach (var (skill, levels) in skillActiveInfoList)
            if (Data.SkillActiveDictionary[skill] is >= 0 and var level)
                sheet.Add(GetActiveStatName(skill), levels[level].haveStat);
        foreach (var (skill, levels) in skillSpecialInfoList)
            if (Data.SkillSpecialDictionary[skill] is >= 0 and var level)
                sheet.Add(GetSpecialStatName(skill), levels[level].HaveStat);
    }

    static void AddStones(PlayerStat sheet)
    {
        if (Data.AcceLevel > 0 || Data.AcceUpgrade > 0)
        {
            var acce = GetAcceInfo(Data.AcceLevel);
            sheet.Add(StatName.AddDamage, acce.addDamage + acce.upgradeAddDamage * Data.AcceUpgrade);
            sheet.Add(StatName.CriticalDamage, acce.criDamage);
        }
        if (Data.DarkLevel > 0) sheet.Add(StatName.PotentialDamage, GetDarkInfo(Data.DarkLevel).potentialDamage);
        if (Data.InteractLevel >= 0)
        {
            var interact = GetInteractInfo(Data.InteractLevel);
            sheet.Add(StatName.InteractDamage, interact.interactAtk);
            sheet.Add(StatName.InteractDef, interact.interactHp);
            sheet.Add(StatName.GoldRate, interact.addGold);
            sheet.Add(StatName.StoneRate, interact.addStone);
            sheet.Add(StatName.ExpRate, interact.addExp);
        }
    }

    /// <summary>What each mode's party has chosen for itself counts only while it fights.</summary>
    static void AddLoadout(PlayerStat sheet, Party.PartyInfo party)
    {
        Growth.OptionHolder.Acce.AddTo(sheet, party.accePresetIndex);
        Growth.OptionHolder.Dark.AddTo(sheet, party.darkPresetIndex);
        if (Data.DestinyLevel > 0) Growth.OptionHolder.Destiny.AddTo(sheet, party.destinyPresetIndex);

        int item = party.labItemIndex;
        if (item >= 0 && !LabItemInfoList[item].IsSkill && Data.LabItemList[item].itemCount >= 0)
            sheet.Add(Growth.GetLabItemStat(item));
    }

    static void AddLab(PlayerStat sheet)
    {
        foreach (int grade in Data.LabToolList)
            if (grade >= 0) sheet.Add(LabToolInfoList[grade].stat);
        for (int level = 0; level <= Data.LabLevel; level++) sheet.Add(LabLevelInfoList[level].Stat);
        for (int item = 0; item < Data.LabItemList.Count; item++)
            if (Data.LabItemList[item].itemCount >= 0)
                sheet.Add(LabItemLevelInfo.GetStat(item, Data.LabItemList[item].itemLevel));
    }

    static void AddPets(PlayerStat sheet)
    {
        if (Data.BossPetIndex >= 0) sheet.Add(StatName.BossDamage, GetBossInfo(Data.BossPetIndex).bossDamage);
        Growth.OptionHolder.Pet.AddTo(sheet, 0);
    }

    static void AddGear(PlayerStat sheet)
    {
        foreach (var (slot, items) in equipDictionary)
        {
            int index = Data.equipDictionary[slot].index;
            var item = items[index];
            var forged = Data.equipAddDictionary.GetValueOrDefault(slot);
            sheet.Add(item.defaultInfo.stat, item.DefaultValue(forged?.level ?? 0));
            foreach (var stat in item.addInfo) sheet.Add(stat);
            if (Equipment.GetGrade(index) == Item.Grade.W && forged?.transcend >= 0 && equipTranscendDictionary.TryGetValue(slot, out var steps))
                sheet.Add(steps[forged.transcend].transcendInfo);
        }
        foreach (var (type, charms) in charmDictionary)
        {
            if (Data.charmDictionary[type].index is not (>= 0 and var index)) continue;
            sheet.Add(charms[index].defaultInfo);
            sheet.Add(charms[index].addInfo);
        }
        foreach (var (name, levels) in collectionDictionary)
            for (int level = 0; level < Data.collectionDictionary[name]; level++) sheet.Add(levels[level].stat);
    }

    static void AddLevels(PlayerStat sheet)
    {
        foreach (var (type, level) in Data.StatLevelDictionary)
            if (level > 0) sheet.Add(GetStatLevelInfo(type, level - 1)!);
        // each cleared step keeps its own reward
        for (int step = 0; step < Battle.GetStep(GameManager.Game.Atk, false, 0); step++)
            sheet.Add(global::Game.AtkManager.GetRewardStat(step));
        for (int step = 0; step < Battle.GetStep(GameManager.Game.Hp, false, 0); step++)
            sheet.Add(global::Game.HpManager.GetRewardStat(step));
    }

    static void AddCostumes(PlayerStat sheet)
    {
        foreach (var (skin, info) in costumeInfo)
            AddSkin(sheet, Data.CostumeDataDic[skin].Level, info.HaveStat, info.SkinStat);
        // they reach further even for those who don't own them
        if (costumeInfo.ContainsKey(Mage.Skin.Costume7) || costumeInfo.ContainsKey(Mage.Skin.Costume8))
            sheet.Add(StatName.AttackRange, 1f);
        foreach (var (skin, info) in bossPetSkinInfo)
            AddSkin(sheet, Data.BossPetSkinDataDic[skin].Level, info.HaveStat, info.SkinStat);
    }

    static void AddSkin(PlayerStat sheet, int level, StatInfo[] owned, Mage.SkinStat raised)
    {
        if (level < 0) return;
        foreach (var stat in owned) sheet.Add(stat);
        if (raised != Mage.SkinStat.None && level > 0) sheet.Add(costumeStatList[level - 1].stats[raised]);
    }

    /// <summary>Last of all: points count together with what everything else adds to the abilities.</summary>
    static void AddAbilities(PlayerStat sheet)
    {
        foreach (var (ability, point) in abilityDictionary)
        {
            sheet.Add(ability, sheet.allAbility);
            sheet.AddPlayerStat(point, Data.abilityDictionary[ability] + (int)sheet.GetStatObject(ability));
        }
    }
}
