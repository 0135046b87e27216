using static Single.Word.Label;

namespace Scene;

public partial class Equipment
{
    /// <summary>Best first; the last piece joins them when it is owned.</summary>
    static readonly int[] order = [PieceW, PieceU, BetterU, PieceL, 10, 9, 8, 7, 6, 5, 4, 3, 2, 1, 0];

    readonly Dictionary<Equip, PieceTab> slots = [];
    Control? chest, tabs, panel;
    Button? best, forge;
    Menu[] menus = [];
    Segments? segments;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Menu_Equip, Button_CloseScene));
        foreach (var (slot, place) in Slots.Zip(room.CutLeft(256, 20).Rows(Slots.Length, 18)))
            slots[slot] = on.Add(new PieceTab(place, Word.GetEquipTypeName(slot)) { Name = $"{slot}", Tap = () => Button_SelectEquipType(slot) });
        Live(() => { foreach (var slot in Slots) ShowWorn(slots[slot], slot); });

        var left = on.Add(new Sheet(room.CutLeft(room.W * .5f, 30)));
        var inside = left.Room;
        best = left.Add(new Button(inside.CutBottom(124, 34).Inner(760, 124), Deed.Yes, EquipBest, "Sign/shield", 46) { Name = "Best", Tap = Button_AllEquip });
        Live(() =>
        {
            best!.Off(Word.Sentence.Popup_BestWorn, !IsBestOpen);
            best.IsDot = !IsBestEquip;
        });
        chest = left.Add(new Control { Name = "Chest", Area = inside });
        LayChest();

        var right = on.Add(new Sheet(room));
        inside = right.Room;
        tabs = right.Add(new Control { Name = "Menus", Area = inside.CutTop(92, 26) });
        panel = right.Add(new Control { Name = "Panel", Area = inside });
        menus = [];
        LayPanel();
    }

    void ShowWorn(PieceTab tab, Equip slot)
    {
        tab.Chosen = slot == equipMenu;
        tab.IsDot = slot != equipMenu && Calls(slot) && !Calls(equipMenu);
        tab.Piece.SetWornInfo(slot);
    }

    /// <summary>Something waits there. One slot calls after the other: nobody is sent to and fro.</summary>
    static bool Calls(Equip slot) => slot == NextForged && IsForgeReady || CalledHeap(slot) >= 0;

    void LayChest() => Fill(chest!, () =>
    {
        int last = Slots.Any(slot => IsOwned(slot, PieceW)) ? 0 : 1;
        Area[] cells = [.. chest!.Inside.Cells(order.Length - last, 28, 40)];
        foreach (var (i, piece) in order.Index().Skip(last))
        {
            var slot = chest.Add(new ItemUI(cells[0]) { Name = $"{piece}", Tap = () => Button_SelectEquip(piece) });
            Live(() =>
            {
                bool without = !IsOwned(equipMenu, PieceW); // then the others move up
                slot.Active = piece != PieceW || !without;
                slot.At = cells[Math.Max(0, i - (without ? 1 : 0))].At;
                ShowPiece(slot, piece);
            });
        }
    });

    void ShowPiece(ItemUI slot, int piece)
    {
        int spare = GetCount(equipMenu, piece);
        bool worn = piece == menuData.index, chosen = piece == selectIndex;
        slot.SetEquipInfo(equipMenu, piece, spare > 0 ? spare : -1, true);
        slot.IsDot = piece == CalledHeap(equipMenu) && !(IsMenuActive(Menu.Combine) && IsHeapHere); // there is the way to it
        if (worn) slot.SetActiveTitle(Word.Name.InEquip); // beside the grade, so after it is known
        (slot.IsActive, slot.IsSelect, slot.IsFade) = (worn, chosen, spare < 0);
    }

    /// <summary>The tab's page, and the tabs themselves when other things can be done now.</summary>
    void LayPanel()
    {
        var now = Enum.GetValues<Menu>().Where(IsMenuActive).ToArray();
        if (now.SequenceEqual(menus)) segments!.Choose(Array.IndexOf(menus, infoMenu));
        else Fill(tabs!, () =>
        {
            menus = now;
            segments = tabs!.Add(new Segments(tabs.Inside, [.. now.Select(NameOf)], Array.IndexOf(now, infoMenu), i => Button_SelectMenu(menus[i]), 38));
            Live(() =>
            {
                for (int i = 0; i < now.Length; i++)
                {
                    segments.SetDot(i, now[i] != infoMenu && HasDot(now[i]));
                    segments.SetLocked(i, WhyClosed(now[i]) != null);
                }
            });
        });
        Fill(panel!, () =>
        {
            var room = panel!.Inside;
            switch (infoMenu)
            {
                case Menu.Info: LayInfo(panel, room); break;
                case Menu.Upgrade: LayUpgrade(panel, room); break;
                case Menu.Combine: LayCombine(panel, room); break;
                case Menu.Craft: LayCraft(panel, room); break;
                case Menu.Transcend: LayTranscend(panel, room); break;
            }
        });
    }

    static Words NameOf(Menu menu) => menu switch
    {
        Menu.Upgrade => Upgrade, Menu.Combine => Combine, Menu.Craft => Craft, Menu.Transcend => Transcend, _ => Word.Label.Info,
    };

    bool HasDot(Menu menu) => menu switch
    {
        Menu.Combine => IsHeapHere,
        Menu.Info => RedDot.RedDotCheck(RedDot.Type.Equip_Info),
        Menu.Upgrade => RedDot.RedDotCheck(RedDot.Type.Equip_Upgrade),
        Menu.Craft => RedDot.RedDotCheck(RedDot.Type.Equip_Craft),
        Menu.Transcend => RedDot.RedDotCheck(RedDot.Type.Equip_Transcend),
        _ => false,
    };
}
