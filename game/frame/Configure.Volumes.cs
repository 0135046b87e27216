namespace Scene;

public partial class Configure
{
    // what is heard on this device
    public static int BGMVolumeIndex => Title.BGMVolumeIndex;
    public static int SFXVolumeIndex => Title.SFXVolumeIndex;
    public static int VoiceVolumeIndex => Title.VoiceVolumeIndex;
}
