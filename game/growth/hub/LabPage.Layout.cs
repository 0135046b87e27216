using static Single.Word.Label;

namespace Scene;

public partial class Growth
{
    sealed partial class LabPage
    {
        public override Item.Name[] Money => [Item.Name.Coin, Item.Name.CreationStone, Item.Name.LightCrystal, Item.Name.Dia];
        public override Popup.Hint[] Help =>
        [
            new("Item/LightCrystal", Lab_Draw, Help_LabToolDis),
            new("Item/CreationStone", Lab_Item, Help_LabItemDis),
            new("Menu/Laboratory", Lab_Level, Help_LabLevelDis),
        ];

        Control? view;
        ItemUI[] tools = [];

        public override void Lay(Control on, Area room)
        {
            LayBench(on, room.CutTop(270, 24));
            var modes = on.Add(new Segments(room.CutTop(88, 22), [Lab_Item, Lab_Level], LabItemMode ? 0 : 1, Button_LabMenu, 40) { Name = "Views" });
            Hub.Live(() => { modes.SetDot(0, !LabItemMode && LabDotCheck(true)); modes.SetDot(1, LabItemMode && LabDotCheck(false)); });
            view = on.Add(new Control { Name = "View", Area = room });
            LayView();
        }

        void LayView() => Hub.Fill(view!, () => { if (LabItemMode) LayItems(view!.Inside); else LayLevels(view!.Inside); });

        void LayBench(Control on, Area area)
        {
            var bench = on.Add(new Well(area, 26));
            var room = bench.Room;
            var deed = room.CutRight(460, 30);
            var cost = bench.Add(new CostPanel(deed.CutTop(70, 14), 42, Side.Centre));
            cost.SetItemIcon(Item.Name.LightCrystal);
            var draw = bench.Add(new Button(deed, Deed.No, Lab_Draw, "Menu/RandomShop", 46) { Name = "DrawTool", Tap = Button_LabToolDraw });
            var total = bench.Add(new Caption(room.CutLeft(330, 20), "", 44, Side.Left));
            tools = [.. room.Squares(Data.LabToolList.Count, 26).Select((cell, i) => bench.Add(new ItemUI(cell) { Name = $"Tool{i}", Tap = () => Button_LabTool(i) }))];
            Hub.Live(() =>
            {
                total.Text = Word.GetSplitDis(Word.Sentence.TotalLabToolLevel, $"{Logic.TotalLabToolLevel}");
                cost.CheckItemCostText(Item.Name.LightCrystal, LabToolDrawCost);
                draw.IsDot = Item.IsOrMore(Item.Name.LightCrystal, LabToolDrawCost);
                draw.Off(Word.Sentence.Popup_NoItem, !draw.IsDot);
                foreach (var (slot, i) in tools.Select((slot, i) => (slot, i)))
                {
                    slot.SetLabToolInfo(i, Data.LabToolList[i]);
                    slot.IsFade = Data.LabToolList[i] < 0;
                }
            });
        }

        // ---- inventions
        void LayItems(Area room)
        {
            LayInfo(room.CutRight(600, 30));
            var foot = room.CutBottom(116, 22);
            view!.Add(new Button(foot.CutLeft(300, 20), Deed.Plain, Word.Label.Odds, "Sign/help", 38) { Name = "Odds", Tap = Popup.LabItemRatePopup });
            var draw = view.Add(new Button(foot.CutRight(480, 24), Deed.No, Word.Label.Draw, "Menu/RandomShop", 46) { Name = "DrawItem", Tap = Button_LabItemDraw });
            var cost = view.Add(new CostPanel(foot, 40, Side.Right));
            cost.SetItemIcon(Item.Name.CreationStone);
            foreach (var (cell, item) in room.Cells(Logic.MaxLabItemCount).Select((cell, i) => (cell, i)))
            {
                var slot = view.Add(new ItemUI(cell) { Name = $"Item{item}", Tap = () => Button_LabItem(item) });
                Hub.Live(() =>
                {
                    var own = Data.LabItemList[item];
                    slot.SetLabItemInfo(item, own.itemCount < 0 ? -1 : own.itemLevel, -1);
                    if (item == templabItemIndex) slot.SetActiveTitle(Word.Name.InEquip);
                    (slot.IsFade, slot.IsSelect, slot.IsActive, slot.IsDot) = (own.itemCount < 0, item == labItemIndex, item == templabItemIndex, LabItemUpgradeAble(item));
                });
            }
            Hub.Live(() =>
            {
                cost.CheckItemCostText(Item.Name.CreationStone, LabItemDrawCost);
                draw.IsDot = Item.IsOrMore(Item.Name.CreationStone, LabItemDrawCost);
                draw.Off(Word.Sentence.Popup_NoItem, !draw.IsDot);
            });
        }

