using System.CommandLine;

namespace Server.Desk;

/// <summary>What an operator can do. All of it works on the database, also while a server runs beside it.</summary>
public static class Commands
{
    public static RootCommand Of(Database database, Func<Task<int>> serve)
    {
        var all = new RootCommand("The game's server. Without a command it runs until it is stopped.");
        all.SetAction((_, _) => serve());
        foreach (var command in (Command[])[.. Players.All(database), .. Presents.All(database), .. Upkeep.All(database)]) all.Add(command);
        return all;
    }

    /// <summary>A command whose words are texts, and what it does with them. What it can't do it says in one line.</summary>
    public static Command Make(Database database, string name, string help, Argument[] words, Func<ParseResult, Task<string>> work, params Option[] options)
    {
        var command = new Command(name, help);
        foreach (var word in words) command.Add(word);
        foreach (var option in options) command.Add(option);
        command.SetAction(async (given, _) =>
        {
            try
            {
                await database.Prepare();
                Console.WriteLine(await work(given));
                return 0;
            }
            catch (Complaint complaint)
            {
                Console.Error.WriteLine(complaint.Message);
                return 1;
            }
        });
        return command;
    }
}

/// <summary>Why a command did nothing.</summary>
public sealed class Complaint(string why) : Exception(why);
