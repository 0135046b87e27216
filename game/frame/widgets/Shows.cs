/// <summary>All widgets in all their states, for the gallery.</summary>
static partial class Shows
{
    static readonly Word.Language[] languages = [Word.Language.English, Word.Language.Korean, Word.Language.Japanese, Word.Language.Chinese_Simplified,
        Word.Language.Chinese_Traditional, Word.Language.German, Word.Language.French, Word.Language.Spanish];

    static Control Board() => new() { Size = new(2400, 1640) };

    static Plate Box(Control on, string title, float x, float y, float w, float h, out Area room)
    {
        var sheet = on.Add(new Sheet(new(x, y, w, h), 40));
        room = sheet.Room;
        sheet.Add(new Text(room.CutTop(44, 20), title, 38, loud: true));
        return sheet;
    }

    /// <summary>Sizes, colours, and the same words in every language of the game.</summary>
    [Show] static Node Type()
    {
        var board = Board();
        var sheet = Box(board, "Sizes", 40, 40, 1000, 1010, out var a);
        (string Name, float Size, Words Text, bool Loud)[] sizes =
        [
            ("Number", 84, "+238", true), ("Screen", 66, Word.Label.Menu_Dragons, true), ("Window", 54, Word.Label.Reward, true),
            ("Heading", 46, Word.Info.Active_Water_3, true), ("Button", 42, Word.Label.Upgrade, true), ("Text", 38, Word.Sentence.Popup_NoItem, false),
            ("Small", 34, Word.GetSplitDis(Word.Sentence.HaveCount, 348), false), ("Least", 28, Word.GetSplitDis(Word.Sentence.BuyableDayCount, 1, 0), false),
        ];
        float gap = (a.H - sizes.Sum(t => 40 + t.Size * .8f)) / 7;
        foreach (var (name, size, text, loud) in sizes)
        {
            var row = a.CutTop(40 + size * .8f, gap);
            sheet.Add(new Text(row.CutLeft(230, 20), $"{name} {size}", 30, ink: Theme.Soft));
            sheet.Add(new Text(row, text, size, loud: loud));
        }

        sheet = Box(board, "Colours of letters", 40, 1080, 1000, 520, out a);
        var cells = a.CutTop(110, 20).Columns(5, 10);
        foreach (var (cell, (name, ink)) in cells.Zip([("Ink", Theme.Ink), ("Soft", Theme.Soft), ("Good", Theme.Good), ("Bad", Theme.Bad), ("Price", Theme.Price)]))
            sheet.Add(new Text(cell with { H = 60 }, name, 46, ink: ink, loud: true));
        sheet.Add(new Glass(a));
        cells = a.In(36, 50).Columns(4, 10);
        foreach (var (cell, (name, ink)) in cells.Zip([("White", Theme.White), ("Bright", Theme.Bright), ("Faint", Theme.Faint), ("Mint", Theme.Mint)]))
            sheet.Add(new White(cell with { H = 70 }, name, 46, ink: ink));

        sheet = Box(board, "Eight languages", 1070, 40, 1290, 1560, out a);
        var chosen = Word.language;
        foreach (var (row, language) in a.Rows(8).Zip(languages)) Tongue(sheet, row, language);
        Word.SetLanguage(chosen);
        return board;
    }

    // each in the letters of its own language would need eight orders at once: here all share that of the chosen one
    static void Tongue(Control on, Area area, Word.Language language)
    {
        Word.SetLanguage(language);
        var card = on.Add(new Card(area, pad: 26));
        var room = card.Room;
        var b = room.CutRight(560, 24).Columns(2, 20);
        card.Add(new Button(b[0].Inner(b[0].W, 104), Deed.No, Word.GetLabel(Word.Label.Upgrade), em: 42));
        card.Add(new Button(b[1].Inner(b[1].W, 104), Deed.Yes, Word.GetLabel(Word.Label.ClaimAll), em: 42));
        card.Add(new Text(room.CutTop(54, 4), Word.GetLanguageName(language), 46, loud: true));
        card.Add(new Lines(room, Word.GetSentence(Word.Sentence.Popup_SuccessAccountLink), 32, ink: Theme.Soft));
    }
}
