using System.Numerics;

namespace Engine.Sound;

/// <summary>
/// All that sounds, with or without a device. The game's thread makes sources and plays them, the device's thread calls <see cref="Read"/>:
/// neither ever waits for the other.
/// </summary>
public sealed class Mixer
{
    /// <summary>One song plays, one goes, and one may already come.</summary>
    const int Songs = 3;
    public const float ClosingSeconds = .2f;

    readonly Dictionary<string, Bus> buses = [];
    readonly List<Source> spares = [];
    readonly float[] left = new float[Block.Size], right = new float[Block.Size];
    /// <summary>Those that have something to do.</summary>
    readonly List<Head> awake = [];
    Head?[] heads = new Head?[64];
    Bus[] desk = [];
    Deck[]? decks;
    volatile Tape? tape;
    volatile bool renewed, stirred;
    int count, used = Block.Size;
    float height = 1;

    /// <summary>Seconds of the game's time.</summary>
    public double Now { get; private set; }
    /// <summary>Seconds by which the game runs ahead of what is heard, as a hidden window takes many steps at once: effects wait as long.</summary>
    public double Ahead { get; set; }
    /// <summary>Where the player's ears are: what sounds at a place comes from there.</summary>
    public Vector3 Listener { get; set; }
    /// <summary>"BGM", "SFX", "Voice": whatever name is asked for exists.</summary>
    public Bus this[string bus] => buses.TryGetValue(bus, out var found) ? found : Open(bus);

    /// <summary>Of all together, behind the groups.</summary>
    public float Gain { get; set; } = 1;

    /// <summary>Nobody sees the game: what is heard may come a little late.</summary>
    public bool Unseen { get; set; }
    /// <summary>The device will be closed: all fades, and comes back as softly once this is over.</summary>
    public bool Closing { get; set; }
    /// <summary>Whatever is played, nothing can be heard.</summary>
    public bool Muted => Array.TrueForAll(desk, static bus => bus.Gain == 0);

    Bus Open(string name)
    {
        var bus = buses[name] = new(name);
        desk = [.. desk, bus]; // a new one: the device's thread may be at work on the old
        return bus;
    }

    /// <summary>The sound goes to another device; told on the game's thread.</summary>
    public event Action? Renewed;
    /// <summary>From any thread.</summary>
    public void Renew() => renewed = true;

    public void Advance(double seconds)
    {
        Now += seconds;
        if (!renewed) return;
        renewed = false;
        Renewed?.Invoke();
    }

    /// <summary>All sources fall silent and are forgotten.</summary>
    public void Clear()
    {
        for (int i = 0; i < count; i++) heads[i]!.Leave();
        spares.Clear();
    }

    /// <summary>Fills the span with left and right samples in turn, 48,000 of each a second.</summary>
    public void Read(Span<float> stereo)
    {
        for (int i = 0; i + 1 < stereo.Length; i += 2)
        {
            if (used == Block.Size) Fill();
            stereo[i] = Ceiling.Keep(left[used] * Gain);
            stereo[i + 1] = Ceiling.Keep(right[used++] * Gain);
        }
    }

    void Fill()
    {
        Blocks++;
        left.AsSpan().Clear(); right.AsSpan().Clear();
        decks ??= [.. Enumerable.Range(0, Songs).Select(_ => new Deck(this))];
        if (stirred)
        {
            stirred = false;
            foreach (var head in heads) if (head != null && head.Wake()) awake.Add(head);
        }
        for (int i = awake.Count - 1; i >= 0; i--) if (!awake[i].Play(this)) awake.RemoveAt(i);
        foreach (var bus in desk) bus.Mix(left, right);
        foreach (var deck in decks) deck.Play(left, right);
        Fade();
        used = 0;
    }

    /// <summary>What the device has asked for so far.</summary>
    internal long Blocks { get; private set; }

    internal int Joined(Head head)
    {
        int others = 0;
        foreach (var other in awake) if (other.Joins(head)) others++;
        return others;
    }

    void Fade()
    {
        float to = Math.Clamp(height + Block.Seconds / (Closing ? -ClosingSeconds : ClosingSeconds), 0, 1), rise = (to - height) / Block.Size;
        if (to < 1 || rise > 0) for (int i = 0; i < Block.Size; i++) { left[i] *= height + rise * i; right[i] *= height + rise * i; }
        height = to;
    }

    /// <summary>A source was started: most are silent most of the time, and not looked at.</summary>
    internal void Stir(Source source)
    {
        stirred = true;
        Started?.Invoke(source);
    }

    /// <summary>For those who keep a list of what is played.</summary>
    internal event Action<Source>? Started;

    /// <summary>The song that was heard for long. There is one only, as they are large.</summary>
    internal Tape? Tape => tape;

    /// <summary>Beside the game and the device.</summary>
    internal void Record(Song song)
    {
        if (tape?.Song == song) return;
        tape = null; // before there is a second one
        Task.Run(() => tape = new(song));
    }

    /// <summary>Lets a song begin, unless all decks are busy with older ones.</summary>
    internal bool Begin(Source source, Song song)
    {
        foreach (var deck in decks!)
        {
            if (deck.Playing) continue;
            deck.Start(source, song);
            return true;
        }
        return false;
    }

    internal void Take(Source source)
    {
        if (count == heads.Length)
        {
            // the device's thread may be at work on the old ones
            var living = heads.Where(head => !head!.Gone).ToArray();
            count = living.Length;
            heads = [.. living, .. new Head?[count + 64]];
        }
        heads[count++] = new(source);
    }

    /// <summary>A source for a single clip that has nothing to do.</summary>
    internal Source Spare(Bus bus)
    {
        var spare = spares.Find(static s => s.Free);
        if (spare == null) spares.Add(spare = new(this, bus.Name));
        spare.Bus = bus;
        return spare;
    }
}
