/*
 * Keeps a diary of first encounters during the first evening and measures the longest gap in it.
 * LookAround lets Around list, as plain text, everything the player has or can enter at that
 * moment, and Meet keeps only what was not seen before. The time noted is that of the look, not of
 * the event, so LookAround has to be called again as play goes on.
 */
using Game;
using Scene;
using Single;
using Single.Manager;

namespace Pace;

/// <summary>What he meets for the first time: a screen, a mode, a place, a dragon, a spell. Whoever meets nothing for long gets bored.</summary>
sealed partial class Player
{
    /// <summary>
    /// The text is the identity: two things with the same wording count as one, and a wording that
    /// changes between looks counts as new.
    /// </summary>
    readonly HashSet<string> met = [];

    /// <summary>On the first evening, in their order.</summary>
    public readonly List<(double Time, string What)> News = [];

    void LookAround()
    {
        if (Time <= Life.Evening) foreach (string what in Around()) Meet(what);
    }

    void Meet(string what) { if (Time <= Life.Evening && met.Add(what)) News.Add((Time, what)); }

    /// <summary>The most minutes of the first evening without anything new, from one minute on.</summary>
    public double LongestBoredom(double from, double to)
    {
        double longest = 0, last = from;
        // The end is appended so that a quiet finish counts too. From 0 to 30 with news at 3 and
        // 10, the gaps are 3, 7 and 20, and 20 is returned. This relies on News being in order of
        // time.
        foreach (var (time, _) in News.Where(each => each.Time > from && each.Time < to).Append((to, "")))
            (longest, last) = (Math.Max(longest, time - last), time);
        return longest;
    }

    internal static IEnumerable<string> Around()
    {
        foreach (var screen in Enum.GetValues<Load.SceneName>())
            if (StageManager.OpenCount(screen) > 0 && StageManager.OpenCheck(screen)) yield return $"screen {screen}";
        foreach (var mode in Guided)
        {
            if (Battle.OpenCheck(mode)) yield return $"mode {mode}";
            if (Battle.GetStep(mode) > 0) yield return $"first win in {mode}";
        }
        if (Data.GetLogCount(Data.DataLog.UseTreasureMap) > 0) yield return "caravan road";
        foreach (var contents in Logic.contentsOpenInfo.Keys) if (GameManager.OpenCheck(contents)) yield return $"{contents}";
        if (Best >= 19) yield return "steps of five";
        foreach (var box in Item.WaitBoxInfoDic.Keys.Concat(Item.LevelBoxInfoDic.Keys)) if (Item.IsOrMore(box, 1)) yield return $"{box}";

        // Taken from the stage after his best, capped at the last one, so a place is news as soon
        // as he stands before it.
        var place = GameManager.GetChapterInfo(GameManager.GetChapterIndex(Math.Min(Best + 1, StageManager.MaxStage)));
        yield return $"place {place.elementType} {place.bgIndex}";
        foreach (string boss in place.subBossMonsters) yield return $"boss {boss}";

        // Lower grades are listed as well, so a dragon that jumps from level 0 to 2 between two
        // looks still brings two pieces of news. A negative count yields none.
        foreach (var dragon in Data.SummonDictionary.Values)
            for (int grade = 0; dragon.count >= 0 && grade <= dragon.level; grade++) yield return $"dragon {dragon.summonName} {grade + 1}";
        // Only every second level is news: level 5 gives 1, 2 and 3, and a level below 0 gives
        // nothing.
        foreach (var (spell, level) in Data.SkillActiveDictionary) for (int each = 0; each <= level; each += 2) yield return $"spell {spell} {each / 2 + 1}";
        foreach (var (skill, level) in Data.SkillPassiveDictionary) if (level >= 0) yield return $"trait {skill}";
        foreach (var (skill, level) in Data.SkillSpecialDictionary) for (int each = 0; each <= level; each++) yield return $"great skill {skill} {each + 1}";
        foreach (var (slot, own) in Data.equipDictionary) yield return $"{slot} of grade {own.index}";
        foreach (var (bonus, level) in Data.StatLevelDictionary) if (level > 0) yield return $"bonus {bonus}";
        foreach (int level in Growth.AcceOptionLevelList) if (Data.AcceLevel >= level) yield return $"brooch option at {level}";
    }
}
