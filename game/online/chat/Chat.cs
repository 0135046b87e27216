using Wire;

namespace Single;

/// <summary>What the others said lately, and who hears it.</summary>
public static partial class Chat
{
    /// <summary>Somebody's line, or the game's own.</summary>
    public sealed class ChatInfo(string id, string nickName, int rank, bool isAdmin, string message, Line? line = null)
    {
        public string Id => id;
        public string NickName => nickName;
        public int Rank => rank;
        public bool IsAdmin => isAdmin;
        /// <summary>The game itself only says one thing, in whatever language he reads by now.</summary>
        public string Message => IsSystem ? $"– {Word.GetSentence(Word.Sentence.Chat_ConnectComplete)} –" : message;
        public Line? Line => line;
        public bool IsSystem => line == null;
        Scene.Rank.StageInfo? card;
        public Scene.Rank.StageInfo Card => card ??= Scene.Rank.ConvertRankData(line?.Card ?? "");
        public bool IsOwn => Id == Cloud.Uid;
        /// <summary>With his place, if he has one of note.</summary>
        public string Title => $"[{(Rank is >= 1 and <= 100 ? $"{Rank}" : Word.GetName(Word.Name.Explorer))}] {NickName}";
    }

    public const int MaxChatCount = 50, ChatOpenStage = 50, Longest = 200;

    static readonly List<ChatInfo> said = [];
    static bool greeted;

    public static IReadOnlyList<ChatInfo> PreChatList => said;
    /// <summary>Grows with all that changes in it.</summary>
    public static int News { get; private set; }

    /// <summary>The server is there, and lets people talk.</summary>
    public static bool IsThere => Cloud.CloudStart && Service.IsConnected && Cloud.ChatEnable;
    /// <summary>And the player wants to hear them.</summary>
    public static bool IsChatEnable => IsThere && !Data.IsHideChat;
    /// <summary>Their words arrive here, and his own come back.</summary>
    public static bool IsOnLine => IsChatEnable && Cloud.HasLine;
    /// <summary>Why they don't.</summary>
    public static string Silence => Word.GetSentence(IsThere && Data.IsHideChat ? Word.Sentence.Chat_DisConnectServer : Word.Sentence.Chat_ServerClose);
    /// <summary>Whether he may write yet.</summary>
    public static bool IsChatOpen => Data.IsRemoveADs || Data.BestStageIndex + 1 >= ChatOpenStage;

    /// <summary>The line is open, and he may write. That it came back is nothing to tell.</summary>
    internal static void Greet()
    {
        if (!IsChatOpen) return;
        if (!greeted) Add(new("", "", -1, false, ""));
        greeted = true;
    }

    internal static void Forget()
    {
        said.Clear();
        (greeted, News) = (false, News + 1);
    }

    public static void SetHide(bool isHide)
    {
        Data.IsHideChat = isHide;
        Forget();
    }

    internal static void Take(Line line)
    {
        if (Cloud.IsBlocked(line.Player)) return;
        while (said.Count >= MaxChatCount) said.RemoveAt(0);
        string words = line.Text.Length > Longest ? line.Text[..Longest] : line.Text;
        Add(new(line.Player, Tags.Escape(line.Name), (int)Math.Clamp(line.Place, -1, int.MaxValue), line.Role == Role.Master, Tags.Escape(words), line));
    }

    static void Add(ChatInfo info)
    {
        said.Add(info);
        News++;
    }

    /// <summary>What he said before is gone too.</summary>
    public static void Block(string player, string name, bool on, Action next) => Cloud.SetBlock(player, name, on, () =>
    {
        if (on) said.RemoveAll(one => one.Id == player);
        News++;
        next();
    });

    static readonly string[] coupon = ["/Coupon", "/coupon", "/Cupón", "/Gutschein", "/クーポン", "/优惠券", "/優惠券", "/쿠폰"];

    /// <summary>What begins with a slash is for the game, and nobody hears it.</summary>
    public static void SendMessage(string text, Action refused)
    {
        if (!text.StartsWith('/')) { Cloud.Speak(text, Scene.Rank.ToStringRankData(Scene.Rank.GetRankData()), refused); return; }
        var words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (coupon.Contains(words[0])) Scene.Configure.UseCoupon(words.ElementAtOrDefault(1) ?? "");
        else Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Popup_NoCommand), 3);
    }
}
