using Single;
using Util.Static;
using static Single.Logic;

namespace Tests.Core;

public sealed class LevelTests : IDisposable
{
    readonly OwnPlayer player = new();
    readonly List<int> told = [];

    public LevelTests() => PlayLog.Send = (name, _, level) => { if (name == "level_up") told.Add(level); };
    public void Dispose() => player.Dispose();

    [Fact]
    public void Experience_may_lead_over_several_levels()
    {
        double first = levelInfoList[0].needExp, second = levelInfoList[1].needExp, third = levelInfoList[2].needExp;
        AddExp(first - 1);
        Assert.Equal((0, first - 1), (Data.PlayerLevel, Data.PlayerExp));
        Assert.Equal(Math.Round((first - 1) / first, 4), GetExpPer(), 5);

        var sheet = playerMainStat;
        AddExp(1 + second + third / 2);
        Assert.Equal((2, third / 2, 0.5f), (Data.PlayerLevel, Data.PlayerExp, GetExpPer()));
        Assert.Equal([1, 2], told);
        Assert.True(playerMainStat.defAtk > sheet.defAtk);
    }

    [Fact]
    public void The_last_level_drops_experience()
    {
        Data.PlayerLevel = MaxPlayerLevel - 1;
        AddExp(1e300);
        Assert.Equal((MaxPlayerLevel, 0.0, 1f), (Data.PlayerLevel, Data.PlayerExp, GetExpPer()));
        AddExp(5);
        Assert.Equal((MaxPlayerLevel, 0.0), (Data.PlayerLevel, Data.PlayerExp));
        Assert.Equal((0, GetStatPoint(MaxPlayerLevel)), (GetStatPoint(0), GetStatPoint(MaxPlayerLevel + 9)));
    }

    /// <summary>For each counter: a way to 10, and the level that it opens.</summary>
    public static readonly Dictionary<BuffStat, Action> Counters = new()
    {
        [BuffStat.Awake] = () =>
        {
            Data.SkillActiveDictionary[Skill.ActiveSkill.Name.Fire] = 4;
            Data.SkillPassiveDictionary[Skill.PassiveSkill.Name.Defense] = 4;
            Data.SkillSpecialDictionary[Skill.SpecialSkill.Name.Heal] = 2;
        },
        [BuffStat.Stage] = () => Data.BestStageIndex = 9,
        [BuffStat.Bingo] = () => Data.AddLogCount(Data.DataLog.UseBingoToken, 10),
        [BuffStat.Collection] = () => (Data.collectionDictionary[Scene.Collection.Name.A], Data.collectionDictionary[Scene.Collection.Name.J]) = (7, 3),
        [BuffStat.Dia] = () => Data.AddLogCount(Data.DataLog.UseDia, 10),
        [BuffStat.SummonAtk] = () => { Data.SummonDictionary[Summon.Name.Dark_Cat].level = 5; Data.SummonDictionary[Summon.Name.Dark_Goat].limitBreak = true; },
        [BuffStat.SummonHp] = () => { Data.SummonDictionary[Summon.Name.Fire_Fox].level = 5; Data.SummonDictionary[Summon.Name.Water_Bear].limitBreak = true; },
        [BuffStat.CostumeAtk] = () => (Data.CostumeDataDic[Scene.Mage.Skin.Costume1].Level, Data.CostumeDataDic[Scene.Mage.Skin.Costume2].Level) = (3, 7),
        [BuffStat.CostumeHp] = () => Data.BossPetSkinDataDic[BossPet.Skin.Dino].Level = 10,
    };

    public static TheoryData<BuffStat> Types => [.. Counters.Keys];

    [Theory]
    [MemberData(nameof(Types))]
    public void A_counter_opens_levels_that_can_be_claimed(BuffStat type)
    {
        Assert.Equal(0, GetBuffStatCount(type));
        Counters[type]();
        Assert.Equal(10, GetBuffStatCount(type));

        int open = Enumerable.Range(0, GetStatMaxLevel(type)).Count(row => GetStatLevelCount(type, row) <= 10);
        Assert.Equal(open, GetStatNextLevel(type));
        Data.StatLevelDictionary[type] = open;
        Assert.Equal(10 - GetStatLevelCount(type, open - 1), GetStatExp(type));
        Assert.True(GetStatExp(type) < GetStatMaxExp(type));

        int most = Data.StatLevelDictionary[type] = GetStatMaxLevel(type);
        Assert.Equal((true, -1, most), (IsStatMaxLevel(type), GetStatMaxExp(type), GetStatNextLevel(type)));
        Assert.Null(GetStatLevelInfo(type, most));
        Assert.Equal(new(GetBuffStatName(type), 0.0), GetStatLevelInfo(type, -1));
        Assert.Equal((0, 0), (GetStatSpecial(type, most), GetStatSpecial(type, -1)));
    }

    [Fact]
    public void A_boss_that_fell_leaves_its_pet()
    {
        Assert.False(IsPetOpen(BossPet.Name.Shark));
        Data.contentsDic[GameManager.Game.Boss].step = 3;
        Assert.Equal((true, true, false), (IsPetOpen(BossPet.Name.Yeti), IsLastPet(BossPet.Name.Yeti), IsPetOpen(BossPet.Name.Goblin)));
    }

    [Fact]
    public void Unowned_tools_count_nothing()
    {
        (Data.LabToolList[0], Data.LabToolList[3]) = (0, 4);
        Assert.Equal(6, TotalLabToolLevel);
    }
}
