namespace Art;

public static partial class Check
{
    /// <summary>Megabytes.</summary>
    const int Chapter = 120, Disk = 60;

    /// <summary>Everything is there, opens, and fits: each sheet the graphics card, each chapter its memory, the whole the disk.</summary>
    static IEnumerable<string> Packed(string folder)
    {
        var memory = new Dictionary<string, float>();
        long disk = 0;
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles("*", SearchOption.AllDirectories))
        {
            disk += file.Length;
            if (file.Extension != ".webp")
                continue;
            using var codec = SKCodec.Create(file.FullName);
            var name = Path.ChangeExtension(Path.GetRelativePath(folder, file.FullName), null);
            if (codec == null)
            {
                yield return $"{name}: can't be read";
                continue;
            }
            if (Math.Max(codec.Info.Width, codec.Info.Height) > Atlas.Most)
                yield return $"{name}: {codec.Info.Width} x {codec.Info.Height} pixels are too many";
            memory[name] = codec.Info.Width * codec.Info.Height / 262144f;
        }
        foreach (var (key, role) in Roles.All)
        foreach (var skin in role.Skins)
            if (!memory.ContainsKey(Pack.Sheet(key, skin)[..^5]))
                yield return $"{key}: {skin} isn't packed";
        foreach (var (place, cast) in Roles.Road)
        {
            // the mage, four grown dragons, the place, and everybody who lives there
            float all =
                memory.Where(m => m.Key.StartsWith($"Place/{place}-") || m.Key == "Mage-Costume1").Sum(m => m.Value)
                + 4 * memory.Where(m => m.Key.StartsWith("Summon/")).Max(m => m.Value)
                + cast.Sum(c => memory.GetValueOrDefault("Entity/" + c));
            Console.WriteLine($"{place}: {all:0} MB of graphics memory");
            if (all > Chapter)
                yield return $"{place}: more than {Chapter} MB of graphics memory";
        }
        Console.WriteLine($"{disk / 1048576f:0.0} MB on disk");
        if (disk > Disk * 1048576L)
            yield return $"more than {Disk} MB on disk";
    }
}
