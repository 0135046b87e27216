using Engine.Sound;

namespace Single;

public static partial class Resource
{
    static readonly Studio studio = new(Path.Combine(Assets.Folder, "sound"));

    /// <summary>By a path such as "SFX/Hit_Chr"; the same clip each time.</summary>
    public static Clip GetAudioClip(string key) => studio[key[(key.IndexOf('/') + 1)..]];
}
