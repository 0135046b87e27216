namespace Tests;

/// <summary>What content does in a fight, written down beside the tests. Whatever changes there is a changed line in the next commit.</summary>
static class Written
{
    public static void NeedsClips() => Assert.SkipUnless(File.Exists(Path.Combine(Assets.Art, "Mage.json")), "no pictures have been drawn");

    /// <summary>Clips decide fights: older ones than their drawings would write down what no longer is.</summary>
    static bool Outdated()
    {
        var drawn = File.GetLastWriteTimeUtc(Path.Combine(Assets.Art, "../built/pictures"));
        return new[] { "Cast", "Motion" }.SelectMany(room => Directory.EnumerateFiles(Path.Combine(Assets.Art, "../../art", room), "*.cs", SearchOption.AllDirectories))
            .Any(file => File.GetLastWriteTimeUtc(file) > drawn);
    }

    /// <summary>The lines that no longer hold. They are written anew at once: look at them, and keep them when they are meant.</summary>
    public static void Holds(string name, IEnumerable<string> lines)
    {
        string path = Path.Combine(Assets.Art, "../../tests", name), now = string.Join("\n", lines) + "\n";
        string before = File.Exists(path) ? File.ReadAllText(path) : "";
        if (now == before) return;
        Assert.SkipWhen(Outdated(), "the pictures are older than what draws them");
        File.WriteAllText(path, now);
        string[] was = before.Split('\n'), isNow = now.Split('\n');
        Assert.Fail($"{name} has changed:\n- {string.Join("\n- ", was.Except(isNow))}\n+ {string.Join("\n+ ", isNow.Except(was))}");
    }
}
