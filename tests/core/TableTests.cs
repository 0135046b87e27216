using Scene;
using Util.Static;
using Logic = Single.Logic;
using Word = Single.Word;
using StatName = Single.Logic.StatName;

namespace Tests.Core;

public sealed class TableTests
{
    public TableTests() { if (!Logic.Ready) Logic.Load(); }

    /// <summary>Loads with other texts in place of some tables, and looks at the result.</summary>
    static void With((string table, string text)[] own, Action look)
    {
        using (new OwnContent([.. own.Select(t => ("CSV/" + t.table, t.text))]))
        {
            Logic.Load();
            look();
        }
        Logic.Load();
    }

    [Theory]
    [InlineData("ItemInfo", "Gold,Material", "Gold,Materia", "ItemInfo.csv, line 2, column \"종류\": 'Materia' is no Single.Item.Type")]
    [InlineData("ItemInfo", "이름,종류", "이름,종 류", "ItemInfo.csv, line 2, column \"종류\": there is no such cell")]
    [InlineData("ItemInfo", "Dia,Material", "Gold,Material", "ItemInfo.csv, line 3, column \"이름\": 'Gold' comes twice")]
    [InlineData("AcceInfo", "101,2520", "101,2x20", "AcceInfo.csv, line 2, column \"승급 비용\"")]
    [InlineData("DefaultPlayerStat", "DefHp,1500", "DefHp,", "DefaultPlayerStat.csv, line 3, column \"값\"")]
    [InlineData("SkillActiveInfo", "\"Weapon,0,4\"", "Weapon", "SkillActiveInfo.csv, line 2, column \"장비1\"")]
    [InlineData("ProofRewardInfo", "\n15,600", "\n115,600", "ProofRewardInfo.csv, line 3, column \"기준 점수\": 115 lies outside 1 to 100")]
    [InlineData("AcceOptionInfo", "\n3,", "\n3,1\n3,", "AcceOptionInfo.csv, line 10, column \"슬롯 1\": '8' is no Single.Logic.StatName")] // a row too many
    [InlineData("LevelBoxInfo", "LevelBox2,WaitBox2", "LevelBox2,LevelBox2", "LevelBoxInfo.csv, line 2, column \"추가 상자\"")]
    public void A_damaged_table_ends_the_start_and_names_the_place(string table, string right, string wrong, string message)
    {
        using (var content = new OwnContent())
        {
            string text = Assets.Text("CSV/" + table);
            Assert.Contains(right, text);
            content.Put("CSV/" + table, text.Replace(right, wrong));
            Assert.StartsWith(message, Assert.Throws<TableException>(Logic.Load).Message);
            Assert.False(Logic.Ready);
            content.Put("CSV/" + table, text[..text.IndexOf('\n')]);
            Assert.Throws<TableException>(Logic.Load);
            content.Remove("CSV/" + table);
            Assert.Contains(table, Assert.Throws<FileNotFoundException>(Logic.Load).Message);
        }
        Logic.Load();
        Assert.True(Logic.Ready);
    }

    [Theory, InlineData("EventLogin2Info", 7), InlineData("EventPayBackInfo", 10), InlineData("EventPayBackInfo2", 10)]
    public void A_table_too_short_for_its_screen_ends_the_start(string table, int least)
    {
        var lines = Assets.Text("CSV/" + table).Split('\n');
        var fault = Assert.Throws<TableException>(() => With([(table, string.Join('\n', lines[..least]))], () => { })); // the first holds the headers
        Assert.Equal($"{table}.csv ends after {least - 1} rows, where {least} are needed", fault.Message);
    }

    [Fact]
    public void Without_the_tables_nobody_logs_in()
    {
        using var player = new OwnPlayer();
        Single.Data.AcceLevel = 7;
        using (new OwnContent(("CSV/CostumeInfo", "이름\nCostume1")))
        {
            Assert.Throws<TableException>(Logic.Load);
            Assert.Throws<TableException>(() => App.Start(new World()));
            Assert.False(App.Runs);
            Assert.Throws<InvalidOperationException>(Single.Data.ActivateData);
        }
        Logic.Load();
        Assert.Equal(7, Single.Data.AcceLevel);
    }

