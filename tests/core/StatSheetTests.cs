using Scene;
using Single;
using static Single.Logic;

namespace Tests.Core;

public sealed class StatSheetTests : IDisposable
{
    readonly OwnPlayer player = new();
    public void Dispose() => player.Dispose();

    /// <summary>Each source of the player's power: what the player does, and the one thing on the sheet that changes by it.</summary>
    public static readonly Dictionary<string, (Action Grow, StatInfo[] Gains)> Sources = new()
    {
        ["level"] = (() => Data.PlayerLevel = 3, [levelInfoList[2].levelAddAtk, levelInfoList[2].levelDefHp]),
        ["water spell"] = (() => Data.SkillActiveDictionary[Skill.ActiveSkill.Name.Water] = 1, [new(StatName.WaterDef, 20.0)]),
        ["dark spell"] = (() => Data.SkillActiveDictionary[Skill.ActiveSkill.Name.Dark] = 0, [new(StatName.DarkDamage, 10.0)]),
        ["archer"] = (() => Data.SkillSpecialDictionary[Skill.SpecialSkill.Name.Archer] = 1, [new(StatName.AdventDamage, 40.0)]),
        ["sweep"] = (() => Data.SkillSpecialDictionary[Skill.SpecialSkill.Name.Sweep] = 1, []),
        ["accessory upgrade"] = (() => Data.AcceUpgrade = 2, [new(StatName.AddDamage, 2 * AcceInfoList[0].upgradeAddDamage)]),
        ["accessory level"] = (() => Data.AcceLevel = 2, [new(StatName.AddDamage, AcceInfoList[2].addDamage), new(StatName.CriticalDamage, 4.0)]),
        ["dark stone"] = (() => Data.DarkLevel = 5, [new(StatName.PotentialDamage, DarkInfoList[5].potentialDamage)]),
        ["interaction"] = (() => Data.InteractLevel = 0,
        [
            new(StatName.InteractDamage, 20.0), new(StatName.InteractDef, 20.0),
            new(StatName.GoldRate, 10f), new(StatName.StoneRate, 10f), new(StatName.ExpRate, 10f),
        ]),
        ["lab tool"] = (() => Data.LabToolList[1] = 1, [new(StatName.LabDef, 15.0)]),
        ["lab levels add up"] = (() => Data.LabLevel = 1, [new(StatName.LabDamage, 15.0)]),
        ["lab item of a skill"] = (() => Data.LabItemList[0] = new() { itemLevel = 1 }, [new(StatName.InventionDamage, 4.0)]),
        ["lab item of a stat"] = (() => Data.LabItemList[5] = new() { itemLevel = 1 }, [new(StatName.InventionDef, 2.0)]),
        ["boss pet"] = (() => Data.BossPetIndex = 1, [new(StatName.BossDamage, 30.0)]),
        ["pet option"] = (() => Data.BossPetDataList[BossPet.Name.Shark] = new() { option = Growth.PetOption.PerWeaponAtk, optionIndex = 4 },
            [new(StatName.PerWeaponAtk, 20f)]),
        ["another weapon"] = (() => Data.equipDictionary[Equipment.Equip.Weapon].index = 1, [new(StatName.DefWeaponAtk, 40.0)]),
        ["forged armor"] = (() => Data.equipAddDictionary[Equipment.Equip.Armor].level = 1, [new(StatName.DefArmorHp, 20.0)]),
        ["transcended, but no W"] = (() => Data.equipAddDictionary[Equipment.Equip.Armor].transcend = 1, []),
        ["ring"] = (() => Data.charmDictionary[Charm.Type.Ring].index = 0,
            [new(StatName.CharmDamage, 10.0), new(StatName.Wisdom, 3), new(StatName.PerWeaponAtk, 3f)]),
        ["collection"] = (() => Data.collectionDictionary[Collection.Name.C] = 2, [new(StatName.GuardRate, 3f)]),
        ["claimed level"] = (() => Data.StatLevelDictionary[BuffStat.Bingo] = 2, [new(StatName.BingoDamage, 6.0)]),
        ["steps of the attack mode"] = (() => Data.contentsDic[GameManager.Game.Atk].step = 2, [new(StatName.DungeonDamage, 4.2)]),
        ["steps of the health mode"] = (() => Data.contentsDic[GameManager.Game.Hp].step = 1, [new(StatName.DungeonDef, 2.0)]),
        ["costume"] = (() => Data.CostumeDataDic[Mage.Skin.Costume2].Level = 0, [new(StatName.PerWeaponAtk, 30f)]),
        ["upgraded costume"] = (() => Data.CostumeDataDic[Mage.Skin.Costume1].Level = 2, [new(StatName.Wisdom, 15), new(StatName.PerWeaponAtk, 15f)]),
        ["pet skin"] = (() => Data.BossPetSkinDataDic[BossPet.Skin.StarDog].Level = 1,
            [new(StatName.ExpRate, 10f), new(StatName.Health, 5), new(StatName.PerArmorHp, 5f)]),
        ["ability points"] = (() => Data.abilityDictionary[StatName.Luck] = 7, [new(StatName.CriticalRate, 7f)]),
    };

