namespace Engine.Sound;

/// <summary>
/// Plays what is written as people would: leans on the first beat, gives high tones a little more, rolls chords, is never quite on time.
/// </summary>
sealed class Performer(float barBeats)
{
    readonly List<Note> notes = [];
    Chance chance = new(7);

    public Note[] Notes => [.. notes.OrderBy(n => n.At)];

    public void Play(List<Tone> tones, int part, float roll, Metre time, Func<float, float> loud)
    {
        if (tones.Count == 0) return;
        double middle = tones.Average(t => t.Key);
        float last = -1;
        int together = 0;
        foreach (var tone in tones)
        {
            together = tone.At == last ? together + 1 : 0;
            last = tone.At;
            double at = time.At(tone.At), until = time.At(tone.At + tone.Length);
            float accent = tone.At % barBeats < .01f ? 1.07f : tone.At % 1 < .01f ? 1 : .92f;
            float force = tone.Loud * accent * loud(tone.At) * (1 + .01f * (float)(tone.Key - middle)) * (1 + .07f * chance.Swing());
            notes.Add(new(at + .007f * chance.Next() + roll * together, (float)(until - at), tone.Key, force, part));
        }
    }
}
