using Util.Static;

namespace Single;

public partial class Logic
{
    public static int MaxPlayerLevel => levelInfoList.Count;

    public static void AddExp(double exp)
    {
        int before = Data.PlayerLevel, level = before;
        if (level >= MaxPlayerLevel) return;
        exp += Data.PlayerExp;
        while (level < MaxPlayerLevel && exp >= levelInfoList[level].needExp)
        {
            exp -= levelInfoList[level].needExp;
            PlayLog.LogLevelUp(++level);
        }
        Data.PlayerExp = level < MaxPlayerLevel ? exp : 0;
        if (level == before) return;
        Data.PlayerLevel = level;
        UpdateLogic();
        Scene.Mission.AddCount(Scene.Mission.Name.LevelUp, level - before);
    }

    /// <summary>How full the current level is, 0 to 1.</summary>
    public static float GetExpPer() =>
        Data.PlayerLevel >= MaxPlayerLevel ? 1 : (float)Math.Round(Data.PlayerExp / levelInfoList[Data.PlayerLevel].needExp, 4);

    /// <summary>Ability points that the player has had in all at a level.</summary>
    public static int GetStatPoint(int level) => level < 1 ? 0 : levelInfoList[Math.Min(level, MaxPlayerLevel) - 1].statPoint;

    public static LevelInfo GetLevelInfo(int level) => levelInfoList[Math.Min(level, MaxPlayerLevel - 1)];
}
