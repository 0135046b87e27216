using Wire;

namespace Single;

/// <summary>Who sits here: a player, or somebody who hasn't chosen yet how to come in. What this computer keeps of its players lies in the <see cref="Keyring"/>.</summary>
public partial class Cloud
{
    /// <summary>Made when he sits down, and thrown away whole when he leaves, with all that is only his.</summary>
    internal sealed class Person(Identity id)
    {
        /// <summary>Without a key he can't sign in again.</summary>
        public Identity Id = id;
        /// <summary>What the server has last said of him. His token proves who asks.</summary>
        public Welcome Welcome = new("", "", Role.Player, "", "", [], false, []);
        /// <summary>His adventure is open.</summary>
        public bool Plays;
        /// <summary>He gets his next token, and his calls wait for it. A second sign-in beside the first would throw that one out.</summary>
        public bool SignsIn;
        /// <summary>He has proved that he wants to be removed: if the server doesn't know him any more, that was it, also when its answer got lost.</summary>
        public bool Removes;
        /// <summary>The secret of the page that he has opened last.</summary>
        public string Page = "";
        /// <summary>What is done for him in the background, one thing after the other.</summary>
        public readonly List<WaitType> Waiting = [];
        public bool Works;
        public List<Manager.PostManager.PostData> Letters = [];
        public readonly Manager.RankManager.List Stage = new("stage"), Proof = new("proof");

        /// <summary>Each answer to him goes through here, and all that waits for one: when he is gone by then, it comes to nothing.</summary>
        public Action WhileHere(Action act) => () => { if (this == Who) act(); };
    }

    internal static Person Who { get; private set; } = new(Nobody);
    static Identity Nobody => new("", "");

    /// <summary>The one before him is gone with this. Without anybody the place is free for whoever chooses next.</summary>
    internal static void Sit(Identity? next = null)
    {
        HangUp();
        Popup.SetWait(false);
        (Who, CloudActive, HasLine) = (new(next ?? Nobody), true, false);
    }

    /// <summary>A player is logged in.</summary>
    public static bool CloudStart { get => Who.Plays; set => Who.Plays = value; }
    public static string Uid { get => Who.Id.Player; internal set => Who.Id = Who.Id with { Player = value }; }
    public static string Token => Who.Welcome.Token;
    public static string NickName { get => Keyring.Name; set => Keyring.Name = value; }
    /// <summary>The accounts that the player is linked to; a guest has none.</summary>
    public static IReadOnlyList<Login> LoginType => KindsOf(Who.Welcome.Ways);
    public static string GetLoginName(IReadOnlyList<Login> kinds) => kinds.Count == 0 ? "None" : string.Join(", ", kinds.Select(Word.GetLoginName));

    /// <summary>0 a player, 1 a tester, 2 a master; each sign-in tells it anew.</summary>
    public static int AdminIndex { get => (int)Who.Welcome.Role; set => Who.Welcome = Who.Welcome with { Role = (Role)value }; }
    public static bool IsAdmin => AdminIndex > 0;
    /// <summary>Testers are among themselves, masters among the players.</summary>
    public static bool IsTester => Who.Welcome.Role == Role.Tester;
    public static bool IsKorea => Data.AccountServer < 0 ? Word.language == Word.Language.Korean : Data.AccountServer == (int)Server.Korea;
    /// <summary>Reviewers see a build before it is published.</summary>
    public static bool StoreTest => Who.Welcome.StoreTest;
    /// <summary>The operator's tuning of the treasure march; null: the game's own.</summary>
    public static Treasure? TreasureData => Who.Welcome.Treasure;
    /// <summary>Whom he doesn't want to hear.</summary>
    public static IReadOnlyList<Blocked> BlockList => Who.Welcome.Blocked;
}
