/// <summary>The chosen piece in its light, with its name and grade, and how many can be spared.</summary>
class PieceHead : Well
{
    readonly Picture icon;
    readonly Caption name;
    readonly Tag grade, worn;
    readonly Text spare;

    public PieceHead(Area area, Ink light) : base(area)
    {
        var room = Room;
        Add(new Glow(room.X + 137, room.MidY, 180, light, .9f));
        icon = Add(new Picture { Area = room.CutLeft(274, 28).Square });
        name = Add(new Caption(room.CutTop(100, 4), "", 58, Side.Left));
        var tags = room.CutTop(64, 8);
        grade = Add(new Tag("", tags.X, tags.MidY, 36));
        worn = Add(new Tag(Word.Name.InEquip, 0, tags.MidY, 36, warm: true));
        spare = Add(new Text(room, "", 36, ink: Theme.Soft));
    }

    /// <summary>Below 0 it was never owned.</summary>
    public void Show(Sprite? picture, string title, Item.Grade rank, bool isWorn, int count)
    {
        (icon.Sprite, name.Text, grade.Text) = (picture, title, Word.GetGrade(rank));
        (worn.X, worn.Active) = (grade.X + grade.Width + 16, isWorn);
        (spare.Text, spare.Active) = (Word.GetSpareCountDis(count), count >= 0);
    }
}
