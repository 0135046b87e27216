/*
 * Checks that values grow from row to row, that no exchange yields more than it takes, and that
 * goals can be reached. Prices goes through Rising and then looks at combining and the jar. Ends
 * adds up how far each counter can get and lets Reach compare the goals with it, and finally pays
 * for DarkInfo out of all the soul stones. Faults go to the list that the other checks share.
 */
using System.Text.RegularExpressions;
using Util.Static;

namespace Tests.Content;

/// <summary>Growth that never turns back, and prices that can be paid.</summary>
static partial class TableCheck
{
    /// <summary>These never fall from row to row; where a column tells the rows apart, within each of its names.</summary>
    static readonly (string Table, string Each, string[] Columns)[] Rising =
    [
        ("PlayerLevelInfo_1", "", ["경험치", "추가 공격력", "기초 HP"]),
        ("SkillActiveInfo", "이름", ["스킬 계수", "보유효과"]),
        ("SkillPassiveInfo", "이름", ["스킬 계수", "스킬 카운트"]),
        ("SkillSpecialInfo", "이름", ["스킬 계수", "스킬 시간", "스킬 카운트", "해금 카운트", "서브 계수", "보유효과"]),
        ("SummonLevelInfo", "이름", ["스킬 계수", "필요 갯수"]),
        ("SkillAwakeInfo", "", ["횟수", "피해 증가량(%)"]),
        ("StageHpInfo", "", ["스테이지", "스테이지 가호"]),
        ("BingoDamageInfo", "", ["티켓 사용량", "빙고 피해"]),
        ("CollectionDamageInfo", "", ["컬렉션 갯수", "컬렉션 피해(%)"]),
        ("DiaDamageInfo", "", ["다이아 사용량", "보석 피해"]),
        ("CostumeLevelInfo", "", ["돌파 횟수", "코스튬 피해", "코스튬 가호"]),
        ("CostumeStatInfo", "", ["소모 돌파석", "지능", "체력"]),
        ("EquipInfo_Weapon", "", ["무기 공격력"]),
        ("EquipInfo_Armor", "", ["기본 HP"]),
        ("EquipInfo_Hat", "", ["공격속도 증가"]),
        ("EquipInfo_Shoes", "", ["이동속도 증가"]),
        ("EquipLevelInfo", "", ["비용"]),
        ("EquipTranscendInfo", "", ["초월 피해", "초월 가호"]),
        ("CharmInfo_Ring", "", ["장신구 피해", "지능"]),
        ("CharmInfo_Necklace", "", ["장신구 가호", "건강"]),
        ("CollectionInfo", "컬렉션 종류", ["스탯 값", "장비1 번호"]),
        ("AcceInfo", "", ["강화 비용", "승급 비용", "추가 대미지", "치명타 피해(%)"]),
        ("InteractInfo", "", ["필요 무기", "필요 방어구", "필요 모자", "필요 신발", "경험치 획득량", "골드 획득량", "강화석 획득량", "교감 피해 증가(%)", "교감 가호(%)"]),
        ("DarkInfo", "", ["강화 비용", "다크스톤 피해 증가(%)"]),
        ("DestinyInfo", "", ["운명 피해", "운명 가호", "체력", "행운"]),
        ("LabToolInfo", "", ["연구소 가호", "분해 결정", "최고 기록"]),
        ("LabLevelInfo", "", ["등급 총합", "연구소 피해", "재료 갯수"]),
        ("LabItemLevelInfo", "", ["피해 계수", "가호 계수"]),
        ("StageRankReward", "", ["기준 스테이지", "다이아"]),
        ("ContentsGoldInfo", "", ["골드", "일일 골드"]),
        ("ContentsStoneInfo", "", ["강화석", "일일 강화석"]),
        ("ContentsCoinInfo", "", ["코인", "소환권", "일일 코인"]),
        ("ContentsAtkInfo", "", ["피해 증가"]),
        ("ContentsHpInfo", "", ["HP 증가"]),
        ("ContentsBossInfo", "", ["기준 스테이지", "펫 소환 효과"]),
        ("EquipRandomInfo", "", ["Exp", "11", "12", "13", "14"]),
    ];

