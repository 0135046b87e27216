using System.Text.RegularExpressions;
using Util.Static;

namespace Tests.Content;

/// <summary>Room on the screen, in letters as wide as they are high. A Latin letter is about half of one.</summary>
static partial class WordCheck
{
    /// <summary>The first that fits counts.</summary>
    static readonly (string Table, Regex Keys, double Width, int Lines)[] Room =
    [
        ("WordName", Buttons(), 6, 1),
        ("WordName", new(@"^Shop_Menu_\d$"), 6, 1),
        ("WordName", new("^((Light|Dark|Fire|Water|Nature|BossPet|PetSkin|Costume)_.*|(Battle|Contents|Growth|Chapter|Element)_.*)$"), 10.8, 1),
        ("WordName", new(""), 12, 1),
        ("WordInfo", new(""), 13.5, 1),
        ("WordInfoDis", new("^(Active|Passive|Special)_"), 64, 3),
        ("WordInfoDis", new("^Item_"), 42, 1),
        ("WordInfoDis", new(""), 58, 2),
        ("WordSentence", new("^BossSkillDis"), 40, 1),                      // read in a hurry
        ("WordSentence", new("^(Tutorial|Mission)_"), 26, 1),               // one line in a strip
        ("WordSentence", new(                                               // beside a bar or a slot
            @"^(SkillTime|SkillCount|Count|ItemCount|HaveCount|Level|Score|Wave|Need(Acce|Dark|Lab)Level|.*Format|DrawCount|Buyable.*|Remain.*" +
            "|LoginDay|DayRewardCount|Tier|TutorialMission|BonusMission|JarMission|CollectionInfo|KillCount|RankNumber|SummonRateDis)$"), 12, 1),
        ("WordSentence", new("^(Light|Dark|Fire|Water|Nature|Break)_"), 62, 2),
        ("WordSentence", new(@"^(StatInfo_|Lab_Item|Product_)"), 48, 3),    // panels that wrap
        ("WordSentence", new(""), 38, 2),                                   // toasts, hints
        ("WordLabel", new("^Help_"), 70, 1),                                // pages that wrap
        ("WordLabel", new("Dis$"), 44, 1),
        ("WordLabel", new("^(Menu_.*|[^_]*)$"), 9, 1),
        ("WordLabel", new(""), 13.5, 1),
        ("WordStoryInfo", new("^Name$"), 9, 1),
        ("WordStoryInfo", new("^Line$"), 50, 1),
    ];

    [GeneratedRegex("^(InEquip|Appear|Call|Buy|Use|Confirm|Cancel|Entrance|TicketCharge|Block|UnBlock|Exit)$")]
    private static partial Regex Buttons();

    static void CheckRoom(Row row, string column, string key, string text)
    {
        var room = Room.First(room => room.Table == row.Table && room.Keys.IsMatch(key));
        string[] lines = Hole().Replace(Tag().Replace(text, ""), "00").Split('\n');
        double width = lines.Max(Width);
        if (lines.Length > room.Lines || width > room.Width)
            Fault(row, column, $"{width:0.0} wide in {lines.Length} lines, there is room for {room.Width} in {room.Lines}: {text}");
    }

    static double Width(string line) => line.Sum(letter =>
        letter is >= '\u2E80' and not (>= '\uFF61' and <= '\uFFDC') ? 1
        : " .,:;!?’'il|()¡jtfIr-·\u00a0".Contains(letter) ? .32
        : char.IsUpper(letter) || letter is 'm' or 'w' or '%' ? .72
        : .57);
}
