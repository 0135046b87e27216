using System.Reflection;
using Single;

namespace Tests;

/// <summary>Everything in the gallery that has texts, in every language: no text may leave its room.</summary>
public class FitTests
{
    public static TheoryData<Word.Language> Languages => [.. Enum.GetValues<Word.Language>().Where(l => l is > Word.Language.None and < Word.Language.NumOf)];

    [Theory, MemberData(nameof(Languages))]
    public void Every_text_fits_its_room(Word.Language language)
    {
        var before = Word.language;
        Word.SetLanguage(language);
        try { Assert.Empty(Shown().SelectMany(s => Outside(s.Name, s.Control))); }
        finally { Word.SetLanguage(before); }
    }

    static IEnumerable<(string Name, Control Control)> Shown() =>
        from type in typeof(Theme).Assembly.GetTypes()
        from method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly)
        where method.GetCustomAttribute<ShowAttribute>() is { Names: null }
        let made = method.Invoke(null, null) as Control
        where made != null
        select (method.Name, made);

    static List<string> Outside(string name, Control shown)
    {
        var world = new World { Screen = Canvas.Design };
        world.Root.Add(shown is Canvas ? shown : new Canvas { Children = [shown] });
        world.Advance(.02);
        var found = TooLong(shown).ConvertAll(text => $"{name}: {text}");
        shown.Destroy();
        return found;
    }

    /// <summary>All texts that leave their room.</summary>
    public static List<string> TooLong(Node shown)
    {
        var found = new List<string>();
        Look(shown);
        return found;

        void Look(Node node)
        {
            if (node is Label { Text: not "" } label && label.Set.Overflows) found.Add($"\"{label.Text}\" in {label.Span.X:0} x {label.Span.Y:0}");
            foreach (var child in node.Children) Look(child);
        }
    }
}
