namespace Art.Icons;

/// <summary>What worn things are made of, from the first grade to the last.</summary>
static class Matter
{
    public const string Paper = "#fffef8>#e6dccb", Print = "#8f9cc0", Kraft = "#ecc08a>#b07a4c", Twine = "#fbe0a8>#c08f54",
        TwineDark = "#9a6838", Wood = "#eab27a>#a0644a", Bark = "#b07a58>#6a4540", Felt = "#a0e080>#3f9e66", FeltDark = "#2f7f5a",
        Rose = "#ffa898>#e04a68", Leather = "#dc9560>#884a3e", LeatherDark = "#a86a4a>#5f343a", Copper = "#ffc8a0>#dc6a40",
        Bronze = "#f0cc7c>#94703a", Silver = "#ffffff>#a0b0e4", Gold = "#fff2a4>#f2a030", Glass = "#f0ffff>#86d0ff>#7a70f0",
        White = "#ffffff>#ffe6d8", Night = "#7f78e8>#332c92", StarGold = "#fffde0>#ffc02e", Red = "#ff9f98>#d42f56", Blue = "#a8f0ff>#2f86f0",
        Green = "#c0ffb0>#1f9f70", Cream = "#fffaf0>#ffdcb8";
    public static readonly string[] Scraps = ["#ff9a94>#e84a68", "#fff09a>#ffb52e", "#a0ecff>#3f9cf0", "#c4f490>#3fb264", "#e0b4ff>#965ce4"];
}
