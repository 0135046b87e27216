/*
 * Checks how a player's state is written, read back, mended and protected. Most tests put a text
 * under a key, load, and compare what is then stored under the same key; others change Data, save,
 * log in again and compare. SaveCache with LoadData works on the open state, while Plant with
 * Login goes by way of the saved player. Data is static, so each test first creates an OwnPlayer,
 * which also collects in Told what was reported.
 */
using Single;
using Single.Manager;

namespace Tests.Core;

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
        // Creating the player has already stored the defaults, so no load is needed here. The
        // second argument is what LoadCache returns for a key that is not there.
        Assert.Equal(text, Data.LoadCache(key, ""));
    }

    /// <summary>Saved by an older build, by a careless hand, or by a disk that forgets.</summary>
    [Theory]
    [InlineData("SummonCountData", "[3,4.0]", "[3,4,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1]")]
    [InlineData("SkillPassiveInfoData", "[2]", "[2,0,-1,-1,-1,-1]")]
    [InlineData("PartySummonData", "[[3,-1,7],null]", "[[3,-1,7],[],[],[],[],[],[],[],[],[],[],[],[],[],[]]")]
    [InlineData("ItemCountData", """{"1":12.5,"0":1e300,"2":0.0,"7":-3}""", """{"1":12.0,"0":1E+300}""")]
    [InlineData("TimeData", """["2050-01-01 00:00:00"]""", """["2026-03-04 03:00:00","","","","","","","","","",""]""")]
    [InlineData("StatLevelData", "null", "[0,0,0,0,0,0,0,0,0]")]
    public void A_text_is_read_as_far_as_it_goes(string key, string text, string again)
    {
        using var player = new OwnPlayer();
        Data.SaveCache(key, text);
        // Loading also writes back what it understood, which is why the key can be compared right
        // after. Missing entries get their own defaults: [2] becomes [2,0,-1,-1,-1,-1]. Item
        // counts lose their fraction (12.5 becomes 12.0), and counts of zero or below are dropped.
        Data.LoadData(null);
        Assert.Equal(again, Data.LoadCache(key, ""));
        // Gaps like these are filled without a report, unlike the texts in the next test.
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
        // Taken before the bad text goes in, since the whole value must fall back to it: the 1 and
        // 2 of a list that breaks off are not rescued.
        string usual = Data.LoadCache(key, "");
        Data.SaveCache(key, text);
        Data.LoadData(null);
        Assert.Equal(usual, Data.LoadCache(key, ""));
        // The file gets a line with key and text at its end, so the player's old value can still
        // be found after defaults replaced it.
        Assert.EndsWith($"{key} {text}\n", File.ReadAllText(Storage.PathOf("unreadable")));
        Assert.Contains(text, Assert.Single(player.Told));
    }

    /// <summary>A table is shorter than yesterday, or somebody's hand slipped: the odd number costs itself, and the player gets in.</summary>
    [Theory]
    [InlineData("SkillInfoData", "[1,2,3,4,5,6,7]", "[1,2,3,4,5]")]
    [InlineData("EquipLevelData", "[1e300,-5]", "[300,0]")]
    [InlineData("SummonCountData", "[2147483647]", "[1000000000,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1]")] // one more would make it none
    [InlineData("EquipIndexData", "[3,99]", "[3,0,0,0]")]                   // nobody is given the best armour for that
    [InlineData("SkillPassiveInfoData", "[2,-1,77]", "[2,0,9,-1,-1,-1]")]
    [InlineData("PartyAccePresetData", "[1,3,2]", "[1,0,2,0,0,0,0,0,0,0,0,0,0,0,0]")]
    [InlineData("PartySummonData", "[[3,99,7,1,2,4]]", "[[3,-1,7,1],[],[],[],[],[],[],[],[],[],[],[],[],[],[]]")]
    [InlineData("BossPetOptionData", "[5,6,-9]", "[5,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1,-1]")]
    [InlineData("TimeData", """["yesterday",null]""", """["","","","","","","","","","",""]""")]
    public void What_no_table_knows_is_mended_and_kept(string key, string text, string mended)
    {
        using var player = new OwnPlayer();
        // Set before Plant so that the saved player has something to lose: if it is still 7 after
        // Login, the odd text cost only its own key.
        Data.StageIndex = 7;
        player.Plant(key, text);
        player.Login();
        // Levels go to the nearest bound: 1e300 becomes 300 and -5 becomes 0. A number that picks
        // a thing falls back to the default instead, so equipment 99 becomes 0 and summon 99
        // becomes -1. Lists that are too long are cut.
        Assert.Equal((mended, 7, true), (Data.LoadCache(key, ""), Data.StageIndex, Cloud.CloudStart));
        Assert.EndsWith($"{key} {text}\n", File.ReadAllText(Storage.PathOf("unreadable")));
    }

    /// <summary>To whoever looks after the server, of whomever.</summary>
    [Theory, InlineData("1e300"), InlineData("-1e300")]
    public void Whatever_was_counted_can_be_told(string odd)
    {
        using var player = new OwnPlayer();
        // NumOf is the number of logs, so every one holds the extreme value, whichever of them a
        // statistic reads.
        player.Plant("LogData", $"[{string.Join(',', Enumerable.Repeat(odd, (int)Data.DataLog.NumOf))}]");
        player.Login();
        // Value is called for each statistic; an exception or an empty result fails the test.
        Assert.All(TestManager.Statistics, one => Assert.NotEmpty(one.Value()));
    }

    /// <summary>A table that is short for one build takes nothing away for the next.</summary>
    [Theory]
    [InlineData("PlayerLevel", 99999)]
    [InlineData("StageIndex", 99999)]
    [InlineData("AcceLevel", 5000)]
    public void A_single_value_is_as_high_as_its_table_goes(string key, int saved)
    {
        using var player = new OwnPlayer();
        Data.SaveCache(key, saved);
        player.Save();
        player.Login();
        Assert.True(Cloud.CloudStart);
        // The property has the same name as the key. At least 100 shows that the value was lowered
        // to the top of its table and not reset; at most saved - 1 shows that it was lowered at
        // all.
        Assert.InRange((int)typeof(Data).GetProperty(key)!.GetValue(null)!, 100, saved - 1);
        player.Save();
        player.Login();
        // A save after the lowering must not write the lowered value: the stored 99999 is still
        // there for a build with a longer table.
        Assert.Equal(saved, Data.LoadCache(key, 0));
    }

    [Fact]
    public void State_that_the_rules_can_not_reckon_with_is_never_moved_or_saved_over()
    {
        using var player = new OwnPlayer();
        Data.StageIndex = 7;
        player.Save();
        byte[] file = File.ReadAllBytes(Storage.PathOf("player"));

        // The callback runs as part of loading, and its exception stands for rules that fail on
        // this state. It does not reach the caller; instead CloudStart stays false and ToJson
        // gives null.
        Data.LoadData(() => throw new KeyNotFoundException());
        Assert.False(Cloud.CloudStart);
        Assert.Null(Data.ToJson());
        // Forced on to show that the refusal to save does not hang on this flag alone. Without it,
        // StageIndex 0 would replace the 7 on disk.
        Cloud.CloudStart = true;
        Data.StageIndex = 0;
        player.Save();
        Assert.Equal(file, File.ReadAllBytes(Storage.PathOf("player")));
        player.Login();
        Assert.Equal(7, Data.StageIndex);
    }

    [Fact]
    public void A_newer_build_s_state_stays_as_it_is()
    {
        using var player = new OwnPlayer();
        Data.DataVersion = Data.AppVersion + 1;
        // Six numbers are one more than this list takes, so an ordinary login would cut it.
        // Unchanged bytes therefore show that the state was neither mended nor saved.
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
        // The changes cover different shapes: numbers, flags, enum lists, nested lists,
        // dictionaries, sets of products and times.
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
        // Taken before saving, so that the comparison after Login covers the whole state and not
        // just the values named below.
        string all = Data.ToJson()!;
        player.Save();

        player.Login();
        Assert.Equal(all, Data.ToJson());
        Assert.Contains("\"PlayerExp\":5.0,", all);
        // Logs keep one decimal, so 2.25 comes back as 2.2.
        Assert.Equal((5.0, true, player.Now, 2.2), (Data.PlayerExp, Data.BGMVolumeMute,
            Data.TimeDictionary[TimeManager.TimeType.SurprisePack], Data.GetLog(Data.DataLog.UseDia)));
    }

    [Fact]
    public void Each_number_and_each_flag_comes_back()
    {
        using var player = new OwnPlayer();
        Possessions.Change();
        // Select is lazy: without ToArray the values would be read only after Login and would be
        // compared with themselves.
        var before = Possessions.All().Select(one => (one.Path, one.Value)).ToArray();
        player.Save();
        player.Login();
        var after = Possessions.All().ToDictionary(one => one.Path, one => one.Value);
        // A path that is gone gives null and counts as a difference. Comparing with an empty list
        // makes a failure name what was lost.
        Assert.Equal([], before.Where(one => !one.Value.Equals(after.GetValueOrDefault(one.Path)))
            .Where(one => !(one.Path.StartsWith("repeatMission") && one.Path.EndsWith("clearCount")))); // what repeats is never done
    }

    [Fact]
    public void A_copy_from_the_cloud_takes_the_place_of_all()
    {
        using var player = new OwnPlayer();
        Data.StageIndex = 9;
        // The copy replaces and does not merge: StageIndex is not in it and drops from 9 to 0.
        // 4294967297 is 2^32 + 1 and arrives as 1, its low 32 bits. A value of a type that can't
        // be stored is reported with key and type, and the rest is still taken.
        Data.InitCloudData(new Dictionary<string, object>
        {
            ["PlayerLevel"] = 5L, ["AcceLevel"] = 4294967297L, ["PlayerExp"] = 2.5, ["Odd"] = new List<int>(), ["Owner"] = "somebody else",
        });
        Assert.Equal((5, 1, 2.5, 0), (Data.PlayerLevel, Data.AcceLevel, Data.PlayerExp, Data.StageIndex));
        Assert.Equal("Odd, List`1", Assert.Single(player.Told));
        // True without a Save in between, so the copy is already stored locally. The owner is then
        // this user, not the one named in the copy.
        Assert.True(Data.InitLocalData());
        Assert.Equal((5, Cloud.Uid), (Data.PlayerLevel, Data.Owner));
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
        // False means that no local player is left to load.
        Assert.False(Data.InitLocalData());
    }

    [Fact]
    public void A_mute_leaves_the_chosen_volume_alone()
    {
        using var player = new OwnPlayer();
        Data.BGMVolumeIndex = 3;
        Data.BGMVolumeMute = true;
        // Data keeps the chosen index, while the one in Scene.Title is what applies: 0 during the
        // mute and 3 again afterwards, without being set anew.
        Assert.Equal((3, 0), (Data.BGMVolumeIndex, Scene.Title.BGMVolumeIndex));
        Data.BGMVolumeMute = false;
        Assert.Equal(3, Scene.Title.BGMVolumeIndex);
    }
}
