namespace Scene;

public partial class Growth
{
    /// <summary>The tools on the bench, and what a draw has brought.</summary>
    sealed partial class LabPage
    {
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
