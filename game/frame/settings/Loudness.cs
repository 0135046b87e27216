/// <summary>One of the volumes: what the player chose, whether it is muted, and what is really heard.</summary>
sealed record Loudness(Word.Label Name, Func<int> Get, Action<int> Set, Func<bool> IsMute, Action<bool> SetMute, Action Heard, bool Clicks = true)
{
    public static readonly Loudness[] All =
    [
        // music needs no click: it is heard all the time
        new(Word.Label.Setting_Music, () => Data.BGMVolumeIndex, step => Data.BGMVolumeIndex = step,
            () => Data.BGMVolumeMute, mute => Data.BGMVolumeMute = mute, () => Sound.SetBGMVolume(Scene.Configure.BGMVolumeIndex), Clicks: false),
        new(Word.Label.Setting_Effect, () => Data.SFXVolumeIndex, step => Data.SFXVolumeIndex = step,
            () => Data.SFXVolumeMute, mute => Data.SFXVolumeMute = mute, () => Sound.SetSfxVolume(Scene.Configure.SFXVolumeIndex)),
        new(Word.Label.Setting_Voice, () => Data.VoiceVolumeIndex, step => Data.VoiceVolumeIndex = step,
            () => Data.VoiceVolumeMute, mute => Data.VoiceVolumeMute = mute, () => Sound.SetVoiceVolume(Scene.Configure.VoiceVolumeIndex)),
    ];

    public int Chosen { get => Get(); set => Set(value); }
    public bool Mute { get => IsMute(); set => SetMute(value); }

    /// <summary>At its new volume at once.</summary>
    public void Play()
    {
        Heard();
        if (Clicks) Sound.PlayUI(Sound.UI.UI_Click);
    }
}
