using static Single.Word.Label;

namespace Scene;

/// <summary>The pages on which pieces are made of others.</summary>
public partial class Equipment
{
    void LayCombine(Control on, Area room)
    {
        bool last = selectIndex == PieceL;
        if (last) // the choice and its words need the room of the piece
            on.Add(new Segments(room.CutTop(92, 26), [Equip_Better, Word.Info.Item_EquipChoiceTicket], isChoiceCombine ? 1 : 0, i => Button_SetCombineMenu(i == 1), 36) { Name = "Into" });
        else LayShown(on, room.CutTop(270, 20));
        var deeds = room.CutBottom(130, 26).Columns(2, 24);
        var all = on.Add(new Button(deeds[0], Deed.No, Word.Info.Popup_AllEquipCombine, em: 46) { Name = "CombineAll", Tap = Button_AllCombine });
        Live(() =>
        {
            all.Off(Word.Sentence.Popup_NoEquip, !CanCombineAny);
            all.IsDot = IsHeapHere && !last;
        });
        var deed = on.Add(new Button(deeds[1], Deed.Yes, Combine, em: 52) { Name = "Combine", Tap = Button_Combine });
        Words told = !last ? Word.GetSplitDis(Word.Sentence.CharmCombineDis, $"{CombineStep}") : isChoiceCombine ? Word.GetWordDis(Word.Info.Item_EquipChoiceTicket) : Equip_CombineDis;
        on.Add(new Lines(room.CutBottom(100, 20), told, 36, Side.Centre, Theme.Soft, middle: true));

        fuse = on.Add(new FusePanel(room, Spare, CombineStep, (slot, many) => slot.SetEquipInfo(equipMenu, selectIndex, many, true), (slot, many) =>
        {
            if (isChoiceCombine) slot.SetItemInfo(Item.Name.EquipChoiceTicket, many);
            else slot.SetInfo(Popup.GetEquipUI(equipMenu, last ? -1 : selectIndex + 1, many));
        }));
        deed.Off(Word.Sentence.Popup_NoEquip, MostCombines < 1);
        Live(() => deed.IsDot = IsHeapHere && last);
    }

    /// <summary>Both pieces of grade U become the last one, once for every slot.</summary>
    void LayCraft(Control on, Area room)
    {
        LayShown(on, room.CutTop(330, 28));
        var foot = room.CutBottom(140, 24);
        var deed = on.Add(new Button(foot.CutRight(foot.W * .45f, 30), Deed.Yes, Craft, em: 56) { Name = "Craft", Tap = Button_Craft });
        Live(() => deed.Deed = (deed.IsDot = IsCraftable(equipMenu)) ? Deed.Yes : Deed.No);
        Live(on.Add(new PieceCost(foot, CraftCost(equipMenu))).UpdatePanel);

        var well = on.Add(new Well(room.CutBottom(200, 24), 22));
        Equip[] open = [.. Slots.Where(slot => !IsOwned(slot, PieceW))];
        foreach (var (slot, place) in open.Zip(well.Room.Squares(Math.Max(1, open.Length), 40)))
        {
            var piece = well.Add(new ItemUI(place, Popup.GetEquipUI(slot, PieceW, -1)) { Name = $"{slot}", IsSelect = slot == equipMenu });
            piece.Tap = () => { if (slot != equipMenu) Choose(Menu.Craft, slot, PieceW); };
            Live(() => piece.IsDot = IsCraftable(slot) && !IsCraftable(equipMenu));
        }

        var card = on.Add(new Card(room, pad: 24));
        Logic.StatInfo[] stats = [Main(Level), .. EquipInfo.addInfo];
        if (menuAddData != null) stats = [.. stats, BeforeStars];
        foreach (var (row, stat) in card.Room.Rows(stats.Length, 0).Zip(stats)) card.Add(new Gain(row, Word.GetStatName(stat.stat), Word.GetStatValue(stat)));
    }

    /// <summary>The last weapon and armor rise on, star by star.</summary>
    void LayTranscend(Control on, Area room)
    {
        var well = on.Add(new Well(room.CutTop(250, 28), 26));
        Equip[] raised = [.. Slots.Where(Data.equipAddDictionary.ContainsKey)];
        foreach (var (slot, place) in raised.Zip(well.Room.Squares(raised.Length, 60)))
        {
            var piece = well.Add(new ItemUI(place, Popup.GetEquipUI(slot, PieceW, -1)) { Name = $"{slot}", IsSelect = slot == equipMenu });
            piece.SetStarCount(Data.equipAddDictionary[slot].transcend);
            piece.Tap = () => { if (slot != equipMenu) Choose(Menu.Transcend, slot, PieceW); };
            Live(() => piece.IsDot = IsTranscendable(slot) && !IsTranscendable(equipMenu));
        }

        int now = menuAddData!.transcend;
        if (NextTranscend is not { } next) { LayStep(on, room.Inner(room.W * .6f, room.H), now, true); return; }
        var foot = room.CutBottom(140, 26);
        var deed = on.Add(new Button(foot.CutRight(foot.W * .5f, 30), Deed.Yes, Transcend, "Menu/Star", 50) { Name = "Transcend", Tap = Button_Transcend });
        Live(() =>
        {
            deed.IsDot = CanPayEquip(next.transcendCost);
            deed.Off(RefusalOf(next.transcendCost) ?? Word.Sentence.Popup_NoEquip, !deed.IsDot);
        });
        Live(on.Add(new PieceCost(foot, next.transcendCost)).UpdatePanel);
        on.Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = room.Inner(80, 80) });
        var two = room.Columns(2, 110);
        LayStep(on, two[0], now, false);
        LayStep(on, two[1], now + 1, true);
    }

    /// <summary>What its stars will raise.</summary>
    Logic.StatInfo BeforeStars => Transcends[0].transcendInfo with { value = 0f };

    /// <summary>The last piece with so many stars, counted from 0, and what they give.</summary>
    void LayStep(Control on, Area area, int star, bool chosen)
    {
        var stat = star >= 0 ? Transcends[star].transcendInfo : BeforeStars;
        var card = on.Add(new Card(area, chosen ? "card-chosen" : "card", 26));
        var room = card.Room;
        card.Add(new Text(room.CutBottom(70, 6), Word.GetStatValue(stat), 62, Side.Centre, chosen ? Theme.Good : Theme.Ink, loud: true));
        card.Add(new Caption(room.CutBottom(80, 14), Word.GetStatName(stat.stat), 38, ink: Theme.Soft));
        card.Add(new StarGrid(room.CutBottom(64, 14), Transcends.Length) { Count = star });
        card.Add(new ItemUI(room, Popup.GetEquipUI(equipMenu, PieceW, -1)));
    }
}
