using System.Numerics;
using Util.Static;

namespace Tests.Content;

/// <summary>What the rule tables promise each other. Whoever changes a number learns here what no longer fits, and where.</summary>
static partial class TableCheck
{
    static readonly List<string> faults = [];

    public static string Faults()
    {
        faults.Clear();
        foreach (string file in Directory.EnumerateFiles(Path.Combine(Assets.Folder, "CSV"), "*.csv").Order())
            Shape(Path.GetFileNameWithoutExtension(file));
        // names of enumerations and kinds of numbers, as the game takes them
        try { Single.Logic.Load(); }
        catch (TableException wrong) { faults.Add(wrong.Message); }
        Names();
        Chances();
        Sizes();
        Stages();
        Monsters();
        Growth();
        Prices();
        Ends();
        Guide();
        Skills();
        return string.Join('\n', faults);
    }

    static void Fault(Row row, string column, string what) => faults.Add($"{row.Table}.csv, line {row.Line}, column \"{column}\": {what}");

    static void Same(int wanted, string why, params (string What, int Count)[] all)
    {
        foreach (var (what, count) in all) if (count != wanted) faults.Add($"{what}: {count} where {why} wants {wanted}");
    }

    static int Rows(string table) => CsvReader.Read(table).Count;

    /// <summary>Every line is a row, and no cell stands outside the headers.</summary>
    static void Shape(string table)
    {
        string[] lines = Assets.Text("CSV/" + table).TrimEnd('\n').Split('\n');
        var rows = CsvReader.Read(table);
        if (rows.Count != lines.Length - 1)
            faults.Add($"{table}.csv: {lines.Length - 1 - rows.Count} lines begin with an empty cell, so the game skips them");
        int columns = CellCount(lines[0]);
        for (int i = 1; i < lines.Length; i++)
            if (CellCount(lines[i]) is var cells && cells != columns)
                faults.Add($"{table}.csv, line {i + 1}: {cells} cells under {columns} headers");
    }

    static int CellCount(string line)
    {
        bool quoted = false;
        int cells = 1;
        foreach (char letter in line)
        {
            if (letter == '"') quoted = !quoted;
            else if (letter == ',' && !quoted) cells++;
        }
        return cells;
    }

    static void Chances()
    {
        foreach (var row in CsvReader.Read("EquipRandomInfo")) Hundred(row, "1 to 14", Enumerable.Range(1, 14).Sum(index => (double)row[$"{index}"]));
        foreach (var row in CsvReader.Read("SummonRandomInfo"))
            Hundred(row, "Light to Nature", row["Light"] + (double)row["Dark"] + row["Fire"] + row["Water"] + row["Nature"]);
        foreach (string column in (string[])["스테이지", "최상급", "스페셜"]) Column("EquipContentsTicketInfo", column);
        Column("ItemRandomBoxInfo", "WonderCrate 확률");
        foreach (string table in (string[])["AcceOptionInfo", "DarkOptionInfo", "BossPetOptionInfo"]) Column(table, "등장 확률");

        void Column(string table, string column)
        {
            var rows = CsvReader.Read(table);
            Hundred(rows[^1], column, rows.Sum(row => (double)row[column]));
        }

        void Hundred(Row row, string column, double sum)
        {
            if (Math.Abs(sum - 100) > 1e-6) Fault(row, column, $"the chances add up to {sum:0.####}, not to 100");
        }
    }

    static void Sizes()
    {
        int stages = Enumerable.Range(1, 4).Sum(file => Rows($"StageMonsterInfo_{file}"));
        Same(stages, "StageMonsterInfo", ("StageChapterInfo.csv, column \"총 스테이지\"", CsvReader.Read("StageChapterInfo").Sum(row => (int)row["총 스테이지"])));

        int bosses = Members.Of<BossPet.Name>().Count();
        Same(bosses, "the count of pets",
            ("Rows of ContentsBossInfo.csv", Rows("ContentsBossInfo")),
            ("Rows of AchieveRewardInfo.csv", Rows("AchieveRewardInfo")),
            ("Packs of achievements in StoreProductInfo.csv", CsvReader.Read("StoreProductInfo").Count(row => row["상품 이름"].ToString() == "Achieve")));
        Same(14, "the draw of pieces", ("Rows of EquipContentsTicketInfo.csv", Rows("EquipContentsTicketInfo")));
        Same(Rows("ContentsGradeInfo") + 1, "ContentsGradeInfo (a stone a step)", ("Rows of DestinyInfo.csv", Rows("DestinyInfo")));
        Same(8, "the card", ("Rows of BingoRewardInfo.csv", Rows("BingoRewardInfo")));
        Same(29, "the laboratory", ("Rows of LabItemInfo.csv", Rows("LabItemInfo")));
    }

    /// <summary>Strength runs on from row to row, so a small factor goes a long way.</summary>
    static void Growth()
    {
        double hp = 300, attack = 10;
        foreach (var row in Enumerable.Range(1, 4).SelectMany(file => CsvReader.Read($"StageMonsterInfo_{file}")))
        {
            Finite(row, "HP", hp *= row["HP"]);
            Finite(row, "공격력", attack *= row["공격력"]);
            foreach (string column in (string[])["경험치", "골드", "강화석", "소환권"]) if (row[column] < 1d) Fault(row, column, "below 1 it vanishes");
        }
        int levels = Rows("EquipLevelInfo");
        foreach (string table in (string[])["EquipInfo_Weapon", "EquipInfo_Armor"])
            foreach (var row in CsvReader.Read(table)) Finite(row, "강화 계수", MathF.Pow(row["강화 계수"], levels));

        static void Finite<T>(Row row, string column, T value) where T : IFloatingPointIeee754<T>
        {
            if (!T.IsFinite(value) || double.CreateChecked(value) > 1e300) Fault(row, column, "grows beyond what can be counted");
        }
    }
}
