using static Single.Data;

namespace Scene;

/// <summary>What the laboratory and the engraver draw. A result is owned before anything of it is shown.</summary>
public partial class Growth
{
    public const int LabToolDrawCost = 50, LabItemDrawCost = 40, DestinyOptionCost = 10;
    const int LabToolDrawUpCount = 3;

    /// <summary>By how many grades a tool stays below the best that can come.</summary>
    public static readonly double[] LabToolPerList = [10, 15, 20, 25, 30];
    /// <summary>Things to carry, and things that change a skill.</summary>
    public static readonly double[] LabItemPerList = [85, 15];
    public static readonly double[] destinyPerList = [3, 3, 47, 47];

    /// <summary>A tool as it came: into which place, its grade, and that of the tool before; -1 none.</summary>
    public readonly record struct DrawnTool(int Slot, int Grade, int Before)
    {
        public bool IsBetter => Grade > Before;
        /// <summary>Of two tools the better one stays, and the other is taken apart.</summary>
        public int Crystal => Before < 0 ? 0 : Single.Logic.LabToolInfoList[Math.Min(Grade, Before)].crystal;
    }

    public static DrawnTool DrawLabTool()
    {
        // every third one, beginning with the very first, goes where it is needed most
        int lowest = LabToolList.Min();
        int slot = GetLogCount(DataLog.LabToolDraw) % LabToolDrawUpCount == 0
            ? Tool.GetRandomElement(LabToolList.Index().Where(one => one.Item == lowest).Select(one => one.Index).ToArray())
            : Dice.Range(0, LabToolList.Count);
        int step = Battle.GetStep(GameManager.Game.Assault), highest = Single.Logic.LabToolInfoList.FindLastIndex(tool => tool.record <= step);
        var drawn = new DrawnTool(slot, Math.Max(0, highest - Tool.GetRandomArrayIndex(LabToolPerList)), LabToolList[slot]);
        if (drawn.IsBetter) LabToolList[slot] = drawn.Grade;
        if (drawn.Crystal > 0) Single.Item.AddItem(Single.Item.Name.CreationStone, drawn.Crystal);
        AddLogCount(DataLog.LabToolDraw, 1);
        return drawn;
    }

    public static int DrawLabItem()
    {
        int grade = Tool.GetRandomArrayIndex(LabItemPerList);
        int item = Tool.GetRandomElement(ItemsOf(grade));
        AddLabItem(item, 1);
        return item;
    }

    public static int[] ItemsOf(int grade) => [.. Single.Logic.LabItemInfoList.Index().Where(one => one.Item.Grade == grade).Select(one => one.Index)];

    /// <summary>The first copy is the thing itself, and none to spare.</summary>
    public static void AddLabItem(int item, int count) => LabItemList[item].itemCount += count;

    /// <summary>One more engraving: the same kind in all three sets.</summary>
    public static int Engrave()
    {
        int kind = Tool.GetRandomArrayIndex(destinyPerList);
        foreach (var set in DestinyIndexList) set[DestinyLevel] = kind;
        DestinyLevel++;
        return kind;
    }
}
