using Engine;

namespace Desktop;

/// <summary>The game's own mistakes: a sentence for the player, the whole story in a file.</summary>
static class Mishaps
{
    static readonly HashSet<string> told = [];
    static readonly Journal journal = new("mishaps.txt");

    /// <summary>Each one once, from any thread. The game goes on.</summary>
    public static void Note(Exception e)
    {
        string where = e.StackTrace?.Split('\n', 2)[0].Trim() ?? "";
        lock (told)
            if (told.Add(e.GetType().Name + where)) Faults.Say($"Something went wrong and was left out: {Write(e)}");
    }

    /// <summary>Returns the sentence.</summary>
    public static string Write(Exception e)
    {
        if (Storage.Passes) return e.ToString(); // a file would be gone with its folder
        string sentence = e.Message.ReplaceLineEndings(" ").TrimEnd('.');
        return journal.Add($"{e}\n") ? $"{sentence}. The details are in {journal.File}." : sentence + ".";
    }
}
