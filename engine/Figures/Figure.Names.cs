/*
 * Lists the figures by looking through the art folders while the caller enumerates, with the mage
 * put first by hand.
 */
namespace Engine;

public sealed partial class Figure
{
    /// <summary>All that have been drawn, as <see cref="Of"/> takes them.</summary>
    public static IEnumerable<string> Names
    {
        get
        {
            yield return "Mage";
            var seen = new HashSet<string>();
            foreach (string folder in folders.Skip(1))
            {
                if (!Directory.Exists(Path.Combine(Assets.Art, folder))) continue;
                // Load gives a mere name to the first folder that has it, so a name met again in a
                // later folder needs its folder in front.
                foreach (string file in Directory.EnumerateFiles(Path.Combine(Assets.Art, folder), "*.json").Order(StringComparer.Ordinal))
                    if (Path.GetFileNameWithoutExtension(file) is var name) yield return seen.Add(name) ? name : folder + name;
            }
        }
    }
}
