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
                draw.Off(Word.GetLack(Item.Name.LightCrystal), !draw.IsDot);
                foreach (var (slot, i) in tools.Select((slot, i) => (slot, i)))
                {
                    slot.SetLabToolInfo(i, Data.LabToolList[i]);
                    slot.IsFade = Data.LabToolList[i] < 0;
                }
            });
        }
    }
}
