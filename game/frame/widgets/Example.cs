using Single;

/// <summary>A whole screen from the widgets, written as it is seen: strips are cut off, and what is left is the middle.</summary>
static class Example
{
    const float Tall = 174;

    [Show] static Node ExampleScreen()
    {
        var body = new Body();
        var canvas = new Canvas { Children = [new Backdrop(), new Head(Word.Label.Menu_Configure, () => { }), body] };
        var page = Head.Room;
        var side = page.CutLeft(336, 0).In(0, 18);
        body.Add(new Sheet(page));
        body.Add(new Tabs(side, [new("Menu/Configure", Word.Label.Setting_Game), new("Menu/Mage", Word.Label.Setting_Account)], tall: 140, gap: 26));

        var right = page.In(52);
        var left = right.CutLeft(right.W / 2 - 30, 60);
        Title(body, left.CutTop(64, 14), Word.Label.Setting_Sound);
        Volume(body, left.CutTop(Tall), Word.Label.Setting_Music, 5, true);
        Volume(body, left.CutTop(Tall), Word.Label.Setting_Effect, 7, true);
        Volume(body, left.CutTop(Tall), Word.Label.Setting_Voice, 5, false);
        left.CutTop(14, 0);
        Title(body, left.CutTop(64, 14), Word.Label.Setting_Picture);
        Choice(body, left.CutTop(Tall), Word.Label.Setting_Quality, [Word.Label.Setting_Low, Word.Label.Setting_Medium, Word.Label.Setting_High], 2);
        Choice(body, left.CutTop(Tall), Word.Label.Setting_Frame, ["30", "60", "120", "300"], 1);

        Title(body, right.CutTop(64, 14), Word.Label.Setting_Battle);
        foreach (var (name, on) in new[] { (Word.Label.Setting_Shake, true), (Word.Label.Setting_Damage, true), (Word.Label.Setting_Fly, true), (Word.Label.Setting_Mission, false) })
        {
            var line = Line(body, right.CutTop(Tall), name, .78f, out var room);
            line.Add(new Switch(room.Right - 132, room.MidY - 34, on));
        }
        return canvas;
    }

    static void Title(Control on, Area at, Words text) => on.Add(new Text(at, text, 50, loud: true));

    static Card Line(Control on, Area at, Words name, float share, out Area room)
    {
        var card = on.Add(new Card(at));
        room = card.Inside.In(40, 16);
        card.Add(new Caption(room.CutLeft(room.W * share, 24), name, 40, Side.Left));
        return card;
    }

    static void Volume(Control on, Area at, Words name, int value, bool heard)
    {
        var line = Line(on, at, name, .24f, out var room);
        line.Add(new Round(room.CutLeft(90, 50), Deed.No, heard ? "Sign/sound" : "Sign/mute") { Enabled = heard });
        var number = line.Add(new Text(room.CutRight(50, 50), $"{value}", 44, Side.Right, loud: true));
        var slide = line.Add(new Slide(room, 0, heard ? "coral" : "violet", v => number.Text = $"{v}") { Most = 10, Step = 1 });
        slide.Set(value);
    }

    static void Choice(Control on, Area at, Words name, Words[] of, int chosen)
    {
        var line = Line(on, at, name, .4f, out var room);
        line.Add(new Segments(room.Inner(room.W, 94), of, chosen, em: 38));
    }
}
