using static Scene.Equipment;

namespace Scene;

/// <summary>One of the best pieces of each slot; of the lesser ones as many as fuse into a better one.</summary>
public sealed class EquipmentSelect : ChoiceUI
{
    static readonly int[] offered = [PieceU, BetterU, PieceL];

    public override Load.SceneName sceneName => Load.SceneName.EquipmentSelect;
    protected override Item.Name Ticket => Item.Name.EquipChoiceTicket;
    protected override Word.Info Question => Word.Info.Popup_EquipSelect;

    public EquipmentSelect() => selectIndex = 0;

    public static Equip GetSelectMenu(int place) => Slots[place / offered.Length];
    public static int GetSelectIndex(int place) => offered[place % offered.Length];
    static Info InfoOf(int place) => Logic.equipDictionary[GetSelectMenu(place)][GetSelectIndex(place)];
    public static int GetSelectCount(int place) => Math.Max(1, InfoOf(place).combineCount);

    protected override Gift Wish => Gift.Of(GetSelectMenu(selectIndex), GetSelectIndex(selectIndex), GetSelectCount(selectIndex));

    protected override void LayList(Control on, Area room)
    {
        foreach (var (row, i) in room.Rows(Slots.Length, 44).Select((row, i) => (row, i)))
        {
            var line = row;
            on.Add(new Text(line.CutLeft(210, 20), Word.GetEquipTypeName(Slots[i]), 42, loud: true));
            foreach (var (cell, k) in line.Columns(offered.Length, 30).Select((cell, k) => (cell, k)))
            {
                int place = i * offered.Length + k, count = GetSelectCount(place);
                var piece = on.Add(new ItemUI(cell, Popup.GetEquipUI(Slots[i], offered[k], count > 1 ? count : -1)) { Name = $"{place}", Tap = () => Choose(place) });
                Live(() => piece.IsSelect = place == selectIndex);
            }
        }
    }

    protected override void LayShown(Control on, Area room)
    {
        var (slot, index, info) = (GetSelectMenu(selectIndex), GetSelectIndex(selectIndex), InfoOf(selectIndex));
        var well = on.Add(new Well(room.CutTop(MathF.Min(500, room.H * .5f), 28)));
        well.Add(new Glow(well.Width / 2, well.Height / 2, 300, "#ffd25e", .9f));
        well.Add(new Picture { Sprite = Resource.GetEquipIcon(slot, index), Area = well.Room.Square });
        if (GetSelectCount(selectIndex) is > 1 and var count) well.Add(new White(well.Room.CutBottom(80), $"×{count}", 72, Side.Right));
        on.Add(new Caption(room.CutTop(76, 10), Word.GetEquipName(slot, index, -1), 60, Side.Left));
        var line = room.CutTop(64, 20);
        line.CutLeft(on.Add(new Tag(Word.GetGrade(GetGrade(index)), line.X, line.MidY, 38)).Width, 20);
        ShowOwned(on, line, GetCount(slot, index));

        int level = Data.equipAddDictionary.GetValueOrDefault(slot)?.level ?? 0;
        var stats = on.Add(new StatPanel(room, 3, 40));
        stats.SetTitle(StatPanel.Title.Equip, "");
        stats.SetStat([info.defaultInfo with { value = info.DefaultValue(level) }, .. info.addInfo]);
    }
}
