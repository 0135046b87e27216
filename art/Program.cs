/*
 * Runs one command of the art tool, named by the first word that is left once -o and its folder
 * are taken out. The exit code tells a script how it went: 0 for done, 1 for a failed check or a
 * reported error, 2 when the help was printed instead.
 */
using Art;
using Art.Places;

int o = Array.IndexOf(args, "-o");
string? to = o < 0 ? null : args.ElementAtOrDefault(o + 1);
// Cuts out the option wherever it stands: "show -o out X" becomes "show X". Min keeps the slice in
// range when -o is the last word; `to` is then null and the usual folder applies.
if (o >= 0)
    args = [.. args[..o], .. args[Math.Min(o + 2, args.Length)..]];
string? what = args.ElementAtOrDefault(0), name = args.ElementAtOrDefault(1);
// -o moves only the pictures to look at; pack and check take their folder as a plain argument.
string pack = Path.Combine(Files.Root, ".cache/art"), look = to ?? Path.Combine(Files.Root, ".cache/look");
try
{
    switch (what)
    {
        case "pack":
            new Store(name ?? pack).Fill([]);
            return 0;
        case "draw" when name != null:
            new Store(pack).Fill(args[1..]);
            return 0;
        // Must stand before the shorter "show", whose condition holds for these arguments too.
        case "show" when args.Length > 2:
            Sheets.Film(args[1], args[2], args.ElementAtOrDefault(3), look);
            return 0;
        case "show" when name != null:
            Sheets.Show(name, look);
            return 0;
        case "sheet" when name != null:
            Sheets.Save(name, look);
            return 0;
        case "outlines" when name != null:
            Outlines.Show(name, look);
            return 0;
        case "icons":
            IconSheet.Save(name ?? "all", look);
            return 0;
        case "places":
            Lands.Save(name, look);
            return 0;
        case "check":
            return Check.Run(name ?? pack) ? 0 : 1;
    }
    // Also reached when a command lacks the name it needs.
    Console.WriteLine("""
        pack [FOLDER]           everything that the game loads, as far as it has changed
        draw NAME…              these once more, whether they have changed or not
        check [FOLDER]          holds all figures against the cast list, and a packed folder against the game's limits
        show NAME [CLIP [SKIN]] one figure with all its skins and clips, packed and read back; or one clip, large
        sheet GROUP             contact sheets: a group of the cast list, one of its pages, or all
        outlines NAME           one figure or page: how far its blows leave the resting outline, in numbers and in black
        icons [FAMILY]          all icons, large and at 64 pixels
        places [NAME]           a fight in every place; or one place from all sides
        FOLDER is .cache/art, pictures to look at go to .cache/look; -o FOLDER: elsewhere.
        """);
    return 2;
}
catch (Exception e) when (e is ArgumentException or IOException or InvalidDataException)
{
    // For the exceptions named above the message is enough; others pass through uncaught.
    Console.Error.WriteLine(e.Message);
    return 1;
}
