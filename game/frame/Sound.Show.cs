namespace Single;

public partial class Sound
{
    /// <summary>Everything that can be heard, to tap on.</summary>
    [Show]
    static Node Sounds()
    {
        var board = new Control { Size = new(2400, 1500) };
        board.Add(new Sound());
        var columns = new Area(0, 0, 2400, 1500).Columns(4, 40);
        Column(board, columns[0], "Music", Enum.GetValues<BGM>(), PlayBGM);
        Column(board, columns[1], "Battle", Enum.GetValues<SFX>()[..^1], PlaySfxUI);
        Column(board, columns[2], "Interface", Enum.GetValues<UI>(), PlayUI);
        Column(board, columns[3], "The mage", Enum.GetValues<Voice>()[1..], Say);
        return board;
    }

    static void Say(Voice line)
    {
        SetVoiceVolume(10);
        GetVoice(line).Play();
    }

    static void Column<T>(Control on, Area area, string title, T[] sounds, Action<T> play) where T : struct, Enum
    {
        var sheet = on.Add(new Sheet(area, 40));
        var room = sheet.Room;
        sheet.Add(new Text(room.CutTop(54, 24), title, 46, loud: true));
        sheet.Add(new Listing<T>(() => sounds, (sound, row) => new Button(row, Deed.Plain, Tags.Escape($"{sound}"), em: 32) { Tap = () => play(sound) })
        {
            Area = room, Tall = 84,
        });
    }
}
