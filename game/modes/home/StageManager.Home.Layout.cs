using Single;
using Dots = RedDot.Type;

namespace Game;

/// <summary>
/// Where everything lies around the fight. Each group is placed in the design's own rectangle, and that is pinned to a corner: so the
/// groups keep to their corners in a window of any shape, and only the field between them grows.
/// </summary>
public partial class StageManager
{
    const Pin UpperLeft = Pin.Left | Pin.Top, UpperRight = Pin.Right | Pin.Top, LowerLeft = Pin.Left | Pin.Bottom, LowerRight = Pin.Right | Pin.Bottom;

    (MainMenu Menu, Door Door)[] mainMenu = [];
    (SubMenu Menu, Door Door)[] subMenu = [];
    (EtcMenu Menu, Door Door)[] etcMenu = [];
    (EtcMenu Menu, Dots Dot, Control Knob)[] etcNews = [];
    Control sideGroup, etcMenuPanel, etcMenuButton, etcConfigureButton, menuEventButton, menuContentsButton;
    Knob zoomButton;

    public StageManager()
    {
        sideGroup = Group("Side", UpperLeft);
        sideGroup.Add(new Tutorial { At = new(32, 222) });
        MakeAbsence();
        var pockets = Group("Pockets", LowerLeft).Add(new Strip { Area = new(35, 1165, 600, 138), Gap = 30 });
        zoomButton = pockets.Add(new Knob(0, 0, 88, Deed.Plain, "Sign/zoom", "") { Name = "Zoom", Tap = Button_SetCameraZoom });

        var errands = Group("Errands", UpperRight);
        var row = errands.Add(new Strip { Area = new(2193, 137, 594, 138), Gap = 14, Side = Side.Right });
        subMenu =
        [
            Sub(SubMenu.Shop, Word.Label.Menu_Shop, Dots.Shop), Sub(SubMenu.Mission, Word.Label.Menu_Mission, Dots.Mission),
            Sub(SubMenu.Bingo, Word.Label.Menu_Bingo, Dots.Bingo),
        ];
        menuEventButton = row.Add(new Door("Menu/Event", Word.Label.Menu_Event, 138, Dots.Event) { Name = "Event", Tap = Button_GoEvent });
        etcMenuButton = errands.Add(new Knob(2872, 196, 104, Deed.Plain, "Sign/more", Word.Label.Menu_More) { Name = "More", Tap = Button_SwitchEtcMenu });
        etcConfigureButton = errands.Add(new Knob(2872, 196, 104, Deed.Plain, "Menu/Configure", "")
            { Name = "Settings", Tap = () => Button_OpenEtcMenu(EtcMenu.Configure) });
        etcNews = News(errands.Add(new Strip { Area = new(2820, 294, 104, 900), Down = true, Gap = 14 }));
        etcMenuPanel = errands.Add(MakeEtcMenu());

        var corner = Group("Menu", LowerRight);
        menuContentsButton = corner.Add(Portal());
        var menu = corner.Add(new Strip { Area = new(1994, 1260, 948, 148), Gap = 12, Side = Side.Right });
        mainMenu =
        [
            Main(MainMenu.Mage, Word.Label.Menu_Mage, Dots.Mage), Main(MainMenu.Growth, Word.Label.Menu_Growth, Dots.Growth),
            Main(MainMenu.Equip, Word.Label.Menu_Equip, Dots.Equipment), Main(MainMenu.Skill, Word.Label.Menu_Skill, Dots.Skill),
            Main(MainMenu.Summon, Word.Label.Menu_Dragons, Dots.Summon), Main(MainMenu.RandomShop, Word.Label.Menu_RandomShop, Dots.RandomShop),
        ];
        MakeArrows();

        (SubMenu, Door) Sub(SubMenu to, Word.Label name, Dots dot) =>
            (to, row.Add(new Door($"Menu/{to}", name, 138, dot) { Name = $"{to}", Tap = () => Button_OpenSubMenu(to) }));
        (MainMenu, Door) Main(MainMenu to, Word.Label name, Dots dot) =>
            (to, menu.Add(new Door($"Menu/{(to == MainMenu.Summon ? "Dragons" : to)}", name, 148, dot) { Name = $"{to}", Tap = () => Button_OpenMainMenu(to) }));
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

    Control MakeEtcMenu()
    {
        const float size = 150, gap = 40;
        (EtcMenu, Words, Dots?)[] all =
        [
            (EtcMenu.Jar, Word.Label.Menu_Jar, Dots.Jar), (EtcMenu.Login, Word.Label.Menu_Login, Dots.Login), (EtcMenu.Collection, Word.Name.Contents_Collection, Dots.Collection),
            (EtcMenu.PostBox, Word.Label.Menu_PostBox, Dots.PostBox), (EtcMenu.Charm, Word.Name.Contents_Charm, Dots.Charm), (EtcMenu.Rank, Word.Label.Menu_Rank, Dots.Rank),
            (EtcMenu.SaveMode, Word.Label.Menu_SaveMode, null), (EtcMenu.Party, Word.Label.Menu_Party, null), (EtcMenu.Configure, Word.Label.Menu_Configure, null),
        ];
        const float wide = 3 * size + 2 * gap + 48, tall = 3 * size + gap + 48;
        var panel = new Glass(new(2930 - wide, 300, wide, tall)) { Name = "More" };
        etcMenu = [.. panel.Room.Grid(3, 3, gap, gap / 2).Zip(all, (cell, entry) =>
        {
            var (menu, name, dot) = entry;
            return (menu, panel.Add(new Door($"Menu/{menu}", name, size, dot, gap - 4) { Name = $"{menu}", At = cell.At, Tap = () => Button_OpenEtcMenu(menu) }));
        })];
        return panel;
    }

    (EtcMenu, Dots, Control)[] News(Strip strip) =>
    [
        .. new[] { (EtcMenu.Jar, Dots.Jar), (EtcMenu.Login, Dots.Login), (EtcMenu.Collection, Dots.Collection), (EtcMenu.PostBox, Dots.PostBox),
            (EtcMenu.Charm, Dots.Charm), (EtcMenu.Rank, Dots.Rank) }.Select(news =>
        {
            var (menu, dot) = news;
            var button = strip.Add(new Engine.Button { Size = new(104), Tap = () => Button_OpenEtcMenu(menu) });
            button.Add(new Picture { Piece = $"Menu/{menu}", Area = button.Inside.Inner(92, 92) });
            button.Add(new Dot(92, 16, 30));
            return (menu, dot, (Control)button);
        }),
    ];
}
