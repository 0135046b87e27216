/// <summary>Where the player writes. What is wrong with it stands inside, at the right.</summary>
public class Field : Picture, IFrame
{
    readonly Label reason;

    public Field(Area area, Words hint = default, float em = 36)
    {
        (Area, Piece) = (area, "field");
        var room = Inside.In(36, 0);
        Entry = Add(new Entry { Name = "Entry", Area = room, Em = em, Hint = hint.ToString(), Pin = Pin.All });
        reason = Add(new Text(room, "", em * .83f, Side.Right, Theme.Bad) { Pin = Pin.All });
    }

    public Entry Entry { get; }
    public string Text { get => Entry.Text; set => Entry.Text = value; }
    /// <summary>Empty: nothing is wrong.</summary>
    public string Wrong { get => reason.Text; set => reason.Text = value; }

    void IFrame.Frame(double seconds) => Piece = Wrong != "" ? "field-wrong" : Entry.Writing ? "field-focus" : "field";
}
