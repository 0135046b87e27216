namespace Single;

/// <summary>Everything the player hears: music, effects of the battle, the interface and the mage's voice. Without it in the tree all is silent.</summary>
public partial class Sound : Node
{
    static Sound? _instance;
    Engine.Sound.Mixer mixer = null!;

    /// <summary>No menu lies over the battle.</summary>
    public static bool isBattle => Manager.Load.Count < 2;

    public Sound() => Name = "Sound";

    protected override void Enter()
    {
        _instance = this;
        mixer = World!.Mixer;
        mixer.Renewed += Renew;
        mixer["Battle"].Lift = BattleLift;
        mixer.Gain = Loudness;
        Forget();
        for (SFX sfx = 0; sfx < SFX.NumOf; sfx++) GetSfx(sfx);
        foreach (var ui in Enum.GetValues<UI>()) PlayUIDic[ui] = GetUI(ui);
        UpdateVolumes();
    }

    protected override void Leave()
    {
        mixer.Renewed -= Renew;
        mixer.Clear();
        if (_instance == this) _instance = null;
    }

    static void Forget()
    {
        BGMSourceList.Clear(); PlayBGMDic.Clear(); PlaySFXDic.Clear(); PlayUIDic.Clear(); heardUI.Clear(); PlayVoiceDic.Clear();
        playedNormalVoiceList.Clear(); playedBattleVoiceList.Clear(); playedVictoryVoiceList.Clear();
        (playingBGM, playingVoice) = (BGM.None, Voice.None);
    }

    /// <summary>Whether a sound of this kind may play now.</summary>
    public static bool CheckSound(bool isVoice, bool isUI)
    {
        if (_instance == null || SaveMode.IsSaveMode) return false;
        if (isVoice && (Word.language != Word.Language.Korean || Scene.Configure.VoiceVolumeIndex < 1)) return false;
        return isUI || isBattle;
    }

    static Engine.Sound.Source Source(string group, string clip) =>
        new(_instance!.mixer, group) { Clip = Resource.GetAudioClip(clip) };
}
