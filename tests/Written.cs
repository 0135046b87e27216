namespace Tests;

/// <summary>What content does in a fight, written down beside the tests. Whatever changes there is a changed line in the next commit.</summary>
static class Written
{
    const string New = ".new";

    public static void NeedsClips() => Assert.SkipUnless(File.Exists(Path.Combine(Assets.Art, "Mage.json")), "no pictures have been drawn");

    /// <summary>Clips decide fights: older ones than their drawings would write down what no longer is.</summary>
    static bool Outdated()
    {
        var drawn = File.GetLastWriteTimeUtc(Path.Combine(Assets.Art, "../built/pictures"));
        return new[] { "Cast", "Motion" }.SelectMany(room => Directory.EnumerateFiles(Path.Combine(Assets.Art, "../../art", room), "*.cs", SearchOption.AllDirectories))
            .Any(file => File.GetLastWriteTimeUtc(file) > drawn);
    }

    /// <summary>Fails with the lines that no longer hold. The new text lies beside the old one until `./test --take` puts it in its place, or the old one holds again.</summary>
    public static void Holds(string name, IEnumerable<string> lines)
    {
        string path = Path.Combine(Assets.Art, "../../tests", name), now = string.Join("\n", lines) + "\n";
        string before = File.Exists(path) ? File.ReadAllText(path) : "";
        File.Delete(path + New);
        if (now == before) return;
        Assert.SkipWhen(Outdated(), "the pictures are older than what draws them");
        File.WriteAllText(path + New, now);
        string[] was = before.Split('\n'), isNow = now.Split('\n');
        Assert.Fail($"{name} has changed; when each line is meant, ./test --take keeps it:\n- {string.Join("\n- ", was.Except(isNow))}\n+ {string.Join("\n+ ", isNow.Except(was))}");
    }
}
