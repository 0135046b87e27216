using Server;
using Server.Desk;

// settings come from MAGE_… in the environment and from settings.json beside the database; the command line picks what to do
var folder = Environment.GetEnvironmentVariable("MAGE_Folder") ??
    Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "MageServer");
try
{
    var settings = new ConfigurationBuilder().AddJsonFile(Path.GetFullPath(Path.Combine(folder, "settings.json")), optional: true)
        .AddEnvironmentVariables("MAGE_").Build();
    await using var database = new Database(settings["Database"], folder);
    return await Commands.Of(database, () => App.Run(database, settings)).Parse(args)
        .InvokeAsync(new() { ProcessTerminationTimeout = null }); // the server ends by itself, and takes its address along
}
catch (Exception e) when (e is InvalidDataException or IOException or UnauthorizedAccessException)
{
    Console.Error.WriteLine(e.InnerException == null ? e.Message : $"{e.Message} {e.GetBaseException().Message}");
    return 1;
}
