/// <summary>Where the player writes. What is wrong with it stands inside, at the right.</summary>
public class Field : Picture, IFrame
{
    readonly Caption reason;
    readonly Area room;

    public Field(Area area, Words hint = default, float em = 36)
    {
        (Area, Piece) = (area, "field");
        room = Inside.In(36, 0);
        Entry = Add(new Line { Name = "Entry", Area = room, Em = em, Hint = hint.ToString() });
        reason = Add(new Caption(default, "", em * .75f, Side.Right, Theme.Bad));
    }

    public Entry Entry { get; }
    public string Text { get => Entry.Text; set => Entry.Text = value; }

    /// <summary>Empty: nothing is wrong. What is written keeps the half of the room.</summary>
    public string Wrong
    {
        get => reason.Text;
        set
        {
            reason.Text = value;
            var left = room;
            if (value != "") reason.Area = left.CutRight(room.W * .5f, 24);
            Entry.Area = left;
        }
    }

    void IFrame.Frame(double seconds) => Piece = Wrong != "" ? "field-wrong" : Entry.Writing ? "field-focus" : "field";

    /// <summary>The letters have only a part of the field, but what the pointer does anywhere on it is meant for them.</summary>
    sealed class Line : Entry
    {
        protected override bool Covers(Vector2 at, Vector2 size) => ((Field)Parent!).Inside.Has(At + at);
    }
}
