using static Single.Logic;
using static Single.Word.Label;

namespace Scene;

/// <summary>What the right side shows: one page for each thing that can be done.</summary>
public partial class Equipment
{
    void LayShown(Control on, Area area)
    {
        var head = on.Add(new PieceHead(area, "#ffd25e"));
        Live(() => head.Show(Resource.GetEquipIcon(equipMenu, selectIndex), Word.GetEquipName(equipMenu, selectIndex, menuAddData?.level ?? -1),
            GetGrade(selectIndex), selectIndex == menuData.index, Spare));
    }

    static string LevelText(int level) => Word.GetLevel(level - 1);
    StatInfo Main(int level) => EquipInfo.defaultInfo with { value = EquipInfo.DefaultValue(level) };

    /// <summary>All that the piece gives, and what its slot was raised by: that counts only with the last piece.</summary>
    StatInfo[] Stats() => [Main(Level), .. EquipInfo.addInfo, .. menuAddData?.transcend is >= 0 and var step ? [Transcends[step].transcendInfo] : (StatInfo[])[]];

    void LayInfo(Control on, Area room)
    {
        LayShown(on, room.CutTop(330, 32));
        bool lasts = GetGrade(selectIndex) == Item.Grade.W, breaks = GetGrade(selectIndex) == Item.Grade.U;
        var deeds = room.CutBottom(124, 26).Columns(lasts ? 1 : breaks ? 3 : 2, 20);
        var equip = on.Add(new Button(deeds[^1], Deed.Yes, Word.Label.Equip, em: 44) { Name = "Equip", Tap = Button_Equip });
        Live(() => equip.Off(Owned ? Word.Name.InEquip : Word.Sentence.Popup_NoEquip, !Owned || selectIndex == menuData.index));
        if (!lasts)
        {
            var bolt = on.Add(new LockButton(deeds[0], Button_Lock));
            Live(() => bolt.Locked = IsLock(equipMenu, selectIndex));
        }
        if (breaks)
        {
            var apart = on.Add(new Button(deeds[1], Deed.Warn, Word.Label.Break, em: 40) { Name = "Break", Tap = Button_Break });
            Live(() => apart.Off(IsLock(equipMenu, selectIndex) ? Word.Sentence.Popup_LockEquip : Word.Sentence.Popup_NoEquip, !IsBreakable));
        }
        var card = on.Add(new Card(room, pad: 30));
        var stats = card.Add(new StatPanel(card.Room, 5, 40));
        stats.SetTitle(StatPanel.Title.Equip, "");
        Live(() =>
        {
            var all = Stats();
            stats.SetStat(all);
            stats.SetStatColor(InkOf(Owned, selectIndex == menuData.index));
            if (all.Length > 1 + EquipInfo.addInfo.Length && (selectIndex, menuData.index) != (PieceW, PieceW)) stats.SetStatColor(all.Length - 1, Theme.Soft);
        });
    }

    void LayUpgrade(Control on, Area room)
    {
        LayShown(on, room.CutTop(330, 32));
        var head = room.CutTop(64, 12);
        var gain = on.Add(new Text(head, "", 60, Side.Right, Theme.Good, loud: true) { Name = "Gained" });
        var level = on.Add(new Text(head, "", 50, loud: true) { Name = "Level" });
        Bar[] points = [.. room.CutTop(36, 14).Columns(EquipMaxExp, 10).Select(place => on.Add(new Bar(place, "gold", paper: true)))];
        on.Add(new Lines(room.CutTop(50, 12), Word.GetEquipUpgradeDis(equipMenu), 30, ink: Theme.Soft));

        var deed = room.CutBottom(140, 24);
        forge = on.Add(new Button(deed.CutRight(deed.W * .53f, 30), Deed.Yes, Upgrade, "Sign/up", 54, $"×{EquipMaxExp}") { Name = "Upgrade", Repeats = true, Tap = Button_MaxUpgrade });
        var cost = on.Add(new CostPanel(deed, 42));
        cost.SetItemIcon(Item.Name.Stone);

        var card = on.Add(new Card(room, pad: 30));
        Gain[] stats = [.. card.Room.Rows(3, 4).Select(row => card.Add(new Gain(row)))];
        Live(() =>
        {
            level.Text = IsForged ? $"{LevelText(Level)} MAX" : LevelText(Level);
            if (gained > 0 && gain.Text != $"+{gained}") gain.Punch(.3f, .2);
            gain.Text = gained > 0 ? $"+{gained}" : "";
            for (int i = 0; i < EquipMaxExp; i++) points[i].Share = IsForged || i < menuAddData!.exp ? 1 : 0;
            forge!.Off(!Owned ? Word.Sentence.Popup_NoEquip : IsForged ? Word.Sentence.Popup_NoFurther : Word.GetLack(Item.Name.Stone), !Owned || Affordable < 1);
            forge.IsDot = Owned && Affordable > 0 && equipMenu == NextForged;
            int steps = Math.Max(1, Affordable);
            forge.Above = IsForged ? "" : $"×{steps}";
            cost.Active = Owned && !IsForged;
            if (cost.Active) cost.SetItemCostText(Item.Name.Stone, steps * GetEquipCost(Level));
            StatInfo[] all = [Main(Level), .. EquipInfo.addInfo];
            for (int i = 0; i < stats.Length; i++)
            {
                stats[i].Active = i < all.Length;
                if (!stats[i].Active) continue;
                stats[i].NameLabel.Text = Word.GetStatName(all[i].stat);
                stats[i].Set(Word.GetStatValue(all[i]), i == 0 && !IsForged ? Word.GetStatValue(Main(Level + 1)) : null);
            }
        });
    }

    /// <summary>Light over the piece that has just been made or raised.</summary>
    void Celebrate()
    {
        var at = panel!.Front<ItemUI>($"{equipMenu}")?.Area.Middle ?? new(165); // where it is the only one, its picture in the corner
        panel.Add(new Controller.SkeletonControllerUI("UpgradeFlash") { At = at, Zoom = 2 }).Burn("animation");
    }
}