    [Fact]
    public void Totals_of_player_levels_start_again_in_the_second_file() => With(
        [("PlayerLevelInfo_1", "경험치,추가 공격력,기초 HP,스탯 포인트\n5,1,10,1\n6,2,20,1"), ("PlayerLevelInfo_2", "경험치,추가 공격력,기초 HP,스탯 포인트\n7,50,60,9")],
        () => Assert.Equal(
            [
                new(5, new(StatName.DefAtk, 1.0), new(StatName.DefHp, 10.0), 1),
                new(6, new(StatName.DefAtk, 3.0), new(StatName.DefHp, 30.0), 2),
                new(7, new(StatName.DefAtk, 50.0), new(StatName.DefHp, 60.0), 9),
            ],
            Logic.levelInfoList));

    [Fact]
    public void Stages_grow_through_all_files_and_chapters_leave_no_gap()
    {
        const string head = "HP,공격력,경험치,골드,강화석,소환권\n", row = ",1,1,1,1\n";
        With(
            [
                ("StageMonsterInfo_1", head + "1,2" + row + "1.5,1" + row),
                ("StageMonsterInfo_2", head + "2,1" + row),
                ("StageMonsterInfo_3", head + "1,1" + row),
                ("StageMonsterInfo_4", head + "1,1" + row),
            ],
            () => Assert.Equal(
                [(300, 20), (450, 20), (900, 20), (900, 20), (900, 20)],
                Logic.stageInfoList.Select(stage => ((int)stage.monsterHp, (int)stage.monsterAtk))));

        int next = 0;
        foreach (var chapter in Logic.chapterInfoList)
        {
            Assert.Equal((next, next + chapter.stageCount - 1), (chapter.minStage, chapter.maxStage));
            next += chapter.stageCount;
        }
        Assert.Equal(next, Logic.stageInfoList.Length);
    }

    [Fact]
    public void Dragons_stand_by_element_and_the_first_row_of_one_counts() => With(
        [("SummonInfo", Assets.Text("CSV/SummonInfo").TrimEnd() + "\nFire_Fox,Light,True,False,5,False,200,0,0,0,0\n")],
        () =>
        {
            Assert.Equal(Entity.ElementType.Fire, Logic.GetSummonElement(Summon.Name.Fire_Fox));
            Assert.Equal(Logic.summonInfoList.Keys.OrderBy(Logic.GetSummonElement), Logic.summonNameList);
        });

    /// <summary>The player reads which file is wrong, and where.</summary>
    [Fact]
    public void A_dragon_that_is_missing_and_a_word_that_comes_twice_are_named()
    {
        var rows = Assets.Text("CSV/SummonInfo").Split('\n');
        var fault = Assert.Throws<TableException>(() => With([("SummonInfo", string.Join('\n', rows[..^3]))], () => { }));
        Assert.Matches("^SummonInfo.csv holds no row for '.+'$", fault.Message);
        using (new OwnContent(("CSV/WordName", Assets.Text("CSV/WordName").TrimEnd() + "\nExit,1,2,3,4,5,6,7,8")))
            fault = Assert.Throws<TableException>(() => Word.SetWord(Word.language));
        Word.SetWord(Word.language);
        Assert.Matches(@"^WordName.csv, line \d+, column ""이름"": 'Exit' comes twice$", fault.Message);
    }

    [Fact]
    public void Two_lists_of_different_length_share_a_file() => With(
        [
            ("SummonStatInfo", "번호,혼돈 돌파 횟수,돌파 피해(%),혼돈 증폭,일반 돌파 횟수,돌파 가호(%),일반 증폭\n1,1,3,0,2,4,0\n2,,,,6,8,2"),
            ("LabItemLevelInfo", "피해 재료,피해 계수,가호 재료,가호 계수\n0,2,0,1\n-1,0,5,3"),
        ],
        () =>
        {
            Assert.Equal([new(1, 3, 0)], Logic.summonLevelAtkList);
            Assert.Equal([new(2, 4, 0), new(6, 8, 2)], Logic.summonLevelHpList);
            var levels = Logic.LabItemLevelInfo;
            // item 0 is a skill, item 5 a stat
            Assert.Equal((0, 1, 5), (levels.GetMaxLevel(0), levels.GetMaxLevel(5), levels.GetCost(5, 1)));
            Assert.Equal(new(StatName.InventionDef, 3.0), levels.GetStat(5, 1));
        });

    [Fact]
    public void Collections_may_mix_their_rows() => With(
        [("CollectionInfo", "컬렉션 종류,스탯,스탯 값,장비 종류\nA,MoveSpeed,1,0\nB,MoveSpeed,2,0\nA,GuardRate,3,0" + string.Concat("CDEFGHIJ".Select(name => $"\n{name},MoveSpeed,1,0")))],
        () =>
        {
            Assert.Equal([new(StatName.PerSpeed, 1f), new(StatName.GuardRate, 3f)], Logic.collectionDictionary[Collection.Name.A].Select(level => level.stat));
            Assert.Single(Logic.collectionDictionary[Collection.Name.B]);
        });

