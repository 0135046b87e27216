using System.Collections;
using System.Reflection;

namespace Single;

/// <summary>
/// All that the player owns. Single values are properties (<c>Data.Keys.cs</c>); whatever is many lives in collections that the game
/// changes in place: each save writes all of them.
/// </summary>
public partial class Data : Node, IFrame
{
    /// <summary>The build of the program, by which older saves are brought up to date.</summary>
    public static int AppVersion { get; set; } = typeof(Data).Assembly.GetName().Version!.Build;
    /// <summary>The test panel's choice, 0 to 2.</summary>
    public static int gameSpeedIndex { get; set; } = 1;

    protected override void Enter() => World!.Ending += Close;
    protected override void Leave() => World!.Ending -= Close;
    public void Frame(double seconds) => WriteDue(seconds);

    static void Close()
    {
        Cloud.CloudActive = true; // also when the clock stands still for a call that waits
        SaveLocalData();
        store.Settle();
    }

    /// <summary>Drops the player from memory: the next one, or the next test, starts clean. The files stay.</summary>
    public static void Forget()
    {
        Cloud.Sit();
        store.Close();
        LocalState = StoreFile.State.Missing;
        gameSpeedIndex = 1;
        AcceOption = new();
        DarkOption = new();
        ThrownOption = null;
        foreach (var own in typeof(Data).GetFields(BindingFlags.Public | BindingFlags.Static))
            if (own.GetValue(null) is IDictionary map) map.Clear();
            else if (own.GetValue(null) is IList list) list.Clear();
    }
}
