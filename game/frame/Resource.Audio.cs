using Engine.Sound;

namespace Single;

public static partial class Resource
{
    public static Studio Studio { get; } = new(Path.Combine(Assets.Folder, "sound"));

    /// <summary>By a path such as "SFX/Hit_Chr"; the same clip each time.</summary>
    public static Clip GetAudioClip(string key) => Studio[key[(key.IndexOf('/') + 1)..]];
}
