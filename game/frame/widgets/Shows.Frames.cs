partial class Shows
{
    /// <summary>Cards, wells, a dialog and a tooltip.</summary>
    [Show] static Node Frames()
    {
        var board = Board();
        var on = Box(board, "Cards and wells", 1560, 40, 800, 360, out var a);
        (string, string)[] cards = [("card", "plain"), ("card-chosen", "chosen"), ("card-ready", "ready"), ("card-done", "done"), ("well", "sunken")];
        foreach (var (cell, (piece, name)) in a.Columns(5, 18).Zip(cards))
        {
            var room = cell;
            Note(on, room.CutBottom(34, 10), name);
            on.Add(new Card(room, piece));
        }
        Question(board);
        board.Add(new Rays(400, 340, 380));
        board.Add(new Picture { Piece = "Store/Pack2", Area = new(200, 140, 400, 400) });
        board.Add(new Glow(1000, 340, 260, "#d8a8ff"));
        board.Add(new Picture { Piece = "Menu/Chest", Area = new(860, 200, 280, 280) });

        var tip = board.Add(new Tip(new(1480, 1240, 160, 160), 330, new(0, 0, 2400, 1640)));
        var t = tip.Room;
        var top = t.CutTop(110, 14);
        tip.Add(new Picture { Piece = "Item/BreakStone", Area = top.CutLeft(110, 20) });
        tip.Add(new White(top.CutTop(56, 0), Word.Info.Item_BreakStone, 42));
        tip.Add(new White(top, Word.GetSplitDis(Word.Sentence.HaveCount, 348), 32, ink: Theme.Faint));
        tip.Add(new Lines(t, Word.GetWordDis(Word.Info.Item_BreakStone), 32, ink: Theme.White, rim: Theme.Rim));
        board.Add(new Picture { Piece = "slot-none", Area = new(1480, 1240, 160, 160) });
        board.Add(new Picture { Piece = "slot-pick", Area = new(1480, 1240, 160, 160) });

        board.Add(new Glass(new(1930, 860, 400, 140))).Add(new White(new(0, 0, 400, 140), "over the battle", 36, Side.Centre));
        board.Add(new Glass(new(1930, 1030, 400, 130), "glass-soft")).Add(new White(new(0, 0, 400, 130), "lighter, for entries", 36, Side.Centre));
        return board;
    }

    static void Question(Control board)
    {
        var dialog = board.Add(new Dialog(Word.Label.Reward, 1010, 690) { At = new(110, 880), Pin = Pin.Left | Pin.Top });
        dialog.Deeds(Word.Label.Claim, () => { }, Word.Name.Cancel);
        dialog.Add(new Lines(dialog.Room, "A window for what interrupts: robe, gold hem, cream lining, a clasp in each corner. One yellow button, right of the blue one.", 34, ink: Theme.Soft));
    }

    /// <summary>Five hundred rows, of which a few are built; a grid of as many.</summary>
    [Show] static Node Lists()
    {
        var board = Board();
        var numbers = Enumerable.Range(1, 500).ToArray();
        var on = Box(board, "Rows", 40, 40, 1500, 1320, out var a);
        a.CutRight(20, 0);
        on.Add(new Listing<int>(() => numbers, Row) { Area = a, Tall = 124 });
        on = Box(board, "Cells", 1560, 40, 800, 1320, out a);
        a.CutRight(20, 0);
        on.Add(new Listing<int>(() => numbers, Cell) { Area = a, Tall = 160, Columns = 4 });
        return board;
    }

    static Control Row(int number, Area a)
    {
        var card = new Card(a, number % 7 == 3 ? "card-ready" : "card", 20);
        a = card.Room;
        card.Add(new Picture { Piece = "slot-none", Area = a.CutLeft(a.H, 20) });
        card.Add(new Button(a.CutRight(220, 20), number % 7 == 3 ? Deed.Yes : Deed.No, Word.Label.Claim, em: 34));
        card.Add(new Text(a.CutRight(140, 20), $"{number}", 46, Side.Right, loud: true));
        card.Add(new Text(a.CutTop(40, 8), Word.GetSplitDis(Word.Sentence.HaveCount, number * 37), 34));
        card.Add(new Bar(a.CutTop(32), "sky", number % 50 / 50f, paper: true));
        return card;
    }

    static Control Cell(int number, Area a)
    {
        var slot = new Picture { Area = a, Piece = "slot-" + "CBASUW"[number / 6 % 6] };
        slot.Add(new White(slot.Inside.In(12), $"{number}", 44, Side.Right));
        return slot;
    }
}
