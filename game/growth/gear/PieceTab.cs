/// <summary>A worn piece as the tab of its screen: the chosen one is the scarf that lies over the sheet's edge.</summary>
class PieceTab : Engine.Button
{
    static readonly Looks looks = new("tab", "tab-hover");

    readonly Picture scarf;
    readonly White name;
    readonly Dot dot;

    public new ItemUI Piece { get; }

    public PieceTab(Area area, Words words)
    {
        (Area, Looks) = (area, looks);
        scarf = Add(new Picture { Piece = "tab-on", Area = new(-10, 0, area.W + 52, area.H) });
        var room = Inside.In(28, 18);
        name = Add(new White(room.CutBottom(44, 8), words, 36, Side.Centre));
        Piece = Add(new ItemUI(room) { IsButton = false, Solid = false });
        dot = Add(new Dot(area.W - 12, 8) { Active = false });
    }

    public bool IsDot { set => dot.Active = value; }
    public bool Chosen { set => (Unseen, scarf.Active, name.Rim) = (value, value, value ? Theme.WarmRim : Theme.Rim); }
}
