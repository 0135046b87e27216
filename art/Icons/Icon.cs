namespace Art.Icons;

/// <summary>
/// A picture that screens ask for by its exact name, such as "Item/Dia": its size in units, and what draws it. The middle is (0, 0);
/// the second number is pixels a unit.
/// </summary>
sealed partial record Icon(string Name, float Wide, float Tall, Action<SKCanvas, float> Draw)
{
    /// <summary>100 units for the thing, the rest for ink and glow.</summary>
    public const float Side = 108;

    /// <summary>Where it is packed, and with whom it is loaded: "Item" of "Item/Dia", "Charm" of "Icon/Charm/Ring/Ring_1".</summary>
    public string Family => FamilyOf(Name);
    public static string FamilyOf(string name) => fight.Any(name.StartsWith) ? "HUD" : name.Split('/') is ["Icon", var family, _, ..] ? family : name[..name.IndexOf('/')];

    /// <summary>What a fight shows lies on one sheet, by the beginning of its name: it does without all the others.</summary>
    static readonly string[] fight =
    [
        "Element/", "Frame/Tutorial", "Icon/Cos", "Icon/Exp", "Item/Gold", "Item/Dia", "Item/Stone", "Item/StageEquipTicket", "Item/HighEquipTicket",
        "Item/BingoToken", "Item/CharmToken", "Item/TreasureMap",
    ];

    public static Icon Of(string name, Func<Figure> make) => new(name, Side, Side, (c, k) => Fit(make()).Show(c, k));

    public static Icon Plain(string name, Action<SKCanvas> draw) => new(name, Side, Side, (c, _) => draw(c));

    /// <summary>Brings an icon into the middle and to the common size, ink included.</summary>
    public static Figure Fit(Figure f, float room = 95, float tall = 0)
    {
        var b = Bounds(f.Parts);
        if (b.IsEmpty)
            return f;
        float k = Math.Clamp(Math.Min(room / b.Width, (tall > 0 ? tall : room) / b.Height), .5f, 1.12f);
        foreach (var p in f.Parts)
            p.Zoom(k, k, b.MidX, b.MidY, -b.MidX, -b.MidY);
        return f;
    }

    /// <summary>What the bodies of some parts cover, without ink and light.</summary>
    public static SKRect Bounds(IEnumerable<Part> parts) =>
        parts.Select(p => p.Silhouette().TightBounds).Where(s => !s.IsEmpty).DefaultIfEmpty().Aggregate(SKRect.Union);

    public SKImage Paint(float scale)
    {
        using var s = SKSurface.Create(
            new SKImageInfo((int)MathF.Round(Wide * scale), (int)MathF.Round(Tall * scale), SKColorType.Rgba8888, SKAlphaType.Premul));
        s.Canvas.Clear();
        s.Canvas.Scale(scale);
        s.Canvas.Translate(Wide / 2, Tall / 2);
        Draw(s.Canvas, scale);
        return s.Snapshot();
    }
}
