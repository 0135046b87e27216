/*
 * Turns a marked-up text into an array of letters, their widths given as shares of the text's
 * size, and cuts that array into lines. Read comes first and fills letters through Add and
 * AddIcon; the breaking methods then record index ranges in lines through AddLine. TurnLines comes
 * last, and only for Arabic, because it reorders letters in place while breaking needs them in
 * reading order. The arrays are reused from text to text, so count and lineCount tell how much of
 * them is valid.
 */
using System.Globalization;
using System.Text;

namespace Engine;

/// <summary>From marks and signs to letters, and from letters to lines.</summary>
partial class Typeset
{
    /// <summary>A picture in a text, and the room that it takes, as shares of the letters' size.</summary>
    const float IconSize = 1.32f, IconRoom = 1.44f;

    void Read(ReadOnlySpan<char> text)
    {
        // Nested marks form stacks. Slot 0 keeps the defaults, as opening marks write from slot 1
        // on; past seven levels the top slot is replaced.
        Span<Ink?> inks = stackalloc Ink?[8];
        Span<float> sizes = stackalloc float[8];
        int ink = 0, size = 0;
        sizes[0] = 1;
        count = 0;
        leftward = false;
        if (foreign = Arabic.In(text)) text = Arabic.Joined(text);
        for (int i = 0; i < text.Length;)
        {
            int at = i;
            if (text[i] == '<' && !style.Plain)
            {
                // The loop gets past a mark by length alone, so that must be at least 1, also
                // where '<' stays a letter.
                var mark = Tags.Read(text[i..], out int length, out var value);
                i += length;
                switch (mark)
                {
                    case Tags.Mark.None or Tags.Mark.Angle: Add('<', at, sizes[size], inks[ink]); break;
                    case Tags.Mark.Colour: inks[ink = Math.Min(ink + 1, 7)] = Ink.Of(value); break;
                    case Tags.Mark.ColourEnd: ink = Math.Max(0, ink - 1); break;
                    // A size replaces the outer one instead of multiplying it: 54 units at an Em
                    // of 36 give 1.5.
                    case Tags.Mark.Size: sizes[size = Math.Min(size + 1, 7)] = Number(value) / style.Em; break;
                    case Tags.Mark.Share: sizes[size = Math.Min(size + 1, 7)] = Number(value) / 100; break;
                    case Tags.Mark.SizeEnd: size = Math.Max(0, size - 1); break;
                    case Tags.Mark.Feed: Add('\n', at, 1, null); break;
                    case Tags.Mark.Icon: AddIcon(value, at, sizes[size]); break;
                }
                continue;
            }
            Rune.DecodeFromUtf16(text[i..], out var rune, out int used);
            i += used;
            // marks of direction, of which foreign numbers are full, have no picture
            if (rune.Value != '\r' && Rune.GetUnicodeCategory(rune) != UnicodeCategory.Format) Add(rune.Value, at, sizes[size], inks[ink]);
        }
    }

    static float Number(ReadOnlySpan<char> value) => float.Parse(value, CultureInfo.InvariantCulture);

    /// <summary>
    /// Another call may move the array, so be done with one reference before asking for the next.
    /// </summary>
    ref Letter Next()
    {
        if (count == letters.Length) Array.Resize(ref letters, count * 2);
        ref var letter = ref letters[count++];
        letter = default;
        return ref letter;
    }

    void Add(int code, int at, float size, Ink? ink)
    {
        ref var letter = ref Next();
        (letter.Code, letter.At) = (code, at);
        (letter.Size, letter.Ink) = (size, ink);
        // A feed keeps no face and no width, so nothing is kerned against it.
        if (code == '\n') return;
        (letter.Face, letter.Number) = Lettering.Find(code, style.Loud);
        letter.Wide = letter.Face.Advance(letter.Number) * size;
        if (count < 2) return;
        ref var before = ref letters[count - 2];
        // a tone of Thai stands above the vowel that is above a letter
        if (IsTone(code) && before.Code is 0xE31 or (>= 0xE34 and <= 0xE37)) letter.Lift = Above;
        else if (code == 0xE33 && IsTone(before.Code)) before.Lift = Above;
        // Kerning goes into the width of the letter before, so plain sums of Wide already contain
        // it.
        if (before.Face == letter.Face && before.Size == size) before.Wide += letter.Face.Kern(before.Number, letter.Number) * size;
    }

