using Balance;

// Writes every table that follows a rule. See README.md.
foreach (var table in Tables.All) File.WriteAllText(Path.Combine(Assets.Folder, "CSV", table.Name + ".csv"), table.Text);
Console.WriteLine($"{Tables.All.Count} tables written");
