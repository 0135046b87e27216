using System.Reflection;
using Single;
namespace Tests.Content;

public class WordTests
{
    [Fact]
    public void Every_text_is_fit_to_read() => Assert.Equal("", WordCheck.Faults());

    /// <summary>Each method of the words that calls something by its name knows all that there is of it.</summary>
    [Fact]
    public void Every_name_has_its_word()
    {
        using var player = new OwnPlayer();
        var missing = new List<string>();
        int asked = 0;
        foreach (var method in typeof(Word).GetMethods(BindingFlags.Static | BindingFlags.Public))
            if (method.ReturnType == typeof(string) && method.Name.EndsWith("Name") && method.GetParameters() is [{ ParameterType: { IsEnum: true } kind }])
                foreach (var one in Enum.GetValues(kind).Cast<Enum>().Where(one => Convert.ToInt32(one) >= 0 && $"{one}" != "NumOf"))
                {
                    asked++;
                    try { if (method.Invoke(null, [one]) is "" or null) missing.Add($"{method.Name}({one})"); }
                    catch (TargetInvocationException e) { missing.Add($"{method.Name}({one}): {e.InnerException!.Message}"); }
                }
        Assert.Equal([], missing);
        Assert.InRange(asked, 200, 2000);
    }

    [Theory]
    [InlineData("WordName", "Buy,구매,", "Buy2,구매,", "'Buy' has no text")]
    [InlineData("WordName", "Buy,구매,Buy", "Buy,구매,", "line 6, column \"English\": empty")]
    [InlineData("WordSentence", "쿨타임 {0}초", "쿨타임 {1}초", "line 2, column \"Korean\": asks for 2 values")]
    [InlineData("WordSentence", "Cooldown {0}\u00a0s", "Cooldown", "column \"English\": other placeholders")]
    [InlineData("WordLabel", "Wachstum", "Growth", "column \"German\": still English")]
    [InlineData("WordName", "Cancel,취소,Cancel", "Cancel,취소,Never mind that", "there is room for 6 in 1")]
    [InlineData("WordInfo", "全部合成,全部合成", "全部合成,전부합성", "column \"Chinese_Simplified\": “전” does not belong")]
    [InlineData("WordStoryInfo", "0,1,HighMage", "0,1,Nobody", "column \"캐릭터\": nobody")]
    public void A_broken_text_is_found(string table, string text, string broken, string fault)
    {
        string now = Assets.Text("CSV/" + table);
        using var content = new OwnContent(("CSV/" + table, now.Replace(text, broken)));
        Assert.Contains(fault, WordCheck.Faults());
    }
}
