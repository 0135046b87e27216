using System.CommandLine;
using System.Data.Common;

namespace Server.Desk;

/// <summary>What an operator can do. All of it works on the database, also while a server runs beside it.</summary>
public static class Commands
{
    public static RootCommand Of(Database database, Func<Task<int>> serve)
    {
        var all = new RootCommand("The game's server. Without a command it runs until it is stopped.");
        all.SetAction((_, _) => Try(serve));
        foreach (var command in (Command[])[.. Players.All(database), .. Presents.All(database), .. Upkeep.All(database)]) all.Add(command);
        return all;
    }

    /// <summary>A command whose words are texts, and what it does with them. What it can't do it says in one line.</summary>
    public static Command Make(Database database, string name, string help, Argument[] words, Func<ParseResult, Task<string>> work, params Option[] options)
    {
        var command = new Command(name, help);
        foreach (var word in words) command.Add(word);
        foreach (var option in options) command.Add(option);
        command.SetAction((given, _) => Try(async () =>
        {
            await database.Prepare();
            Console.WriteLine(await work(given));
            return 0;
        }));
        return command;
    }

    /// <summary>Whoever types here can mend what is wrong: he reads it in one line.</summary>
    static async Task<int> Try(Func<Task<int>> work)
    {
        try { return await work(); }
        catch (Complaint complaint) { Console.Error.WriteLine(complaint.Message); }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { Console.Error.WriteLine(e.Message); }
        catch (DbException e) { Console.Error.WriteLine($"The database doesn't answer: {e.GetBaseException().Message}"); }
        return 1;
    }
}

/// <summary>Why a command did nothing.</summary>
public sealed class Complaint(string why) : Exception(why);
