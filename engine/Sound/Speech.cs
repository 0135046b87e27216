namespace Engine.Sound;

/// <summary>
/// Says a line of Hangul with the voice of a small child. Each syllable becomes a consonant, a vowel and an end, and the mouth glides from one to
/// the next. The melody follows words and signs: "!" calls, "?" rises, "," hangs, "." settles, "…" nods off.
/// </summary>
sealed class Speech
{
    readonly record struct Mouth(float First, float Second, float Third);

    /// <summary>
    /// Where voice and mouth head for how long: semitones above the speaker's own pitch, voice, air through the mouth, hiss at the teeth and
    /// its place.
    /// </summary>
    readonly record struct Sound(float Seconds, float Key, Mouth Mouth, float Voice = 0, float Air = 0, float Hiss = 0, float Teeth = 5200);

    readonly record struct Syllable(char Start, string Vowel, char End, int Place, int Length, char Sign);

    const string Starts = "gGndDrmbBsS-jJcktph", Ends = "-gGgnnndlgmlllplmbbsSNjcktph", Signs = "!?,.…";

    static readonly string[] vowels = "a e ia ie v e iv ie o oa oe ue io u uv ue ui iu w wi i".Split(' ');

    static readonly Dictionary<char, Mouth> mouths = new()
    {
        ['a'] = new(980, 1750, 3000), ['e'] = new(640, 2350, 3150), ['i'] = new(360, 2850, 3550), ['o'] = new(500, 980, 3000),
        ['u'] = new(430, 1000, 2950), ['v'] = new(760, 1330, 3000), ['w'] = new(450, 1650, 3000),
    };

    /// <summary>Semitones by which each syllable swings up and down while it lasts.</summary>
    static readonly float[] bounce = [-.7f, .6f, .6f, -.5f];

    /// <summary>Samples between two looks at the mouth.</summary>
    const int Steady = 32;

    readonly List<Sound> sounds = [];
    readonly float hz, size, breath, lively;

    public float Seconds { get; }

    public Speech(string text, Traits traits)
    {
        (hz, size) = (Pitch.Read(traits.Text("pitch") ?? "350"), traits.Number("size", 1.08f));
        (breath, lively) = (traits.Number("breath", .06f), traits.Number("lively", 1));
        float sunk = 0;
        foreach (var syllable in Spell(text))
        {
            Say(syllable, sunk);
            sunk = Signs.Contains(syllable.Sign) ? 0 : sunk - .3f;
        }
        if (sounds.Count == 0) throw new FormatException($"no Hangul to say in '{text}'");
        if (sounds[0] is { Voice: 0, Air: 0, Hiss: 0 }) sounds.RemoveAt(0); // closed lips before the first syllable: nobody waits for them
        Rest(.06f);
        Seconds = sounds.Sum(s => s.Seconds);
    }

    static List<Syllable> Spell(string text)
    {
        var line = new List<Syllable>();
        foreach (var word in Traits.Words(text))
        {
            var letters = word.Where(c => c is >= '가' and <= '힣').Select(c => c - '가').ToArray();
            for (int i = 0; i < letters.Length; i++)
            {
                char sign = i == letters.Length - 1 ? word[^1] : '-';
                line.Add(new(Starts[letters[i] / 588], vowels[letters[i] % 588 / 28], Ends[letters[i] % 28], i, letters.Length, sign));
            }
        }
        for (int i = 1; i < line.Count; i++) // a consonant at the end moves over to a vowel that follows at once
            if (line[i].Start == '-' && line[i - 1].End is not ('-' or 'N') && !Signs.Contains(line[i - 1].Sign))
                (line[i - 1], line[i]) = (line[i - 1] with { End = '-' }, line[i] with { Start = line[i - 1].End == 'l' ? 'r' : line[i - 1].End });
        return line;
    }

    void Say(Syllable s, float sunk)
    {
        bool first = s.Place == 0, last = s.Place == s.Length - 1;
        float high = !first ? s.Place == 1 || last ? 4 : 2 : "GDBJktpcsSh".Contains(s.Start) ? 3 : 0;
        var (from, to, length, rest) = s.Sign switch
        {
            '!' => (6, 2.5f, .2f, .11f),
            '?' => (1.5f, 9, .2f, .13f),
            ',' => (3, 5, .16f, .1f),
            '.' => (2, -3, .19f, .12f),
            '…' => (1, -6, .42f, .2f),
            _ => (high, high, last ? .105f : .09f, 0f),
        };
        (from, to) = (lively * (from + sunk), lively * (to + sunk));
        Mouth opens = mouths[s.Vowel[0]], vowel = mouths[s.Vowel[^1]];
        Start(s.Start, from, first, opens);
        if (s.Vowel.Length > 1) sounds.Add(new(.045f, from, opens, .8f));
        for (int i = 0; i < 4; i++) sounds.Add(new(length / 4, from + (to - from) * i / 3 + lively * bounce[i], vowel, 1 - .1f * i));
        End(s.End, to, vowel);
        if (rest > 0) Rest(rest);
    }

