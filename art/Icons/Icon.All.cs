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
        return families.SelectMany(f => f).Where(i => wanted.Contains(i.Name)).ToDictionary(i => i.Name);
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
