using static Single.Word.Label;

namespace Scene;

public partial class Growth
{
    /// <summary>The inventions: one is looked at, one is carried.</summary>
    sealed partial class LabPage
    {
        void LayItems(Area room)
        {
            LayInfo(room.CutRight(600, 30));
            var foot = room.CutBottom(116, 22);
            view!.Add(new Button(foot.CutLeft(300, 20), Deed.Plain, Word.Label.Odds, "Sign/help", 38) { Name = "Odds", Tap = () => Popup.LabItemRatePopup(labItemIndex) });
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
                    (slot.IsFade, slot.IsSelect) = (own.itemCount < 0, item == labItemIndex);
                    (slot.IsActive, slot.IsDot) = (item == templabItemIndex, Calls(item) && !Calls(labItemIndex)); // one after the other
                });
            }
            Hub.Live(() =>
            {
                cost.CheckItemCostText(Item.Name.CreationStone, LabItemDrawCost);
                draw.IsDot = LabItemDrawAble;
                draw.Off(Word.GetLack(Item.Name.CreationStone), !draw.IsDot);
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
                count.Text = Owned ? Word.GetSpareCountDis(Own.itemCount) : "";
                stars.Count = Owned ? Own.itemLevel : -1;
                text.Text = Word.GetLabItemDis(item, Resource.GetColor(Resource.CustomColor.Yellow));
                var stat = Logic.LabItemLevelInfo.GetStat(item, Own.itemLevel);
                owned.NameLabel.Text = Word.GetStatName(stat.stat);
                owned.Set(Word.GetStatValue(stat));
                owned.Alpha = Owned ? 1 : .5f;
                equip.Text = worn ? Word.GetName(Word.Name.InEquip) : Word.GetLabel(Word.Label.Equip);
                equip.IsDot = LabItemMissing(templabItemIndex, item);
                equip.Off(worn ? Word.Name.InEquip : Word.Sentence.Popup_NoItem, worn || !Owned);
                upgrade.Off(full ? Word.Sentence.Popup_NoFurther : Word.Sentence.Popup_NoItem, full || !Owned);
                upgrade.IsDot = LabItemUpgradeAble(item);
                upgrade.Deed = upgrade.IsDot ? Deed.Yes : Deed.No;
            });
        }

        bool Calls(int item) => LabItemUpgradeAble(item) || LabItemMissing(templabItemIndex, item);

        void OpenUpgrade()
        {
            Click();
            int item = labItemIndex, level = Own.itemLevel, cost = Logic.LabItemLevelInfo.GetCost(item, level + 1);
            var window = new NextLevel(Button_GoLabItemUpgrade, (info, next) => info.SetLabItemInfo(item, level + next));
            var piece = window.Price.Inner(360, window.Price.H);
            window.Add(new ItemUI(piece.CutLeft(piece.H, 20), Popup.GetLabItemUI(item, -1, -1)));
            window.Add(new Text(piece, Word.GetEnough(Own.itemCount, cost), 46, loud: true));
            window.Yes.Off(Word.Sentence.Popup_NoItem, !LabItemUpgradeAble(item));
            Hub.Open(window);
        }

        void Flash(int item, string clip) { if (view?.Find<ItemUI>($"Item{item}") is { } slot) Flash(slot, clip); }

        /// <summary>On a level's row it burns about the number.</summary>
        static void Flash(Control on, string clip) =>
            on.Add(new Controller.SkeletonControllerUI("UpgradeFlash") { Area = new(on.Height / 2, on.Height / 2, 0, 0), Zoom = on.Height / 176 }).Burn(clip);
    }
}
