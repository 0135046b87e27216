namespace Wire;

// ---- the ranking
/// <summary>`Extra` is the player's card, shown beside his place.</summary>
public sealed record Score(string Board, long Value, string Extra) : ICall<Done>;
/// <summary>The own entry, and so many of the best.</summary>
public sealed record Board(string Kind, int Top) : ICall<Ranking>;
public sealed record Ranking(Entry[] Best, Entry? Own = null);
/// <summary>Places count from 1.</summary>
public sealed record Entry(string Player, string Name, long Place, long Value, string Extra);

// ---- mails, coupons and what they hold
public sealed record Mails : ICall<Inbox>;
public sealed record Inbox(Mail[] Mails);
/// <summary>Titles by language: "English" always, others where there are any.</summary>
public sealed record Mail(string Id, Dictionary<string, string> Titles, Dictionary<string, int> Items, DateTime Until);
/// <summary>Writes down what these mails hold as gifts, and answers all gifts after the number `Taken`. Without mails it only answers.</summary>
public sealed record Claim(string[] Mails, long Taken) : ICall<Gifts>;
public sealed record Coupon(string Code, long Taken) : ICall<Gifts>;
public sealed record Gifts(Gift[] List);
/// <summary>Numbered without gaps. A game keeps the number of the last one together with what it held.</summary>
public sealed record Gift(long Number, string Reason, Dictionary<string, int> Items);

// ---- the chat
/// <summary>`Card`: how the speaker looks, as the game writes it. `Once`: the line's own word, by which the server knows it when it is asked again.</summary>
public sealed record Say(string Text, string Card, string? Once = null) : ICall<Done>;
public sealed record Block(string Player, string Name, bool On) : ICall<BlockList>;
public sealed record BlockList(Blocked[] Players);
public sealed record Blocked(string Player, string Name);
public sealed record Channels : ICall<ChannelList>;
public sealed record ChannelList(Channel[] List);
public sealed record Channel(string Name, int Listeners);

// ---- what the stream of events brings, by these names in small letters
/// <summary>Somebody spoke; the server says who it was, how far he is (-1: unknown) and where he belongs.</summary>
public sealed record Line(string Player, string Name, Role Role, long Place, string Text, string Card, DateTime At, long Stage, string Home);
public sealed record Notice(string Text);
/// <summary>This game has to go: the same player signed in elsewhere, or is blocked.</summary>
public sealed record Leave(Code Code);
