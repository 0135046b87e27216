/// <summary>What the player has opened so far. Asked by screens, badges and drops, with a fight or without.</summary>
public abstract partial class GameManager
{
    public static bool OpenCheck(Contents contents)
    {
        var (type, count) = Logic.contentsOpenInfo[contents];
        return IsOpen(type, count);
    }

    public static int GetOpenCount(Contents contents) => Logic.contentsOpenInfo[contents].count;

    public static bool IsOpen(OpenType type, int count) => type switch
    {
        OpenType.Stage => Data.BestStageIndex + 1 >= count,
        OpenType.EquipUpgrade => Data.equipAddDictionary.Values.All(e => e.level >= count),
        _ => false,
    };

    /// <summary>Opened by the very last step, not earlier.</summary>
    public static bool IsFirstOpen(OpenType type, int count) => type switch
    {
        OpenType.Stage => Data.BestStageIndex + 1 == count,
        OpenType.EquipUpgrade => OnlyOneReached(count),
        _ => false,
    };

    /// <summary>The first piece that was forged so far has just been.</summary>
    static bool OnlyOneReached(int level)
    {
        var forged = Data.equipAddDictionary.Values;
        return forged.All(piece => piece.level <= level) && forged.Count(piece => piece.level == level) == 1;
    }
}
