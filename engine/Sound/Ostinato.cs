namespace Engine.Sound;

/// <summary>
/// Accompaniment that follows the chords, bar after bar: as many equal steps as there are signs. 1 to 9 are the tones of the chord from the part's
/// lowest key upwards, r q R the bass, its fifth and its octave, (135) sounds together, . holds on, - is silent. For percussion: x, X loud, o soft.
/// "x...*3 | x.xx" plays the first bar three times.
/// </summary>
public static class Ostinato
{
    public static List<Tone> Read(string text, List<Chord[]> bars, float barBeats, int low)
    {
        var patterns = text.Split('|').SelectMany(Repeat).ToArray();
        var tones = new List<Tone>();
        for (int bar = 0; bar < bars.Count; bar++)
        {
            var steps = patterns[bar % patterns.Length];
            float length = barBeats / steps.Count;
            string last = "-";
            Chord? under = null;
            for (int i = 0; i < steps.Count; i++)
            {
                var chord = bars[bar][i * bars[bar].Length / steps.Count];
                bool holds = steps[i] == ".";
                if (holds && (chord == under || IsDrum(last)))
                {
                    for (int t = last == "-" ? 0 : last.Length; t > 0; t--) tones[^t] = tones[^t] with { Length = tones[^t].Length + length };
                    continue;
                }
                if (!holds) last = steps[i]; // else the chord has turned under a held tone, which moves along
                under = chord;
                if (last != "-") foreach (char sign in last) tones.Add(new(bar * barBeats + i * length, length, Key(sign, chord, low), Loud(sign)));
            }
        }
        return tones;
    }

    /// <summary>The named tones of each chord for as long as it lasts; what two chords share is held over.</summary>
    public static List<Tone> Hold(string text, List<Chord[]> bars, float barBeats, int low)
    {
        var tones = new List<Tone>();
        for (int bar = 0; bar < bars.Count; bar++)
            for (int i = 0; i < bars[bar].Length; i++)
            {
                float length = barBeats / bars[bar].Length, at = bar * barBeats + i * length;
                foreach (char sign in text.Trim())
                {
                    int key = Key(sign, bars[bar][i], low);
                    int before = tones.FindLastIndex(t => t.Key == key && Math.Abs(t.At + t.Length - at) < .01f);
                    if (before < 0 || tones[before].Length > 3.9f * barBeats) tones.Add(new(at, length, key));
                    else tones[before] = tones[before] with { Length = tones[before].Length + length };
                }
            }
        return tones;
    }

    static IEnumerable<List<string>> Repeat(string text)
    {
        var halves = text.Split('*');
        return Enumerable.Repeat(Steps(halves[0]), halves.Length > 1 ? int.Parse(halves[1]) : 1);
    }

    static List<string> Steps(string text)
    {
        var steps = new List<string>();
        bool together = false;
        foreach (char sign in text.Where(c => c != ' '))
            switch (sign)
            {
                case '(': together = true; steps.Add(""); break;
                case ')': together = false; break;
                default: if (together) steps[^1] += sign; else steps.Add(sign.ToString()); break;
            }
        return steps;
    }

    static int Key(char sign, Chord chord, int low) => sign switch
    {
        'r' => chord.Bass(low),
        'R' => chord.Bass(low) + 12,
        'q' => chord.Fifth(low),
        >= '1' and <= '9' => chord.Tone(sign - '0', low),
        'x' or 'X' or 'o' => 0,
        _ => throw new FormatException($"'{sign}' is no sign of a figure"),
    };

    static bool IsDrum(string signs) => signs[0] is 'x' or 'X' or 'o';

    static float Loud(char sign) => sign switch { 'X' => 1.3f, 'o' => .5f, _ => 1 };
}
