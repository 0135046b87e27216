/// <summary>Where in the campaign a stage lies, and how strong its monsters are.</summary>
public abstract partial class GameManager
{
    /// <summary>Before a monster's own factors.</summary>
    public readonly record struct MonsterStat(double defMaxHp, double defAtk);

    public static StageInfo GetStageInfo(int stage) => Single.Logic.stageInfoList[stage];

    public static MonsterStat GetMonsterStat(int stage)
    {
        var row = GetStageInfo(stage);
        return new(row.monsterHp, row.monsterAtk);
    }

    public static global::Game.StageManager.ChapterInfo GetChapterInfo(int chapter) => Single.Logic.chapterInfoList[Math.Min(chapter, Single.Logic.chapterInfoList.Length - 1)];

    /// <summary>Past the last one: the number of chapters.</summary>
    public static int GetChapterIndex(int stage)
    {
        int chapter = 0;
        foreach (var row in Single.Logic.chapterInfoList)
        {
            if (stage < row.stageCount) break;
            stage -= row.stageCount;
            chapter++;
        }
        return chapter;
    }
}
