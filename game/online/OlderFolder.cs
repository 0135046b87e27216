namespace Single;

/// <summary>An older game kept the adventures of all servers in one folder.</summary>
static class OlderFolder
{
    /// <summary>
    /// Once: what lies there is of the first server. Where that is elsewhere, all of it moves to its place, and he goes on there. When that can't be done, the
    /// game doesn't start, and the next start goes on with it.
    /// </summary>
    public static void PutRight()
    {
        const string first = "FirstServer";
        if (Storage.Secrets.Get(first, "") is not { Length: > 0 } server) return;
        if (Keyring.Holder is { } he) Know(he.Player);
        var host = new Host(server);
        if (host.Folder == "" || new Uri(server).IsLoopback) // this computer's own, at whatever port
        {
            Storage.Secrets.Remove(first);
            return;
        }
        Host.Last = host;
        if (!Storage.Preferences.Settle()) throw new IOException("The preferences can't be written"); // nobody would find what has moved
        Storage.Secrets.Close(); // they move, too
        string place = Directory.CreateDirectory(Path.Combine(Storage.Folder, host.Folder)).FullName;
        // whose all of it is moves last, and of two generations the older one first: so a power cut leaves the rest to the next start
        foreach (string kind in new[] { "cloud-*", "player*", "secrets*" })
            foreach (string file in Directory.GetFiles(Storage.Folder, kind).OrderDescending())
                File.Move(file, Path.Combine(place, Path.GetFileName(file)), overwrite: true);
    }

    /// <summary>Guests took one adventure along from server to server. And that somebody has a login stood only in his, or a guest waited for him to leave.</summary>
    static void Know(string player)
    {
        string own = Storage.PathOf("player-" + player), file = File.Exists(own) ? own : Storage.PathOf("player");
        var adventure = new ValueStore();
        adventure.OpenEmpty(file);
        adventure.Copy(file);
        bool linked = adventure.Get("IsOwnerLinked", false);
        if (!linked && adventure.Get("After " + player, 0) > 0)
        {
            adventure.Set("Owner", player);
            adventure.Save();
        }
        Keyring.HasLogin |= linked && adventure.Get("Owner", "") == player || Storage.Secrets.Get("Guest", "") != "";
        if (Keyring.IsSignedOut) Keyring.SignOut();
        adventure.Close();
    }
}
