using Controller;
using static Single.Word.Label;

namespace Scene;

public partial class Collection
{
    Control? list;
    readonly Dictionary<StatName, Gain> gains = [];

    protected override void Lay(Control on, Area room)
    {
        on.Add(new Head(Word.Name.Contents_Collection, Button_CloseScene));
        var left = on.Add(new Sheet(room.CutLeft(room.W * .68f, 30)));
        list = left.Add(new Control { Name = "List", Area = left.Room });
        LayList();

        var right = on.Add(new Sheet(room, 40));
        var inside = right.Room;
        int all = Logic.collectionDictionary.Values.Sum(steps => steps.Length);
        var title = right.Add(new Caption(inside.CutTop(60, 10), "", 44, Side.Left));
        var bar = right.Add(new Bar(inside.CutTop(46, 24), "gold", paper: true));
        Live(() =>
        {
            title.Text = Word.GetCollectionInfo(Logic.TotalCollectionCount, all);
            bar.ShareTo((float)Logic.TotalCollectionCount / all);
        });
        Live(right.Add(new StatInfoPanel(inside.CutTop(150, 26), Logic.BuffStat.Collection, UpdateScene)).UpdatePanel);
        var stats = Enum.GetValues<StatName>().Where(stat => stat >= 0).ToArray();
        foreach (var (stat, row) in stats.Zip(inside.Rows(stats.Length, 0)))
        {
            var gain = gains[stat] = right.Add(new Gain(row, Word.GetStatName(ConvertStatName(stat)), em: 34));
            string most = Gained(stat, all: true);
            Live(() => gain.Set($"{Gained(stat, all: false)} <#b59aa8>/ {most}</color>"));
        }
    }

    void LayList() => Fill(list!, () =>
    {
        foreach (var (name, cell) in Sorted().Zip(list!.Inside.Grid(2, 5, 22, 18))) list.Add(new Row(cell, name, this) { Name = $"{name}" });
    });

    /// <summary>A collection: its next step, what that takes, and what it gives.</summary>
    sealed class Row : Card
    {
        public Row(Area area, Name collection, Collection screen) : base(area, pad: 20)
        {
            var room = Room.Inner(Room.W, MathF.Min(Room.H, 180));
            var badge = Add(new Picture { Area = room.CutLeft(100, 22).Inner(100, 100) });
            var letter = badge.Add(new White(badge.Inside.Moved(0, -6), $"{collection}", 58, Side.Centre));
            var button = Add(new Button(room.CutRight(200, 14).Inner(200, 96), Deed.Yes, Collect, em: 36) { Name = "Collect", Tap = () => screen.Button_Collect(collection) });
            var tick = Add(new Picture { Piece = "Sign/+check", Alpha = .5f, Area = button.Area.Inner(76, 76) });
            var steps = Logic.collectionDictionary[collection];
            (ItemUI Piece, Text Count)[] costs = [.. room.CutRight(248, 14).Columns(2, 12).Select(cell =>
                (Count: Add(new Text(cell.CutBottom(40, 4), "", 32, Side.Centre, loud: true)), Cell: cell)).Select(one => (Add(new ItemUI(one.Cell)), one.Count))];
            var step = Add(new Text(room.CutTop(38, 0), "", 32, ink: Theme.Soft));
            var value = Add(new Text(room.CutBottom(48, 0), "", 44, loud: true));
            var title = Add(new Caption(room, "", 38, Side.Left));
            screen.Live(() =>
            {
                int level = LevelOf(collection);
                bool open = IsCollectionOpen(collection), can = CanCollect(collection), full = level >= steps.Length;
                var row = steps[Math.Min(level, steps.Length - 1)];
                Piece = can ? "card-ready" : full ? "card-done" : "card";
                (badge.Piece, letter.Rim) = full || !open ? ("round-off", "#7a6a92") : ("round-no", "#1f3f8f");
                (step.Text, title.Text, title.Ink) = ($"{level} / {steps.Length}", Word.GetStatName(row.stat.stat), full ? "#a88aa0" : Theme.Ink);
                (value.Text, value.Ink) = (Word.GetStatValue(row.stat), full ? "#a88aa0" : Theme.Good);
                (button.Active, tick.Active, button.IsDot) = (!full, full, can);
                button.Text = open ? Word.GetLabel(Collect) : "<size=150%><icon=Sign/lock></size>";
                button.Off(open ? Equipment.RefusalOf(row.equip) ?? Word.Sentence.Popup_NoEquip : Word.GetNeedStage(OpenStage), !can);
                for (int i = 0; i < costs.Length; i++)
                {
                    var (piece, count) = costs[i];
                    piece.Active = count.Active = !full && i < row.equip.Length;
                    if (!piece.Active) continue;
                    piece.SetEquipInfo(row.equip[i].type, row.equip[i].index, -1, true);
                    count.Text = open ? PieceCost.Say(row.equip[i]) : $"{row.equip[i].count}";
                }
            });
        }
    }

    void Celebrate(Name collection, StatName stat)
    {
        if (list?.Find<Control>($"{collection}") is { } row)
            row.Add(new SkeletonControllerUI("UpgradeFlash") { Area = new(row.Width / 2, row.Height / 2, 0, 0), Zoom = 2 }).Burn("Idle");
        gains[stat].Value.Punch(.25f, .25);
    }
}
