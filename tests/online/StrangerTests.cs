using System.Net;
using System.Net.Sockets;
using System.Runtime.Versioning;
using Wire;

namespace Tests.Online;

/// <summary>What anybody can do to a server who hasn't even signed in, or who only uses the same machine.</summary>
public sealed class StrangerTests
{
    [Fact]
    public void Half_sent_requests_neither_end_the_server_nor_lock_anybody_out()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "only there the number of handles is known");
        using var server = new OwnServer(handles: 1024);
        var port = new Uri(server.Url).Port;
        var flood = new List<Socket>();
        try
        {
            for (int i = 0; i < 1500; i++)
            {
                var one = new Socket(SocketType.Stream, ProtocolType.Tcp) { Blocking = false };
                flood.Add(one);
                try { one.Connect(IPAddress.Loopback, port); }
                catch (SocketException) { } // under way
            }
            foreach (var one in flood)
                try { if (one.Poll(0, SelectMode.SelectWrite)) one.Send("POST /v1/status HTTP/1.1\r\nHost:"u8); }
                catch (SocketException) { } // turned away
            var end = DateTime.UtcNow.AddSeconds(20); // 10, where nothing else runs
            while (!IsIn()) Assert.True(DateTime.UtcNow < end, "nobody gets in any more");
        }
        finally { foreach (var one in flood) one.Dispose(); }

        bool IsIn()
        {
            try { return new Friend(server).SignIn().Token != ""; }
            catch (HttpRequestException) { Thread.Sleep(100); return false; }
        }
    }

    /// <summary>Each household has more IPv6 addresses than all limits together; and IPv4 players don't share one.</summary>
    [Fact]
    public void A_household_is_counted_as_one()
    {
        using var server = new OwnServer(null, ("Limits:Accounts", "2"));
        string[] come = ["2001:db8:0:1::1", "2001:db8:0:1:2:3:4:5", "2001:db8:0:2::1", "::ffff:10.0.0.1", "::ffff:10.0.0.2", "::ffff:10.0.0.3", "10.0.0.1"];
        Assert.All(come, address => new Friend(server) { From = address }.SignIn());
        foreach (string address in (string[])["2001:db8:0:1:ffff::", "::ffff:10.0.0.1"])
            Assert.Equal(Code.TooMuch, Assert.Throws<Refused>(() => new Friend(server) { From = address }.SignIn()).Why.Code);
    }

    [Fact, UnsupportedOSPlatform("windows")]
    public void Nobody_else_on_the_machine_reads_what_players_have()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "there the folder's rights count");
        using var server = new OwnServer();
        string copy = Path.Combine(server.Folder, "copy");
        File.WriteAllText(copy, "");
        // whoever isn't the server's user has an empty one of his own, and would trust its copies
        Assert.Contains("nobody to copy", Assert.ThrowsAny<Exception>(() => server.Desk("backup", copy)).Message);
        new Friend(server).SignIn();
        var gone = new Friend(server).SignIn();
        gone.Ask<Save, Saved>(new(0, """{"Diary":"mine"}"""));
        gone.Ask<Remove, Done>(new());
        for (int night = 0; night < 2; night++) server.Desk("backup", copy);
        using var neighbour = new OwnServer();
        neighbour.Stop();
        neighbour.Start(); // its log is empty now
        foreach (string folder in (string[])[server.Folder, neighbour.Folder])
            foreach (string own in (string[])["server.db", "server.db-wal"]) // all would be signed out, or their last saves lost
                Assert.Contains("no backup", Assert.ThrowsAny<Exception>(() => server.Desk("backup", Path.Combine(folder, own))).Message);
        foreach (string file in Directory.GetFiles(server.Folder, "server.db*").Append(copy))
            Assert.Equal((file, UnixFileMode.UserRead | UnixFileMode.UserWrite), (file, File.GetUnixFileMode(file)));
        Assert.False(File.ReadAllText(copy).Contains("masterKey"), "whoever finds the copy could sign in as others");
        Assert.False(File.ReadAllText(copy).Contains("Diary"), "he has removed himself");
    }
}