    public static TheoryData<string> Names => [.. Sources.Keys];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_source_changes_the_sheet_and_nothing_else(string source)
    {
        var before = playerMainStat;
        Sources[source].Grow();
        UpdateLogic();

        var expected = new PlayerStat(before);
        foreach (var gain in Sources[source].Gains) expected.AddPlayerStat(gain, 1);
        for (StatName stat = 0; stat < StatName.NumOf; stat++)
            Assert.Equal((stat, Rounded(expected, stat)), (stat, Rounded(playerMainStat, stat)));
    }

    static double Rounded(PlayerStat sheet, StatName stat) => sheet.GetStatObject(stat) is var value && value.Is == Number.Kind.None
        ? 0 : Math.Round(double.Parse(value.ToString()), 3);

    /// <summary>A line for each single thing that makes the mage stronger, from the tables: the first level of whatever has some, and the last.</summary>
    [Fact]
    public void Whatever_one_owns_adds_what_is_written()
    {
        using var fight = new Battle.Arena(); // what a team chose for itself counts only there
        var lines = new List<string>();
        foreach (var (skill, levels) in skillActiveInfoList) Grow($"spell {skill}", 0, levels.Count - 1, level => Data.SkillActiveDictionary[skill] = level);
        foreach (var (skill, levels) in skillSpecialInfoList) Grow($"great skill {skill}", 0, levels.Count - 1, level => Data.SkillSpecialDictionary[skill] = level);
        foreach (var (slot, pieces) in equipDictionary)
            foreach (int piece in (int[])[1, pieces.Length - 1]) Add($"{slot} {piece}", () => Data.equipDictionary[slot].index = piece);
        foreach (var (kind, jewels) in charmDictionary) Grow($"{kind}", 0, jewels.Length - 1, jewel => Data.charmDictionary[kind].index = jewel);
        foreach (var (name, steps) in collectionDictionary) Grow($"collection {name}", 1, steps.Length, step => Data.collectionDictionary[name] = step);
        foreach (var (skin, _) in costumeInfo) Grow($"costume {skin}", 1, MaxCostumeUpgrade, star => Data.CostumeDataDic[skin].Level = star);
        foreach (var (skin, _) in bossPetSkinInfo) Grow($"pet's costume {skin}", 1, MaxCostumeUpgrade, star => Data.BossPetSkinDataDic[skin].Level = star);
        foreach (var kind in Data.StatLevelDictionary.Keys.ToArray()) Grow($"claimed {kind}", 1, GetStatMaxLevel(kind), level => Data.StatLevelDictionary[kind] = level);
        foreach (var ability in Mage.AbilityList) Add($"a point of {ability}", () => Data.abilityDictionary[ability] = 1);
        for (int i = 0; i < Growth.destinyStatNameList.Length; i++) Add($"sign {i}", () => (Data.DestinyLevel, Data.DestinyIndexList[0][0]) = (1, i));
        for (int i = 0; i < LabItemInfoList.Count; i++)
        {
            Add($"invention {i}", () => Data.LabItemList[i].itemCount = 0);
            Add($"invention {i} along", () => (Data.LabItemList[i].itemCount, Party.GetPartyInfo(GameManager.GameType).labItemIndex) = (0, i));
        }
        Written.Holds("core/stats.txt", lines);

        void Grow(string what, int first, int last, Action<int> to)
        {
            Add(what, () => to(first));
            Add($"{what}, all of it", () => to(last));
        }

        void Add(string what, Action grow)
        {
            player.Login();
            UpdateLogic();
            var before = playerMainStat;
            grow();
            UpdateLogic();
            var gains = from stat in Members.Of<StatName>() let more = Rounded(playerMainStat, stat) - Rounded(before, stat) where more != 0 select $"{stat} {more:+0.##;-0.##}";
            lines.Add($"{what}: {string.Join(", ", gains.DefaultIfEmpty("nothing"))}");
        }
    }

    /// <summary>What a sheet says reaches the fight under the same name.</summary>
    [Fact]
    public void The_mage_fights_with_what_his_sheet_says()
    {
        using var fight = new Battle.Arena();
        for (StatName stat = 0; stat < StatName.NumOf; stat++)
            if (GetKind(stat) is Number.Kind.Float or Number.Kind.Double) playerMainStat.Add(GetStatInfo(stat, $"{1 + (int)stat / 2}"));
        var mage = new Character.PlayerCharacter();
        mage.UpdateDefaultStat(isInit: true);
        var pairs = from one in typeof(Single.Stat).GetFields()
            let own = typeof(PlayerStat).GetProperty(char.ToLower(one.Name[3]) + one.Name[4..])
            where one.Name.StartsWith("Def") && own != null
            select (one.Name, Fights: Convert.ToDouble(one.GetValue(mage.entityStat)), Says: Convert.ToDouble(own.GetValue(playerMainStat)));
        Assert.True(pairs.Count() > 10);
        Assert.All(pairs, pair => Assert.Equal(pair.Says, pair.Fights));
    }

