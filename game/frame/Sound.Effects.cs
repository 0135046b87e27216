using Engine.Sound;

namespace Single;

public partial class Sound
{
    /// <summary>Seconds in which the same effect nearby makes the first one louder, in place of playing beside it.</summary>
    const float SFXMultiTime = .05f;
    const float SameSpot = 5, FlatRate = .2f;
    /// <summary>Seconds after a sound of the interface: within the first the same one isn't played again, within the second it is softer.</summary>
    const double AtOnce = .08, Again = .2;

    public static readonly Dictionary<SFX, List<SfxData>> PlaySFXDic = [];
    public static readonly Dictionary<UI, Source> PlayUIDic = [];
    static readonly Dictionary<UI, double> heardUI = [];

    /// <summary>A menu shows this corner of the fight: what happens there is heard over it.</summary>
    public static Vector3? Corner { get; set; }

    /// <summary>An effect in the world of the battle.</summary>
    public static void PlaySfx(SFX sfx, Vector3 pos, float multiRate)
    {
        bool shown = Corner is { } there && Vector3.Distance(there, pos) < 40;
        if (CheckSound(false, shown)) Play(sfx, shown ? null : pos, multiRate);
    }

    public static void PlaySfx(SFX sfx) { if (CheckSound(false, false)) Play(sfx, null, FlatRate); }
    /// <summary>Is heard over menus too.</summary>
    public static void PlaySfxUI(SFX sfx) { if (CheckSound(false, true)) Play(sfx, null, FlatRate); }

    public static void PlayUI(UI ui) { if (CheckSound(false, true)) Play(ui); }
    public static void PlayBattleUI(UI ui) { if (CheckSound(false, false)) Play(ui); }

    /// <summary>Many a second, as of a button that is held, are hardly louder than one.</summary>
    static void Play(UI ui)
    {
        double now = _instance!.mixer.Now, since = now - heardUI.GetValueOrDefault(ui, double.NegativeInfinity);
        if (since < AtOnce) return;
        heardUI[ui] = now;
        PlayUIDic[ui].Volume = (float)Math.Sqrt(Math.Min(since / Again, 1));
        PlayUIDic[ui].PlayOnce();
    }

    static void Play(SFX sfx, Vector3? place, float multiRate)
    {
        var data = Nearby(sfx, place);
        if (data != null) data.Join(multiRate); else GetSfx(sfx).Play(place);
    }

    /// <summary>One that has only just begun, close enough to stand for both.</summary>
    static SfxData? Nearby(SFX sfx, Vector3? place)
    {
        foreach (var data in Pool(sfx))
            if (data.IsFresh && data.isRange == place.HasValue && data.IsPlaying
                && (place is not { } pos || Vector3.Distance(data.sourcePos, pos) <= SameSpot)) return data;
        return null;
    }

    /// <summary>One that is free.</summary>
    public static SfxData GetSfx(SFX sfx)
    {
        var pool = Pool(sfx);
        var free = pool.Find(static data => data.source.Free);
        if (free == null) pool.Add(free = new(Source("Battle", $"SFX/{sfx}")));
        return free;
    }

    public static Source GetUI(UI ui) => Source("SFX", $"UI/{ui}");

    static List<SfxData> Pool(SFX sfx) => PlaySFXDic.TryGetValue(sfx, out var pool) ? pool : PlaySFXDic[sfx] = [];

    /// <summary>A pooled source. It stands for all equal effects that join it in its first moment.</summary>
    public sealed class SfxData(Source source)
    {
        const int MostJoined = 5;

        public readonly Source source = source;
        public Vector3 sourcePos;
        public int multiCount;
        public bool isRange;
        double began;

        public bool IsPlaying => source.Playing;
        internal bool IsFresh => _instance!.mixer.Now - began < SFXMultiTime;

        /// <summary>One alone is half as loud as it was made.</summary>
        internal void Play(Vector3? place)
        {
            (began, multiCount) = (_instance!.mixer.Now, 0);
            (isRange, sourcePos) = (place.HasValue, place ?? default);
            (source.Place, source.Volume) = (place, .5f);
            source.Play();
        }

        /// <summary>One more that it stands for.</summary>
        internal void Join(float rate) => source.Volume = (1 + Math.Min(++multiCount, MostJoined) * rate) / 2;
    }
}
