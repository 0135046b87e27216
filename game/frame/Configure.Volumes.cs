namespace Scene;

public partial class Configure
{
    /// <summary>How much this device shows: 0 for the weakest, 2 for all others.</summary>
    public static int GraphicsIndex { get => Storage.Preferences.Get(nameof(GraphicsIndex), 2); set => Storage.Preferences.Set(nameof(GraphicsIndex), value); }

    // what is heard on this device
    public static int BGMVolumeIndex => Title.BGMVolumeIndex;
    public static int SFXVolumeIndex => Title.SFXVolumeIndex;
    public static int VoiceVolumeIndex => Title.VoiceVolumeIndex;
}
