using Engine.Sound;

namespace Single;

public partial class Sound
{
    static readonly Voice[] down = [Voice.Die_1, Voice.Die_2, Voice.Die_3, Voice.Die_4];
    static readonly Voice[] victory = [Voice.Victory_1, Voice.Victory_2, Voice.Victory_3];
    static readonly Voice[] offlineReward = [Voice.OffReward_1, Voice.OffReward_2, Voice.OffReward_3, Voice.OffReward_4];
    static readonly Voice[] normal =
    [
        Voice.Normal_1, Voice.Normal_2, Voice.Normal_3, Voice.Normal_4, Voice.Normal_5, Voice.Normal_6, Voice.Normal_7, Voice.Normal_8,
    ];
    static readonly Voice[] battle =
    [
        Voice.Battle_1, Voice.Battle_2, Voice.Battle_3, Voice.Battle_4, Voice.Battle_5, Voice.Battle_6,
        Voice.Battle_7, Voice.Battle_8, Voice.Battle_9, Voice.Battle_10, Voice.Battle_11, Voice.Battle_12,
    ];

    public static readonly Dictionary<Voice, Source> PlayVoiceDic = [];
    public static readonly List<Voice> playedNormalVoiceList = [], playedBattleVoiceList = [], playedVictoryVoiceList = [];
    public static Voice playingVoice { get; private set; }
    static bool idleStage;
    static Entity.ElementType idleElementType;

    /// <summary>The mage says one line at a time: a new one cuts the last one off.</summary>
    public static void PlayBattleVoice(Voice voice)
    {
        if (!CheckSound(true, false)) return;
        if (playingVoice != Voice.None) PlayVoiceDic[playingVoice].Stop();
        if (!PlayVoiceDic.TryGetValue(voice, out var source)) source = PlayVoiceDic[voice] = GetVoice(voice);
        source.Play();
        playingVoice = voice;
    }

    public static Source GetVoice(Voice voice) => Source("Voice", $"Voice/{voice}");

    public static void PlayOfflineRewardVoice() => PlayBattleVoice(Any(offlineReward));
    public static void PlayDownVoice() => PlayBattleVoice(Any(down));
    public static void PlayVictoryVoice() => PlayFresh([.. victory], playedVictoryVoiceList);

    /// <summary>What the mage will talk about in the fight that begins.</summary>
    public static void SetIdleVoice(bool isStage, Entity.ElementType elementType)
    {
        (idleStage, idleElementType) = (isStage, elementType);
        playedNormalVoiceList.Clear();
        playedBattleVoiceList.Clear();
    }

    /// <summary>On a stage every third line is small talk.</summary>
    public static void PlayIdleVoice()
    {
        int said = playedNormalVoiceList.Count + playedBattleVoiceList.Count;
        if (idleStage && said % 3 == 2) PlayFresh([.. normal], playedNormalVoiceList);
        else PlayFresh([.. battle, .. OfElement(idleElementType)], playedBattleVoiceList);
    }

    static Voice[] OfElement(Entity.ElementType element) => element switch
    {
        Entity.ElementType.Light => [Voice.Light_1, Voice.Light_2],
        Entity.ElementType.Fire => [Voice.Fire_1, Voice.Fire_2, Voice.Fire_3],
        Entity.ElementType.Water => [Voice.Ice_1, Voice.Ice_2, Voice.Ice_3],
        Entity.ElementType.Nature => [Voice.Nature_1, Voice.Nature_2],
        Entity.ElementType.Dark => [Voice.Dark_1, Voice.Dark_2, Voice.Dark_3, Voice.Dark_4],
        _ => [],
    };

    /// <summary>One that was not said since all of them were.</summary>
    static void PlayFresh(List<Voice> lines, List<Voice> said)
    {
        if (said.Count >= lines.Count) said.Clear();
        lines.RemoveAll(said.Contains);
        var line = Any(lines);
        said.Add(line);
        PlayBattleVoice(line);
    }

    // not the fight's dice: what the mage says must not change what happens
    static Voice Any(IReadOnlyList<Voice> lines) => lines[Random.Shared.Next(lines.Count)];
}