    const float Above = .2f;
    static bool IsTone(int code) => code is >= 0xE48 and <= 0xE4C;

    void AddIcon(ReadOnlySpan<char> name, int at, float size)
    {
        ref var letter = ref Next();
        (letter.Icon, letter.At) = (Assets.Sprite(name), at);
        (letter.Size, letter.Wide) = (size, IconRoom * size);
    }

    enum Way { None, Right, Left }

    /// <summary>
    /// Digits run right, while spaces and signs have no way of their own. Validity is checked
    /// first, as the Rune constructor throws on surrogates.
    /// </summary>
    static Way WayOf(in Letter letter) => Arabic.RunsLeft(letter.Code) ? Way.Left
        : letter.Icon != null || Rune.IsValid(letter.Code) && Rune.IsLetterOrDigit(new(letter.Code)) ? Way.Right : Way.None;

    /// <summary>Lines of Arabic begin at the right; what runs the other way in them, or is Arabic in other lines, is turned in itself.</summary>
    void TurnLines()
    {
        var main = Way.None;
        for (int i = 0; i < count && main == Way.None; i++) main = WayOf(letters[i]);
        leftward = main == Way.Left;
        for (int l = 0; l < lineCount; l++)
        {
            var line = letters.AsSpan(lines[l].From..lines[l].To);
            if (leftward) line.Reverse();
            for (int from = 0; from < line.Length; from++)
            {
                int to = from;
                // Signs without a way join a run only if another letter of that run follows. In a
                // reversed line "c 21 ba" the run is just "21", which becomes "12" again.
                for (int i = from; i < line.Length && WayOf(line[i]) is var way && way != main && (i > from || way != Way.None); i++) if (way != Way.None) to = i + 1;
                if (to == from) continue;
                line[from..to].Reverse();
                from = to;
            }
        }
    }

    /// <summary>
    /// Looks at the letters on both sides, so next must lie between 1 and count - 1.
    /// </summary>
    bool CanEnd(int next) => Price(next) < Breaks.Never;

    void AddLine(int from, int to)
    {
        while (from < to && lineCount > 0 && letters[from].Code == ' ') from++;
        while (to > from && letters[to - 1].Code == ' ') to--;
        // Measured after the spaces are trimmed, so they don't count towards the width.
        float wide = 0;
        for (int i = from; i < to; i++) wide += letters[i].Wide;
        if (lineCount == lines.Length) Array.Resize(ref lines, lineCount * 2);
        lines[lineCount++] = new(from, to, wide);
    }

    /// <summary>Fills lines of this width, a share of the size. False when a word is longer than that; it is torn apart if asked.</summary>
    bool Break(float room, bool tear = false)
    {
        bool fits = true;
        lineCount = 0;
        int from = 0, last = 0;
        float wide = 0;
        for (int i = 0; i < count; i++)
        {
            if (letters[i].Code == '\n') { AddLine(from, i); from = last = i + 1; wide = 0; continue; }
            if (i > from && CanEnd(i)) last = i;
            wide += letters[i].Wide;
            // A space may stick out, since AddLine trims it at the line's end.
            if (wide <= room || letters[i].Code == ' ') continue;
            if (last <= from)
            {
                fits = false;
                // A line keeps at least one letter, however narrow the room, so tearing always
                // moves on.
                if (!tear || i == from) continue;
                last = i;
            }
            AddLine(from, last);
            from = last;
            while (from < i && letters[from].Code == ' ') from++;
            last = from;
            wide = 0;
            // The letters carried over, up to this one, already stand on the new line.
            for (int k = from; k <= i; k++) wide += letters[k].Wide;
        }
        // Even an empty text gets one line, an empty one.
        AddLine(from, count);
        return fits;
    }
}