    static void Prices()
    {
        foreach (var (table, each, columns) in Rising)
            foreach (var rows in CsvReader.Read(table).GroupBy(row => each == "" ? "" : Regex.Replace(row[each], @"_\d+$", "")))
                foreach (string column in columns)
                    foreach (var (before, row) in rows.Zip(rows.Skip(1)))
                        if ((double)row[column] < (double)before[column]) Fault(row, column, $"{row[column]} after {before[column]}: it must not fall");

        // breaking a U piece gives five of L
        var great = CsvReader.Read("EquipInfo_Weapon")[11];
        // At 6, combining six pieces and breaking the result leaves five, so each turn loses one.
        // At 5 nothing would be lost, which is refused already.
        if (great["합성 갯수"] <= 5) Fault(great, "합성 갯수", "combining and breaking in turn would make pieces from nothing");

        // The number beside each table is paid three times, and a reward in Dia comes on top. For
        // jarFreeInfo that makes 3 * 400 = 1200, or 1700 with a reward of 500 Dia, and the goal
        // must be higher than that. The pattern "is var paid" matches any sum and just gives it a
        // name.
        foreach (var (table, each) in (ReadOnlySpan<(string, int)>)[("jarFreeInfo", 400), ("JarInfo", 500)])
            foreach (var row in CsvReader.Read(table))
                if (3 * each + (row["보상"].ToString() == "Dia" ? (int)row["보상 값"] : 0) is var paid && row["임무_2"] <= paid)
                    Fault(row, "임무_2", $"the stage pays {paid} gems, so the jar would feed itself");
    }

    /// <summary>The last row of whatever follows a counter must be in reach.</summary>
    static void Ends()
    {
        // The first row of a spell is where it starts and no step up, so ten rows count as nine
        // levels.
        int Levels(string table) => CsvReader.Read(table).GroupBy(row => Regex.Replace(row["이름"], @"_\d+$", "")).Sum(rows => rows.Count() - 1);
        // Each dragon gives 8 grades, and those that can go beyond their limit add their points.
        // The flag picks which of the two kinds is summed, as each has a column of goals of its
        // own.
        int Grades(bool twilight) => CsvReader.Read("SummonInfo").Where(row => row["돌파 피해"] == twilight)
            .Sum(row => 8 + (row["한계돌파"] ? (int)row["돌파 포인트"] : 0));
        int collections = Rows("CollectionInfo"), levels = Rows("PlayerLevelInfo_1") + Rows("PlayerLevelInfo_2");

        Reach("SkillAwakeInfo", "횟수", Levels("SkillActiveInfo") + Levels("SkillPassiveInfo") + Levels("SkillSpecialInfo"));
        Reach("StageHpInfo", "스테이지", Enumerable.Range(1, 4).Sum(file => Rows($"StageMonsterInfo_{file}")));
        Reach("CollectionDamageInfo", "컬렉션 갯수", collections);
        Reach("SummonStatInfo", "혼돈 돌파 횟수", Grades(twilight: true));
        Reach("SummonStatInfo", "일반 돌파 횟수", Grades(twilight: false));
        Reach("LabLevelInfo", "등급 총합", 5 * Rows("LabToolInfo"));
        Reach("ProofRewardInfo", "기준 점수", Rows("ContentsProofInfo"));
        // Each of these spells opens by a counter of its own, so each gets its own limit. With 40
        // collections, Sweep may ask for 40 but not for 41.
        foreach (var (skill, most) in (ReadOnlySpan<(string, int)>)
        [
            ("Hammer", Levels("SkillPassiveInfo")), ("Teleport", levels), ("Element", Rows("InteractInfo") - 1), ("Sweep", collections),
            ("Heal", Rows("StageHpInfo")), ("BigBang", 2 * Rows("EquipTranscendInfo")), ("Archer", Rows("CharmInfo_Ring") - 1),
        ])
            Reach("SkillSpecialInfo", "해금 카운트", most, skill);

        // Everything the ruins hold is the purse, and each row takes its amount times its price
        // from it, in order. The last row is left out of the bill.
        double stones = CsvReader.Read("ContentsRuinsInfo").Sum(row => (double)row["영혼석"]);
        foreach (var row in CsvReader.Read("DarkInfo").SkipLast(1))
        {
            // A purse of exactly 0 still suffices. Once it is below 0 the rows after it could not
            // be paid either, so the first one is reported and the loop ends.
            if ((stones -= row["필요 경험치"] * (double)row["강화 비용"]) >= 0) continue;
            Fault(row, "강화 비용", "all ruins together don't hold so many soul stones");
            break;
        }

        static void Reach(string table, string column, int most, string? name = null)
        {
            // Looks at every row if no name is given. Empty cells set no goal and are passed over,
            // and a goal equal to the limit can still be reached.
            foreach (var row in CsvReader.Read(table))
                if (!row[column].IsEmpty && (name == null || row["이름"].ToString() == name) && row[column] > most)
                    Fault(row, column, $"{row[column]} can't be reached: there are {most}");
        }
    }
}
