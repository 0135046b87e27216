using Single;

namespace Scene;

public partial class Exit
{
    readonly Button yes;

    public Exit()
    {
        // what is closed for a while can be tried again; everything else ends here
        bool again = _linkType == Type.Link;
        baseArea.Add(new Landscape("Story", 22, 15, .8f));
        baseArea.Add(new Fill { Size = Design, Pin = Pin.All, Ink = "#2a2a7880", Below = "#1a0f405c" });
        var middle = safeArea.Add(new Control { Size = Design, Pin = Pin.Middle });
        middle.Add(new Glow(1480, 700, 900, "#ffd9a0", .4f));
        var host = middle.Add(new Controller.SkeletonControllerUI(again ? "Nature_Oak" : "Offline") { Area = new(900, 190, 1160, 640) });
        host.SetLoopAnimation("Idle", 1);

        var sheet = middle.Add(new Sheet(new(560, 850, 1840, 440)));
        var room = sheet.Inside.In(80, 50);
        yes = sheet.Add(new Button(room.CutBottom(140, 24).Inner(620, 140), Deed.Yes, again ? Word.Label.Retry : Word.Name.Exit, em: 56)
        {
            Name = "Yes", Tap = again ? Button_Retry : Button_Quit,
        });
        sheet.Add(new Lines(room, _exitMessage, 60, Side.Centre, loud: true, middle: true) { Name = "Text" });
    }
}
