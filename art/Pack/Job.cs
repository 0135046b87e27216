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
    static readonly string[] common = ["art.csproj", "Drawing/", "Pack/Atlas.cs", "Pack/Skyline.cs", "Pack/Files.cs"];

    public static IEnumerable<Job> All()
    {
        foreach (var (key, skins) in Register.All)
            yield return new(key, skins.Sum(f => f.Parts.Count), () => Fingerprint.Of(skins, Roles.Scale(key)),
                file => Pack.Write(skins, file, Roles.Scale(key)));

        string land = Sources.Print([.. common, "Motion/", "Places/"]);
        foreach (var place in Lands.All.Values)
            yield return new("Place/" + place.Name, 150, () => land, file => Export.Write(place, file));
        foreach (var (name, draw) in Export.Pictures)
            yield return new("Place/" + name, 100, () => land, file => [Export.Write(draw(), file)]);

        yield return new("ui", 200, () => Flat("Cast/Screens/", "Cast/Companions/"), file => Kit.Write(file, forMenus: false));
        yield return new("menus", 100, () => Flat("Cast/Screens/", "Cast/Companions/"), file => Kit.Write(file, forMenus: true));
        foreach (var family in Icon.All.Values.GroupBy(i => i.Family))
            yield return new("Icon/" + family.Key, 5 * family.Count(), () => Flat(Shown(family.Key)), file => Icon.Write(file, [.. family]));

        yield return new("particles", 200, () => Sources.Print([.. common, "Particles/"]), file => Album.All().Write(file));
    }

    static string Flat(params string[] shown) => Sources.Print([.. common, "Icons/", "Interface/", .. shown]);

    /// <summary>Portraits are cut from the cast itself: whom a family shows.</summary>
    static string[] Shown(string family) => family switch
    {
        "Icon" or "Store" => ["Cast/Mage/", "Cast/Companions/"],
        "Summon" => ["Cast/Companions/"],
        "BossPet" => ["Cast/Trials/"],
        "Entity" => ["Cast/Crowd/", "Cast/Bosses/", "Cast/Guests/", "Cast/Trials/"],
        _ => [],
    };
}
