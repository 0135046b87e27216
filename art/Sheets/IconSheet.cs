/*
 * Draws contact sheets of icons, one PNG for each family that has a match. The public Save picks
 * and groups the icons; the private one paints each icon once and places that picture twice in a
 * grid, through Put, on the plate that Plate names.
 */
using Art.Icons;
using Art.Interface;

namespace Art;

/// <summary>A family of icons to look at: each on its plate, large and at 64 pixels, with its name.</summary>
static class IconSheet
{
    /// <summary>
    /// A cell is 188 by 130: the large view, a gap of 6, the small one and 14 to spare, with the
    /// name in the 26 below.
    /// </summary>
    const int Columns = 10, Big = 104, Small = 64, Wide = Big + Small + 20, Tall = Big + 26;

    /// <summary>A family, such as "Item", a part of one, such as "Equipment/Icon/Hat", or all.</summary>
    public static void Save(string names, string folder)
    {
        // The slash makes a prefix end at a whole part of the name. The file is called after the
        // family, so asking for a part overwrites the sheet of the whole.
        var chosen = Icon.All.Values.Where(i => names == "all" || i.Family == names || i.Name.StartsWith(names + "/")).GroupBy(i => i.Family).ToList();
        if (chosen.Count == 0)
            throw new ArgumentException($"No icons are called {names}. There are {string.Join(", ", Icon.All.Values.Select(i => i.Family).Distinct())}.");
        Parallel.ForEach(chosen, f => Save([.. f], $"{folder}/icons-{f.Key}.png"));
    }

    static void Save(Icon[] icons, string file)
    {
        // AsOrdered keeps pictures[i] with icons[i]. The scale aims at twice the large size, so
        // both views are shrunk from it.
        var pictures = icons.AsParallel().AsOrdered().Select(i => i.Paint(2 * Big / i.Tall)).ToArray();
        // Rows are rounded up: 23 icons take 3, and the picture is 400 high.
        Sheet.Picture(file, Columns * Wide + 20, (icons.Length + Columns - 1) / Columns * Tall + 10, c =>
        {
            c.Clear(SKColor.Parse("#fff4e6"));
            foreach (var (i, icon) in icons.Index())
            {
                // Icon 12 stands in column 2 of row 1, at 386, 138.
                float x = 10 + i % Columns * Wide, y = 8 + i / Columns * Tall;
                Put(c, pictures[i], Plate(icon), SKRect.Create(x, y, Big, Big));
                Put(c, pictures[i], Plate(icon), SKRect.Create(x + Big + 6, y + Big - Small, Small, Small));
                string name = icon.Name[(icon.Name.LastIndexOf('/') + 1)..];
                Lettering.Draw(c, name, x + Big / 2f, y + Big + 13, 12, SKTextAlign.Center, Theme.Soft);
            }
        });
    }

    /// <summary>What lies below it in the game: grades for what is worn, elements for who fights.</summary>
    static string? Plate(Icon icon)
    {
        string name = icon.Name[(icon.Name.LastIndexOf('/') + 1)..], element = name.Split('_')[0];
        if (icon.Family is "Summon" or "Entity") return Theme.Elements.Contains(element) ? "board-" + element : "slot-none";
        bool worn = icon.Name.StartsWith("Equipment/Icon/") || icon.Name.StartsWith("Icon/Charm/");
        // The last number in the name, counted from 1, picks the letter: 1 is J, 10 is A, and 13
        // and 14 share U. It must lie within 1 to 15, or the index throws. Without a number there
        // is no plate.
        return worn && int.TryParse(name.Split('_')[^1], out int step) ? "slot-" + Theme.Frame("JIHGFEDCBASLUUW"[step - 1].ToString()) : null;
    }

    static void Put(SKCanvas c, SKImage image, string? plate, SKRect at)
    {
        // The plate is scaled by its width alone. The icon then keeps 7% clear on each side; `at`
        // is a copy, so the caller's rectangle stays as it was.
        if (plate != null)
        {
            var p = Pieces.All[plate];
            c.Save();
            c.Translate(at.Left, at.Top);
            c.Scale(at.Width / p.Wide);
            p.Draw(c, new SKRect(0, 0, p.Wide, p.Tall));
            c.Restore();
            at.Inflate(at.Width * -.07f, at.Height * -.07f);
        }
        // Fits the picture inside without distortion: 100 by 200 in a square of 64 becomes 32 by
        // 64.
        float wide = Math.Min(at.Width, at.Height * image.Width / image.Height), tall = wide * image.Height / image.Width;
        c.DrawImage(image, SKRect.Create(at.MidX - wide / 2, at.MidY - tall / 2, wide, tall), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
    }
}
