using Art.Icons;

namespace Art.Interface;

/// <summary>What every screen needs, on one sheet: frames and controls that stretch, entries of the menus, small games, and signs.</summary>
static class Kit
{
    /// <summary>Pixels a unit: sharp up to 1800 lines.</summary>
    const float Scale = 1.25f;

    /// <summary>An entry or a sign has a square of 100 units; its ink and glow may go out over it by so much.</summary>
    const float Rim = 15;

    /// <summary>What only menus and dialogs show, by the beginning of its name: a fight does without it.</summary>
    static readonly string[] menus =
    [
        "board", "bubble", "button-no", "button-off", "button-plain", "button-warn", "field", "Game/", "marquee", "mat", "medal", "rays", "ribbon", "segment",
        "sheet", "Sign/+", "switch", "tab", "tail", "thumb", "tooltip", "window",
    ];

    /// <summary>Half of it: for menus, or for every moment.</summary>
    public static string[] Write(string file, bool forMenus)
    {
        bool Belongs(string name) => menus.Any(m => name.StartsWith(m, StringComparison.Ordinal)) == forMenus;
        return SpriteSheet.Write(file, Scale, [
            .. Pieces.All.Values.Where(p => Belongs(p.Name)).Select(Frame),
            .. Squares().Where(s => Belongs(s.Item1)).AsParallel().AsOrdered().Select(Square),
        ]);
    }

    static SpriteSheet.Sprite Frame(Piece p) =>
        new(p.Name, p.Paint(Scale), p.Left + p.Reach, p.Top + p.Reach, p.Right + p.Reach, p.Bottom + p.Reach, p.Reach, p.Whole);

    static SpriteSheet.Sprite Square((string Name, Action<SKCanvas, float> Draw) s) =>
        new(s.Name, new Icon(s.Name, 100 + 2 * Rim, 100 + 2 * Rim, s.Draw).Paint(Scale), Reach: Rim);

    static IEnumerable<(string, Action<SKCanvas, float>)> Squares()
    {
        foreach (var (name, draw) in Menu.All)
            yield return ("Menu/" + name, draw);
        foreach (var (name, make) in Games.All)
            yield return ("Game/" + name, (c, k) => make().Show(c, k));
        foreach (var name in Marks.Signs)
            yield return ("Sign/" + name, (c, k) => Marks.Sign(name).Show(c, k));
        foreach (var name in Marks.Inked)
            yield return ("Sign/+" + name, (c, k) => Marks.Sign(name, Theme.Ink).Show(c, k));
    }
}
