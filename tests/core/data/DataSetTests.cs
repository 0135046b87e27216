using Single;

namespace Tests;

public class DataSetTests
{
    /// <summary>Every saved text of a new player, as others read it.</summary>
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
    [InlineData("CollectionInfoData", "[0,0,0,0,0,0,0,0,0,0]")]
    [InlineData("StatLevelData", "[0,0,0,0,0,0,0,0,0]")]
    [InlineData("TimeData", "[\"\",\"\",\"\",\"\",\"\",\"\",\"\",\"\",\"\",\"\",\"\"]")]
    [InlineData("ShopBuyLogData", "")]
    public void A_new_player_has(string key, string text)
    {
        using var player = new OwnPlayer();
        Assert.Equal(text, Data.LoadCache(key, ""));
    }
}
