using System.Diagnostics.CodeAnalysis;
using Dots = RedDot.Type;

namespace Game;

/// <summary>The menu of everything else. Folded up, it leaves out those of its entries that have news.</summary>
public partial class StageManager
{
    const float EntrySize = 150, EntryWide = 198, EntryGap = 12;

    static readonly (EtcMenu Menu, Words Name, Dots? Dot)[] entries =
    [
        (EtcMenu.Jar, Word.Label.Menu_Jar, Dots.Jar), (EtcMenu.Login, Word.Label.Menu_Login, Dots.Login),
        (EtcMenu.Collection, Word.Name.Contents_Collection, Dots.Collection), (EtcMenu.PostBox, Word.Label.Menu_PostBox, Dots.PostBox),
        (EtcMenu.Charm, Word.Name.Contents_Charm, Dots.Charm), (EtcMenu.Rank, Word.Label.Menu_Rank, Dots.Rank),
        (EtcMenu.SaveMode, Word.Label.Menu_SaveMode, null), (EtcMenu.Party, Word.Label.Menu_Party, Dots.Team),
        (EtcMenu.Configure, Word.Label.Menu_Configure, null),
    ];

    bool isEtcOpen;
    Control etcMenuPanel, etcMenuButton, etcConfigureButton;
    (EtcMenu Menu, Door Door)[] etcMenu;
    (EtcMenu Menu, Dots Dot, Control Button)[] etcNews;

    [MemberNotNull(nameof(etcMenuPanel), nameof(etcMenuButton), nameof(etcConfigureButton), nameof(etcMenu), nameof(etcNews))]
    void MakeEtcMenu(Control on)
    {
        etcMenuButton = on.Add(new Knob(2872, 196, 104, Deed.Plain, "Sign/more", Word.Label.Menu_More)
        {
            Name = "More", Tap = Button_SwitchEtcMenu,
        });
        // until the guide has shown the rest, there are only the settings
        etcConfigureButton = on.Add(new Knob(2872, 196, 104, Deed.Plain, "Menu/Configure", "")
        {
            Name = "Settings", Tap = Button_EtcConfigureMenu,
        });

        var outside = on.Add(new Strip { Area = new(2820, 294, 104, 900), Down = true, Gap = 14 });
        etcNews = [.. entries.Where(entry => entry.Dot != null).Select(entry => (entry.Menu, entry.Dot!.Value, News(outside, entry.Menu)))];

        float wide = 3 * EntryWide + 2 * EntryGap + 48, tall = 3 * EntrySize + 2 * EntryGap + 48;
        var panel = new Glass(new(2930 - wide, 300, wide, tall)) { Name = "MorePanel" };
        etcMenuPanel = on.Add(panel);
        var names = new Peers();
        etcMenu = [.. panel.Room.Grid(3, 3, EntryGap, EntryGap).Zip(entries, (cell, entry) =>
        {
            var door = new Door($"Menu/{entry.Menu}", entry.Name, EntrySize, entry.Dot, EntryWide - EntrySize)
            {
                Name = $"{entry.Menu}", At = cell.At, Names = names,
            };
            door.Tap = () => Button_OpenEtcMenu(entry.Menu);
            return (entry.Menu, panel.Add(door));
        })];
    }

    Control News(Strip on, EtcMenu menu)
    {
        var button = on.Add(new Engine.Button { Name = $"{menu}News", Size = new(104), Active = false, Tap = () => Button_OpenEtcMenu(menu) });
        button.Add(new Picture { Piece = $"Menu/{menu}", Area = button.Inside.Inner(92, 92) });
        button.Add(new Dot(92, 16, 30));
        return button;
    }

    void UpdateEtcPanel()
    {
        etcMenuPanel.Active = isEtcOpen;
        foreach (var (menu, door) in etcMenu) door.Locked = !OpenCheck(menu);
        bool folded = !isEtcOpen && !Tutorial.IsGuide;
        foreach (var (menu, dot, button) in etcNews)
            button.Active = folded && OpenCheck(menu) && RedDot.RedDotCheck(dot);
    }

    public void Button_SwitchEtcMenu()
    {
        Click();
        isEtcOpen = !isEtcOpen;
        UpdateUI();
        CheckTutorial();
    }

    public override bool Fold()
    {
        if (base.Fold() || MoveGreeting()) return true;
        if (!isEtcOpen) return false;
        Button_SwitchEtcMenu();
        return true;
    }

    void Button_EtcConfigureMenu() => Button_OpenEtcMenu(EtcMenu.Configure);

    void Button_OpenEtcMenu(EtcMenu menu)
    {
        if (SceneOf(menu) is var scene && scene != Single.Manager.Load.SceneName.None) { Doors.Go(scene); return; }
        Click();
        if (menu == EtcMenu.PostBox) PostBox.OpenPostBox(); else SaveMode.StartSaveMode();
    }
}
