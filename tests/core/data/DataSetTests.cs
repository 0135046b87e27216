using Single;
using Single.Manager;

namespace Tests;

public class DataSetTests
{
    /// <summary>What is saved of a new player.</summary>
    [Theory]
    [InlineData("SummonCountData", "[-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1]")]
    [InlineData("PartySummonData", "[[],[],[],[],[],[],[],[],[],[],[],[],[],[],[]]")]
    [InlineData("PartyLeaderData", "[-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1]")]
    [InlineData("SkillInfoData", "[-1,-1,-1,-1,-1]")]
    [InlineData("SkillPassiveInfoData", "[-1,0,-1,-1,-1,-1]")]
    [InlineData("SkillSpecialInfoData", "[0,0,-1,-1,-1,-1,-1]")]
    [InlineData("BossPetSkinLevelData", "[0,-1,-1,-1,-1,-1,-1,-1]")]
    [InlineData("LabToolData", "[-1,-1,-1,-1,-1]")]
    [InlineData("EquipTranscendData", "[-1,-1]")]
    [InlineData("CharmIndexData", "[-1,-1]")]
    [InlineData("ItemCountData", "{}")]
    [InlineData("BingoNumberData", "[]")]
    [InlineData("JarMissionData", "[0,0,0]")]
    [InlineData("ContentsTicketData", "[50,50,50,50,50,50,1,1,1,1,3]")]
    [InlineData("ContentsDayData", "[-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1]")]
    [InlineData("TimeData", """["","","","","","","","","","",""]""")]
    [InlineData("ShopBuyLogData", "")]
    public void A_new_player_has(string key, string text)
    {
        using var player = new OwnPlayer();
        Assert.Equal(text, Data.LoadCache(key, ""));
    }

    /// <summary>Saved by an older build, by a careless hand, or by a disk that forgets.</summary>
    [Theory]
    [InlineData("SummonCountData", "[3,4.0]", "[3,4,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1]")]
    [InlineData("SkillInfoData", "[1,2,3,4,5,6,7]", "[1,2,3,4,5]")]
    [InlineData("SkillPassiveInfoData", "[2]", "[2,0,-1,-1,-1,-1]")]
    [InlineData("EquipLevelData", "[1e300,-5]", "[2147483647,-5]")]
    [InlineData("PartySummonData", "[[3,-1,7],null]", "[[3,-1,7],[],[],[],[],[],[],[],[],[],[],[],[],[],[]]")]
    [InlineData("ItemCountData", """{"1":12.5,"0":1e300,"2":0.0,"7":-3}""", """{"1":12.0,"0":1E+300}""")]
    [InlineData("TimeData", """["2050-01-01 00:00:00"]""", """["2026-03-04 03:00:00","","","","","","","","","",""]""")]
    [InlineData("StatLevelData", "null", "[0,0,0,0,0,0,0,0,0]")]
    public void A_text_is_read_as_far_as_it_goes(string key, string text, string again)
    {
        using var player = new OwnPlayer();
        Data.SaveCache(key, text);
        Data.LoadData(null);
        Assert.Equal(again, Data.LoadCache(key, ""));
        Assert.Empty(player.Told);
    }

    [Theory]
    [InlineData("SkillInfoData", "[1,2,")]
    [InlineData("SkillInfoData", "5")]
    [InlineData("SkillInfoData", "[\"Water\",2]")]
    [InlineData("SkillInfoData", "[true]")]
    [InlineData("ItemCountData", "{\"Gold\":3}")]
    [InlineData("ItemCountData", "[3]")]
    public void A_text_that_makes_no_sense_is_kept_before_defaults_take_its_place(string key, string text)
    {
        using var player = new OwnPlayer();
        string usual = Data.LoadCache(key, "");
        Data.SaveCache(key, text);
        Data.LoadData(null);
        Assert.Equal(usual, Data.LoadCache(key, ""));
        Assert.EndsWith($"{key} {text}\n", File.ReadAllText(Storage.PathOf("unreadable")));
        Assert.Contains(text, Assert.Single(player.Told));
    }

