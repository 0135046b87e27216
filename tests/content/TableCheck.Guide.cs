/*
 * Checks the missions of the guide and the texts of spells and dragons against the tables, and
 * adds what is wrong to the shared list of faults. Guide goes through TutorialInfo in pairs of
 * rows, as the reward of one mission must pay for the next. Skills finds the English text for each
 * level and lets Told compare its placeholders with the numbers in the row.
 */
using Util.Static;

namespace Tests.Content;

/// <summary>The guide leads everywhere, and each reward pays for what comes next.</summary>
static partial class TableCheck
{
    static void Guide()
    {
        var rows = CsvReader.Read("TutorialInfo");
        // Runs parallel to rows: missions[i] is the key of rows[i], which the loop below relies
        // on.
        var missions = rows.ConvertAll(row => row["임무 키"].As<Tutorial.Mission>());
        foreach (var mission in Enum.GetValues<Tutorial.Mission>())
            if (mission is >= 0 and < Tutorial.Mission.NumOf && !missions.Contains(mission))
                faults.Add($"TutorialInfo.csv: no row for {mission}, so its screen never opens");

        int end = missions.IndexOf(Tutorial.Mission.EndGuide);
        if (end != 53 || missions.LastIndexOf(Tutorial.Mission.EndGuide) != end)
            faults.Add($"TutorialInfo.csv: EndGuide stands once, in line 55, not in line {end + 2}");
        if (missions.IndexOf(Tutorial.Mission.StartJar) < end) faults.Add("TutorialInfo.csv: StartJar comes after EndGuide");

        var spells = CsvReader.Read("SkillActiveInfo");
        // Starts at 1, since the first mission has none before it to pay for it.
        for (int i = 1; i < rows.Count; i++)
        {
            var (before, row, goal) = (rows[i - 1], rows[i], (int)rows[i]["임무 카운트"]);
            // Works out what the mission uses up. Ten weapon draws cost 20 * 10 = 200 Dia, so the
            // row before must give at least 200, and in Dia. Missions that cost nothing fall to
            // default, whose count of 0 ends the round.
            var (reward, count) = missions[i] switch
            {
                Tutorial.Mission.WeaponDraw => (Tutorial.Reward.Dia, 20 * goal),
                Tutorial.Mission.DrawSummon => (Tutorial.Reward.SummonToken, goal),
                Tutorial.Mission.GetAcceOption => (Tutorial.Reward.OptionToken, goal),
                Tutorial.Mission.AddSkill => (Tutorial.Reward.WeaponJ, Pieces(spells[0])),
                // of a piece that is new, the first copy can't be spent
                Tutorial.Mission.SkillLevelUp when i < end => (Tutorial.Reward.WeaponG, Pieces(spells[1]) + 1),
                _ => default,
            };
            if (count == 0) continue;
            if (before["보상"].As<Tutorial.Reward>() != reward || before["보상 값"] < count)
                Fault(before, "보상", $"the next mission costs {count} {reward}");
            // Even a reward that is large enough doesn't help if its mission can be passed over,
            // so such a mission must not stand before one that costs something.
            if (Waits(missions[i - 1])) Fault(before, "임무 키", "it may be passed over, and the next mission needs its reward");
        }

        static bool Waits(Tutorial.Mission mission) => Scene.Battle.ModeOf(mission) >= 0
            || mission is Tutorial.Mission.UseAbilityPoint or Tutorial.Mission.AcceGrade or Tutorial.Mission.GetAcceOption or Tutorial.Mission.WeaponUpgrade;
        // The number of pieces is the third entry of the list in the cell.
        static int Pieces(Row spell) => int.Parse(((string[])spell["장비1"])[2]);
    }

    /// <summary>A text shows what the spell or dragon has, and nothing that it lacks.</summary>
    static void Skills()
    {
        var spells = CsvReader.Read("WordInfoDis").ToDictionary(row => (string)row["이름"], row => (string)row["English"]);
        // The level is taken from the position, so each spell must fill ten rows in a block. Two
        // levels share a text: 0 and 1 read the first, 8 and 9 the fifth.
        foreach (var (row, level) in CsvReader.Read("SkillActiveInfo").Select((row, at) => (row, at % 10)))
        {
            string key = $"Active_{((string)row["이름"]).Split('_')[0]}_{level / 2 + 1}";
            if (!spells.TryGetValue(key, out string? text)) { Fault(row, "이름", $"WordInfoDis.csv has no '{key}'"); continue; }
            Told(row, text, "{1}", "스킬 지속시간", 0, both: false);
            // A count of 1 is nothing worth telling, so here 1 stands for none. Fire_3 with its
            // count cut from 3 to 1 is a fault, as its text still has {2}.
            Told(row, text, "{2}", "스킬 카운트", 1, both: false);
            Told(row, text, "{3}", "추가 계수", 0, both: true);
            Told(row, text, "one hit", "추가 카운트", 0, both: true);
            if (row["추가 카운트"] > 1) Fault(row, "추가 카운트", $"the text speaks of one hit: {text}");
        }

        var dragons = CsvReader.Read("WordSentence").ToDictionary(row => (string)row["이름"], row => (string)row["English"]);
        // Dragons fill nine rows each: levels 0 and 1 are Kid, 2 and 3 Teen, 4 to 8 Adult.
        foreach (var (row, level) in CsvReader.Read("SummonLevelInfo").Select((row, at) => (row, at % 9)))
        {
            string key = $"{row["이름"]}_{(level < 2 ? "Kid" : level < 4 ? "Teen" : "Adult")}";
            if (!dragons.TryGetValue(key, out string? text)) { Fault(row, "이름", $"WordSentence.csv has no '{key}'"); continue; }
            Told(row, text, "{1}", "스킬 카운트", 1, both: false);
            Told(row, text, "{2}", "스킬 지속시간", 0, both: false);
            Told(row, text, "{3}", "서브 계수", 0, both: false);
            Told(row, text, "{4}", "서브 카운트", 0, both: false);
            Told(row, text, "{5}", "서브 계수2", 0, both: false);
        }

        // A value below none is a fault whatever the text says. A text with the placeholder needs
        // a value above none; with both set, a value above none needs the placeholder as well.
        static void Told(Row row, string text, string hole, string column, float none, bool both)
        {
            if (row[column] < none) Fault(row, column, $"must be {none} or more");
            if (text.Contains(hole) && row[column] <= none) Fault(row, column, $"the text speaks of it: {text}");
            if (both && !text.Contains(hole) && row[column] > none) Fault(row, column, $"the text keeps silent about it: {text}");
        }
    }
}
