namespace Single;

/// <summary>Lines that only administrators see.</summary>
public partial class Popup
{
    readonly Dictionary<string, Label> debugTextDic = [];
    Strip debugTrans = null!;

    public static bool IsDebugText(string key) => _instance?.debugTextDic.GetValueOrDefault(key) is { Active: true };

    public static void SetDebugText(string key, string dis)
    {
        if (!Cloud.IsAdmin || _instance is not { } canvas) return;
        if (!canvas.debugTextDic.TryGetValue(key, out var line))
            line = canvas.debugTextDic[key] = canvas.debugTrans.Add(new White(new(0, 0, 900, 40), "", 30));
        line.Active = true;
        line.Text = dis;
    }

    public static void RemoveDebugText(string key)
    {
        if (_instance?.debugTextDic.GetValueOrDefault(key) is { } line) line.Active = false;
    }
}
