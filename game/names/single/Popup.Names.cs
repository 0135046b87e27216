namespace Single;

public partial class Popup
{
    /// <summary>Frames of item slots, by the names of their pictures.</summary>
    public enum Frame
    {
        Item, Package, Shop, Stat, Inven, DestinyRed, DestinyOrange, DestinyNormal, Tutorial, TutorialBonus, Bingo,
        BingoActive, LoginOff, LoginOn, PayBackActive, Costume1, Costume2, Costume3,
    }
}
