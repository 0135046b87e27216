using System.Text.RegularExpressions;

namespace Tests.Engines;

/// <summary>What the game will find in the drawn figures: all that the cast list promises.</summary>
public partial class CastTests
{
    [GeneratedRegex(@"(?<name>\w+)(?<loops>~)?(=(?<seconds>[\d.]+))?(\((?<events>[^)]*)\))?")] private static partial Regex Clip { get; }
    [GeneratedRegex(@"(?<name>\w+)(\*(?<times>\d+))?(@\S+)?")] private static partial Regex Event { get; }

    sealed record Asked(string Figure, string[] Points, string[] Skins, Dictionary<string, string[]> Clips);

    [Fact]
    public void Everybody_has_the_clips_events_skins_and_points_of_the_cast_list()
    {
        Written.NeedsClips();
        Assert.Empty(List().AsParallel().AsOrdered().SelectMany(Missing));
    }

    static IEnumerable<string> Missing(Asked asked)
    {
        var figure = Figure.Of(asked.Figure);
        foreach (string point in asked.Points) if (figure.Find(point) < 0) yield return $"{asked.Figure} has no point {point}";
        foreach (string skin in asked.Skins) if (!figure.Skins.ContainsKey(skin)) yield return $"{asked.Figure} has no skin {skin}";
        foreach (var (clip, events) in asked.Clips)
            if (!figure.Clips.TryGetValue(clip, out var found)) yield return $"{asked.Figure} has no clip {clip}";
            else if (found.Events.Length != events.Length || events.Where(e => e != "Any").Except(found.Events.ToArray().Select(e => e.Name)).Any())
                yield return $"{asked.Figure} sends {string.Join(' ', found.Events.ToArray().Select(e => e.Name))} in {clip}, not {string.Join(' ', events)}";
    }

    static IEnumerable<Asked> List()
    {
        string folder = "", file = Path.Combine(Assets.Folder, "..", "art", "Cast", "cast.txt");
        string[] points = [];
        Dictionary<string, string[]> all = [];
        foreach (string line in File.ReadLines(file).Where(l => l.Length > 0 && l[0] != '#'))
        {
            if (line[0] == '[')
            {
                var head = line[1..line.IndexOf(']')].Split(' ');
                (folder, points, all) = (head[1] == "." ? "" : head[1] + "/", head[4..], Clips(line[(line.IndexOf(']') + 1)..]));
                continue;
            }
            var words = Regex.Match(line, @"^(\S+) [\d.]+\s*(\{(?<skins>[^}]*)\})?(?<clips>.*)$");
            var clips = new Dictionary<string, string[]>(all);
            foreach (var (name, events) in Clips(words.Groups["clips"].Value)) clips[name] = events;
            yield return new(folder + words.Groups[1].Value, points, words.Groups["skins"].Value.Split(' ', StringSplitOptions.RemoveEmptyEntries), clips);
        }
    }

    static Dictionary<string, string[]> Clips(string text) => Clip.Matches(text).ToDictionary(m => m.Groups["name"].Value, m =>
        Event.Matches(m.Groups["events"].Value).SelectMany(Times).ToArray());

    static IEnumerable<string> Times(Match e) => Enumerable.Repeat(e.Groups["name"].Value, e.Groups["times"].Success ? int.Parse(e.Groups["times"].Value) : 1);
}