    [Fact]
    public void W_equipment_keeps_what_was_transcended()
    {
        Data.equipDictionary[Equipment.Equip.Weapon].index = 14;
        Data.equipAddDictionary[Equipment.Equip.Weapon].transcend = 1;
        UpdateLogic();
        Assert.Equal(60, playerMainStat.transcendDamage);
    }

    [Fact]
    public void A_loadout_counts_only_while_its_mode_runs()
    {
        var party = Data.PartyDictionary[Party.Game.Stage2];
        Data.StagePresetIndex = 1;
        (party.accePresetIndex, party.darkPresetIndex) = (1, 2);
        (party.destinyPresetIndex, party.labItemIndex) = (1, 6);
        (Data.AcceOption.optionList[1][0], Data.AcceOption.optionIndexList[1][0]) = (Growth.AcceOption.Evasion, 4);
        Data.DarkOption.optionList[2][3] = Growth.DarkOption.GuardRate;
        Data.DestinyLevel = 2;
        (Data.DestinyIndexList[1][0], Data.DestinyIndexList[1][7]) = (0, 0);
        Data.LabItemList[6].itemCount = 0;

        (float, float, double, float) Sheet()
        {
            UpdateLogic();
            return (playerMainStat.evasion, playerMainStat.guardRate, playerMainStat.destinyDamage, playerMainStat.perArmorHp);
        }
        Assert.Equal((0, 0, 0, 0), Sheet());
        using (new Battle.Arena())
            Assert.Equal((1, GetDarkOption(3, Growth.DarkOption.GuardRate)[0].value is var guard ? (float)guard : 0, 24, 50), Sheet());
    }

    [Fact]
    public void Points_count_together_with_what_raises_the_ability()
    {
        Data.charmDictionary[Charm.Type.Ring].index = 0;               // 3 wisdom
        Data.BossPetSkinDataDic[BossPet.Skin.Angel].Level = 0;         // 5 on all abilities
        Data.abilityDictionary[StatName.Wisdom] = 5;
        UpdateLogic();
        Assert.Equal((8, 13f, 5f), (playerMainStat.wisdom, playerMainStat.perWeaponAtk, playerMainStat.perArmorHp));
    }

    [Fact]
    public void Rewards_grow_by_their_rates_and_lose_their_fraction()
    {
        Data.InteractLevel = 4;
        UpdateLogic();
        Assert.Equal((1500.0, 1.0, 4.0), (GetLastGold(1000), GetLastStone(1), GetLastExp(2.7)));
    }

    [Theory]
    [InlineData(StatName.AcceDef, 1, 32)]
    [InlineData(StatName.AcceDef, 0, 0)]
    [InlineData(StatName.AcceDef, -1, 0)]
    [InlineData(StatName.LabDef, 1, 30)]
    [InlineData(StatName.LabDef, -1, -30)]
    public void Some_stats_compound(StatName stat, int multiple, double sum)
    {
        var sheet = new PlayerStat();
        sheet.AddPlayerStat(new(stat, 10.0), multiple);
        sheet.AddPlayerStat(new(stat, 20.0), multiple);
        Assert.Equal(sum, (double)sheet.GetStatObject(stat), 4);
    }

    [Fact]
    public void A_value_of_another_kind_is_refused_and_totals_are_not_kept()
    {
        var sheet = new PlayerStat();
        Assert.Throws<InvalidCastException>(() => sheet.AddPlayerStat(new(StatName.Wisdom, 1f), 1));
        Assert.Throws<InvalidCastException>(() => sheet.AddPlayerStat(new(StatName.DefAtk, 1), 1));
        sheet.AddPlayerStat(new(StatName.Hp, 5.0), 1);
        Assert.Equal(("0", "0", default), (sheet.GetStatString(StatName.Hp), sheet.GetStatString(StatName.Wisdom), sheet.GetStatObject(StatName.Atk)));
    }

    [Fact]
    public void A_rebuild_that_fails_leaves_the_old_sheet()
    {
        var before = playerMainStat;
        Data.LabToolList[0] = 100000;
        Assert.Throws<ArgumentOutOfRangeException>(UpdateLogic);
        Assert.Same(before, playerMainStat);
    }

    [Fact]
    public void Stats_have_a_line_each()
    {
        Assert.Equal("-", GetAddStatDisString([]));
        var lines = GetAddStatDisString([new(StatName.Luck, 1234), new(StatName.PerSpeed, 2.5f), new(StatName.DefAtk, 1234567.0)]).Split('\n');
        Assert.Equal([" +1,234", " +2.5", " +1.235B"], lines.Select(line => line[line.LastIndexOf(" +")..]));
        Assert.StartsWith(Word.GetName(Word.Name.Stat_Luck), lines[0]);
    }
}
