namespace Scene;

/// <summary>One of the inventions that change a skill.</summary>
public sealed class LabItemSelect : ChoiceUI
{
    public override Load.SceneName sceneName => Load.SceneName.LabItemSelect;
    protected override Item.Name Ticket => Item.Name.LabItemChoiceTicket;
    protected override Word.Info Question => Word.Info.Popup_LabItemSelect;
    protected override Gift Wish => Gift.LabItem(selectIndex, 1);

    protected override void LayList(Control on, Area room)
    {
        int[] all = [.. Logic.LabItemInfoList.Index().Where(one => one.Item.IsSkill).Select(one => one.Index)];
        foreach (var (cell, item) in room.Grid(3, Math.Max(2, (all.Length + 2) / 3), 44, 44).Zip(all))
        {
            var place = cell;
            on.Add(new Caption(place.CutBottom(64, 12), Word.GetLabItemName(item), 38));
            var slot = on.Add(new ItemUI(place, Popup.GetLabItemUI(item, -1, -1)) { Name = $"{item}", Tap = () => Choose(item) });
            Live(() => slot.IsSelect = item == selectIndex);
        }
    }

    protected override void LayShown(Control on, Area room)
    {
        var well = on.Add(new Well(room.CutTop(MathF.Min(500, room.H * .5f), 28)));
        well.Add(new Glow(well.Width / 2, well.Height / 2, 300, "#d8a8ff", .8f));
        well.Add(new Picture { Sprite = Resource.GetLabItemIcon(selectIndex), Area = well.Room.Square });
        on.Add(new Caption(room.CutTop(76, 10), Word.GetLabItemName(selectIndex), 60, Side.Left));
        ShowOwned(on, room.CutTop(56, 14), Data.LabItemList[selectIndex].itemCount);
        on.Add(new Text(room.CutTop(60, 8), Word.Name.EquipOption, 46, ink: Theme.Good, loud: true));
        on.Add(new Lines(room, Word.GetLabItemDis(selectIndex, Resource.GetColor(Resource.CustomColor.Yellow)), 42));
    }
}
