using Balance;
using Balance.Pace;

// Without a word it writes every table that follows a rule; "pace [days] [minutes a day]" lives by them. See README.md.
if (args is ["pace", ..])
{
    int Number(int at, int otherwise) => args.Length > at ? int.Parse(args[at]) : otherwise;
    Report.Print(new Life(Number(1, 30), Number(2, 120), seed: 1));
    return;
}
foreach (var table in Tables.All) File.WriteAllText(Path.Combine(Assets.Folder, "CSV", table.Name + ".csv"), table.Text);
Console.WriteLine($"{Tables.All.Count} tables written");
