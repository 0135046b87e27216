partial class Shows
{
    /// <summary>What a text can hold, and what becomes of one that is too long.</summary>
    [Show] static Node Texts()
    {
        var card = new Card(new(0, 0, 1700, 1300), pad: 40);
        var room = card.Room;
        card.Add(new Text(room.CutTop(80), "Marks: <#dc3350>red</color>, <size=60%>small</size> and <size=140%>large</size>, <#1f9a5e>both <size=140%>at</size> once</color>, <icon=Item/Dia>350 <icon=Item/Gold>12.5A", 42));
        card.Add(new Text(room.CutTop(60), $"A player’s name stays as it is: {Tags.Escape("<#ff0000>Boo</color> <3")}", 42));
        card.Add(new White(room.CutTop(130), "967.8B", 120) { Below = "#ffb42e", Ink = "#fff3a0", Rim = "#8a3c10" });

        var columns = room.CutTop(230).Columns(3);
        string sentence = "The dragon that eats all the honey in the meadow sleeps until noon, and nobody dares to wake it.";
        foreach (var (cell, side) in columns.Zip([Side.Left, Side.Centre, Side.Right]))
        {
            var well = card.Add(new Well(cell, 16));
            well.Add(new Lines(well.Room, sentence, 38, side, middle: side == Side.Centre));
        }
        string[] labels = ["Short", "A longer one", "Quite a long label", "Regenbogen", "すべての報酬を受け取る"];
        foreach (var (cell, label) in room.CutTop(110).Columns(5).Zip(labels))
            card.Add(new Button(cell, Deed.No, label));

        var turned = card.Add(new Tag("Turned, and larger", 300, room.Y + 110, 60, true));
        (turned.Turn, turned.Scale) = (-6, new(1.3f));
        card.Add(new White(new(1000, room.Y + 30, 600, 160), "Half seen", 90, Side.Centre) { Alpha = .5f });
        return card;
    }
}
