using System.Globalization;
using Engine.Effects;
using Engine.Sound;
using Single;

namespace Tests.Core;

/// <summary>Countries that write a minus in two letters, look past strokes, or have an i of their own.</summary>
public sealed class CultureTests : IDisposable
{
    readonly CultureInfo before = CultureInfo.CurrentCulture;
    public void Dispose() => CultureInfo.CurrentCulture = before;

    [Theory]
    [InlineData("ar-SA")]
    [InlineData("th-TH")]
    [InlineData("tr-TR")]
    [InlineData("de-DE")]
    public void What_the_game_reads_and_saves_is_the_same_in_every_country(string country)
    {
        using var player = new OwnPlayer();
        Item.SetItem(Item.Name.WaitBox1, 2);
        Data.storeBuyDictionary[(Store.Name)(-1)] = 3;
        Data.SetAllData();
        string saved = Data.ToJson()!;
        int effects = Paragraph.Read(Assets.Text("effects/fire.txt")).Count;

        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo(country);
        Logic.Load();
        player.Save();
        player.Login();
        Data.SetAllData();
        Assert.Equal(saved, Data.ToJson());
        Assert.Empty(player.Told);
        Assert.Equal(effects, Paragraph.Read(Assets.Text("effects/fire.txt")).Count);
        var studio = new Studio(Path.Combine(Assets.Folder, "sound"));
        studio.Make(studio["BGM_Contents"]); // a part of it comes back lower
        Assert.True(studio["BGM_Contents"].Made);
    }

    [Fact]
    public void What_the_player_agreed_to_has_the_same_year_in_every_country()
    {
        using var player = new OwnPlayer();
        string moment = Word.GetPushAgreeDis(true);
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("th-TH");
        Assert.Equal(moment, Word.GetPushAgreeDis(true));
    }
}