    void Start(char c, float key, bool first, Mouth next)
    {
        float second = "bBpm".Contains(c) ? 950 : "gGk".Contains(c) ? 2300 : "jJc".Contains(c) ? 2600 : 1900;
        float teeth = "gGk".Contains(c) ? 2600 : "bBp".Contains(c) ? 1400 : 5200;
        var shut = new Mouth(300, second, 3000);
        switch (c)
        {
            case 'm' or 'n': sounds.Add(new(.055f, key, shut, .4f)); break;
            case 'r': sounds.Add(new(.028f, key, shut, .3f)); break;
            case 'h': sounds.Add(new(.055f, key, next, first ? 0 : .3f, .5f)); break;
            case 's' or 'S': sounds.Add(new(c == 's' ? .065f : .085f, key, shut, 0, .05f, .22f, 6400)); break;
            case 'g' or 'd' or 'b' or 'j':
                sounds.Add(new(.035f, key, shut, first ? 0 : .22f));
                sounds.Add(new(c == 'j' ? .03f : .012f, key, shut, .3f, .1f, .16f, teeth));
                break;
            case 'G' or 'D' or 'B' or 'J':
                sounds.Add(new(.06f, key, shut));
                sounds.Add(new(c == 'J' ? .025f : .01f, key, shut, .5f, 0, .25f, teeth));
                break;
            case 'k' or 't' or 'p' or 'c':
                sounds.Add(new(.04f, key, shut));
                sounds.Add(new(c == 'c' ? .045f : .015f, key, shut, 0, .2f, .25f, teeth));
                sounds.Add(new(.03f, key, next, 0, .45f));
                break;
        }
    }

    void End(char c, float key, Mouth vowel)
    {
        if (c is 'm' or 'n' or 'N') sounds.Add(new(.07f, key, new(290, c == 'm' ? 1000 : c == 'n' ? 1800 : 2200, 2900), .4f));
        else if (c == 'l') sounds.Add(new(.055f, key, new(420, 1500, 3300), .55f));
        else if (c is not ('-' or 'h')) sounds.Add(new(.05f, key, vowel with { First = 300 }));
    }

    void Rest(float seconds) => sounds.Add(new(seconds, sounds[^1].Key, sounds[^1].Mouth));

    public void Make(Span<float> made, Curve pitch, float higher, Curve loud, uint seed)
    {
        const float quick = .14f, slow = .05f;
        var throat = new Wave(Shape.Saw, seed);
        var chance = new Chance(seed);
        Filter low = default, middle = default, high = default, top = default, teeth = default;
        var aim = sounds[0];
        var (first, second, third) = aim.Mouth;
        float key = aim.Key, voice = 0, air = 0, hiss = 0, waver = 0, turn = 0, stretch = made.Length / Seconds, until = aim.Seconds * stretch;
        for (int i = 0, next = 1; i < made.Length; i++)
        {
            if (i % Steady == 0)
            {
                for (; i >= until && next < sounds.Count; until += aim.Seconds * stretch) aim = sounds[next++];
                key += (aim.Key - key) * slow;
                first += (aim.Mouth.First - first) * slow; second += (aim.Mouth.Second - second) * slow; third += (aim.Mouth.Third - third) * slow;
                voice += (aim.Voice - voice) * quick; air += (aim.Air - air) * quick; hiss += (aim.Hiss - hiss) * quick;
                waver += (chance.Swing() - waver) * .04f;
                float sung = hz * MathF.Pow(2, (key + higher + waver) / 12);
                turn = sung / Pitch.Rate;
                low.Tune(Math.Max(first * size, sung * 1.05f), 5); // the mouth opens for high tones, as with singers
                middle.Tune(second * size, 9); high.Tune(third * size, 11); top.Tune(4300 * size, 9);
                teeth.Tune(aim.Teeth, 1.4f);
            }
            float noise = chance.Swing();
            low.Step(throat.Next(turn) * voice * (1 - breath) + noise * (air + breath * voice) * .5f);
            middle.Step(low.Low + low.Band * .6f); high.Step(middle.Low + middle.Band * .3f); top.Step(high.Low);
            teeth.Step(noise * hiss);
            made[i] = (top.Low * .3f + teeth.Band) * loud.At(i / (float)made.Length);
        }
        made.FadeOut(Pitch.Rate / 50);
    }
}
