namespace Engine.Sound;

/// <summary>Plays the notes of a song, block by block, for ever.</summary>
sealed class Band
{
    const int MostParts = 24;

    struct Hit { public float[]? Clip; public int At, Part; public float Loud; }

    readonly Voice[] voices = [.. Enumerable.Range(0, 64).Select(_ => new Voice())];
    readonly Hit[] hits = new Hit[24];
    readonly Lane[] lanes = [.. Enumerable.Range(0, MostParts).Select(_ => new Lane())];
    readonly (float Key, double Until)[] before = new (float, double)[MostParts];
    readonly Room room = new(1.7f, .3f);
    readonly Echo echo = new();
    Song song = null!;
    int next;

    /// <summary>Blocks from the start of the song.</summary>
    public int At { get; private set; }

    public void Start(Song toPlay, double seconds)
    {
        song = toPlay;
        At = (int)(seconds / Block.Seconds);
        for (next = 0; next < song.Notes.Length && song.Notes[next].At < seconds; next++) { }
        foreach (var voice in voices) voice.Stop();
        Array.Clear(hits);
        Array.Fill(before, (0, -1));
        room.Clear();
        echo.Start(song.EchoSeconds);
    }

    public void Play(Span<float> left, Span<float> right)
    {
        Advance();
        foreach (var voice in voices) if (!voice.Silent) lanes[voice.Part].Add(voice);
        foreach (ref var hit in hits.AsSpan()) Ring(ref hit);
        Span<float> toRoom = stackalloc float[Block.Size], toEcho = stackalloc float[Block.Size];
        left.Clear(); right.Clear(); toRoom.Clear(); toEcho.Clear();
        for (int p = 0; p < song.Parts.Length; p++) lanes[p].Mix(song.Parts[p], left, right, toRoom, toEcho);
        room.Play(toRoom, left, right);
        echo.Play(toEcho, left, right);
    }

    /// <summary>Starts the notes that fall into this block, and after the last bar goes back to where the song repeats from.</summary>
    void Advance()
    {
        StartUntil(++At * (double)Block.Seconds);
        if (At < song.Blocks) return;
        At -= song.Round;
        next = song.Repeat;
        StartUntil(At * (double)Block.Seconds);
    }

    void StartUntil(double moment)
    {
        for (; next < song.Notes.Length && song.Notes[next].At < moment; next++) Start(song.Notes[next]);
    }

    void Start(in Note note)
    {
        var part = song.Parts[note.Part];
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
