using Util.Static;

namespace Single;

/// <summary>
/// Masks bad words, also those with blanks between their letters. Nothing that is said goes through it: blind to blanks, it finds one in
/// "The boss hit me" as well. Whoever doesn't want to hear somebody blocks him.
/// </summary>
public static partial class Chat
{
    public const string ChatMasking = "********************";

    public static string[] ChatFilter { get; private set; } = [];

    public static void SetFilter(params string[] extraWords) =>
        ChatFilter = [.. CsvReader.ReadArray("ChatFilter").Concat(extraWords).Where(word => word.Length >= 2 && word.Length <= ChatMasking.Length)];

    public static string MessageFilter(string message)
    {
        string compact = message.Replace(" ", "");
        for (int start = 0; start < compact.Length; start++)
            for (int length = Math.Min(compact.Length - start, ChatMasking.Length); length >= 2; length--)
                if (ChatFilter.Contains(compact.Substring(start, length)))
                    compact = compact.Replace(compact.Substring(start, length), ChatMasking[..length]);
        int at = 0;
        return string.Concat(message.Select(sign => sign == ' ' ? ' ' : compact[at++]));
    }
}
