using static Art.Icons.Shapes;

namespace Art.Icons;

/// <summary>What the small games of a duel are played with.</summary>
static class Games
{
    public static readonly IReadOnlyDictionary<string, Func<Figure>> All = new Dictionary<string, Func<Figure>>
    {
        ["Rock"] = () => Hand("Rock"),
        ["Scissors"] = () => Hand("Scissors"),
        ["Paper"] = () => Hand("Paper"),
        ["Ice"] = Ice,
        ["Needle"] = Needle,
    };

    const string Palm = "#fff0dc>#ffc8a8";

    static Figure Hand(string sign)
    {
        var palm = sign == "Paper" ? Blob("-26,-10 -24,-18 24,-18 28,0 22,34 0,42 -22,34") : Blob("-30,-4 -22,-20 22,-20 32,-4 28,28 10,40 -16,38 -30,22");
        if (sign == "Rock")
            foreach (int k in new[] { -22, -8, 7, 21 })
                palm = palm.Plus(Oval(k, -16 + Math.Abs(k) * .14f, 9.5f, 13));
        (float X, float Tilt)[] up = sign switch { "Paper" => [(-21, -14), (-7, -4), (8, 4), (21, 14)], "Scissors" => [(-10, -14), (10, 14)], _ => [] };
        foreach (var (x, tilt) in up)
            palm = palm.Plus(Taper($"{x},-8 {x + tilt * .9f},-48", 15, 13));
        if (sign == "Paper")
            palm = palm.Plus(Taper("24,14 44,-6", 15, 12));
        return One(sign).Fill(Palm, palm, Skin.Soft, 3.4f).Seam(sign == "Rock" ? "-30,8 -10,14 8,8 12,-2" : "-12,12 0,16 12,12", 2.6f).Done();
    }

    /// <summary>Somebody is in it: one knocks it open.</summary>
    static Figure Ice() =>
        One("Ice").Fill("#f4ffff>#8fdcff>#5a9cf0", Chip("-42,-40 34,-46 46,4 26,42 -36,40 -48,0", 7), Skin.Gloss, 4)
            .On("#ffffff", Taper("-12,-40 -2,-20 -16,-2 0,24", 3.4f, 3, 2)).On("#ffffff", Taper("-16,-2 -30,10", 2.6f, 1.4f)).Done();

    /// <summary>Points down at a dial.</summary>
    static Figure Needle() => One("Needle").Fill("#ffeb9e>#f3a83a", Blob("0,46! -24,-40! 24,-40!"), Skin.Gloss, 4).Done();
}
