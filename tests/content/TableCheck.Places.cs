/*
 * Checks that tables point only to stages, levels and monsters that exist. Stages counts the rows
 * of the level tables and holds each number to that range through Within. Monsters compares names
 * with MonsterSpawnInfo and with the list of drawn figures in cast.txt, then keeps the bosses of
 * other modes out of the chapters. Both report through Fault.
 */
using System.Text.RegularExpressions;
using Util.Static;

namespace Tests.Content;

/// <summary>Stages that exist, monsters that can be drawn and fought.</summary>
static partial class TableCheck
{
    static void Stages()
    {
        // Each row of these four files is a stage, so their sum is the last one. With 2000 rows,
        // the ruins may name 41 to 2000 and the raid 0 to 1999.
        int last = Enumerable.Range(1, 4).Sum(file => Rows($"StageMonsterInfo_{file}"));
        foreach (string table in (string[])
        [
            "ContentsTowerInfo", "ContentsGoldInfo", "ContentsStoneInfo", "ContentsCoinInfo", "ContentsAtkInfo", "ContentsHpInfo", "ContentsBossInfo",
            "ContentsGradeInfo", "ContentsRuinsInfo", "ContentsProofInfo", "ContentsAssaultInfo", "StageRankReward",
        ])
            foreach (var row in CsvReader.Read(table))
            {
                // the ruins begin 40 stages below their own, and the raid counts from 0
                int first = table switch { "ContentsRuinsInfo" => 41, "ContentsAssaultInfo" => 0, _ => 1 };
                Within(row, "기준 스테이지", first, table == "ContentsAssaultInfo" ? last - 1 : last);
            }
        // What opens by stage is bound by the stages, anything else by the rows of EquipLevelInfo.
        foreach (var row in CsvReader.Read("ContentsOpenInfo"))
            Within(row, "카운트", 1, row["해금방식"].ToString() == "Stage" ? last : Rows("EquipLevelInfo"));
        // The count is a level only where the condition says so; in other rows it isn't checked.
        foreach (var row in CsvReader.Read("ItemInfo"))
            if (row["사용 조건"].ToString() == "Level") Within(row, "조건 카운트", 1, Rows("PlayerLevelInfo_1") + Rows("PlayerLevelInfo_2"));

        static void Within(Row row, string column, int first, int last)
        {
            if (row[column] < first || row[column] > last) Fault(row, column, $"{row[column]} lies outside {first} to {last}");
        }
    }

    static void Monsters()
    {
        var spawns = CsvReader.Read("MonsterSpawnInfo").Select(row => (string)row["이름"]).ToHashSet();
        string cast = File.ReadAllText(Path.Combine(Assets.Art, "../../art/Cast/cast.txt"));
        foreach (var row in CsvReader.Read("MonsterSpawnInfo"))
        {
            // The line break before and the space after make the whole name match, at the start of
            // its line; a longer name that contains it doesn't count.
            if (!cast.Contains($"\n{row["이름"]} ")) Fault(row, "이름", $"nobody has drawn '{row["이름"]}'");
            if (!((string)row["이름"]).StartsWith($"{row["속성"]}_")) Fault(row, "속성", "another element than its name says");
        }

        // Cuts the text so that it starts at the break before the mage's line. The search for the
        // next break therefore begins at 1, and the animations of other figures are not taken for
        // hers.
        string mage = cast[cast.IndexOf("\nMage ", StringComparison.Ordinal)..];
        foreach (var row in CsvReader.Read("CostumeInfo"))
            foreach (string column in (string[])["ID", "기본 공격", "이동", "텔레포트"])
                foreach (string name in (string[])row[column])
                    if (!Regex.IsMatch(mage[..mage.IndexOf('\n', 1)], $@"\b{name}\b")) Fault(row, column, $"the mage has no '{name}'");

        // A cell may list several names, so each is looked up by itself.
        foreach (var (table, columns) in (ReadOnlySpan<(string, string[])>)
        [
            ("StageChapterInfo", ["등장 몬스터", "등장 정예", "등장 보스", "등장 최종보스"]),
            ("ContentsTowerInfo", ["등장 보스"]),
            ("ContentsBossInfo", ["등장 보스"]),
            ("ContentsAssaultInfo", ["보스1", "보스2", "보스3", "원거리"]),
        ])
            foreach (var row in CsvReader.Read(table))
                foreach (string column in columns)
                    foreach (string name in (string[])row[column])
                        if (!spawns.Contains(name)) Fault(row, column, $"'{name}' has no row in MonsterSpawnInfo.csv");

        // Bosses of the boss mode and the raid's ranged monsters. Water_Shark is one, so a chapter
        // that lists it is at fault though it has its row in MonsterSpawnInfo.
        var strangers = CsvReader.Read("ContentsBossInfo").Select(row => (string)row["등장 보스"])
            .Concat(CsvReader.Read("ContentsAssaultInfo").Select(row => (string)row["원거리"])).ToHashSet();
        foreach (var row in CsvReader.Read("StageChapterInfo"))
        {
            // The chest's name is built from the element, so a chapter of Nature needs a row for
            // Nature_Treasure.
            if (!spawns.Contains($"{row["속성"]}_Treasure")) Fault(row, "속성", "this element has no treasure chest");
            foreach (string column in (string[])["등장 몬스터", "등장 정예", "등장 보스", "등장 최종보스"])
                foreach (string name in (string[])row[column])
                    if (strangers.Contains(name)) Fault(row, column, $"'{name}' belongs to another mode: the wave would never end");
        }
    }
}
