namespace Scene;

public partial class Title
{
    static readonly Dictionary<Word.Language, string> logos = new()
    {
        [Word.Language.Korean] = "kr", [Word.Language.Japanese] = "jp",
        [Word.Language.Chinese_Traditional] = "cn1", [Word.Language.Chinese_Simplified] = "cn2",
    };

    /// <summary>The middle of the window in the room, as a share of the canvas.</summary>
    static readonly System.Numerics.Vector2 window = new(.5f, .394f);

    readonly Control room;
    readonly Controller.SkeletonControllerUI titleRig;
    Controller.SkeletonControllerUI? titleLogoRig;
    readonly Glass ways;
    readonly Button startButton;
    readonly Label here;

    static string Here => $"{Host.Now.Name}  v{typeof(Title).Assembly.GetName().Version!.ToString(3)}".TrimStart();

    public Title()
    {
        Solid = true;
        Clicked = _ => Skip();
        startButton = safeArea.Add(new Button(new(1200, 1246, 560, 150), Deed.Yes, Word.Label.Start, em: 76)
        {
            Name = "Start", Pin = Pin.Bottom, Active = false, Tap = Button_GoGame,
        });
        ways = safeArea.Add(MakeWays());
        here = safeArea.Add(new White(new(2520, 1376, 400, 52), Here, 30, Side.Right, Theme.Faint, thick: .14f) { Pin = Pin.Right | Pin.Bottom });

        // the night before: it lies over everything until it is over
        room = overArea.Add(new Control { Size = Design, Pin = Pin.All, Pivot = window });
        room.Add(new Fill { Size = Design, Pin = Pin.All, Ink = "#2a2070", Below = "#120b34" });
        room.Add(new Glow(1480, 760, 1200, "#8f7cff", .4f) { Pin = Pin.Middle });
        titleRig = room.Add(new Controller.SkeletonControllerUI("Title") { Area = new(1480, 1330, 0, 0), Zoom = 2.05f, Pin = Pin.Middle });
    }

    /// <summary>What the night hides is read after the first picture, so that this one is there at once.</summary>
    static void Expect()
    {
        Assets.Keep(Assets.Sprite("window").Texture); // a notice may come with the way in
        foreach (string name in new[] { "Logo", "Mage", "Light_DragonPet", "Water_Bird" }) Figure.Ahead(name);
    }

    void Furnish()
    {
        if (titleLogoRig != null) return;
        baseArea.Add(new House());
        titleLogoRig = safeArea.Add(new Controller.SkeletonControllerUI("Logo", logos.GetValueOrDefault(Word.language, "en"))
        {
            Area = new(850, 470, 0, 0), Zoom = 1.5f, Pin = Pin.Middle, Active = false,
        }, 0);
    }

    /// <summary>Out through the window, into the morning.</summary>
    void LeaveRoom()
    {
        room.ScaleTo(4, .5, Ease.In);
        room.FadeTo(0, .5, Ease.In, room.Destroy);
    }

    void ShowStart()
    {
        startButton.Active = true;
        startButton.Scale = new(.6f);
        startButton.ScaleTo(1, .2, Ease.Over);
    }

    /// <summary>There is no way on without an answer: neither a click beside it nor the back key closes it.</summary>
    void Ask(Control panel)
    {
        Panels.Grow(panel);
        Panels.Closes = false;
    }

    static Glass MakeWays() => new(new(640, 1204, 1680, 196), "night") { Name = "Ways", Pin = Pin.Bottom, Active = false };

    /// <summary>As a guest, and what the server offers besides. A silent one can be asked again.</summary>
    void FillWays()
    {
        ways.Clear();
        bool silent = Cloud.Ways.Count == 0 && !Service.IsConnected;
        var places = ways.Inside.In(36, 30).Columns(1 + (silent ? 1 : Cloud.Ways.Count), 36);
        ways.Add(new Button(places[0], Deed.Yes, Word.Label.Title_Guest, em: 42) { Name = "Guest", Tap = Clicking(Cloud.GoGuestLogin) });
        if (silent) ways.Add(new Button(places[1], Deed.No, Word.Label.Retry, em: 42) { Name = "Retry", Tap = Clicking(Retry) });
        foreach (var (place, way) in places.Skip(1).Zip(Cloud.Ways))
            ways.Add(new Button(place, Deed.No, Word.GetLoginName(way), em: 42) { Name = $"{way}", Tap = Clicking(() => Cloud.GoLogin(way)) });
    }

    static Action Clicking(Action act) => () => { Sound.PlayUI(Sound.UI.UI_Click); act(); };

    /// <summary>The house under the hat, and who lives there.</summary>
    sealed class House : Cover
    {
        public House()
        {
            Add(new Painting("Place/Title.webp") { Size = Size });
            // so near to each other that a window of 4:3 shows all three
            Stand("Light_DragonPet", "light_Skin1", 545, 1140, 1.65f);
            Stand("Mage", null, 840, 1172, 1.85f);
            Stand("Water_Bird", "Skin", 1090, 1170, 1.4f).Mirrored = true;
            Add(new Seeds { Size = Size });
        }

        Controller.SkeletonControllerUI Stand(string who, string? skin, float x, float y, float zoom)
        {
            var rig = new Controller.SkeletonControllerUI(who, skin) { Area = new(x, y + 130, 0, 0), Zoom = zoom, Stands = true };
            rig.SetLoopAnimation("Idle", 1);
            return Add(rig);
        }
    }
}
