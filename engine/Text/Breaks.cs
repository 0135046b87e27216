namespace Engine;

/// <summary>Where a line may end besides at a space: between Chinese and Japanese signs, unless a mark would be torn from its word.</summary>
static class Breaks
{
    const string NeverFirst = "、。，．！？）」』】〉》：；ー・…‥々〜％ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮ’”!?,.:;)]}%", NeverLast = "（「『【〈《‘“([{<#$¥";

    public static bool Between(int left, int right) =>
        (Lone(left) || Lone(right)) && !Holds(NeverFirst, right) && !Holds(NeverLast, left);

    /// <summary>Stands for itself: Han, Kana and full-width signs. Korean breaks at spaces.</summary>
    static bool Lone(int code) => code is >= 0x2E80 and < 0xA000 or >= 0xF900 and < 0xFB00 or >= 0xFF00 and < 0xFFA0 or >= 0x20000 and < 0x40000;

    static bool Holds(string marks, int code) => code < 0x10000 && marks.Contains((char)code);
}
