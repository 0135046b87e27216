namespace Single;

public partial class Popup
{
    /// <summary>Frames of item slots, by the names of their pictures.</summary>
    public enum Frame
    {
        Item, DestinyRed, DestinyOrange, DestinyNormal, Tutorial, TutorialBonus, Costume1, Costume2, Costume3,
    }
}
