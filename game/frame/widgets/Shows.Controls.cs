partial class Shows
{
    static void Note(Control on, Area a, string text) => on.Add(new Text(a, text, 26, Side.Centre, Theme.Soft));

    /// <summary>Buttons, tabs, switches, bars, fields, in all their states.</summary>
    [Show] static Node Controls()
    {
        var board = Board();
        Buttons(Box(board, "Buttons", 40, 40, 1500, 640, out var a), a);
        Small(Box(board, "With a price, small, round", 1560, 40, 800, 640, out a), a);
        Boxes(Box(board, "Tabs of a sheet, switch, check, slider, bars, fields", 40, 710, 1500, 640, out a), a);
        Sides(Box(board, "Tabs of a screen", 1560, 710, 800, 640, out a), a);
        Messages(Box(board, "Messages", 40, 1380, 2320, 220, out a), a);
        return board;
    }

    static void Buttons(Plate on, Area a)
    {
        var head = a.CutTop(30, 12).Columns(5, 24);
        string[] moods = ["normal", "hover", "pressed", "disabled"];
        for (int i = 0; i < 4; i++) Note(on, head[i], moods[i]);
        (Deed Deed, Words Text, string What)[] deeds =
        [
            (Deed.Yes, Word.Label.Upgrade, "the one deed"), (Deed.No, Word.Label.Info, "any other"),
            (Deed.Plain, Word.Label.Odds, "beside the matter"), (Deed.Warn, Word.Label.Leave, "loses something"),
        ];
        foreach (var (row, (deed, text, what)) in a.Rows(4, 20).Zip(deeds))
        {
            var cells = row.Columns(5, 24);
            for (int i = 0; i < 4; i++)
            {
                var button = on.Add(new Button(cells[i], deed, text, em: 42));
                if (i == 3) button.Enabled = false; else button.Pose((Mood)i);
            }
            on.Add(new Text(cells[4], what, 30, ink: Theme.Soft));
        }
    }

    static void Small(Plate on, Area a)
    {
        var two = a.CutTop(110, 24).Columns(2, 24);
        on.Add(new Button(two[0], Deed.Yes, "12.5A", "Item/Gold"));
        on.Add(new Button(two[1], Deed.Yes, "20", "Item/Dia", above: Word.Label.Draw));
        var three = a.CutTop(80, 24).Columns(3, 20);
        on.Add(new Button(three[0], Deed.No, Word.Label.Wear, em: 34));
        on.Add(new Button(three[1], Deed.Plain, Word.Label.Info, em: 34));
        on.Add(new Button(three[2], Deed.Yes, Word.Label.Claim, em: 34)).Add(new Dot(three[2].W - 12, 8));

        (Deed, string)[] round = [(Deed.Warn, "back"), (Deed.Warn, "close"), (Deed.Plain, "help"), (Deed.Yes, "plus"), (Deed.Yes, "minus"), (Deed.No, "prev"), (Deed.No, "next"), (Deed.No, "refresh")];
        foreach (var (cell, (deed, sign)) in a.Grid(4, 2, 30, 20).Zip(round))
            on.Add(new Round(cell.Inner(108, 108), deed, "Sign/" + sign) { Enabled = sign != "refresh" });
    }

    static void Boxes(Plate on, Area a)
    {
        var top = a.CutTop(92, 30);
        on.Add(new Segments(top.CutLeft(900, 40), [Word.Label.Info, Word.Label.Upgrade, Word.Label.Combine, Word.Label.Transcend], 1)).SetDot(2, true);
        on.Add(new Switch(top.X, top.Y + 12, true));
        on.Add(new Switch(top.X + 156, top.Y + 12));
        on.Add(new Check(top.X + 326, top.Y + 16, true));
        on.Add(new Check(top.X + 404, top.Y + 16));

        var line = a.CutTop(84, 24);
        var more = line.CutRight(420 - 84 - 30, 30);
        on.Add(new Amount(line, 1, 62, 37, _ => { }, Deed.Plain));
        on.Add(new Text(more, "hold to repeat", 30, ink: Theme.Soft));

        var bars = a.CutLeft(660, 50).Rows(4, 20);
        on.Add(new Bar(bars[0].Inner(660, 48), "green", .72f, "77.3B / 94.3B"));
        on.Add(new Bar(bars[1].Inner(660, 40), "gold", .46f, "46.2%"));
        on.Add(new Bar(bars[2].Inner(660, 36), "sky", .8f, paper: true));
        on.Add(new Bar(bars[3].Inner(660, 48), "coral", .55f, "×1,842"));
        var fields = a.Rows(3, 20);
        on.Add(new Field(fields[0], "Say something nice"));
        var written = on.Add(new Field(fields[1]) { Text = "Lumi" });
        on.Add(new Field(fields[2]) { Text = "L", Wrong = "2 to 7 letters" });
        on.Add(new First(() => written.World!.Keys.Focus = written.Entry));
    }

    static void Sides(Plate on, Area a)
    {
        on.Add(new Glass(a, "night"));
        var side = a.In(26, 36).CutLeft(344, 0);
        var sheet = on.Add(new Sheet(new(side.Right - 8, a.Y + 20, a.Right - side.Right - 16, a.H - 40)));
        sheet.Add(new Lines(sheet.Inside.In(50, 60), "Chosen, with news, locked. The scarf lies over the sheet’s edge.", 30, ink: Theme.Soft));
        var tabs = on.Add(new Tabs(side, [new("Menu/Accessory", Word.Name.Growth_Acce), new("Menu/Interaction", Word.Label.Menu_Interaction), new("Menu/Laboratory", "Lab")]));
        tabs.SetDot(1, true);
        tabs.SetLocked(2, Word.Sentence.NeedTutorialClear);
    }

    static void Messages(Plate on, Area a)
    {
        on.Add(new ToastPlate("Gather some more!", a.X + 300, a.Y + 10));
        on.Add(new Dot(a.X + 720, a.Y + 40));
        on.Add(new Dot(a.X + 800, a.Y + 40) { Count = 3 });
        on.Add(new Dot(a.X + 890, a.Y + 40) { Count = 27 });
        on.Add(new Tag("Lv.38", a.X + 980, a.Y + 40, 34));
        on.Add(new Tag(Word.Name.InEquip, a.X + 1140, a.Y + 40, 32, true));
        on.Add(new Bubble(new(a.X + 1420, a.Y, 360, 84), "Any tips?"));
        on.Add(new Bubble(new(a.X + 1810, a.Y, 420, 84), "Bring a bird!", true));
    }

    /// <summary>A written line: with a selection, with letters in the making, longer than its room.</summary>
    [Show] static Node Fields()
    {
        var board = new Card(new(0, 0, 900, 600));
        var rows = board.Room.Rows(4);
        var chosen = board.Add(new Field(rows[0]) { Text = "Gather some more" });
        var made = board.Add(new Field(rows[1]) { Text = "안녕" });
        board.Add(new Field(rows[2]) { Text = "The quick brown dragon jumps over the lazy golem and lands in the pond" }).Entry.Select(70, 70);
        board.Add(new Field(rows[3], "Say something nice"));
        board.Add(new First(() =>
        {
            chosen.World!.Keys.Focus = chosen.Entry;
            chosen.Entry.Select(7, 11);
            made.After(.5, () => { made.World!.Keys.Focus = made.Entry; made.World.Input.Compose("하세", 2); });
        }));
        return board;
    }

    /// <summary>Does something as soon as the picture lives.</summary>
    sealed class First(Action act) : Control { protected override void Start() => act(); }
}
