using static Single.Word.Label;

namespace Scene;

public partial class Charm
{
    Control? panel;
    Segments? segments;
    FusePanel? fuse;

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Word.Name.Contents_Charm, Button_CloseScene));
        foreach (var (kind, place) in Kinds.Zip(room.CutLeft(256, 20).Rows(4, 18)))
        {
            var tab = on.Add(new PieceTab(place, Word.GetCharmTypeName(kind)) { Name = $"{kind}", Tap = () => Button_SelectType(kind) });
            Live(() => { (tab.Chosen, tab.IsDot) = (kind == charmMenu, MakesBetter(kind) && !MakesBetter(charmMenu)); tab.Piece.SetCharmInfo(kind, Data.charmDictionary[kind].index, -1, false); });
        }

        var left = on.Add(new Sheet(room.CutLeft(room.W * .5f, 30)));
        var inside = left.Room;
        var best = left.Add(new Button(inside.CutBottom(124, 34).Inner(760, 124), Deed.Yes, EquipBest, "Sign/shield", 46) { Name = "Best", Tap = Button_AllEquip });
        Live(() =>
        {
            best.IsDot = !IsBestCharm;
            best.Off(Word.Sentence.Popup_BestWorn, !best.IsDot);
        });
        foreach (var (cell, piece) in inside.Cells(FinalIndex + 1, 28, 40).Select((cell, i) => (cell, FinalIndex - i)))
        {
            var slot = left.Add(new ItemUI(cell) { Name = $"{piece}", Tap = () => Button_SelectEquip(piece) });
            Live(() => ShowPiece(slot, piece));
        }

        var right = on.Add(new Sheet(room));
        inside = right.Room;
        segments = right.Add(new Segments(inside.CutTop(92, 26), [Word.Label.Info, Word.Label.Combine], (int)infoMenu, i => Button_SelectMenu((Menu)i), 38) { Name = "Menus" });
        Live(() => segments.SetDot((int)Menu.Combine, infoMenu != Menu.Combine && MakesBetter(charmMenu)));
        panel = right.Add(new Control { Name = "Panel", Area = inside });
        LayPanel();
    }

    void ShowPiece(ItemUI slot, int piece)
    {
        int spare = GetCount(charmMenu, piece);
        slot.SetCharmInfo(charmMenu, piece, spare > 0 ? spare : -1, true);
        bool worn = piece == menuData.index;
        if (worn) slot.SetActiveTitle(Word.Name.InEquip); // beside the grade, so after it is known
        (slot.IsActive, slot.IsSelect, slot.IsFade) = (worn, piece == selectIndex, spare < 0);
    }

    void LayPanel() => Fill(panel!, () =>
    {
        segments!.Choose((int)infoMenu);
        var room = panel!.Inside;
        if (infoMenu == Menu.Info) LayInfo(panel, room); else LayCombine(panel, room);
    });

    void LayShown(Control on, Area area)
    {
        var head = on.Add(new PieceHead(area, "#e0b0ff"));
        Live(() => head.Show(Resource.GetCharmIcon(charmMenu, selectIndex), Word.GetCharmName(charmMenu, selectIndex), CharmInfo.grade, selectIndex == menuData.index, Spare));
    }

    void LayInfo(Control on, Area room)
    {
        LayShown(on, room.CutTop(330, 32));
        var deeds = room.CutBottom(124, 26).Columns(2, 20);
        var bolt = on.Add(new LockButton(deeds[0], Button_Lock));
        var equip = on.Add(new Button(deeds[1], Deed.Yes, Equip, em: 44) { Name = "Equip", Tap = Button_Equip });
        var card = on.Add(new Card(room, pad: 30));
        var stats = card.Add(new StatPanel(card.Room, 4, 40));
        stats.SetTitle(StatPanel.Title.Equip, "");
        Live(() =>
        {
            bolt.Locked = IsLock(charmMenu, selectIndex);
            equip.Off(Owned ? Word.Name.InEquip : Word.Sentence.Popup_NoEquip, !Owned || selectIndex == menuData.index);
            stats.SetStat([CharmInfo.defaultInfo, CharmInfo.addInfo]);
            stats.SetStatColor(InkOf(Owned, selectIndex == menuData.index));
        });
    }

    void LayCombine(Control on, Area room)
    {
        LayShown(on, room.CutTop(270, 20));
        if (selectIndex is >= StartExchangeIndex and < FinalIndex)
            on.Add(new Segments(room.CutTop(92, 20), [Equip_Better, Exchange], isExchangeCombine ? 1 : 0, i => Button_SetCombineMenu(i == 1), 36) { Name = "Into" });
        var deeds = room.CutBottom(130, 26).Columns(2, 24);
        var all = on.Add(new Button(deeds[0], Deed.No, Word.Info.Popup_AllCharmCombine, em: 46) { Name = "CombineAll", Tap = Button_AllCombine });
        Live(() =>
        {
            all.Off(Word.Sentence.Popup_NoEquip, !CanCombineAny);
            all.IsDot = MakesBetter(charmMenu);
        });
        var deed = on.Add(new Button(deeds[1], Deed.Yes, isExchangeCombine ? Exchange : Word.Label.Combine, em: 52) { Name = "Combine", Tap = Button_Combine });
        deed.Off(Word.Sentence.Popup_NoEquip, Spare < CombineStep);
        on.Add(new Lines(room.CutBottom(60, 18), isExchangeCombine ? Charm_ExchangeDis : Word.GetSplitDis(Word.Sentence.CharmCombineDis, $"{CombineStep}"), 36, Side.Centre, Theme.Soft, middle: true));
        fuse = on.Add(new FusePanel(room, Spare, CombineStep, (slot, many) => slot.SetCharmInfo(charmMenu, selectIndex, many, true), (slot, many) =>
            slot.SetCharmInfo(isExchangeCombine ? OtherKind(charmMenu) : charmMenu, isExchangeCombine ? selectIndex : selectIndex + 1, many, false)));
    }
}
