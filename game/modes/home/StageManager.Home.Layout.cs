using Dots = RedDot.Type;

namespace Game;

/// <summary>
/// Where everything lies around the fight. Each group is placed in the design's own rectangle, and that is pinned to a corner: so the
/// groups keep to their corners in a window of any shape, and only the field between them grows.
/// </summary>
public partial class StageManager
{
    (MainMenu Menu, Door Door)[] mainMenu;
    (SubMenu Menu, Door Door)[] subMenu;
    Control sideGroup, menuEventButton, menuContentsButton;
    Knob zoomButton;

    public StageManager()
    {
        sideGroup = Group("Side", Pin.Left | Pin.Top);
        sideGroup.Add(new Tutorial { At = new(32, 222) });
        MakeAbsence();

        var pockets = Group("Pockets", Pin.Left | Pin.Bottom).Add(new Strip { Area = new(35, 1165, 600, 138), Gap = 30 });
        pockets.Add(new Inventory());
        zoomButton = pockets.Add(new Knob(0, 0, 88, Deed.Plain, "Sign/zoom", "")
        {
            Name = "Zoom", Tap = Button_SetCameraZoom, Tells = (pixel, knob) =>
                Popup.ActiveInfoPopup(Assets.Sprite("Sign/zoom"), Word.GetWordInfo(Word.Info.Battle_Zoom), "", Word.GetWordDis(Word.Info.Battle_Zoom), pixel, knob),
        });

        Group("Talk", Pin.Left | Pin.Bottom).Add(new ChatUI(new(34, 1320)));

        var errands = Group("Errands", Pin.Right | Pin.Top);
        var row = errands.Add(new Strip { Area = new(2153, 137, 634, 138), Gap = 6, Side = Side.Right });
        Peers names = new(), below = new();
        subMenu =
        [
            Errand(SubMenu.Shop, Word.Label.Menu_Shop, Dots.Shop),
            Errand(SubMenu.Mission, Word.Label.Menu_Mission, Dots.Mission),
            Errand(SubMenu.Bingo, Word.Label.Menu_Bingo, Dots.Bingo),
        ];
        menuEventButton = row.Add(new Door("Menu/Event", Word.Label.Menu_Event, 138, Dots.Event, more: 16) { Name = "Event", Names = names, Tap = Button_GoEvent });
        MakeEtcMenu(errands);

        var corner = Group("Menu", Pin.Right | Pin.Bottom);
        menuContentsButton = corner.Add(Portal());
        var menu = corner.Add(new Strip { Area = new(1994, 1260, 948, 148), Gap = 7, Side = Side.Right });
        mainMenu =
        [
            Main(MainMenu.Mage, "Mage", Word.Label.Menu_Mage, Dots.Mage),
            Main(MainMenu.Growth, "Growth", Word.Label.Menu_Growth, Dots.Growth),
            Main(MainMenu.Equip, "Equip", Word.Label.Menu_Equip, Dots.Equipment),
            Main(MainMenu.Skill, "Skill", Word.Label.Menu_Skill, Dots.Skill),
            Main(MainMenu.Summon, "Dragons", Word.Label.Menu_Dragons, Dots.Summon),
            Main(MainMenu.RandomShop, "RandomShop", Word.Label.Menu_RandomShop, Dots.RandomShop),
        ];
        MakeArrows();

        (SubMenu, Door) Errand(SubMenu to, Word.Label name, Dots dot) =>
            (to, row.Add(new Door($"Menu/{to}", name, 138, dot, more: 16) { Name = $"{to}", Names = names, Tap = () => Button_OpenSubMenu(to) }));
        (MainMenu, Door) Main(MainMenu to, string picture, Word.Label name, Dots dot) =>
            (to, menu.Add(new Door($"Menu/{picture}", name, 148, dot, more: 5) { Name = $"{to}", Names = below, Tap = () => Button_OpenMainMenu(to) }));
    }

    Control Group(string name, Pin corner) => safeArea.Add(new Control { Name = name, Size = Design, Pin = corner });

    /// <summary>The one big door of the home screen.</summary>
    Engine.Button Portal()
    {
        var portal = new Button(new(2650, 1010, 278, 212), Deed.Yes, "") { Name = "Contents", Tap = Button_GoBattle };
        portal.Add(new Picture { Piece = "Menu/Contents", Area = new(60, -3, 158, 158) });
        portal.Add(new White(new(16, 142, 246, 52), Word.Label.Menu_Contents, 42, Side.Centre, rim: "#8a3c10"));
        portal.Add(new RedDot(Dots.Contents, 264, 8));
        return portal;
    }
}
