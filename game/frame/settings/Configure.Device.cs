using System.Runtime.CompilerServices;

namespace Scene;

/// <summary>What belongs to this device, whoever plays on it.</summary>
public partial class Configure
{
    /// <summary>The terms have been agreed to.</summary>
    public static bool Terms { get => Get(0) > 0; set => Set(value ? 1 : 0); }
    /// <summary>Notifications: -1 never asked, 0 no, 1 yes.</summary>
    public static int AppPush { get => Get(-1); set => Set(value); }
    public static bool NightAppPush { get => Get(0) > 0; set => Set(value ? 1 : 0); }
    public static int MaxFrameIndex { get => Math.Clamp(Get(1), 0, 3); set => Set(value); }
    /// <summary>How much this device shows: 0 for the weakest, 2 for all others.</summary>
    public static int GraphicsIndex { get => Math.Clamp(Get(2), 0, 2); set => Set(value); }
    /// <summary>-1 until one is chosen.</summary>
    public static int LocalLanguage { get => Get(-1); set => Set(value); }

    // what is heard on this device
    public static int BGMVolumeIndex => Title.BGMVolumeIndex;
    public static int SFXVolumeIndex => Title.SFXVolumeIndex;
    public static int VoiceVolumeIndex => Title.VoiceVolumeIndex;

    static int Get(int otherwise, [CallerMemberName] string key = "") => Storage.Preferences.Get(key, otherwise);
    static void Set(int value, [CallerMemberName] string key = "") => Storage.Preferences.Set(key, value);

    /// <summary>Whoever draws much asks for it each time, so a change is seen at once.</summary>
    public static void SetGraphics(int index) { if (index is >= 0 and <= 2) GraphicsIndex = index; }

    public static void SetFrameRate(int step)
    {
        if (App.Runs) App.World.FrameRate = step switch { 0 => 30, 1 => 60, 2 => 120, _ => 300 };
    }
}
