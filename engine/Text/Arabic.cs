namespace Engine;

/// <summary>
/// Arabic letters join hands: each has up to four shapes, by whether the one before reaches over to it, and it to the next. Faces have these
/// under codes of their own, letter by letter: alone, last, first, amid.
/// </summary>
static class Arabic
{
    const string InOrder = "آأؤإئابةتثجحخدذرزسشصضطظعغفقكلمنهوىي", NeverReaches = "آأؤإاةدذرزوىژ", Alefs = "آأإا";
    const char Lam = 'ل', Stretch = 'ـ', LamAndAlef = '\uFEF5', Nothing = '\u200B';

    static readonly Dictionary<char, char> shapes = Shapes();

    static Dictionary<char, char> Shapes()
    {
        var all = new Dictionary<char, char> { ['پ'] = '\uFB56', ['چ'] = '\uFB7A', ['ژ'] = '\uFB8A', ['ک'] = '\uFB8E', ['گ'] = '\uFB92', ['ی'] = '\uFBFC' };
        char next = '\uFE81';
        foreach (char letter in InOrder)
        {
            all[letter] = next;
            next += (char)(NeverReaches.Contains(letter) ? 2 : 4);
        }
        return all;
    }

    public static bool In(ReadOnlySpan<char> text) => text.ContainsAnyInRange('\u0590', '\u08FF');

    /// <summary>Written to the left, as Hebrew is too; its numbers aren't.</summary>
    public static bool RunsLeft(int code) => code is >= 0x590 and < 0x660 or > 0x66C and < 0x6F0 or > 0x6F9 and < 0x900 or >= 0xFB1D and < 0xFE00 or >= 0xFE70 and < 0xFEFF;

    /// <summary>The same text, each letter in its shape. Signs for short vowels are left out, as most people do.</summary>
    public static string Joined(ReadOnlySpan<char> text)
    {
        var all = text.ToArray();
        bool reached = false;
        for (int i = 0; i < all.Length; i++)
        {
            if (IsVowel(text[i])) { all[i] = Nothing; continue; }
            if (!shapes.TryGetValue(text[i], out char shape)) { reached = text[i] == Stretch; continue; }
            int next = i + 1;
            while (next < all.Length && IsVowel(text[next])) next++;
            char after = next < all.Length ? text[next] : ' ';
            if (text[i] == Lam && Alefs.IndexOf(after) is >= 0 and var alef)
            {
                all[i] = (char)(LamAndAlef + 2 * alef + (reached ? 1 : 0));
                all.AsSpan((i + 1)..(next + 1)).Fill(Nothing);
                (i, reached) = (next, false);
                continue;
            }
            bool reaches = !NeverReaches.Contains(text[i]) && (after == Stretch || shapes.ContainsKey(after));
            all[i] = (char)(shape + (reaches ? 2 : 0) + (reached ? 1 : 0));
            reached = reaches;
        }
        return new(all);
    }

    static bool IsVowel(char sign) => sign is >= '\u064B' and <= '\u065F' or '\u0670';
}
