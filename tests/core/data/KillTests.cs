using System.Diagnostics;
using System.Runtime.CompilerServices;
using Single;
using Equip = Scene.Equipment.Equip;

namespace Tests.Core;

/// <summary>A game that ends in the middle of anything.</summary>
public class KillTests
{
    const string Victim = "KILL_TEST_PLAYER";

    static int Hats => Data.equipDictionary[Equip.Hat].countList[0];

    [Fact]
    public void Whenever_the_program_is_killed_the_last_save_is_there_and_whole()
    {
        using var player = new OwnPlayer();
        string log = Path.Combine(player.Folder, "log");
        string program = Path.ChangeExtension(typeof(KillTests).Assembly.Location, OperatingSystem.IsWindows() ? "exe" : null)!;
        // a runtime that is killed leaves the sockets of its diagnostics behind
        var start = new ProcessStartInfo(program) { Environment = { [Victim] = player.Folder, ["DOTNET_EnableDiagnostics"] = "0" } };
        for (int round = 0; round < 12; round++)
        {
            File.WriteAllText(log, "");
            using (var victim = Process.Start(start)!)
            {
                while (new FileInfo(log).Length < 20 && !victim.HasExited) Thread.Sleep(1);
                Thread.Sleep(Random.Shared.Next(20));
                victim.Kill();
                victim.WaitForExit();
            }
            int saved = int.Parse(File.ReadAllText(log).Split('\n')[^2]);

            player.Login();
            Assert.Equal(StoreFile.State.Sound, Data.LocalState);
            Assert.InRange(Hats, saved, saved + 1);
            Assert.Equal((Hats, Hats), (Data.StageKillCount, (int)Data.itemDictionary[Item.Name.Gold].itemCount));
        }
    }

    /// <summary>Started with a player's folder, this program is the victim. It gets one hat after the other and notes each that is on the disk.</summary>
    [ModuleInitializer]
    internal static void Play()
    {
        if (Environment.GetEnvironmentVariable(Victim) is not { } folder) return;
        _ = new OwnPlayer(folder);
        for (bool saved = true; saved; saved = Data.Settle())
        {
            if (Hats > 0) File.AppendAllText(Path.Combine(folder, "log"), Hats + "\n");
            int hats = ++Data.StageKillCount;
            Data.itemDictionary[Item.Name.Gold] = new(Item.Name.Gold, hats, false);
            Data.SetReservationData(Data.DataSet.Item, 0);
            Data.equipDictionary[Equip.Hat].countList[0] = hats;
            Data.SetReservationData(Data.DataSet.Equip, 5);
            Data.SaveLocalData();
        }
    }
}
