namespace Engine.Sound;

/// <summary>Reads a song from text.</summary>
public sealed class Score
{
    /// <summary>Leaves space for many notes at once.</summary>
    const float Headroom = .2f;

    readonly Dictionary<string, Section> sections = [];
    readonly List<Part> parts = [];
    readonly int[] signature = new int[12];
    string name = "", form = "";
    float tempo = 100, barBeats = 4, swing, loud = 1;

    /// <param name="drums">where the percussion is taken from</param>
    public static Song Read(string text, SoundBook drums)
    {
        var score = new Score();
        Section? section = null;
        foreach (var line in Traits.Lines(text))
        {
            var words = Traits.Words(line);
            string rest = line.Trim()[words[0].Length..].Trim(' ', '|');
            if (words[0][0] == '[') section = score.Open(line.Trim(' ', '[', ']'));
            else if (section != null) section.Write(words[0], rest);
            else if (words[0] == "part") score.parts.Add(Chair(words, drums));
            else score.Head(words[0], rest);
        }
        return score.Perform();
    }

    void Head(string what, string value)
    {
        switch (what)
        {
            case "song": name = value; break;
            case "tempo": tempo = Curve.Number(value); break;
            case "beats": barBeats = Curve.Number(value); break;
            case "swing": swing = Curve.Number(value); break;
            case "loud": loud = Curve.Number(value); break;
            case "form": form = value; break;
            case "key": Sign(value); break;
            default: throw new FormatException($"'{what}' is not known in the head of a song");
        }
    }

    /// <summary>"3#" or "2b": the sharps or flats of the key.</summary>
    void Sign(string value)
    {
        string order = value[1] == '#' ? "FCGDAEB" : "BEADGCF";
        foreach (char letter in order[..(value[0] - '0')]) signature[Pitch.Step(letter)] = value[1] == '#' ? 1 : -1;
    }

    static Part Chair(string[] words, SoundBook drums)
    {
        var traits = new Traits(words.Skip(3), "loud pan room echo low");
        var instrument = Orchestra.Find(words[2]);
        return new(words[1], instrument)
        {
            Drum = instrument == null ? drums.Drum(words[2]) : [],
            Loud = traits.Number("loud", .7f) * (instrument == null ? 1 : Headroom),
            Pan = traits.Number("pan", 0),
            Room = traits.Number("room", .25f),
            Echo = traits.Number("echo", 0),
            Low = Pitch.Key(traits.Text("low") ?? "C4"),
        };
    }

    /// <summary>"B", or "B = A", or "B = A +2" for the same two semitones higher.</summary>
    Section Open(string title)
    {
        var words = Traits.Words(title);
        return sections[words[0]] = words.Length > 2 ? sections[words[2]].From(words.Length > 3 ? (int)Curve.Number(words[3]) : 0) : new();
    }

    Song Perform()
    {
        var performer = new Performer(barBeats);
        double time = 0, loop = 0;
        foreach (var word in Traits.Words(form))
            if (word == "|") loop = time;
            else time = Perform(sections[word], performer, time);
        return new(name, [.. parts], performer.Notes, time, loop, loud, 45 / tempo);
    }

    double Perform(Section section, Performer performer, double start)
    {
        var chords = section.Chords.Split('|').Select(bar => Traits.Words(bar).Select(c => new Chord(c, section.Shift)).ToArray()).ToList();
        var time = new Metre(start, chords.Count, barBeats, swing, section.Tempo ?? Curve.Steady(tempo));
        foreach (var (name, text) in section.Parts)
        {
            int chair = parts.FindIndex(p => p.Name == name);
            if (chair < 0) throw new FormatException($"no part is called '{name}'");
            var tones = text[0] switch
            {
                ':' => Ostinato.Read(text[1..], chords, barBeats, parts[chair].Low),
                '=' => Ostinato.Hold(text[1..], chords, barBeats, parts[chair].Low),
                _ => new Melody(text, signature, section.Shift, barBeats, chords.Count).Read(),
            };
            performer.Play(tones, chair, parts[chair].Instrument?.Roll ?? 0, time, beat => section.Loud.At(beat / barBeats / chords.Count));
        }
        return time.End;
    }
}
