namespace Scene;

public partial class Exit
{
    readonly Button yes;

    /// <summary>Where the player finds more, as far as this build knows an address.</summary>
    static (Word.Label Name, string Page) Page => _linkType switch
    {
        Type.Link => (Word.Label.Setting_Community, Configure.CommunityURL),
        Type.Store => (Word.Label.Go, Configure.StoreURL),
        Type.HelpDesk => (Word.Label.Setting_Help, Configure.HelpURL),
        _ => (default, ""),
    };

    public Exit()
    {
        // what is closed for a while can be tried again; everything else ends here
        bool again = _linkType is Type.Link or Type.Anew;
        baseArea.Add(new Landscape("Story", -100, 15, .8f));
        baseArea.Add(new Fill { Size = Design, Pin = Pin.All, Ink = "#2a2a7850", Below = "#1a0f405c" });
        var middle = safeArea.Add(new Control { Size = Design, Pin = Pin.Middle });
        middle.Add(new Glow(1480, 700, 900, "#ffd9a0", .4f));
        var host = middle.Add(new Controller.SkeletonControllerUI(again ? "Nature_Oak" : "Offline")
        {
            Area = new(900, 190, 1160, 640), Stands = again,
        });
        host.SetLoopAnimation("Idle", 1);

        var sheet = middle.Add(new Sheet(new(560, 850, 1840, 440)));
        var room = sheet.Inside.In(80, 50);
        var (name, page) = Page;
        (Words Text, Action Tap) more = _linkType == Type.Anew ? (Word.Info.Popup_BeginAnew, Button_Anew) : (name, () => Button_GoPage(page));
        bool two = page != "" || _linkType == Type.Anew;
        (Words Text, Action Tap) deed = again ? (Word.Label.Retry, Button_Retry) : (Word.Name.Exit, Button_Quit);
        if (_linkType == Type.Store && page != "") (more, deed) = (deed, more);
        int many = 1 + (two ? 1 : 0) + (again ? 1 : 0);
        var deeds = room.CutBottom(140, 24).Inner(MathF.Min(660 * many - 40, room.W), 140).Columns(many, 40);
        // in a full screen there is no other way out
        if (again) sheet.Add(new Button(deeds[0], Deed.Plain, Word.Name.Exit, em: 50) { Name = "Leave", Tap = Button_Quit });
        if (two) sheet.Add(new Button(deeds[^2], Deed.No, more.Text, em: 50) { Name = "No", Tap = more.Tap });
        yes = sheet.Add(new Button(deeds[^1], Deed.Yes, deed.Text, em: 56) { Name = "Yes", Tap = deed.Tap });
        sheet.Add(new Lines(room, _exitMessage, 60, Side.Centre, loud: true, middle: true) { Name = "Text" });
    }
}