        /// <summary>The invention that is looked at.</summary>
        void LayInfo(Area area)
        {
            var well = view!.Add(new Well(area, 30));
            var room = well.Room;
            var head = room.CutTop(190, 10);
            well.Add(new Glow(head.MidX, head.MidY, 170, "#ffe27a", .8f));
            var icon = well.Add(new Picture { Name = "Icon", Area = head.Square });
            var name = well.Add(new Caption(room.CutTop(54, 6), "", 46));
            var line = room.CutTop(40, 10);
            var count = well.Add(new Text(line.CutRight(190, 10), "", 32, Side.Right, Theme.Soft));
            var stars = well.Add(new StarGrid(line));
            var deeds = room.CutBottom(104, 16).Columns(2, 16);
            var equip = well.Add(new Button(deeds[0], Deed.No, Word.Label.Equip, em: 38) { Name = "Equip", Tap = Button_LabItemEquip });
            var upgrade = well.Add(new Button(deeds[1], Deed.Yes, Upgrade, em: 40) { Name = "Upgrade", Tap = OpenUpgrade });
            var card = well.Add(new Card(room.CutBottom(66, 14), pad: 14));
            var owned = card.Add(new Gain(card.Room, em: 30));
            var text = well.Add(new Lines(room, "", 38, Side.Centre, middle: true));
            Hub.Live(() =>
            {
                int item = labItemIndex;
                bool worn = item == templabItemIndex, full = Own.itemLevel >= Logic.LabItemLevelInfo.GetMaxLevel(item);
                (icon.Sprite, icon.Alpha) = (Resource.GetLabItemIcon(item), Owned ? 1 : .5f);
                name.Text = Word.GetLabItemName(item);
                count.Text = Word.GetSpareCountDis(Own.itemCount);
                stars.Count = Owned ? Own.itemLevel : -1;
                text.Text = Word.GetLabItemDis(item, Resource.GetColor(Resource.CustomColor.Yellow));
                var stat = Logic.LabItemLevelInfo.GetStat(item, Own.itemLevel);
                owned.NameLabel.Text = Word.GetStatName(stat.stat);
                owned.Set(Word.GetStatValue(stat));
                owned.Alpha = Owned ? 1 : .5f;
                equip.Text = worn ? Word.GetName(Word.Name.InEquip) : Word.GetLabel(Word.Label.Equip);
                equip.Off(worn ? Word.Name.InEquip : Word.Sentence.Popup_NoItem, worn || !Owned);
                upgrade.Off(full ? Word.Sentence.Popup_NoFurther : Word.Sentence.Popup_NoItem, full || !Owned);
                upgrade.IsDot = LabItemUpgradeAble(item);
            });
        }

        void OpenUpgrade()
        {
            Click();
            int item = labItemIndex, level = Own.itemLevel, cost = Logic.LabItemLevelInfo.GetCost(item, level + 1);
            var window = new NextLevel(Button_GoLabItemUpgrade, (info, next) => info.SetLabItemInfo(item, level + next));
            var piece = window.Price.Inner(360, window.Price.H);
            window.Add(new ItemUI(piece.CutLeft(piece.H, 20), Popup.GetLabItemUI(item, -1, -1)));
            window.Add(new Text(piece, $"{Word.GetColorString($"{Own.itemCount}", Resource.GetEnableColor(Own.itemCount >= cost))} / {cost}", 46, loud: true));
            window.Yes.Off(Word.Sentence.Popup_NoItem, !LabItemUpgradeAble(item));
            Hub.Open(window);
        }

        void Flash(int item) { if (view?.Find<ItemUI>($"Item{item}") is { } slot) Flash(slot, "animation"); }

        static void Flash(ItemUI slot, string clip)
        {
            var light = slot.Add(new Controller.SkeletonControllerUI("UpgradeFlash") { Area = new(slot.Width / 2, slot.Height / 2, 0, 0), Zoom = slot.Width / 176 });
            light.SetAnimation(clip, 1, null, light.Destroy);
        }

        // ---- levels
        void LayLevels(Area room)
        {
            int next = Data.LabLevel + 1;
            int[] all = [.. Enumerable.Range(0, Logic.MaxLabLevel)];
            var list = view!.Add(new Listing<int>(() => all, LayLevel) { Name = "Levels", Area = room with { W = room.W - 30 }, Tall = (room.H - 4 * 18) / 5, Gap = 18 });
            list.Show(Math.Min(next + 2, all.Length - 1));
        }

