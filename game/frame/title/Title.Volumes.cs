using System.Runtime.CompilerServices;

namespace Scene;

public partial class Title
{
    // how loud this device really plays: 0 when muted. The chosen steps belong to the player's state
    public static int BGMVolumeIndex { get => Volume(5); set => SetVolume(value); }
    public static int SFXVolumeIndex { get => Volume(5); set => SetVolume(value); }
    public static int VoiceVolumeIndex { get => Volume(0); set => SetVolume(value); }

    static int Volume(int otherwise, [CallerMemberName] string key = "") =>
        Math.Clamp(Storage.Preferences.Get(key, otherwise), 0, Single.Sound.Loudest);
    static void SetVolume(int value, [CallerMemberName] string key = "") => Storage.Preferences.Set(key, value);
}
