/// <summary>
/// The guide leads a new player from one thing to the next. How far he is opens the rest of the game: a feature is open from the moment
/// in which the first mission of its kind becomes the current one.
/// </summary>
public partial class Tutorial
{
    static readonly Dictionary<Mission, int> firstIndexDic = [];
    static List<Info>? searched;

    /// <summary>The first row of a kind; -1 when there is none, and then nothing waits for it.</summary>
    public static int FirstOpenIndex(Mission kind)
    {
        var rows = Logic.TutorialMissionList;
        if (searched != rows) { firstIndexDic.Clear(); searched = rows; }
        if (!firstIndexDic.TryGetValue(kind, out int index))
            firstIndexDic[kind] = index = rows.FindIndex(row => row.mission == kind);
        return index;
    }

    /// <summary>The first part, in which everything is shown. Bonus missions follow it.</summary>
    public static bool IsGuide => Data.TutorialIndex <= FirstOpenIndex(Mission.EndGuide);
    public static bool IsTutorialEnd => Data.TutorialIndex >= Logic.TutorialMissionList.Count;

    /// <summary>The first mission of this kind is still to be done.</summary>
    public static bool IsFirstMissionIndex(Mission kind) => !IsTutorialEnd && Data.TutorialIndex <= FirstOpenIndex(kind)
        || Data.guidePassedList.Contains(FirstOpenIndex(kind));

    /// <summary>What the current mission asks for, when it is of this kind; else -1.</summary>
    public static int GetTutorialInfoCount(Mission kind) => Now is { } row && row.mission == kind ? row.missionCount : -1;

    /// <summary>It is the current mission, and there is still something to do.</summary>
    public static bool Asks(Mission kind) => GetTutorialInfoCount(kind) > ClearCount;

    /// <summary>Its reward waits, and a finger leads there. Who came through the first part finds the way alone.</summary>
    public static bool IsDone => IsGuide && Now is { } row && ClearCount >= row.missionCount;

    public static void AddClearCount(Mission kind, int count) { if (Now?.mission == kind) ClearCount += count; }
}
