using Engine.Sound;

namespace Single;

public partial class Sound
{
    const float MusicFade = .8f;

    public static readonly Dictionary<BGM, Source> BGMSourceList = [], PlayBGMDic = [];
    public static BGM playingBGM { get; private set; } = BGM.None;

    /// <summary>Pauses the others; a track that was paused goes on from there.</summary>
    public static void PlayBGM(BGM bgm)
    {
        if (_instance == null || bgm == BGM.None || bgm == playingBGM) return;
        foreach (var (other, source) in PlayBGMDic) if (other != bgm) source.Pause();
        if (PlayBGMDic.TryGetValue(bgm, out var held)) held.Resume(); else Start(bgm);
        playingBGM = bgm;
    }

    public static void PlayBattleBGM(BGM bgm) { if (isBattle) PlayBGM(bgm); }

    /// <summary>From its start; what has played until now is forgotten. None is silence.</summary>
    public static void SetBGM(BGM bgm)
    {
        if (_instance == null) return;
        foreach (var (other, source) in PlayBGMDic)
            if (other != bgm && source.Playing)
            {
                source.Stop();
                PlayBGMDic.Remove(other);
            }
        if (bgm != BGM.None) Start(bgm);
        playingBGM = bgm;
    }

    public static void PauseBGM() => Halt(static source => source.Pause());
    public static void StopBGM() => Halt(static source => source.Stop());

    /// <summary>Starts the current track once more, where it stands.</summary>
    public static void ReplayBGM()
    {
        PlayBGMDic.TryGetValue(playingBGM, out var source);
        PlayBGMDic.Clear();
        if (source == null) return;
        double position = source.Position;
        Start(playingBGM);
        source.Position = position;
    }

    public static Source GetBGM(BGM bgm)
    {
        if (!BGMSourceList.TryGetValue(bgm, out var source))
        {
            source = BGMSourceList[bgm] = Source("BGM", $"BGM/{bgm}");
            source.Fade = MusicFade;
        }
        return source;
    }

    static void Start(BGM bgm) => (PlayBGMDic[bgm] = GetBGM(bgm)).Play();

    static void Halt(Action<Source> how)
    {
        foreach (var source in PlayBGMDic.Values) if (source.Playing) how(source);
        playingBGM = BGM.None;
    }
}
