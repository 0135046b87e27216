namespace Engine.Sound;

/// <summary>A tone on paper. Times are in beats.</summary>
public readonly record struct Tone(float At, float Length, int Key, float Loud = 1);

/// <summary>
/// Reads notes: C is middle C, c the one above, c' and C, lie further out. A number after a note counts its eighths (c3, c/, c3/2), z rests,
/// ^ _ = raise, lower and free one note from the key, - ties to the next, . shortens, [ceg] sounds together, (3 squeezes three into two.
/// </summary>
public sealed class Melody(string text, int[] signature, int shift, float barBeats, int bars)
{
    readonly List<Tone> tones = [];
    readonly List<int> tied = [];
    int i;

    public List<Tone> Read()
    {
        float at = 0, squeeze = 1;
        int squeezed = 0, bar = 0;
        while (i < text.Length)
        {
            switch (text[i])
            {
                case ' ': i++; continue;
                case '|': i++; Close(); continue;
                case '(': (squeeze, squeezed) = (2f / 3, 3); i += 2; continue;
            }
            bool brief = Skip('.');
            var keys = new List<int>();
            if (Skip('[')) while (!Skip(']')) keys.Add(Key());
            else if (!Skip('z')) keys.Add(Key());
            float length = Length() / 2 * squeeze;
            if (--squeezed <= 0) squeeze = 1;

            foreach (int key in keys)
            {
                int before = tied.Contains(key) ? tones.FindLastIndex(t => t.Key == key) : -1;
                if (before >= 0) tones[before] = tones[before] with { Length = at + length - tones[before].At };
                else tones.Add(new(at, brief ? length * .45f : length, key));
            }
            tied.Clear();
            if (Skip('-')) tied.AddRange(keys);
            at += length;
        }
        Close();
        return bar == bars ? tones : throw new FormatException($"{bar} bars of notes over {bars} bars of chords: {text}");

        void Close()
        {
            if (Math.Abs(at - ++bar * barBeats) > .01f)
                throw new FormatException($"bar {bar} should end after {bar * barBeats * 2} eighths, not {at * 2}: {text}");
        }
    }

    bool Skip(char sign)
    {
        if (i >= text.Length || text[i] != sign) return false;
        i++;
        return true;
    }

    int Key()
    {
        int sign = 0, octave = 0;
        bool free = false;
        while ("^_=".Contains(text[i])) { sign += text[i] == '^' ? 1 : text[i] == '_' ? -1 : 0; free = true; i++; }
        char letter = text[i++];
        int step = Pitch.Step(letter);
        if (step < 0) throw new FormatException($"'{letter}' is no note: {text}");
        while (i < text.Length && text[i] is '\'' or ',') octave += text[i++] == '\'' ? 1 : -1;
        return 60 + step + (char.IsLower(letter) ? 12 : 0) + 12 * octave + (free ? sign : signature[step]) + shift;
    }

    float Length()
    {
        float over = Number(1), under = 1;
        if (Skip('/')) under = Number(2);
        return over / under;
    }

    float Number(float otherwise)
    {
        int from = i;
        while (i < text.Length && char.IsDigit(text[i])) i++;
        return i > from ? int.Parse(text.AsSpan(from, i - from)) : otherwise;
    }
}
