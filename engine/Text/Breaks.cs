namespace Engine;

/// <summary>
/// Where a line may end besides at a space, and at what price: between Chinese and Japanese signs, of which nothing says where a word ends.
/// It is free after marks, cheap where a new word is likely, dear between two Han signs.
/// </summary>
static class Breaks
{
    public const float Never = float.PositiveInfinity;

    const string NeverFirst = "、。，．！？）」』】〉》：；ー・…‥々〜％ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ’”!?,.:;)]}%", NeverLast = "（「『【〈《‘“([{<#$¥";
    const string Marks = "、。，．！？）」』】〉》：；…", Particles = "をはがにへともでの", Links = "的了着和与與或在是把被并並及";

    enum Kind { Han, Hiragana, Katakana, Other }

    public static float Price(int left, int right)
    {
        // Thai has no gaps between words, but a vowel written before its letter begins a syllable
        if (IsThai(left) && right is >= 0xE40 and <= 0xE44) return 8;
        if (!Lone(left) && !Lone(right) || Holds(NeverFirst, right) || Holds(NeverLast, left)) return Never;
        if (Holds(Marks, left)) return 0;
        return (Of(left), Of(right)) switch
        {
            (Kind.Katakana, Kind.Katakana) => Never,
            (_, Kind.Hiragana) => Holds(Particles, left) ? 4 : 8,
            (Kind.Hiragana, _) => Holds(Particles, left) ? 1 : left is 'お' or 'ご' ? 8 : 3,
            (Kind.Han, Kind.Han) => Holds(Links, left) ? 3 : Holds(Links, right) ? 9 : 8,
            (Kind.Other, _) => 8, // a number and what it counts
            (_, Kind.Other) => 2,
            _ => 4,
        };
    }

    static bool IsThai(int code) => code is > 0xE00 and < 0xE5C;

    static Kind Of(int code) => code switch
    {
        >= 0x3041 and <= 0x309F => Kind.Hiragana,
        >= 0x30A0 and <= 0x30FF or >= 0xFF66 and <= 0xFF9F => Kind.Katakana,
        _ => Lone(code) ? Kind.Han : Kind.Other,
    };

    /// <summary>Stands for itself: Han, Kana and full-width signs. Korean breaks at spaces.</summary>
    public static bool Lone(int code) => code is >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFA0 or >= 0x20000 and < 0x40000;

    static bool Holds(string marks, int code) => code < 0x10000 && marks.Contains((char)code);
}
