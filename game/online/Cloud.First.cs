namespace Single;

/// <summary>The player's account and what the backend keeps of it. First shape: nobody is there.</summary>
public partial class Cloud
{
    /// <summary>A player is logged in.</summary>
    public static bool CloudStart { get; set; }
    /// <summary>The backend answers.</summary>
    public static bool CloudActive { get; set; }
    public static bool IsCloud => CloudStart && CloudActive;

    public static bool IsAdmin => false;
    // store reviewers see a build before it is published
    public static bool StoreTest => false;
    public static bool EntranceMode => false;

    /// <summary>The player's state can't be read. The cloud's copy stays as it is: it is the good one.</summary>
    public static void GoDataError() => CloudStart = false;
    /// <summary>The player's state comes from a newer build.</summary>
    public static void GoUpdate() => CloudStart = false;

    public static void SendPostItem(Word.Sentence title, Dictionary<PostBox.Reward, int> items, Action<bool> end) => end(false);
}
