// The least that the sound asks of services that are still to come. Whoever builds one takes its lines from here.
namespace Scene
{
    public partial class Configure
    {
        /// <summary>Steps of volume, 0 while muted.</summary>
        public static int BGMVolumeIndex { get; set; } = 5;
        public static int SFXVolumeIndex { get; set; } = 5;
        public static int VoiceVolumeIndex { get; set; }
    }
}

namespace Single
{
    public partial class SaveMode
    {
        public static bool IsSaveMode { get; set; }
    }
}
