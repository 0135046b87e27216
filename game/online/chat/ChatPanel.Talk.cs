/// <summary>What was said. A new line joins those that stand there: nothing goes away below the pointer, and whoever reads older ones keeps his place.</summary>
public sealed partial class ChatPanel
{
    const float Em = 36, Step = Em * Typeset.Step, Gap = 12, Face = 112, Beside = 138;

    /// <summary>`Named`: with the speaker's face and name. The next lines of the same one do without.</summary>
    sealed class Row(Chat.ChatInfo? line, bool named) : Control
    {
        public bool Shows(Chat.ChatInfo? other, bool withName) => line == other && named == withName;
    }

    List<Row> rows = [];

    void ClearTalk()
    {
        talk.Inner.Clear();
        rows = [];
    }

    void ShowTalk()
    {
        bool follows = rows.Count == 0 || talk.Most - talk.Offset < 60;
        var (before, now) = (rows, new List<Row>());
        float y = 0;
        string speaker = "";
        foreach (var one in Chat.PreChatList)
        {
            Put(one, !one.IsSystem && !one.IsOwn && speaker != one.Id);
            speaker = one.Id;
        }
        if (!heard) Put(null, false);

        var read = before.Find(row => row.Y + row.Height > talk.Offset && now.Contains(row));
        float moved = read?.Y ?? 0;
        foreach (var row in before.Except(now)) row.Destroy();
        rows = now;
        foreach (var row in rows)
        {
            row.Y = y;
            y += row.Height + Gap;
        }
        if (follows) talk.Position = 1;
        else if (read != null && read.Y != moved) talk.Offset += read.Y - moved;

        void Put(Chat.ChatInfo? one, bool named) => now.Add((one == null ? null : before.Find(row => row.Shows(one, named))) ?? Make(one, named));
    }

    /// <summary>Nobody's line: why there are no new ones.</summary>
    Row Make(Chat.ChatInfo? one, bool named)
    {
        var row = talk.Inner.Add(new Row(one, named) { Width = talk.Width });
        if (one is not { IsSystem: false })
        {
            row.Height = 44;
            row.Add(new Text(row.Inside, one?.Message ?? $"– {Chat.Silence} –", 30, Side.Centre, Theme.Soft));
            return row;
        }
        float top = 0;
        if (named)
        {
            var look = Popup.GetCostumeUI(one.Card.Costume, -1);
            look.frame = Resource.GetChatRankFrame(one.Rank, one.IsAdmin);
            row.Add(new ItemUI(new(0, 0, Face, Face), look) { Name = one.NickName, Tap = () => Button_PlayerInfo(one) });
            row.Add(new Text(new(Beside, 0, row.Width - Beside, 44), one.Title, 34, ink: one.Rank is >= 1 and <= 3 || one.IsAdmin ? Theme.OnPaper(Resource.GetRankColor(one.Rank, one.IsAdmin)) : Theme.Soft, loud: true));
            top = 48;
        }
        row.Height = MathF.Max(top + Bubble(row, one, top), named ? Face : 0);
        return row;
    }

    /// <summary>As wide as its words need, and then as high. Returns that. A click on it leads to who said them, as one on his face does.</summary>
    float Bubble(Row row, Chat.ChatInfo one, float y)
    {
        float most = row.Width - 240, w = MathF.Min(Typeset.Measure(one.Message, Em) + 4, most) + 62;
        var bubble = row.Add(new Unfocused
        {
            Name = "Words", Piece = one.IsOwn ? "bubble-own" : "bubble", Area = new(one.IsOwn ? row.Width - w : Beside - 2, y, w, 4000), Tap = () => Button_PlayerInfo(one),
        });
        var text = bubble.Add(new Lines(bubble.Inside.In(31, 12), one.Message, Em, middle: true));
        float h = text.Set.Lines * Step + 32;
        (bubble.Height, text.Height) = (h, h - 24);
        return h;
    }
}
