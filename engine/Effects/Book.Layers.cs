using System.Text.RegularExpressions;

namespace Engine.Effects;

/// <summary>How the lines of a recipe become layers.</summary>
sealed partial class Book
{
    /// <summary>Whose shapes, and whose colours.</summary>
    readonly record struct Look(string Element, string Colours);

    /// <summary>An element brings shapes and colours, a mere colour leaves the shapes.</summary>
    Look As(Look look, string? name) =>
        name == null || !elements.TryGetValue(name, out var e) ? look : new(e.Lines.Count > 0 ? name : look.Element, name);

    /// <summary>All layers of a shape; its words with a $ are filled from the row, or from the shape's own head.</summary>
    void Include(List<Layer> to, Paragraph shape, Paragraph row, Look look, Measure measure)
    {
        string Fill(Match word) => row[word.Value[1..]] ?? shape[word.Value[1..]] ?? throw new InvalidDataException($"nothing for {word}");
        foreach (var line in shape.Lines) Line(to, [.. line.Select(w => w.Contains('$') ? Regex.Replace(w, @"\$\w+", Fill) : w)], look, measure);
        if (measure.Blow > 0 && !shape.Lines.Any(l => l.Contains("before"))) Line(to, ["Gather", "1", "1", "before"], look, measure);
    }

    void Line(List<Layer> to, string[] line, Look look, Measure measure)
    {
        if (line.Contains("before")) // runs up to the blow, not after it
        {
            line = [.. line.Where(w => w != "before")];
            measure = measure with { Life = measure.Blow, Blow = 0 };
        }
        if (shapes.TryGetValue(line[0], out var shape)) Within(to, shape, new([line[0], .. line], []), look, measure);
        else to.Add(Layer(line, look, measure));
    }

    /// <summary>A shape within another: with a radius, a life and a beginning of its own.</summary>
    void Within(List<Layer> to, Paragraph shape, Paragraph row, Look look, Measure measure)
    {
        int from = to.Count;
        float begin = measure.Blow + (row["at"] is { } at ? measure.Time(at) : 0);
        Include(to, shape, row, As(look, row["as"]), new(measure.Length(row.Head[2]), measure.Length(row["w"] ?? row.Head[2]), measure.Time(row.Head[3]), 0));
        foreach (var layer in to[from..]) layer.At += begin;
    }

    Layer Layer(string[] line, Look look, Measure measure)
    {
        string name = line[0];
        // a great blow is many small pieces, and none of its flashes is larger than the hero
        const float small = 3.6f;
        float most = name switch
        {
            "@flash" => 3,
            "@puff" or "@chip" or "@mote" or "@tooth" or "@cut" => small,
            _ => name.StartsWith("cut") ? small : float.PositiveInfinity,
        };
        var words = Tint(line[1..], ref look);
        if (name[0] == '@') // the element's words first, so that the layer's own win
        {
            var role = elements[look.Element].Lines.Find(l => l[0] == name[1..]) ?? throw new InvalidDataException($"{look.Element} has no {name}");
            var own = look;
            (name, words) = (role[1], [.. Tint(role[2..], ref own), .. words]);
            if (!line.Contains("as")) look = own;
        }
        var grain = Grain(name);
        var layer = Effects.Layer.Read(grain, grain.Painted ? Palette.Own : palettes[look.Colours], words, measure);
        layer.Most = MathF.Min(layer.Most, most);
        return layer;
    }

    /// <summary>Takes "as Name" out of the words.</summary>
    string[] Tint(string[] words, ref Look look)
    {
        int i = Array.IndexOf(words, "as");
        if (i < 0) return words;
        look = As(look, words[i + 1]);
        return [.. words[..i], .. words[(i + 2)..]];
    }
}
