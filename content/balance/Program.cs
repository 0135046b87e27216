/*
 * Writes the balance tables, or plays a simulated life by them and reports on it. Without
 * arguments the tables and the record of day 30 go into the assets folder; "pace" and "fight"
 * build a Life from the numbers given, print it and draw it into the working folder.
 */
using System.Globalization;
using Balance;
using Pace;

// Set before any number becomes text, so decimals have a point on every machine.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
switch (args)
{
    case []:
        foreach (var table in Tables.All) File.WriteAllText(Path.Combine(Assets.Folder, "CSV", table.Name + ".csv"), table.Text);
        File.WriteAllText(Path.Combine(Assets.Folder, "Day30.json"), new Life(30, 120, 1).Record);
        Console.WriteLine($"{Tables.All.Count} tables written, and whom they make of a player in 30 days");
        return;
    case ["pace" or "fight", .. var numbers]:
        // Enum.TryParse also accepts digits, so without the check "pace 30" would read 30 as a
        // habit.
        var habit = numbers is [.., var last] && Enum.TryParse(last, ignoreCase: true, out Habit named) && !char.IsDigit(last[0]) ? named : Habit.Sensible;
        if (args[0] == "fight" && !File.Exists(Path.Combine(Assets.Art, "ui.json")))
        {
            Console.Error.WriteLine("Clips decide fights, and nobody has drawn any yet: start ./play once.");
            return;
        }
        // A missing or unreadable number falls back, so "pace guided" still means 30 days of 120
        // minutes.
        int Number(int at, int otherwise) => numbers.Length > at && int.TryParse(numbers[at], out int number) ? number : otherwise;
        var life = new Life(Number(0, 30), Number(1, 120), Number(2, 1), fights: args[0] == "fight", habit);
        Report.Print(life);
        File.WriteAllText("pace.svg", Plot.Draw(life));
        Console.WriteLine("\nalso drawn: pace.svg");
        return;
    default:
        Console.WriteLine("""
            (nothing)                      writes every table that follows a rule, and the player of day 30
            pace [DAYS] [MINUTES] [SEED]   lives by the tables for so many days, with so many minutes of play in each
            fight [DAYS] [MINUTES] [SEED]  the same, but each fight is fought: add -c Release and some patience
            both [...] guided | careless   by somebody who only spends what the guide asks for, or who spends badly
            """);
        return;
}
