namespace Engine.Sound;

/// <summary>Follows one source that plays a song. Who listens for long hears a tape, and the band rests.</summary>
sealed class Deck(Mixer mixer)
{
    const float Faint = 1e-5f;
    /// <summary>Blocks after which a song is put on tape: many are heard for a moment only.</summary>
    const int Patience = 60 * Pitch.Rate / Block.Size;

    readonly Band band = new();
    Source? source;
    Song? song;
    Tape? tape;
    int at, age, starts;
    float fader, loud, heard;

    public bool Playing => song != null;

    /// <summary>The start of a song is heard as it is written; one that goes on in the middle comes softly.</summary>
    public void Start(Source toFollow, Song toPlay)
    {
        (source, song, tape) = (toFollow, toPlay, null);
        (starts, age) = (toFollow.Starts, 0);
        (fader, loud) = (toFollow.From == 0 ? 1 : 0, Loud(toFollow));
        heard = fader * song.Loud * loud;
        band.Start(song, toFollow.From < song.Seconds ? toFollow.From : song.LoopFrom + (toFollow.From - song.LoopFrom) % (song.Seconds - song.LoopFrom));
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
        if (fader == 0 && target == 0) (song, tape) = (null, null);
    }

    static float Loud(Source source) => source.Volume * source.Bus.Gain;

    void Make(Span<float> left, Span<float> right)
    {
        if (tape == null)
        {
            band.Play(left, right);
            if (++age == Patience) mixer.Record(song!);
            if (age > Tape.Settled && band.At >= song!.Blocks - song.Round && mixer.Tape is { } made && made.Song == song) (tape, at) = (made, band.At);
        }
        else tape.Play(at = (at + 1) % song!.Round, left, right);
    }
}