    [Theory]
    [InlineData("TimeData", """["yesterday"]""")]
    [InlineData("BingoNumberData", "[1,2]")]
    [InlineData("EquipIndexData", "[99]")]  // such a piece doesn't exist
    [InlineData("PlayerLevel", "99999")]
    [InlineData("StageIndex", "99999")]
    public void State_that_can_not_be_read_is_never_saved_over(string key, string text)
    {
        using var player = new OwnPlayer();
        Data.StageIndex = 7;
        player.Plant(key, text);
        byte[] file = File.ReadAllBytes(Storage.PathOf("player"));

        player.Login();
        Assert.False(Cloud.CloudStart);
        Assert.Null(Data.ToJson());
        Cloud.CloudStart = true;
        Data.StageIndex = 0;
        player.Save();
        Assert.Equal(file, File.ReadAllBytes(Storage.PathOf("player") + ".bad1"));
        Assert.False(Data.InitLocalData());
    }

    [Fact]
    public void A_newer_build_s_state_stays_as_it_is()
    {
        using var player = new OwnPlayer();
        Data.DataVersion = Data.AppVersion + 1;
        player.Plant("SkillInfoData", "[1,2,3,4,5,6]");
        byte[] file = File.ReadAllBytes(Storage.PathOf("player"));

        player.Login();
        Cloud.CloudStart = true;
        player.Save();
        Assert.Equal(file, File.ReadAllBytes(Storage.PathOf("player")));
    }

    [Fact]
    public void All_that_changed_comes_back()
    {
        using var player = new OwnPlayer();
        Data.PlayerExp = 5;
        Data.BGMVolumeMute = true;
        Data.PartyDictionary[Scene.Party.Game.Gold].summonList = [Summon.Name.Fire_Fox, Summon.Name.None];
        Data.AcceOption.optionList[1][2] = Scene.Growth.AcceOption.Evasion;
        Data.equipDictionary[Scene.Equipment.Equip.Hat].lockList[3] = true;
        Data.itemDictionary[Item.Name.LimitBox1] = new(Item.Name.LimitBox1, 2, true);
        Data.itemGetDictionary[Item.Name.LimitBox1] = player.Now;
        Data.shopProductList.Add(Scene.Shop.ProductItem.Dia2);
        Data.storeBuyDictionary[Store.Name.Dia2] = 3;
        Data.CostumeDataDic[Scene.Mage.Skin.Costume3].IsFirst = true;
        Data.AddLogCount(Data.DataLog.UseDia, 2.25);
        TimeManager.SetNowTime(TimeManager.TimeType.SurprisePack);
        string all = Data.ToJson()!;
        player.Save();

        player.Login();
        Assert.Equal(all, Data.ToJson());
        Assert.Contains("\"PlayerExp\":5.0,", all);
        Assert.Equal((5.0, true, player.Now, 2.2), (Data.PlayerExp, Data.BGMVolumeMute,
            Data.TimeDictionary[TimeManager.TimeType.SurprisePack], Data.GetLog(Data.DataLog.UseDia)));
    }

    [Fact]
    public void A_copy_from_the_cloud_takes_the_place_of_all()
    {
        using var player = new OwnPlayer();
        Data.StageIndex = 9;
        Data.InitCloudData(new Dictionary<string, object>
        {
            ["PlayerLevel"] = 5L, ["AcceLevel"] = 4294967297L, ["PlayerExp"] = 2.5, ["Odd"] = new List<int>(),
        }, null);
        Assert.Equal((5, 1, 2.5, 0), (Data.PlayerLevel, Data.AcceLevel, Data.PlayerExp, Data.StageIndex));
        Assert.Equal("Odd, List`1", Assert.Single(player.Told));
        Assert.True(Data.InitLocalData());
        Assert.Equal(5, Data.PlayerLevel);
    }

    [Fact]
    public void A_cleared_player_is_a_new_one()
    {
        using var player = new OwnPlayer();
        string fresh = Data.LoadCache("SummonCountData", "");
        Data.StageIndex = 9;
        Data.SummonDictionary[Summon.Name.Fire_Fox].count = 3;
        player.Save();
        Data.ClearLocalData(true);
        Assert.Equal((0, 0, fresh), (Data.StageIndex, Data.DataVersion, Data.LoadCache("SummonCountData", "")));
        Assert.False(Data.InitLocalData());
    }

    [Fact]
    public void A_mute_leaves_the_chosen_volume_alone()
    {
        using var player = new OwnPlayer();
        Data.BGMVolumeIndex = 3;
        Data.BGMVolumeMute = true;
        Assert.Equal((3, 0), (Data.BGMVolumeIndex, Scene.Title.BGMVolumeIndex));
        Data.BGMVolumeMute = false;
        Assert.Equal(3, Scene.Title.BGMVolumeIndex);
    }
}
