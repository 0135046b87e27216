namespace Engine.Sound;

/// <summary>Plays one song, block by block: the first rounds by its orchestra, all others from a tape of the second.</summary>
sealed class Deck(Mixer mixer)
{
    const int MostParts = 24;
    const float Faint = 1e-5f;
    /// <summary>Blocks after which nothing is heard any more of how the song was entered.</summary>
    const int Settled = 10 * Pitch.Rate / Block.Size;

    struct Hit { public float[]? Clip; public int At, Part; public float Loud; }

    readonly Voice[] voices = [.. Enumerable.Range(0, 64).Select(_ => new Voice())];
    readonly Hit[] hits = new Hit[24];
    readonly Lane[] lanes = [.. Enumerable.Range(0, MostParts).Select(_ => new Lane())];
    readonly (float Key, double Until)[] before = new (float, double)[MostParts];
    readonly Room room = new(1.7f, .3f);
    readonly Echo echo = new();
    Source? source;
    Song? song;
    Tape? tape;
    int at, age, next, starts;
    bool rests;
    float fader, loud, heard;

    public bool Playing => song != null;

    /// <summary>The start of a song is heard as it is written; one that goes on in the middle comes softly.</summary>
    public void Start(Source toFollow, Song toPlay)
    {
        (source, song, starts, age, rests) = (toFollow, toPlay, toFollow.Starts, 0, false);
        (fader, loud) = (toFollow.From == 0 ? 1 : 0, Loud(toFollow));
        heard = fader * song.Loud * loud;
        tape = mixer.Tape is { Full: true } recorded && recorded.Song == song ? recorded : null;
        double time = toFollow.From < song.Seconds ? toFollow.From : song.LoopFrom + (toFollow.From - song.LoopFrom) % (song.Seconds - song.LoopFrom);
        at = (int)(time / Block.Seconds);
        for (next = 0; next < song.Notes.Length && song.Notes[next].At < time; next++) { }
        foreach (var voice in voices) voice.Stop();
        Array.Clear(hits);
        Array.Fill(before, (0, -1));
        room.Clear();
        echo.Start(song.EchoSeconds);
    }

    public void Play(Span<float> toLeft, Span<float> toRight)
    {
        if (song == null) return;
        float target = source!.Runs && source.Starts == starts ? 1 : 0, step = Block.Seconds / source.Fade;
        fader += Math.Clamp(target - fader, -step, step);
        loud += (Loud(source) - loud) * .3f;
        float gain = fader * song.Loud * loud;
        if (gain > Faint || heard > Faint) // a song that nobody hears stands still
        {
            Span<float> left = stackalloc float[Block.Size], right = stackalloc float[Block.Size];
            Make(left, right);
            toLeft.Add(left, heard, gain);
            toRight.Add(right, heard, gain);
        }
        heard = gain;
        if (fader == 0 && target == 0) song = null;
    }

    static float Loud(Source source) => source.Volume * source.Bus.Gain;

    void Make(Span<float> left, Span<float> right)
    {
        Advance();
        bool settled = ++age > Settled && at >= song!.Blocks - song.Round;
        rests = settled && tape is { Full: true };
        if (rests) tape!.Play(at, left, right);
        else
        {
            Perform(left, right);
            if (settled && age > song!.Round + Settled) (tape ??= mixer.Tape = new(song)).Record(at, left, right);
        }
    }

    void Perform(Span<float> left, Span<float> right)
    {
        foreach (var voice in voices) if (!voice.Silent) lanes[voice.Part].Add(voice);
        foreach (ref var hit in hits.AsSpan()) Ring(ref hit);
        Span<float> toRoom = stackalloc float[Block.Size], toEcho = stackalloc float[Block.Size];
        left.Clear(); right.Clear(); toRoom.Clear(); toEcho.Clear();
        for (int p = 0; p < song!.Parts.Length; p++) lanes[p].Mix(song.Parts[p], left, right, toRoom, toEcho);
        room.Play(toRoom, left, right);
        echo.Play(toEcho, left, right);
    }

    /// <summary>Starts the notes that fall into this block, and after the last bar goes back to where the song repeats from.</summary>
    void Advance()
    {
        StartUntil(++at * (double)Block.Seconds);
        if (at < song!.Blocks) return;
        at -= song.Round;
        next = song.Repeat;
        StartUntil(at * (double)Block.Seconds);
    }

    void StartUntil(double moment)
    {
        for (; next < song!.Notes.Length && song.Notes[next].At < moment; next++) if (!rests) Start(song.Notes[next]);
    }

    void Start(in Note note)
    {
        var part = song!.Parts[note.Part];
        if (part.Instrument != null)
        {
            Free().Start(part.Instrument, note, (uint)next, Lean(part.Instrument, note));
            return;
        }
        int free = Math.Max(0, Array.FindIndex(hits, static h => h.Clip == null));
        hits[free] = new() { Clip = part.Drum[next % part.Drum.Length], Part = note.Part, Loud = note.Loud };
    }

    float Lean(Instrument instrument, in Note note)
    {
        var (key, until) = before[note.Part];
        before[note.Part] = (note.Key, note.At + note.Seconds);
        return Math.Abs(note.At - until) < .05 ? Math.Clamp(key - note.Key, -instrument.Slide, instrument.Slide) : 0;
    }

    /// <summary>A silent voice, or else the one that has sounded longest.</summary>
    Voice Free()
    {
        var oldest = voices[0];
        foreach (var voice in voices)
        {
            if (voice.Silent) return voice;
            if (voice.Age > oldest.Age) oldest = voice;
        }
        return oldest;
    }

    void Ring(ref Hit hit)
    {
        if (hit.Clip == null) return;
        int samples = Math.Min(2 * Block.Size, hit.Clip.Length - hit.At);
        lanes[hit.Part].Add(hit.Clip.AsSpan(hit.At, samples), hit.Loud);
        hit.At += samples;
        if (hit.At == hit.Clip.Length) hit.Clip = null;
    }
}
