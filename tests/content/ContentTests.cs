/*
 * Runs TableCheck over the game's tables, and then over tables broken on purpose, to show that the
 * check notices. The first two tests expect the tables to be free of faults and equal to what
 * their rules write. The theory swaps one piece of text in one table through OwnContent and looks
 * for the fault that must follow. As the check leaves its findings loaded, Dispose loads the logic
 * anew after each test.
 */
using Balance;

namespace Tests.Content;

/// <summary>
/// xUnit makes a new instance for each test and each row of a theory, so Dispose runs after every
/// one, when the test's own content has already been disposed.
/// </summary>
public sealed class ContentTests : IDisposable
{
    /// <summary>The check loads what it finds.</summary>
    public void Dispose() => Single.Logic.Load();

    /// <summary>
    /// Faults gives one text, empty if nothing is wrong; comparing it with "" prints the faults
    /// when the test fails.
    /// </summary>
    [Fact]
    public void The_tables_fit_together() => Assert.Equal("", TableCheck.Faults());

    /// <summary>A cell that was changed by hand is lost the next time: its rule stands in content/balance/tables.</summary>
    [Fact]
    public void Tables_that_follow_a_rule_are_as_their_rule_writes_them() => Assert.Equal(
        [], Tables.All.Where(table => table.Text != Assets.Text("CSV/" + table.Name)).Select(table => table.Name + ".csv"));

    [Theory]
    [InlineData("AcceInfo", "124,3078,", ",3078,", "AcceInfo.csv: 1 lines begin with an empty cell")]
    [InlineData("AcceInfo", "124,3078,", "124,3078,,", "AcceInfo.csv, line 3: 6 cells under 5 headers")]
    [InlineData("ItemInfo", "Dia,Material", "Dia,Materia", "line 3, column \"종류\": 'Materia' is no Single.Item.Type")]
    [InlineData("ItemInfo", "WonderCrate,", "#,", "ItemInfo.csv: no row for WonderCrate")]
    [InlineData("BossPetSkinInfo", "TailedTit", "StarDog", "BossPetSkinInfo.csv: no row for TailedTit")]
    [InlineData("MissionDayInfo", "AcceUpgrade", "Bingo", "MissionDayInfo.csv: no row for AcceUpgrade")]
    [InlineData("MissionDayInfo", "PlayTime", "Kill", "line 7, column \"임무\": 'Kill' comes twice")]
    [InlineData("CostumeInfo", "CosEpisode1,2", "CosEpisode3,2", "CostumeInfo.csv: no row for CosEpisode1")]
    [InlineData("CostumeInfo", "Attack1_2\",Cast_Wind2", "Attack1_3\",Cast_Wind2", "line 5, column \"기본 공격\": the mage has no 'Attack1_3'")]
    [InlineData("AcceInfo", "124,3078,", "99,3078,", "line 3, column \"강화 비용\": 99 after 101")]
    [InlineData("SummonRandomInfo", "2,2,64,16,16", "2,3,64,16,16", "line 3, column \"Light to Nature\": the chances add up to 101")]
    [InlineData("EquipContentsTicketInfo", "20,0,0", "19,0,0", "column \"스테이지\": the chances add up to 99")]
    [InlineData("StageChapterInfo", "Nature,0,15", "Nature,0,25", "column \"총 스테이지\": 2010 where")]
    [InlineData("StageChapterInfo", "Nature_PineCone", "Nature_Pinecone", "'Nature_Pinecone' has no row in MonsterSpawnInfo.csv")]
    [InlineData("StageChapterInfo", "Nature_Wolf", "Water_Shark", "belongs to another mode")]
    [InlineData("MonsterSpawnInfo", "Nature_Jelly,Nature", "Nature_Belly,Nature", "nobody has drawn 'Nature_Belly'")]
    [InlineData("StageMonsterInfo_4", "\n1.0", "\n9.0", "column \"HP\": grows beyond")]
    [InlineData("ContentsRuinsInfo", "300,100,", "30,100,", "line 2, column \"기준 스테이지\": 30 lies outside 41 to 2000")]
    [InlineData("ContentsBossInfo", "Water_Shark,150,500,10\n", "", "Rows of ContentsBossInfo.csv: 13 where")]
    [InlineData("TutorialInfo", "EnemyKill,60,Dia,200", "EnemyKill,60,Dia,100", "line 5, column \"보상\": the next mission costs 200 Dia")]
    [InlineData("TutorialInfo", "StartJar", "EnemyKill", "no row for StartJar")]
    [InlineData("SkillActiveInfo", "Fire_3,6,420,0,3", "Fire_3,6,420,0,1", "column \"스킬 카운트\": the text speaks of it")]
    [InlineData("SkillSpecialInfo", "Sweep,False,0,0,1,36", "Sweep,False,0,0,1,41", "41 can't be reached: there are 40")]
    [InlineData("DarkInfo", "3,26,", "3,99,", "all ruins together")]
    [InlineData("jarFreeInfo", "20000,2000,", "20000,1500,", "the jar would feed itself")]
    public void A_broken_table_is_found(string table, string text, string broken, string fault)
    {
        string now = Assets.Text("CSV/" + table);
        // If the table was changed and the text is gone, Replace would do nothing and the check
        // would see a sound table; this says so at once. The broken table holds until the end of
        // the method, so the check must run within it.
        Assert.Contains(text, now);
        using var content = new OwnContent(("CSV/" + table, now.Replace(text, broken)));
        Assert.Contains(fault, TableCheck.Faults());
    }
}
