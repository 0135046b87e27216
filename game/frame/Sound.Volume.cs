namespace Single;

public partial class Sound
{
    /// <summary>Voices are written much softer than all else, so that their slider can lift them above it.</summary>
    const int VoiceLift = 3;
    /// <summary>Decibels by which a single blow is lifted above the music; a crowd is loud enough by itself.</summary>
    const float BattleLift = 10;

    /// <summary>With the sliders in their middle the game is as loud as others are.</summary>
    const float Loudness = 2.6f;

    public const int Loudest = 10;

    /// <summary>Steps of the settings: 0 is silent, the last one as loud as written.</summary>
    public static void SetBGMVolume(int step) => Set("BGM", step);
    public static void SetSfxVolume(int step) { Set("SFX", step); Set("Battle", step); }
    public static void SetVoiceVolume(int step) => Set("Voice", VoiceLift * step);

    static void Set(string group, int step)
    {
        if (_instance != null)
            _instance.mixer[group].Decibels = step <= 0 ? Engine.Sound.Bus.Silence : (MathF.Log10(step) - MathF.Log10(Loudest)) * 40;
    }

    /// <summary>The sound goes to another device now.</summary>
    static void Renew()
    {
        ReplayBGM();
        UpdateVolumes();
    }

    /// <summary>Until the volumes are set again, also no device has to work.</summary>
    public static void Mute()
    {
        SetBGMVolume(0);
        SetSfxVolume(0);
        SetVoiceVolume(0);
    }

    /// <summary>As the player set them.</summary>
    public static void UpdateVolumes()
    {
        SetBGMVolume(Scene.Configure.BGMVolumeIndex);
        SetSfxVolume(Scene.Configure.SFXVolumeIndex);
        SetVoiceVolume(Scene.Configure.VoiceVolumeIndex);
    }
}
