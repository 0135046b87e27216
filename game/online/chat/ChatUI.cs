/// <summary>The last two lines of the chat, over the fight. A click opens all of it. Without a server there is nothing to see.</summary>
public sealed class ChatUI : Control, IFrame
{
    const float Tall = 92, Line = 38, Most = 826;
    static readonly Looks glass = new("glass-soft");

    readonly Engine.Button door;
    readonly Control view;
    (int News, Word.Language Language) seen = (-1, default);
    Chat.ChatInfo? shown, above;
    White? last, older;

    public ChatUI(Vector2 place)
    {
        (Name, At) = ("Ticker", place);
        door = Add(new Engine.Button { Name = "Chat", Size = new(Most, Tall), Looks = glass, Active = false, Tap = Open });
        door.Add(new Picture { Piece = "Menu/Chat", Area = new(10, 6, 80, 80) });
        view = door.Add(new Control { Area = new(104, 0, Most - 124, Tall), Clips = true, Pin = Pin.Wide });
    }

    void Open()
    {
        Sound.PlayUI(Sound.UI.UI_Click);
        GameManager.OpenPopup(new ChatPanel(this.Above<CanvasUI>()!.safeArea.Span, GameManager.CloseGamePopup), null, true);
    }

    void IFrame.Frame(double seconds)
    {
        door.Active = Chat.IsThere;
        if (!door.Active) return;
        // the spells stand in the middle, whatever the window's shape
        door.Width = Data.IsHideChat ? 100 : MathF.Min(Most, this.Above<CanvasUI>()!.safeArea.Span.X / 2 - 592);
        var now = (Chat.News, Word.language);
        if (seen == now) return;
        if (seen.Language != now.language) shown = null; // all of it anew
        seen = now;
        Show(Chat.PreChatList);
    }

    /// <summary>A new one pushes the one before up. After more has changed both come anew.</summary>
    void Show(IReadOnlyList<Chat.ChatInfo> all)
    {
        var (before, now) = (all.Count > 1 ? all[^2] : null, all.Count > 0 ? all[^1] : null);
        if (now == shown && before == above) return;
        if (before == null || before != shown)
        {
            view.Clear();
            (last, older) = (before != null ? Put(before) : null, null);
        }
        (above, shown) = (before, now);
        if (shown == null) return;
        if (older is { } oldest) oldest.FadeTo(0, .1, then: oldest.Destroy);
        older = last;
        older?.MoveTo(new(0, 4), .1);
        last = Put(shown);
    }

    White Put(Chat.ChatInfo one)
    {
        string said = one.Message;
        var line = view.Add(new White(new(0, 4 + Line, 4000, Line + 6), Text(one, said), 30) { Alpha = 0 });
        // all of it stands in the chat
        while (line.Set.Width > view.Span.X && said != "") line.Text = Text(one, said = said[..(said.Length * 9 / 10)]) + "…";
        line.FadeTo(1, .1);
        return line;
    }

    static string Text(Chat.ChatInfo one, string said) => one.IsSystem ? said
        : $"{Word.GetColorString(one.Title, one.IsAdmin || one.Rank == 1 ? Resource.GetRankColor(one.Rank, one.IsAdmin) : Theme.Bright)}  {said}";
}
