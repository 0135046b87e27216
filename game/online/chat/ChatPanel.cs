using static Single.Word.Label;

/// <summary>The talk of the room. Who speaks can be looked at, and blocked.</summary>
public sealed partial class ChatPanel : Control, IFrame
{
    const double Pause = 3;

    readonly Action close;
    Scroll talk = null!;
    Field field = null!;
    Button send = null!;
    Round hide = null!, blocks = null!;
    Dialog? card;
    bool blockView, heard;
    int seen = -1;
    double rests;
    (Vector2 Window, bool Writes) laid;

    public ChatPanel(Vector2 window, Action close)
    {
        (Name, Size, Pin) = ("ChatPanel", Canvas.Design, Pin.All);
        this.close = close;
        Lay(window);
    }

    /// <summary>One can write at once.</summary>
    protected override void Start() { if (Chat.IsChatOpen) World!.Keys.Focus = field.Entry; }

    /// <summary>Anew whenever the window has another shape, and when he may write from now on; what was typed stays.</summary>
    void Lay(Vector2 window)
    {
        string typed = field?.Text ?? "";
        bool writes = field != null && World!.Keys.Focus == field.Entry;
        Clear();
        laid = (window, Chat.IsChatOpen);
        (card, rows, seen) = (null, [], -1);
        float wide = MathF.Min(1400, window.X * .473f);
        var sheet = Add(new Sheet(new(40, 40, wide, window.Y - 80), 40) { Pin = Pin.Left | Pin.Top });
        var room = sheet.Room;
        var head = room.CutTop(96, 18);
        sheet.Add(new Round(head.CutRight(96), Deed.Warn, "Sign/close") { Name = "Close", Tap = close });
        blocks = sheet.Add(new Round(head.CutRight(88).Inner(88, 88), Deed.Plain, "Sign/shield") { Name = "Blocks", Tap = Button_BlockView });
        hide = sheet.Add(new Round(head.CutRight(88).Inner(88, 88), Deed.Plain, "Sign/eye") { Name = "Hide", Tap = Button_ChatHide });
        var title = sheet.Add(new Text(head, Menu_Chat, 62, loud: true));
        sheet.Add(new Tag(Cloud.IsTester ? "Test" : Cloud.IsKorea ? "한국어" : "English", head.X + title.Set.Width + 26, head.MidY, 36));

        var say = room.CutBottom(108, 22);
        send = sheet.Add(new Button(say.CutRight(300, 22), Deed.Yes, Send, em: 46) { Name = "Send", Tap = Button_SendMessage });
        field = sheet.Add(new Field(say, Chat.IsChatOpen ? Word.Sentence.ChatWarningDis : Word.GetNeedStage(Chat.ChatOpenStage), 38) { Name = "Say" });
        (field.Entry.Most, field.Entry.Sent, field.Text) = (Chat.IsChatOpen ? Chat.Longest : 0, _ => send.Invoke(), typed);
        var well = sheet.Add(new Well(room, 28));
        talk = well.Add(new Scroll { Name = "Talk", Area = well.Room });
        if (writes) World!.Keys.Focus = field.Entry;
    }

    void IFrame.Frame(double seconds)
    {
        if (laid != (Span, Chat.IsChatOpen)) Lay(Span);
        if (rests > 0 && (rests -= seconds) <= 0) send.Off("", false);
        if (seen != Chat.News || heard != Chat.IsOnLine) Show();
    }

    void Show()
    {
        (seen, heard) = (Chat.News, Chat.IsOnLine);
        hide.Deed = Data.IsHideChat ? Deed.Plain : Deed.No;
        blocks.Deed = blockView ? Deed.No : Deed.Plain;
        if (!blockView) { ShowTalk(); return; }
        ClearTalk();
        ShowBlocked();
    }

    void ShowBlocked()
    {
        float y = 0;
        foreach (var one in Cloud.BlockList)
        {
            var row = talk.Inner.Add(new Card(new(0, y, talk.Width, 124)));
            var room = row.Room;
            row.Add(new Button(room.CutRight(330), Deed.No, Word.Name.UnBlock, em: 36) { Name = "Free" + one.Name, Tap = () => Ask(Word.Name.UnBlock, one.Player, one.Name, false) });
            row.Add(new Text(room, Tags.Escape(one.Name), 42, loud: true));
            y += 140;
        }
        if (y == 0) talk.Inner.Add(new Text(talk.Inside.Inner(talk.Width, 80), Chat_NoBlocks, 46, Side.Centre, Theme.Soft, loud: true));
    }

    void Button_BlockView() { Click(); ClearTalk(); blockView = !blockView; Show(); }

    void Button_ChatHide()
    {
        Click();
        if (Data.IsHideChat && !Chat.IsThere) Popup.SystemPopUp(Word.GetSentence(Word.Sentence.Chat_ServerClose), 3);
        else Chat.SetHide(!Data.IsHideChat);
    }

    void Button_SendMessage()
    {
        if (rests > 0) return;
        if (!Chat.IsChatOpen) { Popup.SystemPopUp(Word.GetNeedStage(Chat.ChatOpenStage), 3); return; }
        string text = field.Text.Trim();
        if (text == "") return;
        if (!Chat.IsOnLine && !text.StartsWith('/')) { Popup.SystemPopUp(Chat.Silence, 3); return; }
        Click();
        field.Text = "";
        World!.Keys.Focus = field.Entry; // whoever has clicked writes on, too
        rests = Pause;
        send.Off(Word.GetRemainSeconds(TimeSpan.FromSeconds(Pause)), true);
        Chat.SendMessage(text, () => { if (!field.Destroyed && field.Text == "") field.Text = text; });
    }

    void Button_PlayerInfo(Chat.ChatInfo one)
    {
        Click();
        card?.Destroy();
        card = Add(new PlayerCard(one, () => Ask(Word.Name.Block, one.Id, one.NickName, true)) { Leave = CloseCard });
        card.At = new(MathF.Min(1600, Span.X - card.Width - 50), card.Y);
        card.Appear(.5f, .1);
    }

    void CloseCard() { Click(); card?.Destroy(); card = null; }

    void Ask(Word.Name deed, string player, string name, bool on) =>
        Popup.CheckPopup(Word.GetName(deed), name, () => Chat.Block(player, name, on, () => { card?.Destroy(); card = null; }), on);

    static void Click() => Sound.PlayUI(Sound.UI.UI_Click);
}
