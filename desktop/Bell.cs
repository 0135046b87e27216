using System.Diagnostics;
using Engine;

namespace Desktop;

/// <summary>
/// Tells the player about his game after he has closed it: a small script waits for the moment, in a session of its own. It gives up when its
/// note is gone, or another one's.
/// </summary>
sealed class Bell : IReminder
{
    // it looks at the clock again and again: one long sleep would stand still while the computer sleeps
    const string Script = """
        cd /
        exec </dev/null >/dev/null 2>&1
        echo $$ >"$0"
        while [ "$(cat "$0")" = $$ ]; do
            [ "$(date +%s)" -lt "$1" ] || exec notify-send --app-name=Mage -- "$2" "$3"
            sleep 60
        done
        """;

    static string Note => Path.Combine(Storage.Folder, "reminder.txt");

    /// <summary>None where nothing shows it.</summary>
    public static Bell? Find() =>
        OperatingSystem.IsLinux() && (Environment.GetEnvironmentVariable("PATH") ?? "").Split(':').Any(folder => File.Exists(Path.Combine(folder, "notify-send")))
            ? new() : null;

    public void Set(DateTime at, string title, string text)
    {
        try { Process.Start("setsid", ["sh", "-c", Script, Note, $"{(long)(at - DateTime.UnixEpoch).TotalSeconds}", title, text]).Dispose(); }
        catch (Exception e) when (e is System.ComponentModel.Win32Exception or IOException) { } // no reason to stay open
    }

    public void Drop()
    {
        try { File.Delete(Note); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }
}