        Control LayLevel(int level, Area area)
        {
            int next = Data.LabLevel + 1;
            bool done = level < next, now = level == next;
            var info = Logic.LabLevelInfoList[level];
            var card = new Card(area, done ? "card-done" : now ? "card-chosen" : "card", 22);
            var room = card.Room;
            var mark = card.Add(new Picture { Piece = done ? "round-off" : now ? "round-yes" : "round-plain", Area = room.CutLeft(room.H, 30).Inner(112, 112) });
            mark.Add(new White(new(0, -4, 112, 112), $"{level + 1}", 56, Side.Centre));
            var deed = room.CutRight(360, 24);
            if (done) card.Add(new Picture { Piece = "Sign/+check", Alpha = .5f, Area = deed.Inner(84, 84) });
            else
            {
                var need = card.Add(new Lines(deed, Word.GetNeedLabLevel(info.TotalLevel), 34, Side.Centre, Theme.Soft, middle: true));
                var up = card.Add(new Button(deed.Inner(360, 112), Deed.Yes, Word.Label.LevelUp, em: 46) { Name = "LabLevel", Tap = Button_GoLabLevel });
                var price = card.Add(new PieceCost(room.CutRight(500, 30), info.EquipCost));
                Hub.Live(card, () =>
                {
                    up.Active = now && LabLevelOpen;
                    need.Active = !up.Active;
                    up.IsDot = up.Active && LabDotCheck(false);
                    up.Off(Word.Sentence.Popup_NoEquip, !up.IsDot);
                    price.UpdatePanel();
                });
            }
            card.Add(new Text(room.CutRight(190, 10), Word.GetStatValue(info.Stat), 50, Side.Right, done ? "#a88aa0" : Theme.Good, loud: true));
            card.Add(new Caption(room, Word.GetStatName(info.Stat.stat), 42, Side.Left, done ? "#a88aa0" : Theme.Ink));
            return card;
        }

        // ---- tools
        void Button_LabTool(int slot)
        {
            if (Data.LabToolList[slot] is not (>= 0 and var grade)) return;
            Click();
            var window = new Dialog(Word.Name.LabTool, 900, 900) { Name = "LabTool" };
            LayTool(window, window.Room, slot, grade, true, 0);
            Hub.Open(window);
        }

        /// <summary>The new tool beside the old one: the better stays, the other is taken apart.</summary>
        void LabToolResultPopup(DrawnTool drawn)
        {
            Sound.PlayUI(Sound.UI.UI_GradeUpSound);
            var window = new Dialog(Word.Sentence.DrawResult, drawn.Before < 0 ? 900 : 1580, 1020) { Name = "LabTool" };
            window.Deeds(Word.Name.Confirm, () => window.Leave?.Invoke());
            if (drawn.Before < 0) LayTool(window, window.Room, drawn.Slot, drawn.Grade, true, 0);
            else
            {
                var two = window.Room.Columns(2, 120);
                LayTool(window, two[0], drawn.Slot, drawn.Before, !drawn.IsBetter, drawn.Crystal);
                LayTool(window, two[1], drawn.Slot, drawn.Grade, drawn.IsBetter, drawn.Crystal);
                window.Add(new Picture { Piece = "Sign/+arrow", Alpha = .5f, Area = window.Room.Inner(90, 90) });
            }
            Hub.Open(window);
            Hub.SetPopupCloseAction(() =>
            {
                if (drawn.IsBetter) Flash(tools[drawn.Slot], "Effect3");
                if (drawn.Crystal > 0) Popup.GetItemPopUp(null, Popup.GetItemUI(Item.Name.CreationStone, drawn.Crystal, Popup.Frame.Item));
            });
        }

        static void LayTool(Dialog on, Area area, int slot, int grade, bool stays, int crystal)
        {
            var card = on.Add(new Card(area, stays ? "card-chosen" : "card", 30));
            var room = card.Room;
            card.Add(new Caption(room.CutTop(56, 16), Word.GetLabToolName(slot), 44));
            var foot = room.CutBottom(92, 14);
            card.Add(new Gain(room.CutBottom(60, 10), Word.GetStatName(Logic.StatName.LabDef), Word.GetStatValue(Logic.LabToolInfoList[grade].stat)));
            card.Add(new ItemUI(room.Square.In(10), Popup.GetLabToolUI(slot, grade)));
            if (stays) card.Add(new Tag(Word.Name.InEquip, foot.MidX, foot.MidY, 40, true, Side.Centre));
            else card.Add(new Text(foot, $"<icon=Item/CreationStone>+{crystal}", 52, Side.Centre, Theme.Good, loud: true));
        }
    }
}
