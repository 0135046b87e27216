using Util.Static;

namespace Tests.Core;

public class CsvReaderTests
{
    static List<Row> Read(string text)
    {
        using var content = new OwnContent(("CSV/Own", text));
        return CsvReader.Read("Own");
    }

    [Theory]
    [InlineData("Fire,\"a,b\",x", "Fire|a,b|x")]
    [InlineData("\"\"a\"b\"\",2", "a\"b|2")]
    [InlineData("x<br>y<c>z,\\n\\,3", "x\ny,z|n|3")]
    [InlineData("1,2", "1|2")]
    [InlineData("1,2,3,4", "1|2|3")]
    [InlineData("\"\",2", "|2")]
    [InlineData("1, 2 ,", "1| 2 |")]
    [InlineData("1,\"Weapon,0,4\",", "1|Weapon,0,4|")]
    public void A_line_becomes_cells(string line, string cells)
    {
        var row = Assert.Single(Read("a,b,c\n" + line));
        Assert.Equal(cells, string.Join("|", "abc".Take(row.Count).Select(header => (string)row[header.ToString()])));
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("a,b", "")]
    [InlineData("a\r\n1\r\n\r\n2\r\n", "1 2")]
    [InlineData("a\n\r1\r2\n3", "1 2 3")]
    [InlineData("a,b\n,5\n1,6", "1")]
    public void Lines_end_in_many_ways_and_empty_ones_are_skipped(string text, string firsts) =>
        Assert.Equal(firsts, string.Join(" ", Read(text).Select(row => (string)row["a"])));

    [Fact]
    public void Single_lines_and_raw_texts()
    {
        using var content = new OwnContent(("CSV/Own", "a\n1\n"), ("Words", "a, b\nc,d"));
        Assert.Equal(2, CsvReader.ReadLineCount("Own"));
        Assert.Equal("1", CsvReader.ReadLine("Own", 0)!["a"]);
        Assert.Null(CsvReader.ReadLine("Own", 1));
        Assert.Null(CsvReader.ReadLine("Own", 2));
        Assert.Equal(["a", " b\nc", "d"], CsvReader.ReadArray("Words"));
    }

    [Fact]
    public void A_cell_becomes_what_its_field_is()
    {
        var row = Read("whole,long,single,double,flag,kind,list\n5,5000000000,0.5,1.25,true,Monday,\"a,,b\"")[0];
        (int, long, float, double, bool) values = (row["whole"], row["long"], row["single"], row["double"], row["flag"]);
        Assert.Equal((5, 5000000000, 0.5f, 1.25, true), values);
        Assert.Equal(DayOfWeek.Monday, row["kind"].As<DayOfWeek>());
        Assert.Equal(["a", "", "b"], (string[])row["list"]);
    }

    [Theory]
    [InlineData("5x")]
    [InlineData("")]
    [InlineData("1,5")]
    [InlineData("1e999")]
    [InlineData("NaN")]
    public void Who_cannot_read_a_cell_names_its_place(string cell)
    {
        var row = Read($"name,금액\nx,1\ny,\"{cell}\"")[1];
        foreach (Func<object> read in new Func<object>[] { () => (int)row["금액"], () => (double)row["금액"], () => (float)row["금액"], () => row["금액"].As<DayOfWeek>() })
            Assert.StartsWith("Own.csv, line 3, column \"금액\"", Assert.Throws<TableException>(read).Message);
        Assert.Contains("\"금액 \"", Assert.Throws<TableException>(() => row["금액 "]).Message);
    }
}
