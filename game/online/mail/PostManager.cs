using Reward = PostBox.Reward;

namespace Single.Manager;

/// <summary>The player's letters as the server last told them.</summary>
public static class PostManager
{
    public sealed record PostData(string Id, string Title, Dictionary<Reward, int> Items, DateTime ExpireTime);

    /// <summary>The id of the game's own letter, which lies in the save.</summary>
    public const string Own = "";

    public static IReadOnlyList<PostData> postDataList
    {
        get
        {
            var far = Service.IsConnected ? Cloud.Who.Letters : [];
            return Data.UpdatePost is { Count: > 0 } items ? [new(Own, Word.GetSentence(Word.Sentence.Popup_UpdatePost), items, DateTime.MaxValue), .. far] : far;
        }
    }

    /// <summary>Opens the game's own.</summary>
    public static IEnumerable<Popup.ItemInfo> TakeOwn()
    {
        var items = Data.UpdatePost;
        Data.UpdatePost = [];
        var got = items.Select(one => PostBox.GetReward(one.Key, one.Value)).ToArray();
        Data.SaveLocalData();
        return got;
    }

    /// <summary>Each full hour until 15; whoever plays in the evening finds new ones when he opens the mailbox.</summary>
    public static DateTime NextCheck(DateTime now) => now.Hour < 15 ? now.Date.AddHours(now.Hour + 1) : now.Date.AddDays(1);

    public static void CheckPostBox() => CheckPostBox(null);

    /// <summary>What was claimed before and never arrived comes first.</summary>
    public static void CheckPostBox(Action? next)
    {
        var now = TimeManager.ServerTime;
        TimeManager.ResetDelayTime(TimeManager.DelayType.CheckPostBox, (NextCheck(now) - now).TotalSeconds);
        if (!Service.IsConnected) return;
        Cloud.Claim(false, [], got =>
        {
            Scene.SceneUI.Got(.5f, got);
            Read(next);
        });
    }

    static void Read(Action? next) => Cloud.Ask(false, new Wire.Mails(), inbox =>
    {
        Take(inbox);
        next?.Invoke();
    }, _ => { });

    internal static void Take(Wire.Inbox inbox) =>
        Cloud.Who.Letters = [.. inbox.Mails.Select(mail => new PostData(mail.Id, Title(mail.Titles), Known(mail.Items), mail.Until))];

    static string Title(Dictionary<string, string> titles) =>
        Tags.Escape(titles.GetValueOrDefault($"{Word.language}") ?? titles.GetValueOrDefault("English") ?? "");

    /// <summary>What this build doesn't know is left out, and noted: the rest still counts.</summary>
    public static Dictionary<Reward, int> Known(Dictionary<string, int> items)
    {
        var known = new Dictionary<Reward, int>();
        foreach (var (name, count) in items)
            if (count > 0 && Enum.TryParse<Reward>(name, out var reward) && reward is > Reward.None and < Reward.NumOf && $"{reward}" == name) known[reward] = count;
            else Faults.Report($"A letter holds {count} '{name}', which this build doesn't know");
        return known;
    }

    public static void Drop(Func<PostData, bool> which) => Cloud.Who.Letters.RemoveAll(one => which(one));
}
