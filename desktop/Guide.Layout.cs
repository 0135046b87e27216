using Engine;

namespace Desktop;

partial class Guide
{
    const float Row = 64;

    readonly Control sheet = new() { Size = Design, Pin = Pin.All };
    Plate book = null!;
    Listing<Exhibit> list = null!;
    Listing<Poke> tries = null!;
    Field search = null!;
    Label name = null!;

    void Lay()
    {
        Add(sheet);
        var bar = sheet.Add(new Glass(new(20, 20, 1130, 92)) { Pin = Pin.Left | Pin.Top });
        var room = bar.Inside.In(14, 12);
        bar.Add(new Round(room.CutLeft(68, 14), Deed.Plain, "Sign/more") { Tap = () => OpenList(!book.Active) });
        bar.Add(new Round(room.CutRight(68, 14), Deed.No, "Sign/next") { Tap = () => Go(1) });
        bar.Add(new Round(room.CutRight(68, 14), Deed.No, "Sign/prev") { Tap = () => Go(-1) });
        bar.Add(new Round(room.CutRight(68, 14), Deed.Plain, "Sign/refresh") { Tap = () => Open(now) });
        name = bar.Add(new White(room, "", 38));
        LayBook();

        tries = sheet.Add(new Listing<Poke>(() => pokes, static (poke, area) => new Button(area, Deed.Plain, Tags.Escape(poke.Name), em: 30) { Tap = poke.Do })
        {
            Area = new(Design.X - 400, 130, 370, 0), Pin = Pin.Right, Tall = 74, Gap = 8,
        });
    }

    void LayBook()
    {
        book = sheet.Add(new Sheet(new(20, 130, 900, 1290), 40) { Pin = Pin.Left | Pin.Tall, Active = false });
        var room = book.Room;
        search = book.Add(new Field(room.CutTop(84, 16), "Search"));
        search.Entry.Changed = Search;
        search.Entry.Sent = _ => { if (found.Count > 0) Open(found[0]); };
        book.Add(new Text(room.CutBottom(40, 8), "F1 list   Up, Down   F2 language   F3 alone   F5 again", 26, ink: Theme.Soft) { Pin = Pin.Bottom });
        list = book.Add(new Listing<Exhibit>(() => found, Line) { Area = room, Pin = Pin.Tall, Tall = Row, Gap = 4 });
    }

    Control Line(Exhibit exhibit, Area area)
    {
        var line = new Engine.Button { Area = area, Tap = () => Open(exhibit) };
        if (exhibit == now) line.Piece = "card-chosen";
        line.Add(new Text(line.Inside.In(16, 0), Tags.Escape(exhibit.Name), 32));
        return line;
    }

    void Tell()
    {
        name.Text = Tags.Escape(now.Name);
        tries.Size = new(370, MathF.Min(1280, pokes.Count * 82)); // no taller: what lies below can be clicked
        list.Refresh();
    }

    void OpenList(string searched)
    {
        search.Text = searched;
        Search(searched);
        OpenList(true);
    }

    void OpenList(bool open)
    {
        book.Active = open;
        if (open) World!.Keys.Focus = search.Entry;
        if (open && found.Contains(now)) list.Show(found.IndexOf(now));
    }
}
