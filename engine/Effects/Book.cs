namespace Engine.Effects;

/// <summary>
/// Reads recipes from text. A line without indent begins a paragraph; the indented lines below it are its layers.
/// Elements say what a role such as @chip looks like, shapes are layers for any radius and life, recipes are rows that name a shape.
/// </summary>
sealed partial class Book(IReadOnlyDictionary<string, Grain> grains)
{
    readonly Dictionary<string, Paragraph> elements = [], shapes = [];
    readonly Dictionary<string, Palette> palettes = [];

    public Palette Colours(string name) => palettes[name];

    public void Elements(string text)
    {
        foreach (var e in Paragraph.Read(text))
        {
            elements[e.Name] = e;
            palettes[e.Name] = new(e.Head[1], e.Head[2], e.Head[3]);
        }
    }

    public void Shapes(string text) { foreach (var e in Paragraph.Read(text)) shapes[e.Name] = e; }

    /// <summary>"*_Hit …" is a row for each of the five elements; "Name = Other" is the other one mirrored.</summary>
    public Dictionary<string, Recipe> Recipes(string text, float widest = float.PositiveInfinity)
    {
        var all = new Dictionary<string, Recipe>();
        foreach (var row in Paragraph.Read(text))
        {
            try { Add(row); }
            catch (Exception e) { Faults.Report($"The effect {row.Name} can't be read: {e.Message}"); }
        }
        return all;

        void Add(Paragraph row)
        {
            if (row.Name[0] != '*')
            {
                all.Add(row.Name, row.Head[1] == "=" ? new(row.Name, all[row.Head[2]]) : Recipe(row.Name, row, widest));
                return;
            }
            foreach (var element in elements.Values)
            {
                string name = element.Name + row.Name[1..];
                if (element.Lines.Count > 0 && element.Name != "None") all.Add(name, Recipe(name, row, widest));
            }
        }
    }

    Recipe Recipe(string name, Paragraph row, float widest)
    {
        var look = As(As(new("None", "None"), name.Split('_')[0]), row["as"]);
        var shape = shapes.GetValueOrDefault(row.Head[1]);
        string Word(string key, string other) => row[key] ?? shape?[key] ?? other;
        var measure = new Measure(Curve.Number(row.Head[2]), Curve.Number(Word("w", row.Head[2])), Curve.Number(row.Head[3]), Curve.Number(Word("at", "0")));
        var layers = new List<Layer>();
        if (shape != null) Include(layers, shape, row, look, measure);
        foreach (var line in row.Lines) Line(layers, line, look, measure);
        foreach (var layer in layers) layer.Narrow(widest);
        return new(name, measure.Radius, [.. layers])
        {
            Blow = measure.Blow, On = Enum.Parse<Spot>(Word("on", "ground"), true), Upright = Word("flight", "") == "upright",
        };
    }

    /// <summary>Kinds of damage numbers: name, rim, face, height, rise, picture in front.</summary>
    public Dictionary<string, Numbers> Numbers(string text)
    {
        var digits = new Digits(grains);
        return Paragraph.Read(text).ToDictionary(e => e.Name, e =>
            new Numbers(e.Name, new(e.Head[1], e.Head[2], e.Head[1]), Curve.Number(e.Head[3]), Curve.Number(e.Head[4]), e.Head.Length > 5 ? Grain(e.Head[5]) : null, digits));
    }

    /// <summary>A missing picture costs its particle, not the fight.</summary>
    public Grain Grain(string name)
    {
        if (grains.TryGetValue(name, out var grain)) return grain;
        if (grains.Count > 0) Faults.Report($"Effects: there is no particle '{name}'.");
        return Effects.Grain.None;
    }
}
