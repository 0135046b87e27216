using Art.Icons;
using Art.Interface;
using Art.Particles;
using Art.Places;

namespace Art;

/// <summary>
/// One thing to draw: its name in the folder, how long it takes against others, its fingerprint, and what writes it and tells the files.
/// </summary>
sealed record Job(string Name, float Effort, Func<string> Print, Func<string, string[]> Write)
{
    /// <summary>Whatever any picture depends on.</summary>
    static readonly string[] common = ["art.csproj", "Drawing/", "Motion/Stage.cs", "Pack/Atlas.cs", "Pack/Skyline.cs", "Pack/Files.cs"];

    public static IEnumerable<Job> All()
    {
        var looks = Register.All.ToDictionary(f => f.Key, f => new Lazy<string>(() => Fingerprint.Looks(f.Value)));
        string rules = Sources.Print([.. common, "Motion/", "Pack/Pack.cs"]);
        foreach (var (key, skins) in Register.All)
            yield return new(key, skins.Sum(f => f.Parts.Count),
                () => Fingerprint.Of(rules, $"{Roles.Scale(key)}", looks[key].Value, Fingerprint.Moves(skins[0])),
                file => Pack.Write(skins, file, Roles.Scale(key)));

        foreach (var place in Lands.All.Values)
            yield return new("Place/" + place.Name, 150, () => Land(place.Home), file => Export.Write(place, file));
        foreach (var (name, draw) in Export.Pictures)
            yield return new("Place/" + name, 100, () => Land(draw.Method.DeclaringType!.Name), file => [Export.Write(draw(), file)]);

        yield return new("ui", 200, () => Flat("Screen/", "Summon/"), file => Kit.Write(file, forMenus: false));
        yield return new("menus", 100, () => Flat("Screen/", "Summon/"), file => Kit.Write(file, forMenus: true));
        foreach (var family in Icon.All.Values.GroupBy(i => i.Family))
            yield return new("Icon/" + family.Key, 5 * family.Count(), () => Flat(Shown(family.Key)), file => Icon.Write(file, [.. family]));

        yield return new("particles", 200, () => Sources.Print([.. common, "Particles/"]), file => Album.All().Write(file));

        // portraits are cut from the cast itself: whoever is shown and looks different now is cut out again
        string Flat(params string[] shown) =>
            Fingerprint.Of([
                Sources.Print([.. common, "Icons/", "Interface/", "Places/Menu.cs"]), $"{Lettering.Bytes}",
                .. looks.Where(f => shown.Any(f.Key.StartsWith)).Select(f => f.Value.Value),
            ]);
    }

    static string[] Shown(string family) => family switch
    {
        "HUD" or "Store" => ["Mage", "Summon/"],
        "Summon" or "BossPet" or "Entity" => [family + "/"],
        _ => [],
    };

    /// <summary>A place has a file of its own, and may borrow from another's. What else lies beside them serves all.</summary>
    static string Land(string home)
    {
        var homes = Lands.All.Values.Select(p => p.Home).ToHashSet();
        var used = new List<string> { home };
        for (int i = 0; i < used.Count; i++)
        {
            string text = Sources.Read($"Places/{used[i]}.cs");
            used.AddRange(homes.Except(used).Where(other => text.Contains(other + ".")).ToList());
        }
        return Sources.Print([.. common, "Motion/", .. Sources.In("Places/").Where(f => Path.GetFileNameWithoutExtension(f) is var n && (!homes.Contains(n) || used.Contains(n)))]);
    }
}
