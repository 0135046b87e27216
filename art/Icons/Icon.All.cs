namespace Art.Icons;

partial record Icon
{
    /// <summary>Every icon that the game asks for, by its exact name.</summary>
    public static IReadOnlyDictionary<string, Icon> All => all.Value;

    static readonly Lazy<Dictionary<string, Icon>> all = new(() =>
    {
        IEnumerable<Icon>[] families =
        [Items.Pictures(), Badges.Pictures(), Heads.Costumes(), Gear.Pictures(), Lab.Pictures(), Frames.Pictures(), Heads.Dragons(),
            Heads.Pets(), Skills.Pictures(), States.Pictures(), Wares.Pictures(), Heads.Entities()];
        // also drawn, but never asked for: props, and star forms that nobody can reach
        var wanted = Wanted.All.ToHashSet();
        var all = families.SelectMany(f => f).Where(i => wanted.Contains(i.Name)).ToDictionary(i => i.Name);
        foreach (var name in wanted.Where(n => n.StartsWith(Twice)))
            all[name] = Larger(name, name[Twice.Length..] is var own && own.StartsWith("Menu/") ? Menu.All[own[5..]] : all[own].Draw);
        return all;
    });

    /// <summary>Those that also fill a card lie a second time on a sheet of their own, twice as large.</summary>
    const string Twice = "Large/";

    static Icon Larger(string name, Action<SKCanvas, float> draw) => new(name, 2 * Side, 2 * Side, (c, k) =>
    {
        c.Scale(2);
        draw(c, 2 * k);
    });

    /// <summary>Pixels a unit: sharp on the largest slot at 1440 lines.</summary>
    const float Scale = 1.8f;

    /// <summary>Writes a family; the rim round the 100 units of a square icon is its reach.</summary>
    public static string[] Write(string file, IReadOnlyCollection<Icon> family) =>
        SpriteSheet.Write(file, Scale, [
            .. family.AsParallel()
                .AsOrdered()
                .Select(i => new SpriteSheet.Sprite(i.Name, i.Paint(Scale), Reach: i.Wide == Side ? (Side - 100) / 2 : 0)),
        ]);
}
