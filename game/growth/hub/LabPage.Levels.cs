namespace Scene;

public partial class Growth
{
    /// <summary>What the laboratory itself gives, level by level.</summary>
    sealed partial class LabPage
    {
        void LayLevels(Area room)
        {
            int next = Data.LabLevel + 1;
            int[] all = [.. Enumerable.Range(0, Logic.MaxLabLevel)];
            var list = view!.Add(new Listing<int>(() => all, LayLevel) { Name = "Levels", Area = room with { W = room.W - 30 }, Tall = (room.H - 4 * 18) / 5, Gap = 18 });
            list.Offset = (next - 2) * (list.Tall + list.Gap); // the next one in the middle
        }

        Control LayLevel(int level, Area area)
        {
            int next = Data.LabLevel + 1;
            bool done = level < next, now = level == next;
            var info = Logic.LabLevelInfoList[level];
            var card = new Card(area, done ? "card-done" : now ? "card-chosen" : "card", 22) { Name = $"Level{level}" };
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
                    up.Off(Equipment.RefusalOf(info.EquipCost) ?? Word.Sentence.Popup_NoEquip, !up.IsDot);
                    price.UpdatePanel();
                });
            }
            card.Add(new Text(room.CutRight(190, 10), Word.GetStatValue(info.Stat), 50, Side.Right, done ? "#a88aa0" : Theme.Good, loud: true));
            card.Add(new Caption(room, Word.GetStatName(info.Stat.stat), 42, Side.Left, done ? "#a88aa0" : Theme.Ink));
            return card;
        }
    }
}