    [Fact]
    public void Values_come_in_the_kind_of_their_stat_and_numbers_from_their_own_base()
    {
        Assert.Equal([200.0, 1500.0, 1.8f], Logic.defaultPlayerStat.Values.Take(3).Select(stat => stat.value));
        Assert.Equal((37, 499), (Logic.contentsTowerInfoList[0].stage, Logic.contentsAssaultInfoList[0].stage));
        Assert.Equal([6, 13, 20, 27], Logic.loginCheckSpecialInfo.Select(day => day.index));
        Assert.Equal(14, Logic.equipRandomInfoList[0].rateList.Count);
        Assert.Equal(
            [Entity.ElementType.Light, Entity.ElementType.Dark, Entity.ElementType.Fire, Entity.ElementType.Water, Entity.ElementType.Nature],
            Logic.summonRandomInfoList[0].Keys);
        var burst = Logic.GetSpecialSkillData(Skill.SpecialSkill.Name.BigBang, 0)!;
        Assert.Equal((true, 40, 0f), (burst.IsCount, burst.CoolCount, burst.CoolTime));
        var jump = Logic.GetSpecialSkillData(Skill.SpecialSkill.Name.Teleport, 0)!;
        Assert.Equal((false, 0, 5f), (jump.IsCount, jump.CoolCount, jump.CoolTime));
        Assert.Equal(
            [new(Equipment.Equip.Armor, 12, 2), new(Equipment.Equip.Armor, 13, 2)],
            Logic.equipTranscendDictionary[Equipment.Equip.Armor][0].transcendCost);
        Assert.Equal([new(StatName.AcceDef, 1.6), new(StatName.AcceDef, 3.2)], Logic.GetAcceOption(1, Growth.AcceOption.AcceDef).Take(2));
        Assert.Equal((14, 5), (Logic.PetOptionList.Count, Logic.GetBossPetOption(BossPet.Name.HolyKnight, Growth.PetOption.Evasion).Length));
    }

    [Fact]
    public void Lookups_past_the_end()
    {
        Assert.Null(Logic.GetActiveSkillData(Skill.ActiveSkill.Name.Fire, 10));
        Assert.Null(Logic.GetActiveSkillData(Skill.ActiveSkill.Name.None, 0));
        Assert.Throws<ArgumentOutOfRangeException>(() => Logic.GetPassiveSkillData(Skill.PassiveSkill.Name.Bounce, 10));
        Assert.Throws<ArgumentOutOfRangeException>(() => Logic.GetSummonSkillInfo(Summon.Name.Fire_Fox, 9));
        Assert.Null(Logic.GetSummonSkillInfo(Summon.Name.Fire_Fox, -1));
        Assert.Equal(10, Logic.GetMaxActiveLevel(Skill.ActiveSkill.Name.Fire));
        Assert.Equal((8, 18), (Logic.GetMaxSummonLevel(Summon.Name.Fire_Fox), Logic.GetMaxSummonCount(Summon.Name.Fire_Fox)));
        Assert.Equal(2 + 1 + 18, new Summon.Data { summonName = Summon.Name.Fire_Fox, level = 8, count = 2 }.GetCount);
        Assert.Equal(Logic.GetEquipCost(0), Logic.GetEquipCost(-3));
        Assert.Equal(Entity.ElementType.None, Logic.GetSummonElement(Summon.Name.None));
    }

    [Theory]
    [InlineData(0, 100)]
    [InlineData(1, 110)]
    [InlineData(50, 11739.08)]
    public void Weapons_grow_with_each_upgrade_and_hats_do_not(int level, double attack)
    {
        Single.Logic.StatInfo main = new(StatName.DefWeaponAtk, 100.0), hat = new(StatName.PerAtkSpeed, 5f), whole = new(StatName.Wisdom, 7);
        Assert.Equal(attack, (double)new Equipment.MainInfo(4, main, [], 1.1f).DefaultValue(level), 1);
        Assert.Equal((int)(7 * MathF.Pow(1.1f, level)), (int)new Equipment.MainInfo(4, whole, [], 1.1f).DefaultValue(level));
        Assert.Equal(5f, new Equipment.Info(4, hat, []).DefaultValue(level));
    }
}
